"""Houses for sale, a function for each. To add one, copy a function and change its colours, openings and plants."""
from arch import *

G = gold()

def garden(hole=None, x=24, y0=-18, y1=2):
    sheet(-200, 200, -60, 260, -.03, soil())
    lawn(-x, x, y0, y1, hole, -.03)

def family():
    W, PLK = plaster((.965, .95, .92)), courses((.80, .87, .88), (.77, .845, .86), (.58, .66, .68), 9, .17, .7, .008, 1)
    white, tile = mat('white', (.97, .965, .95), .5), mottled((.78, .50, .38), (.66, .40, .30), 2.2, .8)
    shut, stone = mat('shut', (.36, .52, .50), .6), courses((.84, .79, .72), (.76, .71, .64), (.62, .58, .52), .9, .6,
        .8, .01, .4, spots=.08)
    # main house with its ridge along x, and a gabled wing at the front
    shell(-5.2, 6.2, 0, 8, 0, 5.5, W, frame=white, sill=white,
        S=[(2.4, 3.4, .95, 2.45, 2, (.5,)), (4.5, 5.5, .95, 2.45, 2, (.5,)), (2.4, 3.4, 3.6, 5.0, 2, (.5,)),
        (4.5, 5.5, 3.6, 5.0, 2, (.5,)), (.35, 1.45, .03, 2.35, 0)],
        W=[(2, 3.2, .95, 2.45, 2, (.5,)), (5, 6.2, .95, 2.45, 2, (.5,)), (2, 3.2, 3.6, 5, 2, (.5,)),
        (5, 6.2, 3.6, 5, 2, (.5,))])
    gable(-5.2, 6.2, 0, 8, 5.5, 3.3, tile, white, W, axis='x')
    shell(-4.9, -.1, -2.6, -.01, 0, 5.3, PLK, frame=white, sill=white, N=None,
        S=[(-3.9, -1.1, .55, 2.45, 4, (.72,)), (-3.4, -1.6, 3.45, 4.95, 3, (.72,))],
        E=[(-1.9, -1.0, .95, 2.45, 1, (.5,))], W=[(-1.9, -1.0, .95, 2.45, 1, (.5,))])
    gable(-4.9, -.1, -2.6, 3.6, 5.3, 2.35, tile, white, PLK, back=False)
    rounded_lathe([(0, 0), (.42, 0, .01), (.42, .06), (.34, .06), (.34, .03), (0, .03)], white, 64)
    bpy.context.view_layer.update()
    ring = bpy.data.objects['lathe']
    ring.matrix_world = M4.Translation((-2.5, -2.6, 6.25)) @ M4.Rotation(pi / 2, 4, 'X')
    for x0, x1, z0, z1 in ((-4.6, -.3, .3, 2.8), (-4.6, -.3, 3.1, 5.2)):
        room_behind(x0, x1, -2.3, 1.5, z0, z1, 75)
    for x0, x1, z0, z1 in ((.25, 5.9, .03, 2.8), (.25, 5.9, 3.1, 5.2)):
        room_behind(x0, x1, .3, 3.6, z0, z1, 90)
    cu = cloth()
    for a, b, y, z0, z1 in ((-3.85, -3.4, -2.3, .55, 2.45), (-1.6, -1.15, -2.3, .55, 2.45),
            (-3.35, -3.0, -2.3, 3.5, 4.95), (-2.0, -1.65, -2.3, 3.5, 4.95), (2.45, 2.7, .33, .95, 2.45),
            (3.1, 3.35, .33, .95, 2.45), (4.55, 4.8, .33, 3.6, 5), (5.2, 5.45, .33, 3.6, 5)):
        curtain((a, y), (b, y), z0, z1, cu, 5, .03)
    for u0, u1, z0, z1 in ((2.4, 3.4, .95, 2.45), (4.5, 5.5, .95, 2.45), (2.4, 3.4, 3.6, 5.0), (4.5, 5.5, 3.6, 5.0)):
        shutters(u0, u1, z0, z1, 0, shut)
    # door, porch
    door = mat('door', (.90, .46, .30), .4)
    rbox(1.08, .08, 2.1, door, .01, (.9, .14, .04))
    for z in (.25, 1.15):
        for s in (-1, 1):
            rbox(.36, .03, .75, door, .01, (.9 + s * .24, .09, z))
    rounded_lathe([(0, -.03), (.03, -.03, .03), (.03, .03, .03), (0, .03)], G, 24, (1.32, .06, 1.05))
    bx(.351, 1.449, .12, .16, 2.16, 2.345, emit((1, .84, .60), 3))
    for x in (.1, 1.7):
        rbox(.14, .14, 2.5, white, .012, (x, -1.25, .1))
    bx(-.09, 2.0, -1.5, -.01, 2.6, 2.74, white)
    slope((-.09, -1.6), (2.1, -1.6), 1.55, .55, 2.72, tile, white)
    bx(-.09, 2.0, -1.7, -.01, -.02, .10, stone)
    bulb(.9, -.7, 2.45, 20)
    globe(.9, -.7, 2.38, .09, 8, 2.6, G)
    pot('rose', 1.72, -.5, z=.1, r=.2, h=.36, scale=.65)
    # chimney
    bx(3.6, 4.4, 4.6, 5.2, 7, 9.7, W)
    bx(3.5, 4.5, 4.5, 5.3, 9.7, 9.85, white)
    for i in range(15):
        rbox(1.35, .62, .08, stone, .02, (.9 + .05 * sin(i), -2.05 - i * .76, -.05))
    garden()
    for x, y, k, s in ((-5.4, -3.0, 'hydrangea', 1.1), (-4.2, -3.1, 'rose', 1.1), (-3.1, -3.1, 'hydrangea', 1.1),
            (-2.0, -3.1, 'lavender', 1.1), (-1.0, -3.1, 'rose', 1.1), (-.2, -2.7, 'lavender', 1),
            (2.4, -.6, 'hydrangea', 1), (3.4, -.6, 'rose', 1), (4.4, -.6, 'hydrangea', 1.1),
            (5.5, -.6, 'lavender', 1.1), (6.5, -.7, 'bush', 1.3), (-6.2, -2.2, 'bush', 1.3),
            (2.0, -3.2, 'lavender', .9), (2.0, -4.4, 'lavender', .9), (2.0, -5.6, 'lavender', .9),
            (-.3, -4.2, 'lavender', .9), (-.3, -5.4, 'lavender', .9), (-.3, -6.6, 'lavender', .9)):
        plant(k, x, y, s)
    for i in range(68):  # picket fence
        x = -17 + i * .5
        if not -.2 < x < 2.0:
            for d in (0, .17, .34):
                rbox(.085, .022, .82, white, .008, (x + d, -9.3, .02), 2)
            bx(x - .05, x + .45, -9.27, -9.245, .24, .30, white)
            bx(x - .05, x + .45, -9.27, -9.245, .62, .68, white)
    plant('blossom', -8.2, -3.6, 1.05)
    plant('birch', 10.4, 2.0, 1.15)
    wood_edge(-40, 44, 16, 28, 22, ('tree', 'tree', 'birch'), 1.0, 1.5)
    hedge(7.4, 24, 3, 4, 1.9)
    hedge(-24, -6.6, 3, 4, 1.9)
    sky('day', (.50, -.80, .60), .62, 5.2)
    shoot((8.6, -16.6, 1.75), (.55, 0, 3.55), 29)

