"""Landscapes: skies, mist, land, water, trees and small things, at dusk or by day."""
import random

import stage
from geometry import ball, lathe, mesh, tube
from mathutils import Matrix
from stage import *

pi, rad = math.pi, math.radians
S = {}  # the scene's sky: its colours, the direction of the sun or moon, the mist

def lin(h):
    if not isinstance(h, str):
        return tuple(h[:3])
    c = [int(h[i:i + 2], 16) / 255 for i in (1, 3, 5)]
    return tuple(x / 12.92 if x <= .04045 else ((x + .055) / 1.055) ** 2.4 for x in c)

# ---------- skies: colours at the top, in the middle, at the horizon, around the sun or moon; colour of the light
SKIES = dict(
    dusk=('#232a5c', '#6a5a9a', '#eda694', '#ffc58a', '#ffb98a'),
    rose=('#2b2a5e', '#8d5f94', '#f0ab9f', '#ffd9b0', '#ffc3a0'),
    teal=('#123a52', '#3f8496', '#b9d0bd', '#ffe2ac', '#ffd9a8'),
    blue=('#101f47', '#2f5588', '#8fb0c8', '#dfe9f5', '#bcd4ff'),
    night=('#070f2b', '#152f5c', '#3f6b93', '#a9cdf0', '#a8c8ff'),
    violet=('#120f36', '#3a2d6e', '#9a6d9f', '#ffc4a8', '#d8b8ff'),
    amber=('#2d2b57', '#a2647c', '#f3b583', '#ffd08c', '#ffbe80'),
    dawn=('#b9c8e2', '#e3d6e0', '#fbe3cd', '#fff3dc', '#ffe9d0'),
    space=('#0a0d2c', '#131744', '#241f5a', '#5a4a9a', '#ffe6c8'),
    mint=('#0e3040', '#2b6c74', '#8fc1b0', '#f4ecc0', '#cfeedd'),
)

class N:
    """Adds nodes to a node tree, so that formulas can be written as calls."""
    def __init__(s, nt): s.nt = nt
    def new(s, kind, **k):
        n = s.nt.nodes.new(kind)
        for a, v in k.items(): setattr(n, a, v)
        return n
    def put(s, sock, v):
        if isinstance(v, bpy.types.NodeSocket): s.nt.links.new(v, sock)
        elif sock.type == 'RGBA': sock.default_value = (*lin(v), 1)
        else: sock.default_value = v
    def m(s, op, *a, clamp=False):
        n = s.new('ShaderNodeMath', operation=op, use_clamp=clamp)
        for i, v in enumerate(a): s.put(n.inputs[i], v)
        return n.outputs[0]
    def v(s, op, *a):
        n = s.new('ShaderNodeVectorMath', operation=op)
        for i, v in enumerate(a): s.put(n.inputs[3] if op == 'SCALE' and i else n.inputs[i], v)
        return n.outputs['Value' if op in ('DOT_PRODUCT', 'LENGTH', 'DISTANCE') else 'Vector']
    def mix(s, f, a, b, how='MIX'):
        n = s.new('ShaderNodeMixRGB', blend_type=how)
        for i, v in enumerate((f, a, b)): s.put(n.inputs[i], v)
        return n.outputs[0]
    def step(s, x, lo, hi):
        n = s.new('ShaderNodeMapRange', interpolation_type='SMOOTHSTEP')
        s.put(n.inputs[0], x)
        n.inputs[1].default_value, n.inputs[2].default_value = lo, hi
        return n.outputs[0]
    def noise(s, vec, scale, detail=3, rough=.5, dist=0):
        n = s.new('ShaderNodeTexNoise')
        s.nt.links.new(vec, n.inputs['Vector'])
        for k, v in (('Scale', scale), ('Detail', detail), ('Roughness', rough), ('Distortion', dist)):
            n.inputs[k].default_value = v
        return n.outputs['Fac']
    def xyz(s, vec):
        n = s.new('ShaderNodeSeparateXYZ')
        s.nt.links.new(vec, n.inputs[0])
        return n.outputs
    def vec(s, *a):
        n = s.new('ShaderNodeCombineXYZ')
        for i, v in enumerate(a): s.put(n.inputs[i], v)
        return n.outputs[0]

