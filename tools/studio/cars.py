"""A family of cars of our own design, and a studio light for their paint. For another colour, add an entry to LOOK
(`color`, `metal`, `trim`, `rim` from 0 to 3, `bars`); for another body, add one to CARS in carshape.py."""
import hashlib
import pickle

from carshape import *
from geometry import lathe
from stage import *

def obj(name, v, f, m, n=None, smooth=True):
    me = bpy.data.meshes.new(name)
    me.vertices.add(len(v))
    me.vertices.foreach_set('co', np.asarray(v, np.float32).ravel())
    me.loops.add(f.size)
    me.loops.foreach_set('vertex_index', f.ravel().astype(np.int32))
    me.polygons.add(len(f))
    me.polygons.foreach_set('loop_start', np.arange(0, f.size, f.shape[1], dtype=np.int32))
    me.polygons.foreach_set('loop_total', np.full(len(f), f.shape[1], np.int32))
    me.update()
    me.validate()
    me.polygons.foreach_set('use_smooth', np.full(len(me.polygons), smooth))
    if n is not None:
        me.use_auto_smooth = True
        me.normals_split_custom_set_from_vertices(n.tolist())
    me.materials.append(m)
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    return o

class Paint:
    """One material for the whole body: paint, covered by glass, panel gaps, lamps and so on. Each of these is drawn
    where its signed distance, an attribute of the mesh, is below 0 (see Car.marks())."""
    def __init__(s, name):
        s.m = bpy.data.materials.new(name)
        s.m.use_nodes = True
        s.t = s.m.node_tree
        s.t.nodes.clear()
        s.N = s.t.nodes.new
        s.L = s.t.links.new
        s.sh = None
        s.h = None
    def attr(s, n):
        a = s.N('ShaderNodeAttribute')
        a.attribute_name = n
        return a.outputs['Fac']
    def math(s, op, a, b=0., c=None):
        m = s.N('ShaderNodeMath')
        m.operation = op
        for i, v in enumerate((a, b, c)):
            if v is None: continue
            if isinstance(v, (int, float)): m.inputs[i].default_value = v
            else: s.L(v, m.inputs[i])
        return m.outputs[0]
    def inside(s, a, edge=.0012, at=0.):  # 1 where a < at
        r = s.N('ShaderNodeMapRange')
        s.L(a, r.inputs[0])
        r.inputs[1].default_value = at-edge
        r.inputs[2].default_value = at+edge
        r.inputs[3].default_value = 1
        r.inputs[4].default_value = 0
        return r.outputs[0]
    def mix(s, fac, a, b):
        x = s.N('ShaderNodeMixRGB')
        s.L(fac, x.inputs[0])
        for i, v in ((1, a), (2, b)):
            if isinstance(v, tuple): x.inputs[i].default_value = v
            else: s.L(v, x.inputs[i])
        return x.outputs[0]
    # mixes the values of a single shader, which renders far faster than a mix of many shaders
    def over(s, fac, col, rough, metal=0., coat=0., glow=(0, 0, 0)):
        new = (lin(col) if isinstance(col, tuple) else col, (rough, metal, coat, 1), (*glow, 1))
        s.sh = new if fac is None else [s.mix(fac, a, b) for a, b in zip(s.sh, new)]
    def done(s, normal):
        b = s.N('ShaderNodeBsdfPrincipled')
        I = b.inputs
        q = s.N('ShaderNodeSeparateRGB')
        s.L(s.sh[1], q.inputs[0])
        s.L(s.sh[0], I['Base Color'])
        s.L(s.sh[2], I['Emission'])
        I['Emission Strength'].default_value = 1
        for i, k in enumerate(('Roughness', 'Metallic', 'Clearcoat')): s.L(q.outputs[i], I[k])
        I['Specular'].default_value = .28
        I['Clearcoat Roughness'].default_value = .012
        s.L(normal, I['Normal'])
        o = s.N('ShaderNodeOutputMaterial')
        s.L(b.outputs[0], o.inputs[0])
        return s.m

