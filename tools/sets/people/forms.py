# Smooth, friendly shapes: meshes made from signed distance fields, tubes, soft materials.
# Axes: x = right in the picture, -y = towards the viewer, z = up.
from colors import linear_rgb
from scipy.interpolate import make_interp_spline
from scipy.spatial import cKDTree
from stage import *

F = np.float32

def step(a, b, x):
    t = np.clip((x - a) / (b - a), 0, 1)
    return t * t * (3 - 2 * t)

# ---- signed distance fields: functions that take points (n, 3) -------------------------------------------------------
def ell(p, c, r, tilt=0):
    """An ellipsoid. `tilt` turns it about the y axis (radians)."""
    q = p - np.array(c, F)
    if tilt:
        s, k = np.sin(tilt), np.cos(tilt)
        q = np.stack([q[:, 0] * k - q[:, 2] * s, q[:, 1], q[:, 0] * s + q[:, 2] * k], 1)
    r = np.array(r, F)
    a = np.sqrt(((q / r) ** 2).sum(1))
    b = np.sqrt(((q / r ** 2) ** 2).sum(1))
    return a * (a - 1) / np.maximum(b, 1e-6)

def cap(p, a, b, r1, r2=None):
    """A capsule from a to b. Its radius changes from r1 to r2."""
    a, b = np.array(a, F), np.array(b, F)
    d = b - a
    h = np.clip((p - a) @ d / max(d @ d, 1e-9), 0, 1)
    return np.sqrt(((p - a - h[:, None] * d) ** 2).sum(1)) - (r1 + ((r1 if r2 is None else r2) - r1) * h)

def smin(a, b, k):
    h = np.maximum(k - np.abs(a - b), 0) / k
    return np.minimum(a, b) - h * h * k * .25

def smax(a, b, k): return -smin(-a, -b, k)

def lock(p, pts, rad, n=9):
    """A curved lock of hair through `pts`. `rad`: its radii from end to end."""
    c = curve(pts, n)
    r = np.interp(np.linspace(0, 1, n), np.linspace(0, 1, len(rad)), rad)
    m = (c.min(0) + c.max(0)) / 2
    out = np.sqrt(((p - m) ** 2).sum(1)) - (np.linalg.norm(c - m, axis=1) + r).max()
    near = out < .12
    q = p[near]
    d = np.full(len(q), 9, F)
    for i in range(n - 1): d = np.minimum(d, cap(q, c[i], c[i + 1], r[i], r[i + 1]))
    # Farther points get the distance to a ball around the lock, which is quicker to compute.
    out[near] = d
    return out.astype(F)

def balls(p, pts, r, k=.05):
    """Many small balls that merge smoothly."""
    d, i = cKDTree(pts).query(p, k=3, workers=2)
    r = np.broadcast_to(r, len(pts))
    d = d - r[i]
    return smin(smin(d[:, 0], d[:, 1], k), d[:, 2], k).astype(F)

def poly(x, z, pts):
    """Returns the signed distance to a polygon in the picture plane."""
    v = np.array(pts, F)
    d = np.full(len(x), 1e9, F)
    s = np.ones(len(x), F)
    for i in range(len(v)):
        j = i - 1
        ex, ez = v[j] - v[i]
        wx, wz = x - v[i, 0], z - v[i, 1]
        h = np.clip((wx * ex + wz * ez) / (ex * ex + ez * ez), 0, 1)
        d = np.minimum(d, (wx - ex * h) ** 2 + (wz - ez * h) ** 2)
        a, b, c = z >= v[i, 1], z < v[j, 1], ex * wz > ez * wx
        s = np.where((a & b & c) | (~a & ~b & ~c), -s, s)
    return s * np.sqrt(d)

def curve(pts, n):
    p = np.array(pts, float)
    t = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
    return make_interp_spline(t / t[-1], p, k=min(3, len(p) - 1))(np.linspace(0, 1, n)).astype(F)

def fib(n):
    i = np.arange(n) + .5
    z = 1 - 2 * i / n
    a = i * np.pi * (1 + 5 ** .5)
    r = np.sqrt(1 - z * z)
    return np.stack([r * np.cos(a), r * np.sin(a), z], 1)

