# Fruit and vegetables. The function of each returns one object at the origin, with its parts as children.
# P, C and M are the points, colours and surfaces of a Part, see painted.py.
from painted import *

# ---------- shared parts ----------
def Z(deg, x=0, y=0, z=0, tilt=0, s=1):
    return M4.Translation((x, y, z)) @ M4.Rotation(math.radians(deg), 4, 'Z') @ M4.Rotation(math.radians(-tilt), 4,
        'Y') @ M4.Scale(s, 4)

def leaf(L=.7, W=.17, up=50, bend=80, fold=.35, dark='3f7d2b', light='8fbf4a', veins=8, shape=None, wave=.02, seed=0,
        nu=70, nv=31):
    """A leaf from the origin along +x, rising by `up` degrees and bending down by `bend`."""
    u = np.linspace(0, 1, nu)
    v = np.linspace(-1, 1, nv)
    a = np.radians(up - bend * u)
    x = np.cumsum(np.cos(a)) / nu * L
    z = np.cumsum(np.sin(a)) / nu * L
    w = curve(u, shape or [(0, .06), (.12, .45), (.4, 1), (.7, .72), (.9, .25), (1, .01)]) * W
    U, Vv = np.meshgrid(u, v, indexing='ij')
    w = w[:, None]
    q = np.abs(Vv)
    h = fold * q * w + wave * noise(np.stack([U * 5, Vv * 1.5, U * 0], -1), 1, seed) * q
    P = np.stack([x[:, None] - np.sin(a)[:, None] * h, Vv * w, z[:, None] + np.cos(a)[:, None] * h], -1)
    s = (U * veins - q * 1.1) % 1
    s = np.minimum(s, 1 - s)
    vein = np.maximum(1 - step(.0, .10, s) , 1 - step(.02, .07, q)) if veins else 1 - step(.02, .12, q)
    C = mix(hx(dark), hx(light), np.clip(.25 + .5 * vein + .25 * noise(P, 6, seed) + .12 * (1 - U), 0, 1))
    return Part(P, C, (.38, 0, .25), wrap=False)

def specks(P, n, r, seed=1):
    """Returns a mask that is 1 in `n` small dots spread over a surface, and 0 between them."""
    f = P.reshape(-1, 3)
    rs = np.random.RandomState(seed)
    d, i = near(P, f[rs.choice(len(f), n)] + rs.normal(size=(n, 3)) * .002)
    return 1 - step(r * (.5 + .5 * ((i * 37) % 11) / 11), r * 1.25, d)

def stalk(path, rad, a='6b4a2b', b='8c9a4a', rough=.7, nv=24):
    P, t, an = sweep(path, rad, 60, nv)
    P[-1] = P[-2].mean(0) * .3 + P[-1].mean(0) * .7
    return Part(out(P, .004 * noise(P, 30)), mix(hx(b), hx(a), step(.1, .7, t + .2 * noise(P, 14))), (rough, 0, 0))

def cut_cross(profile, skin, face, nu=260, nv=900, nr=420, lift=.0):
    """The lower half of a round fruit, with its cut face on top. skin(P, t, a) -> P, C, M gets the position `t` along
    the profile and the angle `a`; face(r, a, P) -> C, height, M gets the radius, from 0 to 1, and the angle."""
    P, t, a = lathe_grid(profile, nu, nv)
    nv = P.shape[1]
    nr = fine(nr)
    P, C, M = skin(P, t, a)
    R = np.linalg.norm(P[-1, :, :2], axis=1)
    z = P[-1, :, 2].mean()
    P[-1, :, 2] = z
    r = np.repeat(np.linspace(.997, 0, nr)[:, None], nv, 1)
    A = np.repeat(a[:1], nr, 0)
    Q = np.stack([r * R * np.cos(A), r * R * np.sin(A), np.full(r.shape, z)], -1)
    c, h, m = face(r, A, Q)
    Q[..., 2] += h - .02 * step(.97, 1, r) ** 2
    full = lambda k, s: np.broadcast_to(np.asarray(k, float), s)
    return Part(np.concatenate([P, Q]), np.concatenate([full(C, P.shape), full(c, Q.shape)]),
        [np.concatenate([full(x, P.shape[:2]), full(y, Q.shape[:2])]) for x, y in zip(M, m)])

def cut_long(profile, skin, face, nu=640, nv=260, nx=520, warp=None):
    """Half of a long fruit, cut from base to stem, with its cut face towards -y. `skin` is that of cut_cross(); in
    face(x, z, d, P) -> C, height, M, `d` is the distance from the skin."""
    P, t, a = lathe_grid(profile, nu, nv, half=(0, PI))
    nu = P.shape[0]
    nx = fine(nx)
    warp = warp or (lambda p: p)
    B, C, M = skin(warp(P), t, a)
    r = P[:, 0, 0]
    z = P[:, 0, 2]
    s = np.sin(np.linspace(-PI / 2, PI / 2, nx))
    Q = np.stack([s[None] * r[:, None], np.zeros((nu, nx)), np.repeat(z[:, None], nx, 1)], -1)
    Q = warp(Q)
    o = np.concatenate([Q[:, 0], Q[:, -1]])
    d, _ = near(Q, o)
    c, h, m = face(Q[..., 0], Q[..., 2], d, Q)
    Q[..., 1] -= h - .012 * (1 - step(0, .02, d))
    return [Part(B, C, M, wrap=False), Part(Q, c, m, wrap=False)]

def seeds(x, z, pts, ang, a, b):
    """Flat oval seeds in a cut face. Returns the height of the nearest seed at each point, from 0 (beside it) to 1, and
    the seed's index."""
    p = np.stack([x, z, 0 * x], -1)
    _, i = near(p, np.c_[pts, np.zeros(len(pts))])
    dx = x - pts[i, 0]
    dz = z - pts[i, 1]
    c, s = np.cos(ang[i]), np.sin(ang[i])
    return np.clip(1 - ((dx * c + dz * s) / a) ** 2 - ((-dx * s + dz * c) / b) ** 2, 0, 1), i

# ---------- citrus ----------
ORANGE = dict(body=[(0, -.5), (.2, -.475), (.42, -.31), (.525, 0), (.42, .31), (.2, .468), (.08, .478), (0, .462)],
    skin=('f58a12', 'fba52b'), pulp=('ff8a0f', 'ffb13b'), pith='fff0d2', pores=5200, depth=.007)
LEMON = dict(body=[(0, -.72), (.06, -.70), (.12, -.62), (.27, -.47), (.42, -.2), (.455, 0), (.42, .22), (.27, .47),
    (.11, .63), (.05, .67), (0, .66)], skin=('eec40c', 'fbd92e'), pulp=('f0cf3c', 'fdf09c'), pith='fffbe6', pores=3600,
    depth=.006)
LIME = dict(LEMON, skin=('5f9e22', '8dc63c'), pulp=('b5d65a', 'dcec9c'), pith='f6fbe0')

def citrus_skin(k):
    def f(P, t, a):
        n = P / np.linalg.norm(P, axis=-1, keepdims=True)
        d, i = near(n, fib(k['pores'], 2, .25))
        r = (4 / k['pores']) ** .5
        dim = np.exp(-(d / (r * .42)) ** 2) * (.4 + .6 * ((i * 7) % 13) / 13)
        P2 = out(P, .012 * noise(P, 3, 5) + .004 * noise(P, 9) - k['depth'] * dim)
        return P2, mix(hx(k['skin'][0]), hx(k['skin'][1]), np.clip(.45 + .5 * fbm(P, 2.2, 2, 4) - .3 * dim, 0, 1)), (
            .36, .12, .28)
    return f

def citrus_face(k, n=10, seed=0):
    rs = np.random.RandomState(seed)
    jit = np.cumsum(np.r_[0, .8 + .4 * rs.rand(n)])
    jit = jit / jit[-1] * TAU
    def f(r, a, P):
        i = np.clip(np.searchsorted(jit, a, side='right') - 1, 0, n - 1)
        w = np.minimum(a - jit[i], jit[i + 1] - a)
        mem = r * np.sin(np.clip(w, 0, PI / 2))
        edge = .885 + .008 * np.sin(a * 3)
        e = np.stack([mem - .012, edge - r, r - .09], -1)
        k2 = 60
        d = -np.log(np.exp(-e * k2).sum(-1)) / k2
        pulp = step(-.012, .010, d)
        q = np.stack([np.cos(a) * (2.3 + r), np.sin(a) * (2.3 + r), r * 0 + i * 3.], -1) * np.array([7, 7, 1])
        q[..., 0] = a * 17 * (.45 + .55 * r)
        q[..., 1] = r * 5.2
        pts = rs.rand(2600, 3) * np.array([112, 5.6, 0])
        q[..., 2] = 0
        dd, j = near(q, pts, 2)
        ed = dd[..., 1] - dd[..., 0]
        cell = ((j[..., 0] * 61) % 97) / 97
        c = mix(hx(k['pulp'][0]), hx(k['pulp'][1]),
            np.clip(.15 + .5 * cell * step(0, .35, ed) + .55 * (1 - step(0, .22, ed)) - .15 * r, 0, 1))
        c = mix(hx(k['pith']), c, pulp)
        c = mix(c, hx(k['skin'][0]), step(.955, .975, r))
        return c, .016 * pulp * step(0, .05, d) * (.55 + .45 * step(0, .5, ed)) - .004, (.5 - .34 * pulp,
            .22 + .2 * pulp, .5 * pulp)
    return f

