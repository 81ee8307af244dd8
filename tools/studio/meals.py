# Tagliatelle, tacos, ramen and tomato salad. Other dishes use their ingredients, too.
from fruit import *
R_ = np.random.RandomState

def strip(path, w, th, twist, nu=150, nv=12, power=.6):
    """A flat noodle along a path. `twist` lists its angles from start to end."""
    P, t, a = sweep(path, [(0, 1), (1, 1)], nu, 4)
    C = P.mean(1)
    N = P[:, 0] - C
    B = P[:, 1] - C
    k = np.interp(np.linspace(0, 1, len(C)), np.linspace(0, 1, len(twist)), twist)
    c, s = np.cos(k)[:, None], np.sin(k)[:, None]
    X, Y = N * c + B * s, -N * s + B * c
    an = np.arange(nv) / nv * TAU
    e = lambda v: np.sign(v) * np.abs(v) ** power
    end = np.ones(len(C))
    end[[0, -1]] = 0
    return C[:, None] + end[:, None, None] * (e(np.cos(an))[None, :, None] * X[:, None] * w / 2
        + e(np.sin(an))[None, :, None] * Y[:, None] * th / 2)

def bits(P, size, c1, c2, M, rough=.25, seed=0, n=8, squash=(1, 1, 1), cube=0, axes=None):
    """Crumbs or cubes: small pieces with an uneven surface, one at each point of `P`."""
    rs = R_(seed)
    P = np.asarray(P, float)
    m = len(P)
    size = size * (.7 + .6 * rs.rand(m))
    p = many(P, n, mix(hx(c1), hx(c2), rs.rand(m)), M, rs.normal(size=(m, 3)) if axes is None else axes, size, squash,
        cube)
    s = np.mean(size)
    p.V = p.V + s * rough * np.stack([noise(p.V, .9 / s, seed + k) for k in range(3)], -1)
    return p

def basil(L=.5, seed=0, up=18, bend=48):
    return leaf(L, L * .33, up, bend, -.35, '2a7422', '6fb944', 6,
        [(0, .1), (.12, .6), (.38, 1), (.7, .8), (.9, .38), (1, .03)], .05, seed)

def plate(R=2., c='f6f3ec', bowl=0.):
    P, t, a = lathe_grid([(0, 0), (.5 * R, 0), (.62 * R, .02), (.8 * R, .13 + bowl * .4), (.97 * R, .25 + bowl),
        (1. * R, .285 + bowl), (.97 * R, .30 + bowl), (.8 * R, .2 + bowl * .45), (.64 * R, .10), (.5 * R, .075),
        (0, .07)], 400, 400)
    return Part(P, hx(c), (.16, .0, .5))

def shapes(parts, kind='skin', name='o'): return build(parts, kind, name)

def noodles(n, flat, seed=4, c1='eebb52', c2='f9d98a', w=None, H=.70, R=1.15, z0=.13):
    """A heap of `n` flat or round noodles, for a dish."""
    rs = R_(seed)
    st = []
    hill = lambda r: H * np.clip(1 - (r / (R * 1.12)) ** 2, 0, 1) ** .8
    for i in range(n):
        lay = rs.rand() ** .6
        r0 = rs.uniform(.12, R * .94)
        turn = rs.uniform(.5, 1.1) * TAU * min(1.2, .55 / r0 + .35)
        k = 26
        a = rs.rand() * TAU + np.linspace(0, turn, k) * rs.choice([-1, 1])
        ph = rs.rand(4) * 9
        u = np.linspace(0, 1, k)
        r = np.abs(r0 + .14 * np.sin(u * 5 + ph[0]) + .05 * np.sin(u * 13 + ph[1]))
        cx, cy = rs.normal(size=2) * .10
        z = z0 + hill(r) * (.25 + .75 * lay) + .045 * np.sin(u * 9 + ph[2]) + .03
        q = np.stack([cx + r * np.cos(a), cy + r * np.sin(a), z], -1)
        P = strip(q, w or .125, .022, .9 * np.sin(u * 4 + ph[3]) + rs.normal() * .35, 150, 10) if flat else sweep(q,
            [(0, w or .032), (1, w or .032)], 170, 10)[0]
        st.append(Part(P, mix(hx(c1), hx(c2), np.clip(.5 + .5 * noise(P, 3, i) + .2 * rs.normal(), 0, 1)),
            (.24, .25, .55)))
    return st

