# Film heroes: vinyl figures with capes, on a transparent background.
from vinyl import *

SKINS = {"light": "ffd3b0", "warm": "e8a877", "deep": "a9683f"}

def glowing(code, strength=0.5):
    m = vinyl(code, 0.25)
    I = m.node_tree.nodes["Principled BSDF"].inputs
    I["Emission"].default_value = lin(rgb(code))
    I["Emission Strength"].default_value = strength
    return m

def limb(a, b, r, end=None, steps=6):
    """Returns a row of balls, which melt() merges into an arm or a leg."""
    return [
        ellipsoid([p + (q - p) * i / steps for p, q in zip(a, b)], r + ((end or r) - r) * i / steps)
        for i in range(steps + 1)
    ]

def hero(suit, trim, skin, hands):
    """A small body with a big head. `hands`: positions of the left and the right hand."""
    melt(
        [ellipsoid((0, 0, 0.6), (0.37, 0.31, 0.38))]
        + both(lambda s: ellipsoid((s * 0.19, 0, 0.27), (0.175, 0.18, 0.25)))
        + limb((-0.27, 0, 0.8), hands[0], 0.125, 0.105)
        + limb((0.27, 0, 0.8), hands[1], 0.125, 0.105),
        suit,
    )
    for s, (x, y, z) in zip((-1, 1), hands):
        smooth(ellipsoid((x, y, z), 0.15), trim)
        cuff = V((x - s * 0.27, y, z - 0.8)).normalized()
        wrist = V((x, y, z)) - cuff * 0.12
        o = smooth(ring(wrist, 0.115, 0.045), trim)
        o.rotation_euler = cuff.to_track_quat("Z", "Y").to_euler()
        melt([ellipsoid((s * 0.21, -0.08, 0.1), (0.2, 0.26, 0.13)), ellipsoid((s * 0.2, 0, 0.2), (0.19, 0.19, 0.16))],
            trim)
    smooth(ring((0, 0, 0.47), 0.325, 0.05, scale=(1.05, 0.92, 1)), trim)
    smooth(ellipsoid(HEAD, (0.6, 0.55, 0.53), detail=240), vinyl(SKINS[skin], 0.42))

def masked(color):
    """A mask with bright eyes, and a smile below the mask."""
    melt(
        both(lambda s: ellipsoid((s * 0.22, -0.425, 1.34), (0.225, 0.13, 0.145), (0, s * -9, s * 24)))
        + [ellipsoid((0, -0.485, 1.33), (0.13, 0.07, 0.075))],
        vinyl(color, 0.28),
        voxel=0.014,
        soft=6,
    )
    for s in (-1, 1):
        smooth(ellipsoid((s * 0.215, -0.52, 1.34), (0.12, 0.055, 0.105), (0, 0, s * 20)), WHITE)
        smooth(ellipsoid((s * 0.195, -0.563, 1.34), (0.06, 0.03, 0.074), (0, 0, s * 14)), INK)
        smooth(ellipsoid((s * 0.195 - 0.02, -0.588, 1.368), 0.02), WHITE)
        smooth(ellipsoid((s * 0.37, -0.405, 1.135), (0.08, 0.035, 0.052), (0, 0, s * 34)), BLUSH)
    curve([(-0.08, -0.515, 1.13), (0, -0.515, 1.085), (0.08, -0.515, 1.13)], 0.016, INK)

def hood(m):
    """A hood that covers the head but not the face."""
    return smooth(ellipsoid((0, 0.1, 1.45), (0.665, 0.585, 0.565), detail=240), m)

def cape(m, wind=0.0):
    wide, high = 72, 36
    points = []
    for j in range(high + 1):
        v = j / high
        for i in range(wide + 1):
            u = i / wide * 2 - 1
            fold = 0.055 * v * math.sin(u * 9 + wind * 4)
            x = u * (0.3 + 0.48 * v**0.8) + wind * v * v
            points.append((x, 0.2 + 0.2 * v + fold - 0.2 * (1 - v) * u * u, 0.95 - 0.86 * v + 0.09 * v * u * u))
    row = wide + 1
    mesh = bpy.data.meshes.new("cape")
    mesh.from_pydata(
        points,
        [],
        [
            (j * row + i, (j + 1) * row + i, (j + 1) * row + i + 1, j * row + i + 1)
            for j in range(high)
            for i in range(wide)
        ],
    )
    o = bpy.data.objects.new("cape", mesh)
    scene.collection.objects.link(o)
    o.modifiers.new("s", "SOLIDIFY").thickness = 0.045
    b = o.modifiers.new("b", "BEVEL")
    b.width, b.segments, b.limit_method = 0.018, 4, "ANGLE"
    smooth(o, m)
    smooth(ring((0, 0, 0.885), 0.3, 0.075, scale=(1, 0.95, 1)), m)

