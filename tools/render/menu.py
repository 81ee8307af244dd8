# SH3D=... blender -b -P menu.py -- out.png DISH WIDTH HEIGHT [DOUGHS]     what a delivery brings; the names stand at the end
import os, sys, math, random

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import bpy
import food
from ingredients import *

out, what, width, height, *more = sys.argv[sys.argv.index("--") + 1 :]
width, height = int(width), int(height)
r = random.Random(what)

# ---- what several of them need ----


def table(color, cloth=None):
    o = box(-6, 6, -6, 6, -0.1, 0, skin(color, rough=0.7, spots=color, wet=0.0, bump=0.06, scale=3))
    if cloth:  # a napkin under one side of the plate

        def at(u, v):
            x, y = u * 1.5 - 0.75, v * 1.5 - 0.75
            return (
                x,
                y,
                0.024
                + 0.011 * math.sin(x * 7 + y * 3) * math.sin(y * 5 + 1)
                + 0.005 * math.sin(x * 19 + y * 11),
            )

        m = skin(cloth, rough=0.95, spots="ffffff", scale=260, amount=0.05, bump=0.3, wet=0.0)
        put(grid(60, 60, at, m), (0.45, -0.32, 0), (0, 0, 0.5))
        for s in (0.2, 0.25):
            put(
                tube([at(s, i / 30) for i in range(31)], 0.006, skin("ffffff", rough=0.9, wet=0.0)),
                (0.45, -0.32, 0.002),
                (0, 0, 0.5),
            )
    return o


def bowl(glaze="22364f", speck="2f4a6a", inside=None, size=1.0):
    """Radius 0.64 at the rim, 0.33 high."""
    outer = [
        (0.001, 0.012),
        (0.24, 0.0),
        (0.27, 0.004),
        (0.28, 0.03),
        (0.38, 0.07),
        (0.5, 0.15),
        (0.58, 0.24),
        (0.635, 0.325),
    ]
    inner = [
        (0.642, 0.335),
        (0.634, 0.34),
        (0.622, 0.33),
        (0.57, 0.24),
        (0.48, 0.15),
        (0.34, 0.08),
        (0.2, 0.05),
        (0.001, 0.045),
    ]

    def fine(line):
        res = []
        for (a, b), (c, d) in zip(line, line[1:]):
            res += [(a + (c - a) * i / 6, b + (d - b) * i / 6) for i in range(6)]
        return res + [line[-1]]

    put(
        lathe(
            fine(outer + inner[:1]), skin(glaze, rough=0.22, spots=speck, scale=45, amount=0.35, wet=0.8), 160
        ),
        size=size,
    )
    put(
        lathe(fine(inner), skin(inside or glaze, rough=0.2, spots=speck, scale=45, amount=0.2, wet=0.8), 160),
        size=size,
    )
    put(
        tube(
            [(0.638 * math.cos(a), 0.638 * math.sin(a), 0.336) for a in [i / 60 * tau for i in range(62)]],
            0.0075,
            skin("b98a5a", rough=0.4),
            10,
        ),
        size=size,
    )


def dish(glaze="f4f0ea", speck="d9cfc2", radius=0.74):
    """A flat plate; what lies on it stands 0.045 high."""
    k = radius / 0.74
    line = [
        (0.001, 0.01),
        (0.4, 0.0),
        (0.44, 0.008),
        (0.62, 0.05),
        (0.735, 0.075),
        (0.745, 0.082),
        (0.738, 0.088),
        (0.72, 0.086),
        (0.6, 0.062),
        (0.5, 0.045),
        (0.44, 0.04),
        (0.001, 0.04),
    ]
    fine = []
    for (a, b), (c, d) in zip(line, line[1:]):
        fine += [((a + (c - a) * i / 6) * k, b + (d - b) * i / 6) for i in range(6)]
    put(lathe(fine, skin(glaze, rough=0.25, spots=speck, scale=50, amount=0.22, wet=0.6), 160))


def mound(x, y, top=0.4, edge=0.27, reach=0.57):
    q = min(1.0, math.hypot(x, y) / reach)
    return edge + (top - edge) * (1 - q * q)


