"""One beach hotel: white arches, sand-coloured stone, oak, straw and teal linen. Every picture shows the sea, which is
towards -y."""
from arch import *

kind = job.scene
W, G, OK = plaster((.975, .955, .915), .3), gold(), wood(**OAK)
SAND, TEAL, CORAL, CREAM = (.93, .86, .74), (.22, .55, .58), (.93, .55, .42), (.97, .945, .90)
PAVE = courses((.93, .86, .75), (.89, .81, .70), (.74, .66, .56), 1.0, 1.0, .7, .006, .3, offset=0, spots=.08)
BEACH = mottled((.97, .90, .76), (.93, .84, .68), .9, .95, .5, .04)
w, h = 3.6, 3.35

def building(x0, n, storeys, lit=1.0):
    """A building with arcades in front of glazed rooms, which face -y."""
    x1 = x0 + n * w
    cu, rail, fr = cloth(), thin((.88, .96, .96), 1.4), wood(**CEDAR)
    gl = thin((.95, .98, .98), 1.45)
    for k in range(storeys):
        z = k * h
        arcade(x0, n, w, h - .02, z, 0, .35, W)
        bx(x0, x1, .02, 14, z + h - .20, z + h - .021, W)
        bx(x0, x1, .36, 2.3, z - .02, z + .012, PAVE)
        bx(x0 + .02, x1 - .02, 5.4, 5.5, z, z + h - .2, mat('in', (.95, .88, .78), .9))
        mesh_object('pane', [(x0, 2.3, z), (x1, 2.3, z), (x1, 2.3, z + h - .2), (x0, 2.3, z + h - .2)], [(0, 1, 2, 3)],
            gl, False)
        for i in range(n):
            a = x0 + i * w
            bx(a - .12, a + .12, 2.0, 5.4, z, z + h - .201, W)
            for q in (.13, 1.2, 2.35, w - .13):
                bx(a + q - .035, a + q + .035, 2.24, 2.36, z, z + h - .201, fr)
            if k:
                bx(a + .42, a + w - .42, .16, .175, z + .03, z + 1.0, rail)
                wire([(a + .38, .17, z + 1.03), (a + w - .38, .17, z + 1.03)], .03, fr)
            if R.random() < .8:
                curtain((a + .2, 2.55), (a + U(.6, 1.1), 2.55), z, z + h - .25, cu, 5, .05)
            if R.random() < .6:
                curtain((a + w - U(.6, 1.1), 2.55), (a + w - .2, 2.55), z, z + h - .25, cu, 5, .05)
            globe(a + w / 2, 1.25, z + 2.35, .11, 6 * lit, z + h - .2, G)
            if k and R.random() < .5:
                plant(R.choice(('bush', 'lavender', 'rose')), a + U(.9, 2.7), .75, .75, z=z + .35)
        warm(x0 + 1, x1 - 1, 2.7, 5.2, z + h - .25, 26 * n * lit)
        warm(x0 + 1, x1 - 1, .6, 2.0, z + h - .25, 8 * n * lit)
    Z = storeys * h
    bx(x0 - .2, x1 + .2, -.2, 14.2, Z - .02, Z + .16, W)
    bx(x0 - .2, x1 + .2, -.2, .1, Z + .161, Z + .75, W)
    for s, x in ((0, x0), (1, x1)):
        bx(x - (0 if s else .3), x + (.3 if s else 0), .02, 14, 0, Z - .021, W)
    return Z

def coast(z=0, sand=-14, sea=-30):
    """The beach and the sea, towards -y."""
    sheet(-300, 300, sea - 14, sand, z - .075, BEACH)
    o = ocean(-6000, 6000, -9000, sea - 11, z - .06, shore=sea, way=-1, edge=70, near=(.42, .84, .84),
        far=(.06, .46, .70))
    surf(lambda x: sea + .9 * sin(x * .11 + 1) + .45 * sin(x * .31), z - .055, o.data.materials[0])

def straw(x, y, z=0, turn=0):
    parasol(x, y, 1.55, 2.25, straw=True, z=z, n=16, pole=wood(**CEDAR))
    for s in (-1, 1):
        lounger(x + s * .85, y - .3, 180 + turn, CREAM, OK, z, TEAL)

