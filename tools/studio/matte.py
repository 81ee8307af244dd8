"""Cuts people out of their photographs, down to single hairs.

Closed-form matting (Levin, Lischinski, Weiss 2008) computes the alpha along the edge. Multi-level foreground estimation
(Germer et al. 2020) then finds the true colour of the hair there, so that the old background doesn't shine through.
"""
import cv2
import numpy as np
import scipy.sparse as sp
from scipy.sparse.linalg import cg
from stage import finer, freed, source

def polygon(text, size, rounded=False):
    """Returns the mask of a polygon 'x,y x,y ...', in fractions of the picture's width. `rounded` makes it a smooth
    curve through the corners."""
    p = np.float32([[float(v) for v in c.split(',')] for c in text.split()]) * size[1]
    if rounded:
        a, b, c, d = np.roll(p, 1, 0), p, np.roll(p, -1, 0), np.roll(p, -2, 0)
        t = np.linspace(0, 1, 8, endpoint=False, dtype=np.float32)[:, None, None]
        p = .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3)
        p = p.transpose(1, 0, 2).reshape(-1, 2)
    return cv2.fillPoly(np.zeros(size, np.uint8), [np.int32(np.round(p * 16))], 255, cv2.LINE_AA, 4) / 255

def laplacian(img, todo, eps=1e-5):
    """Returns the matting Laplacian over the 3 x 3 windows that touch a pixel of `todo`."""
    h, w, _ = img.shape
    near = cv2.dilate(todo.astype(np.uint8), np.ones((3, 3), np.uint8)) > 0
    ys, xs = np.nonzero(near[1:-1, 1:-1])
    index = np.arange(h * w).reshape(h, w)
    win = np.stack([index[ys + dy, xs + dx] for dy in range(3) for dx in range(3)], 1)
    flat = img.reshape(-1, 3)
    rows, cols, vals = [], [], []
    for part in np.array_split(win, max(1, len(win) // 60000)):
        c = flat[part]
        mean = c.mean(1, keepdims=True)
        d = c - mean
        cov = np.einsum('nij,nik->njk', d, d) / 9 + eps / 9 * np.eye(3)
        g = (1 + np.einsum('nij,njk,nlk->nil', d, np.linalg.inv(cov), d)) / 9
        rows.append(np.repeat(part, 9, 1).ravel())
        cols.append(np.tile(part, 9).ravel())
        vals.append((np.eye(9)[None] - g).ravel())
    n = h * w
    return sp.coo_matrix((np.concatenate(vals), (np.concatenate(rows), np.concatenate(cols))), (n, n)).tocsr()

def backdrop(img, gone, key):
    """Returns a mask of the pixels that have the colour of the plain backdrop, also in gaps between locks of hair."""
    lab = cv2.cvtColor(img.astype(np.float32), cv2.COLOR_BGR2Lab)
    g = gone.astype(np.float32)
    s = max(img.shape) / 12
    w = cv2.GaussianBlur(g, (0, 0), s) + 1e-6
    near = cv2.GaussianBlur(lab * g[..., None], (0, 0), s) / w[..., None]
    d = lab - near
    hit = (np.hypot(d[..., 1], d[..., 2]) < key) & (abs(d[..., 0]) < 2.2 * key)
    return cv2.morphologyEx(hit.astype(np.uint8), cv2.MORPH_OPEN, np.ones((3, 3), np.uint8)) > 0

def matte(img, rough, band, key=0, solid=None):
    k = lambda r: cv2.getStructuringElement(cv2.MORPH_ELLIPSE, (2 * r + 1, 2 * r + 1))
    sure = cv2.erode((rough > .96).astype(np.uint8), k(band)) > 0
    gone = cv2.erode((rough < .03).astype(np.uint8), k(band)) > 0
    if key:
        pocket = backdrop(img, gone, key) & ~cv2.erode((rough > .96).astype(np.uint8), k(3 * band)).astype(bool)
        if solid is not None:
            pocket &= ~solid
        gone |= pocket
        sure &= ~(cv2.dilate(pocket.astype(np.uint8), k(5)) > 0)
    todo = ~(sure | gone)
    L = laplacian(img, todo)
    u = np.flatnonzero(todo)
    known = sure.astype(float).ravel()
    weak = 2e-4  # weight of a slight pull towards the rough alpha
    A = L[u][:, u] + sp.eye(len(u)) * weak
    b = -(L[u] @ np.where(todo.ravel(), 0, known)) + weak * rough.ravel()[u]
    x, _ = cg(A, b, x0=rough.ravel()[u], M=sp.diags(1 / A.diagonal()), maxiter=900, tol=1e-5)
    a = known
    a[u] = np.clip(x, 0, 1)
    a = a.reshape(rough.shape)
    return np.clip((a - .04) / .92, 0, 1)

def foreground(img, a):
    """Returns the colours of the people without the background that is mixed in along translucent edges."""
    h, w = a.shape
    F = B = None
    levels = int(np.ceil(np.log2(max(h, w))))
    for i in range(levels + 1):
        s = (max(1, round(w ** (i / levels))), max(1, round(h ** (i / levels))))
        I, al = cv2.resize(img, s, interpolation=cv2.INTER_AREA).reshape(s[1], s[0], 3), cv2.resize(a, s,
            interpolation=cv2.INTER_AREA).reshape(s[1], s[0])
        F = I.copy() if F is None else cv2.resize(F, s, interpolation=cv2.INTER_NEAREST).reshape(I.shape)
        B = I.copy() if B is None else cv2.resize(B, s, interpolation=cv2.INTER_NEAREST).reshape(I.shape)
        p = np.pad(al, 1, mode='edge')
        for _ in range(12 if min(s) <= 32 else 3):
            sf = sb = wt = 0
            Fp, Bp = np.pad(F, ((1, 1), (1, 1), (0, 0)), mode='edge'), np.pad(B, ((1, 1), (1, 1), (0, 0)), mode='edge')
            for dy, dx in ((0, 1), (2, 1), (1, 0), (1, 2)):
                v = (slice(dy, dy + s[1]), slice(dx, dx + s[0]))
                q = (5e-3 + .1 * abs(al - p[v]))[..., None]
                wt, sf, sb = wt + q, sf + q * Fp[v], sb + q * Bp[v]
            A_, B_ = al[..., None], 1 - al[..., None]
            a11, a22, a12 = A_ * A_ + wt, B_ * B_ + wt, A_ * B_
            b1, b2 = A_ * I + sf, B_ * I + sb
            det = a11 * a22 - a12 * a12
            F, B = np.clip((a22 * b1 - a12 * b2) / det, 0, 1), np.clip((a11 * b2 - a12 * b1) / det, 0, 1)
    return F

def person(photo, width=0, side=0, band=14, key=0, outline='', add=(), cut=(), small=False):
    """Returns the people of a source's photograph, as blue, green, red and alpha.

    width or side: the width or the shorter side of the result, in pixels
    band: half the width of the edge whose alpha is computed anew; curls need 25 to 40
    key: only for plain backdrops: how much a pixel's colour may differ from theirs to count as backdrop (8 to 14)
    outline: a polygon to use instead of the rough cut-out
    add, cut: polygons to add to the cut-out, and to remove from it
    small: whether the photograph has few pixels, and is upscaled first
    """
    img = cv2.imread((finer if small else source)(photo))
    rough = cv2.imread(freed(photo), cv2.IMREAD_UNCHANGED)[..., 3]
    k = width / img.shape[1] if width else side / min(img.shape[:2])
    size = (round(img.shape[0] * k), round(img.shape[1] * k))
    img = cv2.resize(img, size[::-1], interpolation=cv2.INTER_AREA if k < 1 else cv2.INTER_LANCZOS4) / 255.
    a = polygon(outline, size, True) if outline else cv2.resize(rough, size[::-1]) / 255.
    solid = np.zeros(size)
    for text in add:
        solid = np.maximum(solid, polygon(text, size))
    a = np.maximum(a, solid)
    for text in cut:
        a = np.minimum(a, 1 - polygon(text, size))
    a = matte(img, a, band, key, solid > .5)
    return np.dstack([foreground(img, a), a]).astype('f')