def bodymat(name, color, metal=.45, trim='black', stripe=None, tint=1., roofcol=(.015, .016, .018), lit=1.):
    p = Paint(name)
    A = p.attr
    mul = lambda a, b: p.math('MULTIPLY', a, b)
    mx = lambda a, b: p.math('MAXIMUM', a, b)
    gap = None  # panel gaps: a dark line and a groove
    for k in ('door1', 'door2'):
        g = mul(p.inside(p.math('ABSOLUTE', A(k)), .0018, .0034), p.inside(A('doorok'), .004))
        gap = g if gap is None else mx(gap, g)
    for k in ('hood', 'boot'):
        gap = mx(gap, mul(p.inside(p.math('ABSOLUTE', A(k)), .0018, .0034), p.inside(A(k+'ok'), .004)))
    gap = mul(gap, p.math('SUBTRACT', 1, p.inside(A('mirror'))))
    glass = mul(p.inside(A('glass')), p.math('SUBTRACT', 1, p.inside(A('mirror'))))
    gap = mul(gap, p.math('SUBTRACT', 1, p.inside(A('glass'), .002)))
    bump = p.N('ShaderNodeBump')
    bump.inputs['Distance'].default_value = .004
    bump.inputs['Strength'].default_value = .8
    p.L(p.math('SUBTRACT', 1, p.math('ADD', gap, mul(p.inside(A('glass'), .006), .8))), bump.inputs['Height'])
    # metallic paint looks darker where it is seen at a grazing angle
    lw = p.N('ShaderNodeLayerWeight')
    lw.inputs[0].default_value = .45
    c = lin(color)
    flip = p.mix(lw.outputs['Facing'], tuple(min(1, v*1.12+.004) for v in c[:3])+(1,),
        tuple(v*(1-.65*min(1, metal*2)) for v in c[:3])+(1,))
    chrome = trim == 'chrome'
    CH = ((.80, .81, .83), .13, 1.) if chrome else ((.02, .02, .022), .2)
    p.over(None, flip, .34 if metal > .2 else .22, metal, 1.)
    p.over(p.inside(A('roof')), roofcol, .2, 0, 1.)
    if stripe: p.over(p.inside(A('stripe')), stripe, .3, 0, 1.)
    p.over(gap, (.02, .02, .02), .7)
    p.over(p.inside(A('black')), (.06, .062, .068), .6)
    body = p.math('SUBTRACT', 1, p.inside(A('mirror')))
    p.over(mul(mul(p.inside(A('glass'), .0012, .011), p.inside(A('side'), .001, .0115)), body), *CH)
    up = p.N('ShaderNodeMapRange')
    p.L(A('belt'), up.inputs[0])
    up.inputs[1].default_value = .05
    up.inputs[2].default_value = .60
    # windows are slightly lighter towards the roof, as if they were transparent
    p.over(glass,
        p.mix(up.outputs[0], lin(tuple(tint*v for v in (.04, .05, .06))), lin(tuple(tint*v for v in (.30, .35, .40)))),
        .02, 0, 1.)
    p.over(mul(glass, p.inside(p.math('ABSOLUTE', A('door1m')), .001, .016)), (.008, .008, .009), .16)
    p.over(p.inside(A('low')), (.025, .025, .028), .45)
    p.over(p.inside(A('grille'), .0012, .013), *CH)
    p.over(p.inside(A('grille')), (.010, .010, .011), .35)
    p.over(mul(p.inside(A('grille')), p.inside(A('bars'), .0015)),
        *(((.62, .63, .65), .18, 1.) if chrome else ((.07, .07, .08), .25)))
    p.over(p.inside(A('lampF')), (.05, .055, .065), .05, 0, 1.)
    p.over(mul(p.inside(A('lampF'), .001, -.006), p.inside(A('drl'))), (.9, .93, .97), .2, 0, 1.,
        tuple(lit*c for c in (1.7, 1.85, 2.1)))
    p.over(p.inside(A('lampR')), (.40, .008, .012), .06, 0, 1., (.14*lit, .002, .003))
    p.over(p.inside(A('plate')), (.88, .89, .90), .35)
    return p.done(bump.outputs[0])