if kind == 'front':
    building(-25.2, 9, 4)
    pane = mat('pane', (.42, .55, .62), .08, Specular=.8)
    for z in (0, h, 2 * h, 3 * h):  # windows in the end wall
        for y in (3.2, 7.0, 10.8):
            pts = [(-.62, .55), (.62, .55)] + [(.62 * cos(pi * i / 20), 1.75 + .62 * sin(pi * i / 20))
                for i in range(21)]
            mesh_object('pane', [(7.512, y + u, z + v) for u, v in pts], [tuple(range(len(pts)))], pane, False)
            wire([(7.52, y + u, z + v) for u, v in pts], .045, wood(**CEDAR), True)
            wire([(7.53, y, z + .55), (7.53, y, z + 2.36)], .022, wood(**CEDAR))
    P = (-17, 13, -11.5, -5.0)
    pool(*P, PAVE, ledge=.35, lit=0)
    ho = (P[0] - .35, P[1] + .35, P[2] - .35, P[3] + .35)
    ground(-60, 60, -14, 16, ho, PAVE, 0)
    coast()
    sheet(-300, 300, 14, 300, -.05, soil())
    for i in range(8):
        lounger(-15 + i * 3.4 + (i % 2) * -.9, -3.2, 180, CREAM, OK, roll=TEAL)
    for i in range(4):
        parasol(-15.1 + i * 6.8 + 1.2, -2.5, 1.5, 2.45, CREAM, pole=OK)
    for x, y, s, r, k in ((-20, -14.6, 1.35, 10, 1), (-9, -14.6, 1.2, 120, 2), (1.5, -14.8, 1.3, 250, 1),
            (10.4, 4.6, 1.5, 60, 2), (-24, -3, 1.25, 0, 1), (-32, -8, 1.5, 80, 2), (-38, -12, 1.4, 200, 1),
            (23, 2, 1.6, 200, 2)):
        plant('palm', x, y, s, r, seed=k)
    for x, y in ((-20, -14.6), (-9, -14.6), (1.5, -14.8), (9.2, .4), (9.4, 3.6), (9.6, 6.6)):
        for q in range(4):
            plant(R.choice(('lavender', 'reed', 'rose', 'bush')), x + U(-1.1, 1.1), y + U(-.5, .5), U(.9, 1.2))
    for i in range(9):
        straw(-30 + i * 5.2, -19.5 - (i % 2) * 1.2)
    for i in range(14):
        pot(('olive', 'fan', 'reed')[i % 3], -25.2 + i * w, -.6, r=.28, h=.5, c=SAND, scale=(.55, 1.05, .9)[i % 3],
            seed=i % 2 + 1)
    sky('day', (.35, -.80, .55), .5, 4.4)
    shoot((20.5, -14.0, 2.5), (-6.5, -4.6, 8.0), 24)
elif kind == 'shore':
    building(-46, 14, 4)
    ground(-80, 30, -14, 16, (0, 0, 0, 0), PAVE, 0)
    coast(sea=-27)
    for i in range(11):
        straw(9.6 - i * 4.9, -19.2 - .5 * (i % 2))
    put([rounded_lathe([(0, 0), (.24, 0, .02), (.24, .40, .02), (0, .40)], OK, 48)], 9.6, -20.3, -.1)
    for i, c in enumerate((CORAL, (.98, .78, .30))):
        rounded_lathe([(0, 0), (.035, 0, .004), (.042, .15, .01), (0, .15)], mat('juice', c, .2), 32,
            (9.5 + i * .2, -20.3, .30))
    for i in range(8):
        plant('palm', 8 - i * 7.4, -14.8 + U(-.5, .5), U(1.1, 1.5), U(0, 360), seed=i % 2 + 1)
        for q in range(3):
            plant(R.choice(('lavender', 'reed', 'rose', 'bush')), 8 - i * 7.4 + U(-1.2, 1.2), -14.4 + U(-.4, .4),
                U(.9, 1.2))
    sky('day', (.45, -.75, .55), .62, 8.1)
    shoot((15.2, -23.2, 1.9), (-16, -19.6, 3.6), 24)
