# One series of abstract covers, 1 to 8: matt shapes in two coloured lights.
from mathutils import noise

from art import *

no = int(job.scene)
random.seed(no)
O = (0, 0, 0)

# warm light from the left, cool from the right, a little from above
def key(c1, c2, c3='#ffffff', k=1.0, amb=None, g=.25):
    backdrop(amb or c1, amb or c1, amb or c1, env=[amb or c2]*2, env_gain=g)
    panel((-6, -3, 4), O, 3, 5, c1, 16*k)
    panel((6, -2, 1), O, 3, 6, c2, 14*k)
    panel((0, -5, 7), O, 5, 2, c3, 3*k)

def soft(c, rough=.45, **kw): return plain(c, rough, Sheen=.3, **kw)

def grid(f, nx, ny, m, w=3.2, h=3.2):
    vs = [f((i/nx-.5)*w, (j/ny-.5)*h) for j in range(ny+1) for i in range(nx+1)]
    return mesh('g', vs,
        [(j*(nx+1)+i, j*(nx+1)+i+1, (j+1)*(nx+1)+i+1, (j+1)*(nx+1)+i) for j in range(ny) for i in range(nx)], m, True)

def ball(p, r, m):
    bpy.ops.mesh.primitive_uv_sphere_add(segments=96, ring_count=48, radius=r, location=p)
    o = smooth(bpy.context.object)
    o.data.materials.append(m)
    return o

def sheet(f, y, m, n=260, t=.03):  # a sheet of paper below the line z = f(x), standing at depth y
    c = bpy.data.curves.new('c', 'CURVE')
    c.dimensions = '2D'
    c.fill_mode = 'BOTH'
    pts = [(-3+6*i/n, f(-3+6*i/n)) for i in range(n+1)] + [(3, -4), (-3, -4)]
    s = c.splines.new('POLY')
    s.points.add(len(pts)-1)
    s.use_cyclic_u = True
    for p, q in zip(s.points, pts): p.co = (*q, 0, 1)
    c.extrude = t/2
    c.bevel_depth = .006
    o = link(bpy.data.objects.new('c', c))
    c.materials.append(m)
    o.rotation_euler.x = math.pi/2
    o.location.y = y
    return o

def rim(p, n=200):  # closed outline from polar r(t)
    return [(p(i*math.tau/n)*math.cos(i*math.tau/n), p(i*math.tau/n)*math.sin(i*math.tau/n)) for i in range(n)]

def hole(p, y, m, t=.05):  # a sheet with a hole
    c = bpy.data.curves.new('c', 'CURVE')
    c.dimensions = '2D'
    c.fill_mode = 'BOTH'
    for pts in ([(-3, -3), (3, -3), (3, 3), (-3, 3)], rim(p)[::-1]):
        s = c.splines.new('POLY')
        s.points.add(len(pts)-1)
        s.use_cyclic_u = True
        for u, q in zip(s.points, pts): u.co = (*q, 0, 1)
    c.extrude = t/2
    c.bevel_depth = .006
    o = link(bpy.data.objects.new('c', c))
    c.materials.append(m)
    o.rotation_euler.x = math.pi/2
    o.location.y = y

cam = lambda lens=90, loc=(0, -9, 0), tgt=O, **k: camera(loc, tgt, lens, 800, 800, **k)
if no == 1:  # folds of silk
    key('#ff4f8b', '#5a2bff', '#ffd0a0', 1.1)
    def f(x, z):
        u = x*.8+z*.55+.5*math.sin(z*1.1+.6)+.25*noise.noise((x*.7, z*.7, 2))
        return x, .5*math.sin(u*5.2)+.12*math.sin(u*11+z), z
    grid(f, 420, 420, soft('#f4d8ff', .32, Metallic=.25), 4.4, 4.4)
    cam()
elif no == 2:  # spheres in neon light
    key('#ff5a1f', '#ff1f8f', '#ffd27a', 1.0, '#2a0718')
    m = [soft('#ff9a5c', .3), soft('#ffe2d0', .35), soft('#ff3f7f', .28), soft('#7a1fff', .3)]
    B = []
    for r in [.92, .62, .5, .42]+[random.uniform(.16, .36) for _ in range(46)]:
        for _ in range(400):
            p = V((random.uniform(-1.7, 1.7), random.uniform(-.6, .9), random.uniform(-1.7, 1.7)))
            if all((p-q).length > r+s+.01 for q, s in B):
                B.append((p, r))
                ball(p, r, random.choice(m))
                break
    cam()
elif no == 3:  # hills of cut paper under a moon
    key('#ffb37a', '#7a6bff', '#ffffff', .55, '#ffc9a8', .45)
    cs = ['#ffd9b8', '#ffb29a', '#f77f8e', '#c9558f', '#7d3c8c', '#43286f', '#1e1748']
    o = sheet(lambda x: 4, 1.3, soft('#ffe9cf', .8))
    ball((.66, 1.1, 1.22), .36, emission('#fff4dc', 1.6)).scale.y = .05
    for i, c in enumerate(cs):
        s = i*1.7
        sheet(lambda x: .95-i*.36+.24*math.sin(x*1.5+s)+.10*math.sin(x*3.4+s*2)+.12*noise.noise((x*.9, i*3, 0)),
            .9-i*.26, soft(c, .8))
    cam()
