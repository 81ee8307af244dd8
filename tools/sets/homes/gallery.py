"""Square pictures that fit the gallery of any good hotel, as they show neither its front nor the sea: rooms, tables,
bar, bath, spa. The camera looks towards +y; the back wall is at y = 0."""
from arch import *
from geometry import ball_object

G, OK, WHITE = gold(), wood(**OAK, h=3.1, w=9.), mat('white', (.97, .955, .93), .55)
TERRA, SAGE, TEAL, BLUSH, OCHRE, CREAM, INK = (.85, .47, .33), (.60, .68, .55), (.17, .46, .48), (.93, .72, .65), (.93,
    .70, .33), (.97, .945, .90), (.10, .20, .24)
MARBLE = mottled((.97, .955, .94), (.90, .88, .86), 2.4, .14, detail=10)
FLOOR = dict(h=.16, w=1.5, rough=.36, c1=(.84, .68, .50), c2=(.77, .61, .43), gap=(.48, .36, .25))
SQ = (800, 800)

def room(m, X=2.3, H=2.8, D=5.4, fl=None, back=(), left=((-3.6, -1.2, .5, 2.4, 3, (.62,)),), side=None, frame=None,
        right=True, ceil=None, skirt=True):
    """A room without a wall behind the camera. Windows: (from, to, bottom, top, panes, crossbars)."""
    frame, side, ceil = frame or WHITE, side or m, ceil or plaster((.97, .96, .94), .1)
    wall((-X, 0), (X, 0), 0, H, [(h[0] + X, h[1] + X, h[2], h[3]) for h in back], .2, m)
    for h in back:
        window((-X, 0), (X, 0), h[0] + X, h[1] + X, h[2], h[3], h[4], frame, .12, .05, h[5] if len(h) > 5 else ())
    if left is not None:
        wall((-X, -D), (-X, .2), 0, H, [(h[0] + D, h[1] + D, h[2], h[3]) for h in left], .2, side)
        for h in left:
            if h[4]:
                window((-X, -D), (-X, .2), h[0] + D, h[1] + D, h[2], h[3], h[4], frame, .12, .05, h[5] if len(h) > 5
                    else ())
    if right:
        wall((X, .2), (X, -D), 0, H, [], .2, side)
    bx(-X - .2, X + .2, -D, .2, H + .001, H + .1, ceil)
    sheet(-X, X, -D, .0, .0, fl or wood(**FLOOR))
    if skirt and not back:
        rbox(2 * X - .01, .025, .11, frame, .006, (0, -.014, .001))

def day(frm=(-.80, -.42, .52), sun=1.15, k=1.25, fill=40, at=(0, -4.8, 2.3), look='day'):
    if fill:
        area(at, (0, 0, .8), fill, 2.5, 1.2, (1, .96, .91)).visible_glossy = False
    sky(look, frm, .55, 3.1, sun, k, 1.2)

def terry(c):
    return rough_bump(mat('terry', c, 1, Sheen=.5), 700, .8, .002, 2)

def painted(c, rough=.5, **kw):
    """A material that takes its colour from the vertex attribute `Col`."""
    m = mat('painted', c, rough, **kw)
    N, L = nodes(m)
    a = N('Attribute', attribute_name='Col')
    L(a.outputs['Color'], inputs(m)['Base Color'])
    return m

def vase(c=(.95, .93, .89), s=1):
    return rounded_lathe([(0, 0), (.05 * s, 0, .01), (.075 * s, .10 * s, .05), (.035 * s, .2 * s, .03),
        (.045 * s, .24 * s)], mat('vase', c, .4), 64)

def sprig(x, y, z, L=.42, n=5, c=(.46, .58, .42), lean=12):
    for k in range(n):
        put(twig(mat('lf', c, .6), mat('st', (.48, .42, .33), .7), L, 12, L * .068, k), x, y, z, rot=k * 360 / n,
            lean=lean + 4 * k)

def shade(at=(-1.1, -.6, 1.2), n=26, seed=3, size=1.):
    """Leaves between the sun and a table. Only their soft shadows are visible."""
    Q, m = random.Random(seed), mat('shade', (.2, .3, .2), 1)
    for i in range(n):
        L, w = Q.uniform(.12, .20) * size, Q.uniform(.014, .024) * size
        o = plate([(w * sin(pi * t), L * t) for t in (k / 10 for k in range(11))]
            + [(-w * sin(pi * t), L * t) for t in (k / 10 for k in range(9, 0, -1))], .0004, m)
        o.visible_camera = o.visible_glossy = False
        put([o], at[0] + Q.uniform(-.24, .24) * size, at[1] + Q.uniform(-.24, .24) * size,
            at[2] + Q.uniform(-.2, .2) * size, rot=Q.uniform(20, 75), tilt=Q.uniform(-40, 40), lean=Q.uniform(-40, 40))

# ---------- things on tables
def cup(x, y, z=0, c=(.97, .96, .94), art=True, rot=0, s=1):
    ch = mat('china', c, .16, Clearcoat=.4)
    o = [rounded_lathe([(0, .004), (.045, 0, .008), (.082, .014, .004), (.080, .017), (.045, .006), (0, .007)], ch, 96)]
    o += [rounded_lathe([(0, .008), (.024, .008, .004), (.030, .014, .006), (.046, .050, .02), (.049, .068, .0015),
        (.0465, .068, .001), (.043, .050, .02), (.0, .016)], ch, 96)]
    o += [wire([(.044, 0, .056), (.066, 0, .062), (.074, 0, .045), (.062, 0, .028), (.038, 0, .026)], .0048, ch,
        bezier=True)]
    o += [rounded_lathe([(.0440, .0590), (.0455, .0602)], mat('coffee', (.66, .39, .19), .3), 64)]
    if art:
        milk = mat('milk', (.98, .93, .84), .3)
        for k, q in enumerate((1, .66, .36)):
            h = [(16 * sin(t) ** 3, 13 * cos(t) - 5 * cos(2 * t) - 2 * cos(3 * t) - cos(4 * t))
                for t in (2 * pi * i / 60 for i in range(60))]
            o.append(
                put([plate([(a * .00185 * q, b * .00185 * q) for a, b in h], .0003,
                milk if k != 1 else mat('cr', (.74, .47, .25), .3))], 0, .002, .0604 + .0004 * k)[0])
    o += [rbox(.011, .10, .002, G, .001, (-.062, .0, .018))]
    return put(o, x, y, z, rot, scale=s)

def croissant(x, y, z=0, rot=0, s=1, seed=0):
    """A croissant whose tips point towards -y."""
    n, k, vs, cs = 200, 32, [], []
    for i in range(n + 1):
        t = i / n
        a = (t - .5) * 3.5
        c, out = V((.058 * sin(a), .058 * cos(a) * 1.05, 0)), V((sin(a), cos(a), 0))
        for j in range(k):
            q = 2 * pi * j / k
            u = t + .020 * cos(q) * math.tanh((t - .5) * 9)  # the layers are slanted
            seg = (abs(u - .5) * 9.0 + .5) % 1  # each layer is thinner towards the tips
            r = .0335 * max(0, sin(pi * (t * .97 + .015))) ** .95 * (1.10 - .22 * seg ** 1.4) + .003
            p = c + out * r * cos(q) * 1.1 + V((0, 0, max(-.016, r * sin(q) * 1.02) + .016))
            vs.append(p)
            g = np.array((.96, .72, .38)) * seg ** .7 + np.array((.76, .42, .16)) * (1 - seg ** .7)
            cs.append(g * (.84 + .20 * (.5 + .5 * sin(q))) + .05 * mnoise.noise(p * 140))
    o = mesh_object('croissant', vs,
        [(i * k + j, i * k + (j + 1) % k, (i + 1) * k + (j + 1) % k, (i + 1) * k + j) for i in range(n)
        for j in range(k)] + [tuple(range(k)), tuple(range(n * k, n * k + k))],
        painted((.8, .5, .2), .36, Clearcoat=.25), angle=180)
    d = o.data.attributes.new('Col', 'FLOAT_COLOR', 'POINT')
    d.data.foreach_set('color', np.c_[linear(np.clip(np.array(cs), 0, 1)), np.ones(len(cs))].astype('f').ravel())
    return put([o], x, y, z, rot, scale=s)

