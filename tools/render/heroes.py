# The film heroes: blender -b -P heroes.py -- out.png NAME FOLDER [side in pixels] [samples]
# FOLDER holds their suits as pictures: NAME-suit.png for the colours, NAME-suit-glow.png for what shines.
import math, os, sys

sys.path.insert(0, os.path.join(os.path.dirname(os.path.abspath(__file__)), "heroes"))
import bpy
from body import cape, clay, paint, plate, ring, studio
from figure import Figure, strand

out, name, folder, *rest = sys.argv[sys.argv.index("--") + 1 :]
side, samples = (int(n) for n in (rest + ["900", "144"][len(rest) :]))


def suit(part, color, **more):
    file = f"{folder}/{name}-{part}"
    return paint(part, color, suit=(f"{file}.png", f"{file}-glow.png"), **more)


def ember():
    """One fist on the hip, a fire over the other."""
    cloth = suit("suit", "#2B2F42", rough=0.3)
    gold, lacquer = paint("gold", "#FFB31A", 0.22, metal=0.8), paint("lacquer", "#FFB31A", 0.3)
    f = Figure(elbows=[(-2.95, 0.0, 5.75), (2.85, 0.2, 5.65)], hands=[(-3.0, -1.0, 6.85), (1.3, -0.5, 4.5)])
    f.skin(cloth)
    f.boots(lacquer, gold)
    f.gloves(lacquer, up=[(0, -1, 0), (0, -1, 0.4)])
    clay(
        [[(0, 0, 8.85, 1.0, 1.05), (0, -0.12, 8.35, 0.8)], [(0, -0.36, 8.02, 0.46)]],
        cloth,
        voxel=0.03,
        smooth=4,
    )
    fire = suit("fire", "#FFB31A", rough=0.4, coat=0.3)
    flames = strand([(0, -0.6, 9.55, 0.18), (0, -0.1, 9.95, 0.22), (0.08, 0.5, 10.6, 0.03)])
    for s in (-1, 1):
        flames += strand(
            [(s * 0.42, -0.35, 9.6, 0.17), (s * 0.64, 0, 9.85, 0.18), (s * 0.62, 0.5, 10.4, 0.03)]
        )
    x, y, z = f.hand[0]
    flames += strand(
        [
            (x, y, z + 0.75, 0.46),
            (x + 0.1, y, z + 1.2, 0.4),
            (x - 0.12, y, z + 1.75, 0.2),
            (x + 0.08, y, z + 2.45, 0.02),
        ]
    )
    flames += strand(
        [(x - 0.3, y, z + 0.85, 0.28), (x - 0.5, y, z + 1.25, 0.17), (x - 0.42, y, z + 1.75, 0.02)]
    )
    flames += strand(
        [(x + 0.3, y, z + 0.85, 0.28), (x + 0.52, y, z + 1.15, 0.16), (x + 0.5, y, z + 1.55, 0.02)]
    )
    clay(flames, fire, voxel=0.022, smooth=3)
    ring((0, 0, 4.42), 0.84, 0.12, gold, squash=(1, 0.86, 1))
    cape(paint("cape", "#FFC21F", 0.6, coat=0, glow=0.22, back="#FFB000"), top=7.25, hem=3.3, wind=1.1)
    return dict(height=11.3, middle=(0, 5.2), rims=("#ff8a2b", "#ffb04d"))


