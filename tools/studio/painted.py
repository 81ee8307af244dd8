# Objects made of dense meshes, with a colour and a surface for each point. A fruit has a size of about 1.
# P: points, C: their colours, M: their surfaces (roughness, subsurface scattering, clearcoat).
import random

from mathutils import Euler
from scipy.interpolate import make_interp_spline
from scipy.spatial import cKDTree
from stage import *

PI, TAU = math.pi, 2 * math.pi
DETAIL = 1 if job.share == 1 else .5  # .5: a quarter of the points, for drafts; scenes with many fruits also lower it
def fine(n): return int(n * DETAIL) if n > 100 else n

# ---------- small maths ----------
def hx(s): return np.array([int(s[i:i + 2], 16) / 255 for i in (0, 2, 4)])

def lin(c):
    c = np.clip(c, 0, 1)
    return np.where(c <= .04045, c / 12.92, ((c + .055) / 1.055) ** 2.4)

def step(a, b, x):
    t = np.clip((x - a) / (b - a), 0, 1)
    return t * t * (3 - 2 * t)

def mix(a, b, f):
    f = np.asarray(f)[..., None]
    return a * (1 - f) + b * f

def ramp(x, *stops):  # ramp(x, (0, 'ff0000'), (1, '00ff00')): smooth colour gradient
    xs = [s[0] for s in stops]
    cs = np.array([hx(s[1]) for s in stops])
    return np.stack([np.interp(x, xs, cs[:, k]) for k in range(3)], -1)

def spline(pts, n, k=3):  # n points along a smooth curve, evenly spaced
    p = np.array(pts, float)
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1) ** .5 + 1e-9)]
    f = make_interp_spline(d / d[-1], p, k=min(k, len(p) - 1))
    q = f(np.linspace(0, 1, 2000))
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(q, axis=0), axis=1))]
    t = np.interp(np.linspace(0, s[-1], n), s, np.linspace(0, 1, 2000))
    return f(t)

def curve(x, pts):  # smooth function through (x, y) points
    p = np.array(pts, float)
    from scipy.interpolate import PchipInterpolator
    return PchipInterpolator(p[:, 0], p[:, 1])(np.clip(x, p[0, 0], p[-1, 0]))

_rs = np.random.RandomState(3)
_perm = np.tile(_rs.permutation(256), 3)
_g = _rs.normal(size=(256, 3))
_g /= np.linalg.norm(_g, axis=1)[:, None]

def noise(P, s=1., seed=0):  # gradient noise, about -1..1
    p = np.asarray(P, float) * s + seed * 17.31 + 100
    i = np.floor(p).astype(int)
    f = p - i
    u = f ** 3 * (f * (f * 6 - 15) + 10)
    r = 0
    for a in (0, 1):
        for b in (0, 1):
            for c in (0, 1):
                h = _perm[(_perm[(_perm[(i[..., 0] + a) & 255] + i[..., 1] + b) & 255] + i[..., 2] + c) & 255]
                d = (_g[h] * (f - np.array([a, b, c]))).sum(-1)
                r = r + d * (u[..., 0] if a else 1 - u[..., 0]) * (u[..., 1] if b else 1 - u[..., 1]) * (u[..., 2] if c
                    else 1 - u[..., 2])
    return r * 1.6

def fbm(P, s=1., o=4, seed=0): return sum(noise(P, s * 2 ** i, seed + i) * .5 ** i for i in range(o))

def fib(n, seed=0, jit=.0):  # n points spread over the unit sphere
    i = np.arange(n) + .5
    z = 1 - 2 * i / n
    a = i * PI * (1 + 5 ** .5)
    r = np.sqrt(1 - z * z)
    p = np.stack([r * np.cos(a), r * np.sin(a), z], -1)
    p += np.random.RandomState(seed).normal(size=p.shape) * jit * (4 / n) ** .5
    return p / np.linalg.norm(p, axis=1)[:, None]

def near(P, pts, k=1):  # distance to the nearest of pts, and its index
    d, i = cKDTree(pts).query(P.reshape(-1, P.shape[-1]), k=k)
    s = P.shape[:-1] + ((k,) if k > 1 else ())
    return d.reshape(s), i.reshape(s)

