"""One villa, inside and out: the same model in seven pictures. What they have in common: the travertine wall that runs
through the house, oak, bronze frames, white plaster, terracotta linen."""
from arch import *

kind = job.scene
inside = kind in ('living', 'kitchen', 'bedroom', 'bathroom', 'dining')
PL, IN = plaster((.955, .94, .91)), plaster((.95, .93, .895), .1)
TR = courses((.89, .80, .67), (.80, .70, .57), (.62, .53, .42), 1.25, .30, .75, .005, .5, spots=.16)
OK, SLAT, BR = wood(**OAK), wood(h=.09, upright=True, relief=.9, gapw=.010, **OAK), mat('bronze', (.115, .095, .08), .4)
FL = wood(h=.19, w=2.2, rough=.36, c1=(.80, .65, .47), c2=(.73, .58, .41), gap=(.45, .34, .24))
PAVE = courses((.89, .85, .78), (.85, .81, .74), (.68, .64, .58), 1.2, .8, .75, .006, .3, spots=.05)
G, TERRA, SAND, SAGE = gold(), (.80, .50, .36), (.90, .85, .77), (.56, .62, .50)
H1, H2, HR = 3.25, 3.55, 6.35  # heights of the ceiling slab, the upper floor and the roof

# ---------- the house
shell(-8, 6, 0, 8, 0, H1 - .3, PL, IN, frame=BR, S=[(-7.7, -2.15, .03, 2.80, 4), (-1.2, 5.2, .03, 2.80, 4)],
    W=[(2.4, 6.2, .9, 2.6, 2)], N=[(1.15, 1.75, .03, 2.6, 1), (3.0, 5.4, 1.7, 2.6, 2), (-7, -3.4, .9, 2.6, 2)])
fin = (-1.95, -1.5)
bx(*fin, -2.6, 4.9, -.05, 7.0, TR)  # the travertine wall, with a passage at the back of the ground floor
bx(*fin, 4.9, 10.6, 2.5, 7.0, TR)
bx(*fin, 8.02, 10.6, -.05, 2.499, TR)
bx(-8.15, 6.15, -.15, 8.1, H1 - .299, H1, PL)  # ceiling of the ground floor
bx(-7.7, -1.96, .29, 7.7, H1 - .335, H1 - .30, IN)
bx(-1.49, 5.7, .29, 7.7, H1 - .335, H1 - .30, IN)
sheet(-7.9, 5.9, .1, 7.9, .012, FL)
X0, X1, Y0, Y1 = -1.49, 8.6, -1.7, 9.6  # edges of the upper floor, which overhangs terrace and entrance
bx(X0, X1, Y0, Y1, H1 + .01, H2, PL)
bx(X0 + .05, X1 - .05, Y0 + .05, -.16, H1 - .02, H1 + .009, OK)
bx(X0 + .05, X1 - .05, 8.12, Y1 - .05, H1 - .02, H1 + .009, OK)
bx(6.16, X1 - .05, -.159, 8.119, H1 - .02, H1 + .009, OK)
shell(X0, X1, Y0 + .55, Y1, H2, HR, PL, IN, frame=BR,
    S=[(-1.1, 2.35, H2 + .05, HR - .25, 2), (2.95, 8.2, H2 + .05, HR - .25, 3)], E=[(1.2, 3.4, H2 + .9, HR - .35, 1)],
    N=[(-.6, 2.2, H2 + 1.2, HR - .5, 2), (4, 7.6, H2 + 1.2, HR - .5, 2)], W=None)
bx(X0, X0 + .06, Y0 + .9, Y1 - .3, H2, HR, IN)
bx(X0, X1 + .35, Y0 - .35, Y1 + .3, HR, HR + .26, PL)
bx(X0 + .02, X1 + .30, Y0 - .30, Y0 + .54, HR - .02, HR - .001, OK)
bx(X0 + .02, X0 + .25, Y0, Y0 + .549, H2, HR - .02, PL)
bx(X1 - .25, X1, Y0, Y0 + .549, H2, HR - .02, PL)
RAIL = thin((.90, .96, .96), 1.4)
bx(X0 + .26, X1 - .26, Y0 + .08, Y0 + .10, H2 - .02, H2 + 1.0, RAIL)
bx(X0 + .26, X1 - .26, Y0 + .07, Y0 + .11, H2 + 1.0, H2 + 1.03, BR)
bx(2.45, 2.65, Y0 + .84, Y1 - .29, H2, HR, IN)  # wall between bathroom and bedroom
sheet(X0 + .1, X1 - .1, Y0 + .1, Y1 - .1, H2 + .012, FL if kind != 'bathroom'
    else courses((.90, .84, .75), (.87, .81, .72), (.74, .67, .58), .9, .9, .35, .004, .2, offset=0, spots=.08))
