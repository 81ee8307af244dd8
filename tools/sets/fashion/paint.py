# Paints the colour and the relief of panels, the pieces of the flat pattern: seams, stitches, pockets, folds, prints.
# garments.py has a function for each garment, which calls these.
import os

import cv2
import numpy as np
from colors import rgb
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter
from stage import shelf

def rgb255(code): return np.float32([round(255 * x) for x in rgb(code)])

def offset(p, d):
    """Returns the curve p, moved by d metres to its left."""
    t = np.gradient(p, axis=0)
    t /= np.linalg.norm(t, axis=1)[:, None] + 1e-9
    return p + np.stack([-t[:, 1], t[:, 0]], 1) * d

def dense(p, h=.0004, k=3):
    p = np.array(p, float)
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1) + 1e-9)]
    k = min(k, len(p) - 1)
    f = make_interp_spline(d, p, k=k)
    return f(np.linspace(0, d[-1], max(2, int(d[-1] / h))))

class Panel:
    def __init__(s, outline, color, size=3072):
        lo, hi = outline.min(0) - .01, outline.max(0) + .01
        s.lo, s.w = lo, float(max(hi - lo))
        s.n = size
        s.k = size / s.w
        s.col = np.empty((size, size, 3), 'f')
        s.col[:] = rgb255(color)
        s.h = np.zeros((size, size), 'f')
        s.outline = outline
        s.base = rgb255(color)
    def px(s, p):
        q = (np.array(p) - s.lo) * s.k
        q[..., 1] = s.n - q[..., 1]
        return q
    def xy(s):  # coordinates of all pixels in metres
        a = ((np.arange(s.n) + .5) / s.k)
        return np.meshgrid((a + s.lo[0]).astype('f'), (s.lo[1] + s.w - a).astype('f'))
    def mask(s, poly, blur=0, sides=True):
        m = np.zeros((s.n, s.n), 'u1')
        for f in ((1, -1) if sides else (1,)):
            cv2.fillPoly(m, [np.round(s.px(np.array(poly) * [f, 1]) * 16).astype('i4')], 255, cv2.LINE_AA, 4)
        m = m.astype('f') / 255
        return cv2.GaussianBlur(m, (0, 0), blur * s.k) if blur else m
    def lines(s, ps, width):
        m = np.zeros((s.n, s.n), 'u1')
        for p in ps:
            cv2.polylines(m, [np.round(s.px(p) * 16).astype('i4')], False, 255, max(1, int(round(width * s.k))),
                cv2.LINE_AA, 4)
        return m.astype('f') / 255
    def both(s, p, sides): return [p, p * [-1, 1]] if sides else [p]
    def seam(s, p, depth=.5, sides=True, width=.0012, k=3, pucker=.25, dark=.12):
        """A seam: a narrow groove, with small folds where the thread pulls at the cloth."""
        p = dense(p, k=k)
        m = cv2.GaussianBlur(s.lines(s.both(p, sides), width), (0, 0), width * .45 * s.k)
        s.h -= m * depth
        s.col *= 1 - dark * m[..., None]
        if pucker: s.pucker(p, pucker, sides)
    def pucker(s, p, amount=.25, sides=True, width=.010, period=.008, seed=0):
        """Small uneven folds at right angles to a seam."""
        r = np.random.RandomState(seed + len(p))
        p = dense(p, .002)
        m = np.zeros((s.n, s.n), 'f')
        t = np.gradient(p, axis=0)
        t /= np.linalg.norm(t, axis=1)[:, None] + 1e-9
        nn = np.stack([-t[:, 1], t[:, 0]], 1)
        i = 0
        marks = []
        while i < len(p) - 1:
            l = width * r.uniform(.5, 1.3)
            a = p[int(i)] - nn[int(i)] * l + t[int(i)] * r.normal() * .001
            b = p[int(i)] + nn[int(i)] * l
            marks += s.both(np.array([a, b]), sides)
            i += period / .002 * r.uniform(.55, 1.5)
        m = cv2.GaussianBlur(s.lines(marks, .0018), (0, 0), .0016 * s.k)
        s.h += m * amount
        s.col *= 1 + .04 * m[..., None]
    def stitch(s, p, color, sides=True, length=.0028, gap=.0009, width=.0008, k=3, h=.35):
        p = dense(p, .0002, k)
        st, gp = int(length / .0002), int(gap / .0002)
        q = []
        for i in range(0, len(p) - st, st + gp): q += s.both(p[i:i + st], sides)
        m = s.lines(q, width)
        d = cv2.GaussianBlur(s.lines(s.both(p, sides), width * 2.2), (0, 0), .0005 * s.k)
        s.h -= d * .35
        s.col *= 1 - .10 * d[..., None]
        s.h += m * h
        s.col = s.col * (1 - m[..., None]) + rgb255(color) * m[..., None]
    def patch(s, poly, h=.9, sides=False, tint=1., soft=.0007, shadow=.22):
        """A second layer of cloth, such as a pocket, flap, placket or band."""
        m = s.mask(poly, soft, sides)
        o = s.mask(poly, .0022, sides) * (1 - m)
        s.h += m * h
        s.col *= 1 - shadow * o[..., None]
        s.col *= 1 + (tint - 1) * m[..., None]
    def noise(s, scale, amount, seed=0, aspect=(1, 1), height=0):
        """Uneven dye or wear: blotches with a size of `scale` metres."""
        r = np.random.RandomState(seed)
        n = np.maximum(2, (s.w / scale / np.array(aspect)).astype(int))
        a = cv2.resize(gaussian_filter(r.normal(size=(n[1], n[0])), .8).astype('f'), (s.n, s.n),
            interpolation=cv2.INTER_CUBIC)
        a /= a.std()
        a = a.astype('f')
        s.col *= 1 + amount * a[..., None]
        s.h += height * a
        return a
    def save(s, f):
        cv2.imwrite(f + '-col.tmp.png', np.clip(s.col, 0, 255).astype('u1')[..., ::-1],
            [cv2.IMWRITE_PNG_COMPRESSION, 1])
        cv2.imwrite(f + '-h.tmp.png', np.clip(s.h * 8000 + 24000, 0, 65535).astype('u2'),
            [cv2.IMWRITE_PNG_COMPRESSION, 1])
        for e in ('-col', '-h'): os.replace(f + e + '.tmp.png', f + e + '.png')
        return np.r_[s.lo, s.w]