def dish(x, y, z=0, r=.11, c=(.97, .96, .94)):
    return rounded_lathe([(0, .005), (r * .6, 0, .01), (r, .018, .004), (r * .975, .021), (r * .6, .008), (0, .009)],
        mat('dish', c, .18, Clearcoat=.3), 96, (x, y, z))

def juice(x, y, z=0, c=(.99, .62, .10), h=.12, r=.031):
    rounded_lathe([(0, 0), (r, 0, .004), (r * 1.12, h, .001), (r * 1.07, h), (r * .95, .008, .004), (0, .008)],
        thin((.97, .99, .99), 1.35, most=.35), 64, (x, y, z))
    rounded_lathe([(0, .009), (r * .93, .009, .003), (r * 1.03, h * .80), (0, h * .80)], mat('juice', c, .2), 64,
        (x, y, z))

def stone(x, y, z, r, h, c=(.24, .25, .27), rot=0):
    return put(
        [rounded_lathe([(r * max(0, cos(a)) ** .8, h / 2 + h / 2 * sin(a))
        for a in (-pi / 2 + pi * i / 30 for i in range(31))],
        mottled(c, tuple(v * .8 for v in c), 60, .42), 64, (0, 0, 0), 1.18, .92)], x, y, z, rot)

def candle(x, y, z=0, h=.06, r=.026, c=(.98, .95, .90), w=.25):
    rounded_lathe([(0, 0), (r, 0, .002), (r, h, .003), (r * .7, h - .003, .004), (0, h - .005)],
        mat('wax', c, .5, Subsurface=.2), 48, (x, y, z))
    rounded_lathe([(0, 0), (.0052, .007, .004), (.0025, .020, .003), (0, .028)], emit((1, .72, .35), 18), 24,
        (x, y, z + h + .003))
    bulb(x, y, z + h + .05, w, (1, .7, .4), .01)

def wine(x, y, z=0, c=(.60, .08, .14), s=1):
    gl = thin((.98, .99, .99), 1.4, most=.5)
    o = [rounded_lathe([(.036, 0, .002), (.004, .004, .003), (.0035, .09), (.040, .125, .03), (.036, .21)], gl, 48)]
    if c:
        o.append(rounded_lathe([(0, .098), (.022, .105, .01), (.0365, .132, .01), (.0385, .148), (0, .148)],
            mat('wine', c, .1), 48))
    return put(o, x, y, z, scale=s)

def flask(x, y, z, c, h=.3, r=.037, kind=0):
    m = mat('flask', c, .12, Clearcoat=.6, Specular=.6)
    p = ([(0, 0), (r, 0, .005), (r, h * .62, .03), (r * .36, h * .78, .02), (r * .36, h), (0, h)],
        [(0, 0), (r * 1.1, 0, .008), (r * 1.1, h * .48, .02), (r * .42, h * .62, .02), (r * .42, h * .84),
        (0, h * .84)], [(0, 0), (r * .8, 0, .006), (r * 1.15, h * .34, .05), (r * .4, h * .72, .05), (r * .36, h * .95),
        (0, h * .95)])[kind]
    rounded_lathe(p, m, 40, (x, y, z))
    rounded_lathe([(r * .95 if kind != 2 else r * 1.02, h * .16),
        (r * 1.012 if kind == 0 else r * 1.112 if kind == 1 else r * 1.16, h * .16),
        (r * 1.012 if kind == 0 else r * 1.112 if kind == 1 else r * 1.10, h * .40)], mat('label', (.96, .92, .83), .7),
        40, (x, y, z))
    rounded_lathe([(0, 0), (r * .46, 0, .002), (r * .46, .028, .003), (0, .028)], G, 24,
        (x, y, z + h * (.985, .83, .94)[kind]))

def books(x0, x1, y, z, seed=1, deep=.16, hi=.26):
    Q, x = random.Random(seed), x0
    while x < x1 - .03:
        w, h = Q.uniform(.022, .045), Q.uniform(.72, 1) * hi
        rbox(w - .002, deep, h,
            mat('book', Q.choice((TERRA, SAGE, TEAL, BLUSH, OCHRE, CREAM, (.93, .88, .78), INK, (.72, .30, .26))), .7),
            .003, (x + w / 2, y, z), 2)
        x += w

# ---------- the pictures, a function for each
def bed_():
    w = plaster((.62, .715, .635), .1)
    room(w, 2.5, 2.85)
    panels(-2.5, 2.5, 1.35, 2.6, mat('w2', (.61, .705, .625), .7), 4)
    bed(0, -1.22, 0, (.93, .88, .80), throw=TERRA, w=1.8, cush=OCHRE, headw=2.3, headh=1.22)
    for s in (-1, 1):
        rbox(.46, .40, .44, OK, .012, (s * 1.52, -.24, .08))
        globe(s * 1.52, -.30, 1.42, .12, 5, 2.85, G)
    put([vase(CREAM)], 1.55, -.25, .52)
    sprig(1.55, -.25, .70, .34)
    put([rbox(.20, .15, .03, mat('b', TEAL, .7), .004), rbox(.18, .14, .025, mat('b', CREAM, .7), .004, (0, 0, .031))],
        -1.50, -.28, .52, 14)
    rug(0, -2.1, 3.3, 2.2, CREAM, TERRA)
    day()
    shoot((-1.05, -4.75, 1.50), (.04, -.9, .86), 37, ratio=SQ)

def coffee():
    sheet(-3, 3, -3, 3, 0, wood(c1=(.86, .68, .48), c2=(.80, .61, .42), gap=(.5, .36, .24), h=.18, w=1.6, rough=.4))
    put([rbox(.44, .34, .004, linen(BLUSH), .002)], .01, .0, .001, -8)
    cup(-.085, .045, .004, (.97, .96, .94), rot=-35, s=1.12)
    dish(.085, -.045, .004, .115, (.36, .56, .56))
    croissant(.088, -.052, .013, -12, 1.12)
    juice(.13, .145, .004, h=.11)
    put(flower((.99, .80, .74), .030, 3), -.17, -.10, .006, tilt=30, rot=-20)
    put(twig(mat('lf', (.46, .58, .42), .6), mat('st', (.48, .42, .33), .7), .16, 9, .012, 5), -.235, -.10, .010,
        lean=80, rot=-50)
    rounded_lathe([(0, 0), (.022, 0, .004), (.028, .028, .003), (.026, .028), (0, .02)], mat('d', (.97, .96, .94), .2),
        48, (-.005, -.155, .004))
    rounded_lathe([(0, .030), (.016, .029, .004), (.0255, .024)], mat('jam', (.84, .16, .14), .12, Clearcoat=.8), 48,
        (-.005, -.155, .004))
    shade((-1.0, -.15, .95), 22)
    sky('day', (-.80, -.12, .62), .5, 3.1, 1.0, .75, 1.0)
    shoot_down((.02, -.44, .50), (.005, .005, .02), 46, 5.6)

