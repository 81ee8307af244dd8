# Shoes and bags, in the same studio as the clothes.
from canvas import canvas
from display import *
from geometry import lathe
from models import load

T = {}

def thing(f):
    T[f.__name__] = f
    return f

# ---- shapes (x to the right, y up, z towards the viewer) ----
def y_up_lathe(prof, mat, at=(0, 0, 0), seg=160):
    x, f = lathe(prof, seg)
    o = y_up_object('turned', np.array(x) + at, f, None, [mat])
    o.data.use_auto_smooth = True
    o.data.auto_smooth_angle = .6
    return o

def box(c, d, mat, turn=0, bevel=.0003, tilt=0):
    x = np.array([(i, j, k) for i in (-.5, .5) for j in (-.5, .5) for k in (-.5, .5)]) * d
    a = math.radians(turn)
    x = x @ np.array([[math.cos(a), math.sin(a), 0], [-math.sin(a), math.cos(a), 0], [0, 0, 1]])
    o = y_up_object('box', x + np.array(c),
        [(0, 1, 3, 2), (4, 6, 7, 5), (0, 4, 5, 1), (2, 3, 7, 6), (0, 2, 6, 4), (1, 5, 7, 3)], None, [mat])
    b = o.modifiers.new('b', 'BEVEL')
    b.width = bevel
    b.segments = 3
    b.limit_method = 'NONE'
    o.data.use_auto_smooth = True
    return o

def plate(outlines, thick, bevel, mat, res=3, bend=None, name='plate'):
    """A flat shape with round edges. Inner outlines are holes. `bend` takes its points and returns the bent ones."""
    cu = bpy.data.curves.new(name, 'CURVE')
    cu.dimensions = '2D'
    cu.fill_mode = 'BOTH'
    cu.extrude = max(thick / 2 - bevel, 0)
    cu.bevel_depth = bevel
    cu.bevel_resolution = res
    for p in outlines:
        s = cu.splines.new('POLY')
        s.points.add(len(p) - 1)
        s.use_cyclic_u = True
        s.points.foreach_set('co', np.c_[p, np.zeros(len(p)), np.ones(len(p))].ravel())
    o = bpy.data.objects.new(name, cu)
    bpy.context.scene.collection.objects.link(o)
    d = bpy.context.evaluated_depsgraph_get()
    me = bpy.data.meshes.new_from_object(o.evaluated_get(d))
    bpy.data.objects.remove(o)
    v = np.empty(len(me.vertices) * 3, 'f')
    me.vertices.foreach_get('co', v)
    v = v.reshape(-1, 3)
    if bend is not None: v = bend(v)
    me.vertices.foreach_set('co', np.stack([v[:, 0], -v[:, 2], v[:, 1]], 1).astype('f').ravel())
    me.materials.clear()
    me.materials.append(mat)
    me.polygons.foreach_set('use_smooth', [True] * len(me.polygons))
    me.use_auto_smooth = True
    me.auto_smooth_angle = .7
    me.update()
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    return o

def spline(p, n, closed=False):
    from scipy.interpolate import CubicSpline
    p = np.array(p, float)
    p = np.r_[p, p[:1]] if closed else p
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1) ** .5)]
    f = CubicSpline(d, p, bc_type='periodic' if closed else 'natural')
    q = f(np.linspace(0, d[-1], 1500))
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(q, axis=0), axis=1))]
    g = np.linspace(0, s[-1], n, endpoint=not closed)
    return np.stack([np.interp(g, s, q[:, k]) for k in range(p.shape[1])], 1)

