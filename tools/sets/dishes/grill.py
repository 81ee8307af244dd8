# Burritos, tacos, burgers, fried chicken.
from menu import *

# ---------- burritos ----------
def grains(kind, x, y, z, seed=0):
    """The pieces of one filling, at the given points."""
    P = np.c_[x, y, z]
    B = dict(
      rice=(.052, 'f3ead6', 'fffaf0', (.3, .4, .3), .05, (.42, .42, 1.2), 0),
      beans=(.062, '2a1210', '54241c', (.14, .1, .9), .05, (.72, .72, 1.1), 0),
      corn=(.058, 'f4b21c', 'fdd756', (.2, .3, .7), .08, (1, .9, .8), 4),
      chicken=(.095, 'b5702c', 'f2cf96', (.34, .25, .35), .35, (1.2, .9, .8), 4),
      beef=(.080, '5c3422', 'a06e4a', (.42, .05, .22), .5, (2., .7, .55), 0),
      pork=(.088, '8f3510', 'cc6a28', (.32, .05, .4), .5, (1.7, .8, .6), 0),
      tomato=(.072, 'cf1f14', 'ea4026', (.16, .3, .8), .1, (1, 1, 1), 5),
      avocado=(.095, '9fbf48', 'dbe58e', (.3, .35, .4), .12, (1, 1, .8), 4),
      pepper=(.068, 'e8641a', 'f7a02a', (.18, .3, .7), .1, (1.2, 1, .6), 5),
      onion=(.038, 'e6cfdc', 'f6e9f0', (.25, .4, .5), .1, (1, 1, .7), 5),
      pineapple=(.062, 'f3b41c', 'fde07a', (.2, .4, .6), .15, (1, 1, 1), 5))
    s, c1, c2, M, rough, sq, cube = B[kind]
    p = bits(P, s, c1, c2, M, rough, seed, 12, sq, cube)
    if kind in ('chicken', 'pork', 'beef'):  # dark, seared patches on the meat
        p.C = mix(p.C, hx('7a3c14' if kind == 'chicken' else '48200f'), step(.05, .55, noise(p.V, 7, seed)) * .75)
    return p

def burrito_half(fill, seed=0, slant=.30, R=.46, L=1.35):
    """Half a burrito along x, with its cut face at x = 0, facing +x."""
    P, t, a = lathe_grid([(.385, -.10), (.395, -.02), (.42, .005), (.445, -.005), (R, -.05), (R * 1.03, -.5),
        (R * .98, -L + .32), (R * .74, -L + .09), (.14, -L + .01), (0, -L)], 420, 420)
    P[..., :2] *= (R / .46 * (1 + .035 * ((a / TAU + .3) % 1)))[..., None]
    P = P[..., [2, 0, 1]]
    f = fbm(P, 2.4, 4, seed)
    P = out(P[::-1], (.018 * fbm(P, 2., 3, seed + 2) + .006 * noise(P, 9, seed))[::-1])[::-1]
    sl = lambda Q: Q[..., 0] + slant * Q[..., 2] * step(-.9, -.1, Q[..., 0])
    P[..., 0] = sl(P)
    C = mix(hx('eccf97'), hx('f9e9c6'), clamp(.5 + .7 * f))
    C = mix(C, hx('a8642a'), step(.20, .48, noise(P, 4.2, seed + 6) + .3 * f) * .85)
    C = mix(C, hx('cf9a58'), step(.2, .6, fbm(P, 8, 2, seed)) * .3)
    ps = [Part(P, C, (.62, .15, .05))]
    d, t, a = lathe_grid([(0, 0), (.41, 0)], 40, 120)
    d = d[..., [2, 0, 1]]
    d[..., 0] = -.10
    d[..., 0] = sl(d)
    ps.append(Part(d, hx('b98a4a'), (.5, .1, .2)))
    rs = R_(seed + 1)
    n = 900
    r = .375 * np.sqrt(rs.rand(n))
    w = rs.rand(n) * TAU
    y, z = r * np.cos(w), r * np.sin(w)
    who = np.argsort(np.argsort(noise(np.stack([y, z, 0 * y], -1), 2.6, seed + 3) + .16 * rs.normal(size=n))) / n
    edge = np.r_[0, np.cumsum([q for _, q, _ in fill])]
    edge = edge / edge[-1]
    for k, (kind, q, m) in enumerate(fill):
        i = np.where((who >= edge[k]) & (who < edge[k + 1]))[0][:m]
        x = -.055 + .05 * rs.rand(len(i)) + slant * z[i]
        ps.append(grains(kind, x, y[i], z[i], seed + k))
    lv = []
    for k in range(9):
        w = rs.uniform(.1, 1) * PI + .2
        q = rs.uniform(.16, .30)
        lv.append(leaf(.24, .13, 80, 60, .1, '6fb038', 'd3ec94', 3, [(0, .6), (.3, .9), (.7, 1), (.92, .8), (1, .45)],
            .16, k + seed * 20, 40,
            25).move(M4.Translation((-.16 + slant * q * math.sin(w), q * math.cos(w), q * math.sin(w)))
            @ M4.Rotation(rs.rand() * 6, 4, 'X') @ M4.Rotation(PI / 2 * .15, 4, 'Y')))
    return group(build(ps, name='burrito'), build(lv, 'leaf'))