def tagliatelle():
    st = noodles(135, True)
    rs = R_(4)
    p = rs.normal(size=(420, 2)) * .30
    q = np.hypot(p[:, 0], p[:, 1])
    p = p[q < .72]
    q = q[q < .72]
    z = 1.10 - .42 * q ** 2 + .05 * rs.rand(len(q))
    meat = bits(np.c_[p, z], .066, '7a2410', 'b8441c', (.25, .1, .7), .5, 3)
    a, t, _ = lathe_grid([(0, .55), (.5, .52), (.66, .60), (.5, .76), (.2, .86), (0, .87)], 200, 260)
    a = out(a, .06 * fbm(a, 3.5, 3))
    a[..., :2] *= (1 + .22 * noise(np.stack([np.cos(_) * 2, np.sin(_) * 2, 0 * _], -1)))[..., None]
    a[..., 2] += .22
    a[..., :2] *= 1.12
    sauce = Part(a, mix(hx('8f1c06'), hx('bf3a0e'), np.clip(.5 + fbm(a, 5, 3), 0, 1)), (.16, .15, .9))
    lv = [basil(.56, k, 25, 50).move(Z(an, x, y, 1.19)) for k,
        (an, x, y) in enumerate(((-40, 0, 0), (80, 0, .02), (200, -.02, 0)))]
    fl = [Part(strip([(0, 0, 0), (.1, .02, .02), (.2, 0, .0)], .11, .012, [0, .3], 30, 10) + np.array([x, y, z]),
        hx('fbeec2'), (.5, .3, .1)).move(M4.Identity(4)) for x, y,
        z in zip(rs.normal(size=26) * .42, rs.normal(size=26) * .42, np.full(26, .90))]
    for f in fl:
        c = f.V.mean(0)
        r = np.hypot(c[0], c[1])
        f.V = (f.V - c) @ np.array(Euler((rs.normal() * .3, rs.normal() * .3, rs.rand() * 6)).to_matrix()).T + np.array(
            [c[0], c[1], max(.35, 1.20 - .5 * r * r)])
    o = shapes([plate(1.82)], name='plate')
    obs = [shapes(st), shapes([meat, sauce] + fl), shapes(lv, 'leaf')]
    return [o] + obs

def shell(seed=0, R=1.05, rho=.20):
    n, m = 150, 300
    r = np.linspace(0.001, 1, n)[:, None]
    a = np.linspace(0, TAU, m, endpoint=False)[None]
    X = R * r * np.cos(a)
    v = R * r * np.sin(a) * (1 + .03 * np.sin(3 * a + seed))
    th = np.clip(v / rho, -1.36, 1.36)
    rest = v - th * rho
    Y = rho * np.sin(th) + rest * np.cos(1.36)
    Zz = rho * (1 - np.cos(th)) + np.abs(rest) * np.sin(1.36)
    P = np.stack([X, Y, Zz], -1)
    P[..., 1] += .03 * noise(P, 1.6, seed)
    nrm = np.cross(np.gradient(P, axis=0), np.roll(P, -1, 1) - np.roll(P, 1, 1))
    nrm /= np.maximum(np.linalg.norm(nrm, axis=-1, keepdims=True), 1e-9)
    nrm[0] = nrm[2].mean(0)
    h = .017 + .006 * noise(P, 7, seed)
    Q = np.concatenate([P + nrm * h[..., None], (P - nrm * h[..., None])[::-1]])
    f = fbm(Q, 3.2, 4, seed)
    C = mix(hx('e9ae42'), hx('f7d27c'), np.clip(.5 + .7 * f, 0, 1))
    C = mix(C, hx('a8642a'), np.clip(step(.32, .75, fbm(Q, 4.5, 3, seed + 4)) * .8, 0, 1))
    return Part(Q, C, (.5, .12, .1))