sheet(-8.1, -1.96, -.1, 8.05, H1 + .012, PAVE)  # roof terrace
for a, b in (((-8.05, -.05), (-1.97, -.05)), ((-8.05, 8), (-8.05, -.05))):
    T, n = along(a, b)
    bx(0, n, -.01, .01, H1 + .02, H1 + 1.05, RAIL, T)
    bx(0, n, -.025, .025, H1 + 1.05, H1 + 1.08, BR, T)

# ---------- garden
POOL = (-7.4, 3.6, -9.6, -5.2)
if kind != 'entrance':
    pool(*POOL, mat('rim', (.93, .90, .84), .7), lit=2 if kind == 'garden' else 0, ledge=.4)
ground(-9, 9.6, -11, 0, (POOL[0] - .4, POOL[1] + .4, POOL[2] - .4, POOL[3] + .4), PAVE, -.004)
ground(-90, 90, -70, 90, (POOL[0] - .4, POOL[1] + .4, POOL[2] - .4, POOL[3] + .4), soil(), -.03)
if kind != 'entrance':
    lawn(-19, 21, -23, -11, z=-.03)
    lawn(-19, -9, -11, 3, z=-.03)
    lawn(9.6, 19.6, -11, 3, z=-.03)
for x, y, k, s in ((9.4, -.6, 'reed', 1.0), (8.9, .4, 'lavender', 1.1), (9.9, .9, 'hydrangea', 1.1),
        (8.2, -.7, 'lavender', 1), (7.3, -.8, 'reed', .9), (-8.8, -.6, 'hydrangea', 1.1), (-9.6, .2, 'lavender', 1.1),
        (-8.9, .9, 'reed', 1.1), (-10.2, 1.2, 'bush', 1.3), (10.8, 0, 'bush', 1.3), (-9.9, -1.0, 'lavender', 1),
        (6.7, -.5, 'box', .9)):
    plant(k, x, y, s)
plant('olive', -10.8, -2.4, 1.25, seed=2)
plant('olive', 11.2, -2.6, 1.3, seed=1)
if kind in ('garden', 'terrace'):
    wood_edge(-36, 60, 15, 26, 26, s0=1.1, s1=1.7)
    hedge(-24, -10.5, 9, 10, 2.0)
    hedge(10.5, 26, 9, 10, 2.0)
if inside or kind == 'terrace':  # the view from the rooms
    hedge(-26, 26, -20.2, -19, 2.1, dense=260)
    wood_edge(-34, 34, -34, -23, 17, ('tree', 'tree', 'birch', 'blossom'), .9, 1.4)
    for x in (-13, -4.5, 6, 13):
        plant(R.choice(('birch', 'blossom')), x, -17 + U(-1, 1), .9)
for x in (-4.4, -2.6):
    lounger(x + 4.2, -3.5, 180, wd=OK, roll=TERRA)
parasol(.7, -3.0, 1.55, 2.5, pole=BR)
pot('olive', -2.75, -.8, r=.30, h=.52, c=TERRA, scale=.55)
pot('fan', 5.6, -.9, r=.28, h=.5, c=(.96, .94, .90), scale=1.1)

# ---------- rooms, furnished in every picture, as they are visible through the windows
sofa(-4.9, 2.2, 180, (.93, .90, .84), 2.9, (TERRA, SAND, SAGE), chaise=0)
rug(-4.8, 3.9, 3.8, 2.7, (.93, .90, .84), TERRA)
easy(-6.9, 4.5, 62, TERRA)
easy(-6.6, 5.6, 32, TERRA) if kind == 'garden' else None
put([rounded_lathe([(0, 0), (.20, 0, .02), (.16, .12, .05), (.20, .30, .02), (0, .30)], TR, 64),
    rounded_lathe([(0, .30), (.46, .30, .01), (.46, .34, .01), (0, .34)], OK, 96)], -4.6, 3.95)
