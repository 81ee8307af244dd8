"""Household objects (bottles, towels, flowers, lamps, signs) and shapes to make more of them. Sizes are in metres."""
import random

import bmesh
from geometry import lathe, mesh_object
from stage import *

pi, sin, cos = math.pi, math.sin, math.cos
LETTERS = font('quicksand-latin-500-normal')

def steel(c=(.80, .80, .82), rough=.22):
    return mat('steel', c, rough, Metallic=1)

def gold():
    return mat('gold', (.86, .66, .42), .24, Metallic=1)

def glass(c, rough=.04):
    return mat('glass', c, rough, Transmission=.96, IOR=1.42)

def emit(c, s, base=(.9, .9, .9)):
    m = mat('emit', base, .6)
    i = m.node_tree.nodes['Principled BSDF'].inputs
    i['Emission'].default_value, i['Emission Strength'].default_value = lin(c), s
    return m

def rough_bump(m, scale=400, k=.5, dist=.002, detail=2, kind='ShaderNodeTexNoise'):
    """Gives a material a fine relief, for cloth and plaster."""
    nt = m.node_tree
    c, n, b = (nt.nodes.new(t) for t in ('ShaderNodeNewGeometry', kind, 'ShaderNodeBump'))
    n.inputs['Scale'].default_value = scale
    if 'Detail' in n.inputs:
        n.inputs['Detail'].default_value = detail
    b.inputs['Strength'].default_value, b.inputs['Distance'].default_value = k, dist
    nt.links.new(c.outputs['Position'], n.inputs['Vector'])
    nt.links.new(n.outputs[0], b.inputs['Height'])
    nt.links.new(b.outputs[0], nt.nodes['Principled BSDF'].inputs['Normal'])
    return m

def put(objs, x=0, y=0, z=0, rot=0, tilt=0, lean=0, scale=1):
    """Moves objects as a group: `rot` turns them around the z axis, `tilt` forwards, `lean` sideways (in degrees)."""
    r = math.radians
    T = M4.Translation((x, y, z)) @ M4.Rotation(r(rot), 4, 'Z') @ M4.Rotation(r(tilt), 4, 'X') @ M4.Rotation(r(lean), 4,
        'Y') @ M4.Scale(scale, 4)
    bpy.context.view_layer.update()
    for o in objs:
        if not o.parent:
            o.matrix_world = T @ o.matrix_world
    return objs

def fillet(points, n=7):
    """Rounds those corners of a profile that have a radius: (r, z, radius)."""
    out = []
    for i, p in enumerate(points):
        q = V(p[:2])
        rad = p[2] if len(p) > 2 else 0
        if not rad or i in (0, len(points) - 1):
            out.append(q)
            continue
        a, b = V(points[i - 1][:2]) - q, V(points[i + 1][:2]) - q
        t = min(rad, a.length * .49, b.length * .49)
        a, b = q + a.normalized() * t, q + b.normalized() * t
        out += [a * (1 - s) ** 2 + q * 2 * s * (1 - s) + b * s * s for s in (k / n for k in range(n + 1))]
    return out

def rounded_lathe(points, m, seg=64, loc=(0, 0, 0), sx=1, sy=1):
    """Adds a lathed object with closed ends. A third number in a point of the profile is that corner's radius."""
    p = fillet(points)
    vs, fs = lathe(p, seg)
    vs = [(x * sx + loc[0], y * sy + loc[1], z + loc[2]) for x, y, z in vs]
    if p[0].x > 1e-6:
        fs.append(tuple(reversed(range(seg))))
    if p[-1].x > 1e-6:
        fs.append(tuple(range((len(p) - 1) * seg, len(p) * seg)))
    return mesh_object('lathe', vs, fs, m, angle=50)

def rbox(dx, dy, dz, m, r=.01, loc=(0, 0, 0), seg=4, sub=0):
    """Adds a box with rounded edges. `loc` is the centre of its underside."""
    me = bpy.data.meshes.new('rbox')
    b = bmesh.new()
    bmesh.ops.create_cube(b, size=1)
    for v in b.verts:
        v.co = (v.co.x * dx + loc[0], v.co.y * dy + loc[1], (v.co.z + .5) * dz + loc[2])
    r = min(r, dx * .499, dy * .499, dz * .499)
    if r > 0:
        bmesh.ops.bevel(b, geom=b.edges[:], offset=r, segments=seg, profile=.5, affect='EDGES')
    b.to_mesh(me)
    b.free()
    o = bpy.data.objects.new('rbox', me)
    bpy.context.scene.collection.objects.link(o)
    me.materials.append(m)
    me.polygons.foreach_set('use_smooth', [True] * len(me.polygons))
    me.use_auto_smooth, me.auto_smooth_angle = True, math.radians(40)
    return o

