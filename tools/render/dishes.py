# SH3D=... blender -b -P dishes.py -- out.png DISH WIDTH HEIGHT     dishes on a table by a window; their names stand at the end
import sys, os, math, random

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import bpy
from ingredients import *

out, what, width, height, *more = sys.argv[sys.argv.index("--") + 1 :]
width, height = int(width), int(height)
r = random.Random(what)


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


def sesame():
    return [
        ball((0.0105, 0.0062, 0.0035), skin("f6e3bd", rough=0.4), 8),
        ball((0.0105, 0.0062, 0.0035), skin("e5c58d", rough=0.4), 8),
    ]


def egg():
    """Half a boiled egg, its cut side up."""
    white, yolk = skin("fffaf0", rough=0.25, wet=0.5), skin(
        "f79a14", rough=0.18, spots="ffb733", scale=8, amount=0.5, wet=0.9
    )

    def half(x, y, z):
        return (x * (1 + 0.1 * x / 0.14), y, min(z, 0.0) * 0.9)

    def heart(x, y, z):
        return (x, y, max(z, -0.002))

    return several(
        [ball((0.145, 0.11, 0.1), white, 40, half)],
        [ball((0.075, 0.07, 0.012), yolk, 24, heart), (0.008, 0, 0.0)],
    )


def chopsticks(at, turn, tone="7a3b22"):
    for i in (0, 1):
        c = tube(
            [(-0.75, 0, 0), (0, 0, 0), (0.75, 0, 0)],
            [0.009, 0.014, 0.018],
            skin(tone, rough=0.35, wet=0.4),
            12,
        )
        put(c, (at[0], at[1] + i * 0.06, at[2]), (0, -0.0, turn + i * 0.05))


def pool(color, z, radius, spots="ffffff", amount=0.05):
    put(
        lathe(
            [(0.001, z), (radius * 0.5, z), (radius, z)],
            skin(color, rough=0.08, spots=spots, scale=18, amount=amount, wet=1.0),
            90,
        )
    )


def beans():
    """Green beans, cut."""
    res = []
    for k, t in enumerate(("3f9a2c", "57ad38", "2f8526")):
        line = [(0.17 * (i / 8 - 0.5), 0.018 * math.sin(i / 8 * 3 + k), 0.0) for i in range(9)]
        res.append(
            several(
                [
                    tube(
                        line,
                        [0.015, 0.0165, 0.0175, 0.0165, 0.0175, 0.0165, 0.0175, 0.0165, 0.015],
                        skin(t, rough=0.25, spots="8cc95a", scale=9, amount=0.35, wet=0.7),
                        14,
                    )
                ]
            )
        )
    return res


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


def rice(count, top, edge, reach, tones=("fff6e0", "ffe9b8", "f9b233", "f6d27a")):
    hill = dict(top=top, edge=edge, reach=reach)
    grains = []
    for t in tones:
        grains.append(
            ball(
                (0.029, 0.0068, 0.0066),
                skin(t, rough=0.35, wet=0.3),
                9,
                lambda x, y, z: (x, y + 3.2 * x * x, z),
            )
        )
    put(
        lathe(
            [(0.001, top - 0.02)]
            + [(reach * i / 12, mound(reach * i / 12, 0, **hill) - 0.02) for i in range(1, 13)],
            skin("f3d9a0", rough=0.8, bump=0.8, scale=60, wet=0.0),
            80,
        )
    )
    for _ in range(count):
        a, q = r.random() * tau, reach * math.sqrt(r.random())
        x, y = q * math.cos(a), q * math.sin(a)
        patch = math.sin(x * 9 + 1) + math.sin(y * 8 + x * 5) + r.uniform(-0.8, 0.8)
        g = grains[2 if patch > 1.0 else 3 if patch > 0.5 else r.randrange(2)]
        put(
            g,
            (x, y, mound(x, y, **hill) + r.uniform(-0.022, 0.009)),
            (r.uniform(-0.3, 0.3), r.uniform(-0.28, 0.28), r.random() * tau),
            r.uniform(0.9, 1.15),
        )


