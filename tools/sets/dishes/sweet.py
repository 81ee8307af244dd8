# Desserts and drinks.
from grill import *

# ---------- desserts ----------
def berry(seed=0, r=.13):
    P, t, a = lathe_grid([(0, -r), (.7 * r, -.78 * r), (r, 0), (.72 * r, .72 * r), (.42 * r, .90 * r),
        (.34 * r, .80 * r), (0, .74 * r)], 110, 150)
    h = np.hypot(P[..., 0], P[..., 1]) / r
    P[..., 2] += .10 * r * np.abs(np.sin(2.5 * a)) * np.exp(-((h - .42) / .08) ** 2) * (P[..., 2] > 0)
    C = mix(hx('27366e'), hx('5a70b0'), clamp(.45 + .6 * fbm(P, 9, 3, seed)))
    return build(Part(P, mix(C, hx('1c2448'), step(.60, .5, h) * (P[..., 2] > 0) * .8), (.45, .1, .15)),
        name='blueberry')

def raspberry(seed=0, r=.15):
    d = fib(64, seed, .1)
    d = d[d[:, 2] > -.75]
    return build(
        [many(d * np.array([.82, .82, 1]) * r, 10, mix(hx('c2143c'), hx('e8406a'), R_(seed).rand(len(d))),
        (.22, .35, .6), None, .036), many(np.zeros((1, 3)), 14, hx('a01030'), (.4, .2, .2), None, r * .82)],
        name='raspberry')

def pancake(seed=0, R=1.02, h=.17):
    P, t, a = lathe_grid([(0, 0), (.88 * R, 0), (.98 * R, .04), (R, h * .5), (.98 * R, h - .035), (.88 * R, h), (0, h)],
        300, 560)
    P[..., :2] *= (1 + .02 * noise(np.stack([np.cos(a), np.sin(a), 0 * a + seed], -1), 1.4))[..., None]
    r = np.hypot(P[..., 0], P[..., 1]) / R
    flat = 1 - step(.86, .955, r + .02 * noise(P, 4, seed))
    C = mix(hx('f2cf86'), hx('fbe6b4'), clamp(.5 + fbm(P, 5, 3, seed)))
    B = mix(hx('b8681f'), hx('dc9a45'), clamp(.5 + .8 * fbm(P, 3, 4, seed + 2)))
    return Part(out(P, .008 * fbm(P, 4, 3, seed)), mix(C, B, flat), (.5, .2, .15))

def pancakes():
    rs = R_(4)
    st = []
    for k in range(6):
        st.append(
            pancake(k).move(M4.Translation((rs.normal() * .03, rs.normal() * .03, .09 + .172 * k))
            @ Euler((rs.normal() * .012, rs.normal() * .012, rs.rand() * 6)).to_matrix().to_4x4()))
    s, pl = build(st, name='pancakes'), build(plate(1.66), name='plate')
    sy = pour([s], lambda X, Y: .93 - np.hypot(X, Y) - .05 * np.sin(5 * np.arctan2(Y, X)), 'a8500a', 'd98218', .035,
        soft=2, seed=3, M=(.05, .35, 1), sink=.03, only=lambda X, Y: .955 - np.hypot(X, Y))
    top = 1.12
    dr = []
    for w, L in ((-172, .40), (-148, .74), (-127, .30), (-108, .86), (-84, .46), (-66, .66), (-44, .28), (-24, .80),
            (-2, .44)):
        c, n_ = math.cos(math.radians(w)), math.sin(math.radians(w))
        dr.append(
            Part(sweep(
            [(c * r, n_ * r, z) for r,
            z in ((.70, top), (.90, top + .005), (.985, top - .07), (1.005, top - .07 - L * .5),
            (1.015, top - .07 - L))], [(0, .10), (.35, .085), (.72, .048), (.90, .070), (1, 0)], 200, 60)[0],
            mix(hx('a8500a'), hx('d98218'), .55), (.05, .35, 1)))
    B = Part(lathe_grid([(0, 0), (.24, 0), (.26, .02), (.26, .12), (.24, .14), (0, .14)], 80, 200)[0], hx('fbdc7c'),
        (.25, .5, .5))
    sq = B.V[:, :2]
    w = np.arctan2(sq[:, 1], sq[:, 0])
    B.V[:, :2] *= (1 / np.maximum(np.abs(np.cos(w)), np.abs(np.sin(w))) * .9 + .1)[:, None] * .85
    z = 1.15
    obs = [pl, s, sy, build(dr, name='drips'), place(build(B, name='butter'), .34, .10, z + .02, (0, 3, 24))]
    sb = [put(strawberry(k, k == 1), x, y, r, .50, z) for k,
        (x, y, r) in enumerate(((-.34, .26, (10, -30, 20)), (-.20, -.30, (-40, 20, 10)), (.02, .42, (14, 40, 90))))]
    b = [berry(k) for k in range(3)]
    bb = [place(b[i] if i < 3 else dup(b[i % 3]), x, y, zz, (rs.normal() * 40, rs.normal() * 40, 0)) for i,
        (x, y, zz) in enumerate(((.22, -.42, z + .13), (.46, -.34, z + .13), (-.55, -.10, z + .13), (1.22, -.62, .30),
        (1.02, -.95, .26), (-1.28, -.55, .30), (.10, .02, z + .14)))]
    m = build([leaf(.26, .10, 30, 40, -.3, '3f8a2c', '9fd06a', 6, None, .03, k).move(Z(q, .05, .15, z + .12)) for k,
        q in enumerate((-40, 70, 190))], 'leaf')
    return obs + sb + bb + [m]

