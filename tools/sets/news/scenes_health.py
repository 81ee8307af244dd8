"""Health scenes: vaccines, tests, a hospital room."""
from press import *
from dressed import P, U, R as RIGHT
def white(c=(.93, .94, .95), r=.35): return mat('plastic', c, r, Clearcoat=.3)

def table(c=(.80, .90, .92), r=.35):
    plane(-3, 3, -2, 2, mat('t', c, r))
    quads('b', [([(-6, 2, 0), (6, 2, 0), (6, 4, 4), (-6, 4, 4)], 0)], [mat('b', c, .9)])

def studio(k=1., warm=(1, .96, .90)):
    world((.75, .85, .95), .55*k)
    area((-.5, .1, .8), (0, .05, 0), 7*k, .5, col=warm)
    area((.7, .3, .5), (0, .05, 0), 3.5*k, .4, col=(.8, .92, 1))
    area((0, -.8, .7), (0, 0, 0), 2.5*k, .6)

def virus(loc, r, c=(.80, .16, .14), seed=1):
    m = mat('virus', c, .5, Subsurface=.0, Sheen=.5)
    uneven(m, 8/r*.05, .4, .6, .6, r*.05, 3.2/r)
    ball_object(loc, r, m, 48)
    k = mat('spike', tuple(min(1, q*1.15+.05) for q in c), .45)
    n = 64
    for i in range(n):
        z = 1-2*(i+.5)/n
        a = i*2.39996
        d = V((math.sqrt(1-z*z)*cos(a), math.sqrt(1-z*z)*sin(a), z))
        p = V(loc)
        cyl(p+d*r*.95, p+d*r*1.2, r*.022, k, r*.03, 10)
        o = ball_object(p+d*r*1.23, r*.075, k, 12)
        o.scale = (1, 1, .7)
        o.rotation_euler = d.to_track_quat('Z', 'Y').to_euler()

def vial(x, y, cap=(.10, .45, .75), label=True, s=1., z=0, fill=.55, tilt=0):
    g = thin((.97, .99, 1), .10, .75)
    w = mat('l', (.93, .95, .97), .5)
    with group(x, y, z, s=s, rot=(0, tilt, R(-20, 20))):
        lathe_object([(0, .0005), (.0105, .0005), (.0115, .002), (.0115, .028), (.0105, .032), (.0065, .035),
            (.0065, .039), (.008, .0395)], g, seg=40)
        lathe_object([(0, .0012), (.0108, .0012), (.0108, .003+.024*fill), (0, .003+.024*fill)],
            thin((.80, .93, .98), .12, .3), seg=40)
        lathe_object([(.0085, .0375), (.0088, .038), (.0088, .0435), (.0082, .044), (0, .044)],
            mat('al', (.80, .82, .85), .25, Metallic=1), seg=40)
        lathe_object([(.0088, .0436), (.0092, .044), (.0092, .0465), (.0086, .047), (0, .047)], mat('cap', cap, .35),
            seg=40)
        if label:
            lathe_object([(.0117, .0075), (.0117, .0235)], w, seg=48)
            lathe_object([(.01178, .0195), (.01178, .0222)], mat('lb', cap, .5), seg=48)
            [quads('t',
                [([(.0119*math.sin(a), -.0119*cos(a), z), (.0119*math.sin(a+d), -.0119*cos(a+d), z),
                (.0119*math.sin(a+d), -.0119*cos(a+d), z+.0009), (.0119*math.sin(a), -.0119*cos(a), z+.0009)], 0)],
                [mat('i', (.2, .25, .32), .6)]) for z, a0,
                a1 in ((.0165, -.7, .55), (.0145, -.7, .2), (.0125, -.7, .4), (.0105, -.7, 0)) for a,
                d in [(a0+(a1-a0)*i/6, (a1-a0)/6) for i in range(6)]]

