# Our own glossy objects. Each one is a function of 5 to 15 lines that uses plate, box, superellipsoid, turned,
# capped_tube and ring of glossy.py.
from continents import continents
from glossy import *
THINGS = {}

# Registers an object. tint: colour of the light that the ground reflects; rx, ry, rz: rotation of the object in
# degrees; fill: how much of the picture it fills.
def thing(tint, rx=8, ry=0, rz=-24, fill=.77):
    def d(f):
        THINGS[f.__name__] = (f, tint, rx, ry, rz, fill)
        return f
    return d

def arrow(w, h, head, hw):
    return rnd([(-w / 2, 0), (w / 2, 0), (w / 2, h - head), (hw / 2, h - head), (0, h), (-hw / 2, h - head),
        (-w / 2, h - head)], [.04, .04, .02, .05, .05, .05, .02])

def line(w, mat, x, z, y, h=.09, d=.06): return plate(rr(w, h, h / 2 - .001), mat, d, .025, (x + w / 2, y, z))

def sparkle(s, mat, x, y, z):
    return plate(rnd(star(4, s, s * .36), [s * .12, s * .16] * 4), mat, s * .34, s * .13, (x, y, z))

def plus(s, w):
    a, b = s / 2, w / 2
    return rnd([(-b, -a), (b, -a), (b, -b), (a, -b), (a, b), (b, b), (b, a), (-b, a), (-b, b), (-a, b), (-a, -b),
        (-b, -b)], [.09, .09, .02] * 4)

def cross(s, w):
    c = math.cos(PI / 4)
    return [((x - y) * c, (x + y) * c) for x, y in plus(s, w)]

def play(s): return rnd([(-s * .45, -s * .55), (s * .6, 0), (-s * .45, s * .55)], s * .16)

# ---------- courses ----------
@thing('#ffb3c8', 15, 7, -34)
def reading():
    for y in (-.31, .31):
        plate(rnd([(-.81, -1.05), (.81, -1.05), (.81, 1.05), (-.81, 1.05)], [.03, .14, .14, .03]), 'coral', .1, .04,
            (0, y, 0))
    box(.13, .66, 2.1, 'coral', .06, (-.77, 0, 0))
    box(1.50, .52, 2.02, 'cream', .02, (0, 0, 0))
    for i in range(6): box(1.508, .022, 2.028, 'rose', .004, (0, -.20 + i * .08, 0))
    plate(rnd([(-.14, 0), (0, .13), (.14, 0), (.14, .8), (-.14, .8)], .02), 'violet', .05, .02, (.36, -.02, -1.56))
    line(.80, 'rose', -.40, -.42, -.38)
    line(.5, 'rose', -.40, -.62, -.38)
    with at(.0, -.50, .30):
        for s in (-1, 1):
            ring(.33, .05, 'navy', (s * .41, 0, 0))
            disc(.32, 'glass', .03, .012, (s * .41, .01, 0))
            capped_tube([(s * .74, 0, .06), (s * .86, .03, .08), (s * .90, .12, .08), (s * .92, .62, .07)], .04, 'navy')
        capped_tube([(-.085, 0, .05), (-.05, -.02, .10), (0, -.03, .115), (.05, -.02, .10), (.085, 0, .05)], .042,
            'navy')

@thing('#ffd39a', 4, 34, 16, .82)
def guitar():
    b = spline([(0, -1.02), (.42, -.98), (.64, -.70), (.60, -.40), (.44, -.16), (.46, .06), (.60, .30), (.56, .50),
        (.40, .42), (.24, .20), (.0, .16), (-.22, .22), (-.38, .50), (-.60, .66), (-.66, .42), (-.50, .10),
        (-.46, -.14), (-.62, -.42), (-.68, -.72), (-.44, -.98)], 8)
    plate(b, 'coral', .26, .10)
    g = spline([(.02, -.72), (.34, -.66), (.42, -.42), (.26, -.12), (.30, .08), (.10, .10), (-.20, .12), (-.30, .0),
        (-.20, -.3), (-.16, -.60)], 8)
    plate(g, 'cream', .04, .015, (0, -.14, 0))
    box(.20, .12, 1.66, 'wood', .04, (0, -.15, .88))
    box(.19, .03, 1.62, 'navy', .012, (0, -.215, .88))
    for i in range(11): box(.185, .02, .016, 'silver', .006, (0, -.235, 1.62 - 1.5 * (1 - .5 ** (i / 8)) * 1.55))
    plate(rnd([(-.11, 0), (.11, 0), (.19, .12), (.17, .5), (-.02, .58), (-.17, .46), (-.19, .12)], .05), 'coral', .12,
        .05, (0, -.12, 1.66))
    for i in range(3):
        for s in (-1, 1):
            superellipsoid(.055, 'gold', (s * .245, -.12, 1.82 + i * .12), (1.15, .8, .75))
            superellipsoid(.03, 'gold', (s * .10, -.2, 1.82 + i * .12))
    for z, m in ((-.10, 'navy'), (-.36, 'navy')): plate(rr(.40, .13, .05), m, .07, .02, (0, -.175, z))
    plate(rr(.42, .11, .05), 'gold', .08, .03, (0, -.17, -.62))
    for i in range(4): capped_tube([(-.066 + i * .044, -.245, -.62), (-.066 + i * .044, -.25, 1.66)], .0075, 'silver')
    for x, z in ((.32, -.44), (.28, -.66)): disc(.065, 'gold', .12, .03, (x, -.18, z))

@thing('#c3b4ff', 15, 0, 0)
def modelling():
    def cage(h, r, m, k=1.0):
        for a in (-h, h):
            for b in (-h, h):
                capped_tube([(-h, a, b), (h, a, b)], r, m)
                capped_tube([(a, -h, b), (a, h, b)], r, m)
                capped_tube([(a, b, -h), (a, b, h)], r, m)
            for b in (-h, h):
                superellipsoid(r * 2.1, m, (a, b, -h))
                superellipsoid(r * 2.1, m, (a, b, h))
    with at(-.42, .0, -.22, 0, 0, 40):
        box(.92, .92, .92, 'violet', .06)
        cage(.54, .026, 'white')
    turned(tprof([(.50, -.76), (.04, .98)], [.09, .035]), 'yellow', (.60, .62, .0))
    with at(.50, -.62, -.30, 0, 0, 0, 1.15):
        superellipsoid(.40, 'pink')
        for a in range(0, 180, 45): ring(.412, .013, 'white', rx=90, rz=a + 20)
        for z in (-.5, 0, .5): ring(.412 * math.cos(math.asin(z)), .013, 'white', (0, 0, .412 * z), 0)

