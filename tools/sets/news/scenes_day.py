"""Daytime scenes of the news."""
from press import *
from dressed import P, U, D, F, B, L, R as RIGHT
from scenes_sport import RED, BLUE, WHITE, PLAYER, line, number, sideline
from scenes_places import temple, mallet
from scenes_cars import car, stock, again, charger, EV
import mathutils, bmesh

def ring(c, r0, r1, h, m, rot=(0, 0, 0), seg=64):
    return lathe_object([(r0, 0), (r1, 0), (r1, h), (r0, h), (r0, 0)], m, c, seg, rot)

def day(k=1., glowat=None):
    heaven([(.5, (.86, .93, 1)), (.56, (.62, .80, .98)), (.72, (.34, .60, .92)), (1, (.13, .36, .76))], k, glowat)

def puffs(y=300, z=(40, 95), x=(-190, 190), n=7, s=1., m=None):  # distant fair-weather clouds
    m = m or glow((.97, .985, 1), 1.0)
    for i in range(n):
        cx, cz, w = x[0]+(x[1]-x[0])*(i+R(.2, .8))/n, R(*z), R(14, 26)*s
        for j in range(9):
            t = (j-4)/4
            o = ball_object((cx+t*w, y+R(-4, 4), cz+R(0, 3)*s+(1-t*t)*5*s), (1-.62*t*t)*R(7, 9.5)*s, m, 24)
            o.scale = (1.25, .3, .62)
            o.visible_shadow = False

# ---- for the app modernNews
def coin(x, y, n, gold, r=.118, h=.022):
    z = 0
    for i in range(n):
        a, b = R(-.006, .006), R(-.006, .006)
        lathe_object([(0, .0), (r-.004, 0), (r, .003), (r, h-.003), (r-.004, h), (r-.018, h), (r-.021, h-.004),
            (0, h-.004)], gold, (x+a, y+b, z), 56)
        z += h+.0006
    return z