@scene(.1)
def vials():  # vaccine vials, with viruses out of focus behind them
    table((.60, .80, .84), .18)
    for x, y in ((-.030, .0), (.004, .018), (.040, .006), (-.065, .035), (.075, .045), (.03, .062), (-.02, .065)):
        vial(x, y)
    virus((-.085, .19, .085), .038, (.86, .22, .18))
    virus((.115, .26, .11), .030, (.90, .38, .22))
    virus((.02, .34, .135), .022, (.86, .22, .18))
    studio(.9)
    cam((.008, -.235, .074), (.006, .02, .040), 56, (0, -.004, .025), 5, .05)

@scene(.1)
def vialbox():  # a cooled tray of vaccine doses
    table((.16, .30, .44), .3)
    fo = mat('tray', (.88, .91, .94), .5)
    for i in range(-6, 7):
        for j in range(9):
            x, y = i*.030, j*.030
            vial(x, y, (.05, .55, .50), True, z=.006) if not (i == 1 and j == 2) else vial(x+.002, y-.01,
                (.05, .55, .50), z=.034)
    block((0, .12, .003), (.42, .30, .012), fo, .003)
    [block((0, -.015+j*.030, .011), (.42, .004, .014), fo, .001) for j in range(10)]
    studio(.85, (.95, .98, 1))
    cam((-.03, -.155, .165), (.016, .075, .026), 48, (.03, .045, .055), 4)

# ---- a home test for COVID-19
TEAL, CORAL = (.02, .50, .52), (.95, .42, .32)

def cassette(x, y, rot=0, z=0, lines=1, tilt=0):
    w = white((.95, .955, .96), .4)
    ink = mat('ink', (.25, .30, .36), .6)
    with group(x, y, z, rot=(tilt, 0, rot)):
        block((0, 0, .0028), (.020, .070, .0056), w, .0022)
        block((0, .006, .0058), (.0072, .0205, .0008), mat('frame', (.82, .86, .88), .5), .0004)
        block((0, .006, .0060), (.0052, .0182, .0008), mat('strip', (.985, .98, .975), .9), .0002)
        block((0, .0106, .00646), (.0052, .0009, .0001), mat('c', (.72, .05, .22), .8), 0)
        lines > 1 and block((0, .0046, .00646), (.0052, .0009, .0001), mat('t', (.80, .25, .40), .8), 0)
        o = lathe_object([(.0022, .0048), (.0034, .0062), (.0038, .0062), (.0042, .0056)], w, (0, -.019, 0), 40)
        o.scale = (1, 1.5, 1)
        o = lathe_object([(0, .00575), (.0026, .00575)], mat('pad', (.80, .86, .90), .9), (0, -.019, 0), 32)
        o.scale = (1, 1.5, 1)
        for t, p, s in (('C', (.0062, .0106), .0036), ('T', (.0062, .0046), .0036), ('S', (.0070, -.019), .0040),
                ('COVID-19', (0, .0275), .0030)):
            text(t, (*p, .00565), s, ink, (0, 0, 0))

def swab(a, b):
    a, b = V(a), V(b)
    d = (b-a).normalized()
    cyl(a, b, .0011, white((.95, .95, .95), .4))
    o = ball_object(b, .0026, uneven(mat('cotton', (.98, .98, .97), 1, Sheen=1), 200, .9, 1, .4, .0006, 1500), 24)
    o.scale = (1, 1, 2.6)
    o.rotation_euler = d.to_track_quat('Z', 'Y').to_euler()

def dropper(x, y, rot=(0, 0, 0), z=0):
    with group(x, y, z, rot=rot):
        lathe_object([(0, 0), (.0040, .001), (.0055, .006), (.0058, .045), (.0066, .046), (.0066, .049)],
            thin((.90, .97, 1), .15, .6), seg=40)
        lathe_object([(0, .001), (.0037, .002), (.0051, .007), (.0052, .022), (0, .022)], thin((.65, .88, .95), .2, .3),
            seg=40)
        lathe_object([(.0072, .047), (.0072, .056), (.0035, .060), (.0016, .070), (0, .070)], mat('cap', CORAL, .35),
            seg=40)

