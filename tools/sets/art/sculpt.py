# Floating iridescent sculptures, in portrait format. For another one, pass any closed curve to closed_tube(), and its
# colours to pearl().
from art import *
from geometry import ball_object, mesh_object

kind = job.scene
O = (0, 0, 0)
holo = ['#ff7ad0', '#a06bff', '#4b7bff', '#45e0ff', '#b8ffe6', '#ffe6a0', '#ffa27a']

# A tube along the closed curve f(t), t from 0 to 1. Its cross-section turns evenly, without a jump where the ends meet.
def closed_tube(f, n, r, mat, k=40, flat=1.0, twist=0.0, lobes=0, deep=.2):
    P = [V(f(i/n)) for i in range(n)]
    turn = round(k*twist) % k
    Tn = [(P[(i+1) % n]-P[i-1]).normalized() for i in range(n)]
    u = Tn[0].orthogonal().normalized()
    U = []
    for t in Tn:
        u = (u-t*u.dot(t)).normalized()
        U.append(u.copy())
    last = (U[-1]-Tn[0]*U[-1].dot(Tn[0])).normalized()
    gap = math.atan2(last.cross(U[0]).dot(Tn[0]), last.dot(U[0]))
    vs = []
    for i in range(n):
        w = Tn[i].cross(U[i])
        b = gap*i/n+twist*math.tau*i/n
        for j in range(k):
            c = math.tau*j/k
            q = r*(1+deep*math.cos(lobes*c)) if lobes else r
            x, y = math.cos(c)*q, math.sin(c)*q*flat
            vs.append(P[i]+U[i]*(x*math.cos(b)-y*math.sin(b))+w*(x*math.sin(b)+y*math.cos(b)))
    return mesh_object('tube', vs,
        [(i*k+j, i*k+(j+1) % k, ((i+1) % n)*k+(j+1+d) % k, ((i+1) % n)*k+(j+d) % k) for i in range(n)
        for d in [turn if i == n-1 else 0] for j in range(k)], mat, angle=None)

clear = lambda ior=1.35, film=holo, mix=.35: glass('#ffffff', ior=ior, spread=.07, film=film, film_mix=mix)
if kind == 'knot':
    bg = ('#8a4be0', '#2c1460', '#0c0618')
    env = ('#ff7ad0', '#7a4bff', '#ffffff', '#45c8ff', '#2b1a70')
    turn = (0, 0, 0)
    def f(t):
        t *= math.tau
        return .45*(math.sin(t)+2*math.sin(2*t)), -.55*math.sin(3*t), .45*(math.cos(t)-2*math.cos(2*t))
    o = closed_tube(f, 420, .25, pearl(holo, .07, 1.1, .22), 48)
    o.rotation_euler = (.25, .2, .25)
    for p, r in (((-1.25, -.8, 1.45), .13), ((1.2, .5, 1.62), .2), ((1.25, -1, -1.35), .16), ((-1.15, .8, -1.62), .09)):
        ball_object(p, r, clear())
elif kind == 'links':
    bg = ('#e05aa8', '#4a1860', '#0c0618')
    env = ('#ff9ad8', '#ff5fa0', '#ffffff', '#8a6bff', '#3a1a70')
    turn = (.5, .3, 1)
    warm = ['#ff4fa8', '#ff8a6a', '#ffe08a', '#ffd0f0', '#b07aff', '#ff6ad0']
    G = M4.Rotation(.25, 4, 'X') @ M4.Rotation(.3, 4, 'Z')
    for i in range(3):  # three rings, each linked with the other two
        t = math.pi/2+i*math.tau/3
        c = V((math.cos(t), 0, math.sin(t)))*.52
        o = closed_tube(lambda u: (.80*math.cos(u*math.tau), 0, .80*math.sin(u*math.tau)), 240, .185,
            pearl(warm, .07, .9, .16, shift=i*.22), 48)
        o.matrix_world = G @ M4.Translation(c) @ M4.Rotation(.55, 4, c.normalized())
    ball_object((-.95, -.6, 1.5), .17, clear())
    ball_object((1.1, .4, 1.6), .1, pearl(holo, .06, 1, .2))
    ball_object((1.12, -.8, -1.42), .21, clear())
    ball_object((-1.2, .5, -1.55), .13, pearl(holo, .06, 1, .2))
else:
    bg = ('#3f8af0', '#14286e', '#070818')
    env = ('#45e0ff', '#4b6bff', '#ffffff', '#c08aff', '#12205e')
    turn = (.2, .9, 2)
    # a fluted ring, twisted along its length
    o = closed_tube(lambda t: (.88*math.cos(t*math.tau), 0, .88*math.sin(t*math.tau)), 480, .44,
        pearl(holo, .07, .9, .16), 160, 1, 1.2, 5, .22)
    o.rotation_euler = (.45, .2, .55)
    ball_object((-1.1, -.7, 1.45), .14, clear())
    ball_object((1.15, .6, -1.5), .18, clear())
backdrop(*bg, at=(.5, .54), size=.62, aspect=1.25)
studio(env, 1.5, 1.2, .42, .6, .05, turn)
panel((-3, -4, 4), O, 1.2, 3.5, '#ffffff', 9)
panel((4, -2, 2), O, .7, 5, '#ffffff', 7)
panel((0, -3, -4.5), O, 4, .7, bg[0], 9)
panel((0, 4, 3), O, 4, 1, env[0], 9)
camera((0, -10, .3), (0, 0, 0), 104, 768, 960, focus=(0, -.6, 0), fstop=1.2)
shoot(80, 12)
