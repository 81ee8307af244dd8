# Building blocks for glossy objects: rounded plates, boxes, tubes and lathed shapes, all with the same palette, light
# and camera.
# Axes: x = right, z = up, and the viewer looks along +y. An object is about 2 units high.
import contextlib

from mathutils import Euler
from stage import *

PI, TAU = math.pi, 2 * math.pi
TOY = 'outlined' in job.args  # whether to draw thick outlines, which need thicker parts

# name: colour at the top, colour at the bottom, and perhaps roughness, metalness and glow. The glow keeps yellow from
# looking brown in the shade.
PAL = dict(violet=('#a07cff', '#5b32f0'), lilac=('#dccbff', '#a98bff'), pink=('#ff9cc6', '#ff3f8e'),
    rose=('#ffd3e2', '#ff9cc0'), coral=('#ff9d80', '#ff4a3a'),
           orange=('#ffb45a', '#ff7415', .3, 0, .2), yellow=('#ffe680', '#ffbe0a', .3, 0, .26),
           mint=('#7cf5cf', '#0fbe92'), green=('#a5ee72', '#2fb54a'), sky=('#8fdcff', '#2a97ff'),
           blue=('#7aa2ff', '#2a4df5'), navy=('#4b45a8', '#1e1a5e'), white=('#ffffff', '#ebe6ff'),
           cream=('#fffaf0', '#ffe4c4'), ink=('#2a2658', '#15123a'),
           teal=('#4fe0e6', '#0c93b8'), wood=('#ffcf96', '#ee9a50', .3, 0, .16),
           gold=('#ffe07a', '#ffae1a', .2, .12, .2), silver=('#f4f6ff', '#b9c0e0', .18, .8, 0),
           glass=('#d2e8ff', '#9fcfff'), mist=('#f3f9ff', '#a6cdff'))
NAMES = list(PAL)

def hexc(h):
    return tuple(x / 12.92 if x <= .04045 else ((x + .055) / 1.055) ** 2.4
        for x in (int(h[i:i + 2], 16) / 255 for i in (1, 3, 5))) + (1,)

_mats, T, part = {}, [M4.Identity(4)], [0]

def material(name):
    if name in _mats: return _mats[name]
    top, foot, rough, metal, glow = (*PAL[name], .3, 0, .10) if len(PAL[name]) == 2 else PAL[name]
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    m.pass_index = NAMES.index(name) + 1
    t = m.node_tree
    N, L = t.nodes.new, t.links.new
    p = t.nodes['Principled BSDF']
    I = p.inputs
    g = N('ShaderNodeSeparateXYZ')
    L(N('ShaderNodeTexCoord').outputs['Generated'], g.inputs[0])
    r = N('ShaderNodeValToRGB')
    L(g.outputs[2], r.inputs[0])
    r.color_ramp.elements[0].color, r.color_ramp.elements[1].color = hexc(foot), hexc(top)
    r.color_ramp.interpolation = 'EASE'
    L(r.outputs[0], I['Base Color'])
    L(r.outputs[0], I['Emission'])
    I['Emission Strength'].default_value = glow
    I['Roughness'].default_value = rough
    I['Metallic'].default_value = metal
    I['Clearcoat'].default_value = .8
    I['Clearcoat Roughness'].default_value = .06
    I['Specular'].default_value = .45
    if name == 'glass':
        f = N('ShaderNodeLayerWeight')
        f.inputs[0].default_value = .35
        k = N('ShaderNodeMapRange')
        L(f.outputs[1], k.inputs[0])
        k.inputs[3].default_value = .13 if not TOY else 0
        k.inputs[4].default_value = .9
        a = N('ShaderNodeMixShader')
        L(k.outputs[0], a.inputs[0])
        L(N('ShaderNodeBsdfTransparent').outputs[0], a.inputs[1])
        L(p.outputs[0], a.inputs[2])
        L(a.outputs[0], t.nodes['Material Output'].inputs[0])
        I['Emission Strength'].default_value = .25
        # With outlines, show only the far wall of the glass.
        if TOY: L(N('ShaderNodeNewGeometry').outputs['Backfacing'], a.inputs[0])
    _mats[name] = m
    return m