def drip(x, edge, z, low, m):
    """Runs over the front edge of what it was poured on, at y = `edge`."""
    line = [
        (x * 0.8, edge + 0.2, z),
        (x * 0.95, edge + 0.09, z + 0.004),
        (x, edge + 0.01, z + 0.006),
        (x, edge - 0.012, z + 0.003),
        (x, edge - 0.016, z - 0.03),
        (x, edge - 0.012, (z + low) / 2),
        (x, edge - 0.012, low + 0.02),
        (x, edge - 0.012, low),
    ]
    put(tube(line, [0.03, 0.028, 0.022, 0.018, 0.0165, 0.015, 0.024, 0.017], m, 14))


def orange_slice(radius=0.26, thick=0.035):
    peel = lathe(
        soft_disc(radius, thick, 0.4), skin("f7860a", "fff0cf", rough=0.35, bump=0.1, scale=60, wet=0.4), 90
    )
    parts = [[peel]]
    juicy = skin("ff9a12", rough=0.12, spots="ffc14a", scale=16, amount=0.5, bump=0.35, wet=1.0)
    for i in range(10):
        a, w = i / 10 * tau, math.pi / 10 * 0.94
        line = [(0.06 * radius, 0)] + [
            (0.86 * radius * math.cos(b), 0.86 * radius * math.sin(b))
            for b in [w * (k / 8 * 2 - 1) for k in range(9)]
        ]
        parts.append(
            [
                plate(line, 0.006, juicy, 0.4),
                (0.02 * math.cos(a), 0.02 * math.sin(a), thick - 0.001),
                (0, 0, a),
            ]
        )
    return several(*parts)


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


# ---- the dishes ----


def tomato_noodles():
    """In tomato sauce, with basil and cheese."""
    table("e9dfd2", "b9493a")
    bowl("f3eee6", "d8cbb8")
    noodles((("e8862c", "d2501c"), ("ee9a3a", "d9601f"), ("d9621f", "b93a14")))
    sauce = skin("b3220c", rough=0.14, spots="d8461a", scale=12, amount=0.5, bump=0.6, wet=1.0)
    hill = dict(top=0.42, edge=0.3)

    def at(u, v):
        a = v * tau
        q = 0.27 * u * (1 + 0.12 * math.sin(3 * a) + 0.09 * math.sin(5 * a + 1) + 0.05 * math.sin(9 * a))
        x, y = q * math.cos(a), q * math.sin(a)
        return (
            x,
            y,
            mound(x, y, 0.405, 0.27) + 0.035 * (1 - u**3) + 0.008 * math.sin(x * 50) * math.sin(y * 44),
        )

    put(grid(40, 110, at, sauce, round_=True))
    on_top(
        [leaf(0.26, 0.085), leaf(0.22, 0.07, 0.5)],
        [(0.02, 0.03, 0.4), (-0.08, -0.04, 2.6), (0.07, -0.08, 5.2)],
        0.05,
        tilt=0.3,
        **hill
    )
    crumbs = [
        plate(
            [(x * 0.02, y * 0.007) for x, y in ((1, 1), (-1, 0.7), (-1, -1), (0.8, -0.8))][::1],
            0.004,
            skin("fff3d0", rough=0.5),
            0.3,
        )
    ]
    on_top(crumbs, spread(70, 0.02, 0.34), 0.036, tilt=1.0, **hill)
    lay(leaf(0.2, 0.06), (-0.72, -0.55, 0.03), (0, 0, 0.8))
    look()


