# Pictures for the wallet app: objects in plum and gold, floating on a transparent background.
from shapes import *

PLUM, DARK, LILAC, WHITE = "7a4a7d", "4a284c", "c79bc9", "fbf8ff"
GOLD, AMBER, GREEN = "ffc23d", "f09a1a", "18c98a"

def gloss(color, **more):
    return skin(color, rough=0.32, wet=0.6, **more)

def rounded(w, h, r, steps=10):
    corners = ((w / 2 - r, h / 2 - r, 0), (r - w / 2, h / 2 - r, 90), (r - w / 2, r - h / 2, 180),
        (w / 2 - r, r - h / 2, 270))
    return [
        (x + r * math.cos(math.radians(a + 90 * i / steps)), y + r * math.sin(math.radians(a + 90 * i / steps)))
        for x, y, a in corners
        for i in range(steps + 1)
    ]

def group(at=(0, 0, 0), turn=(0, 0, 0), size=1.0):
    """Returns an empty parent. The objects that are put into it move as one. `turn` is in degrees."""
    return put(None, at, [math.radians(a) for a in turn], size)

def card(w, h, r, thick, color, at=(0, 0, 0), parent=None, turn=0):
    return put(plate(rounded(w, h, r), thick, gloss(color), 0.35), at, (0, 0, math.radians(turn)), parent=parent)

letters = font("poppins-latin-600-normal")

def word(text, size, color, at, parent=None, thick=0.05):
    c = bpy.data.curves.new("w", "FONT")
    c.body, c.font, c.size = text, letters, size
    c.align_x, c.align_y = "CENTER", "CENTER"
    c.extrude, c.bevel_depth, c.bevel_resolution = thick / 2, thick / 4, 3
    c.materials.append(gloss(color))
    return put(c, at, parent=parent)

def coin(at, turn, size, sign="", color=GOLD, edge=AMBER):
    g = group(at, turn, size)
    put(lathe_mesh(soft_disc(0.98, 0.26, 0.3), gloss(edge), 96), (0, 0, 0.03), parent=g)
    put(lathe_mesh(soft_ring(1.0, 0.8, 0.34), gloss(color), 96), parent=g)
    put(lathe_mesh([(0.001, 0.3), (0.85, 0.3)], gloss(color), 96), parent=g)
    if sign:
        word(sign, 1.9, PLUM, (0, 0, 0.32), g, 0.06)
    else:
        keyhole(g, "fff3cf", 0.3)
    return g

def keyhole(parent, color, z, size=1.0):
    """The logo of the wallet app."""
    put(lathe_mesh(soft_disc(0.26, 0.1), gloss(color), 48), (0, 0.16 * size, z), size=size, parent=parent)
    foot = plate([(-0.12, 0.05), (-0.22, -0.5), (0.22, -0.5), (0.12, 0.05)], 0.1, gloss(color))
    put(foot, (0, 0.05 * size, z - 0.015), size=size, parent=parent)

def phone(at, turn, size=1.0):
    g = group(at, turn, size)
    card(2.5, 4.9, 0.42, 0.3, DARK, parent=g)
    card(2.26, 4.66, 0.32, 0.05, WHITE, (0, 0, 0.29), g)
    return g

def star(size, at, color=GOLD, turn=0, parent=None):
    points = [
        ((1 if i % 2 == 0 else 0.54) * math.sin(i * tau / 10), (1 if i % 2 == 0 else 0.54) * math.cos(i * tau / 10))
        for i in range(10)
    ]
    return put(plate(points, 0.34, gloss(color), 0.45), at, (0, 0, math.radians(turn)), size, parent)

def note(at, turn, size=1.0):
    g = group(at, turn, size)
    card(2.5, 1.25, 0.16, 0.07, "2fd19a", parent=g)
    card(2.26, 1.01, 0.1, 0.03, "5fe3b5", (0, 0, 0.06), g)
    put(lathe_mesh(soft_disc(0.34, 0.06), gloss("e9fff6"), 48), (0, 0, 0.07), parent=g)

