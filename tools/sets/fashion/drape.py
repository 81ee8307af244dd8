# Cuts flat patterns, sews front and back together and drapes them on a body. Used by garments.py.
import ctypes

import numpy as np
from scipy.spatial import Delaunay, cKDTree
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter
from skimage.measure import points_in_poly

from body import body as posed
from stage import *

WORK = shelf('fashion')
f32 = lambda a: np.ascontiguousarray(a, 'f')
ptr = lambda a: a.ctypes.data_as(ctypes.c_void_p)

def curve(pts, h, k=3):
    """Returns points at most h apart on a smooth curve through pts, or on straight lines if k is 1."""
    p = np.array(pts, float)
    if k == 1 or len(p) == 2:
        r = [p[0]]
        for a, b in zip(p[:-1], p[1:]):
            n = max(1, int(np.ceil(np.linalg.norm(b - a) / h)))
            r += [a + (b - a) * i / n for i in range(1, n + 1)]
        return np.array(r)
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
    f = make_interp_spline(d, p, k=min(k, len(p) - 1))
    t = np.linspace(0, d[-1], 800)
    q = f(t)
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(q, axis=0), axis=1))]
    n = max(2, int(np.ceil(s[-1] / h)) + 1)
    return f(np.interp(np.linspace(0, s[-1], n), s, t))

def sheet(half, h, mirror=True):
    """Triangulates a piece of the pattern. `half`: half its outline, [(kind, points[, k])], from the middle of the top
    around the wearer's left to the middle of the bottom. Returns points, triangles, kinds and the whole outline."""
    P, K = [], []
    for kind, pts, *k in half:
        c = curve(pts, h, *(k or [3]))
        P += list(c[:-1])
        K += [kind] * (len(c) - 1)
    P.append(c[-1])
    K.append(kind)
    P, K = np.array(P), np.array(K)
    # add the mirrored half, without the points on the centre line
    on = abs(P[:, 0]) < 1e-6
    m = np.where(~on)[0][::-1]
    B, BK = (np.r_[P, P[m] * [-1, 1]], np.r_[K, K[m]]) if mirror else (P[:-1], K[:-1])
    lo, hi = B.min(0), B.max(0)
    dy = h * 3 ** .5 / 2
    rows = np.arange(lo[1], hi[1], dy)
    q = np.array(
        [(x + (h / 2 if i % 2 else 0), y) for i, y in enumerate(rows)
        for x in np.arange(-np.ceil(-lo[0] / h) * h, hi[0], h)])
    q = q[points_in_poly(q, B)]
    d = cKDTree(B).query(q)[0]
    q = q[d > h * .62]
    V = np.r_[B, q]
    t = Delaunay(V + np.random.RandomState(1).normal(size=V.shape) * 1e-7).simplices
    c = V[t].mean(1)
    t = t[points_in_poly(c, B)]
    a = V[t]
    area = np.cross(a[:, 1] - a[:, 0], a[:, 2] - a[:, 0])
    t = t[abs(area) > h * h * .02]
    area = area[abs(area) > h * h * .02]
    t[area < 0] = t[area < 0][:, ::-1]
    return V, t, np.r_[BK, np.full(len(q), 'in')], B

def compiled():
    code = f'{TOOLS}/sets/fashion/drape.c'
    lib = f'{WORK}/drape-{int(os.path.getmtime(code))}.so'
    if not os.path.exists(lib):
        subprocess.run(['gcc', '-O3', '-march=native', '-ffast-math', '-shared', '-fPIC', code, '-o', lib, '-lm'],
            check=True)
    return lib

