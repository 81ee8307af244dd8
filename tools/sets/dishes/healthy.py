# Healthy food on a light table: grilled salmon, vegetable skewers, salad, lemonade.
from laying import *

def seared(P, C, turn=38, gap=.20, wide=.30, top=.0, dark='4a2410', strength=.85, seed=0):
    """Returns the colours C with dark grill marks, on all points P above the height `top`."""
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    u = (P[..., 0] * c + P[..., 1] * s) / gap + .12 * noise(P, 4, seed)
    d = np.abs((u % 1) - .5) * 2
    return mix(C, hx(dark), step(1 - wide, 1 - wide * .45, d) * step(top - .02, top + .03, P[..., 2]) * strength
        * clamp(.75 + .6 * noise(P, 5, seed + 3)))

def salmon(L=1.75, W=.86, H=.34, seed=0):
    """A fillet along x, with chevrons of pale fat and with grill marks."""
    nu, nv = fine(520), fine(420)
    u = np.sin(np.linspace(-PI / 2, PI / 2, nu))[:, None]
    a = np.linspace(0, TAU, nv, endpoint=False)[None]
    e = np.clip(1 - np.abs(u) ** 5, 0, 1) ** .35
    w = W / 2 * e * (1 - .22 * u - .10 * u ** 2)
    h = H / 2 * e * (1 - .18 * u)
    sg = lambda v, k: np.sign(v) * np.abs(v) ** k
    X = L / 2 * u + 0 * a
    Y = w * sg(np.cos(a), .62) + .05 * np.sin(u * 2.4)
    Zz = h * sg(np.sin(a), .55) * (1 + .10 * np.cos(a)) + H / 2 + .03 * u ** 2
    P = np.stack([X, Y, Zz], -1)
    f = (P[..., 0] + .55 * np.abs(P[..., 1] + .06) + .03 * noise(P, 4, seed)) / .125 % 1
    fat = 1 - step(.0, .20, np.minimum(f, 1 - f))
    P = out(P, .010 * noise(P, 5, seed) - .010 * fat + .004 * noise(P, 16, seed))
    C = mix(hx('ee6a34'), hx('fa9258'), clamp(.5 + .8 * fbm(P, 3, 3, seed)))
    C = mix(C, hx('ffd2ac'), fat * .62)
    C = mix(C, hx('c9682c'), step(.25, .9, fbm(P, 4, 3, seed + 6)) * .45 * step(H * .6, H, P[..., 2]))
    C = seared(P, C, 52, .30, .30, H * .62, '5a260e', .82, seed)
    C = mix(C, hx('b9b2a8'), (1 - step(.03, .07, P[..., 2])) * .9)
    return build(Part(P, C, (.26, .25, .6)), name='salmon')

def asparagus(L=1.5, seed=0):
    P, t, a = sweep([(-L / 2, 0, 0), (0, .04 * math.sin(seed * 2.1), 0), (L / 2, .05 * math.cos(seed * 1.7), 0)],
        [(0, .0), (.01, .045), (.4, .058), (.80, .062), (.90, .068), (.97, .040), (1, 0)], 420, 90)
    bud = step(.80, .84, t)
    P = out(P, .012 * bud * np.sin(t * 150 + 3 * np.cos(a * 3)) + .004 * noise(P, 9, seed))
    C = mix(hx('4f8f2a'), hx('8cc24e'), clamp(.5 + .7 * fbm(P, 4, 3, seed)))
    C = mix(C, hx('3f6a34'), bud * (.35 + .35 * np.sin(t * 150 + 3 * np.cos(a * 3))))
    tri = (1 - step(.10, .16, np.abs(((t * 7 + .33 * np.floor(a / TAU * 3)) % 1) - .5))) * (1 - bud) * step(.1, .2, t)
    C = mix(C, hx('5f7a44'), .55 * tri)
    C = mix(C, hx('3a2a14'), .7 * step(.55, .8, noise(np.stack([P[..., 0] * 2.4, 0 * a, 0 * a], -1), 2, seed))
        * (P[..., 2] > .02))
    return build(Part(P, C, (.28, .12, .55)), name='asparagus')

