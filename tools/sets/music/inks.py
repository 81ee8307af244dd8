"""Duotone posters of a record label: a person or a thing in front of a graphic shape, on a vivid gradient."""
import math

import cv2
import numpy as np
from colors import rgb_array
from PIL import Image, ImageDraw

SS = 2  # supersampling: shapes are drawn at twice the size

def ramp(t, colours):
    """Returns the gradient's colours at `t` (0 to 1), mixed in linear light to keep the middle vivid."""
    c = np.stack([rgb_array(h) ** 2.0 for h in colours])
    x = np.linspace(0, 1, len(c))
    return np.stack([np.interp(t, x, c[:, i]) for i in range(3)], -1).astype(np.float32) ** .5

def ground(w, h, colours, angle=60):
    y, x = np.mgrid[0:h, 0:w].astype(np.float32)
    a = math.radians(angle)
    t = x / w * math.cos(a) + y / h * math.sin(a)
    return ramp((t - t.min()) / (t.max() - t.min()), colours)

def shape(w, h, kind, cx, cy, r, spin=0):
    """Returns a mask (0 to 1) of a shape to put behind a person. Its centre and radius are fractions of the height."""
    W, H = w * SS, h * SS
    cx, cy, r = cx * H, cy * H, r * H
    im = Image.new('L', (W, H))
    d = ImageDraw.Draw(im)
    disc = lambda q, fill: d.ellipse((cx - q, cy - q, cx + q, cy + q), fill=fill)
    if kind == 'disc':
        disc(r, 255)
    elif kind == 'rings':
        for i in range(7, -1, -1):
            disc(r * (i * 2 + 2) / 16, 255)
            disc(r * (i * 2 + 1) / 16, 0)
    elif kind == 'sun':  # a disc that dissolves into bars
        disc(r, 255)
        y, step = cy - r * .1, r * .2
        for i in range(8):
            d.rectangle((0, y, W, y + step * (.12 + .09 * i)), fill=0)
            y += step
    elif kind == 'burst':
        n = 14
        for i in range(n):
            a = math.tau * (i + spin) / n
            b = a + math.tau / n / 2
            d.polygon([(cx, cy), (cx + 3 * H * math.cos(a), cy + 3 * H * math.sin(a)),
                (cx + 3 * H * math.cos(b), cy + 3 * H * math.sin(b))], fill=255)
    elif kind == 'arches':
        for i in range(5, -1, -1):
            for q, f in ((r * (i + 1) / 6, 255), (r * (i + .45) / 6, 0)):
                disc(q, f)
                d.rectangle((cx - q, cy, cx + q, H), fill=f)
    elif kind == 'dots':  # a halftone disc, large dots in the middle
        s = r / 9
        for j in range(-14, 15):
            for i in range(-14, 15):
                x, y = (i + (j % 2) / 2) * s, j * s * .866
                q = s * .47 * max(0, 1 - (math.hypot(x, y) / r) ** 2) ** .5
                if q > 1:
                    d.ellipse((cx + x - q, cy + y - q, cx + x + q, cy + y + q), fill=255)
    elif kind == 'waves':
        for k in range(-9, 10):
            y0 = cy + k * r * .22
            top = [(x, y0 + r * .09 * math.sin(x / r * 5.2)) for x in range(0, W + 8, 8)]
            d.polygon(top + [(x, y + r * .11) for x, y in top[::-1]], fill=255)
    elif kind == 'diamonds':
        for i in range(5, -1, -1):
            for q, f in ((r * (i + 1) / 6, 255), (r * (i + .5) / 6, 0)):
                d.polygon([(cx, cy - q), (cx + q, cy), (cx, cy + q), (cx - q, cy)], fill=f)
    elif kind == 'flower':
        for i in range(8):
            a = math.tau * (i + spin) / 8
            x, y, q = cx + r * .64 * math.cos(a), cy + r * .64 * math.sin(a), r * .36
            d.ellipse((x - q, y - q, x + q, y + q), fill=255)
        disc(r * .7, 255)
    elif kind == 'bolt':
        d.polygon(
            [(cx + r * x, cy + r * y) for x,
            y in ((.25, -1.25), (-.75, .15), (-.1, .15), (-.35, 1.25), (.8, -.3), (.1, -.3), (.62, -1.25))], fill=255)
    elif kind == 'bars':  # an equaliser
        n = 11
        for i in range(n):
            v = r * (.35 + .65 * abs(math.sin(i * 1.9 + 1 + spin)))
            x = cx + (i - (n - 1) / 2) * r * .2
            d.rounded_rectangle((x - r * .065, cy - v, x + r * .065, cy + v), r * .065, fill=255)
    return np.float32(im.resize((w, h), Image.LANCZOS))[..., None] / 255

def window(im, box, w, h, flip=False):
    """Crops `im` to `box` (x, y and width, in fractions of the picture's width) and scales that to the canvas. Areas
    outside `im` are transparent."""
    s = im.shape[1] * box[2] / w
    m = np.float32([[1 / s, 0, -box[0] * im.shape[1] / s], [0, 1 / s, -box[1] * im.shape[1] / s]])
    pre = im.copy()
    pre[..., :3] *= pre[..., 3:]
    if s > 1.3:
        pre = cv2.GaussianBlur(pre, (0, 0), s * .35)
    out = cv2.warpAffine(pre, m, (w, h), flags=cv2.INTER_CUBIC, borderMode=cv2.BORDER_CONSTANT)
    out = np.clip(out, 0, 1)
    out[..., :3] = np.clip(out[..., :3] / np.maximum(out[..., 3:], 1e-3), 0, 1)
    return out[:, ::-1] if flip else out

def tones(im, mix=(.35, .5, .15), gamma=1., low=2, high=98.5, punch=.35, crisp=.35, calm=0):
    """Returns the lightness of the person or thing, from 0 to 1, with sharpened detail."""
    g = im[..., :3] @ np.float32(mix)
    a = im[..., 3] > .6
    lo, hi = np.percentile(g[a], (low, high))
    g = np.clip((g - lo) / (hi - lo), 0, 1) ** gamma
    if calm:  # removes the block artefacts of a strongly compressed JPEG, but only in dark areas
        dark = np.clip(1.4 - g * 3.5, 0, 1) * calm
        g = g * (1 - dark) + cv2.bilateralFilter(g.astype(np.float32), 0, .07, 5) * dark
    soft = cv2.GaussianBlur(g, (0, 0), 14)
    g = g + punch * (g - soft) + crisp * (g - cv2.GaussianBlur(g, (0, 0), 1.4))
    g = np.clip(g, 0, 1)
    return g * .75 + .25 * g * g * (3 - 2 * g)

def over(base, colour, mask):
    return base * (1 - mask) + colour * mask

def printed(im, grain=.011, seed=7):
    """Adds paper grain."""
    rng = np.random.default_rng(seed)
    return np.clip(im + cv2.GaussianBlur(rng.standard_normal(im.shape[:2]).astype(np.float32), (0, 0), .7)[..., None]
        * grain, 0, 1)
