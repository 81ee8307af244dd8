"""More daytime scenes of the four stories in scenes_day.py: hurricane, court, football, carmaker."""
from press import *
from scenes_day import *
from dressed import pair
import scenes_sport, scenes_places, scenes_world, scenes_cars

def tone(**k):  # changes colours of an existing scene; k: {name of the material: colour}
    for m in bpy.data.materials:
        for n, c in k.items():
            if m.name.split('.')[0] == n:
                m.node_tree.nodes['Principled BSDF'].inputs['Base Color'].default_value = lin(c)

def dark(*names):  # removes objects of an existing scene by name, or all its lamps ('LIGHT')
    for o in list(bpy.data.objects):
        if (o.type == 'LIGHT' and 'LIGHT' in names) or o.name.split('.')[0] in names: bpy.data.objects.remove(o)

def tree(x, y, s=1., c=(.30, .58, .20)):
    cyl((x, y, 0), (x, y, 2.2*s), .13*s, mat('tk', (.52, .38, .26), .9))
    m = mat('tr', c, .9)
    for _ in range(7): ball_object((x+R(-.7, .7)*s, y+R(-.7, .7)*s, (2.6+R(0, 1.5))*s), R(.8, 1.25)*s, m, 20)

# ---- the hurricane
@scene(.3)
def lighthouse_day():  # the lighthouse in the first sunshine after the storm, the sea still rough
    from scenes_world import clouds, lighthouse
    heaven([(.5, (.86, .94, .97)), (.56, (.62, .82, .93)), (.7, (.34, .60, .82)), (1, (.18, .40, .66))], 1.)
    clouds(seed=6, k=1., z=-4, h=130, tint=((.36, .54, .68), (.96, .98, .98)))
    sea(110, 15, 4.4, 20, 1.35, 7, (.03, .40, .45), (0, 48, -1.5))
    w, r = mat('w', (.98, .98, .96), .7), mat('r', (.92, .17, .14), .6)
    x, y = 3, 50
    lighthouse(x, y, w, r, mat('rock', (.42, .40, .38), .9), glow((1, .86, .45), 6))
    [tube_object([(x+2.35*cos(a), y+2.35*sin(a), 22.3) for a in [j*2*pi/24 for j in range(24)]], .05, w, True)]
    [cyl((x+2.35*cos(a), y+2.35*sin(a), 21.4), (x+2.35*cos(a), y+2.35*sin(a), 22.3), .04, w)
        for a in [j*pi/8 for j in range(16)]]
    f = mat('foam', (.97, .99, 1), 1)
    pr = ball_object((0, 0, -50), 1, f, 8).data
    for k in range(7000):
        a = R(-1, 1)
        t = G.random()**1.5
        o = bpy.data.objects.new('sp', pr)
        bpy.context.scene.collection.objects.link(o)
        o.location = (x-9+a*5.5+t*R(-3.5, 3.5), y-5+R(-1, 1), -.5+t*10*(1-a*a*.8))
        o.scale = ((1-t)**1.2*R(.05, .20)+.02,)*3
    sun(40, -52, 4.2, (1, .93, .80), 2)
    cam((-2, 0, 6.2), (2.4, 50, 11.0), 38, 50, 8)

def warnflag(x, z, s, y=0, seed=0):  # a red flag with a black square; two of them warn of a hurricane
    n = 30
    v = [(i/n*s*.95, .10*s*math.sin(i/n*7+seed+j/n)*(i/n)**.6+y, z-j/n*s+.05*s*math.sin(i/n*5+seed)*(i/n))
        for j in range(n+1) for i in range(n+1)]
    me = bpy.data.meshes.new('fl')
    me.from_pydata([(a+x, b, c) for a, b, c in v], [],
        [(j*(n+1)+i, j*(n+1)+i+1, (j+1)*(n+1)+i+1, (j+1)*(n+1)+i) for j in range(n) for i in range(n)])
    me.materials.append(mat('red', (.95, .12, .10), .7))
    me.materials.append(mat('blk', (.05, .05, .07), .7))
    me.polygons.foreach_set('material_index',
        [int(n/3 <= j < 2*n/3 and n/3 <= i < 2*n/3) for j in range(n) for i in range(n)])
    me.polygons.foreach_set('use_smooth', [True]*n*n)
    o = bpy.data.objects.new('fl', me)
    bpy.context.scene.collection.objects.link(o)