FILL = {
  'chicken': [('chicken', .40, 70), ('rice', .24, 200), ('corn', .12, 30), ('tomato', .14, 22), ('avocado', .10, 10)],
  'veggie': [('beans', .26, 60), ('corn', .16, 44), ('rice', .16, 120), ('avocado', .18, 18), ('pepper', .14, 30),
      ('tomato', .10, 18)],
  'beef': [('beef', .44, 84), ('rice', .24, 190), ('beans', .12, 28), ('tomato', .12, 20), ('corn', .08, 16)]}

def cut_end(o, x, y, z, yaw, up, k=1.):  # turns the cut face to yaw (-90 = to the viewer) and up by `up` degrees
    o.matrix_world = M4.Translation((x, y, z)) @ M4.Rotation(math.radians(yaw), 4, 'Z') @ M4.Rotation(math.radians(-up),
        4, 'Y') @ M4.Scale(k, 4)
    return o

def burrito(kind, seed=0):
    tray = {'chicken': lambda: wood(1.62), 'veggie': lambda: plate(1.70, 'f6f3ec'),
        'beef': lambda: plate(1.70, '3a4a50')}[kind]()
    sauce = {'chicken': ('f6efdd', 'fffdf6'), 'veggie': ('8fae3c', 'c9d872'), 'beef': ('b01f0c', 'd8421c')}[kind]
    zb = .12 if kind == 'chicken' else .09
    a, b = burrito_half(FILL[kind], seed), burrito_half(FILL[kind], seed + 7, -.30)
    l = put(lime_half(), .92, -.80, (56, 0, 18), .56, zb)
    return [build(tray, name='plate'), cut_end(a, -.52, -.66, zb + .62, -110, 14, 1.36),
        cut_end(b, .36, -.02, zb + 1.42, -74, 46, 1.36), l, place(dip(*sauce, .38, 'fbf8f1', seed), 1.16, .02, zb),
        build([leaf(.20, .09, 25, 30, -.2, *PARSLEY, 3, None, .05, i, 20,
        11).move(Z(i * 47, .62 + .06 * (i % 3), -1.18 + .05 * (i % 4), zb + .02)) for i in range(9)], 'leaf')]