def package(x, y, rot, z=0, lay=False):
    with group(x, y, z, rot=(-90 if lay else 0, 0, rot)):
        block((0, 0, .045), (.13, .03, .09), white((.96, .97, .98), .45), .0015)
        block((0, -.0153, .018), (.1295, .0004, .036), mat('band', TEAL, .5), 0)
        text('Home Test', (-.056, -.0156, .070), .017, mat('a', (.04, .20, .26), .6), align='LEFT')
        text('COVID-19 antigen', (-.056, -.0156, .054), .0085, mat('a', (.04, .20, .26), .6), align='LEFT')
        text('2 tests  ·  result in 15 min', (-.056, -.0158, .018), .0072, mat('b', (.95, 1, 1), .6), align='LEFT')
        lathe_object([(0, 0), (.010, 0)], mat('c', CORAL, .5), (.045, -.0156, .066), 40, (90, 0, 0))
        for d in ((.0115, .0032), (.0032, .0115)):
            block((.045, -.0160, .066), (d[0], .0003, d[1]), mat('p', (1, 1, 1), .5), 0)

@scene(.1)
def kit_full():
    table((.72, .88, .87))
    package(-.018, .06, 8)
    cassette(.030, -.020, -18)
    cassette(.064, -.006, -18, 0, 1)
    dropper(-.092, .022)
    swab((-.085, -.035, .002), (.005, -.052, .003))
    studio()
    cam((-.01, -.30, .13), (-.008, .018, .036), 50, (.03, -.01, .02), 6, .07)

@scene(.1)
def kit_macro():
    table((.93, .72, .66))
    cassette(0, 0, 24)
    cassette(.045, .05, 24)
    cassette(-.055, .035, 24)
    studio(.95)
    cam((.035, -.115, .085), (.002, .002, .003), 48, (.002, .0, .006), 4)

@scene(.1)
def kit_swab():
    table((.70, .80, .93))
    dropper(.014, 0)
    dropper(.045, .04)
    swab((-.075, .01, .05), (-.012, -.006, .030))
    cassette(-.045, .045, 30)
    studio(.95)
    cam((.002, -.15, .052), (-.002, .01, .031), 56, (-.005, -.006, .035), 4)

@scene(.1)
def kit_phone():
    table((.96, .86, .70))
    with group(-.045, .012, 0, rot=(0, 0, 14)):
        block((0, 0, .004), (.074, .152, .008), mat('ph', (.03, .03, .04), .2), .0036)
        block((0, 0, .0081), (.069, .146, .0004), glow((.93, .97, .98), .85), .0001)
        lathe_object([(0, 0), (.017, 0)], glow((.03, .62, .48), .95), (0, .026, .0085), 48)
        tube_object([(-.008, .026, .0088), (-.002, .020, .0088), (.009, .033, .0088)], .0013, glow((1, 1, 1), 1.1))
        text('Negative', (0, -.006, .0086), .0125, glow((.02, .16, .20), .9), (0, 0, 0))
        text('Test finished', (0, -.018, .0086), .0062, glow((.25, .35, .40), .9), (0, 0, 0))
        block((0, -.050, .0084), (.052, .013, .0002), glow(TEAL, .9), 0)
        text('Done', (0, -.050, .0088), .0062, glow((1, 1, 1), 1), (0, 0, 0))
    cassette(.052, .004, -10)
    cassette(.082, .024, -10)
    studio(.9)
    cam((.012, -.20, .215), (.010, .010, .004), 48, (0, 0, .006), 6)

@scene(.1)
def kit_many():
    table(TEAL, .5)
    for i in range(-5, 6):
        for j in range(-2, 6): cassette(i*.031+(j % 2)*.0155, j*.083, 0)
    studio(.9)
    cam((.0, -.12, .21), (.0, .06, 0), 46, (.0, .04, 0), 5)