def cyl(v0, v1, r, m, n=64, b=0):
    a, b_ = V(v0), V(v1)
    bpy.ops.mesh.primitive_cylinder_add(vertices=n, radius=r, depth=(b_-a).length, location=(a+b_)/2,
        rotation=(b_-a).to_track_quat('Z', 'Y').to_euler())
    o = bpy.context.object
    o.data.materials.append(m)
    soft(o, b)
    return o

def soft(o, b=0, ang=35):
    for p in o.data.polygons: p.use_smooth = True
    o.data.use_auto_smooth = True
    o.data.auto_smooth_angle = math.radians(ang)
    if b:
        w = o.modifiers.new('b', 'BEVEL')
        w.width = b
        w.segments = 3

def box(c, d, m, b=.01, rot=(0, 0, 0)):
    bpy.ops.mesh.primitive_cube_add(size=1, location=c, rotation=rot)
    o = bpy.context.object
    o.data.transform(mathutils.Matrix.Diagonal((*d, 1)))
    o.data.materials.append(m)
    soft(o, b)
    return o

def lathe_about_y(prof, m, n=96):  # profile (r, y)
    v, f = map(np.array, lathe(prof, n))
    return obj('lathe', v[:, [0, 2, 1]], f[:, [0, 3, 2, 1]], m)  # reversed, as swapping two axes flips the faces

def wheel(R, kind, rimcol, rr=.70):
    rub = mat('rubber', (.045, .045, .048), .75)
    al = mat('rim', rimcol, .24, Metallic=.9, Clearcoat=.6)
    dk = mat('disc', (.42, .42, .43), .35, Metallic=.9)
    r = R*rr
    w = .108
    o = []
    pr = [(r-.004, .082), (r+.004, .092), (r+.018, .102), (r+(R-r)*.45, w+.004), (R-.035, w-.001), (R-.014, w-.013),
        (R-.004, w-.03), (R, w-.05)]
    for y in (.045, .018): pr += [(R, y+.004), (R-.007, y+.003), (R-.007, y-.003), (R, y-.004)]
    pr += [(a, -b) for a, b in pr[::-1]]
    t = lathe_about_y(pr, rub)
    t.data.use_auto_smooth = True
    t.data.auto_smooth_angle = math.radians(40)
    o.append(t)
    v, f = rim(kind, r)
    t = obj('rim', v, f, al)
    o.append(t)
    o += [cyl((0, -.01, 0), (0, .012, 0), r*.74, dk),
        cyl((0, -.08, 0), (0, -.03, 0), r*.97, mat('in', (.03, .03, .03), .8)),
        cyl((0, .03, 0), (0, .0565, 0), .026, mat('cap', (.10, .10, .11), .3), b=.003)]
    c = mat('cal', (.55, .56, .58), .4, Metallic=.5)
    o.append(box((r*.58, .015, 0), (.05, .05, .12), c, .01))
    return o

def sign(c, k):  # the lit box on a taxi's roof
    x = -.12
    z = float(c.R(x))-.012
    w = mat('sign', (1, .98, .90), .35, Emission=(1, .93, .72, 1), Emission_Strength=k.get('sign', .35))
    d = mat('ink', (.02, .02, .02), .5)
    o = [box((x, 0, z+.095), (.17, .60, .135), w, .03), box((x, 0, z+.02), (.20, .64, .035), d, .012)]
    for s in (1, -1):
        bpy.ops.object.text_add(location=(x+s*.087, 0, z+.095), rotation=(math.pi/2, 0, s*math.pi/2))
        t = bpy.context.object
        t.data.body = 'TAXI'
        t.data.size = .155
        t.data.align_x = t.data.align_y = 'CENTER'
        t.data.extrude = .001
        t.data.offset = .0035
        t.data.space_character = 1.12
        t.data.materials.append(d)
        o.append(t)
    return o