def citrus(k, stem=True):
    P, t, a = lathe_grid(k['body'], 620, 900)
    P, C, M = citrus_skin(k)(P, t, a)
    top = k['body'][-1][1]
    C = mix(C, hx('8a9a3c'), .75 * step(.985, .997, t))
    o = build(Part(P, C, M), name='citrus')
    if stem:
        o2 = build(
            [stalk([(0, 0, top - .02), (.004, 0, top + .03)], [(0, .035), (.6, .028), (1, .012)], '6f7a35', '8a9a3c')]
            + [leaf(.07, .022, 20, 40, veins=0, dark='6f8a35').move(Z(72 * i, 0, 0, top + .004)) for i in range(5)],
            name='stem')
        return group(o, o2)
    return o

def citrus_half(k, n=10, seed=0):
    b = [p for p in k['body'] if p[1] <= 0]
    b[-1] = (b[-1][0], 0)
    return build(cut_cross(b, citrus_skin(k), citrus_face(k, n, seed)), name='half')

def orange():
    o = citrus(ORANGE)
    l = build([stalk([(0, 0, .45), (.02, 0, .55), (.06, 0, .6)], [(0, .022), (1, .016)], '6f7a35'),
        leaf(.55, .17, 38, 62, seed=2, veins=9).move(Z(-20, .05, 0, .585))], 'leaf')
    return group(o, l)

def orange_half(): return citrus_half(ORANGE, 10, 1)

def lemon():
    o = citrus(LEMON, False)
    return o

def lemon_half(): return citrus_half(LEMON, 9, 4)
def lime(): return citrus(LIME, False)
def lime_half(): return citrus_half(LIME, 9, 7)

# ---------- kiwi ----------
KIWI = [(0, -.56), (.1, -.55), (.3, -.44), (.43, -.2), (.455, 0), (.43, .2), (.3, .44), (.1, .555), (0, .56)]

def kiwi_skin(P, t, a):
    return out(P, .006 * fbm(P, 8, 3)), mix(hx('7b5a2c'), hx('a98246'), np.clip(.5 + .6 * fbm(P, 5, 4), 0, 1)), (.75,
        .05, 0)

def fuzz(o, n=26000, L=.022, zmax=9):
    me = o.data
    c = np.empty(len(me.vertices) * 3, 'f')
    me.vertices.foreach_get('co', c)
    c = c.reshape(-1, 3)
    nn = np.empty(len(c) * 3, 'f')
    me.vertices.foreach_get('normal', nn)
    nn = nn.reshape(-1, 3)
    rs = np.random.RandomState(5)
    ok = np.where(c[:, 2] < zmax)[0]
    w = np.linalg.norm(c[ok][:, :2], axis=1) + .01
    i = rs.choice(ok, n, p=w / w.sum())
    p, q = c[i], nn[i] + rs.normal(size=(n, 3)) * .5
    q /= np.linalg.norm(q, axis=1)[:, None]
    s = np.cross(q, rs.normal(size=(n, 3)))
    s /= np.linalg.norm(s, axis=1)[:, None]
    L = L * (.5 + rs.rand(n, 1))
    W = .0013
    g = q * .5 + np.array([0, 0, -.4])
    P = np.stack([p - s * W, p + s * W, p + q * L * .6 + s * W * .6, p + (q + g * .5) * L * .8], 1)
    F = np.arange(n * 4).reshape(-1, 4)
    C = np.repeat(mix(hx('8a6430'), hx('c9a566'), rs.rand(n))[:, None], 4, 1)
    return group(o, build(Part(P, C, (.6, 0, 0), F=F), 'leaf'))

def kiwi():
    P, t, a = lathe_grid(KIWI, 300, 420)
    P, C, M = kiwi_skin(P, t, a)
    C = mix(C, hx('4a3418'), step(.965, .985, t))
    return fuzz(build(Part(P, C, M), name='kiwi'))

def kiwi_half():
    rs = np.random.RandomState(2)
    n = 46
    an = (np.arange(n) + rs.rand(n) * .7) / n * TAU
    rr = .155 + .075 * rs.rand(n)
    pts = np.c_[rr * np.cos(an), rr * np.sin(an)]
    def face(r, a, P):
        ray = noise(np.stack([np.cos(a) * 9, np.sin(a) * 9, r * 1.6], -1))
        ray2 = noise(np.stack([np.cos(a) * 22, np.sin(a) * 22, r * 2], -1))
        c = ramp(r + .05 * ray * step(.25, .4, r) * (1 - step(.72, .9, r)), (0, 'f4f3cf'), (.2, 'f1f2c4'),
            (.27, 'c3dc6c'), (.45, '97c93a'), (.7, '86bd2e'), (.9, '74ab25'), (.965, '9cc152'), (.975, '8a6430'),
            (1, '7b5a2c'))
        c = mix(c, hx('dcec94'), np.clip(ray2 * 1.5, 0, .6) * step(.22, .3, r) * (1 - step(.5, .85, r)))
        s, _ = seeds(P[..., 0], P[..., 1], pts, an, .021, .0105)
        k = step(0, .12, s)
        return mix(c, hx('1d1a14'), k), .004 * ray2 + .012 * np.sqrt(s) - .004, (.22, .35 * (1 - k), .5)
    return fuzz(build(cut_cross(KIWI[:4] + [(.455, 0)], kiwi_skin, face), name='kiwi half'), 12000, zmax=-.03)

# ---------- pome fruit ----------
APPLE = [(0, .1), (.06, .075), (.16, .015), (.28, .0), (.43, .1), (.54, .32), (.565, .57), (.5, .8), (.36, .93),
    (.2, .945), (.09, .88), (.03, .8), (0, .785)]

def apple(a1='8f0a14', a2='cf1f1e', a3='f0b850'):
    P, t, a = lathe_grid(APPLE, 520, 700)
    P[..., :2] *= (1 + .028 * np.cos(5 * a) * (1 - step(.1, .75, t)) + .018 * np.cos(5 * a + 1) * step(.6, .9, t))[...,
        None]
    P = out(P, .022 * noise(P, 1.6, 3))
    st = noise(np.stack([np.cos(a) * 11, np.sin(a) * 11, t * 2.2], -1)) + .6 * noise(
        np.stack([np.cos(a) * 30, np.sin(a) * 30, t * 4], -1))
    bl = fbm(P, 1.3, 2, 8)
    C = mix(hx(a1), hx(a2), np.clip(.5 + .7 * st, 0, 1))
    y = np.clip(step(.80, .95, t) * .95 + .55 * step(.15, .55, bl + .35 * st) + .6 * (1 - step(.03, .13, t)), 0, 1)
    C = mix(C, hx(a3), y * np.clip(.75 + .5 * st, 0, 1))
    C = mix(C, hx('f0b888'), .5 * specks(P, 1300, .0042))
    C = mix(C, hx('8f8a3c'), step(.95, .99, t) * .8)
    return group(build(Part(P, C, (.3, .1, .45)), name='apple'),
        build([stalk([(0, 0, .77), (.01, 0, .95), (.06, .01, 1.1)], [(0, .02), (.6, .017), (1, .03)], '5d4026',
        '7a6a35')]), build(leaf(.46, .145, 45, 75, seed=3).move(Z(-12, .02, 0, .98)), 'leaf'))

def green_apple(): return apple('8aae40', '98ba4a', 'b9cc66')
PEAR = [(0, .06), (.07, .04), (.2, 0), (.38, .09), (.5, .34), (.47, .6), (.33, .86), (.235, 1.05), (.19, 1.2),
    (.12, 1.3), (.04, 1.31), (0, 1.29)]