def shoot_down(loc, tgt, lens, f=0):
    """Renders a view down onto a table."""
    real = globals()['camera']
    import arch
    arch.camera = lambda l, t, le, rx, ry: real(loc, tgt, le, rx, ry)
    shoot(loc, (tgt[0], tgt[1], loc[2]), lens, 0, 0, SQ) if not f else _dof(loc, tgt, lens, f)

def _dof(loc, tgt, lens, f):
    import arch
    real = arch.camera

    def cam(*a):
        c = real(*a)
        c.data.dof.use_dof, c.data.dof.focus_distance, c.data.dof.aperture_fstop = True, (V(tgt) - V(loc)).length, f
        return c
    arch.camera = cam
    shoot(loc, (tgt[0], tgt[1], loc[2]), lens, 0, 0, SQ)

def pool_():
    st = courses((.95, .91, .84), (.92, .87, .79), (.80, .73, .64), .8, .8, .3, .005, .2, offset=0, spots=.05)
    w, X, H = plaster((.96, .93, .87), .15), 3.9, 4.0
    n, aw = 3, 2.6
    arcade(-X, n, aw, H, 0, 0, .45, w, pier=.34)
    wall((X, .2), (X, -13), 0, H, [], .2, plaster(BLUSH, .1))
    wall((-X, -13), (-X, .2), 0, H, [(1.5 + i * 2.9, 3.3 + i * 2.9, .5, 3.3) for i in range(4)], .3, w)
    bx(-X - .3, X + .2, -13, .45, H + .001, H + .2, w)
    for i in range(9):
        bx(-X, X, -12.4 + i * 1.4, -12.2 + i * 1.4, H - .24, H, OK)
    P = (-2.3, 1.5, -12, -1.5)
    pool(*P, st, ledge=.25, lit=0, glow=.16,
        tile=courses((.50, .88, .90), (.40, .82, .87), (.86, .97, .97), .34, .34, .3, .016, .1, offset=0))
    ground(-X, X, -13, .5, (P[0] - .25, P[1] + .25, P[2] - .25, P[3] + .25), st, 0)
    for y in (-2.6, -4.3, -6.0):
        lounger(2.95, y, -90, CREAM, OK, roll=TERRA)
    for x, k, s in ((-3.2, 'fan', 1.35), (3.2, 'fan', 1.5), (-.55 + 1.7, 'olive', .62)):
        pot(k, x, -.7, r=.28, h=.5, c=TERRA if x != 3.2 else CREAM, scale=s)
    for y in (-1.8, -4.4, -7):
        globe(X - .16, y + .15, 2.35, .14, 5, 0, G)
    for y in (-1.6, -3.8):
        globe(-.4, y, 3.05, .17, 3, H, G)
    sheet(-40, 40, .5, 60, -.05, soil())
    hedge(-12, 12, 6, 7, 1.6, dense=260)
    wood_edge(-13, 13, 9, 15, 7, s0=.8, s1=1.2)
    area((0, -12.5, 3.2), (0, 0, .8), 260, 5, 2, (1, .97, .92)).visible_glossy = False
    sky('day', (-.80, .30, .52), .55, 3.1, 1.2, 1.4)
    shoot((-.9, -9.6, 1.75), (.25, 0, 1.35), 27, ratio=SQ)

def bath():
    tile = courses((.46, .68, .67), (.38, .61, .61), (.84, .89, .87), .075, .22, .14, .004, .5, offset=0, upright=False)
    fl = courses((.95, .92, .87), (.92, .89, .84), (.80, .76, .70), .6, .6, .3, .004, .2, offset=0)
    room(tile, 1.9, 2.8, 5, fl, side=plaster((.96, .94, .90), .1), left=((-2.9, -.8, .9, 2.4, 2, ()),), skirt=False)
    tub = rounded_lathe([(.0, .02), (.30, 0, .05), (.40, .30, .2), (.435, .56, .012), (.405, .565, .01), (.36, .30, .2),
        (.26, .10, .06), (0, .09)], mat('tub', (.975, .965, .95), .14, Clearcoat=.5), 128, sx=1.95, sy=1.0)
    put([tub], .02, -.80, 0, 0)
    foam = mat('foam', (1, .99, .98), .8, Subsurface=.1)
    Q = random.Random(3)
    for i in range(150):
        a, q, r = Q.uniform(0, 2 * pi), Q.random() ** .5, Q.uniform(.03, .07)
        rounded_lathe([(0, -r), (r, -r, r), (r, r, r), (0, r)], foam, 16,
            (.02 + .66 * q * cos(a), -.80 + .31 * q * sin(a), .47 + Q.uniform(-.01, .045)))
    wire([(.62, -.20, 0), (.62, -.20, .92), (.62, -.28, 1.0), (.62, -.46, .98), (.62, -.48, .88)], .016, G, bezier=True)
    rbox(.16, 1.02, .025, OK, .006, (-.30, -.80, .575))
    candle(-.30, -1.08, .602, .07, .028)
    put(bottle('pump', (.86, .48, .34), G), -.30, -.86, .602, 20, scale=1.1)
    put(rolled(terry(CREAM), .15, .045), -.30, -.62, .602, 0)
    put([rbox(.34, .34, .44, OK, .02)], 1.22, -1.15)
    for i, c in enumerate((CREAM, TERRA, CREAM, BLUSH)):
        put(folded(terry(c), .30, .24, .012, 2), 1.22, -1.15, .45 + i * .054, 3 * (-1) ** i)
    put([rbox(1.1, .62, .02, terry(BLUSH), .008)], -.15, -1.75, 0, 0)
    pot('fan', -1.42, -.45, r=.20, h=.38, c=CREAM, scale=1.05)
    globe(-.45, -.55, 2.05, .13, 5, 2.8, G)
    globe(-.10, -.45, 2.32, .10, 5, 2.8, G)
    day(fill=30)
    shoot((.55, -4.5, 1.45), (-.02, -.8, .95), 40, ratio=SQ)

def lobby():
    w = plaster((.86, .54, .41), .12)
    room(w, 2.9, 3.1, 6, courses((.95, .91, .85), (.92, .88, .81), (.80, .74, .66), .9, .9, .25, .004, .15, offset=0,
        spots=.05), side=plaster((.96, .92, .86), .1))
    pts = [(-.75, 0), (.75, 0)] + [(.75 * cos(a), 1.45 + .75 * sin(a)) for a in (pi * i / 40 for i in range(41))]
    for dx in (-1.0, 1.0):
        r = wire([(a, b, 0) for a, b in pts], .03, WHITE, True)
        b = plate(pts, .01, plaster((.95, .76, .64), .1))
        for o in (r, b):
            o.matrix_world = M4.Translation((dx, -.012, .45)) @ M4.Rotation(pi / 2, 4, 'X')
    sofa(0, -.72, 0, (.16, .40, .38), 2.3, (OCHRE, CREAM, BLUSH))
    rug(0, -2.3, 3.6, 2.7, (.90, .78, .66), TERRA)
    easy(-1.45, -2.15, 105, OCHRE)
    easy(1.45, -2.15, -105, CREAM)
    put([rounded_lathe([(0, 0), (.24, 0, .02), (.10, .18, .08), (.24, .36, .02), (0, .36)], G, 96),
        rounded_lathe([(0, .36), (.46, .36, .01), (.46, .39, .01), (0, .39)], MARBLE, 96)], 0, -2.05)
    put([vase(CREAM)], .02, -2.05, .39)
    for i in range(6):
        a = i * 1.05
        put(flower(((.99, .84, .78), (.98, .62, .50), (.99, .93, .86))[i % 3], .055, 3 + i),
            .02 + .085 * cos(a) * (i > 0), -2.05 + .085 * sin(a) * (i > 0), .66 + .03 * (i == 0), lean=18 * cos(a),
            tilt=-18 * sin(a))
    pot('fan', -2.25, -.65, r=.27, h=.5, c=CREAM, scale=1.5)
    pot('olive', 2.25, -.7, r=.27, h=.5, c=CREAM, scale=.55)
    for x, z, r in ((-.5, 2.30, .17), (.0, 2.05, .13), (.45, 2.42, .15)):
        globe(x, -1.6, z, r, 4, 3.1, G)
    day(fill=60, at=(0, -5.6, 2.6))
    shoot((.9, -5.85, 1.40), (-.02, -1.2, 1.12), 40, ratio=SQ)

