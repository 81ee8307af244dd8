# blender -b -P room.py -- out.png view.jpg picture.jpg r,g,b      a hotel room; change colours, furniture keys, camera for the next one
import sys, os, math

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import bpy

bpy.ops.wm.read_factory_settings(use_empty=True)
from sh3d import *

out, view, pic, rgb = sys.argv[sys.argv.index("--") + 1 :]
A = [float(c) for c in rgb.split(",")]


def photo(path, emit=0):
    m = mat("photo", (1, 1, 1), 0.6)
    nt = m.node_tree
    t = nt.nodes.new("ShaderNodeTexImage")
    t.image = bpy.data.images.load(os.path.abspath(path))
    I = nt.nodes["Principled BSDF"].inputs
    nt.links.new(t.outputs[0], I["Base Color"])
    if emit:
        nt.links.new(t.outputs[0], I["Emission"])
        I["Emission Strength"].default_value = emit
    return m


def plane(loc, rot, sx, sy, m):
    bpy.ops.mesh.primitive_plane_add(size=1, location=loc, rotation=rot)
    o = bpy.context.object
    o.scale = (sx, sy, 1)
    o.data.materials.append(m)
    return o


def soft(x0, x1, y0, y1, z0, z1, m, r=0.07, wave=0):
    o = box(x0, x1, y0, y1, z0, z1, m)
    bpy.ops.object.transform_apply(scale=True)
    b = o.modifiers.new("b", "BEVEL")
    b.width = r
    b.segments = 6
    if wave:
        s = o.modifiers.new("s", "SUBSURF")
        s.subdivision_type = "SIMPLE"
        s.levels = s.render_levels = 5
        t = bpy.data.textures.new("n", "CLOUDS")
        t.noise_scale = 0.28
        d = o.modifiers.new("d", "DISPLACE")
        d.texture = t
        d.strength = wave
        d.texture_coords = "GLOBAL"
    for p in o.data.polygons:
        p.use_smooth = True
    o.data.use_auto_smooth = True


wall, white, frame = (
    mat("wall", (0.88, 0.86, 0.82), 0.9),
    mat("white", (0.95, 0.95, 0.94), 0.8),
    mat("frame", (0.10, 0.10, 0.10), 0.4),
)
floor = mat("floor", (0.50, 0.37, 0.25), 0.42)  # planks: brick texture, boards 1.4 m x 14 cm
nt = floor.node_tree
tc = nt.nodes.new("ShaderNodeTexCoord")
br = nt.nodes.new("ShaderNodeTexBrick")
nt.links.new(tc.outputs["Object"], br.inputs[0])
for k, v in {
    "Color1": lin((0.58, 0.44, 0.30)),
    "Color2": lin((0.50, 0.37, 0.24)),
    "Mortar": lin((0.30, 0.21, 0.13)),
    "Scale": 1,
    "Mortar Size": 0.002,
    "Brick Width": 1.4,
    "Row Height": 0.14,
}.items():
    br.inputs[k].default_value = v
nt.links.new(br.outputs[0], nt.nodes["Principled BSDF"].inputs["Base Color"])
plane((0, -2.4, 0), (0, 0, 0), 5.6, 5.4, floor).scale = (1, 1, 1)
bpy.context.object.data.transform(M4.Diagonal((5.6, 5.4, 1, 1)))
box(-2.8, 2.8, 0, 0.2, -0.1, 2.7, mat("accent", A, 0.9))
box(2.6, 2.8, -5, -0.001, 0, 2.7, wall)
box(-2.8, 2.8, -5, 0.2, 2.701, 2.8, white)
for y0, y1, z0, z1 in (
    (-5, -3.4, 0, 2.7),
    (-0.9, -0.001, 0, 2.7),
    (-3.399, -0.901, 0, 0.25),
    (-3.399, -0.901, 2.45, 2.7),
):
    box(-2.8, -2.6, y0, y1, z0, z1, wall)
for y in (-3.39, -2.15, -0.95):
    box(-2.74, -2.68, y, y + 0.04, 0.251, 2.449, frame)
