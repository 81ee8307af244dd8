"""A taxi by day, in portrait format, for the first pages of a taxi app. front() builds the front of a house with
shutters, flower boxes and a shop. tree(), palm(), lamp() and pin() can be placed anywhere. day() sets the sky and the
sun."""
import random

from cars import *

kind, W = job.scene, 824
G = random.Random(4)
U = G.uniform
RS = np.random.RandomState(7)
S = bpy.context.scene
def hx(s): return tuple(int(s[i:i+2], 16)/255 for i in (0, 2, 4))
MATS = {}

def M(s, rough=.7, **k):  # the material of a colour, created once and then shared
    q = (s, rough, *k.items())
    if q not in MATS: MATS[q] = mat(s, hx(s), rough, **k)
    return MATS[q]

# ---------- many objects in few meshes ----------
CUBE = np.array([(x, y, z) for x in (-.5, .5) for y in (-.5, .5) for z in (-.5, .5)])
SIDES = np.array([(0, 1, 3, 2), (4, 6, 7, 5), (0, 4, 5, 1), (2, 3, 7, 6), (0, 2, 6, 4), (1, 5, 7, 3)])

class Boxes:
    """Collects boxes by colour; done() creates one mesh with soft edges for each colour."""
    def __init__(s): s.d = {}
    def add(s, col, x0, x1, y0, y1, z0, z1, turn=0, about=None):
        v = CUBE*np.array([x1-x0, y1-y0, z1-z0])+np.array([(x0+x1)/2, (y0+y1)/2, (z0+z1)/2])
        if turn:
            c, q = math.cos(turn), math.sin(turn)
            p = np.array(about or ((x0+x1)/2, (y0+y1)/2))
            w = v[:, :2]-p
            v[:, 0], v[:, 1] = w[:, 0]*c-w[:, 1]*q+p[0], w[:, 0]*q+w[:, 1]*c+p[1]
        s.d.setdefault(col, []).append(v)
    def done(s, bevel=.012, mats={}):
        for c, vs in s.d.items():
            ob = obj('boxes', np.concatenate(vs), np.concatenate([SIDES+8*i for i in range(len(vs))]),
                mats.get(c) or M(c), smooth=False)
            b = .5*min(np.ptp(v, 0).min() for v in vs)
            w = ob.modifiers.new('b', 'BEVEL')
            w.width = max(.001, min(bevel, b*.9))
            w.segments = 2
            soft(ob)

def leaves(P, N, size, c1, c2, name='leaves', long=1.6):
    """Small leaves at the points P, roughly facing the directions N."""
    n = len(P)
    N = N+RS.normal(size=(n, 3))*.55
    N /= np.linalg.norm(N, axis=1)[:, None]
    t = np.cross(N, RS.normal(size=(n, 3)))
    t /= np.linalg.norm(t, axis=1)[:, None]
    b = np.cross(N, t)
    s = size*RS.uniform(.7, 1.3, (n, 1))
    v = np.stack([P-t*s*long*.5, P+b*s*.5+N*s*.12, P+t*s*long*.5, P-b*s*.5+N*s*.12], 1).reshape(-1, 3)
    ob = obj(name, v, np.arange(n*4).reshape(-1, 4), foliage(), smooth=False)
    f = np.clip(RS.rand(n)*.55+.45*(P[:, 2]-P[:, 2].min())/max(np.ptp(P[:, 2]), .01), 0, 1)[:, None]
    C = np.array(lin(hx(c1))[:3])*(1-f)+np.array(lin(hx(c2))[:3])*f
    at = ob.data.attributes.new('tone', 'FLOAT_COLOR', 'POINT')
    at.data.foreach_set('color', np.repeat(np.c_[C, np.ones(n)], 4, 0).astype(np.float32).ravel())
    return ob

def foliage(c=[]):
    if not c:
        m = bpy.data.materials.new('leaf')
        m.use_nodes = True
        t = m.node_tree
        N = t.nodes.new
        at = N('ShaderNodeAttribute')
        at.attribute_name = 'tone'
        b = t.nodes['Principled BSDF']
        b.inputs['Roughness'].default_value = .55
        tr = N('ShaderNodeBsdfTranslucent')
        mx = N('ShaderNodeMixShader')
        mx.inputs[0].default_value = .35
        for x in (b.inputs['Base Color'], tr.inputs[0]): t.links.new(at.outputs['Color'], x)
        t.links.new(b.outputs[0], mx.inputs[1])
        t.links.new(tr.outputs[0], mx.inputs[2])
        t.links.new(mx.outputs[0], t.nodes['Material Output'].inputs[0])
        c.append(m)
    return c[0]

