# Patterns of all clothes, in metres and in the body's coordinates, and what is painted on them. A new garment needs
# half an outline (see tee(), the shortest one), a function that paints it, and five lines in wear.py.
import inspect

from drape import *
from paint import *

G = {}

def garment(f):
    G[f.__name__] = f
    return f

def sleeved(neck, shoulder, under, sleeve, ang, width, waist, hem, length):
    """Returns half the outline of a top, from the side of the neck on. `shoulder`: its tip; `under`: the underarm;
    `sleeve`, `ang`: the sleeve's length and angle below horizontal; `width`: that of the cuff; `waist`, `hem`: half
    widths; `length`: the height of the hem."""
    a = np.radians(ang)
    d = np.array([np.cos(a), -np.sin(a)])
    s = np.array(shoulder)
    t = s + d * sleeve
    b = t + width * np.array([-np.sin(a), -np.cos(a)])
    u = np.array(under)
    return [('seam-top', [neck, s + (np.array(neck) - s) * .45 + [0, .002], s, s + d * sleeve * .3 + [0, -.004], t]),
        ('cuff', [t, b]), ('seam-under', [b, b + (u - b) * .8, u + (b - u) * .02 + [0, -.006], ], 1),
        ('seam-side', [u + (b - u) * .02 + [0, -.006], [waist, (u[1] + length) / 2], [hem, length]]),
        ('hem', [[hem, length], [0, length]])]

def neck(x, y, front, square=.3):
    return [('neck',
        [(0, front), (x * .55, front + (y - front) * .20 * (1 - square)), (x * .9, front + (y - front) * .60), (x, y)])]

def ribs(s, ang, sleeve, hem, wide=.06, tight=.84, cuff=.78):
    """Returns a `metric` for drape(): elastic bands at the hem and the cuffs, where the cloth is shorter around the
    body."""
    a = np.radians(ang)
    def f(m, panel):
        n = len(m)
        g = np.zeros(n)
        s1 = np.ones(n)
        s2 = np.ones(n)
        h = m[:, 1] < hem + wide
        s1[h] = tight
        t = (np.abs(m[:, 0]) - s[0]) * np.cos(a) - (m[:, 1] - s[1]) * np.sin(a)
        c = (t > sleeve - wide) & ~h
        g[c] = -a * np.sign(m[c, 0])
        s2[c] = cuff
        return g, s1, s2
    return f

@garment
def tee():
    out = sleeved((.088, 1.518), (.225, 1.470), (.272, 1.245), .20, 22, .185, .268, .27, .80)
    return drape('tee', Body('man'), neck(.088, 1.518, 1.425) + out, neck(.088, 1.518, 1.498) + out, arm0=68, arm1=26,
        radii=(.049, .060, .045))

# ---- tops for women --------------------------------------------------------------------------------------------------
def slim(name, shoulder=(.172, 1.338), under=(.205, 1.135), sleeve=.150, ang=24, width=.150, front=1.275, hem=.800,
        **k):
    out = sleeved((.080, 1.378), shoulder, under, sleeve, ang, width, .186, .212, hem)
    return drape(name, Body('woman'), neck(.080, 1.378, front) + out, neck(.080, 1.378, 1.352) + out,
        **dict(dict(arm0=66, arm1=24, radii=(.043, .044, .036), h=.0058), **k))

@garment
def slimtee(): return slim('slimtee')

@garment
def rolled(): return slim('rolled', sleeve=.225, width=.142, front=1.225, hem=.775, bend=2e-4)

@garment
def threequarter(): return slim('threequarter', sleeve=.385, ang=30, width=.112, arm0=61, arm1=22, hem=.790, steps=4500)

@garment
def petal(): return slim('petal', sleeve=.135, width=.172, front=1.262, hem=.785, bend=2e-4)

@garment
def sleeveless():
    out = [('seam-top', [(.080, 1.352), (.142, 1.330)]),
        ('arm', [(.142, 1.330), (.136, 1.25), (.152, 1.185), (.200, 1.150)]),
        ('seam-side', [(.200, 1.150), (.186, .98), (.214, .785)]), ('hem', [(.214, .785), (0, .780)])]
    top = lambda y: [('neck', [(0, y), (.045, y + .006), (.072, y + (1.352 - y) * .45), (.080, 1.352)])]
    return drape('sleeveless', Body('woman'), top(1.255) + out, top(1.325) + out, pins=straps(), radii=(0, 0, 0),
        bend=2e-4, h=.0058, steps=4500)

@garment
def jumper():
    s = (.235, 1.468)
    out = sleeved((.090, 1.520), s, (.285, 1.215), .575, 32, .105, .285, .275, .80)
    return drape('jumper', Body('man'), neck(.09, 1.52, 1.435) + out, neck(.09, 1.52, 1.50) + out, arm0=61, arm1=21,
        metric=ribs(s, 32, .575, .80, .065, .80, .70), bend=3e-5, gap=.006, h=.0068, steps=4500)

@garment
def hoodie():
    s = (.245, 1.465)
    out = sleeved((.098, 1.520), s, (.300, 1.205), .575, 32, .115, .300, .29, .79)
    return drape('hoodie', Body('man'), neck(.098, 1.52, 1.425) + out, neck(.098, 1.52, 1.495) + out, arm0=61, arm1=22,
        metric=ribs(s, 32, .575, .79, .065, .80, .68), bend=4e-5, gap=.007, h=.0068, steps=4500)

