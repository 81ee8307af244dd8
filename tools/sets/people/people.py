# Friendly portraits: head and shoulders. The names and looks of the people are in folk.py.
from folk import FOLK
from forms import *

H = .02  # size of the mesh's cells
SKIN = dict(porcelain='#f5c3a6', fair='#eeb18d', rose='#eaa584', honey='#d9976c', tan='#c98a5e', bronze='#a96b43',
    brown='#8a5233', deep='#7b4a33', ebony='#68402f')
HAIR = dict(black='#1d1719', espresso='#33211b', brown='#54331f', chestnut='#7a4527', auburn='#9c4a26',
    ginger='#c8692c', honey='#b98445', blond='#dcb36e', silver='#b9b6b4', white='#d3cdc6', pink='#e58aa4')

class Person:
    def __init__(s, jaw=.60, chin=0, cheeks=.30, wide=.80, nose=.105, ears=1, smile='closed', eyes='dark',
            iris='#5a3018', lash=False, brow=.032, skin='fair', hair='brown', style='short', wear='tee',
            color='#e8e2d8', color2='#ffffff', extra=(), bg='#f4c9b4', yaw=-9, roll=0, lips=None, beard=None, blush=.5,
            age=0, acc='#2b2a33', frame='round', browz=0, lock=None):
        s.__dict__.update(locals())
        s.skincol, s.haircol = linear_rgb(SKIN[skin]), linear_rgb(HAIR[hair])
        s.striped = wear == 'stripes' or wear == 'dungarees' and bool(lock)
        s.holes = smile in ('open', 'grin')
        s.ears = 0 if style == 'hijab' else ears

    # ---- forms ----
    def head(s, p):
        """The head without ears and nose. It is symmetric, and hair and caps follow its shape."""
        q = np.abs(p[:, :1])
        q = np.concatenate([q, p[:, 1:]], 1)
        d = smin(ell(p, (0, .06, .22), (s.wide, .84, .82)),
            ell(p, (0, -.10, -.34 - s.chin * .5), (s.jaw, .62, .56 + s.chin)), .42)
        return smin(d, ell(q, (.34, -.40, -.26), (s.cheeks, .30, .27)), .30)

    def face(s, p):
        d = s.head(p)
        q = np.concatenate([np.abs(p[:, :1]), p[:, 1:]], 1)
        if s.ears:
            e = ell(q, (s.wide + .035, .10, -.06), (.085 * s.ears, .15 * s.ears, .20 * s.ears), .16)
            e = smax(e, -ell(q, (s.wide + .11, .02, -.04), (.07, .09, .12), .16), .05)
            d = smin(d, e, .07)
        d = smin(d, ell(p, (0, s.nosey - .01, -.13), (s.nose, .11, s.nose * .84)), .10)
        d = smin(d, cap(p, (0, .12, -.6), (0, .18, -1.7), .30, .33), .10)
        if s.holes: d = smax(d, -s.mouth(p), .035)
        return d

    def mouth(s, p, grow=0):
        """An open smile: flat above, round below."""
        w, h = (.215, .17) if s.smile == 'open' else (.225, .115)
        x, z = p[:, 0], p[:, 2]
        zt = s.mz + .02 + .9 * x * x
        d = smax(np.sqrt((x / w) ** 2 + ((z - s.mz - .03) / h) ** 2) * min(w, h) - min(w, h), z - zt, .05) - grow
        y = s.at(0, s.mz)[1]
        return np.maximum(d, p[:, 1] - (y + .15)).astype(F)

    def at(s, x, z, out=0):
        """Returns the point of the face at (x, z), moved outwards by `out`."""
        a, b = -1.6, 0.
        for _ in range(22):
            m = (a + b) / 2
            if s.head(np.array([[x, m, z]], F))[0] > 0: a = m
            else: b = m
        p = np.array([x, a, z])
        return p + s.normal(p) * out if out else p

    def normal(s, p):
        g = grad(s.head, np.array([p], F))[0]
        return g / np.linalg.norm(g)

    def body(s, p):
        q = np.concatenate([np.abs(p[:, :1]), p[:, 1:]], 1)
        w = s.shoulder
        d = cap(q, (0, .22, -2.05), (w - .42, .24, -2.10), .56, .40)
        d = smin(d, cap(q, (w - .34, .24, -2.05), (w - .14, .2, -3), .36, .30), .2)
        return smin(d, cap(p, (0, .2, -1.2), (0, .22, -1.75), .26, .44), .34)

    # ---- building ----
    def build(s):
        s.shoulder = getattr(s, 'shoulder', 1.12)
        s.nosey = s.at(0, -.13)[1]
        s.mz = -.44
        C = bpy.context.scene.collection
        s.root = bpy.data.objects.new('root', None)
        C.objects.link(s.root)
        s.neck = bpy.data.objects.new('neck', None)
        C.objects.link(s.neck)
        s.neck.parent = s.root
        s.trunk = bpy.data.objects.new('trunk', None)
        C.objects.link(s.trunk)
        s.trunk.parent = s.root
        s.trunk.location = (0, 0, .34)
        s.hm = material(None, .46, Specular=.35, Sheen=.15)
        s.bm = material(HAIR[s.hair] if s.hair not in ('black', 'espresso') or s.skin not in ('porcelain',)
            else '#3a2a25', .6)
        s.skinmesh()
        s.eyesbrows()
        s.lipsmesh()
        s.hairdo()
        s.clothes()
        for e in s.extra: getattr(s, e)()
        s.neck.rotation_euler = (0, np.radians(s.roll), 0)
        s.root.rotation_euler = (0, 0, np.radians(s.yaw))

    def skinmesh(s):
        m = material(None, .48, Specular=.32, Subsurface=.10)
        m.node_tree.nodes['Principled BSDF'].inputs['Subsurface Radius'].default_value = (.30, .12, .07)
        c = s.skincol
        lum = c.mean()
        warm = c * np.array([1.08, .56, .52]) if lum > .2 else c * np.array([1.5, .75, .68])
        dark = np.array([.16, .02, .02])
        s.at(.42, -.28)
        def color(v, g):
            a = np.abs(v[:, 0])
            f = .95 * s.blush * np.exp(-(((a - .43) / .19) ** 2 + ((v[:, 2] + .27) / .13) ** 2)) * (v[:, 1] < -.2)
            f = f + .22 * np.exp(-((v - [0, s.nosey - .1, -.13]) ** 2).sum(1) / .012) + .35 * (a > s.wide + .01) * (
                v[:, 2] > -.5)
            f = np.clip(f, 0, 1)[:, None]
            o = c * (1 - f) + warm * f
            if s.holes:
                k = step(-.004, .022, -s.mouth(v.astype(F), .018))[:, None] * (v[:, 1] > s.at(0, s.mz)[1] + .028)[:,
                    None]
                o = o * (1 - k) + dark * k
            if s.style == 'buzz' or s.style == 'fade':
                k = .82 * step(-.03, .05, s.scalp(v))[:, None] * (a < s.wide + .02)[:, None]
                o = o * (1 - k) + s.haircol * k
            return o
        solid('face', s.face, (-1.1, -1.15, -1.75), (1.1, 1.05, 1.15), H, m, color, s.neck)
        if s.holes:
            y = s.at(0, s.mz)[1]
            top = s.mz + .02
            teeth = lambda p: smax(smax(s.mouth(p, -.016), top - .072 + .5 * p[:, 0] ** 2 - p[:, 2], .03),
                np.abs(p[:, 1] - y - .075 - .5 * p[:, 0] ** 2) - .035, .03)
            solid('teeth', teeth, (-.3, y - .05, s.mz - .25), (.3, y + .25, s.mz + .15), H * .5,
                material('#fffaf2', .3), None, s.neck)
            if s.smile == 'open':
                solid('tongue', lambda p: smax(ell(p, (0, y + .10, s.mz - .145), (.13, .10, .075)), s.mouth(p, -.004),
                    .02), (-.3, y - .05, s.mz - .25), (.3, y + .25, s.mz + .15), H * .6, material('#e0696b', .45), None,
                    s.neck)

    def eyesbrows(s):
        ink = material('#1b1213', .25)
        ex, ez = .315, .035
        iris = linear_rgb(s.iris)
        for k in (-1, 1):
            P = s.at(k * ex, ez)
            n = s.normal(P) * [.6, 1, .5]
            n = n / np.linalg.norm(n)
            if s.eyes == 'happy':
                spline_tube('eye',
                    [s.at(k * ex + x, ez - .035 + .075 * (1 - (x / .105) ** 2), .006)
                    for x in np.linspace(-.105, .105, 7)], [.020, .027, .020], ink, s.neck)
            else:
                r = {'dark': (.088, .045, .122), 'round': (.098, .05, .118), 'soft': (.082, .042, .104)}[s.eyes]
                tone = lambda v: np.array([.012, .007, .008]) + step(.12, -.85, v[:, 2])[:,
                    None] * iris * .75 * step(1.02, .80, np.hypot(v[:, 0], v[:, 2]))[:, None]
                blob('eye', P - n * .008, n, r, material(None, .10, Specular=.4, Clearcoat=.15), s.neck, tone)
                w = material('#ffffff', .3, Emission_Strength=.9)
                w.node_tree.nodes['Principled BSDF'].inputs['Emission'].default_value = (1, 1, 1, 1)
                f = P + n * (r[1] - .012)
                blob('light', f + [-.030, 0, .048], n, (.026, .012, .030), w, s.neck)
                blob('light', f + [.030, .004, -.045], n, (.012, .010, .013), w, s.neck)
                if s.lash:
                    spline_tube('lash',
                        [s.at(k * (ex + r[0] * np.cos(a) * 1.05), ez + r[2] * np.sin(a) * 1.04, .022)
                        for a in np.linspace(2.5, .42, 8)] + [s.at(k * (ex + .135), ez + .092, .03)],
                        [.010, .019, .021, .008], ink, s.neck)
            b = s.brow
            z = .245 + s.browz
            spline_tube('brow',
                [s.at(k * (ex + x), z + y, .012) for x,
                y in ((-.125, -.012), (-.03, .032), (.07, .026), (.145, -.028))], [b * .95, b * 1.1, b * .9, b * .45],
                s.bm, s.neck, flat=.7)
            if s.age:
                wr = material(
                    '#%02x%02x%02x' % tuple(int(255 * (x * .80) ** (1 / 2.2)) for x in s.skincol * [1, .8, .75]), .6)
                spline_tube('line',
                    [s.at(k * (.235 + .02 * np.sin(t * 3) + .1 * t), -.20 - .17 * t, -.003)
                    for t in np.linspace(0, 1, 5)], [.004, .010, .004], wr, s.neck)
                for q in (-.03, .03):
                    spline_tube('line',
                        [s.at(k * (.455 + .07 * t), .03 + q * (1 + 1.1 * t), -.003) for t in np.linspace(0, 1, 4)],
                        [.004, .008, .003], wr, s.neck)

    def lipsmesh(s):
        lip = s.lips or '#%02x%02x%02x' % tuple(int(255 * min(1, x) ** (1 / 2.2))
            for x in (s.skincol * [.62, .26, .26] if s.skincol.mean() > .16 else s.skincol * [1.25, .62, .66]
            + [.10, .02, .02]))
        m = material(lip, .42)
        if s.smile == 'closed':
            spline_tube('smile', [s.at(x, s.mz - .02 + 1.55 * x * x, .002) for x in np.linspace(-.20, .20, 9)],
                [.014, .024, .027, .024, .014], m, s.neck)
        elif s.smile == 'side':
            spline_tube('smile', [s.at(x + .03, s.mz - .02 + 1.3 * x * x + .14 * x, .002)
                for x in np.linspace(-.18, .19, 9)], [.014, .024, .027, .024, .014], m, s.neck)
        elif s.smile == 'lips':
            spline_tube('lip', [s.at(x, s.mz - .055 + 1.5 * x * x, .004) for x in np.linspace(-.155, .155, 9)],
                [.012, .036, .046, .036, .012], m, s.neck, flat=.8)
            spline_tube('lip',
                [s.at(x, s.mz - .002 + 1.0 * x * x - .02 * np.exp(-(x / .03) ** 2), .004)
                for x in np.linspace(-.175, .175, 15)], [.010, .026, .030, .024, .030, .026, .010], m, s.neck, flat=.8)
        elif s.lips:
            spline_tube('lip', [s.at(x, s.mz + .03 + .9 * x * x, .004) for x in np.linspace(-.20, .20, 9)],
                [.010, .022, .024, .022, .010], m, s.neck)
            spline_tube('lip',
                [s.at(.205 * np.sin(a), s.mz + .03 - (.165 if s.smile == 'open' else .115) * np.cos(a), .004)
                for a in np.linspace(-1.35, 1.35, 15)], [.008, .022, .028, .022, .008], m, s.neck)

    # ---- hair ----
    def scalp(s, p, front=.52, side=-.02, back=-.75, temple=0):
        """Returns a value above 0 where hair grows: from high on the forehead down to the neck at the back."""
        y = p[:, 1]
        a = np.abs(p[:, 0])
        line = np.interp(y, [-.85, -.62, -.30, -.05, .12, .3, .6],
            [front, front, side + .30 + temple, side, side, back, back])
        return p[:, 2] - line + .12 * step(.2, .6, a) * step(-.18, -.42, y)

    def add(s, name, f, tone=.16, lo=(-1.7, -1.5, -2.1), hi=(1.7, 1.5, 2.0), col=None, h=1, parent=None, mat=None,
            flow=None):
        c = s.haircol if col is None else col
        def color(v, g):
            k = 1 + tone * 2.2 * (np.clip(v[:, 2:], -1, 1) * .35 + .1)
            return c * k if flow is None else c * k * (1 + .22 * flow(v)[:, None])
        return solid(name, f, lo, hi, H * h, mat or s.hm, color, parent or s.neck)

    def shell(s, p, t=.10, k=.12, **line): return smax(s.head(p) - t, -s.scalp(p, **line), k)

    def strands(s, p, pole, n=26, wob=.6):
        """Returns a pattern of waves that run towards a pole, like combed hair."""
        pole = np.array(pole, float)
        pole /= np.linalg.norm(pole)
        e = np.cross(pole, [1, 0, 0])
        e /= np.linalg.norm(e)
        u = np.cross(pole, e)
        q = p - np.array([0, .05, .15])
        a = np.arctan2(q @ e, q @ u)
        l = q @ pole
        return ((.6 * np.sin(a * n + wob * np.sin(3 * l)) + .4 * np.sin(a * (n // 2) + 1 + l * 2))
            * step(.08, .55, np.hypot(q @ e, q @ u))).astype(F)

    def hairdo(s): getattr(s, 'hair_' + s.style)()

    def hair_bald(s): pass

    def hair_buzz(s): pass

    def hair_fade(s):
        """Short curls above shaved sides."""
        r = np.random.RandomState(5)
        q = np.array(
            [s.on(np.degrees(np.arctan2(d[0], -d[1])), np.degrees(np.arcsin(d[2])), .03 + .05 * step(.46, .65, d[2]))
            + r.normal(size=3) * .012 for d in fib(1100) if d[2] > (.50 if d[1] < -.3 else .46)])
        s.add('hair', lambda p: smin(balls(p, q, .047, .02), smax(s.head(p) - .05, .68 - p[:, 2], .14), .02),
            lo=(-1.3, -1.3, 0), hi=(1.3, 1.3, 1.5))

    def back(s, pole, front=.50, t=.085):
        g = lambda p: s.strands(p, pole, 22)
        s.add('hair', lambda p: s.shell(p, t, .10, front=front, side=.10, back=-.62) - .014 * g(p), flow=g)

    def hair_under(s):
        """The hair that is visible under a cap."""
        s.back((0, .2, 1), t=.055)

    def hair_bun(s):
        s.back((0, .35, 1))
        c = np.array([.0, .22, 1.27])
        g = lambda p: np.sin(np.arctan2(p[:, 2] - c[2], p[:, 0] - c[0]) * 3 + np.linalg.norm(p - c, axis=1) * 15)
        s.add('bun', lambda p: ell(p, c, (.36, .34, .31)) - .018 * g(p), flow=g)
        spline_tube('band', [c + [.22 * np.cos(a), .2 * np.sin(a), -.22] for a in np.linspace(0, 2 * np.pi, 24)], .05,
            material(s.acc, .5), s.neck, closed=True)

    def hair_low(s):
        """Centre parting, a low bun behind."""
        g = lambda p: np.sin((p[:, 2] * .8 + np.abs(p[:, 0]) * 1.3 + p[:, 1] * .4) * 17).astype(F)
        s.add('hair', lambda p: s.shell(p, .10, .10, front=.44, side=-.02, back=-.65) - .012 * g(p), flow=g)
        s.add('bun', lambda p: ell(p, (.62, .80, -.42), (.36, .32, .33)) - .016
            * np.sin(np.arctan2(p[:, 2] + .42, p[:, 0] - .62) * 3 + np.linalg.norm(p - np.array([.62, .8, -.42]),
            axis=1) * 15))

    def hair_ponytail(s):
        s.back((.15, .9, .75))
        c = [(.12, .78, .92), (.55, 1.0, 1.10), (1.02, .92, .62), (1.10, .75, -.10), (.98, .62, -.72)]
        g = lambda p: np.sin(p[:, 0] * 20 + p[:, 2] * 6 + p[:, 1] * 9)
        s.add('tail', lambda p: lock(p, c, [.12, .27, .31, .25, .05], 14) - .018 * g(p), flow=g)
        spline_tube('band',
            [np.array([.28, .88, 1.03]) + [.08 * np.sin(a), .17 * np.cos(a), .17 * np.sin(a)]
            for a in np.linspace(0, 2 * np.pi, 24)], .055, material(s.acc, .5), s.neck, closed=True)

    def hair_puff(s):
        s.back((0, .45, 1), t=.06)
        c = np.array([0, .25, 1.28])
        r = np.random.RandomState(4)
        pts = c + (fib(330) + r.normal(size=(330, 3)) * .06) * [.55, .49, .43]
        s.add('puff', lambda p: smin(balls(p, pts, .068, .03), ell(p, c, (.54, .48, .42)), .03), hi=(1.7, 1.5, 2.1))
        spline_tube('band', [c + [.36 * np.cos(a), .33 * np.sin(a), -.36] for a in np.linspace(0, 2 * np.pi, 30)], .06,
            material(s.acc, .5), s.neck, closed=True)

    def hair_puffs(s):
        """Two puffs with a parting between them."""
        s.back((0, .2, 1), t=.06)
        r = np.random.RandomState(5)
        for k in (-1, 1):
            c = np.array([k * .72, .15, .98])
            pts = c + (fib(210) + r.normal(size=(210, 3)) * .06) * [.39, .37, .37]
            s.add('puff', lambda p: smin(balls(p, pts, .062, .03), ell(p, c, (.38, .36, .36)), .03))
            spline_tube('band',
                [c + [-k * .23 + .17 * np.sin(a) * k * .8, .24 * np.cos(a), -.20 + .17 * np.sin(a)]
                for a in np.linspace(0, 2 * np.pi, 30)], .05, material(s.acc, .5), s.neck, closed=True)

    def hair_afro(s, r=(1.08, 1.0, .98), c=(0, .16, .42), n=900, b=.075):
        c = np.array(c)
        q = c + (fib(n) + np.random.RandomState(2).normal(size=(n, 3)) * .035) * r
        q = q[s.face_free(q, .12)]
        s.add('hair', lambda p: smax(smin(balls(p, q, b, .04), ell(p, c, np.array(r) * .98), .04), -s.hole(p), .08),
            lo=(-1.6, -1.3, -1.1), hi=(1.6, 1.5, 1.8))

    def hole(s, p, top=.50, w=.66, low=-1.3):
        """The opening in the hair for the face."""
        x, z = p[:, 0], p[:, 2]
        d = np.where(z > 0, np.sqrt((x / w) ** 2 + (z / top) ** 2) - 1, np.abs(x) / w - 1) * min(top, w)
        return np.maximum(d, p[:, 1] + .05 - .25 * (z < -.2)).astype(F)

    def face_free(s, q, d=.05): return s.hole(q.astype(F)) > -d

    def hair_curls(s, n=300, b=.155, low=-1.05):
        r = np.random.RandomState(7)
        u = fib(n)
        q = np.array([0, .10, .18]) + u * [1.0, .93, 1.02]
        q[:, 0] *= 1 + .14 * step(.2, -.8, q[:, 2])
        q += r.normal(size=q.shape) * .035
        q = q[(s.hole(q.astype(F), .58, .70) > .03) & (q[:, 2] > low)]
        fr = [(x, s.at(x, .62 - .15 * abs(x))[1] - .04, .66 - .22 * abs(x)) for x in np.linspace(-.5, .5, 7)]
        q = np.r_[q, fr]
        rad = b * (1 + .18 * r.normal(size=len(q)).clip(-1, 1))
        s.add('hair', lambda p: smin(balls(p, q, rad, .045), smax(s.head(p) - .12, -s.scalp(p, .58, .0, -.8), .1), .04),
            lo=(-1.6, -1.4, -1.4), hi=(1.6, 1.4, 1.6))

    def long(s, low, flare=.10, t=.15, front=.46, part=.0, thick=.0, w=.70, curl=0, square=2.6, wavy=0):
        """Long hair: the shape of the head, stretched downwards, with an opening for the face."""
        def form(p):
            q = p.copy()
            z = p[:, 2]
            q[:, 2] = np.where(z < .05, .05 + (z - .05) * .12, z)
            g = 1 + flare * step(.1, low, z) - curl * step(low + .4, low,
                z) + wavy * np.sin(z * 8.5 + 1.5 * p[:, 1]) * step(.25, -.35, z)
            q[:, 0] /= g
            q[:, 1] = (q[:, 1] - .1) / g + .06
            return s.head(q) - t - thick * step(.3, -.4, z)
        def wave(p):
            return (np.sin((np.abs(p[:, 0] - part) * 1.2 - p[:, 1] * .9 + .10 * np.sin(p[:, 2] * 3)) * 19)
                * step(1.1, .8, p[:, 2])).astype(F)
        def f(p):
            x, z = p[:, 0], p[:, 2]
            xx = np.abs(x - part * np.clip((z + .1) * 1.6, 0, 1))
            o = np.where(z > -.1, xx - (w - (np.clip(z + .1, 0, 9) / (front + .16)) ** square * w),
                np.abs(x) - w + .04 * step(-.1, -.7, z)) * .75
            o = np.maximum(o, p[:, 1] + .02 - .3 * step(-.5, -.9, z))
            return smax(smax(form(p) - .014 * wave(p), -o.astype(F), .09), low - z, .16)
        s.add('hair', f, flow=wave, lo=(-1.5, -1.3, min(low - .1, -1.0)), hi=(1.5, 1.5, 1.5))

    def hair_bob(s): s.long(-.80, .16, .15, .50, .0, curl=.08)

    def hair_chinbob(s):
        """A short bob, parted at the side, one side tucked behind the ear."""
        add, side = s.add, -1 if s.yaw > 0 else 1
        def tucked(name, f, **k):
            add(name,
                lambda p: smax(f(p), -np.maximum(np.maximum(.30 - side * p[:, 0], p[:, 2] - .16 - .25 * (p[:, 1] + .3)),
                p[:, 1] - .20 + .10 * p[:, 2]).astype(F), .10), **k)
        s.add = tucked
        s.long(-.60, .13, .14, .50, part=side * .26, curl=.16, w=.72)
        s.add = add

    def hair_locks(s):
        """Thick locks that fall to both sides, down to the jaw. Two of them have a gold ring."""
        r = np.random.RandomState(12)
        L = []
        for d in fib(150):
            az, el = np.degrees(np.arctan2(d[0], -d[1])), np.degrees(np.arcsin(d[2]))
            if el < 36 and abs(az) < 74 or el < 6: continue
            k = np.sign(az + 12) or 1
            to = max(abs(az), r.uniform(72, 104))
            j = r.uniform(-8, 8)
            up = r.uniform(.13, .25)
            low = r.uniform(-.62, -.30)
            c = []
            for t in np.linspace(0, 1, 7):
                e = el + (2 - el) * t
                a = k * (abs(az) + (to - abs(az)) * step(0, .8, t)) + j * np.sin(3 * t)
                c.append(s.on(a, e, .03 + up * np.sin(min(1, t * 1.5) * 1.57)))
            q = c[-1]
            c += [q + [k * .05, 0, (low - q[2]) * .5], q + [k * r.uniform(-.05, .08), r.uniform(-.05, .05), low - q[2]]]
            L.append(curve(c, 48))
        q = np.concatenate(L)
        rad = np.tile(.078 + .007 * np.sin(np.arange(48) * 1.45), len(L))
        s.add('hair', lambda p: smin(balls(p, q, rad, .004), s.shell(p, .05, .06, front=.66, side=.10, back=-.45), .02),
            lo=(-1.6, -1.5, -1.1), hi=(1.6, 1.6, 1.7))
        m = material('#e9b949', .25, Metallic=.9)
        f = sorted(L, key=lambda c: c[-8][1])
        for c in (next(c for c in f if c[-8][0] > 0), next(c for c in f if c[-8][0] < 0)):
            spline_tube('ring', [c[-12] + [.088 * np.cos(t), .088 * np.sin(t), 0]
                for t in np.linspace(0, 2 * np.pi, 24)], .030, m, s.neck, closed=True)

    def goatee(s):
        s.add('goatee',
            lambda p: smax(
            smax(s.head(p) - .055 * step(-.50, -.62, p[:, 2]), np.hypot(p[:, 0] / .23, (p[:, 2] + .84) / .20) * .2 - .2,
            .05), p[:, 1] + .1, .04), lo=(-.5, -1.2, -1.3), hi=(.5, .2, -.4), h=.8)
        s.moustache(.030)

    def hair_fringe(s):
        """A bob with a straight fringe."""
        s.long(-.72, .12, .15, .32, .0, w=.68, curl=.10, square=9)

    def hair_long(s): s.long(-1.62, .20, .15, .50, .22)

    def hair_wavy(s):
        s.long(-1.30, .24, .17, .50, -.24, wavy=.065)

    def hair_braid(s):
        s.long(-.55, .02, .11, .46, .0, w=.72)
        for k in ((1, -1) if s.lock else (1,)):
            c = curve([(k * .74, .10, -.55), (k * .92, -.18, -.95), (k * .80, -.42, -1.4), (k * .74, -.50, -2.1)], 9)
            s.add('braid',
                lambda p: smin(
                *[balls(p,
                np.array([q + np.array([(.075 if (i + j) % 2 else -.075), -.03 * j, .04 * j]) for i,
                q in enumerate(c)]), .135, .03) for j in (0, 1)], .03), lo=(-1.5, -1.2, -2.3), hi=(1.5, .8, -.3))

    def on(s, az, el, out=0):
        """Returns the point of the head in a direction, moved outwards by `out`. `az` (0 = front, positive = right) and
        `el` (positive = up) are in degrees."""
        az, el = np.radians([az, el])
        d = np.array([np.sin(az) * np.cos(el), -np.cos(az) * np.cos(el), np.sin(el)])
        c = np.array([0, .05, .15])
        a, b = 0, 2.
        for _ in range(20):
            m = (a + b) / 2
            if s.head(np.array([c + d * m], F))[0] < 0: a = m
            else: b = m
        return c + d * (a + out)

    def sweep(s, locks, t=.10, front=.50, side=.05, back=-.36, k=.05, lean=(.3, .5, 1)):
        """Short hair: a thin layer with thick locks on it. Each lock is a list of directions (az, el, out), see on(),
        and a list of radii."""
        L = [([s.on(*q) for q in a], r) for a, r in locks]
        g = lambda p: s.strands(p, lean, 24)
        def f(p):
            d = s.shell(p, t, .09, front=front, side=side, back=back) - .012 * g(p)
            for c, r in L: d = smin(d, lock(p, c, r, 12), k)
            return d
        s.add('hair', f, flow=g, lo=(-1.4, -1.5, -.9), hi=(1.4, 1.4, 1.8))

    def hair_short(s):
        """Hair with volume, parted at the side."""
        r = [.05, .13, .14, .02]
        s.sweep([([(-42, 34, .02), (-20, 40, .07), (12, 39, .08), (44, 24, .03)], r),
            ([(-45, 45, .02), (-16, 54, .08), (26, 52, .09), (60, 24, .03)], r),
            ([(-52, 56, .02), (-8, 70, .08), (50, 62, .08), (80, 22, .03)], r),
            ([(-75, 64, .02), (170, 88, .07), (95, 64, .07), (100, 20, .02)], r),
            ([(-115, 60, .02), (180, 68, .05), (135, 50, .05), (122, 16, .0)], r)], t=.085, side=.08,
            lean=(-.80, -.35, .50), k=.035)

    def hair_quiff(s):
        """Hair brushed up and back from the forehead."""
        s.sweep([
            ([(a, 33 - abs(a) * .06, .01), (a * .95 + 3, 44, .13), (a * .85 + 8, 62, .13), (a * .8 + 14, 92, .04),
            (a * .8 + 14, 125, -.03)], [.06, .14, .15, .12, .05]) for a in range(-48, 49, 16)], t=.075, front=.60,
            side=.14, back=-.30, lean=(.25, 1, .25), k=.09)

    def hair_crop(s):
        """A short textured fringe."""
        r = np.random.RandomState(3)
        s.sweep([
            ([(a + 10, 118, -.03), (a + 9, 88, .03), (a + 4, 56, .07),
            (a - 4 + r.uniform(-3, 3), 27 - abs(a) * .07 + r.uniform(-3, 3), .03)], [.05, .11, .125, .02])
            for a in range(-66, 67, 19)], t=.10, k=.05, lean=(.1, 1, .5))

    def hair_pixie(s):
        r = [.10, .16, .15, .03]
        s.sweep([
            ([(36, 40 + 8 * i, .05), (8 - 3 * i, 47 + 7 * i, .13), (-30 - 5 * i, 36 + 7 * i, .12),
            (-62 - 8 * i, 4 + 6 * i, .04)], r) for i in range(5)]
            + [([(38, 44, .04), (58, 34, .09), (74, 12, .06), (80, -10, .02)], [.08, .13, .11, .03]),
            ([(40, 58, .04), (75, 46, .09), (92, 16, .07), (98, -10, .03)], [.08, .14, .12, .03])], t=.11, side=-.10,
            back=-.62)

    def hair_curlytop(s):
        """Curls on top, short sides."""
        r = np.random.RandomState(8)
        q = [s.on(r.uniform(-180, 180) if e > 60 else r.uniform(-75, 75), e, r.uniform(.05, .20))
            for e in np.repeat(np.arange(32, 90, 6), 16)]
        q = np.array(q)
        rad = r.uniform(.09, .14, len(q))
        f = s.shell
        s.add('hair', lambda p: smin(balls(p, q, rad, .035), f(p, .05, .06, front=.52, side=.10, back=-.45), .03),
            lo=(-1.4, -1.5, -.9), hi=(1.4, 1.4, 1.8))

    def hair_twists(s):
        """Short twists that stand up and fall to the sides."""
        r = np.random.RandomState(9)
        L = []
        for d in fib(190):
            az, el = np.degrees(np.arctan2(d[0], -d[1])), np.degrees(np.arcsin(d[2]))
            if el < 31 and abs(az) < 62 or el < 20: continue
            j = r.uniform(-8, 8, 4)
            L.append(
                curve([s.on(az, el, .02), s.on(az + j[0], el + 3, .15), s.on(az + j[0] + j[1], el - 4 + j[2], .25),
                s.on(az + j[0] + 2 * j[1], el - 13 + j[2], .27)], 26))
        q = np.concatenate(L)
        rad = np.tile(.066 + .006 * np.sin(np.arange(26) * 1.5), len(L))
        s.add('hair', lambda p: smin(balls(p, q, rad, .004), s.shell(p, .05, .06, front=.68, side=.10, back=-.36), .02),
            lo=(-1.5, -1.5, -.9), hi=(1.5, 1.6, 1.7))

    def hair_spiky(s):
        r = np.random.RandomState(6)
        s.sweep([([(a, e, .02), (a + 6, e + 8, .12), (a + 12 + r.uniform(-6, 6), e + 18, .30)], [.14, .12, .015]) for e,
            n in ((32, 7), (50, 6), (68, 5)) for a in np.linspace(-62, 62, n)], t=.09, k=.04)

    def hair_receding(s): s.sweep([], t=.065, front=.80, side=.06, back=-.5)

    def hair_sides(s):
        """Bald on top, hair round the sides."""
        s.add('hair', lambda p: smax(smax(s.head(p) - .095, -s.scalp(p, 1.2, .02, -.45), .14), p[:, 2] - .40, .2) - .01
            * s.strands(p, (0, 0, 1), 30))

    # ---- beards, headgear, accessories ----
    def beard_full(s, t=.085, top=-.30, bump=.010):
        def f(p):
            a = np.abs(p[:, 0])
            lips = .14 - np.hypot(p[:, 0] / .265, (p[:, 2] - s.mz + .005) / (.14 if s.smile != 'open' else .175)) * .14
            return smax(smax(s.head(p) - t * step(-.05, -.50, p[:, 2]) * step(.95, .45, a) - .02,
                p[:, 2] - top - .52 * np.clip(a - .28, 0, .45) ** 1.1, .06), lips, .05)
        g = lambda p: np.sin(np.arctan2(p[:, 0], -p[:, 2] - .1) * 22 + 2 * np.sin(p[:, 2] * 8))
        s.add('beard', lambda p: smax(f(p) - bump * g(p), p[:, 1] - .12, .06), lo=(-1, -1.2, -1.3), hi=(1, .4, .3),
            flow=g)
        s.moustache(.040)

    def stubble(s): s.beard_full(.035, bump=.004)

    def moustache(s, r=.062):
        for k in (-1, 1):
            spline_tube('moustache',
                [s.at(k * x, z, .025) for x,
                z in ((.012, s.mz + .145), (.10, s.mz + .150), (.21, s.mz + .105), (.285, s.mz + .01))],
                [r * .8, r * 1.1, r * .9, r * .3], s.bm, s.neck, flat=.8)

    def glasses(s):
        m = material(getattr(s, 'rim', s.acc), .3, Specular=.6)
        cx, z, a, b = .318, .045, *{'round': (.225, .215), 'square': (.240, .185), 'cat': (.240, .185)}[s.frame]
        e = 1 if s.frame == 'round' else .62
        y0 = s.at(cx, z)[1] - .13
        def ring(k, t):
            c, q = np.cos(t), np.sin(t)
            X, Z = a * np.sign(c) * abs(c) ** e, b * np.sign(q) * abs(q) ** e
            Z += (.05 * max(0, X / a) * (q > -.2) if s.frame == 'cat' else 0)
            return np.array([k * (cx + X), y0 + .30 * max(0, (cx + X) - .28) ** 2 * 2.2, z + Z])
        for k in (-1, 1):
            spline_tube('rim', [ring(k, t) for t in np.linspace(0, 2 * np.pi, 41)], .024, m, s.neck, closed=True, n=90)
            if s.style != 'hijab':
                spline_tube('temple', [ring(k, .35), (k * (s.wide * .88), -.42, z + .06),
                    (k * (s.wide + .045), .05, z + .07)], .022, m, s.neck)
        spline_tube('bridge', [ring(-1, 2.9), (0, y0 - .01, z + .075), ring(1, 2.9)], .022, m, s.neck)

    def freckles(s):
        r = np.random.RandomState(3)
        m = material('#c9825a', .6)
        for x, z in ((.27, -.20), (.34, -.26), (.41, -.19), (.48, -.25), (.40, -.32), (.54, -.18)):
            for k in (-1, 1):
                q = s.at(k * x + r.uniform(-.02, .02), z + r.uniform(-.015, .015))
                blob('freckle', q, s.normal(q), (.017, .006, .015), m, s.neck)

    def earrings(s):
        m = material(s.acc if s.acc != '#2b2a33' else '#e9b949', .25, Metallic=.9)
        for k in (-1, 1): blob('earring', (k * (s.wide + .06), .02, -.30), (0, -1, 0), (.05, .05, .05), m, s.neck)

    def hoops(s):
        m = material('#e9b949', .25, Metallic=.9)
        for k in (-1, 1):
            spline_tube('hoop',
                [(k * (s.wide + .08) + .11 * np.cos(t), .0, -.38 + .13 * np.sin(t))
                for t in np.linspace(0, 2 * np.pi, 30)], .019, m, s.neck, closed=True)

    def headphones(s):
        m, pad = material(s.acc, .35, Specular=.5), material('#2c2a35', .7)
        r, up = s.wide + .13, 1.08
        if s.style not in ('buzz', 'bald', 'fade'): r, up = r + .12, 1.27
        spline_tube('bow', [((r + .03) * np.cos(a), .06, .05 + up * np.sin(a))
            for a in np.linspace(.08, np.pi - .08, 15)], .062, m, s.neck, n=80, flat=1.5)
        for k in (-1, 1):
            blob('pad', (k * (r - .02), .06, -.04), (k, 0, 0), (.25, .12, .30), pad, s.neck)
            blob('cup', (k * (r + .10), .06, -.04), (k, 0, 0), (.215, .11, .26), m, s.neck)

    def hair_hijab(s):
        col = linear_rgb(s.acc)
        m = material(None, .8, (60, .08), Sheen=.5, Specular=.2)
        def fold(p):
            r = np.hypot(p[:, 0] / .74, (p[:, 2] + .10) / .95)
            return np.sin(r * 21 + p[:, 0] * 2.2 + p[:, 1] * 5) * step(.95, 1.25, r)
        def f(p):
            q = p.copy()
            z = p[:, 2]
            q[:, 2] = np.where(z < -.2, -.2 + (z + .2) * .55, z)
            d = smin(s.head(q) - .13, cap(p, (0, .12, -.9), (0, .12, -1.25), .58, .74), .25)
            o = np.hypot(p[:, 0] / .645, (p[:, 2] + .12) / np.where(p[:, 2] > -.12, .68, .74))
            o = np.maximum((o - 1) * .6, p[:, 1] + .12)
            return smax(d, -o.astype(F), .10) - .016 * fold(p)
        s.add('scarf', f, .05, col=col, mat=m, lo=(-1.3, -1.3, -1.9), hi=(1.3, 1.4, 1.4), flow=lambda v: .4 * fold(v))
        for i, (a, b,
                r) in enumerate(
                (((-.62, -.02, -.92), (.66, .02, -1.12), .17), ((.66, .0, -.98), (-.66, .04, -1.28), .19))):
            s.add('wrap',
                lambda p: lock(p,
                [(a[0] * 1.06, .35, a[2] + .05), (a[0] * .85, -.28, a[2] - .04),
                (0, -.62 - .06 * i, (a[2] + b[2]) / 2 - .08), (b[0] * .85, -.28, b[2] - .02),
                (b[0] * 1.06, .35, b[2] + .05)], [r * .8, r, r * 1.1, r, r * .8], 18) - .012
                * np.sin((p[:, 2] + p[:, 0] * .14) * 42), .05, col=col, mat=m, lo=(-1.4, -1.3, -1.9), hi=(1.4, .8, -.4))
        s.add('under',
            lambda p: smax(s.head(p) - .035,
            -np.maximum(np.hypot(p[:, 0] / .60, (p[:, 2] + .13) / .66) - 1, p[:, 1] + .1).astype(F) * .6, .03), .05,
            col=col * .72, mat=m, lo=(-1, -1.1, -1.1), hi=(1, 1.1, 1.2))

    def beanie(s):
        m = material(None, .85, (45, .12), Sheen=.5, Specular=.15)
        c = linear_rgb(s.acc)
        z0 = lambda p: .44 - .16 * p[:, 1]
        a = lambda p: np.sin(np.arctan2(p[:, 0], p[:, 1] - .06) * 34)
        s.add('beanie', lambda p: smax(smin(s.head(p) - .15, ell(p, (0, .16, .66), (.80, .80, .72)), .1),
            z0(p) - p[:, 2], .06) - .016 * np.abs(a(p)), .1, col=c, mat=m, hi=(1.3, 1.4, 1.7), lo=(-1.3, -1.3, .1),
            flow=lambda v: .5 * np.abs(a(v)) - .3)
        s.add('cuff', lambda p: smax(np.abs(s.head(p) - .155) - .055, np.abs(p[:, 2] - z0(p) - .10) - .15, .09) - .016
            * np.abs(a(p)), .1, col=c * .86, mat=m, hi=(1.4, 1.4, 1.1), lo=(-1.4, -1.4, .0),
            flow=lambda v: .5 * np.abs(a(v)) - .3)

    def cap(s):
        m = material(None, .75, (70, .06), Sheen=.3, Specular=.2)
        c = linear_rgb(s.acc)
        seam = lambda p: -np.exp(-(np.sin(np.arctan2(p[:, 0], p[:, 1] - .06) * 3) / .05) ** 2)
        s.add('cap', lambda p: smax(smin(s.head(p) - .14, ell(p, (0, .08, .50), (.90, .92, .68)), .1),
            .46 - .10 * p[:, 1] - p[:, 2], .05) - .010 * seam(p), .1, col=c, mat=m, hi=(1.3, 1.4, 1.7),
            lo=(-1.3, -1.3, .1), flow=lambda v: .8 * seam(v))
        def brim(p):
            x, y, z = p.T
            top = .57 + .32 * (y + .8) - .34 * x * x
            e = np.hypot(x / .76, (y + .62) / .95) - 1
            return smax(smax(np.abs(z - top) - .030, e * .6, .05), y + .55, .05).astype(F)
        s.add('brim', brim, .05, col=linear_rgb(s.color2) if s.lock else c * .85, mat=m, lo=(-1, -1.7, .0),
            hi=(1, -.3, .9), h=.8)
        blob('button', (0, .08, 1.19), (0, 0, 1), (.07, .03, .07), material(s.acc, .7), s.neck)

    def flower(s):
        m = material('#fff6ee', .5)
        c = np.array([.84, -.46, .40])
        for a in np.arange(5) / 5 * 2 * np.pi:
            blob('petal', c + [.10 * np.cos(a), -.03, .10 * np.sin(a)], (.5, -1, .1), (.075, .03, .075), m, s.neck)
        blob('heart', c + [.01, -.07, 0], (.5, -1, .1), (.05, .03, .05), material('#f2b53c', .5), s.neck)

    # ---- clothes ----
    def cloth(s, name, f, color, grain=(55, .10), h=1.2, lo=(-1.7, -1.0, -2.6), hi=(1.7, 1.2, -.8), **k):
        c = linear_rgb(color)
        m = material(None, .82, grain, Sheen=.4, Specular=.18)
        return s.add(name, f, k.get('tone', .04), col=c, h=.6 if name == 'top' and s.striped else h, lo=lo, hi=hi,
            parent=s.trunk, mat=m)

    def top(s, t=.05, neck=.415, back=.18, color=None):
        """A garment with a round neckline."""
        s.cloth('top', lambda p: smax(s.body(p) - t, neck - np.hypot(p[:, 0], (p[:, 1] - back) * .9), .04),
            color or s.color)

    def clothes(s): getattr(s, 'wear_' + s.wear)()

    def wear_tee(s):
        s.chest()
        s.top()
        r = [s.drop(x, y, .052) for x,
            y in [(.455 * np.sin(a), .18 - .49 * np.cos(a)) for a in np.linspace(0, 2 * np.pi, 30)]]
        spline_tube('rib', r, .040, material(s.color, .8, (60, .1), Sheen=.3), s.trunk, closed=True, n=90)

    def drop(s, x, y, out):
        """Returns the point at (x, y) that is `out` above the shoulders."""
        a, b = -.9, -2.6
        for _ in range(20):
            m = (a + b) / 2
            if s.body(np.array([[x, y, m]], F))[0] - out > 0: a = m
            else: b = m
        return np.array([x, y, a])

    def wear_stripes(s):
        s.wear_tee()
        o = [x for x in bpy.data.objects if x.name.startswith('top')][-1]
        a = o.data.attributes['tone']
        n = len(o.data.vertices)
        v = np.empty(n * 3, F)
        o.data.vertices.foreach_get('co', v)
        z = v.reshape(-1, 3)[:, 2]
        k = step(-.22, .22, np.sin(z * 29 + .5))[:, None]
        a.data.foreach_set('color', np.c_[linear_rgb(s.color) * k + linear_rgb(s.color2) * (1 - k),
            np.ones(n)].astype(F).reshape(-1))

    def wear_turtle(s):
        s.top(neck=.2)
        g = lambda p: np.sin(np.arctan2(p[:, 0], p[:, 1] - .16) * 24)
        s.cloth('collar', lambda p: cap(p, (0, .14, -1.12), (0, .19, -1.5), .385, .46) - .011 * g(p), s.color, h=.8)

    def wear_hoodie(s):
        s.chest()
        s.top(t=.09, neck=.55, back=.36)
        s.cloth('hood',
            lambda p: smin(
            lock(p, [(.0, -.44, -1.62), (.40, -.26, -1.40), (.62, .16, -1.20), (.42, .62, -1.06), (0, .80, -1.02),
            (-.42, .62, -1.06), (-.62, .16, -1.20), (-.40, -.26, -1.40), (0, -.44, -1.62)],
            [.10, .16, .20, .24, .26, .24, .20, .16, .10], 30), ell(p, (0, .75, -1.35), (.62, .40, .42)), .08), s.color)
        m = material(s.color2, .6)
        for k in (-1, 1):
            spline_tube('cord', [(k * .15, -.50, -1.60), (k * .19, -.56, -1.76), (k * .20, -.52, -2.02)], .028, m,
                s.trunk)
            blob('tip', (k * .20, -.52, -2.03), (0, -1, 0), (.034, .034, .05), m, s.trunk)

    def layer(s, name, pts, t, thick, color, mirror=True, round_=.03, deep=.25, **k):
        """A piece of cloth on the chest, cut to a polygon in the picture plane."""
        f = lambda p: smax(
            smax(np.abs(s.body(p) - t) - thick, poly(np.abs(p[:, 0]) if mirror else p[:, 0], p[:, 2], pts) - .01,
            round_), p[:, 1] - deep, .04)
        return s.cloth(name, f, color, h=.8, hi=(1.3, max(.5, deep), -1.0), **k)

    def collar(s, color, t=.10):
        stand = lambda p: smax(np.abs(np.hypot(p[:, 0], (p[:, 1] - .17)) - .415 - .12 * np.clip(-1.28 - p[:, 2], 0, 1))
            - .035, np.abs(p[:, 2] + 1.34 - .26 * (p[:, 1] - .17)) - .13, .05)
        s.cloth('stand', lambda p: smax(stand(p), .07 - np.abs(p[:, 0]) - (p[:, 1] > 0), .03), color, h=.8)
        s.layer('flap', [(.03, -1.46), (.34, -1.20), (.50, -1.30), (.36, -1.80)], t, .032, color)

    def wear_shirt(s):
        s.top(neck=.38)
        s.collar(s.color)
        s.layer('placket', [(-.075, -1.40), (.075, -1.40), (.075, -2.7), (-.075, -2.7)], .06, .016, s.color,
            mirror=False)
        m = material(s.color2, .4)
        for z in (-1.66, -1.94):
            y = s.front(0, z, .085)
            blob('button', (0, y, z), (0, -1, .3), (.034, .014, .034), m, s.trunk)

    def front(s, x, z, out):
        a, b = -1.5, .3
        for _ in range(20):
            m = (a + b) / 2
            if s.body(np.array([[x, m, z]], F))[0] - out > 0: a = m
            else: b = m
        return a

    def wear_blazer(s):
        """A jacket over a T-shirt, or over a turtleneck if `lock` is set. The shirt has the second colour."""
        c, s.color = s.color, s.color2
        s.wear_turtle() if s.lock else s.wear_tee()
        s.color = c
        f = lambda p: smax(
            smax(s.body(p) - .10,
            -np.maximum(poly(np.abs(p[:, 0]), p[:, 2], [(0, -.8), (.42, -.8), (.40, -1.35), (.0, -2.32)]),
            p[:, 1] - .1), .03), .46 - np.hypot(p[:, 0], p[:, 1] - .18), .04)
        s.cloth('neck',
            lambda p: lock(p,
            [(.42, .02, -1.36), (.43, .28, -1.30), (.27, .56, -1.24), (0, .64, -1.22), (-.27, .56, -1.24),
            (-.43, .28, -1.30), (-.42, .02, -1.36)], [.08, .10, .11, .11, .11, .10, .08], 20), s.color)
        s.cloth('jacket', f, s.color)
        s.layer('lapel', [(.36, -1.22), (.50, -1.30), (.72, -1.66), (.58, -1.72), (.62, -1.80), (.03, -2.5),
            (.0, -2.32)], .13, .028, s.color, round_=.04)

    def chest(s):
        m = material(None, .5, Subsurface=.1, Specular=.3)
        m.node_tree.nodes['Principled BSDF'].inputs['Subsurface Radius'].default_value = (.3, .12, .07)
        s.add('chest', lambda p: s.body(p), .0, col=s.skincol, mat=m, parent=s.trunk, lo=(-1.7, -1, -2.6),
            hi=(1.7, 1.2, -.9), h=1.3)

    def wear_tank(s):
        s.chest()
        s.cloth('top',
            lambda p: smax(
            smax(s.body(p) - .045,
            -poly(np.abs(p[:, 0]), p[:, 2], [(0, -.5), (.52, -.5), (.50, -1.5), (.36, -1.82), (0, -1.92)]), .04),
            np.abs(p[:, 0]) - .74 - .25 * np.clip(-1.9 - p[:, 2], 0, 1), .04), s.color)

    def wear_dungarees(s):
        s.wear_stripes() if s.lock else s.wear_tee()
        s.layer('strap', [(.54, -1.0), (.77, -1.0), (.61, -1.95), (.38, -1.95)], .085, .022, '#4d6f9c', deep=.9)
        s.layer('bib', [(0, -1.84), (.62, -1.84), (.66, -2.7), (0, -2.7)], .10, .025, '#4d6f9c')
        m = material('#f0c35a', .3, Metallic=.7)
        for k in (-1, 1):
            blob('button', (k * .48, s.front(k * .48, -1.92, .13), -1.92), (k * .2, -1, .3), (.055, .02, .055), m,
                s.trunk)

look = dict(FOLK[job.scene])
more = {k: look.pop(k) for k in ('shoulder', 'span', 'up', 'rim') if k in look}
p = Person(**look)
p.__dict__.update(more)
look.update(more)
p.build()
bg = linear_rgb(p.bg)
sc = bpy.context.scene
# The background: one soft colour, lighter in the middle.
m = bpy.data.materials.new('bg')
m.use_nodes = True
nt = m.node_tree
nt.nodes.clear()
e = nt.nodes.new('ShaderNodeEmission')
o = nt.nodes.new('ShaderNodeOutputMaterial')
c = nt.nodes.new('ShaderNodeTexCoord')
g = nt.nodes.new('ShaderNodeTexGradient')
g.gradient_type = 'SPHERICAL'
mp = nt.nodes.new('ShaderNodeMapping')
mp.inputs['Location'].default_value = (-.5 * .9, -.55 * .9, 0)
mp.inputs['Scale'].default_value = (.9, .9, 0)
r = nt.nodes.new('ShaderNodeMixRGB')
r.inputs[1].default_value = (*(bg * .90), 1)
r.inputs[2].default_value = (*(bg * .72 + .30 * np.sqrt(bg)), 1)
for a, b in ((c.outputs['Window'], mp.inputs[0]), (mp.outputs[0], g.inputs[0]), (g.outputs['Fac'], r.inputs[0]),
        (r.outputs[0], e.inputs[0]), (e.outputs[0], o.inputs[0])):
    nt.links.new(a, b)
put('bg', np.array([(-9, 4, -9), (9, 4, -9), (9, 4, 9), (-9, 4, 9)], F), np.array([[0, 1, 2, 3]]), m)
w = bpy.data.worlds.new('w')
sc.world = w
w.use_nodes = True
w.node_tree.nodes['Background'].inputs[0].default_value = (*(.70 + .30 * bg), 1)
w.node_tree.nodes['Background'].inputs[1].default_value = .62
area((-3.4, -4.2, 3.4), (0, 0, -.2), 235, 2.6, col=(1, .95, .89))
area((3.6, -3.4, .6), (0, 0, -.3), 70, 3.5, col=(.93, .95, 1))
area((2.6, 2.6, 2.8), (0, 0, .2), 210, 1.6, col=(1, .95, .90))
area((-2.8, 2.6, 1.6), (0, 0, 0), 90, 1.6, col=tuple(.5 + .5 * bg))
span, up = float(look.get('span', 3.02)), float(look.get('up', -.04))
camera((0, -span * 85 / 36, up + .25), (0, 0, up), 85, 480, 480)
film(48, guided=True, max_bounces=4, adaptive_threshold=.04, sample_clamp_indirect=3)
