"""Airports, cinemas, studios, stages, courts."""
from press import *

def airliner(x, y, z, rot=0, s=1., m=None, accent=(.10, .35, .55)):
    m = m or mat('plane', (.90, .91, .93), .25, Clearcoat=.5)
    a = mat('accent', accent, .3)
    d = mat('dark', (.03, .04, .06), .1)
    with group(x, y, z, rot=(0, 0, rot), s=s):
        p = [(0, -19), (.75, -18.3), (1.3, -17.2), (1.75, -15.4), (1.98, -12.5), (2, -8), (2, 9), (1.85, 12), (1.4, 15),
            (.8, 18), (.25, 20), (0, 20.2)]
        f = lathe_object(p, m, (0, 0, 0), 48, (0, 90, 0))
        f.location = (0, 0, 3.6)
        def wing(pts, t, mm):  # pts: the outline as (x, y, z); t: thickness
            n = len(pts)
            v = [tuple(q) for q in pts]+[(q[0], q[1], q[2]+t) for q in pts]
            fs = [tuple(range(n))[::-1], tuple(range(n, 2*n))]+[(i, (i+1) % n, (i+1) % n+n, i+n) for i in range(n)]
            me = bpy.data.meshes.new('w')
            me.from_pydata(v, [], fs)
            me.materials.append(mm)
            o = bpy.data.objects.new('w', me)
            bpy.context.scene.collection.objects.link(o)
            b = o.modifiers.new('b', 'BEVEL')
            b.width = .05
        for q in (1, -1):
            wing([(-4.5, q*1.6, 2.9), (3, q*1.6, 2.9), (7.2, q*17, 4.4), (5.6, q*17, 4.4), (2, q*8, 3.5)], .22, m)
            wing([(14, q*.6, 4.5), (17.5, q*.6, 4.5), (19.6, q*6.3, 5), (18.2, q*6.3, 5)], .14, m)
            wing([(5.4, q*17, 4.4), (7.2, q*17, 4.4), (7.8, q*17.5, 6.2), (7, q*17.5, 6.2)], .1, a)
            lathe_object([(.0, -1.9), (.62, -1.9), (.98, -1.85), (1.1, -1.2), (1.02, .6), (.6, 2.2), (0, 2.2)], m,
                (-1.2, q*5.6, 2.1), 32, (0, 90, 0))
            lathe_object([(0, -1.93), (.9, -1.93)], d, (-1.2, q*5.6, 2.1), 32, (0, 90, 0))
            for i in range(44):
                if i not in (14, 30): o = block((-13.5+i*.62, q*1.955, 4.0), (.26, .06, .38), d, .02)
            for z0 in (0,):
                cyl((1, q*2.4, 3), (1, q*2.4, .7), .14, d)
                cyl((1, q*2.2, .7), (1, q*2.9, .7), .7, d)
        cyl((-14, 0, 3), (-14, 0, .5), .12, d)
        cyl((-14, -.25, .5), (-14, .25, .5), .5, d)
        v = [(13, 0, 5.4), (18.8, 0, 5.2), (20.8, 0, 11), (18.2, 0, 11)]
        t = .16
        me = bpy.data.meshes.new('t')
        me.from_pydata([(a, -t, c) for a, _, c in v]+[(a, t, c) for a, _, c in v], [],
            [(0, 1, 2, 3), (7, 6, 5, 4), (0, 4, 5, 1), (1, 5, 6, 2), (2, 6, 7, 3), (3, 7, 4, 0)])
        me.materials.append(a)
        o = bpy.data.objects.new('t', me)
        bpy.context.scene.collection.objects.link(o)
        w = quads('w', [([(-17.2, -.9, 4.55), (-17.2, .9, 4.55), (-16.5, 1.05, 5.0), (-16.5, -1.05, 5.0)], 0)], [d])
        w.location.x -= .15
        w.location.z += .02

