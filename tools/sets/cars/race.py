"""Three racing cars in front of a full grandstand."""
import random

from cars import *

G = random.Random(1)
U = G.uniform
S = bpy.context.scene

def quads(name, qs, mats):  # makes one mesh; qs: [(four corners, index in mats)]
    v = np.array([p for q, _ in qs for p in q], float)
    ob = obj(name, v, np.arange(len(v)).reshape(-1, 4), mats[0], smooth=False)
    for m in mats[1:]: ob.data.materials.append(m)
    ob.data.polygons.foreach_set('material_index', [m for _, m in qs])
    return ob

def up(x0, x1, y0, y1, z): return [(x0, y0, z), (x1, y0, z), (x1, y1, z), (x0, y1, z)]
def wall_y(x0, x1, z0, z1, y): return [(x0, y, z0), (x1, y, z0), (x1, y, z1), (x0, y, z1)]
def glow(c, s): return mat('glow', (.05, .05, .05), 1, Emission=(*lin(c)[:3], 1), Emission_Strength=s)

def dof(c, p, f):
    c.data.dof.use_dof = True
    c.data.dof.focus_distance = (V(p)-c.location).length
    c.data.dof.aperture_fstop = f

def number(txt):
    def f(c, k):
        x, z = -.02, .50
        ink = mat('ink', (.02, .02, .025), .5)
        r = []
        for s in (1, -1):
            y = max(c.surf_y(x+i, z+j) for i in (-.15, 0, .15) for j in (-.12, 0, .12))
            bpy.ops.object.text_add(location=(x, s*(y+.003), z), rotation=(math.pi/2, 0, math.pi if s > 0 else 0))
            t = bpy.context.object
            t.data.body = txt
            t.data.size = .33
            t.data.align_x = t.data.align_y = 'CENTER'
            t.data.offset = .010
            t.data.materials.append(ink)
            r.append(t)
        return r
    return f

def livery(x, y, z, c, m):
    return np.minimum(np.maximum(np.abs(np.abs(y)-.15)-.085, .3-z),
        np.maximum(np.hypot(x+.02, z-.50)-.225, .5-np.abs(y)))

env = bpy.data.objects.new('env', None)
S.collection.objects.link(env)
before = set(S.objects)
road = uneven(mat('road', (.17, .17, .18), .8), 3, .55, .8, .3, stretch=8, still=False)
grass = uneven(mat('grass', (.17, .34, .08), 1), 2, .9, 1, .5, still=False)
red, white = mat('red', (.80, .05, .04), .5), mat('white', (.90, .90, .90), .5)
quads('ground', [(up(-120, 60, -4.2, 8, 0), 0), (up(-120, 60, -60, -4.2, -.01), 1), (up(-120, 60, 8, 80, -.01), 1),
    (up(-120, 60, -3.9, -3.75, .004), 2), (up(-120, 60, 7.4, 7.55, .004), 2)], [road, grass, white])
q = []
for i in range(-80, 40):
    q += [([(i*1.5, -5.1, .06), (i*1.5+1.5, -5.1, .06), (i*1.5+1.5, -4.2, .01), (i*1.5, -4.2, .01)], i % 2),
        ([(i*1.5, 8, .01), (i*1.5+1.5, 8, .01), (i*1.5+1.5, 9, .08), (i*1.5, 9, .08)], i % 2)]
quads('kerb', q, [red, white])
cols = [mat('p', c, .9) for c in ((.85, .15, .12), (.95, .95, .92), (.15, .35, .75), (.98, .75, .10), (.12, .13, .18),
    (.75, .55, .42), (.20, .60, .40))]
q = []
for i in range(-100, 30): q.append((wall_y(i*1.2, i*1.2+1.17, 0, .95, 13), 1 if i % 6 else 0))  # barrier
for r in range(14):  # grandstand full of people
    for i in range(330):
        x = -110+i*.42+U(-.1, .1)
        y = 19+r*.85
        z = 1.6+r*.62
        s = U(.32, .42)
        q.append((wall_y(x, x+s, z, z+U(.5, .75), y), G.choice((0, 1, 1, 2, 3, 4, 4, 5, 6))))
        q.append((wall_y(x+.08, x+s-.08, z+.75, z+.98, y), 5))
for r in range(14): q.append((up(-112, 32, 18.6+r*.85, 19.5+r*.85, 1.4+r*.62), 4))
q += [(up(-112, 32, 17, 34, 13.2), 1), (wall_y(-112, 32, 13.2, 14.0, 17), 2)]
quads('stand', q, cols)
for i in range(12): box((-105+i*12, 17.3, 6.6), (.3, .3, 13.2), white)
for ob in set(S.objects)-before: ob.parent = env
cars = [put('sport', .3, -.9, 0, extra=number('27'), stripefn=livery),
    put('sport', -5.0, 4.9, 1, color=(.05, .20, .62), extra=number('8'), stripefn=livery),
    put('sport', -10.6, -.75, 0, color=(.98, .70, .03), stripe=(.03, .03, .035), stripefn=lambda x, y, z, c,
    m: np.maximum(np.abs(np.abs(y)-.15)-.085, .3-z))]
D = 1.1  # motion blur: how far the surroundings move past the cars while the shutter is open, in metres

def key(ob, path, v0, v1, i):
    for f, v in ((0, v0), (2, v1)):
        getattr(ob, path)[i] = v
        ob.keyframe_insert(path, index=i, frame=f)
    for fc in ob.animation_data.action.fcurves:
        for kp in fc.keyframe_points: kp.interpolation = 'LINEAR'

key(env, 'location', D, -D, 0)
for ob in S.objects:
    if ob.name.startswith('wheel'):
        left = abs(ob.rotation_euler[2]) < 1
        key(ob, 'rotation_euler', .4-(D/.345)*(1 if left else -1), .4+(D/.345)*(1 if left else -1), 1)
        for ch in ob.children:
            ch.cycles.use_motion_blur = True
            ch.cycles.motion_steps = 4
S.frame_set(1)
S.render.use_motion_blur = True
S.render.motion_blur_shutter = 1
S.cycles.motion_blur_position = 'CENTER'
heaven([(.5, (.86, .90, .95)), (.58, (.62, .76, .93)), (1, (.24, .45, .80))], .85)
sun(38, -35, 4.6, (1, .93, .82), 1.5)
c = camera((9.2, -5.6, .85), (-1.5, .25, .72), 56, 960, 640)
dof(c, (1.6, -1.3, .5), 1.6)
film(24, .35, view='Filmic', look='Medium High Contrast', max_bounces=6)
