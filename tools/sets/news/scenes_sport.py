"""Football and cricket."""
from press import *
from dressed import P
RED, BLUE, WHITE = ((.72, .04, .06), (.92, .92, .92), (.72, .04, .06)), ((.08, .22, .62), (.08, .16, .42),
    (.92, .92, .92)), ((.93, .93, .92), (.08, .10, .16), (.93, .93, .92))
PLAYER = dict(wear=('shoes02',), tint=((.95, .95, .95),))
line = lambda: mat('line', (.93, .95, .93), 1)

def number(s, x, y, h, rot, size=.27):  # a number on a player's back
    bpy.context.view_layer.update()
    a = rad(rot)
    d = V((-sin(a), cos(a), 0))
    o = text(s, (0, 0, 0), size, mat('num', (.95, .95, .95), .8), (0, 0, 0))
    me = bpy.data.meshes.new_from_object(o.evaluated_get(bpy.context.evaluated_depsgraph_get()))
    bpy.data.objects.remove(o)
    q = bpy.data.objects.new('num', me)
    bpy.context.scene.collection.objects.link(q)
    q.matrix_world = M4.Translation(V((x, y, h['head'].z-.30))+d*.5) @ M4.Rotation(a+pi, 4, 'Z') @ M4.Rotation(pi/2, 4,
        'X')
    t = [o for o in bpy.data.objects if o.name.startswith('shirt') and (o.parent.location-V((x, y, 0))).length < .01][0]
    w = q.modifiers.new('s', 'SHRINKWRAP')
    w.target = t
    w.wrap_method = 'PROJECT'
    w.use_project_z = True
    w.use_negative_direction = w.use_positive_direction = True
    w.offset = .016

def night(top=(.02, .04, .09), k=1.): heaven([(.5, (.10, .15, .27)), (.6, (.05, .08, .17)), (1, top)], k)

def arena(y=34, empty=False, rows=22, seat=(.16, .28, .55), dens=1., x=60):
    stand(-x, x, y, rows, empty, seat=seat, dens=dens)
    floods(y+8, 26, (-30, 0, 30), n=(8, 2), s=1.0)
    block((0, y-2.2, .55), (2*x, .12, 1.0), mat('board', (.10, .16, .34), .4), 0)
    for i in range(-6, 7):
        block((i*9.2, y-2.28, .55), (8.6, .02, .8),
            glow([(.10, .35, .95), (.95, .25, .20), (.05, .65, .55), (.95, .75, .15)][i % 4], .55), 0)

def sideline(y, w=.12): plane(-60, 60, y, y+w, line(), .012)

@scene(.3)
def stadium_empty():  # the ball on the centre spot of an empty stadium
    night()
    pitch(66, -20, 32, 6)
    arena(34, True, 24)
    lathe_object([(9.15, .012), (9.27, .012)], line(), (0, 6, 0), 128)
    plane(-.06, .06, -20, 32, line(), .012)
    fit('ballonFoot', .36, (.0, -.2, .18), (30, 20, 40))
    grass(-5, 5, -3.4, 13, 190000, .035, .0055, False)
    sun(60, 20, .5, (.8, .88, 1), 20)
    area((-12, -10, 16), (0, 0, 0), 5200, 3, col=(.95, .97, 1))
    area((14, 18, 18), (0, 0, 0), 5200, 3, col=(1, .97, .92))
    cam((-.25, -3.1, .62), (.12, 10, 2.4), 32, (0, -.2, .18), 3.2, .24)