def terminal(sky, k=1., glowat=None):
    heaven(sky, k, glowat)
    floor = mat('floor', (.50, .49, .50), .12)
    plane(-30, 30, -16, 6, uneven(floor, 1.2, .05, .2))
    plane(-300, 300, 6, 400, mat('apron', (.30, .30, .32), .7), -3.2)
    fr = mat('frame', (.08, .09, .11), .4)
    for x in range(-10, 11): block((x*3, 6, 4), (.12, .35, 8.4), fr, 0)
    for z in (0, 2.9, 5.8): block((0, 6, z+.05), (66, .3, .10), fr, 0)
    plane(-30, 30, -16, 6.3, mat('ceil', (.55, .56, .60), .8), 8)
    for i in range(7): block((-18+i*6, -3, 7.9), (.25, 16, .06), glow((1, .95, .88), 2.2), 0)
    for i in range(9):
        block((-70+i*22+R(-4, 4), 300+R(-20, 40), 4+R(0, 5)), (R(14, 26), 10, R(8, 22)), mat('far', (.22, .22, .30), 1),
            0)

@scene(.2)
def airport():  # two stylish travellers before an airliner at sunset
    terminal([(.5, (1, .62, .34)), (.53, (.98, .60, .42)), (.60, (.70, .52, .62)), (.75, (.30, .36, .62)),
        (1, (.12, .20, .44))], 1.1, ((.25, 1, .05), (1, .55, .2), 2.2, 60))
    airliner(3, 46, -3.2, 28, 1.0)
    a, h = person('pull', -.95, .4, 158, wear=('male_casualsuit05', 'shoes02'), tint=None, hair='short04')
    b, g = person('walk', .05, .1, 170, sex='female', hair='long01', haircol=(.16, .08, .05),
        wear=('female_elegantsuit01', 'shoes04'), skirt=True)
    fit('suitcase', .66, (-1.65, -.05, .26), (0, 0, 65))
    cyl((-1.65, -.05, .5), h['L'], .012, mat('s', (.1, .1, .1), .3))
    cam((-.35, -5.2, 1.25), (-.42, 6, 1.65), 40, (-.5, .3, 1.2), 2.0, .10)

@scene(.2)
def gate():  # an empty gate behind a belt barrier, with "GATE CLOSED" on a red screen
    terminal([(.5, (.75, .82, .90)), (.56, (.55, .68, .85)), (.7, (.34, .48, .72)), (1, (.16, .26, .50))], .75)
    airliner(-6, 60, -3.2, -25, 1.0, accent=(.75, .1, .1))
    st = mat('steel', (.75, .76, .78), .2, Metallic=1)
    red = mat('belt', (.80, .03, .04), .5)
    for i in range(5):
        x = -3.1+i*1.55
        y = .9-i*.32
        lathe_object([(0, 0), (.17, 0), (.17, .02), (.03, .035), (.03, .95), (.035, .95), (.035, 1.02), (0, 1.02)], st,
            (x, y, 0), 32)
        i < 4 and quads('b', [([(x, y, .88), (x+1.55, y-.32, .88), (x+1.55, y-.32, .95), (x, y, .95)], 0)], [red])
    block((2.7, 2.6, .55), (1.5, .6, 1.1), mat('desk', (.80, .80, .82), .3), .03)
    block((2.7, 2.28, .55), (1.3, .02, .8), mat('d', (.10, .16, .26), .3), .01)
    block((-.2, 3.5, 3.35), (3.4, .12, 1.0), mat('scr', (.02, .02, .03), .3), .03)
    block((-.2, 3.43, 3.35), (3.25, .01, .86), glow((.50, .02, .03), .9), 0)
    text('GATE CLOSED', (-.2, 3.41, 3.35), .40, glow((1, .95, .92), 2.2))
    for z, s in ((3.85, 1), ):
        cyl((-1.4, 3.5, 3.8), (-1.4, 3.5, 8), .03, st)
        cyl((1.0, 3.5, 3.8), (1.0, 3.5, 8), .03, st)
    area((-3, -5, 6), (0, 1, 0), 300, 3, col=(1, .9, .8))
    cam((-1.0, -5.6, 1.45), (-.1, 4, 1.9), 34, (-.3, .4, .9), 2.2, .04)

