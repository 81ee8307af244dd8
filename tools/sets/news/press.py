"""Parts shared by the news scenes: glowing things, bokeh, pitches, stands, water, screens, lathed shapes."""
import random

from dressed import person
from geometry import ball_object, lathe, mesh_object
from models import *

pi, sin, cos, rad = math.pi, math.sin, math.cos, math.radians
SCENES = {}
def screen(name): return part(f'news/{name}')

def scene(exposure=.35, spp=1., up=0.):  # up: moves the subject up, clear of the text panel on a card
    def d(f):
        SCENES[f.__name__.replace('_', '-')] = (f, exposure, spp, up)
        return f
    return d

G = random.Random(5)
R = G.uniform

def glow(c, s=1., base=(.02, .02, .02)):
    m = mat('glow', base, 1)
    I = m.node_tree.nodes['Principled BSDF'].inputs
    I['Emission'].default_value = lin(c)
    I['Emission Strength'].default_value = s
    I['Specular'].default_value = 0
    return m

def quads(name, qs, mats):  # one mesh; qs: [(four corners, material index)]
    v = [p for q, _ in qs for p in q]
    me = bpy.data.meshes.new(name)
    me.from_pydata(v, [], [tuple(range(i*4, i*4+4)) for i in range(len(qs))])
    for m in mats: me.materials.append(m)
    me.polygons.foreach_set('material_index', [m for _, m in qs])
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    return o

def flat(x0, x1, y0, y1, z=0): return [(x0, y0, z), (x1, y0, z), (x1, y1, z), (x0, y1, z)]
def wall(x0, x1, z0, z1, y): return [(x0, y, z0), (x1, y, z0), (x1, y, z1), (x0, y, z1)]
def side(y0, y1, z0, z1, x): return [(x, y0, z0), (x, y1, z0), (x, y1, z1), (x, y0, z1)]
def plane(x0, x1, y0, y1, m, z=0): return quads('plane', [(flat(x0, x1, y0, y1, z), 0)], [m])

def obj(name, v, f, m, smooth=None):  # without bpy.ops, which gets slow in big scenes
    me = bpy.data.meshes.new(name)
    me.from_pydata(v, [], f)
    me.materials.append(m)
    smooth is not None and me.polygons.foreach_set('use_smooth', smooth if isinstance(smooth, list)
        else [smooth]*len(f))
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    return o

def cyl(a, b, r, m, r2=None, seg=32):
    a, b = V(a), V(b)
    h = (b-a).length/2
    r2 = r if r2 is None else r2
    v = [(q*cos(2*pi*i/seg), q*sin(2*pi*i/seg), z) for q, z in ((r, -h), (r2, h)) for i in range(seg)]
    o = obj('cyl', v, [(i, (i+1) % seg, (i+1) % seg+seg, i+seg) for i in range(seg)]+[tuple(range(seg))[::-1],
        tuple(range(seg, 2*seg))], m, [True]*seg+[False]*2)
    o.location = (a+b)/2
    o.rotation_euler = (b-a).to_track_quat('Z', 'Y').to_euler()
    return o

def block(c, d, m, r=.01, rot=(0, 0, 0)):  # a box with rounded edges; c: centre, d: size
    x, y, z = (q/2 for q in d)
    o = obj('block', [(-x, -y, -z), (x, -y, -z), (x, y, -z), (-x, y, -z), (-x, -y, z), (x, -y, z), (x, y, z),
        (-x, y, z)], [(0, 3, 2, 1), (4, 5, 6, 7), (0, 1, 5, 4), (1, 2, 6, 5), (2, 3, 7, 6), (3, 0, 4, 7)], m, bool(r))
    o.location = c
    o.rotation_euler = [rad(a) for a in rot]
    if r:
        b = o.modifiers.new('b', 'BEVEL')
        b.width = r
        b.segments = 4
        o.data.use_auto_smooth = True
    return o

def lathe_object(pts, m, loc=(0, 0, 0), seg=64, rot=(0, 0, 0), smooth=40):  # pts: [(radius, height)]
    o = mesh_object('lathe', *lathe(pts, seg), m, angle=smooth)
    o.location = loc
    o.rotation_euler = [rad(a) for a in rot]
    return o