def skycolor(n, d, flat=False):
    x, y, z = n.xyz(d)
    if flat:
        d = n.v('NORMALIZE', n.vec(x, y, .015))
        z = .015
    c = n.mix(n.step(z, .0, S['spread'][0]), S['hor'], S['mid'])
    c = n.mix(n.step(z, S['spread'][0] * .5, S['spread'][1]), c, S['top'])
    g = n.m('MAXIMUM', n.v('DOT_PRODUCT', d, S['dir']), 0.0)
    g = n.m('ADD', n.m('MULTIPLY', n.m('POWER', g, S['glow'][1]), S['glow'][0]),
        n.m('MULTIPLY', n.m('POWER', g, 220.0), S['glow'][2]))
    return n.mix(n.m('MINIMUM', g, 1.0), c, S['glowcol'])

def sky(name='dusk', azimuth=0, elevation=6, power=2.2, size=6, mist=.0035, low=.02, depth=4, base=0, start=0,
        clouds=.5, light=1, spread=(.28, .8), glow=(.75, 9.0, .6), seed=1, tint=None, cloudscale=1, near=None, far=160,
        key=None, fill=.6):
    """Sets the scene's sky, light and mist. Returns the direction of the sun or moon.

    azimuth: its direction in degrees; 0 is straight ahead (+y), positive values are to the right
    key: (azimuth, elevation) of the lamp, if the light is to come from elsewhere than the visible sun or moon
    fill: additional light from the sky on objects
    mist: density of the mist per metre; low: additional density near the ground, up to a height of about `depth`
    near: colour of the mist close to the camera, which turns into the sky's colour over `far` metres
    """
    t, m, h, g, l = SKIES[name]
    a, e = rad(azimuth), rad(elevation)
    d = V((math.sin(a) * math.cos(e), math.cos(a) * math.cos(e), math.sin(e)))
    S.clear()
    S.update(top=t, mid=m, hor=h, glowcol=g, dir=tuple(d), spread=spread, glow=glow, mist=mist, low=low, depth=depth,
        base=base, start=start, lightcol=tint or l, name=name, far=far,
        near=near or tuple(.62 * (.75 * p + .25 * q) for p, q in zip(lin(m), lin(h))))
    w = bpy.data.worlds.new('sky')
    bpy.context.scene.world = w
    w.use_nodes = True
    n = N(w.node_tree)
    w.node_tree.nodes.clear()
    co = n.new('ShaderNodeTexCoord').outputs['Generated']
    c = skycolor(n, co)
    if clouds:
        x, y, z = n.xyz(co)
        zz = n.m('ADD', n.m('ABSOLUTE', z), .12)
        p = n.vec(n.m('DIVIDE', x, zz), n.m('MULTIPLY', n.m('DIVIDE', y, zz), 2.2), seed * 3.7)
        f = n.step(n.noise(p, .75 * cloudscale, 5, .55, .6), .47, .78)
        f = n.m('MULTIPLY', f, n.step(z, .01, .2))
        c = n.mix(n.m('MULTIPLY', f, clouds), c, n.mix(.45, h, g))
    bg = n.new('ShaderNodeBackground')
    n.put(bg.inputs[0], c)
    n.put(bg.inputs[1],
        n.m('MULTIPLY',
        n.m('ADD', 1.0, n.m('MULTIPLY', n.new('ShaderNodeLightPath').outputs['Is Diffuse Ray'], float(fill))),
        float(light)))
    n.put(n.new('ShaderNodeOutputWorld').inputs[0], bg.outputs[0])
    if power:
        s = bpy.data.lights.new('sun', 'SUN')
        s.energy, s.angle, s.color = power, rad(size), lin(S['lightcol'])
        o = bpy.data.objects.new('sun', s)
        bpy.context.scene.collection.objects.link(o)
        o.visible_glossy = False
        if key:
            a, e = rad(key[0]), rad(key[1])
            k = V((math.sin(a) * math.cos(e), math.cos(a) * math.cos(e), math.sin(e)))
        else: k = V((d.x, d.y, max(d.z, .12)))
        o.rotation_euler = (-k).to_track_quat('-Z', 'Y').to_euler()
    return d

