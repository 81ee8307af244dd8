# Pizzas, their pan, leaves and toppings, all seen from above. The names of the pictures are at the end of this file.
import random

from ingredients import *

what, more = job.scene, job.args
dice = random.Random(what)

# ---- the pizza itself: a photograph on a round mesh that rises towards the crust ----

def dough(picture, turn=0.0):
    image = bpy.data.images.load(os.path.abspath(picture))
    n = image.size[0]
    px = np.array(image.pixels[:], np.float32).reshape(n, n, 4)
    gray = px[..., :3].mean(2)
    k = 9
    soft = gray.copy()
    for axis in (0, 1):  # blurs the picture: a moving average, applied twice
        for _ in range(2):
            c = np.cumsum(np.pad(soft, [(k, k) if a == axis else (0, 0) for a in (0, 1)], mode="edge"), axis)
            soft = (np.take(c, range(2 * k, n + 2 * k), axis) - np.take(c, range(0, n), axis)) / (2 * k)

    def height(x, y):
        q = min(1, math.hypot(x, y))
        i, j = min(n - 1, int((y * 0.965 + 1) / 2 * n)), min(n - 1, int((x * 0.965 + 1) / 2 * n))
        crust = 0.075 * math.exp(-(((q - 0.9) / 0.085) ** 2)) - 0.09 * max(0, q - 0.93) / 0.07
        return crust + 0.045 * (soft[i, j] - 0.5)

    m = mat("pizza", (1, 1, 1), 0.42)
    nt = m.node_tree
    t = nt.nodes.new("ShaderNodeTexImage")
    t.image = image
    I = nt.nodes["Principled BSDF"].inputs
    nt.links.new(t.outputs[0], I["Base Color"])
    I["Clearcoat"].default_value = 0.25
    I["Clearcoat Roughness"].default_value = 0.25
    b = nt.nodes.new("ShaderNodeBump")
    b.inputs["Strength"].default_value = 0.35
    b.inputs["Distance"].default_value = 0.015
    nt.links.new(t.outputs[0], b.inputs["Height"])
    nt.links.new(b.outputs[0], I["Normal"])

    def at(u, v):
        a = v * tau
        wobble = 1 + 0.008 * math.sin(3 * a + 1) + 0.006 * math.sin(5 * a + turn * 3)
        x, y = u * math.cos(a), u * math.sin(a)
        return (x * wobble, y * wobble, height(x, y))

    d = grid(150, 360, at, m, round_=True)
    uv = d.uv_layers.new()
    xy = np.zeros(len(d.vertices) * 3, np.float32)
    d.vertices.foreach_get("co", xy)
    xy = xy.reshape(-1, 3)[:, :2]
    loops = np.zeros(len(d.loops), np.int32)
    d.loops.foreach_get("vertex_index", loops)
    uv.data.foreach_set("uv", ((xy[loops] * 0.95 + 1) / 2).ravel())
    return put(d), height

def places(n, gap, seed, limit=0.76, taken=()):
    """Returns up to `n` random points [(x, y, gap), ...] that keep their distance from each other, and from those
    `taken`."""
    r = random.Random(seed)
    found = []
    for _ in range(6000):
        if len(found) == n:
            break
        a, q = r.random() * tau, limit * math.sqrt(r.random())
        x, y = q * math.cos(a), q * math.sin(a)
        if all(math.hypot(x - u, y - v) > gap for u, v, *_ in found) and all(
            math.hypot(x - u, y - v) > (gap + g) / 2 for u, v, g in taken
        ):
            found.append((x, y, gap))
    return found

def scatter(pieces, spots, height, size=1.0, sink=0.006, tilt=0.12, seed=1):
    r = random.Random(seed)
    for i, (x, y, *_) in enumerate(spots):
        lay(
            pieces[i % len(pieces)],
            (x, y, height(x, y) - sink * size),
            (r.uniform(-tilt, tilt), r.uniform(-tilt, tilt), r.random() * tau),
            size * r.uniform(0.92, 1.1),
        )

