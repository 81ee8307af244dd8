# Clay for the film heroes: forms are spheres with skin stretched over them, melted into each other.
import bmesh, bpy, math, random
from mathutils import Matrix, Vector as V

SUIT = 10.4  # the side of the square that a suit's pictures cover: x from -5.2 to 5.2, z from 0


def lin(c):
    c = c.lstrip("#")
    v = [int(c[i : i + 2], 16) / 255 for i in (0, 2, 4)]
    return tuple(x / 12.92 if x <= 0.04045 else ((x + 0.055) / 1.055) ** 2.4 for x in v) + (1,)


def paint(name, color, rough=0.3, metal=0.0, coat=1.0, glow=0.0, back=None, suit=None, **more):
    """Lacquer. `suit` names two pictures, colours and lights, laid on from the front; `back` colours a cloth's other side."""
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    t = m.node_tree
    b = t.nodes["Principled BSDF"]
    I = b.inputs
    I["Base Color"].default_value = lin(color)
    I["Roughness"].default_value = rough
    I["Metallic"].default_value = metal
    I["Clearcoat"].default_value = coat
    I["Clearcoat Roughness"].default_value = 0.06
    if glow:
        I["Emission"].default_value = lin(color)
        I["Emission Strength"].default_value = glow
    for k, v in more.items():
        I[k].default_value = v

    def node(kind, *links, **settings):
        n = t.nodes.new(f"ShaderNode{kind}")
        for k, v in settings.items():
            setattr(n, k, v)
        for i, source in links:
            if isinstance(source, bpy.types.NodeSocket):
                t.links.new(source, n.inputs[i])
            else:
                n.inputs[i].default_value = source
        return n

    if back:
        side = node("NewGeometry").outputs["Backfacing"]
        mix = node("MixRGB", (0, side), (1, lin(color)), (2, lin(back)))
        t.links.new(mix.outputs[0], I["Base Color"])
    if suit:
        place = node("SeparateXYZ", (0, node("NewGeometry").outputs["Position"]))
        x = node("Math", (0, place.outputs[0]), (1, 1 / SUIT), (2, 0.5), operation="MULTIPLY_ADD")
        z = node("Math", (0, place.outputs[2]), (1, 1 / SUIT), operation="MULTIPLY")
        at = node("CombineXYZ", (0, x.outputs[0]), (1, z.outputs[0])).outputs[0]
        turned = node("SeparateXYZ", (0, node("NewGeometry").outputs["Normal"])).outputs[1]
        front = node("Math", (0, turned), (1, 0.25), operation="LESS_THAN").outputs[0]
        colors, lights = (
            node("TexImage", (0, at), image=bpy.data.images.load(f), extension="CLIP", interpolation="Cubic")
            for f in suit
        )
        share = node("Math", (0, colors.outputs["Alpha"]), (1, front), operation="MULTIPLY").outputs[0]
        mix = node("MixRGB", (0, share), (1, lin(color)), (2, colors.outputs["Color"]))
        t.links.new(mix.outputs[0], I["Base Color"])
        edge = node("Bump", (0, 0.6), (1, 0.02), (2, colors.outputs["Alpha"]))
        t.links.new(edge.outputs[0], I["Normal"])
        t.links.new(lights.outputs["Color"], I["Emission"])
        shine = node("Math", (0, lights.outputs["Alpha"]), (1, front), operation="MULTIPLY").outputs[0]
        t.links.new(
            node("Math", (0, shine), (1, 1.5), operation="MULTIPLY").outputs[0], I["Emission Strength"]
        )
    return m


def hull(spheres, detail=3):
    """The skin around spheres (x, y, z, radius[, flattened depth])."""
    bm = bmesh.new()
    for s in spheres:
        x, y, z, r = s[:4]
        flat = s[4] if len(s) > 4 else 1
        bmesh.ops.create_icosphere(
            bm,
            subdivisions=detail,
            radius=r,
            matrix=Matrix.Translation((x, y, z)) @ Matrix.Diagonal((1, flat, 1, 1)),
        )
    if len(spheres) > 1:
        out = bmesh.ops.convex_hull(bm, input=bm.verts[:])
        gone = {g for g in out["geom_interior"] + out["geom_unused"] if isinstance(g, bmesh.types.BMVert)}
        bmesh.ops.delete(bm, geom=list(gone), context="VERTS")
        bmesh.ops.delete(bm, geom=[f for f in out["geom_holes"] if f.is_valid], context="FACES")
    me = bpy.data.meshes.new("hull")
    bm.to_mesh(me)
    bm.free()
    return me


