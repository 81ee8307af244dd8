"""Shapes of the car family: each car is a signed distance field, turned into a smooth mesh.
x runs forwards, y to the left, z up; metres."""
import numpy as np
from skimage.measure import marching_cubes

def smax(a, b, k):  # smooth maximum, which rounds the edge between a and b over a width of k
    h = np.maximum(k-np.abs(a-b), 0)/k
    return np.maximum(a, b)+h*h*k*.25

def smin(a, b, k): return -smax(-a, -b, k)

def curve(pts, sig):  # the line through the control points, smoothed with a Gaussian so that it has no corners
    g = np.arange(-4, 4, .002)
    p = sorted(pts)
    v = np.interp(g, [q[0] for q in p], [q[1] for q in p])
    n = int(3*sig/.002)
    w = np.exp(-.5*(np.arange(-n, n+1)*.002/sig)**2)
    w /= w.sum()
    v = np.convolve(np.pad(v, n, mode='edge'), w, 'valid')
    return lambda x: np.interp(x, g, v)

def slope(f): return lambda x: (f(x+.01)-f(x-.01))/.02

class Car:
    """`hood`, `roof`, `plan`, `front`, `rear`, `shoulder`: control points. For the other options, see CARS."""
    def __init__(s, **p):
        s.__dict__.update(dict(wheel=.335, ground=.20, tumble=.36, gw=.80, crown=.05, tail='notch', grille='slim',
            flare=.018, kh=.12, mirror=(.80, .99), rails=False, wing=False, lampz=.68, tailz=.80,
            doors=(.93, -.10, -1.02), two=False, sill=.28, mw=0., vents=0), **p)
        s.H, s.R = curve(s.hood, .06), curve(s.roof, .075)
        s.dH, s.dR = slope(s.H), slope(s.R)
        s.P = curve(s.plan, .16)
        s.F = curve(s.front, .04)
        s.B = curve(s.rear, .05)
        # profile of the body's side, seen from the front; heights are relative to the shoulder line
        s.D = curve([(-4, -.10), (-.62, -.06), (-.50, -.012), (-.36, -.002), (-.235, -.020), (-.125, -.001),
            (-.06, -.002), (.0, -.03), (.12, -.12), (4, -1)], .022)
        s.sh = curve(s.shoulder, .2)
        s.dk = .62/(s.sh(0)-s.sill)
    def parts(s, x, y, z):
        y = np.abs(y)
        q = (y/.9)**2
        xf = x+.16*q
        top = (z-s.H(xf)+s.crown*q)/np.sqrt(1+s.dH(xf)**2)
        side = y-s.P(x)-s.D((z-s.sh(x))*s.dk)
        nose = (x-s.F(z)+.26*q*q+.05*q)*.95
        back = -(x-s.B(z))+.16*q*q+.05*q
        low = smax(smax(top, side, s.kh), smax(nose, back, .05), .13)
        low = smax(low, s.ground-z, .05)
        g = x+.15*q
        roof = (z-s.R(g)+.055*q)/np.sqrt(1+s.dR(g)**2)
        zz = np.maximum(z-.9, -.3)
        gs = (y-(s.gw+s.gtaper(x))+s.tumble*zz+.10*zz*zz)/np.sqrt(1+s.tumble**2)
        cab = smax(roof, gs, .085)
        cab = smax(cab, back+.01, .09)
        cab = smax(cab, .6-z, .02)
        return dict(top=top, side=side, nose=nose, back=back, low=low, roof=roof, gs=gs, cab=cab, g=g, q=q, y=y)
    def gtaper(s, x): return -.10*np.clip((-x-.3)/1.9, 0, 1)**1.6-.05*np.clip((x-.2)/1.2, 0, 1)**2
    def arch(s, x, z):
        return np.minimum(np.hypot(x-s.axles[0], z-s.wheel), np.hypot(x-s.axles[1], z-s.wheel))-s.wheel-.045
    def f(s, x, y, z):
        p = s.parts(x, y, z)
        a = s.arch(x, z)
        y = p['y']
        d = smin(p['low'], p['cab'], .035)
        lip = smax(np.abs(a-.02)-.022, p['side']-s.flare, .025)
        lip = smax(lip, .30-y, .02)
        lip = smax(lip, s.ground-z, .02)
        d = smin(d, np.maximum(lip, p['low']-s.flare), .03)
        d = smax(d, -np.maximum(a, .56-y), .014)
        # wing mirrors
        mx, mz = s.mirror
        my = s.gw+.145+s.mw
        e = (np.sqrt(np.sqrt(((x-mx-(my-y)*.25)/.07)**4+((y-my)/.115)**4+((z-mz)/.072)**4))-1)*.07
        st = np.maximum(np.hypot((x-mx)*.6, z-mz+.055)-.018, np.abs(y-my+.10)-.10)
        d = smin(d, smin(e, st, .03), .02)
        if s.rails:
            r = np.maximum(np.hypot(p['gs']+.075, p['roof']-.030)-.016, np.maximum(x-s.rails[0], s.rails[1]-x))
            d = smin(d, r, .02)
            for c in s.rails[0]-.06, sum(s.rails)/2, s.rails[1]+.06:
                d = smin(d, np.maximum(np.maximum(np.abs(p['gs']+.075)-.012, np.abs(p['roof'])-.028), np.abs(x-c)-.04),
                    .015)
        if s.wing:
            wx, wz = s.wing
            w = np.maximum(np.maximum(np.abs(z-wz-.10*(wx-x)-.012)-.014, np.abs(x-wx)-.15), y-.74)
            w = smin(w, np.maximum(np.maximum(np.abs(y-.74)-.010, np.abs(x-wx)-.17), np.abs(z-wz+.02)-.06), .01)
            d = smin(d,
                smin(w, np.maximum(np.maximum(np.abs(y-.45)-.012, np.abs(x-wx-.02)-.07), np.maximum(z-wz, .75-z)), .02),
                .02)
        return d
    def marks(s, x, y, z):
        """Returns signed distances to the edges of glass, panel gaps, lamps and so on: below 0 is inside. The material
        (bodymat() in cars.py) colours these areas."""
        p = s.parts(x, y, z)
        y = p['y']
        a = s.arch(x, z)
        m = {}
        g = p['g']
        n = p['roof']
        above = .022-p['low']
        R0, R1 = s.glass[:2]  # x of the roof's front and rear end
        sw = smax(smax(n+.062, above, .03), np.abs(p['gs'])-.03, .002)
        sw = smax(sw, smax(x-s.side[0]+.55*(z-.9)*s.lean, s.side[1]+s.cpil*(z-.95)-x, .02), .07)
        m['side'] = sw
        up = np.maximum(s.sh(x)-.03-z, p['cab']-.015)
        sw = np.maximum(sw, up)
        scr = np.maximum(up, smax(smax(p['gs']+.062, above+.006, .03), R0-g, .05))
        if s.tail == 'notch': rear = smax(smax(p['gs']+.085, above+.02, .06), g-R1, .06)
        else: rear = smax(smax(p['gs']+.10, n+.085, .07), smax(s.rearglass-z, x-s.B(z)-.14-.25*p['q'], .05), .05)
        m['glass'] = np.minimum(np.minimum(sw, np.where(x > 0, scr, 9)), np.where(x < 0, rear, 9))
        # two-tone cars have a black roof
        if s.two: m['roof'] = np.where(p['cab'] < p['low'], np.maximum(np.maximum(-.075-n, .02-p['low']), up), 9)
        else: m['roof'] = x*0+9
        d0, d1, d2 = s.doors
        bot = s.ground+.115
        c = lambda X, k=.0: X-x+k*(z-.7)
        m['door1'] = smax(smax(-c(d0, .05), c(d1), .06), bot-z, .10)
        m['door2'] = smax(smax(-c(d1), c(d2, .28), .06), bot-z, .10)
        m['doorok'] = np.maximum(np.maximum(n+.028, -.025-a),
            np.maximum(.45-y, np.where(np.abs(smin(p['low'], p['cab'], .035)) < .012, -1., 1.)))
        m['hood'] = smax(smax(y-.71+.10*np.clip(x-1.1, 0, 2)**2, x-s.F(z)+.20+.26*p['q']**2, .10), s.glass[2]-g, .04)
        m['hoodok'] = np.where((z > s.lampz-.02) & (x > .5), s.glass[2]+.03-g, 9.)
        m['boot'] = smax(y-.64, s.boot-z, .10) if s.tail != 'notch' else smax(smax(y-.66, s.tailz-.16-z, .08),
            x-s.glass[3], .05)
        m['bootok'] = np.where((x < s.axles[1]-.2) & (p['cab'] > 0), -1., 1.) if s.tail == 'notch' else np.where(
            x < s.B(z)+.32, z-1.08, 1.)
        m['black'] = np.minimum(np.where(a < .004, a-.0015, 9), z-s.ground-.085)
        ft = np.where((x > s.axles[0]+.25), 0, 9.)
        bk = np.where(x < s.axles[1]-.2, 0, 9.)
        L = s.lamp
        zc = s.lampz+L[2]*(y-.6)
        m['lampF'] = smax(smax(np.abs(z-zc)-L[1]*np.clip((y-L[0])*2.2+.45, .3, 1), L[0]-y, .03), s.axles[0]+.52-x,
            .06)+ft
        T = s.taill
        m['lampR'] = smax(np.abs(z-s.tailz-.04*(y-.6))-T[1]*np.clip((y-.2)*1.5, .32, 1),
            np.maximum(T[0]-y, x-s.axles[1]+.56), .03)+bk
        m['low'] = np.minimum(np.minimum(smax(np.abs(z-.335)-.05, y-.50+.5*(.39-z), .04),
            s.vents+smax(np.abs(z-.44)-.075, np.abs(y-.70+.25*(z-.44))-.022, .012))+ft,
            smax(np.abs(z-.31)-.05, y-.60, .04)+bk)
        if s.grille == 'slim': m['grille'] = x*0+9
        else:
            G = s.grille
            m['grille'] = smax(np.abs(z-G[1])-G[2], y-G[0]-.25*(z-G[1]), .06)+ft
        m['plate'] = np.minimum(np.maximum(np.abs(z-s.plates[0])-.055, y-.26)+ft,
            np.maximum(np.abs(z-s.plates[1])-.055, y-.26)+bk)
        m['mirror'] = np.where(
            (np.abs(y-s.gw-.145-s.mw) < .14) & (np.abs(x-s.mirror[0]) < .14) & (np.abs(z-s.mirror[1]) < .10) & (
            p['cab'] > .012) & (p['low'] > .012), -1., 1.)
        m['belt'] = z-s.sh(x)
        return m
    def triangles(s, h=.011):
        x0, x1 = min(p[1] for p in s.rear)-.12, max(p[1] for p in s.front)+.12
        zt = max(p[1] for p in s.roof)+.12
        if s.wing: x0 -= .15
        X, Y, Z = np.arange(x0, x1, h), np.arange(-2*h, 1.16, h), np.arange(.05, zt, h)
        d = np.empty((len(X), len(Y), len(Z)), np.float32)
        for i in range(0, len(X), 24): d[i:i+24] = s.f(X[i:i+24, None, None], Y[None, :, None], Z[None, None, :])
        d = np.concatenate([d[:, :2:-1], d[:, 2:]], 1)  # mirror about y = 0
        v, t, _, _ = marching_cubes(d, 0)
        ny = d.shape[1]
        v = v*h+np.array([x0, -(ny-1)/2*h, .05])
        v = v.astype(float)
        for _ in range(2):
            gr = s.grad(v)
            v -= gr*np.clip(s.f(*v.T)/np.maximum((gr**2).sum(1), .1), -.008, .008)[:, None]
        n = s.grad(v, .004)
        n /= np.linalg.norm(n, axis=1)[:, None]+1e-9
        return v, t, n, s.marks(*v.T)
    def grad(s, v, e=.0015):
        r = np.empty_like(v)
        for k in range(3):
            a = v.copy()
            b = v.copy()
            a[:, k] += e
            b[:, k] -= e
            r[:, k] = (s.f(*a.T)-s.f(*b.T))/(2*e)
        return r
    def surf_y(s, x, z):  # y of the body's side at x, z
        y = np.linspace(.4, 1.1, 700)
        return y[np.argmax(s.f(np.full(700, x), y, np.full(700, z)) > 0)]

