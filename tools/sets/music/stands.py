"""Renders one thing or person in grey, in studio light, on a transparent background. covers.py adds the colours."""
import nature as K
from nature import *

K.fogged = lambda n, sh, much=1: sh
grey = lambda v: (v, v, v)

def lights(key=(-3, -3, 4), watt=420, fill=60, rim=240, world=.22, c=(0, 0, .5), size=1.2):
    w = bpy.data.worlds.new('w')
    bpy.context.scene.world = w
    w.use_nodes = True
    w.node_tree.nodes['Background'].inputs[0].default_value = (world, world, world, 1)
    for at, p, s in ((key, watt, size), ((3.5, -3, 1), fill, 2.5), ((2.5, 3, 3.5), rim, 1.5)):
        if p: area([a + b for a, b in zip(at, c)], c, p, s)

def boat():
    """A paper boat"""
    lights(world=.3, fill=25, watt=380, c=(0, 0, .5))
    T1, T2, K1, K2, M, Q = (-1.05, 0, .62), (1.05, 0, .62), (-.52, 0, 0), (.52, 0, 0), (0, -.36, .40), (0, .36, .40)
    P, a, b, f, g = (0, 0, 1.12), (-.50, 0, .36), (.50, 0, .36), (0, -.17, .3), (0, .17, .3)
    B0, B1 = (0, -.13, 0), (0, .13, 0)
    v = [T1, T2, K1, K2, M, Q, P, a, b, f, g, B0, B1]
    F = [(0, 2, 11, 4), (4, 11, 3, 1), (0, 5, 12, 2), (5, 1, 3, 12), (6, 7, 9), (6, 9, 8), (6, 10, 7), (6, 8, 10)]
    obj(mesh(v, F, mat(grey(.78), .9, bump=.04, bumpscale=9), smooth=False), rot=(0, 0, .42))
    camera((0, -9, 2.0), (0, 0, .52), 118)

def bowl():
    """A singing bowl on its cushion, with the mallet leaning in it"""
    lights(key=(-2.5, -3, 2.6), watt=200, fill=0, rim=160, world=.10, c=(0, 0, .6), size=.9)
    for x, y, w, t in ((-3.4, -2.6, 150, 1.5), (3.6, -1.6, 70, 1.2), (.9, -5, 24, .5)):
        a = area((x, y, 1.0), (0, 0, .7), w, t)
        a.data.shape, a.data.size, a.data.size_y = 'RECTANGLE', t * .45, 4
    p = smooth([(0, .02), (.45, .02), (.78, .24), (.97, .62), (1.0, .92), (1.0, 1.0), (.955, .99), (.935, .90),
        (.90, .62), (.72, .31), (.40, .13), (0, .12)])
    m = mat(grey(.70), .27, metal=1, bump=.12, bumpscale=5)
    obj(mesh(*lathe(p, 128), m), (0, 0, .2))
    for h in (.78, .70, .40):
        r = (1.0 if h > .6 else .888) + .004
        obj(mesh(*tube([(r * math.cos(a), r * math.sin(a), h + .2) for a in np.linspace(0, 2 * pi, 129)], .012, 8),
            mat(grey(.08), .4)))
    c = smooth([(0, 0), (.7, 0), (.95, .05), (1.0, .16), (.92, .27), (.6, .30), (0, .28)])
    obj(mesh(*lathe(c, 96), mat(grey(.035), 1, spec=.05)), (0, 0, -.05))
    w = mat(grey(.5), .6)
    d = V((.62, -.25, .78)).normalized()
    a = V((.28, .12, .62))
    obj(mesh(*tube([tuple(a + d * t) for t in (0, .01, .6, 1.35, 1.36)], [.0, .075, .075, .06, .0], 24), w))
    obj(mesh(*tube([tuple(a + d * t) for t in (.80, .82, 1.0, 1.25, 1.42, 1.46, 1.47)],
        [.06, .12, .135, .135, .12, .07, .0], 32), mat(grey(.8), 1, sheen=.6)))
    camera((0, -9, 4.0), (.05, 0, .72), 118)

def smooth(p, k=6):
    """Returns a smooth line (a Catmull-Rom spline) through all points."""
    p = [V((*q, 0)) for q in p]
    out = []
    for i in range(len(p) - 1):
        a, b, c, d = p[max(i - 1, 0)], p[i], p[i + 1], p[min(i + 2, len(p) - 1)]
        for j in range(k):
            t = j / k
            q = .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - 3 * c + d - a) * t ** 3)
            out.append((max(q.x, 0), q.y))
    return out + [tuple(p[-1][:2])]

