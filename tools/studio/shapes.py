# Materials and shapes for building models.
from geometry import lathe, mesh
from stage import *

scene = bpy.context.scene
tau = 2 * math.pi

# ---- surfaces ----

made = {}

def skin(color, cut=None, rough=0.35, spots=None, scale=9, amount=0.5, bump=0.0, wet=0.3, sides=None, **more):
    """`cut` is the colour of parts that face up, such as the top of a slice; `spots` is a second colour, in patches."""
    key = str((color, cut, rough, spots, scale, amount, bump, wet, more))
    if key in made:
        return made[key]
    m = made[key] = mat(key[:40], rgb(color), rough, **more)
    nt = m.node_tree
    b = nt.nodes["Principled BSDF"]
    I = b.inputs
    I["Clearcoat"].default_value = wet
    I["Clearcoat Roughness"].default_value = 0.16
    new, link = nt.nodes.new, nt.links.new
    here = new("ShaderNodeRGB").outputs[0]
    here.default_value = lin(rgb(color))

    def mixed(a, c, factor):
        x = new("ShaderNodeMixRGB")
        link(factor, x.inputs[0])
        link(a, x.inputs[1])
        x.inputs[2].default_value = lin(rgb(c))
        return x.outputs[0]

    place = new("ShaderNodeTexCoord").outputs["Object"]
    if cut:
        g = new("ShaderNodeSeparateXYZ")
        link(new("ShaderNodeTexCoord").outputs["Normal"], g.inputs[0])
        r = new("ShaderNodeMapRange")
        r.inputs[1].default_value, r.inputs[2].default_value = 0.72, 0.93
        link(g.outputs[2], r.inputs[0])
        here = mixed(here, cut, r.outputs[0])
    n = new("ShaderNodeTexNoise")
    n.inputs["Scale"].default_value = scale
    n.inputs["Detail"].default_value = 5
    o = new("ShaderNodeObjectInfo")
    v = new("ShaderNodeVectorMath")
    link(place, v.inputs[0])
    link(o.outputs["Random"], v.inputs[1])
    link(v.outputs[0], n.inputs["Vector"])
    if spots:
        r = new("ShaderNodeMapRange")
        r.inputs[1].default_value, r.inputs[2].default_value = 0.62 - amount * 0.3, 0.74 - amount * 0.22
        link(n.outputs[0], r.inputs[0])
        here = mixed(here, spots, r.outputs[0])
    link(here, I["Base Color"])
    if bump:
        u = new("ShaderNodeBump")
        u.inputs["Strength"].default_value = bump
        u.inputs["Distance"].default_value = 0.02
        link(n.outputs[0], u.inputs["Height"])
        link(u.outputs[0], I["Normal"])
    return m

# ---- shapes ----

def grid(rows, columns, at, m, round_=False, caps=False):
    """Returns a surface through at(u, v), with u and v from 0 to 1. `round_` joins its edges at v = 0 and v = 1."""
    n = columns if round_ else columns + 1
    points = [at(i / rows, j / columns) for i in range(rows + 1) for j in range(n)]
    faces = [
        (i * n + j, i * n + (j + 1) % n, (i + 1) * n + (j + 1) % n, (i + 1) * n + j)
        for i in range(rows)
        for j in range(columns)
    ]
    if caps:
        faces += [tuple(range(n))[::-1], tuple(rows * n + j for j in range(n))]
    return mesh(points, faces, m, angle=50)

def lathe_mesh(profile, m, sides=48, wave=lambda a: 1):
    """Returns lathe() as a mesh, for put(). `wave` returns how many times wider it is at an angle."""
    points, faces = lathe(profile, sides)
    wider = [wave(k / sides * tau) for k in range(sides)] * len(profile)
    return mesh([(x * w, y * w, z) for (x, y, z), w in zip(points, wider)], faces, m, angle=50)

def soft_ring(outer, inner, height, soft=0.3, steps=7):
    """Returns the closed profile of a slice with a hole and rounded edges, for lathe_mesh()."""
    r = min(height, outer - inner) * soft
    corners = (
        (outer - r, height - r, 90, 0),
        (outer - r, r, 0, -90),
        (inner + r, r, -90, -180),
        (inner + r, height - r, 180, 90),
    )
    line = [
        (
            x + r * math.cos(math.radians(a + (b - a) * i / steps)),
            z + r * math.sin(math.radians(a + (b - a) * i / steps)),
        )
        for x, z, a, b in corners
        for i in range(steps + 1)
    ]
    return line + line[:1]