@thing('#9fd0ff', 5, 6, -26)
def toolkit():
    plate(rr(1.12, 2.2, .22), 'navy', .16, .06)
    plate(rr(1.0, 2.08, .17), 'white', .03, .012, (0, -.085, 0))
    plate(rr(.3, .07, .034), 'navy', .03, .01, (0, -.10, .93))
    plate(rr(1.0, .56, .10), 'violet', .12, .05, (.16, -.32, .52))
    disc(.13, 'yellow', .08, .035, (-.10, -.42, .56))
    line(.42, 'white', .12, .62, -.41, .08)
    line(.28, 'lilac', .12, .46, -.41, .08)
    plate(rr(.50, .50, .11), 'pink', .14, .055, (-.28, -.26, -.10))
    plate(heart(.13), 'white', .07, .03, (-.28, -.37, -.11))
    plate(rr(.50, .50, .11), 'mint', .14, .055, (.34, -.42, -.14))
    plate(play(.24), 'white', .07, .03, (.33, -.53, -.14))
    plate(rr(.52, .26, .129), 'sky', .12, .05, (-.22, -.24, -.62))
    disc(.105, 'white', .12, .045, (-.10, -.33, -.62))
    plate(rr(.40, .26, .09), 'orange', .12, .05, (.34, -.30, -.62))

@thing('#8fe4ff', 6, 0, 26)
def webdev():
    plate(rr(2.3, 1.66, .18), 'white', .16, .06)
    plate(rnd([(-1.15, .46), (1.15, .46), (1.15, .83), (-1.15, .83)], [.02, .02, .17, .17]), 'blue', .19, .05,
        (0, -.01, 0))
    for i, m in enumerate(('coral', 'yellow', 'mint')): disc(.07, m, .06, .025, (-.94 + i * .2, -.12, .645))
    plate(rr(1.1, .16, .079), 'lilac', .04, .015, (.38, -.115, .645))
    with at(-.15, -.36, -.2):
        for s in (-1, 1):
            capped_tube(rndl([(s * .42, .34), (s * .82, 0), (s * .42, -.34)], .10), .095, 'pink' if s < 0 else 'violet')
        capped_tube([(.13, .42), (-.13, -.42)], .095, 'yellow')

def rndl(pts, r):
    q = rnd([*pts], [0, r, 0] if len(pts) == 3 else [0] + [r] * (len(pts) - 2) + [0], 12)
    return [w for i, w in enumerate(q) if not i or math.dist(w, q[i - 1]) > 1e-4]

@thing('#ffc0a0', 0, -14, -34)
def marketing():
    with at(0, 0, 0, 0, 90, 0):  # the horn lies along x
        p = spline([(.26, -.5), (.30, -.25), (.40, .1), (.58, .42), (.86, .70)], 12, False)
        turned([(0, -.5)] + p + [(.90, .73), (.90, .77), (.86, .79), (.80, .76)]
            + [(r - .05, z) for r, z in p[::-1]][4:30] + [(.0, .1)], 'coral')
        turned(tprof([(.28, -.74), (.30, -.42)], .06), 'cream')
        turned(tprof([(.20, -1.0), (.25, -.74)], .07), 'navy')
        turned(tprof([(.07, .0), (.05, .58)], .04), 'cream')
        superellipsoid(.17, 'yellow', (0, 0, .60))
    ring(.885, .045, 'cream', (.75, 0, 0), 0, 90, 0)
    with at(-.26, 0, -.50, 0, 14, 0): box(.24, .2, .62, 'navy', .09)
    for a, l in ((28, .34), (0, .42), (-28, .34)):
        c, s = math.cos(math.radians(a)), math.sin(math.radians(a))
        capped_tube([(1.12 + .12 * c, 0, 1.0 * s), (1.12 + (.12 + l) * c, 0, (1.0 + l) * s)], .055, 'yellow')

@thing('#ffb3d4', 4, 0, 18)
def social():
    def bubble(w, h, r, t, k=.47):  # a speech bubble; t: x of its tail
        e = math.copysign(.44, t)
        tail = [(t, -h / 2), (t + e * .04, -h / 2 - k), (t - e, -h / 2)]
        tail = tail if t < 0 else tail[::-1]
        return rnd([(-w / 2, -h / 2), *(tail[::-1] if tail[0][0] > tail[2][0] else tail), (w / 2, -h / 2),
            (w / 2, h / 2), (-w / 2, h / 2)], [r, .04, .13, .04, r, r, r])
    plate(bubble(1.7, 1.22, .40, -.44), 'violet', .34, .085, (-.2, 0, .28))
    plate(heart(.44), 'white', .22, .10, (-.2, -.24, .28))
    plate(bubble(1.2, .74, .30, .26, .42), 'yellow', .30, .08, (.62, -.46, -.52))
    for i in (-1, 0, 1): superellipsoid(.085, 'white', (.62 + i * .26, -.62, -.52))
    with at(.98, -.1, .92, 0, 16, 0): plate(heart(.34), 'pink', .22, .07)
    with at(-1.02, -.3, -.62, 0, -18, 0): plate(heart(.24), 'pink', .16, .05)

@thing('#ffd8a8', 5, 0, 22)
def photo():
    def card(sky, sun, h1, h2):
        plate(rr(1.66, 1.5, .14), 'white', .12, .05)
        q = rr(1.42, 1.08, .09, 0, .12)
        plate(q, sky, .04, .012, (0, -.06, 0))
        disc(.17, sun, .07, .03, (.36, -.10, .36))
        for pts, m, y in ((h1, 'violet', -.10), (h2, 'pink' if sky != 'lilac' else 'blue', -.14)):
            plate(pts, m, .07, .025, (0, y, 0))
    with at(.26, .30, .20, 0, 12, 0):
        card('lilac', 'white', rnd([(-.71, -.42), (.71, -.42), (.3, .2), (-.1, -.1), (-.4, .1)], .06),
            rnd([(-.6, -.42), (.71, -.42), (.4, -.1)], .06))
    with at(-.16, -.10, .02, 0, -7, 0):
        card('sky', 'yellow', rnd([(-.71, -.42), (.55, -.42), (-.16, .44)], [.06, .05, .1]),
            rnd([(-.30, -.42), (.71, -.42), (.71, -.18), (.36, .10)], [.05, .06, .05, .1]))
    with at(.18, -.50, -.80):
        plate(rr(1.72, .34, .169), 'navy', .16, .06)
        plate(rr(1.36, .08, .039), 'lilac', .04, .015, (0, -.09, 0))
        plate(rr(.86, .08, .039), 'pink', .05, .02, (-.25, -.095, 0))
        disc(.14, 'white', .12, .05, (.18, -.14, 0))
    sparkle(.26, 'yellow', 1.12, -.3, .98)
    sparkle(.15, 'pink', 1.34, -.3, .62)