def strand(points, thick, m):
    return tube(points, thick, m, 8, 3)


def noodles(tones, count=210, thick=0.0125, top=0.39, edge=0.255, reach=0.56, strand=strand):
    """Strands that wind through the bowl, layer over layer."""
    ms = [skin(t, rough=0.26, spots=s, scale=14, amount=0.4, wet=0.65) for t, s in tones]
    put(
        lathe(
            [(0.001, top - 0.05)]
            + [(reach * i / 10, mound(reach * i / 10, 0, top, edge) - 0.05) for i in range(1, 11)],
            ms[0],
            60,
        )
    )
    for k in range(count):
        layer = k / count
        a, q = r.random() * tau, 0.34 * math.sqrt(r.random())
        cx, cy, size = q * math.cos(a), q * math.sin(a), r.uniform(0.12, 0.36)
        start, sweep = r.random() * tau, r.choice((-1, 1)) * r.uniform(2.2, 5.2)
        wave, phase = r.uniform(0.01, 0.05), r.random() * 9
        squash, lean = r.uniform(0.55, 1), r.random() * tau
        points = []
        for i in range(26):
            t = i / 25
            b = start + sweep * t
            d = size * (1 + 0.2 * math.sin(3 * t + phase))
            u, v = d * math.cos(b), d * squash * math.sin(b)
            x, y = cx + u * math.cos(lean) - v * math.sin(lean), cy + u * math.sin(lean) + v * math.cos(lean)
            x, y = x + wave * math.sin(9 * t + phase), y + wave * math.cos(7 * t + phase)
            far = math.hypot(x, y)
            if far > reach - 0.015:
                x, y = x * (reach - 0.015) / far, y * (reach - 0.015) / far
            z = mound(x, y, top, edge, reach) - 0.045 + 0.06 * layer + 0.011 * math.sin(11 * t + phase * 3)
            points.append((x, y, z))
        put(strand(points, thick * r.uniform(0.9, 1.08), ms[k % len(ms)]))


def on_top(things, spots, lift=0.022, size=1.0, tilt=0.35, **hill):
    """Lays things on the mound, each leaning as the mound does."""
    for i, spot in enumerate(spots):
        x, y, *turn = spot
        z = mound(x, y, **hill)
        slope = (mound(x + 0.02, y, **hill) - z) / 0.02, (mound(x, y + 0.02, **hill) - z) / 0.02
        lean = (
            math.atan(slope[1]) + r.uniform(-tilt, tilt) * 0.5,
            -math.atan(slope[0]) + r.uniform(-tilt, tilt) * 0.5,
            turn[0] if turn else r.random() * tau,
        )
        lay(things[i % len(things)], (x, y, z + lift), lean, size)


def spread(n, gap, reach=0.46, middle=(0, 0)):
    found = []
    for _ in range(5000):
        if len(found) < n:
            a, q = r.random() * tau, reach * math.sqrt(r.random())
            x, y = middle[0] + q * math.cos(a), middle[1] + q * math.sin(a)
            if all(math.hypot(x - u, y - v) > gap for u, v in found):
                found.append((x, y))
    return found


def spring_onion():
    tones = (("3f8f2a", "c9e29a"), ("5aa63a", "dcedb4"), ("6fb54c", "eef5cf"))
    return [
        lathe(
            soft_ring(q, q * 0.72, 0.022, 0.4),
            skin(t, c, rough=0.3, wet=0.5),
            28,
            lambda a, q=q: 1 + 0.08 * math.sin(2 * a + q * 99),
        )
        for (t, c), q in zip(tones, (0.03, 0.025, 0.021))
    ]


def meat(tone="b04a16", light="c8682a", burnt="5c210c", size=0.1):
    """Bites of roasted chicken."""
    res = []
    for k in range(4):

        def form(x, y, z, k=k):
            u, v, w = x / size, y / size, z / size
            n = (
                1
                + 0.15 * math.sin(u * 2.6 + k * 2)
                + 0.12 * math.sin(v * 3.1 + k)
                + 0.09 * math.sin(w * 3.7 + k * 3)
            )
            n += (
                0.05 * math.sin(u * 8 + v * 5 + k)
                + 0.045 * math.sin(v * 11 - w * 7)
                + 0.03 * math.sin(u * 17 + w * 13 + k)
            )
            return (x * n, y * n, z * n)

        res.append(
            ball(
                (size * 1.15, size * 0.85, size * 0.68),
                skin(tone, light, rough=0.36, spots=burnt, scale=13, amount=0.5, bump=0.9, wet=0.55),
                56,
                form,
            )
        )
    return res


