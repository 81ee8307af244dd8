# Our own models of ingredients, for food.py. Sizes are those on a pizza of radius 1, which is about 16 cm.
import math
from shapes import *
from slices import *

# ---- toppings: each function returns a few different pieces, as large as on a pizza of radius 1 ----

def olive():
    rings = []
    for r, hole, edge, flesh in (
        (0.062, 0.021, "33202c", "7c5560"),
        (0.056, 0.018, "6f7a26", "b9b765"),
        (0.067, 0.024, "3d2431", "8d626a"),
    ):
        rings.append(
            lathe_mesh(
                soft_ring(r, hole, 0.026, 0.48),
                skin(edge, flesh, rough=0.32, spots=edge, scale=16, amount=0.28, bump=0.12, wet=0.55),
                44,
                lambda a, r=r: 1 + 0.07 * math.sin(2 * a + r * 90) + 0.025 * math.sin(3 * a + r * 200),
            )
        )
    return rings

def clove():
    """A clove of garlic: a crescent with a flat inner side and a long thin tip."""

    def form(x, y, z):
        t = (x / 0.1 + 1) / 2  # 0 at the root, 1 at the tip
        k = (0.55 + 0.62 * math.sin(min(1, 0.12 + t * 1.05) * math.pi * 0.8)) * (1 - 0.86 * max(0, t - 0.5) ** 1.3
            / 0.41)
        side = y * k * (0.62 if y < 0 else 1.12)
        return (x * 1.25, side + 0.05 * math.sin(t * math.pi) - 0.02, z * k * 0.9)

    ivory = skin("f8ebd2", rough=0.42, spots="e3bfae", scale=5, amount=0.42, bump=0.05, wet=0.2)
    root = skin("c39a72", rough=0.7)
    return several(
        [ball_mesh((0.1, 0.052, 0.05), ivory, 28, form), (0, 0, 0.045)],
        [ball_mesh((0.009, 0.015, 0.014), root, 10), (-0.124, -0.014, 0.042)],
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
        core = tube_curve(
            [(-0.045 * s, 0.004, 0.0185), (0, 0.009, 0.0185), (0.035 * s, 0.01, 0.0185)],
            [0.003, 0.0055, 0.002],
            skin("dccf95", rough=0.5),
        )
        slices.append(several([body], [core]))
    return slices

def leaf(length=0.24, wide=0.075, curl=0.35, tone="2f7d22", light="5fae3c", pointed=1.0):
    """A basil leaf that bulges between its veins and is folded along the middle."""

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
        [tube_curve([(x, y, z + 0.0012) for x, y, z in middle], [0.0042 * (1 - 0.09 * i) for i in range(9)], rib)],
    )
