"""Hotels and hotel rooms. Each picture shows a different hotel."""
from arch import *

G, OK = gold(), wood(**OAK)

def boutique(wall=(.93, .73, .64), accent=(.10, .25, .21), day=False):
    W, white = plaster(wall), mat('white', (.97, .93, .88), .6)
    green, slate, iron = mat('green', accent, .4), mottled((.40, .44, .52), (.30, .34, .42), 3, .6), mat('iron',
        (.04, .04, .045), .4)
    base = courses((.95, .90, .83), (.92, .87, .80), (.78, .72, .65), 1.2, .48, .7, .014, .9)
    cu, w = cloth((.98, .92, .82)), 2.9
    x0, x1 = -5 * w / 2 - w, 5 * w / 2 + w
    cols = [x0 + .0 + w * (i + .5) for i in range(7)]
    # ground floor of stone with tall openings
    holes = [(x - .95, x + .95, .55 if abs(x) > .1 else .15, 3.35, 0) for x in cols]
    shell(x0, x1, 0, 10, 0, 4.2, base, frame=green, S=holes, d=.16)
    for x in cols:
        a, b = x - .95, x + .95
        if abs(x) > .1:
            window((x0, 0), (x1, 0), a - x0, b - x0, .55, 3.35, 2, green, .16, .06, (.70,))
            rbox(2.1, .2, .10, white, .01, (x, -.03, .46))
            curtain((a + .05, .4), (a + .45, .4), .6, 3.3, cu, 5, .03)
            curtain((b - .45, .4), (b - .05, .4), .6, 3.3, cu, 5, .03)
            m = (mat('aw1', accent, .9), mat('aw2', (.96, .93, .87), .9))
            n = 12
            for i in range(n):  # striped awning
                p, q = a - .12 + (2.14 / n) * i, a - .12 + (2.14 / n) * (i + 1)
                mesh_object('aw', [(p, -.03, 3.55), (q, -.03, 3.55), (q, -.85, 2.95), (p, -.85, 2.95)], [(0, 1, 2, 3)],
                    m[i % 2], False)
                k = [(p, -.852, 2.95)] + [((p + q) / 2 - (q - p) / 2 * cos(t), -.852, 2.84 - (q - p) * .4 * sin(t))
                    for t in (pi * j / 10 for j in range(11))] + [(q, -.852, 2.95)]
                mesh_object('val', k, [tuple(range(len(k)))], m[i % 2], False)
            pot('box', x - .62, -.45, r=.20, h=.42, c=iron, scale=.85)
            pot('box', x + .62, -.45, r=.20, h=.42, c=iron, scale=.85)
    # entrance
    for s in (-1, 1):
        rbox(.80, .07, 2.55, green, .01, (s * .45, .20, .16))
        rbox(.50, .05, 1.75, emit((1, .80, .52), 2.2), .01, (s * .45, .18, .72))
        for z in (1.1, 1.65):
            bx(s * .45 - .25, s * .45 + .25, .145, .156, z, z + .03, green)
        wire([(s * .10, .10, 1.0), (s * .10, .10, 1.5)], .016, G)
        pot('olive', s * 1.50, -.75, r=.30, h=.55, c=iron, scale=.62, seed=2)
        globe(s * 1.18, -.20, 2.62, .12, 12, 0, G)
        bulb(s * 1.18, -.42, 2.6, 14)
    bx(-.94, .94, .17, .21, 2.74, 3.34, emit((1, .82, .56), 2.2))
    rbox(3.6, 1.55, .20, green, .02, (0, -.75, 3.45))
    rbox(3.64, 1.59, .03, G, .006, (0, -.75, 3.43))
    for i in range(5):
        rounded_lathe([(0, -.02), (.05, -.02), (.05, 0), (0, 0)], emit((1, .84, .60), 20), 24,
            (-1.1 + i * .55, -.85, 3.425))
    bulb(0, -.8, 3.2, 40)
    for k in range(2):
        rbox(2.4 - k * .3, .9 - k * .3, .08, white, .012, (0, -.40 + k * .12, -.01 + k * .08))
    mesh_object('carpet', [(-.7, -3.3, .014), (.7, -3.3, .014), (.7, -.85, .014), (-.7, -.85, .014)], [(0, 1, 2, 3)],
        mat('carpet', (.62, .12, .12), 1), False)
    rbox(3.6, .08, .98, green, .02, (0, -1.42, 3.66))
    rbox(3.66, .05, 1.04, G, .02, (0, -1.41, 3.63))
    sign('HOTEL', 0, -1.475, 3.86, .80, emit((1, .84, .58), 4.2), .012, 1.22)
    # upper floors
    wins = [(x - .62, x + .62, z, z + 2.15, 2, (.74,)) for z in (4.85, 8.05, 11.25) for x in cols]
    shell(x0, x1, .02, 10, 4.2, 14.0, W, frame=white, S=wins, d=.15)
    for z in (4.2, 7.55, 10.75):
        rbox(x1 - x0 + .2, .30, .16 if z > 5 else .26, white, .02, ((x0 + x1) / 2, -.04, z - .02))
    rbox(x1 - x0 + .6, .75, .40, white, .05, ((x0 + x1) / 2, -.15, 13.75))
    for i in range(int((x1 - x0) / .62)):
        rbox(.16, .26, .24, white, .02, (x0 + .3 + i * .62, -.30, 13.50), 2)
    for a, b, z0, z1, *_ in wins:
        x = (a + b) / 2
        for s in (-1, 1):
            rbox(.15, .10, 2.25, white, .01, (x + s * .70, -.02, z0 - .03))
        rbox(1.75, .22, .16, white, .02, (x, -.06, z1 + .06))
        lit = R.random() < .72
        curtain((a + .04, .42), (a + .34, .42), z0, z1, cu, 4, .03)
        curtain((b - .34, .42), (b - .04, .42), z0, z1, cu, 4, .03)
        bx(a - .2, b + .2, 1.2, 1.22, z0 - .2, z1 + .2, emit((1, .74, .44), U(.9, 1.6)) if lit
            else mat('dim', (.16, .17, .22), .8))
        if lit:
            rounded_lathe([(.09, .22), (.16, 0), (.15, 0), (.08, .22)], emit((1, .80, .52), 5), 24,
                (x + U(-.3, .3), .75, z0 + .75))
        rbox(1.55, .42, .07, white, .01, (x, -.20, z0 - .10))  # small balcony
        for k in range(15):
            q = x - .72 + k * .103
            wire([(q, -.38, z0 - .03), (q, -.38, z0 + .72)], .008, iron)
        wire([(x - .74, -.05, z0 + .73), (x - .74, -.38, z0 + .73), (x + .74, -.38, z0 + .73),
            (x + .74, -.05, z0 + .73)], .016, iron)
        if R.random() < .6:
            plant('rose', x + U(-.2, .2), -.24, .55, z=z0 - .02)
    slope((x0, -.1), (x1, -.1), 1.3, 3.0, 14.1, slate, white, 'flat', row=.26, col=.3)
    for x in cols[::2] + cols[1::2]:  # dormers
        rbox(1.35, 1.4, 1.75, white, .02, (x, .72, 14.45))
        bx(x - .48, x + .48, -.0, .014, 14.65, 15.95, emit((1, .72, .42), .8) if R.random() < .6
            else mat('dim', (.20, .23, .32), .15))
        bx(x - .025, x + .025, -.02, -.001, 14.65, 15.95, white)
        bx(x - .48, x + .48, -.02, -.001, 15.42, 15.46, white)
        rbox(1.6, 1.5, .12, slate, .03, (x, .70, 16.2))
    # neighbouring houses, street
    for s, c in ((-1, (.86, .82, .76)), (1, (.80, .74, .70))):
        X = x1 if s > 0 else x0
        p = plaster(c)
        bx(min(X + s * .02, X + s * 24), max(X + s * .02, X + s * 24), .4, 10, 0, 12.6, p)
        for i in range(7):
            for z in (1, 4.6, 7.6, 10.2):
                q = X + s * (1.6 + i * 2.6)
                bx(q - .55, q + .55, .36, .399, z, z + 1.8, emit((1, .76, .46), U(.7, 1.3)) if R.random() < .45
                    else mat('dim', (.20, .23, .32), .1))
                bx(q - .65, q + .65, .33, .398, z - .10, z - .01, white)
    sheet(-60, 60, -4.2, .4, .0, courses((.70, .67, .64), (.66, .63, .60), (.46, .44, .42), .9, .6, .32, .008, .3))
    bx(-60, 60, -4.45, -4.2, -.2, .012, mat('kerb', (.72, .70, .67), .6))
    road = courses((.34, .34, .37), (.29, .29, .32), (.20, .20, .22), .22, .14, .24, .014, .8)
    sheet(-60, 60, -40, -4.45, -.12, road)
    for x in (-7.2, 7.2):
        place('classic-lamppost', x, -3.6)
        globe(x, -3.6, 3.6, .17, 14, 0, iron)
        bulb(x, -3.6, 3.3, 45)
    place('bicycle', -4.4, -1.6, 6)
    if day:
        sky('day', (-.62, -.72, .62), .5, 2.1)
        shoot((5.8, -18.4, 1.7), (-.15, 0, 8.6), 25, ratio=(960, 720))
    else:
        sky('dusk', (-.7, -.5, .3), .55, 3.3, 1, 1.15)
        area((-10, -22, 14), (0, 0, 6), 3400, 14, 10, (.92, .88, 1))
        shoot((-5.4, -18.4, 1.7), (.15, 0, 8.6), 25, ratio=(960, 720))