def brick():
    reds = [(((.74, .40, .29), (.62, .31, .22)), (.14, .24, .36)),
        (((.84, .66, .46), (.76, .57, .38)), (.90, .50, .34)), (((.70, .36, .27), (.58, .28, .20)), (.30, .46, .40))]
    white, slate, iron = mat('white', (.96, .95, .92), .6), mottled((.36, .39, .44), (.27, .30, .35), 3,
        .6), mat('iron', (.05, .05, .055), .4)
    w, cu = 5.6, cloth()
    pave = courses((.80, .77, .72), (.75, .72, .67), (.56, .54, .50), .9, .6, .75, .008, .3, spots=.05)
    for i in range(-1, 4):
        (c, dc), x = reds[i % 3], -1.5 * w + i * w
        B = courses(*c, (.86, .80, .72), .235, .075, .85, .011, .9)
        wins = [(x + 2.75, x + 4.85, .95, 3.0, 3, (.52,)),
            *[(x + a, x + a + 1.05, z, z + 1.85, 1, (.5,)) for a in (.75, 2.35, 3.95) for z in (4.15, 7.0)]]
        wins = [wins[0]] + [(a, b, c_, d - (.35 if c_ > 6 else 0), n, q) for a, b, c_, d, n, q in wins[1:]]
        shell(x, x + w - .001, 0, 9, 0, 9.3, B, frame=white, sill=white, S=[(x + .75, x + 1.85, .5, 3.25, 0), *wins],
            d=.16)
        for a, b, z0, z1, *_ in wins:  # stone lintels
            rbox(b - a + .30, .10, .24, white, .01, ((a + b) / 2, -.01, z1 + .005))
            curtain((a + .05, .33), (a + .32, .33), z0, z1, cu, 4, .03)
            curtain((b - .32, .33), (b - .05, .33), z0, z1, cu, 4, .03)
        for z0, z1, p in ((.5, 3.6, 60), (3.9, 6.3, 45), (6.8, 9.0, 30)):
            room_behind(x + .3, x + w - .3, .3, 4, z0, z1, p if R.random() < .7 else 8)
        rbox(w, .16, .16, white, .012, (x + w / 2, -.04, 3.72))
        rbox(w, .34, .26, white, .02, (x + w / 2, -.10, 9.25))
        # front door
        door = mat('door', dc, .3)
        rbox(1.08, .07, 2.1, door, .01, (x + 1.3, .16, .52))
        for z in (.70, 1.65):
            for s in (-1, 1):
                rbox(.36, .03, .78, door, .012, (x + 1.3 + s * .235, .115, z))
        rounded_lathe([(0, -.03), (.03, -.03, .03), (.03, .03, .03), (0, .03)], G, 24, (x + 1.68, .08, 1.5))
        bx(x + .751, x + 1.849, .13, .18, 2.64, 2.70, white)
        bx(x + .76, x + 1.84, .15, .17, 2.701, 3.24, emit((1, .84, .58), 2.6))
        for s in (.62, 1.98):  # pilasters and hood of the door
            rbox(.20, .16, 2.95, white, .012, (x + s, -.05, .40))
        rbox(1.78, .42, .16, white, .02, (x + 1.3, -.14, 3.30))
        for k in range(3):
            rbox(1.5, .9 - k * .28, .165, white, .012, (x + 1.3, -.45 + k * .14 - .0, -.02 + k * .165))
        globe(x + 2.32, -.16, 2.45, .09, 9, 0, G)
        for k in range(22):  # railing
            q = x + 2.35 + k * .148
            if q < x + w - .06:
                wire([(q, -1.75, 0), (q, -1.75, .95)], .011, iron)
                rounded_lathe([(0, 0), (.022, .02, .01), (0, .09)], iron, 12, (q, -1.75, .94))
        for z in (.12, .85):
            wire([(x + 2.3, -1.75, z), (x + w - .05, -1.75, z)], .014, iron)
        wire([(x + 2.3, -1.75, 0), (x + 2.3, -1.75, 1.05)], .025, iron)
        for q, k in ((x + 2.85, 'hydrangea'), (x + 3.8, 'box'), (x + 4.8, 'rose')):
            plant(k, q, -.85, 1.15, seed=i % 2 + 1)
        for s in (.35, 2.3):
            pot('box', x + s + (.0 if s < 1 else .0), -1.15, r=.19, h=.40, c=iron, scale=.72) if s < 1 else None
        place('flowerBox', x + 3.8, -.20, z=.96, dims=(1.9, .26, .30))
        bx(x + w - .3, x + w + .3, 3.6, 5.2, 9, 12.6, B)
        for k in range(3):
            rounded_lathe([(.10, 0), (.12, .02), (.10, .40), (.12, .42)], mat('pt', (.78, .46, .32), .8), 24,
                (x + w - .0, 3.9 + k * .5, 12.6))
    slope((-24, -.3), (30, -.3), 4.8, 3.0, 9.45, slate, white, 'flat', row=.26, col=.3)
    sheet(-60, 60, -3.6, 0, 0, pave)
    bx(-60, 60, -3.85, -3.6, -.2, .012, white)
    sheet(-60, 60, -40, -3.85, -.13, rough_bump(mat('road', (.50, .50, .51), .8), 50, .3, .01))
    for x, s in ((-8.4, 1.0), (9.2, 1.05)):
        plant('birch' if s == 1 else 'blossom', x, -2.9, s)
    place('bicycle', 2.3, -2.05, 4)
    sky('day', (-.60, -.70, .62), .6, 9.4)
    shoot((-4.6, -15.0, 1.65), (.35, 0, 5.35), 25)