@contextlib.contextmanager
def at(x=0, y=0, z=0, rx=0, ry=0, rz=0, s=1):  # moves, turns (degrees) and scales all that is created in its block
    T.append(T[-1] @ M4.Translation((x, y, z)) @ Euler([math.radians(a) for a in (rx, ry, rz)]).to_matrix().to_4x4()
        @ M4.Scale(s, 4))
    yield
    T.pop()

def add(me, mat, p=(0, 0, 0), same=False, angle=60):
    if not same: part[0] += 1
    o = bpy.data.objects.new(mat, me)
    bpy.context.scene.collection.objects.link(o)
    o.matrix_world = T[-1] @ M4.Translation(p)
    o.pass_index = part[0]
    me.materials.clear()
    me.materials.append(material(mat))
    me.use_auto_smooth = True
    me.auto_smooth_angle = math.radians(angle)
    return o

def meshed(o):
    bpy.context.view_layer.update()
    me = bpy.data.meshes.new_from_object(o.evaluated_get(bpy.context.evaluated_depsgraph_get()))
    bpy.data.objects.remove(o)
    return me

# ---------- 2D outlines, parallel to the picture ----------
def circ(r, n=64, a0=0, a1=360, sx=1):
    return [(r * sx * math.cos(math.radians(a0 + (a1 - a0) * i / n)),
        r * math.sin(math.radians(a0 + (a1 - a0) * i / n))) for i in range(n + (a1 - a0 < 360))]

def rnd(pts, r, n=10):  # a polygon with rounded corners; r: one radius, or a list with one for each corner
    out = []
    k = len(pts)
    r = r if hasattr(r, '__len__') else [r] * k
    for i in range(k):
        a, b, c = V(pts[i - 1]), V(pts[i]), V(pts[(i + 1) % k])
        u, w = (a - b), (c - b)
        h = min(u.length, w.length) * .49
        u.normalize()
        w.normalize()
        ang = u.angle(w)
        d = min(r[i] / max(math.tan(ang / 2), 1e-3), h)
        q = d * math.tan(ang / 2)
        m = b + (u + w).normalized() * math.hypot(d, q)
        s, e = b + u * d - m, b + w * d - m
        t = math.atan2(s.y, s.x)
        f = (math.atan2(e.y, e.x) - t + PI) % TAU - PI
        out += [tuple(m + V((math.cos(t + f * j / n), math.sin(t + f * j / n))) * q) for j in range(n + 1)]
    return out

def rr(w, h, r, x=0, y=0):
    return rnd([(x - w / 2, y - h / 2), (x + w / 2, y - h / 2), (x + w / 2, y + h / 2), (x - w / 2, y + h / 2)], r)

def star(n, R, r, turn=90):
    return [((R if i % 2 == 0 else r) * math.cos(math.radians(turn + 180 * i / n)),
        (R if i % 2 == 0 else r) * math.sin(math.radians(turn + 180 * i / n))) for i in range(2 * n)]

def heart(s=1, n=160, soft=5):  # cleft and tip are rounded: otherwise, the rounded edge of a plate would fold there
    t = np.linspace(0, TAU, 4000)[:-1]
    p = np.stack([16 * np.sin(t) ** 3, 13 * np.cos(t) - 5 * np.cos(2 * t) - 2 * np.cos(3 * t) - np.cos(4 * t) + 2],
        -1) / 16
    l = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
    q = np.stack([np.interp(np.linspace(0, l[-1], n, False), l, p[:, i]) for i in (0, 1)], -1)
    for _ in range(soft * 3): q = (np.roll(q, 1, 0) + 2 * q + np.roll(q, -1, 0)) / 4
    i = q[:, 1].argmin()
    q = np.roll(q, -i, 0)
    m = n // 8
    a, da, b, db = q[m], q[m] - q[m + 1], q[-m], q[-m] - q[-m - 1]
    k = np.linalg.solve(np.stack([da, -db], 1), b - a)[0]
    tip = rnd([tuple(b), tuple(a + da * k), tuple(a)], [0, .21, 0])
    tip = tip[11:22]
    tip = tip[::-1] if math.dist(tip[0], q[-m]) > math.dist(tip[-1], q[-m]) else tip
    return [tuple(np.array(x) * s) for x in [*tip, *q[m:-m + 1]]]