_mats = {}

def mat(color, rough=.85, emit=0, vary=.0, fog=1, top=None, metal=0, translucent=0, spec=.25, bump=0, bumpscale=8,
        shade=None, attr=False, ecolor=None, sheen=0):
    """Returns a matte material that fades into the scene's mist. `top`: (colour, from, to) tints surfaces that face up,
    more and more as the z of their normal goes from `from` to `to`. `shade(n)` returns the colour of a pattern."""
    key = (str(color), rough, emit, vary, fog, str(top), metal, translucent, bump, id(shade) if shade else 0, attr,
        bumpscale, spec, str(ecolor))
    if key in _mats: return _mats[key]
    m = _mats[key] = bpy.data.materials.new('m')
    m.use_nodes = True
    nt = m.node_tree
    n = N(nt)
    p = nt.nodes['Principled BSDF']
    out = nt.nodes['Material Output']
    c = lin(color)
    geo = n.new('ShaderNodeNewGeometry')
    col = shade(n) if shade else None
    if attr:
        a = n.new('ShaderNodeAttribute')
        a.attribute_name = 'col'
        col = a.outputs['Color']
    if col is None:
        r = n.new('ShaderNodeRGB')
        r.outputs[0].default_value = (*c, 1)
        col = r.outputs[0]
    if vary:
        r = n.new('ShaderNodeObjectInfo').outputs['Random']
        col = n.mix(1, col, n.vec(*[n.m('ADD', 1 - vary / 2, n.m('MULTIPLY', r, vary))] * 3), 'MULTIPLY')
    if top:
        z = n.xyz(geo.outputs['Normal'])[2]
        col = n.mix(n.step(z, top[1], top[2]), col, top[0])
    n.put(p.inputs['Base Color'], col)
    p.inputs['Roughness'].default_value, p.inputs['Metallic'].default_value, p.inputs[
        'Specular'].default_value, p.inputs['Sheen'].default_value = rough, metal, spec, sheen
    if bump:
        b = n.new('ShaderNodeBump')
        b.inputs['Strength'].default_value = bump
        b.inputs['Distance'].default_value = .1
        n.put(b.inputs['Height'], n.noise(n.new('ShaderNodeTexCoord').outputs['Object'], bumpscale, 4))
        n.put(p.inputs['Normal'], b.outputs[0])
    if emit:
        n.put(p.inputs['Emission'], col if ecolor is None else ecolor)
        p.inputs['Emission Strength'].default_value = emit
    sh = p.outputs[0]
    if translucent:
        t = n.new('ShaderNodeBsdfTranslucent')
        n.put(t.inputs[0], col)
        x = n.new('ShaderNodeMixShader')
        x.inputs[0].default_value = translucent
        n.put(x.inputs[1], sh)
        n.put(x.inputs[2], t.outputs[0])
        sh = x.outputs[0]
    n.put(out.inputs[0], fogged(n, sh, fog) if fog else sh)
    return m

def fogged(n, sh, much=1):
    geo, lp = n.new('ShaderNodeNewGeometry'), n.new('ShaderNodeLightPath')
    z = n.xyz(geo.outputs['Position'])[2]
    low = n.m('EXPONENT', n.m('DIVIDE', n.m('MINIMUM', n.m('SUBTRACT', S['base'], z), 0.0), S['depth']))
    dens = n.m('MULTIPLY', n.m('ADD', n.m('MULTIPLY', low, S['low']), S['mist']), -float(much))
    d = n.m('MAXIMUM', n.m('SUBTRACT', lp.outputs['Ray Length'], S['start']), 0.0)
    f = n.m('SUBTRACT', 1.0, n.m('EXPONENT', n.m('MULTIPLY', d, dens)))
    f = n.m('MULTIPLY', f, n.m('SUBTRACT', 1.0, lp.outputs['Is Diffuse Ray']))
    e = n.new('ShaderNodeEmission')
    n.put(e.inputs[0],
        n.mix(n.step(lp.outputs['Ray Length'], 0, S['far']), S['near'],
        skycolor(n, n.v('SCALE', geo.outputs['Incoming'], -1.0), flat=True)))
    x = n.new('ShaderNodeMixShader')
    n.put(x.inputs[0], f)
    n.put(x.inputs[1], sh)
    n.put(x.inputs[2], e.outputs[0])
    return x.outputs[0]