def town():
    boutique((.95, .86, .62), (.14, .24, .42), True)

def lodge():
    stone = courses((.80, .76, .70), (.66, .62, .57), (.56, .52, .47), .62, .26, .85, .022, 1, spots=.14)
    larch, dark = wood((.90, .67, .45), (.82, .58, .37), (.40, .26, .15), h=.18, relief=.8), wood((.60, .41, .27),
        (.52, .34, .22), (.26, .16, .10), h=.16)
    white, roof = mat('white', (.97, .95, .91), .6), mottled((.42, .36, .32), (.32, .27, .24), 3, .85)
    x0, x1, h = -9.5, 9.5, 3.0
    cols = [-7.2, -4.3, -1.4, 1.4, 4.3, 7.2]
    shell(x0, x1, 0, 14, 0, 3.3, stone, frame=dark, sill=white,
        S=[(x - 1.05, x + 1.05, .25, 2.6, 2, (.72,)) for x in cols if abs(x) > 2] + [(-1.5, 1.5, .05, 2.7, 3, (.75,))],
        W=[(3 + 3 * i, 4.2 + 3 * i, .9, 2.4, 2) for i in range(3)],
        E=[(3 + 3 * i, 4.2 + 3 * i, .9, 2.4, 2) for i in range(3)])
    side = [(3 + 3 * i, 4.1 + 3 * i, 3.3 + .9 + h * k, 3.3 + 2.3 + h * k, 2) for i in range(3) for k in range(2)]
    shell(x0, x1, .02, 14, 3.3, 9.3, larch, frame=white,
        S=[(x - .75, x + .75, 3.3 + .15 + h * k, 3.3 + 2.35 + h * k, 2, (.74,)) for x in cols for k in range(2)],
        W=side, E=side)
    gable(x0, x1, .02, 14, 9.3, 4.4, roof, larch, larch, over=1.5, tile='flat', row=.30, col=.34)
    for k, z in ((0, .1), (1, 3.35), (2, 6.35)):
        room_behind(x0 + .3, x1 - .3, .32, 4.5, z, z + 2.85, 260)
        for x in cols:
            c = cloth((.98, .93, .85))
            w = 1.02 if not k else .74
            curtain((x - w, .40), (x - w + .32, .40), z + .1, z + 2.5, c, 4, .03)
            curtain((x + w - .32, .40), (x + w, .40), z + .1, z + 2.5, c, 4, .03)
            globe(x + U(-.2, .2), 1.3, z + 1.95, .13, 7, z + 2.8, G)
            bx(x - .6, x + .6, 2.6, 2.9, z + .03, z + 1.1, dark)
    for x in (-3.4, -1.15, 1.15, 3.4):  # windows in the gable
        zz = 9.75
        top = 1.9 if abs(x) < 2 else 1.2
        rbox(1.36, .10, top + .16, white, .01, (x, -.0, zz - .08))
        bx(x - .60, x + .60, -.07, -.052, zz, zz + top, emit((1, .78, .50), 1.6))
        bx(x - .03, x + .03, -.085, -.071, zz, zz + top, white)
    # balconies with flowers
    for k in range(3):
        z = 3.3 + h * k
        a, b = (x0 - .6, x1 + .6) if k < 2 else (-5.2, 5.2)
        bx(a, b, -1.55, .0, z - .14, z + .0, dark)
        for i in range(int((b - a) / .20)):
            bx(a + .05 + i * .20, a + .19 + i * .20, -1.52, -1.48, z + .08, z + .92, larch)
        rbox(b - a + .1, .12, .07, dark, .01, ((a + b) / 2, -1.50, z + .94))
        for i in range(int((b - a) / 2.4)):
            x = a + 1.3 + i * 2.4
            rbox(1.7, .26, .24, dark, .01, (x, -1.70, z + .58))
            for q in (-.6, -.2, .2, .6):
                plant('geranium', x + q, -1.74, .56, seed=1 + i % 2, z=z + .70)
        for x in ((a + .1, b - .1) if k < 2 else ()):
            bx(x - .10, x + .10, -1.50, -1.30, z - 3.0 if k else 0, z - .14, dark)
            if k:
                bx(x - .10, x + .10, -1.50, -1.30, z + 1.0, z + 2.5, dark)
    for x in (-2.0, 2.0):
        globe(x, -.22, 2.2, .12, 12, 0, mat('ir', (.05, .05, .05), .4))
        bulb(x, -.5, 2.2, 14)
        pot('olive', x * 1.05, -1.0, r=.30, h=.55, c=dark, scale=.5)
    sign('HOTEL', 0, -1.74, 3.42, .42, mat('letters', (.97, .93, .84), .5), .02, 1.2)
    for s, x in ((-1, 3.5), (1, -4)):
        bx(x - .6, x + .6, 6, 7.2, 11, 14.6, stone)
        bx(x - .75, x + .75, 5.85, 7.35, 14.6, 14.8, dark)
    # terrace and meadow
    pave = courses((.84, .80, .74), (.78, .74, .68), (.60, .57, .52), .9, .6, .8, .014, .5, spots=.08)
    sheet(-13, 13, -6.4, 0, .0, pave)
    for i, x in enumerate((-9.6, -6.2, 5.4, 8.8)):
        table(x, -4.0, 0, .5, OK, napkin=(.75, .25, .20))
        for s in (-1, 1):
            easy(x + s * .95, -4.0, 90 * s, ((.93, .90, .84), (.72, .30, .24))[i % 2])
        if i % 2:
            parasol(x - 1.7, -3.4, 1.6, 2.5, (.96, .93, .87), pole=OK)
    sheet(-300, 300, -60, 300, -.03, soil())
    lawn(-26, 26, -24.4, -6.4, z=-.03)
    G2 = np.random.default_rng(8)
    n = 5200  # flowers in the grass
    P = np.c_[G2.uniform(-26, 26, n), G2.uniform(-24, -6.6, n), G2.uniform(.05, .20, n)]
    keep = np.array([mnoise.noise(V((x * .22, y * .22, 3))) > .02 for x, y, _ in P])
    C = np.array([(.98, .96, .92), (.98, .80, .26), (.72, .50, .88), (.95, .48, .52)])[G2.integers(0, 4, n)]
    for k in range(3):
        o = bpy.data.objects.new('flowers',
            leaves(P[keep], np.c_[G2.normal(size=(n, 2)), np.full(n, .5)][keep], .085, C[keep], G2, .42))
        SCENE.collection.objects.link(o)
    for i in range(60):
        s = -1 if i % 2 else 1
        plant('fir', s * U(15, 55), U(-2, 42) if i > 10 else U(-4, 8), U(.9, 1.7), seed=i % 3 + 1)
    for x in (-13.4, 13.6):
        for q in range(5):
            plant(R.choice(('lavender', 'bush', 'reed', 'rose')), x + U(-.6, .6), -5.5 + q * 1.3, U(1, 1.4))
    mountains(160, 1100, 330, snow=.52, seed=7.5)
    sky('day', (-.62, -.70, .50), .55, 6.1)
    shoot((-12.0, -23.0, 1.9), (.5, 0, 6.9), 28, ratio=(960, 720))