def plate(outline, t, m, bevel=0):
    """Adds a plate that has this outline in the xy plane and is `t` thick."""
    n = len(outline)
    vs = [(x, y, 0) for x, y in outline] + [(x, y, t) for x, y in outline]
    fs = [tuple(reversed(range(n))), tuple(range(n, 2 * n))] + [(i, (i + 1) % n, n + (i + 1) % n, n + i)
        for i in range(n)]
    o = mesh_object('plate', vs, fs, m, angle=30)
    if bevel:
        b = o.modifiers.new('b', 'BEVEL')
        b.width, b.segments, b.limit_method = bevel, 2, 'ANGLE'
    return o

def wire(points, r, m, cyclic=False, bezier=False):
    """Adds a round rod along points."""
    c = bpy.data.curves.new('wire', 'CURVE')
    c.dimensions, c.bevel_depth, c.bevel_resolution, c.use_fill_caps = '3D', r, 5, True
    s = c.splines.new('NURBS' if bezier else 'POLY')
    s.points.add(len(points) - 1)
    for p, q in zip(s.points, points):
        p.co = (*q, 1)
    s.use_cyclic_u = cyclic
    if bezier:
        s.use_endpoint_u, s.order_u = True, 4
        c.resolution_u = 16
    o = bpy.data.objects.new('wire', c)
    bpy.context.scene.collection.objects.link(o)
    c.materials.append(m)
    return o

def words(text, size, r, z, m, gap=.1):
    """Text bent round a bottle of radius r, facing -y."""
    bpy.ops.object.text_add()
    o = bpy.context.object
    o.data.font = LETTERS
    o.data.body, o.data.size, o.data.align_x, o.data.space_character = text, size, 'CENTER', 1 + gap
    bpy.ops.object.convert(target='MESH')
    o = bpy.context.object
    for v in o.data.vertices:
        a = v.co.x / r
        v.co = ((r + .0004) * sin(a), -(r + .0004) * cos(a), z + v.co.y)
    o.data.materials.append(m)
    return o

def bottle(kind, c, cap=None, h=None, text='', ink=(.25, .2, .18), r=None, see=False):
    """`kind` is pump, flat (with a screw cap), dropper, jar or tube."""
    body = glass(c) if see else mat('body', c, .32, Specular=.5)
    cap = cap or mat('cap', (.96, .94, .91), .35)
    ink = mat('ink', ink, .6)
    if kind == 'pump':
        r, h = r or .031, h or .15
        o = [rounded_lathe([(0, 0), (r, 0, .004), (r, h, .014), (.012, h + .006, .003), (.012, h + .014)], body),
             rounded_lathe([(0, h + .008), (.0145, h + .008, .001), (.0145, h + .026, .002), (.006, h + .027),
             (.0045, h + .05), (0, h + .05)], cap),
             rbox(.024, .018, .009, cap, .004, (0, 0, h + .046)),
             rbox(.034, .0085, .0075, cap, .0035, (-.022, 0, h + .0472))]
    elif kind == 'flat':
        r, h = r or .029, h or .14
        o = [rounded_lathe([(0, 0), (r, 0, .004), (r, h, .010), (.018, h + .003)], body),
            rounded_lathe([(0, h), (.0195, h, .001), (.0195, h + .028, .003), (0, h + .028)], cap)]
    elif kind == 'dropper':
        r, h = r or .018, h or .062
        o = [rounded_lathe([(0, 0), (r, 0, .003), (r, h, .008), (.008, h + .004, .002), (.008, h + .010)], body),
             rounded_lathe([(0, h + .006), (.0105, h + .006, .001), (.0105, h + .022, .001), (.0065, h + .023, .001),
                 (.0068, h + .040, .006), (0, h + .044)], cap)]
    elif kind == 'jar':
        r, h = r or .037, h or .034
        o = [rounded_lathe([(0, 0), (r, 0, .007), (r, h), (r - .004, h + .002)], body),
            rounded_lathe([(0, h + .002), (r + .0008, h + .002, .001), (r + .0008, h + .021, .003), (0, h + .021)],
            cap)]
    else:  # tube, standing on its cap
        r, h = r or .023, h or .13
        o = [rounded_lathe([(0, 0), (r * .8, 0, .002), (r * .8, .024, .001), (0, .024)], cap)]
        n, k, vs = 64, 24, []
        for i in range(k + 1):
            t = i / k
            w, d = r * (1 + .32 * t), r * (1 - t ** 1.5) + .0008
            vs += [(w * math.copysign(abs(cos(a)) ** (1 - .0 * t), cos(a)), d * sin(a), .025 + t * h)
                for a in (2 * pi * j / n for j in range(n))]
        fs = [(i * n + j, i * n + (j + 1) % n, (i + 1) * n + (j + 1) % n, (i + 1) * n + j) for i in range(k)
            for j in range(n)]
        o += [mesh_object('tube', vs, fs + [tuple(reversed(range(n))), tuple(range(k * n, k * n + n))], body),
            rbox(r * 2.64, .0022, .012, body, .0006, (0, 0, .022 + h))]
    if text and kind != 'tube':
        a, *b = text.split('|')
        z = h * (.56 if kind not in ('jar',) else .42)
        o.append(words(a, r * (.52 if kind != 'jar' else .44), r, z, ink))
        for i, t in enumerate(b):
            o.append(words(t, r * .24, r, z - r * (.46 + .3 * i), ink, .25))
    return o

