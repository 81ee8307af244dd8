# Our own designs: soft vinyl toys, each on paper of its own colour.
from vinyl import *

# ---- the toys; each function returns the colour of its paper ----

def bird(main="4aa8ff", light="e9f6ff", beak="ffb020", paper="cfe8ff"):
    m = vinyl(main)
    tuft = [
        ellipsoid((0.04, 0.02, 1.73), (0.07, 0.07, 0.16), (0, 25, 0)),
        ellipsoid((-0.05, 0.02, 1.71), (0.06, 0.06, 0.13), (0, -25, 0)),
    ]
    melt(
        [
            ellipsoid((0, 0, 0.98), (0.66, 0.6, 0.72)),
            ellipsoid((0, 0, 0.62), (0.7, 0.62, 0.55)),
            ellipsoid((0, 0.6, 0.5), (0.2, 0.4, 0.14), (28, 0, 0)),
        ]
        + tuft,
        m,
    )
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.68, 0.02, 0.72), (0.13, 0.32, 0.36), (18, s * -16, 0)), vinyl(main, 0.3))
        smooth(ellipsoid((s * 0.22, -0.26, 0.07), (0.15, 0.24, 0.07)), vinyl(beak))
    smooth(ellipsoid((0, -0.4, 0.58), (0.46, 0.26, 0.42)), vinyl(light))
    face(0.25, 0.085, 1.2, -0.585, smile=False)
    b = smooth(cone((0, -0.7, 1.08), 0.13, 0.015, 0.26, (90, 0, 0)), vinyl(beak))
    b.scale = (1, 0.75, 1)
    return paper

def rabbit(main="ffb3c7", light="fff0f3", paper="ffe3ea"):
    m = vinyl(main)
    ears = both(lambda s: ellipsoid((s * 0.24, 0.04, 2.12), (0.135, 0.09, 0.42), (0, s * 9, 0)))
    figure(m, ears)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.245, -0.035, 2.14), (0.075, 0.035, 0.3), (0, s * 9, 0)), vinyl(light))
    belly(vinyl(light))
    face(0.25)
    smooth(ellipsoid((0, -0.6, 1.24), (0.045, 0.035, 0.032)), BLUSH)
    smooth(ellipsoid((0.0, 0.42, 0.4), 0.14), WHITE)
    c = vinyl("ff8a3c")
    smooth(cone((0.54, -0.32, 0.52), 0.085, 0.012, 0.36, (160, 20, 0)), c)
    for i in (-1, 0, 1):
        smooth(ellipsoid((0.6 + i * 0.035, -0.26, 0.75), (0.025, 0.025, 0.09), (0, i * 22, 0)), vinyl("5ac46b"))
    return paper

def bear(main="c98c5a", light="f4dcbf", paper="ffe7c9", scarf="ef4f5f"):
    m = vinyl(main, 0.42)
    figure(m, both(lambda s: ellipsoid((s * 0.43, 0.02, 1.76), (0.19, 0.13, 0.19))))
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.43, -0.085, 1.76), (0.115, 0.05, 0.115)), vinyl(light))
    belly(vinyl(light))
    muzzle(vinyl(light))
    face(0.26, z=1.37, y=-0.585, smile=False, cheeks=False)
    if scarf:
        s = vinyl(scarf, 0.6)
        smooth(ring((0, -0.01, 0.885), 0.375, 0.085, scale=(1, 0.95, 1)), s)
        smooth(brick((0.2, -0.44, 0.68), (0.16, 0.07, 0.34), 0.03, (-8, 8, 0)), s)
    return paper

