"""Streets, storms, flags, squares."""
from press import *
from dressed import P, U
from scenes_places import temple, mallet

def cloth(path, x, z, w, h, y=0, seed=0, rot=0):  # a flag in the wind; path: the picture on it
    n, k = 48, 26
    v = []
    for j in range(k+1):
        for i in range(n+1):
            a = i/n
            v.append((a*w*.93, (.10*math.sin(a*7.5+seed+j/k*1.3)+.035*math.sin(a*17+seed*2-j/k*2.4))*w*a**.6,
                (j/k-1)*h-.05*w*a*a+.02*w*math.sin(a*6+seed)*a))
    me = bpy.data.meshes.new('flag')
    me.from_pydata(v, [],
        [(j*(n+1)+i, j*(n+1)+i+1, (j+1)*(n+1)+i+1, (j+1)*(n+1)+i) for j in range(k) for i in range(n)])
    uv = me.uv_layers.new()
    for p in me.polygons:
        for l in p.loop_indices:
            q = me.loops[l].vertex_index
            uv.data[l].uv = ((q % (n+1))/n, (q//(n+1))/k)
    me.polygons.foreach_set('use_smooth', [True]*n*k)
    m = mat('flag', (1, 1, 1), .75, Sheen=.3)
    t = m.node_tree
    i = t.nodes.new('ShaderNodeTexImage')
    i.image = bpy.data.images.load(os.path.abspath(path))
    t.links.new(i.outputs[0], t.nodes['Principled BSDF'].inputs['Base Color'])
    me.materials.append(m)
    o = bpy.data.objects.new('flag', me)
    bpy.context.scene.collection.objects.link(o)
    o.location = (x, y, z)
    o.rotation_euler = (0, 0, rad(rot))
    return o

def pole(x, y, h):
    cyl((x, y, 0), (x, y, h), .045, mat('pole', (.86, .87, .89), .25, Metallic=.8))
    ball_object((x, y, h), .085, mat('g', (.95, .75, .3), .2, Metallic=1), 24)

@scene(.2)
def flags():  # the flags of two countries, blown apart
    heaven([(.5, (.92, .78, .66)), (.6, (.62, .68, .80)), (.8, (.30, .42, .64)), (1, (.18, .28, .50))], .95)
    pole(-.35, 0, 7.1)
    pole(.35, .0, 7.1)
    cloth(screen('nz'), .38, 6.9, 2.7, 1.7, 0, .4)
    b = cloth(screen('mm'), .0, 6.9, 2.7, 1.7, 0, 2.1)
    b.scale = (-1, 1, 1)
    b.location.x = -.38
    for l in b.data.uv_layers[0].data: l.uv[0] = l.uv[0]
    temple(0, 34, 30, 10, 9, lit=True)
    sun(30, -40, 2.6, (1, .86, .70), 3)
    cam((.0, -8.2, 4.6), (0, 0, 5.55), 50, (0, 0, 5.8), 2.0)

@scene(.1)
def passport_ban(): passports(True)

def passports(ban):
    plane(-2, 2, -1, 2, mat('t', (.74, .62, .50) if not ban else (.36, .40, .46), .45))
    gold = mat('gold', (.90, .70, .36), .3, Metallic=1)
    def pp(x, y, r, c, z=0):
        with group(x, y, z, rot=(0, 0, r)):
            block((0, 0, .0030), (.088, .125, .006), mat('c', c, .55), .0015)
            block((.001, 0, .0030), (.086, .122, .0045), mat('p', (.93, .91, .86), .8), .0005)
            text('PASSPORT', (0, .043, .0061), .0105, gold, (0, 0, 0), space=1.1)
            lathe_object([(.0165, .0061), (.0180, .0061)], gold, (0, .002, 0), 64)
            lathe_object([(0, .0061), (.006, .0061)], gold, (0, .002, 0), 32)
            for a in [i*pi/8 for i in range(16)]:
                quads('r',
                    [([(.008*cos(a-.08), .002+.008*sin(a-.08), .0062), (.0145*cos(a), .002+.0145*sin(a), .0062),
                    (.0145*cos(a), .002+.0145*sin(a), .0062), (.008*cos(a+.08), .002+.008*sin(a+.08), .0062)], 0)],
                    [gold])
            block((0, -.045, .0061), (.016, .009, .0002), gold, .0001)
    def ticket(x, y, r, z):
        with group(x, y, z, rot=(0, 0, r)):
            block((0, 0, 0), (.20, .080, .0006), mat('tk', (.96, .97, .98), .6), 0)
            block((0, .033, .0004), (.20, .014, .0002), mat('b', (.10, .35, .62) if not ban else (.72, .08, .10), .6),
                0)
            k = mat('i', (.10, .14, .22), .7)
            text('BOARDING PASS', (-.092, .033, .0007), .0085, mat('w', (1, 1, 1), .6), (0, 0, 0), align='LEFT')
            text('LIS     MIA' if not ban else 'AKL     RGN', (-.092, .012, .0005), .017, k, (0, 0, 0), align='LEFT')
            text('GATE 14    SEAT 3A    18:40', (-.092, -.008, .0005), .0075, k, (0, 0, 0), align='LEFT')
            x0 = -.092
            while x0 < (-.035 if ban else .03):
                w = R(.0006, .0022)
                block((x0+w/2, -.026, .0005), (w, .014, .0001), k, 0)
                x0 += w+R(.0006, .0018)
    if ban:
        ticket(.030, .030, -16, .0065)
        pp(-.040, -.005, 10, (.05, .10, .25))
        pp(.115, -.055, -24, (.36, .05, .08))
        red = mat('stamp', (.82, .03, .04), .6)
        with group(.060, .022, .0082, rot=(0, 0, -2)):
            for s in (1, -1): block((0, s*.0165, 0), (.118, .0022, .0002), red, 0)
            for s in (1, -1): block((s*.058, 0, 0), (.0022, .035, .0002), red, 0)
            text('ENTRY DENIED', (0, 0, .0001), .0152, red, (0, 0, 0))
    else:
        ticket(.035, .035, -14, .0065)
        pp(-.045, -.005, 12, (.05, .10, .25))
        with group(.062, -.030, .0005, rot=(0, 0, 8), s=.55): mallet()
    world((.8, .85, .95), .6)
    area((-.5, .35, .6), (0, 0, 0), 11, .25, col=(1, .90, .76))
    area((.6, -.3, .7), (0, 0, 0), 2, .6, col=(.85, .92, 1))
    cam((.015, -.235, .25), (.022, .006, 0), 50, (0, 0, .005), 7)

def fence(x0, x1, y, z=0):  # street barriers
    st = mat('st', (.55, .57, .60), .35, Metallic=.9)
    x = x0
    while x < x1:
        for h in (.18, 1.08): tube_object([(x+.05, y, z+h), (x+2.0, y, z+h)], .022, st)
        for i in range(14):
            cyl((x+.05+i*.15, y, z+.18), (x+.05+i*.15, y, z+1.08), .009 if 0 < i < 13 else .022, st, seg=10)
        for q in (.3, 1.7): cyl((x+q, y-.25, z+.02), (x+q, y+.25, z+.02), .018, st, seg=10)
        x += 2.1

def soldier(x, y, rot, **k):
    e, h = person('rifle', x, y, rot, wear=('male_casualsuit05', 'shoes04'), tint=((.13, .15, .10), (.03, .03, .03)),
        hair=None, **k)
    o = ball_object(h['head']+V((0, .01, .095)), .135, mat('hel', (.10, .12, .08), .6), 28)
    o.scale = (1.0, 1.12, .88)
    k = mat('gun', (.02, .02, .022), .5)
    a, b = h['R'], h['L']
    d = (b-a).normalized()
    cyl(a-d*.28, b+d*.30, .018, k)
    cyl(a-d*.30, a-d*.02, .035, k, .028)
    cyl(a+d*.08, a+d*.06+V((0, 0, -.16)), .018, k)

def wire(y, x0, x1, z, r=.28):
    n = int((x1-x0)*26)
    tube_object([(x0+(x1-x0)*i/n, y+r*sin(i*.62), z+r*cos(i*.62)) for i in range(n+1)], .006,
        mat('wire', (.6, .62, .66), .3, Metallic=1), res=2)

@scene(.25)
def coup():  # soldiers before the parliament at night
    heaven([(.5, (.30, .26, .34)), (.56, (.14, .17, .30)), (1, (.02, .04, .10))], 1.)
    plane(-80, 80, -20, 80, uneven(mat('road', (.07, .075, .085), .3), 1.2, .1, .45, .1))
    temple(2, 34, 22, 8, 8, dome=True)
    fence(-9, 9, 4.2)
    wire(4.2, -9, 9, 1.38)
    fence(-12, 12, 9)
    soldier(-1.7, 2.6, 172)
    soldier(.9, 3.0, 190)
    soldier(4.4, 7.5, 170)
    soldier(-4.6, 7.2, 185)
    area((0, 16, 6), (0, 2, 1), 2600, 4, col=(1, .88, .68))
    area((-8, -3, 5), (0, 3, 1), 160, 3, col=(.5, .65, 1))
    for x in (-12, -4, 4, 12, 18): spot((x, 24, 1), (x*.9, 34, 12), 4000, 70, (1, .82, .58), 1)
    cam((-.45, -3.6, 1.55), (.25, 10, 3.5), 34, (0, 2.8, 1.3), 1.8)

@scene(.25)
def parliament():  # the closed-off parliament at dusk
    heaven([(.5, (1, .68, .46)), (.54, (.85, .62, .58)), (.64, (.38, .44, .66)), (1, (.08, .15, .36))], .9)
    plane(-80, 80, -20, 80, uneven(mat('road', (.20, .20, .22), .3), .9, .06, .3))
    temple(0, 30, 24, 8, 9, dome=True)
    fence(-14, 14, 8)
    red = mat('r', (.85, .06, .06), .6)
    w = mat('w', (.95, .95, .95), .6)
    for i in range(30): block((-8+i*.55, 7.7, .86), (.54, .02, .10), (red, w)[i % 2], 0)
    for x, y in ((-3.1, 5.6), (-1.2, 5.2), (3.3, 5.4)):
        lathe_object([(0, 0), (.19, 0), (.19, .03), (.13, .04), (.03, .68), (0, .68)], mat('cone', (.95, .30, .04), .5),
            (x, y, 0), 28)
    for x in (-12, -4, 4, 12): spot((x, 19, .5), (x*.9, 30, 12), 3800, 70, (1, .80, .55), 1)
    area((0, -6, 8), (0, 6, 0), 500, 6, col=(.7, .8, 1))
    cam((-3.4, -6, 1.5), (.4, 14, 6.3), 28, 14, 8)

def tower(x, y, w, d, h, m, lit, dens=.35, sy=3.2, sx=2.4):
    block((x, y, h/2), (w, d, h), m, 0)
    q = []
    for k in range(int(h/sy)-1):
        for i in range(int(w/sx)):
            if G.random() < dens:
                a = x-w/2+.5+i*sx
                q.append((wall(a, a+sx-.7, 1.5+k*sy, 1.5+k*sy+sy-1.3, y-d/2-.06), G.randrange(len(lit))))
    q and quads('w', q, lit)

@scene(.1)
def heat():  # a huge sun over the towers, people on their way to work
    heaven([(.5, (1, .42, .10)), (.53, (1, .50, .14)), (.60, (1, .62, .24)), (.72, (.98, .70, .36)),
        (1, (.90, .62, .40))], 1.0, ((0, 1, .215), (1, .86, .52), 14, 520))
    hz = [glow(c, 1) for c in ((.95, .40, .12), (.78, .27, .09), (.52, .16, .07), (.26, .08, .05))]
    for i, (y, n, h) in enumerate(((520, 34, (40, 120)), (360, 26, (30, 105)), (240, 18, (12, 50)))):
        for j in range(n):
            x = (j-n/2)*y/17+R(-5, 5)
            w = R(.5, .95)*y/17
            hh = R(*h)*(.62 if abs(x) < y*.10 else 1)
            block((x, y, hh/2), (w, 4, hh), hz[i], 0)
            G.random() < .4 and block((x+R(-2, 2), y, hh+3), (w*.4, 4, 7), hz[i], 0)
            G.random() < .25 and block((x, y, hh+8), (.5, 1, 18), hz[i], 0)
    plane(-400, 400, -10, 560, glow((.10, .035, .03), 1))
    [place('palm' if i % 2 else 'coconutTree', x, y, R(0, 360), 0, .95) for i,
        (x, y) in enumerate(((-19, 46), (-13, 52), (17, 44), (24, 55), (30, 48)))]
    for x, y, r, kw in ((-3.3, 9.5, 150, dict()),
            (-1.7, 11, 190, dict(sex='female', hair='long01', wear=('female_elegantsuit01', 'shoes04'), skirt=True)),
            (1.7, 9, 215, dict()), (3.3, 12.4, 170, dict(wear=('male_casualsuit05', 'shoes02')))):
        person('walk', x, y, r, **kw)
    cam((0, 0, 1.35), (0, 30, 5.6), 36, 12, 8, .03)

@scene(.3)
def containers():  # seized cargo: a container in the harbour, police lights
    heaven([(.5, (.14, .18, .30)), (.6, (.05, .08, .17)), (1, (.01, .02, .06))], 1)
    plane(-60, 60, -20, 90, uneven(mat('road', (.07, .075, .085), .3), 1.1, .06, .4, .08))
    cols = [(.70, .16, .08), (.06, .25, .45), (.85, .45, .08), (.10, .36, .28), (.45, .47, .5)]
    def cont(x, y, z, c, open=False):
        m = mat('c', c, .5)
        d = mat('d', tuple(v*.6 for v in c), .5)
        block((x, y, z+1.3), (2.4, 6, 2.56), m, .02)
        for s in (1, -1):
            for i in range(20): block((x+s*1.2, y-2.9+i*.3, z+1.3), (.05, .13, 2.3), m, 0)
        for q in (-.9, -.35, .35, .9):
            cyl((x+q, y-3.04, z+.1), (x+q, y-3.04, z+2.5), .022, mat('s', (.6, .62, .65), .3, Metallic=1), seg=12)
        block((x, y-3.01, z+1.3), (.02, .02, 2.4), d, 0)
    for i in range(-4, 5):
        for j in range(4 if i not in (0,) else 1):
            if (i, j) != (0, 0): cont(i*2.75, 9, j*2.62, cols[(i*3+j*2) % 5])
    m = mat('in', (.10, .08, .07), .8)
    [block((s*1.17, 9, 1.3), (.06, 6, 2.56), m, 0) for s in (1, -1)]
    block((0, 12, 1.3), (2.4, .06, 2.56), m, 0)
    block((0, 9, 2.58), (2.4, 6, .06), mat('c', cols[0], .5), 0)
    red = mat('c', cols[0], .5)
    for s in (1, -1): block((s*1.75, 5.75, 1.3), (1.18, .06, 2.5), red, .01, (0, 0, -s*28))
    tape, tp = mat('pk', (.60, .43, .25), .6), mat('tp', (.80, .72, .55), .3)
    for k, (x, y, z) in enumerate([(-.5+i*.36+(j % 2)*.12, 5.9+d*.32, .26+j*.20) for d in (1, 0) for j in range(5-d*0)
            for i in range(4-(j > 3))] or [(-.62, 6.6, .16), (.05, 6.5, .16), (.70, 6.6, .16), (-.3, 6.65, .44),
            (.38, 6.65, .44), (0, 6.8, .72), (-.7, 7.3, .16), (.6, 7.4, .5), (-.55, 7.4, .5), (0, 7.5, .95),
            (-1.5, 4.5, .16), (-1.35, 4.45, .42)]):
        e = R(-5, 5)
        block((x, y, z), (.335, .29, .185), tape, .012, (0, 0, e))
        block((x, y, z), (.055, .294, .189), tp, .008, (0, 0, e))
    block((0, 6.05, .08), (1.7, .9, .14), mat('pallet', (.50, .36, .22), .8), .01)
    area((0, 8.4, 2.4), (0, 7, 0), 160, 1, col=(1, .9, .7))
    spot((-.6, 1.5, 4), (0, 6, .6), 700, 22, (1, .95, .85), .6, .2)
    for x, rr in ((1.65, 200), (-2.6, 120)):
        person('hips' if x > 0 else 'stand', x, 3.5 if x > 0 else 4.2, rr, wear=('male_casualsuit05', 'shoes04'),
            tint=((.05, .07, .13), (.02, .02, .02)), hair='short04')
    [block((-7+i*.5, 2.4, .95), (.49, .004, .07), (mat('y', (.98, .80, .05), .6), mat('k', (.04, .04, .04), .6))[i % 2],
        0) for i in range(30)]
    spot((-9, 1, 1.8), (0, 9, 1.5), 5200, 60, (.05, .18, 1), 1, .3)
    spot((9, 1, 1.8), (0, 9, 1.5), 2600, 60, (1, .06, .08), 1, .3)
    area((0, 2, 11), (0, 7, 0), 900, 2, col=(1, .82, .56))
    bokeh(60, (-50, 50), (8, 22), [(1, .75, .4), (.7, .85, 1)], 24, (.2, .4), (10, 30))
    cam((-.45, -2.4, 1.5), (.05, 8, 1.75), 34, (0, 6.5, 1), 2.4, .13)

@scene(.25)
def petrol():  # a filling station in the evening
    import cars
    heaven([(.5, (1, .62, .40)), (.54, (.85, .52, .52)), (.64, (.40, .38, .62)), (1, (.07, .12, .32))], .85)
    plane(-60, 60, -20, 90, uneven(mat('road', (.13, .135, .15), .3), .9, .06, .35))
    w = mat('w', (.90, .92, .94), .4)
    blue = (.02, .45, .42)
    block((0, 6, 4.9), (17, 8, .7), w, .05)
    block((0, 1.96, 4.9), (17.05, .06, .42), glow(blue, 1.6), 0)
    block((8.56, 6, 4.9), (.06, 8, .42), glow(blue, 1.6), 0)
    [block((x, y, 4.53), (1.1, .5, .03), glow((1, .97, .9), 9), 0) for x in (-6, -2, 2, 6) for y in (3.6, 6, 8.4)]
    [block((x, 6, 2.4), (.35, .35, 4.8), w, .03) for x in (-5, 5)]
    for x in (-3.2, 2.6):
        block((x, 4.6, .10), (2.6, 1.0, .2), mat('isl', (.6, .6, .6), .8), .05)
        block((x, 4.6, 1.1), (.95, .5, 1.9), w, .06)
        block((x, 4.34, 1.55), (.70, .02, .50), mat('scr', (.03, .04, .06), .2), .01)
        text('1.09', (x, 4.325, 1.63), .17, glow((.4, 1, .7), 2))
        text('PER LITRE', (x, 4.325, 1.45), .06, glow((.4, 1, .7), 1.4))
        block((x, 4.34, 2.0), (.95, .03, .14), glow(blue, 1.4), 0)
        k = mat('hose', (.02, .02, .02), .5)
        for s, c in ((-.3, (.05, .55, .25)), (0, (.06, .06, .07)), (.3, (.85, .10, .08))):
            block((x+s, 4.30, .98), (.07, .10, .22), mat('n', c, .4), .02, (18, 0, 0))
            tube_object([(x+s, 4.28, .86), (x+s, 4.1, .45), (x+s+.1, 4.15, .30), (x+s+.16, 4.3, .6),
                (x+s+.16, 4.36, 1.2)], .016, k)
    block((0, 13, 1.9), (15, 4, 3.8), w, 0)
    block((0, 10.95, 1.6), (13, .06, 2.6), glow((1, .86, .62), 1.1), 0)
    [block((x, 10.9, 1.6), (.08, .06, 2.6), mat('k', (.1, .1, .1), .5), 0) for x in range(-6, 7, 2)]
    e, v = cars.build('hatch', .014, lit=4, color=(.85, .12, .08))
    e.location = (-1.5, 2.75, 0)
    e.rotation_euler = (0, 0, rad(180))
    ridge(70, (4, 9), col=(.13, .10, .20))
    with group(-4.15, -.5, 0): totem()

    for o in bpy.data.objects:
        if o.type == 'MESH' and o.data.materials and o.data.materials[0] and o.data.materials[0].name.startswith(
                'glow') and abs(o.location.z-4.53) < .01:
            o.visible_diffuse = o.visible_glossy = False
    [area((x, 5, 4.4), (x, 5, 0), 130, 2.4, 3, (1, .96, .88)) for x in (-5.5, -1.5, 2.5, 6)]
    cam((.9, -7.4, 1.45), (.75, 5, 2.35), 33, (0, 2.5, 1), 3)

def totem():
    block((6.9, 1.9, 2.6), (1.7, .25, 4.4), mat('tot', (.06, .08, .11), .3), .05)
    text('FUEL', (6.9, 1.76, 4.35), .42, glow((1, 1, 1), 1.6))
    for i, a in enumerate(('1.09', '1.15', '0.98')): text(a, (6.9, 1.76, 3.6-i*.62), .42, glow((.45, 1, .70), 2.2))
    obj('down', [(6.69, 1.76, 1.62), (7.11, 1.76, 1.62), (6.9, 1.76, 1.26)], [(0, 1, 2)], glow((.3, 1, .5), 2.4))

@scene(.2)
def rings():  # two rings among petals
    plane(-1, 1, -1, 1, mat('t', (.95, .90, .86), .6))
    gold = mat('gold', (.95, .68, .32), .12, Metallic=1)
    pt = [mat('p', c, .75, Sheen=.6) for c in ((.93, .34, .10), (.98, .55, .10), (.90, .20, .26), (.98, .78, .72))]
    def ring(loc, rot, r=.0105, st=False):
        with group(*loc, rot=rot):
            lathe_object([(r, -.0018), (r+.0009, -.0016), (r+.0012, 0), (r+.0009, .0016), (r, .0018), (r, -.0018)],
                gold, seg=128, smooth=60)
            if st:
                d = mat('dia', (.95, .97, 1), .0, Transmission=1, IOR=2.4)
                lathe_object([(0, -.0035), (.0034, 0), (.0026, .0012), (0, .0012)], d, (0, r+.0042, 0), 8, (-90, 0, 0),
                    5)
    ring((-.006, 0, .0022), (0, 0, 0))
    ring((.012, .003, .0072), (38, 24, 12), .0098, True)
    for i in range(230):
        a = R(0, 6.28)
        d = .026+.13*G.random()**1.1
        x, y = d*cos(a)*1.2, d*sin(a)
        s = R(.008, .014)
        n = 7
        v = [((i/n-.5)*s*(1-.35*(j/n)**2)*1.2*math.sqrt(max(.02, 1-(2*j/n-1)**2)), (j/n-.5)*s*1.5,
            s*.55*((i/n-.5)**2*2+(j/n-.5)**2*1.2)) for j in range(n+1) for i in range(n+1)]
        me = bpy.data.meshes.new('p')
        me.from_pydata(v, [],
            [(j*(n+1)+i, j*(n+1)+i+1, (j+1)*(n+1)+i+1, (j+1)*(n+1)+i) for j in range(n) for i in range(n)])
        me.polygons.foreach_set('use_smooth', [True]*n*n)
        me.materials.append(G.choice(pt))
        o = bpy.data.objects.new('p', me)
        bpy.context.scene.collection.objects.link(o)
        o.location = (x, y, R(.0005, .006))
        o.rotation_euler = (R(-.5, .5), R(-.5, .5), R(0, 6.28))
    world((.9, .88, .85), .5)
    area((-.2, .12, .22), (0, 0, 0), .55, .08, col=(1, .88, .7))
    area((.2, .1, .15), (0, 0, 0), .35, .08)
    bokeh(.42, (-.3, .3), (.02, .2), [(1, .75, .4)], 14, (.006, .012), (3, 7), .03)
    cam((.004, -.105, .050), (.003, .006, .0065), 58, (.002, -.004, .006), 10)

@scene(.25)
def mandap():  # a wedding pavilion with garlands and lamps at nightfall
    heaven([(.5, (.95, .50, .46)), (.56, (.62, .40, .60)), (.68, (.28, .28, .55)), (1, (.05, .08, .25))], .8)
    plane(-40, 40, -20, 60, uneven(mat('lawn', (.10, .20, .08), .9), 2, .8, 1, .5, .03, 30))
    plane(-1.1, 1.1, -12, 8, mat('carpet', (.62, .05, .10), .95, Sheen=.5), .01)
    w = mat('w', (.95, .90, .82), .6)
    gold = mat('gold', (.95, .70, .34), .25, Metallic=1)
    lathe_object([(0, 0), (3.3, 0), (3.3, .25), (0, .25)], w, (0, 9, 0), 8)
    mg = [mat('f', c, .8, Sheen=.5) for c in ((.98, .42, .04), (.99, .68, .06), (.93, .90, .84), (.85, .10, .20))]
    proto = [ball_object((0, 0, -50), 1, m, 10).data for m in mg]
    bpy.data.batch_remove([o for o in bpy.data.objects if o.location.z == -50])
    def fl(p, r, k):
        o = bpy.data.objects.new('f', proto[k])
        bpy.context.scene.collection.objects.link(o)
        o.location = p
        o.scale = (r, r, r*.75)
    P4 = [(-2.2, 7.2), (2.2, 7.2), (2.2, 10.8), (-2.2, 10.8)]
    for x, y in P4:
        cyl((x, y, .25), (x, y, 3.6), .10, gold)
        [fl((x+.17*cos(i*1.9), y+.17*sin(i*1.9), .4+i*.045), .085, (0, 1, 0, 2)[(i//7) % 4]) for i in range(70)]
    for i in range(4):
        a, b = V((*P4[i], 3.5)), V((*P4[(i+1) % 4], 3.5))
        [fl(a.lerp(b, t)+V((R(-.06, .06), R(-.06, .06), R(-.05, .08))), .12, G.choice((2, 3, 0, 1)))
            for t in [j/44 for j in range(45)]]
        for s in range(3):
            c, d = a.lerp(b, s/3), a.lerp(b, (s+1)/3)
            [fl(c.lerp(d, t)+V((0, -.05, -.62*4*t*(1-t))), .06, (0, 1)[s % 2]) for t in [j/20 for j in range(21)]]
    for x in [-1.9+i*.42 for i in range(10)]:
        [fl((x, 10.8, 3.3-j*.105), .055, (0, 1, 2)[(j//5+int(x*3)) % 3]) for j in range(27)]
    lathe_object([(2.95, 3.55), (2.2, 3.9), (1.2, 4.5), (.3, 5.2), (0, 5.4)],
        mat('silk', (.85, .20, .25), .5, Sheen=.6), (0, 9, 0), 8, (0, 0, 22.5), 10)
    [place('winchesterArmchair', x, 9.3, 180, .25, .9, color=(.75, .10, .14))
        for x in (-.62, .62)] if 'winchesterArmchair' in cat else 0
    for i in range(8):
        for s in (1, -1):
            y = -3.5+i*1.35
            lathe_object([(0, 0), (.09, 0), (.10, .02), (.10, .24), (.04, .30), (0, .3)], thin((1, .9, .7), .2, .5),
                (s*1.35, y, 0), 20)
            ball_object((s*1.35, y, .12), .045, glow((1, .62, .22), 34), 12)
    for k in range(7):
        for j in range(30):
            t = j/29
            fl2 = V((-9+18*t, 4+k*2.6, 5.8-1.3*4*t*(1-t)+R(-.04, .04)))
            bpy.context.scene.collection.objects.link(b := bpy.data.objects.new('b', LAMP()))
            b.location = fl2
            b.scale = (.035,)*3
    [place(('sycamoreMaple', 'acacia')[i % 2], x, y, i*70, 0, .8) for i,
        (x, y) in enumerate(((-11, 19), (-5, 24), (4, 25), (11, 20)))]
    spot((0, 6, 3.4), (0, 9.5, .8), 220, 100, (1, .75, .5), 1, .4)
    area((0, 9, 3.3), (0, 9, 0), 160, 2, col=(1, .78, .52))
    area((0, 0, 6), (0, 8, 1.5), 420, 4, col=(1, .72, .55))
    cam((.0, -4.6, 1.5), (0, 9, 2.35), 36, (0, 7.5, 1.5), 2)

_l = {}

def LAMP():
    try:
        _l['m'].name
        return _l['m']
    except Exception:
        o = ball_object((0, 0, -90), 1, glow((1, .78, .42), 26), 10)
        _l['m'] = o.data
        bpy.data.objects.remove(o)
        return _l['m']

# ---- storms
def stormsky(k=1.):
    heaven([(.5, (.44, .52, .52)), (.55, (.30, .37, .40)), (.66, (.17, .22, .27)), (1, (.06, .08, .11))], k)

# A bank of dark clouds, rendered on a distant wall.
def clouds(y=160, z=10, w=420, h=170, seed=1, k=.9, tint=((.05, .07, .09), (.42, .50, .54))):
    m = bpy.data.materials.new('clouds')
    m.use_nodes = True
    t = m.node_tree
    t.nodes.clear()
    N, L = t.nodes.new, t.links.new
    tc, mp, n1, n2, ad, cr, e, tr, mx, o = (N('ShaderNode'+i)
        for i in ('TexCoord', 'Mapping', 'TexNoise', 'TexNoise', 'MixRGB', 'ValToRGB', 'Emission', 'BsdfTransparent',
        'MixShader', 'OutputMaterial'))
    mp.inputs['Scale'].default_value = (3.2, 1.0, 2.1)
    mp.inputs['Location'].default_value = (seed*7.3, seed, seed*3.1)
    L(tc.outputs['Generated'], mp.inputs[0])
    L(mp.outputs[0], n1.inputs[0])
    n1.inputs['Scale'].default_value = 2.2
    n1.inputs['Detail'].default_value = 9
    n1.inputs['Roughness'].default_value = .56
    n1.inputs['Distortion'].default_value = .55
    cr.color_ramp.elements[0].position = .32
    cr.color_ramp.elements[0].color = lin(tint[0])
    cr.color_ramp.elements[1].position = .72
    cr.color_ramp.elements[1].color = lin(tint[1])
    L(n1.outputs[0], cr.inputs[0])
    L(cr.outputs[0], e.inputs[0])
    e.inputs[1].default_value = k
    sp = N('ShaderNodeSeparateXYZ')
    L(tc.outputs['Generated'], sp.inputs[0])
    mr = N('ShaderNodeMapRange')
    L(sp.outputs[2], mr.inputs[0])
    mr.inputs[1].default_value = .02
    mr.inputs[2].default_value = .22
    L(mr.outputs[0], mx.inputs[0])
    L(tr.outputs[0], mx.inputs[1])
    L(e.outputs[0], mx.inputs[2])
    L(mx.outputs[0], o.inputs[0])
    q = quads('cl', [(wall(-w/2, w/2, z, z+h, y), 0)], [m])
    q.visible_shadow = False
    return q

def bendpalm(x, y, rot, s=1., lean=30):
    with group(x, y, 0, rot=(0, lean, rot)): place('coconutTreeBended', 0, 0, 0, -.2, s)

def lighthouse(x, y, white, red, stone, lit):
    """A lighthouse on rocks in the sea."""
    for i in range(28):
        o = ball_object((x+R(-9.5, 9.5), y+R(-4, 4), R(-2, 2)), R(2, 4.2), stone, 10)
        o.scale = (1.2, 1, R(.6, 1))
        o.data.polygons.foreach_set('use_smooth', [False]*len(o.data.polygons))
    h = [(2.65, 2), (2.25, 7), (2, 12), (1.8, 17), (1.6, 21)]
    for i in range(4): lathe_object([h[i], h[i+1]], (white, red)[i % 2], (x, y, 0), 48)
    lathe_object([(2.4, 21), (2.4, 21.4), (0, 21.4)], white, (x, y, 0), 48)
    lathe_object([(1.2, 21.4), (1.2, 23.6)], thin((1, 1, .9), .1, .4), (x, y, 0), 32)
    lathe_object([(1.6, 23.6), (.9, 24.7), (0, 25.3)], red, (x, y, 0), 48)
    ball_object((x, y, 22.5), .62, lit, 24)

@scene(.35)
def storm_light():  # a lighthouse in heavy sea
    stormsky(.9)
    clouds(seed=6, k=.85)
    sea(110, 15, 4.6, 20, 1.35, 7, (.05, .11, .13), (0, 48, -1.5))
    w, r = mat('w', (.88, .88, .86), .7), mat('r', (.62, .06, .05), .6)
    x, y = 9, 62
    lighthouse(x, y, w, r, mat('rock', (.09, .10, .11), .8), glow((1, .90, .62), 55))
    beam((x, y, 22.5), (x-85, y-26, 27), .7, 8, (1, .92, .72), .55)
    beam((x, y, 22.5), (x+60, y+20, 20), .7, 7, (1, .92, .72), .3)
    rain(1800, (-20, 22), (10, 40), (-2, 26), 1.2, .5, .012, .35)
    sun(25, -140, .9, (.78, .9, 1), 20)
    cam((-2, 0, 3.4), (4.5, 60, 10.5), 38, 60, 8)

@scene(.35)
def storm_flood():  # a flooded street after the storm, cars up to the doors
    import cars
    heaven([(.5, (.62, .66, .68)), (.6, (.42, .48, .53)), (1, (.20, .25, .30))], .9)
    clouds(seed=4, k=1., z=6, tint=((.16, .19, .22), (.58, .63, .66)))
    lit = [glow((1, .80, .50), 1.2), mat('dk', (.05, .07, .09), .1), mat('dk2', (.10, .13, .15), .1)]
    water = mat('water', (.16, .14, .10), .04, Specular=.7)
    uneven(water, .6, .02, .10, .35, .03, 2.2)
    plane(-60, 60, -8, 130, water, .42)
    cs = [(.62, .42, .33), (.72, .68, .58), (.40, .46, .48), (.66, .55, .42), (.50, .32, .28)]
    for s in (1, -1):
        y = 2
        while y < 90:
            d, h = R(7, 11), R(6, 10)
            m = mat('h', G.choice(cs), .8)
            block((s*13, y+d/2, h/2), (10, d-.1, h), m, 0)
            block((s*13, y+d/2, h+.15), (10.5, d, .3), mat('rf', (.16, .15, .15), .7), 0)
            q = []
            for k in range(int(h/3)):
                for i in range(int(d/2.2)):
                    a = y+.8+i*2.2
                    q.append((side(a, a+1.1, 1.2+k*3, 2.7+k*3, s*7.95), G.choice((1, 2, 1, 0))))
            quads('w', q, lit)
            y += d
    for x, y, k, r, c in ((-2.7, 9, 'hatch', 80, (.60, .10, .09)), (2.9, 15, 'sedan', 97, (.30, .42, .52)),
            (-3.2, 24, 'van', 92, None)):
        e, v = cars.build(k, .016, lit=.2, **({'color': c} if c else {}))
        e.location = (x, y, -.18)
        e.rotation_euler = (rad(1.5), rad(-1), rad(r+180))
    for i in range(7): [place('candelabre', s*6.3, 6+i*13, 90*s, 0) for s in (1, -1)] if i < 4 else 0
    with group(2.1, 6.2, .35, rot=(0, 0, 0)):
        lathe_object([(0, 0), (.19, 0), (.19, .03), (.13, .04), (.03, .68), (0, .68)], mat('cone', (.95, .30, .04), .5),
            (0, 0, 0), 28, (8, 12, 0))
    rain(1500, (-7, 7), (1, 18), (.4, 7), .4, .15, .005, .45)
    sun(45, -60, .7, (.9, .95, 1), 30)
    cam((.5, -1.8, 1.75), (-.1, 14, 1.75), 30, (0, 10, 1), 4)

def presenter(screen, x=-1.15, who=None, **k):  # a presenter in front of a big screen with lit edges
    world((.02, .03, .07), 1)
    plane(-8, 8, -6, 4, mat('fl', (.04, .06, .12), .08))
    backdrop(screen, 2.2, 6.4, 3.6, .35, .35, k.get('k', .95))
    block((.35, 2.26, 2.15), (6.55, .06, 3.75), mat('f', (.02, .02, .03), .3), .02)
    for s in (1, -1): block((s*3.65+.35, 2.2, 2.1), (.10, .10, 4.6), glow((.25, .45, 1), 3), .03)
    block((.35, 2.15, .14), (6.4, .05, .05), glow((.25, .45, 1), 4), 0)
    person(who or 'point', x, .75, k.get('rot', 14), **k.get('kw', {}))
    area((-2.6, -2.6, 3.2), (x, .75, 1.3), 110, 1.2, col=(1, .95, .88))
    area((1.8, -2.2, 3), (x, .75, 1.3), 45, 1.2, col=(.8, .9, 1))
    area((x-.6, 2.0, 3.4), (x, .75, 1.4), 50, .5, col=(.6, .75, 1))

P['point'] = dict(P['stand'], head=(U, (.25, 0, 1)),
    armL=dict(upper=(.85, -.42, .25), lower=(1, .38, .12), fingers=(1, .3, .05), palm=(0, .2, 1), curl=.12, lift=.7))
P['talk'] = dict(P['stand'],
    **{'armL': dict(upper=(.35, -1, .25), lower=(.15, .25, 1), fingers=(.2, .3, 1), palm=(-.4, .9, -.2), curl=.25,
    lift=0), 'armR': dict(upper=(-.35, -1, .15), lower=(.25, .05, 1), fingers=(.3, .2, 1), palm=(.4, .9, -.2), curl=.25,
    lift=0)})

@scene(.3)
def radar():
    presenter(screen('radar'), -1.2,
        kw=dict(sex='female', hair='bob02', haircol=(.22, .11, .06), wear=('female_elegantsuit01', 'shoes04'),
        tint=((.10, .28, .62), (.05, .05, .05)), skirt=True))
    cam((-.1, -3.5, 1.5), (.10, 2, 1.52), 34, (-1.4, .7, 1.4), 3)

@scene(.45)
def storm_live():  # a reporter in a yellow coat in the storm, lit by the camera's lamp
    stormsky(.8)
    clouds(seed=2, k=.8)
    sea(90, 13, 3.4, 17, 1.3, 9, (.08, .15, .17), (0, 56, -.5))
    plane(-60, 60, -10, 11, uneven(mat('quay', (.14, .15, .17), .3), 1.2, .05, .35, .2, .01, 14))
    st = mat('rail', (.75, .78, .8), .3, Metallic=.8)
    for z in (.55, 1.05): tube_object([(-30, 9, z), (30, 9, z)], .03, st)
    for x in range(-14, 15): cyl((x*1.8, 9, 0), (x*1.8, 9, 1.08), .03, st)
    bendpalm(-5.2, 14, 4, 1.0, 26)
    bendpalm(4.8, 16, -5, 1.05, 30)
    e, h = person('mic', .95, 1.2, 8, sex='female', hair='long01', haircol=(.16, .08, .05),
        wear=('male_casualsuit05', 'shoes04'), tint=((.98, .70, .03), (.05, .05, .05)))
    p = h['R']
    cyl(p+V((0, 0, -.10)), p+V((0, -.01, .10)), .014, mat('m', (.03, .03, .03), .4))
    ball_object(p+V((0, -.01, .135)), .038, mat('foam', (.03, .03, .03), 1), 24)
    block(p+V((0, -.01, .075)), (.06, .06, .055), mat('cube', (.85, .08, .10), .4), .006)
    rain(1500, (-6, 6), (1.4, 9), (0, 6), .30, .7, .004, .5)
    area((-.6, -2.6, 2.2), (.95, 1.2, 1.3), 210, .5, col=(1, .97, .92))
    area((4, 6, 5), (.95, 1.2, 1.3), 380, 2, col=(.75, .88, 1))
    sun(32, -130, .6, (.8, .9, 1), 30)
    cam((.1, -1.75, 1.5), (.12, 6, 1.75), 35, (.95, 1.1, 1.4), 2.8)