# ---------- surfaces: grids of points ----------
def lathe_grid(profile, nu=420, nv=640, half=None):
    """Revolves a profile of (radius, height), from the base to the stem. Returns the points P (nu, nv, 3), their
    position t along the profile, from 0 to 1, and their angle a."""
    nu, nv = fine(nu), fine(nv)
    q = spline(profile, nu)
    q[:, 0] = np.maximum(q[:, 0], 1e-4)
    a = np.arange(nv) / nv * TAU if half is None else np.linspace(half[0], half[1], nv)
    P = np.stack([q[:, :1] * np.cos(a), q[:, :1] * np.sin(a), np.repeat(q[:, 1:], nv, 1)], -1)
    t = np.repeat(np.linspace(0, 1, nu)[:, None], nv, 1)
    return P, t, np.repeat(a[None], nu, 0)

def normals(P, wrap=True):
    du = np.gradient(P, axis=0)
    dv = (np.roll(P, -1, 1) - np.roll(P, 1, 1)) if wrap else np.gradient(P, axis=1)
    n = np.cross(dv, du)
    l = np.linalg.norm(n, axis=-1, keepdims=True)
    n = n / np.maximum(l, 1e-12)
    for e, i in ((0, 2), (-1, -3)):
        if l[e].max() < 1e-6 or np.linalg.norm(P[e] - P[e].mean(0), axis=-1).max() < 1e-3:
            m = n[i].mean(0)
            n[e] = m / max(np.linalg.norm(m), 1e-9)
    return n

def out(P, h, wrap=True): return P + normals(P, wrap) * np.asarray(h)[..., None]

def sweep(path, rad, nu=240, nv=64, up=(0, 0, 1)):
    """A tube along a smooth path. `rad` is a list of (t, radius), with t from 0 to 1 along the path, or an array with
    the radius of each ring."""
    nu, nv = fine(nu), fine(nv)
    C = spline(path, nu)
    T = np.gradient(C, axis=0)
    T /= np.linalg.norm(T, axis=1)[:, None]
    t = np.linspace(0, 1, nu)
    n = np.cross(np.cross(T[0], up), T[0])
    n = n if np.linalg.norm(n) > 1e-6 else np.cross(T[0], (1, .1, 0))
    N = []
    for k in T:
        n = n - k * (n @ k)
        n = n / np.linalg.norm(n)
        N.append(n)
    N = np.array(N)
    B = np.cross(T, N)
    R = curve(t, rad) if np.ndim(rad) == 2 else rad
    R = np.maximum(R, 1e-4)
    a = np.arange(nv) / nv * TAU
    P = C[:, None] + R[:, None, None] * (np.cos(a)[None, :, None] * N[:, None] + np.sin(a)[None, :, None] * B[:, None])
    return P, np.repeat(t[:, None], nv, 1), np.repeat(a[None], nu, 0)

# ---------- meshes ----------
class Part:
    def __init__(s, P, C, M=(.4, .2, .2), wrap=True, F=None):
        s.n = P.shape
        s.V = P.reshape(-1, 3)
        C = np.broadcast_to(np.asarray(C, float), P.shape)
        s.C = C.reshape(-1, 3)
        M = [np.broadcast_to(np.asarray(m, float), P.shape[:-1]) for m in M]
        s.M = np.stack(M, -1).reshape(-1, 3)
        if F is not None:
            s.F = F
            return
        nu, nv = P.shape[:2]
        i = np.arange(nu * nv).reshape(nu, nv)
        if wrap: i = np.concatenate([i, i[:, :1]], 1)
        s.F = np.stack([i[:-1, :-1], i[:-1, 1:], i[1:, 1:], i[1:, :-1]], -1).reshape(-1, 4)
    def move(s, m):
        m = np.array(m)
        s.V = s.V @ m[:3, :3].T + m[:3, 3]
        return s