@thing('#b9c6ff', 4, 0, 20)
def vector():
    c = [(-1.02, -.62), (-.98, .55), (.25, .95), (1.02, -.35)]
    B = lambda t: tuple((1 - t) ** 3 * a + 3 * t * (1 - t) ** 2 * b + 3 * t * t * (1 - t) * e + t ** 3 * f for a, b, e,
        f in zip(*c))
    capped_tube([B(i / 60) for i in range(61)], .08, 'pink')
    capped_tube([c[0], (-1.0, .34)], .03, 'white')
    capped_tube([c[3], (.55, .46)], .03, 'white')
    superellipsoid(.10, 'white', (-1.0, 0, .34))
    superellipsoid(.10, 'white', (.55, 0, .46))
    for p in (c[0], c[3]): box(.30, .30, .30, 'yellow', .06, (p[0], 0, p[1]))
    x, z = B(.47)
    x, z = x + .0, z - .02
    with at(x, -.16, z + .04, -16, -32, 0, 1.06):  # the pen on the line, with its tip down
        plate(rnd([(0, 0), (.30, .52), (.20, .98), (-.20, .98), (-.30, .52)], [.02, .16, .05, .05, .16]), 'yellow', .15,
            .06, (0, 0, 0))
        plate(rr(.03, .42, .014, 0, .27), 'ink', .02, .005, (0, -.08, 0))
        disc(.07, 'ink', .04, .015, (0, -.075, .52))
        with at(0, 0, .98):
            turned(tprof([(.20, -.02), (.22, .12)], .04), 'cream')
            turned(tprof([(.19, .12), (.20, .9)], [.03, .12]), 'violet')

@thing('#a8ecd8', 7, 0, -24)
def layout():
    plate(rr(1.9, 2.1, .16), 'white', .14, .05)
    y = -.14
    plate(rr(1.62, .52, .08), 'mint', .14, .05, (0, y, .66))
    plate(rr(.74, .86, .08), 'violet', .18, .06, (-.44, y, -.12))
    plate(rr(.76, .40, .08), 'yellow', .14, .05, (.43, y, .11))
    plate(rr(.76, .36, .08), 'pink', .20, .06, (.43, y, -.37))
    line(1.3, 'lilac', -.80, -.72, -.09, .08)
    line(.9, 'lilac', -.80, -.88, -.09, .08)
    line(.7, 'white', -.66, .74, -.24, .09)
    line(.42, 'white', -.66, .56, -.24, .07)
    plate(play(.26), 'white', .06, .025, (-.44, -.26, -.12))
    with at(.66, -.55, -.50, 0, 32, 0, 1.0):  # a pencil
        box(.22, .22, 1.1, 'coral', .06, (0, 0, .2))
        turned([(0, -.72), (.02, -.70), (.05, -.62)], 'ink')
        turned([(.05, -.62), (.125, -.36), (.10, -.33), (0, -.33)], 'wood')
        box(.23, .23, .10, 'silver', .03, (0, 0, .78))
        box(.22, .22, .20, 'rose', .07, (0, 0, .92))

@thing('#c6b2ff', 6, 0, 24)
def video():
    def bars(w, h, z, s):
        plate(rr(w, h, .07), 'ink', .20, .05, (0, 0, z))
        for i in range(4):
            x = -w / 2 + .26 + i * .46
            plate(rnd([(x, -h / 2 + .012), (x + .2, -h / 2 + .012), (x + .2 + s * .16, h / 2 - .012),
                (x + s * .16, h / 2 - .012)], .015), 'white', .215, .02, (0, 0, z))
    plate(rr(2.1, 1.2, .13), 'violet', .20, .06, (0, 0, -.36))
    bars(2.1, .30, .41, 1)
    with at(-.98, 0, .58, 0, -17, 0):
        with at(.98, 0, .16): bars(2.1, .30, 0, -1)
    disc(.10, 'gold', .28, .04, (-.94, 0, .50))
    disc(.36, 'white', .14, .06, (0, -.20, -.36))
    plate(play(.32), 'pink', .12, .05, (.02, -.32, -.36))

@thing('#ffc4b0', 8, 0, -16)
def illustration():
    q = spline([(-1.0, .05), (-.82, .58), (-.30, .86), (.36, .82), (.86, .46), (.98, -.06), (.74, -.40), (.40, -.36),
        (.22, -.50), (.26, -.80), (.0, -.98), (-.46, -.86), (-.84, -.48)], 10)
    plate(q, 'wood', .17, .07, (0, .1, 0), [[(x + .52, z - .08) for x, z in circ(.12, 40)]])
    for x, z, m, s in ((-.62, .22, 'coral', 1), (-.24, .56, 'yellow', 1), (.26, .54, 'mint', 1), (.64, .28, 'sky', .9),
            (-.60, -.26, 'violet', 1), (-.22, -.58, 'pink', .9)):
        superellipsoid(.175 * s, m, (x, -.0, z), (1.05, .5, .95))
        superellipsoid(.09 * s, m, (x + .12, -.01, z - .11), (1, .6, 1), True)
    for x, z, a, m, t in ((.30, .02, 38, 'blue', 'pink'), (.05, -.08, 12, 'coral', 'yellow')):
        with at(x, -.36, z, 0, a, 0):
            turned([(0, 1.35), (.05, 1.33), (.07, 1.2), (.105, .5), (.075, .0)][::-1], m)
            turned([(.075, -.02), (.085, 0), (.10, -.22), (.09, -.28)][::-1], 'gold')
            turned([(0, -.74), (.02, -.70), (.075, -.56), (.125, -.40), (.095, -.26), (0, -.24)], t)

@thing('#ffc9a8', 6, 0, -20)
def writing():
    plate(rr(1.72, 2.16, .14), 'white', .14, .05)
    plate(rr(1.36, .34, .08), 'violet', .10, .04, (0, -.11, .70))
    for i, (w, m) in enumerate(((1.30, 'sky'), (1.36, 'lilac'), (1.12, 'lilac'), (1.34, 'lilac'), (.70, 'lilac'))):
        line(w, m, -.68, .32 - i * .26, -.09, .10)
    for x in (-.46, -.20):
        disc(.075, 'white', .05, .02, (x, -.18, .72))
        capped_tube([(x + .062, -.18, .74), (x + .04, -.18, .79), (x - .02, -.18, .835)], .026, 'white')
    with at(.66, -.50, -.44, 0, 28, 0, 1.05):  # a fountain pen, its tip on the last line
        plate(rnd([(0, -.78), (.17, -.42), (.11, -.12), (-.11, -.12), (-.17, -.42)], [.02, .08, .03, .03, .08]),
            'yellow', .10, .04)
        plate(rr(.022, .24, .01, 0, -.62), 'ink', .02, .005, (0, -.055, 0))
        turned(tprof([(.13, -.16), (.15, .02)], .03), 'cream')
        turned(tprof([(.15, .02), (.16, 1.06)], [.03, .12]), 'coral')
        turned(tprof([(.163, .44), (.166, .52)], .01), 'gold')

