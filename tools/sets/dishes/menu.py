# The dishes on the menu of the food delivery app.
from plates import *

# ---------- pizza ----------
def pizza_base(seed=0, R=1.62, white=False, cheese=.62):
    """Returns dough, sauce and molten cheese as one surface, and the height of its middle."""
    nr, na = fine(620), fine(1300)
    a = (np.arange(na) / na * TAU)[None]
    ring = np.stack([np.cos(a) * 2.2, np.sin(a) * 2.2, 0 * a], -1)
    w = 1 + .018 * noise(ring, 1.1, seed) + .010 * noise(ring, 4, seed)
    # the profile runs from the middle of the top over the crust to the underside
    top = spline([(0, .10), (.5, .10), (.80, .10), (.855, .13), (.895, .235), (.95, .262), (.99, .19), (1.0, .10),
        (.975, .02), (.9, 0), (0, 0)], nr, 2)
    r = top[:, :1] * w * R
    z = top[:, 1:] + 0 * a
    P = np.stack([r * np.cos(a), r * np.sin(a), z], -1)
    q = top[:, :1] + 0 * a
    up = (np.arange(nr)[:, None] < nr * .62) * 1.
    rim = step(.84, .90, q)
    puff = fbm(P, 2.2, 3, seed + 3)
    P = out(P, rim * (.055 * puff + .012 * noise(P, 9, seed)) * step(.03, .1, z))
    f = fbm(P * np.array([1, 1, 0]), 1.7, 4, seed + 7)
    inside = (1 - step(.80, .87, q + .05 * noise(P, 3, seed))) * up
    melt = step(-cheese * .55, -cheese * .55 + .22, f) * inside
    bub = noise(P * np.array([1, 1, 0]), 6.5, seed + 5)
    P[..., 2] += (.050 * melt + .020 * clamp(bub) * melt + .008 * noise(P, 16, seed)) * inside
    dough = mix(hx('e2a658'), hx('f4d294'), clamp(.5 + .8 * fbm(P, 3, 4, seed)))
    dough = mix(dough, hx('8a4516'), step(.30, .85, fbm(P, 3.4, 3, seed + 9) + .25 * rim * step(.18, .28, P[..., 2]))
        * .78)
    dough = mix(dough, hx('f7e6c4'), step(.25, .8, fbm(P, 8, 2, seed + 4)) * .35)
    sauce = mix(hx('a81c08'), hx('d63c14'), clamp(.5 + fbm(P, 6, 3, seed)))
    ch = mix(hx('f8d57c'), hx('fff0c0'), clamp(.5 + .9 * fbm(P, 4, 3, seed + 1))) if not white else mix(hx('f0d6a2'),
        hx('f8e6c0'), clamp(.5 + .9 * fbm(P, 3, 3, seed + 1)))
    ch = mix(ch, hx('f0963a'), (1 - step(.05, .5, melt)) * .5)
    ch = mix(ch, hx('b5611c'), step(.38, .80, bub + .35 * fbm(P, 2.5, 2, seed + 8)) * .75)
    C = mix(dough, mix(sauce, ch, melt), inside)
    return Part(P[::1], C, (mix1(.55, .24, inside), .12 + 0 * q, .05 + .6 * inside)), .15

def mix1(a, b, f): return a * (1 - f) + b * f

def salami(seed=0, R=.27):
    P, t, a = lathe_grid([(0, 0), (.8 * R, 0), (R, .02), (1.01 * R, .055), (.93 * R, .052), (.6 * R, .028), (0, .022)],
        130, 220)
    r = np.hypot(P[..., 0], P[..., 1]) / R
    P[..., 2] += .018 * np.sin(2 * a + seed) * r ** 3 + .008 * noise(P, 8, seed)
    P[..., :2] *= (1 + .03 * noise(np.stack([np.cos(a), np.sin(a), 0 * a], -1), 1.5, seed))[..., None]
    C = mix(hx('a81e12'), hx('cf3f20'), clamp(.5 + fbm(P, 5, 3, seed)))
    C = mix(C, hx('e8916a'), specks(P, 26, .020, seed) * .75)
    C = mix(C, hx('6e1208'), step(.86, 1., r) * .75)
    return build(Part(P, C, (.2, .15, .85)), name='salami')

