# Heaps of fruit and vegetables: in a basket, a crate, a paper bag, or without one. The left is kept free for text.
import painted
from fruit import *

painted.DETAIL = .6
WOOD = ('b98650', 'e3b983')

def grain(P, axis, seed=0, cols=WOOD):
    s = np.array([9., 9., 9.])
    s[axis] = .8
    f = fbm(P * s, 1.3, 3, seed)
    ring = np.abs(np.sin(f * 7 + P[..., (axis + 1) % 3] * 3))
    return mix(hx(cols[0]), hx(cols[1]), np.clip(.35 + .45 * ring + .35 * f + .15 * noise(P * 0 + seed, 1, seed), 0, 1))

def board(c, size, axis, seed=0, cols=WOOD):
    """A plank with soft edges, centred at the point c."""
    o = [k for k in range(3) if k != axis]
    L, a, b = size[axis], size[o[0]] / 2, size[o[1]] / 2
    n = 160
    u = np.r_[-L / 2, -L / 2, -L / 2 + .004, np.linspace(-L / 2 + .02, L / 2 - .02, n), L / 2 - .004, L / 2, L / 2]
    k = np.r_[0, .9, .97, np.ones(n), .97, .9, 0]
    t = np.arange(64) / 64 * TAU
    e = lambda v: np.sign(v) * np.abs(v) ** .22
    P = np.zeros((len(u), 64, 3))
    P[..., axis] = u[:, None]
    rr = lambda v, h: np.sign(v) * np.maximum(0, np.abs(v) * h - (1 - k[:, None]) * min(a, b))
    P[..., o[0]] = rr(e(np.cos(t))[None], a) * (k[:, None] > 0)
    P[..., o[1]] = rr(e(np.sin(t))[None], b) * (k[:, None] > 0)
    C = grain(P + seed * 3.7, axis, seed, cols)
    return Part(out(P, .004 * noise(P, 3, seed)) + np.array(c), C, (.62, 0, .04))

def crate(W=5.2, D=2.9, H=1.5, cols=WOOD):
    p = []
    t = .11
    h = H / 3
    for i in range(3):
        z = h * (i + .5)
        for s in (-1, 1):
            p += [board((0, s * (D / 2), z), (W + .1, t, h * .82), 0, i * 5 + s + 2, cols),
                board((s * (W / 2), 0, z), (t, D - .1, h * .82), 1, i * 7 + s + 3, cols)]
    for x in (-1, 1):
        for y in (-1, 1):
            p.append(board((x * (W / 2 - .16), y * (D / 2 - .13), H / 2), (.24, .15, H * 1.0), 2, x + 2 * y + 9, cols))
    p.append(board((0, 0, .06), (W, D, .08), 0, 33, cols))
    nails = np.array([(x * (W / 2 - .16), -D / 2 - t / 2 - .004, h * (i + .5) + d) for x in (-1, 1) for i in range(3)
        for d in (-.09, .09)])
    p.append(many(nails, 8, hx('8d8a84'), (.35, 0, .3), None, .024))
    return build(p, name='crate')

def ring(R, z, amp, k, ph, r, nu=900, tw=0):
    a = np.linspace(0, TAU, nu + 1)[:-1]
    d = R + amp * np.sin(k * a + ph)
    C = np.stack([d * np.cos(a), d * np.sin(a), z + tw * np.cos(k * a + ph)], -1)
    t = np.roll(C, -1, 0) - np.roll(C, 1, 0)
    t /= np.linalg.norm(t, axis=1)[:, None]
    n = np.cross(t, (0, 0, 1.))
    n /= np.linalg.norm(n, axis=1)[:, None]
    b = np.cross(t, n)
    s = np.arange(10) / 10 * TAU
    P = C[:, None] + r * (np.cos(s)[None, :, None] * n[:, None] + np.sin(s)[None, :, None] * b[:, None])
    P = np.concatenate([P, P[:1]])
    return P