def doughnut(c=('f27fa6', 'fba6c2'), seed=0, sprinkles=True, lines=None, R=.56, r=.30):
    """A doughnut that lies at the origin, with its underside at z = 0."""
    n, m = fine(420), fine(260)
    u = np.linspace(0, TAU, n)[:, None]
    v = np.linspace(0, TAU, m, endpoint=False)[None]
    ring = np.stack([np.cos(u), np.sin(u), 0 * u], -1)
    S = lambda k, sq: np.stack([(R + k * r * np.cos(v)) * np.cos(u), (R + k * r * np.cos(v)) * np.sin(u),
        sq * k * r * np.sin(v) + 0 * u], -1)
    P = S(1, .80)
    D = mix(hx('c27a2c'), hx('e6a650'), clamp(.5 + .7 * fbm(P, 3, 4, seed)))
    D = mix(D, hx('f8dca0'), np.exp(-((P[..., 2] + .02) / .045) ** 2) * .85)
    ps = [Part(out(P, .006 * fbm(P, 6, 3, seed), True), D, (.5, .15, .15))]
    e = .02 + .055 * noise(np.repeat(ring, m, 1), 4.5, seed) + .03 * noise(np.repeat(ring, m, 1), 9, seed)
    G = S(1.0, .80)
    up = G[..., 2] - e
    k = np.sqrt(clamp(up / .06))
    N = np.stack([np.cos(v) * np.cos(u), np.cos(v) * np.sin(u), np.sin(v) + 0 * u], -1)
    G = G + N * (.036 * k - .03 * (up < 0))[..., None]
    C = mix(hx(c[0]), hx(c[1]), clamp(.55 + .5 * fbm(G, 2, 2, seed)))
    if lines:
        C = mix(C, hx(lines),
            step(.72, .80, np.abs(np.sin((G[..., 0] * .8 + G[..., 1] * .6) * 11 + .5 * noise(G, 2, seed))))
            * step(.02, .06, up))
    f = Part(G, C, (.10, .3, .95))
    keep = (up > -.02).ravel()
    f.F = f.F[keep[f.F].all(1)]
    ps.append(f)
    if sprinkles:
        rs = R_(seed + 4)
        q = 95
        a = rs.rand(q) * TAU
        b = rs.uniform(.18, .82, q) * PI
        nrm = np.stack([np.cos(b) * np.cos(a), np.cos(b) * np.sin(a), np.sin(b)], -1)
        X = np.stack([(R + r * 1.13 * np.cos(b)) * np.cos(a), (R + r * 1.13 * np.cos(b)) * np.sin(a),
            .80 * r * 1.15 * np.sin(b) + .004], -1)
        t = np.cross(nrm, rs.normal(size=(q, 3)))
        pal = np.array([hx(h) for h in ('ffffff', 'ffd23c', '4cc0c8', 'f2543c', '8a5cc8')])
        ps.append(many(X, 8, pal[rs.randint(0, 5, q)], (.3, .2, .5), t, .040, (.30, .30, 1)))
    o = build(ps, name='doughnut')
    o.data.transform(M4.Translation((0, 0, .80 * r)))
    return o

