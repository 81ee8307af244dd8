# Sweet Home 3D furniture (Debian sweethome3d-furniture) in Blender 3.4, Cycles on the CPU.
# SH3D = folder where each /usr/share/sweethome3d/furniture/NAME.sh3f was unzipped into NAME/
import bpy, re, os, math, time, mathutils

V, M4 = mathutils.Vector, mathutils.Matrix
ROOT = os.environ.get("SH3D", os.path.dirname(os.path.abspath(__file__)) + "/sh3d") + "/"
cat = {}  # icon name -> catalogue entry: name, creator, width/depth/height in cm, lib (= licence group)
for lib in ("Scopia", "KatorLegaz", "Reallusion", "BlendSwap-CC-BY", "BlendSwap-CC-0"):
    e = {}
    for l in open(f"{ROOT}{lib}/PluginFurnitureCatalog.properties", encoding="latin-1"):
        m = re.match(r"([a-zA-Z]+)#(\d+)\s*=\s*(.*)", l.strip())
        if m:
            e.setdefault(m[2], {})[m[1]] = m[3]
    for x in e.values():
        cat[os.path.splitext(os.path.basename(x["icon"]))[0]] = dict(
            x, lib=lib, path=f"{ROOT}{lib}/{x['model'].lstrip('/')}"
        )


def lin(c):
    return tuple(x / 12.92 if x <= 0.04045 else ((x + 0.055) / 1.055) ** 2.4 for x in c[:3]) + (1,)


def fix(m, seen, color=None, only="", fabric=False):  # the .mtl colours are sRGB: without lin() all looks washed out
    if not m or m.name in seen or not m.use_nodes:
        return
    seen.add(m.name)
    nt = m.node_tree
    b = nt.nodes.get("Principled BSDF")
    n = m.name.lower()
    if not b:
        return
    I = b.inputs
    bc = I["Base Color"]
    tex = [t for t in nt.nodes if t.type == "TEX_IMAGE"]
    if not bc.links:
        bc.default_value = lin(bc.default_value)
    if any(not t.image or not t.image.size[0] for t in tex):  # texture missing in the package
        for t in tex:
            nt.nodes.remove(t)
        bc.default_value = (0.6, 0.55, 0.47, 1)
    I["Metallic"].default_value = 0
    I["Specular"].default_value = 0.45
    if I["Alpha"].default_value < 0.9 and not I["Alpha"].links:  # glass
        I["Alpha"].default_value = 1
        I["Roughness"].default_value = 0.03
        I["Transmission"].default_value = 1
        return
    if color and only in n and not any(k in n for k in ("wood", "leg", "foot", "chrome")):
        for l in list(bc.links):
            nt.links.remove(l)
        bc.default_value = lin(color)
    if any(k in n for k in ("chrome", "steel")):
        I["Metallic"].default_value = 1
        I["Roughness"].default_value = 0.2
    elif fabric:
        I["Roughness"].default_value = 0.9
        I["Sheen"].default_value = 0.5
    else:
        I["Roughness"].default_value = max(0.35, min(I["Roughness"].default_value, 0.8))


def load(key, **kw):
    old = set(bpy.data.objects)
    bpy.ops.wm.obj_import(filepath=cat[key]["path"])
    obs = [o for o in bpy.data.objects if o not in old and o.type == "MESH"]
    bpy.context.view_layer.update()
    seen = set()
    for o in obs:
        o.data.use_auto_smooth = True
        o.data.auto_smooth_angle = math.radians(38)
        for p in o.data.polygons:
            p.use_smooth = True
        for m in o.data.materials:
            fix(m, seen, **kw)
    vs = [o.matrix_world @ v.co for o in obs for v in o.data.vertices]
    return obs, [min(p[i] for p in vs) for i in range(3)], [max(p[i] for p in vs) for i in range(3)]