def angel(paper="e6e4ff"):
    skin, hair, dress = vinyl("ffd9c2", 0.4), vinyl("f5c24c", 0.35), vinyl("fdfdff", 0.4)
    smooth(ellipsoid(HEAD, (0.56, 0.52, 0.52)), skin)
    melt([cone((0, 0, 0.46), 0.56, 0.2, 0.86)], dress, soft=22)
    melt(both(lambda s: ellipsoid((s * 0.36, -0.14, 0.68), (0.11, 0.12, 0.25), (0, s * -42, 0))), dress)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.53, -0.2, 0.52), 0.085), skin)
        wing = [
            ellipsoid(
                (s * (0.56 + i * 0.05), 0.3, 0.98 - i * 0.17),
                (0.36 - i * 0.06, 0.07, 0.12),
                (0, s * (-28 + i * 16), s * 10),
            )
            for i in range(3)
        ]
        melt(wing, vinyl("ffffff", 0.3), soft=8)
    curls = [
        ellipsoid((0.5 * math.cos(a) * 1.02, 0.06 + 0.12 * math.sin(a * 3), 1.46 + 0.42 * math.sin(a)), 0.17)
        for a in [math.pi * i / 8 for i in range(9)]
    ]
    curls += [ellipsoid((0, 0.16, 1.44), (0.57, 0.5, 0.5))] + both(lambda s: ellipsoid((s * 0.53, 0.05, 1.22), 0.16))
    curls += [
        ellipsoid((x, -0.36 + abs(x) * 0.3, 1.72 - abs(x) * 0.2), (0.16, 0.13, 0.11))
        for x in (-0.28, -0.08, 0.13, 0.31)
    ]
    melt(curls, hair, soft=5)
    smooth(ring((0, 0.05, 2.14), 0.27, 0.035, (-14, 0, 0)), vinyl("ffd447", 0.15, Metallic=0.6))
    face(0.21, 0.068, 1.27, -0.535)
    star((0, -0.46, 0.52), 0.12, GOLD, 0.07, (78, 0, 0))
    return paper

def party(main="8f7bff", light="e9e4ff", paper="fff1c4", colors=("ff5c7a", "ffe066")):
    figure(vinyl(main), both(lambda s: ellipsoid((s * 0.46, 0.02, 1.72), (0.17, 0.1, 0.2), (0, s * 30, 0))))
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.47, -0.06, 1.73), (0.1, 0.05, 0.13), (0, s * 30, 0)), vinyl(light))
    belly(vinyl(light))
    face(0.26)
    hat((0.02, 0, 2.03), colors, (0, 6, 0), 1.15)
    balloon((0.86, 0.3, 1.86), "ff6b6b")
    return paper

def rings(paper="ffe0ef"):
    tones = ("5b8def", "4fc3a1", "ffd34e", "ff9f43", "ff6b8a")
    smooth(brick((0, 0, 0.07), (1.1, 1.1, 0.14), 0.06), vinyl("e7b98a", 0.5))
    z = 0.32
    for i, t in enumerate(tones):
        r = 0.47 - i * 0.065
        smooth(ring((0, 0, z), r, 0.185 - i * 0.012), vinyl(t))
        z += 0.33 - i * 0.018
    smooth(ellipsoid((0, 0, z + 0.2), (0.38, 0.38, 0.36)), vinyl("a77bff"))
    face(0.15, 0.056, z + 0.23, -0.385)
    return paper

def jigsaw(paper="dcf5d9"):
    def edge(a, b, sign):
        (x0, y0), (x1, y1) = a, b
        nx, ny = (y1 - y0), -(x1 - x0)
        shape = [(0, 0), (0.37, 0)]
        shape += [
            (0.5 + 0.155 * math.cos(t), 0.145 + 0.155 * math.sin(t))
            for t in [math.radians(d) for d in range(215, -40, -12)]
        ]
        shape += [(0.63, 0)]
        return [(x0 + (x1 - x0) * u + nx * v * sign, y0 + (y1 - y0) * u + ny * v * sign) for u, v in shape]

    c = [(-0.62, -0.62), (0.62, -0.62), (0.62, 0.62), (-0.62, 0.62)]
    pts = edge(c[0], c[1], -1) + edge(c[1], c[2], 1) + edge(c[2], c[3], 1) + edge(c[3], c[0], -1)
    plate(pts, (0, 0, 0.98), 0.44, vinyl("4fc3a1"), (90, 0, 0), 0.07)
    face(0.24, 0.09, 1.08, -0.27, cheeks=False)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.36, -0.06, 0.14), (0.18, 0.26, 0.14)), vinyl("ffd34e"))
        curve([(s * 0.36, 0, 0.2), (s * 0.36, 0, 0.42)], 0.06, vinyl("4fc3a1"))
    return paper

