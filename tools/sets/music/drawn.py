"""Draws things for which no free photograph exists: a record on a turntable, a mirror ball, headphones."""
import math

import cv2
import numpy as np
from PIL import Image, ImageDraw, ImageFilter

N = 1200

def smooth(a, b, x):
    t = np.clip((x - a) / (b - a), 0, 1)
    return t * t * (3 - 2 * t)

def layer(draw, blur=0.):
    """Returns a mask (0 to 1) that is drawn at twice the size, for smooth edges."""
    im = Image.new('L', (2 * N, 2 * N))
    draw(ImageDraw.Draw(im))
    im = im.resize((N, N), Image.LANCZOS)
    return np.float32(im.filter(ImageFilter.GaussianBlur(blur)) if blur else im) / 255

def record():
    """A record seen from above, with the tonearm on it. Its left and bottom edges are cropped."""
    y, x = np.mgrid[0:N, 0:N].astype(np.float32)
    cx, cy, R = 510, 640, 585
    r, a = np.hypot(x - cx, y - cy), np.arctan2(y - cy, x - cx)
    rng = np.random.default_rng(3)
    groove = np.convolve(rng.standard_normal(1400), np.ones(2) / 2, 'same')
    gap = np.ones(1400)
    for q in (270, 338, 352, 421, 489, 497, 556):
        gap[q:q + 4] = .25
    g = groove[np.clip(r, 0, 1399).astype(int)] * .055
    sheen = np.zeros_like(r)
    for at, wide, strong in ((-.9, .16, 1), (-.55, .07, .45), (math.pi - .9, .16, .8), (math.pi - .5, .06, .35),
            (.75, .05, .2), (.75 - math.pi, .05, .2)):
        d = np.angle(np.exp(1j * (a - at)))
        sheen += strong * np.exp(-(d / wide) ** 2)
    disc = (.07 + sheen * (.62 + g * 3) + g * .5) * np.where(r > 200, gap[np.clip(r, 0, 1399).astype(int)] * .5 + .5, 1)
    disc = np.where(r < 262, disc * .75, disc)
    disc += .5 * np.exp(-((r - R + 7) / 3.5) ** 2) * (.25 + sheen)
    label = .86 - .1 * smooth(-1, 1, np.cos(a + .9))
    label = np.where(abs(r - 150) < 3, .45, label)
    label = np.where((r < 120) & (r > 62) & (np.cos(a * 6) > 0), .5, label)
    label = np.where(r < 40, .9, label)
    m = smooth(197, 195, r)
    grey = disc * (1 - m) + label * m
    hole = smooth(13, 11, r)
    grey = grey * (1 - hole) + .97 * hole
    grey = np.where((r > 12) & (r < 17), grey * .5, grey)
    alpha = smooth(R + 1, R - 1, r)

    px, py = 1060, 190  # the arm's pivot
    path = [(1060, 190), (1052, 560), (1030, 690), (880, 868)]

    def bar(d, w, shift=0):
        p = [(2 * (u + shift), 2 * (v + shift)) for u, v in path]
        t = np.linspace(0, 1, 60)[:, None]  # a Bezier curve with the four points of `path`
        q = np.float32(p)
        c = (1 - t) ** 3 * q[0] + 3 * (1 - t) ** 2 * t * q[1] + 3 * (1 - t) * t * t * q[2] + t ** 3 * q[3]
        d.line([tuple(v) for v in c], fill=255, width=2 * w, joint='curve')
        return c

    def head(d, s=0):
        c = np.float32([(880 + s, 868 + s)]) * 2
        u = np.float32([-150, 178]) / 233
        v = np.float32([u[1], -u[0]])
        d.polygon(
            [tuple(c[0] + i * u + j * v) for i,
            j in ((-70, -34), (-70, 34), (10, 58), (150, 58), (150, -58), (10, -58))], fill=255)

    shade = layer(
        lambda d: (bar(d, 26, 26), head(d, 26),
        d.ellipse([2 * v for v in (px - 96, py - 96, px + 150, py + 150)], fill=255)), 14)
    grey = grey * (1 - .8 * shade)
    for draw, tone in ((lambda d: bar(d, 26), .55), (lambda d: bar(d, 17), .86), (lambda d: bar(d, 6, -4), 1.),
                       (lambda d: d.ellipse([2 * v for v in (px - 112, py - 112, px + 112, py + 112)], fill=255), .32),
                       (lambda d: d.ellipse([2 * v for v in (px - 100, py - 100, px + 100, py + 100)], fill=255), .8),
                       (lambda d: d.ellipse([2 * v for v in (px - 66, py - 66, px + 66, py + 66)], fill=255), .2),
                       (lambda d: d.ellipse([2 * v for v in (px - 52, py - 52, px + 52, py + 52)], fill=255), .95),
                       (lambda d: d.rounded_rectangle([2 * v for v in (px - 40, py - 190, px + 40, py - 60)], 24,
                           fill=255), .5),
                       (lambda d: d.rounded_rectangle([2 * v for v in (px - 24, py - 188, px - 4, py - 62)], 14,
                           fill=255), .95),
                       (head, .16), (lambda d: d.line([(2 * 846, 2 * 880), (2 * 800, 2 * 934)], fill=255, width=26),
                           .75)):
        m = layer(draw)
        grey, alpha = grey * (1 - m) + tone * m, np.maximum(alpha, m)
    return grey, alpha