@scene(.15)
def tubes():  # samples in the laboratory, the virus on the screen behind
    table((.10, .16, .26), .12)
    st = white((.88, .90, .93), .3)
    for y, z in ((0, .004), (0, .036), (0, .062)): block((0, y, z), (.30, .036, .004), st, .001)
    for s in (1, -1): block((s*.15, 0, .034), (.004, .036, .066), st, .001)
    for i in range(9):
        x = -.128+i*.032
        c = [(.75, .06, .08), (.10, .35, .80), (.75, .06, .08), (.55, .20, .65)][i % 4]
        lathe_object([(0, .006), (.004, .007), (.0065, .012), (.0065, .088)], thin((.97, .99, 1), .10, .7), (x, 0, 0),
            32)
        lathe_object([(0, .008), (.0037, .009), (.0059, .013), (.0059, .045+R(0, .015)), (0, .046)],
            mat('bl', (.42, .015, .02) if c[0] > .6 else (.85, .65, .25), .15), (x, 0, 0), 32)
        lathe_object([(.0078, .083), (.0080, .084), (.0080, .099), (.0070, .101), (0, .101)], mat('cap', c, .4),
            (x, 0, 0), 32)
        lathe_object([(.0067, .066), (.0067, .080)], white(), (x, 0, 0), 32)
    virus((-.03, .36, .13), .060, (.15, .55, .75))
    virus((.20, .45, .08), .038, (.15, .55, .75))
    virus((-.24, .50, .16), .040, (.15, .55, .75))
    world((.03, .07, .14), 1)
    area((-.4, -.1, .5), (0, 0, .04), 4.5, .3)
    area((.5, .2, .4), (0, 0, .05), 5, .3, col=(.4, .7, 1))
    area((0, .2, .6), (0, .4, .1), 6, .4, col=(.5, .8, 1))
    cam((.075, -.23, .105), (.008, .03, .062), 52, (.02, 0, .07), 3.2)

@scene(.25)
def ward():  # an isolation room seen through its glass wall
    wl = mat('wl', (.62, .78, .80), .7)
    fl = uneven(mat('fl', (.60, .70, .73), .2), 2, .1, .3)
    plane(-4, 4, -4, 4, fl)
    block((0, 3.6, 1.5), (8, .1, 3), wl, 0)
    plane(-4, 4, -4, 4, mat('c', (.85, .88, .9), .8), 2.9)
    for s in (1, -1): quads('s', [(side(-4, 4, 0, 3, s*3.1), 0)], [wl])
    block((0, 3.53, .95), (8, .02, .14), mat('rail', (.20, .45, .55), .5), 0)
    place('hospital-bed', .35, 2.2, 180)
    st = mat('steel', (.8, .82, .85), .2, Metallic=1)
    x = -.75
    cyl((x, 2.7, 0), (x, 2.7, 1.95), .012, st)
    cyl((x-.12, 2.7, 1.95), (x+.12, 2.7, 1.95), .008, st)
    block((x+.10, 2.7, 1.76), (.12, .03, .22), thin((.85, .95, 1), .3, .6), .02)
    tube_object([(x+.1, 2.7, 1.65), (x+.12, 2.6, 1.2), (x+.5, 2.4, .95), (x+.75, 2.4, .85)], .004, white())
    block((1.55, 3.3, 1.55), (.50, .08, .36), mat('mon', (.05, .06, .08), .3), .02)
    tube_object([(1.34, 3.255, 1.6), (1.46, 3.255, 1.6), (1.49, 3.255, 1.64), (1.52, 3.255, 1.50), (1.55, 3.255, 1.70),
        (1.58, 3.255, 1.58), (1.62, 3.255, 1.6), (1.76, 3.255, 1.6)], .004, glow((.1, 1, .45), 4))
    tube_object([(1.34, 3.255, 1.46), (1.45, 3.255, 1.49), (1.55, 3.255, 1.44), (1.65, 3.255, 1.49),
        (1.76, 3.255, 1.46)], .003, glow((.2, .7, 1), 4))
    block((0, 2.2, 2.88), (1.2, .5, .02), glow((.92, .97, 1), 16), 0)
    block((0, -1, 2.88), (.4, 1.4, .02), glow((.92, .97, 1), 9), 0)
    area((0, 1.6, 2.8), (.3, 2.3, .6), 90, 2)
    fr = mat('fr', (.80, .84, .87), .3)
    for q in (-3, -1.35, 1.35, 3): block((q, .35, 1.45), (.06, .08, 2.9), fr, 0)
    block((0, .35, 2.45), (6, .08, .06), fr, 0)
    block((0, .35, .08), (6, .08, .16), fr, 0)
    for q, w in ((-2.2, 1.6), (2.2, 1.6), (0, 2.6)):
        block((q, .35, 1.3), (w, .012, 2.3), thin((.97, 1, 1), .02, .20), 0)
    block((0, .34, 1.98), (2.64, .004, .20), mat('band', (.92, .45, .08), .6), 0)
    text('ISOLATION', (0, .335, 1.98), .13, mat('t', (1, 1, 1), .6), space=1.25)
    world((.6, .75, .8), .25)
    cam((-.55, -2.5, 1.5), (.10, 2, 1.12), 30, (0, 1.6, 1.0), 5, .02)