@scene(.3)
def tunnel():  # a player walks out of the tunnel into the light, seen from behind
    heaven([(.5, (.75, .84, .95)), (.7, (.42, .60, .85)), (1, (.25, .42, .75))], 1.1)
    wallm = mat('w', (.20, .22, .27), .55)
    fl = uneven(mat('f', (.10, .10, .12), .3), 2, .08, .3)
    plane(-2.1, 2.1, -9, 7, fl)
    [quads('s', [(side(-9, 7, 0, 2.9, s*2.1), 0)], [wallm]) for s in (1, -1)]
    plane(-2.1, 2.1, -9, 7, mat('c', (.12, .13, .16), .8), 2.9)
    block((0, 7.3, 6), (30, .5, 6.2), wallm, 0)
    [block((s*8.6, 7.3, 1.5), (13, .5, 3), wallm, 0) for s in (1, -1)]
    for s in (1, -1): quads('b', [(side(-9, 7, 1.25, 1.36, s*2.085), 0)], [mat('st', (.75, .05, .08), .5)])
    for i in range(4): block((0, -6+i*3.6, 2.88), (1.2, .10, .03), glow((.85, .92, 1), 2.2 if i > 1 else .8), 0)
    with group(0, 7.6, 0): pitch(60, 0, 40, 5)
    stand(-50, 50, 46, 24, False, roof=False, dens=.9)
    p = dict(P['walk'], head=((0, 1, .35), (0, -.35, 1)))
    person(p, .18, 2.2, 176, kit=WHITE, **PLAYER, hair='short02', skin=(.62, .40, .28))
    area((0, 9, 5), (0, 2, .6), 2600, 4, 3, (1, .97, .9))
    area((0, 5.5, 2.6), (.18, 2.2, 1.2), 260, 2.5, .6, (1, .97, .9))
    cam((-.10, -2.3, 1.2), (.16, 4, 1.32), 34, (.18, 2.2, 1), 2.5, .10)

@scene(.35)
def match():  # the moment before the shot
    night()
    pitch(60, -10, 32, 6)
    arena(33)
    sideline(4, .12)
    grass(-6, 6, -2.5, 8, 120000, .035, .005, False)
    person('kick', -.35, .2, 0, kit=RED, **PLAYER, hair='short02')
    fit('ballonFoot', .22, (.72, -.05, .12), (20, 30, 10))
    q = dict(P['walk'])
    person(q, 2.4, 1.9, -62, kit=BLUE, **PLAYER, skin=(.42, .26, .18), hair='short04')
    person(P['walk'], -2.8, 4.2, 70, kit=RED, **PLAYER, skin=(.42, .26, .18))
    person('hips', 4.6, 9, -20, kit=BLUE, **PLAYER)
    area((-5, -5, 7), (0, 0, .8), 900, 2, col=(.95, .97, 1))
    area((6, 6, 7), (0, 0, .8), 1300, 2, col=(1, .96, .9))
    cam((.7, -5.2, .55), (.55, 2, 1.25), 40, (-.1, .1, .9), 1.8)

@scene(.25)
def locker():  # boots, a ball and shirts in the dressing room
    wood = mat('w', (.62, .44, .28), .5)
    dark = mat('d', (.10, .12, .17), .5)
    wl = mat('wall', (.16, .20, .28), .7)
    plane(-6, 6, -4, 3, uneven(mat('f', (.30, .32, .36), .3), 2, .15, .4))
    plane(-6, 6, -4, 3, wl, 3)
    block((0, 1.3, 1.5), (12, .1, 3), wl, 0)
    for i in range(-3, 5): block((i*.95-.47, .98, 1.25), (.05, .6, 2.5), wood, .005)
    block((0, .98, 2.2), (8, .6, .05), wood, .005)
    block((0, .82, .46), (8, .85, .07), wood, .01)
    block((0, 1.0, .2), (8, .1, .4), dark, 0)
    for i in range(-3, 4): cyl((i*.95, 1.25, 1.85), (i*.95, 1.12, 1.87), .012, mat('h', (.8, .8, .8), .2, Metallic=1))
    def shirt(x, c, n):
        pts = [(-.13, .0), (-.24, -.05), (-.40, -.27), (-.30, -.33), (-.235, -.24), (-.24, -.68), (0, -.69),
            (.24, -.68), (.235, -.24), (.30, -.33), (.40, -.27), (.24, -.05), (.13, .0), (.07, -.05), (0, -.065),
            (-.07, -.05)]
        cu = bpy.data.curves.new('c', 'CURVE')
        cu.dimensions = '2D'
        cu.fill_mode = 'BOTH'
        cu.extrude = .012
        cu.bevel_depth = .014
        s = cu.splines.new('POLY')
        s.points.add(len(pts)-1)
        s.use_cyclic_u = True
        for k, w in zip(s.points, pts): k.co = (*w, 0, 1)
        o = bpy.data.objects.new('s', cu)
        bpy.context.scene.collection.objects.link(o)
        o.location = (x, 1.13, 1.86)
        o.rotation_euler = (rad(88), 0, 0)
        m = mat('cl', c, .85, Sheen=.4)
        uneven(m, 4, .8, .95, .5, .03, 7)
        cu.materials.append(m)
        text(str(n), (x, 1.075, 1.52), .26, mat('n', (.95, .95, .95), .8))
    for x, c, n in ((-1.9, (.08, .18, .5), 4), (0, (.08, .18, .5), 10), (.95, (.08, .18, .5), 7)): shirt(x, c, n)
    fit('ballonFoot', .22, (.42, .62, .605), (20, 30, 60))
    person(dict(P['stand']), -40, 0, kit=BLUE)
    e, h = person(dict(P['stand']), -.05, .66, 12, wear=('shoes02',), bare=('nothing',), hair=None,
        tint=((.95, .30, .05),), z=.50)
    for o in list(e.children):
        if 'eyebrow' in o.name or 'body' in o.name: bpy.data.objects.remove(o)
    for x in (-1.9, 0, 1.9): spot((x, -.1, 2.95), (x, .95, .8), 130, 62, (1, .9, .76), 1, .15)
    world((.10, .13, .20), .5)
    area((2, -3, 2.6), (0, .8, .8), 40, 1.5, col=(.7, .82, 1))
    cam((.55, -1.75, 1.22), (.12, 1, 1.12), 32, (.2, .7, .7), 3)