def spa():
    sheet(-3, 3, -3, .42, 0, wood(c1=(.74, .55, .37), c2=(.67, .48, .31), gap=(.36, .24, .15), h=.16, w=1.6, rough=.45))
    bx(-3, 3, .42, .5, 0, 3, plaster((.74, .80, .70), .2))
    for i, c in enumerate(((.97, .95, .92), BLUSH, (.97, .95, .92))):
        put(folded(terry(c), .24, .17, .011, 2), .085, .10, .002 + i * .050, (-5, -2, -7)[i])
    put(rolled(terry((.97, .95, .92)), .15, .036), .05, .10, .150, -64)
    put(rolled(terry(BLUSH), .15, .036), .125, .105, .150, -64)
    z = .001
    for r, h, c, dx in ((.062, .036, (.30, .31, .33), 0), (.049, .031, (.40, .41, .43), .004),
            (.037, .026, (.27, .28, .30), -.003), (.024, .020, (.46, .46, .47), .002)):
        stone(-.125 + dx, -.02, z, r, h, c, r * 3000)
        z += h * .97
    put(flower((.99, .86, .88), .042, 3), .045, -.085, .006, tilt=32, rot=10)
    put(flower((.96, .66, .66), .028, 5), .118, -.095, .004, tilt=34, rot=35)
    candle(-.215, .09, 0, .085, .032)
    candle(-.03, .03, 0, .045, .026)
    sprig(.255, .18, .0, .30, 4, lean=8)
    put(twig(mat('lf', (.40, .54, .40), .6), mat('st', (.48, .42, .33), .7), .2, 11, .015, 5), -.26, -.10, .012,
        lean=84, rot=25)
    shade((-.95, -.55, .85), 20, 5)
    sky('day', (-.78, -.50, .62), .5, 3.1, .95, .75, 1.0)
    shoot_down((-.03, -.86, .36), (-.005, .02, .095), 56, 5.6)

def bell():
    sheet(-2, 2, -2, .34, 0, mottled((.97, .86, .78), (.93, .76, .66), 5, .16, detail=10))
    room_back = plaster((.20, .42, .42), .1)
    bx(-4, 4, 2.6, 2.7, -1, 3, room_back)
    for i in range(6):  # pigeon holes with keys, out of focus
        for j in range(3):
            rbox(.30, .16, .30, OK, .01, (-.95 + i * .36, 2.48, -.12 + j * .36))
            rounded_lathe([(0, -.03), (.03, -.03, .03), (.03, .03, .03), (0, .03)],
                emit((1, .80, .5), 5 if (i + j) % 2 else 0), 16, (-.95 + i * .36, 2.38, .08 + j * .36))
    bl = mat('base', (.10, .09, .09), .3, Clearcoat=.5)
    g = mat('gold', (.93, .70, .36), .13, Metallic=1)
    rounded_lathe([(0, 0), (.052, 0, .003), (.052, .010, .003), (.030, .014, .003), (0, .014)], bl, 128, (-.02, .02, 0))
    rounded_lathe([(.0475, .018, .001), (.0475, .022, .002), (.044, .036, .018), (.026, .054, .018), (.006, .058),
        (.006, .066), (0, .066)], g, 128, (-.02, .02, 0))
    rounded_lathe([(0, .064), (.0085, .064, .002), (.0085, .071, .003), (0, .072)], g, 64, (-.02, .02, 0))
    # a key with its tag
    tag = mat('tag', TERRA, .45)
    pts = [(.020 * cos(a), .020 * sin(a) + .036) for a in (pi * i / 24 for i in range(25))] + [(-.020, -.02),
        (-.013, -.032), (.013, -.032), (.020, -.02)]
    old = set(SCENE.objects)
    put([plate(pts, .005, tag, .0012)], .098, -.052, .0005, -62)
    put([wire([(.010 * cos(a), .010 * sin(a), .004) for a in (2 * pi * i / 40 for i in range(40))], .0011, g, True)],
        .055, -.076, .001)
    k = [wire([(.0105 * cos(a), .0105 * sin(a) + .012, .002) for a in (2 * pi * i / 40 for i in range(40))], .0026, g,
        True), wire([(0, 0, .002), (0, -.044, .002)], .0023, g),
        rbox(.012, .0045, .003, g, .0006, (.006, -.040, .0005)),
        rbox(.009, .0045, .003, g, .0006, (.005, -.031, .0005))]
    put(k, .040, -.078, .001, -48)
    put([o for o in SCENE.objects if o not in old], -.030, .008)
    put([vase((.96, .94, .90), .38)], -.085, .11, 0)
    for i in range(5):
        a = i * 1.26
        put(flower(((.99, .80, .72), (.97, .58, .48), (.99, .92, .86))[i % 3], .024, 3 + i),
            -.085 + .034 * cos(a) * (i > 0), .11 + .034 * sin(a) * (i > 0), .100 + .016 * (i == 0), lean=20 * cos(a),
            tilt=-20 * sin(a))
    area((-.9, -.2, .9), (0, 0, .03), 9, .5, .5, (1, .95, .88))
    area((.8, .5, .7), (0, 0, .03), 4, .5, .5, (1, .9, .78))
    sky('day', (-.7, -.5, .6), .5, 3.1, .45, .8, 1.5)
    shoot_down((.05, -.42, .19), (.002, .0, .038), 54, 4)

def pillow_():
    w = plaster((.20, .42, .44), .1)
    bx(-3, 3, 0, .1, -1, 3, w)
    m, sh = linen((.90, .80, .66)), linen((.975, .965, .945), .25)
    for i in range(7):
        rbox(.292, .11, 1.0, m, .035, (-1.05 + i * .30, -.06, .0), 5)
    d = rbox(2.2, 2.0, .40, sh, .10, (-.35, -1.14, .0), 6)
    q = d.modifiers.new('s', 'SUBSURF')
    q.subdivision_type, q.levels, q.render_levels = 'SIMPLE', 4, 4
    tx = bpy.data.textures.new('n', 'CLOUDS')
    tx.noise_scale = .3
    q = d.modifiers.new('d', 'DISPLACE')
    q.texture, q.strength, q.texture_coords = tx, .04, 'GLOBAL'
    pillow(-.42, -.26, .37, .80, .56, sh, .17, -20, 3)
    pillow(.20, -.27, .37, .0001 + .60, .52, linen(BLUSH), .16, -22, -5)
    pillow(-.24, -.50, .37, .46, .42, linen(TERRA), .14, -30, -4)
    rbox(2.24, .62, .42, linen(OCHRE, .8), .10, (-.35, -1.30, .0), 6)
    old = set(SCENE.objects)
    rbox(.46, .30, .018, OK, .008)
    for q in (-1, 1):
        wire([(q * .225, -.07, .01), (q * .235, -.07, .045), (q * .235, .07, .045), (q * .225, .07, .01)], .006, G,
            bezier=True)
    cup(-.12, .03, .018, CREAM, rot=-35, s=1.1)
    dish(.085, -.01, .018, .095, TEAL)
    croissant(.085, -.02, .027, -10, .9)
    put([o for o in SCENE.objects if o not in old], .20, -1.20, .435, 8)
    rbox(.62, .50, .50, OK, .015, (1.10, -.30, -.06))
    rounded_lathe([(0, 0), (.075, 0, .01), (.075, .016, .005), (.016, .03, .01), (.016, .20), (0, .20)], G, 64,
        (1.10, -.22, .44))
    rounded_lathe([(0, -.125)] + [(.125 * sin(pi * i / 24), -.125 * cos(pi * i / 24))
        for i in range(1, 24)] + [(0, .125)], emit((1, .86, .64), 4), 64, (1.10, -.22, .74))
    bulb(1.02, -.42, .78, 5)
    put([rbox(.22, .16, .03, mat('b', TERRA, .7), .004), rbox(.20, .15, .025, mat('b', CREAM, .7), .004, (0, 0, .031))],
        .95, -.44, .44, 12)
    put([vase(CREAM, .6)], 1.28, -.42, .44)
    sprig(1.28, -.42, .55, .24, 4)
    area((1.0, -2.8, 1.8), (.2, -.3, .5), 14, 1.2, 1.2, (1, .88, .74))
    sky('day', (-.78, -.60, .55), .5, 3.1, .80, .62, 1.4)
    shoot((.10, -2.85, 1.20), (.27, -.2, .62), 50, ratio=SQ)