# ---- meshes ---------------------------------------------------------------------------------------------------------
def nets(f, lo, hi, h):
    """Returns a mesh of the surface f = 0 within a box (surface nets). Only cells near the surface are computed at full
    resolution."""
    lo, hi = np.array(lo, F), np.array(hi, F)
    m = np.ceil((hi - lo) / (4 * h)).astype(int)
    n = m * 4
    c = np.stack(np.meshgrid(*[lo[i] + (np.arange(m[i]) * 4 + 1.5) * h for i in range(3)], indexing='ij'),
        -1).reshape(-1, 3).astype(F)
    d = f(c).reshape(m)
    near = np.abs(d) < 7 * h
    up = lambda a: a.repeat(4, 0).repeat(4, 1).repeat(4, 2)
    D = up(d).astype(F)
    w = np.argwhere(up(near))
    D[tuple(w.T)] = f((lo + w * F(h)).astype(F))
    s = D < 0
    S = lambda a, b, c: s[a:n[0] - 1 + a, b:n[1] - 1 + b, c:n[2] - 1 + c]
    cnt = sum(S(a, b, c).astype('i1') for a in (0, 1) for b in (0, 1) for c in (0, 1))
    cells = np.argwhere((cnt > 0) & (cnt < 8))
    idx = np.full(n - 1, -1)
    idx[tuple(cells.T)] = np.arange(len(cells))
    pos, num = np.zeros((len(cells), 3)), np.zeros(len(cells))
    corners = [(a, b, c) for a in (0, 1) for b in (0, 1) for c in (0, 1)]
    for a in corners:
        for ax in range(3):
            if a[ax]: continue
            b = list(a)
            b[ax] = 1
            A = D[tuple((cells + a).T)]
            B = D[tuple((cells + b).T)]
            x = (A < 0) != (B < 0)
            t = np.where(x, A / np.where(x, A - B, 1), 0)
            q = np.array(a, float) + t[:, None] * (np.array(b) - a)
            pos += q * x[:, None]
            num += x
    v = lo + (cells + pos / num[:, None]) * h
    quads = []
    for ax in range(3):
        u, w = (ax + 1) % 3, (ax + 2) % 3
        a = np.moveaxis(s, ax, 0)
        e = np.argwhere(np.moveaxis(a[1:] != a[:-1], 0, ax))
        e = e[(e[:, u] > 0) & (e[:, w] > 0) & (e[:, u] < n[u] - 1) & (e[:, w] < n[w] - 1)]
        g = lambda du, dw: idx[tuple((e - np.eye(3, dtype=int)[u] * du - np.eye(3, dtype=int)[w] * dw).T)]
        q = np.stack([g(1, 1), g(0, 1), g(0, 0), g(1, 0)], 1)
        flip = ~s[tuple(e.T)]
        q[flip] = q[flip][:, ::-1]
        quads.append(q)
    q = np.concatenate(quads)
    q = q[(q >= 0).all(1)]
    return v.astype(F), q

def grad(f, v, e=.006):
    g = np.stack([f(v + np.eye(3, dtype=F)[i] * F(e)) - f(v - np.eye(3, dtype=F)[i] * F(e)) for i in range(3)],
        1) / (2 * e)
    return g

def put(name, v, q, mat, color=None, parent=None, normal=None):
    me = bpy.data.meshes.new(name)
    me.vertices.add(len(v))
    me.vertices.foreach_set('co', v.astype(F).reshape(-1))
    me.loops.add(q.size)
    me.loops.foreach_set('vertex_index', q.astype('i').reshape(-1))
    me.polygons.add(len(q))
    me.polygons.foreach_set('loop_start', np.arange(0, q.size, 4, dtype='i'))
    me.polygons.foreach_set('loop_total', np.full(len(q), 4, 'i'))
    me.polygons.foreach_set('use_smooth', np.ones(len(q), bool))
    me.update(calc_edges=True)
    if color is not None:
        a = me.attributes.new('tone', 'FLOAT_COLOR', 'POINT')
        a.data.foreach_set('color', np.c_[np.broadcast_to(color, (len(v), 3)), np.ones(len(v))].astype(F).reshape(-1))
    if normal is not None:
        me.use_auto_smooth = True
        me.normals_split_custom_set_from_vertices(normal.tolist())
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    me.materials.append(mat)
    o.parent = parent
    return o

def solid(name, f, lo, hi, h, mat, color=None, parent=None):
    """Makes a mesh from a distance field. `color(v, n)` returns the colours of the points `v` with the normals `n`."""
    v, q = nets(f, lo, hi, h)
    g = grad(f, v)
    l = (g * g).sum(1, keepdims=True)
    v = v - np.clip(f(v), -h, h)[:, None] * g / np.maximum(l, .3)
    g = grad(f, v, .01)
    g /= np.linalg.norm(g, axis=1, keepdims=True) + 1e-9
    return put(name, v, q, mat, color(v, g) if color else None, parent, g)