def spread(n, R, r, seed=0, tries=4000):
    """Returns up to n random points in a circle with radius R, at least r apart."""
    rs = R_(seed)
    p = []
    for _ in range(tries):
        q = rs.uniform(-R, R, 2)
        if np.hypot(*q) < R and all(np.hypot(*(q - o)) > r for o in p): p.append(q)
        if len(p) == n: break
    return p

def pizza(kind, seed=0, board=True):
    base, h = pizza_base(seed, white=kind != 'salami', cheese={'salami': .75, 'mozzarella': .12, 'ham': .35}[kind])
    base.V[:, 2] += .12
    P = build(base, name='pizza')
    obs = [P] + ([build(wood(1.78), name='board')] if board else [])
    top = on_top([P])
    rs = R_(seed + 1)
    if kind == 'salami':
        m = [salami(k) for k in range(3)]
        for i, (x, y) in enumerate(spread(17, 1.22, .50, seed + 3)):
            o = m[i] if i < 3 else dup(m[i % 3])
            obs.append(place(o, x, y, float(top(x + .17 * np.cos(np.arange(6)), y + .17 * np.sin(np.arange(6))).max())
                - .006, (rs.normal() * 3, rs.normal() * 3, rs.rand() * 360)))
        obs.append(build(scatter(1.3, 90, lambda x, y: top(x, y) + .01, .020, *PARSLEY, seed=seed)))
    if kind == 'mozzarella':
        balls = []
        for i, (x, y) in enumerate(spread(8, 1.15, .66, seed + 5)):  # soft discs of white cheese, half melted
            r0 = rs.uniform(.24, .33)
            Q, t, a = lathe_grid([(0, .075), (.5 * r0, .07), (.85 * r0, .045), (1.08 * r0, 0), (1.15 * r0, -.03)], 120,
                200)
            Q[..., :2] *= (1 + .13 * noise(np.stack([np.cos(a), np.sin(a), 0 * a], -1), 1.6, i))[..., None]
            Q[..., 2] += .014 * fbm(Q, 4, 3, i)
            Q = Q[::-1]
            c = mix(hx('ebdab8'), hx('f6e9ce'), clamp(.5 + fbm(Q, 4, 3, i)))
            c = mix(c, hx('d8913e'), step(.30, .7, noise(Q, 7, i + 4)) * .7)
            balls.append(Part(Q + np.array([x, y, float(top(np.r_[x], np.r_[y]))]), c, (.25, .4, .6)))
        obs.append(build(balls))
        t2 = on_top([P, obs[-1]])
        lv = []
        for i, (x, y) in enumerate(spread(9, 1.15, .42, seed + 8)):
            lv.append(
                basil(rs.uniform(.46, .58), i, 16,
                26).move(Z(rs.rand() * 360, x, y, float(t2(np.r_[x], np.r_[y])) + .045)))
        obs.append(build(lv, 'leaf'))
        m = cherry_half()
        for i, (x, y) in enumerate(spread(9, 1.2, .5, seed + 14)):
            o = m if i == 0 else dup(m)
            obs.append(place(o, x, y, float(t2(np.r_[x], np.r_[y])) + .045,
                (rs.normal() * 9, rs.normal() * 9, rs.rand() * 360)))
    if kind == 'ham':
        hams = []
        for i, (x, y) in enumerate(spread(9, 1.08, .52, seed + 2)):
            hams.append(
                ham(i).move(Z(rs.rand() * 360, x, y, float(top(np.r_[x], np.r_[y])) + .02, s=rs.uniform(.9, 1.1))))
        obs.append(build(hams))
        t2 = on_top([P, obs[-1]])
        lv = []
        for i in range(30):
            x, y = rs.normal(size=2) * .55
            lv.append(rocket(i).move(Z(rs.rand() * 360, x, y, float(t2(np.r_[x], np.r_[y])) + .01)))
        obs.append(build(lv, 'leaf'))
        obs.append(shavings(on_top([P] + obs[-2:]), 15, .8, seed))
    return obs