elif kind == 'room':
    Z = 2 * h
    shell(-w, w, 2.3, 9.4, 0, h - .2, W, W, t=.2, S=[(-w + .3, w - .3, .02, h - .45, 0)])
    fr = wood(**CEDAR)
    for x in (-w + .3, -1.65, 1.65, w - .3):  # sliding doors, open in the middle
        bx(x - .05, x + .05, 2.33, 2.45, .02, h - .45, fr)
    bx(-w + .3, w - .3, 2.33, 2.45, h - .53, h - .45, fr)
    gl = thin((.95, .98, .98), 1.45)
    for a, b in ((-w + .3, -1.65), (1.65, w - .3)):
        mesh_object('pane', [(a, 2.4, 0), (b, 2.4, 0), (b, 2.4, h - .45), (a, 2.4, h - .45)], [(0, 1, 2, 3)], gl, False)
    arcade(-2 * w, 4, w, h - .02, 0, 0, .35, W)
    for i in (-1, 0):
        bx(i * w + .42, i * w + w - .42, .16, .175, .03, 1.0, thin((.90, .97, .97), 1.4, most=.35))
        wire([(i * w + .38, .17, 1.03), (i * w + w - .38, .17, 1.03)], .028, fr)
    bx(-2 * w, 2 * w, 0, 9.4, h - .2, h - .05, W)
    sheet(-2 * w, 2 * w, 0, 2.5, .0, PAVE)
    sheet(-w, w, 2.4, 9.4, .01,
        wood(h=.19, w=2.2, rough=.4, c1=(.88, .75, .58), c2=(.82, .69, .52), gap=(.55, .44, .32)))
    bx(-w + .2, -w + .24, 3.0, 8.2, .0, 1.25, wood(**OAK, upright=True))
    bed(-2.25, 5.5, 90, (.86, .77, .64), throw=TEAL, wd=OK, w=1.9, cush=CORAL, headw=2.3)
    for y in (4.05, 6.95):
        put([rbox(.45, .45, .42, OK, .015)], -3.05, y, .06)
        basketlamp(-3.02, y, 1.35, .16, h - .2, 6)
    put([rounded_lathe([(0, 0), (.05, 0, .01), (.07, .10, .05), (.035, .2, .03), (.042, .23)], mat('v', TEAL, .35),
        48)], -3.0, 4.05, .48)
    r = rounded_lathe([(0, 0), (.42, 0, .01), (.44, .03, .01), (0, .03)],
        rough_bump(mat('rattan', (.84, .66, .44), .9), 60, 1, .01), 96)
    r.matrix_world = M4.Translation((-w + .25, 5.5, 2.1)) @ M4.Rotation(pi / 2, 4, 'Y')
    for i in range(3):
        q = rounded_lathe([(0, 0), (.12 - .03 * i, 0), (.12 - .03 * i, .034 + i * .004), (0, .034 + i * .004)],
            mat('ring', ((TEAL, CREAM, CORAL)[i]), .9), 64)
        q.matrix_world = M4.Translation((-w + .25, 5.5, 2.1)) @ M4.Rotation(pi / 2, 4, 'Y')
    rug(-.4, 5.4, 2.6, 3.4, CREAM, TEAL)
    easy(1.9, 4.0, 200, TEAL)
    put([rounded_lathe([(0, 0), (.22, 0, .02), (.20, .42, .03), (0, .42)], OK, 64)], 2.75, 3.7)
    pot('fan', 3.0, 3.0, r=.22, h=.42, c=SAND, scale=1.05)
    easy(-1.2, 1.25, 170, CREAM)
    easy(1.0, 1.2, 195, CREAM)
    cu = cloth((.98, .97, .95))
    curtain((-w + .25, 2.75), (-2.5, 2.72), .02, h - .3, cu, 9, .06)
    curtain((2.5, 2.72), (w - .25, 2.75), .02, h - .3, cu, 9, .06)
    coast(-Z - 1)
    for x, y, s, k in ((-6.0, -7, 1.2, 1), (4.6, -8.5, 1.25, 2), (9, -6, 1.4, 1), (-11, -9, 1.35, 2)):
        plant('palm', x, y, s, 90 * k, seed=k, z=-Z + .4)
    warm(-3, 3, 3.5, 8, h - .26, 60, (1, .93, .85))
    area((1.5, 8.9, 2.4), (-1, 5, .8), 110, 3, 1.5, (1, .98, .95)).visible_glossy = False
    sky('day', (.45, -.80, .55), .5, 4.4, 1.4, 1.5)
    shoot((2.55, 8.9, 1.5), (-.75, 3.4, 1.16), 21)
elif kind == 'dinner':
    building(-18, 10, 4, .9)
    ground(-60, 60, -9, 16, (0, 0, 0, 0), PAVE, .0)
    coast(-1.2, -8.9, -17)
    for i in range(26):  # low wall with grasses, on the side of the beach
        plant(('reed', 'lavender', 'bush')[i % 3], -30 + i * 1.5, -8.3, 1.0)
    bx(-60, 60, -9.1, -8.8, -1.5, .42, W)
    for i, x in enumerate((-9.2, -5.7, -2.2, 1.3, 4.8)):
        for j, y in enumerate((-2.5, -6.1)):
            xx = x + (j * 1.3)
            if xx > 6:
                continue
            table(xx, y, 0, .52, OK, napkin=TEAL)
            for s in (-1, 1):
                easy(xx, y - s * .98, 90 + 90 * s, (CREAM, TEAL)[(i + j) % 2])
            bulb(xx, y, 1.05, 5, r=.04)
    for j, y in enumerate((-1.0, -3.9, -7.0)):  # strings of lights
        a, b = V((-20, y - 1.0, 4.0)), V((9, y + .4, 4.0))
        pts = [a.lerp(b, t / 80) - V((0, 0, .42 * abs(sin(pi * t / 16)))) for t in range(81)]
        wire([tuple(p) for p in pts], .008, mat('cord', (.1, .08, .07), .8))
        m = emit((1, .80, .50), 26)
        for t in range(0, 81, 2):
            rounded_lathe([(0, -.045), (.042, -.045, .04), (.035, .045, .03), (0, .05)], m, 12,
                tuple(pts[t] - V((0, 0, .05))))
    for x, y, s, k in ((-13, -8.2, 1.15, 1), (-3.5, -8.4, 1.0, 2), (-20, -8, 1.3, 2), (-28, -9, 1.4, 1)):
        plant('palm', x, y, s, 70 * k, seed=k)
    for i in range(7):
        pot(('olive', 'fan')[i % 2], -18 + i * w, -.55, r=.28, h=.5, c=SAND, scale=(.55, 1.05)[i % 2])
    sky('gold', (-.60, -.80, .20), .62, 1.4, .9)
    shoot((8.1, -4.5, 1.75), (-6.5, -3.9, 1.95), 25)