def pear():
    P, t, a = lathe_grid(PEAR, 560, 640)
    P[..., 0] += .05 * step(.6, 1.3, P[..., 2])
    P = out(P, .03 * noise(P, 1.7, 4) + .002 * noise(P, 12))
    side = np.cos(a + 2.4)
    C = mix(hx('a9bd3a'), hx('d9d65a'), np.clip(.5 + .6 * fbm(P, 1.8, 3), 0, 1))
    C = mix(C, hx('e08a3a'),
        np.clip(step(.1, 1.2, side + .4 * noise(P, 2, 3)) * .5 * step(.1, .4, t) * (1 - step(.6, .9, t)), 0, 1))
    C = mix(C, hx('8a7a35'), .7 * specks(P, 1500, .0055))
    C = mix(C, hx('9a7b3a'), .7 * np.maximum(step(.96, .99, t + .02 * noise(P, 9)), 1 - step(.02, .045, t)))
    return group(build(Part(P, C, (.36, .12, .3)), name='pear'),
        build(stalk([(.05, 0, 1.27), (.07, 0, 1.42), (.14, .02, 1.55)], [(0, .026), (.5, .018), (1, .03)], '5a4228',
        '7a6a35')), build(leaf(.44, .15, 30, 70, seed=5).move(Z(-15, .09, 0, 1.42)), 'leaf'))

# ---------- cut lengthwise ----------
AVO = [(0, 0), (.16, .015), (.36, .13), (.47, .38), (.43, .66), (.29, .95), (.2, 1.13), (.13, 1.24), (.05, 1.285),
    (0, 1.29)]

def avo_skin(P, t, a):
    f = fbm(P, 11, 3)
    return out(P, .010 * f + .006 * noise(P, 26)), mix(hx('24381a'), hx('5d7f33'), np.clip(.42 + .75 * f, 0, 1)), (.42,
        .02, .22)

def avocado():
    P, t, a = lathe_grid(AVO, 560, 700)
    P, C, M = avo_skin(P, t, a)
    return group(build(Part(P, C, M), name='avocado'),
        build(stalk([(0, 0, 1.26), (0, 0, 1.33)], [(0, .05), (.7, .045), (1, .02)], '6b5a2c')))

def avocado_half(pit=True):
    c0 = np.array([0, .42])
    R = .215
    def face(x, z, d, P):
        q = np.hypot(x, (z - c0[1]) * .96)
        c = ramp(d, (0, '33501f'), (.012, '55792a'), (.03, '8fb04a'), (.075, 'c3d36e'), (.16, 'e9e39a'), (.3, 'f4eab0'))
        c = mix(c, hx('d9c878'), (1 - step(R, R + .035, q)) * .8)
        h = -.19 * np.sqrt(np.clip(1 - (q / (R + .012)) ** 2, 0, 1)) + .004 * noise(P, 5)
        return c, h, (.36, .3, .25)
    o = build(cut_long(AVO, avo_skin, face), name='avocado half')
    if not pit: return o
    P, t, a = lathe_grid([(0, -R), (R * .72, -R * .72), (R, 0), (R * .7, R * .72), (0, R * 1.04)], 240, 320)
    P = out(P, .004 * fbm(P, 9, 2))
    C = mix(hx('6a3a1c'), hx('a5683a'), np.clip(.45 + .7 * fbm(P * np.array([1, 1, .4]), 7, 4), 0, 1))
    return group(o, build(Part(P + np.array([0, .005, c0[1]]), C, (.32, .06, .35)), name='pit'))

PAP = [(0, 0), (.1, .015), (.29, .12), (.44, .38), (.46, .66), (.36, 1.0), (.24, 1.28), (.13, 1.43), (.05, 1.48),
    (0, 1.485)]

def pap_skin(P, t, a):
    g = np.clip(step(.55, 1.05, t + .3 * fbm(P, 2.2, 3)) + .25 * noise(P, 2, 9), 0, 1)
    P2 = out(P, .016 * np.cos(5 * a) * step(0, .3, t) + .01 * noise(P, 3))
    return P2, mix(mix(hx('f59a1c'), hx('fbbd35'), np.clip(.5 + fbm(P, 2.5, 3, 2), 0, 1)), hx('7d9f34'), g * .9), (.36,
        .12, .3)

def papaya():
    P, t, a = lathe_grid(PAP, 560, 640)
    P, C, M = pap_skin(P, t, a)
    return group(build(Part(P, C, M), name='papaya'),
        build(stalk([(0, 0, 1.46), (0, 0, 1.55)], [(0, .06), (1, .045)], '6f6a35', '8a9a4a')))

def papaya_half():
    def hole(x, z):
        return np.hypot(x / .2, (z - .62) / np.where(z > .62, .52, .4)) + .05 * np.sin(np.arctan2(z - .62, x) * 5)
    def face(x, z, d, P):
        k = hole(x, z)
        c = ramp(d, (0, 'e89a22'), (.012, 'f3b03c'), (.03, 'fb9a3c'), (.1, 'f97b2c'), (.3, 'f2602a'))
        fi = noise(np.stack([x * 5, z * 3, 0 * x], -1), 3)
        c = mix(c, hx('fdb060'), np.clip(.25 + .5 * fi, 0, .5) * step(.03, .1, d))
        c = mix(c, hx('ffc98a'), (1 - step(.98, 1.1, k)) * step(.75, .95, k) * .8)
        return c, -.20 * np.sqrt(np.clip(1 - k ** 2, 0, 1)) + .004 * fi, (.28, .35, .4)
    o = build(cut_long(PAP, pap_skin, face), name='papaya half')
    rs = np.random.RandomState(4)
    p = []
    while len(p) < 120:
        x, z = rs.uniform(-.2, .2), rs.uniform(.2, 1.16)
        k = hole(x, z)
        if k < .86:
            q = np.array([x, .19 * np.sqrt(1 - k * k) - .028 - .05 * rs.rand(), z])
            if not p or np.linalg.norm(np.array(p) - q, axis=1).min() > .037: p.append(q)
            elif rs.rand() < .002: break
    p = np.array(p)
    n = len(p)
    c = mix(hx('17140f'), hx('3a3426'), rs.rand(n))
    return group(o,
        build(many(p, 12, c, (.16, 0, .8), rs.normal(size=(n, 3)), .029 + .006 * rs.rand(n), (.82, .82, 1.15)),
        name='seeds'))

GUA = [(0, .03), (.07, .0), (.2, .015), (.4, .15), (.5, .42), (.46, .7), (.31, .94), (.15, 1.05), (.05, 1.07),
    (0, 1.06)]

def gua_skin(P, t, a):
    f = fbm(P, 3, 3)
    return out(P, .014 * np.cos(6 * a + 1) * step(.1, .5, t) * (1 - step(.7, 1, t)) + .012 * fbm(P, 5, 3) - .003
        * specks(P, 900, .01)), mix(mix(hx('8fa53c'), hx('bfc766'), np.clip(.5 + .8 * f, 0, 1)), hx('7f9a3a'),
        .45 * specks(P, 700, .007, 3)), (.42, .14, .2)

def guava():
    P, t, a = lathe_grid(GUA, 520, 640)
    P, C, M = gua_skin(P, t, a)
    cal = [leaf(.11, .05, 62, 50, veins=0, dark='6a6a35',
        light='8f8a4a').move(Z(i * 72, .05 * math.cos(i * 1.257), .05 * math.sin(i * 1.257), 1.04)) for i in range(5)]
    return group(build(Part(P, C, M), name='guava'), build(cal, 'leaf'))

def guava_half():
    rs = np.random.RandomState(3)
    p = []
    for _ in range(9000):
        x, z = rs.uniform(-.3, .3), rs.uniform(.16, .86)
        k = math.hypot(x / .28, (z - .5) / .33)
        if .42 < k < 1 and (not p or np.linalg.norm(np.array(p) - (x, z), axis=1).min() > .043): p.append((x, z))
    pts = np.array(p)
    an = np.arctan2(pts[:, 1] - .5, pts[:, 0]) + rs.normal(size=len(p)) * .5
    def face(x, z, d, P):
        k = np.hypot(x / .28, (z - .5) / .33)
        f = fbm(P, 6, 3)
        c = ramp(d + .01 * f, (0, '9cbb3a'), (.012, 'c5d67a'), (.03, 'f6e3c0'), (.06, 'fbb5a2'), (.13, 'f58b85'),
            (.25, 'ee6a72'))
        ring = np.exp(-((k - 1.04) / .05) ** 2)
        c = mix(c, hx('fcc4b4'), .55 * ring)
        c = mix(c, hx('f4848a'), (1 - step(.35, .45, k)) * .6)
        s, i = seeds(x, z, pts, an, .019, .0135)
        m = step(0, .2, s)
        c = mix(c, hx('e4505c'), .35 * (1 - step(.8, 1.0, k)) * (1 - m))
        return mix(c, hx('f7dfa6'), m), .016 * np.sqrt(s) + .004 * f - .004, (.3, .35 * (1 - .5 * m), .35)
    return build(cut_long(GUA, gua_skin, face), name='guava half')

