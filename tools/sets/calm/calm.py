"""Dreamy landscapes and still lifes at dusk, for the meditation app. To add one, write a function of 5 to 15 lines:
sky() with one of ten palettes, then shore(), water() or land(), scattered trees, and the subject."""
from nature import *

ALL = {}

def scene(w=960, h=960):
    def d(f):
        ALL[f.__name__.replace('_', '-')] = (f, w, h)
        return f
    return d

def pines(color, n=4, **k): return [pine(color, i, **k) for i in range(n)]
def hills(seed, amp, scale, base=0): return lambda x, y: base + amp * fbm(x / scale, y / scale, seed)

# ---------- rivers, lakes, sea
def valley(seed, wide=5, amp=34, bend=1.0):
    mid = lambda y: bend * (9 * np.sin(y / 26 + seed) + 14 * np.sin(y / 71 + 1.3 * seed)) * np.clip(y / 60, .15, 1)
    def f(x, y):
        d = np.abs(x - mid(y))
        w = wide + y * .012
        return -1.2 + 1.8 * np.clip((d - w) / 4, 0, 1) + np.clip((d - w - 3) / 75, 0,
            1.6) ** 1.25 * amp * (.45 + fbm(x / 42, y / 42, seed)) + np.clip((y - 260) / 200, 0, 1) * 60 * fbm(x / 90,
            y / 90, seed + 3, ridge=True)
    return f, mid

@scene()
def river_valley():
    sky('dusk', 4, 7, 3.2, mist=.0016, low=.009, depth=7, clouds=.7, near='#3f5d7c', far=240, fill=1, key=(55, 22))
    f, mid = valley(2)
    land(f, -10, 620, mat('#3c4a52', vary=0, top=('#4f5f58', .75, .95)), 60, .8)
    water(0, ripple=.10)
    ts = pines('#2c4a4c', 5)
    scatter(ts, 2600, lambda G: (G.uniform(-1, 1) * 190, 12 + 330 * G.random() ** 1.3), (4, 9), 4, f, keep=lambda x,
        y: abs(x - mid(y)) > 9 + y * .02 and abs(x) < 30 + y * .7 and vn(x / 14, y / 14, 5) > .36)
    camera((mid(0), -2, 7.5), (2, 80, 10.5), 30)

@scene()
def sheep_hill():
    d = sky('night', -14, 22, 2.6, mist=.002, low=.006, depth=8, clouds=.45, glow=(.55, 5.0, .5), light=1.25,
        key=(-110, 38), fill=1.2)
    f = lambda x, y: 5.5 * np.exp(-((x - 3) / 19) ** 2 - ((y - 26) / 15) ** 2) + 1.3 * fbm(x / 14, y / 14,
        3) + np.clip((y - 60) / 200, 0, 1) * 46 * fbm(x / 60, y / 60, 4)
    land(f, -8, 420, mat('#37606a', top=('#4b7a78', .8, .98)), 40, .9)
    g = [grass('#3f726e', seed=i, n=200, h=(.08, .26), wind=.2, r=.8) for i in range(3)]
    scatter(g, 1500, lambda G: (G.uniform(-16, 18), G.uniform(3, 32)), (.8, 1.3), 2, f, lean=.05)
    scatter(pines('#274b5a'), 300, lambda G: (G.uniform(-130, 130), G.uniform(62, 170)), (5, 10), 5, f)
    s = [sheep(i) for i in range(3)]
    for i, (x, y, r, k) in enumerate([(-2.9, 13, .4, 1), (.4, 16.5, -.5, 1.05), (3.4, 21, 2.7, 1), (5.2, 15, .1, .95),
            (-1.2, 24.5, 3.3, 1), (-6.2, 20.5, -.3, 1), (1.9, 11.2, 2.9, .68)]):
        obj(s[i % 3], (x, y, float(f(x, y))), (0, 0, r), 1.6 * k)
    disc(d, 1200, 6.5, '#fff1d6', 1.5, crater=True)
    stars(900, 1400, .12)
    camera((0, -2, 4.2), (.6, 20, 6.2), 34)

def sheep(seed=0):
    """A sheep, about 1 m long, facing +x."""
    G, b = random.Random(seed), Build()
    wool, dark = mat('#efe6dc', 1, sheen=.5, bump=.5, bumpscale=14), mat('#3a2f3d')
    for i in range(26):
        t, a = G.uniform(-.36, .36), G.uniform(0, 6.3)
        r = .2 * math.sqrt(1 - (t / .5) ** 2)
        s = G.uniform(.13, .18)
        v, f = ball(2, .2, i)
        b.add(tf(v, (t, r * math.cos(a), .56 + r * math.sin(a) * .85), scale=s), f, wool)
    v, f = ball(3)
    b.add(tf(v, (0, 0, .56), scale=(.42, .26, .25)), f, wool)
    b.add(tf(v, (.52, 0, .70), (0, .5, 0), (.15, .095, .1)), f, dark)
    b.add(tf(v, (.44, 0, .80), scale=(.11, .1, .08)), f, wool)
    for q in (-1, 1): b.add(tf(v, (.46, q * .13, .74), (q * .5, .2, 0), (.035, .075, .025)), f, dark)
    for x in (-.24, .24):
        for y in (-.12, .12):
            b.add(tf(lathe([(.035, 0), (.032, .4)], 8)[0], (x, y, 0)), lathe([(.035, 0), (.032, .4)], 8)[1], dark)
    return b.done()

@scene()
def campfire():
    sky('violet', 12, 4, 1.0, mist=.004, low=.015, depth=5, clouds=.35, light=.8)
    f = lambda x, y: .35 * fbm(x / 3, y / 3, 2) + np.clip((np.abs(x) + y - 26) / 60, 0, 2) * 8 + np.clip((y - 90) / 150,
        0, 1) * 70 * fbm(x / 70, y / 70, 4)
    land(f, -6, 420, mat('#453d52', bump=.3), 24, .9)
    ts = pines('#2b3f55', 5)
    scatter(ts, 700, lambda G: (G.uniform(-90, 90), G.uniform(9, 120)), (5, 10), 7, f, keep=lambda x,
        y: abs(x) > 4.5 + (y - 9) * .12 and abs(x) < 14 + y * .75)
    fire((0, 6, .2), 1)
    stars(700, 1400, .1)
    stone = mat('#5a5266', vary=.5)
    for i in range(11):
        a = i * 2 * pi / 11
        v, q = ball(3, .35, i)
        obj(mesh(v, q, stone), (.72 * math.cos(a), 6 + .72 * math.sin(a), .2), (0, 0, a), (.17, .15, .12))
    log = mat('#5b4038', bump=.6)
    for x, y, r in ((-1.9, 6.1, 1.2), (1.9, 6.3, -1.25)):
        v, q = lathe([(0, -.75), (.2, -.75), (.2, .75), (0, .75)], 20)
        obj(mesh(v, q, log), (x, y, .36), (pi / 2, 0, r))
    camera((0, -.6, 1.35), (0, 6, 1.75), 32)

def fire(loc, s=1, watt=1700):
    x, y, z = loc
    G = random.Random(4)
    for i in range(5):
        a = i * 2 * pi / 5
        v, f = lathe([(0, 0), (.07, 0), (.05, .85), (0, .85)], 10)
        obj(mesh(v, f, mat('#4a302a')), (x + .42 * s * math.cos(a), y + .42 * s * math.sin(a), z), (0, -.95, a), s)
    for i, (c, p, k) in enumerate((('#ffa861', 1.5, 1), ('#ffcb8c', 2.2, .74), ('#fff0cf', 4, .5))):
        for j in range(6 if i < 2 else 3):
            a, r = G.uniform(0, 6.3), G.uniform(0, .16) * k
            h = G.uniform(.55, 1.05) * k
            v, f = lathe([(0, 0), (.09, .06), (.125, .2), (.095, .45), (.04, .75), (0, 1)], 14)
            v = [(p_[0] + .06 * math.sin(p_[2] * 5 + j), p_[1], p_[2]) for p_ in v]
            obj(mesh(v, f, glow(c, p)), (x + r * math.cos(a), y + r * math.sin(a) - i * .05, z + .05),
                (G.uniform(-.12, .12), G.uniform(-.12, .12), a), (s * k * 1.1, s * k * 1.1, s * h))
    v, f = ball(1)
    for i in range(46):
        t = G.random()
        obj(mesh(v, f, glow('#ffab52', 6)), (x + G.gauss(0, .12 + t * .5), y + G.gauss(0, .2), z + .8 + t * 2.6),
            scale=.006 + .010 * G.random())
    lamp((x, y - .05, z + .55 * s), watt * s, '#ff9a4d', .2)

# ---------- small things
def hull(color='#6b4436', inside='#8a5a42', L=1.7, W=.5, H=.42):
    v, f, n, m = [], [], 22, 10
    for i in range(n + 1):
        u = -1 + 2 * i / n
        w = W * (1 - abs(u) ** 2.6)
        for j in range(m + 1):
            q = -1 + 2 * j / m
            v.append((u * L, q * w, H * (.42 + .5 * u ** 4 - (1 - q ** 4) * (1 - abs(u) ** 4))))
    f = [(i * (m + 1) + j, (i + 1) * (m + 1) + j, (i + 1) * (m + 1) + j + 1, i * (m + 1) + j + 1) for i in range(n)
        for j in range(m)]
    b = Build().add(v, f, mat(color))
    rim = mat(inside)
    for j in (0, m): b.add(*tube([v[i * (m + 1) + j] for i in range(n + 1)], .028, 6), rim)
    for x in (-.75, 0, .75):
        b.add(tf(box(.22, 2 * W * (1 - abs(x / L) ** 2.6) * .96, .03)[0], (x, 0, H * .18)), box(1, 1, 1)[1], rim)
    return b.done()

def lantern(loc, s=.3, watt=40, color='#ffb765', power=4, lit=True):
    b, m = Build(), mat('#2d2630', .5)
    b.add(*lathe([(0, 0), (.42, 0), (.42, .1), (.3, .14)], 24), m)
    b.add(*lathe([(.44, .9), (.36, 1.0), (.12, 1.15), (0, 1.18)], 24), m)
    for k in range(4):
        a = k * pi / 2 + .785
        b.add(*tube([(.36 * math.cos(a), .36 * math.sin(a), .1), (.36 * math.cos(a), .36 * math.sin(a), .92)], .03, 6),
            m)
    b.add(*tube([(.2 * math.cos(a), 0, 1.15 + .3 * math.sin(a)) for a in np.linspace(0, pi, 12)], .02, 6), m)
    b.add(*lathe([(0, .14), (.24, .14), (.27, .5), (.22, .88), (0, .88)], 20), glow(color, power))
    o = obj(b.done(), loc, scale=s)
    if lit: lamp((loc[0], loc[1] - s * .8, loc[2] + s * .6), watt, color, s * .3)
    return o

def candle(b, r=.04, h=.09, x=0, y=0, z=0, wax='#f3e4cf', power=9):
    b.add(tf(lathe([(0, 0), (r, 0), (r, h * .97), (r * .92, h), (r * .6, h * .95), (0, h * .94)], 28)[0], (x, y, z)),
        lathe([(0, 0)] * 6, 28)[1], mat(wax, .5, emit=.22, ecolor='#ff9c50'))
    b.add(*tube([(x, y, z + h * .94), (x + .001, y, z + h * .94 + .012)], .0012, 5), mat('#201818'))
    p = [(0, 0), (.0052, .005), (.0072, .013), (.0055, .024), (.0022, .036), (0, .045)]
    b.add(tf(lathe(p, 14)[0], (x, y, z + h * .94 + .008)), lathe(p, 14)[1], glow('#ffd48a', power))

def flower(color='#f0a9b8', tip='#fbe3e0', heart='#ffcf7a', lit=0):
    """A lotus flower with a diameter of 1."""
    b, m = Build(), mat(color, .7, translucent=.35,
        shade=lambda n: n.mix(n.step(n.xyz(n.new('ShaderNodeTexCoord').outputs['Object'])[2], .05, .42), color, tip),
        emit=lit)
    for ring, (n, el, L, w) in enumerate(((9, 12, .5, .16), (8, 34, .5, .155), (7, 55, .46, .145), (5, 74, .38, .12))):
        for k in range(n):
            a = 2 * pi * (k + ring * .5) / n
            v = []
            for i in range(8):
                t = i / 7
                ww = w * math.sin(pi * min(1, t ** .75 * .93 + .06)) ** .8
                e = rad(el) + t * .5
                r, z = L * t * math.cos(rad(el) + t * .35), L * t * math.sin(e)
                for q in (-1, -.5, 0, .5, 1):
                    c = .05 * q * q
                    v.append((r * math.cos(a) - q * ww * math.sin(a) - c * math.cos(a),
                        r * math.sin(a) + q * ww * math.cos(a) - c * math.sin(a), z + c))
            b.add(v, [(i * 5 + j, i * 5 + j + 1, i * 5 + j + 6, i * 5 + j + 5) for i in range(7) for j in range(4)], m)
    v, f = ball(2)
    b.add(tf(v, (0, 0, .1), scale=(.09, .09, .08)), f, mat(heart, emit=.6 + lit * 4, ecolor=heart))
    return b.done()

def pad(color='#3f7a6c'):
    v = [(0, 0, 0)]
    n = 40
    for r, z in ((.5, .004), (.94, .01), (1, .035)):
        v += [(r * (1 + .03 * math.sin(5 * a)) * math.cos(a), r * (1 + .03 * math.sin(5 * a)) * math.sin(a), z)
            for a in (.12 + (2 * pi - .24) * k / n for k in range(n + 1))]
    f = [(0, 1 + k, 2 + k) for k in range(n)] + [
        (1 + j * (n + 1) + k, 1 + (j + 1) * (n + 1) + k, 2 + (j + 1) * (n + 1) + k, 2 + j * (n + 1) + k)
        for j in range(2) for k in range(n)]
    return mesh(v, f, mat(color, .45, vary=.4, spec=.5))

def cabin(loc, rot=0, s=1, wall='#5a4038', roof='#dfe6f2', win='#ffc26e', watt=300, snow=True):
    b, W, D, H, P = Build(), 4.4, 3.4, 2.3, 1.9
    w, r, g, d = mat(wall, bump=.3, bumpscale=3), mat(roof), glow(win, 3.2), mat('#3a2a28')
    b.add([(-W/2, -D/2, -1), (W/2, -D/2, -1), (W/2, D/2, -1), (-W/2, D/2, -1), (-W/2, -D/2, H), (W/2, -D/2, H),
        (W/2, D/2, H), (-W/2, D/2, H), (0, -D/2, H + P), (0, D/2, H + P)],
        [(0, 1, 5, 8, 4), (2, 3, 7, 9, 6), (1, 2, 6, 5), (3, 0, 4, 7)], w)
    for q in (-1, 1):  # the two slopes of the thick roof
        a, o = math.atan2(P, W / 2), .55
        n, t = V((q * math.sin(a), 0, math.cos(a))), .3 if snow else .14
        e, k = V((q * (W / 2 + o), 0, H - o * P / (W / 2))), V((0, 0, H + P))
        v = []
        for y in (-D / 2 - .5, D / 2 + .5):
            v += [e + V((0, y, 0)), k + V((0, y, 0)), k + V((0, y, 0)) + V((0, 0, t * 1.25)), e + V((0, y, 0)) + n * t]
        b.add(v, [(0, 1, 2, 3), (4, 7, 6, 5), (3, 2, 6, 7), (0, 4, 5, 1), (0, 3, 7, 4)], r)
    def pane(x, z, w_, h_):
        b.add(tf(box(w_ + .16, .08, h_ + .16)[0], (x, -D/2 - .02, z)), box(1, 1, 1)[1], d)
        b.add(tf(box(w_, .08, h_)[0], (x, -D/2 - .05, z)), box(1, 1, 1)[1], g)
        b.add(tf(box(.06, .1, h_)[0], (x, -D/2 - .07, z)), box(1, 1, 1)[1], d)
        b.add(tf(box(w_, .1, .06)[0], (x, -D/2 - .07, z)), box(1, 1, 1)[1], d)
    pane(-1.25, 1.25, .85, .95)
    pane(1.25, 1.25, .85, .95)
    pane(0, H + .65, .6, .6)
    b.add(tf(box(.85, .1, 1.8)[0], (0, -D/2 - .03, .9)), box(1, 1, 1)[1], d)
    b.add(tf(box(.3, .12, .35)[0], (0, -D/2 - .05, 1.35)), box(1, 1, 1)[1], g)
    for z in (W/2 + .02,): b.add(tf(box(.08, .9, .9)[0], (z, 0, 1.25)), box(1, 1, 1)[1], g)
    b.add(tf(box(.55, .55, 1.9)[0], (1.1, .5, H + 1.5)), box(1, 1, 1)[1], mat('#6a5a5a'))
    b.add(tf(box(.68, .68, .16)[0], (1.1, .5, H + 2.5)), box(1, 1, 1)[1], r)
    o = obj(b.done(False), loc, (0, 0, rot), s)
    c, q = math.cos(rot), math.sin(rot)
    lamp((loc[0] + s * (D/2 + 1.3) * q, loc[1] - s * (D/2 + 1.3) * c, loc[2] + s * 1.1), watt * s * s, win, .4)
    return o