def rooftop():
    deck = wood((.82, .64, .46), (.74, .56, .39), (.36, .26, .18), h=.14)
    stone, white = courses((.93, .89, .83), (.90, .86, .80), (.76, .72, .66), 1.2, .6, .6, .006, .2,
        spots=.06), mat('white', (.97, .95, .92), .6)
    coral, cream = (.95, .52, .40), (.97, .945, .90)
    P = (-4.4, 9.0, .6, 7.6)
    pool(*P, None, lit=0)
    for q in ((P[0] - .4, P[1] + .4, P[2] - .4, P[2]), (P[0] - .4, P[0], P[2], P[3])):
        bx(*q, -.06, .03, stone)
    bx(P[0] - .4, P[1] + .4, P[3], P[3] + .14, -1.4, -.075, stone)
    ground(-16, 16, -12, P[3] + .6, (P[0] - .4, P[1] + .4, P[2] - .4, P[3] + .2), deck, 0)
    bx(-16, 16, P[3] + 1.2, P[3] + 1.5, -4, -.3, white)
    rail = thin((.92, .97, .97), 1.4, most=.3)
    for a, b in ((-16, P[0] - .5), (P[1] + .5, 16)):
        bx(a, b, P[3] + .45, P[3] + .47, 0, 1.05, rail)
        bx(a, b, P[3] + .43, P[3] + .49, 1.05, 1.08, G)
    for y in (1.4, 3.2, 5.0):
        lounger(-6.9, y, 90, cream, OK, roll=coral)
    for y in (2.3, 4.1):
        put([rounded_lathe([(0, 0), (.22, 0, .02), (.20, .38, .03), (0, .38)], stone, 64)], -7.4, y)
    parasol(-7.9, 2.3, 1.6, 2.5, cream, pole=OK)
    parasol(-7.9, 5.2, 1.6, 2.5, cream, pole=OK)
    for x, y, k, s in ((-10.2, 6.9, 'olive', .8), (-10.4, 4.2, 'fan', 1.4), (-10.4, 1.4, 'reed', 1.2),
            (-5.6, 6.9, 'reed', 1.0), (9.9, 2.0, 'fan', 1.5), (10.0, 4.6, 'olive', .8), (10.0, 7.2, 'reed', 1.1)):
        pot(k, x, y, r=.36, h=.62, c=white, scale=s, square=True)
    m = emit((1, .80, .50), 24)
    for (a, b) in (((-11, 7.9, 3.3), (10.5, 7.9, 3.3)), ((-11, .0, 3.5), (10.5, 7.9, 3.3))):
        a, b = V(a), V(b)
        pts = [a.lerp(b, t / 60) - V((0, 0, .5 * abs(sin(pi * t / 20)))) for t in range(61)]
        wire([tuple(p) for p in pts], .009, mat('cord', (.1, .08, .07), .8))
        for t in range(1, 60, 2):
            rounded_lathe([(0, -.05), (.045, -.05, .04), (.04, .045, .03), (0, .05)], m, 12,
                tuple(pts[t] - V((0, 0, .05))))
    for x in (-11, -.2, 10.5):
        wire([(x, 7.95, 0), (x, 7.95, 3.35)], .03, mat('post', (.12, .11, .10), .4))
    sheet(-3000, 3000, 10, 6000, -62, mat('town', (.72, .74, .78), .9))
    city(-260, 260, 60, 420, 96, 40, 135, -62, 11, lit=.5)
    sky('gold', (-.55, -.62, .34), .62, 9.6)
    shoot((4.6, -4.2, 1.8), (-1.6, 7, 2.5), 23)