def studio(size=1.0, exposure=0.0, samples=48):
    """Renders the picture, always with the same light: from above and a little from the left."""
    area((-1.6 * size, 2.4 * size, 3.4 * size), (0, 0, 0), 100 * size * size, 2.0 * size, col=(1, 0.97, 0.92))
    area((2.6 * size, -1.6 * size, 2.2 * size), (0, 0, 0), 14 * size * size, 2.4 * size, col=(1, 0.93, 0.85))
    world((1, 0.98, 0.96), 0.55)
    film(samples, exposure, alpha=True)

def from_above(width, res, at=(0, 0)):
    camera((*at, 6), (*at, 0), 50, *(res if isinstance(res, tuple) else (res, res)))
    scene.camera.rotation_euler = (0, 0, 0)
    scene.camera.data.type = "ORTHO"
    scene.camera.data.ortho_scale = width

# ---- pictures ----

kinds = {
    "corn": corn,
    "mushroom": mushroom,
    "olive": olive,
    "chilli": chilli,
    "garlic": garlic,
    "onion": onion,
    "tomato": tomato,
}

def piece(kind, number):
    """A single piece of a topping, for the animations in which toppings fall."""
    lay(kinds[kind]()[int(number)], turn=(0, 0, dice.random() * tau))
    from_above(
        {
            "corn": 0.13,
            "olive": 0.16,
            "chilli": 0.15,
            "garlic": 0.19,
            "mushroom": 0.36,
            "onion": 0.39,
            "tomato": 0.39,
        }[kind],
        192,
    )
    studio()

def heap(kind):
    """A handful of a topping, for the list of toppings."""
    pieces = kinds[kind]()
    if kind == "corn":
        r = random.Random(5)
        for i in range(52):
            a, q = i * 2.4, 0.19 * math.sqrt(i / 52)
            lay(
                pieces[i % 3],
                (q * math.cos(a), q * math.sin(a), 0.10 * (1 - (q / 0.2) ** 2)),
                (r.uniform(-0.5, 0.5), r.uniform(-0.5, 0.5), r.random() * tau),
                1.25,
            )
        width = 0.6
    elif kind == "chilli":
        lay(whole_chilli(0.34, 0.46), (0.02, 0.05, 0), (0, 0, -0.62))
        lay(whole_chilli(-0.3, 0.4), (0.0, -0.05, 0.01), (0, 0, -0.32))
        for i, (x, y) in enumerate(((-0.13, -0.13), (0.15, 0.13), (-0.02, -0.2))):
            lay(pieces[i], (x, y, 0), (0, 0, i), 1.15)
        width = 0.8
    elif kind == "garlic":
        for i, (x, y, a, s) in enumerate(
            ((-0.06, 0.1, 0.35, 1.0), (0.07, 0.0, 2.5, 0.94), (-0.06, -0.07, -0.5, 1.05))
        ):
            lay(clove(), (x, y, i * 0.02), (0, 0, a), s)
        for i, (x, y, a) in enumerate(((0.13, -0.12, 0.6), (-0.17, 0.0, 1.9), (0.12, 0.13, 0.2), (0.02, -0.17, 2.8))):
            lay(pieces[i % 3], (x, y, 0), (0, 0, a))
        width = 0.52
    else:
        spots, width = {
            "mushroom": ([(-0.1, 0.08, 0.35), (0.12, 0.03, -0.5), (-0.02, -0.12, 2.9)], 0.66),
            "olive": (
                [(-0.075, 0.065, 0), (0.065, 0.075, 1), (0.0, -0.03, 2), (-0.1, -0.07, 1), (0.1, -0.05, 0)],
                0.36,
            ),
            "onion": ([(-0.05, 0.05, 0), (0.1, 0.04, 1), (0.01, -0.1, 2)], 0.62),
            "tomato": ([(-0.09, 0.06, 0.4), (0.1, 0.05, 1.4), (0.0, -0.09, 2.4)], 0.64),
        }[kind]
        for i, (x, y, a) in enumerate(spots):
            lay(
                pieces[i % len(pieces)],
                (x, y, i * 0.034),
                (0.08 * math.sin(i * 2), 0.08 * math.cos(i * 3), a),
            )
    from_above(width, 320)
    studio()