def spline_tube(name, pts, rad, mat, parent=None, n=48, m=20, flat=1, closed=False):
    """A tube through `pts` with rounded ends. `rad`: its radii from end to end."""
    c = curve(pts, n)
    t = np.linspace(0, 1, n)
    if not closed:
        a = np.r_[0, np.cumsum(np.linalg.norm(np.diff(c, axis=0), axis=1))]
        x = np.interp(np.linspace(0, 1, n) ** 1, [0, 1], [0, a[-1]])
        x = a[-1] * (.5 - .5 * np.cos(np.pi * t))
        c = np.stack([np.interp(x, a, c[:, i]) for i in range(3)], 1)
        t = x / a[-1]
    r = np.interp(t, np.linspace(0, 1, len(np.atleast_1d(rad))), np.atleast_1d(rad))
    if not closed:
        e = np.minimum(x, a[-1] - x)
        r = r * np.sqrt(np.clip(1 - np.clip(1 - e / r, 0, 1) ** 2, 1e-5, 1))
    T = np.gradient(c, axis=0)
    if closed: T[0] = T[-1] = c[1] - c[-2]
    T /= np.linalg.norm(T, axis=1, keepdims=True)
    f = np.array([0, -1, 0.])
    N = f - T * (T @ f)[:, None]
    bad = np.linalg.norm(N, axis=1) < .05
    N[bad] = [0, 0, 1]
    N /= np.linalg.norm(N, axis=1, keepdims=True)
    B = np.cross(T, N)
    a = np.arange(m) / m * 2 * np.pi
    v = c[:, None] + r[:, None, None] * (np.cos(a)[None, :, None] * N[:, None] * flat + np.sin(a)[None, :, None]
        * B[:, None])
    i = np.arange(n * m).reshape(n, m)
    j = np.roll(i, -1, 1)
    return put(name, v.reshape(-1, 3), np.stack([i[:-1], i[1:], j[1:], j[:-1]], -1).reshape(-1, 4), mat, parent=parent)

def blob(name, at, normal, r, mat, parent=None, tone=None, roll=0):
    """An ellipsoid lying on a surface: r = (half width, half thickness, half height)."""
    n = np.array(normal, float)
    n /= np.linalg.norm(n)
    up = np.array([np.sin(roll), 0, np.cos(roll)])
    up -= n * (up @ n)
    up /= np.linalg.norm(up)
    x = np.cross(up, -n) * -1
    a, b = np.linspace(1e-3, np.pi - 1e-3, 40), np.arange(48) / 48 * 2 * np.pi
    s = np.stack([np.sin(a)[:, None] * np.cos(b), np.sin(a)[:, None] * np.sin(b), np.repeat(np.cos(a)[:, None], 48, 1)],
        -1).reshape(-1, 3)
    v = np.array(at) + s[:, :1] * r[0] * x - s[:, 1:2] * r[1] * -n + s[:, 2:] * r[2] * up
    i = np.arange(40 * 48).reshape(40, 48)
    j = np.roll(i, -1, 1)
    return put(name, v, np.stack([i[:-1], i[1:], j[1:], j[:-1]], -1).reshape(-1, 4), mat, tone(s) if tone else None,
        parent)

# ---- materials and light ---------------------------------------------------------------------------------------------
def material(color=None, rough=.6, bump=None, **k):
    """If `color` is None, the mesh's own colours are shown. `bump`: (scale, strength) of a fine grain."""
    m = bpy.data.materials.new('m')
    m.use_nodes = True
    nt = m.node_tree
    p = nt.nodes['Principled BSDF']
    p.inputs['Roughness'].default_value = rough
    if color is None:
        a = nt.nodes.new('ShaderNodeAttribute')
        a.attribute_name = 'tone'
        nt.links.new(a.outputs['Color'], p.inputs['Base Color'])
        nt.links.new(a.outputs['Color'], p.inputs['Subsurface Color'])
    else: p.inputs['Base Color'].default_value = p.inputs['Subsurface Color'].default_value = (*linear_rgb(color), 1)
    for a, v in k.items(): p.inputs[a.replace('_', ' ')].default_value = v
    if bump:
        t = nt.nodes.new('ShaderNodeTexCoord')
        n = nt.nodes.new('ShaderNodeTexNoise')
        n.inputs['Scale'].default_value = bump[0]
        n.inputs['Detail'].default_value = 3
        b = nt.nodes.new('ShaderNodeBump')
        b.inputs['Strength'].default_value = bump[1]
        b.inputs['Distance'].default_value = .02
        nt.links.new(t.outputs['Object'], n.inputs[0])
        nt.links.new(n.outputs[0], b.inputs['Height'])
        nt.links.new(b.outputs[0], p.inputs['Normal'])
    return m
