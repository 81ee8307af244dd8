# A dark gym, lit from behind.
import random

from shapes import *

what, (width, height) = job.scene, job.args
r = random.Random(3)

iron = skin("141519", rough=0.42, spots="1f2026", scale=60, amount=0.5, bump=0.25, wet=0.15)
rubber = skin("0f1013", rough=0.62, spots="191a1f", scale=40, amount=0.5, bump=0.2, wet=0.0)
steel = skin("c4c8d0", rough=0.2, wet=0.0, Metallic=1.0)
knurl = skin("aeb3bd", rough=0.34, spots="80858f", scale=170, amount=0.6, bump=0.9, wet=0.0, Metallic=1.0)
cap = skin("26282f", rough=0.55, wet=0.0, Metallic=0.4)
white = skin("e9e9ec", rough=0.5, wet=0.0)

def glow(color, strength):
    m = mat("glow" + str(color), (0, 0, 0))
    I = m.node_tree.nodes["Principled BSDF"].inputs
    I["Emission"].default_value = lin(rgb(color))
    I["Emission Strength"].default_value = strength
    return m

def block(x0, x1, y0, y1, z0, z1, m):
    return box(x0, x1, y0, y1, z0, z1, m)

def floor():
    """A floor of rubber tiles with bright specks."""
    m = mat("floor", (0.012, 0.012, 0.014), 0.42)
    nt = m.node_tree
    I = nt.nodes["Principled BSDF"].inputs
    new, link = nt.nodes.new, nt.links.new
    place = new("ShaderNodeTexCoord").outputs["Object"]
    grains = new("ShaderNodeTexVoronoi")
    grains.inputs["Scale"].default_value = 90
    link(place, grains.inputs["Vector"])
    few = new("ShaderNodeTexNoise")
    few.inputs["Scale"].default_value = 55
    link(place, few.inputs["Vector"])
    spot = new("ShaderNodeMapRange")
    spot.inputs[1].default_value, spot.inputs[2].default_value = 0.2, 0.13
    link(grains.outputs["Distance"], spot.inputs[0])
    some = new("ShaderNodeMapRange")
    some.inputs[1].default_value, some.inputs[2].default_value = 0.56, 0.6
    link(few.outputs[0], some.inputs[0])
    both = new("ShaderNodeMath")
    both.operation = "MULTIPLY"
    link(spot.outputs[0], both.inputs[0])
    link(some.outputs[0], both.inputs[1])
    mix = new("ShaderNodeMixRGB")
    link(both.outputs[0], mix.inputs[0])
    mix.inputs[1].default_value = (0.010, 0.010, 0.012, 1)
    mix.inputs[2].default_value = (0.13, 0.14, 0.16, 1)
    link(mix.outputs[0], I["Base Color"])
    rough = new("ShaderNodeTexNoise")
    rough.inputs["Scale"].default_value = 3
    link(place, rough.inputs["Vector"])
    span = new("ShaderNodeMapRange")
    span.inputs[3].default_value, span.inputs[4].default_value = 0.22, 0.6
    link(rough.outputs[0], span.inputs[0])
    link(span.outputs[0], I["Roughness"])
    u = new("ShaderNodeBump")
    u.inputs["Strength"].default_value = 0.05
    u.inputs["Distance"].default_value = 0.05
    link(grains.outputs["Distance"], u.inputs["Height"])
    link(u.outputs[0], I["Normal"])
    for i in range(-6, 7):
        for j in range(-4, 9):
            block(i - 0.496, i + 0.496, j - 0.496, j + 0.496, -0.05, 0, m)

def wall(y):
    m = mat("wall", (0.1, 0.1, 0.115), 0.75)
    nt = m.node_tree
    n = nt.nodes.new("ShaderNodeTexNoise")
    n.inputs["Scale"].default_value = 1.6
    n.inputs["Detail"].default_value = 9
    b = nt.nodes.new("ShaderNodeBump")
    b.inputs["Strength"].default_value = 0.35
    nt.links.new(n.outputs[0], b.inputs["Height"])
    nt.links.new(b.outputs[0], nt.nodes["Principled BSDF"].inputs["Normal"])
    block(-8, 8, y, y + 0.2, -0.2, 6, m)