def monster(main="9b6bff", light="d9c7ff", paper="e9ddff", eyes=1):
    m = vinyl(main)
    melt(
        [ellipsoid((0, 0, 0.86), (0.72, 0.6, 0.72)), ellipsoid((0, 0, 0.5), (0.68, 0.56, 0.46))]
        + both(lambda s: ellipsoid((s * 0.74, -0.05, 0.62), (0.13, 0.14, 0.28), (0, s * -34, 0)))
        + both(lambda s: ellipsoid((s * 0.28, -0.14, 0.1), (0.21, 0.27, 0.13))),
        m,
    )
    for s in (-1, 1):
        melt(
            [
                ellipsoid((s * (0.4 + 0.024 * i + 0.0016 * i * i), 0, 1.4 + i * 0.042), 0.14 - i * 0.0125)
                for i in range(11)
            ],
            vinyl("ffd9a8"),
            voxel=0.014,
            soft=4,
        )
    white = vinyl("ffffff", 0.15)
    for x in {1: (0,), 2: (-0.22, 0.22), 3: (-0.34, 0, 0.34)}[eyes]:
        r = {1: 0.27, 2: 0.2, 3: 0.16}[eyes]
        z = 1.06 + (0.07 if eyes == 3 and x == 0 else 0)
        y = -0.5 + x * x * 0.55
        smooth(ellipsoid((x, y, z), r), white)
        smooth(ellipsoid((x * 0.93, y - r * 0.66, z), (r * 0.52, r * 0.42, r * 0.52)), vinyl("2a2340", 0.08))
        smooth(ellipsoid((x * 0.93 - r * 0.16, y - r * 1.04, z + r * 0.2), r * 0.13), white)
    curve([(-0.24, -0.585, 0.68), (0, -0.635, 0.6), (0.24, -0.585, 0.68)], 0.026, INK)
    for x in (-0.1, 0.1):
        smooth(cone((x, -0.625, 0.585), 0.045, 0.006, 0.1, (180, 0, 0)), WHITE)
    for x, z, r in (
        (-0.46, 0.42, 0.1),
        (0.5, 0.36, 0.08),
        (-0.3, 0.24, 0.06),
        (0.38, 1.3, 0.06),
        (-0.5, 1.2, 0.05),
    ):
        smooth(ellipsoid((x, -0.4 - (0.5 - abs(x)) * 0.22, z), (r, r * 0.5, r)), vinyl(light))
    return paper

def fox(paper="ffe2d1"):
    m, light, dark = vinyl("ff7f3f"), vinyl("fff4e8"), vinyl("4a2c2a")
    ears = both(lambda s: cone((s * 0.38, 0.02, 1.84), 0.2, 0.02, 0.42, (0, s * 16, 0)))
    figure(m, ears)
    for s in (-1, 1):
        i = smooth(cone((s * 0.385, -0.085, 1.81), 0.115, 0.012, 0.28, (0, s * 16, 0)), dark)
        i.scale = (1, 0.6, 1)
        smooth(ellipsoid((s * 0.26, -0.42, 1.14), (0.26, 0.15, 0.19), (0, s * 14, s * 30)), light)
        smooth(ellipsoid((s * 0.22, -0.13, 0.07), (0.18, 0.24, 0.095)), dark)
    smooth(ellipsoid((0, -0.6, 1.15), (0.13, 0.14, 0.1)), light)
    smooth(ellipsoid((0, -0.73, 1.19), (0.06, 0.045, 0.045)), INK)
    belly(light)
    face(0.25, z=1.36, y=-0.59, cheeks=False, smile=False)
    melt([ellipsoid((0.42 + i * 0.1, 0.3, 0.28 + i * i * 0.028), 0.13 + 0.02 * math.sin(i)) for i in range(5)], m)
    smooth(ellipsoid((0.9, 0.3, 0.84), (0.13, 0.13, 0.2), (0, 14, 0)), light)
    return paper