def flame(at, size, m):
    x, y, z = at
    tongue = ((0, 0, 0.17), (0, 0.1, 0.18), (-0.02, 0.23, 0.145), (0.02, 0.35, 0.1), (0.06, 0.46, 0.058),
        (0.07, 0.55, 0.02))
    side = ((0.12, 0.05, 0.11), (0.19, 0.15, 0.085), (0.22, 0.24, 0.05), (0.21, 0.31, 0.018))
    steps = [
        [p + (q - p) * k / 4 for p, q in zip(a, b)]
        for line in (tongue, side, [(-u, v * 0.85, r) for u, v, r in side])
        for a, b in zip(line, line[1:])
        for k in range(4)
    ]
    return melt([ellipsoid((x + u * size, y, z + v * size), r * size) for u, v, r in steps], m, voxel=0.013, soft=5)

BOLT = [(0.14, 0.5), (-0.27, -0.06), (-0.03, -0.06), (-0.14, -0.5), (0.27, 0.1), (0.04, 0.1), (0.2, 0.5)]

def bolt(at, size, m, depth=0.09, turn=(90, 0, 0)):
    return plate([(x * size, y * size) for x, y in BOLT], at, depth, m, turn, 0.02)

# ---- the heroes ----

def ember():
    """The hero of fire."""
    navy, gold = vinyl("2c3358"), vinyl("ffc12e", 0.26)
    hero(navy, gold, "warm", [(-0.72, -0.16, 1.0), (0.58, -0.12, 0.5)])
    hood(navy)
    masked("ffc12e")
    fire, heart = glowing("ffb81f", 0.35), glowing("fff0a6", 0.5)
    flame((0, 0.02, 1.97), 1.05, fire)
    flame((0, -0.13, 1.97), 0.52, heart)
    flame((-0.76, -0.2, 1.2), 0.8, fire)
    flame((-0.76, -0.32, 1.2), 0.4, heart)
    flame((0, -0.31, 0.66), 0.34, fire)
    cape(glowing("ffc83d", 0.2), 0.08)

def argent():
    """The knight of light."""
    steel = vinyl("e4eaf6", 0.2, Metallic=0.35)
    gold = vinyl("ffc23a", 0.2, Metallic=0.4)
    hero(vinyl("f4f6fb", 0.3), gold, "light", [(-0.66, -0.2, 0.72), (0.6, -0.26, 0.6)])
    hood(steel)
    masked("3567e0")
    for s in (-1, 1):
        for i, (long, lean) in enumerate(((0.34, 22), (0.28, 44), (0.21, 68))):
            a = math.radians(lean)
            x, z = s * (0.62 + math.sin(a) * long * 0.8), 1.58 - i * 0.09 + math.cos(a) * long * 0.8
            smooth(ellipsoid((x, 0.06 + i * 0.03, z), (0.095, 0.05, long), (0, s * lean, 0)), gold)
        smooth(ellipsoid((s * 0.63, 0.02, 1.5), (0.08, 0.13, 0.13)), gold)
    melt([ellipsoid((0, 0.1 - 0.6 * math.sin(a), 1.45 + 0.6 * math.cos(a)), 0.085)
        for a in [i / 12 for i in range(-9, 10)]], vinyl("3567e0"), soft=6)
    smooth(brick((-0.7, -0.3, 1.22), (0.15, 0.06, 0.8), 0.028), steel)
    smooth(ellipsoid((-0.7, -0.3, 1.62), (0.075, 0.03, 0.14)), steel)
    smooth(brick((-0.7, -0.3, 0.86), (0.42, 0.1, 0.1), 0.045), gold)
    smooth(ellipsoid((-0.7, -0.3, 0.54), 0.07), gold)
    shield = smooth(ellipsoid((0.62, -0.42, 0.58), (0.33, 0.07, 0.36)), vinyl("3567e0"))
    shield.rotation_euler = (0, 0, math.radians(10))
    smooth(ring((0.62, -0.42, 0.58), 0.32, 0.04, (90, 0, 10), (1, 1.08, 1)), gold)
    star((0.635, -0.5, 0.58), 0.19, gold, 0.07, (90, 0, 10))
    cape(vinyl("3f74ee", 0.5))