# ---------- tacos ----------
def taco_of(kind, seed=0):
    rs = R_(seed + 2)
    ed = lambda x: .28 + .80 * np.sqrt(np.clip(1 - (x / 1.05) ** 2, 0, 1))
    X = lambda n, k=.86: rs.uniform(-k, k, n)
    G = lambda k, n, dz, s=.12, w=.86: (lambda x: grains(k, x, rs.normal(size=n) * s, ed(x) + dz + .08 * rs.rand(n),
        seed + n))(X(n, w))
    sh = shell(seed)
    if kind == 'chicken':
        sh.C = mix(sh.C, hx('fbeccb'), .55)
        ps = [G('chicken', 90, -.26, .08), G('chicken', 30, -.04, .11), G('corn', 26, .02), G('tomato', 12, .03),
            G('avocado', 9, .04)]
        cols = ('8a3a86', 'c98ac0')
    else:
        ps = [G('pork', 120, -.28, .08), G('pork', 60, -.06, .11), G('pineapple', 17, .03, .10, .72),
            G('onion', 30, .05, .10, .70)]
        cols = ('c03a6a', 'e88aa8')
    for i in range(26):
        x0 = rs.uniform(-.8, .75)
        p = np.array([x0, rs.normal() * .12, ed(x0) + .05 + .07 * rs.rand()])
        d = rs.normal(size=3) * np.array([1, .7, .25])
        d /= np.linalg.norm(d)
        ps.append(
            Part(strip([p - d * .12, p + np.array([0, 0, .03]), p + d * .12 - np.array([0, 0, .02])], .036, .022,
            [0, .5], 24, 8), mix(hx(cols[0]), hx(cols[1]), rs.rand()), (.25, .3, .5)))
    lv = []
    for i in range(24 if kind == 'chicken' else 0):
        x0 = -.88 + 1.70 * (i + rs.rand()) / 24
        s = rs.choice([-1, 1])
        lv.append(leaf(.34, .20, 66, 70, .1, '6fb038', 'd3ec94', 3, [(0, .6), (.3, .9), (.7, 1), (.92, .8), (1, .45)],
            .16, i + seed * 40, 50, 31).move(M4.Translation((x0, s * .03, ed(x0) - .22))
            @ M4.Rotation(s * PI / 2 + rs.normal() * .5, 4, 'Z')))
    for i in range(14 if kind == 'chicken' else 30):
        x0 = X(1, .8)[0]
        lv.append(leaf(.17, .07, 30, 40, -.2, *PARSLEY, 3, None, .05, i, 20,
            11).move(M4.Translation((x0, rs.normal() * .08, ed(x0) + .10)) @ M4.Rotation(rs.rand() * 6, 4, 'Z')))
    return group(build(sh), build(ps), build(lv, 'leaf'))

def tacos_of(kind):
    obs = []
    tray = build(plate(1.86, 'f6f3ec') if kind == 'chicken' else wood(1.80, ('4a3524', '7d5c40')), name='plate')
    zb = .10 if kind == 'chicken' else .12
    for i in range(3):
        o = taco_of(kind, i + 10)
        put(o, -.80 + .80 * i, -.42 + .42 * i, (0, 0, -56 + 3 * i), 1, zb)
        obs.append(o)
    if kind == 'chicken': return [tray] + obs + [place(dip('f6efdd', 'fffdf6', .42, '4f7a80'), .98, -.88, zb)]
    return [tray] + obs + [put(lime_half(), 1.02, -.72, (52, 0, 14), .62, zb),
        put(lime_half(), .62, -1.12, (60, 0, -16), .58, zb)]

# ---------- burger ----------
def frill(R, seed=0, amp=.10, c=('5fa02e', 'c3e07c'), z=0):
    n, m = 70, 560
    r = np.linspace(.3, 1, n)[:, None]
    a = np.linspace(0, TAU, m, endpoint=False)[None]
    k = r ** 4
    ring = np.stack([np.cos(a) * 2, np.sin(a) * 2, 0 * a], -1)
    w = noise(ring, 1.6, seed) + .6 * np.sin(a * 19 + 3 * noise(ring, 1, seed + 1))
    rr = R * r * (1 + .07 * noise(ring, 2, seed + 3) * k)
    Z_ = z + amp * w * k - .10 * k
    P = np.stack([rr * np.cos(a), rr * np.sin(a), Z_], -1)
    C = mix(hx(c[0]), hx(c[1]), clamp(.35 + .5 * fbm(P, 5, 3, seed) + .35 * (1 - r)))
    return Part(P, C, (.35, 0, .3))

def bun_top(R=.98, seed=0):
    P, t, a = lathe_grid([(0, 0), (.80 * R, 0), (.97 * R, .05), (R, .17), (.90 * R, .38), (.62 * R, .55), (.3 * R, .62),
        (0, .635)], 420, 520)
    P = out(P, .012 * fbm(P, 1.6, 3, seed))
    C = mix(hx('f3c883'), hx('d98a34'), step(.05, .30, P[..., 2]))
    C = mix(C, hx('b05a18'), clamp(step(.36, .66, P[..., 2]) * .62 + .3 * fbm(P, 2, 3, seed)))
    d = fib(230, seed, .35)
    d = d[d[:, 2] > .30]
    q = np.stack([d[:, 0], d[:, 1]], -1)
    r = np.hypot(*q.T)
    prof = P[:, 0]
    up = t[:, 0] > .45
    h = np.interp(r * R * .98, np.hypot(prof[up, 0], prof[up, 1])[::-1], prof[up, 2][::-1])
    S = many(np.c_[q * R * .98, h + .006], 8, mix(hx('f3dca8'), hx('fff6dc'), R_(1).rand(len(q))), (.4, .2, .2),
        R_(seed).normal(size=(len(q), 3)) * np.array([1, 1, .25]), .036, (.62, .40, 1.))
    return [Part(P, C, (.26, .12, .55)), S]