def tube_object(pts, r, m, cyclic=False, res=6):
    """A tube with open ends. Four or more points are joined by a smooth curve, fewer by straight lines."""
    c = bpy.data.curves.new('c', 'CURVE')
    c.dimensions = '3D'
    c.bevel_depth = r
    c.bevel_resolution = res
    s = c.splines.new('NURBS' if len(pts) > 3 else 'POLY')
    s.points.add(len(pts)-1)
    s.use_endpoint_u = True
    s.order_u = 4
    s.use_cyclic_u = cyclic
    for p, q in zip(s.points, pts): p.co = (*q, 1)
    o = bpy.data.objects.new('c', c)
    bpy.context.scene.collection.objects.link(o)
    c.materials.append(m)
    return o

def text(s, loc, size, m, rot=(90, 0, 0), depth=0, align='CENTER', space=1):
    bpy.ops.object.text_add(location=loc, rotation=[rad(a) for a in rot])
    o = bpy.context.object
    t = o.data
    t.body = s
    t.size = size
    t.align_x = align
    t.align_y = 'CENTER'
    t.extrude = depth
    t.space_character = space
    t.materials.append(m)
    t.font = LETTERS
    return o

LETTERS = font('lato-latin-900-normal')

def bokeh(y, x, z, cols, n, r=(.05, .12), s=(4, 16), depth=2):  # blurred background lights; x, z: position ranges
    ms = [glow(c, R(*s)) for c in cols for _ in range(3)]
    proto = {}
    for m in ms:
        o = ball_object((0, 0, -99), 1, m, 20)
        proto[m.name] = o.data
        bpy.data.objects.remove(o)
    for _ in range(n):
        o = bpy.data.objects.new('b', proto[G.choice(ms).name])
        bpy.context.scene.collection.objects.link(o)
        o.location = (R(*x), y+R(-depth, depth), R(*z))
        o.scale = (R(*r),)*3

def backdrop(path, y, w, h, z=0, x=0, k=1.):  # a picture on a glowing wall in the background
    m = bpy.data.materials.new('pic')
    m.use_nodes = True
    t = m.node_tree
    t.nodes.clear()
    N, L = t.nodes.new, t.links.new
    i = N('ShaderNodeTexImage')
    i.image = bpy.data.images.load(os.path.abspath(path))
    e = N('ShaderNodeEmission')
    e.inputs[1].default_value = k
    o = N('ShaderNodeOutputMaterial')
    L(i.outputs[0], e.inputs[0])
    L(e.outputs[0], o.inputs[0])
    ob = quads('pic', [([(x-w/2, y, z), (x+w/2, y, z), (x+w/2, y, z+h), (x-w/2, y, z+h)], 0)], [m])
    ob.data.uv_layers.new().data.foreach_set('uv', [0, 0, 1, 0, 1, 1, 0, 1])
    return ob

def spot(loc, tgt, watt, angle=40, col=(1, 1, 1), blend=.5, size=.1):
    l = bpy.data.lights.new('s', 'SPOT')
    l.energy = watt
    l.color = col
    l.spot_size = rad(angle)
    l.spot_blend = blend
    l.shadow_soft_size = size
    q = bpy.data.objects.new('s', l)
    bpy.context.scene.collection.objects.link(q)
    q.location = loc
    q.rotation_euler = (V(tgt)-V(loc)).to_track_quat('-Z', 'Y').to_euler()

