# A made bed, 2 m long. Frame and headboard are modelled; pillows and blankets are shaped by a cloth simulation.
from stage import *

def selected(o):
    bpy.ops.object.select_all(action="DESELECT")
    o.select_set(True)
    bpy.context.view_layer.objects.active = o

def soft(x0, x1, y0, y1, z0, z1, m, r=0.03):  # a box with round edges
    o = box(x0, x1, y0, y1, z0, z1, m)
    selected(o)
    bpy.ops.object.transform_apply(scale=True)
    b = o.modifiers.new("b", "BEVEL")
    b.width = min(r, (x1 - x0) * 0.45, (y1 - y0) * 0.45, (z1 - z0) * 0.45)
    b.segments = 6
    bpy.ops.object.convert(target="MESH")
    for p in o.data.polygons:
        p.use_smooth = True
    o.data.use_auto_smooth = True
    return o

def grid(name, sx, sy, nx, ny, loc, m):
    bpy.ops.mesh.primitive_grid_add(x_subdivisions=nx, y_subdivisions=ny, size=1)
    o = bpy.context.object
    o.name = name
    o.data.transform(M4.Diagonal((sx, sy, 1, 1)))
    o.location = loc
    if m:
        o.data.materials.append(m)
    return o

def simulate(cloths, frames):
    s = bpy.context.scene
    s.frame_start, s.frame_end = 1, frames
    for o in cloths:
        o.modifiers["c"].point_cache.frame_end = frames
    for f in range(1, frames + 1):
        s.frame_set(f)
    for o in cloths:
        selected(o)
        bpy.ops.object.convert(target="MESH")
    s.frame_set(1)

def collides(o):
    o.modifiers.new("hit", "COLLISION")
    o.collision.thickness_outer = 0.006
    o.collision.cloth_friction = 20

def pillow():
    """Returns a pillow: two sheets of cloth, 72 x 48 cm, inflated until they wrinkle."""
    o = grid("pillow", 0.72, 0.48, 32, 22, (0, 0, 0), None)
    selected(o)
    s = o.modifiers.new("s", "SOLIDIFY")
    s.thickness = 0.012
    s.offset = 0
    bpy.ops.object.convert(target="MESH")
    c = o.modifiers.new("c", "CLOTH")
    k = c.settings
    k.quality = 4
    k.mass = 0.2
    k.use_pressure = True
    k.uniform_pressure_force = 3
    k.shrink_min = -0.1
    k.effector_weights.gravity = 0
    k.tension_stiffness = k.compression_stiffness = 12
    k.bending_stiffness = 0.3
    simulate([o], 20)
    d = o.modifiers.new("d", "SUBSURF")
    d.levels = d.render_levels = 2
    for p in o.data.polygons:
        p.use_smooth = True
    return o

def blanket(y0, y1, w, drop, z, m, thick, n=64, frames=30, stiff=1.5):
    """A sheet of cloth over the bed from y0 to y1, hanging down at the sides."""
    o = grid("blanket", w + 2 * drop, y1 - y0, n, int(n * (y1 - y0) / (w + 2 * drop)), (0, (y0 + y1) / 2, z), m)
    c = o.modifiers.new("c", "CLOTH")
    k = c.settings
    k.quality = 5
    k.mass = 0.35
    k.air_damping = 2
    k.tension_stiffness = k.compression_stiffness = 20
    k.bending_stiffness = stiff
    c.collision_settings.distance_min = 0.008
    c.collision_settings.collision_quality = 2
    simulate([o], frames)
    s = o.modifiers.new("s", "SOLIDIFY")
    s.thickness = thick
    s.offset = 1
    b = o.modifiers.new("d", "SUBSURF")
    b.levels = b.render_levels = 2
    for p in o.data.polygons:
        p.use_smooth = True
    return o

def weave(m, scale=900, depth=0.12):
    nt = m.node_tree
    n = nt.nodes.new("ShaderNodeTexNoise")
    n.inputs["Scale"].default_value = scale
    b = nt.nodes.new("ShaderNodeBump")
    b.inputs["Strength"].default_value = depth
    b.inputs["Distance"].default_value = 0.002
    nt.links.new(n.outputs[0], b.inputs["Height"])
    nt.links.new(b.outputs[0], nt.nodes["Principled BSDF"].inputs["Normal"])
    return m

def timber(color):
    m = mat("timber", color, 0.5)
    nt = m.node_tree
    t = nt.nodes.new("ShaderNodeTexCoord")
    p = nt.nodes.new("ShaderNodeMapping")
    p.inputs["Scale"].default_value = (2, 12, 12)
    n = nt.nodes.new("ShaderNodeTexNoise")
    n.inputs["Scale"].default_value = 3
    n.inputs["Detail"].default_value = 6
    r = nt.nodes.new("ShaderNodeHueSaturation")
    r.inputs["Color"].default_value = nt.nodes["Principled BSDF"].inputs["Base Color"].default_value
    q = nt.nodes.new("ShaderNodeMapRange")
    q.inputs["To Min"].default_value = 0.6
    q.inputs["To Max"].default_value = 1.35
    nt.links.new(t.outputs["Object"], p.inputs[0])
    nt.links.new(p.outputs[0], n.inputs["Vector"])
    nt.links.new(n.outputs[0], q.inputs[0])
    nt.links.new(q.outputs[0], r.inputs["Value"])
    nt.links.new(r.outputs[0], nt.nodes["Principled BSDF"].inputs["Base Color"])
    return m