def patty(R=.96, h=.24, seed=0):
    P, t, a = lathe_grid([(0, 0), (.85 * R, 0), (.98 * R, .05), (R, h * .5), (.97 * R, h - .04), (.85 * R, h), (0, h)],
        260, 520)
    f = fbm(P, 5.5, 4, seed)
    P = out(P, .035 * f + .010 * noise(P, 19, seed))
    return Part(P, mix(hx('3f1c0e'), hx('8a4a26'), clamp(.5 + .75 * f)), (.30, .05, .55))

def cheese_sheet(S=.90, R=.98, c=('f39a14', 'fcb93a'), turn=0, seed=0):
    n = 150
    x = np.linspace(-S, S, n)
    X, Y = np.meshgrid(x, x, indexing='ij')
    r = np.hypot(X, Y)
    o = np.maximum(0, r - R * .95)
    drop_ = .22 * (1 - np.exp(-o * 5)) + o * .75
    f = np.where(r > R * .95, (R * .95 + .22 * (1 - np.exp(-o * 5)) * .6 + .03) / np.maximum(r, 1e-6), 1)
    P = np.stack([X * f, Y * f, -drop_ + .008 * noise(np.stack([X, Y, 0 * X], -1), 3, seed)], -1)
    N = normals(P, False)
    Q = np.concatenate([P + N * .018 * np.sign(N[..., 2:] + 1e-9), (P - N * .018 * np.sign(N[..., 2:] + 1e-9))[::-1]])
    return Part(Q, mix(hx(c[0]), hx(c[1]), clamp(.5 + fbm(Q, 2, 2, seed))), (.22, .3, .7),
        wrap=False).move(M4.Rotation(math.radians(turn), 4, 'Z'))

def burger(seed=0, double=False, c=('f39a14', 'fcb93a')):
    """A burger, about 1.9 high and 2.1 wide, standing at the origin."""
    up = lambda p, z, x=0, y=0: p.move(M4.Translation((x, y, z)))
    P, t, a = lathe_grid([(0, 0), (.84, 0), (.95, .06), (.97, .17), (.93, .24), (0, .25)], 260, 480)
    ps = [Part(out(P, .010 * fbm(P, 2, 3)), mix(hx('d98f3c'), hx('f6d294'), step(.12, .24, P[..., 2])), (.4, .15, .2))]
    lf = [frill(1.12, seed, .055, z=.365)]
    z = .32
    for k in range(2 if double else 1):
        ps += [up(patty(.97, .25, seed + k), z), up(cheese_sheet(turn=20 + 38 * k, seed=k, c=c), z + .275)]
        z += .30
    for k in range(3):
        T, t, a = lathe_grid([(0, 0), (.44, 0), (.475, .03), (.475, .07), (.44, .10), (0, .10)], 90, 200)
        w = k * TAU / 3 - .5 - PI / 2
        ps.append(
            up(Part(T, mix(hx('e23a22'), hx('c4160f'), step(.43, .47, np.hypot(T[..., 0], T[..., 1]))), (.14, .3, .9)),
            z + .01 + .012 * k, .50 * math.cos(w), .50 * math.sin(w)))
    z += .12
    for k in range(5):
        w = k * TAU / 5 + .4
        q = np.linspace(0, TAU, 40)
        ps.append(
            up(Part(strip(np.stack([.33 * np.cos(q), .33 * np.sin(q), .012 * np.sin(3 * q)], -1), .05, .05, [0, 0], 100,
            12), mix(hx('a8407e'), hx('f3dcea'), .55), (.25, .3, .5)), z + .02, .58 * math.cos(w), .58 * math.sin(w)))
    lf.append(frill(1.10, seed + 5, .085, z=z + .11))
    z += .13
    ps += [up(p, z) for p in bun_top(.99, seed)]
    return group(build(ps, name='burger'), build(lf, 'leaf'))