def mozzarella():
    pieces = []
    for k in range(3):
        r = 0.13 + 0.02 * k

        def at(u, v, r=r, k=k):
            a = v * tau
            edge = (
                1 + 0.14 * math.sin(2 * a + k) + 0.07 * math.sin(3 * a + k * 2) + 0.03 * math.sin(5 * a + k)
            )
            return (
                r * u * edge * math.cos(a),
                r * u * edge * math.sin(a),
                0.024 * (1 - u**3) * (1 + 0.12 * math.sin(5 * u + 2 * a)),
            )

        pieces.append(
            several(
                [
                    grid(
                        20,
                        72,
                        at,
                        skin("fff7e6", rough=0.3, spots="f3cf8f", scale=9, amount=0.22, bump=0.35, wet=0.5),
                        round_=True,
                    )
                ]
            )
        )
    return pieces

def baked(name, doughs):
    """Makes one of six pizzas that are easy to tell apart. `doughs`: the folder with the photographs of the doughs."""
    base, turn = {
        "a": ("cheese", 0.4),
        "b": ("red", 2.0),
        "c": ("white", 3.3),
        "d": ("red", 4.4),
        "e": ("cheese", 5.4),
        "f": ("gold", 1.2),
    }[name]
    _, height = dough(f"{doughs}/dough-{base}.png")
    taken = []

    def add(pieces, n, gap, seed, **more):
        spots = places(n, gap, seed, more.pop("limit", 0.74), taken if more.pop("apart", True) else ())
        taken.extend(spots)
        scatter(pieces, spots, height, seed=seed, **more)

    if name == "a":  # onions, peppers, garlic
        add(onion(), 11, 0.3, 3, size=1.05, tilt=0.08)
        add(pepper(), 13, 0.2, 5, size=1.15, apart=False)
        add(pepper("d8261c", "f0604a"), 7, 0.25, 15, apart=False)
        add(garlic(), 16, 0.12, 7)
        add([leaf(0.16, 0.05)], 6, 0.3, 9, apart=False, sink=-0.02)
    elif name == "b":  # tomato, mozzarella, basil
        add(tomato(), 8, 0.4, 8, size=1.08, sink=0.014, limit=0.66)
        add(mozzarella(), 10, 0.27, 4, size=1.0, tilt=0.02, sink=0.008)
        add(
            [leaf(), leaf(0.28, 0.085), leaf(0.2, 0.065, 0.5)],
            8,
            0.32,
            2,
            apart=False,
            sink=-0.035,
            limit=0.62,
        )
    elif name == "c":  # corn and mushrooms
        add(mushroom(), 15, 0.29, 6, size=1.12)
        add(corn(), 130, 0.055, 3, size=1.12, tilt=0.5, sink=0.012, limit=0.78)
        add([leaf(0.12, 0.035)], 7, 0.3, 9, apart=False, sink=-0.02)
    elif name == "d":  # chillies, salami and olives
        add(
            [whole_chilli(0.5, 0.44), whole_chilli(-0.45, 0.4), whole_chilli(0.3, 0.38)],
            7,
            0.42,
            5,
            limit=0.6,
            sink=0.012,
        )
        add(salami(), 8, 0.3, 12, size=0.95)
        add(chilli(), 24, 0.12, 4, size=1.15)
        add(olive(), 10, 0.14, 6)
    elif name == "e":  # salami and olives
        add(salami(), 17, 0.315, 21, size=1.08, limit=0.72)
        add(olive(), 16, 0.16, 8, size=1.12, apart=False, sink=-0.02)
        add([leaf(0.15, 0.045)], 8, 0.26, 4, apart=False, sink=-0.03)
    else:  # paneer, peppers, red onion
        add(paneer(), 24, 0.2, 5, size=1.3, tilt=0.1)
        add(pepper(), 16, 0.17, 3, size=1.35, apart=False, sink=-0.004)
        add(pepper("e0301c", "f4664c"), 8, 0.24, 11, size=1.3, apart=False, sink=-0.004)
        add(onion()[1:], 6, 0.3, 10, size=0.95, apart=False)
        add([leaf(0.1, 0.03, tone="3f8f2c")], 12, 0.18, 9, apart=False, sink=-0.085)
    for o in list(scene.objects):  # turns everything but the light
        if not o.parent and o.type in ("MESH", "EMPTY", "CURVE"):
            o.matrix_world = M4.Rotation(turn, 4, "Z") @ o.matrix_basis