@scene(.3)
def corner_flag():  # an empty corner in the evening, the flag in the wind
    heaven([(.5, (1, .66, .42)), (.54, (.95, .62, .50)), (.64, (.50, .48, .66)), (1, (.13, .20, .42))], .8,
        ((-.5, 1, .06), (1, .6, .3), 1.6, 40))
    pitch(60, -8, 50, 5)
    stand(-40, 60, 48, 16, True, roof=True)
    floods(50, 24, (-24, 20), n=(6, 3), s=.9)
    grass(-2.5, 2.5, -2.4, 6, 130000, .035, .004, False)
    plane(-.06, .06, 0, 40, line(), .013)
    plane(0, 40, 0, .12, line(), .013)
    cyl((0, .05, 0), (0, .05, 1.55), .016, mat('p', (.95, .85, .15), .4))
    n, h = 14, 10
    v = [(i/n*.46, .05+.035*sin(i*.85+j*.25)*i/n, 1.52-.32*j/h-.05*(i/n)) for j in range(h+1) for i in range(n+1)]
    me = bpy.data.meshes.new('f')
    me.from_pydata(v, [],
        [(j*(n+1)+i, j*(n+1)+i+1, (j+1)*(n+1)+i+1, (j+1)*(n+1)+i) for j in range(h) for i in range(n)])
    me.polygons.foreach_set('use_smooth', [True]*n*h)
    me.materials.append(mat('red', (.85, .05, .05), .7))
    o = bpy.data.objects.new('f', me)
    bpy.context.scene.collection.objects.link(o)
    fit('ballonFoot', .22, (.42, -.25, .125), (20, 10, 30))
    area((-3, 4, 3), (0, 0, .6), 160, 1.2, col=(1, .75, .5))
    area((2, -4, 3), (0, 0, .6), 80, 2, col=(.8, .88, 1))
    cam((-.75, -2.9, .72), (.25, 2, .98), 38, (.1, 0, .8), 2)

# ---- cricket
def leather(loc, rot=(20, 66, 29), r=.036):
    red = mat('leather', (.48, .03, .04), .33, Clearcoat=.6)
    uneven(red, 30, .25, .4, .1, .001, 90)
    ball_object(loc, r, red, 96)
    E = mathutils.Euler([rad(a) for a in rot]).to_matrix()
    th = mat('thread', (.93, .88, .78), .8)
    _vs, _fs = [], []
    for k in (-5, -3, -1, 1, 3, 5):
        for i in range(84):
            a = i/84*6.283
            z = k*.021
            q = lambda t, z: V(loc)+E @ V((cos(t)*r*1.011*cos(z), sin(t)*r*1.011*cos(z), r*1.011*sin(z)))
            cyl(q(a, z), q(a+.045, z+.012), r*.017, th, seg=6)

def stumps(x, y, bails=True, gap=.115):
    w = mat('stump', (.82, .64, .38), .45)
    for i in (-1, 0, 1): lathe_object([(.019, 0), (.019, .66), (.017, .70), (.010, .712), (0, .712)], w,
        (x+i*gap, y, 0), 24)
    if bails:
        for s in (-.115, .002):
            lathe_object([(.004, 0), (.006, .01), (.011, .03), (.008, .055), (.011, .08), (.006, .1), (.004, .11)], w,
                (x+s, y, .718), 16, (0, 90, 0))