def cherry_half(R=.155):
    def face(r, a, P):
        s = np.abs(np.sin(a * 1.5 + .6))
        c = ramp(r, (0, 'f3907a'), (.35, 'ee5a3c'), (.8, 'e23a22'), (.93, 'cf2414'), (1, 'c01a10'))
        gel = (1 - step(.30, .42, np.abs(r - .55) * 2)) * step(.25, .5, s)
        c = mix(c, hx('f08a3a'), gel * .7)
        pts = np.array([(.55 * R * math.cos(w), .55 * R * math.sin(w)) for w in np.arange(9) / 9 * TAU])
        sd, _ = seeds(P[..., 0], P[..., 1], pts, np.arctan2(pts[:, 1], pts[:, 0]), .022, .012)
        return mix(c, hx('f9e3a8'), step(0, .3, sd)), .006 * sd - .01 * gel, (.12, .3, .9)
    def skin(P, t, a): return P, mix(hx('c5170f'), hx('e03420'), t), (.14, .2, .9)
    return build(cut_cross([(0, -R), (.6 * R, -.8 * R), (.97 * R, -.25 * R), (R, 0)], skin, face, 60, 160, 70),
        name='cherry tomato')

def ham(seed=0):
    """A thin slice of raw ham, laid down in folds."""
    n, m = 150, 46
    u = np.linspace(-1, 1, n)[:, None]
    v = np.linspace(-1, 1, m)[None]
    rs = R_(seed + 5)
    ph = rs.rand(3) * 6
    e = np.sqrt(np.clip(1 - np.abs(u) ** 5, 0, 1))
    X = .42 * u + .05 * np.sin(v * 3 + ph[0])
    Y = .20 * v * e + .05 * np.sin(u * 4 + ph[1])
    Zz = .055 + .05 * np.sin(v * 5.5 + u * 2.2 + ph[2]) + .03 * np.sin(u * 7 + ph[0]) - .03 * np.abs(u) ** 3
    P = np.stack([X + 0 * Y, Y, Zz], -1)
    w = v + .16 * noise(np.stack([u * 3 + 0 * v, v + 0 * u, 0 * u * v], -1), 1, seed)
    C = mix(hx('b8382e'), hx('d86a58'), clamp(.5 + fbm(P, 5, 3, seed)))
    C = mix(C, hx('f9dccb'), step(.62, .78, w))
    C = mix(C, hx('f3b9a4'), (1 - step(.02, .08, np.abs(w + .15))) * .7)
    Q = np.concatenate([P, (P - np.array([0, 0, .012]))[::-1]])
    return Part(Q, np.concatenate([C, C[::-1]]), (.25, .3, .6), wrap=False)

def rocket(seed=0):
    return leaf(.42, .10, 30, 62, -.2, '3f8526', '8cc850', 5,
        [(0, .08), (.3, .10), (.42, .55), (.50, .25), (.62, .85), (.70, .45), (.82, .95), (.95, .5), (1, .05)], .10,
        seed, 44, 17)

def shavings(top, n, R, seed=0):
    rs = R_(seed + 31)
    ps = []
    for i in range(n):
        x, y = np.clip(rs.normal(size=2), -1.3, 1.3) * R * .55
        L = rs.uniform(.2, .36)
        k = np.linspace(-.5, .5, 8)
        q = np.stack([L * k, 0 * k, .16 * L * (1 - 4 * k * k) * rs.choice([-.4, 1])], -1)
        S = strip(q, rs.uniform(.10, .16), .012, [0, rs.normal() * .4], 40, 10)
        ps.append(Part(S, mix(hx('f7e3ae'), hx('fff6da'), rs.rand()),
            (.45, .35, .15)).move(M4.Translation((x, y, float(top(np.r_[x], np.r_[y])) + .04))
            @ Euler((rs.normal() * .25, rs.normal() * .25, rs.rand() * 6)).to_matrix().to_4x4()))
    return build(ps, name='cheese shavings')