def comb(m, L=.17, w=.032, teeth=46, t=.0028):
    o = [rbox(L, w * .36, t, m, t * .45, (0, w * .32, 0))]
    for i in range(teeth):
        x = -L / 2 + .004 + i * (L - .008) / (teeth - 1)
        wide = .0012 if i > teeth * .45 else .0012
        o.append(rbox(wide * 1.25, w * .70, t * .72, m, .0005, (x, -w * .18, t * .14), 1))
    for s in (-1, 1):
        o.append(rbox(.006, w, t, m, t * .45, (s * (L / 2 - .003), 0, 0)))
    return o

def scissors(m, open_=13, screw=None):
    """Hairdresser's scissors lying flat, tips to +y."""
    o = []
    for s in (1, -1):
        z = .0 if s > 0 else .0026
        blade = plate([(-.0058 * s, -.004), (.0052 * s, -.004), (.0046 * s, .030), (.0026 * s, .066), (.0002 * s, .086),
            (-.0016 * s, .084), (-.0052 * s, .03)], .0024, m, .0006)
        shank = wire([(0, .002, .0012), (.001 * s, -.014, .0012), (-.009 * s, -.03, .0014), (-.011 * s, -.05, .0016)],
            .0036, m, bezier=True)
        bpy.ops.mesh.primitive_torus_add(major_radius=.0125, minor_radius=.0028, major_segments=64, minor_segments=16,
            location=(-.0118 * s, -.0655, .0018))
        ring = bpy.context.object
        ring.scale = (1, 1.28, 1)
        ring.data.materials.append(m)
        ring.data.polygons.foreach_set('use_smooth', [True] * len(ring.data.polygons))
        part = [blade, shank, ring]
        if s > 0:
            part.append(wire([(-.021 * s, -.076, .0018), (-.026 * s, -.088, .0018), (-.021 * s, -.099, .0018)], .0022,
                m, bezier=True))
        put(part, z=z, rot=-open_ / 2 * s)
        o += part
    o.append(rounded_lathe([(0, 0), (.0042, 0, .0004), (.0042, .0068, .001), (0, .0072)], screw or m))
    return o

def round_brush(wood, bristle, metal, r=.013, L=.085):
    """A hairbrush that lies along the x axis, with its handle towards -x."""
    o = [rounded_lathe([(0, -.125), (.0075, -.122, .004), (.011, -.08, .02), (.0075, -.02, .01), (.010, 0, .003),
        (0, .001)], wood), rounded_lathe([(0, 0), (r, 0, .001), (r, L, .001), (0, L)], metal)]
    vs, fs = [], []
    for i in range(34):
        for j in range(26):
            a, z = 2 * pi * (j + i % 2 * .5) / 26, .004 + i * (L - .008) / 33
            d, p = V((cos(a), sin(a), 0)), V((-sin(a), cos(a), 0)) * .0006
            k, q = len(vs), V((0, 0, z))
            e = .0006
            vs += [q + d * r - p, q + d * r + p, q + d * r + V((0, 0, e)), q + d * (r + .0115)]
            fs += [(k, k + 1, k + 3), (k + 1, k + 2, k + 3), (k + 2, k, k + 3)]
    o.append(mesh_object('bristle', vs, fs, bristle, False))
    for x in o:
        x.matrix_world = M4.Rotation(pi / 2, 4, 'Y') @ x.matrix_world
    return o