@scene(.2)
def plaster():  # a vaccinated arm with its plaster
    heaven([(.5, (.75, .88, .90)), (1, (.60, .80, .86))], .8)
    p = dict(P['stand'], head=(U, (.55, 0, 1)),
        armL=dict(upper=(.30, -1, .1), lower=(.1, -1, .35), fingers=(0, -1, .2), palm=RIGHT, curl=.3, lift=0))
    e, h = person(p, 0, 0, -62, kit=((.98, .80, .30), (.2, .25, .4), (1, 1, 1)), wear=(), sleeve=-.05, hair='short04',
        skin=(.50, .31, .22), haircol=(.04, .03, .03))
    bpy.context.view_layer.update()
    body = [o for o in e.children if o.name.startswith('body')][0]
    dg = bpy.context.evaluated_depsgraph_get()
    from mathutils.bvhtree import BVHTree
    ev = body.evaluated_get(dg)
    me = ev.to_mesh()
    W = body.matrix_world
    t = BVHTree.FromPolygons([W @ v.co for v in me.vertices], [tuple(q.vertices) for q in me.polygons])
    hd = h['head']
    hit = None
    for x in [i*.01-.25 for i in range(50)]:
        r = t.ray_cast(V((x, -3, hd.z-.36)), V((0, 1, 0)))
        if r[0] and (hit is None or r[0].y < hit[0].y): hit = r
    c = hit[0]
    m = mat('plaster', (.93, .72, .52), .7)
    pad = mat('pad', (.97, .86, .72), .8)
    def patch(w, hh, off, m, x0=0, z0=0):
        N = 14
        vs = []
        for j in range(N+1):
            for i in range(N+1):
                u, v = (i/N-.5)*w, (j/N-.5)*hh
                k = max(0, abs(u)-(w/2-hh/2))
                v *= math.sqrt(max(0, 1-(k/(hh/2))**2)) if k else 1
                r = t.ray_cast(V((c.x+u*.9+v*.25+x0, -3, c.z+v*.95-u*.25+z0)), V((0, 1, 0)))
                q = r[0]+r[1]*off if r[0] else V((c.x+u, c.y, c.z+v))
                vs.append(tuple(q))
        me = bpy.data.meshes.new('p')
        me.from_pydata(vs, [],
            [(j*(N+1)+i, j*(N+1)+i+1, (j+1)*(N+1)+i+1, (j+1)*(N+1)+i) for j in range(N) for i in range(N)])
        me.polygons.foreach_set('use_smooth', [True]*N*N)
        me.materials.append(m)
        o = bpy.data.objects.new('p', me)
        bpy.context.scene.collection.objects.link(o)
    patch(.072, .022, .0022, m)
    patch(.022, .019, .0032, pad)
    area((-1.4, -1.6, 2.2), c, 32, .8, col=(1, .95, .88))
    area((1.2, .6, 1.8), c, 34, .6, col=(.9, .97, 1))
    cam((c.x-.12, c.y-.92, c.z+.08), (c.x-.03, c.y, c.z+.025), 50, tuple(c), 2.8, .07)