@thing('#ffe08a', 4, 0, 20, .80)
def bolt():
    plate(rnd([(-.06, -1.12), (.74, .22), (.16, .22), (.44, 1.10), (-.44, 1.10), (-.72, -.14), (-.14, -.14)],
        [.14, .11, .05, .11, .11, .11, .05]), 'yellow', .38, .10)
    for x, z, s, m in ((-.96, .74, .13, 'pink'), (.94, -.52, .16, 'violet'), (-.82, -.74, .10, 'sky')):
        superellipsoid(s, m, (x, -.2, z))
    sparkle(.26, 'white', .92, -.2, .82)

@thing('#bcd0ff', 5, 0, 22)
def prototype():
    def sheet(m, n):
        plate(rr(.98, 1.60, .17), 'navy', .14, .055)
        plate(rr(.86, 1.48, .12), 'white', .03, .012, (0, -.075, 0))
        plate(rr(.74, .50, .08), m, .10, .04, (0, -.11, .40))
        plate(rr(.34, .34, .07), n, .10, .04, (-.20, -.11, -.10))
        plate(rr(.34, .34, .07), 'sky', .10, .04, (.20, -.11, -.10))
        line(.70, 'lilac', -.35, -.42, -.09, .08)
        line(.44, 'lilac', -.35, -.58, -.09, .08)
    with at(-.66, .12, .26): sheet('pink', 'yellow')
    with at(.66, -.12, -.26): sheet('violet', 'mint')
    capped_tube(spline([(-.46, -.40, .66), (-.02, -.62, .92), (.44, -.66, .78), (.62, -.56, .50)], 12, False), .05,
        'orange')
    superellipsoid(.12, 'white', (-.46, -.36, .66))
    with at(.635, -.54, .42, 0, 0, 0): plate(rnd([(-.17, .10), (0, -.16), (.17, .10)], .04), 'orange', .12, .05)

@thing('#b6f0dc', 5, 0, -24)
def robot():
    box(1.50, 1.10, 1.12, 'violet', .34, (0, 0, .42))
    plate(rr(1.16, .72, .26), 'navy', .12, .05, (0, -.56, .44))
    for x in (-.27, .27): plate(rr(.17, .27, .08), 'mint', .07, .03, (x, -.64, .50))
    capped_tube([(-.16, -.655, .26), (-.06, -.665, .205), (.06, -.665, .205), (.16, -.655, .26)], .028, 'mint')
    for s in (-1, 1):
        with at(s * .80, 0, .44, 0, 90, 0): turned(tprof([(.25, -.10), (.25, .10)], .05), 'pink')
    capped_tube([(0, 0, .96), (0, 0, 1.24)], .045, 'silver')
    superellipsoid(.13, 'yellow', (0, 0, 1.32))
    box(.98, .78, .72, 'lilac', .24, (0, 0, -.58))
    plate(heart(.16), 'pink', .10, .04, (0, -.42, -.54))
    for s, z in ((-1, -.72), (1, -.08)):
        capped_tube([(s * .50, -.02, -.42), (s * .82, -.08, (-.42 + z) / 2 - .04), (s * .96, -.16, z)], .085, 'silver')
        superellipsoid(.17, 'pink', (s * .97, -.17, z))

@thing('#ffd0a0', 8, 0, -24)
def business():
    capped_tube(rndl([(-.40, .62), (-.40, .98), (.40, .98), (.40, .62)], .14), .085, 'navy')
    box(2.1, .62, 1.44, 'coral', .20, (0, 0, -.06))
    box(2.14, .66, .20, 'rose', .08, (0, 0, .06))
    for x in (-.56, .56): plate(rr(.22, .42, .06), 'gold', .10, .04, (x, -.34, .02))
    plate(rr(.34, .28, .09), 'yellow', .12, .045, (0, -.36, .05))
    sparkle(.22, 'yellow', 1.06, -.3, .92)

@thing('#ffc2da', 9, 0, 36)
def savings():
    superellipsoid(.92, 'pink', (0, 0, 0), (1.12, .86, .88))
    box(.46, .20, .03, 'navy', .012, (.04, -.04, .80))
    disc(.34, 'gold', .13, .05, (.06, 0, 1.16))
    disc(.23, 'yellow', .15, .05, (.06, 0, 1.16))
    with at(-.98, -.26, -.04, 0, 0, -62):
        disc(.30, 'rose', .30, .09)
        [superellipsoid(.06, 'navy', (x, -.16, 0), (.8, .5, 1.3)) for x in (-.10, .10)]
    for x, y in ((-.56, -.36), (.50, -.36), (-.50, .36), (.54, .36)):
        turned(tprof([(.20, -1.08), (.23, -.56)], .06), 'pink', (x, y, 0))
    for y in (-.60, .06): superellipsoid(.20, 'rose', (-.58, y, .62), (.7, .8, 1.25))
    superellipsoid(.075, 'navy', (-.70, -.60, .22))
    superellipsoid(.026, 'white', (-.735, -.655, .25))
    capped_tube(spline([(1.0, 0, .05), (1.14, 0, .20), (1.06, -.03, .34), (.98, 0, .22), (1.18, .02, .10),
        (1.34, 0, .22)], 10, False), .045, 'rose')

@thing('#a8d8ff', 4, 0, 16)
def cloud():
    for x, y, z, r in ((-.72, 0, -.22, .46), (-.26, .04, .16, .60), (.36, .05, .04, .52), (.80, 0, -.24, .42),
            (.05, -.10, -.26, .44)):
        superellipsoid(r, 'mist', (x, y, z), same=part[0] > 0)
    box(1.5, .66, .7, 'mist', .32, (.02, 0, -.34), True)
    plate(arrow(.24, .92, .40, .66), 'blue', .18, .07, (-.06, -.70, -.44))
    for x, z, m, s in ((-1.06, .62, 'pink', .32), (1.04, .60, 'yellow', .30), (1.02, -.92, 'mint', .26),
            (-.92, -.96, 'violet', .22)):
        with at(x, -.2, z, 10, 12, 30): box(s, s, s, m, s * .24)

