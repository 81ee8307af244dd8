# Pictures of one dish each, in two styles: bright ones on coloured paper in sunlight, and dark ones beside a window, on
# a table that is textured with a photograph. The dishes of both styles are listed at the end of this file.
import random

import bmesh
from mathutils import noise
from surface import *

width, height, *more = job.args
r = random.Random(5)

# ---- background, crockery, light and camera ----

def paper(tone):
    """A sheet of paper that curves upwards behind the dish, so that no edge is visible."""

    def at(u, v):
        y = u * 12 - 6
        bend = min(1, max(0, (y - 2.2) / 1.6))
        return (v * 16 - 8, y, 1.6 * (1 - math.cos(bend * math.pi / 2)) + max(0, y - 3.8) * 3)

    put(grid(160, 4, at, Surface("paper", 0.9, tone).m))

def table(rough, size, at, turn=0.0):
    s = Surface("table", rough)
    photo = s.photo(more[0], size, at, turn)
    s.color(s.mix(1.0, photo, "d8d0c8", "MULTIPLY")).bump(photo, 0.008)
    put(mesh([(-6, -6, 0), (6, -6, 0), (6, 6, 0), (-6, 6, 0)], [(0, 1, 2, 3)], s.m))

def thrown(outline, m, uneven=1.0):
    """Crockery, turned from its profile. It isn't quite round, as if made by hand, unless `uneven` is 0."""
    line = [
        (a + (c - a) * i / 8, b + (d - b) * i / 8)
        for (a, b), (c, d) in zip(outline, outline[1:])
        for i in range(8)
    ]
    wave = lambda a: 1 + uneven * (0.006 * math.sin(2 * a + 1) + 0.003 * math.sin(5 * a))
    put(lathe_mesh(line + outline[-1:], m, 220, wave))

def sun():
    area((-3.2, 1.4, 3.7), (0, 0, 0.3), 350, 0.55, col=(1, 0.95, 0.88))
    area((3.5, -2.5, 2.5), (0, 0, 0.3), 60, 3, col=(1, 0.96, 0.95))
    world((1, 0.97, 0.96), 0.42)

def window(strength, size):
    area((-2.7, 1.9, 1.8), (0, 0, 0.2), strength, *size, col=(1, 0.9, 0.78))
    area((2.8, 0.2, 1.9), (0, 0, 0.2), 16, 1.6, col=(0.72, 0.83, 1))
    area((0.2, -2.8, 2.6), (0, 0, 0.2), 12, 2.0, col=(0.85, 0.9, 1))
    world((0.72, 0.82, 1), 0.06)

def look(rise, far, at, lens, near, lift=0.0):
    """Places the camera. `near`: how far in front of the point `at` the focus is. `lift` moves the dish up in the
    picture, for screens that cover its lower part."""
    e = math.radians(rise)
    c = camera(V(at) + V((0, -math.cos(e), math.sin(e))) * far, at, lens, width, height).data
    c.shift_y = -lift
    c.dof.use_dof = True
    c.dof.aperture_fstop = 2.3
    c.dof.focus_distance = far - near

# ---- food on a plate ----

class Hill:
    """The surface of a heap of food; calling it returns the height at x, y."""

    def __init__(self, top, edge, reach, steep=2.0, lumps=0.0):
        self.top, self.edge, self.reach, self.steep, self.lumps = top, edge, reach, steep, lumps

    def __call__(self, x, y):
        q = min(1, math.hypot(x, y) / self.reach)
        lump = self.lumps * noise.noise(V((x * 5, y * 5, 1))) if self.lumps else 0
        return self.edge + (self.top - self.edge) * (1 - q**self.steep) + lump

    def fill(self, m, depth, reach):
        """Adds a surface `depth` below the top, which is visible between the pieces of the heap."""

        def at(u, v):
            x, y = reach * u * math.cos(v * tau), reach * u * math.sin(v * tau)
            return (x, y, self(x, y) - depth)

        put(grid(40, 90, at, m, round_=True))

    def strew(self, things, count, wide, lift, tilt=0.4, middle=(0, 0), reach=0.5):
        """Scatters things over the heap, most of them near `middle`, each rotated at random."""
        for _ in range(count):
            x, y = r.gauss(middle[0], wide), r.gauss(middle[1], wide)
            if math.hypot(x, y) < reach:
                turn = (r.gauss(0, tilt), r.gauss(0, tilt), r.random() * tau)
                lay(r.choice(things), (x, y, self(x, y) + lift), turn, r.uniform(0.75, 1.15))

def pasta(tones):
    """Returns a material for each pair of tones: noodles, covered in patches by sauce, the darker tone."""
    found = []
    for plain, sauced in tones:
        s = Surface("pasta", glow=(0.03, 0.015, 0.006))
        s.color(s.patches(plain, sauced, 6, 0.36, 0.62, detail=7, rough=0.65))
        s.rough(s.step(s.noise(14, 4), 0.4, 0.62, 0.26, 0.6)).bump(s.noise(45, 4), 0.004)
        found.append(s.m)
    return found

def bundle(path, count, thick, ms, reach):
    """Strands side by side along a path, with gaps that vary a little."""
    gap = thick * 1.9
    for k in range(count):
        row, side = divmod(k, 7)
        phase, points = r.random() * 9, []
        for i, (x, y, z) in enumerate(path):
            a, b = path[max(0, i - 1)], path[min(len(path) - 1, i + 1)]
            d = V((b[0] - a[0], b[1] - a[1], 0)).normalized()
            off = (side - 3) * gap * (1 + 0.7 * math.sin(i / len(path) * 4 + phase))
            off += 0.012 * math.sin(i * 0.55 + phase * 2)
            x, y = x - d.y * off, y + d.x * off
            back = min(1, reach / math.hypot(x, y))
            points.append((x * back, y * back, z + row * gap * 0.8 + 0.008 * math.sin(i * 0.7 + phase)))
        some = points[r.randrange(4) : len(points) - r.randrange(4)]  # the strands end at different points
        put(tube_curve(some, thick * r.uniform(0.9, 1.08), r.choice(ms), 10, 4))