put([rounded_lathe([(0, 0), (.05, 0, .01), (.07, .10, .05), (.035, .20, .03), (.042, .23)],
    mat('vase', (.96, .93, .89), .5), 48)], -4.5, 4.0, .34)
for k in range(5):
    put(twig(mat('lf', (.46, .55, .42), .6), mat('st', (.48, .42, .33), .7), .36, 11, .026, k), -4.5, 4.0, .50,
        rot=k * 72, lean=12 + 4 * k)
bx(-2.25, -1.955, 1.6, 3.6, .38, .46, TR)  # fireplace in the travertine wall
bx(-2.0, -1.945, 1.8, 3.4, .52, 1.12, mat('hearth', (.05, .045, .04), .7))
for i in range(16):
    y = 1.95 + i * .086
    rounded_lathe([(0, 0), (.028, .02, .03), (.022, .10, .03), (0, .17 + .10 * R.random())], emit((1, .48, .16), 16),
        12, (-1.975 - .03, y, .53))
if inside or kind == 'garden':
    area((-2.25, 2.6, .75), (-5, 2.6, .5), 18, 1.4, .4, (1, .55, .25)).visible_glossy = False
pot('fan', -7.2, .9, r=.25, h=.45, c=(.96, .93, .88), scale=1.25)
# kitchen and dining
for i in range(7):  # tall oak cupboards on the right, with a lit niche
    y = 1.5 + i * .86
    if i in (2, 3, 4):
        rbox(.62, .85, .86, PL, .004, (5.40, y + .43, .06))
        rbox(.40, .85, .72, OK, .004, (5.51, y + .43, 2.10))
    else:
        rbox(.66, .852, 2.78, OK, .004, (5.39, y + .43, .04))
        wire([(5.045, y + .09, 1.0), (5.045, y + .09, 1.6)], .010, BR)
bx(5.05, 5.70, 3.222, 5.795, .921, .965, TR)
bx(5.69, 5.715, 3.222, 5.795, .966, 2.099, TR)
bx(5.40, 5.44, 3.3, 5.7, 2.085, 2.098, emit((1, .82, .58), 14))
wire([(5.46, 4.5, .96), (5.46, 4.5, 1.30), (5.36, 4.5, 1.37), (5.25, 4.5, 1.30)], .012, G, bezier=True)
flock(5.42, 5.6, 3.6, .966, [(.97, .95, .92), TERRA, (.5, .56, .44)], 3, G, 3)
rbox(1.05, 2.9, .86, SLAT, .01, (2.75, 4.3, .04))
rbox(1.2, 3.1, .05, TR, .012, (2.75, 4.3, .90))
rounded_lathe([(0, .012), (.10, .0, .02), (.17, .07, .03), (.165, .075), (.09, .02), (0, .018)], mat('bowl', TERRA, .5),
    64, (2.75, 3.5, .95))
for i in range(7):
    rounded_lathe([(0, -.036), (.036, -.036, .036), (.036, .036, .036), (0, .034)], mat('lemon', (.96, .76, .20), .45),
        24, (2.75 + .075 * cos(i * 1.05) * (i > 0), 3.5 + .075 * sin(i * 1.05) * (i > 0), 1.03 + .03 * (i == 0)))
pot('olive', 2.8, 5.25, z=.95, r=.11, h=.17, c=(.96, .94, .90), scale=.20)
for y in (3.3, 4.3, 5.3):
    globe(2.75, y, 2.02, .135, 6, 2.92, G)
for y in (3.25, 4.3, 5.35):  # stools
    put([rbox(.40, .40, .07, linen(TERRA), .03, (0, 0, .64)), rbox(.05, .38, .30, linen(TERRA), .022, (-.19, 0, .72)),
        *[wire([(sx * .15, sy * .15, .64), (sx * .20, sy * .20, 0)], .012, OK) for sx in (-1, 1) for sy in (-1, 1)],
        wire([(.18, .18, .24), (.18, -.18, .24), (-.18, -.18, .24), (-.18, .18, .24)], .008, G, True)], 1.80, y, 0, 0)