def chilli_bowl():
    """Beans, corn and chillies in a dark red stew."""
    table("dfe6ea", "3f5e78")
    bowl("2b3a4a", "40566c", "31465a")
    pool("8f1d0a", 0.292, 0.6, "c4461a", 0.5)
    hill = dict(top=0.315, edge=0.288)
    kidney = ball(
        (0.05, 0.029, 0.027),
        skin("5c130d", rough=0.16, spots="7e2216", scale=12, wet=0.9),
        16,
        lambda x, y, z: (x, y + 6 * x * x, z),
    )
    pale = ball(
        (0.048, 0.03, 0.027),
        skin("e9c48d", rough=0.25, spots="d3a468", scale=12, wet=0.7),
        16,
        lambda x, y, z: (x, y + 6 * x * x, z),
    )
    lumps = meat("7a2a12", "a9481d", "3d1208", 0.05)
    on_top(lumps, spread(46, 0.07, 0.53), -0.004, tilt=1.0, **hill)
    on_top([kidney, kidney, pale], spread(64, 0.066, 0.53), 0.012, tilt=0.7, **hill)
    on_top(corn(), spread(42, 0.055, 0.52), -0.004, tilt=0.6, **hill)
    on_top([whole_chilli(0.45, 0.42)], [(0.13, 0.08, 2.5)], 0.03, tilt=0.1, **hill)
    on_top(chilli(), spread(9, 0.1, 0.4), 0.024, 1.1, tilt=0.3, **hill)

    def cream(u, v):
        a = v * tau
        q = 0.14 * u * (1 + 0.1 * math.sin(2 * a) + 0.06 * math.sin(5 * a))
        return (
            -0.12 + q * math.cos(a),
            -0.05 + q * math.sin(a),
            0.335 + 0.055 * (1 - u * u) ** 0.8 + 0.008 * math.sin(14 * u + a) * (1 - u),
        )

    put(grid(30, 80, cream, skin("fffaf0", rough=0.3, wet=0.4), round_=True))
    on_top(
        [leaf(0.11, 0.035, 0.5, "3f8f2c", "74b94a")],
        [(-0.14, -0.05, 0.3), (-0.08, -0.09, 2.2), (0.3, -0.2, 1), (-0.33, 0.2, 4), (0.1, 0.34, 2)],
        0.1,
        tilt=0.3,
        **hill
    )
    look()


def spicy_noodles():
    """With egg, chillies and spring onions."""
    table("d8e4dc", "e6b04a")
    bowl("1f2a33", "33454f", "28363f")
    noodles((("f2c25a", "e39a2c"), ("f6cf72", "e8a838"), ("efb547", "d88a22")))
    hill = dict(top=0.42, edge=0.29)
    on_top([egg()], [(0.2, 0.05, 0.5), (0.06, 0.24, 1.7)], 0.05, 1.05, tilt=0.1, **hill)
    on_top(
        [whole_chilli(0.4, 0.4), whole_chilli(-0.4, 0.34)],
        [(-0.2, 0.13, 0.9), (-0.14, 0.22, 0.5)],
        0.03,
        tilt=0.1,
        **hill
    )
    on_top(chilli(), spread(12, 0.1, 0.44), 0.014, 1.05, tilt=0.5, **hill)
    on_top(spring_onion(), spread(44, 0.035, 0.2, (-0.06, -0.2)), 0.016, 1.15, tilt=0.8, **hill)
    on_top(spring_onion(), spread(16, 0.09, 0.46), 0.016, tilt=0.8, **hill)
    on_top(sesame(), spread(90, 0.02, 0.48), 0.028, 1.2, tilt=0.6, **hill)
    chopsticks((0.62, -0.42, 0.05), 1.15)
    look()