@scene(.3)
def warning_flags():  # two warning flags at the lifeguards' tower
    from scenes_world import clouds
    heaven([(.5, (.84, .93, .96)), (.56, (.60, .80, .91)), (.7, (.34, .58, .80)), (1, (.18, .40, .66))], 1.)
    clouds(seed=11, k=1., z=-4, h=130, tint=((.38, .55, .68), (.96, .98, .98)))
    sea(110, 14, 3.2, 17, 1.35, 9, (.04, .42, .46), (0, 68, -.5))
    plane(-60, 60, -12, 13.5, uneven(mat('sand', (.96, .85, .62), .9), 1, .8, 1, .5, .04, 5))
    w, t, o_ = mat('w', (.98, .98, .97), .6), mat('t', (.10, .66, .72), .6), mat('o', (.99, .60, .14), .6)
    with group(-2.6, 7.5, 0, rot=(0, 0, 16)):
        for a in (1, -1):
            for b in (1, -1): cyl((a*1.05, b*.95, 0), (a*.95, b*.85, 2), .08, w)
        cyl((-1, -.9, .2), (1, -.9, 1.9), .04, w)
        cyl((1, -.9, .2), (-1, -.9, 1.9), .04, w)
        block((0, -.3, 2.03), (2.8, 2.9, .12), w, .02)
        for i in range(8): block((0, .25, 2.12+i*.24+.12), (2.0, 1.7, .235), (t, w)[i % 2], .01)
        block((0, -.62, 3.15), (1.3, .06, 1.0), mat('win', (.16, .34, .46), .1), .02)
        block((0, -.66, 2.6), (1.5, .08, .07), w, .01)
        for s in (1, -1): block((0, .2+s*.55, 4.42), (2.5, 1.28, .09), o_, .01, (-s*24, 0, 0))
        for z in (2.55, 2.95):
            tube_object([(-1.35, -.4, z), (-1.35, -1.7, z), (1.35, -1.7, z), (1.35, -.4, z)], .03,
                w).data.splines[0].order_u = 2
        for a in (-1.35, -.45, .45, 1.35): cyl((a, -1.7, 2.05), (a, -1.7, 2.95), .03, w)
        for i in range(7): block((0, -1.95-i*.26, 1.85-i*.26), (.8, .26, .05), w, .01)
        ring((1.35, -1.76, 2.5), .20, .32, .09, mat('lr', (.96, .25, .18), .5), (90, 0, 0))
    cyl((.75, 6.4, 0), (.75, 6.4, 6.0), .05, w)
    ball_object((.75, 6.4, 6.0), .09, o_, 20)
    warnflag(.80, 5.85, 1.45, 6.4, .5)
    warnflag(.80, 4.25, 1.45, 6.4, 1.9)
    gale(5.0, 12, 30, .85)
    gale(7.6, 16, 150, .95)
    gale(-9.0, 14, 80, .95)
    rain(300, (-8, 9), (2, 12), (0, 8), .5, .9, .004, .8, (1, 1, 1))
    sun(40, -38, 4.2, (1, .93, .80), 2)
    cam((0, -4.2, 1.7), (.05, 7, 3.5), 33, 10, 8)

# ---- the court
@scene(.25, up=0.02)
def jet_day():  # by day: the jet in which the singer's husband may leave
    scenes_places.jet()
    c = bpy.context.scene.camera
    c.data.lens = 39
    c.data.shift_x = -.06
    c.data.shift_y = 0
    dark('LIGHT', 'b')
    day()
    puffs(320, (40, 110), (-190, 190), 8, 1.2)
    tone(apron=(.66, .68, .71), plane=(.98, .98, .98))
    plane(-500, 500, 120, 900, mat('gr', (.44, .68, .28), .9), .03)
    sun(42, -40, 4.3, (1, .93, .80), 1.5)
    area((-5, -6, 5), (0, 4, 1), 200, 4, 2)

@scene(.25)
def scales_day():  # the scales of justice on a light desk
    scenes_places.scales()
    dark('LIGHT')
    tone(desk=(.96, .86, .72), sh=(.98, .96, .92))
    world((.92, .95, 1), .55)
    area((-1.4, -1.3, 1.9), (0, .3, .35), 95, .7, col=(1, .93, .82))
    area((1.6, -1.2, 1.3), (0, .3, .4), 30, 1)

# ---- football
@scene(.25)
def benched():  # the suspended player, number 18, watches from the edge of the pitch
    day()
    puffs(260, (70, 110), (-160, 170), 6)
    pitch(70, -10, 38, 5, **GREEN)
    dayarena(40)
    sideline(2.2, .12)
    p = dict(P['hips'], head=((0, 1, .30), (0, -.30, 1)))
    e, h = person(p, .18, 0, 176, kit=BLUE, **PLAYER, hair='short02', skin=(.70, .47, .34))
    number('18', .18, 0, h, 176)
    for x, y, r, k, q in ((-3.6, 12, 70, RED, 'walk'), (-1.9, 14, -60, BLUE, 'walk'), (3.6, 13, 120, RED, 'kick'),
            (5.6, 18, -40, BLUE, 'hips')):
        person(q, x, y, r, kit=k, **PLAYER, hair='short04')
    fit('ballonFoot', .22, (2.9, 12.6, .12))
    sun(46, -38, 4.2, (1, .94, .82), 1.5)
    area((-2, -4, 4), (0, 0, 1), 90, 2)
    cam((.02, -2.9, 1.5), (.12, 2, 1.38), 44, (.1, -.1, 1.3), 2.8)