# ---------- mango ----------
MAN = [(0, .02), (.1, .0), (.3, .08), (.455, .32), (.49, .6), (.43, .88), (.28, 1.09), (.12, 1.16), (.04, 1.165),
    (0, 1.155)]

def man_warp(P):
    z = P[..., 2]
    Q = P.copy()
    Q[..., 0] += .16 * np.sin((z - .1) * 2.4) - .10 * (z - .3) ** 2 * 1.5
    Q[..., 1] *= .86
    return Q

def man_skin(P, t, a):
    f = fbm(P, 1.5, 3, 2)
    red = step(-.25, .75, np.cos(a - 3.3) * .7 + (t - .48) * 1.5 + .55 * f)
    g = step(.1, .9, (.42 - t) * 1.5 + .5 * np.cos(a - .4) - .2 + .4 * noise(P, 2, 7))
    C = mix(mix(hx('f9b21c'), hx('fdc93a'), np.clip(.5 + f, 0, 1)), hx('9db13a'), g * .75)
    C = mix(C, hx('d8402a'), red * .9)
    C = mix(C, hx('fbd88a'), .55 * specks(P, 1500, .006))
    return out(P, .014 * noise(P, 2) + .001 * noise(P, 20)), C, (.33, .14, .4)

def mango():
    P, t, a = lathe_grid(MAN, 560, 680)
    P, C, M = man_skin(man_warp(P), t, a)
    x = man_warp(np.array([[0., 0, 1.155]]))[0, 0]
    C = mix(C, hx('7a5a2c'), step(.985, .996, t))
    return group(build(Part(P, C, M), name='mango'),
        build(stalk([(x, 0, 1.12), (x, 0, 1.22), (x + .03, 0, 1.29)], [(0, .03), (1, .022)], '5f4a28', '7a6a3a')),
        build(leaf(.72, .14, 42, 80, seed=8, veins=11).move(Z(-25, x + .01, 0, 1.22)), 'leaf'))

def mango_half():
    def face(x, z, d, P):
        dome = .25 * (1 - (1 - np.clip(d / .38, 0, 1)) ** 2) ** .6
        s = .172
        x2 = (x - .02) / (1 + .0 * z)
        gx = np.abs((x2 / s) % 1 - .5) * 2
        gz = np.abs((z / s + .2) % 1 - .5) * 2
        g = np.maximum(gx, gz)
        cut = step(.60, .97, g) * step(.045, .075, d)
        top = 1 - .22 * g ** 5
        c = mix(hx('ffb31f'), hx('ffc93f'), np.clip(.5 + .7 * noise(P, 9), 0, 1))
        c = mix(c, hx('f9981a'), cut * .8)
        c = mix(hx('e9a02a'), c, step(.01, .03, d))
        return c, dome * top * (1 - .85 * cut) + .004 * noise(P, 22), (.24, .35, .45)
    return build(cut_long(MAN, man_skin, face, nu=720, nx=720, warp=man_warp), name='mango half')

# ---------- pomegranate ----------
POM = [(0, 0), (.14, .005), (.36, .09), (.52, .33), (.535, .55), (.44, .8), (.27, .95), (.15, 1.0), (.115, 1.04),
    (.13, 1.12), (.175, 1.2)]

def pom_skin(P, t, a):
    f = fbm(P, 2.4, 4)
    P2 = out(P, .022 * np.cos(6 * a) * step(.1, .4, t) * (1 - step(.6, .8, t)) + .012 * fbm(P, 4, 3, 2) + .002
        * noise(P, 30))
    C = mix(hx('9c0f20'), hx('cf3428'), np.clip(.42 + .8 * f, 0, 1))
    C = mix(C, hx('f0a55a'), .55 * step(.25, .8, f + .7 * step(.6, .85, t) * .6))
    return P2, mix(C, hx('8a3a2a'), .5 * specks(P, 500, .008)), (.38, .1, .3)

def pomegranate():
    P, t, a = lathe_grid(POM, 560, 680)
    P, C, M = pom_skin(P, t, a)
    cr = [leaf(.2, .085, 82, 30 + 10 * (i % 2), .2, 'b8402e', 'd8704a', 0,
        [(0, 1), (.4, .85), (.8, .35), (1, .02)]).move(
        Z(60 * i, .135 * math.cos(i * PI / 3), .135 * math.sin(i * PI / 3), 1.10)) for i in range(6)]
    P2, t2, a2 = lathe_grid([(.16, 1.2), (.11, 1.12), (.06, 1.06), (0, 1.05)], 30, 60)
    return group(build([Part(P, C, M), Part(P2, hx('c98a4a'), (.8, 0, 0))], name='pomegranate'), build(cr, 'leaf'))

def pomegranate_half():
    n = 6
    def dist(r, a):
        k = (a * n / TAU + .12 * np.sin(r * 5)) % 1
        return np.minimum(k, 1 - k) / n * TAU * r
    def face(r, a, P):
        w = dist(r, a)
        room = step(.02, .05, w) * step(.0, .03, .87 - r) * step(.1, .14, r)
        c = ramp(r, (0, 'f6e2b0'), (.85, 'f8e8bd'), (.93, 'f3d494'), (.965, 'd8604a'), (1, 'b8283a'))
        return mix(c, hx('9c0f18'), room), -.10 * room + .006 * noise(P, 12), (.5, .3, .1)
    b = [(0, -.5), (.14, -.495), (.36, -.41), (.5, -.2), (.535, 0)]
    o = build(cut_cross(b, pom_skin, face), name='pomegranate half')
    rs = np.random.RandomState(6)
    p = []
    for _ in range(16000):
        r = .87 * math.sqrt(rs.rand())
        a = rs.rand() * TAU
        q = np.array([r * .535 * math.cos(a), r * .535 * math.sin(a), -.03 + .045 * rs.rand()])
        if r > .12 and float(dist(np.array(r), np.array(a))) > .052 and (not p
                or np.linalg.norm(np.array(p) - q, axis=1).min() > .058):
            p.append(q)
    p = np.array(p)
    m = len(p)
    ax = np.c_[p[:, :2], np.full(m, .25)] + rs.normal(size=(m, 3)) * .12
    return group(o,
        build(many(p, 14, mix(hx('b00a14'), hx('f02a2c'), rs.rand(m)), (.1, .3, .9), ax, .036 + .006 * rs.rand(m),
        (.92, .86, 1.22)), 'skin', 'arils'))

# ---------- melons ----------
MEL = [(0, 0), (.2, .015), (.42, .14), (.55, .4), (.565, .56), (.5, .84), (.34, 1.03), (.15, 1.1), (.05, 1.1),
    (0, 1.09)]

def mel_skin(P, t, a, n=900):
    c = P - np.array([0, 0, P[..., 2].mean()]) if P[..., 2].min() > -.1 else P
    u = c / np.linalg.norm(c, axis=-1, keepdims=True)
    u = u + .05 * np.stack([noise(u, 5, k) for k in range(3)], -1)
    d, _ = near(u, fib(n, 3, .55), 2)
    e = d[..., 1] - d[..., 0]
    net = 1 - step(.006, .030, e + .012 * noise(u, 14))
    rib = np.abs(np.sin(a * 5)) ** .35
    P2 = out(P, .010 * net * (.6 + .4 * noise(P, 9)) + .035 * (rib - 1))
    C = mix(mix(hx('b9a24e'), hx('d8bd6c'), np.clip(.5 + fbm(P, 2, 3), 0, 1)), hx('93a052'), .6 * (1 - rib) * 2)
    return P2, mix(C, hx('efe0b4'), net * .9), (.6, .06, .05)

def melon():
    P, t, a = lathe_grid(MEL, 640, 1000)
    P, C, M = mel_skin(P, t, a)
    return group(build(Part(P, C, M), name='melon'),
        build(stalk([(0, 0, 1.07), (.01, 0, 1.17), (.07, .02, 1.24)], [(0, .05), (.4, .03), (1, .036)], '8a8a4a',
        'a0a05a')))