def rim(kind=0, R=.232, h=.0035):
    """Returns the mesh of a cast rim. Its axis is y, and its outer side faces +y."""
    X = np.arange(-R-.02, R+.02, h)
    Y = np.arange(-.12, .14, h)
    x, y, z = np.meshgrid(X, Y, X, indexing='ij')
    r = np.hypot(x, z)
    a = np.arctan2(z, x)
    n = (5, 10, 7, 5)[kind]
    t = (a/(2*np.pi)*n+.5) % 1-.5
    u = np.abs(t)*2*np.pi/n*r
    face = .075-.035*np.clip(1-r/R, 0, 1)**1.5
    if kind in (0, 3):
        u = np.abs(u-(.020+.055*r/R if kind == 0 else 0))
        w = .013+.008*r/R if kind == 0 else .020+.05*(r/R)**2
    else: w = .012+.010*(r/R)**2 if kind == 1 else .017+.014*(r/R)
    sp = smax(smax(u-w, np.abs(y-face+.018)-.018, .012), r-R+.005, .01)
    d = smin(sp, smax(r-.052, np.abs(y-.038)-.018, .012), .022)  # hub
    d = smin(d, smax(np.abs(r-R+.008)-.010, np.abs(y-.068)-.016, .010), .012)  # lip
    d = smin(d, np.maximum(np.abs(r-R+.004)-.005, np.abs(y+.02)-.09), .008)  # barrel
    for i in range(5):
        c = 2*np.pi*i/5+.3
        d = np.maximum(d, -np.maximum(np.hypot(x-.034*np.cos(c), z-.034*np.sin(c))-.006, .045-y))
    v, f, _, _ = marching_cubes(d, 0)
    return v*h+np.array([X[0], Y[0], X[0]]), f