def breakfast():
    sheet(-6, 6, -6, 8, -.75, courses((.95, .91, .85), (.92, .88, .81), (.80, .74, .66), .6, .6, .3, .005, .2,
        offset=0))
    rounded_lathe([(0, -.03), (.62, -.03, .01), (.62, 0, .01), (0, 0)], linen((.975, .96, .93), .2), 160)
    rounded_lathe([(0, 0), (.235, 0, .002), (.235, .004, .002), (0, .004)],
        rough_bump(mat('straw', (.90, .72, .50), .9), 160, 1, .004), 128, (0, -.27, 0))
    dish(0, -.27, .004, .145, (.98, .97, .95))
    for i in range(4):  # pancakes with berries
        rounded_lathe([(0, 0), (.083, 0, .010), (.083, .018, .010), (0, .018)], mat('rim', (.95, .78, .50), .7), 64,
            (.004 * (-1) ** i, -.27, .010 + i * .018), 1 + .03 * (i % 2))
        rounded_lathe([(.070, .0185), (.072, .0195, .002), (.0, .0200)], mat('top', (.80, .49, .21), .55), 64,
            (.004 * (-1) ** i, -.27, .010 + i * .018))
    rbox(.030, .030, .012, mat('butter', (.99, .88, .52), .4), .004, (-.02, -.285, .0835))
    for i in range(11):
        a, q = i * 2.4, (.018 + .045 * (i / 11)) if i < 6 else .112
        c, r = (((.30, .30, .56), .0105), ((.90, .16, .20), .0125))[i % 2]
        ball_object((q * cos(a) + .01, -.27 + q * sin(a), .0835 + r if i < 6 else .018 + r), r,
            mat('berry', c, .3, Clearcoat=.4))
    cup(-.24, -.12, 0, TEAL, rot=-150, s=1.15)
    juice(.185, -.10, c=(.99, .60, .08), h=.125, r=.034)
    dish(.285, -.24, 0, .10, BLUSH)
    croissant(.285, -.255, .009, 20, .92)
    rounded_lathe([(0, .008), (.05, 0, .01), (.10, .055, .02), (.097, .057), (.05, .012, .01), (0, .012)],
        mat('bowl', TERRA, .35, Clearcoat=.3), 96, (.07, .19, 0))
    for i in range(8):
        a = i * .9
        c = ((.98, .62, .12), (.90, .20, .16), (.62, .74, .24))[i % 3]
        r = .033
        ball_object((.07 + .052 * cos(a) * (i > 0), .19 + .052 * sin(a) * (i > 0), .060 + .035 * (i == 0)), r,
            mat('fruit', c, .32, Clearcoat=.3)).scale.z = .94
    put([vase((.97, .95, .91), .72)], -.17, .16)
    for i in range(7):
        a = i * 1.05
        put(flower(((.99, .82, .74), (.98, .58, .48), (.99, .92, .84), (.98, .76, .40))[i % 4], .042, 3 + i),
            -.17 + .066 * cos(a) * (i > 0), .16 + .066 * sin(a) * (i > 0), .195 + .028 * (i == 0), lean=24 * cos(a),
            tilt=-24 * sin(a))
    for s in (-1, 1):
        rbox(.014, .18, .003, mat('cut', (.95, .74, .42), .45, Metallic=.5), .001, (s * .178, -.28, .0045))
    shade((-1.2, -.5, 1.1), 22, 7, 1.1)
    bx(-6, 6, 2.2, 2.3, -1, 4, plaster((.70, .78, .66), .1))
    sky('day', (-.78, -.40, .60), .5, 3.1, 1.0, .78, 1.0)
    shoot_down((.04, -1.10, .66), (.010, -.065, .045), 51, 7)

def vanity():
    w = plaster((.93, .70, .62), .1)
    tile = courses((.97, .95, .91), (.95, .92, .88), (.84, .80, .75), .10, .10, .12, .004, .4, offset=0)
    room(w, 1.7, 2.8, 4.6, courses((.95, .92, .87), (.92, .89, .84), (.80, .76, .70), .6, .6, .3, .004, .2, offset=0),
        side=plaster((.96, .93, .89), .1), left=((-2.8, -.9, .8, 2.4, 2, ()),), skirt=False)
    bx(-1.7, 1.7, -.015, -.001, .0, 1.22, tile)
    bx(-1.7, 1.7, -.03, -.001, 1.221, 1.245, G)
    rbox(1.7, .50, .34, OK, .012, (0, -.27, .48))
    for x in (-.425, .425):
        rbox(.80, .012, .28, OK, .004, (x, -.525, .51))
        wire([(x - .08, -.545, .70), (x + .08, -.545, .70)], .008, G)
    rbox(1.78, .54, .04, MARBLE, .008, (0, -.275, .822))
    rounded_lathe([(0, .02), (.15, 0, .02), (.22, .13, .03), (.207, .135), (.13, .03, .02), (0, .03)],
        mat('basin', (.985, .975, .96), .15, Clearcoat=.4), 96, (0, -.30, .862))
    wire([(0, -.01, 1.10), (0, -.20, 1.10), (0, -.22, 1.05)], .013, G)
    for s in (-1, 1):
        o = rounded_lathe([(0, 0), (.022, 0, .003), (.022, .04, .004), (0, .04)], G, 32)
        o.matrix_world = M4.Translation((s * .12, -.014, 1.10)) @ M4.Rotation(pi / 2, 4, 'X')
    c = [(.50 * cos(a), -.05, 1.80 + .50 * sin(a)) for a in (2 * pi * i / 96 for i in range(96))]
    mesh_object('mirror', c, [tuple(range(96))], mat('mirror', (.93, .94, .94), 0, Metallic=1), False)
    wire(c, .016, G, True)
    wire([(x * .97, -.022, 1.80 + (z - 1.80) * .97) for x, _, z in c], .010, emit((1, .82, .6), 22), True)
    for s in (-1, 1):
        globe(s * .80, -.16, 1.75, .10, 5, 2.8, G)
    put(bottle('pump', TEAL, G), -.52, -.24, .862, 10, scale=1.35)
    put(bottle('pump', CREAM, G), -.66, -.20, .862, -14, scale=1.35)
    put([vase(CREAM, .9)], .58, -.24, .862)
    sprig(.58, -.24, 1.02, .36)
    put([rbox(.9, .06, .02, OK, .004)], 0, -.3, .30)
    rbox(1.60, .42, .03, OK, .008, (0, -.26, .20))
    for i, c in enumerate((CREAM, TEAL, CREAM)):
        put(folded(terry(c), .34, .26, .012, 2), -.42, -.28, .232 + i * .054)
    for i in range(3):
        put(rolled(terry((CREAM, BLUSH, CREAM)[i]), .28, .055), .25 + i * .118, -.28, .232, 90)
    # the wall and the window that the mirror reflects
    wall((1.7, -4.7), (-1.7, -4.7), 0, 2.8, [(.5, 2.7, .9, 2.45)], .1, plaster((.97, .92, .86), .1))
    window((1.7, -4.7), (-1.7, -4.7), .5, 2.7, .9, 2.45, 3, WHITE, .05, .05, (.62,))
    day(k=1.4, fill=55, at=(0, -4.3, 2.4), frm=(-.85, -.30, .50))
    shoot((.42, -3.75, 1.52), (.0, -.2, 1.20), 42, ratio=SQ)

