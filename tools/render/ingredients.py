# What is eaten: own models of ingredients, for food.py and menu.py. Sizes as on a pizza of radius 1, which is about 16 cm.
import math
import random
import numpy as np
from shapes import *

# ---- toppings: each gives a few pieces of its kind, about as large as on a pizza of radius 1 ----


def corn():
    def tooth(x, y, z):
        k = 1 - 0.32 * max(0, -x / 0.05)
        return (x, y * k, z * k * (1 - 0.12 * math.cos(x * 60)))

    yellow = skin("ffc21a", rough=0.22, spots="ffd95c", scale=30, amount=0.6, wet=0.6)
    browned = skin("f5a70f", rough=0.25, spots="c96f10", scale=34, amount=0.25, wet=0.6)
    root = skin("fff0b8", rough=0.5)
    shape = ball((0.05, 0.04, 0.032), yellow, 16, tooth)
    other = ball((0.047, 0.042, 0.034), browned, 16, tooth)
    tip = ball((0.014, 0.018, 0.013), root, 8)
    return [several([d, (0, 0, 0.03)], [tip, (-0.043, 0, 0.028)]) for d in (shape, shape, other)]


def mushroom():
    def half(i):  # cap, then stem
        cap = [
            (0.0, 0.135),
            (0.05, 0.132),
            (0.1, 0.112),
            (0.137, 0.07),
            (0.147, 0.02),
            (0.135, -0.012),
            (0.108, -0.016),
            (0.085, 0.0),
            (0.062, 0.012),
            (0.047, 0.0),
        ]
        stem = [(0.043, -0.05), (0.046, -0.09), (0.05, -0.118), (0.035, -0.132), (0.0, -0.135)]
        return cap + stem

    def smooth_line(points, n=90):
        p = np.array(points + points[:3])
        res = []
        for i in range(len(points)):
            a, b, c, d = p[i], p[(i + 1)], p[(i + 2)], p[(i + 3) % len(p)]
            for t in np.linspace(0, 1, 5, endpoint=False):
                res.append(
                    tuple(
                        0.5
                        * (
                            2 * b
                            + (c - a) * t
                            + (2 * a - 5 * b + 4 * c - d) * t * t
                            + (3 * b - a - 3 * c + d) * t**3
                        )
                    )
                )
        return res

    pieces = []
    for k, (sx, sy) in enumerate(((1, 1), (1.08, 0.92), (0.9, 0.98))):
        right = [(x * sx, y * sy) for x, y in half(k)]
        left = [(-x * 0.97, y) for x, y in right[1:-1][::-1]]
        body = plate(
            smooth_line((right + left)[::-1]),
            0.036,
            skin("a9825c", "f3e4cd", rough=0.42, spots="dcb98d", scale=11, amount=0.42, bump=0.25, wet=0.25),
        )
        gill = skin("7d5a3e", rough=0.6, spots="a57f5c", scale=60, amount=0.8)
        parts = [[body]]
        for s in (-1, 1):
            arc = [
                (s * x * sx, y * sy, 0.0345)
                for x, y in ((0.052, 0.022), (0.075, 0.022), (0.1, 0.008), (0.122, 0.0))
            ]
            parts.append([tube(arc, [0.004, 0.0085, 0.0085, 0.004], gill)])
        pieces.append(several(*parts))
    return pieces


def olive():
    rings = []
    for r, hole, edge, flesh in (
        (0.062, 0.021, "33202c", "7c5560"),
        (0.056, 0.018, "6f7a26", "b9b765"),
        (0.067, 0.024, "3d2431", "8d626a"),
    ):
        rings.append(
            lathe(
                soft_ring(r, hole, 0.026, 0.48),
                skin(edge, flesh, rough=0.32, spots=edge, scale=16, amount=0.28, bump=0.12, wet=0.55),
                44,
                lambda a, r=r: 1 + 0.07 * math.sin(2 * a + r * 90) + 0.025 * math.sin(3 * a + r * 200),
            )
        )
    return rings


def chilli(tone="d3140c", light="f0402c", inner="ff6a4a"):
    red, flesh, seed = (
        skin(tone, light, rough=0.18, wet=0.9),
        skin(inner, rough=0.3),
        skin("f9e3a6", rough=0.4),
    )
    pieces = []
    for r in (0.052, 0.045, 0.057):
        ring = lathe(
            soft_ring(r, r * 0.7, 0.03, 0.4), red, 40, lambda a, r=r: 1 + 0.06 * math.sin(3 * a + r * 80)
        )
        parts = [[ring]]
        for i in range(4):
            a = i * tau / 4 + r * 40
            parts.append(
                [
                    ball((0.011, 0.008, 0.005), seed, 8),
                    (r * 0.42 * math.cos(a), r * 0.42 * math.sin(a), 0.014),
                    (0, 0.3, a),
                ]
            )
        parts.append([tube([(-r * 0.7, 0, 0.01), (0, 0.004, 0.013), (r * 0.7, 0, 0.01)], 0.006, flesh)])
        pieces.append(several(*parts))
    return pieces