def basket(R0=1.65, R1=2.25, H=1.45, handle=True):
    p = []
    rows = 17
    k = 22
    rs = np.random.RandomState(1)
    for i in range(rows):
        z = .07 + H * (i + .5) / rows
        P = ring(R0 + (R1 - R0) * (z / H) ** .8, z, .06, k, PI * i, .052)
        p.append(
            Part(P, mix(hx('a8713a'), hx('dcae72'),
            np.clip(.5 + .5 * fbm(P * np.array([1, 1, 4]), 2.5, 3, i) + .12 * rs.normal(), 0, 1)), (.5, 0, .15)))
    for j in range(2 * k):
        a = (j + .5) / (2 * k) * TAU
        q = [((R0 + (R1 - R0) * max(0, z / H) ** .8) * math.cos(a), (R0 + (R1 - R0) * max(0, z / H) ** .8)
            * math.sin(a), z) for z in np.linspace(.02, H + .08, 6)]
        p.append(stalk(q, [(0, .04), (1, .04)], '9a6632', 'b98248', .5, 10))
    for ph in (0, TAU / 3, 2 * TAU / 3):
        P = ring(R1 + .03, H + .10, .07, 30, ph, .066, 1200, .07)
        p.append(Part(P, mix(hx('a8713a'), hx('dcae72'), np.clip(.5 + .6 * fbm(P, 3, 3), 0, 1)), (.5, 0, .15)))
    if handle:
        t = np.linspace(0, PI, 260)
        for ph in (0, TAU / 3, 2 * TAU / 3):
            w = t * 26 + ph
            q = np.stack([(R1 + .02 + .075 * np.cos(w)) * np.cos(t), .075 * np.sin(w) + 0 * t,
                H + (2.75 + .075 * np.cos(w)) * np.sin(t)], -1)
            P, tt, _ = sweep(q, [(0, .062), (1, .062)], 700, 12)
            p.append(Part(P, mix(hx('a8713a'), hx('dcae72'), np.clip(.5 + .6 * fbm(P, 3, 3), 0, 1)), (.5, 0, .15)))
    a, t, _ = lathe_grid([(0, .05), (R0 * .7, .05), (R0, .06)], 10, 60)
    p.append(Part(a, hx('7a4f28'), (.8, 0, 0)))
    return build(p, name='basket')

def bag(W=2.7, D=1.7, H=3.1):
    n, m = 420, 260
    s = np.linspace(0, 1, n, endpoint=False) * 2 * (W + D)
    x = np.zeros(n)
    y = np.zeros(n)
    for i, v in enumerate(s):
        if v < W: x[i], y[i] = v - W / 2, -D / 2
        elif v < W + D: x[i], y[i] = W / 2, v - W - D / 2
        elif v < 2 * W + D: x[i], y[i] = W / 2 - (v - W - D), D / 2
        else: x[i], y[i] = -W / 2, D / 2 - (v - 2 * W - D)
    z = np.linspace(0, H, m)[:, None]
    side = np.abs(np.abs(x) - W / 2) < 1e-6
    g = np.where(side, (1 - np.abs(y) / (D / 2)), 0)
    X = x[None] * (1 + .03 * z / H) - np.sign(x)[None] * g * .16 * step(.25, 1, z / H)
    Y = y[None] * (1 + .02 * z / H) + 0 * z
    teeth = .035 * np.abs(((s / .09) % 1) - .5) * 2
    P = np.stack([X, Y, z + teeth[None] * step(.97, 1, z / H)], -1)
    cr = np.abs(noise(P * np.array([1, 1, .6]), 1.1, 3)) ** .7 + .35 * np.abs(noise(P, 2.6, 5)) ** .7
    P = out(P, .05 * cr * step(.02, .2, z / H) - .03)
    C = mix(hx('c39a68'), hx('dcb78c'), np.clip(.4 + .7 * cr + .12 * noise(P, 22), 0, 1))
    fold = np.exp(-((z / H - .30) / .004) ** 2) * .3
    C = mix(C, hx('a37646'), fold + 0 * X)
    return build([Part(P, C, (.8, 0, 0)), Part(P * np.array([.985, .985, 1]), hx('b98f62'), (.85, 0, 0))], name='bag')

# ---------- heaps ----------
_made = {}

def get(f):
    """Returns a copy of the fruit that f() builds. Each f() runs only once."""
    if f not in _made: _made[f] = f()
    return copy(_made[f])

def copy(o, parent=None):
    c = bpy.data.objects.new(o.name, o.data)
    bpy.context.scene.collection.objects.link(c)
    c.parent = parent
    for k in o.children: copy(k, c)
    return c

def at(f, x, y, z, rot=(0, 0, 0), k=1., lean=0):
    """Places the centre of a fruit at a point, even in mid-air: in a heap, nobody sees which pieces touch."""
    o = get(f)
    R = M4.Rotation(math.radians(lean), 4, 'X') @ Euler([math.radians(a) for a in rot]).to_matrix().to_4x4() @ M4.Scale(
        k, 4)
    a = np.empty(len(o.data.vertices) * 3, 'f')
    o.data.vertices.foreach_get('co', a)
    m = np.array(R)
    b = a.reshape(-1, 3) @ m[:3, :3].T
    c = (b.min(0) + b.max(0)) / 2
    o.matrix_world = M4.Translation((x - c[0], y - c[1], z - c[2])) @ R
    return o

def on(f, x, y, rot=(0, 0, 0), k=1.): return put(get(f), x, y, rot, k)