@scene(.25)
def cinema():  # a full cinema, a teaser on the screen
    world((.01, .012, .02), 1)
    seat = mat('velvet', (.42, .02, .04), .8, Sheen=.6)
    dark = mat('wall', (.05, .035, .045), .8)
    backdrop(screen('teaser'), 13, 12.8, 5.6, 1.9, 0, 1.25)
    for s in (1, -1):
        quads('w', [(side(-12, 13, -2, 9, s*8.6), 0)], [dark])
        [block((s*8.5, y, 4), (.12, .5, 2.6), glow((1, .45, .18), .9), 0) for y in (0, 4, 8)]
    plane(-9, 9, -12, 13, dark, 9)
    plane(-9, 9, -12, 14, dark, -1.6)
    block((0, 13.1, 4.7), (13.1, .05, 5.9), mat('b', (.01, .01, .01), 1), 0)
    area((0, 12.6, 6.5), (0, 0, .5), 1500, 12, 3, (1, .78, .62))
    hairs = [(.05, .03, .02), (.25, .13, .06), (.5, .33, .16), (.02, .02, .02)]
    for r in range(6):
        for i in range(-8, 9):
            x, y, z = i*.98+(r % 2)*.45, 7-r*1.75, -1.3+r*.36
            block((x, y, z+.48), (.80, .20, .95), seat, .09)
            if G.random() < .62:
                c = mat('h', G.choice(hairs), .6)
                o = ball_object((x+R(-.05, .05), y+.25, z+1.12+R(0, .08)), .125, c, 24)
                o.scale = (.88, 1.02, 1.18)
                b = ball_object((x, y+.3, z+.70), .25, mat('c', (R(.05, .3), R(.05, .2), R(.05, .3)), .9), 20)
                b.scale = (1, .6, .85)
    cam((0, -4.6, 2.5), (0, 13, 3.35), 36, 12, 3, .09)

@scene(.3)
def studio_stage():  # the stage of a television show: a round platform with two armchairs, a camera in front
    world((.012, .010, .03), 1)
    fl = mat('floor', (.05, .04, .09), .08)
    plane(-20, 20, -10, 16, fl)
    for i in range(15):
        a = rad(-78+i*11.1)
        x, y = 7.2*math.sin(a), 1+7.2*cos(a)
        block((x, y, 2.6), (1.15, .08, 5.2),
            glow([(.55, .10, .85), (.95, .16, .48), (.20, .22, .95)][i % 3], 1.0 if i % 2 else .45), .02,
            (0, 0, -math.degrees(a)))
    lathe_object([(0, 0), (2.6, 0), (2.6, .22), (0, .22)], mat('st', (.75, .72, .80), .2), (0, 2.6, 0), 96)
    lathe_object([(2.61, .08), (2.66, .08), (2.66, .15), (2.61, .15)], glow((1, .80, .45), 7), (0, 2.6, 0), 96)
    lathe_object([(5.2, .01), (5.3, .01)], glow((.8, .3, 1), 5), (0, 2.6, 0), 96)
    place('winchesterArmchair', -.75, 2.7, 200, .22) if 'winchesterArmchair' in cat else None
    place('winchesterArmchair', .95, 2.7, 160, .22) if 'winchesterArmchair' in cat else None
    lathe_object([(0, 0), (.2, 0), (.03, .03), (.03, .5), (.3, .5), (.3, .53), (0, .53)],
        mat('t', (.85, .7, .4), .25, Metallic=1), (.1, 2.3, .22), 48)
    lathe_object([(0, 0), (.03, 0), (.035, .12), (.033, .12), (.028, .01)], thin(), (.12, 2.3, .75), 24)
    for x, c in ((-3.6, (.75, .5, 1)), (-1.3, (1, .85, .65)), (1.3, (1, .85, .65)), (3.6, (1, .45, .75))):
        spot((x, -.5, 6.5), (x*.15, 2.7, .3), 500, 30, c)
        beam((x*.2, 2.7, .3), (x, .9, 6.6), 1.3, .12, c, .10)
        cyl((x, .9, 6.5), (x, .75, 7.0), .18, mat('l', (.03, .03, .03), .4))
    tvcamera(1.75, -1.5, -.15, 24)
    cam((0, -6.2, 1.55), (0, 3, 1.75), 38, (0, 2.5, 1), 1.6, .10)

