# Shared by all pictures of the shop: cloth, stitches, knitted bands, the lit studio, and how products hang in it.
import stage
from geometry import mesh_object
from stage import *

WORK = shelf('fashion')

def lin(h):
    return tuple(x / 12.92 if x <= .04045 else ((x + .055) / 1.055) ** 2.4
        for x in (int(h[i:i + 2], 16) / 255 for i in (1, 3, 5))) + (1,)

def image(f, raw=False):
    i = bpy.data.images.load(f, check_existing=True)
    i.colorspace_settings.name = 'Non-Color' if raw else 'sRGB'
    return i

from paint import tile_of

# ---- cloth -----------------------------------------------------------------------------------------------------------
def cloth(name, weave, tile, panel=None, box=None, color='#888888', rough=.85, sheen=.3, spec=.2, bump=.25, relief=1.,
        near=False, thin=0, fuzz=0, mix=1., rot=0, metallic=0):
    """`weave`: a tile of paint.py, repeated every `tile` metres. `panel`: the path of the painted colour and relief of
    a whole piece of the pattern; `box`: their position and size on the pattern."""
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    nt = m.node_tree
    N = nt.nodes.new
    L = nt.links.new
    b = nt.nodes['Principled BSDF']
    I = b.inputs
    I['Roughness'].default_value = rough
    I['Sheen'].default_value = sheen
    I['Sheen Tint'].default_value = .6
    I['Specular'].default_value = spec
    I['Metallic'].default_value = metallic
    uv = N('ShaderNodeUVMap')
    uv.uv_map = 'uv'
    wv = N('ShaderNodeUVMap')
    wv.uv_map = 'weave' if panel else 'uv'
    def tex(f, raw, scale, off=(0, 0), turn=0, uv=uv):
        t = N('ShaderNodeTexImage')
        t.image = image(f, raw)
        t.interpolation = 'Cubic' if raw else 'Linear'
        g = N('ShaderNodeMapping')
        g.inputs['Scale'].default_value = (scale, scale, 1)
        g.inputs['Location'].default_value = (-off[0] * scale, -off[1] * scale, 0)
        g.inputs['Rotation'].default_value = (0, 0, turn)
        L(uv.outputs[0], g.inputs[0])
        L(g.outputs[0], t.inputs[0])
        return t.outputs[0]
    def bmp(h, dist, strength, n=None):
        k = N('ShaderNodeBump')
        k.inputs['Strength'].default_value = strength
        k.inputs['Distance'].default_value = dist
        L(h, k.inputs['Height'])
        n and L(n, k.inputs['Normal'])
        return k.outputs[0]
    wc, wh = tex(tile_of(weave) + '-c.png', True, 1 / tile, turn=rot, uv=wv), tex(tile_of(weave) + '-h.png', True,
        1 / tile, turn=rot, uv=wv)
    two = N('ShaderNodeMixRGB')
    two.blend_type = 'MULTIPLY'
    two.inputs[0].default_value = mix if near else mix * .4
    two.use_clamp = False
    # double the tile's brightness, which is 0.5 on average
    d = N('ShaderNodeMixRGB')
    d.blend_type = 'ADD'
    d.inputs[0].default_value = 1
    L(wc, d.inputs[1])
    L(wc, d.inputs[2])
    if panel: L(tex(panel + '-col.png', False, 1 / box[2], box[:2]), two.inputs[1])
    else: two.inputs[1].default_value = lin(color)
    L(d.outputs[0], two.inputs[2])
    col = two.outputs[0]
    n = None
    # the height map has 65535 levels, 8000 per mm, so black and white are .0082 m apart
    if panel: n = bmp(tex(panel + '-h.png', True, 1 / box[2], box[:2]), .0082 * relief, 1)
    if bump: n = bmp(wh, bump * tile / 24, 1 if near else .2, n)
    if fuzz:
        z = N('ShaderNodeTexNoise')
        z.inputs['Scale'].default_value = 900
        z.inputs['Detail'].default_value = 3
        n = bmp(z.outputs[0], fuzz, .6, n)
    L(col, I['Base Color'])
    n and L(n, I['Normal'])
    if thin:
        t = N('ShaderNodeBsdfTranslucent')
        s = N('ShaderNodeMixShader')
        s.inputs[0].default_value = thin
        L(col, t.inputs[0])
        L(b.outputs[0], s.inputs[1])
        L(t.outputs[0], s.inputs[2])
        L(s.outputs[0], nt.nodes['Material Output'].inputs[0])
    return m

