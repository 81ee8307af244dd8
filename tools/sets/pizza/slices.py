# Sliced vegetables, computed point by point: each point has a height, a colour and an opacity (`cover`). Sizes are as
# in ingredients.py.
import numpy as np
from shapes import *

lattice = np.random.default_rng(4).random((256, 256))

def cloud(x, y, scale, seed=0):
    """Soft noise from 0 to 1."""
    total = 0
    for octave, share in enumerate((0.57, 0.28, 0.15)):
        u, v = (c * scale * 2**octave + seed * 17.3 + octave * 31.7 for c in (x, y))
        i, j = np.floor(u).astype(int), np.floor(v).astype(int)
        u, v = (t * t * (3 - 2 * t) for t in (u - i, v - j))
        at = lambda di, dj: lattice[(i + di) % 256, (j + dj) % 256]
        total += share * ((at(0, 0) * (1 - u) + at(1, 0) * u) * (1 - v) + (at(0, 1) * (1 - u) + at(1, 1) * u) * v)
    return total

def rise(a, b, x):
    """Rises smoothly from 0 at `a` to 1 at `b`."""
    t = np.clip((x - a) / (b - a), 0, 1)
    return t * t * (3 - 2 * t)

class Paint:
    """The colours of all points. add() blends another colour over them."""

    def __init__(self, code, like):
        self.color = np.ones((*like.shape, 3)) * rgb(code)

    def add(self, code, amount):
        amount = np.clip(amount, 0, 1)[..., None]
        self.color = self.color * (1 - amount) + np.array(rgb(code)) * amount

def surface(rough, wet):
    """Returns a material that shows the colours and the opacity stored in the points of a mesh."""
    key = ("painted", rough, wet)
    if key not in made:
        m = made[key] = mat("painted", (1, 1, 1), rough)
        nodes, link = m.node_tree.nodes, m.node_tree.links.new
        inputs = nodes["Principled BSDF"].inputs
        inputs["Clearcoat"].default_value, inputs["Clearcoat Roughness"].default_value = wet, 0.3
        colors = nodes.new("ShaderNodeAttribute")
        colors.attribute_name = "paint"
        link(colors.outputs["Color"], inputs["Base Color"])
        link(colors.outputs["Alpha"], inputs["Alpha"])
    return made[key]

def painted(d, color, cover=1.0):
    """Stores colours in the points of a mesh. `color`: their red, green and blue (sRGB); `cover`: their opacity."""
    color = np.asarray(color, float).reshape(-1, 3)
    linear = np.where(color < 0.04045, color / 12.92, ((color + 0.055) / 1.055) ** 2.4)
    all_ = np.column_stack([linear, np.ones(len(color)) * np.ravel(cover)]).astype(np.float32)
    d.color_attributes.new("paint", "FLOAT_COLOR", "POINT").data.foreach_set("color", all_.ravel())
    return d

def relief(width, paint, detail=170, rough=0.42, wet=0.2):
    """Makes a flat piece. `paint(x, y)` returns (height, colour, cover) for points up to width / 2 from the middle."""
    line = np.linspace(-width / 2, width / 2, detail)
    x, y = np.meshgrid(line, line)
    height, color, cover = paint(x, y)
    seen = cover > 0.02
    near = seen[:-1, :-1] | seen[1:, :-1] | seen[:-1, 1:] | seen[1:, 1:]
    i, j = np.nonzero(near)
    corner = i * detail + j
    faces = np.column_stack([corner, corner + 1, corner + detail + 1, corner + detail])
    used, faces = np.unique(faces, return_inverse=True)
    points = np.column_stack([x.ravel(), y.ravel(), height.ravel()])[used]
    d = mesh(points, faces.reshape(-1, 4).tolist(), surface(rough, wet))
    return painted(d, color.reshape(-1, 3)[used], cover.ravel()[used])