def carton(n=30, seed=0, c=('f4efe4', 'd9412c')):
    """A striped paper cup of fries, standing at the origin."""
    P, t, a = lathe_grid([(0, 0), (.36, 0), (.385, .02), (.50, .80), (.515, .815), (.495, .80), (.37, .04), (0, .03)],
        260, 420)
    C = mix(hx(c[0]), hx(c[1]), step(.46, .5, np.abs(((a / TAU * 14) % 1) - .5) * 2) * (t < .62))
    obs = [build(Part(P, C, (.55, 0, .1)), name='carton')]
    rs = R_(seed + 4)
    m = [fry(k, 1.0 + .05 * k) for k in range(6)]
    for i, (x, y) in enumerate(spread(n, .40, .105, seed)):
        o = m[i] if i < 6 else dup(m[i % 6])
        r = math.hypot(x, y)
        obs.append(place(o, x * 1.02, y * 1.02, .62 + .22 * rs.rand() + .12 * (.4 - r), (0, -90 + rs.normal() * 7, 0)))
        o.matrix_world = M4.Translation(o.matrix_world.translation) @ M4.Rotation(x * .55 + rs.normal() * .05, 4,
            'Y') @ M4.Rotation(-y * .55 + rs.normal() * .05, 4, 'X') @ M4.Rotation(rs.rand() * 6, 4,
            'Z') @ M4.Rotation(PI / 2, 4, 'Y')
    bpy.context.view_layer.update()
    return group_keep(obs)

def group_keep(obs):  # like group(), but objects that are already placed don't move
    for o in obs[1:]:
        o.parent = obs[0]
        o.matrix_parent_inverse = obs[0].matrix_world.inverted()
    return obs[0]

def burger_fries():
    b = burger(1)
    return [build(wood(1.74), name='board'), place(b, -.50, .0, .12, (0, 0, 0), 1.04),
        place(carton(30, 1), .98, .30, .12, (0, 0, 0), 1.14),
        place(dip('a81a08', 'd23a16', .36, herbs=False), .80, -.88, .12)]

# ---------- fried chicken ----------
def crust(P, seed=0, deep_=.055):
    f = fbm(P, 3.4, 4, seed)
    g = np.abs(noise(P, 7.5, seed + 3)) + .6 * np.abs(noise(P, 15, seed + 5))
    h = .55 * f + 1.1 * g - .35
    P = out(P, deep_ * h + .010 * noise(P, 24, seed))
    C = mix(hx('a8540f'), hx('e8a03c'), clamp(.38 + .55 * h))
    return P, mix(C, hx('f3c878'), step(.45, 1.0, h) * .45)

def drumstick(seed=0):
    P, t, a = lathe_grid([(0, -.62), (.20, -.58), (.36, -.38), (.40, -.12), (.33, .18), (.20, .42), (.125, .60),
        (.10, .70), (0, .72)], 420, 460)
    P[..., 0] += .06 * np.sin(P[..., 2] * 3 + seed)
    P, C = crust(P, seed)
    B, t, a = lathe_grid([(.065, .55), (.060, .85), (.085, .93), (.095, .99), (.06, 1.04), (0, 1.03)], 120, 120)
    B[..., 0] *= 1 + .35 * step(.88, .98, B[..., 2])
    return build(
        [Part(P, C, (.42, .1, .3)), Part(B, mix(hx('e3cda8'), hx('f6ead2'), clamp(.5 + fbm(B, 5, 3))), (.4, .3, .2))],
        name='drumstick')

def fried_chicken():
    m = [drumstick(k) for k in range(5)]
    z = .12
    obs = [build(wood(1.80), name='board')]
    for o, (x, y, h, yaw, tilt) in zip(m,
            ((-.80, .42, .36, 30, 90), (.02, .62, .36, -12, 90), (.72, .30, .36, -46, 88), (-.38, -.30, .40, 52, 84),
            (-.05, .22, .92, 4, 84))):
        o.matrix_world = M4.Translation((x, y, z + h)) @ M4.Rotation(math.radians(yaw), 4,
            'Z') @ M4.Rotation(math.radians(tilt), 4, 'X') @ M4.Scale(1.02, 4)
        obs.append(o)
    return obs + [place(dip('f6efdd', 'fffdf6', .42, '3f5f66'), .80, -.85, z),
        put(lemon_half(), -1.02, -.72, (52, 0, -20), .62, z)]

GRILL = {'burrito-chicken': (lambda: burrito('chicken', 1), 32), 'burrito-veggie': (lambda: burrito('veggie', 2), 32),
    'burrito-beef': (lambda: burrito('beef', 3), 32), 'tacos-chicken': (lambda: tacos_of('chicken'), 34),
    'tacos-pork': (lambda: tacos_of('pork'), 34), 'burger-fries': (burger_fries, 24),
    'fried-chicken': (fried_chicken, 34)}