class Body:
    def __init__(s, name, h=.008):
        d = posed(name)
        s.J = {k[2:]: d[k] for k in d if k.startswith('J_')}
        p, n = d['p'], d['n']
        s.p = p
        t = p[(p[:, 1] > 1) & (p[:, 1] < 1.2), 2]
        s.zc = float(t.min() + t.max()) / 2 - .012
        f = f'{WORK}/sdf-{name}.npz'
        if not os.path.exists(f):
            lo, hi = p.min(0) - .1, p.max(0) + .1
            ax = [np.arange(lo[k], hi[k], h) for k in range(3)]
            g = np.stack(np.meshgrid(*ax, indexing='ij'), -1)
            t = cKDTree(p)
            d, i = t.query(g.reshape(-1, 3), k=4, workers=4)
            q = g.reshape(-1, 1, 3) - p[i]
            s_ = (q * n[i]).sum(-1)
            w = 1 / (d + 1e-3)
            sgn = np.sign((s_ * w).sum(1))
            near = (s_ * w).sum(1) / w.sum(1)
            D = np.where(d[:, 0] < .02, near, sgn * d[:, 0]).reshape(g.shape[:3])
            # close the holes at shoulders and neck, where arms and head were cut off
            S = s.J['upperarm01_L']
            r = .050 if name == 'man' else .043
            X = np.abs(g[..., 0])
            D = np.where(g[..., 1] > S[1] - .25, np.maximum(D, X - S[0]), D)
            D = np.maximum(D, g[..., 1] - p[:, 1].max())
            # extend the legs straight down, in place of the feet
            k = np.searchsorted(ax[1], .14)
            D[:, :k] = D[:, k:k + 1]
            D = np.minimum(D, np.sqrt((X - S[0]) ** 2 + (g[..., 1] - S[1]) ** 2 + (g[..., 2] - S[2]) ** 2) - r)
            np.savez(f, D=gaussian_filter(D, 1.6).astype('f'), o=np.r_[lo, h])
        z = np.load(f)
        s.D, s.o = f32(z['D']), f32(z['o'])
    def sdf(s, x):
        from scipy.ndimage import map_coordinates
        return map_coordinates(s.D, ((x - s.o[:3]) / s.o[3]).T, order=1, mode='nearest')

def straps(gap=.004):
    """Returns `pins` for drape() that hold the shoulder seams on the shoulders."""
    def f(body, uv, K, panel):
        i = np.where(K == 'seam-top')[0]
        i = np.r_[i, np.where((K == 'arm') & (uv[:, 1] >= uv[i, 1].min() - .002))[0]]
        z = np.arange(-.02, .18, .004)
        y = np.arange(1.2, 1.6, .002)
        r = []
        for j in i:
            g = np.stack(np.meshgrid([uv[j, 0]], y, z, indexing='ij'), -1).reshape(-1, 3)
            d = (body.sdf(g) < gap).reshape(len(y), len(z))
            h = np.where(d.any(0), y[len(y) - 1 - d[::-1].argmax(0)], 0)
            k = h.argmax()
            r.append((uv[j, 0], h[k], z[k]))
        r = np.array(r)
        r[:, 2] = r[:, 2].mean()
        return i, r
    return f

def waistband(level, w, gap=.004):
    """Returns `pins` for drape() that hold the upper edge of trousers as a ring around the waist. `w`: half the width
    of that edge when laid flat."""
    def f(body, uv, K, panel):
        a = np.linspace(0, 2 * np.pi, 721)[:-1]
        near = body.p[np.abs(body.p[:, 1] - level) < .02, 2]
        middle = (near.min() + near.max()) / 2
        r = np.arange(.03, .3, .001)
        q = np.stack([np.sin(a)[:, None] * r, np.full((len(a), len(r)), level), middle + np.cos(a)[:, None] * r], -1)
        R = r[(body.sdf(q.reshape(-1, 3)).reshape(len(a), -1) > gap).argmax(1)]
        for _ in range(60): R = (np.roll(R, 1) + np.roll(R, -1) + 2 * R) / 4
        def ring(R):
            P = np.stack([np.sin(a) * R, np.cos(a) * R], 1)
            P = np.r_[P, P[:1]]
            return P, np.r_[0, np.cumsum(np.linalg.norm(np.diff(P, axis=0), axis=1))]
        P, e = ring(R + (4 * w - ring(R)[1][-1]) / 2 / np.pi)
        top = uv[K == 'waist', 1].max()
        i = np.where((K == 'waist') | ((K == 'seam-side') & (uv[:, 1] > top - .004)))[0]
        i = i[np.abs(uv[i, 0]) <= w * 1.02]
        f = uv[i, 0] / w * .25
        f = np.where(panel[i] == 1, .5 - f, f) % 1 * e[-1]
        return i, np.stack([np.interp(f, e, P[:, 0]), level + uv[i, 1] - top, middle + np.interp(f, e, P[:, 1])], 1)
    return f