@scene(.3)
def locker_day():  # the dressing room by day
    scenes_sport.locker()
    dark('LIGHT')
    tone(wall=(.62, .84, .92), d=(.30, .46, .62), f=(.84, .87, .90), w=(.95, .78, .54), cl=(.12, .36, .86))
    world((.92, .96, 1), .75)
    area((-2.5, -2.6, 2.8), (0, 1, 1.2), 130, 1.2, col=(1, .94, .84))
    area((2.5, -2, 2.6), (0, 1, 1), 50, 1.5)

@scene(.25, up=0.05)
def corner_day():  # the corner flag and the ball in front of full stands
    scenes_sport.corner_flag()
    dark('LIGHT', 'stand', 'pitch', 'g', 'block')
    grass(-6, 6, -2.4, 22, 230000, .032, .0045, False, ((.22, .46, .12), (.46, .70, .24)))
    day()
    puffs(260, (55, 100), (-160, 170), 6)
    pitch(60, -8, 46, 5, **GREEN)
    dayarena(48)
    sun(44, -40, 4.2, (1, .94, .82), 1.5)
    area((-2, -4, 3), (0, 0, .6), 40, 2)

# ---- the carmaker
def robot(x, y, rot, a=35, b=70, c=(.99, .52, .10)):
    o_, k, w = mat('rb', c, .35, Clearcoat=.5), mat('rk', (.16, .18, .22), .5), mat('rw', (.95, .95, .95), .4)
    with group(x, y, 0, rot=(0, 0, rot)):
        lathe_object([(0, 0), (.46, 0), (.46, .16), (.34, .22), (.30, .62), (0, .62)], k, (0, 0, 0), 48)
        lathe_object([(0, .60), (.36, .60), (.36, .82), (.28, .98), (0, .98)], o_, (0, 0, 0), 48)
        p = V((0, 0, 1.0))
        d = V((sin(rad(a)), 0, cos(rad(a))))
        q = p+d*1.35
        e = V((sin(rad(a+b)), 0, cos(rad(a+b))))
        r_ = q+e*1.15
        for u, rr in ((p, .25), (q, .21)):
            cyl(u+V((0, -.24, 0)), u+V((0, .24, 0)), rr, k, seg=40)
            cyl(u+V((0, -.27, 0)), u+V((0, .27, 0)), rr*.55, w, seg=32)
        cyl(p, q, .19, o_, .15, 32)
        cyl(q-e*.30, r_, .15, o_, .095, 32)
        cyl(r_, r_+V((.03, 0, -.28)), .07, k, .05, 24)
        ball_object(r_+V((.03, 0, -.32)), .05, glow((1, .90, .60), 8), 16)

@scene(.25, up=0.09)
def robots():  # robots on the assembly line, which is still running
    world((.92, .96, 1), .70)
    plane(-14, 14, -14, 46, uneven(mat('f', (.80, .85, .88), .3), 1, .15, .35))
    wl = mat('w', (.95, .97, .98), .8)
    for s in (1, -1): quads('s', [(side(-14, 46, 0, 8, s*9), 0)], [wl])
    quads('e', [(wall(-9, 9, 0, 8, 46), 0)], [mat('e', (.60, .84, .92), .8)])
    bm = mat('bm', (.16, .60, .74), .5)
    for i in range(9):
        y = -6+i*6
        block((0, y, 7.2), (18, .22, .5), bm, .02)
        for s in (1, -1): block((s*8.8, y, 3.6), (.3, .3, 7.2), bm, .02)
        for s in (1, -1): block((s*4.2, y+3, 7.6), (3.6, 3.6, .06), glow((1, .99, .96), 2.2), 0)
    block((0, 14, .12), (2.5, 60, .24), mat('cv', (.30, .34, .40), .5), .02)
    for s in (1, -1): block((s*1.42, 14, .14), (.12, 60, .28), mat('yl', (.99, .76, .12), .5), .01)
    for y, c in ((1.6, (.98, .98, .97)), (7.6, (.12, .52, .86)), (13.6, (.98, .98, .97)), (19.6, (.96, .36, .14))):
        car('hatch', 0, y, -90, .24, h=.012 if y < 2 else .02, lit=1.2, color=c, **EV)
    for i, y in enumerate((2.6, 8.6, 14.6, 20.6)):
        robot(-2.75, y, 0, 18+i*3, 74)
        robot(2.75, y+.2, 180, 26-i*3, 66)
    area((-4, -6, 6.5), (0, 2, .8), 500, 4, 2, (1, .97, .92))
    area((4, 2, 7), (0, 5, .8), 260, 4, 2)
    cam((-1.5, -6.4, 2.0), (.05, 3, 1.75), 35, (0, 0, .9), 5.6)