def cabin():
    dark, oak, fr = wood((.45, .31, .22), (.36, .24, .17), (.12, .08, .05), h=.16, upright=True,
        relief=.8), wood(**OAK), mat('fr', (.08, .075, .07), .4)
    deck, roof = wood((.74, .58, .42), (.66, .50, .35), (.28, .20, .14), h=.14), mat('seam', (.17, .18, .19), .45,
        Metallic=.3)
    x0, x1, y0, y1, z, rise = -4.2, 4.2, 0, 10, 2.9, 4.0
    shell(x0, x1, y0 + 1.4, y1, .35, z, dark, oak, frame=fr, S=[(x0 + .3, x1 - .3, .40, z, 0)],
        W=[(3.4, 5.6, .9, 2.4, 2), (7, 8.4, .9, 2.4, 1)], E=[(3.4, 5.6, .9, 2.4, 2)])
    gable(x0, x1, y0 + .35, y1, z, rise, roof, oak, dark, over=.35, tile='seam', front=False, cap=False)
    wire([(0, 0, z + rise + .08), (0, y1 + .3, z + rise + .08)], .07, roof)
    # glazed gable
    y, gl = 1.55, thin((.96, .98, .97), 1.4, most=.5)
    H = lambda x: z + rise * (1 - abs(x) / 4.2) - .12
    mesh_object('pane', [(x0 + .3, y, .4), (x1 - .3, y, .4), (x1 - .3, y, H(x1 - .3)), (0, y, H(0)),
        (x0 + .3, y, H(x0 + .3))], [(0, 1, 2, 3, 4)], gl, False)
    for x in (-3.88, -1.95, 0, 1.95, 3.88):
        bx(x - .035, x + .035, y - .05, y + .05, .4, H(x), fr)
    for zz in (.42, 2.85):
        bx(x0 + .3, x1 - .3, y - .049, y + .049, zz - .04, zz + .04, fr)
    # interior
    bx(x0 + .28, x1 - .28, 1.5, 9.7, .36, .40, oak)
    mesh_object('wall', [(x0 + .3, 7.4, .4), (x1 - .3, 7.4, .4), (x1 - .3, 7.4, H(x1 - .3)), (0, 7.4, H(0)),
        (x0 + .3, 7.4, H(x0 + .3))], [(0, 1, 2, 3, 4)], wood((.86, .70, .52), (.80, .64, .46), (.5, .38, .26), h=.18),
        False)
    put(sofa(-1.9, 4.8, 60, (.90, .84, .74), 2.2, ((.75, .36, .22), (.40, .50, .40))), z=.40)
    put(easy(1.5, 3.4, -60, (.75, .38, .24)), z=.40)
    put(rug(-.2, 4.3, 3.2, 2.2, (.92, .88, .80), (.75, .38, .24)), z=.40)
    rounded_lathe([(0, 0), (.30, 0, .02), (.30, .9, .03), (.10, 1.0, .04), (.08, 5)], fr, 48, (2.3, 6.2, .4))
    bx(2.1, 2.5, 5.88, 5.90, .75, 1.15, emit((1, .50, .18), 12))
    for x, zz in ((-1.2, 3.2), (0, 3.6), (1.1, 3.3)):
        globe(x, 4.2, zz, .15, 9, H(x), G)
    warm(-3, 3, 2.5, 7, 3.9, 420)
    bulb(0, 4, 3.0, 120)
    # deck with steps
    rbox(11.0, 4.4, .12, deck, .01, (0, -.85, .24))
    rbox(11.0, 1.5, .12, deck, .01, (0, -3.2, .06))
    bx(-5.3, 5.3, -2.9, 1.3, .0, .24, mat('under', (.12, .09, .07), .9))
    put(easy(2.9, -1.3, -35, (.93, .90, .84)), z=.36)
    put(easy(4.2, -1.0, -70, (.93, .90, .84)), z=.36)
    put([rounded_lathe([(0, 0), (.25, 0, .02), (.25, .38, .02), (0, .38)], oak, 48)], 3.7, -1.9, .36)
    pot('fan', -4.6, .5, z=.36, r=.26, h=.46, c=(.75, .40, .26))
    place('wood_logs', -4.7, -1.0, 90, z=.36, scale=1.2)
    for i in range(7):  # path of slabs, with lanterns beside it
        rbox(1.5, .6, .06, mat('slab', (.72, .70, .66), .8), .02, (.2 * sin(i), -4.6 - i * .85, -.03))
    for x, y in ((-2.3, -2.3), (2.0, -3.9), (-1.4, -5.4)):
        q = .36 if y > -3 else 0
        rbox(.24, .24, .03, fr, .004, (x, y, q))
        rbox(.24, .24, .03, fr, .004, (x, y, q + .36))
        for s in (-1, 1):
            for t in (-1, 1):
                bx(x + s * .10 - .01, x + s * .10 + .01, y + t * .10 - .01, y + t * .10 + .01, q + .03, q + .36, fr)
        rounded_lathe([(0, 0), (.05, 0, .01), (.05, .14, .01), (0, .15)], emit((1, .72, .40), 14), 24, (x, y, q + .03))
        bulb(x, y, q + .25, 7)
    garden(y0=-18, y1=2)
    for i in range(46):  # firs all around
        U(0, 1)
        x, y = (-1 if i % 2 else 1) * U(8, 30), U(4, 26)
        if i < 8:
            x, y = (-1 if i % 2 else 1) * U(7.5, 11), U(-1, 7)
        plant('fir', x, y, U(.9, 1.7), seed=i % 3 + 1)
    for x, y, k, s in ((-6.6, -1.8, 'reed', 1.2), (-7.4, -.9, 'bush', 1.3), (-6.5, -3.4, 'lavender', 1.1),
            (6.6, -1.8, 'reed', 1.2), (7.3, -.8, 'bush', 1.3), (6.5, -3.4, 'reed', 1.0), (7.6, -3, 'lavender', 1.2)):
        plant(k, x, y, s)
    mountains(120, 900, 210)
    sky('gold', (-.80, -.60, .36), .55, 2.2)
    shoot((-5.9, -14.2, 1.65), (.15, 0, 3.0), 29)