def butter_bread():
    """Toast with butter and honey."""
    table("f3e3d0", "8fb1c9")
    dish("ffffff", "e7dfd3", 0.66)
    w = 0.33
    line = []
    for a in range(200, -21, -8):
        line.append((w * 1.04 * math.cos(math.radians(a)), 0.22 + 0.16 * math.sin(math.radians(a))))
    line += [
        (w * 0.93, 0.08),
        (w * 0.93, -0.24),
        (w * 0.86, -0.31),
        (-w * 0.86, -0.31),
        (-w * 0.93, -0.24),
        (-w * 0.93, 0.08),
    ]
    slice_ = plate(
        line[::-1],
        0.105,
        skin("a55a1e", "f0c684", rough=0.7, spots="cf8a3e", scale=7, amount=0.5, bump=0.5, wet=0.05),
        0.14,
    )
    for i, (x, y, t) in enumerate(((-0.05, 0.05, 0.25), (0.04, 0.0, -0.12), (0.0, -0.03, 0.0))):
        put(slice_, (x, y, 0.042 + i * 0.1), (0, 0, t))
    z = 0.352
    honey = skin("e58a0c", rough=0.05, spots="f3a72a", scale=8, wet=1.0)

    def lake(u, v):
        a = v * tau
        q = 0.235 * u * (1 + 0.16 * math.sin(2 * a + 1) + 0.12 * math.sin(3 * a) + 0.07 * math.sin(7 * a))
        return (q * math.cos(a), q * math.sin(a) - 0.03, z - 0.004 + 0.014 * (1 - u**4))

    put(grid(20, 110, lake, honey, round_=True))
    for x, low in ((-0.2, 0.19), (-0.03, 0.09), (0.17, 0.22)):
        drip(x, -0.34, z, low, honey)
    butter = plate(
        [(x * 0.095, y * 0.08) for x, y in ((1, 1), (-1, 1), (-1, -1), (1, -1))][::-1],
        0.062,
        skin("ffe27a", rough=0.25, spots="fff0a8", scale=5, wet=0.6),
        0.3,
    )
    put(butter, (0.0, 0.0, z + 0.004), (0.02, 0.03, 0.5))
    for a, q in ((0.3, 0.5), (2.8, 0.51), (3.5, 0.5), (5.8, 0.51)):
        berry = ball(0.045, skin("2b3a66", rough=0.45, spots="4a5d92", scale=9, wet=0.1), 20)
        put(berry, (q * math.cos(a), q * math.sin(a), 0.1))
    lay(leaf(0.14, 0.05, 0.5, "3f9a4a", "79c06a"), (0.4, 0.13, 0.12), (0.2, 0, 0.8))
    look(44, 3.0, (0, -0.02, 0.19))


def vegetable_noodles():
    """With tomatoes, peppers and mushrooms."""
    table("eadcea", "6b8f5e")
    bowl("e9efe6", "b9c9b4")
    noodles((("f6dc9a", "eebf62"), ("f9e4ac", "efc772"), ("f3d388", "e6ae4c")))
    hill = dict(top=0.41, edge=0.29)
    on_top(
        tomato(),
        [(-0.2, 0.12, 1), (0.22, 0.16, 2), (0.03, -0.23, 3), (0.02, 0.3, 1), (-0.28, -0.12, 2)],
        0.012,
        0.85,
        tilt=0.35,
        **hill
    )
    on_top(pepper() + pepper("e8a81c", "f7cf58"), spread(16, 0.12, 0.42), 0.014, 1.15, tilt=0.7, **hill)
    on_top(mushroom(), [(0.24, -0.1, 1), (-0.06, 0.03, 2.4), (0.13, 0.03, 4)], 0.022, 0.95, tilt=0.4, **hill)
    on_top(olive(), spread(7, 0.16, 0.42), 0.02, 1.0, tilt=0.6, **hill)
    on_top(
        [leaf(0.2, 0.065), leaf(0.17, 0.05, 0.5)],
        [(0.04, 0.02, 0.3), (-0.03, -0.05, 2.4), (0.3, 0.0, 5)],
        0.07,
        tilt=0.3,
        **hill
    )
    look()


def bean_noodles():
    """Home-made, with green beans and sesame."""
    table("5b2333", "e9a3a5")
    bowl("f5ebe4", "e0c9bd")
    noodles((("eeb45c", "d98a2e"), ("f2c274", "e09a3c"), ("e9a648", "cf7c24")))
    hill = dict(top=0.42, edge=0.29)
    on_top(beans(), spread(34, 0.075, 0.42), 0.018, 1.1, tilt=0.7, **hill)
    on_top(pepper("d8261c", "f0604a"), spread(9, 0.16, 0.4), 0.018, 1.0, tilt=0.7, **hill)
    on_top(garlic(), spread(6, 0.16, 0.38), 0.024, 1.0, tilt=0.6, **hill)
    on_top(sesame(), spread(120, 0.018, 0.48), 0.03, 1.25, tilt=0.6, **hill)
    chopsticks((0.6, -0.4, 0.05), 1.1, "2a1512")
    look(far=3.1, lift=0.1)