def tent(loc, rot=0, s=1, color='#f2a65e', watt=50, light=1.1):
    n, b = 14, Build()
    v = []
    L, W, H = 1.5, 1.25, 1.35
    for i in range(n + 1):
        u = i / n
        y = -L + 2 * L * u
        k = 1 - .25 * (2 * u - 1) ** 2 - .12 * math.sin(u * pi) * .4
        for j in range(13):
            t = -1 + j / 6
            x = W * t * (1 - .06 * math.cos(t * pi * .5))
            z = H * k * (1 - abs(t) ** 1.12) - .0
            v.append((x, y, z))
    f = [(i * 13 + j, (i + 1) * 13 + j, (i + 1) * 13 + j + 1, i * 13 + j + 1) for i in range(n) for j in range(12)]
    sh = lambda nn: nn.mix(nn.step(nn.xyz(nn.new('ShaderNodeTexCoord').outputs['Object'])[2], 1.3, .1), '#c9603a',
        color)
    m = mat(color, .8, emit=light, shade=sh, ecolor=None)
    b.add(v, f, m)
    e = H * .75
    b.add([(-W, -L + .01, 0), (-.10, -L + .01, 0), (-.02, -L + .01, e * .97), (W, -L + .01, 0), (.42, -L + .01, 0),
        (.02, -L + .01, e * .97)], [(0, 1, 2), (3, 5, 4)], mat('#d98848', emit=light * .75, ecolor='#e88f4c'))
    b.add([(-.2, -L + .08, 0), (.6, -L + .08, 0), (0, -L + .08, e * .97)], [(0, 1, 2)], glow('#ffdc9a', 2.6))
    for q in (-1, 1):
        b.add(*tube([(0, q * L, e), (0, q * (L + 1.3), 0)], .008, 5), mat('#d8c8b8'))
        b.add(*tube([(0, q * L * 1.01, e + .06), (0, q * L * 1.01, 0)], .02, 6), mat('#4a3a3a'))
    o = obj(b.done(), loc, (0, 0, rot), s)
    lamp((loc[0] + s * 2 * math.sin(rot), loc[1] - s * 2.1 * math.cos(rot), loc[2] + .45), watt, '#ffb765', .2)
    return o

def balloon(loc, s=1, a='#e2725b', c='#f6dcb8', lit=.35, rot=0):
    b = Build()
    p = [(.14, 0), (.3, .16), (.62, .55), (.88, .98), (1, 1.42), (.96, 1.82), (.78, 2.2), (.46, 2.46), (.15, 2.56),
        (0, 2.57)]
    v, f = lathe(smoothp(p), 64)
    v = [(x * (1 + .018 * abs(math.sin(8 * math.atan2(y, x)))), y * (1 + .018 * abs(math.sin(8 * math.atan2(y, x)))), z)
        for x, y, z in v]
    def sh(n):
        x, y, z = n.xyz(n.new('ShaderNodeTexCoord').outputs['Object'])
        t = n.m('SINE', n.m('MULTIPLY', n.m('ARCTAN2', y, x), 8.0))
        band = n.m('MULTIPLY', n.step(z, 1.32, 1.34), n.step(z, 1.64, 1.62))
        return n.mix(band, n.mix(n.step(t, -.06, .06), a, c), '#3f5f86')
    m = mat(a, .6, shade=sh, emit=lit)
    b.add(v, f, m)
    k, w = mat('#7a4f36', bump=.4), mat('#3d2d2c')
    b.add(tf(lathe([(0, 0), (.12, 0), (.15, .2), (.155, .21), (.13, .2), (0, .06)], 16)[0], (0, 0, -.55)),
        lathe([(0, 0)] * 6, 16)[1], k)
    for i in range(6):
        t = i * pi / 3
        b.add(*tube([(.14 * math.cos(t), .14 * math.sin(t), -.35), (.15 * math.cos(t), .15 * math.sin(t), .02)], .005,
            4), w)
    q, g = ball(2)
    b.add(tf(q, (0, 0, -.12), scale=(.03, .03, .08)), g, glow('#ffd48a', 7))
    return obj(b.done(), loc, (0, 0, rot), s)

def smoothp(p, k=4):
    """Returns points on a Catmull-Rom spline through (r, z) points, as the profile for lathe()."""
    p = [np.array(q, float) for q in p]
    q = [2 * p[0] - p[1], *p, 2 * p[-1] - p[-2]]
    r = []
    for i in range(1, len(q) - 2):
        for j in range(k):
            t = j / k
            r.append(.5 * (2 * q[i] + (q[i+1] - q[i-1]) * t + (2 * q[i-1] - 5 * q[i] + 4 * q[i+1] - q[i+2]) * t * t
                + (3 * q[i] - q[i-1] - 3 * q[i+1] + q[i+2]) * t ** 3))
    return [(max(0, float(a)), float(z)) for a, z in r + [p[-1]]]

def bird(flap=.5, color='#2a2c44'):
    """A gliding bird with a wingspan of 2, flying towards +x."""
    b, m = Build(), mat(color)
    v, f = ball(2)
    b.add(tf(v, scale=(.34, .075, .07)), f, m)
    b.add([(-.3, 0, 0), (-.62, .1, .01), (-.62, -.1, .01)], [(0, 1, 2)], m)
    for q in (-1, 1):
        w = []
        for i in range(9):
            t = i / 8
            z = flap * math.sin(t * 1.9) * .55
            c = .17 * (1 - t ** 2.2) + .012
            x = .1 + .10 * math.sin(t * 3) - .32 * t * t
            w += [(x, q * t, z), (x - c * 1.6, q * t, z - .01)]
        b.add(w, [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(8)], m)
    return b.done()

def rocks(color='#4a4a60', n=4, top=None, lump=.45):
    return [mesh(*ball(4, lump, i + 3), mat(color, vary=.4, top=top, bump=.25, bumpscale=5)) for i in range(n)]

def palm(seed=0):
    G, b, m = random.Random(seed), Build(), mat('#4d6b58', translucent=.3)
    q = G.uniform(-.12, .12)
    b.add(*tube([(q * t * t, 0, t * .8) for t in np.linspace(0, 1, 8)], [.035 - .015 * t for t in np.linspace(0, 1, 8)],
        8), mat('#6b5148', bump=.5))
    for i in range(15):
        a, L, e = i * 2.4, G.uniform(.34, .46), G.uniform(.1, .8)
        v = []
        for t in np.linspace(0, 1, 8):
            r, z, w = L * t, .8 + L * (e * t - 1.15 * t * t), .055 * math.sin(pi * min(1, t * .9 + .1))
            v += [(q + r * math.cos(a) + k * w * math.sin(a), r * math.sin(a) - k * w * math.cos(a), z - abs(k) * .03)
                for k in (-1, 0, 1)]
        b.add(v, [(j * 3 + k, j * 3 + k + 1, j * 3 + k + 4, j * 3 + k + 3) for j in range(7) for k in range(2)], m)
    return b.done()

def jetty(y0, y1, x=0, w=1.9, z=.45, color='#6d5550'):
    b, G, n = Build(), random.Random(2), int((y1 - y0) / .24)
    ms = [mat(c, bump=.3, bumpscale=5) for c in (color, '#62504e', '#775f58')]
    for i in range(n):
        b.add(tf(box(w + G.uniform(-.05, .05), .215, .06)[0], (x + G.uniform(-.015, .015), y0 + i * .24, z)),
            box(1, 1, 1)[1], G.choice(ms))
    for y in np.arange(y0 + .3, y1 + .1, 2.4):
        for q in (-1, 1):
            b.add(tf(lathe([(.085, -2), (.085, .38), (0, .4)], 12)[0], (x + q * (w / 2 + .06), y, z)),
                lathe([(0, 0)] * 3, 12)[1], mat('#4b3d40'))
    return obj(b.done(False))

def shore(seed=3, amp=60, y=110, color='#3c4d5c', tree='#28424e', n=900, size=(5, 10), gap=None, top='#526a70'):
    """Hills and firs behind a lake. Returns a function for the height of the ground at x, y."""
    f = lambda x, q: -3 + np.clip((q - y + 16 * (vn(x / 38, 0, seed) - .5)) / 9, 0, 1) * 4 + np.clip((q - y) / 190, 0,
        1) * amp * (.35 + fbm(x / 70, q / 70, seed)) * (
        1 - (np.exp(-((x - gap) / 55) ** 2) * .75 if gap is not None else 0))
    land(f, y - 30, y + 420, mat(color, top=(top, .8, .97)), 170, .8, nx=300)
    if n:
        scatter(pines(tree, 5), n, lambda G: (G.uniform(-190, 190), y + 210 * G.random() ** 1.6), size, seed, f,
            keep=lambda a, b: f(a, b) > .4 and vn(a / 17, b / 17, 6) > .36)
    return f

def figure(loc, rot=0, who='maya', pose='lotus', wear=(('leggings', '#4a6a86'), ('tank', '#f2e2cf')), s=1):
    import athlete as Y
    obs, pts = Y.person(who, Y.P[pose], list(wear))
    M = Matrix.Translation(loc) @ Matrix.Rotation(rot, 4, 'Z') @ Matrix.Scale(s, 4)
    for o in obs: o.matrix_world = M @ o.matrix_world

# ---------- landscapes
@scene()
def sea_moon():
    d = sky('night', 0, 15, 1.5, mist=.0012, low=.006, depth=6, clouds=.75, glow=(.6, 7.0, .6), light=1.2)
    water(0, '#123a5c', .55, .5, rough=.10, stretch=3.4)
    disc(d, 1400, 8.5, '#fff3da', 1.5, crater=True)
    stars(900, 1500, .12)
    for i, (x, y, s) in enumerate([(-90, 210, 60), (95, 250, 75), (-30, 320, 60), (45, 330, 55)]):
        cloud((x, y, 4), s, i, '#6d8fb8', emit=.05)
    r = rocks('#2c3c56', top=('#48607f', .6, .95))
    for i, (x, y, s) in enumerate([(-5.5, 13, 1.6), (-7.5, 15, 2.4), (-4.1, 11.6, .6), (6.8, 17, 1.5), (8.6, 18, 2.6)]):
        obj(r[i % 4], (x, y, -.1 * s), (0, 0, i), (s, s, s * .8))
    camera((0, 0, 2.2), (0, 40, 7.4), 28)

@scene()
def lake_lotus():
    sky('rose', 8, 5, 2.4, mist=.003, low=.012, depth=6, clouds=.6, far=90)
    shore(5, 70, 70, gap=10, n=600)
    water(0, '#1c3450', .06, 1.2)
    G, p = random.Random(8), [pad('#4f9a80'), pad('#43877a')]
    fl = [flower(lit=.12), flower('#f4d3cf', '#fff3ea', lit=.12)]
    used = []
    for x, y, s in ((-.35, 2.75, .62), (.95, 3.9, .6), (-1.5, 4.9, .62), (.3, 6.3, .6), (2.3, 6.6, .6)):
        obj(fl[len(used) % 2], (x, y, -.035), (0, 0, x * 9), s * 1.2)
        used.append((x, y, s * .8))
        lamp((x, y, .34), 1.1, '#ffb774', .04)
    for i in range(900):
        x, y = G.uniform(-9, 9), 2.6 + 22 * G.random() ** 1.4
        s = G.uniform(.2, .45)
        if all(math.hypot(x - a, y - b) > s + c for a, b, c in used) and vn(x / 2.2, y / 3, 9) > .43:
            used.append((x, y, s))
            obj(G.choice(p), (x, y, .01), (0, 0, G.uniform(0, 6)), s)
        if len(used) > 130: break
    camera((0, 0, 1.05), (0, 6, .92), 32, 5.6, (0, 3, .2))

@scene()
def forest_mist():
    sky('teal', 3, 12, 3.2, mist=.014, low=.022, depth=5, clouds=.2, far=46, size=3, glow=(.8, 6.0, .3),
        near='#3a6f76', fill=1.4)
    path = lambda y: 1.4 * np.sin(y / 9) + .03 * y
    f = lambda x, y: .9 * fbm(x / 7, y / 7, 2) + np.clip(np.abs(x - path(y)) - 1.2, 0, 3) * .18 + y * .015
    land(f, -3, 130, mat('#33514c', bump=.4, top=('#4c6a54', .85, .99)), 16, .9)
    G, b = random.Random(5), []
    for k in range(5):
        t, q = Build(), random.Random(k)
        bark = mat('#3a3538', vary=.5, bump=.7, bumpscale=3)
        p = [(q.gauss(0, .03) * i, q.gauss(0, .03) * i, i * 2.2) for i in range(12)]
        t.add(*tube(p, [.42, .26, .23, .22, .2, .19, .18, .17, .15, .13, .1, .08], 12), bark)
        leaf = mat('#2f5c52', vary=.4)
        for i in range(26):
            a, z = q.uniform(0, 6.3), 11 + 13 * q.random()
            L = q.uniform(1.0, 2.2) * (1.25 - z / 30)
            t.add(*tube([(0, 0, z), (L * math.cos(a), L * math.sin(a), z + .3)], .04, 5), bark)
            v, g = ball(3, .6, i)
            t.add(tf(v, (L * math.cos(a), L * math.sin(a), z + .25), (0, 0, a), (L * .6, L * .5, L * .36)), g, leaf)
        b.append(t.done())
    scatter(b, 260, lambda q: (q.uniform(-45, 45), 5 + 90 * q.random()), (.8, 1.25), 3, f, .02, keep=lambda x,
        y: abs(x - path(y)) > 2.6 + y * .02)
    fern = [grass('#4d8268', seed=i, n=70, r=.28, h=(.3, .7), wind=0, width=.035) for i in range(3)]
    scatter(fern, 900, lambda q: (q.uniform(-13, 13), 2.2 + 30 * q.random()), (.6, 1.3), 6, f, .25, keep=lambda x,
        y: abs(x - path(y)) > 1.1)
    for i, x in enumerate((-4, -1.2, 1.6, 4.6)): beam((x + 5, 20 + i * 5, 21), 34, 7, -112 - i * 3, '#ffeec2', .6, 1)
    for i in range(5): puff((G.uniform(-6, 6), 14 + i * 9, 1.6), 26, 5, '#cfe0cc', .28, .8, i)
    camera((0, -1.2, 1.9), (.5, 20, 4.6), 28)