@garment
def hood():
    sew('hoodie', 'hoodie')
    """Hangs over a head that is not there, its lower edge sewn to the hoodie's neck."""
    out = [('face', [(.128, .0), (.132, .15), (.118, .335)]),
        ('seam-side', [(.118, .335), (.02, .350), (-.085, .315), (-.142, .215), (-.148, .10), (-.125, .0)]),
        ('join', [(-.125, .0), (-.04, -.018), (.05, -.016), (.128, .0)])]
    d = np.load(f'{WORK}/cloth-hoodie.npz', allow_pickle=True)
    x, K, uv = d['x'].astype(float), d['K'], d['uv']
    r = x[(K == 'neck') | ((K == 'seam-top') & (np.abs(uv[:, 0]) < .0985))]
    r = r[r[:, 0] >= -1e-3]
    c = r[:, 2].mean()
    r = r[np.argsort(np.arctan2(r[:, 0], r[:, 2] - c))]
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(r, axis=0), axis=1))]
    print('neck half', s[-1].round(3))
    base = r[:, 1].mean()
    def start(uv, panel, x):
        u = np.clip((uv[:, 0] + .008) / .150, -1, 1)
        w = .125 * np.sqrt(1 - np.where(u < 0, u, u * .55) ** 2)
        q = np.c_[w * np.where(panel == 1, -1, 1), base + .02 + uv[:, 1], .095 + uv[:, 0]]
        q[panel == 2, 0] = 0
        top = np.clip((uv[:, 1] - .22) / .13, 0, 1)
        q[:, 0] *= np.sqrt(1 - top ** 2 * .96)
        return q, np.r_[0, 1.60, .075, 0, 1.705, .070, 0, 1.71, .070]
    def pins(body, uv, K, panel):
        i = np.where((K == 'join') | ((K == 'face') & (uv[:, 1] < .002)) | ((K == 'seam-side') & (uv[:, 1] < .002)))[0]
        f = np.clip((.128 - uv[i, 0]) / .253, 0, 1) * s[-1]
        q = np.stack([np.interp(f, s, r[:, k]) for k in range(3)], 1)
        q[panel[i] == 1, 0] *= -1
        q[:, 1] += .001
        return i, q
    return drape('hood', Body('man'), out, out, mirror=False, start=start, pins=pins, radii=(.094, .098, .09),
        bend=2e-5, gap=.006, h=.0064, steps=3500, gravity=7, selfr=.4)

@garment
def shirt():
    s = (.228, 1.470)
    out = sleeved((.076, 1.522), s, (.268, 1.235), .585, 32, .122, .262, .27, .84)
    out[-1] = ('hem', [(.27, .84), (.235, .805), (.16, .772), (0, .765)])
    a = ribs(s, 32, .585, -9, .062, 1, .82)
    return drape('shirt', Body('man'), neck(.076, 1.522, 1.455) + out, neck(.076, 1.522, 1.505) + out, arm0=61, arm1=22,
        metric=a, bend=1.6e-4, steps=4500)

@garment
def jacket():
    s = (.242, 1.468)
    out = sleeved((.085, 1.522), s, (.290, 1.215), .575, 32, .122, .282, .262, .88)
    a = ribs(s, 32, .575, -9, .055, 1, .82)
    return drape('jacket', Body('man'), neck(.085, 1.522, 1.445) + out, neck(.085, 1.522, 1.502) + out, arm0=61,
        arm1=23, metric=a, bend=2.5e-5, gap=.008, h=.0068, steps=4500)

@garment
def coat():
    s = (.245, 1.468)
    out = sleeved((.090, 1.524), s, (.292, 1.205), .585, 32, .145, .292, .325, .50)
    return drape('coat', Body('man'), neck(.09, 1.524, 1.43) + out, neck(.09, 1.524, 1.502) + out, arm0=61, arm1=22,
        bend=1.5e-5, gap=.011, h=.0078, steps=4500, radii=(.049, .052, .038))

def legs(waist, top, back, hip, hipy, crotch, knee, kneey, hem, hemy):
    """Returns half outlines of trousers. `waist`, `hip`: half widths; `knee`, `hem`: (inner, outer) edges of a leg."""
    out = [('seam-side', [(waist, top), (hip, hipy), (knee[1], kneey), (hem[1], hemy)]),
        ('hem', [(hem[1], hemy), (hem[0], hemy)]),
        ('seam-in', [(hem[0], hemy), (knee[0], kneey), (.026, crotch - .11), (.017, crotch - .035), (0, crotch)])]
    return [('waist', [(0, top - .012), (waist * .5, top - .009), (waist, top)])] + out, [
        ('waist', [(0, back), (waist * .5, back - .012), (waist, top)])] + out

def trousers(name, body, level, *cut, **k):
    front, back = legs(*cut)
    return drape(name, Body(body), front, back, pins=waistband(level, cut[0]), radii=(0, 0, 0),
        **dict(dict(bend=4e-5, gap=.005, h=.0066, friction=.4, steps=4500), **k))

@garment
def jeans():
    return trousers('jeans', 'man', 1.0, .217, 1.015, 1.060, .286, .82, .725, (.034, .280), .46, (.066, .272), .045)

@garment
def slimjeans():
    return trousers('slimjeans', 'man', 1.0, .217, 1.015, 1.060, .280, .82, .725, (.050, .262), .46, (.094, .252), .070)

@garment
def joggers():
    return trousers('joggers', 'man', 1.0, .217, 1.02, 1.06, .290, .82, .72, (.036, .280), .46, (.070, .262), .075,
        metric=ribs((9, 9), 0, 9, .075, .055, .62), bend=3e-5)

@garment
def trackjacket():
    s = (.242, 1.468)
    out = sleeved((.088, 1.522), s, (.290, 1.215), .575, 32, .112, .292, .282, .80)
    return drape('trackjacket', Body('man'), neck(.088, 1.522, 1.450) + out, neck(.088, 1.522, 1.502) + out, arm0=61,
        arm1=22, metric=ribs(s, 32, .575, .80, .055, .86, .70), bend=3e-5, gap=.009, h=.0068, steps=4500)

@garment
def dress():
    top = lambda y: [('neck', [(0, y), (.05, y + .004), (.080, y + (1.350 - y) * .35), (.086, 1.350)])]
    out = [('seam-top', [(.086, 1.350), (.128, 1.337)]),
        ('arm', [(.128, 1.337), (.128, 1.26), (.146, 1.200), (.200, 1.168)]),
        ('seam-side', [(.200, 1.168), (.180, 1.06), (.178, 1.035), (.205, .95), (.315, .42)], 2),
        ('hem', [(.315, .42), (.16, .405), (0, .40)])]
    def m(p, panel):
        n = len(p)
        s = np.ones(n)
        s[p[:, 1] < 1.035] = 1.75
        return np.zeros(n), s, np.ones(n)
    return drape('dress', Body('woman'), top(1.215) + out, top(1.27) + out, pins=straps(), tube=(1.16, 1.04),
        radii=(0, 0, 0), metric=m, bend=2e-4, h=.0064, friction=.4, steps=7000, dt=.0006, gravity=8, gap=.003,
        selfr=.95)