def dino(paper="d4f3e3"):
    m, light = vinyl("46b87f"), vinyl("d9f7c8")
    figure(
        m,
        [
            ellipsoid((0, -0.42, 1.2), (0.4, 0.36, 0.3)),
            ellipsoid((0.2, 0.5, 0.3), (0.2, 0.5, 0.2), (-12, 0, -24)),
            ellipsoid((0.42, 0.85, 0.2), (0.11, 0.34, 0.11), (-6, 0, -32)),
        ],
    )
    belly(light, size=(0.32, 0.11, 0.36))
    for i, a in enumerate(range(-35, 125, 27)):
        r = math.radians(a)
        star_ = smooth(
            cone((0, 0.62 * math.sin(r) + 0.0, 1.34 + 0.63 * math.cos(r)), 0.13, 0.015, 0.25, (-a, 0, 0)),
            GOLD,
        )
        star_.scale = (0.55, 1, 1)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.32, -0.38, 1.54), 0.14), WHITE)
        smooth(ellipsoid((s * 0.325, -0.485, 1.55), (0.07, 0.05, 0.08)), INK)
        smooth(ellipsoid((s * 0.3, -0.535, 1.58), 0.02), WHITE)
        smooth(ellipsoid((s * 0.1, -0.765, 1.28), (0.025, 0.015, 0.02)), INK)
    curve([(-0.26, -0.67, 1.13), (0, -0.79, 1.08), (0.26, -0.67, 1.13)], 0.016, INK)
    return paper

def robot(main="4fb4e8", light="f3f7fb", accent="ff6b57", paper="dfe7f5", wheels=False):
    m, metal, glass = vinyl(main, 0.26), vinyl("c9d2de", 0.25, Metallic=0.85), vinyl("17223a", 0.06)
    glow = vinyl("7ff5e6", 0.3)
    glow.node_tree.nodes["Principled BSDF"].inputs["Emission"].default_value = lin(rgb("6ff0e0"))
    glow.node_tree.nodes["Principled BSDF"].inputs["Emission Strength"].default_value = 1.6
    smooth(brick((0, 0, 1.38), (1.18, 0.86, 0.84), 0.2), m)
    smooth(brick((0, -0.4, 1.38), (0.9, 0.12, 0.56), 0.055), glass)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.22, -0.455, 1.41), (0.085, 0.025, 0.105)), glow)
        smooth(cone((s * 0.63, 0, 1.38), 0.16, 0.14, 0.12, (0, 90 * s, 0)), vinyl(accent))
        curve([(s * 0.44, 0, 0.76), (s * 0.62, -0.06, 0.66), (s * 0.64, -0.16, 0.48)], 0.062, metal)
        smooth(ellipsoid((s * 0.64, -0.18, 0.42), 0.115), vinyl(accent))
        if wheels:
            smooth(ring((s * 0.36, 0, 0.2), 0.13, 0.085, (0, 90, 0)), vinyl("2b2f3a", 0.5))
            smooth(cone((s * 0.36, 0, 0.2), 0.09, 0.09, 0.14, (0, 90, 0)), vinyl(accent))
        else:
            curve([(s * 0.21, 0, 0.34), (s * 0.21, 0, 0.12)], 0.075, metal)
            smooth(brick((s * 0.22, -0.07, 0.09), (0.3, 0.44, 0.18), 0.07), vinyl(accent))
    curve([(-0.11, -0.468, 1.24), (0, -0.47, 1.2), (0.11, -0.468, 1.24)], 0.016, glow)
    smooth(cone((0, 0, 0.93), 0.15, 0.15, 0.12), metal)
    smooth(brick((0, 0, 0.62), (0.84, 0.62, 0.56), 0.14), vinyl(light))
    smooth(brick((0, -0.31, 0.64), (0.42, 0.05, 0.26), 0.02), m)
    for i, c in enumerate(("ff6b57", "ffd34e", "4fc3a1")):
        smooth(ellipsoid((-0.12 + i * 0.12, -0.345, 0.64), (0.04, 0.025, 0.04)), vinyl(c))
    curve([(0, 0, 1.78), (0, 0, 2.02)], 0.022, metal)
    smooth(ellipsoid((0, 0, 2.06), 0.085), vinyl(accent, 0.15))
    return paper