@scene()
def lighthouse():
    sky('violet', -16, 4, 2.0, mist=.0012, low=.006, depth=8, clouds=.7, key=(-70, 18), fill=.8)
    water(0, '#1d2c58', .5, .45, rough=.09)
    r = rocks('#4c4666', top=('#6f6488', .6, .95))
    G = random.Random(3)
    for i in range(40):
        a = G.uniform(0, 6.3)
        q = G.uniform(0, 1) ** .6
        s = 3.2 * (1.15 - q) + .7
        obj(r[i % 4], (1 + 11 * q * math.cos(a), 62 + 6 * q * math.sin(a), -.3 + 1.6 * (1 - q)),
            (G.random(), G.random(), a), (s * 1.2, s, s * .85))
    b, w, k = Build(), mat('#efe2da', .7), mat('#c75b54', .7)
    p = lambda z: 2.05 - z * .062
    for i in range(6):
        z = i * 2.7
        b.add(*lathe([(p(z), z), (p(z + 2.7), z + 2.7)], 40), (w, k)[i % 2])
    dk = mat('#2f2b45', .5)
    b.add(*lathe([(p(16), 16), (1.75, 16.3), (1.75, 16.5), (1.05, 16.5)], 40), dk)
    b.add(*lathe([(1.1, 18.2), (1.35, 18.3), (.9, 19.0), (.2, 19.5), (.06, 20.2), (0, 20.2)], 40), k)
    b.add(*lathe([(.82, 16.5), (.82, 18.2)], 30), glow('#ffe2a2', 5))
    for i in range(12):
        a = i * pi / 6
        b.add(*tube([(1.7 * math.cos(a), 1.7 * math.sin(a), 16.5), (1.7 * math.cos(a), 1.7 * math.sin(a), 17.3)], .035,
            5), dk)
        b.add(*tube([(1.0 * math.cos(a), 1.0 * math.sin(a), 16.5), (1.0 * math.cos(a), 1.0 * math.sin(a), 18.3)], .045,
            5), dk)
    b.add(*tube([(1.7 * math.cos(a), 1.7 * math.sin(a), 17.3) for a in np.linspace(0, 2 * pi, 40)], .04, 5), dk)
    for z in (3.5, 8, 12.5): b.add(tf(box(.55, .3, .95)[0], (0, -p(z) + .05, z)), box(1, 1, 1)[1], glow('#ffcf86', 3))
    obj(b.done(), (1, 62, 3.4))
    cabin((-5.2, 60, 2.6), -.25, .95, '#e6d8d4', '#b5575a', watt=160, snow=False)
    lamp((1, 58, 20.7), 1800, '#ffdca0', .5)
    beam((1, 61.9, 20.7), 95, 17, 176, '#ffe4b0', .75, 1.3)
    beam((1, 61.9, 20.7), 95, 17, 7, '#ffe4b0', .75, 1.3)
    stars(800, 1500, .15)
    camera((0, 0, 3.2), (0, 62, 11.5), 40)

@scene()
def balloons():
    sky('amber', 10, 6, 2.8, mist=.0016, low=.009, depth=14, clouds=.6, key=(65, 20), fill=.9)
    h = lambda x, y: 46 * fbm(x / 75, y / 75, 6, 4) ** 1.5 + np.clip((y - 260) / 250, 0, 1) * 90 * fbm(x / 110, y / 110,
        8, ridge=True)
    land(h, -10, 780, mat('#3f5663', top=('#5c7a70', .86, .99)), 70, .8, nx=300, ny=320)
    ts = [leafy('#4a6a62', i) for i in range(3)] + pines('#33535a', 3)
    scatter(ts, 2600, lambda G: (G.uniform(-230, 230), 25 + 330 * G.random()), (3, 7.5), 4, h, keep=lambda x,
        y: vn(x / 22, y / 22, 5) > .55)
    for x, y, z, s, a, c in ((-6, 72, 33, 8.6, '#dc6a5a', '#f7dfbd'), (27, 125, 50, 8.6, '#3f8796', '#f3e3c4'),
            (-44, 190, 55, 9, '#e9a457', '#f6ecd8'), (50, 240, 36, 9, '#8a6aa8', '#f3d9c6'),
            (2, 300, 74, 9, '#d9736a', '#f6ecd8')):
        balloon((x, y, z), s, a, c)
    camera((0, -4, 34), (0, 90, 36), 30)

@scene()
def dunes():
    sky('dusk', -20, 6, 4.2, mist=.0018, low=.004, depth=10, clouds=.45, key=(-80, 11), fill=.5, near='#7a5a86',
        far=300)
    def f(x, y):
        w = x * .55 + y * .35 + 15 * vn(x / 40, y / 40, 3)
        t = (w / 21) % 1
        s = np.where(t < .72, (t / .72) ** 1.5, ((1 - t) / .28) ** 1.15)
        return 7.5 * s * (.35 + vn(x / 70, y / 70, 5)) * np.clip((y + 20) / 60, .3, 1) + 8 * fbm(x / 90, y / 90,
            7) + .035 * np.sin(w * 7 + 3 * vn(x / 3, y / 3, 2))
    land(f, -6, 620, mat('#d8a283', .95, sheen=.3), 50, .8, nx=420, ny=460, power=1.9)
    disc(V((math.sin(rad(12)) * .93, math.cos(rad(12)) * .93, .36)), 1400, 3.6, '#ffeccb', 1.4, crater=True)
    stars(350, 1500, .3)
    tent((3, 34, float(f(3, 34)) - .1), -.3, 1.5, watt=120)
    scatter([palm(i) for i in range(3)], 7, lambda G: (3 + G.uniform(-7, 9), 37 + G.uniform(-1, 5)), (4.5, 6.5), 3, f,
        .08)
    camera((0, -2, 16.5), (0, 60, 14.5), 34)

@scene()
def waterfall():
    sky('mint', 6, 18, 3.0, mist=.0022, low=.007, depth=6, clouds=.4, far=110, fill=1.6, key=(-150, 40),
        near='#3c7a80')
    def f(x, y):
        e = 40 + 5 * np.sin(x / 9) + 5 * vn(x / 8, 1, 3)
        cl = np.clip((y - e) / 3.2, 0, 1)
        side = np.clip((np.abs(x) - 9 - 3 * vn(y / 6, 2, 4)) / 7, 0, 1)
        return -1.6 + cl * (23 - 4 * np.exp(-(x / 4.2) ** 2) + 5 * fbm(x / 9, y / 9, 5)) + side * (2.4 + 3
            * fbm(x / 7, y / 7, 6)) * np.clip((y + 4) / 10, 0, 1) + .9 * fbm(x / 2.3, y / 2.3,
            8) * (side + cl > .1) + np.clip((y - 75) / 120, 0, 1) * 50 * fbm(x / 50, y / 50, 9)
    land(f, -4, 330, mat('#5a6f74', bump=.3, bumpscale=1, top=('#5f9478', .62, .88)), 17, .75, nx=420, ny=520,
        power=1.35)
    water(0, '#174049', .3, 1.4)
    def fall(n):
        x, y, z = n.xyz(n.new('ShaderNodeTexCoord').outputs['Object'])
        q = n.noise(n.vec(n.m('MULTIPLY', x, 2.6), 0.0, n.m('MULTIPLY', z, .16)), 1.6, 5, .6)
        return n.m('MULTIPLY', n.step(q, .34, .6), n.step(n.m('ABSOLUTE', x), 3.1, 1.9))
    for i in range(2):
        v = [(x, -.9 * math.sin(t * 1.57) * (1 + i * .3) - i * .2, 19.2 * (1 - t) - .2) for t in np.linspace(0, 1, 18)
            for x in np.linspace(-3.2, 3.2, 9)]
        obj(mesh(v,
            [(j * 9 + k, j * 9 + k + 1, (j + 1) * 9 + k + 1, (j + 1) * 9 + k) for j in range(17) for k in range(8)],
            veil('#d9f0ec', .85, .95, fall)), (i * .7 - .2, 42.2, .4))
    for i, (x, z, w, h,
            a) in enumerate(((0, 1.5, 16, 7, .7), (-3, 2.6, 20, 9, .4), (4, 2, 18, 7, .4), (0, 5, 12, 12, .3))):
        puff((x, 38 - i * 1.2, z), w, h, '#d6ece6', a, .85, i)
    scatter(pines('#2c5452', 5), 520, lambda G: (G.uniform(-70, 70), 6 + 110 * G.random()), (4, 9), 6, f, keep=lambda x,
        y: f(x, y) > 1.2 and abs(x) > 6.5 and abs(f(x, y + .8) - f(x, y - .8)) < 2.4 and (y > 12 or abs(x) > 10))
    r = rocks('#5b7076', top=('#6a9a80', .55, .85), lump=.34)
    G = random.Random(4)
    for i in range(150):
        x, z = G.choice((-1, 1)) * G.uniform(3.6, 24), G.uniform(-1, 22)
        e = 40 + 5 * math.sin(x / 9) + 5 * float(vn(x / 8, 1, 3))
        s = G.uniform(1.7, 3.6)
        obj(r[i % 4], (x, e + 1.1 + z * .10, z), (G.gauss(0, .2), G.gauss(0, .2), G.uniform(0, 6)),
            (s, s * .9, s * 1.7))
    for i in range(38):
        y = 9 + 28 * G.random()
        x = G.choice((-1, 1)) * G.uniform(3.5, 10)
        s = G.uniform(.35, 1.3)
        obj(r[i % 4], (x, y, 0), (0, 0, i), (s, s, s * .7))
    camera((0, -2, 3.6), (0, 40, 11), 30)

@scene()
def snow_cabin():
    sky('blue', 12, 10, 1.4, mist=.0026, low=.006, depth=8, clouds=.35, light=1, key=(-60, 25), fill=.5,
        glow=(.4, 6.0, .4))
    f = lambda x, y: 1.8 * fbm(x / 13, y / 13, 4) + np.clip((y - 24) / 200, 0, 1) * 120 * fbm(x / 80, y / 80, 6,
        ridge=True) + np.clip(np.abs(x) - 12, 0, 99) * .06
    sn = mat('#cfdcf0', .8, sheen=.4)
    land(f, -5, 460, sn, 28, .9, nx=300, ny=320)
    ts = pines('#2f5362', 5, snow=('#dbe7f6', .25, .75))
    scatter(ts, 900, lambda G: (G.uniform(-120, 120), 8 + 150 * G.random()), (4.5, 9.5), 8, f, keep=lambda x,
        y: abs(x) > 6 + max(0, 17 - y) * .4 or y > 30)
    cabin((-.4, 19, float(f(-.4, 19)) + .35), .18, 1.15, watt=420)
    v, q = ball(1)
    G = random.Random(2)
    for i in range(4):
        puff((1.5 + i * .5, 19.8, 7.3 + i * 1.35), 1.3 + i * .8, 2 + i * .4, '#b9c9e4', .42 - i * .07, .7, i)
    b, m = Build(), glow('#dfeaff', .9)
    for i in range(420):
        y = 1.5 + 22 * G.random()
        b.add(tf(v, (G.uniform(-.7, .7) * y, y, G.uniform(-.4, 1) * y * .7 + 2), scale=.005 + .0014 * y), q, m)
    obj(b.done())
    stars(500, 1500, .25)
    camera((0, 0, 2.5), (0, 19, 4.3), 32)

@scene()
def night_train():
    d = sky('night', 20, 20, 1.8, mist=.0022, low=.012, depth=8, clouds=.5, light=1.15, key=(-50, 30), fill=.7,
        glow=(.5, 6.0, .5))
    disc(d, 1400, 5, '#fff3da', 1.5, crater=True)
    stars(900, 1500, .14)
    shore(7, 95, 105, '#2f4763', '#22405a', 900, top='#49678a')
    water(0, '#0f2d4c', .12, .6)
    st, b = mat('#57627e', bump=.25, bumpscale=.6), Build()
    Z, T, R = 13, 1.6, 5.2
    xs = np.linspace(-90, 90, 721)
    bot = []
    for x in xs:
        u = abs((x % 13) - 6.5)
        bot.append(-3 if u > R else Z - 1.4 - R + math.sqrt(max(0, R * R - u * u)))
    v = [p for x, z in zip(xs, bot) for p in ((x, -T, z), (x, -T, Z), (x, T, Z), (x, T, z))]
    b.add(v, [tuple(4 * i + a for a in q) for i in range(720)
        for q in ((0, 4, 5, 1), (1, 5, 6, 2), (3, 2, 6, 7), (0, 3, 7, 4))], st)
    b.add(tf(box(180, 3.7, .5)[0], (0, 0, Z + .1)), box(1, 1, 1)[1], mat('#6b7692'))
    obj(b.done(False), (0, 62, 0), (0, 0, -.06))
    t, body, w, dk = Build(), mat('#8c3f4c', .45), glow('#ffcf86', 3.4), mat('#28283e', .5)
    for c in range(6):
        x0 = -46 + c * 12.4
        t.add(tf(box(11.8, 2.5, 2.5)[0], (x0, 0, 1.9)), box(1, 1, 1)[1], body)
        t.add(tf(lathe([(1.3, -5.9), (1.3, 5.9)], 20)[0], (x0, 0, 3.0), (0, pi / 2, 0), (.35, 1, 1)),
            lathe([(0, 0)] * 2, 20)[1], dk)
        t.add(tf(box(11.8, 2.54, .18)[0], (x0, 0, 1.25)), box(1, 1, 1)[1], mat('#e3c9a0'))
        for k in range(8): t.add(tf(box(.95, 2.6, .95)[0], (x0 - 4.9 + k * 1.4, 0, 2.25)), box(1, 1, 1)[1], w)
    obj(t.done(False), (6, 62, Z + .4), (0, 0, -.06))
    lamp((35.5, 58.5, Z + 2.5), 2500, '#ffdca0', .4)
    beam((34.5, 60, Z + 2.2), 34, 7, -3, '#ffe2ac', .7, 1.1)
    for i in range(7): lamp((-40 + i * 12, 57, Z + 2), 260, '#ffc680', .6)
    for i in range(4): puff((-40 + i * 27, 48 + i, 2.2), 46, 6, '#a9c6e6', .28, .55, i)
    camera((0, 0, 7), (0, 62, 16.2), 37)

@scene()
def cloud_sea():
    sky('rose', -6, 5, 2.8, mist=.0010, low=.05, depth=6.5, base=7, clouds=.6, fill=1, far=330, key=(50, 20),
        near='#4b3f7c')
    f = lambda x, y: -16 + 118 * fbm(x / 95, y / 95, 12, 6, .47, True) ** 2.4 * np.clip((y - 20) / 90, .1, 1)
    land(f, 5, 900, mat('#4a4d74', top=('#7d7ba0', .7, .95)), 70, .8, nx=420, ny=420)
    camera((0, -4, 19), (0, 120, 19.5), 30)

@scene()
def tent_rain():
    sky('teal', -10, 9, 1.2, mist=.007, low=.014, depth=6, clouds=.8, key=(-60, 40), fill=.9, light=.75, far=90,
        near='#2c5566')
    f = lambda x, y: .5 * fbm(x / 4, y / 4, 3) + np.clip((y - 16) / 200, 0, 1) * 60 * fbm(x / 70, y / 70,
        5) + np.clip(np.abs(x) - 7, 0, 40) * .07
    land(f, -4, 300, mat('#3b5a5a', bump=.3, top=('#4a6f68', .9, .99)), 20, .9)
    ts = pines('#2c5055', 5)
    scatter(ts, 700, lambda G: (G.uniform(-80, 80), 9 + 120 * G.random()), (5.5, 11), 7, f, keep=lambda x,
        y: abs(x) > 4.2 + (y - 9) * .06)
    scatter([grass('#4d7d70', seed=i, n=160, h=(.12, .4), r=.55, wind=.15) for i in range(3)], 560,
        lambda G: (G.uniform(-7, 7), 2.4 + 13 * G.random()), (.7, 1.2), 2, f, keep=lambda x,
        y: math.hypot(x, y - 8) > 1.9 and abs(x) > .9 - y * .05)
    tent((0, 8.2, float(f(0, 8))), -.45, 1.22, watt=150)
    rain(1700, alpha=.34)
    lantern((-1.75, 6.7, float(f(-1.75, 6.7))), .3, 25)
    camera((0, 0, 1.7), (0, 8, 2.1), 32)

@scene()
def tent_lake():
    sky('violet', 14, 6, 1.8, mist=.0022, low=.01, depth=7, clouds=.6, key=(-60, 30), fill=.8, light=1.1)
    shore(9, 80, 95, '#39375f', '#2c3a5e', gap=24, n=800, top='#5b5684')
    water(0, '#1a2450', .12, .7)
    f = lambda x, y: 1.1 - np.clip((y - 9.5 - .25 * x + vn(x / 2, 1, 2)) / 5, 0, 1.4) * 1.6 + .25 * fbm(x / 2, y / 2, 4)
    land(f, -3, 20, mat('#43506e', bump=.3), 16, .6, power=1)
    scatter([grass('#53708a', seed=i, n=150, h=(.12, .42), r=.5) for i in range(3)], 620,
        lambda G: (G.uniform(-8, 8), 2.2 + 8 * G.random()), (.7, 1.2), 2, f, keep=lambda x,
        y: math.hypot(x - .5, y - 8) > 1.9 and f(x, y) > .4)
    tent((.5, 8, float(f(.5, 8)) - .04), .5, 1.15, '#f0b070', watt=130)
    lantern((-1.4, 7.0, float(f(-1.4, 7.0))), .28, 25)
    p = pines('#27375a', 3)
    obj(p[0], (-5.2, 10, .8), scale=7.5)
    obj(p[1], (-7.6, 11.5, .8), scale=9.5)
    obj(p[2], (6.6, 10.5, .5), scale=8.5)
    stars(1000, 1500, .14)
    camera((0, 0, 2.4), (0, 8, 2.9), 30)