def beam(a, b, r0, r1, col, k=.12):  # a visible beam of light, faster to render than mist
    m = bpy.data.materials.new('beam')
    m.use_nodes = True
    t = m.node_tree
    t.nodes.clear()
    N, L = t.nodes.new, t.links.new
    lw = N('ShaderNodeLayerWeight')
    lw.inputs[0].default_value = .5
    iv = N('ShaderNodeMath')
    iv.operation = 'SUBTRACT'
    iv.inputs[0].default_value = 1
    L(lw.outputs[1], iv.inputs[1])
    pw = N('ShaderNodeMath')
    pw.operation = 'POWER'
    L(iv.outputs[0], pw.inputs[0])
    pw.inputs[1].default_value = 2.2
    tc = N('ShaderNodeTexCoord')
    sp = N('ShaderNodeSeparateXYZ')
    L(tc.outputs['Generated'], sp.inputs[0])
    fd = N('ShaderNodeMath')
    fd.operation = 'SUBTRACT'
    fd.inputs[0].default_value = 1
    L(sp.outputs[2], fd.inputs[1])
    mu = N('ShaderNodeMath')
    mu.operation = 'MULTIPLY'
    L(pw.outputs[0], mu.inputs[0])
    L(fd.outputs[0], mu.inputs[1])
    mk = N('ShaderNodeMath')
    mk.operation = 'MULTIPLY'
    L(mu.outputs[0], mk.inputs[0])
    mk.inputs[1].default_value = k
    e, tr, ad, o = N('ShaderNodeEmission'), N('ShaderNodeBsdfTransparent'), N('ShaderNodeAddShader'), N(
        'ShaderNodeOutputMaterial')
    e.inputs[0].default_value = lin(col)
    L(mk.outputs[0], e.inputs[1])
    L(e.outputs[0], ad.inputs[0])
    L(tr.outputs[0], ad.inputs[1])
    L(ad.outputs[0], o.inputs[0])
    q = cyl(a, b, r0, m, r1, 64)
    q.visible_shadow = q.visible_diffuse = q.visible_glossy = False
    return q

def thin(c=(1, 1, 1), k=.08, edge=.6, rgh=.03):  # glass without refraction: clear, with shiny edges
    m = bpy.data.materials.new('glass')
    m.use_nodes = True
    t = m.node_tree
    t.nodes.clear()
    N, L = t.nodes.new, t.links.new
    lw = N('ShaderNodeLayerWeight')
    lw.inputs[0].default_value = .35
    mr = N('ShaderNodeMapRange')
    L(lw.outputs[1], mr.inputs[0])
    mr.inputs[3].default_value = k
    mr.inputs[4].default_value = edge
    tr, gs, mx, o = N('ShaderNodeBsdfTransparent'), N('ShaderNodeBsdfGlossy'), N('ShaderNodeMixShader'), N(
        'ShaderNodeOutputMaterial')
    tr.inputs[0].default_value = lin(c)
    gs.inputs[1].default_value = rgh
    L(mr.outputs[0], mx.inputs[0])
    L(tr.outputs[0], mx.inputs[1])
    L(gs.outputs[0], mx.inputs[2])
    L(mx.outputs[0], o.inputs[0])
    return m

def grass(x0, x1, y0, y1, n, h=.035, w=.0035, soil=True, c=((.16, .36, .08), (.42, .62, .20))):
    vs, fs = [], []
    for i in range(n):
        t = G.random()**1.7
        x, y = R(x0, x1)*(.35+t), y0+(y1-y0)*t
        a, k = R(0, 6.28), R(.6, 1.15)*h
        dx, dy = cos(a)*w*(1+t), sin(a)*w*(1+t)
        lx, ly = R(-.5, .5)*k, R(-.5, .5)*k
        j = len(vs)
        vs += [(x-dx, y-dy, 0), (x+dx, y+dy, 0), (x+lx*.4+dx*.7, y+ly*.4+dy*.7, k*.6),
            (x+lx*.4-dx*.7, y+ly*.4-dy*.7, k*.6), (x+lx, y+ly, k)]
        fs += [(j, j+1, j+2, j+3), (j+3, j+2, j+4)]
    me = bpy.data.meshes.new('g')
    me.from_pydata(vs, [], fs)
    o = bpy.data.objects.new('g', me)
    bpy.context.scene.collection.objects.link(o)
    m = mat('grass', (.22, .45, .12), .6)
    nt = m.node_tree
    ob, no, cr = (nt.nodes.new(q) for q in ('ShaderNodeTexCoord', 'ShaderNodeTexNoise', 'ShaderNodeValToRGB'))
    no.inputs['Scale'].default_value = 9
    cr.color_ramp.elements[0].color = lin(c[0])
    cr.color_ramp.elements[1].color = lin(c[1])
    nt.links.new(ob.outputs['Object'], no.inputs[0])
    nt.links.new(no.outputs[0], cr.inputs[0])
    nt.links.new(cr.outputs[0], nt.nodes['Principled BSDF'].inputs['Base Color'])
    me.materials.append(m)
    if soil: plane(-60, 60, -3, 90, mat('soil', (.11, .25, .055), 1), -.002)