def glow(color, power=5, fog=0): return mat(color, emit=power, fog=fog, ecolor=color)

def veil(color, alpha, power=1, shape=None):
    """Returns a translucent, luminous material for light in the air. `shape(n)` returns its opacity, from 0 to 1."""
    m = bpy.data.materials.new('veil')
    m.use_nodes = True
    nt = m.node_tree
    nt.nodes.clear()
    n = N(nt)
    e, t, x = n.new('ShaderNodeEmission'), n.new('ShaderNodeBsdfTransparent'), n.new('ShaderNodeMixShader')
    n.put(e.inputs[0], color(n) if callable(color) else color)
    e.inputs[1].default_value = power
    n.put(x.inputs[0], n.m('MULTIPLY', shape(n), alpha) if shape else alpha)
    n.put(x.inputs[1], t.outputs[0])
    n.put(x.inputs[2], e.outputs[0])
    n.put(n.new('ShaderNodeOutputMaterial').inputs[0], x.outputs[0])
    return m

def puff(loc, w, h, color='#ffffff', alpha=.35, power=1, seed=0, grain=2.2, soft=1, rot=0):
    """A soft cloud of mist, smoke or spray, on an upright plane that faces -y"""
    def shape(n):
        c = n.new('ShaderNodeTexCoord').outputs['Object']
        x, y, z = n.xyz(c)
        r = n.v('LENGTH', n.vec(x, 0.0, z))
        q = n.noise(n.v('ADD', n.v('MULTIPLY', c, (w / h if w > h else 1, 1, 1 if w > h else h / w)),
            (seed * 5.1, seed * 1.7, 0)), grain, 4, .55, .4)
        return n.m('MULTIPLY', n.step(r, 1, .05), n.step(q, .32 if soft else .45, .72))
    return obj(mesh([(-1, 0, -1), (1, 0, -1), (1, 0, 1), (-1, 0, 1)], [(0, 1, 2, 3)], veil(color, alpha, power, shape)),
        loc, (0, 0, rot), (w / 2, 1, h / 2))

def beam(loc, length, width, angle, color='#ffe2ac', alpha=.5, power=1.2, tilt=0):
    """A ray of light that starts at `loc`; an `angle` of 0 points to the right"""
    def shape(n):
        x, y, z = n.xyz(n.new('ShaderNodeTexCoord').outputs['Object'])
        e = n.m('DIVIDE', n.m('ABSOLUTE', z), n.m('ADD', .025, n.m('MULTIPLY', x, .5)))
        return n.m('MULTIPLY', n.m('POWER', n.m('SUBTRACT', 1.0, x, clamp=True), 1.6), n.step(e, 1, .1))
    return obj(mesh([(0, 0, -.55), (1, 0, -.55), (1, 0, .55), (0, 0, .55)], [(0, 1, 2, 3)],
        veil(color, alpha, power, shape)), loc, (0, -rad(angle), rad(tilt)), (length, 1, width))

def rain(n=1500, x=9, y=(1.5, 26), z=(-1, 12), slant=.06, color='#c9dcf0', alpha=.3, seed=1, length=.55, width=.0035):
    G, b, m = random.Random(seed), Build(), veil(color, alpha, 1)
    for i in range(n):
        q = y[0] + (y[1] - y[0]) * G.random() ** .7
        a, c, L = G.uniform(-x, x) * (.25 + q / y[1]), G.uniform(*z), length * G.uniform(.6, 1.3)
        w = width * (.5 + q * .13)
        b.add([(a - w, q, c), (a + w, q, c), (a + w + slant * L, q, c + L), (a - w + slant * L, q, c + L)],
            [(0, 1, 2, 3)], m)
    return obj(b.done())