def noodles(hill, ms, thick, wide, sizes, sweeps, reach, count=60, nest=0.0):
    """Bundles of noodles that curl over each other. `nest`: how much narrower the heap gets towards its top, like pasta
    twirled on a fork."""
    for k in range(count):
        layer = k / count
        a, q = r.random() * tau, wide * math.sqrt(r.random()) * (1 - nest * layer)
        size, squash, lean = r.uniform(*sizes) * (1 - nest * layer), r.uniform(0.6, 1), r.random() * tau
        start, sweep = r.random() * tau, r.uniform(*sweeps) * (1 if nest else r.choice((-1, 1)))
        path = []
        for i in range(28):
            b, s = start + sweep * i / 27, size * (0.9 + 0.2 * i / 27)
            u, v = s * math.cos(b), s * squash * math.sin(b)
            x = q * math.cos(a) + u * math.cos(lean) - v * math.sin(lean)
            y = q * math.sin(a) + u * math.sin(lean) + v * math.cos(lean)
            dive = 0.09 * abs(2 * i / 27 - 1) ** 8  # both ends point down, so no cut ends are visible on top
            z = hill(x, y) - 0.05 + 0.07 * layer + 0.012 * math.sin(i * 0.4 + k) - dive
            path.append((x, y, max(0.06, hill.edge - 0.05, z)))
        bundle(path, r.choice((7, 11, 14)), thick, ms, reach)

def rings(sizes, highs, wall, outside, inside):
    """Slices of chilli or spring onion, with skin that is darker than the flesh."""
    s = Surface("ring", 0.45)
    flesh = s.step(s.reach(), min(sizes) * wall, max(sizes))
    s.color(s.mix(flesh, inside, s.patches(outside, inside, 22, 0.5, 0.9)))
    wave = lambda q: lambda a: 1 + 0.1 * math.sin(2 * a + q * 99) + 0.05 * math.sin(3 * a)
    return [lathe_mesh(soft_ring(q, q * wall, high, 0.4), s.m, 30, wave(q)) for q in sizes for high in highs]

def coriander():
    """Leaves with three notched lobes each."""
    s = Surface("coriander", 0.6)
    s.color(s.patches("24571f", "568f3c", 12))

    def leaf_of(size):
        def at(u, v):
            a = (v - 0.5) * 4.3
            q = size * u * (0.62 + 0.38 * abs(math.cos(a * 1.5)) ** 0.7) * (1 + 0.09 * math.cos(a * 9))
            z = size * (0.16 * math.sin(u * 3 + a) + 0.22 * u * u * math.cos(a * 3))
            return (q * math.cos(a), q * math.sin(a), z)

        stalk = tube_curve([(0, 0, 0), (-size * 0.6, 0.01, 0), (-size * 1.3, 0, 0.01)], 0.003, s.m, 6)
        return several([grid(14, 80, at, s.m)], [stalk])

    return [leaf_of(size) for size in (0.055, 0.065, 0.075)]

def basil(length, curl):
    s = Surface("basil", 0.6, glow=(0.02, 0.03, 0.01))
    s.color(s.patches("1f4f18", "4b8a2f", 9))
    wide = length * 0.34

    def at(u, v):
        side = v * 2 - 1
        form = math.sin(math.pi * u**0.75) ** 0.8
        vein = 0.005 * abs(math.sin((u - abs(side) * 0.22) * math.pi * 5.5)) * (1 - side * side) * form
        fold = wide * (curl * (0.25 * math.sin(u * math.pi) - 0.5 * side * side * form) + 0.25 * abs(side) * form)
        return (length * (u - 0.5), side * wide * form, fold + vein + 0.02 * math.sin(u * 3 + length * 40) * side)

    return grid(60, 30, at, s.m)

# ---- the dishes ----

def brownie():
    """Two pieces on a blue plate, with ice cream and chocolate sauce."""
    paper("ec8fa6")
    glaze = Surface("glaze", 0.45)
    glaze.color(glaze.patches("8fd0cf", "7fc2c3", 4)).bump(glaze.noise(14, 3), 0.004)
    foot = [(0.001, 0.012), (0.36, 0.0), (0.4, 0.006), (0.56, 0.03), (0.68, 0.085), (0.7, 0.108)]
    thrown(foot + [(0.695, 0.118), (0.678, 0.112), (0.56, 0.052), (0.44, 0.032), (0.001, 0.03)], glaze.m)

    cake = Surface("cake")
    crumb, crack = cake.noise(30, 8, rough=0.72), cake.step(cake.cracks(5.5, 0.3), 0.0, 0.035)
    crust = cake.step(cake.sum((cake.height(), 1), (cake.noise(16, 4), 0.04)), 0.082, 0.09)
    top = cake.mix(crack, "1f0d06", cake.patches("5b3420", "7d4f33", 9))
    cake.color(cake.mix(crust, cake.mix(cake.step(crumb, 0.42, 0.6), "170904", "5a2f19"), top))
    cake.rough(cake.step(crust, 0, 1, 0.85, 0.42))
    crinkled = cake.sum((crack, 0.45), (cake.noise(7, 5, twist=1.5), 0.65))
    cake.displace(cake.mix(crust, cake.sum((crumb, 1.1), (cake.noise(75, 6, rough=0.7), 0.5)), crinkled), 0.05)
    put(slab((0.56, 0.5, 0.17), cake.m), (0, 0, 0.12), (0, 0, 0.25))
    put(slab((0.53, 0.49, 0.17), cake.m), (0.02, 0.02, 0.292), (0, 0.02, -0.2))

    def scoop(a, down, coat=0.0):
        """Returns a point on the scoop of ice cream: at angle `a`, from the top (`down` = 0) to the ragged lower edge
        (1). `coat`: the thickness of a layer on it, such as sauce."""
        t = down * math.pi * 0.8
        d = V((math.sin(t) * math.cos(a), math.sin(t) * math.sin(a), math.cos(t)))
        q = 0.205 * (1 + 0.06 * noise.noise(d * 1.6)) + coat
        q += (0.002 if coat else 0.01) * noise.turbulence(V((d.x * 3, d.y * 3, d.z * 16)), 4, False)
        foot = max(0, down - 0.78) / 0.22
        return d * (q + foot * (0.035 + 0.05 * noise.noise(d * 5) + 0.02 * noise.noise(d * 14)))

    ice = Surface("ice", 0.5, "fff1d6", glow=(0.05, 0.035, 0.02))
    ice.bump(ice.sum((ice.noise(26, 8, (1, 1, 2.5), 0.7), 1), (ice.noise(90, 4), 1)), 0.012)
    put(grid(180, 360, lambda u, v: scoop(v * tau, u), ice.m, round_=True), (0.01, 0, 0.5))

    drops = ((-2.75, 0.16), (-2.15, 0.34), (-1.6, 0.12), (-1.1, 0.27), (-0.55, 0.4), (0.1, 0.2), (1.2, 0.3), (2.4, 0.3))

    def poured(u, v):
        a = v * tau
        end = 0.36 + 0.1 * noise.noise(V((math.cos(a) * 1.3, math.sin(a) * 1.3, 3)))
        for at, far in drops:
            off = (a - at + math.pi) % tau - math.pi
            end += far * math.exp(-((off / 0.14) ** 4))
        return scoop(a, u * end, 0.014 * (1 - u**10) ** 0.5 * (0.7 + 0.6 * u**4) - 0.002)

    put(grid(120, 360, poured, Surface("sauce", 0.2, "2b1207").m, round_=True), (0.01, 0, 0.5))

    bit = Surface("bit", 0.85)
    bit.color(bit.patches("1c0b05", "4a2413", 60)).bump(bit.noise(120, 4), 0.01)
    for _ in range(80):
        a, q = r.random() * tau, r.uniform(0.33, 0.62) if r.random() < 0.85 else r.uniform(0.72, 0.95)
        size = 0.005 + 0.018 * r.random() ** 6
        piece = ball_mesh(size, bit.m, 8, lambda x, y, z: (x * 1.2, y * (1 + 20 * x), z * 0.8))
        z = 0 if q > 0.7 else 0.035 + max(0, q - 0.45) * 0.22
        put(piece, (q * math.cos(a), q * math.sin(a), z + size * 0.6), (r.random() * 3, r.random() * 3, a))
    sun()
    look(24, 3.75, (0, 0, 0.34), 92, 0.25, 0.13)

