# A round seal with a tick, among confetti, on a transparent background.
from art import *
from geometry import mesh_object

R = 960

def solid(poly, depth, bevel, mat, seg=5, z=0.0, res=4, holes=()):  # an extruded outline with round edges
    c = bpy.data.curves.new('c', 'CURVE')
    c.dimensions = '2D'
    c.fill_mode = 'BOTH'
    for pl in (poly, *holes):
        s = c.splines.new('POLY')
        s.points.add(len(pl)-1)
        s.use_cyclic_u = True
        for p, (x, y) in zip(s.points, pl): p.co = (x, y, 0, 1)
    c.extrude = depth/2
    c.bevel_depth = bevel
    c.bevel_resolution = seg
    c.offset = -bevel
    o = link(bpy.data.objects.new('c', c))
    c.materials.append(mat)
    o.location.z = z
    return o

def ring(r, n=160, f=lambda t: 0):
    return [((r+f(i*math.tau/n))*math.cos(i*math.tau/n), (r+f(i*math.tau/n))*math.sin(i*math.tau/n)) for i in range(n)]

def rounded(pts, r, k=8):  # round the corners of a polygon
    o = []
    for i, p in enumerate(pts):
        p, q, s = V(p), V(pts[i-1]), V(pts[(i+1) % len(pts)])
        u, v = (q-p), (s-p)
        m = min(r, u.length*.45, v.length*.45)
        A, B = p+u.normalized()*m, p+v.normalized()*m
        o += [tuple((1-t)**2*A + 2*t*(1-t)*p + t*t*B) for t in [j/k for j in range(k+1)]]
    return o

root = link(bpy.data.objects.new('root', None))
before = set(bpy.data.objects)
body, n, o = material('seal')
z = n('ShaderNodeSeparateXYZ', {0: n('ShaderNodeTexCoord').outputs['Object']})
f = n.math('ADD', n.math('MULTIPLY', z.outputs[0], .32), n.math('MULTIPLY', z.outputs[1], -.32))
f = n.math('ADD', f, .5)
n.link(n('ShaderNodeBsdfPrincipled',
    {'Base Color': n.ramp(f, [(0, '#34e0ff'), (.42, '#5b5bff'), (1, '#d43bff')], 'LINEAR'), 'Roughness': .22,
    'Clearcoat': 1.0, 'Metallic': .15}).outputs[0], o.inputs[0])
white = plain('#ffffff', .28, Clearcoat=.6)
rim = pearl(['#ffb8f0', '#b8a8ff', '#a8f4ff', '#ffffff'], .12, noise=.1)
f = lambda t: .055*math.cos(12*t)
solid(ring(.95, 480, f), .16, .09, body, 8)
solid(ring(.72, 200), .33, .022, rim, 6, holes=(ring(.665, 200)[::-1],))
t = [(-.40, .02), (-.12, -.26), (.40, .28)]
c = bpy.data.curves.new('t', 'CURVE')
c.dimensions = '3D'
c.bevel_depth = .085
c.bevel_resolution = 10
c.use_fill_caps = True
s = c.splines.new('POLY')
k = rounded([t[0], t[1], t[2]], .05, 10)[11:22]
pts = [t[0]] + k + [t[2]]
s.points.add(len(pts)-1)
for p, q in zip(s.points, pts): p.co = (*q, .21, 1)
o = link(bpy.data.objects.new('t', c))
c.materials.append(white)
for q in (t[0], t[2]):
    bpy.ops.mesh.primitive_uv_sphere_add(radius=.0851, location=(*q, .21))
    smooth(bpy.context.object).data.materials.append(white)
root.rotation_euler = (math.radians(80), 0, 0)
tilt = M4.Rotation(math.radians(-16), 4, 'Z')
for o in set(bpy.data.objects)-before: o.parent = root

# confetti round the seal
random.seed(11)
cs = [plain(c, .25, Clearcoat=.8) for c in ('#ffb93c', '#ff4fa8', '#2fd0ff', '#7a5bff', '#3fe0a0')]
for i in range(18):
    t = i*math.tau/18+random.uniform(-.1, .1)
    r = random.uniform(1.16, 1.34)
    p = (r*math.cos(t), random.uniform(-.5, .3), r*math.sin(t))
    m = cs[i % 5]
    if i % 3 == 0:
        bpy.ops.mesh.primitive_uv_sphere_add(radius=random.uniform(.04, .065), location=p)
        smooth(bpy.context.object).data.materials.append(m)
    else:  # a curled strip of paper
        L, w, k = random.uniform(.24, .36), .05, random.uniform(1.5, 5)
        vs = [(math.sin(k*u)/k*L, v*w, (1-math.cos(k*u))/k*L) for u in [j/12-.5 for j in range(13)] for v in (-1, 1)]
        o = mesh_object('p', vs, [(2*j, 2*j+1, 2*j+3, 2*j+2) for j in range(12)], m, angle=None)
        o.location = p
        o.rotation_euler = [random.uniform(0, 6) for _ in range(3)]
        q = o.modifiers.new('s', 'SOLIDIFY')
        q.thickness = .012
root.matrix_world = tilt @ root.rotation_euler.to_matrix().to_4x4()
backdrop('#000000', '#000000', '#000000')
studio(('#ffffff', '#ffd0f4', '#d0f0ff', '#ffffff'), 1.5, 1.6, .4, .62, .12)
O = (0, 0, 0)
panel((-3, -4, 4), O, 2.5, 2.5, '#ffffff', 6)
panel((4, -3, .5), O, .8, 5, '#ffc0f4', 7)
panel((0, -2, -4), O, 4, 1, '#9fe8ff', 3)
panel((-1, 3, 5), O, 5, 1.5, '#ffffff', 8)
camera((0, -9, 0), O, 112, R, R)
shoot(70, 8, True, 6)