def tower(evening=False):
    white, rail = mat('slab', (.97, .96, .94), .6), thin((.88, .95, .96), 1.4, most=.5)
    fr, oak = mat('fr', (.20, .17, .15), .4), wood(**OAK, upright=True)
    n, h, w, d = 11, 3.2, 15, 12

    def rounded(hw, hd, r, k=10):
        return [(sx * (hw - r) + r * cos(a), sy * (hd - r) + r * sin(a)) for sx, sy,
            a0 in ((1, 1, 0), (-1, 1, pi / 2), (-1, -1, pi), (1, -1, 1.5 * pi))
            for a in (a0 + pi / 2 * i / k for i in range(k + 1))]
    tone = [emit(c, s, (.5, .42, .33)) for c,
        s in (((1, .78, .50), 1.1), ((1, .84, .62), .8), ((1, .74, .45), 1.4))] + [mat('calm', (.62, .57, .50), .8)] * 4
    gl = thin((.86, .92, .93), 1.5, most=.75)
    for k in range(n + 1):
        z = 4.2 + k * h
        ox, oy = .9 * sin(k * .9), .55 * cos(k * .9)
        slab = plate([(x + ox, y + oy + d / 2) for x, y in rounded(w / 2 + 1.5, d / 2 + 1.5, 2.8)], .34, white, .03)
        slab.location.z = z - .34
        if k == n:
            break
        rr = rounded(w / 2 + 1.42, d / 2 + 1.42, 2.75)
        vs = [(x + ox, y + oy + d / 2, z + q) for q in (0, 1.05) for x, y in rr]
        m = len(rr)
        mesh_object('rail', vs, [(i, (i + 1) % m, m + (i + 1) % m, m + i) for i in range(m)], rail)
        wire([(x + ox, y + oy + d / 2, z + 1.06) for x, y in rr], .028, white, True)
        # glazed flats: glass, frames, lit rooms behind
        core = rounded(w / 2 - .4, d / 2 - .4, 1.6)
        m = len(core)
        vs = [(x, y + d / 2, z + q) for q in (0, h - .34) for x, y in core]
        mesh_object('glass', vs, [(i, (i + 1) % m, m + (i + 1) % m, m + i) for i in range(m)], gl)
        for i in range(7):
            a = -w / 2 + 2 + i * (w - 4) / 6
            bx(a - .04, a + .04, .34, .46, z, z + h - .34, fr)
            if i < 6:
                q = R.choice(tone)
                mesh_object('room', [(a, 1.6, z), (a + (w - 4) / 6 - .05, 1.6, z),
                    (a + (w - 4) / 6 - .05, 1.6, z + h - .34), (a, 1.6, z + h - .34)], [(0, 1, 2, 3)], q, False)
                if R.random() < .55:
                    curtain((a + .1, .75), (a + U(.4, .9), .75), z, z + h - .35, CURT, 5, .05)
        for i in range(5):
            a = 2 + i * (d - 4) / 4
            for s in (-1, 1):
                bx(s * (w / 2 - .4) - .06, s * (w / 2 - .4) + .06, a - .04, a + .04, z, z + h - .34, fr)
            if i < 4:
                q = R.choice(tone)
                mesh_object('room',
                    [(-w / 2 + 1.6, a, z), (-w / 2 + 1.6, a + (d - 4) / 4 - .05, z),
                    (-w / 2 + 1.6, a + (d - 4) / 4 - .05, z + h - .34), (-w / 2 + 1.6, a, z + h - .34)], [(0, 3, 2, 1)],
                    q, False)
        bx(-w / 2 + 2, w / 2 - 2, 4, d - 3, z, z + h - .35, mat('core', (.75, .68, .60), .9))
        for s, y0, y1 in ((-1, -1, 0), (1, -1, 0)):
            if (k + (s > 0)) % 2:
                bx(s * 1.4 - 1.2, s * 1.4 + 1.2, .30, .42, z + .001, z + h - .341, oak)
        for i in range(5):  # plants on the balconies
            x = U(-w / 2 - .3, w / 2 + .3)
            kd = R.choice(('olive', 'bush', 'bush', 'lavender', 'rose', 'reed', 'bush'))
            plant(kd, x + ox, -.75 + oy, {'olive': U(.55, .75)}.get(kd, U(.95, 1.35)), seed=R.choice((1, 2)), z=z + .05)
        for i in range(3):
            plant(R.choice(('bush', 'reed', 'olive')), -w / 2 - .8 + ox, U(1, d - 1) + oy, .85, seed=R.choice((1, 2)),
                z=z + .05)
    for i in range(16):
        plant(R.choice(('olive', 'bush', 'reed')), U(-7, 7), U(0, 3), U(.9, 1.5), z=4.2 + n * h)
    # ground floor: glass hall
    bx(-6, 6, 1.5, d - 1, 0, 3.86, gl)
    bx(-5.5, 5.5, 4, d - 2, 0, 3.85, oak)
    for x in (-6.5, -2.2, 2.2, 6.5):
        rounded_lathe([(.28, 0), (.28, 3.87)], white, 48, (x, .2, 0))
    warm(-5, 5, .5, 4, 3.8, 500)
    pave = courses((.88, .85, .80), (.84, .81, .76), (.68, .66, .62), 1.2, .6, .7, .006, .2, spots=.05)
    sheet(-120, 120, -60, 120, -.03, soil())
    sheet(-40, 40, -9, 1.4, .0, pave)
    lawn(-34, 26, -35, -9, z=-.03)
    for x, y, s, k in ((-12.5, -4, 1.1, 'tree'), (12, -3, 1.05, 'tree'), (-17, 3, 1.3, 'tree'), (16, 4, 1.35, 'birch'),
            (19, -2, 1.1, 'tree'), (-9, -5.5, .7, 'blossom'), (22, 8, 1.4, 'tree'), (-23, 6, 1.5, 'tree')):
        plant(k, x, y, s)
    for i in range(12):
        hedge(-8 + i * 1.5, -7.2 + i * 1.5, -6, -5.2, .7) if i % 3 != 1 else plant('lavender', -7.6 + i * 1.5, -5.6,
            1.2)
    city(-330, 330, 150, 420, 46, 12, 46, 0, 8, lit=.1)
    wood_edge(-90, 100, 50, 80, 40, s0=1.2, s1=1.9)
    if evening:
        sky('gold', (-.80, -.55, .34), .6, 4.1)
        shoot((20, -40, 1.8), (1.2, 0, 20.5), 25, ratio=(960, 720))
    else:
        sky('day', (-.70, -.62, .55), .62, 12.7)
        shoot((-23, -47, 1.8), (-.6, 0, 21.8), 27, ratio=(960, 720))