def waffles():
    """A stack on a white plate, with butter, syrup and berries."""
    paper("f2b632")
    china = Surface("china", 0.3, "f6f1e8")
    foot = [(0.001, 0.012), (0.36, 0.0), (0.4, 0.006), (0.56, 0.03), (0.7, 0.075), (0.74, 0.1)]
    thrown(foot + [(0.735, 0.11), (0.715, 0.105), (0.56, 0.052), (0.44, 0.032), (0.001, 0.03)], china.m)

    wide, high, cell = 0.47, 0.115, 0.148

    def dough(x, y):
        """Returns the depth of the waffle's cell at x, y."""
        wall = min(cell / 2 - abs((t / cell + 0.5) % 1 - 0.5) * cell for t in (x, y))
        rim = wide - math.hypot(x, y)
        return 0.058 * soft_step(0.013, 0.034, wall) * soft_step(0.012, 0.04, rim)

    def at(u, v):
        a = v * tau
        if u <= 0.85:
            q = wide * u / 0.85
            x, y = q * math.cos(a), q * math.sin(a)
            return (x, y, high - dough(x, y) + 0.006 * noise.noise(V((x * 5, y * 5, 2))))
        t = (u - 0.85) / 0.15 * math.pi
        q = wide + (0.034 + 0.01 * noise.noise(V((math.cos(a) * 5, math.sin(a) * 5, 1)))) * math.sin(t)
        return (q * math.cos(a), q * math.sin(a), high / 2 * (1 + math.cos(t)))

    cake = Surface("waffle", 0.62, glow=(0.02, 0.01, 0.004))
    crust = cake.step(cake.sum((cake.height(), 1), (cake.noise(13, 5), 0.05)), high - 0.03, high + 0.028)
    cake.color(cake.mix(crust, cake.patches("e9a94e", "d98f36", 8), cake.patches("c0722a", "a2561a", 10)))
    cake.bump(cake.sum((cake.noise(60, 5, rough=0.7), 0.6), (cake.noise(20, 4), 0.5)), 0.012)
    waffle = grid(300, 640, at, cake.m, round_=True)
    for i, (x, y, turn) in enumerate(((0.02, 0.01, 0.5), (-0.03, 0.02, 1.1), (0.01, -0.01, 0.35))):
        put(waffle, (x, y, 0.04 + i * (high + 0.004)), (0, 0, turn))
    top = 0.04 + 3 * high + 0.008

    syrup = Surface("syrup", 0.08, "8a3a08", glow=(0.05, 0.015, 0.003))

    def pool(u, v):
        a = v * tau
        q = u * (0.36 + 0.1 * noise.noise(V((math.cos(a) * 1.6, math.sin(a) * 1.6, 8))))
        return (q * math.cos(a), q * math.sin(a), top - 0.03)

    put(grid(20, 200, pool, syrup.m, round_=True))
    for a, far in ((-1.9, 0.2), (-1.35, 0.31), (-0.8, 0.16), (-2.5, 0.26), (0.1, 0.2)):
        down = [(0.33, top - 0.012), (0.44, top - 0.004), (0.5, top - 0.02), (0.52, top - 0.07), (0.517, top - far)]
        line = [(q * math.cos(a) + 0.01, q * math.sin(a) - 0.01, z) for q, z in down]
        put(tube_curve(line, [0.02, 0.026, 0.024, 0.02, 0.031], syrup.m, 18))

    butter = Surface("butter", 0.32, "ffdf78", glow=(0.06, 0.04, 0.015))
    put(slab((0.19, 0.17, 0.065), butter.m), (-0.05, -0.05, top + 0.03), (0.03, 0.02, 0.5))

    blue = Surface("blueberry", 0.55)
    blue.color(blue.patches("1f2a5c", "56659c", 14))
    dent = lambda x, y, z: (x, y, z - 0.018 * math.exp(-(x * x + y * y) / 0.0002) if z > 0 else z)
    berry = ball_mesh((0.05, 0.05, 0.045), blue.m, 36, dent)
    red = Surface("raspberry", 0.35, "c2183c", glow=(0.05, 0.01, 0.01)).m
    drops = []
    for k in range(64):
        t, a = math.acos(1 - 1.75 * (k + 0.5) / 64), k * 2.39996
        where = (0.046 * math.sin(t) * math.cos(a), 0.046 * math.sin(t) * math.sin(a), 0.058 * math.cos(t))
        drops.append([ball_mesh(0.0135, red, 8), where])
    raspberry = several(*drops)
    for x, y, z in ((0.15, 0.02, 0.03), (0.2, -0.1, 0.02), (0.1, 0.14, 0.03), (-0.22, 0.1, 0.02)):
        put(berry, (x, y, top + z), (r.gauss(0, 0.5), r.gauss(0, 0.5), 0))
    for x, y, z in ((0.1, -0.16, 0.03), (0.0, 0.12, 0.04), (0.23, 0.08, 0.03)):
        lay(raspberry, (x, y, top + z), (r.gauss(0, 0.3), r.gauss(0, 0.3), 0))
    for x, y in ((-0.55, -0.24), (-0.62, -0.12), (0.6, -0.2)):
        put(berry, (x, y, 0.115), (0.4, 0.3, 0))
    lay(raspberry, (0.53, -0.33, 0.12), (1.2, 0.2, 0.4))
    put(basil(0.17, 0.5), (0.05, 0.05, top + 0.1), (0.2, -0.3, 0.9))
    put(basil(0.14, 0.5), (0.02, 0.07, top + 0.1), (0.3, -0.2, 2.6))
    sun()
    look(34, 3.85, (0, 0, 0.27), 92, 0.25, 0.15)