def astronaut(paper="d9e2ff"):
    suit, _glass = vinyl("f7f8fb", 0.38), vinyl("ffb347", 0.05, Metallic=0.75)
    figure(suit, head=(0.66, 0.62, 0.6), body=(0.5, 0.44, 0.5))
    smooth(ellipsoid((0, -0.24, 1.34), (0.49, 0.44, 0.41)), vinyl("263a6b", 0.05))
    o = ring((0, -0.4, 1.34), 0.43, 0.055, (90, 0, 0), (1.1, 0.92, 1))
    smooth(o, vinyl("4d7cfe"))
    smooth(ring((0, 0, 0.86), 0.36, 0.07), vinyl("4d7cfe"))
    face(0.17, 0.07, 1.34, -0.69, cheeks=False)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.17, -0.69, 1.34), (0.068, 0.03, 0.088)), vinyl("eafcff", 0.2))
        smooth(ring((s * 0.57, -0.1, 0.5), 0.115, 0.04, (0, s * -38, 0)), vinyl("ff6b57"))
    curve([(-0.06, -0.705, 1.2), (0, -0.71, 1.17), (0.06, -0.705, 1.2)], 0.015, vinyl("eafcff", 0.2))
    smooth(brick((0, -0.42, 0.56), (0.34, 0.08, 0.22), 0.03), vinyl("c9d2de", 0.4))
    for i, c in enumerate(("ff6b57", "ffd34e", "4fc3a1")):
        smooth(ellipsoid((-0.09 + i * 0.09, -0.465, 0.57), 0.03), vinyl(c))
    smooth(brick((0, 0.48, 0.75), (0.6, 0.26, 0.7), 0.1), vinyl("dfe4ee"))
    return paper

def cat(paper="ffe9d6", main="5c6b8a", light="f2efe9"):
    m = vinyl(main)
    ears = both(lambda s: cone((s * 0.36, 0.02, 1.82), 0.19, 0.03, 0.34, (0, s * 14, 0)))
    figure(
        m, ears + [ellipsoid((0.42 + 0.2 * math.sin(i * 0.2), 0.28, 0.16 + i * 0.042), 0.075) for i in range(17)]
    )
    for s in (-1, 1):
        i = smooth(cone((s * 0.365, -0.08, 1.8), 0.11, 0.015, 0.22, (0, s * 14, 0)), BLUSH)
        i.scale = (1, 0.6, 1)
        for k in (-1, 0, 1):
            curve([(s * 0.2, -0.6, 1.16 + k * 0.03), (s * 0.56, -0.56, 1.17 + k * 0.085)], 0.007, WHITE)
    muzzle(vinyl(light), nose=BLUSH)
    belly(vinyl(light))
    face(0.26, 0.085, 1.37, -0.58, cheeks=False, smile=False)
    smooth(ring((0, 0, 0.88), 0.35, 0.05), vinyl("ff5c7a"))
    smooth(ellipsoid((0, -0.4, 0.8), 0.085), GOLD)
    return paper