@scene(.25, up=0.07)
def showroom_day():  # one car in a bright showroom
    day(1.1)
    puffs(260, (30, 80), (-160, 170), 6)
    plane(-14, 14, -14, 7, uneven(mat('f', (.93, .93, .92), .1), .8, .06, .16))
    wl = mat('w', (.98, .98, .97), .7)
    plane(-14, 14, -14, 7, wl, 4.6)
    block((8.2, 0, 2.3), (.1, 14, 4.6), mat('w2', (.99, .80, .52), .8), 0)
    for x in range(-14, 15, 3): block((x, 7, 2.3), (.08, .14, 4.6), mat('fr', (.98, .98, .98), .4), 0)
    block((0, 7, 4.4), (28, .3, .4), mat('fr', (.98, .98, .98), .4), 0)
    plane(-400, 400, 7, 500, mat('lawn', (.46, .70, .28), .95), -.05)
    for x in (-12, -7.5, -3.5, 3, 7, 12): tree(x, 17+R(-2, 4), R(.8, 1.2))
    lathe_object([(2.55, 4.45), (2.75, 4.45), (2.75, 4.55), (2.55, 4.55)], glow((1, .97, .92), 5), (0, 1.5, 0), 96)
    lathe_object([(0, 0), (3.1, 0), (3.1, .12), (0, .12)], mat('pl', (.30, .72, .80), .25), (0, 1.5, 0), 96)
    car('sedan', 0, 1.5, 213, .12, lit=1, color=(.97, .80, .14), **EV)
    place('ficus', 6.9, 5.2, 0)
    place('mid-century-chair', 5.6, 3.7, 210)
    sun(34, 150, 3.2, (1, .92, .78), 1.5)
    area((-5, -6, 4.2), (0, 1.5, .5), 330, 5, 1.5)
    area((4, -5, 4.2), (0, 1.5, .5), 120, 3, 1.5)
    cam((-1.2, -6.6, 1.45), (.25, 2, 1.35), 35, (0, 0, .8), 5.6)

def curve3(pts, r, m):
    c = tube_object(pts, r, m, res=3)
    c.data.splines[0].order_u = 2
    return c

@scene(.25)
def model_desk():  # a model car on a sheet of paper with the curve of the falling share price
    world((.92, .95, 1), .70)
    plane(-3, 3, -2, 3, mat('t', (.52, .82, .86), .5))
    pp = mat('paper', (.99, .99, .98), .8)
    red, gl = mat('red', (.95, .16, .18), .5), mat('gl', (.80, .86, .92), .8)
    with group(-.02, .0, 0, rot=(0, 0, -9)):
        block((0, 0, .001), (.44, .30, .002), pp, .0005)
        for i in range(8): block((0, -.11+i*.032, .0022), (.39, .0010, .0004), gl, 0)
        for i in range(9): block((-.19+i*.0475, .003, .0022), (.0010, .225, .0004), gl, 0)
        curve3([(-.19, .080, .003), (-.155, .098, .003), (-.12, .070, .003), (-.085, .082, .003), (-.04, .035, .003),
            (-.005, .048, .003), (.05, -.022, .003), (.085, -.008, .003), (.13, -.075, .003), (.165, -.098, .003)],
            .0030, red)
        a = V((.180, -.107, .003))
        quads('ar',
            [([a+V((.016, -.010, 0)), a+V((-.004, .018, 0)), a+V((-.010, .002, 0)), a+V((-.022, -.010, 0))], 0)], [red])
    e = car('hatch', 0, 0, 0, lit=1.2, color=(.98, .38, .10), **EV)
    e.scale = (.044,)*3
    e.location = (.060, .045, .0025)
    e.rotation_euler = (0, 0, rad(208))
    lathe_object([(0, 0), (.030, 0), (.036, .055), (.0335, .055), (.028, .006), (0, .006)],
        mat('cup', (.99, .99, .98), .3), (-.235, .215, 0), 56)
    lathe_object([(0, .046), (.0330, .046)], mat('cof', (.28, .13, .06), .15), (-.235, .215, 0), 56)
    d = V((.82, .57, 0))
    p = V((-.235, -.125, .006))
    k = mat('pen', (.12, .22, .42), .3)
    cyl(p, p+d*.11, .0048, k)
    cyl(p-d*.012, p, .0008, mat('tip', (.9, .75, .4), .2, Metallic=1), .0045)
    cyl(p+d*.11, p+d*.118, .005, mat('tp', (.9, .75, .4), .2, Metallic=1))
    with group(.245, .16, .0, rot=(0, 0, 24)):
        block((0, 0, .008), (.11, .16, .016), mat('nb', (.99, .74, .20), .6), .004)
        block((.001, 0, .008), (.109, .156, .011), pp, .001)
    area((-.8, .5, 1.0), (0, 0, 0), 16, .22, col=(1, .93, .82))
    area((.8, -.5, .9), (0, 0, 0), 4.5, .6)
    cam((-.02, -.44, .285), (.015, .025, .016), 46, (.04, .0, .02), 8, .01)

