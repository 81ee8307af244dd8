# Shared by all dishes: plates, boards, dips, heaps whose pieces fall into place, and sauces that run over them.
from meals import *
from scipy.ndimage import gaussian_filter, grey_dilation, grey_closing

WOOD = ('9a6534', 'cf9c62')
PARSLEY = ('2f7a22', '62a83a')

def dup(o):
    """Returns a second object with the same mesh."""
    c = bpy.data.objects.new(o.name, o.data)
    bpy.context.scene.collection.objects.link(c)
    return c

def place(o, x, y, z, rot=(0, 0, 0), k=1):
    o.matrix_world = M4.Translation((x, y, z)) @ Euler([math.radians(q) for q in rot]).to_matrix().to_4x4() @ M4.Scale(
        k, 4)
    return o

def clamp(x): return np.clip(x, 0, 1)

# ---------- plates, boards and bowls ----------
def wood(R=1.74, cols=WOOD, handle=False):
    """A round board, .12 thick; with a handle it becomes a pizza peel."""
    P, t, a = lathe_grid([(0, 0), (R - .24, 0), (R - .06, .02), (R, .07), (R - .06, .115), (R - .24, .12), (0, .12)],
        260, 900)
    if handle:
        an = (a - math.radians(-38) + PI) % TAU - PI
        r = np.hypot(P[..., 0], P[..., 1])
        k = 1 + .34 * np.exp(-(an / .13) ** 4) * step(.6 * R, R, r)
        P[..., :2] *= k[..., None]
    grain = .45 + .4 * np.abs(np.sin(fbm(P * np.array([.7, 6, 6]), 1, 3) * 6 + P[..., 1] * 2)) + .2 * noise(
        P * np.array([1, 20, 1]), 1.5)
    return Part(P, mix(hx(cols[0]), hx(cols[1]), clamp(grain)), (.5, 0, .15))

def deep(R=1.82, c='f6f3ec', rim=None):
    """A pasta plate with a hollow middle and, if wanted, a coloured rim."""
    P, t, a = lathe_grid([(0, 0), (.5 * R, 0), (.62 * R, .04), (.74 * R, .20), (.98 * R, .34), (R, .37),
        (.98 * R, .385), (.76 * R, .27), (.66 * R, .12), (.5 * R, .07), (0, .06)], 420, 420)
    C = np.broadcast_to(hx(c), P.shape)
    if rim:
        r = np.hypot(P[..., 0], P[..., 1]) / R
        C = mix(C, hx(rim), step(.955, .965, r + .004 * noise(P, 4)))
    return Part(P, C, (.16, 0, .6))

def dip(c1, c2, R=.42, bowl='fbf8f1', seed=0, herbs=True, rough=.18):
    """A small bowl of sauce, standing at the origin."""
    P, t, a = lathe_grid([(0, 0), (.62 * R, 0), (.70 * R, .03), (.95 * R, .28), (R, .36), (.965 * R, .37),
        (.90 * R, .30), (.6 * R, .12), (0, .1)], 240, 260)
    ps = [Part(P, hx(bowl), (.16, 0, .6))]
    S, t, a = lathe_grid([(0, .305), (.5 * R, .305), (.80 * R, .30), (.92 * R, .29)], 160, 260)
    r = np.hypot(S[..., 0], S[..., 1]) / R
    S[..., 2] += .022 * np.sin(r * 13 + a * 1 + seed) * (1 - step(.55, .85, r)) + .008 * noise(S, 5, seed)
    ps.append(Part(S[::-1], mix(hx(c1), hx(c2), clamp(.5 + .8 * fbm(S[::-1], 5, 3, seed))), (rough, .25, .7)))
    if herbs: ps.append(scatter(.62 * R, 34, .32, .020 * R / .42, *PARSLEY, seed=seed))
    return build(ps, name='dip')

def scatter(R, n, z, size, c1, c2, seed=0, M=(.4, .1, .2), squash=(1.3, .8, .4), spread=None):
    """Crumbs within a circle, at the height z, or at z(x, y) if that is a function."""
    rs = R_(seed + 11)
    r = R * np.sqrt(rs.rand(n))
    a = rs.rand(n) * TAU
    x, y = r * np.cos(a), r * np.sin(a)
    h = z(x, y) if callable(z) else np.full(n, z)
    return bits(np.c_[x, y, h], size, c1, c2, M, .3, seed, 6, squash)