def penguin(paper="cdeffa"):
    m, light, beak = vinyl("27395c"), vinyl("ffffff"), vinyl("ffa62b")
    melt([ellipsoid((0, 0, 0.7), (0.62, 0.54, 0.66)), ellipsoid((0, 0, 1.3), (0.54, 0.5, 0.5))], m)
    smooth(ellipsoid((0, -0.2, 0.62), (0.48, 0.4, 0.54)), light)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.19, -0.27, 1.28), (0.24, 0.245, 0.27)), light)
        smooth(ellipsoid((s * 0.63, -0.04, 0.76), (0.09, 0.2, 0.38), (0, s * -24, 0)), m)
        smooth(ellipsoid((s * 0.23, -0.28, 0.07), (0.17, 0.26, 0.075)), beak)
    smooth(cone((0, -0.58, 1.18), 0.1, 0.015, 0.18, (90, 0, 0)), beak)
    face(0.2, 0.07, 1.32, -0.525, smile=False)
    s = vinyl("ff5c7a", 0.6)
    smooth(ring((0, -0.01, 0.98), 0.47, 0.085, scale=(1, 0.93, 1)), s)
    smooth(brick((0.27, -0.53, 0.76), (0.17, 0.07, 0.36), 0.03, (-4, 8, 0)), s)
    melt([ellipsoid((0, 0.03, 1.62), (0.46, 0.43, 0.27))], s)
    smooth(ring((0, 0.03, 1.6), 0.43, 0.075, scale=(1, 0.94, 1)), WHITE)
    smooth(ellipsoid((0, 0.03, 1.95), 0.13), WHITE)
    return paper

def unicorn(paper="ffe6fb"):
    m = vinyl("f1eaff")
    figure(
        m,
        both(lambda s: cone((s * 0.4, 0.05, 1.8), 0.13, 0.02, 0.3, (0, s * 22, 0)))
        + [ellipsoid((0, -0.36, 1.14), (0.36, 0.32, 0.27))],
    )
    gold = vinyl("ffcf4d", 0.18, Metallic=0.5)
    for i in range(7):
        smooth(
            ring((0, -0.2 - i * 0.016, 1.86 + i * 0.062), 0.085 - i * 0.0105, 0.038 - i * 0.0035, (14, 0, 0)),
            gold,
        )
    for i, c in enumerate(("ff8fb8", "ffc86b", "8fe3c0", "8fc1ff", "c39bff")):
        a = math.radians(-8 + i * 31)
        melt(
            [
                ellipsoid(
                    (0.1 * math.sin(i * 2), 0.62 * math.sin(a), 1.36 + 0.6 * math.cos(a)), (0.2, 0.17, 0.17)
                ),
                ellipsoid((0.34, 0.5 * math.sin(a) + 0.05, 1.32 + 0.5 * math.cos(a)), (0.2, 0.14, 0.14)),
            ],
            vinyl(c),
        )
        smooth(ellipsoid((0.44 + i * 0.055, 0.42, 0.62 - i * 0.08), (0.11, 0.11, 0.13)), vinyl(c))
    melt(
        [
            ellipsoid(
                (0.1 + 0.09 * i, -0.36 - 0.04 * i, 1.83 - i * i * 0.025),
                (0.14, 0.12, 0.09),
                (0, 24 + i * 14, 0),
            )
            for i in range(4)
        ],
        vinyl("ff8fb8"),
        soft=6,
    )
    belly(vinyl("ffe3f4"))
    star((0, -0.465, 0.55), 0.13, vinyl("c39bff"), 0.08, (84, 0, 0))
    face(0.29, 0.075, 1.4, -0.535, smile=False)
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.09, -0.665, 1.2), (0.022, 0.014, 0.026)), BLUSH)
        smooth(ellipsoid((s * 0.22, -0.13, 0.06), (0.185, 0.245, 0.09)), vinyl("c39bff"))
    curve([(-0.08, -0.675, 1.07), (0, -0.69, 1.04), (0.08, -0.675, 1.07)], 0.013, INK)
    return paper