def towerevening():
    tower(True)

CURT = cloth()

def cube(wall=(.985, .975, .955), evening=False):
    W, IN = plaster(wall, .35), plaster((.97, .95, .91), .1)
    _wd, fr = wood(h=.12, upright=True, relief=.8, **CEDAR), wood(**CEDAR)
    pave = courses((.88, .77, .64), (.83, .72, .59), (.68, .58, .47), 1.0, 1.0, .8, .006, .3, offset=0, spots=.10)
    Gl = dict(frame=fr, t=.45, d=.30, w=.07)
    shell(-6.5, 1.0, 0, 8, 0, 3.5, W, IN, **Gl, S=[(-5.7, -.6, .03, 2.65, 3)], W=[(2.5, 5.5, .03, 2.6, 2)])
    shell(-2.6, 5.6, 1.6, 9, 3.5, 6.9, W, IN, **Gl, S=[(-1.6, .4, 3.55, 5.95, 1), (2.6, 4.6, 3.55, 5.95, 1)],
        W=[(4, 5, 4.6, 5.6, 1)])
    shell(1.001, 7.6, -2.0, 8, 0, 3.5, W, IN, **Gl, S=[(2.0, 2.8, 1.4, 2.5, 1), (4.3, 6.6, .03, 2.65, 0)])
    for q in ((-6.5, 1.0, 0, 8, 3.5), (1.001, 7.6, -2.0, 8, 3.5)):
        x0, x1, y0, y1, z = q
        bx(x0 + .02, x1 - .02, y0 + .02, y1 - .02, z - .3, z - .02, W)
        for a in ((x0, x1, y0, y0 + .22), (x0, x0 + .22, y0 + .221, y1)):
            bx(*a, z + .001, z + .55, W)
    bx(7.38, 7.6, -1.779, 8, 3.501, 4.05, W)
    bx(-2.58, 5.58, 1.62, 8.98, 6.6, 6.88, W)
    for a in ((-2.6, 5.6, 1.6, 1.82), (-2.6, -2.38, 1.821, 9), (5.38, 5.6, 1.821, 9)):
        bx(*a, 6.901, 7.25, W)
    # loggia with a daybed, and lit rooms
    room_behind(4.0, 7.2, .6, 4, 0, 3.1, 60, pave, W)
    room_behind(-6.0, .5, .5, 5, 0, 3.1, 220, pave, IN)
    room_behind(-2.1, 5.1, 2.1, 6, 3.52, 6.5, 200, pave, IN)
    sofa(-3.6, 3.6, 0, (.95, .92, .86), 2.6, ((.30, .55, .62), (.93, .66, .42)))
    for x in (-4.3, -2.6):
        globe(x, 2.2, 2.15, .22, 5, 3.1, mat('rope', (.7, .55, .38), .8))
    put([rbox(2.0, 1.1, .34, W, .03), rbox(1.96, 1.06, .14, linen((.97, .95, .91)), .05, (0, 0, .34))], 5.45, -.7)
    for i, c in enumerate(((.30, .55, .62), (.93, .66, .42), (.97, .95, .91))):
        pillow(4.9 + i * .5, -.35, .48, .48, .44, linen(c), .1, -20)
    cu = cloth()
    for a, b, y, z in ((-5.6, -4.9, .6, 0), (-1.3, -.7, .6, 0), (-1.5, -1.0, 2.2, 3.55), (4.0, 4.5, 2.2, 3.55)):
        curtain((a, y), (b, y), z + .02, z + 2.4, cu, 6)
    # outdoor stairs along the white wall
    for i in range(14):
        bx(7.61, 8.7, -1.6 + i * .30, -1.3 + i * .30 - .001, 0, .25 * (i + 1), W)
    P = (-5.4, 3.6, -8.6, -4.2)
    pool(*P, pave, ledge=.3)
    ho = (P[0] - .3, P[1] + .3, P[2] - .3, P[3] + .3)
    ground(-14, 14, -16, 9, ho, pave, 0)
    sheet(-200, 200, 8.9, 44, -.06, mottled((.82, .76, .58), (.62, .66, .40), .2, 1))
    ocean(-4000, 4000, 44, 8000, -6, edge=300)
    for x in (-4.6, -2.9):
        lounger(x, -2.6, 180, (.98, .97, .95), fr, roll=(.30, .62, .70))
    parasol(-3.75, -1.9, 1.5, 2.45, (.98, .96, .92), pole=fr)
    plant('palm', -8.8, 1.2, 1.15, seed=1)
    plant('palm', 9.9, 3.6, 1.3, 40, seed=2)
    plant('palm', 11.6, -.6, .95, 200, seed=1)
    plant('palm', -11.8, 5, 1.4, 120, seed=2)
    G2 = np.random.default_rng(5)
    # bougainvillea up the wall
    blobs = [(1.35 + .25 * sin(i * 1.9) + .05 * i, -2.12, .4 + i * .26, .30 + .16 * abs(sin(i * 2.3)))
        for i in range(14)] + [(1.9 + i * .35, -2.15, 3.75 + .16 * sin(i * 2), .34) for i in range(6)]
    for col, n, sz in (((.96, .36, .58), 9500, .075), ((.46, .64, .28), 3500, .08)):
        o = bpy.data.objects.new('bloom', crown(G2, blobs, n, sz, col, vary=.08))
        SCENE.collection.objects.link(o)
    for x, y, k, s, c in ((-6.9, -.7, 'olive', .7, (.86, .55, .38)), (3.5, -2.6, 'fan', 1.0, (.86, .55, .38)),
            (7.1, -2.7, 'olive', .6, (.97, .95, .92)), (.5, -.6, 'reed', .9, (.97, .95, .92))):
        pot(k, x, y, r=.32, h=.56, c=c, scale=s)
    for x, y, k, s in ((-9, -1, 'lavender', 1.3), (-9.8, -.2, 'reed', 1.2), (-8.4, .6, 'lavender', 1.2),
            (9.4, -1.4, 'reed', 1.2), (10.2, -.4, 'lavender', 1.3), (9.6, 1.2, 'bush', 1.2), (11.4, 1.6, 'reed', 1.2),
            (-11, 1.5, 'bush', 1.4), (-12.4, 0, 'lavender', 1.3)):
        plant(k, x, y, s)
    wood_edge(-50, 50, 22, 40, 12, ('olive', 'cypress', 'olive'), 1.1, 1.6)
    if evening:
        sky('gold', (-.80, -.60, .34), .55, 3.4)
        shoot((-4.2, -15.6, 1.7), (.5, 0, 3.1), 26)
    else:
        sky('day', (-.72, -.60, .60), .45, 6.6)
        shoot((-7.9, -14.2, 1.7), (.35, 0, 2.85), 28)

def clay():
    cube((.86, .56, .40), True)

globals()[job.scene]()
