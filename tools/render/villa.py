# blender -b -P villa.py -- out.png sun_elevation sun_rotation seed      a house with a pool; the seed moves walls, colours and trees
import sys, os, math, random

sys.path.insert(0, os.path.dirname(os.path.abspath(__file__)))
import bpy

bpy.ops.wm.read_factory_settings(use_empty=True)
from sh3d import *

out, el, rot, seed = sys.argv[sys.argv.index("--") + 1 :]
R = random.Random(int(seed))


def noisy(m, c1, c2, scale, bump):
    nt = m.node_tree
    b = nt.nodes["Principled BSDF"]
    tc = nt.nodes.new("ShaderNodeTexCoord")
    n = nt.nodes.new("ShaderNodeTexNoise")
    r = nt.nodes.new("ShaderNodeValToRGB")
    u = nt.nodes.new("ShaderNodeBump")
    n.inputs["Scale"].default_value = scale
    n.inputs["Detail"].default_value = 10
    r.color_ramp.elements[0].position = 0.3
    r.color_ramp.elements[1].position = 0.72
    r.color_ramp.elements[0].color = lin(c1)
    r.color_ramp.elements[1].color = lin(c2)
    u.inputs["Strength"].default_value = bump
    u.inputs["Distance"].default_value = 0.1
    for a, c in (
        (tc.outputs["Object"], n.inputs[0]),
        (n.outputs[0], r.inputs[0]),
        (r.outputs[0], b.inputs["Base Color"]),
        (n.outputs[0], u.inputs["Height"]),
        (u.outputs[0], b.inputs["Normal"]),
    ):
        nt.links.new(a, c)
    return m


plaster = mat("p", R.choice([(0.93, 0.92, 0.89), (0.86, 0.82, 0.75), (0.80, 0.81, 0.82)]), 0.85)
wood = mat("w", R.choice([(0.52, 0.34, 0.20), (0.38, 0.26, 0.18), (0.62, 0.46, 0.30)]), 0.6)
dark = mat("d", (0.13, 0.13, 0.14), 0.5)
stone = noisy(mat("s", (1, 1, 1), 0.8), (0.72, 0.70, 0.66), (0.84, 0.82, 0.78), 3, 0.05)


def thin(name, tint, ior, bump=0):  # lets light through, unlike a glass shader without caustics
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    nt = m.node_tree
    N = nt.nodes.new
    L = nt.links.new
    f = N("ShaderNodeFresnel")
    t = N("ShaderNodeBsdfTransparent")
    g = N("ShaderNodeBsdfGlossy")
    x = N("ShaderNodeMixShader")
    f.inputs["IOR"].default_value = ior
    t.inputs[0].default_value = tint + (1,)
    g.inputs["Roughness"].default_value = 0.01
    L(f.outputs[0], x.inputs[0])
    L(t.outputs[0], x.inputs[1])
    L(g.outputs[0], x.inputs[2])
    L(x.outputs[0], nt.nodes["Material Output"].inputs[0])
    if bump:
        n = N("ShaderNodeTexNoise")
        c = N("ShaderNodeTexCoord")
        u = N("ShaderNodeBump")
        n.inputs["Scale"].default_value = 1.6
        n.inputs["Detail"].default_value = 4
        u.inputs["Strength"].default_value = bump
        u.inputs["Distance"].default_value = 0.1
        L(c.outputs["Object"], n.inputs[0])
        L(n.outputs[0], u.inputs["Height"])
        L(u.outputs[0], g.inputs["Normal"])
        L(u.outputs[0], f.inputs["Normal"])
    return m


glass = thin("g", (0.88, 0.92, 0.92), 1.35)
grass = noisy(mat("gr", (1, 1, 1), 0.95), (0.13, 0.22, 0.06), (0.36, 0.46, 0.17), 55, 1)
tile = mat("t", (0.30, 0.68, 0.76), 0.4)
water = thin("wa", (0.62, 0.90, 0.94), 1.33, 0.25)
bpy.ops.mesh.primitive_plane_add(size=160, location=(0, 75.1, -0.06))
bpy.context.object.data.materials.append(grass)
for a in ((-90, -7.21, -40, -4.91), (6.41, 90, -40, -4.91)):
    box(*a, -0.3, -0.06, grass)