@garment
def gown():
    out = [('seam-top', [(.092, 1.349), (.122, 1.339)]),
        ('arm', [(.122, 1.339), (.122, 1.26), (.142, 1.200), (.198, 1.166)]),
        ('seam-side', [(.198, 1.166), (.176, 1.07), (.173, 1.05), (.215, .95), (.385, .075)], 2),
        ('hem', [(.385, .075), (.19, .050), (0, .040)])]
    def m(p, panel):
        n = len(p)
        s = np.ones(n)
        s[p[:, 1] < 1.052] = 1.45
        return np.zeros(n), s, np.ones(n)
    return drape('gown', Body('woman'), [('neck', [(0, 1.165), (.046, 1.25), (.092, 1.349)], 1)] + out,
        [('neck', [(0, 1.20), (.046, 1.27), (.092, 1.349)], 1)] + out, pins=straps(), tube=(1.16, 1.05),
        radii=(0, 0, 0), metric=m, bend=2e-4, h=.0068, friction=.4, steps=7500, dt=.0006, gravity=6, gap=.003,
        selfr=.95, damp=9)

# ---- what is painted on the panels -----------------------------------------------------------------------------------
def panels(name, color, f, size=3072, save=None):
    """Calls f(panel, side, half) to paint the front and the back. half[kind]: a curve of the outline, on the wearer's
    left."""
    save = save or name
    if save != WANTED: return
    d = np.load(f'{WORK}/cloth-{name}.npz', allow_pickle=True)
    box = {}
    for side, h, b in (('front', 'half0', 'B0'), ('back', 'half1', 'B1')):
        p = Panel(d[b], color, size)
        c = {q[0]: dense(q[1], k=(list(q) + [3])[2]) for q in d[h]}
        f(p, side, c)
        box[side] = [float(v) for v in p.save(f'{WORK}/panels/{save}-{side}')]
    json.dump(box, open(f'{WORK}/panels/{save}.json', 'w'))

P = {}

def paints(f):
    P[f.__name__] = f
    return f

def hem(p, c, width, thread, double=True, pucker=.22):
    """A turned-up hem: puckered cloth, and one or two rows of stitches. `c` runs clockwise, so the inside is to its
    right."""
    q = offset(c, -width)
    p.pucker(offset(c, -width * .6), pucker, width=width * .9)
    p.stitch(q, thread)
    if double: p.stitch(offset(c, -width + .005), thread)

def strip(c, w, a=0.):
    """Returns the strip along an edge that begins `a` and ends `w` metres inside it."""
    return np.r_[offset(c, -a), offset(c, -w)[::-1]]

def armhole(p, s, u, thread=None, pucker=.25):
    s, u = np.array(s), np.array(u)
    c = np.array([s, s + [-.019, -.075], u + [-.058, .075], u])
    p.seam(c, .55, pucker=pucker)
    if thread: [p.stitch(offset(dense(c), d), thread) for d in (.0022, .0085)]

def rect(x, y, w, h):
    return [(x - w / 2, y - h / 2), (x + w / 2, y - h / 2), (x + w / 2, y + h / 2), (x - w / 2, y + h / 2)]

def loops(p, xs, y, thread, h=.055, lift=1.3):
    """Belt loops."""
    for x in xs:
        p.patch(rect(x, y, .011, h), lift, tint=1.03)
        for d in (-.0035, .0035): p.stitch([(x + d, y - h / 2), (x + d, y + h / 2)], thread, sides=False)
        for d in (-h / 2 + .003, h / 2 - .003):
            p.stitch([(x - .005, y + d), (x + .005, y + d)], thread, sides=False, gap=.0002)

def ink(p, color, *shapes):
    """Prints shapes on the cloth. The relief of the weave stays visible under the colour."""
    m = np.zeros((p.n, p.n), 'u1')
    for q in shapes: cv2.fillPoly(m, [np.round(p.px(np.array(q)) * 16).astype('i4')], 255, cv2.LINE_AA, 4)
    m = m[..., None].astype('f') / 255 * .96
    p.col = p.col * (1 - m) + rgb255(color) * m

def disc(x, y, r, a=0., b=2 * np.pi):
    t = np.linspace(a, b, 90)
    return np.stack([x + r * np.cos(t), y + r * np.sin(t)], 1)

def sunset(p, side, cloth):
    """A print on the chest: a setting sun, cut into stripes."""
    if side == 'back': return
    for r, c in ((.098, '#efd9b4'), (.078, '#e9a25c'), (.056, '#d9674a')): ink(p, c, disc(0, 1.285, r))
    ink(p, cloth, *[rect(0, 1.272 - i * .0195, .26, .005 + .002 * i) for i in range(5)])

def bands(p, side, cloth):
    ink(p, '#26262a', *[rect(0, y, .9, h) for y, h in ((1.335, .070), (1.250, .034), (1.192, .014))])

def leaves(p, side, cloth):
    """A print of small leaves, evenly scattered."""
    r = np.random.RandomState(4 if side == 'front' else 5)
    t = np.linspace(0, np.pi, 12)
    leaf = np.r_[np.stack([np.cos(t), np.sin(t) * .34], 1),
        np.stack([np.cos(t[::-1]), -np.sin(t[::-1]) * .34], 1)] * .0105
    out = {0: [], 1: []}
    for i in range(-9, 10):
        for j in range(-11, 12):
            a = r.uniform(0, np.pi)
            out[(i + j) % 3 == 0].append(leaf @ np.array([[np.cos(a), np.sin(a)], [-np.sin(a), np.cos(a)]])
                + [(i + j % 2 / 2) * .056 + r.normal() * .004, 1.16 + j * .036 + r.normal() * .003])
    ink(p, '#efdcc0', *out[0])
    ink(p, '#e2a06a', *out[1])