# ---------- skewers ----------
def tile(c1, c2, s=.44, th=.13, seed=0, bend=.10, dark='5a2a10'):
    """A square piece of bell pepper, skin side up."""
    P, t, a = lathe_grid([(0, 0), (.8, 0), (.97, .15), (1, .5), (.97, .85), (.8, 1), (0, 1)], 200, 300)
    q = 1 / np.maximum(np.abs(np.cos(a)) ** 6 + np.abs(np.sin(a)) ** 6, 1e-9) ** (1 / 6)
    P = P * np.array([s / 2, s / 2, th])
    P[..., :2] *= (q * (1 + .05 * noise(np.stack([np.cos(a), np.sin(a), 0 * a + seed], -1), 1.5)))[..., None]
    P[..., 2] -= bend * ((P[..., 0] / s * 2) ** 2 + .7 * (P[..., 1] / s * 2) ** 2) * .8
    P = out(P, .010 * noise(P, 5, seed))
    C = mix(hx(c1), hx(c2), clamp(.5 + .7 * fbm(P, 4, 3, seed)))
    C = seared(P, C, 30 + seed * 13, .19, .24, -1, dark, .8 * 1, seed)
    return Part(P, C, (.20, .2, .7))

def courgette(R=.27, th=.16, seed=0):
    P, t, a = lathe_grid([(0, 0), (.75 * R, 0), (.96 * R, .01), (R, .04), (R, th - .04), (.96 * R, th - .01),
        (.75 * R, th), (0, th)], 220, 320)
    r = np.hypot(P[..., 0], P[..., 1]) / R
    C = ramp(r + .03 * noise(P, 7, seed), (0, 'f0ecae'), (.55, 'f7f3c4'), (.86, 'dfe89a'), (.93, '5f9a34'),
        (1, '2f6a20'))
    sp = np.array([(q * R * math.cos(w), q * R * math.sin(w)) for q, w in zip((.45,) * 12, np.arange(12) / 12 * TAU)])
    sd, _ = seeds(P[..., 0], P[..., 1], sp, np.arctan2(sp[:, 1], sp[:, 0]), .10 * R, .05 * R)
    C = mix(C, hx('d9cf86'), step(0, .3, sd) * .7)
    C = seared(P, C, 20 + seed * 31, .17, .30, th * .8, '6a3814', .85, seed)
    return Part(P, C, (.28, .3, .5))

def onion_piece(seed=0, s=.40):
    ps = []
    for k in range(3):
        q = tile('a63a74', 'd884ac', s * (1 - .10 * k), .05, seed + k, .12 - .02 * k)
        q.V[:, 2] += .055 * k
        ps.append(q)
    ps[-1].C = mix(ps[-1].C, hx('f6e3ee'), .35 * np.ones(len(ps[-1].V)))
    return ps

def champignon(seed=0, R=.25):
    P, t, a = lathe_grid([(0, 0), (.9 * R, 0), (1.02 * R, .05), (.96 * R, .16), (.66 * R, .27), (.3 * R, .31),
        (0, .32)], 240, 300)
    C = mix(hx('c99a62'), hx('ecd0a0'), clamp(.5 + .8 * fbm(P, 4, 3, seed)))
    C = seared(P, C, 70 + seed * 20, .17, .28, .10, '4a2810', .8, seed)
    return Part(out(P, .012 * noise(P, 3, seed)), C, (.34, .25, .4))

def skewer(seed=0, order='rzoygmrz'):
    """Vegetables on a wooden stick along x, from z = 0 to .35."""
    ps, x = [], -1.26
    rs = R_(seed + 3)
    for i, k in enumerate(order):
        w = dict(r=.40, y=.40, g=.40, z=.46, o=.36, m=.44, t=.38)[k]
        x += w / 2
        s = seed * 10 + i
        if k == 't':
            P, t, a = lathe_grid([(0, -.20), (.13, -.15), (.195, 0), (.14, .15), (0, .19)], 160, 220)
            C = seared(P, mix(hx('d0200f'), hx('ee4a2c'), clamp(.5 + fbm(P, 3, 2, s))), 40, .2, .2, .08, '5a1c0a', .7,
                s)
            p = [Part(P + np.array([0, 0, .19]), C, (.12, .25, .9))]
        else:
            p = {'r': lambda: [tile('c8200f', 'ee4a2a', .42, seed=s)],
                'y': lambda: [tile('f0a312', 'fdc93c', .42, seed=s)],
                'g': lambda: [tile('4f8f24', '7fb83c', .42, seed=s)], 'z': lambda: [courgette(seed=s)],
                'o': lambda: onion_piece(s), 'm': lambda: [champignon(s)]}[k]()
        for q in p:
            ps.append(
                q.move(M4.Translation((x, rs.normal() * .015, .07 if k not in 'mt' else 0))
                @ Euler((rs.normal() * .12, rs.normal() * .10, rs.normal() * .15)).to_matrix().to_4x4()))
        x += w / 2 + .005
    S = sweep([(-1.72, 0, .13), (0, 0, .14), (x + .22, 0, .13)], [(0, .0), (.01, .028), (.97, .028), (1, .002)], 200,
        30)[0]
    ps.append(Part(S, mix(hx('c99a5c'), hx('ecc890'), clamp(.5 + noise(S * np.array([1, 20, 20]), 2))), (.6, 0, .05)))
    return build(ps, name='skewer')