def folded(m, w=.20, d=.13, t=.009, layers=3):
    """A folded towel: one long strip in several layers, with a fold at the front."""
    path, z, g = [], t, t * 2.05
    for i in range(layers):
        xs = [-d / 2 + k * d / 14 for k in range(15)]
        path += [(y if i % 2 == 0 else -y, z) for y in (reversed(xs))] if i == 0 else [(y, z)
            for y in (xs if i % 2 else reversed(xs))]
        if i < layers - 1:
            e = -d / 2 if i % 2 == 0 else d / 2
            path += [(e - math.copysign(sin(a) * g / 2, -e), z + g / 2 - cos(a) * g / 2)
                for a in (pi * k / 8 for k in range(1, 8))]
        z += g
    path = [(y if abs(y) <= d else y, z) for y, z in path]
    n, k = len(path), 26
    R = random.Random(4)
    vs = [(-w / 2 + w * j / k, y + .0015 * sin(j * .9 + z * 300), z + .0012 * sin(j * .7 + i * .5) * R.uniform(.5, 1))
        for i, (y, z) in enumerate(path) for j in range(k + 1)]
    fs = [(i * (k + 1) + j, i * (k + 1) + j + 1, (i + 1) * (k + 1) + j + 1, (i + 1) * (k + 1) + j) for i in range(n - 1)
        for j in range(k)]
    o = mesh_object('towel', vs, fs, m, angle=80)
    s = o.modifiers.new('s', 'SOLIDIFY')
    s.thickness, s.offset = t * 1.75, 0
    b = o.modifiers.new('u', 'SUBSURF')
    b.levels = b.render_levels = 2
    return [o]

def rolled(m, w=.20, r=.038, t=.0085):
    """A rolled towel along x."""
    turns, n, k = (r - .004) / t, 120, 22
    path = [((.004 + t * turns * s) * cos(2 * pi * turns * s), (.004 + t * turns * s) * sin(2 * pi * turns * s))
        for s in (i / n for i in range(n + 1))]
    vs = [(-w / 2 + w * j / k + .002 * sin(i * .35), y * (1 + .012 * sin(j * 1.1)), z + r + .001 * sin(j * .9 + i * .2))
        for i, (y, z) in enumerate(path) for j in range(k + 1)]
    fs = [(i * (k + 1) + j, i * (k + 1) + j + 1, (i + 1) * (k + 1) + j + 1, (i + 1) * (k + 1) + j) for i in range(n)
        for j in range(k)]
    o = mesh_object('roll', vs, fs, m, angle=80)
    s = o.modifiers.new('s', 'SOLIDIFY')
    s.thickness, s.offset = t * .86, 0
    b = o.modifiers.new('u', 'SUBSURF')
    b.levels = b.render_levels = 1
    return [o]

def petal(w, h, curl, cup, m, n=8):
    vs = []
    for i in range(n + 1):
        t = i / n
        half = w * (sin(pi * min(1, t * .80 + .07)) ** .65)
        for j in range(n + 1):
            s = j / n * 2 - 1
            vs.append((half * s, -cup * (1 - s * s) * sin(pi * t * .9) - curl * t * t, h * t - .10 * h * s * s * t))
    fs = [(i * (n + 1) + j, i * (n + 1) + j + 1, (i + 1) * (n + 1) + j + 1, (i + 1) * (n + 1) + j) for i in range(n)
        for j in range(n)]
    o = mesh_object('petal', vs, fs, m, angle=180)
    s = o.modifiers.new('u', 'SUBSURF')
    s.levels = s.render_levels = 1
    return o

def flower(c, r=.03, seed=1, rings=7):
    """A ranunculus in full bloom that faces upwards, with its base at z = 0."""
    R, o = random.Random(seed), []
    for i in range(rings):
        t = i / (rings - 1)
        k = tuple(min(1, x * (.90 + .12 * t)) for x in c)
        m = mat('petal', k, .55, Subsurface=.12, Sheen=.3)
        m.node_tree.nodes['Principled BSDF'].inputs['Subsurface Color'].default_value = lin(c)
        m.node_tree.nodes['Principled BSDF'].inputs['Subsurface Radius'].default_value = (.006, .004, .003)
        n = 4 + i
        for j in range(n):
            p = petal(r * (.34 + .34 * t), r * (.95 + .10 * t), -r * (.30 - .95 * t ** 1.6), r * .24, m)
            a = 360 * (j + i * .5) / n + R.uniform(-7, 7)
            put([p], y=-r * (.05 + .42 * t), tilt=2 + 26 * t ** 1.4 + R.uniform(-3, 3))
            put([p], rot=a)
            o.append(p)
    return o