def strap(path, width, thick, mat, across, edge=.0007, name='strap'):
    """A flat strap along a path. `across`: the direction of its width; `width`: one value, or one for each point."""
    P = np.array(path, float)
    n = len(P)
    w = np.broadcast_to(width, n) / 2
    Td = np.gradient(P, axis=0)
    Td /= np.linalg.norm(Td, axis=1)[:, None]
    A = np.broadcast_to(np.array(across, float), P.shape)
    N = np.cross(Td, A)
    N /= np.linalg.norm(N, axis=1)[:, None]
    h = thick / 2
    e = edge
    pr = [(-1, 0, -h + e), (-1, e, -h), (1, -e, -h), (1, 0, -h + e), (1, 0, h - e), (1, -e, h), (-1, e, h),
        (-1, 0, h - e)]
    X = np.stack([P + A * (s * w + d)[:, None] + N * z for s, d, z in pr], 1)
    k = len(pr)
    i = np.arange(k)
    F = np.concatenate([np.stack([q * k + i, q * k + (i + 1) % k, (q + 1) * k + (i + 1) % k, (q + 1) * k + i], 1)
        for q in range(n - 1)]).tolist() + [list(range(k))[::-1], list(range((n - 1) * k, n * k))]
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(P, axis=0), axis=1))]
    uv = np.stack(np.broadcast_arrays(np.array([a * .5 * 1. + .5 for a, b, c in pr])[None] * w[:, None] * 2,
        s[:, None]), -1).reshape(-1, 2)
    o = y_up_object(name, X.reshape(-1, 3), F, uv, [mat])
    o.data.use_auto_smooth = True
    o.data.auto_smooth_angle = .9
    return o, N

def leather(name, color, rough=.42, grain=900, bump=.00010, coat=.15, vary=.10):
    m = plain(name, color, rough, Specular=.45, Clearcoat=coat, Clearcoat_Roughness=.35)
    nt = m.node_tree
    b = nt.nodes['Principled BSDF']
    N = nt.nodes.new
    L = nt.links.new
    t = N('ShaderNodeTexCoord')
    v = N('ShaderNodeTexVoronoi')
    v.feature = 'DISTANCE_TO_EDGE'
    v.inputs['Scale'].default_value = grain
    n = N('ShaderNodeTexNoise')
    n.inputs['Scale'].default_value = grain * .02
    n.inputs['Detail'].default_value = 5
    w = N('ShaderNodeVectorMath')
    w.operation = 'ADD'
    k = N('ShaderNodeVectorMath')
    k.operation = 'SCALE'
    k.inputs['Scale'].default_value = .0016
    z = N('ShaderNodeTexNoise')
    z.inputs['Scale'].default_value = grain * .5
    L(t.outputs['Object'], z.inputs[0])
    L(z.outputs['Color'], k.inputs[0])
    L(t.outputs['Object'], w.inputs[0])
    L(k.outputs[0], w.inputs[1])
    L(w.outputs[0], v.inputs['Vector'])
    L(t.outputs['Object'], n.inputs[0])
    r = N('ShaderNodeMapRange')
    r.inputs[2].default_value = .12
    L(v.outputs['Distance'], r.inputs[0])
    B = N('ShaderNodeBump')
    B.inputs['Distance'].default_value = bump
    L(r.outputs[0], B.inputs['Height'])
    L(B.outputs[0], b.inputs['Normal'])
    h = N('ShaderNodeHueSaturation')
    h.inputs['Color'].default_value = lin(color)
    q = N('ShaderNodeMapRange')
    q.inputs[1].default_value = .3
    q.inputs[2].default_value = .7
    q.inputs[3].default_value = 1 - vary
    q.inputs[4].default_value = 1 + vary
    L(n.outputs[0], q.inputs[0])
    L(q.outputs[0], h.inputs['Value'])
    L(h.outputs[0], b.inputs['Base Color'])
    return m

# ---- products ----

def loft(w, h, d, rad, taper, puff, mat, uvk=1, n=200, name='body', at=(0, 0, 0), top=0.):
    """The body of a bag: a rounded outline, extruded through its depth, with slightly bulging faces. Also returns its
    points in rows around it, along which seams can run."""
    t = np.linspace(0, 2 * np.pi, n, endpoint=False)
    e = 2 / 5.5
    X = np.sign(np.cos(t)) * np.abs(np.cos(t)) ** e
    Y = np.sign(np.sin(t)) * np.abs(np.sin(t)) ** e
    O = np.stack([X * w / 2 * (1 - taper * Y), Y * h / 2], 1)
    rows = []
    for k in np.linspace(0, 1, 16)[:-1]:
        rows.append(np.c_[O * max(k, .0005), np.full(n, d / 2 + puff * (1 - k ** 2.2))])
    for a in np.linspace(0, 1, 6):
        rows.append(np.c_[O * (1 + rad * math.sin(a * np.pi / 2) / w * 2),
            np.full(n, d / 2 - rad * (1 - math.cos(a * np.pi / 2)))])
    F_ = rows
    inner = [np.c_[O * (1 + rad / w * 2 - .012 * math.sin(math.pi * a)), np.full(n, (d / 2 - rad) * (1 - 2 * a))]
        for a in np.linspace(0, 1, 14)[1:-1]]
    rows = F_ + inner + [r * [1, 1, -1] for r in F_[::-1]]
    P = np.concatenate(rows)
    i = np.arange(n)
    j = (i + 1) % n
    k = len(rows)
    F = np.concatenate([np.stack([q * n + i, (q + 1) * n + i, (q + 1) * n + j, q * n + j], 1) for q in range(k - 1)])
    if top: P[:, 2] *= 1 - top * np.clip(P[:, 1] / h + .5, 0, 1)
    P = P + np.array(at)
    o = y_up_object(name, P, F, P[:, :2] * uvk, [mat], sub=1)
    return o, P.reshape(k, n, 3)

