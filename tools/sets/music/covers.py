"""Cover art of songs, and the concert picture: duotone versions of the grey renders of stands.py, on vivid colours."""
import random
from functools import cache

from inks import *
from stage import done, job, other

N = 640
Y, X = (np.mgrid[0:N, 0:N].astype(np.float32) + .5) / N
sm = lambda a, b, x: (lambda t: t * t * (3 - 2 * t))(np.clip((x - a) / (b - a), 0, 1))

def drawn(f, w=N, h=N, ss=3):
    """Returns a mask (0 to 1) that `f(draw, height)` draws; `height` is that of the canvas, in pixels."""
    im = Image.new('L', (w * ss, h * ss))
    f(ImageDraw.Draw(im), h * ss)
    return np.float32(im.resize((w, h), Image.LANCZOS))[..., None] / 255

@cache
def grey(name):
    return cv2.imread(other('stands', name), cv2.IMREAD_UNCHANGED).astype(np.float32)[..., [2, 1, 0, 3]] / 255

def thing(im, name, inks, at, width, flip=False, turn=0, opacity=1, tone={}, cut=None):
    """Draws a render of stands.py over `im`. `at` (its centre) and `width` are fractions of the picture's height."""
    h, w = im.shape[:2]
    src = grey(name)
    if cut: src = src[int(cut * src.shape[0]):]
    ys, xs = np.where(src[..., 3] > .3)
    src = np.pad(src[ys.min():ys.max() + 1, xs.min():xs.max() + 1], ((2, 2), (2, 2), (0, 0)))
    if flip: src = src[:, ::-1].copy()
    g = tones(src, **{**dict(punch=.25, crisp=.25, low=1, high=99.5), **tone})
    pic = np.dstack([ramp(g, inks) * src[..., 3:], src[..., 3:]]).astype(np.float32)
    s = width * h / src.shape[1]
    if s < .75: pic = cv2.GaussianBlur(pic, (0, 0), .36 / s)
    c, n = math.cos(math.radians(turn)) * s, math.sin(math.radians(turn)) * s
    cx, cy = src.shape[1] / 2, src.shape[0] / 2
    m = np.float32([[c, n, at[0] * h - c * cx - n * cy], [-n, c, at[1] * h + n * cx - c * cy]])
    pic = cv2.warpAffine(pic, m, (w, h), flags=cv2.INTER_LINEAR) * opacity
    return im * (1 - pic[..., 3:]) + pic[..., :3]

def stars(im, n, seed, colour, below=1., size=(.002, .006)):
    G = random.Random(seed)
    def f(d, k):
        for _ in range(n):
            x, y, r = G.random() * k, G.random() * k * below, G.uniform(*size) * k
            if G.random() < .25:
                r *= 3.2
                d.polygon([(x + r * q * math.cos(a * math.pi / 4), y + r * q * math.sin(a * math.pi / 4))
                    for a in range(8) for q in [(1, .28)[a % 2]]], fill=255)
            else: d.ellipse((x - r, y - r, x + r, y + r), fill=255)
    return over(im, rgb_array(colour), drawn(f))

def river():
    im = ground(N, N, ['#ff3f8e', '#ff9a3d'], 90)
    im = over(im, ground(N, N, ['#fff27a', '#ffc23d'], 90), shape(N, N, 'disc', .5, .36, .235))
    hill = lambda a, b, c, f, p: drawn(lambda d,
        k: d.polygon([(0, k)]
        + [(x * k / 80, k * (a - b * math.sin(f * x / 80 + p) - c * math.sin(2.3 * f * x / 80 + p * 2)))
        for x in range(81)] + [(k, k)], fill=255))
    im = over(im, ground(N, N, ['#b02ad0', '#7a2bff'], 90), hill(.44, .055, .02, 6, 2.2))
    im = over(im, ground(N, N, ['#6a1fd0', '#2a0a6e'], 90), hill(.50, .03, .012, 5, .3))
    u = np.clip((Y - .492) / .508, 0, 1)
    mid = .5 + .30 * np.sin(7.2 * u ** .55 - 3.55) * (u ** .45) * (1 - .25 * u)
    half = .012 + .46 * u ** 1.55
    s = (X - mid) / half
    bands = ['#fff3c0', '#35e6d0', '#12b4f0', '#1f6bff', '#12b4f0', '#35e6d0', '#fff3c0']
    t = (s + 1) / 2 * 7
    col = np.zeros((N, N, 3), np.float32)
    px = 7 / (2 * half * N)
    for i, b in enumerate(bands):
        col += rgb_array(b) * (sm(i - px, i + px, t) - sm(i + 1 - px, i + 1 + px, t) if 0 < i < 6
            else (1 - sm(1 - px, 1 + px, t) if i == 0 else sm(6 - px, 6 + px, t)))[..., None]
    edge = 1.5 / (half * N)
    im = over(im, col, (sm(1 + edge, 1 - edge, np.abs(s)) * (Y > .492))[..., None])
    im = over(im, rgb_array('#1a2fb8'), drawn(lambda d, k: d.ellipse((.335 * k, .795 * k, .745 * k, .86 * k), fill=255))
        * .55)
    return thing(im, 'boat', ['#c41f6e', '#ff7a5a', '#fffaf0'], (.54, .70), .47, tone=dict(low=0, high=99))