def taco(seed=0):
    rs = R_(seed + 2)
    ed = lambda x: .28 + .80 * np.sqrt(np.clip(1 - (x / 1.05) ** 2, 0, 1))
    X = lambda n, k=.86: rs.uniform(-k, k, n)
    ps = []
    x = X(170, .88)
    ps.append(bits(np.c_[x, rs.normal(size=170) * .09, ed(x) - .30 + .16 * rs.rand(170)], .085, '6a3418', 'a05c2e',
        (.35, .05, .45), .5, seed, 8))
    x = X(24, .8)
    ps.append(bits(np.c_[x, rs.normal(size=24) * .12, ed(x) - .02 + .07 * rs.rand(24)], .066, 'cf1f14', 'ea4026',
        (.16, .3, .8), .10, seed + 5, 10, cube=5))
    x = X(11, .75)
    ps.append(bits(np.c_[x, rs.normal(size=11) * .1, ed(x) + .03 + .05 * rs.rand(11)], .058, 'a9c95a', 'd3e089',
        (.3, .3, .5), .12, seed + 8, 10, cube=4))
    for i in range(46):
        x0 = rs.uniform(-.8, .75)
        p = np.array([x0, rs.normal() * .12, ed(x0) + .02 + .07 * rs.rand()])
        d = rs.normal(size=3) * np.array([1, .7, .25])
        d /= np.linalg.norm(d)
        q = [p - d * .11, p + np.array([0, 0, .025]), p + d * .11 - np.array([0, 0, .02])]
        on = i % 3 == 0
        P = strip(q, .034 if on else .03, .02, [0, .5], 24, 8)
        ps.append(Part(P, hx('b04a86') if on else mix(hx('f6b52c'), hx('fdd568'), rs.rand()), (.3, .3, .4)))
    lv = []
    for i in range(24):
        x0 = -.88 + 1.70 * (i + rs.rand()) / 24
        s = rs.choice([-1, 1])
        lv.append(leaf(.36, .20, 66, 70, .1, '6fb038', 'd3ec94', 3, [(0, .6), (.3, .9), (.7, 1), (.92, .8), (1, .45)],
            .16, i + seed * 40, 50, 31).move(M4.Translation((x0, s * .03, ed(x0) - .20))
            @ M4.Rotation(s * PI / 2 + rs.normal() * .5, 4, 'Z')))
    for i in range(7):
        x0 = X(1, .7)[0]
        lv.append(leaf(.15, .06, 25, 30, -.2, '2f7a22', '62a83a', 3, None, .05, i, 20,
            11).move(M4.Translation((x0, rs.normal() * .06, ed(x0) + .09)) @ M4.Rotation(rs.rand() * 6, 4, 'Z')))
    return group(shapes([shell(seed)]), shapes(ps), shapes(lv, 'leaf'))

def tacos():
    obs = []
    for i in range(3):
        o = taco(i)
        put(o, -.80 + .80 * i, -.42 + .42 * i, (0, 0, -56 + 3 * i), 1, .12)
        obs.append(o)
    P, t, a = lathe_grid([(0, 0), (1.5, 0), (1.68, .02), (1.74, .07), (1.68, .115), (1.5, .12), (0, .12)], 260, 500)
    C = mix(hx('9a6534'), hx('cf9c62'),
        np.clip(.45 + .5 * np.abs(np.sin(fbm(P * np.array([.7, 6, 6]), 1, 3) * 6 + P[..., 1] * 2)) * .8 + .2
        * noise(P * np.array([1, 20, 1]), 1.5), 0, 1))
    b = shapes([Part(P, C, (.5, 0, .15))])
    l = put(lime_half(), 1.02, -.72, (52, 0, 14), .62, .12)
    l2 = put(lime_half(), .62, -1.12, (60, 0, -16), .58, .12)
    return [b] + obs + [l, l2]

def egg(seed=0):
    E = [(0, -.42), (.16, -.39), (.29, -.22), (.325, 0), (.28, .22), (.15, .40), (0, .45)]
    def skin(P, t, a): return P, mix(hx('e8c79a'), hx('f6e6cc'), np.clip(.5 + fbm(P, 3, 3), 0, 1)), (.25, .3, .4)
    def face(x, z, d, P):
        k = np.hypot(x / .185, (z + .02) / .215) + .03 * noise(P, 6, seed)
        c = ramp(k, (0, 'f08a12'), (.6, 'f59a1a'), (.93, 'fab42c'), (1.0, 'fdd98a'), (1.05, 'fffaf0'))
        c = mix(hx('e6c396'), c, step(0, .025, d))
        return c, .012 * (1 - step(.85, 1.02, k)), (.22 - .1 * (k < 1), .35, .5)
    return build(cut_long(E, skin, face, 300, 120, 260), name='egg')

def disc(R, th, col, scal=0, M=(.3, .3, .35)):
    P, t, a = lathe_grid([(0, 0), (.6 * R, 0), (.94 * R, .004), (R, th * .3), (R, th * .7), (.94 * R, th - .004),
        (.6 * R, th), (0, th)], 260, 400)
    P[..., :2] *= (1 + scal * np.abs(np.sin(a * 6)) )[..., None]
    r = np.hypot(P[..., 0], P[..., 1]) / R
    c, h = col(r, a, P)
    return Part(P + np.array([0, 0, 1]) * h[..., None], c, M)