@thing
def handbag(near):
    lea = leather('leather', '#6b3a26', .40, 620, .00016, .12, .05)
    th = plain('thread', '#c9a27a', .8)
    gold = plain('gold', '#dcbf85', .18, Metallic=1)
    W, H, D = .250, .180, .085
    obs = []
    o, P = loft(W, H, D, .006, .045, .004, lea, top=.28)
    obs.append(o)
    for side in (1, -1):  # piping round both faces
        q = P[20 if side > 0 else len(P) - 21] * 1.0
        c = spline(q[::4], 300, True)
        cu = bpy.data.curves.new('pipe', 'CURVE')
        cu.dimensions = '3D'
        cu.bevel_depth = .0021
        cu.bevel_resolution = 4
        s = cu.splines.new('POLY')
        s.use_cyclic_u = True
        s.points.add(299)
        s.points.foreach_set('co', np.c_[c[:, 0], -c[:, 2], c[:, 1], np.ones(300)].ravel())
        cu.materials.append(lea)
        b = bpy.data.objects.new('pipe', cu)
        bpy.context.scene.collection.objects.link(b)
        obs.append(b)
        q = P[13 if side > 0 else len(P) - 14]
        obs += thread('st', np.r_[q, q[:1]] * [1, 1, 1] + [0, 0, side * .0006], th, .0042, .0014, .00042)
    # the flap, from behind over the top to the front
    zt = lambda y: (D / 2 + .004) * (1 - .28 * np.clip(y / H + .5, 0, 1)) + .0035
    yt = H / 2 + .0050
    prof = spline([(H / 2 - .045, -zt(H / 2 - .045)), (H / 2 - .012, -zt(H / 2) - .0005), (yt + .002, -zt(H / 2) * .62),
        (yt + .004, 0), (yt + .002, zt(H / 2) * .62), (H / 2 - .012, zt(H / 2) + .0008), (.045, zt(.045) + .0006),
        (.0, zt(0) + .0006), (-.020, zt(-.02) + .0004)], 90)
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(prof, axis=0), axis=1))]
    u = np.linspace(-1, 1, 61)
    L = s[-1] - .030 * np.abs(u) ** 3.2 - .004 * np.abs(u) ** 20
    G = np.linspace(0, 1, 70)[:, None] * L[None]
    Y, Z = np.interp(G, s, prof[:, 0]), np.interp(G, s, prof[:, 1])
    X = u[None] * (W / 2 * (1 - .045 * 2 * Y / H) * .985 + .001)
    X = np.stack([X, Y, Z], -1)
    i = np.arange(70 * 61).reshape(70, 61)
    F = np.stack([i[:-1, :-1], i[:-1, 1:], i[1:, 1:], i[1:, :-1]], -1).reshape(-1, 4)
    f = y_up_object('flap', X.reshape(-1, 3), F, None, [lea], thick=.0028, sub=1)
    m = f.modifiers.new('b', 'BEVEL')
    m.width = .0006
    m.segments = 2
    m.limit_method = 'ANGLE'
    obs.append(f)
    path = np.concatenate([X[2:66, 2], X[66, 3:-3], X[2:66, -3][::-1]])
    nn = np.concatenate([np.cross(*np.gradient(X, axis=(0, 1))[::1])[2:66, 2],
        np.cross(*np.gradient(X, axis=(0, 1)))[66, 3:-3], np.cross(*np.gradient(X, axis=(0, 1)))[2:66, -3][::-1]])
    nn /= np.linalg.norm(nn, axis=1)[:, None]
    nn *= np.sign(nn[80] @ [0, 0, 1])
    obs += thread('st', path + nn * .0016, th, .0042, .0014, .00042)
    z0 = zt(0) + .0024
    pl = spline([(.017, 0), (.012, .0085), (0, .0105), (-.012, .0085), (-.017, 0), (-.012, -.0085), (0, -.0105),
        (.012, -.0085)], 80, True)
    obs.append(plate([pl], .0018, .0006, gold, 3, lambda v: v + [0, .004, z0]))
    obs.append(y_up_lathe([(.0035, 0), (.0035, .005)], gold, (0, .004, z0), seg=40))
    obs.append(box((0, .004, z0 + .0062), (.019, .0052, .0030), gold, 0, .0012))
    a = np.linspace(0, np.pi, 90)
    hp = np.c_[np.cos(a) * .062, yt + .010 + np.sin(a) ** .75 * .062, np.zeros(90)]
    hp = np.r_[[(.062, yt + .002, 0)], hp, [(-.062, yt + .002, 0)]]
    o, N = strap(hp, .0165, .0050, lea, (0, 0, 1), .0018)
    obs.append(o)
    for sz in (-1, 1):
        obs += thread('st', hp[3:-3] + [0, 0, sz * .0055] + N[3:-3] * .0026 * np.sign(N[45] @ [0, 1, 0]), th, .0042,
            .0014, .0004)
    for sx in (-1, 1):
        obs.append(box((sx * .062, yt + .0070, 0), (.013, .0075, .024), gold, 0, .0022))
        obs.append(box((sx * .062, yt + .0018, 0), (.026, .0034, .030), lea, 0, .001))
    return obs, dict(turn=(-18, 162, -58, -10), elev=(8, 8, 10, 6), detail=(.012, .012, .045, .115),
        look=(-.25, -1, .18), fill=.80)

