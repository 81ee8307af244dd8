# The finished clothes with collars, buttons and stitches, seen from the front, the back, the side, and close up.
from display import *
from mathutils.bvhtree import BVHTree
from scipy.spatial import cKDTree

from garments import sew
W = {}
SLEEVE = dict(tee=((.225, 1.47), (.272, 1.245), 22), jumper=((.235, 1.468), (.285, 1.215), 32),
    hoodie=((.245, 1.465), (.3, 1.205), 32), shirt=((.228, 1.47), (.268, 1.235), 32),
    jacket=((.242, 1.468), (.29, 1.215), 32), coat=((.245, 1.468), (.292, 1.205), 32),
    **{n: ((.172, 1.338), (.205, 1.135), a) for n, a in dict(slimtee=24, rolled=24, petal=24, threequarter=30).items()})

def wear(f):
    W[f.__name__] = f
    return f

def body(name, weave, tile, near, thick=.0012, smooth=2, panel=None, **k):
    pn = panel or name
    sew(name, pn)
    p = Piece(name)
    box = json.load(open(f'{WORK}/panels/{pn}.json'))
    x0 = p.x
    p.x = p.smooth(p.x, smooth) if smooth else p.x
    fix = np.isin(p.K, ('join',) if name == 'hood' else ('neck',) if name == 'hoodie' else ())
    p.x[fix] = x0[fix]
    ms = [cloth(name + s, weave, tile, f'{WORK}/panels/{pn}-{s}', box[s], near=near, **k) for s in ('front', 'back')]
    fx, fuv, fT = finer(p.x, p.uv, p.T)
    o = y_up_object(name, fx, fT, fuv, ms, np.repeat(p.face, 4), thick=thick)
    p.thick = thick
    me = o.data
    i = np.empty(len(me.loops), 'i')
    me.loops.foreach_get('vertex_index', i)
    q = fuv[i].astype(float).reshape(-1, 3, 2)
    l = me.uv_layers.new(name='weave')
    if name in SLEEVE:  # rotate the weave on the sleeves, to run along them
        s, u, a = SLEEVE[name]
        a = math.radians(a)
        c = q.mean(1)
        sg = np.sign(c[:, 0])
        A = np.abs(c[:, 0])
        m = (A - s[0]) * (u[1] - s[1]) - (c[:, 1] - s[1]) * (u[0] - s[0]) < 0
        X, Y = q[..., 0] * sg[:, None] - s[0], q[..., 1] - s[1]
        r = np.stack([X * math.sin(a) + Y * math.cos(a), -(X * math.cos(a) - Y * math.sin(a))], -1)
        q = np.where(m[:, None, None], r, q)
    l.data.foreach_set('uv', q.astype('f').ravel())
    return p, o

def finer(x, uv, T):
    """One step of Loop subdivision. Returns points, their positions on the pattern, and triangles: four for each old
    one, in the same order."""
    e = np.sort(np.stack([T[:, [0, 1]], T[:, [1, 2]], T[:, [2, 0]]], 1).reshape(-1, 2), 1)
    opp = T[:, [2, 0, 1]].reshape(-1)
    u, inv, cnt = np.unique(e, axis=0, return_inverse=True, return_counts=True)
    inv = inv.reshape(-1)
    n = len(x)
    so = np.zeros((len(u), 3))
    np.add.at(so, inv, x[opp])
    inner = cnt == 2
    mid = np.where(inner[:, None], .375 * (x[u[:, 0]] + x[u[:, 1]]) + .125 * so, .5 * (x[u[:, 0]] + x[u[:, 1]]))
    b = u[~inner]
    edge = np.zeros(n, bool)
    edge[b] = True
    nb = np.r_[u, u[:, ::-1]]
    s = np.stack([np.bincount(nb[:, 0], x[nb[:, 1], k], n) for k in range(3)], 1)
    c = np.bincount(nb[:, 0], minlength=n)[:, None]
    old = x * .625 + .375 * s / c
    bb = np.r_[b, b[:, ::-1]]
    s = np.stack([np.bincount(bb[:, 0], x[bb[:, 1], k], n) for k in range(3)], 1)
    old[edge] = (.75 * x + .125 * s)[edge]
    m = inv.reshape(-1, 3) + n
    a, d, g = T.T
    ab, bc, ca = m.T
    return np.r_[old, mid], np.r_[uv, (uv[u[:, 0]] + uv[u[:, 1]]) / 2], np.stack(
        [np.stack([a, ab, ca], 1), np.stack([ab, d, bc], 1), np.stack([ca, bc, g], 1), np.stack([ab, bc, ca], 1)],
        1).reshape(-1, 3)

