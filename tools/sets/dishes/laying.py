# Everything for laying a table: table tops, forks, napkins, leaves.
import painted
from sweet import *

painted.DETAIL = .55  # coarser meshes, as there are many objects on a table

# ---------- table tops: functions that return colour, height and material at (x, y) ----------
def planks(c1, c2, w=1.05, turn=0):
    def f(X, Y):
        u, v = (X, Y) if not turn else (Y, X)
        k = np.floor(v / w)
        e = np.abs(((v / w) % 1) - .5) * 2
        P = np.stack([u * .5 + k * 3.7, v * 5, k], -1)
        g = clamp(.42 + .34 * np.sin(fbm(P, .9, 3) * 7 + v * 2) * .6 + .22 * noise(P * np.array([2, 5, 1]), 1.3) + .12
            * np.sin(k * 12.3))
        C = mix(hx(c1), hx(c2), g)
        return mix(C, hx(c1) * .55, step(.972, .995, e)), -.02 * step(.965, 1, e), (.5, 0, .12)
    return f

def check(c1, c2, s=.42):  # woven gingham
    def f(X, Y):
        a = step(.46, .54, np.abs(((X / s / 2) % 1) - .5) * 2)
        b = step(.46, .54, np.abs(((Y / s / 2) % 1) - .5) * 2)
        th = .5 + .5 * np.sin(X * 160) * np.sin(Y * 160)
        C = mix(hx(c1), hx(c2), np.clip((a + b) / 2, 0, 1))
        return C * (.97 + .03 * th)[..., None], .012 * fbm(np.stack([X, Y, 0 * X], -1), .5, 2), (.85, 0, 0)
    return f

def tiles(c1, c2, c3, s=1.15):  # painted tiles with a star in the middle and a quarter circle in each corner
    def f(X, Y):
        u, v = ((X / s) % 1) - .5, ((Y / s) % 1) - .5
        r, a = np.hypot(u, v), np.arctan2(v, u)
        q = np.hypot(.5 - np.abs(u), .5 - np.abs(v))
        C = np.broadcast_to(hx(c1), X.shape + (3,))
        star = .20 + .085 * np.cos(8 * a)
        C = mix(C, hx(c2), step(-.008, .008, star - r))
        C = mix(C, hx(c3), step(-.008, .008, .085 - r))
        C = mix(C, hx(c2), (np.abs(q - .235) < .022) * 1.)
        C = mix(C, hx(c3), step(-.008, .008, .15 - q))
        e = np.maximum(np.abs(u), np.abs(v))
        return mix(C, hx('d8d2c4'), step(.488, .492, e)), -.015 * step(.48, .495, e), (.22, 0, .5)
    return f

def paint(c1, c2):
    return lambda X, Y: (mix(hx(c1), hx(c2), clamp(.5 + .5 * fbm(np.stack([X, Y, 0 * X], -1), .45, 3))),
        .004 * noise(np.stack([X, Y, 0 * X], -1), 3), (.5, 0, .15))

def terrazzo(base, *chips):
    def f(X, Y):
        rs = R_(3)
        p = np.c_[rs.uniform(-9, 9, 12000), rs.uniform(-6, 16, 12000)]
        w = np.stack([X, Y], -1)
        w = w + .05 * np.stack([noise(np.stack([X, Y, 0 * X], -1), 5, k) for k in (1, 2)], -1)
        d, i = near(w, p)
        C = np.broadcast_to(hx(base), X.shape + (3,))
        pal = np.array([hx(c) for c in chips])
        return mix(C, 0, 0 * X) + (pal[i % len(chips)] - hx(base)) * step(.0, .015,
            .02 + .055 * ((i * 37) % 11) / 11 - d)[..., None], 0 * X, (.25, 0, .4)
    return f

def top(f, w=8.2, d=7.6, n=1100, far=1.5):
    x = np.linspace(-w, w, n)
    y = np.linspace(-d * .7, d * far, n)
    X, Y = np.meshgrid(x, y, indexing='ij')
    c, h, m = f(X, Y)
    return build(Part(np.stack([X, Y, h - .02], -1), c, m, wrap=False), name='top')

# ---------- on the table ----------
def serve(obs, x, y, k=1., turn=0, z=0):
    """Moves all objects of a dish to a place on the table."""
    bpy.context.view_layer.update()
    T = M4.Translation((x, y, z)) @ M4.Rotation(math.radians(turn), 4, 'Z') @ M4.Scale(k, 4)
    ms = [o.matrix_world.copy() for o in obs]
    for o, m in zip(obs, ms): o.matrix_world = T @ m
    bpy.context.view_layer.update()
    return obs

def fork(x, y, turn=0, k=1.):
    h = sweep([(0, -1.5, .05), (0, -.6, .06), (0, .1, .10), (0, .45, .06)],
        [(0, .02), (.06, .075), (.4, .05), (.75, .035), (.93, .10), (1, .135)], 200, 40)[0]
    h[..., 2] = (h[..., 2] - .07) * .35 + .07
    ps = [Part(h, hx('d6d4d0'), (.2, 0, 0))]
    for i in (-1.5, -.5, .5, 1.5):
        t = sweep([(i * .05, .40, .06), (i * .068, .62, .055), (i * .066, 1.02, .12)],
            [(0, .032), (.7, .026), (1, .008)], 80, 20)[0]
        ps.append(Part(t, hx('d6d4d0'), (.2, 0, 0)))
    o = build(ps, 'metal', 'fork')
    return [place(o, x, y, 0, (0, 0, turn), k)]

def napkin(c1, c2, x, y, turn=0, w=1.5, d=2.2, seed=0):
    """A folded cloth with soft waves and a stripe along its edges."""
    n, m = 260, 360
    u, v = np.meshgrid(np.linspace(-1, 1, n), np.linspace(-1, 1, m), indexing='ij')
    ps = []
    for k in range(3):
        q = np.stack([u * w / 2 * (1 - .015 * k), v * d / 2 * (1 - .012 * k),
            .03 + .045 * k + .05 * clamp(fbm(np.stack([u, v, 0 * u], -1), 1.3, 2, seed) + .2) + .012
            * noise(np.stack([u * 2, v * 3, 0 * u + k], -1), 2, seed)], -1)
        e = np.maximum(np.abs(u) * 1, 1 - (1 - np.abs(v)) * d / w)
        C = mix(hx(c1), hx(c2), ((np.abs(e - .84) < .035) | (np.abs(e - .75) < .012)) * 1.)
        C = C * (.96 + .04 * np.sin(u * 330) * np.sin(v * 460))[..., None]
        z = q.copy()
        z[..., 2] = q[..., 2] - .05 * step(.96, 1, np.maximum(np.abs(u), np.abs(v)))
        ps.append(Part(z, C, (.85, .1, 0), wrap=False))
    return [place(build(ps, name='napkin'), x, y, -.02, (0, 0, turn))]

def basil_sprig(x, y, k=1.):
    return [build([basil(.62 * k, j, 20, 44).move(Z(a, x, y, .04)) for j, a in enumerate((-60, 40, 150, 230))]
        + [basil(.40 * k, j, 36, 40).move(Z(a, x, y, .10)) for j, a in enumerate((0, 100, 200))], 'leaf')]

def toms(*xy):
    m = [tomato() for _ in xy[:1]]
    r = [put(m[0] if i == 0 else deepdup(m[0]), x, y, (8 * i, -10, 50 * i), .46) for i, (x, y) in enumerate(xy)]
    return r

def deepdup(o):
    c = dup(o)
    for k in o.children:
        q = dup(k)
        q.parent = c
    return c