def whole_chilli(bend=0.5, length=0.42):
    red = skin("cf1109", rough=0.14, spots="e8301a", scale=5, amount=0.5, wet=1.0, bump=0.06)
    green = skin("5d8f2a", rough=0.35, spots="7fb03d", scale=20, amount=0.5)
    line = [
        (length * (t - 0.45), bend * length * (t - 0.45) ** 2 * 1.6, 0.045 - 0.02 * t)
        for t in [i / 12 for i in range(13)]
    ]
    thick = [0.030, 0.043, 0.046, 0.046, 0.045, 0.043, 0.040, 0.036, 0.031, 0.025, 0.018, 0.010, 0.003]
    x, y, z = line[0]
    stalk = [
        (x + 0.006, y, z),
        (x - 0.02, y + 0.008, z),
        (x - 0.06, y + 0.03, z + 0.004),
        (x - 0.09, y + 0.062, z + 0.012),
    ]
    return several([tube(line, thick, red, 20)], [tube(stalk, [0.031, 0.018, 0.0085, 0.011], green, 14)])


def clove():
    """A crescent with a flat inner side, drawn out to a thin tip."""

    def form(x, y, z):
        t = (x / 0.1 + 1) / 2  # 0 at the root, 1 at the tip
        k = (0.55 + 0.62 * math.sin(min(1, 0.12 + t * 1.05) * math.pi * 0.8)) * (1 - 0.86 * max(0, t - 0.5) ** 1.3 / 0.41)
        side = y * k * (0.62 if y < 0 else 1.12)
        return (x * 1.25, side + 0.05 * math.sin(t * math.pi) - 0.02, z * k * 0.9)

    ivory = skin("f8ebd2", rough=0.42, spots="e3bfae", scale=5, amount=0.42, bump=0.05, wet=0.2)
    root = skin("c39a72", rough=0.7)
    return several(
        [ball((0.1, 0.052, 0.05), ivory, 28, form), (0, 0, 0.045)],
        [ball((0.009, 0.015, 0.014), root, 10), (-0.124, -0.014, 0.042)],
    )


def garlic():
    outline = []
    for i in range(48):
        a = i / 48 * tau
        t = (math.cos(a) + 1) / 2
        outline.append(
            (0.078 * math.cos(a), 0.042 * math.sin(a) * (1.1 - 0.75 * t**2) + 0.012 * math.sin(t * math.pi))
        )
    slices = []
    for s in (1.0, 0.88, 1.1):
        body = plate(
            [(x * s, y * (0.8 + 0.25 * s)) for x, y in outline],
            0.019,
            skin("e2bd7d", "f8ecd2", rough=0.4, spots="edc98b", scale=15, amount=0.35, wet=0.3),
        )
        core = tube(
            [(-0.045 * s, 0.004, 0.0185), (0, 0.009, 0.0185), (0.035 * s, 0.01, 0.0185)],
            [0.003, 0.0055, 0.002],
            skin("dccf95", rough=0.5),
        )
        slices.append(several([body], [core]))
    return slices


def onion():
    rings = []
    for r in (0.15, 0.125, 0.1, 0.07):
        wave = lambda a, r=r: 1 + 0.05 * math.sin(2 * a + r * 70) + 0.02 * math.sin(3 * a)
        rings.append(
            lathe(
                soft_ring(r, r - 0.027, 0.034, 0.42),
                skin("8d2466", "f2dfee", rough=0.22, spots="e2b9d6", scale=7, amount=0.45, wet=0.7),
                64,
                wave,
            )
        )
    nested = several(
        [rings[0]], [rings[2], (0.008, 0.006, 0.004)], [rings[3], (-0.004, 0.0, 0.009), (0.1, 0, 1)]
    )
    return [nested, several([rings[1]]), several([rings[1]], [rings[3], (0.01, -0.012, 0.004)])]