def spline(pts, n=20, closed=True):  # a smooth line through the points (Catmull-Rom), in 2D or 3D
    P = [np.array(p, float) for p in pts]
    k = len(P)
    out = []
    for i in range(k if closed else k - 1):
        a, b, c, d = (P[(i + j) % k] if closed else P[min(max(i + j, 0), k - 1)] for j in (-1, 0, 1, 2))
        for t in np.arange(n) / n:
            out.append(
                tuple(.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d)
                * t ** 3)))
    return out if closed else out + [tuple(P[-1])]

# ---------- solids ----------
def plate(pts, mat, d=.2, b=.06, p=(0, 0, 0), holes=(), same=False):
    """A thick plate with soft edges, facing the viewer. d = thickness, b = radius of the edge."""
    c = bpy.data.curves.new('c', 'CURVE')
    c.dimensions = '2D'
    c.fill_mode = 'BOTH'
    b = min(b, d / 2)
    c.extrude = d / 2 - b
    c.bevel_depth = b
    c.bevel_resolution = 6
    c.offset = -b
    for i, q in enumerate([pts, *holes]):
        area = sum(q[j - 1][0] * q[j][1] - q[j][0] * q[j - 1][1] for j in range(len(q)))
        q = q if (area > 0) == (i == 0) else q[::-1]
        q = [w for j, w in enumerate(q) if math.dist(w, q[j - 1]) > 1e-4]
        s = c.splines.new('POLY')
        s.points.add(len(q) - 1)
        s.use_cyclic_u = True
        for k, w in zip(s.points, q): k.co = (w[0], w[1], 0, 1)
    o = bpy.data.objects.new('c', c)
    bpy.context.scene.collection.objects.link(o)
    me = meshed(o)
    for f in me.polygons: f.use_smooth = abs(f.normal.z) < .999
    me.transform(M4.Rotation(PI / 2, 4, 'X'))
    return add(me, mat, p, same)

def disc(r, mat, d=.2, b=.06, p=(0, 0, 0), hole=0): return plate(circ(r), mat, d, b, p, [circ(hole)] if hole else ())

def box(x, y, z, mat, r=.08, p=(0, 0, 0), same=False):
    bpy.ops.mesh.primitive_cube_add(size=1)
    o = bpy.context.object
    o.data.transform(M4.Diagonal((x, y, z, 1)))
    o.data.use_auto_smooth = True
    for f in o.data.polygons: f.use_smooth = True
    m = o.modifiers.new('b', 'BEVEL')
    m.width = min(r, x / 2.02, y / 2.02, z / 2.02)
    m.segments = 6
    m.harden_normals = True
    return add(meshed(o), mat, p, same)

def superellipsoid(r, mat, p=(0, 0, 0), s=(1, 1, 1), same=False, e=2):
    """A ball with radius `r`, stretched by `s`. An `e` above 2 makes it squarer."""
    bpy.ops.mesh.primitive_uv_sphere_add(segments=96, ring_count=48, radius=1)
    o = bpy.context.object
    me = o.data
    for v in me.vertices:
        k = sum(abs(c) ** e for c in v.co) ** (-1 / e)
        v.co = [c * k * r * q for c, q in zip(v.co, s)]
    for f in me.polygons: f.use_smooth = True
    bpy.data.objects.remove(o)
    return add(me, mat, p, same)

def turned(prof, mat, p=(0, 0, 0), n=96, same=False):  # a lathed shape; prof: [(radius, height)] from bottom to top
    k = len(prof)
    vs = [(max(r, 1e-4) * math.cos(TAU * j / n), max(r, 1e-4) * math.sin(TAU * j / n), z) for r,
        z in prof for j in range(n)]
    fs = [(i * n + j, i * n + (j + 1) % n, (i + 1) * n + (j + 1) % n, (i + 1) * n + j) for i in range(k - 1)
        for j in range(n)]
    me = bpy.data.meshes.new('l')
    me.from_pydata(vs, [], fs)
    me.update()
    for f in me.polygons: f.use_smooth = True
    return add(me, mat, p, same, 50)

def tprof(pts, r):  # a profile for turned(), with rounded corners and closed at the axis
    k = len(pts)
    q = rnd([(-.5, pts[0][1]), *pts, (-.5, pts[-1][1])], [0, *([r] * k if not hasattr(r, '__len__') else r), 0])
    return [(0, pts[0][1])] + [(x, z) for x, z in q if x > 0] + [(0, pts[-1][1])]