def doughnuts():
    k = [doughnut(seed=1), doughnut(('4a2412', '6b3820'), 2, False, 'f6ead6'), doughnut(('fbf3e4', 'fffaf2'), 3),
        doughnut(('5cbfae', '8ad8c8'), 4, False, 'ffffff')]
    z = .09
    return [build(plate(1.74), name='plate'), place(k[1], -.72, .42, z), place(k[2], .74, .38, z),
        place(k[3], -.18, -.66, z), place(k[0], .28, -.10, z + .50, (24, 14, 0))]

def cheesecake():
    """A slice that points at the viewer, with strawberry sauce."""
    R, w, H = 2.0, math.radians(42), .80
    n = 320
    a = np.linspace(-w / 2, w / 2, 200)
    r = np.linspace(.03, R, n)
    ps = []
    def side(P, top=0):
        h = P[..., 2] / H
        C = mix(hx('f6dfae'), hx('fbecc8'), clamp(.5 + fbm(P, 4, 3)))
        C = mix(C, hx('d98f3c'), step(.975, 1., h) * .0)
        cr = mix(hx('9a5c28'), hx('cf9250'), clamp(.5 + .9 * fbm(P, 13, 3)))
        return mix(cr, C, step(.20, .225, h + .02 * noise(P, 8)))
    z = np.linspace(0, H, 220)
    Zg, Rg = np.meshgrid(z, r)
    for s in (-1, 1):
        P = np.stack([Rg * math.cos(s * w / 2), Rg * math.sin(s * w / 2), Zg], -1)
        P = P + np.array([0, s, 0]) * (.010 * noise(P, 9) + .012 * noise(P, 20) * (Zg < .21 * H))[..., None]
        ps.append(Part(P, side(P), (.45, .35, .1), wrap=False))
    A, Rr = np.meshgrid(a, r)
    P = np.stack([Rr * np.cos(A), Rr * np.sin(A), H + .006 * noise(np.stack([Rr, A, 0 * A], -1), 4)], -1)
    ps.append(Part(P, mix(hx('f0c886'), hx('f8deac'), clamp(.5 + fbm(P, 3, 3))), (.35, .35, .3), wrap=False))
    Zg, Ag = np.meshgrid(z, a)
    P = np.stack([R * np.cos(Ag), R * np.sin(Ag), Zg], -1)
    ps.append(Part(P, side(P), (.5, .2, .1), wrap=False))
    o = build(ps, name='cheesecake')
    o.data.transform(M4.Rotation(math.radians(64), 4, 'Z') @ M4.Translation((-1.12, 0, .09)))
    bpy.context.view_layer.update()
    T = M4.Rotation(math.radians(64), 4, 'Z') @ M4.Translation((-1.12, 0, .09))
    runs = ((.95, .42), (1.16, .26), (1.34, .50), (.74, .22))
    edge = [T @ V(((r0 - .02) * math.cos(w / 2), -(r0 - .02) * math.sin(w / 2) + .03, H)) for r0, _ in runs]
    pl = build(plate(1.50, '8fb0b4'), name='plate')
    nx, ny = math.cos(math.radians(64) - w / 2 - PI / 2), math.sin(math.radians(64) - w / 2 - PI / 2)
    in_ = lambda X, Y: (edge[0].x - X) * nx + (edge[0].y - Y) * ny + .0
    s = pour([o],
        either(lambda X, Y: .42 - np.hypot((X - .14) / 1.2, Y - .32),
        trail(*[[(.16, .30, .14), ((.16 + e.x) / 2, (.30 + e.y) / 2, .10), (e.x, e.y, .07)] for e in edge])), '9a0a18',
        'd0202a', .045, soft=2, seed=2, M=(.05, .3, 1), sink=.03, only=in_)
    z = H + .11
    dr = []
    for r0, L in runs:
        c, n_ = math.cos(w / 2), math.sin(w / 2)
        q = [T @ V(((r0 * c - .10 * n_ * k), -(r0 * n_ - .10 * c * k), h)) for k,
            h in ((1.6, H + .015), (.4, H + .012), (-.02, H - .04), (-.05, H - L * .6), (-.06, H - L))]
        dr.append(
            Part(sweep([tuple(v) for v in q], [(0, .07), (.3, .055), (.75, .036), (.92, .050), (1, .0)], 160, 60)[0],
            mix(hx('9a0a18'), hx('d0202a'), .5), (.05, .3, 1)))
    return [pl, o, s, build(dr, name='drips'), put(strawberry(2), .10, .52, (8, -16, 20), .56, z),
        put(strawberry(5, True), .30, .12, (-32, 16, 16), .52, z),
        put(strawberry(7, True), 1.02, -.62, (-30, 20, 30), .50, .09), place(berry(1), -.10, .18, z + .12),
        place(berry(2), .62, -.88, .22),
        build([leaf(.28, .11, 30, 40, -.3, '3f8a2c', '9fd06a', 6, None, .03, k).move(Z(q, 1.02, -.30, .12)) for k,
        q in enumerate((-40, 70, 190))], 'leaf')]