def cloth(name, color, **kw):
    return weave(mat(name, color, 0.92, Sheen=0.5), **kw)

def headboard(style, board, w):
    h = w / 2
    if style == "channels":  # upright padded rolls
        n = 9
        for i in range(n):
            x = -h + i * w / n
            soft(x, x + w / n - 0.004, 0.0, 0.13, 0.12, 1.18, board, 0.05)
    elif style == "arch":  # one padded arch
        bpy.ops.mesh.primitive_cylinder_add(vertices=96, radius=h, depth=0.12, rotation=(math.pi / 2, 0, 0),
            location=(0, 0.07, 0.55))
        o = bpy.context.object
        selected(o)
        bpy.ops.object.transform_apply(rotation=True)
        for v in o.data.vertices:
            v.co.z = v.co.z * 0.72 if v.co.z > 0 else max(v.co.z, -0.45)
        b = o.modifiers.new("b", "BEVEL")
        b.width, b.segments = 0.05, 6
        o.data.materials.append(board)
        bpy.ops.object.convert(target="MESH")
        for p in o.data.polygons:
            p.use_smooth = True
        o.data.use_auto_smooth = True
    elif style == "cushions":  # two rows of padded squares
        for r in range(2):
            for i in range(4):
                x = -h - 0.03 + i * (w + 0.06) / 4
                soft(x, x + (w + 0.06) / 4 - 0.004, 0, 0.17, 0.14 + r * 0.56, 0.695 + r * 0.56, board, 0.08)
    elif style == "panel":
        soft(-h, h, 0.01, 0.05, 0.2, 0.98, board, 0.012)
    elif style == "slab":  # low, and wider than the bed on both sides
        soft(-h - 0.32, h + 0.32, 0.01, 0.06, 0.16, 0.86, board, 0.012)
    elif style == "spindles":
        soft(-h, h, 0.0, 0.05, 0.98, 1.05, board, 0.02)
        soft(-h, h, 0.005, 0.045, 0.36, 0.41, board, 0.01)
        for i in range(15):
            x = -h + 0.03 + i * (w - 0.06) / 14
            r = 0.026 if i in (0, 14) else 0.011
            bpy.ops.mesh.primitive_cylinder_add(vertices=24, radius=r, depth=0.98 if i in (0, 14) else 0.6,
                location=(x, 0.025, 0.5 if i in (0, 14) else 0.69))
            bpy.context.object.data.materials.append(board)
            bpy.ops.object.shade_smooth()

def bed(style, board, frame, sheet, cover, throw=None, cushion=None, width=1.6):
    """Adds a bed with its head at y = 0. Colours are (red, green, blue) from 0 to 1: `frame` for wood, `board` for wood
    or cloth, depending on `style`, and all others for cloth."""
    h = width / 2
    wooden = style in ("panel", "slab", "spindles")
    wood, linen = timber(frame), cloth("sheet", sheet)
    headboard(style, timber(board) if wooden else cloth("board", board), width + 0.06)
    base = wood if wooden else cloth("base", board)
    rail = soft(-h - 0.03, h + 0.03, -2.06, -0.01, 0.14, 0.32, base, 0.012 if wooden else 0.03)
    for x in (-h + 0.05, h - 0.05):
        for y in (-1.98, -0.12):
            soft(x - 0.03, x + 0.03, y - 0.03, y + 0.03, 0, 0.139, wood, 0.008)
    mattress = soft(-h, h, -2.03, -0.03, 0.325, 0.55, linen, 0.07)
    for o in (rail, mattress):
        collides(o)
    duvet = blanket(-2.1, -0.62, width, 0.3, 0.62, cloth("cover", cover), 0.035)
    if throw:
        collides(duvet)
        blanket(-2.0, -1.45, width, 0.36, 0.72, cloth("throw", throw, scale=300, depth=0.5), 0.012)
    second = cloth("second", cover)
    places = [(-0.4, -0.2, 1, linen), (0.4, -0.2, 1, linen), (-0.36, -0.36, 0.92, second), (0.36, -0.36, 0.92, second)]
    if cushion:
        places.append((0, -0.5, 0.66, cloth("cushion", cushion)))
    first = pillow()
    low = min(v.co.y for v in first.data.vertices)
    for x, y, size, m in places:
        o = first.copy()
        o.data = first.data.copy()
        o.data.materials.append(m)
        bpy.context.scene.collection.objects.link(o)
        lean = M4.Rotation(math.radians(62), 4, "X")
        o.matrix_world = M4.Translation((x, y, 0.57)) @ lean @ M4.Scale(size, 4) @ M4.Translation((0, -low, 0))
    bpy.data.objects.remove(first)
    bpy.ops.object.select_all(action="DESELECT")
    obs = []
    for o in list(bpy.data.objects):
        if o.type == "MESH":
            selected(o)
            bpy.ops.object.convert(target="MESH")
            o.modifiers.clear()
            obs.append(o)
    bpy.context.view_layer.update()
    vs = [o.matrix_world @ v.co for o in obs for v in o.data.vertices]
    return obs, [min(p[i] for p in vs) for i in range(3)], [max(p[i] for p in vs) for i in range(3)]