@scene(.25, up=0.02)
def shares_bars():  # a bar chart of the falling share price with an arrow downwards, and the car in front
    world((.95, .96, 1), .75)
    plane(-30, 30, -20, 6, mat('f', (1, .92, .72), .5))
    quads('w', [(wall(-30, 30, 0, 20, 6), 0)], [mat('w', (1, .86, .46), .9)])
    cs = [(.10, .58, .72), (.12, .62, .74), (.20, .68, .78), (.99, .62, .26), (.98, .48, .22), (.96, .34, .20),
        (.94, .22, .20)]
    hs = (4.3, 4.6, 3.7, 3.1, 2.2, 1.5, .85)
    for i, (c, h) in enumerate(zip(cs, hs)): block((-3.9+i*1.3, 3.2, h/2), (.92, .92, h), mat('c', c, .45), .06)
    pts = [(-4.3, 2.5, 5.1), (-2.9, 2.5, 5.35), (-1.0, 2.5, 4.0), (.1, 2.5, 4.1), (3.0, 2.5, 1.95)]
    red = mat('red', (.92, .10, .16), .4)
    curve3(pts, .12, red)
    for p in pts[:-1]: ball_object(p, .12, red, 20)
    d = (V(pts[-1])-V(pts[-2])).normalized()
    cyl(V(pts[-1])-d*.05, V(pts[-1])+d*.62, .34, red, .001, 40)
    car('sedan', .1, .2, 206, lit=1.2, color=(.98, .98, .97), **EV)
    area((-5, -7, 7), (0, 1, 1), 700, 3, 3, (1, .95, .86))
    area((6, -4, 5), (0, 1, 1), 200, 3, 2)
    cam((.2, -9.8, 2.6), (.0, 2, 2.25), 40, (0, 0, .9), 8)

@scene(.25)
def headquarters():  # the carmaker's head office in the sun
    day()
    puffs(300, (70, 120), (-180, 190), 7, 1.2)
    plane(-300, 300, -60, 400, mat('lawn', (.44, .68, .27), .95))
    plane(-7, 7, -60, 20, mat('drive', (.90, .88, .84), .8), .02)
    plane(-200, 200, 0, 7, mat('road', (.62, .65, .69), .8), .03)
    [plane(x, x+2, 3.4, 3.6, mat('l', (.98, .98, .98), .7), .04) for x in range(-80, 80, 5)]
    w = mat('slab', (.99, .99, .98), .5)
    def floor(cx, cy, a, b, z, h, m, n=96):
        v = [(cx+a*abs(cos(t))**.55*(1 if cos(t) > 0 else -1), cy+b*abs(sin(t))**.55*(1 if sin(t) > 0 else -1), q)
            for q in (z, z+h) for t in [2*pi*i/n for i in range(n)]]
        return obj('fl', v,
            [(i, (i+1) % n, (i+1) % n+n, i+n) for i in range(n)]+[tuple(range(n))[::-1], tuple(range(n, 2*n))], m)
    gm = mat('glass', (.22, .52, .72), .06, Specular=.8)
    for k, (cx, a) in enumerate(((0, 21), (2.4, 19), (-1.8, 17), (1.2, 14.5), (-1.0, 11))):
        z = k*3.7
        floor(cx, 34, a-.9, 9.0-k*.5, z+.2, 3.3, gm)
        floor(cx, 34, a, 10-k*.5, z+3.4, .55, w)
        for i in range(-11, 12):
            x = cx+i*(a-1.5)/12
            block((x, 34-(9.0-k*.5)-.02, z+1.9), (.10, .12, 3.1), w, 0)
    [tree(x, y, s) for x, y, s in ((-24, 20, 1.6), (-18, 15, 1.2), (19, 15, 1.3), (25, 21, 1.7), (-30, 27, 1.6),
        (31, 28, 1.8), (-11.5, 13, .9), (12, 13, .9))]
    [ball_object((s*(8.4+i*1.3), 11.5, .35), .62, mat('hg', (.26, .54, .20), .9), 16) for s in (1, -1)
        for i in range(6)]
    car('hatch', 3.2, 1.7, 180, .03, lit=1, color=(.96, .30, .12), **EV)
    car('sedan', -7.5, 5.2, 0, .03, lit=1, h=.014, color=(.98, .98, .97), **EV)
    sun(44, -42, 4.3, (1, .93, .80), 1.2)
    cam((3.5, -17, 3.0), (.2, 20, 7.3), 33)