@thing('#b4b0ff', 10, 0, -28)
def data():
    for i, (h, m) in enumerate(((.62, 'sky'), (1.02, 'violet'), (.86, 'pink'), (1.52, 'yellow'))):
        box(.40, .40, h, m, .09, (-.84 + i * .56, 0, -.86 + h / 2))
    box(2.5, .84, .14, 'white', .06, (0, 0, -.95))
    p = rndl([(-1.0, .16), (-.34, .54), (.12, .30), (.72, 1.04)], .06)
    capped_tube([(x, -.34, z + .0) for x, z in p], .055, 'coral')
    with at(.72, -.34, 1.04, 0, 39, 0): plate(rnd([(-.20, -.10), (.20, -.10), (0, .24)], .05), 'coral', .14, .05)
    for x, z in p[:1]: superellipsoid(.1, 'coral', (x, -.34, z))

# ---------- school ----------
@thing('#b0a4ff', 0, 12, 0, .8)
def physics():
    w = 1.75 if TOY else 1
    for i, m in enumerate(('coral', 'yellow', 'coral', 'yellow', 'coral', 'yellow', 'coral')):
        a = i * 2.4
        z = 1 - 2 * (i + .5) / 7
        q = math.sqrt(1 - z * z)
        superellipsoid(.215, m, (.22 * q * math.cos(a), .22 * q * math.sin(a), .22 * z))
    for a, m, t in ((0, 'sky', 40), (60, 'violet', 165), (120, 'pink', 285)):
        with at(0, 0, 0, 0, a, 0):
            with at(0, 0, 0, 21, 0, 0):
                capped_tube([(1.14 * math.cos(TAU * i / 120), 1.14 * math.sin(TAU * i / 120), 0) for i in range(120)],
                    .045 * w, m, True)
                t = math.radians(t)
                superellipsoid(.13 * w ** .5, m, (1.14 * math.cos(t), 1.14 * math.sin(t), 0))

@thing('#9ff0d8', 8, 10, 0)
def chemistry():
    prof = [(x, z) for x, z in rnd([(-.5, -.95), (.90, -.95), (.25, .20), (.25, .86), (-.5, .86)], [0, .24, .14, 0, 0],
        14) if x > 0]
    body = [(0, -.95)] + prof
    turned(body, 'glass')
    turned(tprof([(.33, .80), (.33, .94)], .06), 'sky')
    lim = -.12
    r = lambda z: np.interp(z, *zip(*sorted((b, a) for a, b in prof if a > .2))) - .055
    liq = [(0, -.90)] + [(r(z) if z > -.86 else r(z) * .97, z) for z in np.linspace(-.89, lim, 30)] + [
        (r(lim) - .03, lim + .02), (0, lim + .02)]
    turned(liq, 'mint')
    for x, y, z, s, m in ((-.24, -.50, -.50, .10, 'white'), (.26, -.55, -.62, .07, 'white'),
            (.06, -.50, -.30, .075, 'white'), (.02, 0, .34, .09, 'mint'), (-.05, 0, .62, .06, 'mint'),
            (.08, 0, 1.14, .12, 'pink'), (-.16, 0, 1.36, .08, 'yellow'), (.26, 0, 1.44, .06, 'violet')):
        superellipsoid(s, m, (x, y, z))

@thing('#b8f0a0', 4, 14, 0)
def biology():
    def P(t, k):
        a = t * 1.5 * TAU + k * PI
        return (.42 * math.cos(a), .42 * math.sin(a), -1.15 + 2.3 * t)
    with at(.34, .25, 0):
        for k, m in ((0, 'violet'), (1, 'pink')): capped_tube([P(i / 90, k) for i in range(91)], .085, m)
        for i in range(1, 14):
            a, b = P(i / 14, 0), P(i / 14, 1)
            c = tuple((x + y) / 2 for x, y in zip(a, b))
            capped_tube([a, c], .04, 'yellow')
            capped_tube([c, b], .04, 'sky')
    with at(-.34, -.52, -.86, 0, -22, -8):
        q = spline([(0, 0), (.34, .20), (.50, .62), (.36, 1.10), (0, 1.52)], 12, False)
        leaf = q + [(-x, z) for x, z in q[::-1]][1:-1]
        plate(leaf, 'green', .16, .075)
        capped_tube([(0, -.03, -.34), (0, -.09, 0), (0, -.105, .7), (0, -.09, 1.26)], .036, 'cream', taper=(1.3, .5))
        for z in (.30, .58, .86):
            for s in (-1, 1):
                capped_tube([(0, -.10, z), (s * .16, -.10, z + .10), (s * .28, -.085, z + .23)], .022, 'cream',
                    taper=(1, .5))

@thing('#ffcf9a', 8, 0, -22)
def maths():
    for x, z, m, g in ((-.54, .54, 'pink', '+'), (.54, .54, 'sky', '-'), (-.54, -.54, 'yellow', 'x'),
            (.54, -.54, 'violet', '=')):
        with at(x, 0, z):
            plate(rr(.98, .98, .24), m, .36, .13)
            y = -.24
            if g == '+': plate(plus(.58, .18), 'white', .16, .06, (0, y, 0))
            if g == 'x': plate(cross(.62, .18), 'white', .16, .06, (0, y, 0))
            for d in ((0,) if g == '-' else (-.14, .14) if g == '=' else ()):
                plate(rr(.56, .18, .08), 'white', .16, .06, (0, y, d))

@thing('#ffdcb0', 8, 0, 20)
def history():
    box(1.36, 1.36, .2, 'cream', .06, (0, 0, -1.1))
    box(1.12, 1.12, .16, 'wood', .06, (0, 0, -.92))
    turned(tprof([(.50, -.86), (.50, -.70)], .07), 'cream')
    n = 12
    v = []
    zs = [-.72, -.68] + list(np.linspace(-.6, .6, 12)) + [.66, .7]
    for j in range(192):  # the column's shaft is fluted
        a = TAU * j / 192
        v.append((.37 + .07 * abs(math.cos(a * n / 2)) ** .55, a))
    vs = [((r * (1.06 - .10 * (z + .7) / 1.4)) * math.cos(a), (r * (1.06 - .10 * (z + .7) / 1.4)) * math.sin(a), z)
        for z in zs for r, a in v]
    k = len(v)
    fs = [(i * k + j, i * k + (j + 1) % k, (i + 1) * k + (j + 1) % k, (i + 1) * k + j) for i in range(len(zs) - 1)
        for j in range(k)]
    me = bpy.data.meshes.new('shaft')
    me.from_pydata(vs, [], fs)
    me.update()
    for f in me.polygons: f.use_smooth = True
    add(me, 'cream')
    turned(tprof([(.46, .68), (.46, .80)], .06), 'wood')
    box(1.06, .66, .22, 'cream', .10, (0, 0, .90))
    box(1.42, 1.1, .17, 'cream', .06, (0, 0, 1.12))
    for s in (-1, 1):
        sp = [((.26 - .020 * i / 3) * math.cos(s * i * .35 + (0 if s > 0 else PI)),
            (.26 - .020 * i / 3) * math.sin(s * i * .35 + (0 if s > 0 else PI))) for i in range(0, 34)]
        disc(.27, 'cream', .80, .06, (s * .54, 0, .84))
        capped_tube([(s * .54 + x * .8, -.41, .84 + z * .8) for x, z in sp], .035, 'wood')