P0 = [(-2.6, .60), (-2.2, .80), (-1.6, .895), (-.6, .905), (.8, .905), (1.5, .895), (2.0, .82), (2.4, .66)]

def plan(front, rear, w=.905):
    return [(rear-.24, w*.66), (rear+.14, w*.88), (rear+.72, w*.99), (rear+1.6, w), (front-1.5, w), (front-.85, w*.99),
        (front-.33, w*.905), (front+.08, w*.72)]

CARS = dict(
    sedan=Car(plan=plan(2.33, -2.36), axles=(1.37, -1.41),
        hood=[(2.5, .50), (2.2, .72), (1.7, .85), (1.0, .955), (.3, 1.0), (-1.3, 1.04), (-2.0, 1.04), (-2.28, 1.03),
        (-2.5, .98)], roof=[(3, -.9), (1.12, .93), (.26, 1.38), (-.2, 1.455), (-.65, 1.44), (-1.05, 1.36),
        (-1.86, 1.01), (-3.2, .3)],
        front=[(.1, 2.10), (.3, 2.30), (.5, 2.34), (.66, 2.30), (.85, 2.10)],
        rear=[(.1, -2.12), (.35, -2.32), (.6, -2.36), (.9, -2.34), (1.05, -2.38), (1.3, -2.2)],
        shoulder=[(2.4, .78), (1.2, .87), (-.5, .92), (-2.3, .95)],
        glass=(.28, -1.08, 1.03, -1.75), side=(1.0, -1.58), lean=1, cpil=.85, rearglass=1, boot=.6,
        lamp=(.44, .036, .10), lampz=.675, taill=(.16, .040), tailz=.87, plates=(.43, .62), mirror=(.76, 1.0),
        grille=(.40, .535, .055)),
    hatch=Car(plan=plan(1.90, -1.80, .875), gw=.785, wheel=.335, axles=(1.20, -1.20),
        hood=[(2.2, .50), (1.86, .74), (1.45, .90), (.95, 1.0), (.3, 1.05), (-1.3, 1.09), (-2.4, 1.09)],
        roof=[(3, -.9), (1.16, .98), (.46, 1.40), (.05, 1.49), (-.6, 1.50), (-1.3, 1.435), (-2.4, 1.25)],
        front=[(.1, 1.74), (.3, 1.90), (.5, 1.94), (.66, 1.91), (.88, 1.74)],
        rear=[(.1, -1.62), (.33, -1.78), (.6, -1.83), (.95, -1.81), (1.08, -1.76), (1.5, -1.44), (1.7, -1.28)],
        shoulder=[(2.0, .84), (1.0, .92), (-.5, .96), (-2.0, 1.01)], tumble=.30,
        glass=(.46, -1.4, 1.03, -1.75), side=(1.0, -1.40), lean=1, cpil=.95, rearglass=1.05, boot=.62, tail='hatch',
        lamp=(.42, .075, .16), lampz=.70, taill=(.50, .075), tailz=.93, plates=(.45, .74), mirror=(.74, 1.05),
        doors=(.90, -.14, -.92), two=True),
    van=Car(plan=plan(2.34, -2.36, .945), gw=.855, wheel=.35, ground=.21, axles=(1.50, -1.47),
        hood=[(2.6, .60), (2.28, .90), (1.9, 1.04), (1.45, 1.13), (.8, 1.16), (-2.8, 1.17)],
        roof=[(3.2, -.5), (1.66, 1.10), (.86, 1.70), (.4, 1.83), (-.5, 1.86), (-1.8, 1.83), (-2.8, 1.78)],
        front=[(.1, 2.12), (.3, 2.29), (.55, 2.34), (.8, 2.31), (1.05, 2.12)],
        rear=[(.1, -2.18), (.36, -2.33), (.7, -2.37), (1.1, -2.35), (1.5, -2.27), (1.9, -2.10)],
        shoulder=[(2.4, .98), (1.0, 1.03), (-2.4, 1.05)], tumble=.17, sill=.30,
        glass=(.86, -2, 1.52, -2), side=(1.50, -2.12), lean=.9, cpil=.18, rearglass=1.16, boot=.60, tail='hatch',
        lamp=(.50, .055, .12), lampz=.84, taill=(.72, .17), tailz=1.02, plates=(.47, .80), mirror=(1.18, 1.17),
        doors=(1.36, .28, -.86), grille=(.46, .66, .085), mw=.03),
    taxi=Car(plan=plan(2.22, -2.24, .895), gw=.80, wheel=.335, axles=(1.34, -1.33),
        hood=[(2.4, .55), (2.12, .80), (1.7, .92), (1.0, 1.0), (.3, 1.05), (-1.3, 1.08), (-1.9, 1.08), (-2.2, 1.065),
        (-2.5, 1.0)], roof=[(3, -.9), (1.14, .98), (.40, 1.43), (0, 1.525), (-.6, 1.53), (-1.05, 1.46), (-1.72, 1.06),
        (-3.2, .3)],
        front=[(.1, 2.02), (.3, 2.18), (.5, 2.23), (.72, 2.20), (.95, 2.02)],
        rear=[(.1, -2.04), (.35, -2.21), (.6, -2.25), (.95, -2.23), (1.3, -2.1)],
        shoulder=[(2.4, .87), (1.2, .94), (-.5, .97), (-2.3, .99)], tumble=.31,
        glass=(.42, -1.10, 1.07, -1.64), side=(1.02, -1.52), lean=1, cpil=.70, rearglass=1, boot=.6,
        lamp=(.48, .058, .06), lampz=.735, taill=(.44, .06), tailz=.90, plates=(.44, .66), mirror=(.78, 1.06),
        grille=(.42, .60, .07)),
    limo=Car(plan=plan(2.62, -2.70, .93), gw=.82, wheel=.36, axles=(1.72, -1.68),
        hood=[(2.8, .60), (2.56, .82), (2.1, .93), (1.4, 1.0), (.7, 1.04), (-1.5, 1.07), (-2.3, 1.06), (-2.6, 1.05),
        (-2.9, 1.0)], roof=[(3.4, -.9), (1.42, .97), (.60, 1.40), (.1, 1.50), (-.7, 1.505), (-1.25, 1.43),
        (-2.12, 1.04), (-3.4, .4)],
        front=[(.1, 2.46), (.3, 2.60), (.5, 2.64), (.8, 2.62), (.98, 2.46)],
        rear=[(.1, -2.48), (.35, -2.67), (.6, -2.71), (.95, -2.70), (1.07, -2.72), (1.3, -2.5)],
        shoulder=[(2.6, .90), (1.2, .94), (-.5, .965), (-2.6, .97)], tumble=.33,
        glass=(.62, -1.28, 1.36, -2.02), side=(1.30, -1.84), lean=1, cpil=.85, rearglass=1, boot=.6,
        lamp=(.53, .045, .05), lampz=.775, taill=(.16, .035), tailz=.90, plates=(.40, .66), mirror=(1.04, 1.05),
        grille=(.36, .665, .125), doors=(1.20, .22, -1.22)),
    sport=Car(plan=plan(2.22, -2.22, .96), gw=.80, wheel=.345, ground=.12, sill=.20, axles=(1.32, -1.30),
        hood=[(2.4, .35), (2.1, .56), (1.7, .72), (1.1, .83), (.4, .88), (-1.0, .93), (-1.7, .95), (-2.2, .93),
        (-2.5, .9)], roof=[(3, -.9), (1.06, .82), (.20, 1.17), (-.2, 1.235), (-.6, 1.22), (-1.0, 1.14), (-1.95, .88),
        (-3.2, .5)],
        front=[(.0, 2.12), (.15, 2.24), (.35, 2.26), (.5, 2.19), (.7, 1.98)],
        rear=[(.0, -2.0), (.25, -2.16), (.5, -2.22), (.85, -2.24), (1.3, -2.1)],
        shoulder=[(2.4, .62), (1.2, .76), (-.3, .80), (-1.3, .87), (-2.3, .86)], tumble=.50, flare=.035,
        glass=(.22, -1.02, .93, -1.75), side=(.86, -1.20), lean=1, cpil=.9, rearglass=1, boot=.5, lamp=(.44, .070, .20),
        lampz=.575, taill=(.16, .032), tailz=.76, plates=(-1, -1), mirror=(.62, .90), grille=(.52, .30, .07),
        doors=(.80, -.42, -.43), wing=(-2.10, 1.06), vents=9),
)