def drape(name, body, front, back, h=.0062, arm0=65, arm1=25, radii=(.047, .044, .032), metric=None, steps=3500,
        dt=.001, stretch=1e-7, bend=4e-4, gravity=9.8, damp=5, gap=.004, friction=.25, pins=None, tube=None, start=None,
        mirror=True, selfr=.5, seed=0):
    """Drapes a garment on a body. `front`, `back`: half outlines, see sheet(); points whose kind begins with 'seam' are
    sewn together. Saves points, triangles, uv, panels and kinds; returns the points."""
    t0 = time.time()
    V0, T0, K0, B0 = sheet(front, h, mirror)
    V1, T1, K1, B1 = sheet(back, h, mirror)
    sew0, sew1 = (np.where(np.char.startswith(K, 'seam'))[0] for K in (K0, K1))
    dd, ii = cKDTree(V0[sew0]).query(V1[sew1])
    m = np.arange(len(V1)) + len(V0)
    ok = dd < h * .3
    m[sew1[ok]] = sew0[ii[ok]]
    keep = m >= len(V0)
    m[keep] = len(V0) + np.arange(keep.sum())
    uv = np.r_[V0, V1[keep]]
    K = np.r_[K0, K1[keep]]
    T = np.r_[T0, m[T1][:, ::-1]]
    panel = np.r_[np.zeros(len(V0), int), np.ones(keep.sum(), int)]
    panel[sew0] = 2
    face = np.r_[np.zeros(len(T0), int), np.ones(len(T1), int)]
    n = len(uv)
    seam = cKDTree(V0[sew0]).query(uv)[0]
    # springs along the edges of the triangles, and across each edge between the opposite corners
    e = np.sort(np.concatenate([T[:, [0, 1]], T[:, [1, 2]], T[:, [2, 0]]]), 1)
    opp = np.concatenate([T[:, 2], T[:, 0], T[:, 1]])
    fc = np.tile(face, 3)
    o = np.lexsort((e[:, 1], e[:, 0]))
    e, opp, fc = e[o], opp[o], fc[o]
    same = np.r_[(e[1:] == e[:-1]).all(1), False]
    E = e[~np.r_[False, same[:-1]]]
    k = np.where(same)[0]
    k2 = k[fc[k] == fc[k + 1]]
    X = np.stack([opp[k2], opp[k2 + 1]], 1)
    k3 = k[fc[k] != fc[k + 1]]
    # across a seam: with the length that they have if both pieces are laid flat, side by side
    a, d = uv[e[k3, 0]], uv[e[k3, 1]] - uv[e[k3, 0]]
    d /= np.linalg.norm(d, axis=1)[:, None] + 1e-9
    nrm = np.stack([-d[:, 1], d[:, 0]], 1)
    q = uv[opp[k3 + 1]] - 2 * nrm * ((uv[opp[k3 + 1]] - a) * nrm).sum(1)[:, None]
    SX = np.stack([opp[k3], opp[k3 + 1]], 1)
    SR = np.linalg.norm(uv[opp[k3]] - q, axis=1)
    def rest(E):
        d = uv[E[:, 1]] - uv[E[:, 0]]
        if metric is not None:
            mid = uv[E].mean(1)
            ang, s1, s2 = metric(mid, np.minimum(panel[E[:, 0]], panel[E[:, 1]]))
            c, s = np.cos(ang), np.sin(ang)
            a, b = d[:, 0] * c + d[:, 1] * s, -d[:, 0] * s + d[:, 1] * c
            return np.hypot(a * s1, b * s2)
        return np.linalg.norm(d, axis=1)
    spr = np.r_[E, X, SX]
    r = np.r_[rest(E), rest(X), SR]
    c = np.r_[np.full(len(E), stretch), np.full(len(X), bend), np.full(len(SX), bend)]
    q = np.random.RandomState(2).permutation(len(spr))
    spr, r, c = spr[q], r[q], c[q]
    # the arms, which move from raised to hanging
    J = body.J
    S, El, W = J['upperarm01_L'], J['lowerarm01_L'], J['wrist_L']
    l1, l2 = np.linalg.norm(El - S), np.linalg.norm(W - El)
    def arm(a):
        a = np.radians(a)
        u = np.array([np.sin(a), -np.cos(a), 0])
        lo = np.array([np.sin(a * .93), -np.cos(a * .93), .06])
        return np.r_[S, S + u * l1, S + u * l1 + lo / np.linalg.norm(lo) * (l2 + .12)]
    A0, A1 = arm(arm0), arm(arm1)
    arms = f32(np.r_[A0, A1, radii])
    # initial positions: x and y as on the pattern, z just in front of the body or behind it
    yy = np.arange(.1, body.p[:, 1].max(), .02)
    mid = gaussian_filter(
        np.array([(lambda z: (z.min() + z.max()) / 2)(body.p[np.abs(body.p[:, 1] - y) < .02, 2]) for y in yy]), 3)
    zc = np.interp(uv[:, 1], yy, mid) if radii[0] <= 0 else np.full(n, body.zc)
    x = np.c_[uv, zc]
    def inside(p):
        d = body.sdf(p) < .008
        if radii[0] > 0:
            y = np.abs(p[:, :1]) * [1, 0, 0] + p * [0, 1, 1]
            for a, b, ra in ((A0[:3], A0[3:6], radii[0]), (A0[3:6], A0[6:], radii[1])):
                t = np.clip(((y - a) @ (b - a)) / ((b - a) @ (b - a)), 0, 1)
                d |= np.linalg.norm(y - a - t[:, None] * (b - a), axis=1) < ra + .01
        return d
    for side, sel in ((1, panel == 0), (-1, panel == 1)):
        i = np.where(sel)[0]
        z = np.zeros(len(i))
        for k in np.arange(0, .22, .006):
            q = x[i].copy()
            q[:, 2] += side * k
            z[inside(q)] = k + .008
        x[i, 2] += side * z
    nb = np.r_[E, E[:, ::-1]]
    cnt = np.bincount(nb[:, 0], minlength=n)
    for _ in range(25):
        z = np.bincount(nb[:, 0], x[nb[:, 1], 2], n) / cnt
        d = (z - zc) * np.where(panel == 1, -1, 1) > (x[:, 2] - zc) * np.where(panel == 1, -1, 1)
        x[:, 2] = np.where(d & (panel < 2), z, x[:, 2])
    if tube:  # skirts start as a round tube, below the height tube[0]
        j = np.where(K0 == 'seam-side')[0]
        j = j[V0[j, 0] > 0]
        o = np.argsort(V0[j, 1])
        sy, sx = V0[j, 1][o], V0[j, 0][o]
        wd = np.interp(uv[:, 1], sy, sx) + np.minimum(uv[:, 1] - sy[0], 0) * (sx[0] - sx[5]) / (sy[0] - sy[5])
        fac = metric(np.c_[0 * uv[:, 0], uv[:, 1]], panel)[1] if metric else 1
        th = np.clip(uv[:, 0] / wd, -1, 1) * np.pi / 2
        R = 2 * wd * fac / np.pi + .004
        t = np.clip((tube[0] - uv[:, 1]) / (tube[0] - tube[1]), 0, 1)
        t = (t * t * (3 - 2 * t))[:, None]
        x = x * (1 - t) + t * np.c_[R * np.sin(th), uv[:, 1], zc + R * np.cos(th) * np.where(panel == 1, -1, 1)]
    if start:
        x, A = start(uv, panel, x)
        arms = f32(np.r_[A, A, radii])
    x[:, 2] += np.random.RandomState(seed).normal(size=n) * .0004
    x = f32(x)
    v = np.zeros_like(x)
    w = np.ones(n, 'f')
    if pins is not None:
        i, q = pins(body, uv, K, panel)
        w[i] = 0
        d, k = cKDTree(np.c_[uv[i], .3 * (panel[i] == 1)]).query(np.c_[uv, .3 * (panel == 1)])
        f = np.exp(-(d / .05) ** 2)[:, None]
        f[d > .2] = 0
        x += (f * (q - x[i])[k]).astype('f')
        x[i] = q
    lib = ctypes.CDLL(compiled())
    opt = f32([steps, dt, gravity, damp, gap, friction, h * selfr, 1200])
    D = body.D
    a = [f32(x), v, w, np.ascontiguousarray(spr, 'i4'), f32(r), f32(c), f32(uv), np.ascontiguousarray(panel, 'i4'),
        f32(seam), body.o, D, arms, opt]
    lib.drape(n, ptr(a[0]), ptr(a[1]), ptr(a[2]), len(spr), ptr(a[3]), ptr(a[4]), ptr(a[5]), ptr(a[6]), ptr(a[7]),
        ptr(a[8]), *D.shape, ptr(a[9]), ptr(a[10]), ptr(a[11]), ptr(a[12]))
    x = a[0]
    L = np.linalg.norm(x[E[:, 0]] - x[E[:, 1]], axis=1) / rest(E)
    print(name, n, 'points', round(time.time() - t0, 1), 's; stretch', np.percentile(L, [1, 50, 99]).round(3), 'speed',
        np.abs(a[1]).mean().round(4), flush=True)
    np.savez(f'{WORK}/cloth-{name}.npz', half0=np.array(front, object), half1=np.array(back, object), x=x, T=T, uv=uv,
        panel=panel, face=face, K=K, B0=B0, B1=B1)
    return x