# ---------- meshes
def obj(me, loc=(0, 0, 0), rot=(0, 0, 0), scale=1, m=None):
    o = bpy.data.objects.new('o', me)
    bpy.context.scene.collection.objects.link(o)
    o.location, o.rotation_euler, o.scale = loc, rot, (scale,) * 3 if isinstance(scale, (int, float)) else scale
    if m:
        o.data.materials.clear()
        o.data.materials.append(m)
    return o

class Build:
    """Joins parts, with their materials, into one mesh."""
    def __init__(s): s.v, s.f, s.i, s.m = [], [], [], []
    def add(s, v, f, m):
        if m not in s.m: s.m.append(m)
        k = len(s.v)
        s.v += [tuple(p) for p in v]
        s.f += [tuple(x + k for x in q) for q in f]
        s.i += [s.m.index(m)] * len(f)
        return s
    def done(s, smooth=True): return mesh(s.v, s.f, s.m, smooth, s.i)

def tf(v, loc=(0, 0, 0), rot=(0, 0, 0), scale=1):
    from mathutils import Euler
    M = Matrix.Translation(loc) @ Euler(rot).to_matrix().to_4x4() @ Matrix.Diagonal(
        (*((scale,) * 3 if isinstance(scale, (int, float)) else scale), 1))
    return [tuple(M @ V(p)) for p in v]

def box(x, y, z, bevel=.0):
    x, y, z = x / 2, y / 2, z / 2
    v = [(i, j, k) for i in (-x, x) for j in (-y, y) for k in (-z, z)]
    return v, [(0, 1, 3, 2), (4, 6, 7, 5), (0, 4, 5, 1), (2, 3, 7, 6), (0, 2, 6, 4), (1, 5, 7, 3)]

TAB = {}

def vn(x, y, seed=0):
    """Returns smooth noise from 0 to 1 for coordinates that are numbers or arrays."""
    if seed not in TAB: TAB[seed] = np.random.RandomState(seed + 11).rand(256, 256)
    t = TAB[seed]
    x, y = np.asarray(x, float), np.asarray(y, float)
    i, j = np.floor(x).astype(int), np.floor(y).astype(int)
    u, v = x - i, y - j
    u, v = u * u * u * (u * (u * 6 - 15) + 10), v * v * v * (v * (v * 6 - 15) + 10)
    g = lambda a, b: t[a & 255, b & 255]
    return (g(i, j) * (1 - u) + g(i + 1, j) * u) * (1 - v) + (g(i, j + 1) * (1 - u) + g(i + 1, j + 1) * u) * v

def fbm(x, y, seed=0, n=5, gain=.5, ridge=False):
    s, a, t = 0, 1, 0
    for k in range(n):
        q = vn(x * 2 ** k + k * 17, y * 2 ** k, seed + k)
        q = 1 - abs(2 * q - 1) if ridge else q
        s, t, a = s + q * a, t + a, a * gain
    return s / t

def land(f, y0, y1, m, near=30, slope=.9, nx=220, ny=260, power=1.8, x0=0):
    """Adds ground with the heights f(x, y). Like a fan, it gets wider with the distance."""
    u, t = np.linspace(-1, 1, nx), np.linspace(0, 1, ny) ** power
    Y = np.repeat((y0 + (y1 - y0) * t)[:, None], nx, 1)
    X = u[None] * (near + slope * (Y - y0)) + x0
    Z = f(X, Y)
    v = np.stack([X, Y, Z], -1).reshape(-1, 3)
    i = np.arange(nx * ny).reshape(ny, nx)
    q = np.stack([i[:-1, :-1], i[:-1, 1:], i[1:, 1:], i[1:, :-1]], -1).reshape(-1, 4)
    me = bpy.data.meshes.new('land')
    me.vertices.add(len(v))
    me.vertices.foreach_set('co', v.ravel().astype('f'))
    me.loops.add(q.size)
    me.loops.foreach_set('vertex_index', q.ravel().astype('i'))
    me.polygons.add(len(q))
    me.polygons.foreach_set('loop_start', np.arange(0, q.size, 4).astype('i'))
    me.polygons.foreach_set('loop_total', np.full(len(q), 4, 'i'))
    me.polygons.foreach_set('use_smooth', np.ones(len(q), bool))
    me.update()
    me.validate()
    me.materials.append(m)
    return obj(me)