def day(exposure=0.0, strength=1.0, color=(1, 0.955, 0.89)):
    """A window on the left behind the table."""
    area((-3.4, 2.9, 3.9), (0, 0, 0.2), 330 * strength, 1.7, 2.1, col=color)
    area((2.8, 0.6, 1.8), (0, 0, 0.2), 26 * strength, 1.8, col=(1, 0.97, 0.94))
    area((-0.4, -2.8, 2.6), (0, 0, 0.2), 24 * strength, 2.2, col=(1, 0.98, 0.96))
    world((1, 0.97, 0.94), 0.33)


def look(rise=54, far=3.05, at=(0, -0.01, 0.17), lens=70, blur=5.6, turn=0, lift=0.0):
    """`lift`: how far up the picture the dish is moved, for screens that cover its lower end."""
    e, t = math.radians(rise), math.radians(turn)
    d = V((math.sin(t) * math.cos(e), -math.cos(t) * math.cos(e), math.sin(e)))
    c = camera(V(at) + d * far, at, lens, width, height)
    c.data.shift_y = -lift
    c.data.dof.use_dof = True
    c.data.dof.aperture_fstop = blur
    c.data.dof.focus_distance = far - 0.12



def pot(at, sauce, spots, glaze="f6f1e8", size=0.2):
    """A small bowl of sauce."""
    line = [
        (0.001, 0.0),
        (0.7, 0.0),
        (0.9, 0.12),
        (1.0, 0.5),
        (1.02, 0.78),
        (1.0, 0.82),
        (0.95, 0.79),
        (0.9, 0.5),
        (0.001, 0.48),
    ]
    fine = []
    for (a, b), (c, d) in zip(line, line[1:]):
        fine += [((a + (c - a) * i / 5) * size, (b + (d - b) * i / 5) * size) for i in range(5)]
    put(lathe(fine, skin(glaze, rough=0.25, spots=glaze, wet=0.6), 90), at)

    def full(u, v):
        a = v * tau
        swirl = 0.03 * math.sin(9 * u + a) * (1 - u * u)
        return (0.94 * u * size * math.cos(a), 0.94 * u * size * math.sin(a), (0.66 + swirl) * size)

    put(
        grid(30, 80, full, skin(sauce, rough=0.2, spots=spots, scale=12, amount=0.4, wet=0.8), round_=True),
        at,
    )


def sauce_on(color, spots, size=0.3, lobes=(3, 5, 9), rise=0.035, wet=1.0, **hill):
    """Poured over a mound, running out in tongues."""

    def at(u, v):
        a = v * tau
        q = (
            size
            * u
            * (
                1
                + 0.16 * math.sin(lobes[0] * a)
                + 0.1 * math.sin(lobes[1] * a + 1)
                + 0.06 * math.sin(lobes[2] * a)
            )
        )
        x, y = q * math.cos(a), q * math.sin(a)
        return (x, y, mound(x, y, **hill) + rise * (1 - u**4) + 0.006 * math.sin(x * 50) * math.sin(y * 44))

    put(grid(40, 120, at, skin(color, rough=0.16, spots=spots, scale=10, amount=0.4, wet=wet), round_=True))


def jalapeno():
    return chilli("3f7d1c", "86b83e", "c9dd8f")


def shreds(color="ffcf5a", light="ffe08a"):
    """Grated cheese."""
    return [
        tube(
            [(-0.045, 0, 0), (0, 0.012 * k, 0.004), (0.045, 0, 0)], 0.0062, skin(t, rough=0.4, wet=0.2), 8, 3
        )
        for k, t in ((1, color), (-1, light), (0, color))
    ]