def soft_step(low, high, x):
    t = min(1, max(0, (x - low) / (high - low)))
    return t * t * (3 - 2 * t)

def lets_light_in(s):
    """Makes a material transparent for shadow and diffuse rays. Caustics aren't rendered, so a glass would otherwise
    shade its contents like an opaque object."""
    ray, clear, both = s.node("ShaderNodeLightPath"), s.node("ShaderNodeBsdfTransparent"), s.node("ShaderNodeMixShader")
    s.link(s.sum((ray.outputs["Is Shadow Ray"], 1), (ray.outputs["Is Diffuse Ray"], 1)), both.inputs[0])
    s.link(s.nodes["Principled BSDF"].outputs[0], both.inputs[1])
    s.link(clear.outputs[0], both.inputs[2])
    s.link(both.outputs[0], s.nodes["Material Output"].inputs["Surface"])

def mojito():
    """A tall glass with lime, mint and ice."""
    paper("f08a74")
    full, wall = 0.86, 0.014
    side = lambda z: 0.235 + 0.05 * z
    drink = Surface("drink", 0.12, glow=(0.1, 0.12, 0.06))
    tint = drink.mix(drink.step(drink.height(), 0.05, 0.8), "6ea82a", "cfe68e")
    drink.color(drink.mix(drink.step(drink.noise(7, 3, (1, 1, 0.6)), 0.45, 0.7), tint, "e6f3bd"))
    inner = [(0.001, 0.06), (side(0.06) - wall - 0.02, 0.06), (side(0.1) - wall, 0.1)]
    inner += [(side(full) - wall, full), (0.001, full)]
    put(lathe_mesh(inner, drink.m, 160))
    clear = Surface("glass", 0.02, "ffffff")
    clear.inputs["Transmission"].default_value = 1
    clear.inputs["IOR"].default_value = 1.12  # low, as a thin glass wall hardly refracts what is behind it
    lets_light_in(clear)
    rim = side(1.02)
    put(lathe_mesh([(0.001, 0), (side(0) - 0.02, 0), (side(0), 0.03), (rim, 1.02), (rim - wall, 1.02)], clear.m, 160))

    rind, pith = Surface("rind", 0.4), Surface("pith", 0.6, "eef5cf")
    rind.color(rind.patches("4f9a1f", "78b934", 12)).bump(rind.noise(70, 3), 0.004)
    flesh = Surface("flesh", 0.18, glow=(0.06, 0.08, 0.02))
    flesh.color(flesh.patches("a8d24a", "d3eb86", 16, stretch=(1, 1, 0.2))).bump(flesh.noise(40, 3), 0.004)
    size = 0.19
    parts = [[lathe_mesh(soft_disc(size, 0.036), rind.m, 90)],
        [lathe_mesh(soft_disc(size - 0.012, 0.04), pith.m, 90), (0, 0, -0.002)]]
    for k in range(9):
        a, half = k * tau / 9, tau / 18 - 0.055
        arc = [a + half * (i / 5 - 1) for i in range(11)]
        near = (0.028 * math.cos(a), 0.028 * math.sin(a))
        outline = [near] + [((size - 0.026) * math.cos(b), (size - 0.026) * math.sin(b)) for b in arc]
        parts.append([plate(outline, 0.046, flesh.m), (0, 0, -0.005)])
    lime = several(*parts)
    lay(lime, (0.245, -0.05, 1.05), (1.25, 0.0, 0.5))
    for x, z, turn in ((-0.07, 0.6, 0.1), (0.09, 0.3, -0.2)):
        q = side(z) - wall - 0.022
        lay(lime, (x, -math.sqrt(q * q - x * x), z), (math.pi / 2, 0, math.atan2(x, q)), 0.62)
    lay(lime, (-0.66, 0.2, 0.01), (0, 0, 0.4))
    lay(lime, (-0.46, 0.02, 0.035), (0.2, 0.1, 1.4))

    ice = Surface("ice", 0.08, "f4fbff", glow=(0.1, 0.12, 0.14))
    ice.inputs["Transmission"].default_value = 0.5
    ice.bump(ice.noise(9, 4), 0.02)
    lets_light_in(ice)
    cube = slab((0.17, 0.17, 0.16), ice.m)
    for x, y, z in ((-0.11, -0.1, 0.9), (0.08, -0.13, 0.88), (0.0, 0.1, 0.9), (-0.04, -0.02, 0.98)):
        put(cube, (x, y, z), (r.gauss(0, 0.4), r.gauss(0, 0.4), r.random() * 3))

    for k in range(9):
        a = k * 2.4
        at = (-0.1 + 0.06 * math.cos(a), -0.02 + 0.06 * math.sin(a), 1.08 + 0.012 * k)
        put(basil(r.uniform(0.2, 0.26), 0.5), at, (r.gauss(0, 0.2), -0.5 + 0.03 * k, a))
    for x, z, turn in ((-0.12, 0.36, 0.7), (0.13, 0.64, 2.2), (-0.02, 0.16, 2.7)):
        q = side(z) - wall + 0.001
        put(basil(0.15, 0.1), (x, -math.sqrt(q * q - x * x), z), (math.pi / 2, turn, math.atan2(x, q)))
    for x, y, turn in ((0.5, -0.06, 0.6), (0.62, 0.02, 2.4)):
        put(basil(0.2, 0.5), (x, y, 0.03), (0, 0, turn))
    put(tube_curve([(0.0, 0.06, 0.5), (0.06, 0.1, 1.0), (0.11, 0.14, 1.3)], 0.019, Surface("straw", 0.4, "fff7ee").m,
        20))
    sun()
    look(24, 4.5, (0, 0, 0.62), 84, 0.3, 0.13)