def sphere(n):
    i = np.arange(n)+.5
    z = 1-2*i/n
    w = i*math.pi*(1+5**.5)
    r = np.sqrt(1-z*z)
    return np.stack([r*np.cos(w), r*np.sin(w), z], -1)

def tree(x, y, z=0, h=5.2, r=1.6, c=('3f7f2c', 'a3cc52'), n=900, leaf=.17, trunk=True):
    if trunk: cyl((x, y, z), (x+U(-.1, .1), y, z+h-r*.6), r*.075, M('7a5a40', .9), 16)
    P, N = [], []
    for k in range(9):
        q = np.array([0, 0, .35*r]) if k == 0 else np.array(
            [math.cos(k*2.4)*r*.52, math.sin(k*2.4)*r*.52, r*U(-.38, .42)])
        s = r*(U(.46, .60) if k else .62)
        u = sphere(n)
        P.append(np.array([x, y, z+h-r*.2])+q+u*s*RS.uniform(.86, 1.05, (n, 1)))
        N.append(u)
        bpy.ops.mesh.primitive_ico_sphere_add(subdivisions=2, radius=s*.84,
            location=tuple(np.array([x, y, z+h-r*.2])+q))
        bpy.context.object.data.materials.append(M('2f5f22', .9))
    leaves(np.concatenate(P), np.concatenate(N), leaf, *c)

def palm(x, y, z=0, h=6.5, lean=.8, n=15, L=2.6, seed=0):
    rs = np.random.RandomState(seed)
    p = [np.array([x+lean*t*t, y+.15*math.sin(t*2), z+h*t]) for t in np.linspace(0, 1, 26)]
    bark = M('a8835c', .9), M('8a6845', .9)
    for i in range(25): cyl(tuple(p[i]), tuple(p[i]+(p[i+1]-p[i])*1.12), .17-.06*i/25+.012*(i % 2), bark[i % 2], 14)
    P = []
    C = []
    for k in range(n):
        w = k*2.4+rs.rand()*.4
        up = rs.uniform(-.1, .95)
        d = np.array([math.cos(w), math.sin(w), 0])
        t = np.linspace(0, 1, 40)[:, None]
        l = L*rs.uniform(.85, 1.1)
        c = p[-1]+d*l*t*(1-.12*t)+np.array([0, 0, 1])*l*(up*t-(.55+.5*up)*t*t*1.25)
        T = np.gradient(c, axis=0)
        T /= np.linalg.norm(T, axis=1)[:, None]
        s = np.cross(T, [0, 0, 1])
        s /= np.linalg.norm(s, axis=1)[:, None]
        for j in range(2, 40):
            for q in (-1, 1):
                ll = .62*L/2.6*math.sin(min(1, (j+3)/40)*math.pi*.88)**.6+.05
                e = s[j]*q*.8+T[j]*.55+np.array([0, 0, -.42])
                e /= np.linalg.norm(e)
                b = T[j]*.035
                P.append([c[j]-b, c[j]+e*ll*.5-b*1.3, c[j]+e*ll, c[j]+e*ll*.5+b*1.3])
                C.append(rs.rand()*.5+.5*up)
    v = np.array(P).reshape(-1, 3)
    ob = obj('palm', v, np.arange(len(v)).reshape(-1, 4), foliage(), smooth=False)
    f = np.clip(np.array(C), 0, 1)[:, None]
    col = np.array(lin(hx('3f7a30'))[:3])*(1-f)+np.array(lin(hx('a9cc50'))[:3])*f
    at = ob.data.attributes.new('tone', 'FLOAT_COLOR', 'POINT')
    at.data.foreach_set('color', np.repeat(np.c_[col, np.ones(len(col))], 4, 0).astype(np.float32).ravel())