def bowl():
    im = ground(N, N, ['#00cfa8', '#0a7cff'], 70)
    im = over(im, ground(N, N, ['#d8ff5a', '#5af0b0'], 90), shape(N, N, 'rings', .47, .50, .66))
    return thing(im, 'bowl', ['#2a0a4a', '#5a1260', '#ff6a2e', '#ffb84a', '#fff6c0'], (.515, .535), .80,
        tone=dict(gamma=.8, crisp=.1))

def jupiter():
    im = ground(N, N, ['#1a0a5a', '#7a1fd0'], 70)
    im = stars(im, 90, 5, '#ffd9f0')
    r, cx, cy = .335, .5, .5
    M = 2
    yy, xx = (np.mgrid[0:N * M, 0:N * M].astype(np.float32) + .5) / N / M
    a = math.radians(-18)
    u, v = (xx - cx) / r, (yy - cy) / r
    u, v = u * math.cos(a) - v * math.sin(a), u * math.sin(a) + v * math.cos(a)
    q = np.clip(1 - u * u - v * v, 0, 1) ** .5
    lon, lat = np.arctan2(u, q), np.arcsin(np.clip(v, -1, 1))
    G = np.random.default_rng(5)
    def noise(fx, fy, octaves=4):
        out, amp = 0, 1
        for o in range(octaves):
            g = G.standard_normal((int(fy * 2 ** o * 2) + 4, int(fx * 2 ** o * 2) + 4)).astype(np.float32)
            out = out + amp * cv2.remap(g, ((lon / 3.2 + .5) * fx * 2 ** o * 2 + 1).astype(np.float32),
                ((lat / 3.2 + .5) * fy * 2 ** o * 2 + 1).astype(np.float32), cv2.INTER_CUBIC,
                borderMode=cv2.BORDER_REFLECT)
            amp *= .5
        return out
    l = lat + .030 * noise(3, 5) + .012 * noise(7, 16, 3)
    sx, sy = (lon - .22) / .36, (lat - .52) / .16
    spot = np.hypot(sx, sy)
    l = l + .10 * np.exp(-(spot / 1.35) ** 4) * np.sign(sy) * np.exp(-np.abs(sy))
    edges = [-1.6, -1.05, -.80, -.52, -.40, -.16, .10, .20, .50, .66, .92, 1.1, 1.6]
    tone = [.34, .70, .46, .80, .30, .95, .62, .28, .74, .48, .70, .36]
    g = np.zeros_like(l)
    for i, t in enumerate(tone):
        g += t * (sm(edges[i] - .018, edges[i] + .018, l) - sm(edges[i + 1] - .018, edges[i + 1] + .018, l))
    g = g + .035 * noise(4, 26, 2)
    ring = sm(1.32, 1.22, spot)
    g = g * (1 - ring) + .97 * ring
    k = sm(1.03, .95, spot)
    g = g * (1 - k) + (.36 + .05 * np.sin(spot * 16)) * k
    light = np.clip(-.50 * (xx - cx) / r - .45 * (yy - cy) / r + .74 * q, 0, 1)
    g = np.clip(g, 0, 1) * (.20 + .92 * light ** .75)
    disc = sm(1 + 1 / (r * N), 1 - 1 / (r * N), np.hypot(u, v))[..., None]
    col = ramp(np.clip(g, 0, 1), ['#2a0a5a', '#ff3f6e', '#ff9a3d', '#fff3c4'])
    im = cv2.resize(im.astype(np.float32), (N * M, N * M), interpolation=cv2.INTER_CUBIC)
    tilt, R, flat = math.radians(-18), .455, .17
    ex, ey = xx - cx, yy - cy
    e1, e2 = ex * math.cos(tilt) - ey * math.sin(tilt), (ex * math.sin(tilt) + ey * math.cos(tilt)) / flat
    p = np.hypot(e1, e2)
    d = np.abs(p - R) / np.maximum(np.hypot(e1, e2 / flat) / np.maximum(p, 1e-3), 1e-3)
    line = sm(.0056 + .0008, .0056 - .0008, d)[..., None]
    front = (e2 > 0)[..., None]
    im = over(im, rgb_array('#ffd83d'), line * ~front)
    im = over(im, col, disc)
    im = over(im, rgb_array('#ffd83d'), line * front)
    im = cv2.resize(im, (N, N), interpolation=cv2.INTER_AREA)
    x, y = R * math.cos(2.5), R * flat * math.sin(2.5)
    x, y = cx + x * math.cos(tilt) + y * math.sin(tilt), cy - x * math.sin(tilt) + y * math.cos(tilt)
    moon = drawn(lambda d, k: d.ellipse(((x - .038) * k, (y - .038) * k, (x + .038) * k, (y + .038) * k), fill=255))
    return over(im, ramp(np.clip(.75 - (X - x) * 11 - (Y - y) * 9, 0, 1), ['#5a1fb8', '#35d0f0', '#f2fff0']), moon)