def scoop(c1, c2, seed=0, R=.50, chips=None):
    d, t, a = lathe_grid([(0, -.55 * R), (.80 * R, -.50 * R), (1.10 * R, -.42 * R), (1.13 * R, -.30 * R),
        (1.0 * R, -.18 * R), (R, 0), (.70 * R, .71 * R), (0, R)], 420, 520)
    low = np.exp(-((d[..., 2] + .34 * R) / (.14 * R)) ** 2)
    st = noise(np.stack([d[..., 0] * 2, d[..., 1] * 2, d[..., 2] * 9], -1), 1.4, seed)
    P = out(d, .020 * np.abs(st) + .018 * fbm(d, 6, 3, seed) + low * .07 * noise(d, 5, seed + 2))
    ps = [Part(P, mix(hx(c1), hx(c2), clamp(.5 + .5 * fbm(P, 4, 4, seed))), (.38, .45, .25))]
    if chips:
        q = fib(70, seed, .4)
        q = q[q[:, 2] > -.2]
        ps.append(bits(q * R * 1.0, .040, *chips, (.3, .1, .5), .4, seed, 8, (1.2, .8, .6)))
    return build(ps, name='scoop')

def glass(profile, tint='f4f8f8'):
    P, t, a = lathe_grid(profile, 300, 360)
    return build(Part(P, hx(tint), (.05, 0, 1)), 'glass', 'glass')

def ice_cream():
    P, t, a = lathe_grid([(0, 0), (.55, 0), (.58, .03), (.30, .08), (.13, .20), (.13, .36), (.40, .50), (.90, .78),
        (1.10, 1.08), (1.13, 1.10), (1.08, 1.10), (.86, .84), (.3, .58), (0, .55)], 420, 520)
    P[..., :2] *= (1 + .022 * np.cos(16 * a) * step(.42, .8, P[..., 2]))[..., None]
    cup = build(Part(P, hx('9fc6cc'), (.12, .1, .9)), name='cup')
    z = 1.20
    s = [place(scoop('f7d98f', 'fdeec2', 1), -.46, -.18, z),
        place(scoop('ee8aa2', 'f9b8c4', 2, chips=('b01838', 'd83a54')), .46, -.20, z),
        place(scoop('5a3018', '8a5230', 3, chips=('2a140a', '4a2616')), .0, .34, z + .22)]
    bpy.context.view_layer.update()
    on_top(s)
    sy = pour(s + [cup],
        either(lambda X, Y: .30 - np.hypot(X + .42, Y + .10),
        trail([(-.42, -.1, .14), (-.58, -.36, .08), (-.64, -.52, .05)],
        [(-.4, -.1, .14), (-.32, -.42, .08), (-.29, -.58, .06)],
        [(-.5, 0, .14), (-.78, -.18, .08), (-.88, -.24, .05)])), '4a200c', '7a3c18', .028, soft=1, seed=1,
        M=(.06, .2, 1))
    W = sweep([(0, 0, 0), (0, 0, .7), (0, 0, 1.4)], [(0, .115), (1, .115)], 200, 160)[0]
    wf = Part(out(W, .012 * np.sign(np.sin(np.arctan2(W[..., 1], W[..., 0]) * 2 + W[..., 2] * 16))),
        mix(hx('c98436'), hx('efbd72'), clamp(.5 + .5 * np.sin(np.arctan2(W[..., 1], W[..., 0]) * 2 + W[..., 2] * 16))),
        (.5, .1, .1))
    w = build(wf, name='wafer')
    ch = place(cherry(), .45, -.16, z + .60)
    return [cup] + s + [sy, place(w, .58, .52, z + .10, (-12, 24, 0)), ch,
        build([leaf(.28, .11, 30, 40, -.3, '3f8a2c', '9fd06a', 6, None, .03, k).move(Z(q, .30, -.02, z + .50)) for k,
        q in enumerate((60, 120))], 'leaf')]