def water(z=0, color='#0d2a3c', ripple=.18, scale=.6, size=3000, rough=.05, stretch=3, much=1, y=0, mirror=0):
    m = bpy.data.materials.new('water')
    m.use_nodes = True
    n = N(m.node_tree)
    p = m.node_tree.nodes['Principled BSDF']
    p.inputs['Base Color'].default_value = (*lin(color), 1)
    p.inputs['Roughness'].default_value = rough
    p.inputs['Specular'].default_value = .9
    p.inputs['Metallic'].default_value = mirror
    co = n.v('MULTIPLY', n.new('ShaderNodeNewGeometry').outputs['Position'], (1 / stretch, 1, 1))
    b = n.new('ShaderNodeBump')
    b.inputs['Strength'].default_value = ripple
    b.inputs['Distance'].default_value = .3
    n.put(b.inputs['Height'], n.noise(co, scale, 3))
    n.put(p.inputs['Normal'], b.outputs[0])
    n.put(m.node_tree.nodes['Material Output'].inputs[0], fogged(n, p.outputs[0], much))
    return obj(mesh([(-size, -200 + y, z), (size, -200 + y, z), (size, size, z), (-size, size, z)], [(0, 1, 2, 3)], m))

def disc(d, dist, size, color, power, squash=1, crater=False):
    """Adds a sun or moon in the direction `d`, with a diameter of `size` degrees"""
    v, f = ball(5)
    sh = None
    if crater:
        sh = lambda n: n.mix(n.step(n.noise(n.new('ShaderNodeTexCoord').outputs['Object'], 1.7, 4, .55), .46, .62),
            color, [x * .62 for x in lin(color)])
    m = mat(color, emit=power, fog=0, shade=sh)
    return obj(mesh(v, f, m), V(d).normalized() * dist, (.4, .3, 1.2), dist * math.tan(rad(size / 2)))

def stars(n=900, dist=1500, low=.08, size=.55, seed=3, power=2.5, color='#dfe9ff'):
    G, b, ms = random.Random(seed), Build(), [glow(c, power * k) for c,
        k in ((color, 1), ('#ffe6c4', .9), (color, .4), (color, .2))]
    v, f = ball(1)
    for i in range(n):
        a, z = G.uniform(-1.3, 1.3), low + (1 - low) * G.random() ** 1.3 * .95
        r = math.sqrt(max(0, 1 - z * z))
        p = V((math.sin(a) * r, math.cos(a) * r, z)) * dist
        k = G.choice([0, 1, 2, 2, 3, 3, 3])
        s = dist * .001 * size * (G.uniform(1.1, 1.7) if k < 2 else G.uniform(.6, 1))
        b.add(tf(v, p, scale=s), f, ms[k])
    return obj(b.done())

# ---------- plants
def pine(color, seed=0, snow=None, thin=1, trunk='#2b2024'):
    """A fir, 1 unit high"""
    G, b = random.Random(seed), Build()
    m = mat(color, vary=.5, top=snow)
    n = G.randint(6, 8)
    seg = 18
    b.add(*lathe([(.022, 0), (.014, .5)], 8), mat(trunk))
    for i in range(n):
        t = i / n
        z0, z1 = .12 + .80 * t ** .92, .12 + .80 * ((i + 1) / n) ** .92 + .075
        r = (.235 * (1 - t) ** .85 + .025) * thin * G.uniform(.9, 1.1)
        v, f = [], []
        ph = G.uniform(0, 6)
        q = G.randint(6, 9)
        for rr, z in ((1, z0), (.93, z0 + .012), (.55, z0 + (z1 - z0) * .38), (.2, z0 + (z1 - z0) * .75), (.0, z1)):
            for k in range(seg):
                a = 2 * pi * k / seg
                w = 1 + .13 * math.sin(q * a + ph) * rr + G.uniform(-.05, .05) * rr
                v.append((r * rr * w * math.cos(a), r * rr * w * math.sin(a),
                    z - .035 * rr * rr * w + G.uniform(-.006, .006)))
        f = [(j * seg + k, j * seg + (k + 1) % seg, (j + 1) * seg + (k + 1) % seg, (j + 1) * seg + k) for j in range(4)
            for k in range(seg)]
        b.add(v, f, m)
    return b.done()