def leafmesh(m, seed=0, wide=.36, bend=.5):
    """A beech leaf, 1 long, with its veins"""
    nt, nx = 90, 30
    v, f, c = [], [], []
    for i in range(nt + 1):
        t = i / nt
        w = wide * (math.sin(pi * t ** .82) ** .85) * (1 - .25 * t) + .004
        for j in range(nx + 1):
            x = -1 + 2 * j / nx
            u = abs(x)
            s = (t - .24 * u * (1 - t)) * 9.0
            k = abs((s % 1) - .5) * 2  # 0 at the middle of a vein
            vein = max(0, 1 - k / .13) * (u < .97) * (t < .95) * min(1, t * 8)
            mid = max(0, 1 - u * w / .012)
            edge = w * (1 + .05 * math.sin(s * 2 * pi))
            z = .16 * u * w / wide - bend * t * t * .5 + .013 * (k ** .6 - 1) * (1 - u * .3) + .012 * math.sin(
                5 * t + seed)
            v.append((x * edge, t, z))
            c.append(max(vein * .75, mid))
    q = nx + 1
    f = [(i * q + j, i * q + j + 1, (i + 1) * q + j + 1, (i + 1) * q + j) for i in range(nt) for j in range(nx)]
    me = mesh(v, f, m)
    a = me.color_attributes.new('col', 'FLOAT_COLOR', 'POINT')
    a.data.foreach_set('color', np.float32([(.20 + .55 * k,) * 3 + (1,) for k in c]).ravel())
    return me

def leaves():
    """A twig with big leaves, blown by the wind"""
    lights(key=(-2.5, -3.5, 3), watt=430, fill=50, rim=160, world=.25, c=(0, 0, 0))
    m = mat(grey(.3), .55, attr=True, translucent=.15, spec=.35)
    ls = [leafmesh(m, i, .34 + .03 * (i % 3), .35 + .12 * (i % 3)) for i in range(4)]
    tw = lambda t: V((-1.35 + 2.25 * t, 0, -1.0 + 1.45 * t + .40 * math.sin(t * 2.6)))
    obj(mesh(*tube([tuple(tw(i / 40)) for i in range(41)], [.035 * (1 - .7 * i / 40) for i in range(41)], 12),
        mat(grey(.05))))
    # position along the twig (0 to 1), direction in the picture (degrees), length, roll (radians)
    for i, (t, a, s, roll) in enumerate([(.16, 112, .86, .5), (.28, -22, .92, -.5), (.44, 108, 1.02, .4),
            (.58, -28, 1.0, -.45), (.74, 92, .95, .35), (.86, -8, .86, -.3), (1.0, 42, .95, .1)]):
        p, a = tw(t), rad(a)
        d = V((math.cos(a), -.12, math.sin(a))).normalized()
        n = V((0, -1, 0))
        n = (n - d * n.dot(d)).normalized()
        x = d.cross(n)
        M = Matrix((x, d, n)).transposed().to_4x4()
        M = M @ Matrix.Rotation(roll, 4, 'Y')
        st = p + d * .10
        o = obj(ls[i % 4])
        o.matrix_world = Matrix.Translation(st + V((0, -.03 * i, 0))) @ M @ Matrix.Scale(s * 1.10, 4)
        obj(mesh(*tube([tuple(p), tuple(st + V((0, -.03 * i, 0)) + d * .03)], .014, 8), mat(grey(.05))))
    camera((0, -12, 0), (0, 0, 0), 130)

def loose():
    """One leaf, blown away by the wind"""
    lights(key=(-2.5, -3.5, 3), watt=430, fill=50, rim=160, world=.25, c=(0, 0, 0))
    obj(leafmesh(mat(grey(.3), .55, attr=True, translucent=.15, spec=.35), 2, .36, .5), (0, 0, -.5),
        (pi / 2, .5, 0))
    camera((0, -12, 0), (0, 0, 0), 330)