@thing
def backpack(near):
    can = cloth('canvas', 'twill', .034, color='#5d6450', near=near, bump=1.1, rough=.92, sheen=.3, mix=1.)
    lea = leather('leather', '#9a6238', .45, 700, .00014, .08, .06)
    th = plain('thread', '#d9c39a', .8)
    brass = plain('brass', '#c9a468', .24, Metallic=1)
    W, H, D = .285, .380, .125
    obs = []
    o, P = loft(W, H, D, .016, .030, .012, can, top=.22)
    obs.append(o)
    o, Q = loft(.215, .165, .040, .012, .02, .008, can, at=(0, -.095, D / 2 + .022))
    obs.append(o)
    q = Q[13]
    obs += thread('st', np.r_[q, q[:1]] + [0, 0, .0012], th, .0042, .0014, .00042)
    zt = lambda y: (D / 2 + .013) * (1 - .22 * np.clip(y / H + .5, 0, 1)) + .006
    yt = H / 2 + .016
    prof = spline([(H / 2 - .070, -zt(H / 2 - .07) + .004), (H / 2 - .015, -zt(H / 2)), (yt + .003, -zt(H / 2) * .60),
        (yt + .008, 0), (yt + .003, zt(H / 2) * .62), (H / 2 - .018, zt(H / 2) + .002), (.10, zt(.10) + .004),
        (.050, zt(.05) + .005), (.015, zt(.015) + .006)], 110)
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(prof, axis=0), axis=1))]
    u = np.linspace(-1, 1, 71)
    L = s[-1] - .045 * np.abs(u) ** 5 - .006 * np.abs(u) ** 24
    G = np.linspace(0, 1, 80)[:, None] * L[None]
    Y, Z = np.interp(G, s, prof[:, 0]), np.interp(G, s, prof[:, 1])
    X = u[None] * (W / 2 * (1 - .06 * Y / H) + .010 - .004 * np.abs(u[None]) ** 2)
    Z = Z * (1 - .10 * np.abs(u[None]) ** 6)
    Y = Y - .010 * np.abs(u[None]) ** 5 * (G < L * .6)
    X = np.stack([X, Y, Z], -1)
    i = np.arange(80 * 71).reshape(80, 71)
    F = np.stack([i[:-1, :-1], i[:-1, 1:], i[1:, 1:], i[1:, :-1]], -1).reshape(-1, 4)
    obs.append(y_up_object('flap', X.reshape(-1, 3), F, np.stack([X[..., 0], G], -1).reshape(-1, 2), [can], thick=.0035,
        sub=1))
    n = np.cross(*np.gradient(X, axis=(0, 1)))
    n /= np.linalg.norm(n, axis=-1, keepdims=True)
    n *= np.sign(n[60, 35, 2])
    path = np.concatenate([X[25:75, 3], X[76, 4:-4], X[25:75, -4][::-1]])
    m = np.concatenate([n[25:75, 3], n[76, 4:-4], n[25:75, -4][::-1]])
    obs += thread('st', path + m * .0021, th, .0042, .0014, .00042)
    for sx in (-1, 1):  # two leather straps with buckles, which hold the lid
        x = sx * .062
        j = int(round((x / (W / 2 + .008) + 1) / 2 * 70))
        a = X[34:79, j] + n[34:79, j] * .0034
        a[:, 0] = x
        b = np.array([(x, -.020, D / 2 + .0560), (x, -.050, D / 2 + .0585), (x, -.082, D / 2 + .0590)])
        p = spline(np.r_[a[:-2:4], a[-1:], b], 110)
        o, N = strap(p, .0200, .0028, lea, (1, 0, 0), .0007)
        obs.append(o)
        for d in (-1, 1):
            obs += thread('st', p[3:-3] + [d * .0076, 0, 0] + N[3:-3] * .0015 * np.sign(N[80] @ [0, 0, 1]), th, .0038,
                .0014, .0004)
        r = lambda w, h, k: np.array([(cx * (w - k) + k * math.cos(t), cy * (h - k) + k * math.sin(t)) for cx, cy,
            t0 in ((1, 1, 0), (-1, 1, 90), (-1, -1, 180), (1, -1, 270))
            for t in np.radians(np.linspace(t0, t0 + 90, 8))])
        c = np.array([x, -.045, D / 2 + .0625])
        obs.append(plate([r(.0150, .0115, .003), r(.0118, .0083, .0015)], .0030, .0010, brass, 3, lambda v: v + c))
        obs.append(box(c + [0, 0, .0008], (.0022, .0215, .0022), brass, 0, .0006))
        o, _ = strap(np.c_[np.linspace(x - .0125, x + .0125, 20), np.full(20, -.0665), np.full(20, D / 2 + .0620)],
            .0080, .0022, lea, (0, 1, 0))
        obs.append(o)
        p = spline([(sx * .030, H / 2 - .035, -zt(.15) - .004), (sx * .046, H / 2 - .065, -zt(.1) - .030),
            (sx * .075, .05, -zt(0) - .052), (sx * .100, -.08, -zt(-.1) - .036),
            (sx * .112, -H / 2 + .035, -zt(-.15) + .014)], 120)
        o, _ = strap(p, np.interp(np.linspace(0, 1, 120), [0, .15, .6, .75, 1], [.030, .052, .050, .026, .026]), .0085,
            can, (1, 0, 0), .003)
        obs.append(o)
    a = np.linspace(0, np.pi, 60)
    hp = np.c_[np.cos(a) * .038, yt + .004 + np.sin(a) ** .8 * .040, np.full(60, -.030)]
    o, N = strap(hp, .0190, .0045, lea, (0, 0, 1), .0015)
    obs.append(o)
    obs.append(box((0, yt + .0065, -.030), (.095, .0030, .026), lea, 0, .0012))
    return obs, dict(turn=(-20, 160, -62, -8), elev=(8, 8, 8, 6), detail=(.055, -.035, .12, .135), look=(-.25, -1, .16),
        fill=.80)