def panda(paper="ffdfe0"):
    white, black = vinyl("fffdf8"), vinyl("2a2833", 0.4)
    figure(white, arms=False, feet=False)
    melt(
        both(lambda s: ellipsoid((s * 0.45, -0.1, 0.64), (0.135, 0.15, 0.27), (0, s * -36, 0)))
        + [ellipsoid((0, 0.04, 0.76), (0.46, 0.38, 0.16))],
        black,
    )
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.43, 0.02, 1.77), (0.18, 0.13, 0.18)), black)
        smooth(ellipsoid((s * 0.24, -0.12, 0.1), (0.2, 0.27, 0.135)), black)
        smooth(ellipsoid((s * 0.25, -0.47, 1.35), (0.145, 0.1, 0.175), (0, s * 28, 0)), black)
        smooth(ellipsoid((s * 0.235, -0.565, 1.365), (0.065, 0.035, 0.075)), vinyl("ffffff", 0.1))
        smooth(ellipsoid((s * 0.228, -0.592, 1.362), (0.042, 0.025, 0.05)), INK)
        smooth(ellipsoid((s * 0.4, -0.46, 1.16), (0.085, 0.035, 0.055), (0, 0, s * 36)), BLUSH)
    smooth(ellipsoid((0, -0.59, 1.22), (0.065, 0.045, 0.045)), INK)
    curve([(-0.06, -0.585, 1.15), (0, -0.6, 1.12), (0.06, -0.585, 1.15)], 0.013, INK)
    hat((-0.04, 0, 2.03), ("4d7cfe", "ffffff"), (0, -7, 0), 1.05)
    balloon((0.86, 0.3, 1.82), "ffb72e")
    return paper

toys = {
    "bird": bird,
    "rabbit": rabbit,
    "bear": bear,
    "angel": angel,
    "party": party,
    "rings": rings,
    "jigsaw": jigsaw,
    "monster": monster,
    "fox": fox,
    "dino": dino,
    "monster-green": lambda: monster("7ed957", "d8ffbf", "fff0c9", 3),
    "robot": robot,
    "robot-red": lambda: robot("ff7a59", "fff3e3", "2fb5a8", "d5f3ef", True),
    "astronaut": astronaut,
    "chick": lambda: bird("ffd23f", "fff3c4", "ff8a3c", "ffe9d2"),
    "cat": cat,
    "penguin": penguin,
    "unicorn": unicorn,
    "panda": panda,
}
paper = rgb(toys[job.scene]())

bpy.context.view_layer.update()
pts = [o.matrix_world @ V(c) for o in scene.objects if o.type in ("MESH", "CURVE") for c in o.bound_box]
lo, hi = [min(p[i] for p in pts) for i in range(3)], [max(p[i] for p in pts) for i in range(3)]

# The sheet of paper, which curves up behind the toy.
mesh = bpy.data.meshes.new("sheet")
profile = (
    [(-9, 0), (2.2, 0)]
    + [
        (2.2 + 2.5 * math.sin(a), 2.5 - 2.5 * math.cos(a))
        for a in [math.pi / 2 * i / 24 for i in range(1, 25)]
    ]
    + [(4.7, 12)]
)
mesh.from_pydata(
    [(x, y, z) for y, z in profile for x in (-14, 14)],
    [],
    [[2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2] for i in range(len(profile) - 1)],
)
sheet = bpy.data.objects.new("sheet", mesh)
scene.collection.objects.link(sheet)
smooth(sheet, mat("paper", paper, 0.9))

middle = V(((lo[0] + hi[0]) / 2, 0, lo[2] + (hi[2] - lo[2]) * 0.49))
size = max(hi[0] - lo[0], hi[2] - lo[2])
turn, rise, far = math.radians(14), math.radians(9), size * 3.45
camera(
    middle + V((math.sin(turn) * math.cos(rise), -math.cos(turn) * math.cos(rise), math.sin(rise))) * far,
    middle,
    95,
    800,
    800,
)
area((-3.2, -3.6, 5.2), (0, 0, 0.9), 330, 3.2, col=(1, 0.965, 0.92))
area((4.6, -2.4, 2.6), (0, 0, 0.9), 70, 3, col=(0.9, 0.95, 1))
area((2.4, 2.0, 4.6), (0, 0, 1.2), 150, 1.8)
world(strength=0.62)
film(32, -0.34)