def pizza(name, doughs):
    baked(name, doughs)
    from_above(2.06, 500)
    studio(2.2, 0.12, 48)

def pan():
    """The steel pan under a pizza. Its middle is dark from the pizza's shadow."""
    profile = [
        (0.001, 0.0),
        (0.5, 0),
        (0.8, 0),
        (0.845, 0.006),
        (0.875, 0.03),
        (0.915, 0.085),
        (0.94, 0.105),
        (0.962, 0.112),
        (0.985, 0.105),
        (0.998, 0.085),
        (0.99, 0.06),
    ]
    fine = []
    for (r, z), (r2, z2) in zip(profile, profile[1:]):
        fine += [(r + (r2 - r) * i / 5, z + (z2 - z) * i / 5) for i in range(5)]
    put(
        lathe_mesh(
            fine + [profile[-1]],
            skin("3b3d45", rough=0.36, spots="2c2e35", scale=4, amount=0.5, wet=0.5, Metallic=0.75),
            200,
        )
    )
    put(lathe_mesh([(0.001, 0.003), (0.79, 0.003)], skin("17171b", rough=0.5, wet=0.1), 120))
    area((0.6, 3.5, 2.0), (0, 0, 0), 160, 1.5, col=(1, 0.95, 0.9))
    from_above(2.0, 560)
    studio(2.2)

def leafs():
    """A wreath of basil and rosemary that is partly hidden by the pan."""
    r = random.Random(11)
    tones = (("2a7a24", "4c9a33"), ("1f6a22", "3a8a2e"), ("3b8c2a", "69ab42"), ("4a8f3a", "7fb45a"))
    leaves = [
        leaf(0.42, w, c, t, l)
        for (t, l), w, c in zip(
            tones * 2, (0.13, 0.155, 0.12, 0.14) * 2, (0.3, 0.18, 0.42, 0.25, 0.12, 0.35, 0.22, 0.4)
        )
    ]
    needle = ball_mesh((0.062, 0.0085, 0.004), skin("4f7d56", rough=0.6, spots="7ba080", scale=20, wet=0.05), 10)
    for i in range(9):  # twigs of rosemary
        a = (i + r.uniform(-0.25, 0.25)) / 9 * tau
        bend = r.uniform(-0.25, 0.25)
        line = [
            (
                (0.5 + 0.5 * t) * math.cos(a + bend * t * t),
                (0.5 + 0.5 * t) * math.sin(a + bend * t * t),
                0.06 + 0.03 * t,
            )
            for t in [k / 12 for k in range(13)]
        ]
        put(tube_curve(line, [0.009 - 0.0005 * k for k in range(13)], skin("7a6a48", rough=0.8)))
        for k in range(46):
            t = k / 46
            x, y, z = line[min(12, int(t * 13))]
            lay(
                needle,
                (x + r.uniform(-0.012, 0.012), y + r.uniform(-0.012, 0.012), z + 0.01),
                (0, -0.35, a + (1 if k % 2 else -1) * r.uniform(0.35, 0.95)),
                1.1 - 0.45 * t,
            )
    for i in range(58):
        a = i * 2.39996 + r.uniform(-0.1, 0.1)
        size = r.uniform(0.5, 1.12)
        q = r.uniform(0.86, 0.98) - 0.2 * size
        lay(
            leaves[r.randrange(8)],
            (q * math.cos(a), q * math.sin(a), 0.03 + 0.16 * (i / 58)),
            (r.uniform(-0.45, 0.45), r.uniform(-0.2, 0.1), a + r.uniform(-0.75, 0.75)),
            size,
        )
    from_above(2.24, 680)
    studio(2.2)

{"piece": piece, "heap": heap, "pizza": pizza, "pan": pan, "leafs": leafs}[what](*more)