def bar():
    w = plaster((.10, .26, .25), .1)
    fl = courses((.90, .86, .79), (.16, .26, .26), (.6, .58, .54), .5, .5, .2, .003, .1, offset=0)
    room(w, 2.6, 3.0, 6, fl, left=None, ceil=plaster((.16, .30, .29), .1), skirt=False)
    wall((-2.6, -6), (-2.6, .2), 0, 3, [], .2, w)
    for i, x in enumerate((-1.36, 0, 1.36)):  # three lit arches full of bottles
        pts = [(-.58, 0), (.58, 0)] + [(.58 * cos(a), 1.15 + .58 * sin(a)) for a in (pi * k / 40 for k in range(41))]
        b = plate(pts, .01, plaster((.96, .66, .42), .05))
        f = wire([(a, c, 0) for a, c in pts], .026, G, True)
        for o in (b, f):
            o.matrix_world = M4.Translation((x, -.012, 1.02)) @ M4.Rotation(pi / 2, 4, 'X')
        Q = random.Random(i + 5)
        for j, z in enumerate((1.06, 1.46, 1.86)):
            hw = .52 if j < 2 else .48
            rbox(2 * hw + .04, .22, .025, OK, .005, (x, -.13, z))
            wire([(x - hw, -.045, z - .012), (x + hw, -.045, z - .012)], .008, emit((1, .76, .46), 26))
            for k in range(7 if j < 2 else 6):
                flask(x - hw + .08 + k * (2 * hw - .16) / (6 if j < 2 else 5), -.13, z + .025,
                    Q.choice(((.80, .30, .16), (.16, .42, .36), (.93, .62, .20), (.93, .88, .76), (.55, .12, .16),
                    (.20, .46, .58), (.95, .74, .62))), Q.uniform(.29, .345), .044, Q.randrange(3))
    rbox(4.3, .62, 1.04, mat('core', (.80, .42, .28), .7), .02, (0, -1.75, 0))
    fm = mat('flute', (.86, .47, .32), .6)
    for i in range(78):
        rounded_lathe([(.026, .05), (.026, 1.03)], fm, 12, (-2.12 + i * .055, -2.065, 0))
    rbox(4.46, .80, .05, MARBLE, .012, (0, -1.78, 1.045))
    wire([(-2.1, -2.25, .20), (2.1, -2.25, .20)], .022, G)
    for x in (-.95, 0, .95):  # stools
        v = linen((.95, .76, .62))
        s = [rounded_lathe([(0, 0), (.20, 0, .03), (.21, .09, .04), (0, .10)], v, 64, (0, 0, .70)),
            rounded_lathe([(0, 0), (.19, 0, .01), (.19, .015, .005), (.022, .03, .01), (.022, .70), (0, .70)], G, 48)]
        s += [wire([(.17 * cos(a), .17 * sin(a), .28) for a in (2 * pi * k / 40 for k in range(40))], .009, G, True)]
        put(s, x, -2.72)
    wine(.30, -1.85, 1.095, (.97, .72, .30))
    wine(.46, -1.78, 1.095, (.93, .42, .34))
    rounded_lathe([(0, .012), (.07, 0, .02), (.12, .06, .03), (.115, .063), (.06, .016), (0, .014)], G, 64,
        (-.75, -1.78, 1.095))
    for i in range(6):
        rounded_lathe([(0, -.034), (.034, -.034, .034), (.034, .034, .034), (0, .032)],
            mat('lemon', ((.98, .78, .20), (.62, .76, .26))[i % 2], .4), 24,
            (-.75 + .055 * cos(i * 1.25) * (i > 0), -1.78 + .055 * sin(i * 1.25) * (i > 0), 1.165 + .035 * (i == 0)))
    pot('reed', 1.25, -1.72, z=1.095, r=.08, h=.13, c=CREAM, scale=.4)
    for x in (-.72, 0, .72):
        globe(x, -1.75, 2.32, .125, 4.5, 3.0, G)
        bulb(x, -2.1, 2.1, 14)
    area((0, -5.6, 2.6), (0, -1.2, .9), 330, 4, 1.6, (1, .90, .78)).visible_glossy = False
    sky('gold', (-.7, -.6, .4), .5, 3.1, 0, .9)
    shoot((0, -5.6, 1.58), (0, -1.2, 1.34), 43, ratio=SQ)

def reading():
    w = plaster((.93, .74, .42), .1)
    room(w, 2.0, 2.8, 4.8, right=True, side=plaster((.97, .93, .86), .1), left=((-2.6, -.5, .4, 2.45, 2, (.62,)),))
    x0, x1 = .38, 1.92  # shelf
    for z in (.08, .50, .92, 1.34, 1.76, 2.18):
        rbox(x1 - x0, .28, .03, WHITE, .004, ((x0 + x1) / 2, -.145, z))
    for x in (x0, (x0 + x1) / 2, x1):
        rbox(.03, .285, 2.13, WHITE, .004, (x, -.146, .08))
    for j, z in enumerate((.11, .53, .95, 1.37, 1.79)):
        for i in (0, 1):
            a = x0 + .03 + i * (x1 - x0) / 2
            b = a + (x1 - x0) / 2 - .05
            if (i + j) % 3 == 2:
                books(a, a + .36, -.14, z, j * 2 + i, .18, .31)
                put([vase((TERRA, TEAL, CREAM)[j % 3], .9)], b - .16, -.15, z)
            else:
                books(a, b - .05 * (j % 2), -.14, z, j * 2 + i + 20, .18, .32)
    easy(-.42, -1.05, 14, TEAL)
    put([pillow(0, 0, 0, .42, .40, linen(BLUSH), .13, -16)], -.44, -.98, .47, 14)
    rbox(.46, .46, .30, linen(TEAL), .08, (-.25, -1.98, .08))
    rug(-.1, -1.6, 2.4, 2.0, CREAM, TERRA)
    rounded_lathe([(0, 0), (.16, 0, .01), (.16, .02, .005), (.014, .03), (.014, 1.55), (0, 1.55)], G, 48,
        (-1.15, -.42, 0))
    rounded_lathe([(.13, .30), (.23, 0), (.225, 0), (.125, .30)], emit((1, .86, .64), 3.2), 64, (-1.15, -.42, 1.48))
    bulb(-1.15, -.5, 1.60, 14)
    put([rounded_lathe([(0, 0), (.16, 0, .01), (.03, .03, .02), (.03, .47), (.23, .48, .01), (.23, .505, .01),
        (0, .505)], WHITE, 64)], .42, -1.35)
    cup(.38, -1.40, .506, TERRA, rot=40, s=1.3)
    put([rbox(.20, .15, .03, mat('b', BLUSH, .7), .004)], .50, -1.28, .506, 24)
    pot('fan', -1.62, -.9, r=.19, h=.36, c=TERRA, scale=.95)
    day(fill=36, at=(0, -4.5, 2.3))
    shoot((.5, -4.5, 1.35), (.04, -.8, .98), 41, ratio=SQ)