def sell():
    """A phone that takes coins and pays out banknotes."""
    g = phone((0, 0, 0), (0, -12, 6))
    card(1.96, 1.5, 0.22, 0.09, PLUM, (0, 1.3, 0.33), g)
    keyhole(g, WHITE, 0.42, 0.9)
    for o in g.children[-2:]:
        o.location.y += 1.32
    for i, (w, c) in enumerate(((1.96, "e9d7ea"), (1.96, "e9d7ea"))):
        card(w, 0.5, 0.14, 0.06, c, (0, 0.12 - i * 0.66, 0.33), g)
        put(lathe_mesh(soft_disc(0.16, 0.07), gloss((GOLD, GREEN)[i]), 32), (-0.7, 0.12 - i * 0.66, 0.39), parent=g)
    card(1.96, 0.6, 0.28, 0.1, GREEN, (0, -1.72, 0.33), g)
    note((1.45, -1.25, 0.9), (-14, 18, 20))
    note((1.4, -2.0, 1.5), (-10, 12, 4), 0.9)
    coin((-1.75, 1.25, 0.9), (-16, 24, 10), 0.82)
    coin((-1.75, -1.15, 0.5), (18, 30, -12), 0.56)
    coin((1.72, 1.9, 0.2), (14, -28, 0), 0.5)

def time():
    """A stopwatch whose hand has hardly moved."""
    g = group((0, -0.25, 0), (-8, 12, -8))
    put(lathe_mesh(soft_disc(2.1, 0.7, 0.35), gloss(PLUM), 128), parent=g)
    put(lathe_mesh(soft_ring(2.1, 1.72, 0.86), gloss(DARK), 128), parent=g)
    put(lathe_mesh(soft_disc(1.72, 0.05), gloss(WHITE), 128), (0, 0, 0.68), parent=g)
    slice_ = [(0, 0)] + [(1.3 * math.sin(math.radians(a)), 1.3 * math.cos(math.radians(a))) for a in range(0, 61, 4)]
    put(plate(slice_[::-1], 0.06, gloss("8ee9c6"), 0.1), (0, 0, 0.72), parent=g)
    for i in range(12):
        a = i * tau / 12
        card(0.09, 0.3 if i % 3 == 0 else 0.17, 0.04, 0.06, LILAC, (1.46 * math.sin(a), 1.46 * math.cos(a), 0.72), g,
            -i * 30)
    card(0.15, 1.35, 0.07, 0.1, GREEN, (0.5, 0.29, 0.8), g, -60)
    put(lathe_mesh(soft_disc(0.2, 0.2), gloss(DARK), 48), (0, 0, 0.76), parent=g)
    card(0.62, 0.5, 0.1, 0.5, DARK, (0, 2.25, 0.1), g)
    card(1.0, 0.46, 0.2, 0.62, GREEN, (0, 2.62, 0.05), g)
    card(0.5, 0.42, 0.14, 0.5, LILAC, (1.6, 1.62, 0.1), g, -45)
    coin((1.85, -1.75, 1.3), (-14, -20, 12), 0.9)
    coin((-2.0, 1.7, 0.6), (14, 26, -12), 0.55)
    for i, (w, y) in enumerate(((1.1, -1.2), (0.8, -1.62), (0.5, -2.04))):
        card(w, 0.17, 0.08, 0.1, (LILAC, "d9bddb", "e9d7ea")[i], (-2.35 + i * 0.3, y, 0.4))

