"""Houses, rooms, gardens and skies, in the same style for a property app and a hotel app. Sizes are in metres. The
camera mostly looks towards +y."""
import random

from mathutils import noise as mnoise

from household import *
from models import *

R = random.Random(4)
rad, U = math.radians, R.uniform
SCENE = bpy.context.scene

# ---------- surfaces
def inputs(m):
    return m.node_tree.nodes['Principled BSDF'].inputs

def nodes(m):
    """Returns two short calls for the nodes of a material: N creates one, with inputs by name; L links them."""
    nt = m.node_tree

    def N(kind, **kw):
        n = nt.nodes.new('ShaderNode' + kind)
        for k, v in kw.items():
            if hasattr(n, k):
                setattr(n, k, v)
            else:
                n.inputs[int(k[1:]) if k[0] == '_' else k.replace('_', ' ')].default_value = v
        return n
    return N, nt.links.new

def surface(m, upright=False):
    """Returns the position on a surface, as a 2D vector in metres, whichever way the surface faces."""
    N, L = nodes(m)
    g, p, n, c = N('NewGeometry'), N('SeparateXYZ'), N('SeparateXYZ'), N('CombineXYZ')
    L(g.outputs['Position'], p.inputs[0])
    L(g.outputs['True Normal'], n.inputs[0])
    for i, axis, a, b in ((0, 0, 0, 1), (1, 2, 2, 1)):
        s, f, x = N('Math', operation='ABSOLUTE'), N('Math', operation='GREATER_THAN', _1=.6), N('Mix')
        L(n.outputs[axis], s.inputs[0])
        L(s.outputs[0], f.inputs[0])
        L(f.outputs[0], x.inputs[0])
        L(p.outputs[a], x.inputs[2])
        L(p.outputs[b], x.inputs[3])
        L(x.outputs[0], c.inputs[1 - i if upright else i])
    return c.outputs[0]

def courses(c1, c2, gap, w, h, rough=.6, gapw=.004, relief=.4, upright=False, offset=.5, grain=0, spots=0):
    """A material of boards, bricks, tiles or cut stone, each piece in its own tone. `grain`: strength of the grain in
    wood; `spots`: strength of the spots in stone."""
    m = mat('courses', c1, rough)
    N, L = nodes(m)
    s = surface(m, upright)
    b = N('TexBrick', Color1=lin(c1), Color2=lin(c2), Mortar=lin(gap), Scale=1, Mortar_Size=gapw, Brick_Width=w,
        Row_Height=h, Mortar_Smooth=.2)
    b.offset = offset
    L(s, b.inputs[0])
    out = b.outputs[0]
    if grain or spots:
        mp = N('Mapping')
        mp.inputs['Scale'].default_value = (2.2, 46, 1) if grain else (5, 9, 1)
        n, r, x = N('TexNoise', Scale=1, Detail=5), N('MapRange'), N('MixRGB', blend_type='MULTIPLY', _0=1)
        k = grain or spots
        for i, v in enumerate((.3, .7, 1 - k, 1 + k * .6)):
            r.inputs[i + 1].default_value = v
        L(s, mp.inputs[0])
        L(mp.outputs[0], n.inputs[0])
        L(n.outputs[0], r.inputs[0])
        L(out, x.inputs[1])
        L(r.outputs[0], x.inputs[2])
        out = x.outputs[0]
    L(out, inputs(m)['Base Color'])
    if relief:
        u = N('Bump', Strength=relief, Distance=.012)
        u.invert = True
        L(b.outputs['Fac'], u.inputs['Height'])
        L(u.outputs[0], inputs(m)['Normal'])
    return m

def mottled(c1, c2, scale=3, rough=.8, bump=0, dist=.02, detail=6):
    m = mat('mottled', c1, rough)
    N, L = nodes(m)
    g, n, r = N('NewGeometry'), N('TexNoise', Scale=scale, Detail=detail), N('ValToRGB')
    e = r.color_ramp.elements
    e[0].position, e[1].position, e[0].color, e[1].color = .32, .68, lin(c1), lin(c2)
    L(g.outputs['Position'], n.inputs[0])
    L(n.outputs[0], r.inputs[0])
    L(r.outputs[0], inputs(m)['Base Color'])
    if bump:
        u = N('Bump', Strength=bump, Distance=dist)
        L(n.outputs[0], u.inputs['Height'])
        L(u.outputs[0], inputs(m)['Normal'])
    return m

def thin(tint, ior=1.45, wave=0, scale=1.6, most=.7):
    """A transparent material that reflects the sky, for window panes and the surface of a pool."""
    m = bpy.data.materials.new('thin')
    m.use_nodes = True
    N, L = nodes(m)
    f, t, g, x, k = N('Fresnel', IOR=ior), N('BsdfTransparent', Color=lin(tint)), N('BsdfGlossy',
        Roughness=.0), N('MixShader'), N('Math', operation='MINIMUM', _1=most)
    L(f.outputs[0], k.inputs[0])
    L(k.outputs[0], x.inputs[0])
    L(t.outputs[0], x.inputs[1])
    L(g.outputs[0], x.inputs[2])
    L(x.outputs[0], m.node_tree.nodes['Material Output'].inputs[0])
    if wave:
        c, n, u = N('NewGeometry'), N('TexNoise', Scale=scale, Detail=3), N('Bump', Strength=wave, Distance=.1)
        L(c.outputs['Position'], n.inputs[0])
        L(n.outputs[0], u.inputs['Height'])
        L(u.outputs[0], g.inputs['Normal'])
        L(u.outputs[0], f.inputs['Normal'])
    return m

OAK = dict(c1=(.80, .62, .43), c2=(.72, .54, .36), gap=(.40, .28, .18))
CEDAR = dict(c1=(.74, .47, .27), c2=(.62, .37, .20), gap=(.24, .13, .07))

def wood(c1, c2, gap, h=.14, w=2.6, rough=.5, **kw):
    return courses(c1, c2, gap, w, h, rough, **{**dict(gapw=.0035, grain=.16), **kw})

# ---------- building
def bx(x0, x1, y0, y1, z0, z1, m, T=None):
    vs = [V((x, y, z)) for z in (z0, z1) for x, y in ((x0, y0), (x1, y0), (x1, y1), (x0, y1))]
    o = mesh_object('bx', [T @ v for v in vs] if T else vs,
        [(3, 2, 1, 0), (4, 5, 6, 7), (0, 1, 5, 4), (1, 2, 6, 5), (2, 3, 7, 6), (3, 0, 4, 7)], m, False)
    return o

def sheet(x0, x1, y0, y1, z, m):
    return mesh_object('sheet', [(x0, y0, z), (x1, y0, z), (x1, y1, z), (x0, y1, z)], [(0, 1, 2, 3)], m, False)

def along(a, b):
    """Returns the matrix for a wall from a to b (x along it, y to its left, z up), and the length of that wall."""
    d = V((b[0] - a[0], b[1] - a[1], 0))
    return M4.Translation((a[0], a[1], 0)) @ M4.Rotation(math.atan2(d.y, d.x), 4, 'Z'), d.length

def wall(a, b, z0, z1, holes, t, m, inner=None):
    """A wall from a to b, on the left side of that line and `t` thick. Holes: (from, to, bottom, top)."""
    T, n = along(a, b)
    us = sorted({0, n, *[h[0] for h in holes], *[h[1] for h in holes]})
    zs = sorted({z0, z1, *[h[2] for h in holes], *[h[3] for h in holes]})
    us, zs = [u for u in us if 0 <= u <= n], [z for z in zs if z0 <= z <= z1]
    solid = lambda i, j: 0 <= i < len(us) - 1 and 0 <= j < len(zs) - 1 and not any(h[0] < (us[i] + us[i + 1]) / 2 < h[1]
        and h[2] < (zs[j] + zs[j + 1]) / 2 < h[3] for h in holes)
    vs, fs, side = [], [], []
    for i in range(len(us) - 1):
        for j in range(len(zs) - 1):
            if not solid(i, j):
                continue
            u, v, p, q = us[i], us[i + 1], zs[j], zs[j + 1]
            for k, f in enumerate(
                    (((u, 0, p), (v, 0, p), (v, 0, q), (u, 0, q)), ((v, t, p), (u, t, p), (u, t, q), (v, t, q)),
                    ((u, t, p), (u, 0, p), (u, 0, q), (u, t, q)), ((v, 0, p), (v, t, p), (v, t, q), (v, 0, q)),
                    ((u, t, p), (v, t, p), (v, 0, p), (u, 0, p)), ((u, 0, q), (v, 0, q), (v, t, q), (u, t, q)))):
                if k > 1 and solid(i + (-1, 1, 0, 0)[k - 2], j + (0, 0, -1, 1)[k - 2]):
                    continue
                fs.append(tuple(range(len(vs), len(vs) + 4)))
                vs += [T @ V(c) for c in f]
                side.append(1 if k == 1 and inner else 0)
    o = mesh_object('wall', vs, fs, m, False)
    if inner:
        o.data.materials.append(inner)
        o.data.polygons.foreach_set('material_index', side)
    return o