def orange():
    """A tall glass of orange drink with ice, basil and basil seeds, and oranges beside it."""
    paper("55ade0")
    full, wall = 1.06, 0.014
    side = lambda z: 0.2 + 0.055 * z
    drink = Surface("drink", 0.12)
    drink.inputs["Emission"].default_value = (1, 0.23, 0.0, 1)
    drink.inputs["Emission Strength"].default_value = 0.55
    tint = drink.mix(drink.step(drink.height(), 0.05, 0.85), "ff6a00", "ffa51c")
    drink.color(drink.mix(drink.step(drink.noise(6, 3, (1, 1, 0.5)), 0.5, 0.9), tint, "ffb02c"))
    inner = [(0.001, 0.06), (side(0.06) - wall - 0.02, 0.06), (side(0.1) - wall, 0.1)]
    inner += [(side(full) - wall, full), (0.001, full)]
    put(lathe_mesh(inner, drink.m, 160))
    clear = Surface("glass", 0.02, "ffffff")
    clear.inputs["Transmission"].default_value = 1
    clear.inputs["IOR"].default_value = 1.12
    lets_light_in(clear)
    rim = side(1.22)
    put(lathe_mesh([(0.001, 0), (side(0) - 0.02, 0), (side(0), 0.03), (rim, 1.22), (rim - wall, 1.22)], clear.m, 160))

    rind, pith = Surface("rind", 0.4), Surface("pith", 0.6, "ffe6b8")
    rind.color(rind.patches("f07c08", "ff9c1c", 12)).bump(rind.noise(70, 3), 0.004)
    flesh = Surface("flesh", 0.16, glow=(0.1, 0.04, 0.01))
    flesh.color(flesh.patches("ff7600", "ff9c1e", 16, stretch=(1, 1, 0.2))).bump(flesh.noise(40, 3), 0.004)
    size = 0.2

    def wheel(inside, pith):
        """A slice of orange. Behind the glass it needs materials with a stronger glow, or it would look grey there."""
        parts = [[lathe_mesh(soft_disc(size, 0.036), rind.m, 90)],
            [lathe_mesh(soft_disc(size - 0.013, 0.04), pith.m, 90), (0, 0, -0.002)]]
        for k in range(10):
            a, half = k * tau / 10, tau / 20 - 0.032
            arc = [a + half * (i / 5 - 1) for i in range(11)]
            near = (0.026 * math.cos(a), 0.026 * math.sin(a))
            outline = [near] + [((size - 0.027) * math.cos(b), (size - 0.027) * math.sin(b)) for b in arc]
            parts.append([plate(outline, 0.046, inside), (0, 0, -0.005)])
        return several(*parts)

    bright, pale = Surface("bright", 0.3, "ff8a10"), Surface("pale", 0.6, "ffe6b8")
    for s, tone, glow in ((flesh, (1, 0.3, 0.01, 1), 0.12), (pith, (1, 0.75, 0.4, 1), 0.12),
            (bright, (1, 0.24, 0.0, 1), 0.6), (pale, (1, 0.62, 0.2, 1), 0.6)):
        s.inputs["Emission"].default_value, s.inputs["Emission Strength"].default_value = tone, glow
    slice_, behind = wheel(flesh.m, pith), wheel(bright.m, pale)
    lay(slice_, (0.25, -0.05, 1.25), (1.25, 0.0, 0.5))
    for x, z in ((-0.05, 0.72), (0.06, 0.26)):
        q = side(z) - wall - 0.022
        lay(behind, (x, -math.sqrt(q * q - x * x), z), (math.pi / 2, 0, math.atan2(x, q)), 0.66)
    lay(slice_, (-0.5, -0.08, 0.012), (0, 0, 0.4))
    lay(slice_, (-0.64, 0.14, 0.04), (0.16, -0.12, 1.4))

    skin = Surface("skin", 0.36, glow=(0.06, 0.02, 0.004))
    skin.color(skin.patches("f27a0a", "ff9a22", 5)).bump(skin.noise(60, 3), 0.006)
    put(ball_mesh((0.235, 0.235, 0.225), skin.m, 90, lambda x, y,
        z: (x, y, z - 0.03 * math.exp(-(x * x + y * y) / 0.002) if z > 0 else z)), (0.62, 0.42, 0.22), (0.25, 0.2, 0))
    put(basil(0.27, 0.5), (0.58, 0.38, 0.47), (0.1, -0.3, 2.7))

    ice = Surface("ice", 0.08, "fdf6ea")
    ice.inputs["Transmission"].default_value = 0.35
    ice.bump(ice.noise(9, 4), 0.02)
    lets_light_in(ice)
    cube = slab((0.15, 0.15, 0.15), ice.m)
    for x, y, z in ((-0.1, -0.08, 1.09), (0.09, -0.09, 1.11), (0.0, 0.1, 1.12)):
        put(cube, (x, y, z), (r.gauss(0, 0.4), r.gauss(0, 0.4), r.random() * 3))

    seed = ball_mesh((0.0075, 0.0075, 0.011), Surface("seed", 0.3, "2a1a12").m, 10)
    for _ in range(46):  # basil seeds, floating just inside the glass
        a, z = -math.pi / 2 + r.uniform(-1.5, 1.5), 0.08 + 0.88 * r.random() ** 1.5
        q = side(z) - wall + 0.001
        put(seed, (q * math.cos(a), q * math.sin(a), z), (r.random() * 3, r.random() * 3, 0))

    for k in range(7):
        a = k * 2.4
        at = (-0.08 + 0.05 * math.cos(a), -0.03 + 0.05 * math.sin(a), 1.28 + 0.012 * k)
        put(basil(r.uniform(0.18, 0.24), 0.5), at, (r.gauss(0, 0.2), -0.5 + 0.03 * k, a))
    for x, y, turn in ((0.42, -0.16, 0.6), (0.54, -0.07, 2.4)):
        put(basil(0.18, 0.5), (x, y, 0.03), (0, 0, turn))
    put(tube_curve([(0.0, 0.06, 0.5), (0.06, 0.1, 1.2), (0.11, 0.14, 1.52)], 0.018, Surface("straw", 0.4, "fff7ee").m,
        20))
    sun()
    look(24, 5.0, (0, 0, 0.78), 84, 0.3, 0.13)