elif no == 4:  # a well of cut paper
    key('#3fe0ff', '#2f5bff', '#ffffff', .6, '#9fd8ff', .4)
    cs = ['#e8fbff', '#b4f0f2', '#6fd8e4', '#35b0dc', '#2480d0', '#1f50b4', '#1b2c86', '#120f4c']
    for i, c in enumerate(cs):
        hole(lambda t: 1.52-i*.185+.13*math.sin(3*t+i*.55)+.07*math.sin(5*t-i*.8), -1+i*.3, soft(c, .8))
    ball((.03, .55, .0), .15, emission('#ffd98a', 2.2))
    o = sheet(lambda x: 4, 1.6, soft('#0b0834', .8))
    cam()
elif no == 5:  # a winding shaft of square frames with light at its end
    key('#7dffc8', '#12b8a0', '#ffffff', .75, '#8affd8', .3)
    n = 11
    for i in range(n):
        k = i/(n-1)
        c = [x+(y-x)*k for x, y in zip((.80, 1, .90), (.01, .20, .24))]
        r = 1.62*(1-k)**.9+.26
        a = .13*i
        hole(lambda t: r*(abs(math.cos(t-a))**5+abs(math.sin(t-a))**5)**-.2, -1.4+i*.26,
            soft('#%02x%02x%02x' % tuple(int(255*x) for x in c), .5))
    sheet(lambda x: 4, 1.7, emission('#ffe98a', 1.6))
    cam()
elif no == 6:  # rings within rings
    key('#ffd23f', '#ff3f6e', '#ffffff', .9, '#3a0a3c')
    cs = ['#ffe27a', '#ffab3f', '#ff6a4a', '#f0307a', '#a01f9f', '#5a1a9c', '#2a1470']
    for i, c in enumerate(cs):
        bpy.ops.mesh.primitive_torus_add(major_segments=180, minor_segments=48, major_radius=.22+i*.25,
            minor_radius=.125, location=(0, i*.10, 0), rotation=(math.pi/2+.10*math.sin(i), .10*math.cos(i*1.3), 0))
        smooth(bpy.context.object).data.materials.append(soft(c, .28))
    bpy.ops.mesh.primitive_plane_add(size=12, location=(0, 1.2, 0), rotation=(math.pi/2, 0, 0))
    bpy.context.object.data.materials.append(soft('#1c0e52', .6))
    cam()
elif no == 7:  # dunes and a sun
    key('#ff8a3c', '#b03cff', '#ffd8b0', .3, '#ff9a70', .35)
    panel((-9, 4, 2.2), (0, 2, 0), 3, 5, '#ffb070', 40)
    panel((8, 0, 3), (0, 2, 0), 3, 5, '#7a3cff', 22)
    def f(x, y):
        u = y+.35*math.sin(x*1.1)+.3*noise.noise((x*.5, y*.5, 4))
        w = (u*1.1) % 1
        return x, y, .62*(w/.72 if w < .72 else (1-w)/.28)+.018*math.sin(u*60)*(w < .72)+.25*noise.noise(
            (x*.4, y*.4, 9))
    grid(f, 700, 900, soft('#ffc9a0', .6), 18, 13)
    ball((.55, 9, 1.55), 1.25, emission('#fff0c0', 1.5))
    w = bpy.context.scene.world
    w.node_tree.nodes.clear()
    backdrop('#ffb45c', '#f0507a', '#5a2a9c', at=(.56, .62), size=.8, env=['#7a3070', '#8040c0'], env_gain=.2)
    cam(50, (0, -7.5, 1.9), (0, 0, .95))
else:  # a spiral stair of discs
    key('#b9a4ff', '#3fffd8', '#ffffff', 1.0, '#0c0a2c')
    n = 44
    for i in range(n):
        t = i/n
        h = t*math.tau*2.2
        r = 1.05*(1-t)**.8+.06
        c = V(hexc('#7a4bff')).lerp(V(hexc('#4dffd0')), t)
        bpy.ops.mesh.primitive_cylinder_add(vertices=128, radius=.52*(1-t)+.08, depth=.07,
            location=(r*math.cos(h), -t*2.2+.8, r*math.sin(h)), rotation=(math.pi/2+.3*math.cos(h), .3*math.sin(h), 0))
        o = smooth(bpy.context.object)
        o.data.use_auto_smooth = True
        q = o.modifiers.new('b', 'BEVEL')
        q.width = .02
        q.segments = 4
        o.data.materials.append(soft(tuple(c), .3))
    bpy.ops.mesh.primitive_plane_add(size=12, location=(0, 1.1, 0), rotation=(math.pi/2, 0, 0))
    bpy.context.object.data.materials.append(soft('#2a1f7a', .6))
    cam()
shoot(36, 6, clamp=6)
