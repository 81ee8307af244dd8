"""Finishes a denoised render, or a photograph: python3 finish.py clean out.png '{"size": [960, 540], "glow": 0.4}'

Linear light is tone-mapped; then the picture is cropped and colour-graded. An object on a transparent background can
get a shadow and a background. WORDS has all options with their defaults.
"""
import json
import math
import sys

import cv2
import numpy as np
from colors import rgb_array

WORDS = dict(
    # light
    exposure=1,
    warm=0,  # adds red and removes blue
    glow=0,  # strength of the glow around everything brighter than `hot`
    hot=1,
    stars=0,  # size of the star-shaped glints on the brightest spots above `horizon` (0: top edge, 1: bottom edge)
    horizon=1,
    mist=0,  # soft focus: how much of a blurred copy is mixed in
    tone=0.55,  # brightness from which highlights fade smoothly to white; 'film': the tone curve of film
    # frame
    crop=None,  # [x, y, width, height] in fractions of the picture
    mirror=False,
    size=None,  # [width, height] in pixels; a width of 0 keeps the proportions
    focus=(0.5, 0.5),  # the point to keep centred when `size` crops the picture
    # object on a transparent background
    weigh=False,  # centres the object, and scales it so that all objects cover about the same area
    middle=False,  # centres the object
    trim=False,  # crops to a square around the object; 'close': to the object itself
    tight=False,  # removes the faint outer part of a rendered shadow
    under=0,  # strength of a soft, even shadow around the object's outline
    shadow=False,  # adds the shadow that shade() in stage.py has rendered
    on=None,  # colours of a gradient background, from the top left to the bottom right
    halo=(0.5, 0.5, 0),  # light on that background: x, y, strength
    disc=0,  # how much lighter a plain disc around that light is
    drop=0,  # strength of the object's shadow on that background
    # grade
    gain=1,
    haze=0,  # how much bright areas brighten their surroundings
    clear=0,  # local contrast: like `sharp`, but with a wide radius
    sharp=0,
    contrast=0,
    saturation=1,
    dark=(0, 0, 0),  # red, green and blue added to dark tones, in 1/255
    light=(0, 0, 0),  # and to light tones
    foot=0,  # how much the lower half is darkened and tinted blue, for white text on it
    vignette=0,
    grain=0.006,  # noise against banding in soft gradients
)