GLASS, FRAME, ROD = None, None, None

def window(a, b, u0, u1, z0, z1, n=1, m=None, d=.12, w=.05, bars=(), sill=None, glass=None):
    """A window with n panes in a hole of a wall. `bars`: heights of crossbars, as fractions of the window's height."""
    global GLASS
    GLASS = GLASS or thin((.95, .98, .98))
    T, _ = along(a, b)
    for i in range(n + 1):
        u = u0 + (u1 - u0 - w) * i / n
        bx(u, u + w, d - .035, d + .035, z0 + .001, z1 - .001, m, T)
    for z in (z0, z1 - w, *[z0 + (z1 - z0 - w) * k for k in bars]):
        bx(u0 + .002, u1 - .002, d - .032, d + .032, z, z + w, m, T)
    mesh_object('pane', [T @ V(p) for p in ((u0, d, z0), (u1, d, z0), (u1, d, z1), (u0, d, z1))], [(0, 1, 2, 3)],
        glass or GLASS, False)
    if sill:
        bx(u0 - .06, u1 + .06, -.07, d - .04, z0 - .05, z0 + .012, sill, T)

def shell(x0, x1, y0, y1, z0, z1, m, inner=None, t=.28, frame=None, S=(), E=(), N=(), W=(), d=.12, w=.055, sill=None,
        glass=None):
    """Four walls. The openings in each side are (from, to, bottom, top, panes, crossbars), in coordinates of the floor
    plan. One with 0 panes has no window."""
    for side, a, b, along_ in ((S, (x0, y0), (x1, y0), lambda v: v - x0),
            (E, (x1, y0 + t), (x1, y1 - t), lambda v: v - y0 - t), (N, (x1, y1), (x0, y1), lambda v: x1 - v),
            (W, (x0, y1 - t), (x0, y0 + t), lambda v: y1 - t - v)):
        if side is None:
            continue
        holes = [(*sorted((along_(h[0]), along_(h[1]))), h[2], h[3]) for h in side]
        wall(a, b, z0, z1, holes, t, m, inner)
        for h, q in zip(side, holes):
            n, bars = (h[4] if len(h) > 4 else 1), (h[5] if len(h) > 5 else ())
            if n:
                window(a, b, *q, n, frame, d, w, bars, sill, glass)

def curtain(a, b, z0, z1, m, folds=9, deep=.05):
    T, n = along(a, b)
    k = folds * 10
    vs = [T @ V((n * i / k, deep * sin(2 * pi * i / 10) + .3 * deep * sin(i * .7), z)) for z in (z0, z1)
        for i in range(k + 1)]
    return mesh_object('curtain', vs, [(i, i + 1, k + 2 + i, k + 1 + i) for i in range(k)], m, angle=180)

def cloth(c=(.96, .95, .92)):
    """A translucent material for curtains and parasols."""
    m = mat('cloth', c, .9, Sheen=.3)
    N, L = nodes(m)
    t, x = N('BsdfTranslucent', Color=lin(c)), N('MixShader', _0=.4)
    L(m.node_tree.nodes['Principled BSDF'].outputs[0], x.inputs[1])
    L(t.outputs[0], x.inputs[2])
    L(x.outputs[0], m.node_tree.nodes['Material Output'].inputs[0])
    return m

def warm(x0, x1, y0, y1, z, watt, c=(1, .80, .56)):
    """The light of a room, from under its ceiling. The lamp itself is invisible, also in reflections."""
    o = area(((x0 + x1) / 2, (y0 + y1) / 2, z), ((x0 + x1) / 2, (y0 + y1) / 2 + .001, 0), watt, x1 - x0, y1 - y0, c)
    o.visible_glossy = False
    return o

def bulb(x, y, z, watt, c=(1, .74, .46), r=.06):
    l = bpy.data.lights.new('bulb', 'POINT')
    l.energy, l.color, l.shadow_soft_size = watt, c, r
    o = bpy.data.objects.new('bulb', l)
    SCENE.collection.objects.link(o)
    o.location = (x, y, z)
    return o

def pool(x0, x1, y0, y1, rim, tile=None, deep=1.2, tint=(.76, .96, .98), lit=0, ledge=.35, z=0, glow=.30):
    """A pool with a stone rim at height z. The ground needs a hole for it: see ground()."""
    tile = tile or courses((.56, .90, .93), (.48, .86, .91), (.74, .95, .96), .3, .3, .3, .006, .1, offset=0)
    inputs(tile)['Emission'].default_value, inputs(tile)['Emission Strength'].default_value = lin((.30, .80, .88)), glow
    sheet(x0, x1, y0, y1, z - deep, tile)
    for a, b in (((x0, y0), (x0, y1)), ((x0, y1), (x1, y1)), ((x1, y1), (x1, y0)), ((x1, y0), (x0, y0))):
        mesh_object('side', [(*a, z - deep), (*b, z - deep), (*b, z), (*a, z)], [(0, 1, 2, 3)], tile, False)
    sheet(x0, x1, y0, y1, z - .09, thin(tint, 1.33, .16, 2.2, .45))
    e = ledge
    if rim:
        for q in ((x0 - e, x1 + e, y0 - e, y0), (x0 - e, x1 + e, y1, y1 + e), (x0 - e, x0, y0, y1),
                (x1, x1 + e, y0, y1)):
            bx(*q, z - .06, z + .03, rim)
    for i in range(lit):
        bulb(x0 + (x1 - x0) * (i + .5) / lit, (y0 + y1) / 2, z - deep + .25, 60, (.6, .95, 1), .15)

def ground(x0, x1, y0, y1, hole, m, z=0):
    """Flat ground around a rectangular hole (x0, x1, y0, y1)."""
    a, b, c, d = hole
    for q in ((x0, x1, y0, c), (x0, x1, d, y1), (x0, a, c, d), (b, x1, c, d)):
        if q[0] < q[1] and q[2] < q[3]:
            sheet(*q, z, m)

# ---------- plants: every leaf is a small folded quad with its own colour
def leafmat(gloss=.5):
    m = mat('leaf', (1, 1, 1), gloss, Specular=.35)
    N, L = nodes(m)
    c, t, x = N('Attribute', attribute_name='Col'), N('BsdfTranslucent'), N('MixShader', _0=.45)
    L(c.outputs['Color'], inputs(m)['Base Color'])
    L(c.outputs['Color'], t.inputs[0])
    L(m.node_tree.nodes['Principled BSDF'].outputs[0], x.inputs[1])
    L(t.outputs[0], x.inputs[2])
    L(x.outputs[0], m.node_tree.nodes['Material Output'].inputs[0])
    return m

LEAF = leafmat()
unit = lambda a: a / np.maximum(np.linalg.norm(a, axis=-1, keepdims=True), 1e-9)
linear = lambda c: np.where(c <= .04045, c / 12.92, ((np.clip(c, 0, 1) + .055) / 1.055) ** 2.4)