# ---------- heaps and sauces ----------
def drop(items, holder, frames=70, shape='BOX'):
    """Simulates how the items fall onto the holder (all are Blender objects). Returns those that come to rest on it;
    the others are deleted."""
    s = bpy.context.scene
    bpy.ops.rigidbody.world_add()
    w = s.rigidbody_world
    w.collection = w.collection or bpy.data.collections.new('rb')
    w.point_cache.frame_end = frames + 5
    w.substeps_per_frame = 12
    s.gravity = (0, 0, -9.8)
    real = items
    if shape == 'CONVEX_HULL':  # simulate each piece as the hull of a few of its points
        hull = {}
        items = []
        for o in real:
            if o.data.name not in hull:
                p = np.empty(len(o.data.vertices) * 3, 'f')
                o.data.vertices.foreach_get('co', p)
                p = p.reshape(-1, 3)
                me = bpy.data.meshes.new('hull')
                me.from_pydata([tuple(p[(p @ d).argmax()]) for d in fib(90)], [], [])
                hull[o.data.name] = me
            h = bpy.data.objects.new('hull', hull[o.data.name])
            s.collection.objects.link(h)
            h.matrix_world = o.matrix_world
            items.append(h)
        bpy.context.view_layer.update()
    for o in [holder] + items:
        bpy.context.view_layer.objects.active = o
        bpy.ops.rigidbody.object_add(type='PASSIVE' if o is holder else 'ACTIVE')
        b = o.rigid_body
        b.collision_shape = 'MESH' if o is holder else shape
        b.friction = .9
        b.restitution = 0
        b.use_margin = True
        b.collision_margin = .004
        b.linear_damping = .2
        b.angular_damping = .5
    for f in range(1, frames): s.frame_set(f)
    g = bpy.context.evaluated_depsgraph_get()
    ms = [o.evaluated_get(g).matrix_world.copy() for o in items]
    bpy.ops.rigidbody.world_remove()
    s.frame_set(1)
    for o, m in zip(real, ms): o.matrix_world = m
    for o in items:
        if o not in real: bpy.data.objects.remove(o)
    for o in [o for o, m in zip(real, ms) if m.translation.z < .05 or m.translation.xy.length > 1.5]:
        real.remove(o)
        bpy.data.objects.remove(o)
    bpy.context.view_layer.update()
    return real

def heights(obs, R=1.8, n=240):
    """Returns a height map of the heap, as an n x n grid over -R..R."""
    p = np.concatenate([points(o) for o in obs])
    p = p[(np.abs(p[:, :2]) < R).all(1)]
    H = None
    for m in (n // 12, n // 5, n // 2, n):  # gaps between the points are filled from a coarser grid
        G = np.full((m, m), -9.)
        i = ((p[:, :2] + R) / (2 * R) * (m - 1)).round().astype(int)
        np.maximum.at(G, (i[:, 0], i[:, 1]), p[:, 2])
        G = grey_closing(G, 5)
        if H is not None:
            k = (np.arange(m) * len(H) // m)
            C = H[np.ix_(k, k)]
            G = np.where(G < -8, C, G)
        H = G
    return np.maximum(H, 0)

def on_top(obs, R=1.8, n=200):
    H = heights(obs, R, n)
    return lambda x, y: H[np.clip(((x + R) / (2 * R) * (n - 1)).round().astype(int), 0, n - 1),
        np.clip(((y + R) / (2 * R) * (n - 1)).round().astype(int), 0, n - 1)]

def pour(obs, where, c1, c2, thick=.05, R=1.6, soft=5, n=420, M=(.14, .25, .9), seed=0, sink=.16, only=None):
    """Sauce over a heap. `where(x, y)` returns the distance from the edge of the puddle, positive inside."""
    H = heights(obs, R, n)
    H = gaussian_filter(grey_dilation(H, max(3, soft)), soft) * .75 + gaussian_filter(H, 2) * .25
    x = np.linspace(-R, R, n)
    X, Y = np.meshgrid(x, x, indexing='ij')
    d = where(X, Y) + .10 * fbm(np.stack([X, Y, 0 * X], -1), 2.6, 3, seed)
    if only: d = np.minimum(d, only(X, Y))  # cuts the sauce off at a hard edge, such as that of a cake
    m = np.sqrt(clamp(d / .10))
    Zs = H + thick * m - sink * (1 - step(-.06, .02, d))
    P = np.stack([X, Y, Zs], -1)
    f = Part(P, mix(hx(c1), hx(c2), clamp(.5 + .7 * fbm(P, 3, 3, seed + 2))), M, wrap=False)
    keep = (d > (-.02 if only else -.08)).ravel()
    f.F = f.F[keep[f.F].all(1)][:, ::-1]
    return build(f, name='sauce')

def trail(*lines):
    """Returns a `where` for pour(): lines of sauce, each a list of (x, y, half width)."""
    q = np.concatenate([spline(l, 120, 2) for l in lines])
    return lambda X, Y: (lambda d, i: q[i, 2] - d)(*near(np.stack([X, Y], -1), q[:, :2]))

def either(*f): return lambda X, Y: np.max([g(X, Y) for g in f], 0)