def planet(d, dist, size, light, bands=(('#e8c9a0', '#b5705a'), '#f6e8d2'), tilt=.35, spot=True, dark=.03, seed=1,
        ring=None, stripes=5.2):
    def col(n):
        o = n.new('ShaderNodeTexCoord').outputs['Object']
        x, y, z = n.xyz(o)
        w = n.noise(n.v('MULTIPLY', o, (2.2, 2.2, 9)), 1.6, 6, .6, 1.2)
        q = n.m('ADD', z, n.m('MULTIPLY', n.m('SUBTRACT', w, .5), .16))
        k = n.noise(n.vec(0.0, seed, q), stripes, 4, .6)
        c = n.mix(n.step(k, .36, .62), bands[0][1], bands[0][0])
        c = n.mix(n.step(n.noise(n.vec(1.0, seed, q), stripes * 1.9, 3), .5, .68), c, bands[1])
        if spot:
            e = n.v('LENGTH', n.v('MULTIPLY', n.v('SUBTRACT', o, (.28, -.86, -.36)), (3.2, 1, 6.2)))
            c = n.mix(n.step(e, 1.0, .55), c, '#c2573f')
        return c
    m = bpy.data.materials.new('planet')
    m.use_nodes = True
    m.node_tree.nodes.clear()
    n = N(m.node_tree)
    l = n.v('DOT_PRODUCT', n.new('ShaderNodeNewGeometry').outputs['Normal'], tuple(V(light).normalized()))
    l = n.step(l, -.12, .9)
    e, t, x = n.new('ShaderNodeEmission'), n.new('ShaderNodeBsdfTransparent'), n.new('ShaderNodeMixShader')
    n.put(e.inputs[0], col(n))
    n.put(e.inputs[1], n.m('ADD', .12, n.m('MULTIPLY', l, .95)))
    n.put(x.inputs[0], n.m('ADD', dark, n.m('MULTIPLY', l, 1 - dark)))
    n.put(x.inputs[1], t.outputs[0])
    n.put(x.inputs[2], e.outputs[0])
    n.put(n.new('ShaderNodeOutputMaterial').inputs[0], x.outputs[0])
    v, f = ball(6)
    p = V(d).normalized() * dist
    s = dist * math.tan(rad(size / 2))
    o = obj(mesh(v, f, m), p, (.12, tilt, 0), s)
    o.visible_shadow = False
    if ring:
        def sh(n):
            r = n.v('LENGTH', n.new('ShaderNodeTexCoord').outputs['Object'])
            return n.m('MULTIPLY', n.step(n.noise(n.vec(r, 0.0, 0.0), 16, 3), .33, .6),
                n.m('MULTIPLY', n.step(r, 1.28, 1.36), n.step(r, 2.25, 2.1)))
        v = [(r * math.cos(a), r * math.sin(a), 0) for r in (1.25, 2.3) for a in np.linspace(0, 2 * pi, 129)]
        obj(mesh(v, [(i, i + 1, i + 130, i + 129) for i in range(128)], veil(ring, .8, .8, sh)), p, (.42, tilt, 0), s)
    return o

@scene()
def jupiter():
    sky('violet', 0, 8, 1.6, mist=.0016, low=.009, depth=8, clouds=.45, key=(-60, 30), fill=.8, light=1.05,
        glow=(.55, 4.0, 0))
    stars(1100, 1600, .1)
    planet((.03, 1, .40), 1500, 31, (-.75, -.55, .5))
    planet((-.36, 1, .63), 1300, 2.6, (-.75, -.55, .5), (('#d9d3e8', '#a79ec4'), '#efeaf6'), spot=False)
    shore(11, 95, 110, '#3a3460', '#2b3158', gap=0, n=900, top='#5a5088')
    water(0, '#191f4a', .10, .6)
    r = rocks('#3a3a5e', top=('#575684', .6, .95))
    for i, (x, y, s) in enumerate([(-4.4, 10, 1.2), (-6.3, 12, 2), (5.2, 11, 1.3), (7.2, 13, 2.1), (3.7, 9.4, .5)]):
        obj(r[i % 4], (x, y, 0), (0, 0, i), (s, s, s * .7))
    camera((0, 0, 2.0), (0, 40, 11), 28)

@scene()
def planets():
    sky('space', -60, 30, 0, mist=0, low=0, clouds=0, glow=(.5, 2.0, 0), light=1)
    L = (-.8, -.45, .45)
    stars(3400, 1500, -.75, seed=9)
    planet((.07, 1, .03), 800, 27, L)
    planet((-.33, 1, .27), 900, 7.5, L, (('#e9d3ae', '#c79a7c'), '#f8ead2'), .5, False, ring='#f0d8b4')
    planet((.31, 1, .33), 700, 3, L, (('#9fc7d8', '#5f93b4'), '#d3ecf2'), 0, False)
    planet((-.23, 1, -.17), 500, 2.4, L, (('#d9c6cf', '#a48aa0'), '#efe2e6'), 0, False, seed=4)
    camera((0, 0, 0), (0, 10, .25), 38)

AUTUMN = ('#b8553a', '#e08a47', '#f0b45c', '#8f3f3a')

@scene()
def autumn_tree():
    sky('amber', 16, 7, 3.2, mist=.003, low=.01, depth=7, clouds=.6, key=(-65, 26), fill=.8, near='#7c6580',
        far=170)
    f = lambda x, y: 2.2 * np.exp(-((x + .4) / 9) ** 2 - ((y - 15) / 8) ** 2) + .4 * fbm(x / 5, y / 5,
        3) + np.clip((y - 40) / 220, 0, 1) * 70 * fbm(x / 75, y / 75, 5)
    land(f, -5, 460, mat('#6a5a52', top=('#7c6a55', .9, .99)), 24, .9)
    scatter([leafy(c, i) for i, c in enumerate(('#9a5a48', '#b0784c', '#7a5058'))], 500,
        lambda G: (G.uniform(-150, 150), 48 + 160 * G.random()), (5, 9), 3, f)
    obj(crown(AUTUMN, 4, 21000, 30, .50, .34, .52, .02, bare=.27, fat=.042), (-.2, 15, float(f(-.2, 15)) - .1),
        scale=9.2)
    g = [grass('#a07a52', seed=i, n=170, h=(.1, .34), r=.6, wind=.35) for i in range(3)]
    scatter(g, 900, lambda G: (G.uniform(-11, 11), 3 + 20 * G.random()), (.7, 1.2), 2, f)
    flying(AUTUMN, 150, (-3, 7.5), (6, 15), (2.4, 8.5), (.09, .17))
    G, b, lf = random.Random(3), Build(), leaf()
    for i in range(1500):
        x, y = G.gauss(0, 3.6), G.gauss(13, 3.4)
        b.add(tf(lf[0], (x, y, float(f(x, y)) + .10), (G.gauss(0, .3), G.gauss(0, .3), G.uniform(0, 6)), .13), lf[1],
            mat(G.choice(AUTUMN), translucent=.4))
    obj(b.done())
    camera((0, 0, 2.4), (0, 15, 5.6), 32)

MAPLE = [(0, 0), (.05, .02), (.30, -.06), (.24, .10), (.52, .22), (.38, .30), (.46, .50), (.22, .44), (.17, .56),
    (.13, .78), (0, 1)]

@scene()
def maple_branch():
    sky('teal', 10, 9, 3, mist=.004, low=.012, depth=7, clouds=.4, key=(30, 32), fill=1.1)
    shore(5, 70, 60, n=500, gap=8)
    water(0, '#1d4450', .08, .8)
    b, G, lf = Build(), random.Random(11), leaf(MAPLE, .12)
    bark = mat('#3c2c30', bump=.4, bumpscale=30)
    ms = [mat(c, .6, translucent=.5) for c in ('#c9482f', '#e27a3a', '#efa54c', '#b53a35', '#e8924a')]
    def twig(p, a, L, r, k):
        pts = [p]
        for i in range(7):
            a += G.gauss(-.03, .12)
            q = pts[-1]
            pts.append((q[0] + math.cos(a) * L / 7, q[1] + G.gauss(0, .012), q[2] + math.sin(a) * L / 7))
        b.add(*tube(pts, [r * (1 - .75 * i / 7) for i in range(8)], 7), bark)
        for i in range(1, 8):
            if k:
                twig(pts[i], a + G.choice((-1, 1)) * G.uniform(.4, .9), L * G.uniform(.28, .42), r * .45,
                    k - 1) if G.random() < .8 else None
            else:
                for _ in range(1):
                    x, y, z = pts[i]
                    s = G.uniform(.10, .165)
                    b.add(tf(lf[0], (x, y + G.uniform(-.05, .05), z),
                        (pi / 2 + G.gauss(0, .35), pi + G.gauss(0, .7), G.gauss(0, .3)), s), [q for q in lf[1]],
                        G.choice(ms)) if G.random() < .62 else None
    twig((-.95, 1.6, 2.28), -.12, 1.55, .022, 2)
    twig((-.9, 1.75, 2.52), -.3, 1.0, .016, 1)
    obj(b.done())
    b = Build()
    for i in range(16):
        b.add(tf(lf[0], (G.uniform(-.6, .8), G.uniform(1.5, 3.4), G.uniform(1.2, 1.95)),
            (G.uniform(0, 6), G.uniform(0, 6), G.uniform(0, 6)), G.uniform(.05, .085)), lf[1], G.choice(ms))
    obj(b.done())
    area((-1.5, -.5, 3), (0, 1.6, 2), 18, 1.2, '#ffd9b0')
    camera((0, 0, 1.9), (0, 1.6, 1.90), 38, 2.4, (0, 1.62, 2))

@scene()
def sheep_fence():
    sky('violet', 0, 16, 2.0, mist=.002, low=.006, depth=7, clouds=.6, key=(-80, 35), fill=1.2, light=1.15,
        glow=(.6, 6.0, .5))
    f = lambda x, y: 1.6 * np.exp(-((x) / 14) ** 2 - ((y - 13) / 9) ** 2) + .4 * fbm(x / 6, y / 6,
        3) + np.clip((y - 50) / 200, 0, 1) * 60 * fbm(x / 60, y / 60, 4)
    land(f, -8, 420, mat('#4d6a78', top=('#5f8088', .8, .98)), 30, .9)
    scatter([grass('#6c9490', seed=i, n=200, h=(.08, .26), wind=.2, r=.7) for i in range(3)], 1300,
        lambda G: (G.uniform(-13, 13), 3 + 22 * G.random()), (.8, 1.3), 2, f)
    scatter(pines('#2e3466'), 300, lambda G: (G.uniform(-130, 130), G.uniform(55, 170)), (5, 10), 5, f)
    disc((0, 1, .245), 1200, 13, '#fff0d4', 1.25, crater=True)
    stars(1000, 1400, .12)
    b, w = Build(), mat('#d9c4bc', bump=.3)
    z = lambda x: float(f(x, 13))
    for x in np.arange(-9, 9.1, 1.5): b.add(tf(box(.16, .14, 1.35)[0], (x, 13, z(x) + .5)), box(1, 1, 1)[1], w)
    for h in (.45, .9):
        for x in np.arange(-9, 9, 1.5):
            b.add(*tube([(x, 12.93, z(x) + h), (x + 1.5, 12.93, z(x + 1.5) + h)], .055, 6), w)
    obj(b.done(False))
    s = [sheep(i) for i in range(3)]
    obj(s[0], (.0, 12.6, z(0) + 1.45), (0, -.28, .12), 1.7)
    obj(s[1], (-3.9, 11.4, float(f(-3.9, 11.4))), (0, 0, .2), 1.6)
    obj(s[2], (4.3, 12.0, float(f(4.3, 12.0))), (0, .0, -.15), 1.6)
    obj(s[1], (-6.2, 10.9, float(f(-6.2, 10.9))), (0, 0, .1), 1.6)
    camera((0, 0, 2.8), (0, 13, 4.3), 42)

def umbrella(color):
    b, m, n = Build(), mat(color, .5, translucent=.2), 8
    v = [(0, 0, .62)]
    for j in range(1, 8):
        t = j / 7
        for k in range(n * 6):
            a = 2 * pi * k / (n * 6)
            u = abs((k % 6) / 3 - 1)
            q = t * (1 - .10 * t * t * (1 - u * u))
            v.append((q * math.cos(a), q * math.sin(a), .62 - .5 * t ** 2.1 + .045 * t * t * (1 - u * u)))
    f = [(0, 1 + k, 1 + (k + 1) % 48) for k in range(48)] + [
        (1 + j * 48 + k, 1 + (j + 1) * 48 + k, 1 + (j + 1) * 48 + (k + 1) % 48, 1 + j * 48 + (k + 1) % 48)
        for j in range(6) for k in range(48)]
    b.add(v, f, m)
    b.add(*tube([(0, 0, -.7), (0, 0, .74)], .014, 6), mat('#2d2630'))
    return b

@scene()
def umbrellas():
    sky('night', 0, 20, .8, mist=.006, low=.006, depth=6, clouds=.5, key=(-40, 60), fill=1, light=1, near='#23406a',
        far=60)
    G = random.Random(5)
    m = mat('#27395c', .16, spec=.7, bump=.25, bumpscale=.9)
    obj(mesh([(-60, -20, 0), (60, -20, 0), (60, 120, 0), (-60, 120, 0)], [(0, 1, 2, 3)], m))
    cs = ('#e2725b', '#f0b45c', '#3f8fa0', '#f2dcc2', '#8a6aa8', '#d98a94', '#5f86b8', '#c9574f')
    us = []
    coat = [mat(c) for c in ('#2a3350', '#3a2f48', '#27424e', '#4a3540')]
    for c in cs:
        b = umbrella(c)
        q = coat[len(us) % 4]
        b.add(tf(lathe([(.0, -1.26), (.25, -1.28), (.25, -.85), (.2, -.5), (.09, -.4)], 16)[0], (.1, 0, 0)),
            lathe([(0, 0)] * 5, 16)[1], q)
        v, f = ball(2)
        b.add(tf(v, (.1, 0, -.2), scale=.13), f, mat('#3d2c30'))
        us.append(b.done())
    pts = []
    for _ in range(5000):
        x, y = G.uniform(-13, 13), G.uniform(1, 34)
        if all(math.hypot(x - a, y - b) > 1.75 for a, b in pts) and abs(x) < 3.5 + y * .42:
            pts.append((x, y))
            obj(G.choice(us), (x, y, 1.85 + G.uniform(-.08, .12)), (G.gauss(0, .08), G.gauss(0, .08), G.uniform(0, 6)),
                G.uniform(.85, 1))
    for x, y in ((-5.4, 9), (5.6, 13), (-7, 20), (7.5, 25), (-9, 31)):
        b, k = Build(), mat('#1f2640', .5)
        b.add(*tube([(x, y, 0), (x, y, 4.3)], .06, 8), k)
        v, f = ball(3)
        b.add(tf(v, (x, y, 4.55), scale=.27), f, glow('#ffcf8c', 5))
        obj(b.done())
        lamp((x, y, 4.5), 900, '#ffbe78', .3)
    rain(1500, 9, (2, 24), (0, 9), alpha=.25)
    camera((0, -4.5, 8.6), (0, 11, .8), 32)