def sheep():
    """A leaping sheep"""
    lights(key=(-2.2, -2.6, 4), watt=250, fill=18, rim=130, world=.13, c=(0, 0, .6))
    G = random.Random(4)
    b = Build()
    wool, dark, light = mat(grey(.72), 1), mat(grey(.035), .5, spec=.5), mat(grey(.9), .5)
    bv, bf = ball(3)
    b.add(tf(bv, (0, 0, .62), scale=(.50, .36, .36)), bf, wool)
    n = 460  # number of curls of wool
    for i in range(n):
        z = 1 - 2 * (i + .5) / n
        r = math.sqrt(1 - z * z)
        a = i * 2.39996
        s = G.uniform(.045, .085)
        z += G.uniform(-.03, .03)
        a += G.uniform(-.06, .06)
        r = math.sqrt(max(0, 1 - z * z))
        b.add(tf(ball(2)[0], (r * math.cos(a) * .55, r * math.sin(a) * .39, .62 + z * .39), scale=s), ball(2)[1], wool)
    h = V((.66, -.12, .88))
    b.add(tf(bv, tuple(h + V((.07, -.05, -.06))), (.2, .75, -.35), (.215, .135, .135)), bf, dark)
    for i in range(34):
        a = i * 2.4
        q = math.sqrt(i / 34)
        b.add(tf(ball(2)[0],
            (h.x - .07 + q * .15 * math.cos(a), h.y + q * .14 * math.sin(a), h.z + .13 + .05 * (1 - q * q)),
            scale=G.uniform(.05, .07)), ball(2)[1], wool)
    for q in (-1, 1):
        b.add(tf(bv, (h.x - .06, h.y + q * .20, h.z + .03), (q * -.55, .35, 0), (.055, .13, .035)), bf, dark)
    # a closed eye
    b.add(*tube([tuple(h + V((.10 + .055 * math.cos(t), -.178 - .006 * math.sin(t), .012 + .036 * math.sin(t))))
        for t in np.linspace(pi, 2 * pi, 13)], .011, 8), light)
    for x, y, a in ((.34, -.17, 1.05), (.40, .15, .80), (-.34, -.17, -.95), (-.40, .15, -.70)):
        d = V((math.sin(a), 0, -math.cos(a)))
        p = V((x, y, .38))
        k = p + d * .24
        e = k + V((math.sin(a * (.35 if a > 0 else 1.35)), 0, -math.cos(a * (.35 if a > 0 else 1.35)))) * .25
        b.add(*tube([tuple(p), tuple(k), tuple(e), tuple(e + (e - k) * .02)], [.058, .044, .040, .01], 16), dark)
    obj(b.done(), (0, 0, 0), (0, -.20, -.20))
    camera((0, -12, 1.4), (.06, 0, .62), 230)

def tent():
    """A tent with a light in it"""
    lights(key=(-4, -3, 3.5), watt=500, fill=30, rim=120, world=.2, c=(0, 0, .5))
    n = 30
    L, W, H = 1.25, 1.15, 1.55
    v = []
    z = lambda u: H * (1 - .07 * math.sin(pi * u))
    for s in (-1, 1):
        for i in range(n + 1):
            u = i / n
            for j in range(13):
                t = j / 12
                sag = .07 * math.sin(pi * t) * (.4 + math.sin(pi * u))
                v.append((s * (W * t - sag), -L + 2 * L * u, z(u) * (1 - t) - sag * .3))
    f = [(k * (n + 1) * 13 + i * 13 + j, k * (n + 1) * 13 + (i + 1) * 13 + j, k * (n + 1) * 13 + (i + 1) * 13 + j + 1,
        k * (n + 1) * 13 + i * 13 + j + 1) for k in (0, 1) for i in range(n) for j in range(12)]
    m = mat(grey(.36), .8)
    obj(mesh(v, f, m))
    b = Build()
    dark, lit = mat(grey(.16), .8), glow(grey(1.0), 1.5)
    y = -L + .02
    b.add([(-W, y, 0), (-.50, y, 0), (0, y, H * .93), (0, y, H)], [(0, 1, 2, 3)], m)
    b.add([(W, y, 0), (.50, y, 0), (0, y, H * .93), (0, y, H)], [(0, 1, 2, 3)], m)
    b.add([(-.56, y + .15, 0), (.56, y + .15, 0), (0, y + .15, H * .95)], [(0, 1, 2)], lit)
    b.add([(-.50, y, 0), (0, y, H * .93), (-.40, y - .10, .55), (-.62, y - .12, .0)], [(0, 2, 1), (0, 3, 2)], dark)
    b.add([(.50, y, 0), (0, y, H * .93), (.40, y - .10, .55), (.62, y - .12, .0)], [(0, 2, 1), (0, 3, 2)], dark)
    obj(b.done(False))
    p = mat(grey(.9), .6)
    for q in (-1, 1):
        for e in (-1, 1):
            obj(mesh(*tube([(e * (W + .05), q * (L + .01), -.02), (-e * .17, q * (L + .01), H * 1.15)], .026, 10), p))
    camera((-6.2, -9, 2.2), (-.02, -.1, .78), 118)