def twig(m, stem, L=.2, n=11, r=.016, seed=2, bend=.25):
    """Eucalyptus: a bent stem with pairs of round leaves, growing upwards."""
    R, o = random.Random(seed), []
    at = lambda t: V((bend * L * t * t, 0, L * t))
    o.append(wire([at(i / 12) for i in range(13)], .0012, stem))
    for i in range(n):
        t = .14 + .86 * i / (n - 1)
        for s in (-1, 1):
            k, _q = r * (1.15 - .6 * t) * R.uniform(.85, 1.1), 10
            vs = [(0, 0, 0)] + [
                (k * (1 + cos(a)) * .98 + .004, k * sin(a) * .92, -.18 * k * cos(a) ** 2 + .12 * k * sin(a) ** 2)
                for a in (2 * pi * j / 28 for j in range(28))]
            vs[0] = (k, 0, .05 * k)
            leaf = mesh_object('leaf', vs, [(0, j + 1, (j + 1) % 28 + 1) for j in range(28)], m, angle=180)
            put([leaf], rot=0, lean=-(28 + 30 * t) + R.uniform(-14, 14), tilt=R.uniform(-22, 22))
            p = at(t)
            put([leaf], p.x, p.y, p.z, rot=(0 if s > 0 else 180) + (90 if i % 2 else 0) + R.uniform(-28, 28))
            o.append(leaf)
    return o

def dryer(c, metal):
    """Hair dryer standing on its handle, blowing to -x."""
    m = mat('dryer', c, .35, Clearcoat=.3)
    o = [rounded_lathe([(.020, -.085), (.026, -.085, .002), (.036, -.02, .03), (.040, .045, .03), (.030, .085, .02),
        (.0, .088)], m), rounded_lathe([(.0, -.083), (.020, -.084), (.0205, -.10, .001), (.023, -.10), (.027, -.082)],
        metal), rounded_lathe([(.0405, .040), (.0412, .042, .001), (.0412, .046, .001), (.039, .048)], metal)]
    for x in o:
        x.matrix_world = M4.Translation((0, 0, .155)) @ M4.Rotation(pi / 2, 4, 'Y') @ x.matrix_world
    o += [rounded_lathe([(0, 0), (.0165, 0, .005), (.015, .06, .03), (.019, .135, .01), (0, .136)], m, sx=1.05, sy=.86),
        rbox(.009, .004, .022, metal, .0018, (-.0, -.0148, .085))]
    return o

def flock(x0, x1, y, z, palette, n, metal, seed=1, kinds=('pump', 'flat', 'flat', 'jar', 'dropper')):
    """A row of bottles and jars."""
    G, x = random.Random(seed), x0
    for i in range(n):
        put(bottle(G.choice(kinds), G.choice(palette), G.choice([metal, None])), x, y + G.uniform(-.02, .02), z,
            G.uniform(-40, 40), scale=G.uniform(1.15, 1.4))
        x += (x1 - x0) / max(1, n - 1)

def globe(x, y, z, r=.12, s=6, top=None, m=None, c=(1, .82, .58)):
    m = m or gold()
    rounded_lathe([(0, -r)] + [(r * sin(pi * i / 24), -r * cos(pi * i / 24)) for i in range(1, 24)] + [(0, r)],
        emit(c, s), 48, (x, y, z))
    rounded_lathe([(0, 0), (.03, 0, .003), (.024, .05, .01), (0, .05)], m, 32, (x, y, z + r - .006))
    if top:
        wire([(x, y, z + r), (x, y, top)], .005, m)

def sign(text, x, y, z, size, m, depth=.012, gap=1.08, turn=0):
    """Adds upright letters that face -y or, with a `turn` of 180, +y."""
    bpy.ops.object.text_add(location=(x, y, z), rotation=(pi / 2, 0, math.radians(turn)))
    o = bpy.context.object
    o.data.font = LETTERS
    o.data.body, o.data.size, o.data.align_x, o.data.extrude, o.data.space_character = text, size, 'CENTER', depth, gap
    o.data.materials.append(m)
    return o

def plaster(c, k=.2):
    return rough_bump(mat('plaster', c, .9, Specular=.2), 7, k, .01, 8)

def panels(x0, x1, z0, z1, m, n, y=0, inset=.09):
    w = (x1 - x0) / n
    for i in range(n):
        a, b = x0 + i * w + inset, x0 + (i + 1) * w - inset
        for p in ((a, b, z0, z0 + .03), (a, b, z1 - .03, z1), (a, a + .03, z0 + .031, z1 - .031),
                (b - .03, b, z0 + .031, z1 - .031)):
            rbox(p[1] - p[0], .024, p[3] - p[2], m, .006, ((p[0] + p[1]) / 2, y - .012, p[2]), 2)