def bat(loc, rot):
    willow = mat('willow', (.86, .70, .47), .42)
    grip = mat('grip', (.05, .12, .35), .8)
    with group(*loc, rot=rot):
        block((0, 0, .29), (.108, .040, .56), willow, .018)
        lathe_object([(.0, .52), (.035, .55), (.021, .64), (.0175, .66), (.0175, .86), (.021, .87), (.0, .875)], grip,
            (0, 0, 0), 24)
        block((0, -.0208, .42), (.07, .0012, .13), mat('st', (.75, .08, .08), .4), .0005)
        block((0, -.0214, .42), (.045, .0012, .02), mat('st2', (.95, .95, .95), .4), 0)

@scene(.3)
def cricket_kit():
    grass(-1.3, 1.3, -.6, 6, 170000, .018, .0018)
    leather((-.16, -.02, .048))
    bat((-.04, .12, .036), (-84, 0, -62))
    stumps(-.42, 1.6)
    heaven([(.5, (.80, .90, 1)), (1, (.3, .55, .9))], .8)
    block((0, 40, 3), (80, 1, 7), mat('trees', (.09, .20, .07), 1), 0)
    sun(38, -50, 3.2, (1, .92, .78), 2)
    area((1.5, -1.5, 1.5), (0, 0, 0), 12, .8)
    cam((0, -.78, .30), (.02, .25, .075), 42, (-.1, 0, .05), 4)

@scene(.25)
def batsman():  # a batsman's stroke against the low sun
    heaven([(.5, (1, .58, .26)), (.53, (1, .62, .32)), (.60, (.90, .56, .46)), (.75, (.46, .42, .60)),
        (1, (.16, .22, .45))], 1.1, ((-.16, 1, .11), (1, .62, .25), 9, 900))
    pitch(80, -12, 70, 200, c=((.20, .30, .10), (.20, .30, .10)))
    stand(-70, 70, 62, 9, False, dens=.6, z=1, rise=.4, roof=False)
    floods(80, 22, (-27, 25), n=(5, 3), s=1.3)
    for x in (-27, 25): cyl((x, 81, 0), (x, 81, 22), .35, mat('mast', (.1, .08, .08), .6))
    plane(-5, 5, -1.5, 1.5, mat('strip', (.62, .52, .34), .9), .01)
    e, h = person('bat', -.1, 0, 0, wear=('shoes02',), kit=((.95, .95, .93), (.94, .94, .92), (.95, .95, .93)),
        hair='short02', long=True)
    g = (h['L']+h['R'])/2
    helmet = ball_object(h['head']+V((.02, 0, .10)), .135, mat('hel', (.04, .09, .25), .3), 32)
    helmet.scale = (1.1, .95, .95)
    block(h['head']+V((.15, -.01, .09)), (.15, .19, .012), mat('hel', (.04, .09, .25), .3), .005, (0, 12, -12))
    d = V((.80, -.10, .45)).normalized()
    d.to_track_quat('Z', 'Y').to_euler()
    bat(tuple(g+d*.88), [math.degrees(a) for a in (-d).to_track_quat('Z', 'Y').to_euler()])
    stumps(-1.35, .05)
    leather((1.75, -.1, 1.55), r=.045)
    area((-3, 5, 3), (0, 0, 1), 380, 1.5, col=(1, .66, .35))
    area((2, -5, 3), (0, 0, 1), 42, 3, col=(.7, .8, 1))
    cam((.42, -5.2, .95), (.22, 0, 1.12), 48, (0, 0, 1), 2.4, .03)