@scene()
def sky_lanterns():
    sky('violet', 0, 3, 1, mist=.0022, low=.010, depth=7, clouds=.5, key=(-30, 30), fill=.8, light=.95)
    shore(4, 70, 120, '#37335e', '#2a2f55', gap=0, n=700, top='#544e80')
    water(0, '#1a1f48', .14, .6)
    stars(700, 1500, .3)
    G = random.Random(12)
    sh = lambda n: n.mix(n.step(n.xyz(n.new('ShaderNodeTexCoord').outputs['Object'])[2], .0, 1.5), '#ffd590', '#e8743f')
    m = mat('#ffb765', emit=1.9, shade=sh, fog=.5)
    la = mesh(*lathe(smoothp([(.36, 0), (.42, .3), (.52, .85), (.46, 1.22), (.2, 1.4), (0, 1.42)]), 24), m)
    for i in range(170):
        y = 13 + 85 * G.random() ** 1.3
        obj(la, (G.gauss(0, .22) * y, y, 2.6 + G.random() ** 1.2 * y * .62), (G.gauss(0, .08), G.gauss(0, .08), 0), .72)
    f = lambda x, y: .7 - .16 * (y - 8.5) + .05 * np.abs(x) + .12 * fbm(x, y, 2)
    land(f, -2, 15, mat('#2e2d50'), 14, .6, power=1, nx=100, ny=80)
    cs = [mat(c, translucent=0) for c in ('#33304f', '#3d2f4c', '#2a3552', '#45344a', '#4b3f5e')]
    ps = []
    for i, c in enumerate(cs):
        b = Build()
        b.add(*lathe(
            smoothp([(0, .62), (.19, .62), (.18, .8), (.17, 1.0), (.185, 1.22), (.16, 1.34), (.06, 1.42), (.055, 1.5)]),
            18), c)
        v, q = ball(3)
        b.add(tf(v, (0, 0, 1.6), scale=(.1, .115, .13)), q, mat('#2c2230'))
        b.add(tf(v, (0, -.02, 1.64), scale=(.112, .12, .12)), q,
            mat(('#1f1a28', '#3a2622', '#241c24', '#4a3428', '#1f1a28')[i]))
        for k in (-1, 1):
            b.add(*tube([(k * .08, 0, .7), (k * (.085 + i % 3 * .02), 0, .02)], [.085, .055], 10), mat('#2a2840'))
        for k in (-1, 1):
            b.add(*tube([(k * .17, 0, 1.3), (k * .25, .03, 1.0), (k * .2, .1, .78)] if i % 2
                else [(k * .16, 0, 1.3), (k * .25, .12, 1.45), (k * .13, .2, 1.72)], [.055, .045, .035], 8), c)
        ps.append(b.done())
    pts = []
    for _ in range(900):
        x, y = G.gauss(0, 4), G.uniform(7.2, 11.5)
        if all(math.hypot(x - a, (y - b)) > .58 for a, b in pts):
            pts.append((x, y))
            obj(G.choice(ps), (x, y, float(f(x, y)) - .02), (0, 0, G.gauss(0, .5)), G.choice((1, 1.02, .95, .9, .62)))
        if len(pts) > 44: break
    for x, y, z in ((-2, 9, 4), (2.5, 10, 5), (0, 14, 4)): lamp((x, y, z), 130, '#ffb060', .5)
    camera((0, 0, 2.5), (0, 12, 4.6), 28)

@scene()
def wind_tree():
    sky('teal', -12, 8, 3, mist=.0025, low=.008, depth=8, clouds=.9, key=(60, 28), fill=.9, near='#3d7486', far=200,
        cloudscale=.7)
    f = lambda x, y: 2.6 * np.exp(-((x - 1) / 12) ** 2 - ((y - 16) / 8) ** 2) + .3 * fbm(x / 5, y / 5,
        3) + np.clip((y - 40) / 240, 0, 1) * 60 * fbm(x / 85, y / 85, 5)
    land(f, -5, 460, mat('#4d7468', top=('#5f8a74', .9, .99)), 24, .9)
    cs = ('#3f7a62', '#68a07a', '#9cc48c', '#356a5c')
    obj(crown(cs, 7, 21000, 26, .44, .24, .58, .019, lean=.34, bare=.36, fat=.04), (-1.6, 16, float(f(-1.6, 16)) - .1),
        (0, .1, 0), 9)
    scatter([grass('#6fa184', seed=i, n=210, h=(.2, .55), r=.55, wind=.85) for i in range(3)], 1300,
        lambda G: (G.uniform(-11, 11), 3 + 20 * G.random()), (.8, 1.3), 2, f)
    G = random.Random(4)
    b, lf = Build(), leaf()
    for i in range(230):
        t = G.random()
        x = 2 + t * 8
        b.add(tf(lf[0], (x, G.uniform(13, 17), 7.4 - t * 1.2 + G.gauss(0, .5 + t) + math.sin(x) * .5),
            (G.uniform(0, 6), G.uniform(0, 6), 0), G.uniform(.09, .16)), lf[1], mat(G.choice(cs), translucent=.4))
    obj(b.done())
    scatter(pines('#34606a'), 420, lambda G: (G.uniform(-150, 150), G.uniform(55, 200)), (5, 9), 5, f)
    camera((0, 0, 2.4), (.7, 16, 6), 32)

@scene()
def wind_grass():
    sky('dusk', -8, 5, 3.6, mist=.003, low=.006, depth=7, clouds=.8, fill=1.6, far=160, key=(-70, 24))
    f = lambda x, y: .7 * fbm(x / 8, y / 8, 3) + np.clip((y - 40) / 260, 0, 1) * 90 * fbm(x / 85, y / 85, 8)
    land(f, -5, 460, mat('#6a5a6e', top=('#84705f', .9, .99)), 24, .9)
    near = [grass('#d8c092', seed=i, n=170, h=(.45, 1.0), r=.45, wind=.75, width=.007, heads=('#ffe6c4', .13, .015))
        for i in range(4)]
    scatter(near, 900, lambda G: (G.uniform(-13, 13), 3 + 22 * G.random() ** 1.2), (.8, 1.2), 2, f, .05, keep=lambda x,
        y: abs(x) < 1.5 + y * .6)
    scatter(pines('#4a4668'), 420, lambda G: (G.uniform(-150, 150), G.uniform(60, 200)), (5, 9), 5, f)
    G = random.Random(5)
    v, q = ball(1)
    m = glow('#ffe9c8', 1.6)
    for i in range(70):
        y = G.uniform(2, 14)
        obj(mesh(v, q, m), (G.uniform(-.5, .5) * y, y, 1.2 + G.random() * y * .3), scale=.0022 * y)
    camera((0, 0, 1.9), (0, 12, 2.5), 32, 4, (0, 5, 1))

@scene()
def stepping_stones():
    sky('teal', 3, 5, 2.8, mist=.003, low=.012, depth=6, clouds=.6, key=(-70, 30), fill=1)
    shore(12, 75, 85, '#3d5f6a', '#2d5560', gap=5, n=800)
    water(0, '#174250', .08, .8)
    r = rocks('#5c7078', top=('#7f979a', .7, .97), lump=.2)
    G = random.Random(4)
    for i in range(26):
        t = i / 25
        y = 3.4 + 46 * t ** 1.5
        x = 1.25 * math.sin(t * 8.0) * (1 + t * 3.2) - .2 + t * 2.8
        obj(r[i % 4], (x, y, .0), (0, 0, G.uniform(0, 6)), (.66, .54, .17))
    scatter([grass('#3f7470', seed=i, n=60, h=(.5, 1.3), r=.3, wind=.2, width=.01, heads=('#7a5a48', .14, .022))
        for i in range(3)], 120, lambda G: (G.choice((-1, 1)) * G.uniform(2.6, 8), G.uniform(4.5, 13)), (.8, 1.2), 3,
        lambda x, y: 0, keep=lambda x, y: abs(x) > 1.4 + y * .27)
    b = bird(.5, '#2c4a58')
    for x, y, z in ((-5, 32, 11), (-3, 33, 12), (-6.6, 34, 12.4)): obj(b, (x, y, z), (.2, -.1, .3), .8)
    camera((0, 0, 2.2), (0, 20, 3.4), 29)

@scene()
def river_boat():
    d = sky('night', 8, 14, 1.6, mist=.0028, low=.014, depth=6, clouds=.5, light=1.1, key=(-60, 35), fill=.8,
        glow=(.55, 6.0, .5))
    disc(d, 1400, 6, '#fff1d6', 1.5, crater=True)
    stars(800, 1500, .2)
    f, mid = valley(5, 9, 40)
    land(f, -10, 520, mat('#2c4a5e', top=('#3d6070', .75, .95)), 60, .8)
    water(0, '#10304c', .10, .8)
    scatter(pines('#21465a', 5), 2200, lambda G: (G.uniform(-170, 170), 14 + 300 * G.random() ** 1.3), (5, 10), 4, f,
        keep=lambda x, y: abs(x - mid(y)) > 13 + y * .02 and abs(x) < 30 + y * .7 and vn(x / 14, y / 14, 5) > .33)
    x = float(mid(13)) * .3 + .2
    obj(hull(L=2.1), (x, 13, .12), (0, 0, .95))
    lantern((x + .25, 13.3, .42), .5, 90, power=5)
    scatter([grass('#3a6a74', seed=i, n=70, h=(.5, 1.2), r=.4, wind=.2, heads=('#8a6a58', .12, .024))
        for i in range(3)], 90, lambda G: (G.choice((-1, 1)) * G.uniform(3.4, 8), G.uniform(5, 12)), (.8, 1.2), 3,
        lambda x, y: 0, keep=lambda x, y: abs(x) > 1.8 + y * .3)
    camera((x - .2, 0, 2.7), (x, 13, 3.0), 31)

@scene()
def river_bends():
    sky('rose', 6, 5, mist=.0006, low=.0014, depth=10, clouds=.7, key=(-60, 24), power=3.4, fill=1.6,
        near='#5a6a94', far=420)
    mid = lambda y: (26 * np.sin(y / 27) + 10 * np.sin(y / 13 + 1)) * np.clip(y / 70, .5, 1.5)
    def f(x, y):
        dd = np.abs(x - mid(y)) / np.sqrt(1 + (np.cos(y / 27) * .96) ** 2 * 1.2)
        return -1.5 + 2.6 * np.clip((dd - 8) / 4, 0, 1) + 2 * fbm(x / 14, y / 14, 2) * np.clip((dd - 11) / 9, 0,
            1) + np.clip((np.abs(x) - 42) / 80, 0, 2) ** 1.3 * 62 * (.3 + fbm(x / 50, y / 50, 4)) + np.clip((y - 300)
            / 260, 0, 1) * 95 * fbm(x / 110, y / 110, 6, ridge=True)
    land(f, 5, 800, mat('#4c5f74', top=('#647c7c', .8, .97)), 90, .7, nx=420, ny=420, power=1.5)
    water(0, '#d5dcec', .02, .3, mirror=1, much=.6)
    scatter(pines('#34566a', 5), 4600, lambda G: (G.uniform(-180, 180), 24 + 380 * G.random() ** 1.2), (4, 8), 4, f,
        keep=lambda x, y: f(x, y) > 1.6 and abs(x) < 60 + y * .5 and vn(x / 13, y / 13, 5) > .47)
    camera((0, -22, 62), (0, 95, 17), 32)

@scene()
def jetty_chairs():
    sky('rose', 0, 4.5, 2.2, mist=.0022, low=.010, depth=6, clouds=.8, key=(-65, 28), fill=1.1)
    shore(6, 80, 110, '#4b4a70', '#3a4468', gap=0, n=800, top='#6d6488')
    water(0, '#26305c', .12, .7)
    jetty(-2, 10.2, 0, 3.3, .6, '#7d6468')
    wd = mat('#e9d6c6', .7, bump=.1)
    for s in (-1, 1):
        b = Build()
        bx = lambda x, y, z, w, dd, h, rx=0: b.add(tf(box(w, dd, h)[0], (x, y, z), (rx, 0, 0)), box(1, 1, 1)[1], wd)
        for k in range(5):
            bx(-.26 + k * .13, -.12, .72 + .05 * (1 - abs(k - 2) / 2), .112, .025, .86 + .1 * (1 - abs(k - 2) / 2), .3)
        for k in range(5): bx(0, .05 + k * .12, .37 + k * .012, .66, .105, .025)
        for q in (-1, 1):
            bx(q * .40, .22, .62, .12, .74, .03)
            bx(q * .36, .5, .3, .05, .09, .62)
            bx(q * .36, -.02, .3, .05, .09, .62)
        bx(0, -.22, .95, .66, .03, .07, .3)
        obj(b.done(False), (s * .80, 8.1, .63), (0, 0, -s * .13), 1.4)
    lantern((0, 8.7, .63), .34, 26)
    b = bird(.5, '#3a3a5c')
    for x, y, z in ((6, 42, 15), (8, 43, 16), (9.8, 44, 15.6)): obj(b, (x, y, z), (.1, -.1, .2), .9)
    disc((0, 1, .08), 1400, 5.2, '#fff0d0', 1.7)
    camera((0, .6, 2.5), (0, 8.6, 2.5), 40)

def crescent(r=1, w=.42, n=90):
    v, _f, k = [], [], 18
    for i in range(n + 1):
        t = i / n
        a = rad(-128) + rad(256) * t + pi
        q = w * max(.004, math.sin(pi * t)) ** .8
        c = r - q * .9
        for j in range(k):
            b = 2 * pi * j / k
            v.append(((c + q * math.cos(b)) * math.cos(a), q * .62 * math.sin(b), (c + q * math.cos(b)) * math.sin(a)))
    return v, [(i * k + j, i * k + (j + 1) % k, (i + 1) * k + (j + 1) % k, (i + 1) * k + j) for i in range(n)
        for j in range(k)]

@scene()
def moon_sheep():
    sky('night', 0, 20, 1.6, mist=.0004, low=0, clouds=.3, key=(-140, 42), fill=1, light=1, glow=(.35, 4.0, 0),
        spread=(.1, .5))
    stars(1100, 1500, -.2)
    m = mat('#ffe0a0', .7, emit=.5, bump=.15, bumpscale=3, fog=0)
    obj(mesh(*crescent(), m), (0, 12, 3.1), (0, -.72, 0), 2.5)
    obj(sheep(1), (.2, 11.95, 1.86), (0, -.06, .3), 1.75)
    _G, b, st = random.Random(3), Build(), [(math.sin(i * pi / 5) * (1 if i % 2 == 0 else .45),
        math.cos(i * pi / 5) * (1 if i % 2 == 0 else .45)) for i in range(10)]
    gold, th = mat('#ffdf9a', .6, emit=.9, fog=0), mat('#b7c4e6', emit=.2, fog=0)
    for x, z, s in ((-2.9, 4.6, .28), (-1.9, 5.6, .2), (2.6, 4.9, .3), (3.5, 3.8, .2), (1.0, 5.3, .22),
            (-3.7, 3.5, .18)):
        b.add([(x + a * s, 11.9, z + c * s) for a, c in st] + [(x, 11.9 - s * .3, z), (x, 11.9 + s * .3, z)],
            [(i, (i + 1) % 10, 10) for i in range(10)] + [((i + 1) % 10, i, 11) for i in range(10)], gold)
        b.add(*tube([(x, 11.9, z + s), (x, 11.9, 12)], .006, 4), th)
    obj(b.done(False))
    for i in range(15):
        x = -7.5 + i * 1.07
        cloud((x, 11 + (i % 3) * 1.6, -1.35 - (i % 2) * .3 + abs(x) * .10), 2.6, i, '#f4e3ea', 9, .04, .8)
    camera((0, 0, 2.4), (0, 12, 2.3), 36)