plane((-7, -1.6, 1.7), (math.pi / 2, 0, math.pi / 2), 12, 8, photo(view, 1.6)).visible_shadow = False
hb, sheet, pillow, cush = (
    mat("hb", (0.60, 0.48, 0.36), 0.85, Sheen=0.5),
    mat("sheet", (0.95, 0.94, 0.92), 0.9, Sheen=0.3),
    mat("pi", (0.97, 0.96, 0.95), 0.9, Sheen=0.3),
    mat("cu", A, 0.95, Sheen=0.6),
)
for i in range(8):
    soft(-1.3 + i * 0.325, -1.3 + i * 0.325 + 0.315, -0.10, -0.01, 0.2, 1.25, hb, 0.02)
soft(-0.95, 0.95, -2.15, -0.12, 0.12, 0.34, hb, 0.03)
soft(-0.92, 0.92, -2.12, -0.12, 0.345, 0.58, sheet)
soft(-1, 1, -2.2, -0.75, 0.5, 0.66, sheet, wave=0.05)
soft(-1.01, 1.01, -2.22, -1.5, 0.6, 0.70, cush, 0.04, 0.05)
for x, y, m, w in (
    (-0.48, -0.30, pillow, 0.75),
    (0.48, -0.30, pillow, 0.75),
    (-0.42, -0.5, cush, 0.5),
    (0.42, -0.5, cush, 0.5),
):
    bpy.ops.mesh.primitive_uv_sphere_add(segments=48, ring_count=24, location=(x, y, 0.83))
    o = bpy.context.object
    f = lambda t: math.copysign(abs(t) ** 0.45, t)
    for v in o.data.vertices:
        a = v.co.copy()
        v.co = (f(a.x) * w * 0.45, a.y * 0.11, f(a.z) * 0.21)
    o.rotation_euler = (math.radians(-22), 0, 0)
    o.data.materials.append(m)
    for p in o.data.polygons:
        p.use_smooth = True
for x in (-1.38, 1.38):
    place("bedsideTable", x, -0.26, dims=(0.5, 0.42, 0.48))
    place("lamp", x, -0.26, z=0.48, dims=(0.3, 0.3, 0.52))
    l = bpy.data.lights.new("p", "POINT")
    l.energy = 14
    l.color = (1, 0.72, 0.42)
    l.shadow_soft_size = 0.08
    o = bpy.data.objects.new("p", l)
    bpy.context.scene.collection.objects.link(o)
    o.location = (x, -0.26, 0.88)
place("round-carpet", 0, -2.2, dims=(3.2, 2.6, 0.015), color=(0.82, 0.78, 0.72), fabric=True)
place("yuccaPlant", 2.15, -0.6)
place("armchair1", -1.75, -3.05, 150, dims=(0.75, 0.75, 0.8))
box(-0.56, 0.56, -0.035, -0.002, 1.54, 2.26, frame)
plane((0, -0.04, 1.9), (math.pi / 2, 0, 0), 1.04, 0.64, photo(pic))
for y0 in (-3.8, -0.98):
    bpy.ops.mesh.primitive_grid_add(x_subdivisions=120, y_subdivisions=2, size=1)
    o = bpy.context.object
    o.data.materials.append(white)
    for v in o.data.vertices:
        t = v.co.x + 0.5
        v.co = (-2.5 + 0.05 * math.sin(t * 34), y0 + t * 0.55, 0.03 + (v.co.y + 0.5) * 2.6)
    for p in o.data.polygons:
        p.use_smooth = True
sky()
area((-2.58, -2.15, 1.35), (0, -2.15, 1.2), 70, 2.4, 2.1, (0.95, 0.98, 1))
area((0, -4.9, 2.3), (0, -1, 0.8), 55, 3, 1.5, (1, 0.96, 0.9))
camera((1.15, -4.75, 1.35), (-0.35, -0.9, 0.98), 22, 1080, 720)
render(out, 160, 0.8)