def blur(a, sigma):
    """Blurs a picture. For speed, wide blurs are made on a scaled-down copy."""
    h, w = a.shape[:2]
    k = max(1, int(sigma / 5))
    b = cv2.resize(a, (-(-w // k), -(-h // k)), interpolation=cv2.INTER_AREA) if k > 1 else a
    b = cv2.GaussianBlur(b, (0, 0), sigma / k)
    return cv2.resize(b, (w, h), interpolation=cv2.INTER_CUBIC) if k > 1 else b

def smooth(low, high, x):
    t = np.clip((x - low) / (high - low), 0, 1)
    return t * t * (3 - 2 * t)

def read(file):
    """Returns the pictures in a file, each as (RGBA, whether it is linear light). A video gives its first frame."""
    if file.endswith(".mp4"):
        a = cv2.VideoCapture(file).read()[1][..., ::-1] / 255
        return [(np.dstack([a, np.ones(a.shape[:2])]).astype("f"), False)]
    if file.endswith((".jpg", ".jpeg", ".png", ".webp")):
        a = cv2.imread(file, cv2.IMREAD_UNCHANGED).astype("f") / 255
        a = a[..., ::-1] if a.shape[2] == 3 else a[..., [2, 1, 0, 3]]
        return [(a if a.shape[2] == 4 else np.dstack([a, np.ones(a.shape[:2], "f")]), False)]
    a, found = np.fromfile(file, "f"), []
    while len(a):
        w, h, n = (int(x) for x in a[:3])
        found.append((a[4 : 4 + w * h * n].reshape(h, w, n).copy(), a[3] == 1))
        a = a[4 + w * h * n :]
    return found

# ---- light ----

def glints(a, o):
    h, w = a.shape[:2]
    hot = np.maximum(a - o.hot, 0)
    spots, left = [], blur((hot / (1 + hot / 14)).max(2), w * 0.002)
    left[int(h * o.horizon) :] = 0
    while len(spots) < 6:
        _, most, _, (x, y) = cv2.minMaxLoc(left)
        if most < 0.6:
            break
        spots.append((x, y))
        cv2.circle(left, (x, y), int(w * 0.085), 0, -1)
    Y, X = np.mgrid[0:h, 0:w].astype("f")
    for i, (x, y) in enumerate(spots):
        long = w * 0.05 * o.stars * (1 if i == 0 else 0.7 if i < 3 else 0.45)
        dx, dy, color = X - x, Y - y, a[y, x] / a[y, x].max() * 0.35 + 0.65
        for u, t, k in ((dx, dy, 1), (dy, dx, 1), ((dx + dy) * 0.7071, (dx - dy) * 0.7071, 0.45)):
            r = np.abs(u) / (long * k)
            ray = np.exp(-r * 2.6) * np.exp(-((t / (w * 0.0011 * np.clip(1.25 - r * 0.3, 0.35, 2))) ** 2))
            a = a + (ray * 2.4)[..., None] * color
        a = a + (np.exp(-(dx**2 + dy**2) / (long * 0.16) ** 2) * 1.6)[..., None] * color
    return a

def developed(a, o):
    """Converts linear light to sRGB, with the effects and the tone curve."""
    w = a.shape[1]
    a = a.clip(0, 400) * o.exposure * np.float32([1 + o.warm, 1, 1 - o.warm])
    if o.glow:
        hot = np.clip(a - o.hot, 0, 12)
        a = a + o.glow * sum(blur(hot, w * s) * k for s, k in ((0.004, 0.35), (0.014, 0.3), (0.05, 0.25), (0.12, 0.1)))
    if o.stars:
        a = glints(a, o)
    if o.mist:
        a = a * (1 - o.mist) + blur(a, w * 0.02) * o.mist
    if o.tone == "film":
        curve = lambda x: np.clip(x * (2.51 * x + 0.03) / (x * (2.43 * x + 0.59) + 0.14), 0, 1)
    else:
        curve = lambda x: np.where(x < o.tone, x, o.tone + (1 - o.tone) * (1 - np.exp(-(x - o.tone) / (1 - o.tone))))
    most = a.max(2, keepdims=True) + 1e-6
    a = 0.55 * curve(a) + 0.45 * a / most * curve(most)  # mixed so that the hue changes little
    return np.where(a <= 0.0031308, a * 12.92, 1.055 * np.maximum(a, 1e-8) ** (1 / 2.4) - 0.055).clip(0, 1)

# ---- frame ----

def framed(a, o):
    """Crops, mirrors and scales an RGBA picture."""
    h, w = a.shape[:2]
    a = a * np.dstack([a[..., 3:]] * 3 + [np.ones((h, w, 1), "f")])
    if o.crop:
        x, y, cw, ch = o.crop
        a = a[round(y * h) : round((y + ch) * h), round(x * w) : round((x + cw) * w)]
    if o.mirror:
        a = a[:, ::-1]
    if o.size:
        h, w = a.shape[:2]
        W, H = o.size
        W = W or round(w * H / h)
        k = min(w / W, h / H)
        cw, ch = W * k, H * k
        x = round(min(w - cw, max(0, o.focus[0] * w - cw / 2)))
        y = round(min(h - ch, max(0, o.focus[1] * h - ch / 2)))
        a = a[y : y + round(ch), x : x + round(cw)]
        a = cv2.resize(a, (W, H), interpolation=cv2.INTER_AREA if k > 1 else cv2.INTER_CUBIC)
    a[..., :3] /= np.maximum(a[..., 3:], 1e-3)
    return a.clip(0, 1)

# ---- objects on a transparent background ----

def lain(low, color, alpha):
    """Returns the picture `low` in front of `color` with the given alpha. The result is premultiplied, like `low`."""
    alpha = alpha[..., None]
    return low + np.dstack([alpha * color, alpha]) * (1 - low[..., 3:])

def shadowed(a, o, cast):
    """Puts the shadows behind the object: `cast`, which was rendered, and that of its outline."""
    h, w = a.shape[:2]
    p = np.dstack([a[..., :3] * a[..., 3:], a[..., 3:]])
    if o.shadow:
        cast = blur(cv2.resize(cast, (w, h), interpolation=cv2.INTER_CUBIC), w / 150)
        y, x = np.mgrid[0:1:h * 1j, 0:1:w * 1j]
        rim = smooth(0, 0.17, np.minimum(np.minimum(x, 1 - x), 1.4 * (1 - y)))
        p = lain(p, rgb_array("#3e3228"), np.clip(cast - 0.055, 0, 1) * 0.8 * rim)
    if o.under:
        p = lain(p, 0, blur(a[..., 3], w / 45) * o.under)
    p[..., :3] /= np.maximum(p[..., 3:], 1e-3)
    return p.astype("f")

def tightened(a):
    """Removes the faint outer part of a rendered shadow, whose pixels are black and translucent."""
    h, w = a.shape[:2]
    y, x = np.mgrid[0:1:h * 1j, 0:1:w * 1j]
    rim = np.minimum(1, np.minimum(np.minimum(x, 1 - x) / 0.07, (1 - y) / 0.10)).clip(0)
    alpha = a[..., 3]
    dark = (alpha <= 0.985) & ((a[..., :3].max(2) < 0.16) | (alpha < 0.9))
    near = np.clip((alpha - 0.16) / 0.81, 0, 1) ** 1.25 * 0.8 * rim + np.maximum(0, alpha - 0.9) * 2
    return np.dstack([a[..., :3], np.where(dark, np.minimum(near, 1), alpha)]).astype("f")

def moved(a, solid, o):
    """Centres the object in a square, or crops the picture to it."""
    h, w = solid.shape
    ys, xs = np.where(solid > (0.02 if o.trim else 0.5))
    x0, x1, y0, y1 = xs.min(), xs.max() + 1, ys.min(), ys.max() + 1
    if o.trim == "close":
        return a[y0:y1, x0:x1]
    if o.trim:
        side = max(x1 - x0, y1 - y0) * 1.04
    else:
        k = min(0.84 * w / (x1 - x0), 0.84 * h / (y1 - y0), math.sqrt(0.335 * w * h / len(xs)), 1.12) if o.weigh else 1
        side = max(w, h) / k
    N = max(w, h)
    k, lift = N / side, 0 if o.trim else 0.005
    T = np.float32([[k, 0, N / 2 - (x0 + x1) / 2 * k], [0, k, N * (0.5 - lift) - (y0 + y1) / 2 * k]])
    p = a * np.dstack([a[..., 3:]] * 3 + [np.ones((h, w, 1), "f")])
    p = cv2.warpAffine(p, T, (N, N), flags=cv2.INTER_CUBIC).clip(0, 1)
    p[..., :3] /= np.maximum(p[..., 3:], 1e-3)
    return p

def grounded(a, o):
    """Puts the object on a gradient background, with a light behind it and its shadow."""
    h, w = a.shape[:2]
    y, x = np.mgrid[0:1:h * 1j, 0:1:w * 1j].astype("f")
    t = np.clip(x * 0.42 + y * 0.66 - 0.04, 0, 1)
    colors = [rgb_array(c) for c in o.on]
    steps = np.linspace(0, 1, len(colors))
    g = np.stack([np.interp(t, steps, [c[k] for c in colors]) for k in range(3)], -1)
    hx, hy, halo = o.halo
    d = np.hypot((x - hx) * w / h, y - hy)[..., None]
    g = g + (1 - g) * halo * np.exp(-((d / 0.3) ** 2))
    g = g + (1 - g) * o.disc * np.clip((0.41 - d) * h / 1.5 + 0.5, 0, 1)
    alpha = a[..., 3]
    if o.drop:
        lower = lambda by: np.roll(np.roll(alpha, int(h * by), 0), int(h * by * 0.45), 1)
        s = 0.55 * blur(lower(0.045), h * 0.036) + 0.3 * blur(lower(0.014), h * 0.011)
        ys, xs = np.where(alpha > 0.5)
        wide = (x * w - (xs.min() + xs.max()) / 2) / (np.ptp(xs) * 0.34)
        pool = np.exp(-(wide**2 + ((y * h - ys.max() - h * 0.05) / (h * 0.026)) ** 2))
        s = np.clip((s * 1.5 + 0.63 * pool) * o.drop, 0, 0.8)[..., None]
        g = g * (1 - s) + colors[-1] ** 2 * 0.62 * s
    return np.dstack([g * (1 - alpha[..., None]) + a[..., :3] * alpha[..., None], np.ones((h, w))]).astype("f")

# ---- grade ----

def graded(a, o):
    h, w = a.shape[:2]
    grey = lambda: (a @ np.float32([0.3, 0.59, 0.11]))[..., None]
    a = a * o.gain
    if o.haze:
        a = 1 - (1 - a.clip(0, 1)) * (1 - blur(np.clip(a * 1.9 - 0.92, 0, 1), w / 64) * o.haze)
    if o.clear or o.sharp:
        g = grey()[..., 0]
        a = a + (o.clear * (g - blur(g, w * 0.027)) + o.sharp * (g - blur(g, 0.9)))[..., None]
    a = a.clip(0, 1)
    a = a + o.contrast * (a * a * (3 - 2 * a) - a)
    g = grey()
    a = g + (a - g) * o.saturation
    a = a + (1 - g) ** 2 * np.float32(o.dark) / 255 + g**2 * np.float32(o.light) / 255
    if o.foot:
        t = smooth(0.52, 1, np.linspace(0, 1, h))[:, None, None] * o.foot
        a = a * (1 - t) + a.clip(0, 1) ** 2 * np.float32([0.45, 0.55, 0.8]) * t
    if o.vignette:
        y, x = np.mgrid[-1:1:h * 1j, -1:1:w * 1j]
        a = a * (1 - o.vignette * np.clip(x**2 + y**2 - 0.5, 0, 2))[..., None]
    return a.clip(0, 1)

def finish(source, target, words):
    strange = set(words) - set(WORDS)
    if strange:
        raise SystemExit(f"finish.py knows no {', '.join(sorted(strange))}")
    o = type("Wish", (), WORDS | words)
    (a, light), *cast = read(source)
    if light:
        a = np.dstack([developed(a[..., :3], o), a[..., 3:]]).astype("f")
    if o.tight:
        a = tightened(a)
    solid = a[..., 3]
    if o.shadow or o.under:
        a = shadowed(a, o, cast[0][0][..., 0] if cast else None)
    if o.trim:
        solid = a[..., 3]
    if o.weigh or o.middle or o.trim:
        a = moved(a, solid, o)
    a = framed(a, o)
    a[..., :3] = graded(a[..., :3], o)
    if o.on:
        a = grounded(a, o)
    R, size = np.random.RandomState(1), (*a.shape[:2], 1)
    a[..., :3] += (R.rand(*size) + R.rand(*size) - 1) * o.grain
    opaque = a[..., 3].min() > 0.998
    cv2.imwrite(target, np.uint8(a.clip(0, 1) * 255 + 0.5)[..., [2, 1, 0] if opaque else [2, 1, 0, 3]])

if __name__ == "__main__":
    cv2.setNumThreads(2)
    finish(sys.argv[1], sys.argv[2], json.loads(sys.argv[3]) if len(sys.argv) > 3 else {})