def slab(size, m):
    """A box with round edges, and a mesh that is dense enough for displacement."""
    b = bmesh.new()
    bmesh.ops.create_cube(b, size=2)
    bmesh.ops.subdivide_edges(b, edges=b.edges[:], cuts=170, use_grid_fill=True)
    half, soft = np.array(size) / 2, 0.014
    for v in b.verts:
        p = np.array(v.co) * half
        core = np.clip(p, soft - half, half - soft)
        v.co = core + (p - core) / max(np.linalg.norm(p - core), 1e-9) * soft
    d = bpy.data.meshes.new("slab")
    b.to_mesh(d)
    d.materials.append(m)
    d.polygons.foreach_set("use_smooth", [True] * len(d.polygons))
    return d

def biryani():
    """A yellow pot of rice in three colours, with chicken legs, fried onions and coriander."""
    paper("a996dc")
    enamel = Surface("enamel", 0.22)
    enamel.color(enamel.patches("f2b01e", "e9a414", 3)).bump(enamel.noise(9, 3), 0.003)
    thrown(
        [(0.001, 0.02), (0.5, 0.0), (0.55, 0.012), (0.585, 0.05), (0.6, 0.12), (0.635, 0.47), (0.65, 0.48)]
        + [(0.655, 0.5), (0.645, 0.512), (0.625, 0.508), (0.615, 0.47), (0.6, 0.3)],
        enamel.m,
        0,
    )
    for s in (-1, 1):
        bow = [(0.6, -0.16), (0.68, -0.165), (0.77, -0.13), (0.79, 0), (0.77, 0.13), (0.68, 0.165), (0.6, 0.16)]
        put(tube_curve([(s * x, y, 0.43) for x, y in bow], 0.031, enamel.m, 20, 10))

    hill = Hill(0.67, 0.47, 0.6, 2.2, 0.03)
    hill.fill(Surface("rice below", 0.9, "e2bf7c").m, 0.02, 0.6)
    grains = []
    for tone in ("f8edd6", "f3e3c2", "ecd6a4", "f9bd2c", "ee8f16"):
        m = Surface("rice", 0.5, tone, glow=(0.01, 0.008, 0.005)).m
        bent = lambda k: lambda x, y, z: (x, y + k * x * x, z)
        grains.append([ball_mesh((size, 0.0068, 0.0064), m, 8, bent(k)) for size,
            k in ((0.037, 3), (0.042, -2), (0.031, 5))])
    for _ in range(11500):
        a, q = r.random() * tau, hill.reach * math.sqrt(r.random())
        x, y = q * math.cos(a), q * math.sin(a)
        patch = noise.noise(V((x * 3.4, y * 3.4, 7))) + r.uniform(-0.22, 0.22)
        kind = 4 if patch > 0.3 else 3 if patch > 0.1 else 2 if patch < -0.36 else r.randrange(2)
        turn = (r.gauss(0, 0.3), r.gauss(0, 0.32), r.random() * tau)
        put(r.choice(grains[kind]), (x, y, hill(x, y) + r.uniform(-0.02, 0.014)), turn, r.uniform(0.85, 1.1))

    leg = chicken_leg()
    for x, y, turn, lean, size in (
        (-0.26, 0.0, 2.5, 1.35, 0.85),
        (0.2, -0.1, 0.75, 1.45, 0.82),
        (0.16, 0.24, -0.5, 1.2, 0.85),
        (-0.06, -0.3, 1.75, 1.4, 0.78),
    ):
        lay(leg, (x, y, hill(x, y) + 0.05), (lean, 0.2, turn), size)

    onions = []
    for i in range(18):
        turn, size, far = r.random() * 9, r.uniform(0.03, 0.07), r.uniform(1.2, 3.6)
        line = []
        for j in range(11):
            b = turn + j / 10 * far
            line.append((size * r.uniform(0.8, 1.2) * math.cos(b), size * 0.7 * math.sin(b * 1.2), r.uniform(0, 0.014)))
        thick = [0.002] + [r.uniform(0.003, 0.0062) for _ in range(9)] + [0.001]
        onions.append(tube_curve(line, thick, Surface("onion", 0.5, ("7a3a12", "a35a1e", "4f210b")[i % 3]).m, 8))
    hill.strew(onions, 230, 0.22, 0.028, 0.5)
    hill.strew(coriander(), 34, 0.3, 0.03)
    hill.strew(coriander(), 8, 0.07, 0.11, 0.5)
    sun()
    look(47, 3.7, (0, -0.02, 0.46), 88, 0.35, 0.1)