def clay(parts, material, voxel=0.045, smooth=8, name="clay"):
    """Parts melted together."""
    bm = bmesh.new()
    for p in parts:
        bm.from_mesh(hull(p))
    me = bpy.data.meshes.new(name)
    bm.to_mesh(me)
    bm.free()
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    r = o.modifiers.new("r", "REMESH")
    r.mode = "VOXEL"
    r.voxel_size = voxel
    r.use_smooth_shade = True
    if smooth:
        s = o.modifiers.new("s", "SMOOTH")
        s.factor = 0.5
        s.iterations = smooth
    o.data.materials.append(material)
    return o


def solid(me, material, bevel=0, name="solid"):
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    me.materials.append(material)
    for p in me.polygons:
        p.use_smooth = True
    me.use_auto_smooth = True
    me.auto_smooth_angle = math.radians(40)
    if bevel:
        b = o.modifiers.new("b", "BEVEL")
        b.width = bevel
        b.segments = 3
        b.limit_method = "ANGLE"
    return o


def plate(outline, depth, material, at=(0, 0, 0), tilt=(0, 0, 0), bevel=0.03, scale=1, name="plate"):
    """A flat sign with a thickness, from a list of (x, z) corners."""
    bm = bmesh.new()
    vs = [bm.verts.new((x * scale, 0, z * scale)) for x, z in outline]
    f = bm.faces.new(vs)
    e = bmesh.ops.extrude_face_region(bm, geom=[f])
    bmesh.ops.translate(
        bm, vec=(0, -depth, 0), verts=[v for v in e["geom"] if isinstance(v, bmesh.types.BMVert)]
    )
    bmesh.ops.recalc_face_normals(bm, faces=bm.faces)
    me = bpy.data.meshes.new(name)
    bm.to_mesh(me)
    bm.free()
    o = solid(me, material, bevel=bevel, name=name)
    o.location = at
    o.rotation_euler = [math.radians(a) for a in tilt]
    return o


def ring(at, radius, thick, material, tilt=(0, 0, 0), squash=(1, 1, 1), name="ring"):
    bpy.ops.mesh.primitive_torus_add(
        location=at,
        rotation=[math.radians(a) for a in tilt],
        major_radius=radius,
        minor_radius=thick,
        major_segments=72,
        minor_segments=20,
    )
    o = bpy.context.object
    o.scale = squash
    bpy.ops.object.shade_smooth()
    o.data.materials.append(material)
    return o


def fist(at, size, material, toward=(0, -1, 0), up=(0, 0, 1)):
    """A closed hand: four fingers and a thumb."""
    f, u = V(toward).normalized(), V(up).normalized()
    s = f.cross(u).normalized()
    u = s.cross(f)
    M = Matrix((s, f, u)).transposed()

    def p(x, y, z, r):
        w = M @ V((x, y, z)) * size + V(at)
        return (*w, r * size)

    parts = [[p(-0.3, -0.1, 0, 0.45), p(0.3, -0.1, 0, 0.45)]]
    for n in range(4):
        x = -0.48 + n * 0.32
        parts.append([p(x, 0.25, 0.28, 0.2), p(x, 0.42, -0.05, 0.2), p(x, 0.2, -0.3, 0.19)])
    parts.append([p(-0.55, 0.1, -0.1, 0.2), p(-0.1, 0.55, -0.22, 0.18)])
    return clay(parts, material, voxel=0.03 * size + 0.008, smooth=3, name="fist")


