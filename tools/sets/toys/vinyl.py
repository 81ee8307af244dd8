# Building blocks for toys and heroes of soft vinyl: round shapes that merge into each other, and friendly faces.
from stage import *

scene = bpy.context.scene

def vinyl(code, rough=0.34, **more):
    m = mat(code, rgb(code), rough)
    I = m.node_tree.nodes["Principled BSDF"].inputs
    I["Specular"].default_value = 0.5
    I["Clearcoat"].default_value = 0.25
    I["Clearcoat Roughness"].default_value = 0.12
    for key, value in more.items():
        I[key].default_value = value
    return m

def smooth(o, m):
    o.data.materials.clear()
    o.data.materials.append(m)
    for p in o.data.polygons:
        p.use_smooth = True
    return o

def ellipsoid(at, size, turn=(0, 0, 0), detail=40):
    """A ball with one radius or three, without a material yet."""
    bpy.ops.mesh.primitive_uv_sphere_add(segments=detail, ring_count=detail // 2, location=at)
    o = bpy.context.object
    o.scale = (size,) * 3 if isinstance(size, (int, float)) else size
    o.rotation_euler = [math.radians(a) for a in turn]
    return o

def cone(at, r1, r2, depth, turn=(0, 0, 0)):
    bpy.ops.mesh.primitive_cone_add(vertices=48, radius1=r1, radius2=r2, depth=depth, location=at)
    o = bpy.context.object
    o.rotation_euler = [math.radians(a) for a in turn]
    return o

def ring(at, r, thick, turn=(0, 0, 0), scale=(1, 1, 1)):
    bpy.ops.mesh.primitive_torus_add(
        major_radius=r, minor_radius=thick, location=at, major_segments=64, minor_segments=24
    )
    o = bpy.context.object
    o.rotation_euler = [math.radians(a) for a in turn]
    o.scale = scale
    return o

def brick(at, size, round_=0.08, turn=(0, 0, 0)):
    bpy.ops.mesh.primitive_cube_add(size=1, location=at)
    o = bpy.context.object
    o.scale = size
    o.rotation_euler = [math.radians(a) for a in turn]
    bpy.ops.object.transform_apply(location=False, rotation=False, scale=True)
    b = o.modifiers.new("b", "BEVEL")
    b.width = round_
    b.segments = 8
    bpy.ops.object.modifier_apply(modifier="b")
    return o

def melt(parts, m, voxel=0.022, soft=12):
    """Merges overlapping parts into one soft body."""
    bpy.ops.object.select_all(action="DESELECT")
    for o in parts:
        o.select_set(True)
    bpy.context.view_layer.objects.active = parts[0]
    bpy.ops.object.join()
    bpy.ops.object.transform_apply(location=True, rotation=True, scale=True)
    o = bpy.context.object
    r = o.modifiers.new("r", "REMESH")
    r.mode = "VOXEL"
    r.voxel_size = voxel
    s = o.modifiers.new("s", "SMOOTH")
    s.factor = 0.6
    s.iterations = soft
    for x in ("r", "s"):
        bpy.ops.object.modifier_apply(modifier=x)
    return smooth(o, m)

def both(make):
    """Makes the same thing on the left (-1) and on the right (1)."""
    return [make(-1), make(1)]

INK, WHITE, BLUSH = vinyl("1d1a26", 0.12), vinyl("fffaf2", 0.3), vinyl("ff8f9c", 0.5)
GOLD = vinyl("ffbf2e", 0.28)

HEAD = (0, 0, 1.34)

def face(eyes=0.25, size=0.075, z=1.3, y=-0.60, cheeks=True, smile=True, blush=BLUSH):
    for s in (-1, 1):
        smooth(ellipsoid((s * eyes, y + 0.02 + abs(eyes) * 0.12, z), (size, size * 0.6, size * 1.18)), INK)
        smooth(ellipsoid((s * eyes - 0.024, y - 0.025 + abs(eyes) * 0.12, z + 0.035), size * 0.27), WHITE)
        if cheeks:
            smooth(
                ellipsoid((s * (eyes + 0.15), y + 0.105, z - 0.13), (0.085, 0.035, 0.055), (0, 0, s * 32)), blush
            )
    if smile:
        curve(
            [(-0.065, y - 0.035, z - 0.09), (0, y - 0.045, z - 0.14), (0.065, y - 0.035, z - 0.09)],
            0.014,
            INK,
        )

def curve(points, thick, m, closed=False):
    c = bpy.data.curves.new("c", "CURVE")
    c.dimensions = "3D"
    c.bevel_depth = thick
    c.bevel_resolution = 6
    c.resolution_u = 24
    c.use_fill_caps = True
    s = c.splines.new("BEZIER")
    s.bezier_points.add(len(points) - 1)
    for p, at in zip(s.bezier_points, points):
        p.co = at
        p.handle_left_type = p.handle_right_type = "AUTO"
    s.use_cyclic_u = closed
    o = bpy.data.objects.new("c", c)
    scene.collection.objects.link(o)
    c.materials.append(m)
    return o

def figure(m, ears=(), arms=True, feet=True, head=(0.64, 0.58, 0.56), body=(0.46, 0.4, 0.5)):
    parts = [ellipsoid(HEAD, head), ellipsoid((0, 0, 0.52), body)]
    if arms:
        parts += both(lambda s: ellipsoid((s * 0.47, -0.08, 0.62), (0.12, 0.13, 0.25), (0, s * -38, 0)))
    if feet:
        parts += both(lambda s: ellipsoid((s * 0.22, -0.1, 0.1), (0.19, 0.25, 0.13)))
    return melt(parts + list(ears), m)

def belly(m, z=0.5, size=(0.31, 0.1, 0.34)):
    smooth(ellipsoid((0, -0.345, z), size), m)

def muzzle(m, z=1.17, nose=INK):
    smooth(ellipsoid((0, -0.53, z), (0.21, 0.13, 0.15)), m)
    smooth(ellipsoid((0, -0.665, z + 0.07), (0.06, 0.04, 0.042)), nose)
    curve([(-0.06, -0.645, z - 0.035), (0, -0.665, z - 0.06), (0.06, -0.645, z - 0.035)], 0.012, INK)

def hat(at=(0, 0, 2.03), colors=("ff5c7a", "ffe066"), turn=(0, 0, 0), size=1.0):
    x, y, z = at
    steps = 6
    for i in range(steps):
        a, b = 0.27 * size * (1 - i / steps), 0.27 * size * (1 - (i + 1) / steps)
        o = cone((0, 0, 0), a, max(b, 0.004), 0.5 * size / steps)
        t = M4.Translation((x, y, z)) @ M4.Rotation(math.radians(turn[1]), 4, "Y")
        o.matrix_world = t @ M4.Translation((0, 0, (i + 0.5) * 0.5 * size / steps - 0.2))
        smooth(o, vinyl(colors[i % 2]))
    tip = t @ V((0, 0, 0.5 * size - 0.19))
    smooth(ellipsoid(tip, 0.075 * size), WHITE)

def balloon(at, code):
    x, y, z = at
    m = vinyl(code, 0.12)
    smooth(ellipsoid(at, (0.3, 0.3, 0.36)), m)
    smooth(cone((x, y, z - 0.38), 0.05, 0.01, 0.07), m)
    curve([(x, y, z - 0.4), (x - 0.05, y - 0.1, z - 0.8), (0.6, -0.14, 0.56)], 0.011, vinyl("fff6f0", 0.5))

def star(at, r, m, depth=0.08, turn=(90, 0, 0), points=5, inner=0.5):
    pts = []
    for i in range(points * 2):
        q = r if i % 2 == 0 else r * inner
        a = math.pi / 2 + i * math.pi / points
        pts.append((q * math.cos(a), q * math.sin(a)))
    return plate(pts, at, depth, m, turn)

def plate(pts, at, depth, m, turn=(90, 0, 0), soft=0.03):
    """A flat outline with a thickness and rounded edges."""
    mesh = bpy.data.meshes.new("p")
    n = len(pts)
    mesh.from_pydata(
        [(x, y, z) for z in (-depth / 2, depth / 2) for x, y in pts],
        [],
        [list(range(n))[::-1], list(range(n, 2 * n))]
        + [[i, (i + 1) % n, n + (i + 1) % n, n + i] for i in range(n)],
    )
    o = bpy.data.objects.new("p", mesh)
    scene.collection.objects.link(o)
    o.location = at
    o.rotation_euler = [math.radians(a) for a in turn]
    bpy.context.view_layer.objects.active = o
    o.select_set(True)
    b = o.modifiers.new("b", "BEVEL")
    b.width = soft
    b.segments = 5
    b.limit_method = "ANGLE"
    mesh.use_auto_smooth = True
    return smooth(o, m)

def outline(steps, f):
    return [f(i / steps * 2 * math.pi) for i in range(steps)]