def leaves(P, D, size, C, G, slim=.42, name='leaves'):
    """Returns a mesh of leaves at the points P that grow in the directions D, each with its own size and colour C."""
    n = len(P)
    D, s = unit(D), np.broadcast_to(np.asarray(size, float), n)[:, None]
    side = unit(np.cross(D, unit(G.normal(size=(n, 3)))))
    up = np.cross(side, D)
    v = np.stack([P, P + D * s * .5 + side * s * slim + up * s * .08, P + D * s, P + D * s * .5 - side * s * slim + up
        * s * .08], 1).reshape(-1, 3)
    me = bpy.data.meshes.new(name)
    me.vertices.add(4 * n)
    me.vertices.foreach_set('co', v.astype('f').ravel())
    me.loops.add(4 * n)
    me.loops.foreach_set('vertex_index', np.arange(4 * n, dtype='i'))
    me.polygons.add(n)
    me.polygons.foreach_set('loop_start', np.arange(0, 4 * n, 4, dtype='i'))
    me.polygons.foreach_set('loop_total', np.full(n, 4, 'i'))
    me.update(calc_edges=True)
    a = me.attributes.new('Col', 'FLOAT_COLOR', 'POINT')
    a.data.foreach_set('color',
        np.repeat(np.c_[linear(np.broadcast_to(C, (n, 3))), np.ones(n)], 4, 0).astype('f').ravel())
    me.materials.append(LEAF)
    return me

def crown(G, blobs, n, size, col, droop=0, slim=.42, vary=.10):
    """Returns a mesh of about n leaves on a group of balls (x, y, z, r), lighter at the top and darker inside."""
    B = np.array(blobs, float)
    w = B[:, 3] ** 2
    k = G.choice(len(B), n, p=w / w.sum())
    d = unit(G.normal(size=(n, 3)))
    r = G.uniform(.25, 1.22, n) ** .6
    P = B[k, :3] + d * (B[k, 3] * r)[:, None]
    deep = np.stack([np.linalg.norm(P - b[:3], axis=1) / b[3] for b in B]).min(0)
    lo, hi = P[:, 2].min(), P[:, 2].max()
    light = .70 + .28 * (P[:, 2] - lo) / (hi - lo) + .18 * (r - .8) + vary * G.normal(size=n) * .6 + (
        G.normal(size=len(B)) * vary * .6)[k]
    C = np.array(col) * light[:, None] * (1 + np.c_[G.normal(size=n) * .10, np.zeros(n), G.normal(size=n) * .08])
    keep = deep > .40
    D = d * .8 + G.normal(size=(n, 3)) * .55 + [0, 0, .15 - droop]
    return leaves(P[keep], D[keep], G.uniform(.7, 1.25, n)[keep] * size, np.clip(C[keep], .01, 1), G, slim)

def limb(points, r0, r1, m):
    o = wire(points, 1, m, bezier=True)
    o.data.bevel_resolution = 3
    for i, p in enumerate(o.data.splines[0].points):
        p.radius = r0 + (r1 - r0) * i / (len(points) - 1)
    return o

BARK, _grown = {}, {}