def melon_half():
    def hole(r, a): return r / (.43 + .02 * np.cos(3 * a) + .012 * np.sin(7 * a))
    def face(r, a, P):
        k = hole(r, a)
        f = fbm(P, 7, 3)
        c = ramp(r + .006 * f, (0, 'f58a2c'), (.45, 'fb9d42'), (.75, 'fdab55'), (.87, 'fcc27a'), (.915, 'e3dd9a'),
            (.945, 'a8bd66'), (.965, 'c9b56a'), (1, 'd8bd6c'))
        c = mix(c, hx('f07a24'), (1 - step(.8, 1.02, k)) * .7)
        return c, -.19 * np.sqrt(np.clip(1 - k ** 2, 0, 1)) + .003 * f, (.28, .35, .4)
    b = [(0, -.52), (.2, -.505), (.42, -.38), (.545, -.12), (.565, 0)]
    o = build(cut_cross(b, mel_skin, face), name='melon half')
    rs = np.random.RandomState(8)
    p, ax = [], []
    for _ in range(5000):
        r = .235 * math.sqrt(rs.rand())
        a = rs.rand() * TAU
        k = r / .243
        q = np.array([r * math.cos(a), r * math.sin(a), -.19 * math.sqrt(max(0, 1 - k * k)) + .02 + .05 * rs.rand()])
        if k < .9 and (not p or np.linalg.norm(np.array(p) - q, axis=1).min() > .042):
            p.append(q)
            ax.append((math.cos(a), math.sin(a), rs.normal() * .4))
    p = np.array(p)
    return group(o,
        build(many(p, 12, mix(hx('f3d9a0'), hx('fdeec8'), rs.rand(len(p))), (.3, .25, .4), np.array(ax), .037,
        (.5, .28, 1.1)), name='seeds'))

WAT = [(0, -.62), (.2, -.59), (.45, -.42), (.6, -.15), (.62, 0), (.6, .17), (.45, .43), (.2, .595), (.06, .615),
    (0, .605)]

def wat_skin(P, t, a):
    w = a * 11 / TAU + .16 * noise(P, 5, 2) + .10 * noise(P, 12, 4)
    k = np.abs((w % 1) - .5) * 2
    wid = .42 + .18 * noise(P, 7, 6)
    s = step(wid - .07, wid + .07, k)
    C = mix(mix(hx('6fae45'), hx('a3cf6a'), np.clip(.5 + .8 * fbm(P, 9, 3), 0, 1)),
        mix(hx('1f4f22'), hx('35702d'), np.clip(.5 + fbm(P, 7, 3, 5), 0, 1)), s)
    return out(P, .006 * noise(P, 3)), C, (.3, .06, .4)

def watermelon():
    P, t, a = lathe_grid(WAT, 560, 1000)
    P, C, M = wat_skin(P, t, a)
    return group(build(Part(P, C, M), name='watermelon'),
        build(stalk([(0, 0, .59), (.02, 0, .7), (.1, .02, .75), (.13, .05, .7)], [(0, .035), (.3, .022), (1, .018)],
        '7a8a3c', '8a9a4a')))

def wat_face(pts, an, R=.62):
    def face(r, a, P):
        f = fbm(P, 5, 3)
        c = ramp(r + .012 * f, (0, 'e52a32'), (.5, 'df2029'), (.78, 'e63440'), (.85, 'f5808a'), (.885, 'f9d9c6'),
            (.925, 'eef2cc'), (.955, 'b5d68a'), (.975, '3f7d33'), (1, '2b5f28'))
        c = mix(c, hx('f4606a'), np.clip(noise(P, 16) * .6, 0, .35) * (1 - step(.7, .8, r)))
        s, _ = seeds(P[..., 0], P[..., 1], pts, an, .027, .0165)
        m = step(0, .15, s)
        return mix(c, hx('1c1512'), m), .012 * np.sqrt(s) + .002 * f * (1 - step(.8, .9, r)), (.3 - .1 * m,
            .35 * (1 - m), .35 + .3 * m)
    return face

def wat_seeds(seed=3, R=.62):
    rs = np.random.RandomState(seed)
    r = np.r_[np.full(16, .62), np.full(11, .42)] * R * (1 + .07 * rs.normal(size=27))
    a = np.r_[np.arange(16) / 16, np.arange(11) / 11 + .04] * TAU + rs.normal(size=27) * .07
    return np.c_[r * np.cos(a), r * np.sin(a)], a

def watermelon_slice(w=34, th=.17, R=.62):
    """A wedge that stands on its rind, with the tip up."""
    pts, an = wat_seeds(5)
    fc = wat_face(pts, an)
    n, m = 420, 420
    parts = []
    r = np.linspace(0.001, 1, n)
    a = np.radians(np.linspace(-w, w, m)) + PI * 1.5
    A, Rr = np.meshgrid(a, r)
    X = R * Rr * np.cos(A)
    Y = R * Rr * np.sin(A)
    f = np.stack([X, Y, 0 * X], -1)
    c, h, M = fc(Rr, A, f)
    edge = .010 * (step(.985, 1, Rr) + 0)
    for sgn in (-1, 1): parts.append(Part(np.stack([X, sgn * (th / 2 + h - edge), Y], -1), c, M, wrap=False))
    y = np.linspace(-th / 2, th / 2, 60)
    Yg, Ag = np.meshgrid(y, a)
    b = .012 * (1 - (2 * Yg / th) ** 8)
    P = np.stack([(R + b - .012) * np.cos(Ag), Yg, (R + b - .012) * np.sin(Ag)], -1)
    _, C, Mk = wat_skin(np.stack([P[..., 0], P[..., 2], P[..., 1] * 1.], -1), Yg, Ag * 2.2)
    parts.append(Part(P, C, Mk, wrap=False))
    for ang in (a[0], a[-1]):
        Yg, Rg = np.meshgrid(y, r)
        P = np.stack([R * Rg * np.cos(ang), Yg, R * Rg * np.sin(ang)], -1)
        c, h, M = fc(Rg, np.full(Rg.shape, ang), np.stack([P[..., 0], P[..., 1] + 3, P[..., 2]], -1))
        parts.append(Part(P, c, M, wrap=False))
    return build(parts, name='slice')

# ---------- berries, grapes, banana, pineapple ----------
def calyx(n, L, W, z, up, bend, r0=.02, dark='4a8a2e', light='9cc95a', seed=0, **k):
    rs = np.random.RandomState(seed)
    return [leaf(L * (.85 + .3 * rs.rand()), W, up + rs.normal() * 9, bend + rs.normal() * 14, dark=dark, light=light,
        veins=0, seed=i,
        **k).move(Z(360 / n * i + rs.normal() * 7, r0 * math.cos(TAU * i / n), r0 * math.sin(TAU * i / n), z))
        for i in range(n)]

STR = [(0, 0), (.07, .012), (.22, .16), (.37, .46), (.43, .7), (.38, .9), (.24, .99), (.1, .985), (0, .95)]

def lattice(profile, n):  # n points in spirals over a lathed body, evenly spaced like a strawberry's seeds
    q = spline(profile, 2000)
    A = np.r_[0, np.cumsum(q[1:, 0] * np.linalg.norm(np.diff(q, axis=0), axis=1))]
    s = (np.arange(n) + .5) / n * A[-1]
    r = np.interp(s, A, q[:, 0])
    z = np.interp(s, A, q[:, 1])
    a = np.arange(n) * PI * (3 - 5 ** .5)
    return np.stack([r * np.cos(a), r * np.sin(a), z], -1)

def strawberry(seed=3, half=False):
    L = lattice(STR, 190)
    L = L[L[:, 2] < .95]
    def skin(P, t, a):
        d, _ = near(P, L)
        h = -.020 * np.exp(-(d / .026) ** 2)
        P2 = out(P, .02 * noise(P, 2.2, seed) + h, not half)
        C = mix(hx('b00a16'), hx('d8161e'), np.clip(.5 + .6 * fbm(P, 3, 2) - 25 * h * -1 * .6, 0, 1))
        C = mix(C, hx('f7b59a'), .75 * step(.80, .93, t + .03 * noise(P, 9)))
        return P2, C, (.27, .16, .55)
    if half:
        def face(x, z, d, P):
            f = noise(np.stack([np.arctan2(z - .62, x) * 9, np.hypot(x, z - .62) * 2, 0 * x], -1))
            k = np.hypot(x / .20, (z - .6) / .36)
            c = ramp(d, (0, 'd0141f'), (.02, 'e0313a'), (.09, 'ee5a58'), (.2, 'f58a80'))
            c = mix(c, hx('fde0d2'),
                np.clip(.75 * np.exp(-((k - .75) / .22) ** 2) + .4 * np.clip(f, 0, 1) * step(.04, .09, d), 0, .9))
            c = mix(c, hx('f4786e'), 1 - step(.3, .5, k))
            return c, -.02 * (1 - step(.1, .5, k)) + .004 * f, (.26, .4, .45)
        o = build(cut_long(STR, skin, face), name='strawberry half')
        L = L[L[:, 1] > .04]
    else:
        P, t, a = lathe_grid(STR, 520, 700)
        P, C, M = skin(P, t, a)
        o = build(Part(P, C, M), name='strawberry')
    c = L.copy()
    c[:, 2] -= .55
    c /= np.linalg.norm(c, axis=1)[:, None]
    q = L + c * (.02 * noise(L, 2.2, seed) - .012)[:, None]
    ax = np.cross(np.cross(c, (0, 0, 1.)), c)
    sd = build(many(q, 10, mix(hx('e9b23c'), hx('f6d36a'), np.random.RandomState(1).rand(len(q))), (.35, .1, .3), ax,
        .0185, (.62, .5, 1.1)), name='seeds')
    k = calyx(11, .36, .075, .97, 28, 75, .03, seed=seed)
    k = [p for i, p in enumerate(k)]
    return group(o, sd, build(k, 'leaf'),
        build(stalk([(0, 0, .94), (.01, 0, 1.08), (.05, .01, 1.2)], [(0, .03), (.3, .018), (1, .02)], '7fa03c',
        '9cc05a')))