def leaves():
    im = ground(N, N, ['#ffd83d', '#ff8a2e'], 60)
    im = over(im, ground(N, N, ['#ff5a6e', '#ff3f8e'], 60), shape(N, N, 'waves', .5, .45, .62))
    inks = ['#0a1f55', '#0a9a86', '#e6ffb0']
    for x, y, w, t in ((.87, .60, .13, 60), (.66, .88, .15, -30), (.13, .16, .12, 100)):
        im = thing(im, 'loose', inks, (x, y), w, turn=t)
    return thing(im, 'leaves', inks, (.49, .49), .90, tone=dict(gamma=.85))

def sheep():
    im = ground(N, N, ['#2a1a8e', '#b03ad8'], 90)
    im = stars(im, 60, 9, '#ffe6f4', .7)
    im = over(im, ground(N, N, ['#fff6a0', '#ffcf3d'], 90), shape(N, N, 'disc', .5, .43, .355))
    im = over(im, ground(N, N, ['#19c9b8', '#1268d8'], 90),
        drawn(lambda d, k: d.ellipse((-.35 * k, .80 * k, 1.35 * k, 1.9 * k), fill=255)))
    def fence(d, k):
        for x in (.08, .29, .50, .71, .92):
            y = .80 + (x - .5) ** 2 * .25
            d.polygon([((x - .024) * k, (y + .09) * k), ((x - .024) * k, (y - .115) * k), (x * k, (y - .15) * k),
                ((x + .024) * k, (y - .115) * k), ((x + .024) * k, (y + .09) * k)], fill=255)
        for o in (-.075, .012):
            d.line([(x / 20 * k, (.80 + (x / 20 - .5) ** 2 * .25 + o) * k) for x in range(-1, 22)], fill=255,
                width=int(.03 * k))
    im = over(im, ground(N, N, ['#fff4ea', '#ffc0d8'], 90), drawn(fence))
    return thing(im, 'sheep', ['#1d0a50', '#8a6af5', '#fffaf2'], (.50, .435), .72, tone=dict(low=0))

def rain():
    im = ground(N, N, ['#1f1ad0', '#14a9f0'], 75)
    im = over(im, ground(N, N, ['#4a7aff', '#7af0ff'], 90),
        drawn(lambda d,
        k: [d.line([(x * k, y * k), ((x - .055) * k, (y + .15) * k)], fill=255, width=int(.0125 * k))
        for i in range(0, 13) for j in range(-1, 6) for x,
        y in [(i * .095 - j * .012, j * .235 + (i * 5 % 7) * .034)]]))
    im = over(im, ground(N, N, ['#12c9a0', '#0a4ab8'], 90),
        drawn(lambda d, k: d.ellipse((-.4 * k, .74 * k, 1.4 * k, 1.9 * k), fill=255)))
    im = over(im, rgb_array('#0a1f78'),
        drawn(lambda d, k: d.polygon([(.07 * k, .70 * k), (.42 * k, .80 * k), (.95 * k, .735 * k), (.90 * k, .70 * k)],
        fill=255)) * .7)
    im = over(im, rgb_array('#ffe94a'),
        drawn(lambda d,
        k: d.polygon([(.565 * k, .745 * k), (.765 * k, .72 * k), (.835 * k, .95 * k), (.50 * k, .97 * k)], fill=255))
        * sm(.93, .70, Y)[..., None] * .6)
    return thing(im, 'tent', ['#3a0a55', '#ff3f62', '#ffe94a'], (.5, .53), .84, tone=dict(crisp=0))