def cape(
    material,
    top=6.9,
    length=6.2,
    shoulder=1.5,
    hem=2.6,
    depth=0.7,
    folds=5.5,
    wind=0.0,
    lift=0.0,
    seed=1,
    fold_depth=0.28,
    thickness=0.05,
):
    """A cloth that falls from the shoulders in folds; `wind` carries its hem to one side."""
    random.seed(seed)
    phase = random.uniform(0, 6)
    W, H = 120, 90
    bm = bmesh.new()
    grid = []
    for j in range(H + 1):
        v = j / H
        row = []
        for i in range(W + 1):
            u = i / W * 2 - 1
            half = shoulder + (hem - shoulder) * (v**0.75)
            x = half * u + wind * v**1.8
            a = fold_depth * (0.15 + 0.85 * v**0.8)
            f = math.sin(u * math.pi * folds * 0.5 + phase + 0.5 * math.sin(3 * v + u))
            f += 0.35 * math.sin(u * math.pi * folds * 1.1 + phase * 2 + v * 2)
            y = depth + 0.55 * v + a * f - 0.75 * (1 - v) ** 2 * u * u
            z = top - length * v + 0.16 * (1 - v) * -abs(u) * 2 + lift * v * v * abs(u) ** 1.5
            z += 0.16 * v * math.sin(u * math.pi * folds * 0.5 + phase + 1)
            row.append(bm.verts.new((x, y, z)))
        grid.append(row)
    for j in range(H):
        for i in range(W):
            bm.faces.new((grid[j][i], grid[j + 1][i], grid[j + 1][i + 1], grid[j][i + 1]))
    bmesh.ops.recalc_face_normals(bm, faces=bm.faces)
    me = bpy.data.meshes.new("cape")
    bm.to_mesh(me)
    bm.free()
    o = solid(me, material, name="cape")
    me.use_auto_smooth = False
    s = o.modifiers.new("t", "SOLIDIFY")
    s.thickness = thickness
    return o


def area(at, to, watt, sx, sy, color="#ffffff"):
    l = bpy.data.lights.new("l", "AREA")
    l.shape = "RECTANGLE"
    l.size, l.size_y, l.energy, l.color = sx, sy, watt, lin(color)[:3]
    o = bpy.data.objects.new("l", l)
    bpy.context.scene.collection.objects.link(o)
    o.location = at
    o.rotation_euler = (V(to) - V(at)).to_track_quat("-Z", "Y").to_euler()
    o.visible_camera = False
    return o


def studio(out, res, samples, height=10.9, middle=(0, 5.0), rims=("#ffffff", "#ffffff"), light=0):
    s = bpy.context.scene
    area((-5, -11, 11), (0, 0, 5.5), 1500, 6, 6, "#fff6ea")
    area((9, -9, 3), (0, 0, 5), 260, 2, 9, "#cfe0ff")
    area((-8, 5, 8), (0, 0, 5.5), 1100, 2, 10, rims[0])
    area((8, 5, 7), (0, 0, 5.5), 1100, 2, 10, rims[1])
    area((0, 2, 15), (0, 0, 7), 700, 6, 3)
    w = bpy.data.worlds.new("w")
    s.world = w
    w.use_nodes = True
    w.node_tree.nodes["Background"].inputs[0].default_value = (0.75, 0.85, 1, 1)
    w.node_tree.nodes["Background"].inputs[1].default_value = 0.32
    c = bpy.data.cameras.new("c")
    c.lens = 110
    o = bpy.data.objects.new("c", c)
    s.collection.objects.link(o)
    s.camera = o
    d = height * 110 / 36
    o.location = (middle[0], -d, middle[1] - 2.2)
    o.rotation_euler = (V((middle[0], 0, middle[1])) - o.location).to_track_quat("-Z", "Y").to_euler()
    r = s.render
    r.resolution_x = r.resolution_y = res
    r.engine = "CYCLES"
    y = s.cycles
    y.use_denoising = False
    y.samples = samples
    y.use_adaptive_sampling = True
    y.adaptive_threshold = 0.012
    y.max_bounces = 6
    y.caustics_reflective = y.caustics_refractive = False
    y.sample_clamp_indirect = 3
    r.film_transparent = True
    r.image_settings.file_format = "PNG"
    r.image_settings.color_mode = "RGBA"
    s.view_settings.view_transform = "Standard"
    s.view_settings.look = "None"
    s.view_settings.exposure = light
    r.filepath = out
    bpy.ops.render.render(write_still=True)
    print("RENDERED", out, flush=True)