# ---------- the map pin ----------
def pin(x, y, z, k=1., face=0., lean=0., col='ee4a34'):
    """A map pin with its tip at x, y, z. `face`: the direction of its white dot, in degrees (0 = -y)."""
    top = [(math.sin(w), 2.15-math.cos(w)) for w in np.linspace(math.pi-.001, math.radians(62), 60)]
    r1, z1 = top[-1]
    side = [(r1*(s**.93), z1*s) for s in np.linspace(1, .02, 40)[1:]]
    pr = [(max(r, .001), q) for r, q in top+side]+[(.001, 0)]
    b = lathe_about_y(pr, mat('pin', hx(col), .16, Clearcoat=1), 96)
    b.data.flip_normals()
    e = lathe_about_y([(.45, .80), (.45, .905), (.43, .935), (.34, .975), (.20, 1.015), (.001, 1.03)], M('ffffff', .25))
    bpy.context.view_layer.update()
    up = mathutils.Matrix.Rotation(math.pi/2, 4, 'X')
    b.data.transform(up)
    e.data.transform(mathutils.Matrix.Translation((0, 0, 2.15)) @ mathutils.Matrix.Rotation(math.pi, 4, 'Z')
        @ mathutils.Matrix.Scale(1, 4))
    q = join([b, e], 'pin')
    q.location = (x, y, z)
    q.rotation_euler = (-math.radians(lean), 0, math.radians(face))
    q.scale = (k,)*3
    for ob in (b, e): ob.data.use_auto_smooth = False
    return q

# ---------- daylight, ground ----------
def day(elev, rot, k=4.2, sky=.85, clouds=.5, low='b4d9f3', mid='78b8ec', high='357fd4'):
    l = bpy.data.lights.new('s', 'SUN')
    l.energy = k
    l.color = (1, .93, .82)
    l.angle = math.radians(1.6)
    q = bpy.data.objects.new('s', l)
    S.collection.objects.link(q)
    q.rotation_euler = (math.radians(90-elev), 0, math.radians(rot))
    w = bpy.data.worlds.new('w')
    S.world = w
    w.use_nodes = True
    t = w.node_tree
    N, L = t.nodes.new, t.links.new
    tc, sp, r = N('ShaderNodeTexCoord'), N('ShaderNodeSeparateXYZ'), N('ShaderNodeValToRGB')
    L(tc.outputs['Generated'], sp.inputs[0])
    L(sp.outputs[2], r.inputs[0])
    e = r.color_ramp.elements
    e[0].position = 0
    e[0].color = lin(hx(low))
    e[1].position = .75
    e[1].color = lin(hx(high))
    c = e.new(.22)
    c.color = lin(hx(mid))
    mp = N('ShaderNodeMapping')
    mp.inputs['Scale'].default_value = (1, 1, 2.6)
    mp.inputs['Location'].default_value = (.3, .9, 0)
    L(tc.outputs['Generated'], mp.inputs[0])
    n = N('ShaderNodeTexNoise')
    n.inputs['Scale'].default_value = 3.2
    n.inputs['Detail'].default_value = 5
    n.inputs['Roughness'].default_value = .52
    L(mp.outputs[0], n.inputs[0])
    m = N('ShaderNodeMapRange')
    m.interpolation_type = 'SMOOTHSTEP'
    m.inputs[1].default_value = .52
    m.inputs[2].default_value = .72
    m.inputs[4].default_value = clouds
    L(n.outputs[0], m.inputs[0])
    x = N('ShaderNodeMixRGB')
    x.inputs[2].default_value = (1, 1, 1, 1)
    L(m.outputs[0], x.inputs[0])
    L(r.outputs[0], x.inputs[1])
    L(x.outputs[0], t.nodes['Background'].inputs[0])
    t.nodes['Background'].inputs[1].default_value = sky

def ground(color, rough, scale, low, high, a, b, bump=0., depth=.01):
    return uneven(M(color, rough).copy(), scale, low, high, bump, depth, scale, colors=(hx(a), hx(b)), still=False)

def sheet(x0, x1, y0, y1, z, m):
    return obj('sheet', np.array([(x0, y0, z), (x1, y0, z), (x1, y1, z), (x0, y1, z)], float), np.array([[0, 1, 2, 3]]),
        m, smooth=False)

def shoot(): film(36, .3, guided=True, view='Filmic', look='Medium High Contrast', max_bounces=6)

# ---------- houses, with their fronts towards +y ----------
GLASS = mat('pane', (.16, .25, .33), .04, Clearcoat=1)