def argent():
    """A knight who leans on the sword."""
    steel = paint("steel", "#E6ECF8", 0.2, metal=0.3)
    gold = paint("gold", "#F5AE23", 0.2, metal=0.85)
    f = Figure(
        bulk=1.08,
        shoulders=1.95,
        waist=0.82,
        elbows=[(s * 2.5, -0.35, 5.5) for s in (-1, 1)],
        hands=[(s * 0.3, -1.75, 5.0 + s * 0.12) for s in (-1, 1)],
    )
    f.skin(suit("suit", "#2A3A66", rough=0.32))
    f.boots(steel, gold)
    f.gloves(steel, toward=[(s * -0.9, -0.3, -0.2) for s in (-1, 1)], up=[(0, -0.3, 1)] * 2, size=0.46)
    for s in (-1, 1):
        clay([[(s * 2.02, 0, 7.0, 0.82), (s * 2.3, 0, 6.75, 0.66)]], steel, voxel=0.03, smooth=3)
        ring((s * 2.3, 0, 6.5), 0.72, 0.07, gold, tilt=(0, s * 38, 0))
        feathers = []
        for k, (length, turn) in enumerate(((1.75, 24), (1.45, 44), (1.1, 66))):
            a = math.radians(turn)
            x, y, z = s * 0.95, 0.1 + 0.05 * k, 8.95 - 0.16 * k
            tip = (x + s * math.sin(a) * length, y + 0.35, z + math.cos(a) * length)
            mid = (x + s * math.sin(a + 0.25) * length * 0.5, y + 0.1, z + math.cos(a + 0.25) * length * 0.5)
            feathers += strand([(x, y, z, 0.12, 0.5), (*mid, 0.2, 0.4), (*tip, 0.03, 0.5)])
        clay(feathers, gold, voxel=0.022, smooth=2)
    clay(
        [[(0, 0, 8.85, 1.0, 1.05), (0, -0.14, 8.3, 0.78)], [(0, -0.4, 7.95, 0.42)]],
        suit("helmet", "#E9EEF9", rough=0.2, metal=0.2),
        voxel=0.03,
        smooth=3,
    )
    clay(
        strand([(0, -0.98, 9.1, 0.07), (0, -0.85, 9.6, 0.1), (0, -0.2, 10.05, 0.12), (0, 0.7, 9.85, 0.08)]),
        gold,
        voxel=0.022,
        smooth=2,
    )
    ring((0, 0, 4.42), 0.9, 0.13, gold, squash=(1, 0.86, 1))
    blade = [(-0.27, 0), (-0.24, -3.9), (0, -4.4), (0.24, -3.9), (0.27, 0)]
    plate(blade, 0.16, paint("blade", "#DCE9FF", 0.12, metal=0.75), at=(0, -1.7, 4.5), bevel=0.07)
    plate(
        [(-0.05, 0), (-0.05, -3.6), (0.05, -3.6), (0.05, 0)],
        0.06,
        paint("light", "#7DE8FF", glow=1.6),
        at=(0, -1.85, 4.4),
    )
    hilt = [
        [(-1.0, -1.78, 4.62, 0.11), (1.0, -1.78, 4.62, 0.11)],
        [(0, -1.78, 4.6, 0.2)],
        [(0, -1.78, 4.6, 0.13), (0, -1.78, 5.6, 0.13)],
    ]
    clay([*hilt, [(0, -1.78, 5.62, 0.2)]], gold, voxel=0.025, smooth=2)
    cape(paint("cape", "#2E63D9", 0.6, coat=0, glow=0.1, back="#2E63D9"), top=7.3, hem=3.4, wind=-0.8, seed=4)
    return dict(light=-0.2, rims=("#4f8dff", "#4f8dff"), height=11.2, middle=(0, 5.15))


def tempest():
    """Holds a lightning up to the sky."""
    navy, sun = paint("navy", "#1B2A4D", 0.3), paint("sun", "#FFC414", 0.28)
    f = Figure(
        bulk=0.94,
        shoulders=1.72,
        waist=0.7,
        elbows=[(-2.8, -0.1, 7.0), (2.65, 0.2, 5.65)],
        hands=[(-2.75, -0.5, 8.3), (1.25, -0.5, 4.5)],
        knees=[(-1.15, -0.15, 2.5), (1.0, -0.05, 2.45)],
        feet=[(-1.75, 0.1, 0.45), (1.35, 0.1, 0.42)],
    )
    cloth = suit("suit", "#E9EEF8", rough=0.28)
    f.skin(cloth)
    f.boots(sun, navy)
    f.gloves(sun)
    clay(
        [[(0, 0, 8.85, 0.98, 1.08), (0, -0.14, 8.32, 0.78)], [(0, -0.38, 8.0, 0.44)]],
        cloth,
        voxel=0.03,
        smooth=4,
    )
    for s in (-1, 1):
        fin = strand(
            [(s * 0.98, -0.25, 8.75, 0.16), (s * 1.06, 0.1, 9.25, 0.15), (s * 1.16, 0.7, 10.05, 0.03)]
        )
        clay([*fin, [(s * 0.98, -0.12, 8.75, 0.27, 1.1)]], sun, voxel=0.025, smooth=2)
    ring((0, 0, 4.42), 0.8, 0.12, sun, squash=(1, 0.86, 1))
    bolt = [(0.35, 1.5), (-0.75, -0.15), (-0.12, -0.1), (-0.5, -1.6), (0.75, 0.25), (0.1, 0.2), (0.75, 1.5)]
    plate(
        bolt,
        0.16,
        paint("bolt", "#FFC60A", 0.2, glow=0.3),
        at=(-2.75, -1.0, 8.75),
        tilt=(0, -18, 0),
        scale=1.05,
        bevel=0.04,
    )
    cape(
        paint("cape", "#FF5A36", 0.6, coat=0, glow=0.1, back="#FF5A36"),
        top=7.25,
        hem=2.8,
        wind=2.1,
        lift=0.5,
        seed=7,
    )
    return dict(light=-0.3, rims=("#4fa3ff", "#ff8a5c"), height=11.5, middle=(-0.1, 5.3))