def dice(color, light, size=0.022):
    line = [(x * size, y * size) for x, y in ((1, 1), (-1, 1), (-1, -1), (1, -1))][::-1]
    return plate(line, size * 1.6, skin(color, light, rough=0.2, wet=0.8), 0.25)


def salad():
    """Strips of lettuce."""
    return [
        leaf(0.17, 0.03, 0.9, "6fae35", "c5e08a", 0.5),
        leaf(0.14, 0.034, 1.2, "8cc449", "d8ebA5", 0.5),
        leaf(0.16, 0.025, 0.7, "4f9a2c", "a5d068", 0.5),
    ]


# ---- wrapped, folded, fried ----

fillings = {
    "chicken": (("c8793a", "e0a05c", "7a3d16"), True),
    "veggie": (None, True),
    "beef": (("6b3018", "8f4a28", "35150a"), False),
    "pork": (("b5562e", "d07c4c", "6a2712"), False),
}


def stuffing(kind, size=0.05):
    """What a tortilla holds, as pieces to strew: the first ones are strewn most."""
    tones, creamy = fillings[kind]
    bites = meat(*tones, size) if tones else corn() + pepper("e0301c", "f4664c")
    red = dice("d3241a", "f2604a")
    return bites, salad(), [red, dice("f6f0dc", "ffffff", 0.017)] if creamy else [red], shreds()


def burrito(kind, ground, cloth, glaze="f4f0ea"):
    table(ground, cloth)
    dish(glaze, "d9cfc2", 0.8)
    wrap = skin("f3dcb2", rough=0.7, spots="c58a48", scale=9, amount=0.28, bump=0.35, wet=0.05)
    R, L = 0.205, 0.62
    bites, green, cubes, cheese = stuffing(kind, 0.042)
    bean = ball(
        (0.032, 0.019, 0.018),
        skin("4a1a12", rough=0.2, spots="6e2c1e", scale=12, wet=0.8),
        12,
        lambda x, y, z: (x, y + 8 * x * x, z),
    )
    grain = ball((0.024, 0.0065, 0.0062), skin("fff3d6", rough=0.4, wet=0.3), 8)

    def half(seed):
        q = random.Random(seed)

        def outside(u, v):
            a = v * tau
            z = -L * u
            end = min(1, (1 - u) / 0.22)
            wide = R * (1 - (1 - end) ** 2.4) ** 0.5 if end < 1 else R
            wide *= 1 + 0.025 * math.sin(2 * a + seed) + 0.012 * math.sin(5 * a + 9 * u + seed)
            return (wide * math.cos(a) * 1.06, wide * math.sin(a) * 0.94, z)

        parts = [[grid(60, 90, outside, wrap, round_=True)]]
        # the rolled edge: a turn and a half of tortilla
        for k, (b, e, far) in enumerate(((0, tau, 1.0), (0.4, tau * 0.62, 0.9))):
            line = []
            for i in range(41):
                a = b + (e - b) * i / 40
                d = R * (far - 0.05 + (0.05 * i / 40 if k else 0))
                line.append((d * math.cos(a) * 1.06, d * math.sin(a) * 0.94, -0.004))
            parts.append([tube(line, 0.0125, skin("fae9c8", rough=0.7, spots="e9c88e", wet=0.0), 10)])
        parts.append(
            [
                lathe([(0.001, -0.03), (R * 0.9, -0.03)], skin("c98a45", rough=0.7, bump=0.8, scale=40), 50),
                (0, 0, 0),
            ]
        )
        inside = []

        def strew(things, n, gap, lift, size=1.0):
            for _ in range(900):
                if n <= 0:
                    break
                a, d = q.random() * tau, 0.84 * R * math.sqrt(q.random())
                x, y = d * math.cos(a) * 1.04, d * math.sin(a) * 0.93
                if all(math.hypot(x - u, y - v) > (gap + g) / 2 for u, v, g in inside):
                    inside.append((x, y, gap))
                    n -= 1
                    strewn.append((things[q.randrange(len(things))], (x, y, lift), size))

        strewn = []
        strew(bites, 9, 0.078, -0.004, 1.0 if fillings[kind][0] else 0.62)
        strew([bean], 9, 0.05, 0.0)
        strew(cubes, 9, 0.042, -0.01)
        strew(green, 7, 0.035, 0.0, 0.5)
        inside.clear()
        strew([grain], 130, 0.011, -0.012)
        strew(cheese, 12, 0.04, 0.012, 0.7)
        body = several(*parts)
        for thing, at, size in strewn:
            turn = (q.uniform(-0.6, 0.6), q.uniform(-0.6, 0.6), q.random() * tau)
            o = lay(thing, at, turn, size)
            scene.collection.objects.unlink(o)
            body.objects.link(o)
        return body

    lay(half(3), (-0.25, -0.2, 0.29), (math.radians(84), 0, -0.42), 1.28)
    lay(half(8), (0.26, -0.16, 0.41), (math.radians(66), 0, 0.52), 1.28)
    spots = [(-0.56, -0.2), (0.52, -0.26), (0.6, -0.12), (-0.5, -0.34), (0.1, -0.53), (-0.2, -0.5)]
    for i, (x, y) in enumerate(spots):
        lay(green[i % 3], (x, y, 0.07), (0.2, 0.1, i * 1.3), 1.2)
    for i, (x, y) in enumerate(((0.42, -0.4), (-0.36, -0.45), (-0.62, -0.05))):
        lay(tomato()[i], (x, y, 0.06), (0.1, 0, i), 0.62)
    look(36, 2.95, (0.0, -0.02, 0.27))