@scene(.25)
def finance():  # a calendar sheet of December, stacked coins, a calculator
    world((.90, .95, 1), .80)
    plane(-30, 30, -6, 12, mat('t', (1, .66, .44), .6))
    quads('wall', [(wall(-30, 30, -1, 20, 3.2), 0)], [mat('w', (.55, .86, .90), .9)])
    white, red, ink, steel = mat('paper', (.99, .985, .97), .7), mat('red', (.93, .23, .20), .5), mat('ink',
        (.13, .17, .28), .7), mat('steel', (.85, .87, .9), .2, Metallic=1)
    with group(.0, .50, .02, rot=(-13, 0, -4), s=.92):
        block((0, .03, .86), (1.66, .03, 1.72), mat('back', (.16, .25, .42), .5), .02)
        block((0, 0, .86), (1.58, .022, 1.64), white, .008)
        block((0, -.004, 1.49), (1.58, .03, .38), red, .008)
        text('12', (0, -.022, 1.475), .30, white, space=1.05)
        for i in range(12):
            x = -.66+i*.12
            tube_object([(x, -.03, 1.62), (x, -.05, 1.70), (x, .01, 1.755), (x, .07, 1.70), (x, .05, 1.62)], .009,
                steel, res=4)
        for d in range(1, 32):
            k = d+1
            x, z = -.645+(k % 7)*.215, 1.155-(k//7)*.222
            end = d == 31
            if end: lathe_object([(0, 0), (.098, 0), (.098, .006), (0, .006)], red, (x, -.012, z), 64, (90, 0, 0))
            text(str(d), (x, -.0195 if end else -.0125, z), .118, white if end else (red if k % 7 > 4 else ink))
        for d in (6, 14, 22):
            k = d+1
            x, z = -.645+(k % 7)*.215, 1.155-(k//7)*.222
            ring((x, -.012, z), .086, .099, .004, mat('g', (.06, .62, .46), .5), (90, 0, 0))
        block((0, .42, .80), (1.6, .025, 1.68), mat('leg', (.16, .25, .42), .5), .01, (-27, 0, 0))
    gold = mat('gold', (1, .72, .22), .22, Metallic=1)
    for x, y, n in ((-.74, -.02, 24), (-.50, -.16, 17), (-.27, -.28, 10), (-.04, -.40, 5)): coin(x, y, n, gold)
    lathe_object([(0, 0), (.114, 0), (.118, .003), (.118, .019), (.114, .022), (.10, .022), (.097, .018), (0, .018)],
        gold, (-.50, -.56, .0), 56)
    with group(.50, -.26, .10, rot=(24, 0, -13), s=.92):
        bd = mat('body', (.17, .27, .46), .4)
        block((0, 0, .03), (.62, .86, .07), bd, .03)
        block((0, .30, .068), (.52, .17, .012), mat('scr', (.72, .90, .78), .3), .008)
        text('2021', (.235, .298, .0755), .125, ink, (0, 0, 0), align='RIGHT', space=1.08)
        for j in range(5):
            for i in range(4):
                c = (.96, .42, .16) if i == 3 else (.95, .96, .98)
                x, y = -.195+i*.13, .135-j*.118
                block((x, y, .078), (.108, .092, .035), mat('key', c, .45), .012)
                text(('789÷', '456×', '123−', '0.%+', 'C±√=')[j][i], (x, y-.002, .0965), .062, white if i == 3 else ink,
                    (0, 0, 0))
    area((-3.2, -3.5, 4.2), (0, 0, .6), 260, 1.4, col=(1, .93, .82))
    area((3.5, -2, 3), (0, 0, .6), 60, 2.5, col=(.85, .94, 1))
    cam((.10, -5.2, 2.0), (.0, .1, .66), 56, (0, .2, .8), 9, .025)

def chair(x, y, rot, c, s=1.):
    w, p = mat('wood', (.90, .72, .50), .5), mat('seat', c, .45)
    with group(x, y, 0, rot=(0, 0, rot), s=s):
        block((0, 0, .30), (.32, .30, .03), p, .014)
        block((0, .155, .54), (.30, .024, .17), p, .03, (-8, 0, 0))
        for a in (1, -1):
            cyl((a*.13, -.12, .29), (a*.15, -.15, 0), .013, w)
            cyl((a*.13, .13, .29), (a*.15, .17, 0), .013, w)
            cyl((a*.12, .135, .29), (a*.12, .165, .60), .012, w)

def kidroom():
    wl = mat('wall', (.98, .90, .72), .9)
    plane(-6, 6, -4, 4.2, mat('f', (.86, .68, .47), .45))
    fr = mat('fr', (.98, .98, .97), .5)
    for x0, x1, z0, z1 in ((-6, -2.3, 0, 3.2), (.9, 6, 0, 3.2), (-2.3, .9, 0, .55), (-2.3, .9, 2.55, 3.2)):
        block(((x0+x1)/2, 4.2, (z0+z1)/2), (x1-x0, .12, z1-z0), wl, 0)
    for x in (-2.3, -1.23, -.17, .9): block((x, 4.16, 1.55), (.07, .1, 2.0), fr, 0)
    for z in (.55, 2.55): block((-.7, 4.14, z), (3.3, .18, .07), fr, 0)
    day(1.15)
    plane(-60, 60, 5, 90, glow((.62, .82, .40), .9), -.3)
    [ball_object((x, 13+R(-1, 1), R(.3, .7)), R(.45, .85), glow((.36+R(0, .1), .64+R(0, .08), .24), .85), 24)
        for x in (-5.2, -4.1, -3.3, -1.6, -.7, 1.0, 1.9, 2.8, 4.4)]
    cs = [(.95, .30, .24), (.99, .74, .16), (.16, .62, .78), (.35, .72, .38), (.98, .52, .20)]
    block((2.7, 3.9, .62), (2.6, .4, 1.24), mat('shelf', (.97, .94, .88), .5), .01)
    [block((1.75+i*.63, 3.68, .34+j*.56), (.54, .08, .46), mat('bin', cs[(i+j*2) % 5], .6), .03) for i in range(4)
        for j in range(2)]
    for i in range(5): ball_object((2.0+i*.36, 3.85, 1.36), .12, mat('b', cs[i], .5), 24)
    lathe_object([(0, 0), (1.25, 0), (1.25, .015), (0, .015)], mat('rug', (.38, .74, .78), .95), (-.5, 2.2, 0), 64)
    block((-.55, 2.25, .48), (1.1, .62, .04), mat('tb', (.97, .84, .62), .5), .02)
    for a in (1, -1):
        for b in (1, -1): cyl((-.55+a*.48, 2.25+b*.24, .47), (-.55+a*.48, 2.25+b*.24, 0), .022, fr)
    chair(-1.0, 1.62, 165, cs[0])
    chair(-.15, 1.60, 195, cs[2])
    chair(-1.5, 2.4, 95, cs[1])
    chair(.42, 2.35, -90, cs[3])
    for i in range(17):
        t = i/16
        x = -5+10*t
        quads('fl',
            [([(x-.13, 4.0, 2.98-.35*math.sin(t*pi*3)**2), (x+.13, 4.0, 2.98-.35*math.sin(t*pi*3)**2),
            (x, 4.0, 2.72-.35*math.sin(t*pi*3)**2), (x, 4.0, 2.72-.35*math.sin(t*pi*3)**2)], 0)],
            [mat('fl', cs[i % 5], .7)])

@scene(.3)
def nursery():  # an application form and its pencil in a sunny nursery
    kidroom()
    block((0, -.55, .64), (2.6, .95, .05), mat('top', (.96, .83, .62), .42), .02)
    T = .665
    ink, bl, gr = mat('ink', (.20, .26, .40), .8), mat('bl', (.12, .45, .80), .6), mat('gr', (.08, .62, .42), .6)
    pap = mat('paper', (.99, .99, .98), .8)
    with group(.0, -.50, T+.002, rot=(-24, 0, -4)):  # a clipboard that leans on the blocks
        block((0, .006, .175), (.262, .008, .35), mat('cb', (.16, .56, .74), .45), .004)
        block((0, -.0005, .168), (.236, .003, .318), pap, .001)
        block((0, -.004, .338), (.095, .014, .026), mat('clip', (.85, .87, .9), .2, Metallic=1), .005)
        y = -.0026
        block((-.072, y, .270), (.068, .001, .078), mat('ph', (.80, .91, .98), .8), .0003)
        lathe_object([(0, 0), (.0155, 0), (.0155, .0006), (0, .0006)], mat('face', (.98, .76, .56), .7),
            (-.072, y-.0006, .278), 40, (90, 0, 0))
        lathe_object([(0, 0), (.0275, 0), (.0275, .0005), (0, .0005)], mat('sh', (.95, .42, .30), .7),
            (-.072, y-.0004, .2455), 40, (90, 0, 0))
        block((-.072, y-.0009, .2265), (.068, .001, .0095), pap, 0)
        for i, w in enumerate((.115, .09, .115, .07)):
            block((-.022+w/2, y, .300-i*.020), (w, .001, .0062 if i else .011),
                ink if i == 0 else mat('l', (.66, .71, .80), .8), 0)
        for i in range(5):
            z = .200-i*.031
            block((-.098, y, z), (.017, .001, .017), bl, .0003)
            block((-.098, y-.0005, z), (.0125, .001, .0125), pap, 0)
            block((.012, y, z), ((.17, .14, .165, .12, .15)[i], .001, .0055), mat('l', (.66, .71, .80), .8), 0)
            if i < 3:
                tube_object([(-.105, y-.002, z+.001), (-.099, y-.002, z-.006), (-.086, y-.002, z+.012)], .0017, gr,
                    res=2).data.splines[0].order_u = 2
    def pencil(a, b, r=.0085, c=(.99, .72, .08)):
        a, b = V(a), V(b)
        d = (b-a).normalized()
        [cyl(a+d*.032, b-d*.022, r, mat('pc', c, .35), seg=6),
            cyl(a+d*.007, a+d*.032, r*.24, mat('wd', (.92, .76, .54), .7), r, 24),
            cyl(a, a+d*.0075, .0004, mat('lead', (.10, .11, .14), .4), r*.25, 16),
            cyl(b-d*.024, b-d*.010, r*1.04, mat('fer', (.85, .87, .9), .2, Metallic=1), seg=24),
            cyl(b-d*.011, b, r*.98, mat('era', (.96, .48, .50), .7), seg=24)]
    pencil((.055, -.565, T+.125), (.170, -.70, T+.262), .0095)
    cs = [(.95, .26, .22), (.99, .74, .14), (.14, .58, .80), (.30, .70, .38), (.62, .40, .80)]
    def cube(x, y, z, c, s, rot, t):
        with group(x, y, T+z, rot=(0, 0, rot)):
            block((0, 0, s/2), (s, s, s), mat('cu', c, .4), s*.09)
            block((0, -s/2, s/2), (s*.74, .002, s*.74), mat('in', (.99, .97, .92), .6), .001)
            text(t, (0, -s/2-.0016, s/2-.001), s*.62, mat('tx', c, .5))
    cube(-.235, -.50, 0, cs[0], .085, 12, 'A')
    cube(-.232, -.49, .086, cs[2], .085, -8, 'C')
    cube(-.325, -.47, 0, cs[1], .085, -14, 'B')
    cube(.225, -.42, 0, cs[3], .085, 16, '1')
    cube(.318, -.43, 0, cs[1], .085, -6, '2')
    cube(.268, -.42, .086, cs[0], .085, 8, '3')
    pencil((-.20, -.70, T+.0085), (-.05, -.755, T+.0085), c=(.95, .30, .24))
    pencil((.24, -.62, T+.0085), (.36, -.70, T+.0085), c=(.16, .60, .50))
    sun(36, 152, 4.0, (1, .90, .72), 1.5)
    area((-.9, -1.8, 1.7), (0, -.5, .8), 16, .9, col=(1, .95, .88))
    area((1.6, -1.2, 1.6), (0, -.5, .8), 7, .8, col=(.9, .96, 1))
    area((0, 1, 3), (0, 2, 0), 90, 3, col=(1, .96, .9))
    cam((.02, -1.62, 1.13), (.0, -.4, .845), 43, (0, -.55, .82), 5, .03)

# ---- for the app newsApp: the hurricane
# A palm in the gale: the trunk leans to the right, and all fronds are blown that way.
def gale(x, y, rot=0, s=1., k=1., z=0):
    obs = place('coconutTree', 0, 0, rot, z, s)
    bpy.context.view_layer.update()
    W = lambda o: np.array([tuple(o.matrix_world @ v.co) for v in o.data.vertices])
    ti = lambda o: [i for i, m in enumerate(o.data.materials) if m.name.startswith('Trunk')]
    tr = [o for o in obs if ti(o)][0]
    a = W(tr)[sorted({v for p in tr.data.polygons if p.material_index in ti(tr) for v in p.vertices})]
    H = a[:, 2].max()
    cx, cy = a[a[:, 2] > .93*H][:, :2].mean(0)
    bm = bmesh.new()
    bm.from_mesh(tr.data)
    bmesh.ops.delete(bm, geom=[f for f in bm.faces if f.material_index in ti(tr)], context='FACES')
    bm.to_mesh(tr.data)
    bm.free()
    lean = lambda w: k*(.10*w+.30*w**2)*H
    c = tube_object([(x+lean(i/12), y, i/12*H-k*.14*H*(i/12)**2) for i in range(13)], .13*s,
        mat('trunk', (.74, .64, .50), .9))
    for i, p in enumerate(c.data.splines[0].points): p.radius = 1.25-.5*i/12
    for o in obs:
        v = W(o)
        dx, dy, h = v[:, 0]-cx, v[:, 1]-cy, v[:, 2]
        q = np.hypot(dx, dy)
        nx = np.sqrt(dx**2+.04)*(.62+.45*(dx > 0))-.16+.34*q
        nz = H+(h-H)*.42+.16*nx*np.sin(dy*2+dx)-.10*nx
        p = np.stack([x+lean(1)+nx, y+dy*.50, nz-k*.14*H, np.ones(len(h))],
            1) @ np.linalg.inv(np.array(o.matrix_world)).T
        o.data.vertices.foreach_set('co', p[:, :3].astype('f').reshape(-1))
        o.data.update()
    for m in {m for o in obs for m in o.data.materials}:  # makes the leaves a fresher green
        t = m.node_tree
        b = t.nodes['Principled BSDF'].inputs['Base Color']
        if b.links:
            h = t.nodes.new('ShaderNodeHueSaturation')
            h.inputs['Saturation'].default_value = 1.35
            h.inputs['Value'].default_value = .72
            h.inputs['Hue'].default_value = .525
            q = b.links[0].from_socket
            t.links.new(q, h.inputs['Color'])
            t.links.new(h.outputs[0], b)
    return obs

@scene(.3)
def hurricane_road():  # sunlit palms bent by the wind over the road along the beach, storm clouds behind
    from scenes_world import clouds, bendpalm
    heaven([(.5, (.80, .90, .95)), (.56, (.62, .80, .90)), (.7, (.36, .60, .80)), (1, (.20, .42, .66))], 1.)
    clouds(seed=5, k=1., z=-2, h=120, tint=((.34, .50, .62), (.93, .96, .97)))
    sea(110, 14, 3.4, 17, 1.35, 4, (.05, .44, .47), (-60.5, 50, -.55))
    plane(-5.2, 60, -12, 130, uneven(mat('sand', (.93, .82, .60), .9), 1, .8, 1, .4, .03, 6), -.05)
    plane(-.6, 5.4, -12, 130, uneven(mat('road', (.33, .35, .39), .5), .8, .3, .6), .02)
    l, yl = mat('l', (.96, .96, .94), .7), mat('yl', (.99, .76, .12), .7)
    [plane(x-.06, x+.06, -12, 130, l, .028) for x in (-.4, 5.2)]
    [plane(2.33, 2.47, y, y+2.2, yl, .028) for y in range(-8, 120, 5)]
    for i, (x, y, s,
            r) in enumerate(((-3.1, 10, .92, 4), (-2.6, 17, 1.0, 76), (-3.0, 27, 1.0, 148), (-2.8, 40, 1.0, 30),
            (6.6, 15, .85, 200), (7.4, 25, 1.0, 95), (7.0, 38, 1.0, 10))):
        gale(x, y, r, s, 1+i*.04)
    w = mat('post', (.97, .97, .96), .6)
    [cyl((-1.3, y, 0), (-1.3, y, .75), .07, w) for y in range(2, 80, 3)]
    tube_object([(-1.3, -6, .62), (-1.3, 90, .62)], .035, w)
    with group(6.1, 8.6, 0, rot=(0, 13, 0)):
        cyl((0, 0, 0), (0, 0, 2.6), .045, mat('st', (.8, .82, .85), .3, Metallic=.7))
        block((0, -.05, 2.45), (.86, .03, .86), mat('sg', (.99, .74, .08), .5), .04, (0, 45, 0))
        ring((0, -.07, 2.45), .10, .17, .01, mat('bk', (.08, .09, .12), .6), (90, 0, 0))
        [tube_object([(k*.13*cos(a), -.075, 2.45+k*.13*sin(a)) for k, a in ((1, .2), (1.6, .9), (2.1, 1.7))], .022,
            mat('bk', (.08, .09, .12), .6)).data for _ in (0,)]
        tube_object([(-.13*cos(.2), -.075, 2.45-.13*sin(.2)), (-.21*cos(.9), -.075, 2.45-.21*sin(.9)),
            (-.27*cos(1.7), -.075, 2.45-.27*sin(1.7))], .022, mat('bk', (.08, .09, .12), .6))
    lf = mat('leaf', (.36, .58, .16), .7)
    for _ in range(46):
        p = V((R(-5, 8), R(4, 22), R(.2, 7)))
        a = R(0, 6)
        d = V((cos(a), R(-.4, .4), sin(a)))*R(.08, .22)
        e = V((-d.z, 0, d.x))*.3
        quads('lf', [([p-d, p+e, p+d, p-e], 0)], [lf])
    rain(700, (-8, 9), (2, 16), (-.5, 9), .5, .9, .004, .8, (1, 1, 1))
    sun(38, -40, 4.2, (1, .93, .80), 2)
    cam((1.6, -5.4, 1.9), (1.9, 14, 4.15), 29, 16, 8)

# ---- the court
def micro(x, y, z, s=1., tilt=18, rot=0, stand=True, c=(.95, .74, .36)):  # a singer's vintage microphone
    g, k = mat('gold', c, .18, Metallic=1), mat('k', (.07, .07, .09), .4)
    with group(x, y, z, rot=(tilt, 0, rot), s=s):
        q = lambda a, t, e=1.: (lambda u,
            v: (.064*e*u*abs(cos(a))**.75*(1 if cos(a) > 0 else -1),
            .050*e*u*abs(sin(a))**.75*(1 if sin(a) > 0 else -1), .125+.100*e*v))(abs(cos(t))**.55,
            abs(sin(t))**.75*(1 if t > 0 else -1))
        ts = [-pi/2+pi*j/20 for j in range(21)]
        m = 48
        v = [q(2*pi*i/m, t, .93) for t in ts for i in range(m)]
        obj('in', v, [(j*m+i, j*m+(i+1) % m, (j+1)*m+(i+1) % m, (j+1)*m+i) for j in range(20) for i in range(m)], k,
            True)
        for i in range(22): tube_object([q(2*pi*(i+.5)/22, t) for t in ts], .0040, g, res=3)
        for t, w in ((.10, .0085), (-.10, .0085), (0, .0085)):
            tube_object([q(2*pi*i/40, t, 1.03) for i in range(40)], w, g, True, 3)
        tube_object([(0, q(-pi/2, t, 1.04)[1], q(-pi/2, t, 1.04)[2]) for t in ts], .0075, g, res=4)
        lathe_object([(0, 0), (.020, 0), (.024, .012), (.034, .024), (.030, .034), (0, .036)], g, (0, 0, .0), 40)
    if stand:
        cyl((x, y, z+.01*s), (x, y, z-1.6*s), .011*s, mat('st', (.86, .88, .9), .15, Metallic=1))
        ball_object((x, y, z), .022*s, g, 24)

@scene(.25)
def court_mic():  # the singer's microphone before the courthouse in the sun
    day()
    puffs(260, (62, 105), (-150, 170), 6, 1.)
    st = mat('stone', (.97, .90, .76), .8)
    temple(1.5, 34, 20, 8, 8.5, st, lit=False)
    plane(-90, 90, -30, 90, mat('pv', (.90, .84, .72), .8))
    [block((x, 12, .02), (.06, 24, .01), mat('jn', (.78, .72, .62), .9), 0) for x in range(-20, 24, 3)]
    for x in (-13, 15.5):
        cyl((x, 12, 0), (x, 12, .8), .9, st, 1.15)
        for _ in range(7): ball_object((x+R(-.6, .6), 12+R(-.5, .5), 1.2+R(0, .9)), .62,
            mat('bush', (.24, .56, .20), .9), 20)
    for x, y, r, w in ((-4.2, 12.5, 176, 'male_elegantsuit01'), (-3.3, 12.8, 184, 'male_elegantsuit01'),
            (6.6, 11.5, 30, 'male_casualsuit05')):
        person('walk', x, y, r, wear=(w, 'shoes02'))
    micro(-.30, .0, 1.52, 2.3, 14, 22)
    sun(44, -48, 4.4, (1, .92, .78), 1.5)
    area((1.6, -2.5, 2.6), (-.1, 0, 1.7), 30, 1.2, col=(1, .97, .92))
    cam((0, -2.3, 1.50), (.12, 6, 2.42), 34, (-.1, 0, 1.75), 7)

@scene(.3, up=0.045)
def court_desk():  # microphone and gavel on a light desk
    world((.92, .95, 1), .75)
    plane(-3, 3, -1, 1.1, uneven(mat('t', (.97, .94, .89), .3), 5, .2, .4))
    quads('w', [(wall(-4, 4, -1, 4, 1.6), 0)], [mat('w', (.52, .78, .88), .9)])
    mallet()
    micro(-.165, .10, .018, 1.25, 10, 28, False)
    lathe_object([(0, 0), (.062, 0), (.064, .004), (.05, .012), (.012, .018), (0, .018)],
        mat('g', (.95, .74, .36), .2, Metallic=1), (-.165, .10, 0), 56)
    for i, (c, w,
            d) in enumerate((((.93, .36, .28), .040, .28), ((.16, .48, .70), .036, .26), ((.98, .76, .30), .034, .24))):
        z = (0, .040, .076)[i]
        block((.36, .30, z+w/2), (d, .19, w-.002), mat('bk', c, .5), .004, (0, 0, -10+i*7))
        block((.36, .296, z+w/2), (d+.002, .184, w-.012), mat('pg', (.98, .96, .90), .8), 0, (0, 0, -10+i*7))
    area((-.9, -.5, 1.2), (0, 0, 0), 17, .25, col=(1, .92, .80))
    area((.9, -.4, .8), (0, 0, .05), 4, .6, col=(.85, .94, 1))
    cam((-.02, -.86, .34), (.0, .05, .108), 46, (0, -.02, .08), 6, .0)

# ---- football
def dayarena(y=34):
    stand(-70, 70, y, 22, seat=(.2, .4, .75),
        cols=[(.95, .28, .24), (.98, .98, .97), (.20, .46, .86), (1, .80, .22), (.18, .24, .36), (.82, .60, .46),
        (.25, .70, .50)], roof=False)
    for i in range(-7, 8):
        block((i*9.2, y-2.28, .55), (9.1, .1, 1.0),
            mat('ad', [(.12, .42, .92), (.98, .98, .98), (.98, .74, .14), (.10, .68, .60)][i % 4], .5), 0)

GREEN = dict(c=((.23, .45, .15), (.30, .54, .19)))

@scene(.25, up=0.09)
def sent_off():  # a player leaves the pitch, the referee behind him still shows the red card
    day()
    puffs(260, (70, 110), (-160, 170), 6)
    pitch(70, -10, 31, 5, **GREEN)
    dayarena(33)
    sideline(17, .14)
    p = dict(P['walk'], head=((0, 1, .42), (0, -.42, 1)))
    e, h = person(p, -.42, 3.4, 184, kit=BLUE, **PLAYER, hair='short02', skin=(.70, .47, .34))
    number('18', -.42, 3.4, h, 184)
    q = dict(P['card'], head=(U, (.05, 0, 1)),
        armR=dict(upper=(-.42, 1, .35), lower=(.02, 1, .22), fingers=(.05, 1, .05), palm=F, curl=.95, thumb=.9,
        thumbflat=.3, spread=0))
    e, g = person(q, .30, .9, 186, kit=((.98, .82, .10), (.08, .09, .12), (.08, .09, .12)), **PLAYER, hair='short04')
    c = g['R']
    block(c+V((0, .03, .085)), (.105, .004, .145), glow((.93, .02, .04), .55, (.9, .02, .04)), .005, (0, 5, 4))
    sun(46, -38, 4.2, (1, .94, .82), 1.5)
    area((-2, -4, 4), (0, 2, 1), 130, 2, col=(1, .97, .92))
    cam((-.25, -2.6, 1.62), (.02, 4, 1.62), 40, (0, 1.8, 1.3), 4)

@scene(.25)
def card_sky():  # the red card against the sky
    day(1., ((.5, 1, .5), (1, .95, .8), .5, 20))
    puffs(260, (40, 120), (-130, 140), 7, 1.2)
    p = dict(P['card'], armR=dict(upper=(-.35, 1, .45), lower=(.12, 1, .18), fingers=(.05, 1, .05), palm=F, curl=.95,
        thumb=.9, thumbflat=.3, spread=0))
    e, h = person(p, 0, 0, 12, kit=((.98, .82, .10), (.05, .05, .06), (.05, .05, .06)), **PLAYER, hair='short04',
        sleeve=3.2)
    block(h['R']+V((.0, -.035, .075)), (.088, .003, .122), glow((.93, .02, .04), .55, (.9, .02, .04)), .004,
        (0, -6, 12))
    sun(48, 30, 3.6, (1, .94, .82), 1.5)
    area((-2.5, -2, 2.5), (0, 0, 1.9), 60, 1.2)
    cam((.25, -1.75, 1.50), (h['R'].x+.02, 0, h['R'].z+.075), 62, (h['R'].x, h['R'].y, h['R'].z), 2.4)

@scene(.25, up=0.1)
def card_grass():  # the red card on the grass beside the ball
    day()
    puffs(260, (30, 70), (-160, 170), 6)
    pitch(70, -10, 44, 5, **GREEN)
    dayarena(46)
    grass(-3, 3, -1.3, 9, 190000, .030, .0036, False, ((.24, .50, .12), (.50, .74, .24)))
    plane(-60, 60, .52, .64, line(), .020)
    fit('ballonFoot', .22, (.17, .16, .12), (20, 30, 40))
    block((-.16, -.06, .085), (.125, .004, .172), glow((.93, .02, .04), .5, (.9, .02, .04)), .005, (-24, 10, 14))
    block((-.335, .03, .055), (.125, .004, .172), mat('yel', (1, .80, .06), .5), .005, (-72, 6, 38)) if 0 else None
    sun(42, -42, 4.2, (1, .94, .82), 1.5)
    area((.5, -1.6, 1.4), (0, 0, .1), 7, .8)
    cam((-.02, -1.22, .34), (.02, .6, .185), 42, (0, .05, .1), 3.4, .02)

# ---- the carmaker
@scene(.25, up=0.11)
def car_stage():  # the carmaker's small car on a bright stage
    world((.90, .95, 1), .62)
    plane(-20, 20, -14, 9, uneven(mat('f', (.90, .93, .95), .15), .8, .08, .2))
    bk = mat('bk', (.44, .80, .88), .8)
    quads('w', [(wall(-20, 20, 0, 9, 8.6), 0)], [bk])
    for i, (r, c) in enumerate(((4.6, (.62, .89, .94)), (3.75, (.80, .95, .97)), (2.9, (.99, .99, .98)))):
        lathe_object([(0, 0), (r, 0), (r, .12), (0, .12)], mat('disc', c, .7), (0, 8.5-i*.22, 2.15), 128, (90, 0, 0))
    ring((0, 7.9, 2.15), 2.96, 3.06, .06, glow((1, .97, .88), 3.), (90, 0, 0), 128)
    pl = mat('pl', (.99, .99, .98), .2)
    lathe_object([(0, 0), (3.3, 0), (3.3, .10), (3.26, .14), (0, .14)], pl, (0, 2, 0), 128)
    lathe_object([(0, 0), (2.85, 0), (2.85, .10), (2.81, .14), (0, .14)], pl, (0, 2, .14), 128)
    ring((0, 2, .04), 3.305, 3.33, .05, glow((1, .78, .42), 3.), seg=128)
    car('hatch', 0, 2, 214, .28, lit=1.5, color=(.98, .38, .10), **EV)
    for s in (1, -1):
        for i in range(4):
            block((s*(4.9+i*1.15), 6.6-i*.9, 2.4), (.95, .12, 4.8),
                mat('pn', ((.99, .99, .98), (.98, .80, .40))[i % 2], .7), .03, (0, 0, -s*34))
    area((-4, -5, 6.5), (0, 2, .7), 620, 4, 2, (1, .96, .9))
    area((5, -3, 6), (0, 2, .7), 300, 3, 2, (.92, .97, 1))
    area((0, 3, 7.5), (0, 2, 0), 300, 5, 1.2)
    cam((-1.0, -6.6, 1.75), (.0, 2, 1.28), 38, (0, .8, .9), 5.6)

@scene(.25)
def shares_hill():  # a car rolls down the curve of the falling share price
    world((.92, .95, 1), .80)
    bg = mat('bg', (.58, .82, .95), .9)
    quads('w', [(wall(-30, 30, -9, 20, 5), 0)], [bg])
    plane(-30, 30, -12, 5, mat('f', (.86, .94, .98), .5), -2.15)
    [block((0, 4.96, z), (40, .03, .03), mat('gl', (.98, .99, 1), .9), 0) for z in [-1.6+i*.85 for i in range(9)]]
    pts = [(-5.6, 2.4), (-4.6, 2.95), (-3.9, 2.55), (-3.1, 2.80), (-1.9, 1.75), (1.5, .10), (2.3, .35), (3.2, -.65),
        (4.0, -.45), (5.6, -1.55)]
    red, pale = mat('red', (.95, .16, .20), .4), mat('pale', (.99, .62, .60), .6)
    b = -2.15
    t = pale.node_tree
    g, sp, cr = (t.nodes.new('ShaderNode'+q) for q in ('NewGeometry', 'SeparateXYZ', 'ValToRGB'))
    mr = t.nodes.new('ShaderNodeMapRange')
    mr.inputs[1].default_value = -1.9
    mr.inputs[2].default_value = 2.4
    t.links.new(g.outputs['Position'], sp.inputs[0])
    t.links.new(sp.outputs[2], mr.inputs[0])
    t.links.new(mr.outputs[0], cr.inputs[0])
    cr.color_ramp.elements[0].color = lin((1, .90, .87))
    cr.color_ramp.elements[1].color = lin((.99, .45, .44))
    t.links.new(cr.outputs[0], t.nodes['Principled BSDF'].inputs['Base Color'])
    for (x0, z0), (x1, z1) in zip(pts, pts[1:]):
        v = [(x, y, z) for y in (-.75, .75) for x, z in ((x0, b), (x1, b), (x1, z1), (x0, z0))]
        f = [(0, 1, 2, 3), (7, 6, 5, 4), (3, 2, 6, 7), (0, 4, 5, 1), (1, 5, 6, 2), (0, 3, 7, 4)]
        obj('seg', v, f, pale)
        w = [(x, y, z+d) for y in (-.82, .82) for x, z, d in ((x0, z0, 0), (x1, z1, 0), (x1, z1, .11), (x0, z0, .11))]
        obj('top', w, f, red)
    a = math.degrees(math.atan2(1.65, 3.4))
    e = car('hatch', 0, 0, 0, lit=1.2, color=(.10, .45, .85), **EV)
    e.scale = (.84,)*3
    e.rotation_euler = (0, rad(a), 0)
    e.location = (-.25, 0, .95+.125)
    for i, (x, z, l) in enumerate(((-3.4, 4.05, 1.1), (-3.0, 3.55, .7), (-3.6, 3.30, .8))):
        d = V((cos(rad(a)), 0, -sin(rad(a))))
        p = V((x, -.3, z))
        cyl(p, p+d*l, .028, mat('sp', (.99, .99, .99), .5))
    sun(50, -32, 3.2, (1, .94, .84), 2)
    area((-4, -7, 6), (0, 0, .8), 260, 3)
    cam((1.6, -11.2, 2.7), (.10, 0, .95), 52, (0, 0, .9), 8)

def hall(x, y, w=30, h=6.5, n=6):  # a factory with its saw-tooth roof
    wl, gl, st = mat('hall', (.97, .97, .95), .7), mat('gl', (.36, .62, .80), .12), mat('stripe', (.96, .40, .16), .5)
    block((x, y+8, h/2), (w, 16, h), wl, 0)
    block((x, y-.06, h-.7), (w+.1, .12, .5), st, 0)
    t = w/n
    for i in range(n):
        a = x-w/2+i*t
        v = [(a+p*t, y+q, h+r) for q in (0, 16) for p, r in ((0, 0), (1, 0), (.12, 2.5))]
        obj('saw', v, [(0, 1, 2), (5, 4, 3), (1, 4, 5, 2)], wl)
        obj('sawg', v, [(0, 2, 5, 3)], gl)
    for i in range(n*2): block((x-w/2+(i+.5)*t/2, y-.05, h*.50), (t/2-.7, .08, 1.5), gl, 0)
    for i in range(3): block((x-w/4+i*w/4, y-.10, 1.35), (3.1, .10, 2.7), mat('gate', (.72, .78, .84), .5), 0)

@scene(.25)
def factory_yard():  # full car parks in front of the factory
    day()
    puffs(300, (60, 105), (-170, 190), 7, 1.1)
    plane(-160, 160, -60, 200, mat('road', (.60, .63, .67), .8))
    plane(-300, 300, 66, 400, mat('gr', (.42, .66, .26), .9), .02)
    hall(-2, 46, 54, 8, 8)
    for x in (14, 19):
        lathe_object([(1.2, 0), (.9, 21), (.9, 22), (.7, 22), (.7, 20)], mat('ch', (.97, .97, .95), .7), (x, 60, 0), 40)
        lathe_object([(1.0, 17), (.96, 19)], mat('chs', (.96, .40, .16), .5), (x, 60, 0), 40)
    base = [stock(car('sedan', 0, 0, h=.02, color=c, **EV))
        for c in ((.97, .97, .96), (.97, .97, .96), (.10, .42, .78), (.95, .24, .16), (.99, .72, .12), (.55, .80, .82))]
    l = mat('l', (.97, .97, .97), .7)
    for r in range(6):
        for i in range(-11, 12):
            x, y = i*2.75, 2+r*6.4
            block((x-1.375, y, .006), (.10, 5.0, .006), l, 0)
            again(base[G.choice((0, 0, 1, 2, 2, 3, 4, 5))], x, y, -90)
    for x in (-34, -30, 31, 36):
        for _ in range(5): ball_object((x+R(-1, 1), 44+R(-1, 1), 3.5+R(0, 2.5)), 2.0, mat('tr', (.30, .58, .20), .9),
            20)
        cyl((x, 44, 0), (x, 44, 3), .2, mat('tk', (.5, .36, .25), .9))
    sun(44, -44, 4.3, (1, .93, .80), 1.2)
    cam((3.5, -11.5, 7.4), (-.5, 24, 4.1), 34)

@scene(.25, up=0.08)
def charge_day():  # the car at its charger by the coast
    day()
    puffs(300, (26, 62), (-150, 190), 6, .9)
    plane(-60, 60, -30, 9, uneven(mat('road', (.66, .68, .71), .6), .8, .5, .8))
    plane(-400, 400, 20, 900, mat('sea', (.10, .50, .68), .15), -1.0)
    plane(-400, 400, 9, 26, mat('lawn', (.46, .70, .28), .95), -.02)
    car('hatch', .2, 0, 205, lit=1., color=(.98, .98, .97), **EV)
    for x in (-2.9, 3.1): charger(x, 2.5, 0)
    k = mat('cable', (.06, .06, .08), .4)
    tube_object([(-2.7, 2.4, 1.0), (-2.5, 1.9, .55), (-2.2, 1.3, .22), (-1.8, .8, .40), (-1.45, .45, .82),
        (-1.27, .33, .80)], .017, k)
    for x in (-4.4, 2.6): plane(x-.05, x+.05, -1.8, 2.0, mat('l', (.98, .98, .98), .6), .004)
    rf = mat('roof', (.98, .98, .97), .5)
    block((0, 3.6, 3.45), (11, 3.6, .14), rf, .04)
    block((0, 1.78, 3.45), (11.02, .05, .16), mat('ac', (.98, .48, .16), .5), .01)
    for x in (-4.9, 0, 4.9): cyl((x, 4.4, 0), (x, 4.4, 3.4), .09, rf)
    [place('coconutTree', x, y, i*70, 0, .9) for i,
        (x, y) in enumerate(((-9, 13), (8.5, 14), (13, 18)))] if 'coconutTree' in cat else None
    sun(42, -36, 4.2, (1, .93, .80), 1.5)
    area((-5, -7, 4), (0, 0, .6), 200, 4, 2)
    cam((-3.3, -6.9, 1.4), (-.45, .4, 1.18), 40, (-.8, -1, .7), 5.6)