@scene(.2)
def plug_day():  # the charging plug in the car's side, by day
    day(.9)
    plane(-60, 60, -30, 90, mat('road', (.72, .74, .77), .7))
    car('sedan', 0, 0, 0, h=.010, color=(.10, .58, .72), **EV)
    c = cars_().CARS['sedan']
    x, z = -1.62, .76
    y = -c.surf_y(x, z)
    k, g = mat('k', (.96, .96, .96), .35), glow((.1, .9, .5), 2.2)
    lathe_object([(.055, 0), (.068, 0), (.070, .006), (.055, .006)], mat('r', (.7, .72, .75), .2, Metallic=1),
        (x, y-.004, z), 48, (90, 0, 0))
    lathe_object([(.056, .007), (.060, .007)], g, (x, y-.004, z), 48, (90, 0, 0))
    lathe_object([(0, 0), (.046, 0), (.046, .05), (.036, .07), (.034, .13), (.028, .16), (0, .16)], k, (x, y, z), 40,
        (80, 0, 0))
    tube_object([(x, y-.15, z-.02), (x-.01, y-.30, z-.08), (x-.03, y-.38, z-.32), (x-.08, y-.34, z-.75),
        (x-.5, y-.5, .02)], .016, mat('cb', (.98, .50, .14), .5))
    lathe_object([(.0362, .075), (.0362, .085)], g, (x, y, z), 40, (80, 0, 0))
    for q in (-9, -6.5, -3.5, -.5, 2, 5): tree(q, 9+R(0, 5), R(.8, 1.1))
    plane(-60, 60, 5, 90, mat('lawn', (.46, .70, .28), .95), .01)
    sun(40, -35, 3.6, (1, .92, .78), 2)
    area((-2.5, -2.5, 2.2), (x, y, z), 40, 1.5)
    cam((x-1.05, y-1.25, 1.12), (x+.16, y, z+.0), 42, (x, y-.05, z), 3.2)

def cars_():
    import cars
    return cars

@scene(.25, up=0.05)
def transporter():  # new cars on their way along the coast
    day()
    puffs(320, (34, 90), (-190, 190), 8, 1.1)
    plane(-300, 300, -40, 9, uneven(mat('road', (.56, .59, .63), .7), .8, .6, .9))
    plane(-600, 600, 9, 900, mat('sea', (.08, .50, .66), .15), -1.)
    w, o_, k, gm = mat('w', (.98, .98, .98), .35, Clearcoat=.5), mat('o', (.97, .40, .13), .4), mat('k',
        (.09, .10, .12), .6), mat('gl', (.12, .22, .30), .06)
    [plane(x, x+2.4, -1.8, -1.62, mat('l', (.98, .98, .98), .7), .006) for x in range(-60, 60, 5)]
    tube_object([(-60, 7.6, .8), (60, 7.6, .8)], .07, w)
    [cyl((x, 7.6, 0), (x, 7.6, .8), .06, w) for x in range(-50, 51, 3)]
    def wheels(x, y=2.2):
        for s in (1, -1): cyl((x, y+s*1.22-.16, .50), (x, y+s*1.22+.16, .50), .50, k, seg=40)
        cyl((x, y-1.40, .50), (x, y-1.36, .50), .27, mat('hub', (.85, .87, .9), .3, Metallic=.8), seg=32)
    with group(0, 0, 0):
        block((-8.9, 2.2, 1.95), (2.1, 2.5, 2.5), o_, .22)
        block((-9.72, 2.2, 2.45), (.55, 2.2, .95), gm, .10)
        block((-9.05, .94, 2.40), (1.0, .06, .85), gm, .05)
        block((-9.0, 2.2, .80), (2.3, 2.45, .5), k, .08)
        block((-8.7, 2.2, 3.45), (1.5, 2.2, .55), o_, .2)
        [wheels(x) for x in (-9.1, -6.4, 3.0, 4.3)]
        block((-7.4, 2.2, .72), (3.4, 1.2, .26), k, .03)
        block((-9.98, 2.2, 1.05), (.10, 1.9, .22), mat('lp', (.98, .98, .96), .3), .03)
        for z in (.95, 2.95):
            block((-.9, 2.2, z), (12.6, 2.45, .14), w, .02)
            block((-.9, .96, z), (12.6, .05, .24), o_, .01)
        for x in (-7.0, -2.8, 1.4, 5.3): [block((x, 2.2+s*1.2, 1.95), (.12, .10, 2.1), w, .01) for s in (1, -1)]
    base = [stock(car('hatch', 0, 0, h=.014, color=c, **EV))
        for c in ((.98, .98, .97), (.99, .74, .12), (.12, .52, .84), (.30, .74, .66))]
    for z, o in ((1.03, (0, 2, 3)), (3.03, (1, 0, 2))):
        for i, q in enumerate(o):
            again(base[q], -4.9+i*4.15, 2.2, 180)
            bpy.data.objects[-1] if 0 else None
        for ob in [a for a in bpy.data.objects if a.name.startswith('copy') and a.location.z == 0]: ob.location.z = z
    sun(42, -34, 4.3, (1, .93, .80), 1.2)
    area((-8, -9, 5), (-3, 2, 2), 300, 4, 3)
    cam((-8.2, -13.5, 2.3), (-2.9, 4, 2.75), 35, 14, 8)