def grapes(c1='33093a', c2='86205a', seed=2):
    rs = np.random.RandomState(seed)
    n = 74
    r = .118
    P = np.stack([rs.uniform(-.8, .8, n), rs.normal(size=n) * .2, rs.normal(size=n) * .2], -1)
    wid = lambda x: .10 + .34 * np.clip((x + .85) / 1.5, 0, 1) ** .7 * (1 - step(.55, .95, x) * .55)
    for k in range(500):  # push the berries apart inside a cone that lies on the table
        d = P[:, None] - P[None]
        l = np.linalg.norm(d, axis=-1) + 1e-6
        o = np.clip(2 * r * .93 - l, 0, None)
        np.fill_diagonal(o, 0)
        P += (d / l[..., None] * o[..., None]).sum(1) * .32
        P *= np.array([.999, .997, .994])
        q = np.hypot(P[:, 1], P[:, 2])
        m = wid(P[:, 0])
        f = np.where(q > m, 1 - .3 * (q - m) / np.maximum(q, .01), 1)
        P[:, 1] *= f
        P[:, 2] *= f
        P[:, 0] = np.clip(P[:, 0], -.88, .76)
    a, t, an = lathe_grid([(0, -1), (.72, -.72), (1, 0), (.7, .74), (.1, 1.04), (0, 1.045)], 44, 60)
    parts = []
    for i, p in enumerate(P):
        ax = p - np.array([p[0] + .25, 0, 0])
        m = V(-ax).to_track_quat('Z', 'Y').to_matrix().to_4x4()
        s = r * (.93 + .14 * rs.rand())
        b = a * s * np.array([1, 1, 1.1])
        f = rs.rand()
        C = mix(hx(c1), hx(c2), np.clip(f * .7 + .35 * t * rs.rand() + .2 * noise(a, 2, i), 0, 1))
        C = mix(C, hx('b9a5c9') if c1 < '5' else hx('e9f2c0'), np.clip(.03 + .26 * fbm(a, 2.2, 3, i), 0, .18))
        C = mix(C, hx('5a3a22'), 1 - step(.010, .022, t))
        parts.append(Part(b, C, (.2, .3, .65)).move(np.array(M4.Translation(p) @ m)))
    st = [stalk([(.3, 0, .1), (.7, 0, .2), (.95, .02, .33), (1.12, .02, .38)], [(0, .03), (.7, .022), (1, .034)],
        '7a6a35', '9aa54a')] + [stalk([(.55 + .04 * k, 0, .18), (.62 + .03 * k, .12 * s, .2)], [(0, .014), (1, .011)],
        '8a9a45') for k, s in ((0, 1), (1, -1), (2, 1), (3, -1))]
    vine = [leaf(.50 - .05 * abs(k), .17, 16, 46, .25, '3a7a2a', '86b84a', 6,
        [(0, .5), (.25, .9), (.5, 1), (.8, .5), (1, .01)], .03, k + 9).move(Z(k * 44)) for k in (-2, -1, 0, 1, 2)]
    for v in vine: v.move(M4.Translation((.86, -.06, .30)) @ M4.Rotation(-1.9, 4, 'Z'))
    return group(build(parts, 'skin', 'grapes'), build(st), build(vine, 'leaf'))

def green_grapes(): return grapes('8fae35', 'c3d66a', 5)

def banana():
    obs = []
    for i, (yaw, s, dz) in enumerate(((-15, 1.0, .0), (1, 1.05, .03), (17, .97, 0.0))):
        n = 260
        t = np.linspace(0, 1, n)
        ph = np.radians(-62 + 118 * t)
        path = np.stack([np.sin(ph) * .92, 0 * t, -np.cos(ph) * .92 + .92], -1)[::4]
        P, t, a = sweep(path, [(0, .028), (.025, .045), (.06, .075), (.16, .165), (.4, .212), (.7, .195), (.84, .11),
            (.9, .058), (1, .05)], 420, 160)
        P = out(P, .016 * np.cos(5 * a + .5) * step(.05, .2, t) * (1 - step(.8, .9, t)) + .005 * noise(P, 4, i))
        edge = np.clip(np.cos(5 * a + .5), 0, 1) ** 6
        C = mix(hx('f7c21e'), hx('ffda4a'), np.clip(.5 + .8 * fbm(P, 2.5, 3, i), 0, 1))
        C = mix(C, hx('c98a14'), .5 * edge)
        C = mix(C, hx('a9bd3c'), .75 * step(.76, .93, t) + .35 * (1 - step(.03, .14, t)))
        C = mix(C, hx('4a3520'), 1 - step(.012, .03, t + .006 * noise(P, 20)))
        C = mix(C, hx('8a6a28'), .6 * specks(P, 40, .012, i + 4) * step(.1, .2, t) * (1 - step(.7, .8, t)))
        top = np.array([P[-1, :, 0].mean(), 0, P[-1, :, 2].mean()])
        P[0] = P[0].mean(0)
        o = Part((P - top) * s, C, (.4, .14, .2))
        m = M4.Translation((0, (i - 1) * .075, 0)) @ M4.Rotation(math.radians(yaw), 4, 'Z')
        obs.append(o.move(m))
    obs.append(stalk([(-.06, 0, -.05), (.03, 0, .03), (.10, 0, .13)], [(0, .085), (.4, .085), (.8, .07), (1, .065)],
        '6a5a28', 'a0a53c', .6, 40))
    return build(obs, name='banana')

PIN = [(0, 0), (.2, .005), (.36, .08), (.45, .34), (.46, .62), (.41, .92), (.3, 1.1), (.14, 1.18), (0, 1.19)]

def pineapple():
    L = lattice(PIN, 128)
    L = L[L[:, 2] < 1.15]
    P, t, a = lathe_grid(PIN, 760, 1000)
    d, i = near(P, L, 2)
    e = d[..., 1] - d[..., 0]
    c0 = d[..., 0]
    h = .058 * step(0, .075, e) ** .7 - .022 * np.exp(-(c0 / .028) ** 2) + .012 * np.exp(-(c0 / .012) ** 2)
    P2 = out(P, h + .004 * fbm(P, 14, 2))
    cell = ((i[..., 0] * 53) % 17) / 17
    C = mix(hx('d88f1c'), hx('f3b83a'), np.clip(.35 + .5 * cell + .5 * fbm(P, 8, 2), 0, 1))
    C = mix(C, hx('8a9a35'), np.clip(.55 * step(.6, 1.1, t + .3 * cell) , 0, 1))
    C = mix(C, hx('7a4a1a'), (1 - step(.004, .04, e)) * .85)
    C = mix(C, hx('a86a2a'), .75 * np.exp(-(c0 / .032) ** 2))
    o = build(Part(P2, C, (.42, .12, .2)), name='pineapple')
    br = []
    for k, p in enumerate(L):
        n = np.array([p[0], p[1], .15 * (p[2] - .6)])
        n /= np.linalg.norm(n)
        q = p + n * .032
        br.append(leaf(.10, .020, 55, 25, .3, 'a8743a', 'd9b070', 0, nu=8,
            nv=5).move(Z(math.degrees(math.atan2(p[1], p[0])), *q)))
    rs = np.random.RandomState(4)
    cr = []
    n = 58
    for k in range(n):
        f = k / n
        L2 = .34 + .62 * f * (1.1 - .25 * f)
        cr.append(leaf(L2, .052 - .008 * f, 34 + 52 * f ** .8, 62 * (1 - f) + 22 + rs.normal() * 8, .5, '3a7234',
            '8ab56a', 0, [(0, .9), (.15, 1), (.5, .8), (.85, .3), (1, .01)], seed=k, nu=40,
            nv=9).move(Z(k * 137.5, .075 * (1 - f) * math.cos(math.radians(k * 137.5)),
            .075 * (1 - f) * math.sin(math.radians(k * 137.5)), 1.15 + .05 * f)))
    return group(o, build(br, 'leaf'), build(cr, 'leaf'))