def tvcamera(x, y, z, rot):  # a broadcast camera on its pedestal, seen from behind
    k, s = mat('cam', (.035, .037, .042), .4), mat('cs', (.16, .17, .19), .3)
    with group(x, y, z, rot=(0, 0, rot)):
        lathe_object([(0, 0), (.42, 0), (.42, .12), (.16, .2), (.16, .9), (.1, .9), (.1, 1.25), (0, 1.25)], k,
            (0, 0, 0), 40)
        block((0, .1, 1.45), (.26, .62, .32), s, .03)
        block((0, .62, 1.46), (.30, .5, .30), k, .04)
        block((0, -.22, 1.78), (.34, .10, .24), k, .02)
        block((0, -.28, 1.78), (.29, .01, .19), glow((.35, .55, .9), 1.2), 0)
        ball_object((.1, -.215, 1.58), .014, glow((1, .05, .02), 20), 12)
        for q in (1, -1):
            cyl((q*.1, -.1, 1.3), (q*.32, -.62, 1.16), .016, k)
            cyl((q*.32, -.62, 1.16), (q*.32, -.78, 1.15), .024, k)

def mallet():
    wood = mat('w', (.32, .13, .06), .22, Clearcoat=.7)
    t = wood.node_tree
    n = t.nodes.new('ShaderNodeTexNoise')
    n.inputs['Scale'].default_value = 3
    n.inputs['Detail'].default_value = 8
    n.inputs['Distortion'].default_value = 2
    c = t.nodes.new('ShaderNodeTexCoord')
    mp = t.nodes.new('ShaderNodeMapping')
    mp.inputs['Scale'].default_value = (30, 30, 3)
    cr = t.nodes.new('ShaderNodeValToRGB')
    cr.color_ramp.elements[0].color = lin((.20, .07, .03))
    cr.color_ramp.elements[1].color = lin((.50, .24, .11))
    t.links.new(c.outputs['Object'], mp.inputs[0])
    t.links.new(mp.outputs[0], n.inputs[0])
    t.links.new(n.outputs[0], cr.inputs[0])
    t.links.new(cr.outputs[0], t.nodes['Principled BSDF'].inputs['Base Color'])
    gold = mat('gold', (.90, .66, .32), .2, Metallic=1)
    lathe_object([(0, 0), (.085, 0), (.09, .008), (.085, .018), (.075, .022), (.075, .03), (0, .032)], wood,
        (.03, 0, 0), 80)
    head = [(0, -.068), (.030, -.068), (.036, -.062), (.036, -.05), (.031, -.046), (.031, -.038), (.036, -.03),
        (.038, 0), (.036, .03), (.031, .038), (.031, .046), (.036, .05), (.036, .062), (.030, .068), (0, .068)]
    with group(.03, 0, .071, rot=(0, 0, 32)):
        lathe_object(head, wood, (0, 0, 0), 64, (0, 90, 0))
        lathe_object([(.0365, -.008), (.0392, -.006), (.0392, .006), (.0365, .008)], gold, (0, 0, 0), 64, (0, 90, 0))
        lathe_object([(.010, 0), (.011, .05), (.009, .09), (.011, .18), (.014, .235), (.011, .26), (.004, .268),
            (0, .268)], wood, (0, -.03, 0), 40, (97, 0, 0))