rbox(2.3, 1.0, .05, OK, .015, (1.2, 1.55, .71))  # dining table by the window
for s in (-1, 1):
    rounded_lathe([(0, 0), (.26, 0, .01), (.22, .70, .02), (0, .70)], TR, 64, (1.2 + s * .72, 1.55, 0))
if kind in ('kitchen', 'dining', 'garden'):
    chairs('osakaChair', [(.6, 2.3, 180), (1.4, 2.35, 185), (.7, .8, 0), (1.5, .8, 0)])
    globe(1.2, 1.55, 1.75, .16, 5, 2.92, G)
# bedroom
Z = H2 + .012
up = lambda o: put(o, z=Z)
bx(2.652, 2.69, 1.2, 6.2, Z, HR - .001, SLAT)
bedo = bed(3.80, 3.2, 90, (.86, .78, .68), throw=TERRA, wd=OK, headw=2.9)
up(bedo)
for y in (1.62, 4.78):
    up([rbox(.42, .46, .30, OK, .012, (2.93, y, .20))])
    globe(2.98, y, Z + 1.32, .10, 6, HR - .02, G)
up(rug(4.9, 3.2, 2.5, 3.6, (.93, .90, .84), TERRA))
up(easy(7.4, .55, 215, SAGE))
if kind == 'bedroom':
    pot('fan', 3.3, -.35, z=Z, r=.24, h=.42, c=TERRA, scale=1.15)
# curtains
CU = cloth((.97, .95, .91))
for a, b, z in (((-7.65, .42), (-6.9, .42), 0), ((4.5, .42), (5.15, .42), 0), ((7.55, -.75), (8.25, -.75), H2),
        ((2.72, -.75), (3.15, -.75), H2)):
    curtain(a, b, z + .03, z + 2.78, CU, 7)
# bathroom
if kind in ('bathroom', 'garden'):
    bx(X0 + .061, X0 + .10, -.8, 6.5, Z, HR - .001, TR)
    tub = [rounded_lathe([(.0, .02), (.30, 0, .05), (.40, .30, .2), (.435, .56, .012), (.405, .565, .01),
        (.36, .30, .2),
        (.26, .10, .06), (0, .09)], mat('tub', (.97, .96, .94), .18, Clearcoat=.4), 128, sx=1.0, sy=2.0)]
    put(tub, .1, .55, Z, 62)
if kind == 'bathroom':
    wire([(.95, 1.45, Z), (.95, 1.45, Z + .98), (.85, 1.35, Z + 1.02), (.70, 1.20, Z + .94)], .014, G, bezier=True)
    rbox(.52, 1.9, .26, OK, .01, (2.18, 2.6, Z + .52))
    rbox(.55, 1.96, .05, TR, .01, (2.17, 2.6, Z + .78))
    for y in (2.15, 3.05):
        rounded_lathe([(0, .02), (.14, 0, .02), (.20, .12, .03), (.188, .125), (.12, .03, .02), (0, .03)],
            mat('basin', (.97, .96, .94), .2), 64, (2.15, y, Z + .83))
        wire([(2.40, y, Z + 1.12), (2.22, y, Z + 1.12), (2.18, y, Z + 1.06)], .011, G)
        r = mesh_object('mirror',
            [(2.43, y + .36 * cos(a), Z + 1.68 + .36 * sin(a)) for a in (2 * pi * i / 72 for i in range(72))],
            [tuple(range(72))], mat('mirror', (.93, .94, .94), 0, Metallic=1), False)
        wire([(2.43, y + .365 * cos(a), Z + 1.68 + .365 * sin(a)) for a in (2 * pi * i / 72 for i in range(72))], .012,
            G, True)
    globe(2.30, 2.6, Z + 1.75, .085, 7, HR - .02, G)
    for i in range(3):
        put(folded(rough_bump(mat('terry', ((.97, .95, .92), TERRA, (.97, .95, .92))[i], 1, Sheen=.5), 700, .8, .002,
            2), .34, .24, .012, 2), 2.15, 2.6, Z + .20 + i * .055, 90)
    put([rounded_lathe([(0, 0), (.17, 0, .01), (.17, .42, .02), (0, .42)], OK, 48)], -.95, 1.55, Z)
    put(rolled(rough_bump(mat('terry', (.97, .95, .92), 1, Sheen=.5), 700, .8, .002, 2), .26, .055), -.95, 1.50,
        Z + .42, 40)
    put(bottle('pump', TERRA, G), -.90, 1.66, Z + .42, 40, scale=1.2)
    pot('fan', -.85, -.25, z=Z, r=.22, h=.40, c=(.96, .93, .88), scale=1.05)
    put([rbox(1.0, .62, .02, linen(TERRA), .008)], .35, 1.55, Z, 62)