@scene()
def bamboo():
    sky('mint', 2, 20, 3, mist=.02, low=.012, depth=6, clouds=0, far=34, fill=1.2, near='#3a6f7c',
        glow=(.9, 4.0, .3))
    path = lambda y: .9 * np.sin(y / 7)
    f = lambda x, y: .35 * fbm(x / 4, y / 4, 2) + np.clip(np.abs(x - path(y)) - 1, 0, 2) * .22
    land(f, -3, 90, mat('#40594c', bump=.4, top=('#5c7a5c', .85, .99)), 12, .8)
    st = []
    for k in range(5):
        G, b = random.Random(k), Build()
        m, m2, lm = mat(('#8fa86e', '#7a9c74', '#a3ad74', '#74947a', '#94ab84')[k], .45, vary=.35,
            spec=.4), mat('#b9cfa0', .5), mat('#8fbf7e', translucent=.5, vary=.4)
        p, z, lf = [], 0, leaf([(0, 0), (.07, .2), (.08, .45), (.05, .75), (0, 1)])
        while z < 13:
            L = .34 + .05 * z * .4
            L = min(L, .6)
            r = .068 * (1 - z / 22)
            p += [(r * 1.13, z), (r * .98, z + .03), (r, z + .08), (r, z + L - .03)]
            b.add(*lathe([(r * 1.02, z - .035), (r * 1.09, z - .012), (r * 1.02, z + .0)], 12), m2)
            z += L
        b.add(*lathe(p, 12), m)
        for i in range(46):
            a, z = G.uniform(0, 6.3), G.uniform(2.6, 12.5)
            L = G.uniform(.5, 1.3)
            e = (L * math.cos(a), L * math.sin(a), z + L * .45)
            b.add(*tube([(0, 0, z), e], .009, 4), m)
            for j in range(13):
                t = G.uniform(.3, 1.05)
                b.add(tf(lf[0], (e[0] * t, e[1] * t, z + L * .45 * t),
                    (-G.uniform(.5, 1.3), G.uniform(-.4, .4), G.uniform(0, 6.3)), G.uniform(.28, .46)), lf[1], lm)
        st.append(b.done())
    scatter(st, 520, lambda G: (G.uniform(-24, 24), 2.6 + 46 * G.random()), (.85, 1.2), 3, f, .035, keep=lambda x,
        y: abs(x - path(y)) > 1.15 + y * .02 and abs(x) < 2 + y * .7)
    s = rocks('#7c8c80', lump=.2, top=('#a3b39a', .6, .95))
    for i in range(16):
        y = 2.2 + i * 1.35
        obj(s[i % 4], (float(path(y)) + (i % 2 - .5) * .25, y, float(f(path(y), y)) + .01), (0, 0, i), (.46, .38, .07))
    for i, x in enumerate((-2.4, .6, 3.0)): beam((x + 3, 12 + i * 5, 13), 22, 5, -110 - i * 3, '#fff2c8', .6, 1)
    lantern((-1.35, 5.6, float(f(-1.35, 5.6))), .42, 60)
    lantern((1.75, 9.5, float(f(1.75, 9.5))), .42, 60)
    camera((0, -.6, 1.6), (.2, 12, 3.1), 29)

def tower(w, dd, h, seed, color='#2c3656', lit=.42, cell=(1.5, 1.9), warm='#ffc680'):
    G, b = random.Random(seed), Build()
    b.add(tf(box(w, dd, h)[0], (0, 0, h / 2)), box(1, 1, 1)[1], mat(color))
    ws = [glow(c, p) for c, p in ((warm, 2.2), ('#ffdca8', 1.5), ('#ff9f5c', 1.3), ('#a8d0e8', .9))]
    dk = mat('#3f4c70', .2, spec=.6)
    for side in range(4):
        L = w if side % 2 == 0 else dd
        o = (dd if side % 2 == 0 else w) / 2 + .03
        n = int((L - .8) / cell[0])
        for i in range(n):
            for j in range(int((h - 1.5) / cell[1])):
                x = (i - (n - 1) / 2) * cell[0]
                z = 1.7 + j * cell[1]
                b.add(tf([(x - .42, -o, z - .55), (x + .42, -o, z - .55), (x + .42, -o, z + .55),
                    (x - .42, -o, z + .55)], rot=(0, 0, side * pi / 2)), [(0, 1, 2, 3)],
                    G.choice(ws) if G.random() < lit else dk)
    b.add(tf(box(w + .5, dd + .5, .4)[0], (0, 0, h + .1)), box(1, 1, 1)[1], mat('#3a456a'))
    return b.done(False)

@scene()
def city_rain():
    sky('violet', 0, 4, .8, mist=.010, low=.010, depth=9, clouds=.7, key=(-30, 50), fill=.8, light=.95,
        near='#33406e', far=90)
    obj(mesh([(-90, -20, 0), (90, -20, 0), (90, 300, 0), (-90, 300, 0)], [(0, 1, 2, 3)],
        mat('#20294a', .12, spec=.8, bump=.3, bumpscale=.8)))
    G = random.Random(6)
    for i in range(13):
        for s in (-1, 1):
            w, h = G.uniform(7, 10), G.uniform(11, 30) + i * 1.4
            obj(tower(w, 8.6, h, i * 2 + s, G.choice(('#2c3656', '#3a3258', '#28405a', '#46385a'))),
                (s * (6.3 + w / 2), 8 + i * 9.2, 0))
    for i in range(9):
        for s in (-1, 1):
            x, y = s * 4.5, 6 + i * 8
            b, k = Build(), mat('#1a2038', .5)
            b.add(*tube([(x, y, 0), (x, y, 4.6), (x - s * .25, y, 5.0), (x - s * .8, y, 5.1)], .055, 8), k)
            v, f = ball(3)
            b.add(tf(v, (x - s * .85, y, 4.95), scale=(.24, .24, .16)), f, glow('#ffd594', 7))
            obj(b.done())
            lamp((x - s * .85, y - .1, 4.7), 380, '#ffbe78', .2)
    for x, y, c, r in ((-1.2, 9.5, '#e2725b', 0), (1.0, 14, '#f0b45c', 1), (-.4, 21, '#5f9fb0', 2)):
        b = umbrella(c)
        b.add(tf(lathe([(.0, -1.26), (.25, -1.28), (.25, -.85), (.2, -.5), (.09, -.4)], 16)[0], (.1, 0, 0)),
            lathe([(0, 0)] * 5, 16)[1], mat('#2c2c48'))
        obj(b.done(), (x, y, 1.9), (.06, .05, r))
    rain(2000, 8, (1.5, 26), (-1, 12), alpha=.34)
    camera((0, -1, 2.2), (0, 20, 5.2), 28)

@scene()
def birds():
    sky('amber', 0, 9, 2.4, mist=.003, low=.013, depth=7, clouds=.8, fill=1, far=150)
    disc((0.02, 1, .165), 1400, 9, '#ffe9c4', 1.5)
    shore(8, 60, 110, '#6a5570', '#4f4a68', gap=0, n=700, top='#8a6a74')
    water(0, '#3c3a5e', .10, .6)
    G = random.Random(9)
    bs = [bird(k, '#33304e') for k in (.75, .3, -.25, .55)]
    for i in range(9):
        for s in ((-1, 1) if i else (1,)):
            obj(bs[G.randrange(4)],
                (1.5 - i * 1.55 + G.gauss(0, .25), 27 + G.gauss(0, .5) + s * i * .5,
                9.6 + s * i * .62 + i * .18 + G.gauss(0, .15)), (-.35, -.12 + G.gauss(0, .06), .16 + G.gauss(0, .08)),
                1.12)
    scatter([grass('#6a5a60', seed=i, n=60, h=(.7, 1.7), r=.35, wind=.22, width=.011, heads=('#4c3840', .2, .028))
        for i in range(3)], 120, lambda G: (G.choice((-1, 1)) * G.uniform(2, 8), G.uniform(4.5, 10)), (.8, 1.2), 3,
        lambda x, y: 0, keep=lambda x, y: abs(x) > 1.3 + y * .24)
    camera((0, 0, 2.4), (0, 25, 6.5), 31)