def kettlebell(band="e8452c", text="24"):
    """A kettlebell, 0.28 high. Its handle runs along x."""
    parts = [put(ball_mesh((0.105, 0.105, 0.1), iron, 32), (0, 0, 0.092))]
    line = [
        (-0.062, 0, 0.14),
        (-0.078, 0, 0.2),
        (-0.07, 0, 0.255),
        (-0.035, 0, 0.275),
        (0, 0, 0.277),
        (0.035, 0, 0.275),
        (0.07, 0, 0.255),
        (0.078, 0, 0.2),
        (0.062, 0, 0.14),
    ]
    handle = put(tube_curve(line, [0.025, 0.019, 0.0175, 0.0165, 0.0165, 0.0165, 0.0175, 0.019, 0.025], iron, 20))
    bpy.context.view_layer.update()
    bpy.ops.object.select_all(action="DESELECT")
    for o in [handle, *parts]:
        o.select_set(True)
    bpy.context.view_layer.objects.active = handle
    bpy.ops.object.convert(target="MESH")
    bpy.context.view_layer.objects.active = parts[0]
    bpy.ops.object.join()
    o = bpy.context.object
    bpy.ops.object.transform_apply()
    x = o.modifiers.new("r", "REMESH")
    x.mode, x.voxel_size = "VOXEL", 0.0035
    x = o.modifiers.new("s", "SMOOTH")
    x.factor, x.iterations = 0.6, 10
    for name in ("r", "s"):
        bpy.ops.object.modifier_apply(modifier=name)
    o.data.materials.clear()
    o.data.materials.append(iron)
    for p in o.data.polygons:
        p.use_smooth = True
    for v in o.data.vertices:
        v.co.z = max(v.co.z, 0.006)
    scene.collection.objects.unlink(o)
    c = bpy.data.collections.new("k")
    c.objects.link(o)
    if text:
        t = bpy.data.curves.new("t", "FONT")
        t.body, t.size, t.extrude = text, 0.062, 0.001
        t.align_x = t.align_y = "CENTER"
        t.materials.append(white)
        bpy.context.view_layer.update()
        w = put(t, (0, -0.104, 0.1), (math.pi / 2, 0, 0))
        scene.collection.objects.unlink(w)
        c.objects.link(w)
    for s in (-1, 1):
        b = put(
            tube_curve(
                [(s * 0.0785, 0, 0.187), (s * 0.0785, 0, 0.2), (s * 0.077, 0, 0.213)],
                0.0198,
                skin(band, rough=0.35, wet=0.4),
                20,
            )
        )
        scene.collection.objects.unlink(b)
        c.objects.link(b)
    return c

def dumbbell(size=1.0, number="20"):
    """A dumbbell that lies along y."""
    c = []
    hexagon = [
        (0.075 * math.cos(a), 0.075 * math.sin(a)) for a in [math.pi / 6 + i * math.pi / 3 for i in range(6)]
    ]
    rounded = []
    for i, (x, y) in enumerate(hexagon):
        (px, py), (nx, ny) = hexagon[i - 1], hexagon[(i + 1) % 6]
        for k in range(6):
            t = k / 5
            a, b = (x + (px - x) * 0.16, y + (py - y) * 0.16), (x + (nx - x) * 0.16, y + (ny - y) * 0.16)
            rounded.append(
                (
                    (1 - t) ** 2 * a[0] + 2 * t * (1 - t) * x + t * t * b[0],
                    (1 - t) ** 2 * a[1] + 2 * t * (1 - t) * y + t * t * b[1],
                )
            )
    head = plate(rounded, 0.1, rubber, 0.16)
    c.append([head, (0, -0.075, 0.065), (math.pi / 2, 0, 0)])
    c.append([head, (0, 0.175, 0.065), (math.pi / 2, 0, 0)])
    c.append(
        [
            lathe_mesh([(0.001, 0), (0.045, 0), (0.05, 0.004), (0.05, 0.008), (0.001, 0.008)], cap),
            (0, -0.17, 0.065),
            (math.pi / 2, 0, 0),
        ]
    )
    t = bpy.data.curves.new("t", "FONT")
    t.body, t.size, t.extrude = number, 0.05, 0.0005
    t.align_x = t.align_y = "CENTER"
    t.materials.append(white)
    c.append([t, (0, -0.1795, 0.065), (math.pi / 2, 0, 0)])
    bar = [(0.0155 + 0.003 * math.sin(i / 16 * math.pi), i / 16 * 0.15) for i in range(17)]
    c.append([lathe_mesh(bar, knurl, 32), (0, 0.077, 0.065), (math.pi / 2, 0, 0)])
    return several(*c)