# ---------- light in the rooms
spots((-6.6, -4.8, -3.0), (1.2, 3.4, 5.6), H1 - .335)
spots((-.4, 1.4, 4.4), (1.2, 3.4, 5.6), H1 - .335)
spots((3.6, 5.4, 7.2), (.4, 2.4, 4.4), HR)
spots((-.7, 1.4), (.4, 2.4, 4.4), HR)
k = {'garden': 1.0, 'terrace': .9, 'entrance': 1.0}.get(kind, .50 if kind == 'kitchen' else .32)
c = (1, .80, .56) if not inside else (1, .94, .87)
warm(-7, -2.6, 1, 7, 2.88, 300 * k, c)
warm(-1, 5, 1, 7, 2.88, 330 * k, c)
warm(3.2, 7.8, 0, 5, HR - .12, 260 * k, c)
warm(-1, 2.2, 0, 5, HR - .12, 170 * k, c)

if kind == 'garden':
    for x in (-1, 1.5, 4, 6.5):
        bulb(x, -.9, H1 - .12, 16)
    sky('gold', (-.85, -.62, .42), .55, 3.1)
    shoot((-10.2, -15.6, 1.75), (.35, -1, 2.45), 27)
elif kind == 'living':
    area((-5, 7.4, 2.3), (-5, 2, .6), 130, 4, 1.5, (1, .97, .93)).visible_glossy = False
    sky('day', (.62, -.80, .56), .5, 3.1, 1.3, 1.5)
    shoot((-7.1, 7.2, 1.45), (-4.1, 1.2, 1.08), 22)
elif kind == 'kitchen':
    area((-.8, 7.2, 2.4), (3, 3, .8), 120, 3, 1.5, (1, .97, .93)).visible_glossy = False
    sky('day', (-.55, -.80, .55), .5, 3.1, 1.3, 1.5)
    shoot((-1.15, 7.0, 1.5), (3.0, 2.7, 1.18), 21)
elif kind == 'bedroom':
    area((7.6, 5.8, Z + 2.4), (4, 3, Z + .6), 90, 2.5, 1.5, (1, .97, .93)).visible_glossy = False
    sky('day', (.50, -.80, .5), .5, 3.1, 1.3, 1.5)
    shoot((7.6, 5.3, Z + 1.35), (4.0, 2.35, Z + 1.0), 23)
elif kind == 'bathroom':
    area((1, 5.5, Z + 2.4), (.4, 1, Z + .6), 80, 2, 1.5, (1, .97, .93)).visible_glossy = False
    sky('day', (.42, -.80, .5), .5, 3.1, 1.3, 1.5)
    shoot((1.15, 5.3, Z + 1.45), (.42, .6, Z + 1.10), 22)