def depth(x, y, outline):
    """Returns how far inside a closed outline each point lies; negative values are outside."""
    far, inside = np.full(x.shape, 9.0), np.zeros(x.shape, bool)
    for (ax, ay), (bx, by) in zip(outline, np.roll(outline, -1, 0)):
        dx, dy = bx - ax, by - ay
        t = np.clip(((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy + 1e-12), 0, 1)
        far = np.minimum(far, np.hypot(x - ax - t * dx, y - ay - t * dy))
        inside ^= ((ay > y) != (by > y)) & (x < ax + (y - ay) * dx / (dy if dy else 1e-12))
    return np.where(inside, far, -far)

def rounded(points, steps=8):
    """Returns a smooth closed line through `points`."""
    p = np.array(points, float)
    a, b, c, d = (np.roll(p, k, 0)[:, None] for k in (1, 0, -1, -2))
    t = np.linspace(0, 1, steps, endpoint=False)[None, :, None]
    line = 2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t**2 + (3 * b - a - 3 * c + d) * t**3
    return (line / 2).reshape(-1, 2)

def tomato():
    def slice_(r, rooms, seed):
        random = np.random.default_rng(seed)
        walls = (np.arange(rooms) + random.uniform(-0.17, 0.17, rooms)) * tau / rooms + seed
        core = random.uniform(-0.035, 0.035, 2) * r / 0.16

        def paint(x, y):
            a = np.arctan2(y, x)
            edge = r * (1 + 0.02 * np.cos(rooms * (a - seed)) + 0.035 * np.sin(2 * a + seed) + 0.012 * np.sin(5 * a))
            q = np.hypot(x, y) / edge
            warp = [(cloud(x, y, 26, seed + k) - 0.5) * 0.09 for k in (0, 5)]
            u, v = (x - core[0] * (1 - q)) / r + warp[0], (y - core[1] * (1 - q)) / r + warp[1]
            angle, far = np.arctan2(v, u), np.hypot(u, v)
            between = np.min([np.abs(np.sin((angle - w) / 2)) * 2 * far for w in walls], 0)
            between = np.where(np.min([np.abs((angle - w + math.pi) % tau - math.pi) for w in walls], 0) < 1.4, between,
                1)
            # Jelly fills each room of the tomato, at some distance from the skin, the core and the room's walls.
            limits = np.stack([0.83 - q, (far - 0.3) * 1.1, between - 0.055])
            room = -np.log(np.exp(-limits * 24).sum(0)) / 24
            jelly = rise(-0.005, 0.045, room)

            flesh = Paint("dd4a34", x)
            flesh.add("f08a70", rise(0.5, 0.0, far) * 0.75)
            flesh.add("f3a084", 0.5 * rise(0.45, 0.75, cloud(angle * 9, far * 3, 1, seed)) * rise(0.95, 0.7, q))
            flesh.add("c5281a", rise(0.82, 0.95, q) * 0.75)
            flesh.add("9c150c", rise(0.95, 0.99, q))
            flesh.add("b0301a", jelly * 0.9)
            flesh.add("d9652c", jelly * rise(0.42, 0.72, cloud(x, y, 38, seed + 9)) * 0.75)
            height = 0.03 * np.sqrt(np.clip(1 - q**12, 0, 1)) - 0.006 * jelly + 0.004 * cloud(x, y, 30, seed)
            placed = []
            for _ in range(900):
                b, f = random.uniform(0, tau), random.uniform(0.36, 0.76)
                sx, sy = f * math.cos(b) * r, f * math.sin(b) * r
                i = np.unravel_index(np.argmin((x - sx) ** 2 + (y - sy) ** 2), x.shape)
                if not 0.035 < room[i] < 0.14 or any(math.hypot(sx - p, sy - o) < 0.019 for p, o in placed):
                    continue
                placed.append((sx, sy))
                b += random.uniform(-0.6, 0.6)
                long, wide = random.uniform(0.0085, 0.0105), random.uniform(0.005, 0.0068)
                dx, dy = x - sx, y - sy
                along, aside = dx * math.cos(b) + dy * math.sin(b), dy * math.cos(b) - dx * math.sin(b)
                s = np.hypot(along / long, aside / (wide * (1 - 0.35 * along / long).clip(0.5, 1.5)))
                flesh.add("d88a3c", rise(1.7, 0.9, s) * 0.55)
                flesh.add(("eac98a", "e0b46c", "f0d7a0")[len(placed) % 3], rise(1.05, 0.7, s) * 0.92)
                height += 0.003 * rise(1.1, 0.2, s)
            return height, flesh.color, rise(1.0, 0.985, q)

        return several([relief(r * 2.2, paint, 230, 0.36, 0.35)])

    return [slice_(0.17, 5, 1), slice_(0.15, 3, 2), slice_(0.163, 6, 4)]

def mushroom():
    def slice_(cap, stem, seed, lean=0.0):
        """A slice of a mushroom. Its outline is made of two halves from the top of the cap to the foot of the stem;
        `lean` bends the stem to one side."""
        half = [(0.052, 0.13), (0.1, 0.109), (0.137, 0.068), (0.148, 0.018), (0.133, -0.02), (0.107, -0.024),
            (0.08, -0.002), (0.052, 0.004)]
        foot = [(0.04, -0.04), (0.043, -0.085), (0.049, -0.118), (0.03, -0.135)]
        right = [(x * cap, y) for x, y in half] + [(x * stem, y) for x, y in foot]
        left = [(-x * (1.05 - 0.12 * (seed % 2)), y * (1 + 0.06 * math.sin(seed + i))) for i,
            (x, y) in enumerate(right)]
        outline = rounded([(x + lean * min(0, y), y) for x, y in [(0, 0.136)] + right + [(0, -0.132)] + left[::-1]])

        def paint(x, y):
            x, y = x + (cloud(x, y, 12, seed) - 0.5) * 0.012, y + (cloud(x, y, 12, seed + 3) - 0.5) * 0.012
            d = depth(x, y, outline)
            bent = x - lean * np.minimum(0, y)
            flesh = Paint("f2dcc2", x)
            flesh.add("fbeedb", rise(0.012, 0.045, d) * 0.7)
            flesh.add("cf9f72", rise(0.42, 0.75, cloud(x, y, 13, seed + 6)) * 0.55)
            flesh.add("a66f48", rise(0.54, 0.8, cloud(x, y, 20, seed + 8)) * 0.55)
            # gills hang under the cap on both sides of the stem
            side = np.abs(bent) / cap
            middle = 0.026 - 0.9 * np.maximum(0, side - 0.07) ** 1.25 * 1.9
            thick = 0.0115 * rise(0.04, 0.07, side) * rise(0.14, 0.1, side)
            gills = rise(0.004, -0.004, np.abs(y - middle) - thick) * rise(0.001, 0.006, thick)
            flesh.add("8a6444", gills * (0.62 + 0.35 * rise(0.3, 0.7, cloud(x * 260, y * 30, 1, seed))))
            flesh.add("95663a", rise(0.013, 0.002, d) * rise(-0.04, 0.03, y) * 0.95)
            flesh.add("c9a478", rise(0.008, 0.001, d) * 0.8)
            body = np.sqrt(np.clip(1 - (1 - np.clip(d / 0.013, 0, 1)) ** 2, 0, 1))
            height = 0.026 * body - 0.006 * gills + 0.006 * cloud(x, y, 16, seed) + 0.5 * x * x * (seed % 3)
            return height, flesh.color, rise(-0.0005, 0.0022, d)

        return several([relief(0.35, paint, 210, 0.55, 0.1)])

    return [slice_(1.0, 1.0, 1, 0.12), slice_(1.07, 0.84, 2, -0.3), slice_(0.86, 1.2, 3, 0.2)]

def band(r, seed, tones, wall, cut=None, lobes=0.035, thick=0.019):
    """A ring whose wall is `wall` wide. `tones`: colours of the flesh, its pale parts and its streaks, of the skin and
    of the rim; `cut`: [angle, width] of a gap in the ring."""
    flesh, pale, streak, skin_, rim = tones

    def paint(x, y):
        a, far = np.arctan2(y, x), np.hypot(x, y)
        middle = r * (1 + 0.07 * np.sin(2 * a + seed) + lobes * np.sin(3 * a + seed * 2.3) + 0.012
            * np.sin(7 * a + seed))
        wide = wall / 2 * (1 + 0.25 * np.sin(a + seed * 1.7) + 0.14 * np.sin(3 * a + seed))
        t = (far - middle) / wide
        end = 1.0
        if cut:
            from_end = np.abs((a - cut[0] + math.pi) % tau - math.pi) - cut[1] / 2
            end = rise(0, 0.03, from_end - 0.06 * t * t)
        paint_ = Paint(flesh, x)
        paint_.add(pale, rise(0.45, 0.75, cloud(a * 2.5, t * 2, 1, seed)) * 0.8)
        paint_.add(streak, rise(0.4, 0.8, cloud(a * 4, t * 3.5, 1, seed + 4)) * 0.6)
        paint_.add(skin_, rise(0.25, 0.75, t) * 0.8)
        paint_.add(rim, rise(0.6, 0.9, t + 0.25 * (cloud(a * 3, t, 1, seed + 2) - 0.5)) * 0.95)
        paint_.add(skin_, rise(-0.6, -0.95, t) * 0.45)
        paint_.add("b07a3c", rise(0.62, 0.85, cloud(x, y, 14, seed + 1)) * 0.55)  # browned by the oven
        body = thick * np.sqrt(np.clip(1 - t * t, 0, 1))
        wave = 0.007 * (1 + np.sin(2 * a + seed * 3)) * rise(1.3, 1, np.abs(t))
        return body + wave, paint_.color, rise(1.02, 0.86, np.abs(t)) * end * 0.95

    return relief(r * 2.5, paint, 250, 0.4, 0.25)

def onion():
    def ring(r, seed, wall=0.025, cut=None):
        return band(r, seed, ("f1dfe2", "fbf4ee", "d9a9c4", "b76a99", "86285f"), wall, cut)

    return [
        several([ring(0.146, 1)], [ring(0.106, 3), (0.006, 0.007, 0.003)],
            [ring(0.067, 5, 0.022), (-0.003, 0.002, 0.005)]),
        several([ring(0.128, 2.4, 0.024, (0.6, 0.5))]),
        several([ring(0.12, 4.1)], [ring(0.055, 6, 0.02), (0.026, -0.018, 0.002)]),
    ]

def pepper(tone="2f7a26", light="86b04c"):
    pale = "%02x%02x%02x" % tuple(round(255 * (0.55 * a + 0.45 * b)) for a, b in zip(rgb(light), rgb("f6e6b0")))
    tones = (light, pale, light, tone, tone)
    return [
        several([band(r, seed, tones, wall, (-math.pi / 2, tau - bend), 0.05, 0.024), (0, -0.06, 0)])
        for r, seed, wall, bend in ((0.1, 1.2, 0.031, 2.4), (0.112, 3.1, 0.034, 1.6), (0.094, 5.3, 0.029, 3.0))
    ]

def salami():
    def slice_(r, seed):
        def paint(x, y):
            a = np.arctan2(y, x)
            q = np.hypot(x, y) / (r * (1 + 0.02 * np.sin(3 * a + seed) + 0.012 * np.sin(5 * a + seed)))
            meat = Paint("a8382a", x)
            meat.add("c2553f", rise(0.35, 0.7, cloud(x, y, 14, seed)) * 0.7)
            meat.add("86261d", rise(0.5, 0.75, cloud(x, y, 34, seed + 2)) * 0.6)
            meat.add("dca084", rise(0.61, 0.7, cloud(x, y, 40, seed + 5)) * 0.8)
            meat.add("e8bb9e", rise(0.68, 0.76, cloud(x, y, 75, seed + 7)) * 0.8)
            meat.add("8e2a1d", rise(0.84, 0.97, q) * 0.75)
            meat.add("5e170f", rise(0.94, 1, q + 0.08 * (cloud(a * 2, q, 1, seed) - 0.5)) * 0.9)
            cup = 0.05 * np.maximum(0, q - 0.45) ** 1.8 * (1 + 0.5 * np.sin(2 * a + seed * 2))
            height = 0.012 + cup + 0.005 * cloud(x, y, 22, seed) - 0.02 * rise(0.97, 1.01, q)
            return height, meat.color, rise(1.0, 0.985, q)

        return several([relief(r * 2.15, paint, 200, 0.34, 0.4)])

    return [slice_(0.17, 1), slice_(0.158, 2), slice_(0.176, 3)]

def chilli(tone="c41d10", light="e2452c", inner="f08a5c"):
    def slice_(r, seed):
        random = np.random.default_rng(seed)
        seeds = [
            (r * q * math.cos(a), r * q * math.sin(a), random.uniform(0, tau))
            for a, q in [(seed + i * tau / 5 + random.uniform(-0.3, 0.3), random.uniform(0.27, 0.52)) for i in range(5)]
        ]

        def paint(x, y):
            a, far = np.arctan2(y, x), np.hypot(x, y)
            edge = r * (1 + 0.07 * np.cos(3 * a + seed) + 0.06 * np.sin(2 * a + seed * 2) + 0.02 * np.sin(5 * a))
            q = far / edge
            hole = 0.66 + 0.06 * np.sin(3 * a + seed * 3)
            wall = rise(hole - 0.05, hole + 0.03, q)
            flesh = Paint(light, x)
            flesh.add(inner, rise(hole + 0.17, hole, q) * 0.85)
            flesh.add(tone, rise(0.84, 0.95, q + 0.08 * (cloud(x, y, 60, seed) - 0.5)))
            rib = np.min([np.abs(np.sin(a - seed - k * tau / 3)) * far + 9 * (np.cos(a - seed - k * tau / 3) < 0)
                for k in range(3)], 0)
            web = rise(0.0085, 0.005, rib) * rise(1, 0.8, q)
            flesh.add("f3c39a", web * (1 - wall) * 0.9)
            cover, height = np.maximum(wall,
                web), 0.024 * np.sqrt(np.clip(1 - ((q - 0.84) / 0.19) ** 2, 0, 1)) + 0.01 * web
            for sx, sy, b in seeds:
                dx, dy = x - sx, y - sy
                s = np.hypot((dx * math.cos(b) + dy * math.sin(b)) / 0.0098, (dy * math.cos(b) - dx * math.sin(b))
                    / 0.0078)
                flesh.add("d6a25c", rise(1.15, 0.85, s))
                flesh.add("f2dda6", rise(0.95, 0.45, s) * 0.9)
                cover, height = np.maximum(cover, rise(1.12, 0.9, s)), np.maximum(height, 0.016 * rise(1.2, 0.2, s))
            return height, flesh.color, cover * rise(1, 0.96, q)

        return several([relief(r * 2.4, paint, 130, 0.34, 0.35)])

    return [slice_(0.052, 1), slice_(0.043, 2), slice_(0.058, 4)]

def whole_chilli(bend=0.5, length=0.42):
    seed = bend * 9

    def body(u, v):
        a, t = v * tau, u
        thick = 0.044 * min(1, 0.62 + 2.6 * t) * max(0.0, 1 - t**2.6) ** 0.62
        thick *= 1 + 0.06 * math.sin(2 * a + seed + 5 * t) + 0.05 * math.sin(11 * t + seed) * math.sin(a + seed)
        x = length * (t - 0.45)
        y = bend * length * (t - 0.45) ** 2 * 1.6 + 0.012 * math.sin(4.5 * t + seed)
        return (x, y + thick * math.cos(a), 0.04 - 0.018 * t + 0.88 * thick * math.sin(a))

    d = grid(70, 36, body, surface(0.3, 0.4), round_=True)
    t, a = (c.ravel() for c in np.meshgrid(np.linspace(0, 1, 71), np.arange(36) / 36 * tau, indexing="ij"))
    red = Paint("c01a10", t)
    red.add("dd3a1e", rise(0.35, 0.7, cloud(t * 5, np.cos(a), 1, 3 + abs(seed))) * 0.7)
    red.add("8f0f0c", rise(0.5, 0.8, cloud(t * 9, np.sin(a) * 1.5, 1, 8 + abs(seed))) * 0.55)
    red.add("a3441a", rise(0.09, 0.0, t) * 0.6)
    x, y, _ = (sum(body(0, k / 8)[i] for k in range(8)) / 8 for i in range(3))
    green = skin("5a8030", rough=0.5, spots="83a24c", scale=20, amount=0.5, wet=0.1)
    stalk = [(0.012, 0), (-0.008, 0.002), (-0.03, 0.012), (-0.06, 0.032), (-0.088, 0.06)]
    return several(
        [painted(d, red.color)],
        [tube_curve([(x + p, y + q, 0.04 + 0.1 * q) for p, q in stalk], [0.031, 0.026, 0.0105, 0.0075, 0.0095], green,
        14)],
    )

def corn():
    def kernel(seed, long, wide):
        """Broad at the crown with a dent in it, narrow and pale where it was cut from the cob."""
        rows = 26

        def form(x, y, z):
            t = (x / long + 1) / 2
            square = 1 - 0.05 * math.cos(4 * math.atan2(z, y))
            k = (0.62 + 0.46 * t**0.7) * square * (1 + 0.035 * math.sin(seed * 3 + 7 * t + 30 * y))
            dent = 0.008 * rise(0.6, 1, t) * math.exp(-((y / 0.016) ** 2))
            return (x * (1 - 0.12 * t) - dent, y * k + 0.004 * math.sin(3 * t + seed), z * k - 0.35 * dent)

        d = ball_mesh((long, wide, 0.027), surface(0.36, 0.3), rows, form)
        at = np.array([p.co for p in d.vertices])
        t = (at[:, 0] / long + 1) / 2
        skin_ = Paint(("f3b21f", "f7c23a", "eda41c")[seed % 3], t)
        skin_.add("fbd968", rise(0.35, 0.75, cloud(at[:, 0], at[:, 1] + at[:, 2], 34, seed)) * 0.8)
        skin_.add("d98a14", rise(0.55, 0.85, cloud(at[:, 0], at[:, 1] - at[:, 2], 42, seed + 4)) * 0.6)
        skin_.add("fbe9b4", rise(0.34, 0.08, t) * 0.9)
        skin_.add("d9b272", rise(0.1, 0.0, t) * 0.7)
        return several([painted(d, skin_.color), (0, 0, 0.027)])

    return [kernel(0, 0.046, 0.036), kernel(1, 0.041, 0.04), kernel(2, 0.049, 0.033), kernel(4, 0.043, 0.034)]

def paneer():
    def cube(w, d, seed):
        corners = [(x * w / 2, y * d / 2) for x,
            y in ((0.9, 1), (-0.85, 1.02), (-1, 0.88), (-1.02, -0.9), (-0.88, -1), (0.92, -0.97), (1.03, -0.86),
            (0.98, 0.9))]

        def paint(x, y):
            x, y = x + (cloud(x, y, 20, seed) - 0.5) * 0.016, y + (cloud(x, y, 20, seed + 3) - 0.5) * 0.016
            inside = depth(x, y, corners)
            cheese = Paint("f6e6c2", x)
            cheese.add("fff6e0", rise(0.4, 0.7, cloud(x, y, 30, seed + 1)) * 0.7)
            grilled = cloud(x, y, 15, seed + 5) + 0.22 * rise(0.026, 0.01, inside)
            cheese.add("e0a253", rise(0.5, 0.72, grilled) * 0.85)
            cheese.add("a55f22", rise(0.66, 0.88, grilled) * 0.8)
            cheese.add("dcb57a", rise(0.008, 0.0, inside) * 0.7)
            body = np.sqrt(np.clip(1 - (1 - np.clip(inside / 0.02, 0, 1)) ** 2, 0, 1))
            return 0.058 * body + 0.007 * cloud(x, y, 40, seed), cheese.color, rise(-0.0005, 0.002, inside)

        return relief(0.16, paint, 130, 0.55, 0.1)

    return [cube(0.115, 0.1, 1), cube(0.1, 0.1, 2), cube(0.12, 0.09, 3), cube(0.108, 0.112, 4)]