# ---- weaves: relief and brightness (0..1) of small tiles that repeat -------------------------------------------------
def weave(kind, n=1024):
    y, x = np.mgrid[:n, :n] / n
    r = np.random.RandomState(5)
    nz = lambda a, b: cv2.resize(np.pad(r.normal(size=(b, a)), ((0, 1), (0, 1)), 'wrap').astype('f'), (n, n),
        interpolation=cv2.INTER_CUBIC)
    def knit(c, rows, X=x, Y=y):  # rows of small V-shaped stitches
        u, v = X * c % 1, Y * rows
        a = np.abs(u - .5) * 2
        leg = (v + (1 - a) * .75) % 1
        across = np.abs(a - .52) / .52
        h = np.sqrt(np.clip(1 - across ** 2, 0, 1)) * np.sqrt(np.clip(np.sin(np.pi * leg), 0, 1) * .8 + .2)
        f = .5 + .5 * np.sin((leg * 3 + across * 2.5) * 2 * np.pi)
        return h * (.9 + .1 * f)
    def plain(c, vary=.1, twill=0, warp=1., weft=1.):
        wx, wy = x * c, y * c
        i, j = np.floor(wx).astype(int), np.floor(wy).astype(int)
        u, v = wx % 1 - .5, wy % 1 - .5
        over = ((i + j) % 2 == 0) if not twill else ((i + j) % twill != 0)
        k = twill or 2
        ph = (i + j) % k
        a = np.sqrt(np.clip(1 - (2 * u * .92) ** 2, 0, 1))
        b = np.sqrt(np.clip(1 - (2 * v * .92) ** 2, 0, 1))
        if not twill: ha, hb = a * np.cos(v * np.pi) ** .5, b * np.cos(u * np.pi) ** .5
        else:
            run = ((ph - 1) + (v + .5)) / (k - 1)
            ha, hb = a * np.sin(np.pi * np.clip(run, .04, .96)) ** .4, b * np.cos(u * np.pi) ** .7 * .7
        tx, ty = r.normal(size=c)[i % c], r.normal(size=c)[j % c]
        return np.where(over, ha, hb), over, np.where(over, 1 + vary * tx, 1 + vary * ty)
    if kind == 'jersey':
        h = knit(24, 30)
        c = .86 + .18 * h + .02 * nz(90, 90)
    elif kind == 'rib':
        a = np.abs((x * 8) % 1 - .5) * 2
        h = knit(16, 16) * .35 + np.sqrt(1 - a ** 2 * .98) * .65
        c = .70 + .36 * h
    elif kind == 'denim':
        h, o, t = plain(48, .12, 4)
        c = np.where(o, .80 * t, 1.75 + .2 * t) * (.72 + .35 * h) * (1 + .05 * nz(40, 60))
    elif kind == 'twill':
        h, o, t = plain(48, .05, 3)
        c = (.80 + .24 * h) * t
    elif kind == 'oxford':
        h, o, t = plain(32, .05)
        c = np.where(o, .93, 1.10) * (.82 + .22 * h) * t
    elif kind == 'poplin':
        h, o, t = plain(48, .03)
        c = (.86 + .17 * h) * t
    elif kind == 'linen':
        h, o, t = plain(32, .10)
        c = (.78 + .26 * h) * t * (1 + .04 * nz(14, 200)) * (1 + .04 * nz(200, 14))
    elif kind == 'satin':
        h, o, t = plain(64, .03, 8)
        c = .97 + .04 * h
    elif kind == 'wool':
        h = gaussian_filter(r.normal(size=(n, n)), 2, mode='wrap')
        h2 = sum(gaussian_filter(r.normal(size=(n, n)), s_, mode='wrap') * w for s_,
            w in (((1, 9), 4), ((9, 1), 4), ((4, 4), 5)))
        h = h / h.std() * .1 + h2 / h2.std() * .2 + .5
        c = .82 + .34 * h
    elif kind == 'knit':
        h = knit(8, 10)
        c = .62 + .42 * h + .03 * nz(120, 120)
    else:
        h = np.zeros((n, n)) + .5
        c = np.ones((n, n))
    return np.clip(h, 0, 1), np.clip(c / c.mean() * .5, 0, 1)

def tile_of(kind):
    """Returns the path of a weave's tile, without the endings -c.png (its colour) and -h.png (its height)."""
    f = f"{shelf('fashion/tiles')}/{kind}"
    if not os.path.exists(f + '-c.png'):
        h, c = weave(kind)
        cv2.imwrite(f + '-h.png', (h * 65535).astype('u2'))
        cv2.imwrite(f + '-c.png', (c * 255).astype('u1'))
    return f