TEES = {'-ink': ('#38414f', '#2b3340'), '-grey': ('#8b8d91', '#77797d'),     # colours of cloth and thread, print
        '-sunset': ('#6b1e2c', '#551722', sunset), '-leaves': ('#6b1e2c', '#551722', leaves), '-bands': ('#e0a92e', '#c8932a', bands)}

def jersey(name, arm, colors=TEES):
    for v, (color, thread, *more) in colors.items():
        def f(p, side, c):
            for g in more: g(p, side, color)
            p.noise(.05, .012, 3)
            p.noise(.045, 0, 11, (1, .7), .7)
            p.seam(arm, .55)
            p.pucker(arm, .25)
            p.seam(c['seam-side'], .4, pucker=.3)
            p.seam(c['seam-top'], .3)
            p.seam(c['seam-under'], .3)
            hem(p, c['hem'], .022, thread)
            hem(p, c['cuff'], .020, thread)
            p.stitch(offset(c['neck'], -.006), thread, h=.2)
        panels(name, color, f, save=name + v)

@paints
def tee(): jersey('tee', [(.225, 1.47), (.207, 1.40), (.215, 1.315), (.272, 1.245)])

SLIM = [(.172, 1.338), (.157, 1.275), (.162, 1.20), (.205, 1.135)]

@paints
def slimtee(): jersey('slimtee', SLIM, colors={'-grey': ('#a3a5a9', '#8d8f93'), '-slate': ('#5c636c', '#4c525a')})

@paints
def threequarter(): jersey('threequarter', SLIM, colors={'': ('#74202f', '#5c1925')})

@paints
def rolled():
    T = '#c9d6df'
    def f(p, side, c):
        p.noise(.040, 0, 12, (1, .6), .8)
        p.seam(SLIM, .5, pucker=.3)
        p.seam(c['seam-side'], .5, pucker=.3)
        p.seam(c['seam-top'], .4)
        p.seam(c['seam-under'], .4)
        hem(p, c['hem'], .014, T, False)
        p.stitch(offset(c['neck'], -.008), T)
        if side == 'front':
            k = rect(0, 1.155, .030, .16)
            p.patch(k, .8)
            p.stitch(np.array([*k, k[0]]) * [.8, 1] + [0, .0], T, False, k=1)
    panels('rolled', '#dfe6ea', f)

@paints
def sleeveless():
    T = '#b8604c'
    def f(p, side, c):
        for k in ('neck', 'arm'):
            p.h += p.mask(strip(c[k], .010), .0006, True) * .5
            p.seam(offset(c[k], -.010), .35, pucker=.15)
        p.noise(.045, 0, 12, (1, .7), .6)
        p.seam(c['seam-side'], .5, pucker=.25)
        p.seam(c['seam-top'], .4)
        hem(p, c['hem'], .012, T, False)
        if side == 'front': p.seam([(.185, 1.10), (.150, 1.125), (.108, 1.138)], .5, pucker=.2)
    panels('sleeveless', '#cd7560', f)

@paints
def petal():
    T = '#c99a2c'
    def f(p, side, c):
        p.noise(.045, 0, 12, (1, .7), .6)
        p.seam(SLIM, .6, pucker=.45)
        p.seam(c['seam-side'], .5, pucker=.25)
        p.seam(c['seam-top'], .3)
        hem(p, c['hem'], .012, T, False)
        p.stitch(offset(c['neck'], -.007), T)
        if side == 'front':  # petal sleeves: the edge where one petal overlaps the other
            k = dense([(.182, 1.325), (.206, 1.262), (.246, 1.205), (.262, 1.120)])
            p.h += p.mask(np.r_[k, [(.40, 1.12), (.40, 1.34)]], .0007, True) * 1.7
            p.col *= 1 - .38 * cv2.GaussianBlur(p.lines([k, k * [-1, 1]], .0016), (0, 0), .0015 * p.k)[..., None]
            p.stitch(offset(k, .005), T)
    panels('petal', '#e6b53c', f)