# ---------- vegetables ----------
TOM = [(0, .03), (.1, .012), (.3, .03), (.49, .2), (.555, .42), (.5, .66), (.34, .8), (.16, .815), (.05, .765),
    (0, .755)]

def tom_skin(P, t, a):
    q = P.copy()
    q[..., :2] *= (1 + .022 * np.cos(5 * a + .4) * step(.3, .8, t) + .03 * step(.7, .93, t) * np.cos(9 * a))[..., None]
    C = mix(hx('bf120c'), hx('dd2414'), np.clip(.5 + .7 * fbm(P, 1.6, 3), 0, 1))
    return out(q, .014 * noise(P, 1.8, 2)), mix(C, hx('f08a35'), .55 * step(.86, .99, t + .02 * np.cos(7 * a))), (.2,
        .14, .7)

def tomato():
    P, t, a = lathe_grid(TOM, 480, 640)
    P, C, M = tom_skin(P, t, a)
    return group(build(Part(P, C, M), name='tomato'),
        build(calyx(6, .36, .042, .765, 32, 62, .02, '3f7d2b', '7fb04a', 5, fold=.5), 'leaf'),
        build(stalk([(0, 0, .75), (.01, 0, .88), (.06, .02, .99), (.13, .03, 1.03)],
        [(0, .034), (.3, .024), (.8, .024), (1, .03)], '5f8f35', '7fb04a')))

def tomato_half():
    n = 6
    rs = np.random.RandomState(2)
    p = []
    lob = lambda r, a: (np.abs(((a * n / TAU) % 1) - .5) * 2, r)
    def room(r, a):
        k, _ = lob(r, a)
        w = r * np.sin(np.clip((1 - k) * PI / n, 0, 1.5))
        e = np.stack([w - .05, .80 - r, r - .30 - .06 * k], -1)
        return -np.log(np.exp(-e * 40).sum(-1)) / 40
    while len(p) < 75:
        r = rs.uniform(.34, .78)
        a = rs.rand() * TAU
        if room(np.array(r), np.array(a)) > .012 and (not p
                or min(math.hypot(r * math.cos(a) - u * math.cos(v), r * math.sin(a) - u * math.sin(v)) for u,
                v in p) > .062):
            p.append((r, a))
        elif rs.rand() < .0005: break
    p = np.array(p)
    pts = np.c_[p[:, 0] * np.cos(p[:, 1]), p[:, 0] * np.sin(p[:, 1])] * .555
    def face(r, a, P):
        d = room(r, a)
        g = step(-.01, .03, d)
        f = fbm(P, 6, 3)
        c = ramp(r + .02 * f, (0, 'f9b09a'), (.2, 'f47a62'), (.5, 'ee5238'), (.85, 'ec4a30'), (.95, 'e2341f'),
            (1, 'd41f16'))
        c = mix(c, hx('e0481c'), g * .85)
        s, _ = seeds(P[..., 0], P[..., 1], pts, p[:, 1], .019, .012)
        m = step(0, .25, s)
        return mix(c, hx('f6d58a'), m * .95), -.018 * g + .012 * np.sqrt(s) + .003 * f, (.3 - .16 * g, .35, .4 + .4 * g)
    return build(cut_cross([(0, -.39), (.12, -.385), (.33, -.34), (.5, -.17), (.555, 0)], lambda P, t,
        a: tom_skin(P, t * .3, a), face), name='tomato half')

CAP = [(0, .1), (.08, .06), (.2, .0), (.34, .06), (.42, .28), (.47, .62), (.505, .88), (.46, 1.04), (.32, 1.1),
    (.17, 1.04), (.08, .95), (0, .93)]

def capsicum(c1='a80a10', c2='d4161a'):
    P, t, a = lathe_grid(CAP, 620, 760)
    w = a + .25 * np.sin(t * 2.5)
    k = np.abs(((w * 4 / TAU) % 1) - .5) * 2
    cre = 1 - np.exp(-((1 - k) / .16) ** 2)
    amt = .11 * step(.0, .12, t) * (1 - .35 * step(.25, .6, t))
    P[..., :2] *= (1 - amt * (1 - cre) * .9 - .10 * amt / .11 * k ** 2 + .02 * np.cos(w * 2 + 1))[..., None]
    P[..., 2] += .045 * (1 - k) * step(.62, .8, t) * (1 - step(.86, .97, t)) - .03 * np.cos(w * 2) * (
        1 - step(.05, .2, t))
    P = out(P, .026 * noise(P, 1.6, 3) + .004 * noise(P, 6))
    C = mix(hx(c1), hx(c2), np.clip(.5 + .8 * fbm(P, 1.5, 3), 0, 1))
    C = mix(C, hx('6f9a35'), .5 * step(.96, .995, t))
    S = stalk([(0, 0, .9), (0, 0, 1.05), (.03, 0, 1.22), (.12, .01, 1.36)],
        [(0, .14), (.14, .12), (.3, .062), (.7, .052), (1, .066)], '5f9433', '7fb04a', .45, 60)
    S.V[:, :2] *= (1 + .12 * np.cos(np.arctan2(S.V[:, 1], S.V[:, 0]) * 5) * (S.V[:, 2] < 1.12))[:, None]
    return group(build(Part(P, C, (.2, .12, .75)), name='capsicum'), build(S))

def yellow_capsicum(): return capsicum('f0a312', 'fdc52c')
def green_capsicum(): return capsicum('3f7f24', '5fa034')

def chili(seed=0):
    s = seed
    path = [(0, 0, 0), (.35, .02, .01), (.75, .10 + .05 * s, .02), (1.1, .08 - .1 * s, .03),
        (1.42, -.06 - .12 * s, .05)]
    P, t, a = sweep(path, [(0, .05), (.02, .085), (.07, .115), (.2, .125), (.5, .105), (.8, .06), (.95, .022),
        (1, .002)], 460, 120)
    P = out(P, .010 * noise(P, 4, s) + .004 * np.sin(t * 40 + a * 2) * noise(P, 3, 2))
    C = mix(hx('a5080e'), hx('cf1413'), np.clip(.5 + .8 * fbm(P, 2.5, 2, s), 0, 1))
    S = stalk([(.05, 0, .0), (-.03, 0, .0), (-.10, 0, .01), (-.26, .03, .06), (-.42, .1, .14)],
        [(0, .122), (.12, .115), (.22, .07), (.34, .032), (.8, .026), (1, .036)], '5a8f30', '74a83c', .42, 40)
    return group(build(Part(P, C, (.17, .1, .85)), name='chili'), build(S))

def gourd(seed=0):
    path = [(0, 0, 0), (.4, .05, 0), (.85, .07, 0), (1.3, .0, 0), (1.62, -.08, 0)]
    P, t, a = sweep(path, [(0, .03), (.05, .10), (.18, .20), (.45, .255), (.7, .225), (.88, .12), (.97, .035),
        (1, .006)], 900, 520)
    rs = np.random.RandomState(seed)
    p = []
    n = 9
    h = 0
    for k in range(n):
        m = 15
        tt = (np.arange(m) + .5 + .3 * rs.normal(size=m)) / m
        p += [(x, k / n * TAU + rs.normal() * .05, 1) for x in tt]
        m = 24
        tt = (np.arange(m) + rs.rand(m)) / m
        p += [(x, (k + .5) / n * TAU + rs.normal() * .13, .5) for x in tt]
    for x, an, s in p:
        da = (a - an + PI) % TAU - PI
        h = np.maximum(h,
            s * np.clip(1 - np.abs((t - x) / (.042 if s == 1 else .022)) ** 2.2
            - np.abs(da / (.20 if s == 1 else .15)) ** 2.2, 0, 1) ** .6)
    env = step(.0, .1, t) * (1 - .6 * step(.85, 1, t))
    P2 = out(P, (.048 * h + .006 * noise(P, 12)) * env)
    C = mix(hx('4f8a26'), hx('9cc94a'), np.clip(.12 + .75 * h + .25 * fbm(P, 3, 2), 0, 1))
    S = stalk([(.03, 0, 0), (-.08, 0, .01), (-.24, .04, .06)], [(0, .045), (.3, .028), (1, .03)], '5f8f35', '7fa84a',
        .5)
    return group(build(Part(P2, C, (.27, .12, .45)), name='gourd'), build(S))