def many(P, shape, C, M=(.4, .2, .2), axes=None, size=1., squash=(1, 1, 1), cube=0):
    """Copies of a small sphere, with `shape` rings, at the points P (n, 3). Each can have its own size and colour."""
    a, t, _ = lathe_grid([(0, -1), (.7, -.7), (1, 0), (.7, .7), (0, 1)], shape, shape * 2)
    a = a / (np.linalg.norm(a, axis=-1, keepdims=True) if not cube
        else (np.abs(a) ** cube).sum(-1, keepdims=True) ** (1 / cube)) * np.array(squash)
    n = len(P)
    v = a.reshape(-1, 3)
    base = Part(a, 0)
    size = np.broadcast_to(size, n)
    if axes is None: W = v[None] * size[:, None, None] + P[:, None]
    else:
        z = axes / np.linalg.norm(axes, axis=1)[:, None]
        x = np.cross(z, (.31, .2, .93))
        x /= np.linalg.norm(x, axis=1)[:, None]
        y = np.cross(z, x)
        W = (v[None, :, :1] * x[:, None] + v[None, :, 1:2] * y[:, None] + v[None, :, 2:] * z[:, None]) * size[:, None,
            None] + P[:, None]
    C = np.broadcast_to(np.asarray(C, float), (n, 3))
    F = (base.F[None] + (np.arange(n) * len(v))[:, None, None]).reshape(-1, 4)
    return Part(W, np.repeat(C[:, None], len(v), 1), M, F=F)

_mats = {}

def material(kind):
    if kind in _mats: return _mats[kind]
    m = bpy.data.materials.new(kind)
    m.use_nodes = True
    nt = m.node_tree
    b = nt.nodes['Principled BSDF']
    I = b.inputs
    L = nt.links.new
    N = nt.nodes.new
    c = N('ShaderNodeAttribute')
    c.attribute_name = 'Col'
    s = N('ShaderNodeAttribute')
    s.attribute_name = 'Srf'
    x = N('ShaderNodeSeparateColor')
    L(s.outputs['Color'], x.inputs[0])
    L(c.outputs['Color'], I['Base Color'])
    L(c.outputs['Color'], I['Subsurface Color'])
    L(x.outputs[0], I['Roughness'])
    L(x.outputs[1], I['Subsurface'])
    L(x.outputs[2], I['Clearcoat'])
    I['Subsurface Radius'].default_value = (.09, .045, .025)
    I['Clearcoat Roughness'].default_value = .12
    I['Specular'].default_value = .42
    if kind == 'metal': I['Metallic'].default_value = 1
    if kind == 'gem':
        I['Transmission'].default_value = .45
        I['IOR'].default_value = 1.34
        I['Subsurface Radius'].default_value = (.2, .1, .08)
    if kind == 'glass':  # thin clear glass: reflects, but doesn't distort what is behind it
        t = N('ShaderNodeBsdfTransparent')
        g = N('ShaderNodeBsdfGlossy')
        g.inputs[1].default_value = .03
        f = N('ShaderNodeLayerWeight')
        f.inputs[0].default_value = .16
        a = N('ShaderNodeMixShader')
        L(c.outputs['Color'], t.inputs[0])
        L(f.outputs['Facing'], a.inputs[0])
        L(t.outputs[0], a.inputs[1])
        L(g.outputs[0], a.inputs[2])
        L(a.outputs[0], nt.nodes['Material Output'].inputs[0])
    if kind == 'leaf':
        t = N('ShaderNodeBsdfTranslucent')
        a = N('ShaderNodeMixShader')
        a.inputs[0].default_value = .28
        L(c.outputs['Color'], t.inputs[0])
        L(b.outputs[0], a.inputs[1])
        L(t.outputs[0], a.inputs[2])
        L(a.outputs[0], nt.nodes['Material Output'].inputs[0])
    _mats[kind] = m
    return m