def gym():
    w = plaster((.96, .93, .88), .1)
    room(w, 2.3, 2.9, 5.4, side=plaster((.97, .95, .91), .1), right=True)
    bx(-2.3, 2.3, -.012, -.001, .0, 1.05, plaster((.20, .46, .48), .1))
    for x in (-1.62, -.72, .18):  # wall bars
        rbox(.05, .14, 2.45, OK, .008, (x, -.085, .05))
    for k in range(13):
        wire([(-1.62, -.12, .30 + k * .17), (.18, -.12, .30 + k * .17)], .017, OK)
    mesh_object('mirror', [(.52, -.02, 1.20), (1.92, -.02, 1.20), (1.92, -.02, 2.45), (.52, -.02, 2.45)],
        [(0, 1, 2, 3)], mat('mirror', (.93, .94, .94), 0, Metallic=1), False)
    wire([(.52, -.02, 1.20), (1.92, -.02, 1.20), (1.92, -.02, 2.45), (.52, -.02, 2.45)], .014, G, True)
    st = mat('rack', (.95, .93, .90), .4)
    for s in (-1, 1):
        rbox(.06, .42, .98, st, .012, (1.22 + s * .78, -.34, 0))
    cols = (TERRA, OCHRE, TEAL, BLUSH, INK)
    for j, z in enumerate((.28, .70)):
        rbox(1.50, .36, .035, WHITE, .006, (1.22, -.34, z))
        for i in range(4):
            r = .092 - .008 * (i % 2) - .006 * j
            m = mat('db', cols[(i // 1 + j * 2) % 5], .5)
            o = [rounded_lathe([(0, 0), (r, 0, .010), (r, .075, .010), (0, .075)], m, 6),
                rounded_lathe([(0, 0), (r, 0, .010), (r, .075, .010), (0, .075)], m, 6, (0, 0, .20)),
                rounded_lathe([(.016, .05), (.016, .22)], steel(), 24)]
            for q in o:
                q.matrix_world = M4.Translation((1.22 - .54 + i * .36, -.18, z + .036 + r * .87)) @ M4.Rotation(pi / 2,
                    4, 'X') @ M4.Rotation(rad(30), 4, 'Z') @ q.matrix_world
    R0 = .36  # ball
    rounded_lathe([(0, -R0)] + [(R0 * sin(pi * i / 48), -R0 * cos(pi * i / 48)) for i in range(1, 48)] + [(0, R0)],
        mat('ball', (.93, .47, .36), .42, Clearcoat=.25), 96, (1.30, -1.25, R0))
    rbox(.66, 1.75, .014, mat('mat', (.93, .70, .64), .9), .006, (.20, -1.95, .001))
    put(rolled(mat('mat', TEAL, .9), .62, .075, .012), -1.35, -.95, 0, 20)
    for x, y, s, c in ((-.62, -1.25, 1.0, OCHRE), (-.92, -1.55, .85, INK)):  # kettlebells
        m = mat('kb', c, .45)
        put([rounded_lathe([(0, 0), (.07, 0, .01), (.115, .10, .09), (.05, .20, .05), (0, .205)], m, 64),
            wire([(-.060, 0, .16), (-.082, 0, .24), (-.05, 0, .295), (.05, 0, .295), (.082, 0, .24), (.060, 0, .16)],
            .0165, m, bezier=True)], x, y, 0, 20, scale=s * 1.1)
    put([rounded_lathe([(0, 0), (.035, 0, .006), (.035, .16, .02), (.02, .18, .005), (.02, .21, .003), (0, .21)],
        mat('bt', TEAL, .3), 48)], .72, -1.5)
    put(folded(terry(CREAM), .30, .20, .012, 2), .78, -1.85, 0, 24)
    pot('fan', -1.85, -.5, r=.22, h=.42, c=TERRA, scale=1.2)
    wall((2.3, -5.5), (-2.3, -5.5), 0, 2.9, [(.3, 4.3, .6, 2.6)], .1, plaster((.97, .92, .86), .1))
    window((2.3, -5.5), (-2.3, -5.5), .3, 4.3, .6, 2.6, 5, WHITE, .05, .05, (.62,))
    spots((-1.2, 0, 1.2), (-4, -2.4, -.9), 2.9)
    warm(-2, 2, -5, -.6, 2.85, 60, (1, .95, .88))
    day(k=1.4, fill=50)
    shoot((-.40, -4.9, 1.40), (.36, -.8, .96), 41, ratio=SQ)

def desk():
    w = plaster((.66, .76, .82), .1)
    room(w, 2.1, 2.8, 4.8, back=((-1.05, 1.05, .95, 2.45, 2, (.64,)),), left=((-3.0, -1.4, .5, 2.4, 2, (.62,)),),
        side=plaster((.96, .94, .91), .1))
    rbox(2.3, .09, .05, WHITE, .01, (0, -.02, .90))
    rbox(1.75, .66, .045, OK, .012, (0, -.52, .72))
    rbox(.42, .56, .16, OK, .01, (.58, -.52, .555))
    wire([(.50, -.815, .635), (.66, -.815, .635)], .007, G)
    for sx in (-1, 1):
        for sy in (-1, 1):
            wire([(sx * .80, -.52 + sy * .27, .72), (sx * .84, -.52 + sy * .30, 0)], .018, OK)
    put([rbox(.33, .23, .012, mat('alu', (.86, .86, .87), .3, Metallic=.6), .005),
        rbox(.29, .10, .002, mat('keys', (.18, .18, .2), .6), .001, (0, .03, .0115))], -.06, -.56, .766, 0)
    put([rbox(.33, .21, .008, mat('alu', (.86, .86, .87), .3, Metallic=.6), .004), ], -.06, -.445, .775, 0,
        0)[0].matrix_world = M4.Translation((-.06, -.435, .775)) @ M4.Rotation(rad(74), 4,
        'X') @ M4.Translation((0, .105, 0))
    sc = mesh_object('screen', [(-.155, .012, .0), (.155, .012, .0), (.155, .20, .0), (-.155, .20, .0)], [(0, 1, 2, 3)],
        emit((.26, .52, .62), .9, (.04, .05, .06)), False)
    sc.matrix_world = M4.Translation((-.06, -.435, .775)) @ M4.Rotation(rad(74), 4, 'X') @ M4.Translation((0, 0, .0095))
    rounded_lathe([(0, 0), (.085, 0, .01), (.085, .018, .006), (0, .02)], G, 64, (-.62, -.46, .766))
    wire([(-.62, -.46, .78), (-.62, -.46, 1.10), (-.58, -.48, 1.22), (-.50, -.52, 1.24)], .008, G, bezier=True)
    put([rounded_lathe([(.02, .11), (.05, .10, .03), (.11, 0), (.106, 0), (.045, .095, .03), (0, .10)],
        mat('hood', TERRA, .4),
        64), rounded_lathe([(0, 0), (.028, 0, .028), (.028, .05, .028), (0, .055)], emit((1, .84, .6), 10), 24)], -.47,
        -.54, 1.12, 0, 0, -12)
    bulb(-.46, -.55, 1.08, 3)
    cup(.34, -.60, .766, CREAM, rot=-30, s=1.2)
    put([rbox(.22, .16, .022, mat('b', TEAL, .7), .004),
        rbox(.20, .145, .02, mat('b', OCHRE, .7), .004, (0, 0, .0225))], .60, -.42, .766, -12)
    put([vase(CREAM, .8)], .74, -.40, .766)
    for i in range(5):
        a = i * 1.26
        put(flower(((.99, .82, .74), (.98, .58, .48), (.99, .92, .84))[i % 3], .046, 3 + i),
            .74 + .066 * cos(a) * (i > 0), -.40 + .066 * sin(a) * (i > 0), .98 + .028 * (i == 0), lean=24 * cos(a),
            tilt=-24 * sin(a))
    easy(.42, -1.45, 150, TERRA)
    rug(.0, -1.7, 2.5, 1.7, CREAM, TEAL)
    cu = cloth((.98, .96, .92))
    for s in (-1, 1):
        curtain(*sorted(((s * 1.08, -.12), (s * 1.58, -.12))), .04, 2.62, cu, 6, .05)
    wire([(-1.7, -.12, 2.64), (1.7, -.12, 2.64)], .013, G)
    for x, y, k, s in ((-3.4, 9, 'tree', 1.0), (-.2, 12, 'birch', 1.05), (2.9, 10, 'blossom', 1.25),
            (5, 14, 'tree', 1.1), (-7, 14, 'tree', 1.2)):
        plant(k, x, y, s, z=-3.2)
    sheet(-60, 60, 3, 90, -3.2, soil())
    day(fill=60, at=(0, -4.5, 2.3))
    shoot((-.85, -4.2, 1.50), (.04, -.6, 1.08), 42, ratio=SQ)

def corridor():
    w, _lo = plaster((.95, .90, .82), .1), mat('low', (.33, .52, .50), .55)
    X, H, D = 1.15, 2.7, 14
    fl = wood(**FLOOR)
    sheet(-X, X, -D, 0, 0, fl)
    rbox(1.25, D - .6, .012, rough_bump(mat('runner', (.80, .40, .30), 1, Sheen=.3), 120, .9, .006, 3), .004,
        (0, -D / 2, .001))
    for s in (-1, 1):
        rbox(.035, D - .6, .0135, mat('edge', (.96, .82, .62), 1), .002, (s * .52, -D / 2, .001))
    wall((-X, 0), (X, 0), 0, H, [(X - .55, X + .55, .5, 2.3)], .2, w)
    window((-X, 0), (X, 0), X - .55, X + .55, .5, 2.3, 2, WHITE, .12, .05, (.64,))
    bx(-X - .2, X + .2, -D, .2, H + .001, H + .1, plaster((.97, .96, .94), .1))
    bx(-X - .1, -X, -D, .2, 0, H, w)
    bx(X, X + .1, -D, .2, 0, H, w)
    door = mat('door', (.20, .42, .42), .45)
    for s in (-1, 1):
        ys = [-1.7 - i * 2.5 - (.0 if s < 0 else .0) for i in range(5)]
        for y in ys:
            f = s * (X - .001)
            bx(*sorted((f, f - s * .05)), y - .55, y + .55, .0, 2.18, WHITE)
            bx(*sorted((f - s * .02, f - s * .062)), y - .46, y + .46, .005, 2.09, door)
            for z0, z1 in ((.18, .95), (1.08, 1.94)):
                for a in ((y - .34, y - .32, z0, z1), (y + .32, y + .34, z0, z1), (y - .319, y + .319, z0, z0 + .02),
                        (y - .319, y + .319, z1 - .02, z1)):
                    bx(*sorted((f - s * .062, f - s * .076)), *a, mat('rim', (.25, .48, .48), .45))
            wire([(f - s * .062, y - .38, 1.02), (f - s * .12, y - .38, 1.02), (f - s * .12, y - .25, 1.02)], .013, G)
            globe(f - s * .14, y + 1.25, 1.78, .085, 5, 0, G)
            wire([(f, y + 1.25, 1.70), (f - s * .14, y + 1.25, 1.68)], .010, G)
            bulb(f - s * .30, y + 1.25, 1.78, 4)
            bx(*sorted((f, f - s * .018)), y + .58, y + 1.92, .12, .92, mat('pan', (.90, .78, .66), .6))
            bx(*sorted((f, f - s * .03)), y + .56, y + 1.94, .92, .96, WHITE)
    rbox(.9, .30, .72, OK, .01, (0, -.20, 0))
    put([vase(TERRA, 1.1)], 0, -.22, .72)
    sprig(0, -.22, .92, .55, 7)
    warm(-.9, .9, -13.5, -.5, H - .05, 150, (1, .97, .93))
    sheet(-60, 60, 2, 90, -3.2, soil())
    for x, y, s in ((-3, 22, 1.0), (2.5, 26, 1.0)):
        plant('birch', x, y, s, z=-5.2)
    day(frm=(-.35, .80, .50), fill=40, at=(0, -11.2, 2.3), sun=1.2)
    shoot((0, -9.4, 1.42), (0, 0, 1.26), 30, ratio=SQ)

def dinner():
    w = plaster((.30, .34, .48), .1)
    room(w, 3.4, 3.1, 6.5, back=((-2.6, 2.6, .45, 2.8, 4, ()),), left=None, ceil=plaster((.22, .26, .36), .1),
        frame=mat('fr', (.12, .10, .09), .4))
    wall((-3.4, -6.5), (-3.4, .2), 0, 3.1, [], .2, w)
    cl = linen((.97, .94, .89), .2)
    rounded_lathe([(.60, .05), (.57, .72, .02), (0, .745)], cl, 160, (0, -1.6, 0))
    rounded_lathe([(0, .742), (.575, .742, .006), (.575, .750, .006), (0, .750)], cl, 160, (0, -1.6, 0))
    for s, a in ((-1, -90), (1, 90)):
        q = rad(a)
        laid(.37 * sin(q), -1.6 - .37 * cos(q), .751, a, TERRA)
        wine(s * .22, -1.42, .751, s=1.08)
        easy(s * .98, -1.55, -s * 90, (.86, .46, .34))
    for x, y, h in ((-.06, -1.62, .22), (.04, -1.54, .30), (.085, -1.68, .17)):
        rounded_lathe([(0, 0), (.035, 0, .004), (.007, .014, .006), (.007, h * .4), (.016, h * .42, .002),
            (.016, h * .46), (0, h * .46)], G, 40, (x, y, .751))
        candle(x, y, .751 + h * .46, h * .8, .0105, w=2.2)
    for i in range(5):
        a = i * 1.26 + .4
        put(flower(((.97, .56, .46), (.99, .84, .76), (.90, .34, .32))[i % 3], .040, 3 + i), .15 * cos(a),
            -1.60 + .15 * sin(a), .752, lean=26 * cos(a), tilt=-26 * sin(a))
    for x, z in ((-.34, 2.02), (0, 1.84), (.36, 2.08)):
        globe(x, -1.3, z + .06, .085, 4, 3.1, G)
    bulb(0, -1.9, 2.0, 40)
    pot('fan', -2.5, -.8, r=.27, h=.5, c=TERRA, scale=1.35)
    pot('fan', 2.5, -.8, r=.27, h=.5, c=TERRA, scale=1.25)
    area((-.6, -6, 2.6), (0, -1.5, .8), 260, 3, 1.5, (1, .84, .66)).visible_glossy = False
    sheet(-3000, 3000, 10, 6000, -42, mat('town', (.42, .44, .56), .9))
    city(-160, 160, 60, 190, 70, 14, 38, -62, 3, lit=1.1)
    city(-420, 420, 190, 700, 130, 50, 150, -62, 11, lit=1.1)
    sky('dusk', (-.6, .6, .2), .6, 9.6, .5, .55)
    shoot((.25, -4.6, 1.66), (.0, -1.5, 1.27), 48, ratio=SQ)

globals()[{'bed': 'bed_', 'pool': 'pool_', 'pillow': 'pillow_'}.get(job.scene, job.scene)]()