def front(B, x0, x1, y, storeys, wall, trim='f7f1e6', shutter=None, shop=None, floor=3.2, n=None, balcony=False,
        roof='c2613f'):
    h = 3.9+floor*(storeys-1)
    B.add(wall, x0+.01, x1-.01, y-6, y, 0, h)
    B.add(trim, x0, x1, y-.1, y+.16, 3.55, 3.80)
    B.add(trim, x0-.05, x1+.05, y-.1, y+.30, h-.12, h+.14)
    B.add(roof, x0-.02, x1+.02, y-5.9, y+.1, h+.14, h+.34)
    n = n or max(2, round((x1-x0)/2.1))
    w = (x1-x0)/n
    for k in range(1, storeys):
        z = 3.9+floor*(k-1)+.62
        ww, wh = .98, 1.85
        for i in range(n):
            c = x0+w*(i+.5)
            B.add('glass', c-ww/2, c+ww/2, y-.05, y+.015, z, z+wh)
            for q in (-1, 1): B.add(trim, c+q*ww/2-.06, c+q*ww/2+.06, y, y+.07, z-.06, z+wh+.06)
            B.add(trim, c-ww/2-.06, c+ww/2+.06, y, y+.07, z+wh-.03, z+wh+.10)
            B.add(trim, c-ww/2-.14, c+ww/2+.14, y, y+.16, z-.12, z)
            B.add(trim, c-.025, c+.025, y, y+.045, z, z+wh)
            B.add(trim, c-ww/2, c+ww/2, y, y+.045, z+wh*.62, z+wh*.62+.05)
            if shutter:
                for q in (-1, 1):
                    sx = c+q*(ww/2+.33)
                    B.add(shutter, sx-.24, sx+.24, y, y+.06, z-.02, z+wh+.04)
                    for j in range(9): B.add(shutter, sx-.19, sx+.19, y+.05, y+.085, z+.10+j*.195, z+.20+j*.195)
            if balcony and k == 1 and i % 2 == 0 or (shutter and (i+k) % 2):
                B.add('8a5a3c', c-.55, c+.55, y+.10, y+.36, z-.30, z-.06)
                p = np.c_[RS.uniform(c-.55, c+.55, 420), RS.uniform(y+.08, y+.42, 420), z-.05+RS.rand(420)**1.5*.34]
                FL.append(p)
    if shop:
        nn = max(2, round((x1-x0)/2.6))
        w = (x1-x0-.5)/nn
        B.add(shop[2], x0+.12, x1-.12, y-.02, y+.10, 2.95, 3.45)
        B.add(shop[2], x0+.12, x1-.12, y-.02, y+.10, 0, .55)
        for i in range(nn+1):
            c = x0+.25+w*i
            B.add(shop[2], c-.11, c+.11, y-.02, y+.12, 0, 3.2)
        for i in range(nn):
            c = x0+.25+w*i
            B.add('lit', c+.1, c+w-.1, y-.05, y+.012, .5, 3.0)
            if i == nn//2: B.add(shop[2], c+w*.5-.03, c+w*.5+.03, y, y+.06, .5, 3.0)
            B.add('f3e3c4', c+.12, c+w-.12, y-.03, y+.014, .52, .78)
            for j in range(k := int((w-.4)/.42)):
                p = c+.22+j*.42+U(0, .08)
                q = U(.20, .30)
                t = U(.95, 1.5)
                B.add(G.choice(('e98a5a', 'f7dca8', '6fa8a4', 'f0b93f', 'c5e0d4', 'e86a6a')), p, p+q, y-.03, y+.03, .80,
                    t)
                B.add(G.choice(('5f9a4a', '7fb85a', 'f7e7c4')), p+q*.2, p+q*.8, y-.03, y+.025, t+.004, t+U(.1, .35))
        # awning
        m = 2*round((x1-x0)/.8)+1
        s = (x1-x0-.2)/m
        z0, z1, d = 2.62, 3.42, 1.15
        for i in range(m):
            c = x0+.1+i*s
            v = np.array([(c, y+.1, z1), (c+s, y+.1, z1), (c+s, y+d, z0), (c, y+d, z0), (c, y+d, z0-.26),
                (c+s, y+d, z0-.26)])
            AW.setdefault(shop[i % 2], []).append(v)

FL, AW = [], {}

def finish_fronts(B):
    for c, vs in AW.items():
        q = np.array([(0, 1, 2, 3), (3, 2, 5, 4)])
        obj('awning', np.concatenate(vs), np.concatenate([q+6*i for i in range(len(vs))]), M(c, .8), smooth=False)
    for p in FL:
        k = RS.rand(len(p)) < .42
        leaves(p[~k], np.tile([0, .5, 1.], (len(p[~k]), 1)), .09, '3f7a2c', '8fc04a')
        leaves(p[k]+[0, .04, .05], np.tile([0, .8, .8], (k.sum(), 1)), .085,
            *G.choice((('d8345a', 'ff7a94'), ('f06a2c', 'ffb04a'), ('e84a3c', 'ff8a6a'))), long=1.)
    B.done(.014,
        {'glass': GLASS,
        'lit': mat('lit', (.20, .26, .29), .06, Clearcoat=1, Emission=(1, .72, .42, 1), Emission_Strength=.05)})