def cherry(r=.15):
    P, t, a = lathe_grid([(0, -r), (.7 * r, -.75 * r), (r, 0), (.75 * r, .72 * r), (.2 * r, .82 * r), (0, .70 * r)],
        140, 200)
    return build(
        [Part(P, hx('b00c1e'), (.08, .3, 1)),
        stalk([(0, 0, .10), (.03, 0, .3), (.12, 0, .48)], [(0, .012), (1, .014)], '5a7a2a', '7a9a3a')], name='cherry')

# ---------- drinks ----------
def tumbler(c1, c2, fill=.86, H=2.0, R=.56, slice_=None, straw='f2694c', ice=4, seed=0, froth=None, mint=True):
    """A tall glass with a drink. The drink is opaque, and the glass a thin clear shell around it."""
    r = lambda z: R * (.80 + .20 * z / H)
    g = glass([(0, 0), (r(0) - .05, 0), (r(0), .05), (r(H * .5), H * .5), (r(H), H), (r(H) - .018, H + .012),
        (r(H) - .036, H), (r(H) - .040, H - .06)])
    f = H * fill
    k = .034
    L, t, a = lathe_grid([(0, .05), (r(.13) - k - .06, .05), (r(.2) - k, .14), (r(f * .6) - k, f * .6),
        (r(f) - k, f - .012), (r(f) - k - .03, f), (0, f)], 420, 360)
    h = L[..., 2] / f
    C = mix(hx(c1), hx(c2), clamp(h + .10 * fbm(L, 3, 3, seed)))
    C = mix(C, hx(froth or c2), step(.955, .975, h) * (.9 if froth else .4))
    obs = [build(Part(L, C, (.10, .45, .8)), name='drink'), g]
    rs = R_(seed)
    for i in range(ice):
        w = i * 2.2 + seed
        B, t, a = lathe_grid([(0, -1), (.7, -.7), (1, 0), (.7, .7), (0, 1)], 60, 80)
        B = B / np.linalg.norm(B, axis=-1, keepdims=True)
        B = B / (np.abs(B) ** 7).sum(-1, keepdims=True) ** (1 / 7) * .135
        o = build(Part(B, mix(hx(c2), hx('ffffff'), .72), (.08, .6, 1)), name='ice')
        obs.append(place(o, .24 * math.cos(w), .24 * math.sin(w), f + .02,
            (rs.rand() * 60, rs.rand() * 60, rs.rand() * 90)))
    if straw:
        S, t, a = sweep([(-.16, .1, .25), (.42, .24, H + .62)], [(0, .050), (1, .050)], 300, 60)
        obs.append(
            build(Part(S,
            mix(hx('ffffff'), hx(straw), step(.42, .58, (t * 17 + a / TAU) % 1)
            * (1 - step(.92, 1., (t * 17 + a / TAU) % 1))), (.4, .1, .3)), name='straw'))
    if slice_:
        o = build(wheel(slice_), name='slice')
        obs.append(place(o, -r(H) + .06, -.12, H + .06, (78, 6, 16)))
    if mint:
        obs.append(
            build([leaf(.34, .13, 44, 50, -.3, '3f8a2c', '9fd06a', 6, None, .03, q).move(Z(w, .16, -.16, f + .06))
            for q, w in enumerate((-60, 30, 140, -140))], 'leaf'))
    bpy.context.view_layer.update()
    return group_keep(obs)

def wheel(k='orange', R=.40, th=.07):
    """A slice of citrus fruit."""
    c = dict(orange=('f58a12', 'ff8a0f', 'ffb13b'), lemon=('eec40c', 'f0cf3c', 'fdf09c'),
        lime=('4f8a22', '9fc846', 'dbee9c'))[k]
    def col(r, a, P):
        s = np.abs(((a / TAU * 10) % 1) - .5) * 2
        w = (1 - step(.80, .97, s + .06 / np.maximum(r, .05) * .4)) * step(.06, .13, r) * (1 - step(.80, .85, r))
        p = mix(hx(c[1]), hx(c[2]), clamp(.45 + .5 * noise(np.stack([r * 3, a * 9, 0 * a], -1), 2)))
        q = mix(hx('fff0d2'), p, w)
        return mix(q, hx(c[0]), step(.92, .955, r)), .008 * w
    return disc(R, th, col, 0, (.16, .35, .7))