def mirror_ball():
    """A mirror ball: small flat mirrors that reflect the lamps of a dark room."""
    y, x = np.mgrid[0:N, 0:N].astype(np.float32)
    cx, cy, R = 600, 640, 430
    u, v = (x - cx) / R, (y - cy) / R
    r = np.hypot(u, v)
    z = np.sqrt(np.clip(1 - u * u - v * v, 0, 1))
    t = .32  # tilt towards the viewer
    Y, Z = v * math.cos(t) + z * math.sin(t), -v * math.sin(t) + z * math.cos(t)
    rows = 26
    lat = np.arcsin(np.clip(Y, -1, 1)) / math.pi * rows + rows / 2
    row = np.floor(np.clip(lat, 0, rows - .001))
    count = np.maximum(4, np.round(2 * rows * np.cos((row + .5 - rows / 2) * math.pi / rows)))
    lon = (np.arctan2(u, Z) / math.tau + .5) * count
    col = np.floor(lon)
    # one normal for each mirror, slightly off, as if glued by hand
    la, lo = (row + .5 - rows / 2) * math.pi / rows, ((col + .5) / count - .5) * math.tau
    h = np.modf(np.abs(np.sin(row * 127.1 + col * 311.7) * 43758.5))[0]
    h2 = np.modf(np.abs(np.sin(row * 269.5 + col * 183.3) * 24634.6))[0]
    la, lo = la + (h - .5) * .07, lo + (h2 - .5) * .07
    nx, ny, nz = np.cos(la) * np.sin(lo), np.sin(la), np.cos(la) * np.cos(lo)
    ny, nz = ny * math.cos(t) - nz * math.sin(t), ny * math.sin(t) + nz * math.cos(t)
    rx, ry, rz = 2 * nz * nx, 2 * nz * ny, 2 * nz * nz - 1  # the reflected view direction
    light = np.zeros_like(r)
    for lx, ly, lz, wide, strong in ((-.6, -.7, .4, .30, 1.2), (.75, -.5, .45, .22, .8), (.2, -.95, -.1, .4, .5),
            (-.9, .2, .3, .25, .5), (.5, .75, .4, .25, .4), (0, -.2, 1, .2, .35), (.95, .1, -.2, .25, .6)):
        n = math.sqrt(lx * lx + ly * ly + lz * lz)
        light += strong * np.exp((rx * lx / n + ry * ly / n + rz * lz / n - 1) / wide ** 2 * 2)
    grey = .2 + .3 * smooth(.5, -.9, ny) + 1.25 * light + (h - .5) * .42 + .4 * (h2 > .9)
    fu, fv = lon - col, lat - row
    edge = np.minimum(np.minimum(fu, 1 - fu) * np.cos(la) * 2 * rows / count, np.minimum(fv, 1 - fv))
    grey = grey * (.8 + .4 * fu * fv)
    grey = np.where(edge < .055, .03, grey) * (1 - .45 * smooth(.8, 1, r))
    grey, alpha = np.clip(grey, 0, 1), smooth(1.002, .998, r)
    for draw, tone in ((lambda d: d.line([(2 * cx, 0), (2 * cx, 2 * 214)], fill=255, width=12), .25),
                       (lambda d: d.rounded_rectangle([2 * q for q in (cx - 42, 186, cx + 42, 232)], 16, fill=255),
                           .45),
                       (lambda d: d.rounded_rectangle([2 * q for q in (cx - 30, 190, cx - 12, 228)], 8, fill=255),
                           .95)):
        m = layer(draw) * (1 - alpha)
        grey, alpha = grey * (1 - m) + tone * m, np.maximum(alpha, m)
    for sx, sy, s in ((430, 420, 230), (770, 470, 150), (300, 700, 100), (850, 860, 90)):  # glints
        dx, dy = abs(x - sx) / s, abs(y - sy) / s
        star = np.clip(np.exp(-(dx * 26) ** 1.1 - dy * 4) + np.exp(-(dy * 26) ** 1.1 - dx * 4)
            + np.exp(-(dx ** 2 + dy ** 2) * 90), 0, 1)
        grey, alpha = grey * (1 - star) + star, np.maximum(alpha, star)
    return grey, alpha