@scene(.3)
def wicket():  # under floodlights, the ball hits the stumps and the bails fly off
    night()
    bokeh(40, (-20, 20), (8.5, 11), [(1, .98, .92)], 46, (.3, .5), (22, 40))
    bokeh(42, (-24, 24), (.8, 7), [(.5, .6, .85), (1, .8, .5), (.85, .3, .3), (.2, .7, .4)], 180, (.1, .24), (1.5, 5))
    grass(-1.6, 1.6, -.6, 7, 110000, .018, .0025)
    plane(-1.4, 1.4, -2, .6, mat('strip', (.62, .50, .33), .9), .006)
    w = mat('stump', (.82, .64, .38), .45)
    for x, a, z in ((-.115, -4, 0), (0, 14, .02), (.125, 6, 0)):
        lathe_object([(.019, 0), (.019, .66), (.017, .70), (.010, .712), (0, .712)], w, (x, 0, z), 24, (-a*.6, a, 0))
    for p, r in (((-.03, -.05, .765), (20, 60, 10)), ((.20, -.08, .80), (70, 120, 40))):
        lathe_object([(.004, 0), (.006, .01), (.011, .03), (.008, .055), (.011, .08), (.006, .1), (.004, .11)],
            glow((1, .25, .08), 5, (.8, .6, .3)), p, 16, r)
    leather((-.085, -.10, .47))
    for _ in range(70):
        ball_object((R(-.35, .3), R(-.15, .1), .02+abs(R(0, .25))), R(.002, .006), mat('soil', (.55, .40, .24), 1), 8)
    area((-1.2, 1.2, 1.8), (0, 0, .4), 42, .6, col=(.9, .95, 1))
    area((1.4, .8, 1.6), (0, 0, .4), 34, .6, col=(1, .9, .75))
    area((.4, -1.6, 1.3), (0, 0, .4), 16, .8)
    cam((.16, -1.75, .46), (.03, 0, .56), 40, (0, -.05, .5), 1.8)

def mics(n=9, y=0, spread=.30, z=.78):
    k = [mat('m', c, .4) for c in ((.03, .03, .035), (.02, .02, .02))]
    cu = [(.85, .10, .12), (.10, .35, .85), (.95, .70, .10), (.05, .60, .50), (.92, .92, .92), (.45, .15, .60)]
    for i in range(n):
        x = (i-(n-1)/2)*spread/4
        a = V((x, y+R(-.02, .05), z))
        b = a+V((x*.55, .11+R(0, .02), .20+R(-.02, .05)))
        cyl(a, b, .011, k[0])
        d = (b-a).normalized()
        cyl(b, b+d*.09, .017, k[0], .021)
        ball_object(b+d*.115, .032, uneven(mat('foam', (.025, .025, .028), 1), 9, .9, 1, .4, .004, 120), 28)
        c = b+d*.05
        block(c, (.058, .058, .046), mat('cube', cu[i % 6], .45), .006,
            [math.degrees(q) for q in d.to_track_quat('Z', 'Y').to_euler()])

@scene(.3)
def press():  # the desk for a press conference: microphones, water, a cricket ball
    wallm = mat('wall', (.05, .12, .26), .6)
    block((0, 1.7, 1.5), (6, .1, 3.4), wallm, 0)
    for i in range(-5, 6):
        for j in range(7):
            x, z = i*.52+(j % 2)*.26, .35+j*.36
            (lathe_object([(.055, 0), (.075, 0)], mat('lg', (.85, .88, .95), .6), (x, 1.64, z), 32,
                (90, 0, 0)) if (i+j) % 2 else block((x, 1.64, z), (.22, .004, .045), mat('lg', (.95, .72, .20), .6), 0))
    block((0, .12, .38), (3.4, .75, .78), mat('cloth', (.06, .07, .10), .9), .02)
    block((0, .95, .98), (.52, .09, .75), mat('ch', (.08, .08, .09), .5), .06)
    mics(9)
    leather((.44, -.12, .808))
    b = thin((.85, .93, 1), .12, .7)
    lathe_object([(0, 0), (.032, 0), (.033, .12), (.030, .15), (.014, .19), (.014, .205), (0, .205)], b,
        (-.52, .02, .77), 32)
    cyl((-.52, .02, .972), (-.52, .02, .99), .0155, mat('cap', (.1, .35, .8), .4))
    block((-.05, -.235, .825), (.42, .008, .10), mat('sign', (.95, .95, .95), .5), .004, (-14, 0, 0))
    text('CAPTAIN', (-.05, -.243, .825), .055, mat('t', (.05, .10, .22), .6), (76, 0, 0))
    for x in (-1.2, 1.2): spot((x, -1.5, 3.2), (x*.3, .3, .8), 130, 50, (1, .95, .88), 1, .2)
    world((.08, .10, .15), .6)
    area((0, -2, 2.2), (0, 0, .9), 14, 1.5)
    cam((.30, -1.35, 1.16), (.04, .25, .97), 44, (.1, 0, .95), 2.8, .05)