def cup(c='f6f3ec', inside=None, art=True, R=.78, H=.86):
    P, t, a = lathe_grid([(0, 0), (.42 * R, 0), (.45 * R, .03), (.47 * R, .07), (.80 * R, .36), (.97 * R, H - .05),
        (R, H), (.975 * R, H + .008), (.93 * R, H - .05), (.76 * R, .4), (0, .3)], 420, 460)
    h = sweep([(.88 * R, 0, H * .80), (1.30 * R, 0, H * .84), (1.42 * R, 0, H * .55), (1.15 * R, 0, H * .30),
        (.74 * R, 0, H * .36)], [(0, .07), (.5, .055), (1, .075)], 260, 60)[0]
    hd = Part(h, hx(c), (.14, 0, .7)).move(M4.Rotation(math.radians(-24), 4, 'Z'))
    z = H - .10
    Rr = .905 * R
    q = np.linspace(0, 1, fine(420))[:, None]
    w = np.linspace(0, TAU, fine(640), endpoint=False)[None]
    X, Y = Rr * q * np.cos(w), Rr * q * np.sin(w)
    S = np.stack([X, Y, z + .02 * q ** 8 + 0 * X], -1)
    x, y = X / Rr, Y / Rr
    C = mix(hx('8a4a1c'), hx('b87436'), clamp(.5 + .5 * fbm(S, 5, 3)))
    C = mix(C, hx('6a3412'), step(.90, 1, q + 0 * w) * .6)
    if art:  # latte art: a leaf of milk foam
        y2 = y + .05
        wdt = .56 * np.sqrt(clamp(1 - ((y2 - .02) / .68) ** 2)) * (1 - .25 * y2)
        v = y2 + .55 * np.abs(x) ** 1.1
        band = step(.30, .52, np.abs(((v * 4.6) % 1) - .5) * 2)
        m = (np.abs(x) < wdt) * band * step(.02, .045, np.abs(x))
        m = np.maximum(m, np.exp(-((np.hypot(x, (y2 + .62) * .9)) / .10) ** 4))
        m = np.maximum(m, (np.abs(np.hypot(x / .74, y2 / .80) - 1) < .045) * (y2 < .35) * 1.)
        m = gaussian_filter(m.astype(float), (1.5, 1.5), mode=('nearest', 'wrap'))
        C = mix(C, hx('fbf0dc'), m)
    return build([Part(P, hx(c), (.14, 0, .7)), hd, Part(S[::-1], C[::-1], (.22, .3, .5))], name='cup')

def coffee(c='f6f3ec'):
    lambda k: place(cookie(k), -.02, 0, 0)
    s = plate(1.30, c)
    return [build(s, name='saucer'), place(cup(c), 0, .06, .09, (0, 0, 0), 1.12),
        place(cookie(1), -.74, -.70, .225, (-4, 4, 20), .92)]

def cookie(seed=0, R=.34):
    P, t, a = lathe_grid([(0, 0), (.85 * R, 0), (R, .05), (.9 * R, .10), (.5 * R, .13), (0, .135)], 160, 320)
    P = out(P, .018 * fbm(P, 6, 3, seed))
    q = fib(60, seed, .5)
    q = q[q[:, 2] > .35]
    return build([Part(P, mix(hx('c98a42'), hx('edc07c'), clamp(.5 + .8 * fbm(P, 5, 3, seed))), (.6, .1, .05)),
        bits(np.c_[q[:, :2] * R * 1.0, .045 + .085 * q[:, 2]], .045, '2e160a', '54301a', (.3, .1, .4), .3, seed, 10)],
        name='biscuit')

def juice():
    return [tumbler('fa9c18', 'ffb52c', slice_='orange', froth='ffd27a', seed=1, straw='f2694c'),
        put(orange_half(), .92, -.42, (60, 0, 14), .78), put(orange(), 1.10, .42, (8, -10, 20), .82)]

def smoothies():
    return [place(tumbler('d9254a', 'f0688a', slice_=None, ice=0, froth='fbb6c6', seed=2, straw='ffffff'), -.55, .18,
        0), place(tumbler('6f9a2c', 'a9cc58', slice_='lime', ice=3, seed=5, straw='3f9a7a'), .62, .02, 0),
        put(strawberry(3), -1.10, -.62, (10, -24, 20), .62), put(strawberry(5, True), -.55, -.78, (-28, 20, 10), .56),
        put(lime_half(), 1.15, -.62, (58, 0, 18), .62)]

SWEET = {'pancakes': (pancakes, 26), 'doughnuts': (doughnuts, 38), 'cheesecake': (cheesecake, 32),
    'ice-cream': (ice_cream, 22), 'coffee': (coffee, 38), 'orange-juice': (juice, 16), 'smoothies': (smoothies, 16)}