def plain(name, color, rough=.5, **k):
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    I = m.node_tree.nodes['Principled BSDF'].inputs
    I['Base Color'].default_value = lin(color)
    I['Roughness'].default_value = rough
    for a, v in k.items(): I[a.replace('_', ' ')].default_value = v
    return m

def y_up_object(name, x, f, uv=None, mats=(), which=None, thick=0, sub=0, offset=0):
    """Creates an object from points with y up and z towards the viewer, the axes in which the clothes are sewn."""
    x = np.asarray(x, float)
    o = mesh_object(name, np.stack([x[:, 0], -x[:, 2], x[:, 1]], 1), f, mats, angle=None, idx=which)
    me = o.data
    if uv is not None:
        i = np.empty(len(me.loops), 'i')
        me.loops.foreach_get('vertex_index', i)
        me.uv_layers.new(name='uv').data.foreach_set('uv', np.asarray(uv, 'f')[i].ravel())
    if sub:
        s = o.modifiers.new('sub', 'SUBSURF')
        s.levels = s.render_levels = sub
        s.boundary_smooth = 'PRESERVE_CORNERS'
    if thick:
        s = o.modifiers.new('thick', 'SOLIDIFY')
        s.thickness = thick
        s.offset = offset
        s.use_even_offset = False
    return o

class Piece:
    """A draped garment: its points (y up) and, from loop(), its open edges as smooth curves."""
    def __init__(s, name):
        d = np.load(f'{WORK}/cloth-{name}.npz', allow_pickle=True)
        s.x, s.T, s.uv, s.panel, s.face, s.K = (d[k] for k in ('x', 'T', 'uv', 'panel', 'face', 'K'))
        s.x = s.x.astype(float)
        T = s.T
        e = np.concatenate([T[:, [0, 1]], T[:, [1, 2]], T[:, [2, 0]]])
        key = np.sort(e, 1)
        u, i, c = np.unique(key, axis=0, return_index=True, return_counts=True)
        b = e[i[c == 1]]
        nxt = {}
        for a, z in b: nxt.setdefault(int(a), []).append(int(z))
        s.loops = []
        left = set(nxt)
        while left:
            a = min(left)
            l = [a]
            left.discard(a)
            while True:
                n = [q for q in nxt[l[-1]] if q in left]
                if not n: break
                l.append(n[0])
                left.discard(n[0])
            if len(l) > 8: s.loops.append(l)
        nb = np.r_[u, u[:, ::-1]]
        s.nb = nb
        s.cnt = np.bincount(nb[:, 0], minlength=len(s.x))[:, None]
        n = np.cross(s.x[T[:, 1]] - s.x[T[:, 0]], s.x[T[:, 2]] - s.x[T[:, 0]])
        N = np.zeros_like(s.x)
        for k in range(3): np.add.at(N, T[:, k], n)
        s.n = N / (np.linalg.norm(N, axis=1, keepdims=True) + 1e-12)
    def smooth(s, x, n=3):
        for _ in range(n):
            x = .5 * x + .5 * np.stack([np.bincount(s.nb[:, 0], x[s.nb[:, 1], k], len(x)) for k in range(x.shape[1])],
                1) / s.cnt
        return x
    def loop(s, kind, side=0, n=400, soft=6):
        """Returns the open edge with points of this kind, such as 'neck', in n even steps: positions, outward normals,
        directions that continue the cloth, and the length of a step. `side`: -1 or 1 for sleeves and legs."""
        l = [l for l in s.loops if np.mean(s.K[l] == kind) > .5 and (not side or np.sign(s.x[l, 0].mean()) == side)]
        l = np.array(max(l, key=len))
        c = s.x[l]
        far = s.smooth(s.x.copy(), 4)[l]
        t = c - far
        nn = s.n[l]
        p = np.r_[c, c[:1]]
        d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
        g = np.linspace(0, d[-1], n, endpoint=False)
        f = lambda a: np.stack([np.interp(g, d, np.r_[a, a[:1]][:, k]) for k in range(3)], 1)
        def sm(a, m):
            for _ in range(m): a = (np.roll(a, 1, 0) + np.roll(a, -1, 0) + 2 * a) / 4
            return a
        u = lambda a: a / np.linalg.norm(a, axis=1, keepdims=True)
        P = sm(f(c), soft * 2)
        N = u(sm(f(nn), soft * 8))
        tan = u(np.roll(P, -1, 0) - np.roll(P, 1, 0))
        W = np.cross(tan, N)
        W = W * np.sign((W * f(t)).sum())
        return P, N, u(W), d[-1] / n