def checks(x, y, z, c, m):  # two rows of squares along the doors
    u = x/.062
    v = (z-c.sh(x)+.235)/.062
    inside = np.maximum(np.abs(v)-1, np.maximum(x-c.doors[0]+.06, c.doors[2]+.30-x)/.062)
    return np.maximum(inside*.062, np.sin(np.pi*u)*np.sin(np.pi*v)*.02)

LOOK = dict(
    sedan=dict(color=(.10, .25, .46), metal=.55, trim='chrome', rim=0),
    hatch=dict(color=(.16, .58, .56), metal=.3, rim=2, rimcol=(.70, .71, .73)),
    van=dict(color=(.80, .82, .84), metal=.35, rim=1, trim='black', rimcol=(.62, .63, .65)),
    taxi=dict(color=(.98, .66, .02), metal=.0, rim=3, stripe=(.02, .02, .022), stripefn=checks, extra=sign),
    limo=dict(color=(.010, .011, .014), metal=.0, trim='chrome', tint=.45, rim=1, bars='v', rimcol=(.85, .86, .88)),
    sport=dict(color=(.85, .03, .03), metal=.1, rim=1, rimcol=(.10, .10, .11), handles=False, stripe=(.95, .95, .95),
        stripefn=lambda x, y, z, c, m: np.maximum(np.abs(np.abs(y)-.15)-.085, .3-z)),
)

def shaped(key, h):
    """Returns a car's mesh, which takes longest to compute. It is cached until carshape.py changes."""
    c = CARS[LOOK[key].get('shape', key)]
    mark = hashlib.sha1(open(f'{TOOLS}/studio/carshape.py', 'rb').read()).hexdigest()[:8]
    file = f"{shelf('cars')}/{key}-{h}-{mark}"
    if not os.path.exists(file):
        part = f'{file}.{os.getpid()}'
        pickle.dump(c.triangles(h), open(part, 'wb'))
        os.replace(part, file)
    return pickle.load(open(file, 'rb'))

def join(obs, name):
    e = bpy.data.objects.new(name, None)
    bpy.context.scene.collection.objects.link(e)
    for o in obs: o.parent = e
    return e

def build(key, h=.011, steer=0, lit=1., **over):
    t0 = time.time()
    c = CARS[LOOK[key].get('shape', key)]
    k = dict(LOOK[key], **over)
    v, f, n, m = shaped(key, h)
    m = dict(m)
    y = np.abs(v[:, 1])
    m['door1m'] = v[:, 0]-c.doors[1]
    bz = k.get('bars', 'h')
    m['bars'] = np.abs((v[:, 2]*30 if bz == 'h' else y*26) % 1-.5)/30-.004
    L = c.lamp
    zc = c.lampz+L[2]*(y-.6)
    m['drl'] = np.minimum(np.abs(v[:, 2]-zc-L[1]*.55)-.007,
        np.maximum(np.abs(v[:, 2]-zc+.012)-.016, np.abs((y-L[0]-.03) % .085-.042)-.026))
    m['drl'] = np.maximum(m['drl'], y-L[0]-.30)
    if 'stripe' in k: m['stripe'] = k['stripefn'](v[:, 0], v[:, 1], v[:, 2], c, m)
    bm = bodymat(key, k['color'], k.get('metal', .4), k.get('trim', 'black'), k.get('stripe'), k.get('tint', 1.),
        lit=lit)
    o = obj(key, v, f, bm, n)
    for a, d in m.items():
        at = o.data.attributes.new(a, 'FLOAT', 'POINT')
        at.data.foreach_set('value', np.clip(d, -1, 1).astype(np.float32))
    obs = [o]
    for i, x in enumerate(c.axles):
        for s in (1, -1):
            w = wheel(c.wheel, k.get('rim', 0), k.get('rimcol', (.78, .79, .81)))
            e = join(w, 'wheel')
            yy = float(c.P(x))-.138+c.flare
            e.location = (x, s*yy, c.wheel)
            e.rotation_euler = (0, .35+x, (0 if s > 0 else math.pi)+(math.radians(steer) if i == 0 else 0))
            obs.append(e)
    for d in c.doors[1:] if k.get('handles', True) else ():
        x = d+.17
        z = float(c.sh(x))-.10
        yy = c.surf_y(x, z)
        for s in (1, -1):
            obs.append(box((x, s*(yy+.012), z), (.17, .022, .024), mat('h', (.8, .81, .83), .15, Metallic=1)
                if k.get('trim') == 'chrome' else mat('h', k['color'], .3, Metallic=k.get('metal', .4), Clearcoat=1),
                .009))
    if k.get('extra'): obs += k['extra'](c, k)
    e = join(obs, key+'-all')
    print('BUILT', key, len(v), round(time.time()-t0, 1), 's', flush=True)
    return e, v