def lamp(x, y, h=4.3):
    m = M('2f4a48', .4)
    cyl((x, y, 0), (x, y, .5), .10, m, 20)
    cyl((x, y, .4), (x, y, h), .045, m, 16)
    cyl((x, y, h), (x, y, h+.06), .22, m, 20)
    bpy.ops.mesh.primitive_uv_sphere_add(segments=32, ring_count=16, radius=.24, location=(x, y, h+.27))
    ob = bpy.context.object
    ob.data.materials.append(mat('globe', (1, .97, .90), .25))
    soft(ob)

def asphalt(): return ground('7b7f87', .7, 9, .8, .95, '797d85', '81858d')

def paving(B, x0, x1, y, rows, way=-1):
    """A pavement from x0 to x1: a kerb at y, then `rows` rows of slabs, towards -y or, if `way` is 1, towards +y."""
    B.add('e9e0d2', x0, x1, *sorted((y, y+way*.22)), -.1, .15)
    for i in range(x0, x1):
        for j in range(rows):
            B.add(('d9cdbb', 'd2c5b2', 'dfd4c4')[(i*7+j*3) % 3], i+.012, i+.988,
                *sorted((y+way*(.24+j*.9+.012), y+way*(.24+j*.9+.888))), -.1, .14)

ROW = ((7.2, 3, 'f3c9a0', '5f8f8a', ('f7f0e2', 'e2593c', '34504f')),
    (6.3, 4, 'f7e7c4', 'b5573f', ('f7f0e2', '2f8f88', '7a3f2c')),
    (6.8, 3, 'a9cfd0', 'f7f1e6', ('f7f0e2', 'f0b02c', '2f5560')),
    (6.4, 4, 'f0a98c', '4a6f6a', ('f7f0e2', 'd9486a', '5a3a34')),
    (7., 3, 'f5ead2', '7a9a6a', ('f7f0e2', '3f7fb0', '3a4a5a')),
    (7., 4, 'd9c0de', 'f7f1e6', ('f7f0e2', 'e2593c', '34504f')),
    (8., 3, 'f3d08a', '5f8f8a', ('f7f0e2', '2f8f88', '7a3f2c')))

def row(B, x, y, n=7, first=0):
    for i in range(n):
        w, st, wall, sh, shop = ROW[(i+first) % 7]
        front(B, x-w, x, y, st, wall, shutter=sh, shop=shop)
        x -= w

if kind == 'kerb':
    sheet(-60, 40, -4.2, 30, 0, asphalt())
    B = Boxes()
    paving(B, -60, 40, -4.2, 5)
    row(B, 13, -8.6)
    for i in range(-9, 5): B.add('f4f1ea', i*3-.9, i*3+.9, -1.05, -.93, -.05, .006)
    for i in range(9): B.add('f4f1ea', 3.9, 6.9, -3.9+i*.95, -3.42+i*.95, -.05, .007)
    finish_fronts(B)
    tree(-4.6, -5.35, h=5.6, r=1.7, n=1100)
    tree(7.6, -5.4, h=5.2, r=1.5)
    tree(-14.5, -5.35, h=5.5, r=1.8)
    lamp(3.3, -4.85)
    put('taxi', 0, -2.75, 0, steer=14, lit=1.2)
    put('hatch', -6.2, -2.85, 0)
    put('van', -11.8, -2.85, 0)
    pin(-.1, -2.75, 1.93, .52, 140)
    day(44, 128)
    c = camera((8.1, 6.1, 2.35), (-.60, -3.0, .42), 56, W, round(W*1000/824))
    c.data.dof.use_dof = True
    c.data.dof.focus_distance = (V((1, -2, 1))-c.location).length
    c.data.dof.aperture_fstop = 1.1
    shoot()