def spot(p, uv, side=0):
    """Returns where a point of the pattern is on the draped cloth, and its outward and upward directions."""
    ok = np.where((p.panel == side) | (p.panel == 2))[0]
    d, k = cKDTree(p.uv[ok]).query(uv, k=12)
    i = ok[k]
    w = 1 / (d + .002)
    w /= w.sum()
    A = np.c_[p.uv[i] - uv, np.ones(12)]
    c = np.linalg.lstsq(A * w[:, None] ** .5, p.x[i] * w[:, None] ** .5, rcond=None)[0]
    n = (p.n[i] * w[:, None]).sum(0)
    n /= np.linalg.norm(n)
    up = c[1] - n * (c[1] @ n)
    return c[2], n, up / np.linalg.norm(up)

def turned(name, profile, p, uv, side, mat, off=0, seg=40, rot=0):
    """A lathed part, such as a button or a rivet, at a point of the pattern. `profile`: [(radius, height)]."""
    c, n, up = spot(p, np.array(uv), side)
    r = np.cross(up, n)
    a = np.linspace(0, 2 * np.pi, seg, endpoint=False)
    R = np.array(profile)
    X = c + n * (p.thick / 2 + off) + (R[:, :1, None] * (np.cos(a)[None, :, None] * r + np.sin(a)[None, :, None] * up)
        + R[:, 1:, None] * n)
    k = len(R)
    i = np.arange(seg)
    j = (i + 1) % seg
    return y_up_object(name, X.reshape(-1, 3),
        np.concatenate([np.stack([q * seg + i, q * seg + j, (q + 1) * seg + j, (q + 1) * seg + i], 1)
        for q in range(k - 1)]), None, [mat])

def button(p, uv, side, mat, r=.0055, thread='#e8e4da', off=.0005):
    pr = [(0, .0016), (r * .45, .0016), (r * .62, .0018), (r * .74, .0027), (r * .9, .0028), (r, .0018),
        (r * .95, .0004), (r * .6, 0)]
    o = [turned('button', pr, p, uv, side, mat, off)]
    plain('thread', thread, .8)
    for dx, dy in ((-1, -1), (1, -1), (-1, 1), (1, 1)):
        o.append(turned('hole', [(0, .00205), (r * .10, .0020), (r * .12, .0016)], p, uv, side,
            plain('hole', '#2a2622', .8), off))
        q = o[-1]
        c, n, up = spot(p, np.array(uv), side)
        s = (np.cross(up, n) * dx + up * dy) * r * .20
        q.location = (s[0], -s[2], s[1])
    return o

def rivet(p, uv, side, mat, r=.0045, off=.001):
    return [turned('rivet', [(0, .0022), (r * .3, .0022), (r * .42, .0014), (r * .7, .0016), (r * .9, .0013),
        (r, .0004), (r, -.0005)], p, uv, side, mat, off)]