@scene(.25, up=0.08)
def downhill():  # a car on a steep road, and a warning sign
    day()
    puffs(320, (50, 100), (-190, 190), 7, 1.1)
    a = -7.5
    T = lambda x: x*math.tan(rad(a))
    w = mat('w', (.98, .98, .98), .5)
    q = lambda x0, x1, y0, y1, dz=0: [(x0, y0, T(x0)+dz), (x1, y0, T(x1)+dz), (x1, y1, T(x1)+dz), (x0, y1, T(x0)+dz)]
    quads('road', [(q(-60, 60, -2.6, 4.4), 0)], [uneven(mat('road', (.46, .49, .54), .7), .8, .6, .9)])
    quads('v', [(q(-60, 60, 4.4, 16, -.05), 0), (q(-60, 60, -40, -2.6, -.05), 0)], [mat('lawn', (.50, .72, .28), .95)])
    quads('l', [(q(x, x+2, .8, .95, .008), 0) for x in range(-50, 50, 4)]+[(q(-60, 60, 4.1, 4.22, .008), 0),
        (q(-60, 60, -2.4, -2.28, .008), 0)], [w])
    plane(-900, 900, 16, 900, mat('sea', (.08, .52, .68), .15), -9)
    for x in range(-40, 41, 3): cyl((x, 5.2, T(x)), (x, 5.2, T(x)+.75), .06, w)
    tube_object([(-60, 5.2, T(-60)+.72), (60, 5.2, T(60)+.72)], .07, w)
    e = car('hatch', -.4, 2.4, 0, 0, lit=1.2, color=(.96, .28, .14), **EV)
    e.rotation_euler = (0, rad(-a), 0)
    e.location.z = T(-.4)+.01
    with group(3.4, 5.9, T(3.4)):
        cyl((0, 0, 0), (0, 0, 2.5), .05, mat('st', (.8, .82, .85), .3, Metallic=.7))
        s = 1.06
        for y, z_, m in ((-.06, 1.15, mat('rd', (.92, .12, .12), .5)), (-.07, .80, mat('wh', (.99, .99, .98), .6))):
            obj('tri', [(x*z_, y, 2.95+zz*z_) for x, zz in ((-.62*s, -.40*s), (.62*s, -.40*s), (0, .68*s))],
                [(0, 1, 2)], m)
        obj('sl', [(-.30, -.08, 2.70), (.34, -.08, 2.70), (-.30, -.08, 3.02)], [(0, 1, 2)],
            mat('bk', (.05, .05, .07), .6))
    sun(44, -38, 4.3, (1, .93, .80), 1.2)
    area((-5, -8, 5), (0, 2, .6), 200, 4)
    cam((.6, -7.2, 1.75), (.7, 4, 1.32), 36, (0, 1.5, .7), 6)

@scene(.25)
def trader_day():  # a trader, hands on his head, in front of a chart of the falling share price
    world((.92, .95, 1), .62)
    plane(-8, 8, -6, 4, mat('f', (.90, .84, .74), .5))
    quads('w', [(wall(-8, 8, 0, 5, 2.6), 0)], [mat('w', (.58, .82, .90), .9)])
    block((.45, 2.5, 1.72), (3.9, .08, 2.2), mat('fr', (.98, .98, .98), .4), .04)
    block((.45, 2.45, 1.72), (3.72, .02, 2.02), glow((.97, .98, 1), .9), 0)
    gl = glow((.80, .87, .94), .9)
    for i in range(8): block((.45, 2.435, .9+i*.24), (3.5, .004, .010), gl, 0)
    red = glow((.93, .13, .17), .9)
    pts = [(-1.3, 2.42, 2.28), (-1.0, 2.42, 2.44), (-.75, 2.42, 2.26), (-.45, 2.42, 2.38), (-.1, 2.42, 2.0),
        (.2, 2.42, 2.1), (.7, 2.42, 1.62), (1.0, 2.42, 1.74), (1.5, 2.42, 1.18), (1.75, 2.42, 1.26), (2.1, 2.42, .98)]
    curve3(pts, .028, red)
    quads('ar', [([(a[0], 2.43, .88), (b[0], 2.43, .88), (b[0], 2.43, b[2]), (a[0], 2.43, a[2])], 0) for a,
        b in zip(pts, pts[1:])], [glow((1, .80, .79), .9)])
    ball_object(pts[-1], .06, red, 24)
    e, h = person(
        dict(P['stand'], head=((0, 1, .12), (0, -.12, 1)),
        **pair('arm', dict(to=(.75, 15.6, 1.1), pole=(1, -.4, .2), fingers=(-.5, .6, -.3), palm=(-.5, -.2, -.8),
        curl=.3))), -.35, .3, 178, wear=('male_elegantsuit01', 'shoes02'), hair='short02',
        tint=((.16, .30, .55), (.1, .1, .1)))
    area((-3, -3, 3.6), (0, 1, 1.3), 150, 1.5, col=(1, .94, .85))
    area((3, -2, 3), (0, 1, 1.3), 60, 1.5)
    cam((.45, -2.9, 1.55), (.25, 2, 1.52), 38, (0, .6, 1.4), 5.6)