def free():
    """A full wallet with a price tag: "0%"."""
    g = group((0, -0.5, 0), (-10, -14, 4))
    note((-0.55, 1.35, 0.42), (-8, -12, 14), 1.05)
    note((0.45, 1.25, 0.05), (-8, -12, -4), 1.05)
    card(4.1, 3.0, 0.45, 0.55, DARK, parent=g)
    card(4.1, 2.62, 0.45, 0.5, PLUM, (0, -0.19, 0.45), g)
    card(1.35, 0.95, 0.42, 0.3, LILAC, (1.55, -0.1, 0.85), g)
    put(lathe_mesh(soft_disc(0.2, 0.14), gloss(GOLD), 48), (1.25, -0.1, 1.12), parent=g)
    t = group((-1.15, -1.35, 1.7), (-8, -8, 10))
    tag = [(-1.25, 0), (-0.75, 0.62), (1.15, 0.62), (1.25, 0.52), (1.25, -0.52), (1.15, -0.62), (-0.75, -0.62)]
    put(plate(tag[::-1], 0.2, gloss(GREEN), 0.4), parent=t)
    put(lathe_mesh(soft_disc(0.12, 0.06), gloss(WHITE), 32), (-0.86, 0, 0.18), parent=t)
    word("0%", 0.95, WHITE, (0.25, 0, 0.24), t, 0.08)
    coin((1.75, 1.9, 0.9), (-12, -24, 10), 0.72)
    coin((-2.05, 1.35, 0.8), (16, 26, -10), 0.5)

def market():
    """A chart of rising prices, and a coin with the sign of the naira, the currency that the app pays out."""
    g = group((0, -0.2, 0), (-14, -14, 3))
    card(4.9, 3.9, 0.45, 0.3, DARK, parent=g)
    card(4.62, 3.62, 0.34, 0.06, "5d3560", (0, 0, 0.28), g)
    candles = ((-1.75, -1.0, 0.9, 0), (-1.05, -0.6, 1.0, 1), (-0.35, -0.75, 0.7, 0), (0.35, -0.1, 1.25, 1),
        (1.05, 0.1, 0.8, 1), (1.75, 0.65, 1.2, 1))
    for x, y, h, up in candles:
        color = GREEN if up else "ff7a8a"
        card(0.08, h + 0.6, 0.03, 0.14, color, (x, y, 0.36), g)
        card(0.4, h, 0.12, 0.34, color, (x, y, 0.34), g)
    line = [(-2.1, -0.15, 1.1), (-1.1, 0.35, 1.1), (-0.4, 0.05, 1.1), (0.6, 1.1, 1.1), (1.2, 0.95, 1.1),
        (2.2, 2.05, 1.1)]
    put(tube_curve(line, 0.075, gloss(GOLD)), parent=g)
    put(plate([(0, 0.42), (-0.34, -0.2), (0.34, -0.2)][::-1], 0.16, gloss(GOLD), 0.3), (2.3, 2.18, 1.02),
        (0, 0, math.radians(-45)), parent=g)
    c = coin((-1.7, 1.75, 1.4), (-12, 20, 6), 1.0, "N")
    for y in (0.13, -0.13):
        card(1.3, 0.09, 0.04, 0.1, PLUM, (0, y, 0.36), c)
    coin((2.0, -1.85, 2.1), (14, -26, 10), 0.55)

def rate():
    """A rating of five out of five stars."""
    for x, y, z, size, turn in ((-2.5, -0.5, 0, 0.62, 16), (-1.35, 0.1, 0.3, 0.82, 8), (1.35, 0.1, 0.3, 0.82, -8),
            (2.5, -0.5, 0, 0.62, -16)):
        star(size, (x, y, z), turn=turn)
    star(1.2, (0, 0.45, 0.8))

{"sell": sell, "time": time, "free": free, "market": market, "rate": rate}[job.scene]()

wide = job.scene == "rate"
area((-4, 5, 9), (0, 0, 0), 620, 5)
area((6, 1, 6), (0, 0, 0), 190, 4, col=(1, 0.86, 0.95))
area((0, -7, 4), (0, 0, 0), 110, 5, col=(0.9, 0.9, 1))
world((0.95, 0.92, 1), 0.62)
camera((0, -1.2, 17), (0, 0, 0.3), 80 if wide else 96, 900 if wide else 800, 420 if wide else 800)
film(64, 0.1, alpha=True)