def disc(radius, thick, band, text=""):
    """A weight plate that stands on its edge, with its axis along x."""
    m = skin(band, rough=0.5, spots="08080a", scale=26, amount=0.12, bump=0.25, wet=0.1)
    t, R = thick / 2, radius
    side = [
        (0.027, t * 0.9),
        (0.052, t * 0.9),
        (0.055, t * 0.7),
        (R * 0.42, t * 0.68),
        (R * 0.46, t * 0.62),
        (R * 0.76, t * 0.62),
        (R * 0.8, t * 0.98),
        (R * 0.955, t),
        (R * 0.985, t * 0.86),
        (R, t * 0.6),
    ]
    fine = []
    for (a, b), (c, d) in zip(side, side[1:]):
        fine += [(a + (c - a) * i / 3, b + (d - b) * i / 3) for i in range(3)]
    fine.append(side[-1])
    hub = [(0.026, t * 0.92), (0.05, t * 0.92), (0.052, t * 0.86)]
    parts = [
        [lathe_mesh(fine + [(x, -y) for x, y in fine[::-1]], m, 128), (0, 0, 0), (0, math.pi / 2, 0)],
        [lathe_mesh(hub, steel, 64), (0, 0, 0), (0, math.pi / 2, 0)],
        [lathe_mesh([(x, -y) for x, y in hub], steel, 64), (0, 0, 0), (0, math.pi / 2, 0)],
    ]
    return several(*parts)