def leafy(color, seed=0, tall=1, trunk='#33242a', puffs=9, lean=0):
    """A round tree of soft puffs, 1 unit high"""
    G, b = random.Random(seed), Build()
    m = mat(color, vary=.4, bump=.5, bumpscale=16)
    b.add(*tube([(0, 0, 0), (lean * .1, 0, .2), (lean * .3, .01, .42), (lean * .55, 0, .62)], [.04, .028, .022, .012],
        8), mat(trunk))
    for i in range(puffs):
        a, r = G.uniform(0, 2 * pi), G.uniform(.04, .2)
        z = G.uniform(.45, .82)
        s = G.uniform(.13, .2) * (1.15 - abs(z - .6))
        v, f = ball(3, .32, seed * 20 + i, .82)
        b.add(tf(v, (r * math.cos(a) + lean * z, r * math.sin(a), z * tall), (0, 0, a), s), f, m)
    return b.done()

def scatter(meshes, n, where, size, seed=0, f=None, lean=.03, keep=None):
    """Adds `n` objects with random meshes. where(G) returns a position (x, y), keep(x, y) whether it is used, f(x, y)
    the height of the ground there."""
    G, k, t = random.Random(seed), 0, 0
    while k < n and t < n * 30:
        t += 1
        x, y = where(G)
        if keep and not keep(x, y): continue
        s = G.uniform(*size)
        obj(G.choice(meshes), (x, y, float(f(x, y)) - .02 * s if f else 0),
            (G.gauss(0, lean), G.gauss(0, lean), G.uniform(0, 6.3)), s)
        k += 1

def leaf(points=None, fold=.25):
    """A pointed leaf, 1 unit long, folded along its middle. `points` is the outline (x, y) of one half"""
    p = points or [(0, 0), (.16, .2), (.2, .42), (.13, .72), (0, 1)]
    v = [(0, y, 0) for _, y in p]
    a = [(x, y, x * fold) for x, y in p]
    b = [(-x, y, x * fold) for x, y in p]
    n = len(p)
    return [(x, y, z - .22 * y * y) for x, y, z in v + a + b], [(i, i + n, i + n + 1, i + 1) for i in range(n - 1)] + [
        (i, i + 1, i + 2 * n + 1, i + 2 * n) for i in range(n - 1)]

def crown(colors, seed=0, n=5200, puffs=13, wide=.34, tall=.30, z=.66, size=.032, trunk='#33242a', lean=0, bare=.42,
        fat=.034, translucent=.45, far=None):
    """A tree whose crown is made of single leaves, 1 unit high"""
    G, b = random.Random(seed), Build()
    ms = [mat(c, .8, translucent=translucent, spec=.15) for c in colors]
    bark = mat(trunk, bump=.5, bumpscale=20)
    lf = leaf([(0, 0), (.28, .3), (.26, .6), (0, 1)])
    c = []
    top = V((lean * .5, 0, bare))
    b.add(*tube([(0, 0, -.03), (.01, 0, .1), (lean * .2, .006, bare * .6), tuple(top)],
        [fat * 1.5, fat * 1.02, fat * .8, fat * .62], 12), bark)
    for i in range(puffs):
        a, r = i * 2.4 + G.uniform(-.3, .3), wide * math.sqrt((i + .5) / puffs)
        q = V((lean + r * math.cos(a), r * math.sin(a), z + tall * (1 - (r / wide) ** 2) * G.uniform(-.1, .75) - .05))
        c.append((q, G.uniform(.095, .15) * wide / .34))
        m = (top + q) / 2 + V((0, 0, -.03))
        b.add(*tube([tuple(top - V((0, 0, .05))), tuple(m), tuple(q)], [fat * .42, fat * .25, fat * .08], 6), bark)
    for i in range(n):
        q, r = G.choice(c)
        d = V((G.gauss(0, 1), G.gauss(0, 1), G.gauss(0, 1))).normalized()
        p = q + V((d.x * r * 1.15, d.y * r * 1.15, d.z * r * .8)) * G.uniform(.72, 1.05)
        s = size * G.uniform(.7, 1.25)
        t = 1 if d.z + G.gauss(0, .4) > .35 else 0
        t = min(len(ms) - 1, t + (G.random() < .15) * 2)
        b.add(tf(lf[0], p, (G.uniform(-1, 1) + .6, G.uniform(-.8, .8), G.uniform(0, 6.3)), s), lf[1], ms[t])
    return b.done()