def model(key, dims):
    obs, a, b = load(key)
    k = dims / max(b[i] - a[i] for i in range(3))
    X = M4.Scale(k, 4) @ M4.Translation([-(a[i] + b[i]) / 2 for i in range(3)])
    for o in obs: o.matrix_world = X @ o.matrix_world
    bpy.context.view_layer.update()
    return obs

def dress(obs, mats):
    for o in obs:
        for i, m in enumerate(o.data.materials):
            for k, v in mats.items():
                if m and m.name.split('.')[0] == k: o.data.materials[i] = v

@thing
def boots(near):
    obs = model('bootie', .28)
    dress(obs, dict(Base=leather('leather', '#3a2a22', .34, 480, .00012, .25, .06), Heel=plain('wood', '#241a15', .4)))
    for o in obs:
        s = o.modifiers.new('s', 'SUBSURF')
        s.levels = s.render_levels = 1
    return obs, dict(turn=(-38, 140, 90, -38), elev=(12, 12, 5, 12), detail=(.054, -.03, -.004, .20),
        look=(-.1, -1, .35), fill=.80)

@thing
def heels(near):
    obs = model('woman_shoes', .26)
    dress(obs,
        {'black': leather('suede', '#7a2f2c', .5, 1500, .00003, .0, .04), 'black-glossy': plain('sole', '#2a1a17', .3),
        'grey': plain('inside', '#d9c4ab', .6)})
    for o in obs:
        import bmesh
        b = bmesh.new()
        b.from_mesh(o.data)
        bmesh.ops.remove_doubles(b, verts=b.verts, dist=1e-4)
        b.to_mesh(o.data)
        b.free()
        s = o.modifiers.new('s', 'SUBSURF')
        s.levels = s.render_levels = 2
    return obs, dict(turn=(-38, 140, 90, -38), elev=(14, 14, 5, 14), detail=(.074, -.045, .0055, .15),
        look=(-.1, -1, .40), fill=.80)