@scene(.25, up=0.09)
def veiled():  # the car model that is a year late, still under a cloth
    from scipy import ndimage as ni
    world((.92, .95, 1), .62)
    plane(-20, 20, -14, 9, uneven(mat('f', (.97, .93, .88), .15), .8, .08, .2))
    quads('w', [(wall(-20, 20, 0, 9, 8.6), 0)], [mat('bk', (.99, .74, .42), .8)])
    for i, (r, c) in enumerate(((4.5, (1, .82, .55)), (3.7, (1, .90, .72)))):
        lathe_object([(0, 0), (r, 0), (r, .12), (0, .12)], mat('disc', c, .7), (0, 8.5-i*.22, 2.1), 128, (90, 0, 0))
    lathe_object([(0, 0), (3.5, 0), (3.5, .16), (3.45, .20), (0, .20)], mat('pl', (.99, .99, .98), .2), (0, 2, 0), 128)
    e, v = cars_().build('hatch', .02)
    v = np.array(v)
    [bpy.data.objects.remove(o) for o in list(e.children_recursive)]
    st = .02
    nx, ny = 340, 240
    H = np.zeros((ny, nx))
    ix, iy = ((v[:, 0]/st)+nx/2).astype(int), ((v[:, 1]/st)+ny/2).astype(int)
    np.maximum.at(H, (iy, ix), v[:, 2])
    H = ni.grey_closing(H, 9)
    D = H.copy()
    y, x = np.mgrid[-40:41, -40:41]
    k = -np.hypot(x, y)*st*3.2
    D = ni.grey_dilation(H, structure=np.where(np.hypot(x, y) <= 40, k, -9))
    D = ni.gaussian_filter(D, 2.2)
    yy, xx = np.mgrid[0:ny, 0:nx]
    a = np.arctan2((yy-ny/2)*1.7, xx-nx/2)
    low = np.clip(1-D/.95, 0, 1)*(D > .0)
    F = np.sin(a*34+2*np.sin(a*5))+.6*np.sin(a*57+1+np.sin(a*9))
    D = np.clip(D+F*.11*low**1.1*np.clip(D*5, 0, 1), 0, 9)
    keep = D > .012
    P3 = np.stack([(xx-nx/2)*st, (yy-ny/2)*st, D+.012], -1).reshape(-1, 3)
    f = [(j*nx+i, j*nx+i+1, (j+1)*nx+i+1, (j+1)*nx+i) for j in range(ny-1) for i in range(nx-1) if keep[j, i]
        or keep[j+1, i+1]]
    m = mat('silk', (.10, .45, .82), .38, Sheen=.8)
    o = obj('cloth', P3.tolist(), f, m, True)
    o.location = (0, 2, .20)
    o.rotation_euler = (0, 0, rad(212))
    s = o.modifiers.new('s', 'SMOOTH')
    s.iterations = 3
    area((-4, -5, 6.5), (0, 2, .7), 620, 3, 2, (1, .96, .9))
    area((5, -3, 6), (0, 2, .7), 220, 3, 2)
    cam((-1.0, -6.8, 1.9), (.0, 2, 1.18), 45, (0, .8, .9), 5.6)

# ---- existing scenes, now by day
@scene(.25)
def court_day():
    scenes_places.court()
    dark('LIGHT')
    day()
    puffs(260, (90, 170), (-150, 150), 6, 1.2)
    tone(stone=(.98, .91, .77), pv=(.90, .84, .72), door=(.30, .20, .14))
    sun(42, -52, 4.4, (1, .92, .78), 1.5)

@scene(.2)
def ticket_day():
    scenes_world.passports(False)
    tone(t=(.50, .82, .86))
    area((-.8, .5, 1.0), (0, 0, 0), 7, .3, col=(1, .95, .86))

@scene(.25)
def lot_day():
    scenes_cars.ev_lot()
    tone(road=(.62, .66, .71))
    world((.80, .90, 1), .8)