elif kind == 'sea':  # the sea is towards -y; the taxi drives towards the camera, in the nearer lane
    sheet(-60, 400, -4.2, 30, 0, asphalt())
    B = Boxes()
    paving(B, -30, 90, -4.2, 3)
    for i in range(-10, 60): B.add('f4f1ea', i*3-.9, i*3+.9, -.06, .06, -.05, .006)
    B.add('f4f1ea', -60, 400, -3.95, -3.83, -.05, .006)
    B.add('fbf6ea', -30, 400, -7.5, -7.1, -3, .40)
    B.add('fffaf0', -30, 400, -7.58, -7.02, .40, .52)
    for i in range(-7, 40): B.add('fffaf0', i*4.2-.26, i*4.2+.26, -7.62, -6.98, 0, .70)
    sheet(-200, 600, -17, -7.4, -1.5, ground('f3dfb4', .7, 2, .9, 1, 'efd9ab', 'f7e5c0'))
    m = ground('1f9fc8', .1, .9, .08, .2, '1691c4', '37b6d2', .30, .25)
    sheet(-1500, 3000, -3000, -14.5, -1.42, m)
    foam = M('ffffff', .6)
    for y, w in ((-14.2, .6), (-16.6, .35), (-19.5, .25)):
        p = np.arange(-60, 160, .5)
        q = y+.55*np.sin(p*.33+y)+.3*np.sin(p*.81+1)
        v = np.concatenate([np.c_[p, q, 0*p-1.38], np.c_[p, q-w*(1+.4*np.sin(p*1.3)), 0*p-1.38]])
        n = len(p)
        obj('foam', v, np.array([(i, i+1, n+i+1, n+i) for i in range(n-1)]), foam, smooth=False)
    C = V((-8.4, 8.0, 2.15))
    T = V((.30, 1.3, .58))
    d = (T-C)
    d.z = 0
    d.normalize()
    left = V((-d.y, d.x, 0))
    for f, l, s, c in ((620, 150, (150, 120, 50), ('9cc4cf', 'a9ced6')), (330, 96, (62, 50, 25), ('5f9a62', '8fbe74')),
            (300, 62, (36, 30, 11), ('6fa565', '98c47a'))):
        p = C+d*f+left*l
        bpy.ops.mesh.primitive_uv_sphere_add(segments=96, ring_count=48, radius=1, location=(p.x, p.y, -4))
        ob = bpy.context.object
        ob.scale = s
        ob.rotation_euler = (0, 0, math.atan2(d.y, d.x)+math.pi/2)
        ob.data.materials.append(ground(c[0], 1, 9, .9, 1, *c, .6, .06))
        soft(ob)
        for _ in range(85 if f < 400 else 0):  # a white town on the headland
            w = U(.15, math.pi-.15)
            e = U(.16, .75)
            u = np.array([math.cos(w)*math.cos(e), math.sin(w)*math.cos(e), math.sin(e)])*s
            t = ob.rotation_euler[2]
            x, y, z = p.x+u[0]*math.cos(t)-u[1]*math.sin(t), p.y+u[0]*math.sin(t)+u[1]*math.cos(t), u[2]-4
            k = U(1.5, 2.8)
            hh = U(2., 4.2)
            B.add(G.choice(('fffaf0', 'fdeed8', 'f9d9c0', 'fffaf0')), x-k, x+k, y-k, y+k, z-4, z+hh, t)
            B.add('e2714a', x-k*1.08, x+k*1.08, y-k*1.08, y+k*1.08, z+hh, z+hh+.9, t)
    for f, l, k in ((150, -1, 1.), (230, -26, 1.3), (170, 22, .8)):
        x, y, _ = C+d*f+left*l
        rt = -left
        P3 = lambda a, h: (x+rt.x*a, y+rt.y*a, h)
        v = np.array([P3(.3, -.4), P3(4.4*k, -.4), P3(.3, 9*k), P3(.3, 9*k), P3(-.3, -.2), P3(-2.8*k, -.3),
            P3(-.3, 7.4*k), P3(-.3, 7.4*k)])
        obj('sail', v, np.array([(0, 1, 2, 3), (4, 5, 6, 7)]), M('ffffff', .7), smooth=False)
        bpy.ops.mesh.primitive_uv_sphere_add(radius=1, location=P3(.6, -1.1))
        ob = bpy.context.object
        ob.scale = (4*k, 1.1*k, .8*k)
        ob.rotation_euler = (0, 0, math.atan2(rt.y, rt.x))
        ob.data.materials.append(M('e2593c', .4))
    B.done(.014)
    for i, (x, l) in enumerate(((-3.2, -.7), (4.6, .6), (13.5, -.5), (23, .7), (33, -.4), (45, .6))):
        palm(x, -6.1, .12, 4.7+.4*(i % 3), l, L=2.1, seed=i)
    for x in (9.2, 28): lamp(x, -4.9, 3.6)
    put('taxi', 0, 1.9, 180, steer=4, lit=1.4)
    day(44, -112, sky=.8, clouds=.8)
    c = camera(C, T, 52, W, round(W*1000/824))
    c.data.dof.use_dof = True
    c.data.dof.focus_distance = 9.6
    c.data.dof.aperture_fstop = 1.1
    shoot()