@scene(.3)
def gavel():
    mallet()
    plane(-3, 3, -1, 3, uneven(mat('desk', (.10, .045, .028), .3), 6, .15, .35))
    gold = mat('gold', (.90, .66, .32), .2, Metallic=1)
    for i, (c, w) in enumerate((((.35, .05, .05), .05), ((.08, .16, .22), .042), ((.30, .20, .08), .055))):
        block((-.36, .34+0*i, .03+sum((.05, .042, .055)[:i])+w/2-.025), (.30-.02*i, .22, w-.002), mat('book', c, .5),
            .004, (0, 0, 6*i))
    with group(.42, .55, 0, s=1.0):  # scales of justice, out of focus
        lathe_object([(0, 0), (.08, 0), (.08, .015), (.015, .03), (.009, .1), (.009, .36), (.014, .37), (0, .39)], gold,
            (0, 0, 0), 40)
        cyl((-.17, 0, .355), (.17, 0, .355), .006, gold)
        for s in (1, -1):
            lathe_object([(0, .0), (.05, .012), (.07, .03), (.068, .03), (.05, .016), (0, .004)], gold, (s*.17, 0, .12),
                40)
            for a in (0, 2.1, 4.2): cyl((s*.17, 0, .355), (s*.17+.068*cos(a), .068*sin(a), .15), .0015, gold)
    world((.03, .025, .03), 1)
    bokeh(3.2, (-2.2, 2.2), (.5, 2), [(1, .72, .40), (1, .85, .6)], 22, (.04, .07), (3, 7), .3)
    area((-.7, -.3, .8), (0, 0, 0), 9, .35, col=(1, .86, .7))
    area((.8, .6, .7), (0, 0, 0), 12, .4, col=(1, .75, .5))
    area((0, -.9, .5), (0, 0, .05), 2, .5, col=(.6, .75, 1))
    cam((-.06, -.62, .21), (.03, .03, .085), 50, (.02, -.04, .075), 2.4)

def temple(x, y, w=22, n=8, h=9, m=None, lit=True, dome=False):  # a building with columns: court, parliament
    m = m or mat('stone', (.78, .74, .67), .8)
    with group(x, y):
        for i in range(7): block((0, -1-i*.4+.0, (6-i)*.17+.085), (w+2+i*.5, 6, .17), m, 0)
        z = 1.25
        [lathe_object([(.62, 0), (.62, .15), (.5, .3), (.47, .5), (.40, h-.7), (.43, h-.5), (.58, h-.25), (.58, h)], m,
            (-w/2+1+i*(w-2)/(n-1), -1.2, z), 28) for i in range(n)]
        block((0, 1.5, z+h/2), (w+6, 2, h), m, 0)
        block((0, 0, z+h+.55), (w+1, 5, 1.1), m, 0)
        block((0, -.1, z+h+1.2), (w+1.6, 5.6, .25), m, 0)
        t = w/2+.8
        q = z+h+1.3
        quads('ped',
            [([(-t, -2.6, q), (t, -2.6, q), (0, -2.6, q+3.2), (0, -2.6, q+3.2)], 0),
            ([(-t, -2.9, q), (0, -2.9, q+3.3), (0, 3, q+3.3), (-t, 3, q)], 0),
            ([(t, -2.9, q), (t, 3, q), (0, 3, q+3.3), (0, -2.9, q+3.3)], 0)], [m])
        for s in (1, -1):
            block((s*(w/2+8), 3, z+h/2-.3), (13, 8, h-.6), m, 0)
            [block((s*(w/2+3.4+i*2.3), -1.02, z+zz), (1.1, .1, 2.1), glow((1, .72, .38), 1.6) if lit
                else mat('win', (.05, .07, .1), .1), 0) for i in range(5) for zz in (2.2, 5.8)]
        for i in range(n-1):
            block((-w/2+1+(i+.5)*(w-2)/(n-1), .45, z+2.4), (1.3, .1, 4.6), glow((1, .70, .36), 1.4) if lit
                else mat('door', (.10, .06, .04), .4), 0)
        if dome:
            lathe_object([(5.2, 0), (5.2, 3), (4.6, 3.2), (4.6, 3.8)]+[(4.5*cos(a), 3.8+5*sin(a))
                for a in [i/16*1.42 for i in range(17)]]+[(.6, 8.8), (.6, 10.3), (.3, 10.8), (0, 12.5)], m, (0, 3, q+1),
                64)
            for a in [rad(-80+i*20) for i in range(9)]:
                block((4.95*sin(a), 3-4.95*cos(a), q+2.6), (.6, .6, 2), glow((1, .72, .38), 1.6) if lit else m, 0,
                    (0, 0, math.degrees(a)))