def chicken_leg():
    meat = Surface("chicken", glow=(0.03, 0.01, 0.005))
    form = meat.noise(7, 8, rough=0.65)
    roasted = meat.mix(meat.step(form, 0.36, 0.64), "7a2208", "c8661c")
    meat.color(meat.mix(meat.step(meat.noise(11, 12, rough=0.8), 0.45, 0.6), roasted, "2c0f08"))
    meat.rough(meat.step(meat.noise(18, 4), 0.35, 0.65, 0.3, 0.65))
    meat.displace(meat.sum((form, 0.7), (meat.noise(38, 6, rough=0.7), 0.3)), 0.065)
    wide = (0.001, 0.06, 0.105, 0.135, 0.14, 0.118, 0.08, 0.05, 0.042, 0.03)
    high = (-0.24, -0.235, -0.2, -0.13, -0.05, 0.04, 0.12, 0.18, 0.205, 0.21)
    steps = np.linspace(0, len(wide) - 1, 90)
    outline = [(np.interp(s, range(len(wide)), wide), np.interp(s, range(len(high)), high)) for s in steps]
    bone = Surface("bone", 0.6)
    bone.color(bone.patches("c9ab80", "7d5232", 16))
    return several(
        [lathe_mesh(outline, meat.m, 120, lambda a: 1 + 0.1 * math.sin(a + 0.5) + 0.05 * math.sin(2 * a))],
        [tube_curve([(0, 0, 0.15), (0, 0, 0.24), (0, 0, 0.3)], [0.022, 0.019, 0.024], bone.m, 14)],
        [ball_mesh((0.034, 0.026, 0.022), bone.m, 16), (0.012, 0, 0.31)],
        [ball_mesh((0.03, 0.026, 0.022), bone.m, 16), (-0.014, 0, 0.308)],
    )

def bowl(tone, spots):
    clay = Surface("clay")
    clay.color(clay.patches(tone, spots, 38, 0.52, 0.66, detail=8, rough=0.7))
    clay.rough(clay.step(clay.noise(12, 4), 0.3, 0.7, 0.38, 0.62)).bump(clay.noise(9, 6, (1, 1, 6)), 0.01)
    thrown(
        [(0.001, 0.03), (0.26, 0.03), (0.27, 0.0), (0.3, 0.0), (0.31, 0.035), (0.44, 0.08), (0.55, 0.17)]
        + [(0.615, 0.3), (0.625, 0.345), (0.618, 0.354), (0.605, 0.348), (0.59, 0.29), (0.53, 0.18)]
        + [(0.42, 0.1), (0.001, 0.06)],
        clay.m,
    )

def chilli_noodles():
    """A dark bowl on black marble, with chillies, spring onions and sesame."""
    table(0.3, (3.2, 4.8), (0.1, 0.35), 0.5)
    bowl("23282b", "5a5047")
    hill = Hill(0.42, 0.24, 0.56)
    hill.fill(Surface("sauce", 0.8, "6a2708").m, 0.06, 0.5)
    ms = pasta((("e9a548", "b04014"), ("e39a3d", "9c340e"), ("efb257", "c4521a")))
    noodles(hill, ms, 0.0088, 0.36, (0.13, 0.34), (2.0, 4.6), 0.54, 80)
    chilli = rings((0.021, 0.026, 0.031), (0.007, 0.012), 0.8, "8f0f08", "c93a1c")
    hill.strew(chilli, 50, 0.22, 0.05, 0.4, (0.05, -0.08))
    onion = rings((0.013, 0.016, 0.02), (0.009, 0.016, 0.03), 0.78, "2f6a20", "a8c277")
    hill.strew(onion, 130, 0.19, 0.05, 0.6, (-0.06, 0.04))
    flake = Surface("flake", 0.6, "6e1207").m
    hill.strew([ball_mesh((0.009, 0.006, 0.002), flake, 6), ball_mesh((0.006, 0.005, 0.002), flake, 6)], 220, 0.25,
        0.045)
    hill.strew([ball_mesh((0.0105, 0.0062, 0.0035), Surface("sesame", 0.55, "ecd9b0").m, 8)], 170, 0.22, 0.052, 0.6)
    wood = Surface("wood", 0.5)
    wood.color(wood.patches("3a1c10", "6b3a20", 20, stretch=(0.1, 1, 1)))
    for y, turn in ((0.24, 0.62), (0.29, 0.66)):
        stick = tube_curve([(-0.9, 0, 0), (0, 0, 0), (0.9, 0, 0)], [0.01, 0.015, 0.019], wood.m, 14)
        put(stick, (0.42, y, 0.4), (0, -0.06, turn))
    window(235, (1.3, 1.6))
    look(38, 2.6, (0.0, -0.02, 0.27), 72, 0.16)

def sauce_noodles():
    """A pale bowl on black marble: noodles in tomato sauce, with roasted tomatoes, basil and cheese."""
    table(0.3, (3.2, 4.8), (0.4, 0.1), 2.1)
    bowl("ded2bd", "a98f6c")
    hill = Hill(0.42, 0.24, 0.56)
    hill.fill(Surface("sauce", 0.45, "8f2409").m, 0.06, 0.5)
    ms = pasta((("ecc27a", "c4451a"), ("e6b768", "b53a15"), ("f0cb88", "cf5a24")))
    noodles(hill, ms, 0.0125, 0.34, (0.15, 0.34), (2.0, 4.6), 0.54, 64)
    tomatoes = roasted_tomatoes()
    for x, y in ((0.16, 0.1), (-0.2, 0.05), (0.0, -0.2), (0.3, -0.12), (-0.1, 0.28)):
        put(r.choice(tomatoes), (x, y, hill(x, y) + 0.05), (r.gauss(0, 0.6), r.gauss(0, 0.6), r.random() * tau))
    for x, y, length, turn in ((0.03, 0.0, 0.2, 0.5), (-0.06, 0.04, 0.18, 2.4), (0.06, 0.07, 0.15, 4.3)):
        put(basil(length, 0.4), (x, y, hill(x, y) + 0.09), (r.gauss(0, 0.25), r.gauss(0, 0.25), turn))
    cheese = Surface("cheese", 0.6, "efdca6", glow=(0.02, 0.015, 0.01)).m
    hill.strew([ball_mesh((0.02, 0.006, 0.004), cheese, 6), ball_mesh((0.013, 0.005, 0.004), cheese, 6)], 110, 0.26,
        0.05, 0.5)
    window(210, (1.3, 1.6))
    look(40, 2.6, (0.0, -0.02, 0.27), 72, 0.16)