def put(key, x, y, turn=0, **k):
    e, v = build(key, .012, **k)
    e.location = (x, y, 0)
    e.rotation_euler = (0, 0, math.radians(turn))
    return e

def studio(k=1.):  # a light floor, a dark horizon and a soft upper half: reflections that suit car paint
    w = bpy.data.worlds.new('w')
    bpy.context.scene.world = w
    w.use_nodes = True
    t = w.node_tree
    N = t.nodes.new
    tc = N('ShaderNodeTexCoord')
    sp = N('ShaderNodeSeparateXYZ')
    r = N('ShaderNodeValToRGB')
    mr = N('ShaderNodeMapRange')
    mr.inputs[1].default_value = -1
    t.links.new(tc.outputs['Generated'], sp.inputs[0])
    t.links.new(sp.outputs[2], mr.inputs[0])
    t.links.new(mr.outputs[0], r.inputs[0])
    t.links.new(r.outputs[0], t.nodes['Background'].inputs[0])
    t.nodes['Background'].inputs[1].default_value = k
    e = r.color_ramp.elements
    e[0].position = 0
    e[0].color = (.75, .76, .78, 1)
    e[1].position = 1
    e[1].color = (.25, .26, .27, 1)
    # brighter on the left
    sx = N('ShaderNodeMapRange')
    sx.interpolation_type = 'SMOOTHSTEP'
    sx.inputs[1].default_value = -.9
    sx.inputs[2].default_value = .8
    sx.inputs[3].default_value = 1.5*k
    sx.inputs[4].default_value = .45*k
    t.links.new(sp.outputs[0], sx.inputs[0])
    t.links.new(sx.outputs[0], t.nodes['Background'].inputs[1])
    for p, c in ((.46, .50), (.505, .10), (.62, .16), (.74, .36), (.86, .30)):
        q = e.new(p)
        q.color = (c, c*1.01, c*1.03, 1)

def fit(c, e, v):  # zooms to the car without moving the camera; long cars fill slightly more of the frame
    from bpy_extras.object_utils import world_to_camera_view as w2c
    s = bpy.context.scene
    L = np.ptp(v[:, 0])
    for _ in range(3):
        bpy.context.view_layer.update()
        q = np.array([w2c(s, c, e.matrix_world @ V(p)) for p in v[::400]])
        lo, hi = q.min(0), q.max(0)
        r = .86*(L/5.35)**.45/(hi[0]-lo[0])
        c.data.lens *= r
        c.data.shift_x += ((lo[0]+hi[0])/2-.5)*r
        c.data.shift_y += ((lo[1]+hi[1])/2-.485)*r*s.render.resolution_y/s.render.resolution_x