@scene(.25)
def court():  # the steps and columns of the court, seen from below
    heaven([(.5, (.80, .86, .94)), (.6, (.50, .66, .88)), (1, (.16, .34, .68))], .8)
    temple(0, 12, 16, 6, 9, lit=False)
    plane(-60, 60, -30, 30, mat('pv', (.60, .58, .54), .8))
    text('COURT OF JUSTICE', (0, 9.44, 10.75), .62, mat('tx', (.25, .22, .18), .6), depth=.03, space=1.15)
    for x, y, r, w in ((-1.6, 6.6, 8, 'male_elegantsuit01'), (.2, 7.6, 175, 'male_elegantsuit01'),
            (2.9, 5.9, 150, 'male_casualsuit05')):
        person('walk', x, y, r, wear=(w, 'shoes02'), z=max(0, (y-5.6)/.4*.17-.02))
    sun(38, -62, 3.6, (1, .88, .70), 1.5)
    cam((-2.6, -4.6, 1.4), (.3, 12, 6.1), 30, 12, 8)

@scene(.25)
def jet():  # a jet and a black car on the apron at dusk
    import cars
    heaven([(.5, (1, .60, .36)), (.54, (.92, .56, .48)), (.63, (.46, .42, .64)), (1, (.08, .15, .38))], .95,
        ((-.4, 1, .05), (1, .55, .25), 1.6, 50))
    plane(-200, 200, -40, 400, uneven(mat('apron', (.16, .165, .18), .3), .5, .07, .35))
    airliner(3.2, 15, 0, 22, .62, accent=(.72, .55, .28))
    e, v = cars.build('limo', .012, lit=3)
    e.location = (-2.1, 2.6, 0)
    e.rotation_euler = (0, 0, rad(192))
    with group(-1.9, 9.2, 0, rot=(0, 0, 22)):
        for i in range(10): block((0, i*.26, .10+i*.19), (1.0, .27, .06), mat('st', (.80, .82, .84), .3), 0)
        plane(-.45, .45, -5.2, 0, mat('red', (.60, .02, .04), .95, Sheen=.5), .01)
    person('stand', .35, 2.9, 25, wear=('male_elegantsuit01', 'shoes02'), hair='short02')
    bokeh(120, (-90, 90), (.5, 3), [(1, .75, .4), (.5, .7, 1), (.4, 1, .6)], 60, (.2, .4), (8, 20))
    area((-5, -6, 5), (0, 4, 1), 520, 4, 2, (1, .90, .80))
    cam((-.3, -7.6, 1.35), (.3, 10, 2.35), 33, (-1, 2.2, .8), 3, .10)