def brownie():
    """Two pieces, cream, a raspberry and chocolate sauce."""
    table("f0c9c4", "fff5f0")
    dish("fdf8f4", "e9d8cd", 0.62)
    crust = skin("3a1a0e", rough=0.34, spots="6b3a20", scale=13, amount=0.35, bump=0.9, wet=0.35)
    crumb = skin("2c120a", rough=0.75, spots="4a2212", scale=40, amount=0.5, bump=1.0, wet=0.0)
    for i, (x, y, t) in enumerate(((0.03, 0.05, 0.32), (0.0, 0.0, 0.0))):
        line = [(sx * 0.3, sy * 0.27) for sx, sy in ((1, 1), (-1, 1), (-1, -1), (1, -1))][::-1]
        dense = []
        for k in range(4):
            (a, b), (c, d) = line[k], line[(k + 1) % 4]
            dense += [
                (
                    a + (c - a) * j / 9 + r.uniform(-0.003, 0.003),
                    b + (d - b) * j / 9 + r.uniform(-0.003, 0.003),
                )
                for j in range(9)
            ]
        put(plate(dense, 0.15, crumb, 0.08), (x, y, 0.042 + i * 0.168), (0, 0, t))
        put(
            plate([(u * 0.995, v * 0.995) for u, v in dense], 0.02, crust, 0.4),
            (x, y, 0.19 + i * 0.168),
            (0, 0, t),
        )
    z = 0.376

    def swirl(u, v):
        a = v * tau
        q = 0.165 * (1 - u) ** 0.75 * (1 + 0.13 * math.cos(7 * a + u * 9)) * (1 + 0.1 * math.sin(u * 20))
        return (q * math.cos(a), q * math.sin(a), z + 0.24 * u)

    put(grid(70, 140, swirl, skin("fffaf3", rough=0.4, wet=0.2), round_=True))
    sauce = skin("2a0d06", rough=0.06, wet=1.0)
    for x, low in ((-0.2, 0.27), (0.0, 0.2), (0.19, 0.29)):
        drip(x, -0.272, z, low, sauce)

    def lake(u, v):
        a = v * tau
        q = 0.21 * u * (1 + 0.12 * math.sin(3 * a + 1) + 0.08 * math.sin(5 * a))
        return (q * math.cos(a), q * math.sin(a), z - 0.003 + 0.012 * (1 - u**4))

    put(grid(16, 90, lake, sauce, round_=True))
    red = skin("c4143a", rough=0.28, spots="e5466a", scale=12, wet=0.6)

    def raspberry(at, size=1.0, turn=(0, 0, 0)):
        parts = []
        for i in range(44):
            t = (i + 0.5) / 44
            q, h = math.sin(t**0.8 * math.pi * 0.86 + 0.24), 1 - t * 1.75
            a = i * 2.4
            parts.append([ball(0.0155, red, 10), (0.05 * q * math.cos(a), 0.05 * q * math.sin(a), 0.05 * h)])
        parts.append([ball((0.045, 0.045, 0.045), red, 12)])
        lay(several(*parts), at, turn, size)

    raspberry((0.0, -0.02, z + 0.235), 1.15, (0.3, 0.3, 0))
    for x, y in ((0.46, -0.1), (0.41, -0.23), (-0.46, 0.08)):
        raspberry((x, y, 0.11), 1.1, (r.uniform(0, 3), r.uniform(0, 3), 0))
    lay(leaf(0.17, 0.06, 0.5, "3f9a4a", "79c06a"), (0.09, 0.02, z + 0.19), (0.2, -0.5, 0.3))
    lay(leaf(0.15, 0.055, 0.5, "3f9a4a", "79c06a"), (0.37, -0.1, 0.12), (0.2, 0, 2.4))
    look(36, 2.9, (0, -0.02, 0.3), lift=0.13)