def pitch(x=60, y0=-40, y1=60, band=5.5, c=((.10, .235, .05), (.125, .29, .065)), along='x'):  # with mown stripes
    q = []
    a = -x
    while a < x:
        q.append((flat(a, a+band, y0, y1), int(round((a+x)/band)) % 2))
        a += band
    return quads('pitch', q, [uneven(mat('g', k, .9), 30, .8, 1, .6, .02, 40) for k in c])

# A stadium stand with spectators or empty seats.
def stand(x0, x1, y, rows=18, empty=False, z=1.6, rise=.55, step=.85, seat=(.16, .28, .55), roof=True, cols=None,
        dens=1.):
    cols = cols or [(.75, .14, .12), (.88, .88, .86), (.15, .32, .65), (.92, .68, .12), (.10, .11, .15),
        (.66, .47, .36), (.16, .5, .34)]
    ms = [mat('p', c, .9) for c in cols] + [mat('seat', seat, .5), mat('step', (.34, .35, .38), .9),
        mat('roof', (.82, .84, .88), .6)]
    q = []
    for r in range(rows):
        Y, Z = y+r*step, z+r*rise
        q += [(flat(x0, x1, Y-.4, Y+step-.4, Z-.35), len(cols)+1), (wall(x0, x1, Z-.35-rise, Z-.35, Y-.4), len(cols)+1)]
        x = x0
        while x < x1:
            w = .44
            if int(x/14) != int((x+w)/14):  # stairs
                x += 1.3
                continue
            if empty or G.random() > dens:
                q += [(wall(x, x+w-.06, Z-.05, Z+.42, Y+.2), len(cols)),
                    (flat(x, x+w-.06, Y-.15, Y+.2, Z-.02), len(cols))]
            else:
                s = R(.30, .42)
                h = R(.5, .75)
                q += [(wall(x, x+s, Z, Z+h, Y), G.choice((0, 1, 1, 2, 3, 4, 4, 6))),
                    (wall(x+.09, x+s-.09, Z+h, Z+h+.22, Y), 5)]
            x += w+R(0, .03)*(not empty)
    if roof:
        H = z+rows*rise+5
        q += [(flat(x0, x1, y-1, y+rows*step+3, H), len(cols)+2), (wall(x0, x1, H, H+1, y-1), len(cols)+2)]
    return quads('stand', q, ms)

def floods(y, z, xs, m=None, n=(6, 3), s=.5):  # panels of floodlights at the positions `xs`
    m = m or glow((1, .98, .92), 40)
    for x in xs:
        for i in range(n[0]):
            for j in range(n[1]): block((x+(i-n[0]/2)*s*1.25, y, z+j*s*1.1), (s, .1, s*.85), m, 0)

def put(o, x=0, y=0, z=0, rot=(0, 0, 0), s=1):  # moves, turns and scales the objects `o` as a group
    T = M4.Translation((x, y, z)) @ mathutils.Euler([rad(a) for a in rot]).to_matrix().to_4x4() @ M4.Scale(s, 4)
    bpy.context.view_layer.update()
    for a in o:
        if not a.parent: a.matrix_world = T @ a.matrix_world

class group:  # "with group(x, y, ...):" moves, turns and scales all objects created in its block as a group
    def __init__(self, *a, **k): self.a, self.k = a, k
    def __enter__(s):
        s.old = set(bpy.data.objects)
        return s
    def __exit__(s, *e):
        s.new = [o for o in bpy.data.objects if o not in s.old]
        put(s.new, *s.a, **s.k)

def fit(key, d, loc, rot=(0, 0, 0), **k):  # a model of models.py, scaled so that its longest side is d
    obs, a, b = load(key, **k)
    s = d/max(b[i]-a[i] for i in range(3))
    X = M4.Translation(loc) @ mathutils.Euler([rad(a) for a in rot]).to_matrix().to_4x4() @ M4.Scale(s,
        4) @ M4.Translation([-(a[i]+b[i])/2 for i in range(3)])
    for o in obs: o.matrix_world = X @ o.matrix_world
    return obs