def taco(kind, ground, cloth, glaze="f4f0ea"):
    table(ground, cloth)
    dish(glaze, "d9cfc2", 0.8)
    R = 0.33
    shell_skin = skin("eab45c", rough=0.55, spots="c07a2c", scale=11, amount=0.35, bump=0.45, wet=0.1)
    bites, green, cubes, cheese = stuffing(kind, 0.043)

    def one(seed):
        q = random.Random(seed)

        def shell(u, v):
            x = (2 * u - 1) * R
            side = 2 * v - 1
            h = abs(side) * math.sqrt(max(0, R * R - x * x)) * (1 + 0.03 * math.sin(9 * u + seed))
            y = math.copysign(0.052 * min(1, abs(side) * 4) ** 0.5 + 0.26 * h, side)
            return (x, y, h + 0.05 * (x / R) ** 2)

        o = put(grid(60, 60, shell, shell_skin))
        thick = o.modifiers.new("s", "SOLIDIFY")
        thick.thickness, thick.offset = 0.014, 0
        scene.collection.objects.unlink(o)
        c = bpy.data.collections.new("c")
        c.objects.link(o)

        def fill(things, n, low, high, size=1.0, loose=0.5):
            for i in range(n):
                x = (2 * (i + q.random()) / n - 1) * R * 0.84
                top = math.sqrt(R * R - x * x)
                z = top * q.uniform(low, high) + 0.03
                y = q.uniform(-1, 1) * (0.035 + 0.2 * z)
                p = lay(
                    things[q.randrange(len(things))],
                    (x, y, z),
                    (q.uniform(-loose, loose), q.uniform(-loose, loose), q.random() * tau),
                    size,
                )
                scene.collection.objects.unlink(p)
                c.objects.link(p)

        fill(bites, 26, 0.45, 0.9, 1.0 if fillings[kind][0] else 1.2, 1.5)
        fill(green, 34, 0.8, 1.08, 0.8, 0.9)
        fill(cubes, 26, 0.95, 1.12, 1.15, 1.5)
        fill(cheese, 34, 1.0, 1.14, 1.0, 0.5)
        return c

    for i, (x, y, t) in enumerate(((-0.02, 0.27, 0.06), (0.03, 0.0, -0.03), (-0.03, -0.27, 0.04))):
        lay(one(i + 2), (x, y, 0.045), (-0.3, 0, t), 1.06)
    lime = skin("7fb52c", "eef3b8", rough=0.3, wet=0.7)
    for x, y, t in ((0.56, -0.3, 0.4), (0.6, -0.1, 1.2)):
        put(ball((0.12, 0.06, 0.055), lime, 24), (x, y, 0.1), (0.5, 0, t))
    look(42, 2.8, (0.03, 0.03, 0.22), turn=-24)