def biryani():
    """Rice of three colours with roasted chicken."""
    table("3d4a35", "e7c07a")
    bowl("8c4a24", "a9683a", "9a5a30")
    rice(9000, 0.43, 0.29, 0.57)
    hill = dict(top=0.43, edge=0.29)
    on_top(
        meat(),
        [(-0.12, 0.12), (0.12, 0.14), (0.0, -0.08), (-0.25, -0.06), (0.24, -0.06), (0.02, 0.28)],
        0.035,
        1.12,
        tilt=0.6,
        **hill
    )
    fried = [
        tube(
            [
                (0.07 * math.cos(a + k), 0.05 * math.sin(a * 1.3 + k), 0.012 * math.sin(a * 2))
                for a in [i / 7 * 3.4 for i in range(8)]
            ],
            0.006,
            skin(t, rough=0.3, wet=0.6),
            8,
        )
        for k, t in enumerate(("7a3510", "9c4a16", "5e260b"))
    ]
    on_top(fried, spread(26, 0.07, 0.42), 0.05, 1.0, tilt=0.8, **hill)
    on_top(
        [leaf(0.13, 0.045, 0.6, "2f8f3a", "67b85a"), leaf(0.1, 0.036, 0.6, "3f9a3a", "8acb62")],
        spread(15, 0.11, 0.4),
        0.075,
        tilt=0.5,
        **hill
    )
    cashew = ball(
        (0.05, 0.02, 0.018),
        skin("e8bd7c", rough=0.4, spots="c98f45", scale=14, wet=0.3),
        16,
        lambda x, y, z: (x, y + 11 * x * x, z),
    )
    on_top([cashew], spread(10, 0.14, 0.46), 0.03, 1.15, tilt=0.5, **hill)
    on_top(chilli(), spread(5, 0.2, 0.4), 0.06, tilt=0.5, **hill)
    look(far=3.1, lift=0.1)