# ---------- fries, potatoes, cheese sticks ----------
def fry(seed=0, L=None):
    rs = R_(seed + 3)
    L = L or rs.uniform(.75, 1.15)
    b = rs.normal() * .03
    w = rs.uniform(.105, .13)
    P = strip([(-L / 2, 0, 0), (0, b, abs(b)), (L / 2, 0, 0)], w, w, [0, rs.normal() * .12], 90, 24, .28)
    P = out(P, .004 * noise(P, 14, seed))
    t = np.abs(P[..., 0]) / (L / 2)
    e = np.linspace(0, TAU, P.shape[1], endpoint=False)[None]
    edge = np.abs(np.sin(2 * e)) ** 6 + 0 * t
    C = mix(hx('f2bb45'), hx('fcdf8c'), clamp(.5 + .7 * fbm(P, 3, 3, seed)))
    C = mix(C, hx('cf8424'), clamp(.75 * step(.86, 1, t) + .35 * edge + .5 * step(.35, .8, fbm(P, 4, 2, seed + 9))))
    return build(Part(P, C, (.42, .18, .2)), name='fry')

def wedge(seed=0):
    rs = R_(seed + 1)
    L, w = rs.uniform(.95, 1.2), rs.uniform(.36, .44)
    h = math.radians(rs.uniform(33, 42))
    arc = np.linspace(-h, h, 9)
    out_ = np.r_[[(.10, -.02)], np.c_[np.cos(arc), np.sin(arc)], [(.10, .02)]]
    n = 72
    d = np.r_[out_, out_[:1]]
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(d, axis=0), axis=1))]
    k = np.linspace(0, s[-1], n, endpoint=False)
    c = np.stack([np.interp(k, s, d[:, j]) for j in (0, 1)], -1)
    c = (c + np.roll(c, 1, 0) + np.roll(c, -1, 0)) / 3
    t = np.sin(np.linspace(-PI / 2, PI / 2, 110))
    e = np.sqrt(np.clip(1 - t ** 2, 0, 1)) ** .8
    P = np.stack([L / 2 * t[:, None] + 0 * c[None, :, 0], w * e[:, None] * c[None, :, 1],
        w * (e[:, None] * c[None, :, 0] - .55)], -1)
    P = out(P, .008 * fbm(P, 6, 3, seed))
    skin = step(.965, .985, np.hypot(c[:, 0], c[:, 1]))[None] + 0 * t[:, None]
    C = mix(hx('f0bd4c'), hx('fbdc86'), clamp(.5 + .8 * fbm(P, 3, 3, seed)))
    C = mix(C, hx('bf6e1e'),
        clamp(step(.0, .6, fbm(P, 4, 3, seed + 5)) * .75 + .7 * step(.80, .97, np.abs(t))[:, None]))
    C = mix(C, mix(hx('8a5424'), hx('b9803f'), clamp(.5 + fbm(P, 6, 3, seed))), skin)
    C = mix(C, hx('a83414'), .55 * specks(P, 60, .010, seed))
    C = mix(C, hx('3f6b22'), .8 * specks(P, 26, .010, seed + 2))
    return build(Part(P, C, (.42, .15, .25)), name='wedge')

def stick(seed=0, L=1.15):
    P, t, a = sweep([(-L / 2, 0, 0), (0, 0, 0), (L / 2, 0, 0)],
        [(0, .0), (.02, .10), (.07, .155), (.5, .165), (.93, .155), (.98, .10), (1, 0)], 260, 130)
    f = fbm(P, 13, 3, seed)
    g = noise(P, 30, seed)
    P = out(P, .013 * f + .018 * np.abs(g))
    C = mix(hx('c9791f'), hx('efb552'), clamp(.5 + .7 * f + .35 * g))
    C = mix(C, hx('9a4e14'), step(.25, .9, fbm(P, 3, 3, seed + 4)) * .55)
    C = mix(C, hx('4f7a2a'), .8 * specks(P, 40, .008, seed))
    return build(Part(P, C, (.5, .12, .12)), name='stick')