def double():
    W, blue = plaster((.965, .955, .93), .15), (.26, .45, .66)
    fl = wood(h=.19, w=2.2, rough=.42, c1=(.90, .79, .64), c2=(.85, .73, .58), gap=(.58, .48, .37))
    fr = mat('fr', (.97, .96, .94), .5)
    x, H = 3.1, 3.0
    shell(-x, x, 0, 6.8, 0, H, W, W, t=.22, S=[(-2.5, 2.0, .02, 2.62, 0)])
    bx(-x, x, 0, 6.8, H + .001, H + .2, W)
    for i in range(7):
        bx(-x + .2, x - .2, .7 + i * .9, .82 + i * .9, H - .14, H - .001, fr)
    sheet(-x, x, 0, 6.8, .008, fl)
    for a in (-2.5, -1.4, 1.95):
        bx(a, a + .06, .06, .14, .02, 2.62, fr)
    bx(-2.5, 2.0, .06, .14, 2.55, 2.62, fr)
    thin((.96, .98, .98), 1.4, most=.3)
    # balcony above the sea
    tile = courses((.93, .89, .83), (.90, .86, .79), (.76, .72, .66), .6, .6, .6, .006, .2, offset=0)
    bx(-5, 5, -2.3, -.0, -.2, .0, tile)
    for i in range(46):
        q = -4.6 + i * .2
        rounded_lathe([(.035, 0), (.035, .05), (.02, .09, .02), (.042, .30, .08), (.02, .52, .03), (.035, .60),
            (.035, .66)], fr, 12, (q, -2.15, .06))
    rbox(9.6, .20, .09, fr, .015, (0, -2.15, .72))
    rbox(9.6, .18, .07, fr, .01, (0, -2.15, .0))
    easy(-1.35, -1.15, 150, (.97, .95, .91))
    easy(.75, -1.15, 205, (.97, .95, .91))
    table(-.3, -1.25, 0, .30, OK, sides=(), candle=False)
    put(flower((.99, .80, .76), .05, 3), -.3, -1.25, .93)
    rounded_lathe([(0, 0), (.035, 0, .005), (.05, .08, .04), (.025, .17, .02), (.03, .19)], mat('v', blue, .35), 48,
        (-.3, -1.25, .746))
    bed(2.0 - .3, 3.45, -90, (.60, .71, .82), throw=blue, wd=OK, w=1.9, cush=(.95, .70, .52), headw=2.9, headh=1.25)
    for y in (1.75, 5.15):
        put([rbox(.42, .46, .44, fr, .02), rounded_lathe([(0, 0), (.02, 0)], G)], 2.60, y, .04)
        rounded_lathe([(0, 0), (.07, 0, .02), (.09, .14, .06), (.03, .25, .02), (.02, .30)],
            mat('v', (.93, .90, .84), .4), 48, (2.62, y, .48))
        rounded_lathe([(.10, .24), (.17, 0), (.165, 0), (.095, .24)], emit((1, .86, .66), 3.2), 48, (2.62, y, .76))
        bulb(2.62, y, .85, 5)
    m = mat('print', (.97, .96, .93), .8)
    for i, y in enumerate((2.75, 4.15)):  # two framed seascapes
        bx(2.84, 2.87, y - .42, y + .42, 1.62, 2.52, OK)
        bx(2.832, 2.839, y - .38, y + .38, 1.66, 2.48, m)
        for k, (z0, z1,
                c) in enumerate(((1.76, 2.0, (.25, .50, .68)), (2.0, 2.08, (.50, .72, .80)),
                (2.08, 2.38, (.97, .82, .68)))):
            bx(2.826, 2.831, y - .26, y + .26, z0, z1, mat('p', c, .8))
        q = rounded_lathe([(0, 0), (.065, 0), (.065, .004), (0, .004)],
            mat('s', (.98, .62, .42) if not i else (.99, .95, .88), .8), 48)
        q.matrix_world = M4.Translation((2.826, y + (.08 if i else -.06), 2.2)) @ M4.Rotation(-pi / 2, 4, 'Y')
    rug(.1, 3.4, 2.4, 2.7, (.96, .94, .90), blue)
    easy(-2.2, 2.5, 75, blue)
    put([rounded_lathe([(0, 0), (.20, 0, .02), (.19, .44, .03), (0, .44)], OK, 64)], -2.5, 3.25)
    pot('fan', -2.55, 1.1, r=.23, h=.44, c=(.93, .90, .84), scale=1.2)
    cu = cloth((.98, .97, .95))
    curtain((-2.85, .42), (-2.05, .42), .02, 2.9, cu, 8, .06)
    curtain((1.55, .42), (2.5, .42), .02, 2.9, cu, 8, .06)
    globe(-.4, 3.4, 2.3, .20, 3, H, G)
    ocean(-6000, 6000, -9000, -24, -22, shore=-30, way=-1, edge=260, near=(.16, .66, .74), far=(.06, .42, .68))
    for sx, sy, r in ((-34, -70, 26), (62, -150, 40)):  # green headlands
        rounded_lathe([(0, r * .42), (r * .45, r * .36, 6), (r * .8, r * .12, 6), (r, -2)],
            mottled((.46, .58, .30), (.72, .68, .52), .12, 1, 1, 1), 64, (sx, sy, -22), 1.7, 1)
    plant('palm', -4.7, -5.5, 1.1, 30, seed=1, z=-5.2)
    warm(-2.5, 2.5, 1.5, 6, H - .16, 55, (1, .94, .87))
    area((-1, 6.5, 2.4), (.5, 3, .8), 85, 2.6, 1.5, (1, .98, .95)).visible_glossy = False
    sky('day', (-.50, -.75, .52), .62, 4.4, 1.4, 1.5)
    shoot((-2.05, 6.45, 1.5), (.30, 1.4, 1.18), 21)