def carrot(seed=0):
    path = [(0, 0, 0), (.5, .01, 0), (1., .03 - .05 * seed, 0), (1.55, .02 + .06 * seed, 0)]
    P, t, a = sweep(path, [(0, .06), (.012, .13), (.05, .185), (.15, .2), (.45, .158), (.75, .095), (.92, .04),
        (.985, .012), (1, .004)], 900, 200)
    rs = np.random.RandomState(seed + 3)
    g = 0
    for _ in range(46):
        x, an, w = rs.uniform(.03, .95), rs.rand() * TAU, rs.uniform(.4, 1.5)
        da = np.abs((a - an + PI) % TAU - PI)
        g = np.maximum(g, np.exp(-((t - x - .006 * np.sin(a * 3 + an)) / .0045) ** 2) * (1 - step(w * .6, w, da))
            * rs.uniform(.4, 1))
    P = out(P, .010 * noise(P, 4, seed) - .008 * g)
    C = mix(hx('f0700f'), hx('ff8f2a'), np.clip(.5 + .7 * fbm(P, 3, 3, seed), 0, 1))
    C = mix(C, hx('c9560c'), .6 * g)
    C = mix(C, hx('8a8a30'), .8 * (1 - step(.008, .035, t)))
    o = build(Part(P, C, (.38, .16, .25)), name='carrot')
    st, lf, cc, ax = [], [], [], []
    for k in range(8):
        an = (k - 3.5) * .14 + rs.normal() * .05
        el = rs.uniform(.05, .5)
        L = rs.uniform(.62, .9)
        q = spline([(.02, 0, 0), (-.25 * L, .25 * L * an, .25 * L * el), (-.65 * L, .7 * L * an, .5 * L * el),
            (-L, 1.2 * L * an, .45 * L * el)], 40)
        st.append(stalk(q[::6], [(0, .03), (.5, .018), (1, .006)], '5f9a35', '8fc05a', .5, 12))
        for j in range(10, 40, 2):
            for s in (-1, 1):
                d = np.array([-.75, s * 1.0, rs.normal() * .5])
                d /= np.linalg.norm(d)
                l = .22 * (1 - (j - 10) / 31) ** .6 * (.75 + .4 * rs.rand())
                for m in range(7):
                    for e in (-1, 1):
                        lf.append(q[j] + d * l * (m + 1) / 7 + rs.normal(size=3) * .006 + np.array([0, 0, e * .012]))
                        v = d + np.array([-.3, 0, e * .6]) + rs.normal(size=3) * .3
                        ax.append(v)
                        cc.append(rs.rand())
    lf = np.array(lf)
    return group(o, build(st),
        build(many(lf, 5, mix(hx('3f8a2c'), hx('86bf4a'), np.array(cc)), (.45, 0, .1), np.array(ax), .028,
        (.42, .18, 1.2)), 'leaf', 'greens'))

def potato(seed=0):
    P, t, a = lathe_grid([(0, -.66), (.2, -.63), (.4, -.4), (.47, 0), (.42, .38), (.24, .62), (0, .68)], 520, 640)
    P = P * np.array([1, .86, 1])
    P = out(P, .085 * noise(P, 1.5, seed + 2) + .02 * noise(P, 4, seed))
    rs = np.random.RandomState(seed)
    f = P.reshape(-1, 3)
    e = f[rs.choice(len(f), 11)]
    d, _ = near(P * np.array([1, 1, 1.7]), e * np.array([1, 1, 1.7]))
    eye = np.exp(-(d / .045) ** 2)
    sp = fbm(P, 7, 4, seed)
    P = out(P, -.022 * eye + .0035 * fbm(P, 16, 3))
    C = mix(hx('b98a4a'), hx('e3bf7c'), np.clip(.55 + .6 * sp, 0, 1))
    C = mix(C, hx('8f6532'),
        np.clip(.6 * eye + .55 * specks(P, 500, .008, seed) + .35 * step(.35, .8, fbm(P, 3, 4, seed + 5)), 0, 1))
    return build(Part(P, C, (.58, .12, .06)), name='potato')

def domes(P, pts, r):
    d, i = near(P, pts)
    return np.sqrt(np.clip(1 - (d / r) ** 2, 0, 1)), i

def cauliflower():
    P, t, a = lathe_grid([(0, .12), (.3, .12), (.5, .3), (.56, .5), (.5, .72), (.3, .9), (0, .97)], 900, 1400)
    L1 = lattice([(.3, .12), (.5, .3), (.56, .5), (.5, .72), (.3, .9), (.01, .97)], 34)
    rs = np.random.RandomState(3)
    L1 += rs.normal(size=L1.shape) * .02
    h1, _ = domes(P, L1, .17)
    P = out(P, .12 * h1)
    f = P.reshape(-1, 3)
    def even(n, r):
        p = f[rs.choice(len(f), n)]
        keep = []
        tree = cKDTree(p)
        dead = np.zeros(n, bool)
        [(keep.append(i), dead.__setitem__(tree.query_ball_point(p[i], r), True)) for i in range(n) if not dead[i]]
        return p[keep]
    h2, _ = domes(P, even(9000, .058), .056)
    P = out(P, .034 * h2)
    f = P.reshape(-1, 3)
    h3, _ = domes(P, even(40000, .019), .0185)
    P = out(P, .010 * h3)
    v = np.clip(.42 * h1 + .4 * h2 + .25 * h3, 0, 1)
    C = ramp(v, (0, 'b8944f'), (.35, 'dcc48c'), (.7, 'efe2bd'), (1, 'f6ecd0'))
    o = build(Part(P, C, (.6, .3, 0)), name='cauliflower')
    lv = []
    for k in range(9):
        an = k * 40 + rs.normal() * 4
        q = .92 + .16 * rs.rand()
        lv.append(leaf(1.0 * q, .37, 8, -88 if k % 2 else -72, -.30, '4f8f35', 'cfe39a', 6,
            [(0, .5), (.2, .8), (.55, 1), (.8, .85), (.93, .55), (1, .15)], .05, k, 90,
            45).move(Z(an, .16 * math.cos(math.radians(an)), .16 * math.sin(math.radians(an)), .0)))
    return group(o, build(lv, 'leaf'),
        build(stalk([(0, 0, -.06), (0, 0, .2)], [(0, .2), (1, .3)], 'dfe6b8', 'e9edc9', .5, 40)))

def broccoli():
    rs = np.random.RandomState(5)
    heads = [(0, 0, 1.0, .30)] + [(.34 * math.cos(k * TAU / 6), .34 * math.sin(k * TAU / 6), .84 + .03 * rs.normal(),
        .235 + .02 * rs.normal()) for k in range(6)] + [
        (.47 * math.cos((k + .5) * TAU / 7), .47 * math.sin((k + .5) * TAU / 7), .62 + .03 * rs.normal(),
        .17 + .015 * rs.normal()) for k in range(7)]
    parts, st = [], [stalk([(0, 0, 0), (0, 0, .3), (0, 0, .75)], [(0, .17), (.1, .18), (.5, .17), (1, .2)], 'b9d68a',
        'dbe9b4', .45, 60)]
    B, Bc, Bs = [], [], []
    for i, (x, y, z, r) in enumerate(heads):
        st.append(stalk([(x * .15, y * .15, .22), (x * .6, y * .6, .5), (x, y, z)], [(0, .10), (.5, .07), (1, r * .55)],
            'a8cc74', 'cfe3a2', .45, 30))
        c = np.array([x, y, z])
        ax = np.array([x * .8, y * .8, .55])
        ax /= np.linalg.norm(ax)
        cl = fib(46, i, .2)
        cl = cl[cl @ ax > -.25]
        for q in cl:
            cc = c + q * r * .82
            rr = r * .255
            u = fib(135, int(rs.randint(99)), .3)
            u = u[u @ q > -.02]
            B.append(cc + u * rr * (1 + .07 * rs.normal(size=(len(u), 1))))
            f = np.clip(.15 + .5 * (u @ q) + .35 * (u @ ax) * .6 + .15 * rs.normal(size=len(u)), 0, 1)
            Bc.append(mix(hx('2c6a22'), hx('86ba4c'), f))
            Bs.append(np.full(len(u), rr * .185) * (.8 + .4 * rs.rand(len(u))))
        P, t, a = lathe_grid([(0, -1), (.7, -.7), (1, 0), (.7, .7), (0, 1)], 30, 40)
        parts.append(Part(P * r * .9 + c, hx('24551f'), (.6, 0, 0)))
    return group(build(many(np.concatenate(B), 4, np.concatenate(Bc), (.5, 0, .08), None, np.concatenate(Bs)),
        name='broccoli'), build(parts), build(st))