def heap(make, n, R=.75, kinds=6, seed=0, frames=110, shape='BOX', bowl=None, z0=.35, dz=.05, lie=.3, at=(0, 0),
        settle=False):
    """Drops n pieces onto a plate, as copies of `kinds` different ones."""
    rs = R_(seed)
    m = [make(seed + k) for k in range(kinds)]
    items = []
    hold = build(Part(lathe_grid(bowl or [(0, .09), (.7, .09), (.92, .13), (1.25, .34), (1.4, 3)], 40, 64)[0], 0),
        name='holder')
    for i in range(n):
        o = m[i] if i < kinds else dup(m[i % kinds])
        r = R * rs.rand() ** .7
        a = rs.rand() * TAU
        items.append(place(o, r * math.cos(a), r * math.sin(a), z0 + dz * i,
            (rs.normal() * 180 * lie, rs.normal() * 25, rs.rand() * 360)))
    bpy.context.view_layer.update()
    items = drop(items, hold, frames, shape)
    bpy.data.objects.remove(hold)
    if settle:  # drop the pieces again without the holder's walls, on which some of them leaned
        hold = build(Part(lathe_grid([(0, .09), (1.2, .09), (1.7, .20)], 40, 64)[0], 0))
        items = drop(items, hold, 60, shape)
        bpy.data.objects.remove(hold)
    for o in items: o.matrix_world = M4.Translation((*at, 0)) @ o.matrix_world
    bpy.context.view_layer.update()
    return items

def jalapeno(seed=0, R=.135):
    P, t, a = lathe_grid([(.58 * R, .0), (.95 * R, 0), (R, .02), (R, .045), (.95 * R, .06), (.58 * R, .06),
        (.55 * R, .03), (.58 * R, 0)], 70, 120)
    r = np.hypot(P[..., 0], P[..., 1]) / R
    C = ramp(r, (.5, 'cfe08a'), (.85, 'b3d062'), (.93, '4f8a22'), (1, '2f6a18'))
    P[..., :2] *= (1 + .04 * np.cos(3 * a + seed))[..., None]
    ps = [Part(P, C, (.18, .2, .7))]
    w, tt, aa = lathe_grid([(0, .02), (.60 * R, .02)], 20, 60)
    w.copy()
    spoke = np.minimum(*[np.abs(((aa + seed + k) / TAU * 3) % 1 - .5) for k in (0, 0)])
    ps.append(Part(w, mix(hx('dfe9a6'), hx('9fbf52'), step(.1, .3, spoke)), (.25, .3, .4)))
    sp = np.array([(.35 * R * math.cos(q), .35 * R * math.sin(q), .035) for q in np.arange(5) / 5 * TAU + seed])
    ps.append(many(sp, 6, hx('f6efc6'), (.3, .2, .4), None, .018))
    return build(ps, name='jalapeno')

def lay_on(obs, make, n, R, r, seed, dz=.02, kinds=2, tilt=14, k=1):
    """Lays slices on a heap, tilted like its surface."""
    top = on_top(obs)
    rs = R_(seed)
    m = [make(i) for i in range(kinds)]
    res = []
    for i, (x, y) in enumerate(spread(n, R, r, seed)):
        z = float(top(np.r_[x], np.r_[y]))
        e = .09
        gx = float(top(np.r_[x + e], np.r_[y]) - top(np.r_[x - e], np.r_[y])) / (2 * e)
        gy = float(top(np.r_[x], np.r_[y + e]) - top(np.r_[x], np.r_[y - e])) / (2 * e)
        nrm = V((-np.clip(gx, -.5, .5) + rs.normal() * tilt / 90, -np.clip(gy, -.5, .5) + rs.normal() * tilt / 90 - .12,
            1)).normalized()
        o = m[i] if i < kinds else dup(m[i % kinds])
        o.matrix_world = M4.Translation((x, y, z + dz)) @ nrm.to_track_quat('Z',
            'Y').to_matrix().to_4x4() @ M4.Rotation(rs.rand() * 6, 4, 'Z') @ M4.Scale(k, 4)
        res.append(o)
    return res