def rope(path, thick=0.024):
    """A rope: three strands twisted around a smooth curve through `path`."""
    tones = [
        skin(t, rough=0.85, spots="0a0a0c", scale=120, amount=0.5, bump=0.6, wet=0.0)
        for t in ("2a2a30", "25252b", "2e2e35")
    ]
    fine = []
    for i in range(len(path) - 1):
        p0, p1, p2, p3 = (V(path[max(0, min(len(path) - 1, i + k))]) for k in (-1, 0, 1, 2))
        for j in range(44):
            t = j / 44
            fine.append(
                0.5
                * (
                    (2 * p1)
                    + (p2 - p0) * t
                    + (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t
                    + (3 * p1 - p0 - 3 * p2 + p3) * t**3
                )
            )
    far = 0
    strands = [[], [], []]
    for i, p in enumerate(fine[:-1]):
        d = fine[i + 1] - p
        far += d.length
        side = d.cross(V((0, 0, 1))).normalized()
        up = side.cross(d).normalized()
        for k in range(3):
            a = far / (thick * 4.4) * tau + k * tau / 3
            strands[k].append(p + (side * math.cos(a) + up * math.sin(a)) * thick * 0.52)
    for k in range(3):
        put(tube_curve([tuple(p) for p in strands[k]], thick * 0.6, tones[k], 10, 2))

def lamp(at, size, color, strength, turn=(0, 0, 0)):
    """A light tube that is visible in the picture, too."""
    o = box(
        at[0] - size[0] / 2,
        at[0] + size[0] / 2,
        at[1] - 0.02,
        at[1] + 0.02,
        at[2] - size[1] / 2,
        at[2] + size[1] / 2,
        glow(color, strength),
    )
    o.rotation_euler = turn
    return o

def look(at, target, lens, blur=None, focus=None):
    o = camera(at, target, lens, width, height)
    if blur:
        o.data.dof.use_dof = True
        o.data.dof.aperture_fstop = blur
        o.data.dof.focus_distance = (V(focus or target) - V(at)).length

floor()
if what == "kettlebell":
    wall(3.2)
    lay(kettlebell(), (0, 0, 0), (0, 0, 0.42))
    lay(kettlebell("3c7bf0", "16"), (-0.25, 0.62, 0), (0, 0, -0.3), 0.92)
    lay(kettlebell("f0b429", "32"), (0.33, 0.85, 0), (0, 0, 0.2), 1.1)
    rope(
        [
            (1.2, -0.3, 0.025),
            (0.62, -0.12, 0.025),
            (0.3, -0.26, 0.025),
            (0.02, -0.36, 0.025),
            (-0.26, -0.25, 0.025),
            (-0.3, 0.04, 0.025),
            (-0.05, 0.28, 0.025),
            (0.3, 0.24, 0.025),
            (0.42, 0.02, 0.045),
            (0.24, -0.12, 0.072),
            (0.16, -0.33, 0.045),
            (0.42, -0.52, 0.025),
            (1.3, -0.8, 0.025),
        ]
    )
    lamp((-0.52, 3.1, 1.35), (0.035, 2.5), "ff5a2c", 26)
    lamp((0.58, 3.1, 1.35), (0.035, 2.5), "ff5a2c", 26)
    area((0.2, 1.9, 2.1), (0, 0, 0.1), 50, 0.5, 0.5, col=(1, 0.72, 0.5))
    area((-1.5, 0.5, 0.9), (0, 0, 0.15), 26, 0.25, 1.2, col=(0.55, 0.75, 1))
    area((0.9, -1.6, 1.7), (0, 0, 0.1), 17, 0.8, col=(1, 0.9, 0.82))
    look((0.0, -1.75, 0.40), (0, 0, 0.185), 82, 2.6, (0, -0.1, 0.12))
elif what == "dumbbells":
    wall(1.5)
    frame = skin("1b1c21", rough=0.35, wet=0.3)
    for level, (y, z) in enumerate(((0.0, 0.62), (0.3, 1.02), (0.6, 1.42))):
        block(-4, 4, y - 0.12, y - 0.09, z - 0.03, z + 0.012, frame)
        block(-4, 4, y + 0.09, y + 0.12, z - 0.02, z + 0.022, frame)
        lamp((0, y + 0.42, z - 0.1), (9, 0.016), "19d3ff", 26)
        for i in range(-9, 10):
            number = str(10 + 2 * ((i + 9) // 2) + 6 * (2 - level))
            lay(dumbbell(1, number), (i * 0.2, y + 0.0, z + 0.0), (0.05, 0, r.uniform(-0.03, 0.03)), 1.06)
    area((-2.5, 0.2, 2.6), (0.2, 0, 0.9), 130, 0.3, 1.6, col=(0.35, 0.8, 1))
    area((2.6, -0.6, 1.9), (0, 0, 0.9), 80, 0.3, 1.6, col=(1, 0.45, 0.28))
    area((-0.4, -2.2, 2.2), (0, 0, 0.9), 46, 1.2, col=(0.85, 0.9, 1))
    look((-0.95, -1.25, 1.36), (0.1, 0.15, 0.97), 46, 3.2, (-0.2, -0.2, 1.0))
else:
    wall(3.0)
    z = 0.225
    for x in (-1, 1):
        for at, (radius, thick, tone) in zip(
            (0.66, 0.735, 0.795, 0.84),
            (
                (0.225, 0.075, "b3121a"),
                (0.225, 0.065, "1c1d22"),
                (0.18, 0.045, "c99a16"),
                (0.14, 0.035, "1c1d22"),
            ),
        ):
            lay(disc(radius, thick, tone), (x * at, 0, z))
        put(
            lathe_mesh([(0.025, 0), (0.025, 0.42), (0.022, 0.425), (0.001, 0.425)], steel, 40),
            (x * 0.62, 0, z),
            (0, x * math.pi / 2, 0),
        )
        put(
            lathe_mesh([(0.04, 0), (0.04, 0.02), (0.025, 0.022)], steel, 40),
            (x * 0.6, 0, z),
            (0, x * math.pi / 2, 0),
        )
        put(
            lathe_mesh([(0.026, 0), (0.037, 0), (0.037, 0.03), (0.026, 0.03)], skin("e8452c", rough=0.35), 40),
            (x * 0.868, 0, z),
            (0, x * math.pi / 2, 0),
        )
    put(lathe_mesh([(0.014, 0), (0.014, 1.2)], knurl, 32), (-0.6, 0, z), (0, math.pi / 2, 0))
    lamp((-1.35, 2.9, 1.2), (0.04, 2.6), "ff4a2a", 30, (0, 0.5, 0))
    lamp((-0.55, 2.9, 1.2), (0.04, 2.6), "ff4a2a", 30, (0, 0.5, 0))
    area((0.2, 1.8, 1.7), (0.5, 0, 0.2), 60, 0.4, 1.2, col=(1, 0.62, 0.42))
    area((2.4, -0.5, 1.3), (0.7, 0, 0.2), 44, 0.3, 1.2, col=(0.6, 0.78, 1))
    area((0.9, -2.1, 1.5), (0.5, 0, 0.2), 20, 0.8, col=(1, 0.92, 0.85))
    look((1.75, -1.2, 0.36), (0.42, 0.05, 0.25), 50, 2.4, (0.88, 0, 0.22))

world((0.4, 0.5, 0.7), 0.012)
film(90 if width > 400 else 60, 0.4, view="Filmic", look="High Contrast")