def chashu(seed=0):
    def col(r, a, P):
        s = (r * 2.6 + a / TAU + .35 * fbm(P, 3.5, 3, seed)) % 1
        s = np.minimum(s, 1 - s) * 2
        c = mix(hx('b97a52'), hx('e0ab82'), np.clip(.5 + .8 * fbm(P, 9, 3, seed), 0, 1))
        c = mix(hx('f6e2c6'), c, step(.12, .36, s))
        c = mix(c, hx('6a3418'), step(.90, .99, r) * .9)
        return c, .016 * fbm(P, 6, 3, seed)
    return build(disc(.50, .10, col, .02, (.26, .25, .55)))

def naruto():
    def col(r, a, P):
        s = (r * 2.3 - a / TAU) % 1
        k = step(.30, .36, s) * (1 - step(.62, .68, s)) * (1 - step(.70, .76, r)) * step(.08, .14, r)
        return mix(hx('fdf9f4'), hx('f0628c'), k), 0 * r
    return build(disc(.30, .08, col, .07))

def ramen():
    P, t, a = lathe_grid([(0, 0), (.8, 0), (.84, .12), (1.2, .34), (1.68, .86), (1.86, 1.32), (1.885, 1.36),
        (1.84, 1.36), (1.64, .88), (1.15, .42), (.7, .26), (0, .25)], 500, 500)
    C = mix(hx('24405e'), hx('f4efe4'), step(.515, .53, t))
    C = mix(C, hx('c9583a'), (step(.465, .468, t) * (1 - step(.478, .481, t))))
    b = build(Part(P, C, (.2, 0, .7)))
    zb = 1.08
    n, m = 400, 700
    r = np.linspace(1.775, 0, n)[:, None]
    an = np.linspace(0, TAU, m, endpoint=False)[None]
    Q = np.stack([r * np.cos(an), r * np.sin(an), np.full((n, m), zb)], -1)
    rs = R_(3)
    f = fbm(Q, 1.6, 4)
    C = mix(hx('b0651e'), hx('dd9a45'), np.clip(.5 + .8 * f, 0, 1))
    pts = np.c_[rs.uniform(-1.7, 1.7, (260, 2)), np.full(260, zb)]
    d, i = near(Q, pts)
    R = .02 + .05 * rs.rand(260)[i] ** 2
    C = mix(C, hx('f2b850'), (d < R) * .6)
    C = mix(C, hx('fbdc92'), np.exp(-((d - R) / .006) ** 2) * .6)
    broth = build(Part(Q, C, (.07, 0, .9)))
    st = []
    for i in range(120):  # noodles: parallel waves that rise out of the broth
        y0 = -1.25 + 1.9 * rs.rand()
        L = np.sqrt(max(.1, 1.62 ** 2 - y0 ** 2))
        u = np.linspace(-.92, .92, 26)
        ph = rs.rand() * .9
        lay = rs.rand()
        x = u * L
        hump = np.exp(-((x + .15) / .95) ** 2 - ((y0 + .35) / .7) ** 2)
        st.append(
            Part(sweep(
            np.stack([x, y0 + .16 * np.sin(u * 5 + ph + y0 * 1.2) + .02 * rs.normal(size=26),
            zb - .05 + .24 * hump * (.2 + .8 * lay) + .035 * np.sin(u * 11 + ph * 7)], -1), [(0, .034), (1, .034)], 150,
            10)[0], mix(hx('efc566'), hx('f9e09a'), rs.rand()), (.22, .25, .6)))
    def lay(o, x, y, z, rot, k=1):
        o.matrix_world = M4.Translation((x, y, z)) @ Euler(
            [math.radians(q) for q in rot]).to_matrix().to_4x4() @ M4.Scale(k, 4)
        return o
    obs = [b, broth, build(st)]
    obs += [lay(egg(0), .55, -.95, 1.31, (-72, 0, 24), 1.12), lay(egg(3), 1.10, -.55, 1.30, (-70, 0, 58), 1.12)]
    obs += [lay(chashu(k), x, y, z, r, 1.08) for k,
        (x, y, z, r) in enumerate(((-1.02, .12, 1.23, (26, -16, 20)), (-.78, -.42, 1.27, (22, -10, 80)),
        (-.42, -.92, 1.27, (20, -4, 140))))]
    obs += [lay(naruto(), .72, .12, 1.30, (16, 6, 10), 1.0), lay(naruto(), 1.12, .38, 1.26, (20, 12, 60), 1.0)]
    for k, (x, y, r) in enumerate(((-.25, 1.12, -10), (.28, 1.20, 6))):
        g = np.stack(np.meshgrid(np.linspace(-.42, .42, 120), np.linspace(0, 1.15, 150), indexing='xy')
            + [np.zeros((150, 120))], -1)[..., [0, 2, 1]]
        g[..., 1] = .05 * np.sin(g[..., 0] * 5 + k) + .02 * noise(g, 3, k)
        q = np.concatenate([g, (g + np.array([0, .014, 0]))[::-1]])
        obs.append(
            lay(build(
            Part(out(q, .004 * noise(q, 22), False), mix(hx('101c12'), hx('2f4a2a'), np.clip(.4 + fbm(q, 9, 3), 0, 1)),
            (.45, 0, .3), wrap=False)), x, y, .95, (-14, 0, r)))
    rings = []
    for k in range(85):
        c = rs.normal(size=2) * np.array([.26, .20]) + np.array([.02, .18])
        z = 1.34 + .08 * rs.rand() - .25 * np.hypot(c[0], c[1] - .18) ** 2
        R0 = rs.uniform(.04, .075)
        a1 = np.linspace(0, TAU, 22)[:-1]
        s = np.arange(8) / 8 * TAU
        T = np.stack([(R0 + .016 * np.cos(s))[None] * np.cos(a1)[:, None],
            (R0 + .016 * np.cos(s))[None] * np.sin(a1)[:, None], .03 * np.sin(s)[None] + 0 * a1[:, None]], -1)
        T = np.concatenate([T, T[:1]])
        rings.append(Part(T, mix(hx('4f9a2a'), hx('c5e28a'), rs.rand()),
            (.3, 0, .4)).move(M4.Translation((c[0], c[1], z)) @ Euler(rs.normal(size=3) * .5).to_matrix().to_4x4()))
    obs.append(build(rings))
    ses = rs.normal(size=(70, 2)) * .55 + np.array([.1, -.3])
    obs.append(
        build(bits(np.c_[ses, np.full(70, 1.36)], .020, 'f3dfae', 'fff3d0', (.4, .2, .2), .1, 2, 6, (.6, .4, 1.2))))
    [sweep([(-.3, 2.35, 1.62 - .0), (2.9, -.65 + .0, 1.38)], [(0, .032), (1, .052)], 120, 20)[0],
        sweep([(-.05, 2.5, 1.62), (3.02, -.45, 1.38)], [(0, .032), (1, .052)], 120, 20)[0]]
    return obs