def blob(x0, y0, rx, ry): return lambda X, Y: (1 - np.hypot((X - x0) / rx, (Y - y0) / ry)) * min(rx, ry)

def fries():
    f = heap(fry, 96, .50, 8, 1, settle=True)
    return [build(plate(1.72), name='plate')] + f + [salt(f)]

def salt(f, n=160, R=1.1):
    return build(scatter(R, n, on_top(f), .011, 'ffffff', 'f6f2ea', M=(.3, .3, .2), squash=(1, 1, 1)))

def fries_ranch():
    f = heap(fry, 70, .55, 8, 5, at=(-.28, .18), settle=True)
    b = build(wood(1.80), name='board')
    return [b] + f + [place(dip('f6efdd', 'fffdf6', .50, '3f5f66'), 1.06, -.96, .12)]

def fries_cheddar():
    f = heap(fry, 80, .66, 8, 9)
    s = pour(f, blob(0, -.02, .98, .86), 'f09a12', 'fbb93a', .05, soft=4, seed=2)
    return [build(plate(1.72, '33454c'), name='plate')] + f + [s] + lay_on([s], jalapeno, 13, .74, .30,
        4) + [build(scatter(.8, 60, on_top(f + [s]), .018, *PARSLEY))]

def potatoes_cheddar():
    f = heap(wedge, 26, .62, 6, 3, shape='CONVEX_HULL', dz=.09)
    s = pour(f, blob(.02, .0, .98, .84), 'f09a12', 'fbb93a', .05, soft=5, seed=5)
    return [skillet()] + f + [s] + lay_on([s], jalapeno, 11, .72, .33,
        7) + [build(scatter(.8, 60, on_top(f + [s]), .018, *PARSLEY))]

def potatoes_ranch():
    f = heap(wedge, 26, .55, 6, 8, shape='CONVEX_HULL', dz=.09, at=(-.20, .16), settle=True)
    return [build(plate(1.80, '7f9a94'), name='plate')] + f + [place(dip('f6efdd', 'fffdf6', .48), .98, -.78, .10),
        build(chives(f, 60))]

def chives(f, n, R=.95, seed=0):
    top = on_top(f)
    rs = R_(seed)
    ps = []
    for i in range(n):
        x, y = rs.uniform(-R, R, 2) * .8
        P = lathe_grid([(.026, 0), (.030, .035), (.026, .07), (.016, .07), (.016, 0), (.026, 0)], 20, 26)[0]
        ps.append(Part(P, mix(hx('3f8a22'), hx('86c04a'), rs.rand()),
            (.35, .1, .3)).move(M4.Translation((x, y, float(top(np.r_[x], np.r_[y])) + .025))
            @ Euler((rs.normal() * 1.2, rs.normal() * 1.2, 0)).to_matrix().to_4x4()))
    return ps

def skillet(R=1.62, c='2b2a2c'):
    P, t, a = lathe_grid([(0, 0), (.80 * R, 0), (.84 * R, .03), (.98 * R, .34), (R, .38), (.975 * R, .385),
        (.92 * R, .30), (.80 * R, .09), (0, .08)], 320, 420)
    hd = sweep([(.95 * R, 0, .33), (1.15 * R, 0, .34), (1.45 * R, 0, .40)], [(0, .10), (.5, .085), (.92, .13), (1, .0)],
        160, 60)[0]
    hd[..., 2] = .36 + (hd[..., 2] - .36) * .45
    h = Part(hd, hx(c), (.45, 0, .25)).move(M4.Rotation(math.radians(28), 4, 'Z'))
    return build([Part(out(P, .003 * noise(P, 26)), hx(c), (.45, 0, .25)), h], name='skillet')