def band(name, loop, width, thick, mat, lean=0., under=.003, tuck=0., swell=.3, rings=14, up=None):
    """A knitted band around an opening: two layers with a round fold, which continue the cloth at its edge."""
    P, N, W, step = loop
    n = len(P)
    W = W + N * lean if up is None else W * (1 - up) + np.array([0, 1, 0]) * up
    W /= np.linalg.norm(W, axis=1, keepdims=True)
    N = N - W * (N * W).sum(1, keepdims=True)
    N /= np.linalg.norm(N, axis=1, keepdims=True)
    prof = [(-under, thick * .2), (-under * .5, thick * .5)] + [
        (width * t, thick * (.5 + swell * math.sin(math.pi * t))) for t in np.linspace(0.06, .93, rings)] + [
        (width * 1.0, thick * .25), (width * 1.01, 0), (width * 1.0, -thick * .25)] + [(width * t, -thick * .5)
        for t in np.linspace(.93, 0.06, rings)] + [(-under * .5, -thick * .5), (-under, -thick * .2)]
    X = np.concatenate([P + W * a + N * (b - tuck) for a, b in prof])
    k = len(prof)
    i = np.arange(n)
    j = (i + 1) % n
    F = np.concatenate([np.stack([r * n + i, r * n + j, (r + 1) % k * n + j, (r + 1) % k * n + i], 1)
        for r in range(k - 1)])
    s = np.cumsum([0] + [math.dist(prof[q], prof[q + 1]) for q in range(k - 1)])
    uv = np.concatenate([np.stack([i * step, np.full(n, q)], 1) for q in s])
    o = y_up_object(name, X, F, uv, [mat], sub=0)
    l = o.data.uv_layers[0].data
    a = np.empty(len(l) * 2, 'f')
    l.foreach_get('uv', a)
    a = a.reshape(-1, 4, 2)
    m = a[:, :, 0].max(1) - a[:, :, 0].min(1) > n * step / 2
    a[m, :, 0] = np.where(a[m, :, 0] < n * step / 2, a[m, :, 0] + n * step, a[m, :, 0])
    l.foreach_set('uv', a.ravel())
    return o

def thread(name, path, mat, length=.0030, gap=.0010, r=.00035):
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(path, axis=0), axis=1))]
    at = lambda s: np.stack([np.interp(s, d, path[:, k]) for k in range(3)], -1)
    s0 = np.arange(0, d[-1] - length, length + gap)
    cu = bpy.data.curves.new(name, 'CURVE')
    cu.dimensions = '3D'
    cu.bevel_depth = r
    cu.bevel_resolution = 1
    cu.use_fill_caps = True
    for s in s0:
        q = at(s + np.linspace(0, length, 4))
        sp = cu.splines.new('POLY')
        sp.points.add(3)
        for pt, v in zip(sp.points, q): pt.co = (v[0], -v[2], v[1], 1)
    cu.materials.append(mat)
    o = bpy.data.objects.new(name, cu)
    bpy.context.scene.collection.objects.link(o)
    return [o]