def cam(loc, tgt, lens=50, focus=None, f=2.8, up=0.):  # up: moves the subject up in the picture
    c = camera(loc, tgt, lens, 900, 600)
    c.data.shift_y = -up
    c.data.clip_start = .004
    c.data.clip_end = 3000
    if focus is not None:
        c.data.dof.use_dof = True
        c.data.dof.focus_distance = (V(focus)-V(loc)).length if hasattr(focus, '__len__') else focus
        c.data.dof.aperture_fstop = f
    return c

def sea(size=60, res=14, scale=2., wind=14, chop=1.2, seed=1, col=(.03, .10, .13), loc=(0, 0, 0), repeat=1, foam=True,
        depth=200, smallest=.1):
    bpy.ops.mesh.primitive_plane_add(size=1, location=loc)
    o = bpy.context.object
    m = o.modifiers.new('o', 'OCEAN')
    m.geometry_mode = 'GENERATE'
    m.resolution = res
    m.repeat_x = m.repeat_y = repeat
    m.spatial_size = size
    m.wave_scale = scale
    m.choppiness = chop
    m.wind_velocity = wind
    m.random_seed = seed
    m.depth = depth
    m.wave_scale_min = smallest
    m.time = 3
    w = mat('water', col, .12, IOR=1.33, Specular=.6)
    t = w.node_tree
    if foam:
        m.use_foam = True
        m.foam_coverage = .25
        m.foam_layer_name = 'foam'
        a = t.nodes.new('ShaderNodeAttribute')
        a.attribute_name = 'foam'
        mr = t.nodes.new('ShaderNodeMapRange')
        mr.inputs[1].default_value = .08
        mr.inputs[2].default_value = .9
        t.links.new(a.outputs['Fac'], mr.inputs[0])
        x = t.nodes.new('ShaderNodeMixRGB')
        t.links.new(mr.outputs[0], x.inputs[0])
        x.inputs[1].default_value = lin(col)
        x.inputs[2].default_value = lin((.88, .93, .95))
        t.links.new(x.outputs[0], t.nodes['Principled BSDF'].inputs['Base Color'])
        r = t.nodes.new('ShaderNodeMapRange')
        t.links.new(mr.outputs[0], r.inputs[0])
        r.inputs[3].default_value = .1
        r.inputs[4].default_value = .8
        t.links.new(r.outputs[0], t.nodes['Principled BSDF'].inputs['Roughness'])
    o.data.materials.append(w)
    bpy.context.view_layer.objects.active = o
    return o

def rain(n, x, y, z, l=.5, lean=.2, w=.004, k=.5, col=(.8, .88, 1)):
    q = []
    for _ in range(n):
        a, b, c, h = R(*x), R(*y), R(*z), l*R(.6, 1.3)
        q.append(([(a, b, c), (a+w, b, c), (a+w+lean*h, b, c+h), (a+lean*h, b, c+h)], 0))
    m = bpy.data.materials.new('rain')
    m.use_nodes = True
    t = m.node_tree
    t.nodes.clear()
    e, tr, mx, o = (t.nodes.new(i) for i in ('ShaderNodeEmission', 'ShaderNodeBsdfTransparent', 'ShaderNodeMixShader',
        'ShaderNodeOutputMaterial'))
    e.inputs[0].default_value = lin(col)
    e.inputs[1].default_value = k
    mx.inputs[0].default_value = .35
    t.links.new(tr.outputs[0], mx.inputs[1])
    t.links.new(e.outputs[0], mx.inputs[2])
    t.links.new(mx.outputs[0], o.inputs[0])
    ob = quads('rain', q, [m])
    ob.visible_shadow = ob.visible_diffuse = ob.visible_glossy = False
    return ob

def ridge(y, h=(3, 7), x=140, col=(.07, .07, .11), step=.8, z=-.2):  # distant silhouettes of trees and roofs
    v, q, a = [], -x, R(0, 9)
    while q < x:
        v.append((q, h[0]+(h[1]-h[0])*(.5+.28*sin(q*.11+a)+.16*sin(q*.31+a*2)+.06*sin(q*1.7))+R(-.05, .05)*(h[1]-h[0])))
        q += step
    return quads('ridge',
        [([(a[0], y, z), (b[0], y, z), (b[0], y, b[1]), (a[0], y, a[1])], 0) for a, b in zip(v, v[1:])], [glow(col, 1)])