def cheddar_sticks():
    b = build(wood(1.66), name='board')
    obs = [b]
    m = [stick(k) for k in range(4)]
    k = 0
    for lay, z, n in ((0, .29, 4), (1, .58, 3), (0, .87, 2)):  # layers that cross each other, like stacked logs
        for i in range(n):
            y = (i - (n - 1) / 2) * .40
            o = m[k] if k < 4 else dup(m[k % 4])
            k += 1
            r = 28 + 90 * lay + R_(k).normal() * 4
            c, s = math.cos(math.radians(r)), math.sin(math.radians(r))
            obs.append(place(o, -.22 - s * y * 1.34, .12 + c * y * 1.34, .12 + (z - .12) * 1.34,
                (R_(k).rand() * 360, 0, r), 1.36))
    obs.append(place(dip('a81a08', 'd23a16', .50, 'fbf8f1', 3), .98, -.88, .12))
    obs.append(
        build([basil(.36, 1, 24, 40).move(Z(30, -1.25, -.75, .13)),
        basil(.36, 2, 24, 40).move(Z(130, -1.22, -.75, .13)), basil(.32, 3, 24, 40).move(Z(250, -1.22, -.78, .13))],
        'leaf'))
    return obs

# ---------- pasta ----------
def nest(*how): return build(noodles(*how), name='pasta')

def carbonara():
    n = nest(250, False, 6, 'efc25c', 'fbe09a')
    top = on_top([n])
    rs = R_(2)
    p = rs.normal(size=(90, 2)) * .42
    p = p[np.hypot(p[:, 0], p[:, 1]) < 1.0]
    bc = bits(np.c_[p, top(p[:, 0], p[:, 1]) + .03], .070, 'a83a22', 'dc7a52', (.24, .15, .6), .22, 3, 12,
        (1.5, .8, .7), 4)
    y, t, a = lathe_grid([(0, -.10), (.14, -.08), (.215, .0), (.17, .10), (.08, .135), (0, .14)], 120, 200)
    z = float(top(np.r_[0.], np.r_[-.05]))
    yolk = build(Part(y, mix(hx('f28a0a'), hx('fbab22'), clamp(.5 + fbm(y, 3, 2))), (.06, .4, 1)), name='yolk')
    pe = scatter(1.0, 150, lambda x, y: top(x, y) + .015, .013, '1c1815', '4a3c30', M=(.6, 0, 0), squash=(1, 1, 1))
    return [build(deep(1.82, 'f6f3ec', '35505e'), name='plate'), n, build([bc, pe]), place(yolk, 0, -.05, z + .05),
        shavings(top, 16, .9, 3), build(scatter(.95, 70, lambda x, y: top(x, y) + .03, .022, *PARSLEY, seed=4))]

def formaggi():
    n = nest(250, False, 9, 'eeba50', 'fadb90')
    s = pour([n], blob(0, -.02, .80, .72), 'ebbd62', 'f9e2a6', .045, soft=5, seed=7, M=(.2, .4, .7))
    top = on_top([n, s])
    rs = R_(5)
    p = rs.normal(size=(34, 2)) * .34
    bl = bits(np.c_[p, top(p[:, 0], p[:, 1]) + .02], .075, 'e6dfc4', 'f3ecd6', (.4, .4, .2), .3, 4, 14)
    sp = R_(9).normal(size=(18, 2)) * .30
    mould = bits(np.c_[sp, top(sp[:, 0], sp[:, 1]) + .05], .026, '5f7f86', '86a39a', (.5, .1, .1), .4, 5, 8)
    nuts = R_(8).normal(size=(16, 2)) * .48
    w = bits(np.c_[nuts, top(nuts[:, 0], nuts[:, 1]) + .04], .085, '9a6230', 'c98f52', (.5, .05, .15), .55, 6, 18,
        (1.2, .9, .6))
    return [build(deep(1.82, 'd98a5c', 'b5623a'), name='plate'), n, s, build([bl, mould, w]),
        build([basil(.40, k, 24, 46).move(Z(a, x, y, float(top(np.r_[x], np.r_[y])) + .05)) for k,
        (a, x, y) in enumerate(((-50, .02, .05), (70, .02, .08), (190, -.02, .06)))], 'leaf')]