elif kind == 'terrace':
    T0 = H1 + .012
    up = lambda o: put(o, z=T0)
    up(sofa(-2.75, 3.6, 90 + 180, (.95, .93, .88), 2.5, (TERRA, SAND)))
    up(sofa(-4.9, 1.35, 180, (.95, .93, .88), 2.3, (SAGE, TERRA)))
    up(rug(-4.6, 3.8, 2.6, 2.6, (.90, .84, .74), TERRA))
    put([rounded_lathe([(0, 0), (.44, 0, .02), (.44, .30, .03), (0, .30)], TR, 96)], -4.7, 3.8, T0)
    for i in range(9):
        rounded_lathe([(0, 0), (.035, .03, .04), (.028, .13, .03), (0, .24)], emit((1, .50, .18), 14), 12,
            (-4.7 + .15 * cos(i * 2.4) * (i / 9), 3.8 + .15 * sin(i * 2.4) * (i / 9), T0 + .30))
    bulb(-4.7, 3.8, T0 + .55, 20, (1, .55, .25))
    for x, y, kd, s, c in ((-7.3, 1.2, 'olive', .62, TERRA), (-2.7, .8, 'fan', 1.3, (.96, .94, .9)),
            (-2.6, 5.7, 'olive', .55, (.96, .94, .9))):
        pot(kd, x, y, z=T0, r=.30, h=.5, c=c, scale=s)
    for y in (1.6, 3.6, 5.6):
        globe(-2.12, y, T0 + 1.75, .10, 9, 0, G)
        bulb(-2.3, y, T0 + 1.75, 14)
    sky('gold', (-.80, -.62, .40), .6, 3.1)
    shoot((-7.4, 8.3, T0 + 1.6), (-4.35, 3.0, T0 + 1.12), 22)
elif kind == 'entrance':
    for a, b in ((-.55, -.1), (1.7, 2.15), (4.05, 4.6), (7.0, 7.55)):
        curtain((a, 9.25), (b, 9.25), H2 + 1.0, HR - .4, CU, 6)
    door = wood(h=.16, upright=True, c1=(.66, .42, .24), c2=(.58, .35, .19), gap=(.28, .16, .09))
    bx(-1.1, 1.1, 7.95, 8.06, .03, 2.6, door)
    bx(-1.18, -1.101, 7.93, 8.08, .0, 2.68, BR)
    bx(1.101, 1.149, 7.93, 8.08, .0, 2.68, BR)
    bx(-1.10, 1.10, 7.93, 8.08, 2.601, 2.68, BR)
    wire([(-.80, 8.13, .55), (-.80, 8.13, 2.05)], .020, G)
    for z in (.75, 1.85):
        wire([(-.80, 8.06, z), (-.80, 8.13, z)], .012, G)
    bx(1.8, 5.6, 8.005, 8.05, .0, 1.6, SLAT)
    for i in range(12):
        rbox(3.0, .92, .12, PAVE, .012, (.1, 8.75 + i * 1.12, -.09 - .0 * i))
    lawn(-17.5, -1.5, 9.9, 23.9, z=-.03)
    lawn(1.7, 17.7, 9.9, 23.9, z=-.03)
    for x, y, kd, s in ((2.4, 9.0, 'lavender', 1.1), (3.2, 8.9, 'box', 1.2), (4.0, 9.1, 'hydrangea', 1.1),
            (4.9, 9.0, 'lavender', 1.1), (5.7, 8.9, 'reed', 1.0), (-2.6, 8.9, 'hydrangea', 1.1),
            (-3.5, 8.8, 'lavender', 1.1), (-4.4, 9.0, 'box', 1.3), (-5.3, 8.8, 'reed', 1), (-6.2, 9, 'hydrangea', 1.1),
            (-1.95, 10.2, 'lavender', 1), (-1.95, 11.4, 'lavender', 1), (-1.95, 12.6, 'lavender', 1),
            (-1.95, 13.8, 'lavender', 1), (2.2, 10.6, 'lavender', .9), (2.2, 11.8, 'lavender', .9)):
        plant(kd, x, y, s)
    plant('olive', -6.0, 12.4, 1.25, seed=2)
    pot('olive', 2.35, 8.75, r=.30, h=.55, c=TERRA, scale=.5)
    sign('12', -1.72, 10.615, 1.75, .34, G, .015, turn=180)
    for x in (-.8, .8, 3, 5.4):
        bulb(x, 8.85, H1 - .14, 22)
    wood_edge(-34, 34, -20, -9, 16, s0=1.1, s1=1.7)
    sky('gold', (.70, .75, .48), .55, 7.3)
    shoot((2.9, 21.0, 1.65), (.3, 8, 2.75), 28)