def tree():
    """A tree bent by the wind"""
    lights(key=(-4, -3, 6), watt=1100, fill=60, rim=260, world=.2, c=(0, 0, .6))
    obj(crown([grey(x) for x in (.22, .42, .75, .14)], 7, 26000, 34, .40, .34, .60, .024, lean=.34, bare=.36, fat=.034,
        trunk=grey(.004)), (-.2, 0, 0), (0, .1, 0))
    camera((0, -9, .6), (.12, 0, .5), 215)

def people(name):
    import athlete as Y
    from poses import U, F, B, pair, stand
    q = lambda **k: {**dict(at=(0, 8.45, -.2), pelvis=(U, F), chest=(U, F), head=(U, F), **pair('leg', stand)), **k}
    up = lambda x, y=1, z=.05, lx=0, palm=B, curl=.06, **k: dict(upper=(x, y, z), lower=(x * .3 + lx, 1, .1),
        fingers=(x * .3 + lx, 1, .05), palm=palm, curl=curl, spread=.25, **k)
    down = lambda s: dict(upper=(s * .25, -1, .1), fingers=(s * .05, -1, .2), palm=(-s, 0, 0), curl=.3)
    def mic(h, side, low):
        a, b, w = (h.P[n + side] for n in ('finger2-1.', 'finger5-1.', 'wrist.'))
        axis = (a - b).normalized()
        palm = h.G['wrist.' + side] @ h.palm[side]
        c = (a + b) / 2 + palm * .34 + ((a + b) / 2 - w).normalized() * .12 - V((0, low, 0))
        f = lambda p: tuple(V((p.x, -p.z, p.y)) * .1)
        return [obj(mesh(*tube([f(c + axis * t) for t in (-1.0, -.98, .9, .92)], [.0, .012, .019, .0], 20),
            mat(grey(.04), .4))),
            obj(mesh(*ball(4), mat(grey(.75), .35, metal=.6, bump=.5, bumpscale=60)), f(c + axis * 1.15), scale=.032)]
    Y.dumbbell = mic
    tee = [('leggings', '#30303a'), ('tee', '#4c4c52')]
    tank = [('leggings', '#30303a'), ('tank', '#5c5c64')]
    white = [('leggings', '#30303a'), ('tank', '#b0b0b0')]
    who, pose, wear, back = dict(
        singer=('amara', q(hold='L', pelvis=((.05, 1, 0), (.1, 0, 1)), chest=((-.06, 1, -.08), (-.1, .1, 1)),
            head=((-.12, 1, -.30), (-.55, .42, 1)),
            armL=dict(to=(.95, 12.55, 2.9), pole=(1, -.8, .1), fingers=(-1, .25, .0), palm=(0, .45, -1), curl=.75,
            thumb=.6), armR=up(-.75, 1, .05, -.15, F)), white, 0),
        fan1=('leo', q(armL=up(.35), armR=up(-.55)), tee, 1),
        fan2=('maya', q(armL=up(.6, .9), armR=down(-1), chest=((-.06, 1, 0), F)), tank, 1),
        fan3=('sam', q(armL=up(.3, curl=.95), armR=up(-.3, curl=.95, lx=.1)), tee, 1),
        fan4=('amara', q(armL=up(.45, 1, 0, -.3), armR=up(-.5, 1, 0, .2)), tank, 1),
        fan5=('yuki', q(armL=down(1), armR=up(-.25, 1, 0, -.05), head=((.1, 1, 0), F)), tee, 1))[name]
    if name == 'singer':
        Y.PEOPLE[who]['shape'].update(
            {'expression/units/caucasian/mouth-open': .55, 'expression/units/caucasian/mouth-corner-puller': .3})
    obs, pts = Y.person(who, pose, wear)
    if back:
        for o in obs: o.matrix_world = Matrix.Rotation(pi, 4, 'Z') @ o.matrix_world
    lights(key=(-2.5, -3, 2.5), watt=170, fill=25, rim=160, world=.12, c=(0, 0, 1.45), size=1)
    camera((0, -9, 1.6), (0, 0, 1.5), 205)

globals()[job.scene]() if job.scene in globals() else people(job.scene)
bpy.context.scene.render.resolution_x = bpy.context.scene.render.resolution_y = 900
film(48, alpha=True, max_bounces=4, transparent_max_bounces=24, adaptive_threshold=.02)