@thing
def sneakers(near):
    obs = model('sneakers', .30)
    i, upper = map(image, canvas())
    for o in obs:
        for m in o.data.materials:
            if not m or not m.use_nodes: continue
            b = m.node_tree.nodes.get('Principled BSDF')
            n = m.name.split('.')[0]
            for t in m.node_tree.nodes:
                if t.type == 'TEX_IMAGE': t.image = upper if n == 'red' else i
            if n == 'red':
                b.inputs['Roughness'].default_value = .95
                b.inputs['Sheen'].default_value = .4
            if n == 'black-line': b.inputs['Base Color'].default_value = lin('#3c546a')
            if n in ('white', 'insole-white-whitout-texture'):
                b.inputs['Base Color'].default_value = lin('#f1ede4')
                b.inputs['Roughness'].default_value = .5
    return obs, dict(turn=(-38, 140, 90, -38), elev=(16, 14, 5, 16), detail=(0, .02, .02, .15), look=(-.2, -1, .5),
        fill=.80)

view, = job.args
obs, look = T[job.scene](view == 'detail')
obs = [o for o in obs if o]
k = ('front', 'back', 'side', 'detail').index(view)
e, c, d = hang(obs, look['turn'][k])
P = np.concatenate([np.array([o.matrix_world @ V(q) for q in o.bound_box]) for o in obs])
x0, x1 = P.min(0), P.max(0)
ex = x1 - x0
size = max(ex[2], ex[0] * 1.25, ex[1] * .6)
studio(max(d) * 1.25, None if look.get('hang') else x0[2] - .0002, look.get('depth', .8), WALL if look.get('hang')
    else '#dedbd6')
if view == 'detail': closeup(e, c, look, look['look'], 11 * look['detail'][3] / .06 * .12 + 2)
else:
    from bpy_extras.object_utils import world_to_camera_view
    el = math.radians(look['elev'][k])
    a = V((0, -math.cos(el), math.sin(el)))
    mid = V((x0 + x1) / 2)
    mid.y = 0
    fill = look.get('fill', .8)
    cam = camera(mid + a * size * 5, mid, 36 * 5 * fill)
    for _ in range(4):  # adjust the camera until the product fills the frame
        bpy.context.view_layer.update()
        q = np.array(
            [world_to_camera_view(bpy.context.scene, cam, V(p)) for o in obs
            for p in [o.matrix_world @ V(b) for b in o.bound_box]])
        lo, hi = q.min(0), q.max(0)
        f = max(hi[0] - lo[0], hi[1] - lo[1]) / fill
        cam.data.lens /= f
        cam.data.shift_x = (cam.data.shift_x + ((lo[0] + hi[0]) / 2 - .5) * .8) / f
        cam.data.shift_y = (cam.data.shift_y + (lo[1] + hi[1]) / 2 - .5) / f
    cam.data.shift_y += look.get('shift', .02)
shoot(look)