def tomato():
    pieces = []
    for r, rooms in ((0.17, 5), (0.155, 4), (0.162, 6)):
        lump = lambda a, n=rooms: 1 + 0.018 * math.cos(n * a) + 0.012 * math.sin(2 * a)
        body = lathe(
            soft_disc(r, 0.04, 0.42),
            skin("c8190c", "ea4b33", rough=0.22, spots="f0664b", scale=9, amount=0.5, wet=0.7),
            72,
            lump,
        )
        jelly = skin("b51d0b", rough=0.08, spots="d8531c", scale=16, amount=0.5, wet=1.0)
        seed = skin("f6d58c", rough=0.25, wet=0.6)
        parts = [[body]]
        for i in range(rooms):
            a = (i + 0.5) / rooms * tau
            wide = 0.55 * r * math.sin(math.pi / rooms) * 1.28

            def bean(x, y, z, wide=wide):
                k = 0.68 + 0.42 * (x / (0.27 * r) + 1) / 2
                return (x - 0.10 * r * (y / wide) ** 2, y * k, z)

            at = (0.57 * r * math.cos(a), 0.57 * r * math.sin(a))
            parts.append([ball((0.27 * r, wide, 0.0055), jelly, 16, bean), (*at, 0.0395), (0, 0, a)])
            for j in range(6):
                b, q = j / 6 * tau + i, (0.55, 0.75)[j % 2]
                x, y = 0.24 * r * q * math.cos(b), wide * q * math.sin(b)
                parts.append(
                    [
                        ball((0.0105, 0.0065, 0.0035), seed, 8),
                        (
                            at[0] + x * math.cos(a) - y * math.sin(a),
                            at[1] + x * math.sin(a) + y * math.cos(a),
                            0.0445,
                        ),
                        (0, 0, b + a),
                    ]
                )
        pieces.append(several(*parts))
    return pieces


def leaf(length=0.24, wide=0.075, curl=0.35, tone="2f7d22", light="5fae3c", pointed=1.0):
    """Basil: bulging between its veins, folded along the middle."""

    def at(u, v):
        s = v * 2 - 1
        form = math.sin(math.pi * u**0.8) ** 0.72 * (1 - 0.25 * u * pointed)
        vein = abs(math.sin((u * 1.0 - abs(s) * 0.2) * math.pi * 6))
        z = abs(s) * 0.025 * curl * 2 + 0.011 * vein * (1 - abs(s) ** 2) * (0.3 + abs(s)) * min(1, form * 2)
        z += curl * 0.1 * math.sin(u * math.pi) - curl * 0.11 * s * s * form
        return (length * (u - 0.5), s * wide * form * (1 + 0.03 * math.sin(u * 47)), z * length * 4)

    m = skin(tone, rough=0.3, spots=light, scale=7, amount=0.5, wet=0.35)
    rib = skin("9ccb6a", rough=0.45)
    middle = [at(t, 0.5) for t in [i / 8 for i in range(9)]]
    return several(
        [grid(60, 26, at, m)],
        [tube([(x, y, z + 0.0012) for x, y, z in middle], [0.0042 * (1 - 0.09 * i) for i in range(9)], rib)],
    )


def salami():
    pieces = []
    for r in (0.17, 0.16, 0.175):

        def at(u, v, r=r):
            a = v * tau
            q = r * u * (1 + 0.025 * math.sin(3 * a + r * 99))
            cup = 0.05 * max(0, u - 0.45) ** 1.8 * (1 + 0.5 * math.sin(2 * a + r * 50))
            return (q * math.cos(a), q * math.sin(a), 0.012 + cup)

        d = grid(
            26,
            72,
            at,
            skin("b3301c", rough=0.3, spots="e79a78", scale=26, amount=0.2, bump=0.35, wet=0.7),
            round_=True,
        )
        rim = [at(1, i / 40) for i in range(40)]
        c = tube(rim, 0.0065, skin("7c1c10", rough=0.35, wet=0.6))
        c.splines[0].use_cyclic_u = True
        pieces.append(several([d], [c]))
    return pieces


def pepper(tone="2f8a2a", light="79b94a"):
    pieces = []
    for bend in (2.4, 1.6, 3.0):
        r = 0.1
        line = [
            (r * math.cos(a), r * math.sin(a) - r * 0.6, 0.016)
            for a in [math.pi / 2 + bend * (i / 10 - 0.5) for i in range(11)]
        ]
        strip = tube(line, 0.0165, skin(tone, light, rough=0.2, wet=0.8), 12)
        pieces.append(several([strip]))
    return pieces


def paneer():
    pieces = []
    for w, d in ((0.115, 0.1), (0.1, 0.1), (0.12, 0.09)):
        box_ = plate(
            [(x * w / 2 * (1 + 0.03 * y), y * d / 2) for x, y in ((1, 1), (-1, 1), (-1, -1), (1, -1))][::-1],
            0.075,
            skin("f3dcae", "fff4da", rough=0.5, spots="c9772a", scale=11, amount=0.38, bump=0.2),
            0.16,
        )
        pieces.append(box_)
    return pieces