def long_board(L=3.75, W=2.0, th=.12):
    P, t, a = lathe_grid([(0, 0), (.9, 0), (.985, .15), (1, .5), (.985, .85), (.9, 1), (0, 1)], 260, 900)
    q = 1 / (np.abs(np.cos(a)) ** 9 + np.abs(np.sin(a)) ** 9) ** (1 / 9)
    P = P * np.array([L / 2, W / 2, th])
    P[..., :2] *= q[..., None]
    g = .45 + .4 * np.abs(np.sin(fbm(P * np.array([.7, 6, 6]), 1, 3) * 6 + P[..., 1] * 2)) + .2 * noise(
        P * np.array([1, 20, 1]), 1.5)
    return Part(P, mix(hx('8a5a30'), hx('c08c56'), clamp(g)), (.5, 0, .15))

def skewers():
    b = build(long_board(), name='board')
    o = []
    for i, (y, ord_) in enumerate(((.58, 'rzoygmrt'), (.0, 'yomzrgzt'), (-.58, 'gztrzyom'))):
        o.append(place(skewer(i, ord_), .08 - .10 * (i % 2), y, .12, (0, 0, 2 - 2 * i)))
    return [b] + o

def salmon_plate():
    pl = build(plate(1.62, '5f8a94'), name='plate')
    z = .10
    m = [asparagus(1.55 + .08 * k, k) for k in range(3)]
    obs = [pl]
    for i in range(7):
        o = m[i] if i < 3 else dup(m[i % 3])
        obs.append(place(o, .06 * (i % 2) + .05, 1.06 - .128 * i, z + .06 + .05 * (i % 2),
            (i * 40, 0, 8 + (i % 3) * 3 - 3)))
    obs.append(place(salmon(), -.02, -.58, z + .02, (0, 0, 8), 1.26))
    w = wheel('lemon', .34, .06)
    ob = build(w, name='lemon')
    obs += [place(ob, -.52, -.64, z + .53, (10, 6, 10)), place(dup(ob), -.12, -.52, z + .54, (8, 12, 60))]
    obs.append(
        build([leaf(.30, .12, 30, 40, -.2, *PARSLEY, 3, None, .05, k, 20, 11).move(Z(a, .46 + .02 * k, -.56, z + .51))
        for k, a in enumerate((-50, 40, 130, 220))], 'leaf'))
    return obs

def salad_bowl():
    obs = salad()
    obs[-2].location.z -= .13
    return obs

def light_table():
    def lemonade(seed):
        g = tumbler('ffd447', 'fff0a0', slice_='lemon', ice=5, seed=seed, straw='5fa87a', froth='fff4c4', fill=.86)
        for o in family(g):  # no subsurface scattering: it would make the yellow drink look green
            if o.name.startswith('drink'):
                at = o.data.attributes['Srf'].data
                v = np.empty(len(at) * 4, 'f')
                at.foreach_get('color', v)
                v = v.reshape(-1, 4)
                v[:, 1] = 0
                at.foreach_set('color', v.ravel())
                m = o.data.materials[0].copy()
                o.data.materials[0] = m
                I = m.node_tree.nodes['Principled BSDF'].inputs
                I['Emission'].default_value = (1, .74, .16, 1)
                I['Emission Strength'].default_value = .20
        return g
    return [top(planks('d9c6a4', 'f1e4ca', 1.15)), *serve(salmon_plate(), -2.72, -.18, 1.0, 0),
        *serve(skewers(), .28, -.92, .95, 62), *serve(salad_bowl(), 2.78, .12, .95, 0),
        *serve([lemonade(4)], -1.0, 1.30, .86, 0), *serve([lemonade(7)], .12, 1.72, .86, 14),
            *serve([put(lemon_half(), 0, 0, (56, 0, 14), .88)], -1.62, -1.95, 1), *basil_sprig(1.62, -1.80),
            *toms((2.28, -1.92), (2.72, -2.1))]