else:
    def slab(x0, x1, y0, y1, r, z0, z1, m):  # a plate with round corners
        p = [(cx+r*math.cos(w), cy+r*math.sin(w)) for cx, cy,
            s in ((x1-r, y1-r, 0), (x0+r, y1-r, 1), (x0+r, y0+r, 2), (x1-r, y0+r, 3))
            for w in np.linspace(s, s+1, 9)*math.pi/2]
        n = len(p)
        me = bpy.data.meshes.new('slab')
        me.from_pydata([(x, y, z1) for x, y in p]+[(x, y, z0) for x, y in p], [],
            [tuple(range(n))]+[(i, n+i, n+(i+1) % n, (i+1) % n) for i in range(n)])
        me.materials.append(m)
        ob = bpy.data.objects.new('slab', me)
        S.collection.objects.link(ob)
        w = ob.modifiers.new('b', 'BEVEL')
        w.width = .05
        w.segments = 3
        w.limit_method = 'ANGLE'
        soft(ob)
        return ob
    P, R = 11., 3.7
    B = Boxes()
    sheet(-90, 90, -90, 90, 0, ground('aeb8c6', .7, 3, .85, .95, 'acb7c5', 'b3bdca'))
    land, kerb, plaza = M('f6ead2', .85), M('fffaf0', .8), M('f3d9b8', .85)
    lawn = ground('9ccc6c', .7, 4, .85, 1, '8fc260', 'aed67e')
    water = ground('4fb4de', .1, 2, .05, .2, '45a8d8', '66c4e6', .3, .1)
    ROOFS, WALLS = ('e2714a', 'd9583f', '5f9f9a', 'ea9a4a', '5a7fa8'), ('fff6e6', 'fde3bf', 'f9cdb4', 'cfe6e2',
        'f6e0ea')
    def house(x, y, w, d, h, turn=0):
        wall, rf = G.choice(WALLS), G.choice(ROOFS)
        B.add(wall, x-w/2, x+w/2, y-d/2, y+d/2, .1, .2+h)
        if h > 3.4:  # a flat roof with a rim
            B.add('fffaf0', x-w/2-.08, x+w/2+.08, y-d/2-.08, y+d/2+.08, .2+h, .2+h+.16)
            B.add(rf, x-w/2+.12, x+w/2-.12, y-d/2+.12, y+d/2-.12, .2+h+.1, .2+h+.20)
            B.add('e9eef2', x-.3, x+.35, y-.2, y+.4, .2+h+.1, .2+h+.55)
        else:
            e = .16
            a, b, z, t = (w/2+e, d/2+e, .2+h, .2+h+min(w, d)*.42)
            k = w >= d
            v = np.array([(-a, -b, z), (a, -b, z), (a, b, z), (-a, b, z), (-a if k else 0, 0 if k else -b, t),
                (a if k else 0, 0 if k else b, t)])+np.array([x, y, 0])
            f = ((0, 1, 5, 4), (2, 3, 4, 5), (1, 2, 5, 5), (3, 0, 4, 4)) if k else ((1, 2, 5, 4), (3, 0, 4, 5),
                (0, 1, 4, 4), (2, 3, 5, 5))
            me = bpy.data.meshes.new('roof')
            me.from_pydata([tuple(q) for q in v], [], [tuple(dict.fromkeys(q)) for q in f]+[(3, 2, 1, 0)])
            me.materials.append(M(rf, .7))
            ob = bpy.data.objects.new('roof', me)
            S.collection.objects.link(ob)
            B.add('fff6e6', x+w*.22-.14, x+w*.22+.14, y+.1, y+.38, z, t+.15)
        for lv in range(int(h/1.05)):
            z = .55+lv*1.02
            for i in range(n := max(1, int(w/.85))):
                c = x-w/2+w*(i+.5)/n
                for q in (-1, 1):
                    B.add('glass' if (i+lv) % 4 else 'warm', c-.18, c+.18, *sorted((y+q*(d/2-.02), y+q*(d/2+.03))), z,
                        z+.58)
            for i in range(n := max(1, int(d/.85))):
                c = y-d/2+d*(i+.5)/n
                for q in (-1, 1):
                    B.add('glass' if (i+lv) % 3 else 'warm', *sorted((x+q*(w/2-.02), x+q*(w/2+.03))), c-.18, c+.18, z,
                        z+.58)
    for i in range(-3, 4):
        for j in range(-2, 5):
            x0, y0 = i*P+R/2, j*P+R/2
            x1, y1 = x0+P-R, y0+P-R
            cx, cy = (x0+x1)/2, (y0+y1)/2
            k = {(0, 0): 'park', (-2, 1): 'park', (1, 2): 'park', (-1, 3): 'pond', (1, 0): 'pond',
                (-1, -1): 'park'}.get((i, j), 'town')
            slab(x0, x1, y0, y1, 1.1, -.05, .12, kerb)
            slab(x0+.28, x1-.28, y0+.28, y1-.28, .9, 0, .17, land if k == 'town' else lawn)
            if k == 'town':
                for u in (-1, 1):
                    for v in (-1, 1):
                        if G.random() < .16:
                            tree(cx+u*1.7, cy+v*1.7, .1, 2.3, .85, n=150, leaf=.17)
                            tree(cx+u*1.7+.9, cy+v*1.7-.9, .1, 1.7, .6, n=110, leaf=.15)
                            continue
                        house(cx+u*1.72, cy+v*1.72, U(2.3, 2.9), U(2.3, 2.9), G.choice((1.3, 1.9, 2.3, 2.3, 3.5, 4.4))
                            if (u, v) != (1, -1) else G.choice((1.3, 1.9)))
            else:
                if k == 'pond':
                    slab(cx-2.0, cx+1.6, cy-1.5, cy+1.7, 1.5, .1, .20, M('f3e3bf', .9))
                    slab(cx-1.8, cx+1.4, cy-1.3, cy+1.5, 1.35, .1, .22, water)
                else:
                    slab(cx-.35, cx+.35, y0+.28, y1-.28, .1, .1, .19, plaza)
                    slab(x0+.28, x1-.28, cy-.35, cy+.35, .1, .1, .195, plaza)
                    slab(cx-1.1, cx+1.1, cy-1.1, cy+1.1, 1.05, .1, .20, plaza)
                for q in range(8):
                    w = q*math.pi/4+.4
                    tree(cx+2.75*math.cos(w)*1.08, cy+2.75*math.sin(w)*1.08, .1, U(1.9, 2.6), U(.62, .85), n=150,
                        leaf=.16)
    for i in range(-3, 5):
        for t in range(-20, 50):
            if (t*1.1+.3) % P > R/2+.6 and (t*1.1+.3) % P < P-R/2-.6:
                B.add('fbfbf8', i*P-.05, i*P+.05, t*1.1, t*1.1+.55, 0, .012)
                B.add('fbfbf8', t*1.1, t*1.1+.55, i*P-.05, i*P+.05, 0, .012)
    l = .85
    way = [(l, 4.4), (l, P-l-1.5), (l+.44, P-l-.44), (l+1.5, P-l), (8.9, P-l)]
    pts = []
    for (ax, ay), (bx, by) in zip(way, way[1:]):
        n = max(2, int(math.hypot(bx-ax, by-ay)/.1))
        pts += [(ax+(bx-ax)*t/n, ay+(by-ay)*t/n) for t in range(n)]
    p = np.array(pts)
    q = np.pad(p, ((12, 12), (0, 0)), 'edge')
    p = np.stack([np.convolve(q[:, i], np.ones(25)/25, 'valid') for i in (0, 1)], -1)
    T = np.gradient(p, axis=0)
    T /= np.linalg.norm(T, axis=1)[:, None]
    s = np.stack([-T[:, 1], T[:, 0]], -1)
    n = len(p)
    for w, z, m in ((.62, .03, M('ffffff', .5)), (.42, .05, M('2b303c', .35))):
        v = np.concatenate([np.c_[p+s*w, np.full(n, z)], np.c_[p-s*w, np.full(n, z)]])
        obj('way', v, np.array([(n+i, n+i+1, i+1, i) for i in range(n-1)]), m, smooth=False)
    B.done(.03, {'glass': GLASS, 'warm': M('ffd98a', .3)})
    e = put('taxi', l, 1.9, 90)
    e.scale = (1.2,)*3
    put('hatch', -l, 16.5, -90)
    put('van', P-l, 3.2, -90)
    put('sedan', -7.2, l-.1, 180)
    pin(8.9, P-l, .1, 1.75, -16, 20)
    x, y = 8.9, P-l
    for r0, z, cc in ((1.5, .04, 'ffffff'), (1.1, .06, 'ee4a34')):
        bpy.ops.mesh.primitive_cylinder_add(vertices=64, radius=r0, depth=.05, location=(x, y, z))
        bpy.context.object.data.materials.append(M(cc, .5))
    day(50, -58, 3.9, .9)
    A, E_ = math.radians(-16), math.radians(47)
    t = V((3.4, 5.4, 0))
    d = V((math.sin(A)*math.cos(E_), -math.cos(A)*math.cos(E_), math.sin(E_)))
    c = camera(t+d*53, t, 85, W, round(W*1000/824))
    shoot()