@scene()
def aurora():
    sky('night', 0, 4, 1.0, mist=.0016, low=.006, depth=9, clouds=0, key=(-50, 40), fill=1, light=1,
        glow=(.3, 4.0, 0))
    stars(1200, 1700, .15)
    f = lambda x, y: -3 + np.clip((y - 100 + 12 * vn(x / 30, 0, 2)) / 9, 0, 1) * 4 + np.clip((y - 100) / 230, 0,
        1) * 105 * fbm(x / 90, y / 90, 7, 6, .5, True) ** 1.4
    land(f, 70, 620, mat('#7d97bc', top=('#d3e2f4', .55, .85)), 190, .8, nx=380, ny=380)
    scatter(pines('#2c5068', 5, snow=('#b7cfe6', .35, .85)), 800,
        lambda G: (G.uniform(-150, 150), 102 + 80 * G.random() ** 1.5), (4, 8), 5, f, keep=lambda x, y: f(x, y) > .4)
    water(0, '#0f2c48', .07, .5)
    for k, (c1, c2, z0, h, y,
            ph) in enumerate((('#4ff0b4', '#8a5ae0', 210, 620, 800, 0), ('#58e8d0', '#c05ac0', 330, 700, 900, 2.2),
            ('#6af0a0', '#5a7ae0', 150, 420, 760, 4.1))):
        xs = np.linspace(-720, 720, 260)
        v = [(x, y + 130 * math.sin(x / 150 + ph) + 50 * math.sin(x / 57 + ph * 2), z0 + 60 * math.sin(x / 260 + ph) + h
            * t) for x in xs for t in (0, .25, .5, .75, 1)]
        me = mesh(v,
            [(i * 5 + j, (i + 1) * 5 + j, (i + 1) * 5 + j + 1, i * 5 + j + 1) for i in range(259) for j in range(4)])
        me.uv_layers.new(name='uv')
        uv = me.uv_layers[0].data
        for l in me.loops: uv[l.index].uv = ((l.vertex_index // 5) / 259, (l.vertex_index % 5) / 4)
        def sh(n):
            u, t, _ = n.xyz(n.new('ShaderNodeTexCoord').outputs['UV'])
            q = n.noise(n.vec(n.m('MULTIPLY', u, 46.0), n.m('MULTIPLY', t, .25), k), 1, 3, .6)
            w = n.noise(n.vec(n.m('MULTIPLY', u, 5.0), 0.0, k * 3.0), 1, 2)
            return n.m('MULTIPLY',
                n.m('MULTIPLY', n.step(t, 0, .07), n.m('POWER', n.m('SUBTRACT', 1.0, t, clamp=True), 1.7)),
                n.m('MULTIPLY', n.m('ADD', .25, q), n.step(w, .33, .62)))
        me.materials.append(
            veil(lambda n: n.mix(n.step(n.xyz(n.new('ShaderNodeTexCoord').outputs['UV'])[1], .08, .7), c1, c2), .9, .95,
            sh))
        obj(me)
    camera((0, 0, 2.6), (0, 60, 18), 26)

# ---------- still lifes: a wooden table by the lake, everything behind it blurred
def terrace(name, az=10, wood='#6e4f48', key=(-.9, -1.0, 1.1), watt=9, seed=5, cam=((0, -1.08, .29), (0, 0, .15)),
        lens=50, f=1.8, focus=(0, -.02, .1), moon=None, warm='#ffd2a4', shorey=60, **k):
    k = dict(dict(mist=.004, low=.012, depth=8, clouds=.6, start=3, fill=.8), **k)
    d = sky(name, az, k.pop('el', 5), k.pop('power', 1.6), **k)
    shore(seed, 70, shorey, n=260, gap=az)
    water(-1.2, '#24405c', .1, .7)
    if moon: disc(*moon)
    b, _G = Build(), random.Random(seed)
    ms = [mat(c, .5, bump=.35, bumpscale=9, spec=.35, shade=grain(c)) for c in (wood,)]
    for i in range(6): b.add(tf(box(4, .172, .05)[0], (0, -.72 + i * .178, -.025)), box(1, 1, 1)[1], ms[0])
    o = obj(b.done(False))
    v = o.modifiers.new('b', 'BEVEL')
    v.width, v.segments = .005, 2
    area(key, (0, 0, .1), watt, .8, warm)
    camera(*cam, lens, f, focus)
    return d

def grain(c):
    def sh(n):
        o = n.new('ShaderNodeNewGeometry').outputs['Position']
        q = n.noise(n.v('MULTIPLY', o, (1.2, 16, 16)), 2.4, 5, .62, .5)
        return n.mix(n.step(q, .3, .7), [x * .55 for x in lin(c)], [min(1, x * 1.35) for x in lin(c)])
    return sh

def bowl(x, y, s=1, color='#d9a35c', cushion='#5b3f6e', mallet=True):
    b, m = Build(), mat(color, .24, metal=1, bump=.06, bumpscale=30)
    p = smoothp([(0, .004), (.045, .004), (.078, .024), (.097, .062), (.1, .092), (.0985, .1), (.0955, .098),
        (.0935, .09), (.09, .062), (.072, .031), (.04, .013), (0, .012)], 5)
    z = .036
    b.add(tf(lathe(p, 72)[0], (0, 0, z)), lathe(p, 72)[1], m)
    ring = mat('#8a5a34', .4, metal=1)
    for h in (.07, .078):
        b.add(*tube([(.0998 * math.cos(a), .0998 * math.sin(a), z + h) for a in np.linspace(0, 2 * pi, 61)], .0009, 6),
            ring)
    c = mat(cushion, .9, sheen=.8, bump=.2, bumpscale=60)
    q = smoothp([(0, .012), (.05, .02), (.085, .036), (.118, .034), (.128, .018), (.115, .003), (0, .0)], 4)
    b.add(*lathe(q, 56), c)
    if mallet:
        w = mat('#b98358', .5)
        b.add(*tube([(-.03, -.02, z + .03), (.155, -.035, z + .155)], [.0105, .0095], 14), w)
        b.add(*tube([(.085, -.0295, z + .108), (.088, -.0297, z + .110), (.158, -.0355, z + .157),
            (.162, -.036, z + .1595)], [.008, .0145, .0145, .006], 18), mat('#a34f4a', .95, sheen=.6))
    return obj(b.done(), (x, y, 0), (0, 0, .2), s)

def bowls_flower(x, y, s=.16, lit=.0, c=('#e9a3b4', '#fbe6e2')):
    return obj(flower(c[0], c[1], lit=lit), (x, y, .004), (0, 0, x * 5), s)

def candles(ls, watt=1.2):
    b = Build()
    for x, y, r, h in ls:
        candle(b, r, h, x, y)
        lamp((x, y, h + .045), watt, '#ffa85c', .012)
    return obj(b.done())

@scene()
def singing_bowl():
    terrace('dusk', 9, '#6e4f48', seed=5, watt=11)
    bowl(0, 0, 1.25)
    candles([(-.27, .13, .026, .07), (-.34, .05, .024, .045), (.32, .16, .026, .055)])
    bowls_flower(.25, -.09, .13)

@scene()
def bowl_set():
    terrace('teal', -12, '#5b5350', seed=8, watt=10, cam=((0, -1.18, .36), (0, 0, .15)))
    bowl(-.17, .1, 1.25, '#cf9a5a', '#2f6670')
    bowl(.16, -.02, .92, '#e0b06a', '#9a4f4a', False)
    bowl(-.075, -.14, .62, '#d9a35c', '#c9925a', False)
    candles([(.33, .17, .028, .095), (.385, .08, .024, .055)])

@scene()
def stones():
    sky('mint', 8, 7, 2.2, mist=.004, low=.012, depth=7, clouds=.5, start=3, fill=1, key=(-60, 30))
    shore(5, 70, 60, n=300, gap=8)
    water(-1.0, '#24505c', .1, .7)
    def f(x, y):
        r = np.hypot(x - .02, (y - .02))
        k = np.clip((r - .17) / .02, 0, 1) * np.clip((.52 - r) / .02, 0, 1)
        return .0055 * np.sin(r * 2 * pi / .035) * k + .0055 * np.sin(y * 2 * pi / .035) * (
            np.clip((r - .52) / .02, 0, 1))
    land(f, -.9, .75, mat('#d9c7b4', .95, bump=.25, bumpscale=60), 1.0, .4, nx=700, ny=640, power=1)
    z = 0
    G = random.Random(2)
    for i, (s, h, c) in enumerate(((.125, .058, '#6a7480'), (.098, .045, '#8d8a90'), (.078, .038, '#5a6472'),
            (.056, .03, '#b3a69c'), (.034, .021, '#737d88'))):
        obj(mesh(*ball(5, .10, i + 2), mat(c, .7, bump=.12, bumpscale=30)),
            (G.uniform(-.007, .007) + .02, .02, z + h * .93), (G.uniform(-.05, .05), G.uniform(-.05, .05), i * 1.3),
            (s, s * .85, h))
        z += h * 1.86
    b, lf = Build(), leaf(MAPLE, .12)
    b.add(tf(lf[0], (.25, -.20, .016), (.1, .1, 2.2), .12), lf[1], mat('#d9603c', translucent=.3))
    obj(b.done())
    area((-1, -1, 1.2), (0, 0, .15), 10, .8, '#ffd9b0')
    lantern((-.36, .27, .0), .13, .9, power=4)
    camera((0, -1.15, .35), (0, 0, .19), 52, 1.8, (0, -.04, .2))

@scene()
def books_tea():
    terrace('rose', 12, '#7a5748', seed=6, watt=11, cam=((0, -1.15, .32), (0, 0, .155)))
    b, _G = Build(), random.Random(3)
    page = mat('#f2e6d2', .9)
    for i, (w, dd, h, c, r) in enumerate(((.30, .21, .042, '#3f6f80', .06), (.27, .195, .034, '#c9705c', -.10),
            (.245, .18, .038, '#e0b070', .09))):
        z = (0, .043, .078)[i]
        m = mat(c, .6, bump=.15, bumpscale=80)
        q = lambda sx, sy, sz, x, y, zz, mm: b.add(
            tf(box(sx, sy, sz)[0], (-.13 + x * math.cos(r) - y * math.sin(r), .05 + x * math.sin(r) + y * math.cos(r),
            z + zz), (0, 0, r)), box(1, 1, 1)[1], mm)
        q(w, dd, .004, 0, 0, .002, m)
        q(w, dd, .004, 0, 0, h - .002, m)
        q(w, .004, h, 0, -dd / 2 + .002, h / 2, m)
        q(w - .014, dd - .014, h - .008, 0, 0, h / 2, page)
        for x in (-.36, .36): q(.006, .0045, h, x * w, -dd / 2 + .0018, h / 2, mat('#e9c98c', .35, metal=.7))
    o = obj(b.done(False))
    v = o.modifiers.new('b', 'BEVEL')
    v.width, v.segments = .0018, 2
    b, c = Build(), mat('#f0dfd0', .3, spec=.5, bump=.05)
    p = smoothp([(0, .006), (.026, .006), (.041, .022), (.047, .055), (.048, .078), (.0455, .079), (.044, .055),
        (.037, .026), (0, .014)], 5)
    s = smoothp([(0, .003), (.04, .003), (.078, .014), (.08, .0165), (.04, .0075), (0, .007)], 4)
    b.add(*lathe(s, 60), c)
    b.add(tf(lathe(p, 60)[0], (0, 0, .006)), lathe(p, 60)[1], c)
    b.add(*tube([(.046 + .03 * math.sin(t) , 0, .048 + .023 * math.cos(t)) for t in np.linspace(.1, pi - .1, 18)],
        .0052, 10), c)
    v, f = lathe([(0, 0), (.0445, 0)], 40)
    b.add(tf(v, (0, 0, .068)), f, mat('#a3542c', .08, spec=.6))
    obj(b.done(), (.17, -.06, 0), (0, 0, -.5), 1.2)
    for i in range(3):
        puff((.17 + i * .008 - .01, -.05, .145 + i * .045), .07 + i * .02, .10, '#fff0e0', .30 - i * .06, .8, i + 4,
            1.6)
    candles([(.34, .17, .027, .085), (.395, .08, .024, .05)])
    g = bowls_flower(-.14, .05, .10)
    g.location.z = .118

@scene()
def candle_light():
    terrace('violet', 0, '#4f3f50', seed=9, watt=5, cam=((0, -1.1, .27), (0, 0, .14)), warm='#d9c4ff', power=1)
    candles([(0, .02, .045, .155), (-.125, -.02, .04, .10), (.12, -.03, .038, .07), (-.25, .1, .03, .055),
        (.26, .09, .03, .105)], 1.7)
    r = rocks('#6a6478', lump=.14, top=('#8a84a0', .6, .95))
    G = random.Random(4)
    for i in range(12):
        x = -.42 + i * .077
        obj(r[i % 4], (x, -.16 + G.uniform(-.03, .03), .008), (0, 0, i), (.026, .02, .011))
    bowls_flower(-.30, -.1, .12, 0, ('#e8b6c6', '#fff0ea'))
    bowls_flower(.33, -.07, .10, 0, ('#e8b6c6', '#fff0ea'))

@scene()
def vinyl():
    terrace('amber', 14, '#5f4440', seed=4, watt=10, cam=((0, -1.1, .52), (0, 0, .11)), lens=46, f=2.4,
        focus=(0, -.05, .08))
    b = Build()
    w = mat('#8a5a40', .4, spec=.5, shade=grain('#8a5a40'))
    m = mat('#d9c7a8', .3, metal=.9)
    o = obj(mesh(*box(.52, .40, .07), w, False), (0, 0, .05))
    v = o.modifiers.new('b', 'BEVEL')
    v.width, v.segments = .014, 4
    b.add(*lathe([(0, .086), (.168, .086), (.17, .09), (.17, .099), (.166, .102), (0, .102)], 90),
        mat('#c9b79c', .3, metal=.8))
    def gr(n):
        r = n.v('LENGTH', n.v('MULTIPLY', n.new('ShaderNodeTexCoord').outputs['Object'], (1, 1, 0)))
        return n.mix(n.step(n.noise(n.vec(n.m('MULTIPLY', r, 300.0), 0.0, 0.0), 1, 2), .35, .65), '#15131c', '#3a3442')
    b.add(*lathe([(0, .1035), (.155, .1035), (.157, .105), (.155, .1066), (0, .1066)], 110),
        mat('#17151d', .22, spec=.8, shade=gr))
    b.add(*lathe([(0, .1072), (.052, .1072)], 60), mat('#e2725b', .7))
    b.add(*lathe([(0, .1076), (.033, .1076)], 60), mat('#f2dcb8', .7))
    b.add(*lathe([(.0035, .107), (.003, .114), (0, .115)], 12), m)
    obj(b.done(), (-.065, 0, 0))
    b = Build()
    b.add(*lathe([(0, .085), (.03, .085), (.03, .105), (.014, .107), (.014, .128), (0, .128)], 30), m)
    b.add(*tube([(0, .045, .124), (0, 0, .126), (-.004, -.10, .122), (-.035, -.165, .114), (-.05, -.185, .111)], .0042,
        10), m)
    b.add(*tube([(0, .03, .124), (0, .062, .124)], .013, 16), mat('#3a3038', .4))
    b.add(*tube([(-.045, -.178, .112), (-.064, -.203, .109)], .0085, 8), mat('#3a3038', .4))
    obj(b.done(), (.195, .11, 0))
    b = Build()
    for x in (.165, .215):
        b.add(tf(lathe([(0, .085), (.014, .085), (.013, .1), (0, .1)], 24)[0], (x, -.155, 0)),
            lathe([(0, 0)] * 4, 24)[1], m)
    obj(b.done())
    candles([(-.40, .16, .03, .10), (-.46, .04, .026, .06), (.42, .2, .028, .075)])

@scene()
def flute():
    terrace('mint', -10, '#5f5148', seed=7, watt=11, cam=((0, -1.1, .34), (0, 0, .11)))
    b = Build()
    w = mat('#d0a468', .38, spec=.5,
        shade=lambda n: n.mix(
        n.step(n.noise(n.v('MULTIPLY', n.new('ShaderNodeTexCoord').outputs['Object'], (3, 60, 60)), 1, 4), .35, .7),
        '#b98a50', '#e0bb7e'))
    p = []
    for i in range(6):
        x = -.34 + i * .136
        p += [((x, 0, 0), .0172), ((x + .004, 0, 0), .0195), ((x + .010, 0, 0), .0172), ((x + .125, 0, 0), .0168)]
    b.add(*tube([a for a, _ in p], [q for _, q in p], 36), w)
    th, dk = mat('#a3433c', .8), mat('#241a16', .9)
    for x in (-.30, -.16, .245, .30):
        for k in range(7):
            b.add(*tube([(x + k * .0023, .0178 * math.cos(a), .0178 * math.sin(a)) for a in np.linspace(0, 2 * pi, 25)],
                .0013, 5), th)
    v, f = ball(3)
    for x in (-.235, -.085, -.045, -.005, .045, .085, .125):
        b.add(tf(v, (x, -.0052, .0162), (.3, 0, 0), (.0062, .0055, .0016)), f, dk)
    obj(b.done(), (.0, -.0, .062), (0, -.03, .42), .92)
    r = rocks('#6f7c84', lump=.12, top=('#93a0a4', .6, .95))
    obj(r[0], (-.2, -.065, .016), (0, 0, 0), (.07, .055, .026))
    obj(r[1], (.22, .07, .02), (0, 0, 1), (.075, .06, .027))
    bowls_flower(.12, -.16, .15)
    candles([(-.27, .19, .028, .08), (-.335, .1, .024, .05), (.36, .2, .028, .06)])

@scene()
def music_box():
    terrace('violet', 8, '#4f3d52', seed=10, watt=11, cam=((0, -1.0, .32), (0, 0, .17)))
    b = Build()
    w = mat('#9a5a4a', .35, spec=.5, shade=grain('#9a5a4a'))
    g = mat('#e9c078', .25, metal=1)
    b.add(*lathe(
        smoothp([(0, 0), (.135, 0), (.142, .012), (.132, .022), (.128, .07), (.138, .082), (.14, .092), (.13, .098),
        (0, .098)], 4), 80), w)
    for z, r in ((.027, .1315), (.068, .1295)):
        b.add(*tube([(r * math.cos(a), r * math.sin(a), z) for a in np.linspace(0, 2 * pi, 81)], .0026, 8), g)
    b.add(*lathe([(0, .0985), (.118, .0985), (.118, .103), (0, .106)], 60), mat('#dfe6f4', .8))
    b.add(*tube([(.128, -.02, .047), (.168, -.026, .047)], .004, 8), g)
    b.add(*tube([(.168 + .001 * math.cos(a), -.026 + .022 * math.cos(a), .047 + .016 * math.sin(a))
        for a in np.linspace(0, 2 * pi, 30)], .0042, 8), g)
    obj(b.done())
    for i, (x, y, s) in enumerate(((-.055, .035, .135), (.062, .045, .105), (-.085, -.02, .075), (.01, .07, .16))):
        obj(pine('#4f8a80', i, snow=('#e6eef8', .3, .8)), (x, y, .10), (0, 0, i), s)
    obj(sheep(1), (.018, -.048, .103), (0, 0, .3), .075)
    obj(sheep(2), (-.045, -.062, .103), (0, 0, 2.8), .055)
    b = Build()
    b.add(*tube([(.08, 0, .1), (.08, 0, .26), (.055, 0, .30), (.0, 0, .315)], .0026, 8), g)
    v, f = crescent(1, .42, 50)
    b.add(tf(v, (-.012, 0, .268), (0, .6, 0), .036), f, mat('#ffdf9a', .4, emit=.7))
    b.add(*tube([(0, 0, .315), (0, 0, .30)], .0008, 4), g)
    obj(b.done())
    candles([(-.31, .12, .028, .09), (-.37, .02, .024, .05), (.33, .15, .028, .06)])

@scene()
def rain_window():
    sky('night', 0, 6, 0, mist=.012, low=.006, depth=20, clouds=.6, fill=.5, light=.8, far=120, near='#2c4670')
    G = random.Random(5)
    for i in range(26):
        w, h = G.uniform(7, 13), G.uniform(10, 34)
        obj(tower(w, 8, h, i, G.choice(('#2c3656', '#3a3258', '#28405a')), .36),
            (-62 + (i % 13) * 10.4, 48 + (i // 13) * 34, -14))
    v, f = ball(2)
    for i in range(46):
        c = G.choice(('#ffb765', '#ff8f5c', '#ffd9a0', '#7fc4e0', '#ff7f7a'))
        obj(mesh(v, f, glow(c, 7)), (G.uniform(-16, 16), G.uniform(26, 42), G.uniform(-9, 5)),
            scale=G.uniform(.16, .34))
    m = bpy.data.materials.new('drop')
    m.use_nodes = True
    p = m.node_tree.nodes['Principled BSDF']
    p.inputs['Transmission'].default_value = 1
    p.inputs['Roughness'].default_value = 0
    p.inputs['IOR'].default_value = 1.33
    p.inputs['Base Color'].default_value = (1, 1, 1, 1)
    v, f = ball(3)
    ds = [mesh([(a, b * .45 if b < 0 else b * .12, c * (1 + .25 * (c > 0))) for a, b, c in ball(3, .12, k)[0]], f, m)
        for k in range(4)]
    for i in range(1500):
        s = .0016 + .0085 * G.random() ** 5
        obj(ds[i % 4], (G.uniform(-.55, .55), 0, G.uniform(.0, .85)), scale=(s, s, s * G.uniform(1, 1.35)))
    for i in range(13):
        x, z = G.uniform(-.5, .5), G.uniform(.2, .8)
        s = G.uniform(.007, .010)
        obj(ds[i % 4], (x, 0, z), scale=(s, s, s * 1.6))
        for k in range(26):
            obj(ds[k % 4], (x + G.gauss(0, .0012) + .004 * math.sin(k * .3), 0, z + .014 + k * .009),
                scale=s * G.uniform(.12, .36))
    wd = mat('#5a4450', .5, bump=.2, shade=grain('#5a4450'))
    obj(mesh(*box(1.6, .34, .05), wd, False), (0, -.17, .0))
    b, c = Build(), mat('#d98a6a', .35, spec=.5)
    p = smoothp([(0, .004), (.034, .004), (.041, .02), (.043, .05), (.0435, .088), (.041, .089), (.0395, .05),
        (.035, .02), (0, .012)], 5)
    b.add(*lathe(p, 60), c)
    b.add(*tube([(.041 + .027 * math.sin(t), 0, .048 + .025 * math.cos(t)) for t in np.linspace(.1, pi - .1, 18)],
        .0052, 10), c)
    v2, f2 = lathe([(0, 0), (.0395, 0)], 40)
    b.add(tf(v2, (0, 0, .076)), f2, mat('#6a3a24', .08))
    obj(b.done(), (.13, -.15, .025), (0, 0, .2), 1.15)
    for i in range(3):
        puff((.13 + i * .006, -.12, .155 + i * .04), .06 + i * .02, .09, '#ffe9d8', .28 - i * .06, .7, i + 4, 1.6)
    b = Build()
    candle(b, .026, .06, -.15, -.14, .025)
    candle(b, .022, .035, -.215, -.17, .025)
    obj(b.done())
    lamp((-.15, -.14, .135), .8, '#ffa85c', .01)
    lamp((-.215, -.17, .11), .5, '#ffa85c', .01)
    area((-.8, -1, .9), (0, 0, .1), 2.2, .6, '#ffc890')
    camera((0, -.92, .30), (0, 0, .255), 44, 1.5, (0, -.03, .3))

@scene()
def shower():
    sky('mint', 6, 16, 2.6, mist=.22, low=.01, depth=6, clouds=.2, start=2, far=20, fill=.6, light=.7,
        near='#2f6a6c', glow=(.8, 5.0, .3))
    G, lf = random.Random(4), leaf([(0, 0), (.12, .2), (.14, .45), (.09, .75), (0, 1)])
    ms = [mat(c, translucent=.45) for c in ('#4f9a7a', '#6fb088', '#3f8070', '#8fc09a')]
    b = Build()
    for i in range(2600):
        x = G.uniform(-5, 5)
        b.add(tf(lf[0], (x, G.uniform(3.2, 7), G.uniform(-1, 5.2)),
            (G.uniform(1, 2.6), G.uniform(-.6, .6), G.uniform(0, 6.3)), G.uniform(.35, .8)), lf[1], G.choice(ms))
    obj(b.done())
    m = mat('#d9a868', .22, metal=1)
    b = Build()
    b.add(*lathe([(0, .03), (.03, .03), (.05, .018), (.2, .012), (.205, .006), (.205, -.006), (.2, -.01), (0, -.01)],
        80), m)
    b.add(*tube([(0, 0, .02), (0, 0, .12), (0, .02, .16), (0, .08, .19), (0, 1.2, .2)], .016, 14), m)
    dk, w = mat('#3a3a3a'), veil('#eafaf6', .55, 1.05)
    js = []
    for k in range(1, 8):
        for j in range(k * 6):
            a = 2 * pi * j / (k * 6)
            js.append((.026 * k * math.cos(a), .026 * k * math.sin(a)))
    v, f = ball(1)
    for x, y in js:
        b.add(tf(v, (x, y, -.011), scale=.0035), f, dk)
        z = -.02
        while z > -1.5:
            L = G.uniform(.05, .22) * (1 if z > -.5 else .6)
            b.add(*tube([(x * (1 - z * .12), y, z), (x * (1 - (z - L) * .12), y, z - L)], [.0011, .0021], 5), w)
            z -= L + G.uniform(.01, .06)
    obj(b.done(), (0, 0, 2.2))
    area((-1.2, -1.2, 2.9), (0, 0, 2), 40, .8, '#ffe2b8')
    area((1, .9, 2.4), (0, 0, 1.9), 25, .6, '#dff5ee')
    for i in range(4): puff((G.uniform(-.3, .3), .4 + i * .2, 1.45 + i * .1), 1.6, .9, '#e4f4ee', .4, .75, i)
    camera((0, -1.55, 1.86), (0, 0, 1.94), 42, 1, (0, -.05, 2))

@scene()
def lounge():
    import models
    sky('rose', 16, 5, 1.6, mist=.003, low=.01, depth=7, clouds=.7, start=6, fill=.9, key=(-50, 30))
    shore(6, 75, 70, '#4b4a70', '#3a4468', gap=14, n=400, top='#6d6488')
    water(-1, '#26305c', .12, .7)
    b, ms = Build(), mat('#7a5a50', .5, bump=.2, shade=grain('#7a5a50'))
    for i in range(30): b.add(tf(box(9, .17, .05)[0], (0, -1.6 + i * .178, -.03)), box(1, 1, 1)[1], ms)
    obj(b.done(False))
    models.place('armchair2', -.25, 2.1, 25, .0, color=(.84, .56, .47), fabric=True)
    v, f = lathe(smoothp([(0, .0), (1.55, .0), (1.6, .012), (1.55, .022), (0, .024)], 3), 70)
    obj(mesh(v, f, mat('#e0cdbd', .95, sheen=.6, bump=.3, bumpscale=40)), (.1, 2.0, 0), scale=(1, .8, 1))
    k, b = mat('#c99a5c', .3, metal=.9), Build()
    b.add(*lathe([(0, 0), (.15, 0), (.15, .02), (.012, .03), (.011, 1.5)], 40), k)
    b.add(*lathe([(.21, 1.36), (.13, 1.68)], 50), mat('#ffe0b0', .8, emit=1.5, ecolor='#ffc888'))
    v, f = ball(3)
    b.add(tf(v, (0, 0, 1.48), scale=.05), f, glow('#fff0d0', 8))
    obj(b.done(), (-1.12, 2.5, 0))
    lamp((-1.12, 2.5, 1.3), 45, '#ffba74', .08)
    lamp((-1.12, 2.5, 1.75), 20, '#ffba74', .08)
    b = Build()
    b.add(*lathe([(0, .0), (.14, .0), (.02, .02), (.02, .44), (.22, .45), (.22, .475), (0, .475)], 50),
        mat('#6a4438', .5))
    obj(b.done(), (.78, 1.75, 0))
    b = Build()
    candle(b, .04, .09, .73, 1.75, .475)
    p = [(0, .0), (.03, .0), (.045, .03), (.045, .07), (.042, .07), (.04, .03), (0, .01)]
    b.add(tf(lathe(p, 30)[0], (.87, 1.69, .475)), lathe(p, 30)[1], mat('#7fa8a8', .3))
    obj(b.done())
    lamp((.73, 1.75, .62), 3, '#ffa85c', .02)
    b, lf, G = Build(), leaf([(0, 0), (.16, .2), (.2, .42), (.13, .72), (0, 1)], .2), random.Random(3)
    b.add(*lathe(smoothp([(0, 0), (.14, 0), (.19, .2), (.17, .34), (.15, .34), (0, .3)], 4), 40), mat('#d9b9a0', .7))
    lm = mat('#4f8a74', .5, translucent=.3, vary=.3)
    for i in range(26):
        a, L = i * 2.4, G.uniform(.35, .95)
        r = .32 * G.random() + .08
        e = (r * math.cos(a), r * math.sin(a), .3 + L)
        b.add(*tube([(0, 0, .3), (e[0] * .4, e[1] * .4, .3 + L * .6), e], .006, 5), lm)
        b.add(tf(lf[0], e, (-.7 + G.gauss(0, .2), 0, a - pi / 2), G.uniform(.22, .34)), lf[1], lm)
    obj(b.done(), (1.35, 2.7, 0))
    camera((0, -1.9, 1.15), (0, 2, .95), 36)

@scene()
def work_desk():
    sky('teal', 14, 6, 1.5, mist=.003, low=.01, depth=8, clouds=.7, start=4, fill=.9, key=(-50, 30))
    shore(12, 75, 80, '#3d5f6a', '#2d5560', gap=12, n=500)
    water(-3, '#174250', .08, .8)
    wall, fr = mat('#31505e', .9), mat('#6a4a40', .5, shade=grain('#6a4a40'))
    W, z0, z1 = .86, .98, 2.35
    for x0, x1, a, c in ((-4, -W, 0, 4), (W, 4, 0, 4), (-W, W, 0, z0), (-W, W, z1, 4)):
        obj(mesh(*box(x1 - x0, .12, c - a), wall, False), ((x0 + x1) / 2, 1.0, (a + c) / 2))
    for x, z, w, h in ((-W, (z0 + z1) / 2, .07, z1 - z0 + .07), (W, (z0 + z1) / 2, .07, z1 - z0 + .07),
            (0, z0, 2 * W + .07, .07), (0, z1, 2 * W + .07, .07), (0, (z0 + z1) / 2, .035, z1 - z0),
            (0, z0 + .95, 2 * W, .03)):
        obj(mesh(*box(w, .16 if w > h else .168, h), fr, False), (x, .97, z))
    obj(mesh(*box(2.3, .74, .045), mat('#a87450', .4, spec=.4, shade=grain('#a87450')), False), (0, .5, .74))
    t = .7625
    al = mat('#c9ced6', .3, metal=.8)
    obj(mesh(*box(.36, .25, .014), al, False), (0, .42, t + .007))
    obj(mesh(*box(.36, .008, .235), al, False), (0, .575, t + .128), (-.25, 0, 0))
    obj(mesh(*box(.335, .002, .21), glow('#8fb8c4', .35), False), (0, .569, t + .128), (-.25, 0, 0))
    obj(mesh(*box(.31, .11, .002), mat('#3a4550'), False), (0, .45, t + .0145))
    b, k = Build(), mat('#d98a5c', .35)
    b.add(*lathe([(0, 0), (.085, 0), (.085, .018), (.012, .024)], 40), k)
    b.add(*tube([(0, 0, .02), (-.06, 0, .22), (.05, 0, .40), (.13, 0, .42)], .0075, 10), k)
    b.add(tf(lathe(smoothp([(.095, -.09), (.075, -.03), (.035, .02), (.018, .035)], 4), 40)[0], (.14, 0, .41),
        (0, -.35, 0)), lathe(smoothp([(0, 0)] * 4, 4), 40)[1], k)
    v, f = ball(3)
    b.add(tf(v, (.15, 0, .365), scale=.034), f, glow('#fff0cf', 9))
    obj(b.done(), (-.56, .6, t))
    lamp((-.40, .6, t + .31), 7, '#ffb870', .03)
    b, _page = Build(), mat('#f2e6d2', .9)
    for i, (w, h, c) in enumerate(((.24, .03, '#c9705c'), (.21, .026, '#e0b070'))):
        b.add(tf(box(w, .16, h)[0], (.48, .58, t + (.015, .043)[i]), (0, 0, .15 - i * .25)), box(1, 1, 1)[1],
            mat(c, .6))
    p = smoothp([(0, .004), (.034, .004), (.041, .02), (.043, .05), (.0435, .088), (.041, .089), (.0395, .05),
        (.035, .02), (0, .012)], 4)
    b.add(tf(lathe(p, 40)[0], (.31, .40, t)), lathe(p, 40)[1], mat('#e9ddd0', .35))
    lf, G = leaf(), random.Random(2)
    b.add(tf(lathe(smoothp([(0, 0), (.05, 0), (.065, .06), (.06, .11), (0, .1)], 3), 30)[0], (.72, .66, t)),
        lathe(smoothp([(0, 0)] * 5, 3), 30)[1], mat('#e0cbb8', .7))
    lm = mat('#5fa088', .5, translucent=.3)
    for i in range(34):
        a, L = i * 2.4, G.uniform(.06, .3)
        r = .12 * G.random()
        e = (.72 + r * math.cos(a), .66 + r * math.sin(a), t + .1 + L)
        b.add(*tube([(.72, .66, t + .1), e], .0025, 4), lm)
        b.add(tf(lf[0], e, (-.7, 0, a - pi / 2), G.uniform(.07, .12)), lf[1], lm)
    obj(b.done())
    area((-.9, -1.3, 2.4), (0, .6, .9), 20, 1, '#ffd9b0')
    camera((0, -1.25, 1.32), (0, .9, 1.36), 35)

# ---------- people, and pictures in portrait format
@scene()
def lake_figure():
    sky('dusk', 0, 5, 2.2, mist=.0024, low=.010, depth=6, clouds=.8, key=(-55, 30), fill=1.2)
    disc((0, 1, .105), 1400, 8, '#ffedcc', 1.6)
    shore(6, 80, 110, '#4b5a7a', '#3a4f6a', gap=0, n=800, top='#6d7a90')
    water(0, '#22375c', .12, .7)
    r = rocks('#4f5a72', top=('#74809a', .6, .95), lump=.25)
    obj(r[1], (0, 7.3, -.25), (0, 0, .4), (1.7, 1.25, .75))
    obj(r[2], (2.2, 8.6, -.1), (0, 0, 2), (.6, .5, .35))
    obj(r[0], (-2.3, 8.2, -.1), (0, 0, 1), (.8, .6, .4))
    figure((0, 7.15, .47), pi, s=1.25)
    area((-3, 4, 4), (0, 7.1, 1), 110, 1.5, '#ffd9b8')
    b = bird(.5, '#3a3a5c')
    for x, y, z in ((6, 42, 17), (8, 43, 18), (9.8, 44, 17.6)): obj(b, (x, y, z), (.1, -.1, .2), .9)
    camera((0, 0, 2.0), (0, 7, 1.95), 40)

@scene(720, 1066)
def intro_path():
    sky('violet', 5, 7, 2.2, mist=.0014, low=.006, depth=10, clouds=.7, key=(-60, 30), fill=1.1, light=1.1)
    stars(1100, 1600, .18)
    f = lambda x, y: 62 * np.exp(-((x - 4) / 44) ** 2 - ((y - 150) / 62) ** 2) * (.8 + .4
        * fbm(x / 34, y / 34, 4)) + 26 * np.exp(-((x - 4) / 13) ** 2 - ((y - 152) / 17) ** 2) + 2 * fbm(x / 10, y / 10,
        5) + np.clip((y - 240) / 200, 0, 1) * 90 * fbm(x / 90, y / 90, 6, ridge=True)
    land(f, -10, 640, mat('#474a78', top=('#6266a0', .78, .95)), 60, .6, nx=420, ny=460, power=1.4)
    px = lambda t: 4 + 30 * math.sin(t * 13.5 + .6) * (1 - t) ** .8 * (.35 + .65 * min(1, t * 3))
    v, q = ball(2)
    m = glow('#ffcf8c', 7)
    b = Build()
    L = []
    for i in range(92):
        t = i / 91
        x, y = px(t), 14 + 134 * t
        z = float(f(x, y))
        b.add(tf(v, (x, y, z + .5), scale=.12 + .0026 * y), q, m)
        L.append((x, y, z))
    obj(b.done())
    [lamp((x, y, z + 1.6), 50 + y * 1.6, '#ffb765', .4) for x, y, z in L[::4]]
    scatter(pines('#34406e', 5), 1500, lambda G: (G.uniform(-110, 110), 16 + 200 * G.random()), (3.5, 7), 4, f,
        keep=lambda x, y: f(x, y) < 46 and abs(x) < 20 + y * .6 and vn(x / 13, y / 13, 5) > .46
        and all(abs(x - a) + abs(y - c) * .7 > 4 for a, c, _ in L))
    z = float(f(4, 150))
    b = Build()
    b.add(*tube([(4, 150, z - 1), (4, 150, z + 8)], .22, 8), mat('#e9ddd0'))
    b.add([(4 + .2, 150, z + 8), (9.6, 150, z + 6.7), (4 + .2, 150, z + 5)], [(0, 1, 2)], mat('#e2725b', emit=.5))
    obj(b.done())
    camera((0, -14, 15), (2, 100, 44), 34)

@scene(720, 1066)
def intro_plan():
    sky('teal', 0, 7, 2.2, mist=.0022, low=.010, depth=6, clouds=.8, key=(-55, 30), fill=1.2)
    disc((0, 1, .25), 1400, 12, '#ffedcc', 1.4, crater=True)
    stars(400, 1600, .45)
    shore(6, 70, 110, '#3d5f6a', '#2d5560', gap=0, n=800)
    water(0, '#174250', .12, .7)
    jetty(-3, 9.4, 0, 2.3, .55, '#6b6268')
    figure((0, 8.5, .6), pi, who='amara', wear=(('leggings', '#e9dcc9'), ('tank', '#e9dcc9')), s=1.3)
    area((-3, 5, 4), (0, 8.5, 1), 110, 1.5, '#ffe2c4')
    lantern((-.85, 8.7, .58), .3, 16)
    lantern((.85, 8.7, .58), .3, 16)
    camera((0, .5, 2.6), (0, 8.5, 3.3), 36)

@scene(720, 1066)
def intro_insight():
    sky('dusk', 0, 5, 2.2, mist=.0024, low=.010, depth=7, clouds=.7, key=(-60, 30), fill=1.1)
    f = lambda x, y: 2 * np.exp(-(x / 9) ** 2 - ((y - 15) / 8) ** 2) + .3 * fbm(x / 5, y / 5,
        3) + np.clip((y - 40) / 220, 0, 1) * 70 * fbm(x / 75, y / 75, 5)
    land(f, -5, 460, mat('#4a5878', top=('#5f708c', .9, .99)), 24, .9)
    cs = ('#7a5a94', '#b07aa8', '#e0a3b4', '#5f4f88')
    obj(crown(cs, 9, 23000, 32, .46, .36, .56, .019, bare=.30, fat=.042), (0, 15, float(f(0, 15)) - .1), scale=10)
    scatter([grass('#6a7f98', seed=i, n=170, h=(.1, .34), r=.6, wind=.2) for i in range(3)], 900,
        lambda G: (G.uniform(-11, 11), 3 + 20 * G.random()), (.7, 1.2), 2, f)
    G = random.Random(6)
    th = mat('#3a2c40')
    for i in range(15):
        a, r = i * 2.4, 3.9 * math.sqrt((i + .5) / 15)
        x, y, z = r * math.cos(a), 14.2 + r * math.sin(a) * .6, 4.1 + G.uniform(-.6, 1.1)
        lantern((x, y, z), .42, 34, power=5, lit=i % 2 == 0)
        obj(mesh(*tube([(x, y, z + .55), (x, y, z + 3)], .012, 4), th))
    scatter(pines('#44527a'), 420, lambda G: (G.uniform(-150, 150), G.uniform(55, 200)), (5, 9), 5, f)
    flying(cs, 90, (-5, 5), (9, 15), (2.4, 8), (.07, .13))
    stars(500, 1600, .35)
    camera((0, -1, 2.6), (0, 15, 6.2), 33)

@scene(720, 1280)
def welcome():
    sky('dawn', 0, 7, 2.6, mist=.0022, low=.010, depth=7, clouds=.6, key=(-55, 30), fill=.6, near='#a9b8cc',
        far=140)
    disc((0, 1, .12), 1400, 6, '#fff6e4', 1.3)
    shore(6, 80, 100, '#6f8ca0', '#5f8496', gap=0, n=900, top='#8fa9b4')
    water(0, '#4f7a90', .10, .7)
    G = random.Random(8)
    p = [pad('#5f9f90'), pad('#4f8f8a')]
    fl = [flower(), flower('#f4d3cf', '#fff3ea')]
    used = []
    for x, y, s in ((-.5, 3.6, .5), (.75, 4.6, .5), (-.9, 6.2, .5), (1.5, 7.5, .5)):
        obj(fl[len(used) % 2], (x, y, -.035), (0, 0, x * 9), s * 1.3)
        used.append((x, y, s * .8))
    for i in range(700):
        x, y = G.uniform(-9, 9), 3 + 20 * G.random() ** 1.4
        s = G.uniform(.2, .42)
        if all(math.hypot(x - a, y - b) > s + c for a, b, c in used) and vn(x / 2.2, y / 3, 9) > .45:
            used.append((x, y, s))
            obj(G.choice(p), (x, y, .01), (0, 0, G.uniform(0, 6)), s)
        if len(used) > 100: break
    camera((0, 0, 1.5), (0, 10, 3.4), 28)

build, width, height = ALL[job.scene]
build()
shoot(width, height)
