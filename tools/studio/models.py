"""Furniture, plants and other 3D models of Debian's sweethome3d-furniture. `cat` has names, authors and sizes."""
import re

from stage import *

ROOT = source("models")
cat = {}  # icon's file name -> name, creator, width, depth, height (in cm), lib (which determines the licence)
for lib in ("Scopia", "KatorLegaz", "Reallusion", "BlendSwap-CC-BY", "BlendSwap-CC-0"):
    entries = {}
    for line in open(f"{ROOT}/{lib}/PluginFurnitureCatalog.properties", encoding="latin-1"):
        if m := re.match(r"([a-zA-Z]+)#(\d+)\s*=\s*(.*)", line.strip()):
            entries.setdefault(m[2], {})[m[1]] = m[3]
    for e in entries.values():
        path = f"{ROOT}/{lib}/{e['model'].lstrip('/')}"
        cat[os.path.splitext(os.path.basename(e["icon"]))[0]] = dict(e, lib=lib, path=path)

def fix(m, seen, color=None, only="", fabric=False):
    """Adapts a model's material. Its colours are sRGB, and would look washed out without lin()."""
    if not m or m.name in seen or not m.use_nodes:
        return
    seen.add(m.name)
    t, name = m.node_tree, m.name.lower()
    b = t.nodes.get("Principled BSDF")
    if not b:
        return
    I = b.inputs
    base = I["Base Color"]
    if not base.links:
        base.default_value = lin(base.default_value)
    textures = [n for n in t.nodes if n.type == "TEX_IMAGE"]
    if any(not n.image or not n.image.size[0] for n in textures):  # the package lacks the texture
        for n in textures:
            t.nodes.remove(n)
        base.default_value = (0.6, 0.55, 0.47, 1)
    I["Metallic"].default_value, I["Specular"].default_value = 0, 0.45
    if I["Alpha"].default_value < 0.9 and not I["Alpha"].links:  # glass
        I["Alpha"].default_value, I["Roughness"].default_value, I["Transmission"].default_value = 1, 0.03, 1
        return
    if color and only in name and not any(k in name for k in ("wood", "leg", "foot", "chrome")):
        for l in list(base.links):
            t.links.remove(l)
        base.default_value = lin(color)
    if any(k in name for k in ("chrome", "steel")):
        I["Metallic"].default_value, I["Roughness"].default_value = 1, 0.2
    elif fabric:
        I["Roughness"].default_value, I["Sheen"].default_value = 0.9, 0.5
    else:
        I["Roughness"].default_value = max(0.35, min(I["Roughness"].default_value, 0.8))

def load(key, **look):
    """Adds a model. Returns its objects, and the lowest and the highest corner of the box around them."""
    old = set(bpy.data.objects)
    bpy.ops.wm.obj_import(filepath=cat[key]["path"])
    obs = [o for o in bpy.data.objects if o not in old and o.type == "MESH"]
    bpy.context.view_layer.update()
    seen = set()
    for o in obs:
        o.data.use_auto_smooth, o.data.auto_smooth_angle = True, math.radians(38)
        o.data.polygons.foreach_set("use_smooth", [True] * len(o.data.polygons))
        for m in o.data.materials:
            fix(m, seen, **look)
    vs = [o.matrix_world @ v.co for o in obs for v in o.data.vertices]
    return obs, [min(p[i] for p in vs) for i in range(3)], [max(p[i] for p in vs) for i in range(3)]

def place(key, x, y, rot=0, z=0, scale=1, dims=None, **look):
    """Adds a model at a position in metres, in its real size."""
    obs, a, b = load(key, **look)
    e = cat[key]
    d = dims or [float(e[k]) / 100 for k in ("width", "depth", "height")]
    S = M4.Diagonal([(d[i] / (b[i] - a[i]) if b[i] > a[i] else 1) * scale for i in range(3)] + [1])
    if e.get("modelRotation"):
        S = M4.Scale(max(d) / max(b[i] - a[i] for i in range(3)) * scale, 4)
    foot = M4.Translation((-(a[0] + b[0]) / 2, -(a[1] + b[1]) / 2, -a[2]))
    for o in obs:
        o.matrix_world = (
            M4.Translation((x, y, z)) @ M4.Rotation(math.radians(rot), 4, "Z") @ S @ foot @ o.matrix_world
        )
    return obs