for a in (
    (-7.2, 6.4, -5.6, 0.5),
    (-7.2, 6.4, -30, -10.6),
    (-7.2, -5.201, -10.599, -5.601),
    (4.401, 6.4, -10.599, -5.601),
):
    box(*a, -0.3, 0, stone)
box(-5.2, 4.4, -10.6, -5.6, -1.5, -1.4, tile)
for a in (
    (-5.2, -5.15, -10.59, -5.61),
    (4.35, 4.4, -10.59, -5.61),
    (-5.14, 4.34, -10.6, -10.55),
    (-5.14, 4.34, -5.65, -5.6),
):
    box(*a, -1.39, -0.02, tile)
bpy.ops.mesh.primitive_plane_add(size=1, location=(-0.4, -8.1, -0.12))
o = bpy.context.object
o.data.transform(M4.Diagonal((9.48, 4.88, 1, 1)))
o.data.materials.append(water)


def storey(x0, x1, y0, y1, z, h, g0, g1):
    box(x0, x1, y0, y1, z, z + 0.14, plaster)
    box(x0 - 0.5, x1 + 0.5, y0 - 0.9, y1 + 0.3, z + h + 0.03, z + h + 0.28, plaster)
    box(x0 - 0.49, x1 + 0.49, y0 - 0.88, y1 + 0.29, z + h, z + h + 0.028, wood)
    box(x0 + 0.26, x1 - 0.26, y1 - 0.2, y1 - 0.01, z + 0.141, z + h - 0.001, plaster)
    box(x0, x0 + 0.25, y0, y1, z + 0.141, z + h - 0.001, plaster)
    box(x1 - 0.25, x1, y0, y1, z + 0.141, z + h - 0.001, plaster)
    if g0 > x0 + 0.4:
        box(x0 + 0.26, g0 - 0.04, y0 + 0.02, y0 + 0.2, z + 0.141, z + h - 0.001, wood)
    if g1 < x1 - 0.4:
        box(g1 + 0.04, x1 - 0.26, y0 + 0.02, y0 + 0.2, z + 0.141, z + h - 0.001, wood)
    n = max(2, round((g1 - g0) / 1.6))
    for i in range(n + 1):
        x = g0 + (g1 - g0) * i / n
        box(x - 0.03, x + 0.03, y0 + 0.05, y0 + 0.13, z + 0.141, z + h - 0.001, dark)
    box(g0 + 0.031, g1 - 0.031, y0 + 0.085, y0 + 0.095, z + 0.142, z + h - 0.002, glass)
    area(
        ((x0 + x1) / 2, (y0 + y1) / 2, z + h - 0.1),
        ((x0 + x1) / 2, (y0 + y1) / 2, z),
        110 if float(el) > 6 else 330,
        x1 - x0 - 1,
        y1 - y0 - 1,
        (1, 0.78, 0.52),
    )


s = R.uniform(-1, 1)
storey(-6, 5, 0, 7, 0, 3, -4.2 + s * 0.5, 4.4)
storey(-2.6 + s, 6.6, -1, 6, 3.29, 2.8, -2.2 + s, 3.8)
place("leather_sofa", -1.6, 3, z=0.14)
place("yuccaPlant", 3.6, 1.4, z=0.14)
place("umbrella", -5, -3.1, dims=(2.6, 2.6, 2.5), color=(0.95, 0.94, 0.90))
for x in (-6, -4.2, -2.9):
    place("poolLounge", x, -4.1, 180, color=(0.93, 0.92, 0.88))
for k, x, y in (
    ("palm", 9.2, -1.5),
    ("palm", -9.4, 4),
    ("bush", 7.6, 0.4),
    ("bush", -7.9, -0.6),
    ("hedge", 9.6, -4.5),
    ("bush", 7.4, -3.2),
):
    place(k, x, y, R.random() * 360, scale=R.uniform(0.85, 1.15))
for i in range(24):
    place(
        R.choice(["poplar", "pine", "ficusTree", "acacia"]),
        -46 + i * 4 + R.random() * 2,
        15 + R.random() * 10,
        R.random() * 360,
        scale=R.uniform(1, 1.7),
    )
sky(float(el), float(rot), 0.16 if float(el) > 6 else 0.5, 0.7)
camera((-9.2, -15.5, 1.9), (0.3, 0, 2.2), 27, 1080, 720)
render(out, 140, 0.3)