@paints
def jumper():
    s, ang = (.235, 1.468), float(np.radians(32))
    def cable(p, X, Y, at, m, w=.017, turn=.062):
        f = 2 * np.pi * Y / turn
        o = np.zeros_like(X)
        x = X - at
        r = w * .40
        for k in range(2):
            c = w * .42 * np.sin(f + np.pi * k)
            d = np.cos(f + np.pi * k)
            b = np.sqrt(np.clip(1 - ((x - c) / r) ** 2, 0, 1)) * (.72 + .28 * d)
            o = np.maximum(o, b)
        edge = np.exp(-((np.abs(x) - w * 1.08) / .0022) ** 2)
        p.h += m * (2.5 * o - 1.0 * edge)
        p.col *= 1 + (m * (.09 * o - .16 * edge - .06 * (np.abs(x) < w) * (o < .12)))[..., None]
    def f(p, side, c):
        X, Y = p.xy()
        X, Y = X.astype('f'), Y.astype('f')
        A = np.abs(X)
        t = (A - s[0]) * np.cos(ang) - (Y - s[1]) * np.sin(ang)
        q = (A - s[0]) * np.sin(ang) + (Y - s[1]) * np.cos(ang)
        sl = ((A - .235) * (1.215 - 1.468) - (Y - 1.468) * (.285 - .235)) > 0
        sl = ~sl if sl[p.n // 2, p.n // 2] else sl
        hem_, cuff = Y < .863, sl & (t > .512)
        m = (~sl & ~hem_).astype('f')
        m2 = (sl & ~cuff).astype('f')
        for x in (-.184, -.092, 0, .092, .184): cable(p, X, Y + (.031 if x in (-.092, .092) else 0), x, m)
        cable(p, q, t, -.088, m2)
        for z, k in ((X, hem_), (q, cuff)):
            r = np.cos(2 * np.pi * z / .0076)
            p.h += k * .85 * r
            p.col *= 1 + (k * .10 * r)[..., None]
        armhole(p, (.235, 1.468), (.285, 1.215))
        p.seam(c['seam-side'], .5)
        p.seam(c['seam-top'], .4)
        p.seam([(-.3, .864), (.3, .864)], .8, sides=False, pucker=0)
    panels('jumper', '#e9e0d0', f)

# colours of cloth, thread and buttonholes
SHIRTS = {'': ('#a9c0d8', '#c3d3e4', '#8fa9c6'), '-white': ('#e9e8e4', '#d6d4ce', '#c2bfb7'),
    '-rose': ('#d9a5a2', '#e6bfbb', '#b98380'), '-olive': ('#8e9274', '#a7ab8e', '#6c7056')}

@paints
def shirt():
    def f(p, side, c, T, hole):
        p.noise(.040, 0, 12, (1, .6), .9)
        armhole(p, (.228, 1.47), (.268, 1.235), pucker=.3)
        p.stitch(offset(dense([(.228, 1.47), (.209, 1.395), (.210, 1.31), (.268, 1.235)]), .006), T)
        p.seam(c['seam-side'], .5, pucker=.35)
        p.seam(c['seam-under'], .4, pucker=.3)
        hem(p, c['hem'], .007, T, False)
        cu = strip(c['cuff'], .060)
        p.patch(cu, .8, True)
        for d in (.004, .056): p.stitch(offset(c['cuff'], -d), T)
        if side == 'front':
            p.patch(rect(0, 1.10, .034, .72), .9)
            for x in (-.0125, .0125): p.stitch([(x, 1.46), (x, .76)], T, sides=False)
            p.pucker([(.017, 1.45), (.017, .77)], .3)
            k = [(.075, 1.325), (.180, 1.325), (.180, 1.215), (.1275, 1.195), (.075, 1.215)]
            p.patch(k, .7)
            q = [(.0775, 1.323), (.0775, 1.2165), (.1275, 1.1975), (.1775, 1.2165), (.1775, 1.323)]
            p.stitch(q, T, False, k=1)
            p.stitch([(.076, 1.30), (.179, 1.30)], T, False)
            p.seam([(.082, 1.468 + .038), (.235, 1.45)], .35)
            for y in (1.385, 1.295, 1.205, 1.115, 1.025, .935, .85):
                p.stitch([(0, y - .009), (0, y + .009)], hole, False, gap=0, width=.0014)
        else:
            p.seam([(-.222, 1.405), (0, 1.40), (.222, 1.405)], .5, False)
            p.stitch([(-.222, 1.402), (0, 1.397), (.222, 1.402)], T, False)
            for x in (-.018, .018): p.seam([(x, 1.40), (x * .9, 1.20)], .5, False, pucker=0)
            p.patch([(-.006, 1.412), (.006, 1.412), (.006, 1.378), (-.006, 1.378)], .9)
    for v, (color, *more) in SHIRTS.items(): panels('shirt', color, lambda *a: f(*a, *more), save='shirt' + v)

GOLD = '#c98f4e'

def wash(p, spots, amount=1.):
    """Makes worn places paler. `spots`: [(x, y, x radius, y radius, strength)], mirrored to the other side."""
    X, Y = p.xy()
    for x, y, a, b, k in spots:
        for sg in (1, -1):
            g = np.exp(-((X - sg * x) / a) ** 2 - ((Y - y) / b) ** 2) * k * amount
            p.col += g[..., None] * (np.array([168, 186, 206], 'f') - p.col) * .8

def felled(p, c, sides=True, side=1, pucker=.35):
    """A jeans seam: two rows of thread, pale ridges and dark hollows."""
    c = dense(c)
    p.seam(c, .8, sides, pucker=pucker, dark=.30, width=.0016)
    for d in (.0022, .0085): p.stitch(offset(c, d * side), GOLD, sides)
    p.pucker(offset(c, .005 * side), pucker, sides, width=.008, period=.006)
    m = cv2.GaussianBlur(p.lines(p.both(offset(c, .011 * side), sides), .002), (0, 0), .0016 * p.k) * .5
    p.col += m[..., None] * (np.array([150, 168, 190], 'f') - p.col) * .35

# colour of the cloth, how worn it is
JEANS = {'': ('#40587d', 1), '-dark': ('#2b3c58', .6), '-torn': ('#5b7ba3', 1.5), '-dark-torn': ('#3a4f72', 1.2)}
# holes in torn jeans: x, y, width, height. The upper ones are visible even where a wide screen crops the picture.
TEARS = [(.126, .856, .085, .030), (-.146, .822, .075, .024), (-.140, .520, .120, .060), (.150, .455, .110, .042),
    (-.150, .330, .070, .020), (.152, .270, .080, .024)]

def tear(p, x, y, w, h, seed):
    """A hole in jeans: white threads across it, frayed edges, pale cloth around."""
    r = np.random.RandomState(seed)
    t = np.linspace(0, 2 * np.pi, 60, endpoint=False)
    uneven = 1 + .10 * gaussian_filter(r.normal(size=60), 1.5, mode='wrap') / .4
    hole = np.stack([x + np.sign(np.cos(t)) * np.abs(np.cos(t)) ** .8 * w / 2 * uneven, y + np.sin(t) * h / 2 * uneven], 1)
    X, Y = p.xy()
    worn = np.exp(-((X - x) / w / .75) ** 2 - ((Y - y) / (h * .9 + .012)) ** 2)[..., None] * .75
    p.col += worn * (np.array([196, 210, 224], 'f') - p.col)
    m = p.mask(hole, .0005, False)
    p.col += m[..., None] * (np.array([58, 66, 84], 'f') - p.col)
    p.h -= m * 1.6
    threads = []
    for b in np.arange(y - h / 2, y + h / 2, .0021):
        a = w / 2 * np.sqrt(max(0, 1 - ((b - y) / h * 2) ** 2)) + .006
        sag = r.normal() * .0016 - .001
        if r.rand() < .85: threads.append(dense([(x - a, b), (x + r.normal() * .01, b + sag), (x + a, b)], .002, 2))
    m = p.lines(threads, .0011)
    p.h += m * 1.3
    p.col += m[..., None] * (np.array([232, 234, 232], 'f') - p.col) * .95
    fray = []
    for q in hole[r.randint(0, 60, 70)]: fray.append(np.array([q, q + r.normal(size=2) * [.002, .006]]))
    p.col += p.lines(fray, .0007)[..., None] * (np.array([236, 238, 238], 'f') - p.col) * .8

@paints
def jeans():
    def f(p, side, c, worn, torn):
        front = side == 'front'
        p.noise(.010, .015, 4, (1, .05))
        p.noise(.06, .025, 5)
        wash(p, [(.155, .60, .055, .20, .42), (.15, .36, .05, .10, .20)] if front
            else [(.15, .76, .07, .09, .34), (.15, .45, .06, .10, .22)], worn)
        w = c['waist']
        if front:  # creases from sitting
            for i in range(6):
                y = .835 - i * .016
                k = dense([(.035 + .01 * i, y - .012), (.12, y + .006), (.225, y + .05)])
                m = cv2.GaussianBlur(p.lines(p.both(k, True), .003), (0, 0), .0035 * p.k)
                p.col += m[..., None] * (np.array([150, 168, 190], 'f') - p.col) * .30
        felled(p, c['seam-in'], side=-1)
        p.seam(c['seam-side'], .8, pucker=.4)
        hem(p, c['hem'], .014, GOLD, False, .5)
        if front:
            felled(p, [(0, .97), (0, .74)], False)
            fly = dense([(.036, .965), (.036, .87), (.026, .838), (.002, .825)])
            for d in (0, .0065): p.stitch(offset(fly, d), GOLD, False)
            p.pucker(fly, .35, False)
            k = dense([(.080, .968), (.092, .925), (.130, .898), (.240, .888)])
            p.h += p.mask(np.r_[k, [(.26, .97)]], .0008) * -.9
            p.col *= 1 - .45 * cv2.GaussianBlur(p.lines([k, k * [-1, 1]], .0016), (0, 0), .001 * p.k)[..., None]
            for d in (.0035, .0100): p.stitch(offset(k, -d), GOLD)
            p.patch([(-.175, .935), (-.118, .935), (-.116, .905), (-.120, .890), (-.178, .890)], .8)
            p.stitch([(-.174, .930), (-.120, .930)], GOLD, False)
            if torn:
                for i, place in enumerate(TEARS): tear(p, *place, i)
        else:
            felled(p, [(0, 1.02), (0, .74)], False)
            felled(p, [(0, .945), (.11, .962), (.232, .985)], side=-1)
            # the maker's label
            k = rect(.068, 1.018, .070, .046)
            m = p.mask(k, .0004, False)[..., None]
            p.patch(k, 1.2)
            p.col = p.col * (1 - m) + np.array([150, 98, 58], 'f') * m
        p.patch(strip(w, .040), 1.2, True, 1.02)
        for d in (.0035, .0365): p.stitch(offset(w, -d), GOLD)
        p.pucker(offset(w, -.04), .35)
        loops(p, (-.165, -.070, .070, .165) if front else (-.12, 0, .12), .983 if front else 1.022, GOLD)
        if front: p.stitch([(0, .977), (0, .993)], '#2b3a55', False, gap=0, width=.0016)
    for cut in ('jeans', 'slimjeans'):
        for v, (color, worn) in JEANS.items():
            panels(cut, color, lambda *a: f(*a, worn, 'torn' in v), save=cut + v)

P['slimjeans'] = jeans

# colours of cloth, seams and stripes
TRACKS = {'-plum': ('#7d2f4f', '#5f2039', '#f3e6dc'), '-navy': ('#26344d', '#182338', '#f08a2c'),
    '-green': ('#1f8a6a', '#146650', '#fbf3df')}

def stripe(p, color, c, d, width=.022):
    """A stripe, sewn on beside a seam."""
    m = p.lines(p.both(offset(c, -d), True), width)
    p.col += m[..., None] * (rgb255(color) - p.col)
    p.h += m * .4

def ribbed(p, across, where):
    r = np.cos(2 * np.pi * across / .0046)
    p.h += where * .5 * r
    p.col *= 1 + (where * .10 * r)[..., None]

@paints
def joggers():
    def f(p, side, c, thread, light):
        p.noise(.05, .012, 3)
        p.noise(.06, 0, 12, (1, .7), 1)
        p.seam(c['seam-in'], .6, pucker=.3)
        stripe(p, light, c['seam-side'], .040)
        p.seam(c['seam-side'], .6, pucker=.3)
        X, Y = p.xy()
        ribbed(p, X, Y < .130)
        p.seam([(.05, .131), (.27, .131)], .8, pucker=.5)
    for v, (color, *more) in TRACKS.items(): panels('joggers', color, lambda *a: f(*a, *more), save='joggers' + v)

@paints
def trackjacket():
    s, ang = (.242, 1.468), float(np.radians(32))
    def f(p, side, c, thread, light):
        p.noise(.05, .012, 3)
        p.noise(.06, 0, 12, (1, .7), 1)
        X, Y = p.xy()
        A = np.abs(X)
        along = (A - s[0]) * np.cos(ang) - (Y - s[1]) * np.sin(ang)
        across = (A - s[0]) * np.sin(ang) + (Y - s[1]) * np.cos(ang)
        low = (Y < .856) & (A < .30)
        stripe(p, light, c['seam-top'], .032)
        armhole(p, s, (.290, 1.215), thread)
        for x, k in ((X, low), (across, (along > .518) & ~low)): ribbed(p, x, k)
        p.seam(c['seam-side'], .5)
        p.seam([(-.3, .857), (.3, .857)], .8, False, pucker=.4)
        if side == 'front':
            pocket = dense([(.196, 1.03), (.150, .885)])
            p.seam(pocket, 1.2, pucker=.2, dark=.5)
            stripe(p, light, pocket + [.004, 0], 0, .0045)
            p.patch(rect(0, 1.13, .034, .70), .8)
            for x in (-.0145, .0145): p.stitch([(x, 1.47), (x, .80)], thread, False)
            m = p.mask(rect(0, 1.13, .010, .70), .0004, False)
            teeth = np.where(Y % .0036 < .0018, 205, 120).astype('f')
            p.col += m[..., None] * (teeth[..., None] - p.col)
            p.h += m * .6
    for v, (color, *more) in TRACKS.items():
        panels('trackjacket', color, lambda *a: f(*a, *more), save='trackjacket' + v)

@paints
def jacket():
    def f(p, side, c):
        p.noise(.010, .015, 4, (1, .05))
        p.noise(.05, .035, 5, (1, .7), .9)
        wash(p, [(.13, 1.10, .09, .14, .30), (.42, 1.32, .10, .05, .30)])
        s, u = (.242, 1.468), (.290, 1.215)
        arm = [s, (.223, 1.393), (.232, 1.29), u]
        felled(p, arm, side=1)
        p.seam(c['seam-side'], .7, pucker=.4)
        felled(p, c['seam-under'], side=-1)
        p.seam(c['seam-top'], .5)
        cu = strip(c['cuff'], .052)
        p.patch(cu, 1.2, True, 1.03)
        for d in (.004, .048): p.stitch(offset(c['cuff'], -d), GOLD)
        p.pucker(offset(c['cuff'], -.056), .4)
        if side == 'front':
            felled(p, [(.02, 1.300), (.13, 1.300), (.225, 1.302)], side=-1)
            for a, b in (((.092, 1.20), (.050, .925)), ((.186, 1.20), (.165, .925))): felled(p, [a, b])
            k = np.array([(.080, 1.292), (.196, 1.292), (.196, 1.248), (.138, 1.222), (.080, 1.248)])
            m = k.mean(0)
            p.patch(k, 1.5, True, 1.05, shadow=.35)
            for z in (.95, .80): p.stitch((m + (k - m) * z)[[0, 4, 3, 2, 1]], GOLD, k=1)
            k = np.array([(.086, 1.24), (.190, 1.24), (.186, 1.150), (.138, 1.130), (.090, 1.150)])
            m = k.mean(0)
            p.stitch((m + (k - m) * .98)[[0, 4, 3, 2, 1]], GOLD, k=1)
            p.patch(rect(.0, 1.18, .048, .56), 1.3, tint=1.03, shadow=.3)
            for x in (-.020, .020, .0135, -.0135): p.stitch([(x, 1.45), (x, .885)], GOLD, False)
            p.pucker([(.022, 1.45), (.022, .89)], .4)
            for y in (1.40, 1.315, 1.23, 1.145, 1.06, .975, .905):
                p.stitch([(-.010, y), (.013, y)], GOLD, False, gap=0, width=.0022)
        else:
            felled(p, [(0, 1.345), (.12, 1.347), (.224, 1.355)], side=-1)
            felled(p, [(.105, 1.34), (.070, .925)])
        b = strip(c['hem'], .042)
        p.patch(b, 1.3, True, 1.03)
        for d in (.004, .038): p.stitch(offset(c['hem'], -d), GOLD)
        p.pucker(offset(c['hem'], -.046), .45)
    panels('jacket', '#56718f', f)

@paints
def coat():
    def f(p, side, c):
        p.noise(.05, .015, 3)
        p.noise(.07, 0, 14, (1, .7), 1.1)
        armhole(p, (.245, 1.468), (.292, 1.205))
        p.seam(c['seam-side'], .7)
        p.seam(c['seam-under'], .5)
        p.seam(c['seam-top'], .6)
        p.h += p.mask(strip(c['hem'], .045), .003, True) * .5
        if side == 'front':
            k = dense([(-.042, 1.46), (-.042, .50)])
            p.patch(np.r_[k, [(.045, .50), (.045, 1.46)]], 0, shadow=0)
            p.h += p.mask(np.r_[k, [(.30, .45), (.30, 1.5)]], .0008, False) * 2.2
            p.col *= 1 - .45 * cv2.GaussianBlur(p.lines([k - [.0015, 0]], .0015), (0, 0), .0016 * p.k)[..., None]
            p.seam([(-.034, 1.45), (-.034, .505)], .5, False, pucker=0)
            q = np.array([(.125, 1.00), (.160, 1.012), (.225, .865), (.190, .853)])
            p.patch(q, 1.8, True, 1.0, shadow=.30)
            m = q.mean(0)
            z = m + (q - m) * .86
            p.seam(np.r_[z, z[:1]], .5, k=1, pucker=0)
        else:
            p.seam([(0, 1.5), (0, .50)], .7, False)
            k = dense([(.004, .80), (.004, .49)])
            p.h += p.mask(np.r_[k, [(-.05, .49), (-.05, .80)]], .0008, False) * 1.5
            p.seam([(-.10, 1.05), (.10, 1.05)], 0, False, pucker=0)
        if side == 'back':
            p.patch(rect(0, 1.07, .30, .052), 2.0, shadow=.30)
            for y in (1.051, 1.089): p.seam([(-.142, y), (.142, y)], .5, False, pucker=0)
    panels('coat', '#b88c5c', f)

@paints
def gown():
    def f(p, side, c):
        for k in ('neck', 'arm'):
            p.h += p.mask(strip(c[k], .006), .0006, True) * .5
            p.seam(offset(c[k], -.006), .35, pucker=.12)
        p.seam(c['seam-side'], .4, pucker=.12)
        p.seam([(-.18, 1.052), (.18, 1.052)], .9, False, pucker=.4, dark=.25)
        hem(p, c['hem'], .010, '#4a1526', False, .06)
        if side == 'front': p.seam([(.088, 1.055), (.084, 1.11), (.078, 1.16)], .45, pucker=.1)
        else: p.seam([(0, 1.20), (0, .80)], .6, False, pucker=.12)
    panels('gown', '#6e1f36', f)

@paints
def dress():
    T = '#d9c7ac'
    def f(p, side, c):
        r = np.random.RandomState(7 if side == 'front' else 8)
        lo, hi = p.lo, p.lo + p.w
        cell = {}
        def flower(x, y, R, col, turn, sx):
            for k in range(5):
                a = turn + k * 2 * np.pi / 5
                cx, cy = x + np.cos(a) * R * .58 / sx, y + np.sin(a) * R * .58
                t = np.linspace(0, 2 * np.pi, 14)
                e = np.stack([np.cos(t) * R * .52, np.sin(t) * R * .34], 1)
                c_, s_ = np.cos(a), np.sin(a)
                e = e @ np.array([[c_, s_], [-s_, c_]])
                cv2.fillPoly(img, [np.round(p.px(np.array([cx, cy]) + e / [sx, 1]) * 16).astype('i4')], col,
                    cv2.LINE_AA, 4)
            t = np.linspace(0, 2 * np.pi, 14)
            cv2.fillPoly(img,
                [np.round(p.px(np.array([x, y]) + np.stack([np.cos(t) / sx, np.sin(t)], 1) * R * .22) * 16).astype(
                'i4')], (232, 184, 92), cv2.LINE_AA, 4)
        def leaf(x, y, R, a, sx):
            t = np.linspace(0, np.pi, 10)
            e = np.r_[np.stack([np.cos(t) * R, np.sin(t) * R * .28], 1),
                np.stack([np.cos(t[::-1]) * R, -np.sin(t[::-1]) * R * .28], 1)]
            c_, s_ = np.cos(a), np.sin(a)
            cv2.fillPoly(img,
                [np.round(p.px(np.array([x, y]) + (e @ np.array([[c_, s_], [-s_, c_]])) / [sx, 1]) * 16).astype('i4')],
                (112, 128, 92), cv2.LINE_AA, 4)
        img = np.ascontiguousarray(np.clip(p.col, 0, 255).astype('u1'))
        big = [(184, 82, 54), (201, 111, 78), (158, 66, 48)]
        for _ in range(60000):
            x, y = r.uniform(lo[0], hi[0]), r.uniform(lo[1], hi[1])
            sx = 1.75 if y < 1.035 else 1.
            R = r.choice([.0095, .0075, .0042], p=[.3, .3, .4])
            g = .030 if R > .005 else .019
            i, j = int(x * sx / .03), int(y / .03)
            if all(np.hypot((x - a) * sx, y - b) > (g + q) / 2 for di in (-1, 0, 1) for dj in (-1, 0, 1) for a, b,
                    q in cell.get((i + di, j + dj, sx), ())):
                cell.setdefault((i, j, sx), []).append((x, y, g))
                t = r.uniform(0, 7)
                if R > .005:
                    for d in (0, 2.2):
                        leaf(x + np.cos(t + d) * R * 1.35 / sx, y + np.sin(t + d) * R * 1.35, R * .55, t + d, sx)
                    flower(x, y, R, big[r.randint(3)], t, sx)
                elif r.rand() < .5: leaf(x, y, R, t, sx)
                else: flower(x, y, R, (214, 150, 96), t, sx)
        p.col = img.astype('f')
        for k in ('neck', 'arm'):
            p.h += p.mask(strip(c[k], .008), .0006, True) * .6
            p.stitch(offset(c[k], -.0075), T)
            p.pucker(offset(c[k], -.006), .15)
        p.seam(c['seam-side'], .4, pucker=.2)
        p.seam([(-.19, 1.035), (.19, 1.035)], .9, False, pucker=.5, dark=.25)
        hem(p, c['hem'], .018, T, False, .12)
    panels('dress', '#efe6d6', f)

@paints
def hoodie():
    T = '#7f8a78'
    def f(p, side, c):
        p.noise(.05, .012, 3)
        X, Y = p.xy()
        s, ang = (.245, 1.465), float(np.radians(32))
        A = np.abs(X)
        t = (A - s[0]) * np.cos(ang) - (Y - s[1]) * np.sin(ang)
        q = (A - s[0]) * np.sin(ang) + (Y - s[1]) * np.cos(ang)
        hem_ = (Y < .853) & (A < .30)
        cuff = (t > .512) & ~hem_
        for z, k in ((X, hem_), (q, cuff)):
            r = np.cos(2 * np.pi * z / .0042)
            p.h += k * .45 * r
            p.col *= 1 + (k * .07 * r)[..., None]
        armhole(p, s, (.300, 1.205), T)
        p.seam(c['seam-side'], .5)
        p.seam([(-.3, .854), (.3, .854)], .8, False, pucker=.35)
        p.stitch([(-.3, .860), (.3, .860)], T, False)
        if side == 'front':
            k = np.array([(.175, .857), (.175, .935), (.095, 1.055), (0, 1.055)])
            p.patch(np.r_[k, (k * [-1, 1])[::-1]], 1.6, shadow=.32)
            for d in (.006, .022): p.stitch(offset(dense(k[1:3], k=1), d), T)
            p.stitch([(-.095, 1.049), (.095, 1.049)], T, False)
            p.stitch([(.169, .86), (.169, .935)], T)
    panels('hoodie', '#8f9a87', f)

@paints
def hood():
    T = '#7f8a78'
    def f(p, side, c):
        p.noise(.05, .012, 3)
        p.stitch(offset(c['face'], -.024), T, False)
        p.pucker(offset(c['face'], -.012), .3, False, width=.012)
        p.seam(c['seam-side'], .6, False)
        p.stitch(offset(c['seam-side'], -.005), T, False)
        p.seam(c['join'], .5, False)
    panels('hood', '#8f9a87', f, 2048)

WANTED = ''

def ready(file, *code):
    """Returns whether the file exists and was made by the same code. If not, deletes it, and notes the new code."""
    mark = '\n'.join(map(str, code))
    note = file + '.txt'
    same = os.path.exists(file) and os.path.exists(note) and open(note).read() == mark
    if not same:
        if os.path.exists(file): os.remove(file)
        open(note, 'w').write(mark)
    return same

def sew(name, panel):
    """Cuts, sews and drapes a garment (10 to 60 s) and paints its panels, unless the results are cached."""
    global WANTED
    if not ready(f'{WORK}/cloth-{name}.npz', inspect.getsource(G[name])): G[name]()
    looks = [{k: c[:2] for k, c in t.items()} for t in (TEES, SHIRTS, JEANS, TRACKS)], TEARS
    WANTED = panel
    if not ready(f"{shelf('fashion/panels')}/{panel}.json", inspect.getsource(P[name]), looks): P[name]()