def headphones(img):
    """Draws headphones on the woman of card-profile5-square.jpg, whose ear is visible."""
    img = cv2.resize(img, (N, N), interpolation=cv2.INTER_CUBIC)
    rgb, alpha = img[..., :3], img[..., 3]
    y, x = np.mgrid[0:N, 0:N].astype(np.float32) / N
    cx, cy, tilt = .204, .425, -.14  # centre of the ear cup, and its tilt in radians

    def oval(rx, ry, dx=0., dy=0.):
        u, v = x - cx - dx, y - cy - dy
        u, v = u * math.cos(tilt) - v * math.sin(tilt), u * math.sin(tilt) + v * math.cos(tilt)
        u, v = u / rx / 1.15, v / ry / 1.15
        return np.hypot(u, v), u, v

    def put(m, tone):
        nonlocal rgb, alpha
        rgb, alpha = rgb * (1 - m[..., None]) + (tone * m)[..., None], np.maximum(alpha, m)

    edge = lambda r, size: smooth(1 + .0012 / size, 1 - .0012 / size, r)
    inside = alpha.copy()
    shade = cv2.GaussianBlur(edge(oval(.064, .082, .012, .012)[0], .06), (0, 0), 14)
    rgb = rgb * (1 - .75 * shade * inside)[..., None]
    # The headband: a strip over the top of the head.
    t = np.linspace(0, 1, 240)[:, None]
    p = np.float32([(.196, .35), (.168, .19), (.225, .064), (.362, .073)])
    c = (1 - t) ** 3 * p[0] + 3 * (1 - t) ** 2 * t * p[1] + 3 * (1 - t) * t * t * p[2] + t ** 3 * p[3]
    d = np.gradient(c, axis=0)
    n = np.stack([-d[:, 1], d[:, 0]], 1) / np.hypot(d[:, 0], d[:, 1])[:, None]
    wide = (.0165 * (1 - .6 * t ** 4))
    strip = lambda a, b: layer(
        lambda q: q.polygon([tuple(v) for v in np.concatenate([c + n * wide * a, (c + n * wide * b)[::-1]]) * 2 * N],
        fill=255))
    rgb = rgb * (1 - .6 * cv2.GaussianBlur(strip(-1.8, 1.8), (0, 0), 9) * inside)[..., None]
    put(strip(-1, 1), .62)
    put(cv2.GaussianBlur(strip(-.75, .05), (0, 0), 2), .97)
    put(cv2.GaussianBlur(strip(.7, 1), (0, 0), 1), .2)
    # The ear cup: cushion, shell, ring and cap.
    r, u, v = oval(.058, .077, .011, .001)
    put(edge(r, .06), .07 + .22 * np.exp(-((r - .86) / .06) ** 2) * smooth(-.2, .9, u))
    r, u, v = oval(.052, .071, -.003)
    put(edge(r, .05), np.clip(.78 - .3 * v - .16 * u - .5 * smooth(.86, 1, r) * smooth(-.5, .8, v + u), 0, 1))
    r, u, v = oval(.038, .054, -.005)
    put(edge(r, .04), .16 + 0 * r)
    r, u, v = oval(.0345, .0495, -.005)
    put(edge(r, .035), np.clip(.62 + .34 * v + .2 * u + .25 * np.exp(-((u + .3) ** 2 + (v + .45) ** 2) * 5), 0, 1))
    r, u, v = oval(.013, .0185, -.005)
    put(edge(r, .013), .2 + 0 * r)
    return np.dstack([rgb, alpha]).clip(0, 1)

def thing(name):
    """Returns the drawing `name` ('record' or 'mirror_ball') in grey, as an RGBA image."""
    grey, alpha = globals()[name]()
    return np.dstack([grey if grey.ndim == 3 else np.dstack([grey] * 3), alpha]).clip(0, 1).astype(np.float32)