def capped_tube(pts, r, mat, closed=False, same=False, taper=None, caps=True):
    """A tube that runs straight from point to point, with a ball on each end."""
    c = bpy.data.curves.new('c', 'CURVE')
    c.dimensions = '3D'
    c.bevel_depth = r
    c.bevel_resolution = 8
    s = c.splines.new('POLY')
    s.points.add(len(pts) - 1)
    s.use_cyclic_u = closed
    pts = [p if len(p) == 3 else (p[0], 0, p[1]) for p in pts]
    for i, (q, w) in enumerate(zip(s.points, pts)):
        q.co = (*w, 1)
        q.radius = taper[0] + (taper[1] - taper[0]) * i / (len(pts) - 1) if taper else 1
    o = bpy.data.objects.new('c', c)
    bpy.context.scene.collection.objects.link(o)
    me = meshed(o)
    for f in me.polygons: f.use_smooth = True
    o = add(me, mat, same=same)
    if not closed and caps:
        for i, e in ((0, pts[0]), (-1, pts[-1])): superellipsoid(r * (taper[i] if taper else 1), mat, e, same=True)
    return o

def ring(R, r, mat, p=(0, 0, 0), rx=90, ry=0, rz=0):  # a torus; with rx=90, it faces the viewer
    with at(*p, rx, ry, rz):
        return capped_tube([(R * math.cos(TAU * i / 96), R * math.sin(TAU * i / 96), 0) for i in range(96)], r, mat,
            True)

# ---------- light, camera, picture ----------
def lamp(loc, watt, sx, sy, col, tgt=(0, 0, 0)):
    l = bpy.data.lights.new('l', 'AREA')
    l.energy = watt
    l.shape = 'RECTANGLE'
    l.size = sx
    l.size_y = sy
    l.color = hexc(col)[:3]
    o = bpy.data.objects.new('l', l)
    bpy.context.scene.collection.objects.link(o)
    o.location = loc
    o.rotation_euler = (V(tgt) - V(loc)).to_track_quat('-Z', 'Y').to_euler()
    o.visible_camera = False

def light(tint='#b9a8ff'):
    """A softbox at the upper left, two strip lights behind, a weak fill light from the front, and bright surroundings.
    `tint` is the colour of the light that the ground reflects."""
    lamp((-3.2, -4.2, 4.6), 300, 3.2, 3.2, '#fffaf2')
    lamp((4.2, 1.6, 1.6), 190, .8, 4.5, tint)
    lamp((-4, 2.2, .6), 110, .8, 4, '#ffffff')
    lamp((2.6, -5, -.6), 34, 3, 3, tint)
    w = bpy.data.worlds.new('w')
    bpy.context.scene.world = w
    w.use_nodes = True
    t = w.node_tree
    b = t.nodes['Background']
    N, L = t.nodes.new, t.links.new
    s = N('ShaderNodeSeparateXYZ')
    L(N('ShaderNodeTexCoord').outputs['Generated'], s.inputs[0])
    k = N('ShaderNodeMapRange')
    L(s.outputs[2], k.inputs[0])
    k.inputs[1].default_value = -1
    r = N('ShaderNodeValToRGB')
    L(k.outputs[0], r.inputs[0])
    r.color_ramp.elements[0].color = hexc(tint)
    r.color_ramp.elements[1].color = (1, 1, 1, 1)
    L(r.outputs[0], b.inputs[0])
    b.inputs[1].default_value = .62

def frame(width, height, fill, shift=(0, 0), elev=6):
    """Places the camera so that all objects are in the picture."""
    p = []
    bpy.context.view_layer.update()
    for o in bpy.context.scene.objects:
        if o.type == 'MESH':
            a = np.empty(len(o.data.vertices) * 3, 'f')
            o.data.vertices.foreach_get('co', a)
            w = np.array(o.matrix_world)
            p.append(a.reshape(-1, 3)[::7] @ w[:3, :3].T + w[:3, 3])
    return fitted(np.concatenate(p), elev, width, height, fill if isinstance(fill, tuple) else (fill, fill), 90, shift)