def heap_of(things, n, gap=0.05, reach=0.5, size=1.0, tilt=0.7, layers=4, **hill):
    for k in range(layers):
        on_top(things, spread(n // layers, gap, reach - 0.03 * k), 0.03 * k - 0.03, size, tilt=tilt, **hill)


def stick(length, wide=0.036):
    line = [(x * length / 2, y * wide / 2) for x, y in ((1, 1), (-1, 1), (-1, -1), (1, -1))][::-1]
    dense = []
    for k in range(4):
        (a, b), (c, d) = line[k], line[(k + 1) % 4]
        dense += [(a + (c - a) * j / 8, b + (d - b) * j / 8 + 0.006 * math.sin(j * 1.3)) for j in range(8)]
    return plate(
        dense,
        wide,
        skin("f4c050", "f9d277", rough=0.42, spots="d98c26", scale=7, amount=0.3, bump=0.25, wet=0.25),
        0.22,
    )


def fries(way, ground, cloth, glaze="2f3b44"):
    table(ground, cloth)
    bowl(glaze, glaze, "f4ece0", 0.82)
    hill = dict(top=0.36, edge=0.23)
    sticks = [stick(q) for q in (0.36, 0.42, 0.3, 0.44, 0.39)]
    heap_of(sticks, 210, 0.026, 0.37, tilt=0.55, layers=6, **hill)
    top = dict(top=0.51, edge=0.28)
    if way == "cheddar":
        sauce_on("f7a51e", "ffbe45", 0.33, (3, 7, 11), 0.03, **top)
        on_top(jalapeno(), spread(11, 0.11, 0.34), 0.05, 1.1, tilt=0.6, **top)
    else:
        crumbs = [ball((0.008, 0.008, 0.006), skin("ffffff", rough=0.3), 6)]
        on_top(crumbs, spread(70, 0.02, 0.42), 0.03, tilt=0.4, **top)
        on_top([leaf(0.07, 0.03, 0.7, "2f8f2c", "6fbe4c")], spread(18, 0.09, 0.38), 0.045, tilt=0.8, **top)
    if way == "ranch":
        pot((0.6, -0.36, 0.0), "fbf5e4", "e8ecc8")
    if way == "plain":
        pot((0.6, -0.36, 0.0), "b81f10", "d63a22")
    look(50, 2.75, (0, -0.03, 0.25) if way == "cheddar" else (0.12, -0.08, 0.2))


def potatoes(way, ground, cloth, glaze="f4f0ea"):
    table(ground, cloth)
    bowl(glaze, "cfc4b4")
    hill = dict(top=0.36, edge=0.27)

    def wedge(k):
        def form(x, y, z):
            return (x, y * (1 - 0.15 * abs(x) / 0.16) + 1.2 * x * x, max(z, -0.02 - 0.12 * y))

        return ball(
            (0.13 + 0.01 * k, 0.074, 0.07),
            skin("e9a93a", "f6cf74", rough=0.42, spots="a8601c", scale=8, amount=0.32, bump=0.5, wet=0.35),
            36,
            form,
        )

    heap_of([wedge(k) for k in range(3)], 72, 0.115, 0.42, tilt=0.9, layers=3, **hill)
    top = dict(top=0.46, edge=0.3)
    if way == "cheddar":
        sauce_on("f7a01c", "ffbb40", 0.36, (3, 7, 10), 0.045, **top)
        on_top(jalapeno(), spread(13, 0.11, 0.36), 0.06, 1.2, tilt=0.5, **top)
    else:
        sauce_on("fbf6e8", "eef0d2", 0.25, (3, 5, 8), 0.05, **top)
        on_top(spring_onion(), spread(46, 0.04, 0.4), 0.065, 1.1, tilt=0.7, **top)
    look(50, 2.85, (0, -0.02, 0.24))


def cheese_sticks(ground, cloth):
    table(ground, cloth)
    dish("2f3b44", "44525c", 0.78)
    crumb = skin("d88c2c", "e9ab4c", rough=0.7, spots="a85c16", scale=26, amount=0.5, bump=1.0, wet=0.05)

    def one(k):
        def form(x, y, z):
            n = 1 + 0.05 * math.sin(31 * x + k) * math.sin(37 * y + k) + 0.03 * math.sin(71 * z + 53 * x)
            return (x * 1.0, y * n, z * n)

        def at(u, v):
            a, x = v * tau, 0.3 * (2 * u - 1)
            wide = 0.062 * (1 - abs(2 * u - 1) ** 9) ** 0.5
            return form(x, wide * math.cos(a), wide * math.sin(a))

        return grid(90, 50, at, crumb, round_=True)

    sticks = [one(k) for k in range(4)]
    for i, y in enumerate((-0.27, -0.135, 0.0, 0.135)):
        put(sticks[i % 4], (-0.14, y, 0.105), (0.3 * i, 0, 0.05 * (-1) ** i))
    for i, x in enumerate((-0.32, -0.18, -0.03)):
        put(sticks[i % 4], (x, -0.07, 0.225), (0.6 * i, 0, math.pi / 2 + 0.06 * (-1) ** i))
    for i, y in enumerate((-0.14, 0.0)):
        put(sticks[i + 1], (-0.17, y, 0.345), (i, 0, 0.3 + 0.08 * i))
    pot((0.42, 0.05, 0.045), "b5230f", "d8452a", size=0.19)
    lay(leaf(0.16, 0.06), (0.42, 0.05, 0.2), (0.1, 0, 0.7))
    for i, (x, y) in enumerate(((0.35, -0.32), (0.5, -0.22), (0.2, -0.42))):
        lay(leaf(0.15, 0.055, 0.5, "3f9a2c", "79c04a"), (x, y, 0.08), (0.2, 0, i * 2.1))
    look(42, 2.5, (0.06, -0.04, 0.17))


# ---- pizza ----


def pizza(name, ground, wood, doughs, turn=0):
    table(ground).location.z = -0.16
    food.baked(name, doughs)
    put(
        lathe(
            [(0.001, 0)] + soft_disc(1.1, 0.08, 0.4),
            skin(wood, rough=0.6, spots="5a3318", scale=3, amount=0.3, bump=0.2, wet=0.1),
            120,
        ),
        (0, 0, -0.15),
    )
    lay(leaf(0.3, 0.1), (1.2, -0.62, -0.1), (0, 0, 0.8), 1.3)
    look(52, 4.3, (0.0, -0.03, 0.0), turn=float(turn), blur=4.0)


# ---- pasta ----


def ribbon(points, thick, m):
    """A flat strand."""
    wide = thick * 1.75
    n = len(points)

    def at(u, v):
        i = round(u * (n - 1))
        a, b = V(points[max(0, i - 1)]), V(points[min(n - 1, i + 1)])
        way = (b - a).normalized()
        lean = 0.9 * math.sin(i * 0.33 + points[0][0] * 20)
        side = way.cross(V((0, 0, 1))).normalized()
        up = side.cross(way)
        return V(points[i]) + (side * math.cos(lean) + up * math.sin(lean)) * wide * (2 * v - 1)

    d = grid(n - 1, 2, at, m)
    return d


def bacon():
    res = []
    for k, (tone, fat) in enumerate((("a8321f", "f0b48c"), ("8f2616", "e8a078"), ("b8452c", "f6c8a4"))):

        def at(u, v, k=k):
            x = 0.085 * (2 * u - 1)
            return (x, 0.032 * (2 * v - 1), 0.014 * math.sin(u * 7 + k * 2) + 0.006 * math.sin(v * 5))

        res.append(grid(16, 8, at, skin(tone, rough=0.3, spots=fat, scale=16, amount=0.45, wet=0.6)))
    return res


def spaghetti(way, ground, cloth, glaze="f3eee6"):
    table(ground, cloth)
    bowl(glaze, "d8cbb8")
    noodles((("f4d384", "e9b24a"), ("f8dd9a", "edbd5c"), ("efc870", "e0a53c")))
    hill = dict(top=0.42, edge=0.29)
    if way == "carbonara":
        on_top(bacon(), spread(34, 0.08, 0.42), 0.026, 1.1, tilt=0.9, **hill)
        yolk = ball((0.1, 0.1, 0.075), skin("f98f0c", rough=0.1, spots="ffab2a", scale=5, wet=1.0), 30)
        put(yolk, (0.0, 0.0, 0.45))
    else:
        sauce_on("fff1cd", "ffe2a0", 0.3, (3, 5, 9), 0.03, wet=0.7, **hill)
        on_top([dice("8fa6a0", "fff6e0", 0.028)], spread(12, 0.12, 0.36), 0.05, 1.1, tilt=0.9, **hill)
        on_top([leaf(0.2, 0.065), leaf(0.17, 0.05, 0.5)], [(0.03, 0.03, 0.5), (-0.06, -0.03, 2.7), (0.07, -0.07, 5)], 0.07, tilt=0.3, **hill)
    on_top(shreds("fff0c4", "fff8e0"), spread(60, 0.03, 0.42), 0.045, 0.75, tilt=1.0, **hill)
    on_top([leaf(0.06, 0.028, 0.8, "2f8f2c", "6fbe4c")], spread(22, 0.09, 0.44), 0.05, tilt=0.8, **hill)
    look(52, 2.95, (0, 0.0, 0.24))


def tagliatelle(way, ground, cloth, glaze="f3eee6"):
    table(ground, cloth)
    bowl(glaze, "c9bba6")
    noodles(
        (("f5d58c", "ecbb5c"), ("f9dfa0", "f0c66c"), ("f1cb76", "e4ac48")), 300, 0.0135, strand=ribbon
    )
    hill = dict(top=0.42, edge=0.29)
    cups = [(0.16, 0.14, 1), (-0.2, 0.1, 2.4), (0.02, -0.18, 4), (0.26, -0.1, 5), (-0.1, 0.28, 3), (-0.27, -0.15, 0.6)]
    if way == "cream":
        sauce_on("fff3d8", "f6ddb0", 0.27, (3, 5, 9), 0.028, wet=0.8, **hill)
    on_top(mushroom(), cups if way != "tomato" else cups[::2], 0.035, 1.0, tilt=0.5, **hill)
    if way == "tomato":
        on_top(tomato(), [(-0.18, 0.1, 1), (0.26, -0.1, 2), (-0.05, 0.28, 3)], 0.03, 0.8, tilt=0.4, **hill)
        on_top(olive(), spread(7, 0.15, 0.4), 0.03, tilt=0.6, **hill)
    if way == "pepper":
        on_top(pepper("d8261c", "f0604a") + pepper(), spread(14, 0.12, 0.42), 0.026, 1.1, tilt=0.7, **hill)
    if way == "bacon":
        on_top(bacon(), spread(20, 0.1, 0.42), 0.03, 1.05, tilt=0.9, **hill)
    if way in ("herbs", "cream"):
        on_top([leaf(0.2, 0.065), leaf(0.16, 0.05, 0.5)], [(0.0, 0.03, 0.5), (-0.08, -0.04, 2.7), (0.06, -0.06, 5)], 0.09, tilt=0.3, **hill)
    if way == "onion":
        on_top(spring_onion(), spread(50, 0.05, 0.42), 0.03, 1.1, tilt=0.8, **hill)
    on_top(shreds("fff0c4", "fff8e0"), spread(44, 0.035, 0.42), 0.05, 0.75, tilt=1.0, **hill)
    on_top([leaf(0.06, 0.028, 0.8, "2f8f2c", "6fbe4c")], spread(20, 0.09, 0.44), 0.045, tilt=0.8, **hill)
    look(52, 2.95, (0, 0.0, 0.24))


if __name__ == "__main__":
    kind, _, way = what.partition("-")
    colours = more[:2]
    samples = int(os.environ.get("SAMPLES", 28))
    if kind == "pizza":
        pizza(way, *more)
    elif kind == "sticks":
        cheese_sticks(*colours)
    else:
        {
            "burrito": burrito,
            "taco": taco,
            "fries": fries,
            "potatoes": potatoes,
            "spaghetti": spaghetti,
            "tagliatelle": tagliatelle,
        }[kind](way, *more)
    day()
    render(out, samples, 0.0, view="Standard", look="None")