@thing('#9cd6ff', 6, 0, -10)
def geography():
    m = continents()
    h, w = m.shape
    for _ in range(5):
        m = (m + np.roll(m, 1, 1) + np.roll(m, -1, 1)) / 3
        m[1:-1] = (m[:-2] + m[1:-1] + m[2:]) / 3
    with at(0, 0, .18, 0, 22, 0):
        superellipsoid(.86, 'sky')
        with at(0, 0, 0, 0, 0, 78):
            nu, nv = 300, 600
            th = np.linspace(0, PI, nu)[:, None]
            ph = np.arange(nv)[None] / nv * TAU
            k = m[np.clip((h - 1 - th / PI * (h - 1)).astype(int), 0, h - 1), (ph / TAU * w).astype(int) % w]
            t = np.clip((k - .25) / .5, 0, 1)
            r = .835 + .065 * t * t * (3 - 2 * t)
            vs = np.stack([r * np.sin(th) * np.cos(ph), r * np.sin(th) * np.sin(ph), r * np.cos(th) + 0 * ph],
                -1).reshape(-1, 3)
            i = np.arange(nu * nv).reshape(nu, nv)
            i = np.concatenate([i, i[:, :1]], 1)
            F = np.stack([i[:-1, :-1], i[1:, :-1], i[1:, 1:], i[:-1, 1:]], -1).reshape(-1, 4)
            me = bpy.data.meshes.new('land')
            me.from_pydata(vs.tolist(), [], F.tolist())
            me.update()
            for f in me.polygons: f.use_smooth = True
            add(me, 'green', angle=180)
        capped_tube([(1.02 * math.sin(a), 0, 1.02 * math.cos(a)) for a in np.linspace(-.08, PI + .08, 60)], .052,
            'yellow')
        superellipsoid(.085, 'coral', (0, 0, 1.02))
        superellipsoid(.085, 'coral', (0, 0, -1.02))
        capped_tube([(0, 0, -1.02), (0, 0, -.8)], .035, 'yellow')
        capped_tube([(0, 0, 1.02), (0, 0, .8)], .035, 'yellow')
    turned(tprof([(.10, -1.16), (.07, -.86)], .02), 'yellow', (-.0, 0, 0))
    turned(tprof([(.58, -1.32), (.50, -1.17), (.16, -1.10)], .05), 'coral')

@thing('#a8b8ff', 8, 0, 26)
def computing():
    plate(rr(1.9, 1.44, .20), 'cream', .34, .11, (0, 0, .32))
    plate(rr(1.62, 1.0, .14), 'navy', .06, .025, (0, -.17, .42))
    box(.5, .34, .24, 'cream', .05, (0, .02, -.5))
    box(1.0, .62, .12, 'cream', .055, (0, 0, -.64))
    capped_tube([(x, -.24, z) for x, z in rndl([(-.56, .66), (-.30, .46), (-.56, .26)], .04)], .055, 'mint')
    capped_tube([(-.12, -.24, .24), (.22, -.24, .24)], .055, 'yellow')
    disc(.045, 'coral', .05, .02, (.74, -.18, -.22))
    line(.3, 'lilac', -.78, -.22, -.18, .06, .04)
    with at(-.1, -.86, -.74, 12, 0, 0):
        box(1.62, .56, .12, 'violet', .055)
        for j in range(3):
            for i in range(8 if j else 6):
                box(.155, .13, .08, 'white' if (i + j) % 5 else 'pink', .03,
                    (-.665 + i * .19 + (0 if j else .19), -.17 + j * .17, .08))
    superellipsoid(.19, 'coral', (1.04, -.88, -.72), (.85, 1.2, .55))

# ---------- quiz ----------
@thing('#ffd38a', 0, 0, 0)
def badge():
    for s in (-1, 1):
        with at(s * .30, .14, -.30, 0, -s * 18, 0):
            plate(rnd([(-.26, -.92), (0, -.74), (.26, -.92), (.26, .1), (-.26, .1)], .03), 'coral' if s < 0 else 'pink',
                .10, .03)
    q = [((.92 + .07 * math.cos(12 * t)) * math.cos(t), (.92 + .07 * math.cos(12 * t)) * math.sin(t))
        for t in np.arange(240) / 240 * TAU]
    plate(q, 'yellow', .26, .09, (0, 0, .25))
    disc(.68, 'violet', .14, .05, (0, -.14, .25))
    plate(rnd(star(5, .46, .23), [.06, .03] * 5), 'white', .14, .06, (0, -.24, .24))

@thing('#ffd38a', 6, 0, 0)
def trophy():
    turned(spline([(.02, -.20), (.14, -.18), (.34, -.08), (.53, .16), (.63, .52), (.66, .92)], 12, False)
        + [(.66 + x, 1.02 + z) for x, z in circ(.075, 16, -90, 150)] + [(.57, 1.0), (.50, .6), (0, .4)], 'yellow')
    for s in (-1, 1):
        capped_tube([(s * x, 0, z) for x,
            z in spline([(.60, .86), (.86, .92), (1.00, .70), (.86, .38), (.50, .20)], 10, False)], .075, 'yellow')
    turned([(.12, -.2), (.10, -.32), (.11, -.42), (.24, -.52), (.30, -.55), (.30, -.60), (0, -.60)][::-1], 'yellow')
    turned(tprof([(.50, -.98), (.42, -.58)], .06), 'violet')
    plate(rr(.42, .18, .05), 'white', .05, .02, (0, -.47, -.79))
    plate(rnd(star(5, .27, .135), [.04, .02] * 5), 'white', .12, .04, (0, -.62, .58))

def coinface(m):
    disc(1.0, 'white' if TOY else 'lilac', .30, .12)
    disc(.84, m, .10, .04, (0, -.14, 0))

@thing('#ffb0c8', 0, 0, 0)
def power_fifty():
    coinface('violet')
    def five(x, z):
        capped_tube([(x + a, -.28, z + b) for a, b in [(.15, .24), (-.12, .24), (-.14, .03)]
            + [(.01 + .155 * math.cos(t), -.08 + .155 * math.sin(t)) for t in np.linspace(2.2, -2.5, 22)]], .055,
            'white')
    def nil(x, z):
        capped_tube([(x + .135 * math.cos(t), -.28, z + .0 + .24 * math.sin(t)) for t in np.arange(40) / 40 * TAU],
            .055, 'white', True)
    five(-.38, .30)
    nil(.02, .30)
    five(-.02, -.33)
    nil(.38, -.33)
    capped_tube([(-.64, -.22, -.19), (.64, -.22, .17)], .04, 'yellow')