def tomato_noodles():
    """From above: a nest of spaghetti on an old plate, with roasted tomatoes, basil and cheese."""
    # use only the corner of the photograph that shows bare wood
    table(0.75, (8.2, 5.35), (0.86, 0.25))
    plate_ = Surface("stoneware")
    edge = plate_.sum((plate_.reach(), 1), (plate_.noise(5, 5), 0.06))
    glaze = plate_.mix(plate_.step(plate_.noise(90, 2), 0.7, 0.75), plate_.patches("d9d0bf", "cdc1ac", 3), "8a6a4b")
    plate_.color(plate_.mix(plate_.step(edge, 0.755, 0.775), glaze, "6e452a"))
    plate_.rough(plate_.step(plate_.noise(7, 4), 0.3, 0.7, 0.32, 0.55)).bump(plate_.noise(8, 4), 0.006)
    thrown(
        [(0.001, 0.015), (0.4, 0.0), (0.44, 0.006), (0.6, 0.035), (0.72, 0.085), (0.75, 0.105), (0.748, 0.116)]
        + [(0.73, 0.114), (0.62, 0.07), (0.52, 0.045), (0.46, 0.038), (0.001, 0.036)],
        plate_.m,
    )
    hill = Hill(0.25, 0.05, 0.47, 2.2)
    sauce = Surface("sauce", 0.35)
    sauce.color(sauce.patches("9c2a10", "c9511f", 12, 0.4, 0.6)).bump(sauce.noise(20, 6), 0.02)

    def puddle(u, v):
        a = v * tau
        q = u * (0.42 + 0.05 * noise.noise(V((math.cos(a) * 2, math.sin(a) * 2, 4))))
        return (q * math.cos(a), q * math.sin(a), 0.038 + 0.014 * (1 - u**8) + 0.1 * (1 - u))

    put(grid(40, 120, puddle, sauce.m, round_=True))
    ms = pasta((("ecc27a", "c4551f"), ("e6b768", "b84a20"), ("f0cb88", "cf6a2c")))
    noodles(hill, ms, 0.0094, 0.17, (0.2, 0.36), (2.6, 5.2), 0.52, nest=0.42)

    tomatoes = roasted_tomatoes()
    for x, y in (
        *((0.2, 0.1), (0.13, -0.15), (-0.2, -0.05), (-0.08, 0.2), (0.03, 0.04)),
        *((0.4, -0.16), (-0.34, 0.26), (-0.27, -0.3), (0.25, 0.34)),
    ):
        turn = (r.gauss(0, 0.6), r.gauss(0, 0.6), r.random() * tau)
        put(r.choice(tomatoes), (x, y, max(0.1, hill(x, y) + 0.05)), turn)
    for x, y, z, length, turn in (
        (0.03, -0.08, 0.33, 0.2, 0.5),
        (-0.07, -0.03, 0.32, 0.18, 2.3),
        (0.09, -0.01, 0.34, 0.14, 4.2),
        (-0.3, 0.1, 0.26, 0.19, 1.0),
        (0.3, -0.04, 0.25, 0.14, 3.0),
        (-0.02, -0.33, 0.22, 0.15, 5.4),
    ):
        put(basil(length, 0.4), (x, y, z), (r.gauss(0, 0.25), r.gauss(0, 0.25), turn))

    cheese = Surface("cheese", 0.6, "efdca6", glow=(0.02, 0.015, 0.01))
    flakes = []
    for k in range(4):
        ragged = lambda a, far: 1 + 0.3 * noise.noise(V((math.cos(a) * far, math.sin(a) * far, k * 5)))
        turns = [i / 26 * tau for i in range(26)]
        line = [(0.036 * ragged(a, 2) * math.cos(a), 0.016 * ragged(a, 3) * math.sin(a)) for a in turns]
        flakes.append(plate(line, 0.005, cheese.m, 0.3))
    hill.strew(flakes, 50, 0.2, 0.045, 0.5)
    hill.strew([ball_mesh(0.0045, Surface("pepper", 0.7, "1d1511").m, 5)], 130, 0.25, 0.035, reach=0.42)
    window(160, (0.8, 1.2))
    look(70, 2.5, (-0.06, 0.04, 0.08), 72, 0.2)

def roasted_tomatoes():
    s = Surface("tomato", glow=(0.05, 0.01, 0.005))
    wrinkles = s.noise(9, 7, (1, 1, 0.5), 0.6)
    burnt = s.step(s.noise(10, 9, rough=0.75), 0.5, 0.64)
    s.color(s.mix(burnt, s.mix(s.step(wrinkles, 0.35, 0.65), "8e1409", "c93a17"), "2a0c07"))
    s.rough(s.step(s.noise(25, 4), 0.4, 0.6, 0.2, 0.5)).displace(wrinkles, 0.024)

    def form(x, y, z):
        """Turns a point of a ball into one of a tomato: flatter below, with a dent on top where the stalk was."""
        return (x, y, z * (1 - 0.12 * math.exp(-(x * x + y * y) / 0.0008)) if z > 0 else z * 0.9)

    return [ball_mesh((size, size, size * 0.87), s.m, 48, form) for size in (0.068, 0.078, 0.086)]

bright = {"brownie": brownie, "biryani": biryani, "waffles": waffles, "mojito": mojito, "orange": orange}
dark = {"chilli_noodles": chilli_noodles, "tomato_noodles": tomato_noodles, "sauce_noodles": sauce_noodles}
(bright | dark)[job.scene]()
if job.scene in bright:
    film(64)
else:
    film(64, 0.7, view="Filmic", look="High Contrast")