def place(key, x, y, rot=0, z=0, scale=1, dims=None, **kw):  # in a room, metres, true size from the catalogue
    obs, a, b = load(key, **kw)
    e = cat[key]
    d = dims or [float(e[k]) / 100 for k in ("width", "depth", "height")]
    S = M4.Diagonal([(d[i] / (b[i] - a[i]) if b[i] > a[i] else 1) * scale for i in range(3)] + [1])
    if e.get("modelRotation"):
        S = M4.Scale(max(d) / max(b[i] - a[i] for i in range(3)) * scale, 4)
    for o in obs:
        o.matrix_world = (
            M4.Translation((x, y, z))
            @ M4.Rotation(math.radians(rot), 4, "Z")
            @ S
            @ M4.Translation((-(a[0] + b[0]) / 2, -(a[1] + b[1]) / 2, -a[2]))
            @ o.matrix_world
        )
    return obs


def mat(name, color, rough=0.7, **kw):
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    I = m.node_tree.nodes["Principled BSDF"].inputs
    I["Base Color"].default_value = lin(color)
    I["Roughness"].default_value = rough
    for k, v in kw.items():
        I[k].default_value = v
    return m


def box(x0, x1, y0, y1, z0, z1, m):  # never let two boxes share a face: it renders black
    bpy.ops.mesh.primitive_cube_add(size=1, location=((x0 + x1) / 2, (y0 + y1) / 2, (z0 + z1) / 2))
    o = bpy.context.object
    o.scale = (x1 - x0, y1 - y0, z1 - z0)
    o.data.materials.append(m)
    return o


def area(loc, tgt, watt, sx, sy=None, col=(1, 1, 1), portal=False):
    l = bpy.data.lights.new("l", "AREA")
    l.energy = watt
    l.shape = "RECTANGLE"
    l.size = sx
    l.size_y = sy or sx
    l.color = col
    l.cycles.is_portal = portal
    o = bpy.data.objects.new("l", l)
    bpy.context.scene.collection.objects.link(o)
    o.location = loc
    o.rotation_euler = (V(tgt) - V(loc)).to_track_quat("-Z", "Y").to_euler()
    o.visible_camera = False
    return o


def camera(loc, tgt, lens, rx, ry):
    s = bpy.context.scene
    c = bpy.data.cameras.new("c")
    c.lens = lens
    o = bpy.data.objects.new("c", c)
    s.collection.objects.link(o)
    s.camera = o
    o.location = loc
    o.rotation_euler = (V(tgt) - V(loc)).to_track_quat("-Z", "Y").to_euler()
    s.render.resolution_x = rx
    s.render.resolution_y = ry
    return o


def world(color=(1, 1, 1), strength=0.7):
    w = bpy.data.worlds.new("w")
    bpy.context.scene.world = w
    w.use_nodes = True
    i = w.node_tree.nodes["Background"].inputs
    i[0].default_value = color + (1,)
    i[1].default_value = strength
    return w


def sky(elev=32, rot=250, strength=0.22, sun=0.5):  # daylight; rot turns the sun
    w = world(strength=strength)
    t = w.node_tree.nodes.new("ShaderNodeTexSky")
    t.sky_type = "NISHITA"
    t.sun_elevation = math.radians(elev)
    t.sun_rotation = math.radians(rot)
    t.sun_intensity = sun
    w.node_tree.links.new(t.outputs[0], w.node_tree.nodes["Background"].inputs[0])


def render(out, spp=72, exposure=0.35, alpha=False, view="Filmic", look="Medium High Contrast"):
    s = bpy.context.scene
    s.render.engine = "CYCLES"
    c = s.cycles
    c.use_denoising = False  # Debian's build has no OpenImageDenoise: True fails
    c.samples = spp
    c.use_adaptive_sampling = True
    c.adaptive_threshold = 0.03
    c.max_bounces = 8
    c.caustics_reflective = c.caustics_refractive = False
    c.sample_clamp_indirect = 4
    s.render.film_transparent = alpha
    s.render.image_settings.file_format = "PNG"
    s.render.image_settings.color_mode = "RGBA" if alpha else "RGB"
    s.view_settings.view_transform = view
    s.view_settings.look = look
    s.view_settings.exposure = exposure
    s.render.filepath = os.path.abspath(out)
    t = time.time()
    bpy.ops.render.render(write_still=True)
    print("RENDERED", out, round(time.time() - t, 1), "s", flush=True)