@thing('#a8e4ff', 0, 12, 0)
def hourglass():
    for s in (-1, 1): turned(tprof([(.74, s * .98 - .11), (.74, s * .98 + .11)], .08), 'coral')
    g = [(.56, -.9), (.57, -.62), (.44, -.34), (.16, -.10), (.09, 0), (.16, .10), (.44, .34), (.57, .62), (.56, .9)]
    turned(spline(g, 10, False), 'glass')
    turned([(0, -.87), (.50, -.87)] + spline([(.51, -.70), (.46, -.54), (.30, -.38), (.12, -.28), (0, -.26)], 10,
        False), 'yellow')
    turned(spline([(.02, -.05), (.05, 0), (.12, .12), (.36, .34), (.44, .48)], 10, False) + [(.40, .49), (0, .45)],
        'yellow')
    capped_tube([(0, 0, -.3), (0, 0, 0)], .035, 'yellow')
    for x in (-.62, .62): capped_tube([(x, -.0, -.9), (x, -.0, .9)], .06, 'orange')

@thing('#a8ffd8', 0, 0, 0)
def power_skip():
    coinface('mint')
    for x in (-.26, .16): plate([(a + x, b) for a, b in play(.56)], 'white', .16, .06, (-.02, -.24, 0))
    plate(rr(.13, .60, .06), 'white', .16, .06, (.53, -.24, 0))

@thing('#ffb0c8', 0, 0, 0)
def life():
    plate(heart(1.0), 'coral', .50, .19)
    plate([(x - .44, z + .38) for x, z in circ(.12, 40, sx=1.5)], 'white', .04, .015, (0, -.25, 0))

@thing('#ffb0c8', 0, 0, 0)
def power_life():
    coinface('pink')
    plate(heart(.52), 'white', .18, .07, (0, -.26, -.03))

@thing('#a8e4ff', 0, 0, 0)
def power_time():
    coinface('sky')
    for z in (-.50, .50): plate(rr(.78, .15, .07), 'white', .16, .06, (0, -.26, z))
    plate(rnd([(-.30, .44), (.30, .44), (.045, 0), (.30, -.44), (-.30, -.44), (-.045, 0)],
        [.04, .04, .05, .04, .04, .05]), 'white', .12, .03, (0, -.22, 0))
    plate(rnd([(-.17, .22), (.17, .22), (0, .06)], .025), 'yellow', .05, .015, (0, -.30, 0))
    plate(rnd([(-.22, -.38), (.22, -.38), (0, -.16)], .03), 'yellow', .05, .015, (0, -.30, 0))

# ---------- phone apps ----------
def coin(m, mark, e='gold', n=72):
    q = [((1 + .012 * math.cos(n * t)) * math.cos(t), (1 + .012 * math.cos(n * t)) * math.sin(t))
        for t in np.arange(n * 8) / n / 8 * TAU]
    plate(q, e, .26, .06, holes=())
    for s in (-1, 1):
        with at(0, 0, 0, 0, 0, 0 if s < 0 else 180):
            disc(1.0, e, .08, .035, (0, -.125, 0), .80)
            disc(.80, m, .04, .01, (0, -.118, 0))
            mark(-.17)

# The signs of three invented coins, unlike those of real currencies.
def m_leaf(y):
    with at(-.27, y, -.32, 0, 40, 0):
        h = spline([(0, 0), (.24, .16), (.33, .42), (.22, .72), (0, .98)], 10, False)
        plate(h + [(-x, z) for x, z in h[::-1]][1:-1], 'yellow', .12, .05)
        capped_tube([(0, -.02, -.16), (0, -.07, .0), (0, -.07, .66)], .032, 'cream')

def m_planet(y):
    disc(.35, 'yellow', .14, .06, (0, y, 0))
    with at(0, y - .05, 0, 0, -22, 0):
        capped_tube([(.62 * math.cos(t), 0, .18 * math.sin(t))
            for t in np.linspace(math.radians(142), math.radians(398), 60)], .05, 'cream')

def m_crown(y):
    plate(rnd([(-.40, -.30), (.40, -.30), (.50, .24), (.22, .0), (0, .34), (-.22, .0), (-.50, .24)],
        [.05, .05, .05, .03, .05, .03, .05]), 'yellow', .12, .04, (0, y, .02))
    for x, z in ((-.49, .25), (0, .36), (.49, .25)): superellipsoid(.085, 'cream', (x, y, z))
    plate(rr(.62, .09, .044), 'cream', .05, .02, (0, y - .07, -.17))

@thing('#c8a8ff', 6, 0, 24)
def wallet():
    for x, y, z, a, m, k in ((-.46, .02, .62, -14, 'mint', m_leaf), (.42, .20, .74, 12, 'coral', m_crown)):
        with at(x, y, z, 0, a, 0, .60): coin(m, k)
    plate(rr(2.2, 1.5, .26), 'violet', .16, .07, (0, .38, -.22))
    plate(rr(2.1, 1.3, .2), 'navy', .2, .07, (0, .1, -.32))
    plate(rr(2.2, 1.36, .26), 'violet', .24, .09, (0, -.18, -.34))
    q = rr(1.98, 1.14, .16)
    l = np.r_[0, np.cumsum([math.dist(q[i], q[(i + 1) % len(q)]) for i in range(len(q))])]
    P = lambda t: tuple(np.interp(t * l[-1], l, [w[i] for w in q + q[:1]]) for i in (0, 1))
    part[0] += 1
    for i in range(52):
        a, b = P(i / 52), P((i + .55) / 52)
        capped_tube([(a[0], -.302, a[1] - .34), (b[0], -.302, b[1] - .34)], .014, 'lilac', same=True, caps=False)
    plate(rr(.86, .48, .23), 'pink', .20, .085, (.80, -.34, -.30))
    disc(.13, 'gold', .10, .04, (.60, -.46, -.30))
    with at(-.86, -.74, -.80, 4, -12, 16, .44): coin('blue', m_planet)

for n, (m, k) in dict(coin_leaf=('mint', m_leaf), coin_planet=('blue', m_planet), coin_crown=('pink', m_crown)).items():
    THINGS[n] = ((lambda m=m, k=k: coin(m, k)), '#c8a8ff', 8, 12, 32, .77)