def tempest():
    """The hero who throws lightning bolts."""
    sun, white, navy = vinyl("ffcb1f", 0.26), vinyl("f7f9fe", 0.3), vinyl("2b3a70", 0.28)
    hero(white, sun, "deep", [(-0.74, -0.14, 1.02), (0.56, -0.14, 0.5)])
    hood(sun)
    masked("22305e")
    for s in (-1, 1):
        o = smooth(cone((s * 0.66, 0.08, 1.78), 0.15, 0.015, 0.6, (-12, s * 24, 0)), navy)
        o.scale = (0.6, 1, 1)
        smooth(ellipsoid((s * 0.63, 0.02, 1.48), (0.09, 0.17, 0.17)), navy)
    bolt((0, -0.52, 1.8), 0.34, white, 0.07, (62, 0, 0))
    bolt((-0.88, -0.3, 1.47), 1.05, glowing("ffd21f", 0.3), 0.13, (90, -14, 0))
    bolt((0, -0.315, 0.7), 0.36, sun, 0.07, (84, 0, 0))
    cape(vinyl("ff5d3a", 0.5), 0.1)

def astra():
    """The hero who travels between the stars."""
    pink, white = vinyl("ff5fa2"), vinyl("fff3fb", 0.3)
    hero(pink, white, "light", [(-0.72, -0.16, 1.0), (0.6, -0.16, 0.56)])
    hair = vinyl("c9a6ff", 0.32)
    melt(
        [ellipsoid((0, 0.12, 1.44), (0.66, 0.57, 0.57))]
        + both(lambda s: ellipsoid((s * 0.5, 0.1, 1.96), 0.24))
        + both(lambda s: ellipsoid((s * 0.56, -0.08, 1.2), (0.13, 0.2, 0.3), (0, s * 8, 0)))
        + [ellipsoid((x, -0.36 + abs(x) * 0.32, 1.7 - abs(x) * 0.22), (0.2, 0.14, 0.13), (0, x * 60, 0))
            for x in (-0.36, -0.14, 0.12, 0.36)],
        hair,
        soft=6,
    )
    for s in (-1, 1):
        smooth(ring((s * 0.43, 0.1, 1.82), 0.17, 0.04, (0, s * 34, 0)), GOLD)
    masked("7c4dff")
    gold = glowing("ffcf3f", 0.3)
    star((-0.78, -0.3, 1.56), 0.3, gold, 0.14, (90, 12, 0), inner=0.52)
    curve([(-0.7, -0.26, 0.82), (-0.74, -0.28, 1.1), (-0.785, -0.29, 1.46)], 0.035, white)
    star((0, -0.31, 0.7), 0.14, gold, 0.07, (84, 0, 0))
    smooth(ring((0, 0, 0.36), 0.86, 0.026, (16, 10, 0)), glowing("5fe3ff", 0.6))
    cape(vinyl("8b5cff", 0.5), 0.08)

{"ember": ember, "argent": argent, "tempest": tempest, "astra": astra}[job.scene]()

camera((0.75, -9.6, 2.25), (-0.04, 0, 1.24), 120, 720, 720)
area((-3.2, -3.6, 5.2), (0, 0, 0.9), 330, 3.2, col=(1, 0.965, 0.92))
area((4.6, -2.4, 2.6), (0, 0, 0.9), 90, 3, col=(0.9, 0.95, 1))
area((2.6, 2.4, 4.2), (0, 0, 1.2), 240, 1.8)
area((-2.8, 2.4, 3.4), (0, 0, 1.2), 160, 1.8)
world(strength=0.62)
film(40, -0.34, alpha=True)