def wind():
    im = ground(N, N, ['#12c98f', '#c6f04a'], 100)
    im = over(im, ground(N, N, ['#fff8b0', '#ffe04a'], 90), shape(N, N, 'disc', .50, .43, .33))
    def gust(d, k):
        for x0, x1, y, r, s in ((-.1, .80, .17, .060, 1), (-.1, .52, .085, .036, 1), (-.1, .90, .60, .055, -1),
                (.50, .86, .36, 0, 1)):
            p = [(x0 + (x1 - x0) * i / 60, y + .018 * math.sin((x0 + (x1 - x0) * i / 60) * 9)) for i in range(61)]
            ex, ey = p[-1]
            if r:
                p += [(ex + q * math.sin(a), ey - s * r + s * q * math.cos(a) + 0) for i in range(1, 61)
                    for a in [i / 60 * 4.9] for q in [r * (1 - .45 * i / 60)]]
            w = .026 * k
            d.line([(a * k, b * k) for a, b in p], fill=255, width=int(w), joint='curve')
            for a, b in (p[0], p[-1]): d.ellipse((a * k - w / 2, b * k - w / 2, a * k + w / 2, b * k + w / 2), fill=255)
    im = over(im, rgb_array('#ffffff'), drawn(gust) * .92)
    im = thing(im, 'tree', ['#2a0a5a', '#f0327e', '#ffd0a0'], (.50, .50), .80, tone=dict(gamma=.85))
    for x, y, w, t in ((.90, .30, .075, 60), (.955, .47, .06, 20), (.84, .56, .05, 100), (.93, .72, .055, -20)):
        im = thing(im, 'loose', ['#a01a7a', '#f0327e', '#ffd0a0'], (x, y), w, turn=t)
    return over(im, ground(N, N, ['#7a1fd0', '#2a0a5a'], 90),
        drawn(lambda d, k: d.ellipse((-.5 * k, .80 * k, 1.3 * k, 2.0 * k), fill=255)))

FANS = ('fan1', 'fan2', 'fan3', 'fan4', 'fan5')

def row(im, y, width, inks, seed, n, gap, tone={}):
    G = random.Random(seed)
    w = im.shape[1] / im.shape[0]
    for i in sorted(range(n), key=lambda i: G.random()):
        f = FANS[(i * 2 + seed) % 5]
        im = thing(im, f, inks, (w / 2 + (i - (n - 1) / 2) * gap + G.uniform(-.1, .1) * gap, y + G.uniform(-.03, .03)),
            width * (dict(fan2=.72, fan5=.62).get(f, .86)), flip=G.random() < .5, tone=tone)
    return im

def crowd():
    im = ground(N, N, ['#ff3f7e', '#ff9a3d'], 90)
    im = over(im, ground(N, N, ['#ffe24a', '#ffb52e'], 90), shape(N, N, 'burst', .5, .40, .5, .25))
    im = row(im, .62, .40, ['#c41f8e', '#ff5a7e', '#ffd0a0'], 2, 5, .25)
    im = row(im, .80, .50, ['#4a12a0', '#a02bf0', '#ffb0d8'], 4, 4, .31)
    return row(im, 1.03, .64, ['#150845', '#1f6bff', '#c0fff0'], 1, 3, .42)

def concert():
    w, h = 720, 360
    im = ground(w, h, ['#4a1fe8', '#ff3f9a'], 90)
    im = over(im, ground(w, h, ['#a02bff', '#ff7a6a'], 90), shape(w, h, 'burst', .58, .46, .5, .25) * .8)
    im = over(im, ground(w, h, ['#ffe94a', '#ff8a3d'], 90), shape(w, h, 'disc', .58, .48, .41))
    im = thing(im, 'singer', ['#1b0845', '#e8326e', '#fff0d0'], (.55, .64), .64)
    im = row(im, .96, .34, ['#5a12a0', '#b02ac0', '#ff9ad0'], 3, 11, .19)
    im = row(im, 1.10, .50, ['#16063f', '#4a12a0', '#c05af0'], 2, 8, .28)
    return im

done(printed(globals()[job.scene](), .012))