@scene(.3)
def scales():  # the scales of justice before a wall of law books
    gold = mat('gold', (.92, .68, .34), .16, Metallic=1)
    plane(-3, 3, -1, 3, uneven(mat('desk', (.13, .06, .035), .3), 6, .12, .3))
    x = -1.1
    for z in (0, .31, .62):
        block((0, .66, z+.285), (2.6, .26, .018), mat('sh', (.12, .055, .03), .4), 0)
        x = -1.1
        while x < 1.1:
            w, h = R(.028, .05), R(.21, .25)
            c = G.choice([(.34, .05, .05), (.10, .17, .13), (.34, .20, .09), (.10, .12, .22), (.42, .30, .16)])
            block((x+w/2, .64, z+h/2+.002*(z > 0)), (w-.002, .17, h), mat('bk', c, .5), .004)
            for q in (.2, .78, .85): block((x+w/2, .5545, z+h*q), (w-.003, .001, .006), gold, 0)
            x += w
    with group(0, .05, 0, rot=(0, 0, 14)):
        lathe_object([(0, 0), (.085, 0), (.085, .012), (.06, .022), (.02, .035), (.010, .06), (.016, .09), (.009, .12),
            (.008, .34), (.015, .35), (.010, .365), (.018, .385), (0, .405)], gold, (0, 0, 0), 64)
        tube_object([(-.18, 0, .338), (-.09, 0, .352), (0, 0, .358), (.09, 0, .368), (.18, 0, .382)], .0052, gold)
        for s, z in ((-1, .338), (1, .382)):
            lathe_object([(0, 0), (.045, .010), (.066, .026), (.064, .027), (.044, .013), (0, .003)], gold,
                (s*.18, 0, z-.21), 64)
            for a in (.5, 2.6, 4.7): cyl((s*.18, 0, z), (s*.18+.065*cos(a), .065*sin(a), z-.185), .0012, gold, seg=8)
    world((.05, .045, .05), 1)
    area((-.7, -.3, .8), (0, 0, .25), 11, .3, col=(1, .86, .68))
    area((.7, .2, .6), (0, 0, .25), 8, .3, col=(1, .80, .6))
    area((.1, -.9, .5), (0, 0, .2), 3, .6, col=(.65, .78, 1))
    area((0, .2, 1.2), (0, .6, .3), 7, 1, col=(1, .75, .5))
    cam((.05, -.78, .27), (0, .05, .225), 48, (0, .0, .25), 2)

@scene(.3)
def premiere():  # a cinema on the night of a premiere, with a car at the red carpet
    import cars
    heaven([(.5, (.45, .28, .46)), (.58, (.18, .16, .38)), (1, (.02, .04, .14))], .9)
    plane(-60, 60, -30, 40, uneven(mat('road', (.07, .07, .09), .2), .8, .05, .35))
    st = mat('st', (.30, .16, .14), .7)
    cr = mat('cr', (.82, .74, .62), .6)
    gold = mat('gold', (.95, .70, .32), .2, Metallic=1)
    rope = mat('rope', (.50, .01, .03), .7)
    W = glow((1, .80, .48), 9)
    block((0, 14, 7), (15, 4, 14), st, 0)
    [block((s*5.6, 11.9, 7), (1.1, .4, 14), cr, .03) for s in (1, -1)]
    for x in (-3.4, -1.15, 1.15, 3.4): block((x, 11.95, 9.6), (1.5, .1, 3.4), glow((1, .66, .34), 1.3), 0)
    block((0, 11.6, 14), (16, 1.2, .6), cr, .05)
    [block((s*16, 15, 6), (16, 6, R(9, 13)), mat('n', (.13, .12, .17), .8), 0) for s in (1, -1)]
    [block((s*x, 11.95, z), (1.2, .08, 1.7), glow((1, .72, .42), .9), 0) for s in (1, -1)
        for x in (9.6, 12.2, 14.8, 17.4) for z in (4.2, 7.4) if G.random() < .6]
    block((0, 10.4, 4.9), (10.6, 3.4, 1.9), mat('mq', (.04, .04, .05), .4), .04)
    block((0, 8.66, 4.9), (10.0, .04, 1.45), glow((1, .96, .86), 1.5), 0)
    k = mat('k', (.03, .02, .03), .8)
    text('PREMIERE TONIGHT', (0, 8.62, 5.22), .72, k, space=1.05)
    text('LAST LIGHT', (0, 8.62, 4.50), .60, glow((.75, .02, .05), 1), space=1.2)
    for x in range(-14, 15):
        for z in (4.02, 5.78): ball_object((x*.355, 8.62, z), .055, W, 10)
    [ball_object((s*5.15, 8.62, 4.02+i*.29), .055, W, 10) for s in (1, -1) for i in range(7)]
    for x in range(-6, 7):
        for j in range(3): ball_object((x*.8, 9+j*.8, 3.92), .07, W, 10)
    for o in bpy.data.objects: o.visible_diffuse = o.visible_glossy = not o.name.startswith('ball')
    area((0, 10, 3.9), (0, 9.6, 0), 420, 8, 2, (1, .82, .52))
    area((0, 7.2, 5.2), (0, 10, 5.5), 60, 9, 1, (1, .85, .6))
    block((0, 11.95, 1.6), (7, .1, 3.2), glow((1, .74, .42), 1.5), 0)
    for x in (-3.5, -1.75, 0, 1.75, 3.5): block((x, 11.85, 1.6), (.12, .1, 3.2), gold, 0)
    plane(-1.3, 1.3, 1.6, 12, mat('carpet', (.60, .012, .03), .95, Sheen=.5), .012)
    for s in (1, -1):
        for i in range(5):
            y = 2.6+i*1.7
            lathe_object([(0, 0), (.19, 0), (.19, .03), (.03, .05), (.03, .98), (.05, 1.0), (.05, 1.04), (0, 1.09)],
                gold, (s*1.65, y, 0), 24)
            i < 4 and tube_object([(s*1.65, y+1.7*t, .92-.26*4*t*(1-t)) for t in [j/8 for j in range(9)]], .022, rope)
        for i in range(9):
            y = 3.0+i*.78
            e, h = person(G.choice(['photo', 'photo', 'stand']), s*(2.4+R(-.1, .3)), y,
                (90 if s < 0 else -90)+R(-14, 14), wear=(G.choice(['male_casualsuit05', 'male_elegantsuit01']),),
                tint=(G.choice([(.08, .08, .10), (.14, .12, .11)]),), hair=G.choice(['short02', 'short04']),
                scale=R(.95, 1.04))
            G.random() < .45 and ball_object((h['L']+h['R'])/2+V((-s*.12, 0, .10)), .05,
                glow((.92, .96, 1), R(60, 130)), 12)
    person('wave', -.25, 4.9, 185, sex='female', hair='long01', haircol=(.20, .09, .04),
        wear=('female_elegantsuit01', 'shoes04'), tint=((.90, .88, .92), (.1, .1, .1)), skirt=True)
    person('walk', .55, 5.3, 175)
    e, v = cars.build('limo', .012, lit=3)
    e.location = (-3.4, .2, 0)
    area((0, 8.4, 4), (0, 4, 0), 260, 6, .6, (1, .82, .55))
    area((-3, -7, 5), (-1, 1, 1), 260, 5, 2, (.7, .78, 1))
    cam((1.9, -7.6, 1.55), (-.1, 9, 3.1), 32, (-.2, 4.5, 1.2), 3)