def salad():
    P, t, a = lathe_grid([(0, 0), (.8, 0), (.86, .05), (1.35, .30), (1.78, .74), (1.92, 1.0), (1.93, 1.03),
        (1.89, 1.035), (1.72, .76), (1.28, .38), (.8, .2), (0, .18)], 420, 420)
    bowl = build(Part(P * .86, hx('f4f1ea'), (.16, 0, .6)))
    rs = R_(7)
    obs = [bowl]
    dome = lambda r: .62 + .42 * np.clip(1 - (r / 1.75) ** 2, 0, 1)
    lv = []
    for k in range(46):
        an = k * 137.5
        r = 1.24 * math.sqrt((k + .5) / 46)
        lv.append(leaf(.62, .34, 44, 55, .1, '6aab36', 'cbe88a', 5, [(0, .4), (.25, .8), (.6, 1), (.88, .8), (1, .35)],
            .17, k, 60,
            35).move(Z(an + rs.normal() * 25, (r - .3) * math.cos(math.radians(an)),
            (r - .3) * math.sin(math.radians(an)), dome(r) - .26)))
    obs.append(build(lv, 'leaf'))
    masters = [tomato_half(), None]
    def lay(o, x, y, tilt=25, k=1, dz=0.):
        n = V((x * .35 + rs.normal() * .12, y * .35 - .38 + rs.normal() * .08, 1)).normalized()
        o.matrix_world = M4.Translation((x, y, dome(math.hypot(x, y)) + dz + .05 * rs.rand())) @ n.to_track_quat('Z',
            'Y').to_matrix().to_4x4() @ M4.Rotation(rs.rand() * 6, 4, 'Z') @ M4.Scale(k, 4)
        return o
    def dup(o):
        c = bpy.data.objects.new(o.name, o.data)
        bpy.context.scene.collection.objects.link(c)
        return c
    def cuke(r, a, P):
        c = ramp(r + .02 * noise(P, 8), (0, 'd9ecac'), (.45, 'e3f2bd'), (.62, 'cde79a'), (.86, 'b9dc80'),
            (.92, '5f9a3a'), (1, '2f6a24'))
        pts = np.array([(q * .40 * math.cos(w), q * .40 * math.sin(w)) for q in (.30, .42) for w in np.arange(9) / 9
            * TAU + q * 9])
        sd, _ = seeds(P[..., 0], P[..., 1], pts, np.arctan2(pts[:, 1], pts[:, 0]), .034, .014)
        return mix(c, hx('f6f8dc'), step(0, .3, sd) * .8), .006 * sd
    cu = build(disc(.40, .07, cuke, 0, (.2, .3, .5)))
    big = masters[0]
    tom = [(-.95, -.62, .78), (-.22, -1.05, .82), (.62, -.92, .80), (1.18, -.25, .74), (-.55, -.12, .80),
        (.28, -.28, .84), (-1.25, .12, .70), (.80, .42, .76), (-.28, .68, .74), (.35, 1.05, .68), (-.95, .82, .66)]
    for i, (x, y, k) in enumerate(tom): obs.append(lay(big if i == 0 else dup(big), x, y, 25, k * .80, .16))
    for i, (x, y) in enumerate(((-.62, -.78), (.98, -.62), (-.12, .30), (1.18, .22), (-.78, .42), (.30, .60))):
        obs.append(lay(cu if i == 0 else dup(cu), x, y, 20, .8, .24))
    pm = np.array([(-.55, -.45), (.22, -.70), (.72, -.10), (-.12, .02), (-1.0, -.22), (.55, .72), (-.60, .85),
        (.18, -1.22)])
    z = np.array([dome(np.hypot(*p)) + .27 for p in pm])
    obs.append(build(bits(np.c_[pm, z], .15, 'e9e1d0', 'f3ecdf', (.3, .4, .4), .07, 1, 40)))
    ol = np.array([(-.62, -1.05), (.90, -.85), (.02, -.30), (-.85, .15), (.98, .35), (-.1, .95)])
    T, t, a = lathe_grid([(.05, -.09), (.10, -.085), (.135, 0), (.10, .085), (.05, .09), (.045, 0), (.05, -.09)], 60,
        90)
    obs.append(
        build([Part(T, mix(hx('1c1420'), hx('3a2634'), rs.rand()),
        (.15, 0, .8)).move(M4.Translation((x, y, dome(math.hypot(x, y)) + .36))
        @ Euler((rs.normal() * .5 - .4, rs.normal() * .5, 0)).to_matrix().to_4x4()) for x, y in ol]))
    on = []
    for k in range(13):
        x, y = rs.normal(size=2) * .62
        Rr = rs.uniform(.2, .32)
        w = np.linspace(0, TAU * rs.uniform(.55, .95), 40)
        q = np.stack([Rr * np.cos(w), Rr * .85 * np.sin(w), .03 * np.sin(w * 2)], -1)
        S = strip(q, .05, .03, [0, 0], 100, 10)
        C = mix(hx('a8407e'), hx('f3dcea'),
            step(-.01, .02, np.linalg.norm(S[..., :2], axis=-1).max(1, keepdims=True)
            - np.linalg.norm(S[..., :2], axis=-1)))
        on.append(
            Part(S, C, (.25, .3, .5)).move(M4.Translation((x, y, dome(math.hypot(x, y)) + .40))
            @ Euler((rs.normal() * .3 - .25, rs.normal() * .3, rs.rand() * 6)).to_matrix().to_4x4()))
    obs.append(build(on))
    obs.append(
        build([basil(.44, k, 22, 55).move(Z(an, x, y, dome(math.hypot(x, y)) + .40)) for k,
        (an, x, y) in enumerate(((-60, .05, -.12), (60, .05, -.08), (180, 0, -.1), (-20, -.85, .5), (200, .75, -.62),
        (-100, -.6, -.75), (20, .35, .62)))], 'leaf'))
    return obs

MEALS = {'tagliatelle': (tagliatelle, 38), 'tacos': (tacos, 34), 'ramen': (ramen, 42), 'tomato-salad': (salad, 40)}