def build(parts, kind='skin', name='o'):
    parts = parts if isinstance(parts, (list, tuple)) else [parts]
    k = 0
    F = []
    for p in parts:
        F.append(p.F + k)
        k += len(p.V)
    vs = np.concatenate([p.V for p in parts])
    F = np.concatenate(F)
    C = np.concatenate([p.C for p in parts])
    S = np.concatenate([p.M for p in parts])
    me = bpy.data.meshes.new(name)
    me.vertices.add(len(vs))
    me.vertices.foreach_set('co', vs.astype('f').ravel())
    me.loops.add(F.size)
    me.loops.foreach_set('vertex_index', F.astype('i').ravel())
    me.polygons.add(len(F))
    me.polygons.foreach_set('loop_start', np.arange(0, F.size, 4, dtype='i'))
    me.polygons.foreach_set('loop_total', np.full(len(F), 4, 'i'))
    me.polygons.foreach_set('use_smooth', np.ones(len(F), bool))
    me.update(calc_edges=True)
    for n, d in (('Col', lin(C)), ('Srf', S)):
        a = me.attributes.new(n, 'FLOAT_COLOR', 'POINT')
        a.data.foreach_set('color', np.c_[d, np.ones(len(d))].astype('f').ravel())
    me.materials.append(material(kind))
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    return o

def group(*obs):  # makes the first object the parent of the others
    for o in obs[1:]: o.parent = obs[0]
    return obs[0]

def family(o): return [o] + [x for c in o.children for x in family(c)]

def points(o):
    r = []
    for x in family(o):
        a = np.empty(len(x.data.vertices) * 3, 'f')
        x.data.vertices.foreach_get('co', a)
        m = np.array(x.matrix_world)
        r.append(a.reshape(-1, 3) @ m[:3, :3].T + m[:3, 3])
    return np.concatenate(r)

def put(o, x=0, y=0, rot=(0, 0, 0), s=1, z=0):  # rotates o (degrees), then puts its lowest point on the table
    o.matrix_world = M4.Translation((x, y, 0)) @ Euler([math.radians(a) for a in rot]).to_matrix().to_4x4() @ M4.Scale(
        s, 4)
    bpy.context.view_layer.update()
    o.matrix_world = M4.Translation((0, 0, z - points(o)[:, 2].min())) @ o.matrix_world
    bpy.context.view_layer.update()
    return o

# ---------- light, camera, picture ----------
def studio(k=1):
    """Adds the light that all these pictures share: a big softbox at the upper left, a rim light behind the objects,
    and a weak fill light. Returns the last two, whose shadows are left out."""
    area((-3.2 * k, -3.0 * k, 5.2 * k), (0, 0, .4 * k), 290 * k * k, 3.2 * k, col=(1, .97, .92))
    r = [area((3.4 * k, 3.2 * k, 3.4 * k), (0, 0, .5 * k), 150 * k * k, 2.2 * k, col=(1, .96, .9)),
        area((4.5 * k, -3.2 * k, 1.8 * k), (0, 0, .5 * k), 34 * k * k, 3 * k, col=(.94, .97, 1))]
    w = bpy.data.worlds.new('w')
    bpy.context.scene.world = w
    w.use_nodes = True
    b = w.node_tree.nodes['Background'].inputs
    b[0].default_value = (1, .985, .96, 1)
    b[1].default_value = .5
    return r

def table():
    """Adds a pale table that reflects light onto the fruit from below. It is invisible itself, except for the shadows
    on it (see shade() in stage.py)."""
    bpy.ops.mesh.primitive_circle_add(vertices=64, radius=60, fill_type='NGON')
    o = bpy.context.object
    o.name = 'table'
    o.visible_camera = False
    m = bpy.data.materials.new('floor')
    m.use_nodes = True
    I = m.node_tree.nodes['Principled BSDF'].inputs
    I['Base Color'].default_value = (.8, .78, .74, 1)
    I['Roughness'].default_value = 1
    I['Specular'].default_value = 0
    o.data.materials.append(m)
    return o

def picture(obs, elev, width, height, fill, k=1, shift=(0, .01), samples=40):
    """Renders the objects on a transparent background, and their shadow as a separate picture."""
    bpy.context.view_layer.update()
    weak = studio(k)
    floor = table()
    fitted(np.concatenate([points(o) for o in obs]), elev, width, height, fill, shift=shift)
    film(samples, alpha=True, guided=True, max_bounces=5, transparent_max_bounces=8)
    shade(floor, 24, weak)