def mushroom_slice(seed=0, s=.36):
    o = np.array([(0, -.95), (.16, -.93), (.20, -.6), (.17, -.18), (.30, -.16), (.72, -.28), (.98, -.12), (.92, .22),
        (.60, .55), (.2, .70), (0, .72)])
    o = np.r_[o, (o * [-1, 1])[-2:0:-1]]
    an = np.arctan2(o[:, 1], o[:, 0])
    r = np.hypot(o[:, 0], o[:, 1])
    i = np.argsort(an)
    an, r = an[i], r[i]
    A = np.linspace(-PI, PI, 240, endpoint=False)
    Rr = gaussian_filter(np.interp(A, an, r, period=TAU), 2, mode='wrap')
    t = np.r_[np.linspace(0, 1, 60), np.linspace(1, 0, 12)][:, None]
    up = np.r_[np.ones(60), -np.ones(12)][:, None]
    X, Y = t * Rr * np.cos(A), t * Rr * np.sin(A)
    z = up * .075 * np.sqrt(np.clip(1 - t ** 8, 0, 1)) + .12 * np.sin(X * 1.5 + seed)
    P = np.stack([X, Y, z], -1) * s
    cap = step(-.16, -.08, Y)
    C = mix(hx('cfa468'), hx('ecd3a4'), clamp(.5 + fbm(P, 8, 3, seed)))
    C = mix(C, hx('6e4020'), step(.80, .93, t) * cap)
    C = mix(C, hx('a8764a'), np.exp(-((np.hypot(X, (Y + .55) * 1.25) - .66) / .06) ** 2) * (np.abs(X) > .16) * .8)
    C = mix(C, hx('a8652c'), step(.0, .6, fbm(P, 5, 3, seed + 3)) * .6)
    return build(Part(P, C, (.28, .25, .5)), name='mushroom slice')

def tagliatelle_mushrooms(seed=4, p=('f3ede0', '6f8a5c')):
    n = nest(135, True, seed)
    s = pour([n], blob(0, -.02, .70, .62), 'ecd6a6', 'fbeccb', .03, soft=5, seed=3, M=(.2, .4, .7))
    m = lay_on([n, s], mushroom_slice, 15, .80, .33, seed + 7, .05, 4, 16)
    top = on_top([n, s] + m)
    return [build(deep(1.82, *p), name='plate'), n,
        s] + m + [build(scatter(.95, 120, lambda x, y: top(x, y) + .01, .024, *PARSLEY, seed=2)),
        shavings(top, 7, .8, 4)]

DISHES = {
  'pizza-mozzarella': (lambda: pizza('mozzarella', 1), 46), 'pizza-pepperoni': (lambda: pizza('salami', 2), 46),
  'pizza-prosciutto': (lambda: pizza('ham', 3), 46),
  'fries': (fries, 36), 'fries-ranch': (fries_ranch, 38), 'fries-cheddar-jalapeno': (fries_cheddar, 38),
  'potatoes-cheddar-jalapeno': (potatoes_cheddar, 38), 'potatoes-ranch': (potatoes_ranch, 38),
  'cheddar-sticks': (cheddar_sticks, 34),
  'spaghetti-carbonara': (carbonara, 38), 'spaghetti-formaggi': (formaggi, 38),
  'tagliatelle-mushrooms': (tagliatelle_mushrooms, 38),
}
PLATES = [('35505e', '22343e'), ('f6f3ec', 'c9803c'), ('8fa9a4', '6d8984'), ('d98a5c', 'b5623a'), ('f6f3ec', '35505e'),
    ('e8c46a', 'c99a34')]
for i, c in enumerate(PLATES):  # the menu lists this dish seven times, so vary plate and camera angle
    DISHES[f'tagliatelle-mushrooms-{i + 2}'] = (lambda i=i, c=c: tagliatelle_mushrooms(11 + 3 * i, c),
        (50, 32, 44, 38, 56, 34)[i])