def orange_drink():
    """Orange juice with basil seeds, on ice."""
    sweep = (
        [(-6, 0)]
        + [
            (1.6 + 1.8 * math.sin(t), 1.8 - 1.8 * math.cos(t))
            for t in [math.pi / 2 * i / 30 for i in range(31)]
        ]
        + [(3.4, 9)]
    )
    put(
        mesh(
            [(x, y, z) for y, z in sweep for x in (-9, 9)],
            [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(len(sweep) - 1)],
            mat("paper", rgb("ffc6bd"), 0.9),
        )
    )
    R, H = 0.3, 1.05
    drink = skin("ff8a0a", rough=0.06, spots="ffb02c", scale=4, amount=0.5, wet=0.6)
    I = drink.node_tree.nodes["Principled BSDF"].inputs
    I["Emission"].default_value = lin(rgb("ff8c12"))
    I["Emission Strength"].default_value = 0.22
    wide = lambda z: R * (0.84 + 0.16 * z / H)
    put(
        lathe(
            [(0.001, 0.05), (wide(0) - 0.04, 0.05), (wide(0) - 0.014, 0.08)]
            + [(wide(z) - 0.011, z) for z in [0.1 + i * 0.08 for i in range(11)]]
            + [(0.001, 0.9)],
            drink,
            100,
        )
    )
    # a thin glass: clear, with reflections where it turns away
    glass = bpy.data.materials.new("glass")
    glass.use_nodes = True
    nt = glass.node_tree
    nt.nodes.clear()
    o, mix, clear, shine, rim, most = (
        nt.nodes.new(n)
        for n in (
            "ShaderNodeOutputMaterial",
            "ShaderNodeMixShader",
            "ShaderNodeBsdfTransparent",
            "ShaderNodeBsdfGlossy",
            "ShaderNodeLayerWeight",
            "ShaderNodeMapRange",
        )
    )
    shine.inputs["Roughness"].default_value = 0.03
    rim.inputs[0].default_value = 0.2
    most.inputs[3].default_value, most.inputs[4].default_value = 0.03, 0.7
    nt.links.new(rim.outputs["Facing"], most.inputs[0])
    nt.links.new(most.outputs[0], mix.inputs[0])
    nt.links.new(clear.outputs[0], mix.inputs[1])
    nt.links.new(shine.outputs[0], mix.inputs[2])
    nt.links.new(mix.outputs[0], o.inputs[0])
    put(
        lathe(
            [(0.001, 0.0), (wide(0) - 0.01, 0.0), (wide(0), 0.012)]
            + [(wide(z), z) for z in [0.05 + i * 0.1 for i in range(11)]],
            glass,
            120,
        )
    )
    put(
        tube(
            [(wide(H) * math.cos(a), wide(H) * math.sin(a), H) for a in [i / 60 * tau for i in range(62)]],
            0.006,
            skin("fff3e6", rough=0.05, wet=1.0),
            10,
        )
    )
    seed, halo = skin("1c1a1f", rough=0.3), skin("f7a640", rough=0.15, wet=0.8)
    for i in range(230):
        a, z = r.random() * tau, 0.1 + 0.78 * r.random() ** 1.25
        q = wide(z) - 0.014
        put(
            ball((0.011, 0.011, 0.0145), seed, 8),
            (q * math.cos(a), q * math.sin(a), z),
            (r.random(), r.random(), 0),
        )
        put(ball((0.0165, 0.0165, 0.019), halo, 8), ((q - 0.008) * math.cos(a), (q - 0.008) * math.sin(a), z))
    ice = bpy.data.materials.new("ice")
    ice.use_nodes = True
    I = ice.node_tree.nodes["Principled BSDF"].inputs
    I["Base Color"].default_value = (1, 0.93, 0.82, 1)
    I["Transmission"].default_value = 0.75
    I["Roughness"].default_value = 0.08
    I["IOR"].default_value = 1.2
    cube = plate(
        [(x * 0.085, y * 0.085) for x, y in ((1, 1), (-1, 1), (-1, -1), (1, -1))][::-1], 0.16, ice, 0.16
    )
    for x, y, z, t in ((-0.1, -0.06, 0.82, 0.3), (0.09, -0.08, 0.84, 1.0), (0.0, 0.1, 0.83, 0.7)):
        put(cube, (x, y, z), (r.uniform(-0.3, 0.3), r.uniform(-0.3, 0.3), t))
    cut = orange_slice(0.25)
    lay(cut, (0.23, -0.06, 1.06), (math.pi / 2 - 0.15, 0.0, 0.35))
    put(
        tube(
            [(-0.1, 0.05, 0.5), (-0.16, 0.07, 1.0), (-0.23, 0.1, 1.52)],
            0.019,
            skin("f7699b", rough=0.3, wet=0.5),
            18,
        )
    )
    for i, (a, q) in enumerate(((0.2, 0.02), (1.7, 0.05), (3.3, 0.04), (4.8, 0.05))):
        lay(leaf(0.2, 0.07, 0.5), (-0.04 + q * math.cos(a), -0.05 + q * math.sin(a), 0.985), (0.2, -0.45, a))
    lay(cut, (-0.52, -0.32, 0.0), (0, 0, 0.4), 1.05)
    lay(cut, (-0.6, -0.16, 0.035), (0.14, 0.12, 1.1), 1.0)
    whole = ball(
        0.27, skin("f98e10", rough=0.36, spots="fb9f2a", scale=70, amount=0.5, bump=0.35, wet=0.35), 48
    )
    put(whole, (0.64, 0.42, 0.265))
    put(ball((0.03, 0.03, 0.012), skin("6b7a34", rough=0.6), 12), (0.62, 0.3, 0.5), (0.5, 0, 0))
    lay(leaf(0.24, 0.08), (0.5, -0.42, 0.03), (0, 0, 0.7))
    lay(leaf(0.2, 0.065), (0.62, -0.32, 0.03), (0, 0, 2.0))
    area((1.4, -3.2, 1.9), (0, 0, 0.8), 60, 1.2, col=(1, 0.97, 0.93))
    look(16, 4.7, (0.02, 0, 0.71), 70, 4.5, lift=0.09)


if __name__ == "__main__":
    exposure = {"orange_drink": -0.05}.get(what, 0.0)
    globals()[what]()
    day()
    render(out, 32, exposure, view="Standard", look="None")