def astra():
    """Floats, with a star over her hand."""
    white, gold = paint("white", "#F3E9F6", 0.25), paint("gold", "#FFC23D", 0.2, metal=0.8)
    f = Figure(
        bulk=0.74,
        shoulders=1.3,
        waist=0.56,
        legs=0.8,
        elbows=[(-2.3, -0.1, 6.1), (2.15, 0.0, 5.75)],
        hands=[(-3.15, -0.5, 7.0), (2.95, -0.35, 4.75)],
        knees=[(-0.62, -0.95, 2.65), (0.5, 0.0, 2.35)],
        feet=[(-0.5, 0.35, 1.35), (0.42, 0.15, 0.7)],
    )
    f.skin(suit("suit", "#E8408F", rough=0.28))
    f.boots(white, gold, pointed=True)
    f.gloves(white, size=0.44, up=[(0, -1, 0), (0, -1, 0.4)])
    face = [
        [(0, 0, 8.8, 0.94, 1.02), (0, -0.16, 8.3, 0.7)],
        [(0, -0.36, 8.0, 0.36)],
        [(0, -0.97, 8.45, 0.08)],
    ]
    clay(face, suit("head", "#F2B48C", rough=0.45, coat=0.2), voxel=0.03, smooth=4)
    hair = []
    for k in range(9):
        a = k / 8 * 2 - 1
        wave = 0.25 * math.sin(k * 2.1)
        hair += strand(
            [
                (a * 0.75, 0.15, 9.35, 0.48),
                (a * 1.15 + 0.2, 0.55, 8.4, 0.4),
                (a * 1.1 + 0.9, 0.8, 7.35 + 0.3 * a, 0.3),
                (a * 0.8 + 2.0, 0.9 + wave, 6.75 + 0.6 * a + wave, 0.2),
                (a * 0.5 + 2.9, 0.9, 6.85 + 0.9 * a + wave, 0.03),
            ]
        )
    for s in (-1, 1):
        hair += strand(
            [
                (0.1, -0.62, 9.55, 0.3),
                (s * 0.72, -0.58, 9.25, 0.26),
                (s * 1.02, -0.25, 8.6, 0.18),
                (s * 1.0, -0.2, 8.0, 0.05),
            ]
        )
    clay(hair, paint("hair", "#FFDDF0", 0.35, coat=0.6), voxel=0.026, smooth=2)
    ring((0, 0, 4.5), 0.66, 0.09, gold, squash=(1, 0.86, 1))
    star = [
        (r * math.sin(k * math.pi / 4), r * math.cos(k * math.pi / 4))
        for k in range(8)
        for r in [0.27 if k % 2 else 0.9]
    ]
    plate(star[::-1], 0.18, paint("star", "#FFB914", 0.2, glow=0.3), at=(-3.25, -0.8, 8.35), bevel=0.05)
    ring((0, 0, 3.7), 3.6, 0.07, paint("orbit", "#2FD3F5", 0.2, glow=0.8), tilt=(14, 12, 0))
    cape(
        paint("cape", "#8A55F5", 0.55, coat=0, glow=0.12, back="#8A55F5"),
        top=7.1,
        length=6.0,
        hem=2.6,
        wind=1.5,
        lift=0.7,
        seed=11,
        shoulder=1.05,
    )
    return dict(light=-0.15, rims=("#9d6bff", "#5ab8ff"))


bpy.ops.wm.read_factory_settings(use_empty=True)
studio(out, side, samples, **globals()[name]())