def soft_disc(radius, height, soft=0.4, steps=6):
    r = height * soft
    return (
        [(0.001, height)]
        + [
            (radius - r + r * math.sin(a), height - r + r * math.cos(a))
            for a in [math.pi / 2 * i / steps for i in range(steps + 1)]
        ]
        + [
            (radius - r + r * math.cos(a), r - r * math.sin(a))
            for a in [math.pi / 2 * i / steps for i in range(steps + 1)]
        ]
        + [(0.001, 0)]
    )

def plate(outline, height, m, soft=0.25):
    """Returns a plate with this outline and rounded edges, as thick as `height`."""
    n = len(outline)
    cx, cy = sum(p[0] for p in outline) / n, sum(p[1] for p in outline) / n
    steps, r = 5, height * soft
    levels = [
        (r * (1 - math.sin(a)), height - r + r * math.cos(a))
        for a in [math.pi / 2 * i / steps for i in range(steps + 1)]
    ]
    levels += [(inset, height - z) for inset, z in levels[::-1]]
    size = max(math.hypot(x - cx, y - cy) for x, y in outline)
    points, faces = [], []
    for inset, z in levels:
        k = 1 - inset / size
        points += [(cx + (x - cx) * k, cy + (y - cy) * k, z) for x, y in outline]
    for l in range(len(levels) - 1):
        faces += [
            (l * n + i, (l + 1) * n + i, (l + 1) * n + (i + 1) % n, l * n + (i + 1) % n) for i in range(n)
        ]
    faces += [tuple(range(n)), tuple((len(levels) - 1) * n + i for i in range(n))[::-1]]
    return mesh(points, faces, m, angle=50)

def ball_mesh(size, m, detail=20, form=lambda x, y, z: (x, y, z)):
    a, b, c = (size,) * 3 if isinstance(size, (int, float)) else size

    def at(u, v):
        r = math.sin(u * math.pi)
        return form(a * r * math.cos(v * tau), b * r * math.sin(v * tau), c * math.cos(u * math.pi))

    return grid(detail, detail * 2, at, m, round_=True)

def tube_curve(points, thick, m, sides=10, resolution=6):
    """Returns a smooth tube along points, for put(). `thick` is its radius, or a list with one for each point."""
    c = bpy.data.curves.new("t", "CURVE")
    c.dimensions = "3D"
    c.bevel_depth = 1
    c.bevel_resolution = sides // 2 - 1
    c.resolution_u = resolution
    c.use_fill_caps = True
    s = c.splines.new("NURBS")
    s.points.add(len(points) - 1)
    for i, (p, at) in enumerate(zip(s.points, points)):
        p.co = (*at, 1)
        p.radius = thick if isinstance(thick, (int, float)) else thick[i]
    s.use_endpoint_u = True
    s.order_u = min(4, len(points))
    c.materials.append(m)
    return c

def put(data, at=(0, 0, 0), turn=(0, 0, 0), size=1.0, parent=None):
    o = bpy.data.objects.new("o", data)
    scene.collection.objects.link(o)
    o.location = at
    o.rotation_euler = turn
    o.scale = (size,) * 3 if isinstance(size, (int, float)) else size
    o.parent = parent
    return o

def several(*parts):
    """Groups parts, each [data, at, turn, size], into a collection that lay() can add any number of times."""
    c = bpy.data.collections.new("c")
    for part in parts:
        o = put(*part)
        scene.collection.objects.unlink(o)
        c.objects.link(o)
    return c

def lay(thing, at=(0, 0, 0), turn=(0, 0, 0), size=1.0):
    if not isinstance(thing, bpy.types.Collection):
        return put(thing, at, turn, size)
    o = bpy.data.objects.new("i", None)
    o.instance_type = "COLLECTION"
    o.instance_collection = thing
    scene.collection.objects.link(o)
    o.location, o.rotation_euler, o.scale = at, turn, (size,) * 3
    return o