# ---- the studio ------------------------------------------------------------------------------------------------------
WALL = '#e9e6e2'

def studio(size, floor=None, depth=.3, wall=WALL):
    """`size`: that of the product in metres; the lights and the paper behind it are scaled to match. `floor`: the
    height of the table, or None for products that hang."""
    k = size
    s = bpy.context.scene
    area((-1.6 * k, -2.2 * k, 1.9 * k), (0, 0, 0), 60 * k * k, 1.9 * k, col=(1, .98, .955))
    area((2.4 * k, -1.6 * k, .4 * k), (0, 0, 0), 12 * k * k, 2 * k, col=(.97, .985, 1))
    area((1.3 * k, .2 * k if floor is None else 1.3 * k, 1.9 * k), (0, 0, 0), 15 * k * k, .8 * k)
    w = bpy.data.worlds.new('w')
    s.world = w
    w.use_nodes = True
    b = w.node_tree.nodes['Background'].inputs
    b[0].default_value = (1, .995, .985, 1)
    b[1].default_value = .62
    m = plain('paper', wall, .95, Specular=.05)
    R = 12 * k
    y = depth * k
    if floor is None:
        P = [(-R, y, -R), (R, y, -R), (R, y, R), (-R, y, R)]
        F = [(0, 1, 2, 3)]
        me = bpy.data.meshes.new('paper')
        me.from_pydata(P, [], F)
    else:
        pr = [(-R, floor)] + [(1.6 * k + .9 * k * math.sin(a), floor + .9 * k * (1 - math.cos(a)))
            for a in np.linspace(0, math.pi / 2, 24)] + [(2.5 * k, floor + R)]
        P = [(x, q, z) for q, z in pr for x in (-R, R)]
        me = bpy.data.meshes.new('paper')
        me.from_pydata(P, [], [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(len(pr) - 1)])
        me.polygons.foreach_set('use_smooth', [True] * len(me.polygons))
    me.materials.append(m)
    o = bpy.data.objects.new('paper', me)
    s.collection.objects.link(o)
    return o

def camera(loc, tgt, lens, focus=None, fstop=0): return stage.camera(loc, tgt, lens, 720, 900, focus, fstop)

def hang(obs, turn, drop=0):
    """Centres the objects of a product at the origin, and turns them by `turn` degrees about the vertical axis. Returns
    their new parent (an empty), their former centre and their size."""
    bpy.context.view_layer.update()
    p = np.concatenate([np.array([o.matrix_world @ V(c) for c in o.bound_box]) for o in obs])
    c = (p.min(0) + p.max(0)) / 2
    e = bpy.data.objects.new('e', None)
    bpy.context.scene.collection.objects.link(e)
    for o in obs:
        o.parent = e
        o.matrix_parent_inverse = M4.Translation(-V(c))
    e.rotation_euler[2] = math.radians(turn)
    bpy.context.view_layer.update()
    return e, c, p.max(0) - p.min(0)

def closeup(e, c, look, way, fstop):
    """Shows cloth or leather close up. look['detail']: a point of the product, and the size of the visible area."""
    x, y, z, w = look['detail']
    t = e.matrix_world.to_3x3() @ (V((x, -z, y)) - V(c))
    camera(t + V(way).normalized() * w * 4.2, t, 36 * 4.2, fstop=look.get('fstop', fstop))

def shoot(look): film(20, look.get('exposure', 0.), guided=True, max_bounces=5, adaptive_threshold=.02)