def scene(m, k, others):  # a large coin, two small ones and some beads, for wide pictures
    with at(0, 0, 0, 8, 12, 32): coin(m, k)
    for (x, y, z, a, b, c, s), (m2,
            k2) in zip(((1.22, .9, .66, 20, -24, -40, .36), (-1.22, .5, -.66, -14, 20, -34, .28)), others):
        with at(x, y, z, a, b, c, s): coin(m2, k2)
    for x, z, r, c in ((-1.18, .62, .085, 'pink'), (1.32, -.56, .11, 'lilac'), (1.02, -.92, .055, 'yellow'),
            (-.86, .98, .045, 'sky')):
        superellipsoid(r, c, (x, 0, z))

MARKS = [('mint', m_leaf), ('blue', m_planet), ('pink', m_crown)]
for i, n in enumerate(('wide_leaf', 'wide_planet', 'wide_crown')):
    THINGS[n] = ((lambda i=i: scene(*MARKS[i], [MARKS[(i + 1) % 3], MARKS[(i + 2) % 3]])), '#c8a8ff', 0, 0, 0, .8)
THINGS['wide_wallet'] = THINGS['wallet']

# ---------- free gifts of the wallet app ----------
def cap_(w, mat, x, z, h=1., u=.30, mark=None):
    """A key of the keyboard, narrower at its top. x, z: its centre."""
    W, H = w * u - .035, h * u - .035
    o = plate(rr(W, H, .055), mat, .20, .055, (0, 0, 0))
    for v in o.data.vertices:
        t = max(0, min(1, (.10 - v.co.y) / .20))
        v.co.x -= math.copysign(min(abs(v.co.x), .030 * t), v.co.x)
        v.co.z = v.co.z - math.copysign(min(abs(v.co.z), .030 * t), v.co.z) + .008 * t
    o.matrix_world = T[-1] @ M4.Translation((x, -.20, z))
    if mark:
        with at(x, -.305, z + .008): mark()

def keyboard():
    u = .30
    rows = [[(1, 'yellow', 0)] + [(1, 'white', 0)] * 9 + [(2, 'lilac', 0)], [(1.5, 'lilac', 0)] + [(1, 'white', 0)] * 9
        + [(1.5, 'lilac', 0)], [(1.75, 'lilac', 0)] + [(1, 'white', 0)] * 8 + [(2.25, 'pink', 'heart')],
        [(2.25, 'lilac', 0)] + [(1, 'white', 0)] * 7 + [(1.75, 'lilac', 0), (1, 'mint', 'up')],
        [(1.25, 'lilac', 0), (1.25, 'lilac', 0), (5.5, 'white', 0), (1, 'lilac', 0), (1, 'mint', 'left'),
        (1, 'mint', 'down'), (1, 'mint', 'right')]]
    W, H = 12 * u + .24, 5 * u + .24
    plate(rr(W + .10, H + .10, .20), 'violet', .30, .10, (0, .10, 0))
    plate(rr(W - .08, H - .08, .12), 'navy', .06, .02, (0, -.055, 0))
    tri = lambda a: (
        lambda: plate([(x * math.cos(a) - z * math.sin(a), x * math.sin(a) + z * math.cos(a)) for x,
        z in rnd([(-.052, -.036), (.052, -.036), (0, .05)], .014)], 'white', .022, .008))
    marks = dict(heart=lambda: plate(heart(.062), 'white', .026, .010), up=tri(0), left=tri(PI / 2), down=tri(PI),
        right=tri(-PI / 2))
    for j, r in enumerate(rows):
        x = -6 * u
        assert abs(sum(k[0] for k in r) - 12) < 1e-6, (j, sum(k[0] for k in r))
        for w, m, q in r:
            cap_(w, m, x + w * u / 2, (2 - j) * u, 1, u, marks.get(q))
            x += w * u

def watch():
    for s in (-1, 1):
        with at(0, .07, s * .60, -12 * s, 0, 0):
            plate(rnd([(-.30, 0), (.30, 0), (.235, s * 1.12), (-.235, s * 1.12)], [.03, .03, .225, .225]), 'violet',
                .14, .055)
            if s < 0:
                for i in range(4): disc(.036, 'navy', .05, .015, (0, -.06, -.50 - .14 * i))
            for k in (-1, 1): capped_tube([(k * .235, -.072, s * .12), (k * .185, -.072, s * .92)], .010, 'lilac')
        box(.70, .10, .10, 'gold', .04, (0, .07, s * .82))
        for k in (-1, 1): box(.10, .16, .26, 'gold', .045, (k * .27, .04, s * .68))
    disc(.74, 'gold', .26, .10, (0, 0, 0))
    ring(.66, .055, 'gold', (0, -.13, 0))
    disc(.63, 'white', .05, .015, (0, -.12, 0))
    disc(.09, 'gold', .16, .04, (0, 0, 0))
    with at(.80, 0, 0, 0, 90, 0): turned(tprof([(.09, -.07), (.09, .07)], .025), 'gold')
    for i in range(12):
        a = i * PI / 6
        L = .13 if i % 3 == 0 else .07
        with at(0, -.155, 0, 0, math.degrees(a), 0):
            plate(rr(.045 if i % 3 == 0 else .03, L, .014), 'violet' if i % 3 == 0 else 'lilac', .02, .008,
                (0, 0, .54 - L / 2))
    for a, L, w, m, y in ((-52, .30, .065, 'navy', -.175), (62, .46, .05, 'navy', -.195),
            (205, .44, .022, 'pink', -.213)):
        with at(0, y, 0, 0, a, 0): plate(rr(w, L + .08, w * .48), m, .022, .008, (0, 0, L / 2 - .02))
    disc(.055, 'pink', .05, .015, (0, -.215, 0))

THINGS['keyboard'] = (keyboard, '#c8a8ff', -44, -13, 0, (.84, .86))
THINGS['watch'] = (watch, '#c8a8ff', -14, 58, 22, (.74, .90))

build, tint, rx, ry, rz, fill = THINGS[job.scene]
with at(0, 0, 0, rx):
    with at(0, 0, 0, 0, ry):
        with at(0, 0, 0, 0, 0, rz * (.5 if TOY else 1)): build()
light(tint)
if TOY:
    from outlined import draw
    frame(2048, 2048, .84, elev=4)
    draw()
else:
    if job.scene in ('keyboard', 'watch'): frame(744, 500, fill, (0, .015), elev=6)
    elif 'wide' in job.scene: frame(960, 480, (.47, .86), (.225, 0))
    else: frame(720, 720, fill, elev=4)
    film(56, alpha=True, guided=True, max_bounces=4, diffuse_bounces=2, glossy_bounces=2, transparent_max_bounces=8,
        sample_clamp_indirect=3)