def collar(p, mat, stand=(.022, .034), fall=(.080, .045), spread=.42, gap=.010, thick=.0022, lift=.005, under=.002,
        tip=.35, edge=None, n=420):
    """A shirt collar: a stand that rises from the neckline, and a leaf that folds over it. `stand`, `fall`: their
    heights in front and at the back."""
    P, N, Wd, step = p.loop('neck', n=n, soft=8)
    k0 = int(np.argmax(np.where(np.abs(P[:, 0]) < .02, P[:, 2], -9)))
    P, N = np.roll(P, -k0, 0), np.roll(N, -k0, 0)
    if P[n // 4, 0] < 0: P, N = np.roll(P[::-1], 1, 0), np.roll(N[::-1], 1, 0)
    # a: position along the collar, from 0 in front to 1 at the back
    s = np.arange(n + 1) / n
    P, N = np.r_[P, P[:1]], np.r_[N, N[:1]]
    a = 1 - np.abs(2 * s - 1)
    c = P.mean(0)
    O = P - c
    O[:, 1] = 0
    O /= np.linalg.norm(O, axis=1)[:, None]
    e = a * a * (3 - 2 * a)
    up = np.array([0, 1, 0])
    lean = -O * (.25 + .12 * e)[:, None] + up
    lean /= np.linalg.norm(lean, axis=1)[:, None]
    h = stand[0] + (stand[1] - stand[0]) * e
    top = P + lean * h[:, None]
    out = []
    end = np.minimum(s, 1 - s)
    T = np.gradient(P, axis=0)
    T /= np.linalg.norm(T, axis=1)[:, None]
    rows = [P - lean * under + O * .0005] + [P + lean * (h * t)[:, None] + O * .0005 for t in np.linspace(.1, 1, 10)]
    def sheet_(rows, sel, nm, th):
        X = np.stack([r[sel] for r in rows])
        m, q = X.shape[:2]
        i = np.arange(m * q).reshape(m, q)
        F = np.stack([i[:-1, :-1], i[:-1, 1:], i[1:, 1:], i[1:, :-1]], -1).reshape(-1, 4)
        L = np.concatenate([[0], np.cumsum(np.linalg.norm(X[1:, q // 2] - X[:-1, q // 2], axis=-1))])
        U = np.stack(np.broadcast_arrays((np.arange(q) * step)[None], L[:, None]), -1)
        o = y_up_object(nm, X.reshape(-1, 3), F, U.reshape(-1, 2), [mat], thick=th, sub=1)
        return o, X, U
    out.append(sheet_(rows, np.arange(n + 1), 'stand', thick * .8)[0])
    # the leaf: from the fold outwards and down, longer at the collar's two tips
    sel = np.where(end * n * step > gap)[0]
    b = a[sel]
    L = fall[1] + (fall[0] - fall[1]) * np.clip(1 - b / .30, 0, 1) ** 1.05
    side = np.sign(P[sel][:, 0] + 1e-9)[:, None]
    out_ = O[sel]
    f = np.clip(1 - b / tip, 0, 1)[:, None] ** 1.3
    down = -up + out_ * .45 + f * (np.array([1, 0, 0]) * side * spread + np.array([0, 0, .25]))
    down /= np.linalg.norm(down, axis=1)[:, None]
    tree = BVHTree.FromPolygons(p.x.tolist(), p.T.tolist())
    R = []
    for t in np.linspace(0, 1, 26):
        d = L * t
        x = top[sel] + down * d[:, None] + out_ * (lift * np.sin(np.minimum(t * 6, np.pi / 2)))[...,
            None] + up * (.0025 * np.sin(np.pi * min(1, t * 5)))
        for i, q in enumerate(x):
            r = tree.find_nearest(V(q))
            g = (V(q) - r[0]).dot(r[1]) if r[0] else 1
            if r[0] and r[3] < .06 and g < lift * .9 and t > .12: x[i] = np.array(V(q) + r[1] * (lift * .9 - g))
        R.append(x)
    R = np.array(R)
    for _ in range(10):
        R[2:-1, 1:-1] = .5 * R[2:-1, 1:-1] + .125 * (R[1:-2, 1:-1] + R[3:, 1:-1] + R[2:-1, :-2] + R[2:-1, 2:])
    k = np.ones(len(sel), bool)
    k[:3] = k[-3:] = False
    for _ in range(60):
        e1 = (np.roll(R[-1], 1, 0) + np.roll(R[-1], -1, 0)) / 2
        R[-1][k] = (.5 * R[-1] + .5 * e1)[k]
    for _ in range(6):
        R[2:-1, 1:-1] = .5 * R[2:-1, 1:-1] + .125 * (R[1:-2, 1:-1] + R[3:, 1:-1] + R[2:-1, :-2] + R[2:-1, 2:])
    o, X, U = sheet_(list(R), np.arange(len(sel)), 'leaf', thick)
    out.append(o)
    if edge:  # stitches along the edge of the leaf
        m = edge[0]
        w = edge[1]
        j = int(round((1 - w / L.mean()) * 25))
        i = max(2, int(w / step))
        path = np.concatenate([X[3:j, i], X[j, i:-i], X[3:j, -i - 1][::-1]])
        nn = np.cross(np.gradient(X, axis=1), np.gradient(X, axis=0))
        nn /= np.linalg.norm(nn, axis=-1, keepdims=True) + 1e-9
        nn *= np.sign((nn * out_[None]).sum())
        nn = np.concatenate([nn[3:j, i], nn[j, i:-i], nn[3:j, -i - 1][::-1]])
        out += thread('edge', path + nn * thick * .62, m)
    return out

TEES = {'-ink': '#38414f', '-grey': '#8b8d91', '-sunset': '#6b1e2c', '-leaves': '#6b1e2c', '-bands': '#26262a'}

def jersey(name, v, neckband, spot):
    """A T-shirt in one of its colours, with a ribbed neckband."""
    def f(near):
        p, o = body(name, 'jersey', .020, near, bump=1.3, panel=name + v)
        r = cloth('rib', 'rib', .018, color=neckband, near=near, bump=1.5)
        return [o, band('neck', p.loop('neck'), .019, .0022, r, up=.25)], dict(detail=spot)
    W[name + v] = f

for v, c in TEES.items():
    jersey('tee', v, c, (.050, 1.432, .17, .085) if v in ('-ink', '-grey') else (.045, 1.36, .19, .19))
for v, c in {'-grey': '#a3a5a9', '-slate': '#5c636c'}.items(): jersey('slimtee', v, c, (.045, 1.28, .17, .13))
jersey('threequarter', '', '#74202f', (.045, 1.28, .17, .13))

@wear
def rolled(near):
    """A top with sleeves that are rolled up twice."""
    p, o = body('rolled', 'linen', .018, near, thick=.0008, bump=.35)
    m = cloth('turned', 'linen', .018, color='#dfe6ea', near=near, bump=.35)
    obs = [o]
    for side in (-1, 1):
        l = p.loop('cuff', side)
        for w, t, k in ((.036, .0060, 0), (.027, .0120, .006)):
            P, N, Wd, st = l
            obs.append(band('turn', (P + Wd * k, N, Wd, st), -w, t, m, swell=.4))
    return obs, dict(detail=(.235, 1.115, .10, .21))

@wear
def sleeveless(near):
    p, o = body('sleeveless', 'poplin', .016, near, thick=.0009, bump=.3)
    return [o], dict(detail=(.06, 1.25, .17, .19))

@wear
def petal(near):
    p, o = body('petal', 'poplin', .016, near, thick=.0010, bump=.3)
    return [o], dict(detail=(.17, 1.24, .18, .19))

@wear
def hoodie(near):
    k = dict(near=near, sheen=.4, bump=.5)
    p, o = body('hoodie', 'jersey', .022, thick=.0026, **k)
    h, ho = body('hood', 'jersey', .022, thick=.0030, **k)
    obs = [o, ho,
        band('join', p.loop('neck', soft=3), .009, .0040,
        cloth('tape', 'jersey', .022, color='#858f7d', near=near, bump=.5), up=.55, under=.007, swell=.5)]
    cord = cloth('cord', 'rib', .006, color='#ece6d8', near=near, bump=1.2)
    steel = plain('eyelet', '#b9b5ad', .25, Metallic=1)
    tip = plain('tip', '#c9c4ba', .3, Metallic=1)
    for s, low in ((1, 1.225), (-1, 1.212)):
        e, n, up = spot(h, np.array((.118, .040)), 0 if s > 0 else 1)
        path = [e - n * .004, e + n * .005]
        c, m, _ = spot(p, np.array((s * .030, 1.405)), 0)
        path.append(c * .75 + e * .25 + m * .013)
        for y in np.linspace(1.375, low, 9):
            c, m, _ = spot(p, np.array((s * (.034 + .010 * math.sin((y - 1.2) * 14)), y)), 0)
            path.append(c + m * .0055)
        from scipy.interpolate import make_interp_spline
        P = np.array(path)
        d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(P, axis=0), axis=1))]
        q = make_interp_spline(d, P, k=2)(np.linspace(0, d[-1], 120))
        for a, b, r, m in ((0, 112, .0026, cord), (111, 120, .0031, tip)):
            cu = bpy.data.curves.new('cord', 'CURVE')
            cu.dimensions = '3D'
            cu.bevel_depth = r
            cu.bevel_resolution = 4
            cu.use_fill_caps = True
            sp = cu.splines.new('POLY')
            sp.points.add(b - a - 1)
            sp.points.foreach_set('co', np.c_[q[a:b, 0], -q[a:b, 2], q[a:b, 1], np.ones(b - a)].ravel())
            cu.materials.append(m)
            x = bpy.data.objects.new('cord', cu)
            bpy.context.scene.collection.objects.link(x)
            obs.append(x)
        obs.append(turned('eyelet', [(.0030, .0004), (.0034, .0012), (.0046, .0013), (.0056, .0006), (.0058, -.0002)],
            h, (.118, .040), 0 if s > 0 else 1, steel, 0))
    return obs, dict(detail=(.045, 1.40, .2, .20), depth=.8)

@wear
def jumper(near):
    k = dict(near=True, sheen=.6, rough=.95, fuzz=.0006 if near else 0)
    p, o = body('jumper', 'knit', .044, thick=.003, bump=1.6, **k)
    r = cloth('rib', 'rib', .040, color='#e9e0d0', bump=2.2, **k)
    return [o, band('neck', p.loop('neck'), .028, .0045, r, up=.35, swell=.5)], dict(detail=(.05, 1.40, .17, .19),
        depth=.8)

for v, (c, t) in {'': ('#a9c0d8', '#c3d3e4'), '-white': ('#e9e8e4', '#d6d4ce'), '-rose': ('#d9a5a2', '#e6bfbb'),
        '-olive': ('#8e9274', '#a7ab8e')}.items():
    def shirt(near, v=v, c=c, t=t):
        p, o = body('shirt', 'oxford', .016, near, thick=.0008, bump=.25, panel='shirt' + v)
        m = cloth('collar', 'oxford', .016, color=c, near=near, bump=.25)
        b = plain('pearl', '#f4f1ea', .18, Clearcoat=.6, Subsurface=.2)
        obs = [o] + collar(p, m, edge=(plain('t', t, .8), .006))
        for y in (1.385, 1.295, 1.205, 1.115, 1.025, .935, .85): obs += button(p, (0, y), 0, b)
        return obs, dict(detail=(.045, 1.46, .17, .17))
    W['shirt' + v] = shirt

@wear
def jacket(near):
    p, o = body('jacket', 'denim', .030, near, thick=.0022, bump=.35)
    m = cloth('collar', 'denim', .030, color='#4c657f', near=near, bump=.35)
    b = plain('copper', '#b98a5c', .32, Metallic=1)
    obs = [o] + collar(p, m, stand=(.020, .034), fall=(.094, .056), spread=.55, thick=.0034, lift=.007,
        edge=(plain('t', '#c98f4e', .7), .007))
    for y in (1.40, 1.315, 1.23, 1.145, 1.06, .975, .905): obs += rivet(p, (0, y), 0, b, r=.0085, off=.0016)
    for s in (-1, 1): obs += rivet(p, (s * .135, 1.245), 0, b, r=.0075, off=.0022)
    return obs, dict(detail=(.09, 1.33, .2, .25), depth=.8)

def jeans(cut, kind):
    def f(near):
        p, o = body(cut, 'denim', .030, near, thick=.0020, bump=.35, panel=cut + kind)
        b = plain('copper', '#b98a5c', .32, Metallic=1)
        obs = [o] + rivet(p, (0, .985), 0, b, r=.0085, off=.0016)
        for s in (-1, 1):
            for x, y in ((.078, .952), (.166, .893)): obs += rivet(p, (s * x, y), 0, b, r=.0042, off=.0010)
        return obs, dict(detail=(.105, .900, .15, .20), depth=.7)
    W[cut + kind] = f

for v in ('', '-dark', '-torn', '-dark-torn'):
    for cut in ('jeans', 'slimjeans'): jeans(cut, v)

def track(kind, color):
    """A tracksuit: a jacket with a zip, and trousers with the same stripes."""
    def f(near):
        k = dict(near=near, sheen=.4, bump=.5)
        p, o = body('trackjacket', 'jersey', .022, thick=.0024, panel='trackjacket' + kind, **k)
        _, legs = body('joggers', 'jersey', .022, thick=.0024, panel='joggers' + kind, **k)
        under_jacket(legs, .80)
        collar = band('collar', p.loop('neck', soft=12), .052, .0040,
            cloth('rib', 'rib', .022, color=color, near=near, bump=1.5), up=.8, swell=.5)
        return [o, legs, collar, zip_on(collar)], dict(detail=(.045, 1.40, .2, .20), depth=.8)
    W['track' + kind] = f

def zip_on(collar):
    """Continues the zip of a jacket up the middle of its collar."""
    x = np.array([v.co for v in collar.data.vertices])
    x = x[np.abs(x[:, 0]) < .006]
    heights = np.linspace(x[:, 2].min() + .002, x[:, 2].max() - .004, 12)
    points = [(side, z, .0012 - x[np.abs(x[:, 2] - z) < .008, 1].min()) for z in heights for side in (-.005, .005)]
    return y_up_object('zip', points, [(i, i + 1, i + 3, i + 2) for i in range(0, 22, 2)], None,
        [plain('zip', '#b9b9b9', .35, Metallic=.6)], thick=.0012)

def under_jacket(o, hem):
    """Narrows trousers where the jacket covers them, and cuts them off a little above its hem."""
    import bmesh
    b = bmesh.new()
    b.from_mesh(o.data)
    b.normal_update()
    for v in b.verts:
        t = min(1, max(0, (v.co.z - hem + .05) / .05))
        v.co -= v.normal * (.024 * t)
    bmesh.ops.delete(b, geom=[v for v in b.verts if v.co.z > hem + .05], context='VERTS')
    b.to_mesh(o.data)
    b.free()

for v, c in {'-plum': '#5f2039', '-navy': '#182338', '-green': '#146650'}.items(): track(v, c)

@wear
def coat(near):
    p, o = body('coat', 'wool', .030, near, thick=.003, bump=.5, sheen=.7, fuzz=.0005 if near else 0)
    m = cloth('collar', 'wool', .030, color='#b88c5c', near=near, bump=.5, sheen=.7)
    b = plain('horn', '#3b2619', .25, Clearcoat=.5)
    obs = [o] + collar(p, m, stand=(.022, .040), fall=(.125, .072), spread=.62, thick=.0050, lift=.010, gap=.014,
        tip=.42)
    for y in (1.36, 1.23, 1.10, .97, .84): obs += button(p, (0, y), 0, b, r=.0125, off=.002, thread='#3b2619')
    return obs, dict(detail=(.05, 1.38, .19, .26), depth=.7)

@wear
def dress(near):
    p, o = body('dress', 'linen', .018, near, thick=.0008, bump=.3)
    return [o], dict(detail=(.04, 1.10, .18, .24), depth=.7)

@wear
def gown(near):
    p, o = body('gown', 'satin', .016, near, thick=.0008, bump=.6 if near else .08, rough=.46 if near else .40, spec=.4,
        sheen=.5)
    return [o], dict(detail=(.025, 1.02, .18, .20), depth=.7)

view, *more = job.args
obs, look = W[job.scene](view == 'detail')
look |= more[0] if more else {}
e, c, d = hang(obs, {'front': 0, 'back': 180, 'side': look.get('side', -38), 'detail': look.get('spin', 0)}[view])
short = look.get('short', 1)  # scales the height, for children's clothes
e.scale.z = short
d[2] *= short
size = look.get('size', max(d[2], d[0] * 1.25))
studio(size, None, look.get('depth', .75), look.get('wall', WALL))
if view == 'detail': closeup(e, c, look, look.get('from', (-.25, -1, .12)), 5.6)
elif 'top' in look:  # a taller picture, close up: the clothes begin at this share of its height
    z = d[2] / 2 - (.5 - look['top']) * size / look['fill']
    stage.camera((0, -size * 4.2, z), (0, 0, z), 36 * 4.2 * look['fill'], 840, 1212)
else: camera((0, -size * 4.2, 0), (0, 0, 0), 36 * 4.2 * look.get('fill', .84))
shoot(look)