def fruit_basket():
    return [basket(handle=False),
        at(apple, -1.1, .3, 1.1), at(orange, .2, .2, 1.1), at(apple, 1.2, .4, 1.1), at(orange, -.3, -.7, 1.0),
        at(apple, .7, -.5, 1.0),
        at(pineapple, -.35, .65, 2.35, (-4, -9, 0), 1.5), at(pear, -1.5, .35, 2.0, (0, -24, 0), 1.05),
        at(mango, 1.62, .35, 1.85, (0, 34, 20), 1.1), at(banana, .78, .15, 2.32, (0, 0, -16), 1.3, 48),
        at(apple, -1.42, -.75, 1.68, (14, -14, 20), 1.02), at(orange, -.52, -1.18, 1.66, (16, 6, 0), .98),
        at(pomegranate, 1.45, -.85, 1.66, (18, 16, 30), 1.0), at(grapes, .5, -2.42, 1.22, (0, 0, 80), 1.05, 74),
        at(lemon, .55, -1.25, 1.7, (0, 70, 20), .95),
        on(orange_half, 2.55, -1.55, (62, 0, 10), .98), on(strawberry, -2.25, -1.85, (12, -30, 20), .64),
        on(strawberry, -1.72, -2.2, (20, 40, 60), .6), on(kiwi_half, 1.9, -2.35, (62, 0, -6), .78)]

def vegetable_crate():
    return [crate(5.4, 2.9, 1.45)] + [at(potato, -2 + i, .1 - .4 * (i % 2), .95, (0, 80, 40 * i), .95)
        for i in range(5)] + [
        at(cauliflower, -1.55, .5, 2.0, (14, -10, 0), 1.5), at(broccoli, .22, .55, 2.5, (6, 0, 0), 1.6),
        at(carrot, 1.55, .55, 1.75, (0, 64, 102), 1.3), at(carrot, 1.95, .5, 1.85, (0, 62, 88), 1.35),
        at(carrot, 2.3, .45, 1.7, (0, 66, 70), 1.25),
        at(tomato, -2.1, -.85, 1.55, (16, -10, 0), .95), at(capsicum, -1.05, -.82, 1.62, (16, -12, 20), 1.05),
        at(yellow_capsicum, .08, -.82, 1.62, (16, 10, 70), 1.05), at(tomato, 1.15, -.88, 1.55, (16, 8, 50), .98),
        at(green_capsicum, 2.1, -.8, 1.62, (14, 14, 0), 1.0),
        on(tomato_half, 2.6, -2.15, (60, 0, 8), .95), on(chili, -2.5, -1.95, (0, 0, 6), 1.05),
        on(chili, -2.35, -2.3, (0, 0, -9), 1.0), on(potato, 1.55, -2.2, (10, 80, 20), .85)]

def paper_bag():
    return [bag(3.1, 1.9, 2.6), at(pineapple, -.72, .4, 3.05, (0, -9, 0), 1.45),
        at(carrot, .15, .55, 2.5, (0, 66, 98), 1.35), at(carrot, .45, .55, 2.55, (0, 64, 80), 1.35),
        at(broccoli, .98, .3, 3.0, (6, 10, 0), 1.25),
        at(apple, -.95, -.38, 2.78, (14, -10, 0), 1.0), at(lemon, .02, -.45, 2.72, (0, 58, 24), .95),
        at(capsicum, .95, -.42, 2.8, (14, 8, 30), .95),
        on(avocado, -2.45, -.5, (0, -14, 0), 1.05), on(avocado_half, -1.85, -1.75, (-32, 12, 10), 1.0),
        on(orange, 2.3, -.35, (8, -10, 0), 1.05), on(orange_half, 2.75, -1.35, (62, 0, 14), 1.0),
        on(tomato, 1.55, -1.3, (12, 6, 0), .9)]

def summer():
    return [on(watermelon, -.75, 1.2, (10, -14, 20), 2.1), on(pineapple, 1.25, 1.2, (0, 6, 0), 1.8),
        on(melon, 2.65, .75, (0, -8, 0), 1.4), on(watermelon_slice, -.2, -.75, (-12, 0, 8), 1.9),
        on(mango, 1.5, -.25, (0, 22, 10), 1.1), on(melon_half, 2.95, -.85, (60, 0, 14), 1.15),
        on(strawberry, 1.0, -1.5, (14, -24, 20), .7), on(strawberry, 1.62, -1.7, (20, 30, 80), .66),
        on(kiwi_half, 2.2, -1.5, (60, 0, 6), .8), on(orange, -2.3, .0, (8, -10, 0), 1.1),
        on(orange_half, -1.75, -1.0, (62, 0, -8), 1.0)]

ALL = {'basket': (fruit_basket, 13), 'crate': (vegetable_crate, 17), 'bag': (paper_bag, 12), 'summer': (summer, 13)}
build_, elev = ALL[job.scene]
obs = build_()
for o in _made.values():
    for x in family(o): x.hide_render = True
picture(obs, elev, 960, 480, (.58, .87), 2.6, (.175, 0), 48)