def grow(kind, seed=1):
    """Returns the parts of a plant at the origin. plant() calls this once for each kind and seed, then copies them."""
    G = np.random.default_rng(seed * 97 + sum(map(ord, kind)))
    u = lambda a, b: float(G.uniform(a, b))
    parts = []
    bark = lambda c: BARK.setdefault(c, mottled(c, tuple(x * .72 for x in c), 9, .9, .6, .02))
    if kind in ('tree', 'birch', 'olive', 'blossom'):
        h, r, n, size, col, bk = dict(tree=(6.4, 2.3, 17000, .20, (.54, .71, .27), (.42, .33, .25)),
            birch=(7.2, 1.5, 9500, .15, (.66, .77, .31), (.86, .84, .80)),
            olive=(3.5, 1.35, 10000, .115, (.64, .71, .50), (.46, .40, .33)),
            blossom=(4.6, 1.8, 14000, .13, (1, .80, .80), (.36, .26, .22)))[kind]
        blobs = []
        for i in range(17 if kind != 'birch' else 13):
            a, z = i * 2.4 + u(-.3, .3), (.42 + .52 * i / 16 + u(-.05, .05) if kind != 'birch' else .36 + .6 * i / 12)
            q = r * u(.45, 1.0) * max(.1, 1 - ((z - .60) / .42) ** 2) ** .5 * (.6 if kind == 'birch' else 1)
            blobs.append((q * cos(a), q * sin(a), h * z, r * u(.24, .44) * (.95 if kind == 'birch' else 1)))
        blobs.append((0, 0, h * .66, r * .55))
        parts.append(crown(G, blobs, n, size, col, .2 if kind == 'birch' else 0, .30 if kind == 'olive' else .42))
        t = .032 * h if kind != 'olive' else .13
        b0 = (u(-.1, .1), u(-.1, .1), h * .30)
        parts.append(limb([(0, 0, -.1), (u(-.06, .06), u(-.06, .06), h * .15), b0, (0, 0, h * .68)], t, t * .4,
            bark(bk)))
        for b in blobs[:8]:
            parts.append(limb([(b0[0], b0[1], h * .26), (b[0] * .35, b[1] * .35, (h * .3 + b[2]) / 2), b[:3]], t * .5,
                t * .12, bark(bk)))
    elif kind == 'fir':
        n, h = 15000, 8.5
        t = G.uniform(0, 1, n) ** 1.6
        tier = np.floor(t * 17) / 17 + G.uniform(0, .022, n)
        a = G.uniform(0, 2 * pi, n)
        q = np.sqrt(G.uniform(.05, 1, n)) * (1.75 * (1 - tier) + .06) * (1 + .12 * np.sin(a * 5 + tier * 60))
        P = np.c_[q * np.cos(a), q * np.sin(a), .9 + tier * (h - .9) - q * .38]
        D = np.c_[np.cos(a), np.sin(a), np.full(n, -.35)] + G.normal(size=(n, 3)) * .3
        C = np.array((.31, .48, .30)) * (.62 + .5 * (q / (1.8 * (1 - tier) + .06)) + .08 * G.normal(size=n))[:, None]
        parts += [leaves(P, D, G.uniform(.22, .36, n) * (1 - .5 * t), np.clip(C, .01, 1), G, .16),
            limb([(0, 0, -.1), (0, 0, 4), (0, 0, 8.2)], .14, .02, bark((.38, .27, .20)))]
    elif kind == 'cypress':
        n = 13000
        t, a = G.uniform(0, 1, n), G.uniform(0, 2 * pi, n)
        q = .62 * np.sin(pi * np.clip(t * .86 + .10, 0, 1)) ** .75 * G.uniform(.75, 1.08, n)
        P = np.c_[q * np.cos(a), q * np.sin(a), .15 + t * 6.2]
        parts.append(leaves(P, np.c_[np.cos(a) * .5, np.sin(a) * .5, np.ones(n)] + G.normal(size=(n, 3)) * .2, .2,
            np.clip(np.array((.38, .53, .28)) * (.8 + .3 * t + .1 * G.normal(size=n))[:, None], .01, 1), G, .2))
    elif kind == 'palm':
        H, lean = 6.2, u(.3, 1.1)
        tip = V((lean, 0, H))
        parts.append(limb([(0, 0, -.1), (.02, 0, H * .33), (lean * .35, 0, H * .7), tuple(tip)], .20, .12,
            mottled((.62, .51, .40), (.44, .35, .27), 14, .9, .8, .03)))
        P, D, S, C = [], [], [], []
        for i in range(30):
            a, e0 = 2 * pi * i / 30 * 2.62, .95 - 1.35 * i / 30
            L, p, e = u(2.3, 2.9), np.array(tip), e0
            for k in range(46):
                s = k / 45
                e -= (.030 + .012 * s)
                d = np.array((cos(a) * cos(e), sin(a) * cos(e), sin(e)))
                p = p + d * L / 46
                w = np.array((-sin(a), cos(a), 0))
                for sg in (-1, 1):
                    P.append(p)
                    D.append(w * sg * .85 + d * (.45 + .8 * s) + np.array((0, 0, -.28)))
                    S.append(.62 * sin(pi * min(1, .12 + s * .83)) ** .7 + .05)
                    C.append(np.array((.52, .68, .28)) * (.78 + .3 * (1 - i / 30)) * (1 + .05 * G.normal()))
        parts.append(leaves(np.array(P), np.array(D), np.array(S), np.clip(np.array(C), .01, 1), G, .055))
    elif kind in ('bush', 'lavender', 'hydrangea', 'rose', 'box', 'geranium'):
        r, size, col = dict(bush=(.55, .085, (.52, .68, .28)), lavender=(.42, .10, (.60, .70, .50)),
            hydrangea=(.55, .10, (.48, .66, .30)), rose=(.5, .075, (.46, .63, .28)), box=(.42, .05, (.48, .66, .28)),
            geranium=(.5, .085, (.42, .62, .28)))[kind]
        blobs = [(0, 0, r * .75, r)] if kind == 'box' else [
            (u(-.5, .5) * r, u(-.5, .5) * r, r * u(.45, .8), r * u(.5, .75)) for _ in range(6)]
        parts.append(crown(G, blobs, 5200, size, col, slim=.12 if kind == 'lavender' else .42))
        if kind == 'lavender':
            n = 1500
            a, q = G.uniform(0, 2 * pi, n), np.sqrt(G.uniform(0, 1, n)) * r * 1.1
            P = np.c_[q * np.cos(a), q * np.sin(a), r * (1.25 - .5 * (q / r) ** 2) + G.uniform(-.05, .16, n)]
            parts.append(leaves(P, np.c_[np.cos(a) * q, np.sin(a) * q, np.ones(n)], .10,
                np.array((.70, .56, .90)) * G.uniform(.85, 1.2, n)[:, None], G, .20))
        elif kind in ('hydrangea', 'rose', 'geranium'):
            tint = np.array(dict(hydrangea=(.96, .93, .95), rose=(.96, .62, .60), geranium=(.97, .26, .30))[kind])
            top = [(u(-1, 1) * r * .95, u(-1, 1) * r * .95)
                for _ in range(dict(hydrangea=26, rose=34, geranium=70)[kind])]
            q = [(x, y, r * (1.42 - .85 * (x * x + y * y) / r / r), dict(hydrangea=.105, rose=.05, geranium=.095)[kind])
                for x, y in top if x * x + y * y < r * r * .95]
            parts.append(crown(G, q, 4500, .035, tint, vary=.05))
    elif kind == 'reed':  # ornamental grass
        P, D, S = [], [], []
        for i in range(420):
            a, q = u(0, 2 * pi), u(0, .10)
            P.append((q * cos(a), q * sin(a), 0))
            D.append((cos(a) * u(.1, .55), sin(a) * u(.1, .55), 1))
            S.append(u(.55, 1.05))
        parts.append(
            leaves(np.array(P), np.array(D), np.array(S), np.array((.66, .68, .36)) * G.uniform(.75, 1.2, 420)[:, None],
            G, .010))
        parts.append(leaves(np.array(P)[:70] + unit(np.array(D)[:70]) * .92, np.array(D)[:70], .3, (.90, .80, .62), G,
            .06))
    elif kind == 'fan':  # big curved leaves on stalks, for a pot
        vs, cs, fs, nt, nw = [], [], [], 14, 6
        for i in range(19):
            a, e, L = i * 2.4, 1.42 - .05 * i + u(-.08, .08), u(.55, .80) * (1.15 - .022 * i)
            d, h = V((cos(a) * cos(e), sin(a) * cos(e), sin(e))), V((cos(a), sin(a), 0))
            foot = d * L * .95
            parts.append(limb([(0, 0, 0), tuple(d * L * .35), tuple(d * L * .7), tuple(foot)], .010, .006,
                bark((.42, .56, .28))))
            side, ll, ww, tone, q = V((-sin(a), cos(a), 0)), L * u(.80, 1.0), L * u(.17, .22), u(.85, 1.2), len(vs)
            for j in range(nt + 1):
                t = j / nt
                mid = foot + d * ll * t + (h * .42 - V((0, 0, .55))) * ll * t * t * (.55 + .5 * i / 19)
                w = ww * (sin(pi * min(1, t ** .75 * .97 + .03)) ** .8 + .01)
                for k in range(nw + 1):
                    r = k / nw * 2 - 1
                    vs.append(mid + side * w * r + V((0, 0, .35 * w * abs(r) + .010 * sin(t * 26 + r * 2) * abs(r))))
                    cs.append(np.array((.34, .56, .26)) * tone * (1.25 if k == nw // 2 else 1 - .10 * (j % 2)))
            fs += [(q + j * (nw + 1) + k, q + j * (nw + 1) + k + 1, q + (j + 1) * (nw + 1) + k + 1,
                q + (j + 1) * (nw + 1) + k) for j in range(nt) for k in range(nw)]
        o = mesh_object('fan', vs, fs, LEAF, True, 180)
        at = o.data.attributes.new('Col', 'FLOAT_COLOR', 'POINT')
        at.data.foreach_set('color', np.c_[linear(np.clip(np.array(cs), 0, 1)), np.ones(len(cs))].astype('f').ravel())
        parts.append(o)
    return parts

def plant(kind, x, y, scale=1, rot=None, seed=1, z=0, tall=1):
    key = (kind, seed)
    if key not in _grown:
        _grown[key] = []
        for p in grow(kind, seed):
            _grown[key].append(p.data if isinstance(p, bpy.types.Object) else p)
            if isinstance(p, bpy.types.Object):
                bpy.data.objects.remove(p)
    T = M4.Translation((x, y, z)) @ M4.Rotation(rad(U(0, 360) if rot is None else rot), 4,
        'Z') @ M4.Diagonal((scale, scale, scale * tall, 1))
    for d in _grown[key]:
        o = bpy.data.objects.new(kind, d)
        SCENE.collection.objects.link(o)
        o.matrix_world = T

def pot(kind, x, y, z=0, r=.24, h=.42, c=(.95, .93, .89), scale=1, seed=1, sink=0, square=False):
    m = c if not isinstance(c, tuple) else mat('pot', c, .6)
    if square:
        rbox(2 * r, 2 * r, h, m, .012, (x, y, z))
        sheet(x - r * .86, x + r * .86, y - r * .86, y + r * .86, z + h + .002, mat('soil', (.2, .14, .10), 1))
    else:
        rounded_lathe([(0, 0), (r * .76, 0, .02), (r, h, .012), (r * .90, h), (r * .88, h - .05), (0, h - .05)], m, 64,
            (x, y, z))
    plant(kind, x, y, scale, seed=seed, z=z + h - .05 - sink)

def hedge(x0, x1, y0, y1, h, z=0, col=(.48, .66, .27), dense=420):
    G = np.random.default_rng(int(abs(x0 * 31 + y0 * 7)) + 3)
    a = [(x1 - x0) * h, (x1 - x0) * h, (y1 - y0) * h, (y1 - y0) * h, (x1 - x0) * (y1 - y0)]
    n = int(sum(a) * dense)
    k, s, t = G.choice(5, n, p=np.array(a) / sum(a)), G.uniform(0, 1, n), G.uniform(0, 1, n)
    X = np.where(k < 2, x0 + s * (x1 - x0), np.where(k == 2, x0, np.where(k == 3, x1, x0 + s * (x1 - x0))))
    Y = np.where(k == 0, y0, np.where(k == 1, y1, np.where(k < 4, y0 + s * (y1 - y0), y0 + t * (y1 - y0))))
    Z = np.where(k < 4, t * h, h)
    N3 = np.array([(0, -1, 0), (0, 1, 0), (-1, 0, 0), (1, 0, 0), (0, 0, 1)], float)[k]
    C = np.array(col) * (.72 + .30 * Z / h + .10 * G.normal(size=n))[:, None]
    o = bpy.data.objects.new('hedge',
        leaves(np.c_[X, Y, Z + z] + N3 * G.uniform(-.08, .03, n)[:, None], N3 * .7 + G.normal(size=(n, 3)) * .6
        + [0, 0, .3], G.uniform(.07, .12, n), np.clip(C, .01, 1), G))
    SCENE.collection.objects.link(o)
    bx(x0 + .06, x1 - .06, y0 + .06, y1 - .06, z, z + h - .06, mat('in', (.30, .42, .16), 1))

_turf = []

def lawn(x0, x1, y0, y1, hole=None, z=0, tile=2.0, blades=7000, high=.055):
    """Single blades of grass, for a ground of soil(). They are grouped in square tiles, which are copied over the
    area."""
    if not _turf:
        for s in range(3):
            G = np.random.default_rng(s)
            P = np.c_[G.uniform(0, tile, (blades, 2)), np.zeros(blades)]
            C = np.array((.54, .68, .27)) * G.uniform(.78, 1.18, blades)[:,
                None] * (1 + np.c_[G.normal(size=blades) * .08, np.zeros(blades), np.zeros(blades)])
            _turf.append(leaves(P, np.c_[G.normal(size=(blades, 2)) * .42, np.ones(blades)],
                G.uniform(.6, 1.4, blades) * high, np.clip(C, .01, 1), G, .14, 'turf'))
    for i in range(int((x1 - x0) / tile + .01)):
        for j in range(int((y1 - y0) / tile + .01)):
            x, y = x0 + i * tile, y0 + j * tile
            if hole and any(x + tile > h[0] + .01 and x < h[1] - .01 and y + tile > h[2] + .01 and y < h[3] - .01
                    for h in hole):
                continue
            o = bpy.data.objects.new('turf', R.choice(_turf))
            SCENE.collection.objects.link(o)
            k = R.randrange(4)
            o.matrix_world = M4.Translation((x + (tile if k in (1, 2) else 0), y + (tile if k in (2, 3) else 0),
                z)) @ M4.Rotation(k * pi / 2, 4, 'Z')

def soil():
    return mottled((.40, .55, .19), (.47, .61, .23), .35, 1)

def wood_edge(x0, x1, y0, y1, n, kinds=('tree', 'tree', 'birch'), s0=.9, s1=1.5):
    """A belt of trees as a background."""
    for i in range(n):
        plant(R.choice(kinds), x0 + (x1 - x0) * (i + U(.1, .9)) / n, U(y0, y1), U(s0, s1), seed=R.choice((1, 2, 3)))

# ---------- furniture
def pillow(x, y, z, w, h, m, t=.11, tilt=-18, rot=0):
    n, vs, fs = 20, [], []
    for side in (1, -1):
        q = len(vs)
        for j in range(n + 1):
            for i in range(n + 1):
                u, v = (abs(sin(pi / 2 * k)) * (1 if k > 0 else -1) for k in (i / n * 2 - 1, j / n * 2 - 1))
                vs.append((w / 2 * u * (.92 + .08 * v * v), -side * t * ((1 - u ** 4) * (1 - v ** 4)) ** .5,
                    h / 2 * v * (.92 + .08 * u * u)))
        fs += [(q + j * (n + 1) + i, q + j * (n + 1) + i + 1, q + (j + 1) * (n + 1) + i + 1,
            q + (j + 1) * (n + 1) + i)[::side] for j in range(n) for i in range(n)]
    o = mesh_object('pillow', vs, fs, m, angle=180)
    put([o], x, y, z + h / 2, rot, tilt)
    return o

def linen(c, k=.35):
    return rough_bump(mat('linen', c, .95, Sheen=.4, Specular=.2), 260, k, .003, 2)

def sofa(x, y, rot, c, w=2.3, cushions=((.80, .52, .38), (.93, .90, .84)), seats=None, chaise=0):
    """A low sofa that faces -y if `rot` is 0. `chaise` adds a chaise longue: 1 at its +x end, -1 at its -x end."""
    m, leg, n = linen(c), mat('leg', (.16, .11, .08), .5), seats or max(1, round(w / .85))
    o = [rbox(w - .03, .88, .17, m, .03, (0, 0, .132)), rbox(w - .02, .20, .62, m, .07, (0, .355, .145))]
    o += [rbox(.17, .92, .44, m, .06, (s * (w / 2 - .085), 0, .14)) for s in (-1, 1)]
    a = (w - .36) / n
    for i in range(n):
        q = -w / 2 + .18 + a * (i + .5)
        o += [rbox(a - .012, .66, .17, m, .055, (q, -.12, .29)),
            *put([rbox(a - .03, .17, .42, m, .07)], q, .22, .42, tilt=-10)]
    if chaise:
        q = chaise * (w / 2 - .09 - a / 2 - .09)
        o += [rbox(a + .17, .75, .17, m, .03, (q, -.80, .13)), rbox(a + .15, .80, .17, m, .055, (q, -.80, .29))]
    o += [rbox(.045, .045, .13, leg, .008, (sx * (w / 2 - .12), sy * .36, 0)) for sx in (-1, 1) for sy in (-1, 1)]
    for i, k in enumerate(cushions):
        s = 1 if i % 2 else -1
        o.append(pillow(s * (w / 2 - .42 - .1 * (i // 2)), .02 - .12 * (i // 2), .46, .46, .44, linen(k), .09, -20,
            s * -14))
    return put(o, x, y, 0, rot)

def easy(x, y, rot, c, wd=(.62, .42, .25)):
    """An armchair with a round shell as its back."""
    m, w, n, k, vs = linen(c), mat('w', wd, .5), 40, 6, []
    for i in range(n + 1):
        t = rad(-108 + 216 * i / n)
        s = max(0, min(1, (abs(t) - .6) / 1.1))
        top = .80 - .20 * s * s * (3 - 2 * s)
        vs += [((.335 + .05 * j / k) * sin(t), (.33 + .05 * j / k) * cos(t), .26 + (top - .26) * j / k)
            for j in range(k + 1)]
    b = mesh_object('shell', vs,
        [(i * (k + 1) + j, (i + 1) * (k + 1) + j, (i + 1) * (k + 1) + j + 1, i * (k + 1) + j + 1) for i in range(n)
        for j in range(k)], m, angle=180)
    q = b.modifiers.new('s', 'SOLIDIFY')
    q.thickness, q.offset = .085, 0
    q = b.modifiers.new('u', 'SUBSURF')
    q.levels = q.render_levels = 1
    o = [b, rounded_lathe([(0, 0), (.34, 0, .04), (.35, .17, .06), (0, .19)], m, 64, (0, -.02, .25))]
    o += [wire([(sx * .24, sy * .22, .27), (sx * .31, sy * .30, 0)], .016, w) for sx in (-1, 1) for sy in (-1, 1)]
    return put(o, x, y, 0, rot)

def bed(x, y, rot, head, sheetc=(.97, .96, .94), throw=(.80, .52, .38), w=1.8, wd=None, cush=None, headw=None,
        headh=1.12):
    """A bed with its head end at +y."""
    m, s, t, frame = linen(head), linen(sheetc, .2), linen(throw, .8), wd or wood(**OAK)
    hw = headw or w + .3
    n = max(3, round(hw / .42))
    o = [rbox(hw / n - .008, .10, headh - .18, m, .03, (-hw / 2 + hw / n * (i + .5), 1.04, .18)) for i in range(n)]
    o += [rbox(w + .12, 2.06, .14, frame, .02, (0, 0, .16)), rbox(w, 2.0, .24, s, .07, (0, 0, .30))]
    d = rbox(w + .10, 1.52, .20, s, .085, (0, -.26, .41), 6)
    q = d.modifiers.new('s', 'SUBSURF')
    q.subdivision_type, q.levels, q.render_levels = 'SIMPLE', 4, 4
    tx = bpy.data.textures.new('n', 'CLOUDS')
    tx.noise_scale = .32
    q = d.modifiers.new('d', 'DISPLACE')
    q.texture, q.strength, q.texture_coords = tx, .055, 'GLOBAL'
    o += [d, rbox(w + .14, .62, .20, t, .07, (0, -.62, .435), 6)]
    for sx in (-1, 1):
        o += [pillow(sx * w * .25, .76, .56, w * .44, .50, s, .13, -24),
            pillow(sx * w * .25, .58, .56, w * .40, .42, s, .12, -30)]
    o += [pillow(0, .40, .56, .62, .34, linen(cush or throw), .10, -32)]
    return put(o, x, y, 0, rot)

def lounger(x, y, rot, c=(.97, .95, .91), wd=None, z=0, roll=(.93, .70, .45)):
    """A sun lounger with its head end at +y."""
    m, w = linen(c), wd or wood(**OAK)
    o = [rbox(.72, 1.95, .06, w, .012, (0, 0, .24)), rbox(.62, 1.30, .09, m, .035, (0, -.32, .30))]
    o += put([rbox(.62, .74, .09, m, .035, (0, .36, 0)), rbox(.66, .74, .03, w, .01, (0, .36, -.04))], 0, .30, .31,
        tilt=34)
    o += [rbox(.06, .06, .24, w, .01, (sx * .31, sy * .85, 0)) for sx in (-1, 1) for sy in (-1, 1)]
    if roll:
        o += put(rolled(linen(roll), .46, .055, .012), 0, -.62, .39, 0)
    return put(o, x, y, z, rot)

def parasol(x, y, r=1.5, h=2.5, c=(.97, .95, .90), z=0, n=8, straw=False, pole=None):
    m = cloth(c) if not straw else mottled((.80, .64, .40), (.62, .46, .26), 26, .95, 1, .04)
    k = .42 if not straw else .62
    vs = [(x, y, z + h + k)] + [(x + r * cos(2 * pi * i / n), y + r * sin(2 * pi * i / n), z + h) for i in range(n)] + [
        (x + r * cos(2 * pi * i / n), y + r * sin(2 * pi * i / n), z + h - .16) for i in range(n)]
    mesh_object('canopy', vs, [(0, 1 + i, 1 + (i + 1) % n) for i in range(n)]
        + [(1 + i, 1 + n + i, 1 + n + (i + 1) % n, 1 + (i + 1) % n) for i in range(n)], m, False)
    if straw:
        G = np.random.default_rng(3)
        q, a = np.sqrt(G.uniform(.02, 1, 5000)) * r, G.uniform(0, 2 * pi, 5000)
        P = np.c_[x + q * np.cos(a), y + q * np.sin(a), z + h + k * (1 - q / r) + .02]
        o = bpy.data.objects.new('straw',
            leaves(P, np.c_[np.cos(a), np.sin(a), np.full(5000, -k / r - .1)], .34,
            np.array((.86, .70, .46)) * G.uniform(.7, 1.15, 5000)[:, None], G, .04))
        SCENE.collection.objects.link(o)
    wire([(x, y, z), (x, y, z + h + k + .06)], .028, pole or mat('pole', (.80, .62, .42), .5))
    rounded_lathe([(0, 0), (.26, 0, .01), (.26, .07, .01), (0, .07)], mat('foot', (.90, .88, .84), .7), 48, (x, y, z))

def chairs(key, spots, **kw):
    for x, y, r in spots:
        place(key, x, y, r, **kw)

def rug(x, y, w, d, c, c2=None, rot=0):
    m = rough_bump(mat('rug', c, 1, Sheen=.3), 120, .9, .006, 3)
    o = [rbox(w, d, .016, m, .006)]
    if c2:
        o += [rbox(w - .24, .03, .0175, mat('r2', c2, 1), .002, (0, s * (d / 2 - .12), 0)) for s in (-1, 1)]
    return put(o, x, y, .001, rot)

# ---------- sky, camera, rendering
# colours of the sky from the horizon to the zenith; colour of the clouds; colour and strength of the sun; strength of
# the light from the sky
LOOKS = {
    'day': (((.90, .95, .98), (.74, .88, .98), (.46, .72, .95), (.24, .53, .88)), (1, .99, .97), (1, .91, .78), 4.6,
        1.0),
    'gold': (((1, .86, .68), (.99, .84, .74), (.66, .80, .93), (.32, .56, .86)), (1, .92, .84), (1, .76, .50), 4.4,
        .85),
    'dusk': (((1, .72, .52), (.95, .66, .62), (.52, .54, .78), (.16, .26, .56)), (.98, .70, .66), (1, .62, .42), .6,
        .80),
}

def sky(look='day', frm=(-.6, -.7, .55), clouds=.5, seed=1., sun=1, k=1, size=1.4, scale=1.15):
    """A gradient sky with soft clouds. `frm`: the direction from which the sun shines."""
    stops, cloud, sc, ss, light = LOOKS[look]
    w = bpy.data.worlds.new('w')
    SCENE.world, w.use_nodes = w, True
    N, L = nodes(w)
    bg = w.node_tree.nodes['Background']
    t, s, r = N('TexCoord'), N('SeparateXYZ'), N('ValToRGB')
    L(t.outputs['Generated'], s.inputs[0])
    L(s.outputs[2], r.inputs[0])
    e = r.color_ramp.elements
    e[0].position, e[0].color, e[1].position, e[1].color = 0, lin(stops[0]), .75, lin(stops[3])
    for p, c in ((.10, stops[1]), (.34, stops[2])):
        e.new(p).color = lin(c)
    den, dx, dy, cb, n = N('Math', operation='ADD', _1=.16), N('Math', operation='DIVIDE'), N('Math',
        operation='DIVIDE'), N('CombineXYZ', _2=seed), N('TexNoise', Scale=scale, Detail=9, Roughness=.56,
        Distortion=.25)
    L(s.outputs[2], den.inputs[0])
    for q, i in ((dx, 0), (dy, 1)):
        L(s.outputs[i], q.inputs[0])
        L(den.outputs[0], q.inputs[1])
        L(q.outputs[0], cb.inputs[i])
    L(cb.outputs[0], n.inputs[0])
    m1, m2, mu, mix = N('MapRange', interpolation_type='SMOOTHSTEP'), N('MapRange', interpolation_type='SMOOTHSTEP'), N(
        'Math', operation='MULTIPLY'), N('MixRGB')
    for q, v in ((m1, (.66 - .22 * clouds, .86 - .22 * clouds, 0, .92)), (m2, (.015, .16, .25, 1))):
        for i, x in enumerate(v):
            q.inputs[i + 1].default_value = x
    L(n.outputs[0], m1.inputs[0])
    L(s.outputs[2], m2.inputs[0])
    L(m1.outputs[0], mu.inputs[0])
    L(m2.outputs[0], mu.inputs[1])
    L(mu.outputs[0], mix.inputs[0])
    L(r.outputs[0], mix.inputs[1])
    mix.inputs[2].default_value = lin(cloud)
    L(mix.outputs[0], bg.inputs[0])
    bg.inputs[1].default_value = light * k
    w.cycles.sampling_method, w.cycles.sample_map_resolution = 'MANUAL', 512
    if sun:
        l = bpy.data.lights.new('sun', 'SUN')
        l.energy, l.angle, l.color = ss * sun, rad(size), sc
        o = bpy.data.objects.new('sun', l)
        SCENE.collection.objects.link(o)
        o.rotation_euler = (-V(frm)).to_track_quat('-Z', 'Y').to_euler()

def shoot(loc, tgt, lens, shift=0, f=0, ratio=(960, 640)):
    """Renders the picture as linear light, to which finish.py applies the tone curve. Vertical lines stay vertical."""
    level(loc, tgt, lens, *ratio, shift, f)
    film(40, view=None, guided=True, adaptive_threshold=.04, max_bounces=7, diffuse_bounces=4, glossy_bounces=3,
        transparent_max_bounces=14, transmission_bounces=5, sample_clamp_indirect=5)

# ---------- roofs
def slope(a, b, run, rise, z, m, under, tile='pan', t=.14, row=.34, col=.24):
    """One slope of a roof. Its eave runs from a to b at height z, and it rises to the left of that line. `tile`: 'pan',
    'flat', or 'seam' for sheet metal."""
    T, n = along(a, b)
    L = math.hypot(run, rise)
    P = lambda u, s, h: T @ V((u, s * run / L - h * rise / L, z + s * rise / L + h * run / L))
    vs, fs = [], []
    if tile == 'seam':
        mesh_object('roof', [P(0, 0, .01), P(n, 0, .01), P(n, L, .01), P(0, L, .01)], [(0, 1, 2, 3)], m, False)
        k = max(1, round(n / .45))
        for i in range(k + 1):
            u = n * i / k
            q = len(vs)
            vs += [P(u - .014, 0, .01), P(u + .014, 0, .01), P(u + .014, 0, .06), P(u - .014, 0, .06),
                P(u - .014, L, .01), P(u + .014, L, .01), P(u + .014, L, .06), P(u - .014, L, .06)]
            fs += [(q, q + 4, q + 7, q + 3), (q + 1, q + 2, q + 6, q + 5), (q + 3, q + 7, q + 6, q + 2),
                (q, q + 3, q + 2, q + 1)]
        mesh_object('seams', vs, fs, m, False)
    else:
        rows, per = max(1, round(L / row)), 6 if tile == 'pan' else 1
        k = max(1, round(n / col)) * per
        for j in range(rows):
            q = len(vs)
            for s, h in ((L * j / rows, .055), (L * (j + 1) / rows, .012), (L * j / rows, .012)):
                vs += [P(n * i / k, s, h + (.045 * abs(sin(pi * i / per)) if tile == 'pan' else 0))
                    for i in range(k + 1)]
            w = k + 1
            fs += [(q + i, q + i + 1, q + w + i + 1, q + w + i) for i in range(k)] + [
                (q + 2 * w + i, q + 2 * w + i + 1, q + i + 1, q + i) for i in range(k)]
        mesh_object('tiles', vs, fs, m, angle=40)
    vs = [P(u, s, h) for h in (-t, 0) for u, s in ((0, 0), (n, 0), (n, L), (0, L))]
    mesh_object('under', vs, [(3, 2, 1, 0), (4, 5, 6, 7), (0, 1, 5, 4), (1, 2, 6, 5), (2, 3, 7, 6), (3, 0, 4, 7)],
        under, False)

def gable(x0, x1, y0, y1, z, rise, m, under, wallm=None, over=.45, axis='y', tile='pan', front=True, back=True, t=.28,
        cap=True, **kw):
    """A gable roof on walls of height z, with its ridge along `axis`."""
    if axis == 'y':
        half, mid = (x1 - x0) / 2, (x0 + x1) / 2
        dz = over * rise / half
        slope((x0 - over, y1 + over), (x0 - over, y0 - over), half + over, rise + dz, z - dz, m, under, tile, **kw)
        slope((x1 + over, y0 - over), (x1 + over, y1 + over), half + over, rise + dz, z - dz, m, under, tile, **kw)
        ends, ridge = [(y0, front), (y1 - t, back)], [(mid, y0 - over, z + rise + .06),
            (mid, y1 + over, z + rise + .06)]
        tri = lambda y: [(x0, y, z), (x1, y, z), (mid, y, z + rise - .01)]
    else:
        half, mid = (y1 - y0) / 2, (y0 + y1) / 2
        dz = over * rise / half
        slope((x0 - over, y0 - over), (x1 + over, y0 - over), half + over, rise + dz, z - dz, m, under, tile, **kw)
        slope((x1 + over, y1 + over), (x0 - over, y1 + over), half + over, rise + dz, z - dz, m, under, tile, **kw)
        ends, ridge = [(x0, front), (x1 - t, back)], [(x0 - over, mid, z + rise + .06),
            (x1 + over, mid, z + rise + .06)]
        tri = lambda x: [(x, y1, z), (x, y0, z), (x, mid, z + rise - .01)]
    if cap:
        wire(ridge, .09, m)
    for p, on in ends:
        if on and wallm:
            a, b = tri(p), tri(p + t)
            mesh_object('gable', a + b, [(0, 1, 2), (5, 4, 3), (0, 2, 5, 3), (1, 4, 5, 2), (0, 3, 4, 1)], wallm, False)

def room_behind(x0, x1, y0, y1, z0, z1, watt, floor=None, wallm=None, c=(1, .80, .56)):
    """A plain lit room, to be seen through a window."""
    wallm, floor = wallm or mat('room', (.93, .87, .78), .9), floor or mat('floor', (.62, .46, .32), .6)
    bx(x0, x1, y0, y1, z0, z0 + .02, floor)
    bx(x0, x1, y0, y1, z1 - .02, z1, wallm)
    bx(x0, x1, y1 - .02, y1, z0 + .021, z1 - .021, wallm)
    bx(x0, x0 + .02, y0, y1 - .021, z0 + .021, z1 - .021, wallm)
    bx(x1 - .02, x1, y0, y1 - .021, z0 + .021, z1 - .021, wallm)
    if watt:
        warm(x0 + .2, x1 - .2, y0 + .2, y1 - .2, z1 - .06, watt, c)

def shutters(u0, u1, z0, z1, y, m, w=.45):
    """Open shutters on both sides of a window, in a wall that faces -y."""
    for a, b in ((u0 - w - .04, u0 - .04), (u1 + .04, u1 + w + .04)):
        rbox(b - a, .045, z1 - z0, m, .006, ((a + b) / 2, y - .03, z0), 2)
        for i in range(int((z1 - z0 - .16) / .07)):
            bx(a + .06, b - .06, y - .066, y - .05, z0 + .08 + i * .07, z0 + .125 + i * .07, m)

def mountains(near, far, high, snow=.62, seed=3, cols=((.34, .46, .36), (.55, .58, .62), (.97, .97, 1)), width=1.6,
        haze=(.72, .80, .92)):
    """A mountain range in the background, hazier with distance."""
    n, k, vs, cs = 220, 46, [], []
    for j in range(k):
        y = near + (far - near) * j / (k - 1)
        for i in range(n):
            x = (i / (n - 1) - .5) * far * 2 * width
            q = mnoise.ridged_multi_fractal(V((x / 260, y / 260, seed)), .9, 2.1, 6, 1.0, 2.0)
            z = high * (q * .62 - .15) * min(1, (y - near) / (far - near) * 1.6) ** 1.2
            vs.append((x, y, max(-3, z)))
            s = z / high + .10 * mnoise.noise(V((x / 30, y / 30, 1)))
            c = np.array(cols[0] if s < .30 else cols[1] if s < snow else cols[2])
            t = .30 + .35 * (y - near) / (far - near)
            cs.append(c * (1 - t) + np.array(haze) * t)
    o = mesh_object('range', vs,
        [(j * n + i, j * n + i + 1, (j + 1) * n + i + 1, (j + 1) * n + i) for j in range(k - 1) for i in range(n - 1)],
        None, True, 180)
    m = mat('range', (1, 1, 1), 1, Specular=0)
    N, L = nodes(m)
    a = N('Attribute', attribute_name='Col')
    L(a.outputs['Color'], inputs(m)['Base Color'])
    d = o.data.attributes.new('Col', 'FLOAT_COLOR', 'POINT')
    d.data.foreach_set('color', np.c_[linear(np.array(cs)), np.ones(len(cs))].astype('f').ravel())
    o.data.materials.append(m)
    return o

def ocean(x0, x1, y0, y1, z=-1, near=(.20, .72, .76), far=(.05, .40, .66), edge=60, wave=.5, scale=.5, shore=None,
        way=1):
    """The sea, turquoise at the shore and blue further out. `way`: -1 if the open sea is towards -y."""
    m = mat('sea', far, .12, Specular=.45)
    N, L = nodes(m)
    g, sp, r, c, n, u = N('NewGeometry'), N('SeparateXYZ'), N('MapRange'), N('MixRGB'), N('TexNoise', Scale=scale,
        Detail=9), N('Bump', Strength=wave, Distance=.35)
    L(g.outputs['Position'], sp.inputs[0])
    L(sp.outputs[1], r.inputs[0])
    shore = y0 if shore is None else shore
    r.inputs[1].default_value, r.inputs[2].default_value = shore, shore + way * edge
    c.inputs[1].default_value, c.inputs[2].default_value = lin(near), lin(far)
    L(r.outputs[0], c.inputs[0])
    L(c.outputs[0], inputs(m)['Base Color'])
    mp = N('Mapping')
    mp.inputs['Scale'].default_value = (.45, 1, 1)
    L(g.outputs['Position'], mp.inputs[0])
    L(mp.outputs[0], n.inputs[0])
    L(n.outputs[0], u.inputs['Height'])
    L(u.outputs[0], inputs(m)['Normal'])
    return sheet(x0, x1, y0, y1, z, m)

# ---------- arches, cities, tables
def arcade(x, n, w, h, z, y, t, m, pier=.40, foot=0, k=20):
    """A wall along x with n round arches, w apart. `foot`: height of the parapet between the pillars."""
    r = w / 2 - pier
    top = h - .38 - r
    half = [(0, 0), (pier, 0), (pier, top)] + [(w / 2 - r * cos(a), top + r * sin(a))
        for a in (pi / 2 * i / k for i in range(1, k + 1))] + [(w / 2, h), (0, h)]
    for i in range(n):
        for s in (1, -1):
            pts = half if s > 0 else [(w - a, b) for a, b in reversed(half)]
            o = plate(pts, t, m)
            o.matrix_world = M4.Translation((x + i * w, y + t, z)) @ M4.Rotation(pi / 2, 4, 'X')
        if foot:
            bx(x + i * w + pier, x + (i + 1) * w - pier, y + .02, y + t - .02, z, z + foot, m)

def facades(lit=.25, warmth=(1, .80, .52)):
    """Returns materials for distant buildings: grids of windows, some of them lit."""
    out = []
    for c, g, w, h in (((.66, .78, .88), (.93, .91, .88), 2.6, 3.3), ((.55, .68, .82), (.80, .70, .62), 1.9, 3.1),
            ((.70, .82, .90), (.70, .76, .84), 1.6, 3.4), ((.50, .62, .76), (.96, .88, .78), 3.4, 3.3)):
        m = courses(c, warmth, g, w, h, .25, .42, 0, offset=0)
        b = [n for n in m.node_tree.nodes if n.type == 'TEX_BRICK'][0]
        b.inputs['Bias'].default_value = -.35
        b.inputs['Mortar Smooth'].default_value = 0
        N, L = nodes(m)
        inv, mu, sp, ml = N('Math', operation='SUBTRACT', _0=1), N('Math', operation='MULTIPLY'), N('SeparateColor'), N(
            'Math', operation='MULTIPLY', _1=lit)
        L(b.outputs['Fac'], inv.inputs[1])
        L(b.outputs['Color'], sp.inputs[0])
        L(sp.outputs[0], ml.inputs[0])
        L(inv.outputs[0], mu.inputs[0])
        L(ml.outputs[0], mu.inputs[1])
        inputs(m)['Emission'].default_value = lin(warmth)
        L(mu.outputs[0], inputs(m)['Emission Strength'])
        out.append(m)
    return out

def city(x0, x1, y0, y1, n, low, high, base=0, seed=4, lit=.25):
    """A skyline of n towers in a rectangle, the taller ones further back."""
    G, ms = random.Random(seed), facades(lit)
    roof = mat('roof', (.86, .84, .82), .9)
    for i in range(n):
        t = (i + .5) / n
        y = y0 + (y1 - y0) * t ** 1.3
        x = G.uniform(x0, x1) * (.55 + .45 * t)
        w, d = G.uniform(12, 24), G.uniform(12, 20)
        h = (low + (high - low) * G.random() ** 2.2 * (.5 + .5 * t))
        m = G.choice(ms)
        bx(x - w / 2, x + w / 2, y, y + d, base, base + h, m)
        bx(x - w / 2 - .4, x + w / 2 + .4, y - .4, y + d + .4, base + h, base + h + .9, roof)
        if G.random() < .5:
            q = G.uniform(.35, .7)
            bx(x - w * q / 2, x + w * q / 2, y + 2, y + d - 2, base + h + .9, base + h + G.uniform(4, 14), m)
        if G.random() < .15:
            wire([(x, y + d / 2, base + h), (x, y + d / 2, base + h + G.uniform(14, 26))], .3, roof)

def basketlamp(x, y, z, r=.26, top=None, s=7):
    m = rough_bump(mat('basket', (.80, .62, .40), .9), 90, 1, .01)
    o = rounded_lathe([(.05, r * 1.25), (r * .55, r * 1.1), (r, r * .35, .1), (r * .92, 0), (r * .88, 0),
        (r * .95, r * .35, .1), (r * .5, r * 1.05), (.03, r * 1.2)], m, 48, (x, y, z))
    rounded_lathe([(0, -.06), (.06, -.06, .06), (.06, .06, .06), (0, .06)], emit((1, .82, .58), s * 3), 24,
        (x, y, z + r * .45))
    if top:
        wire([(x, y, z + r * 1.2), (x, y, top)], .006, mat('cord', (.3, .24, .18), .8))
    return o

def laid(x, y, z, rot=0, napkin=(.30, .58, .62), metal=None):
    """A place setting for a guest who sits at its -y side: plate, napkin, glass, cutlery."""
    ch, o = mat('china', (.98, .97, .95), .2), []
    metal = metal or gold()
    o += [rounded_lathe([(0, .004), (.08, .0, .01), (.135, .016, .004), (.13, .018), (.08, .006), (0, .007)], ch, 64),
        rounded_lathe([(0, .012), (.06, .01, .01), (.095, .024, .004), (.09, .026), (.05, .016), (0, .016)], ch, 64)]
    o += [rbox(.07, .17, .012, linen(napkin), .005, (0, 0, .026))]
    o += [rbox(.012, .19, .003, metal, .001, (s * .17, 0, .001)) for s in (-1, 1)]
    gl = thin((.97, .99, .99), 1.4, most=.6)
    o += [rounded_lathe([(.032, 0), (.004, .004), (.004, .085), (.036, .13, .03), (.034, .20)], gl, 32, (.14, .16, 0))]
    return put(o, x, y, z, rot)

def table(x, y, z=0, r=.45, top=None, foot=None, sides=(0, 180), napkin=(.30, .58, .62), candle=True):
    top, foot = top or wood(**OAK), foot or mat('iron', (.12, .11, .10), .4)
    rounded_lathe([(0, 0), (.25, 0, .01), (.25, .02, .005), (.03, .03, .01), (.03, .71), (0, .71)], foot, 48, (x, y, z))
    rounded_lathe([(0, .71), (r, .71, .01), (r, .745, .01), (0, .745)], top, 96, (x, y, z))
    for a in sides:
        q = rad(a)
        laid(x + (r - .17) * sin(q), y - (r - .17) * cos(q), z + .746, a, napkin)
    if candle:
        rounded_lathe([(0, 0), (.035, 0, .004), (.04, .09, .01), (.036, .09), (.032, .01), (0, .01)],
            thin((1, .93, .82), 1.4), 32, (x, y, z + .746))
        rounded_lathe([(0, 0), (.022, 0), (.022, .045), (0, .045)], emit((1, .66, .32), 12), 16, (x, y, z + .752))

def spots(xs, ys, z, s=18, r=.045):
    """Small lamps, recessed into a ceiling."""
    m, ring = emit((1, .90, .76), s), mat('ring', (.97, .96, .94), .4)
    for x in xs:
        for y in ys:
            rounded_lathe([(0, 0), (r, 0)], m, 24, (x, y, z - .004))
            rounded_lathe([(r, -.002), (r + .018, -.004), (r + .020, 0)], ring, 24, (x, y, z - .002))

def foamy():
    """A material of sea foam with irregular gaps. The vertex attribute `Col` sets how dense it is."""
    m = bpy.data.materials.new('foam')
    m.use_nodes = True
    N, L = nodes(m)
    inputs(m)['Base Color'].default_value, inputs(m)['Roughness'].default_value = lin((1, 1, 1)), .9
    a, sp, g, n, ad, r, t, x = N('Attribute', attribute_name='Col'), N('SeparateColor'), N('NewGeometry'), N('TexNoise',
        Scale=1.7, Detail=8, Roughness=.65), N('Math', operation='ADD'), N('MapRange'), N('BsdfTransparent'), N(
        'MixShader')
    L(a.outputs['Color'], sp.inputs[0])
    L(g.outputs['Position'], n.inputs[0])
    L(sp.outputs[0], ad.inputs[0])
    L(n.outputs[0], ad.inputs[1])
    r.inputs[1].default_value, r.inputs[2].default_value = .82, 1.15
    L(ad.outputs[0], r.inputs[0])
    L(r.outputs[0], x.inputs[0])
    L(t.outputs[0], x.inputs[1])
    L(m.node_tree.nodes['Principled BSDF'].outputs[0], x.inputs[2])
    L(x.outputs[0], m.node_tree.nodes['Material Output'].inputs[0])
    return m

def surf(line, z, sea, x0=-170, x1=60, step=.5):
    """Water and foam along a winding shore, y = line(x). The open sea is towards -y. `sea`: the material of ocean()."""
    xs = [x0 + i * step for i in range(int((x1 - x0) / step) + 1)]
    n = len(xs)
    vs = [(x, line(x), z) for x in xs] + [(x, line(x) - 12, z) for x in xs]
    mesh_object('edge', vs, [(i, n + i, n + i + 1, i + 1) for i in range(n - 1)], sea, False)
    m = foamy()
    for k, rows in enumerate(
            (((.10, 0), (-.02, .85), (-.5, .55), (-1.7, 0)), ((-3.4, 0), (-3.7, .62), (-4.4, .34), (-5.6, 0)),
            ((-7.6, 0), (-7.9, .50), (-8.6, .28), (-9.8, 0)))):
        vs = [(x, line(x + 5 * k) * (1 if k == 0 else 1) + dy * (1 + .25 * sin(x * .23 + k)), z + .006 + .002 * k)
            for dy, _ in rows for x in xs]
        o = mesh_object('foam', vs,
            [(j * n + i, (j + 1) * n + i, (j + 1) * n + i + 1, j * n + i + 1) for j in range(3) for i in range(n - 1)],
            m, False)
        d = o.data.attributes.new('Col', 'FLOAT_COLOR', 'POINT')
        d.data.foreach_set('color', np.repeat(np.array([(a, a, a, 1) for _, a in rows], 'f'), n, 0).ravel())