def flying(colors, n, x, y, z, size=(.05, .1), seed=3, f=None):
    """Leaves in the air"""
    G, b = random.Random(seed), Build()
    lf = leaf()
    for i in range(n):
        b.add(tf(lf[0], (G.uniform(*x), G.uniform(*y), G.uniform(*z)),
            (G.uniform(0, 6), G.uniform(0, 6), G.uniform(0, 6)), G.uniform(*size)), lf[1],
            mat(G.choice(colors), translucent=.4))
    return obj(b.done())

def grass(color, tip=None, seed=0, n=260, r=.5, h=(.25, .6), wind=.25, width=.012, heads=None):
    """A tuft of bent blades"""
    G, b, m = random.Random(seed), Build(), mat(color, vary=.5, translucent=.35)
    for i in range(n):
        a, q = G.uniform(0, 6.3), r * math.sqrt(G.random())
        x, y, t, L = q * math.cos(a), q * math.sin(a), G.uniform(0, 6.3), G.uniform(*h)
        dx, dy = math.cos(t) * width, math.sin(t) * width
        bx, by = wind * L + G.gauss(0, .1) * L, G.gauss(0, .1) * L
        v = []
        for k, w in ((0, 1), (.4, .9), (.75, .6), (1, .05)):
            cx, cy, z = x + bx * k * k, y + by * k * k, L * (k - .18 * k * k)
            v += [(cx - dx * w, cy - dy * w, z), (cx + dx * w, cy + dy * w, z)]
        b.add(v, [(0, 1, 3, 2), (2, 3, 5, 4), (4, 5, 7, 6)], m)
        if heads and G.random() < heads[1]:
            bv, bf = ball(1)
            b.add(tf(bv, (x + bx, y + by, L * .84), (0, .5, 0), (heads[2], heads[2], heads[2] * 2.6)), bf,
                mat(heads[0], translucent=.3))
    return b.done()

def cloud(loc, size, seed=0, color='#f3cdbd', n=14, emit=.12, flat=.55):
    G, b, m = random.Random(seed), Build(), mat(color, 1, emit=emit, spec=0, fog=.5)
    for i in range(n):
        x = G.gauss(0, .5)
        s = max(.12, .42 - abs(x) * .28) * G.uniform(.7, 1.15)
        v, f = ball(4, .28, seed * 31 + i)
        b.add(tf(v, (x, G.gauss(0, .16), s * .6 + G.uniform(-.04, .08)), (0, 0, G.uniform(0, 6)), (s, s, s * .8)), f, m)
    return obj(b.done(), loc, (0, 0, G.uniform(-.3, .3)), (size, size, size * flat))

def lamp(loc, watt, color='#ffb765', r=.1):
    l = bpy.data.lights.new('l', 'POINT')
    l.energy, l.color, l.shadow_soft_size = watt, lin(color), r
    o = bpy.data.objects.new('l', l)
    bpy.context.scene.collection.objects.link(o)
    o.location = loc
    return o

def area(loc, to, watt, size, color='#ffffff'): return stage.area(loc, to, watt, size, col=lin(color))

def camera(loc, to, lens=35, f=0, focus=None):
    return stage.camera(loc, to, lens, focus=focus, fstop=f, fit='HORIZONTAL')

def shoot(width, height, samples=40):
    """Renders the picture in linear light, which finish.py tone-maps."""
    s = bpy.context.scene
    s.render.resolution_x, s.render.resolution_y = width, height
    film(samples, view=None, guided=True, max_bounces=6, diffuse_bounces=2, glossy_bounces=3,
        transparent_max_bounces=16, transmission_bounces=6)