@scene(.2)
def luggage():  # two suitcases, and an aeroplane taking off
    terminal([(.5, (.98, .80, .58)), (.55, (.80, .80, .80)), (.68, (.45, .64, .86)), (1, (.16, .36, .70))], 1.,
        ((.4, 1, .15), (1, .8, .5), 1.2, 40))
    airliner(-8, 170, 27, 196, 1.0)
    m = mat('case', (.86, .30, .22), .35, Clearcoat=.4)
    k = mat('k', (.06, .06, .07), .4)
    st = mat('st', (.8, .82, .84), .2, Metallic=1)
    for x, y, s, r, c in ((-.10, 1.3, 1, 16, m),
            (.52, 1.75, .82, -12, mat('case2', (.95, .80, .55), .4, Clearcoat=.4))):
        with group(x, y, 0, rot=(0, 0, r), s=s):
            block((0, 0, .41), (.46, .26, .70), c, .06)
            for i in range(6): block((-.17+i*.068, 0, .41), (.022, .272, .62), c, .010)
            block((0, 0, .41), (.468, .012, .708), k, .005)
            for i in (1, -1):
                for j in (1, -1): ball_object((i*.18, j*.08, .035), .035, k, 16)
            for i in (1, -1): cyl((i*.10, .09, .75), (i*.10, .09, 1.08), .009, st)
            block((0, .09, 1.09), (.24, .035, .03), k, .012)
            tube_object([(-.06, 0, .765), (-.05, 0, .80), (.05, 0, .80), (.06, 0, .765)], .010, k)
    area((-3, -2, 3), (0, 1.3, .5), 160, 1.5, col=(1, .92, .82))
    cam((-.45, -2.6, .95), (.16, 4, 1.28), 36, (0, 1.2, .6), 2, .06)