def suite():
    green, blush, cream = (.16, .36, .31), (.90, .64, .55), (.95, .925, .88)
    W = plaster((.93, .90, .85), .1)
    fl = wood(h=.13, w=1.1, rough=.34, c1=(.78, .61, .44), c2=(.70, .53, .37), gap=(.42, .31, .21))
    fr, wal = mat('fr', (.13, .11, .09), .4), wood((.62, .42, .27), (.54, .35, .22), (.26, .16, .10), h=.34,
        upright=True, relief=.9)
    x, H, D = 5.0, 3.2, 7.6
    shell(-x, x, 0, D, 0, H, W, W, t=.22, frame=fr, S=[(-4.7, 4.7, .03, 3.0, 6)], w=.05)
    bx(-x, x, 0, D, H + .001, H + .2, W)
    bx(-x + .3, x - .3, .4, D - .3, H - .10, H - .001, W)
    wire([(-x + .26, .36, H - .05), (x - .26, .36, H - .05), (x - .26, D - .26, H - .05), (-x + .26, D - .26, H - .05)],
        .012, emit((1, .82, .58), 14), True)
    sheet(-x, x, 0, D, .008, fl)
    bx(x - .26, x - .222, .6, D - .2, .01, H - .11, wal)
    bed(x - 1.32, 3.9, -90, green, throw=blush, wd=wal, w=2.0, cush=blush, headw=3.4, headh=1.45)
    for y in (2.05, 5.75):
        put([rbox(.44, .50, .36, wal, .02),
            rbox(.46, .52, .025, mat('marble', (.95, .93, .90), .12), .006, (0, 0, .36))], x - .50, y, .14)
        globe(x - .52, y, 1.35, .12, 7, H - .1, G)
    sofa(-2.5, 1.75, 180, green, 2.7, (blush, cream, (.88, .70, .44)))
    rug(-2.4, 3.4, 3.6, 2.9, cream, (.80, .62, .40))
    put([rounded_lathe([(0, 0), (.30, 0, .01), (.30, .03, .01), (.03, .04, .01), (.03, .36), (.46, .37, .01),
        (.46, .40, .01), (0, .40)], G, 96)], -2.4, 3.25)
    rounded_lathe([(0, 0), (.44, 0, .004), (.44, .02, .004), (0, .02)], mat('marble', (.95, .93, .90), .1), 96,
        (-2.4, 3.25, .402))
    for i in range(3):
        put(flower(((.99, .84, .78), (.96, .62, .56), (.99, .93, .86))[i], .055, 3 + i), -2.4 + .075 * cos(i * 2.1),
            3.25 + .075 * sin(i * 2.1), .65, lean=12 * cos(i * 2.1))
    rounded_lathe([(0, 0), (.05, 0, .01), (.075, .10, .05), (.055, .2, .03), (.07, .23)],
        mat('vase', (.96, .94, .9), .3), 64, (-2.4, 3.25, .42))
    easy(-4.1, 4.2, 65, blush)
    easy(-.9, 4.5, -40, blush)
    put([rbox(1.5, .48, .42, linen(blush), .09, (0, 0, .06))], 1.65, 3.9, 0, 90)
    pot('fan', -4.35, .95, r=.25, h=.46, c=(.95, .92, .87), scale=1.35)
    pot('olive', 4.3, .85, r=.24, h=.44, c=(.95, .92, .87), scale=.6)
    rounded_lathe([(0, 0), (.16, 0, .01), (.16, .02, .005), (.012, .03), (.012, 1.55), (0, 1.55)], G, 48,
        (-4.35, 2.5, 0))
    rounded_lathe([(.12, .30), (.21, 0), (.205, 0), (.115, .30)], emit((1, .84, .62), 3.2), 64, (-4.35, 2.5, 1.5))
    bulb(-4.35, 2.5, 1.62, 16)
    # cluster of globe lamps
    for i, (a, r) in enumerate(((0, 0), (2.1, .42), (4.2, .42), (1.0, .52), (3.2, .52), (5.2, .30))):
        globe(-2.4 + r * cos(a), 3.3 + r * sin(a), 2.15 + .12 * (i % 3), .09 + .02 * (i % 2), 6, H - .1, G)
    cu = cloth((.96, .94, .90))
    curtain((-x + .3, .42), (-x + 1.1, .42), .02, H - .1, cu, 8, .06)
    curtain((x - 1.1, .42), (x - .3, .42), .02, H - .1, cu, 8, .06)
    low = 62
    bx(-6000, 6000, -6000, -30, -low - 1, -low, mat('town', (.72, .74, .78), .9))
    before = set(SCENE.objects)
    city(-260, 260, 60, 420, 96, 36, 125, -low, 5, lit=.5)
    T = M4.Rotation(pi, 4, 'Z')
    bpy.context.view_layer.update()
    for o in set(SCENE.objects) - before:  # turn the city towards -y, where the windows are
        o.matrix_world = T @ o.matrix_world
    warm(-4, 4, 1.5, 7, H - .14, 120, (1, .90, .78))
    area((0, 7.2, 2.6), (0, 3, .8), 110, 4, 1.5, (1, .95, .90)).visible_glossy = False
    sky('gold', (.62, -.70, .30), .62, 9.6, 1.2, 1.25)
    spots((-3.6, -1.2, 1.2, 3.4), (2, 4, 6), H - .10)
    shoot((-3.1, 7.3, 1.5), (.15, 2.0, 1.22), 20)

globals()[job.scene]()
