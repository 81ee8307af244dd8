# Makes a looping video from single frames. Missing frames are interpolated from the motion between their neighbours.
import subprocess

import cv2
import numpy as np

W, H = 720, 800

def read(file):
    a = np.fromfile(file, 'f')
    w, h, n = (int(x) for x in a[:3])
    return a[4:4 + w * h * n].reshape(h, w, n)[..., 2::-1] * 255

def lay(folder, name, boxes):
    """Returns a frame as blue, green and red: the empty studio with the rendered pieces of that frame laid into it. The
    edges of the pieces are soft."""
    px = read(f'{folder}/empty.clean').copy()
    h, w = px.shape[:2]
    for part, feather in (('floor', (1, 1, w * .02, 1)), ('body', (w * .06, w * .1, w * .03, w * .02))):
        if part not in boxes: continue
        piece = read(f'{folder}/{name}-{part}.clean')
        b, a = piece.shape[:2]
        x0, x1, y0, y1 = boxes[part]
        left, top = min(w - a, round(x0 * w)), min(h - b, max(0, round((1 - y1) * h)))
        x, y = np.arange(a), np.arange(b)
        soft = lambda d, f, open_: np.ones(len(d)) if open_ else (lambda t: t * t * (3 - 2 * t))(
            np.minimum(1, (d + .5) / f))
        m = (soft(y, feather[2], not top) * soft(b - 1 - y, feather[3], top + b >= h))[:,
            None] * (soft(x, feather[0], not left) * soft(a - 1 - x, feather[1], left + a >= w))[None]
        part_ = px[top:top + b, left:left + a]
        part_ += (piece - part_) * m[..., None]
    return px

def reel(pictures, empty, n, first, out):
    """Writes a video of `n` frames, 25 per second, that begins with frame `first`. `pictures`: the rendered frames by
    their numbers; `empty`: the studio without the figure."""
    have = sorted(pictures)
    dis = cv2.DISOpticalFlow_create(cv2.DISOPTICAL_FLOW_PRESET_MEDIUM)

    def figure(im):
        d = im - empty
        m = (np.abs(d).max(2) > 30) | (d.max(2) > 12)
        # Leave out the figure's shadow: it darkens all colours alike.
        r = im / np.maximum(empty, 1)
        m = (m & ~((r.max(2) - r.min(2) < .10) & (r.min(2) > .5) & (r.max(2) < 1.02))).astype('u1')
        return cv2.morphologyEx(cv2.morphologyEx(m, cv2.MORPH_OPEN, np.ones((3, 3), 'u1')), cv2.MORPH_CLOSE,
            np.ones((5, 5), 'u1'))

    def parts(i):
        """Returns the frame, the figure's mask, the figure in grey on a plain background for finding its motion, and
        the studio without the figure but with its shadow."""
        im = pictures[i]
        m = figure(im)
        wide = cv2.dilate(m, np.ones((11, 11), 'u1'))[..., None]
        # Enlarge the mask a little, so that it doesn't cut off the figure's edges.
        m = cv2.GaussianBlur(cv2.dilate(m, np.ones((7, 7), 'u1')).astype('f'), (0, 0), .8)[..., None]
        return im, m, cv2.cvtColor((im * m + 235 * (1 - m)).astype('u1'), cv2.COLOR_BGR2GRAY), np.where(wide > 0, empty,
            im)

    def between(a, b, t, pair=[None]):
        if pair[0] != (a, b):
            p, q = parts(a), parts(b)
            pair[:] = [(a, b), p, q, dis.calc(p[2], q[2], None), dis.calc(q[2], p[2], None)]
        _, p, q, f, r = pair
        h, w = f.shape[:2]
        y, x = np.mgrid[0:h, 0:w].astype('f')
        color, all = 0, 0
        # While a pose is held, whole frames are blended: the figure doesn't need to be cut out.
        still = np.percentile(np.abs(f), 99.5) < 4
        for (im, m, _, _), flow, u, share in ((p, f, t, 1 - t), (q, r, 1 - t, t)):
            g = flow
            m = np.ones_like(m) if still else m
            for _ in range(3):  # estimates the motion at the moment in between
                g = cv2.remap(flow, x - g[..., 0] * u, y - g[..., 1] * u, cv2.INTER_LINEAR,
                    borderMode=cv2.BORDER_REPLICATE)
            k = cv2.remap(np.dstack([im, m]), x - g[..., 0] * u, y - g[..., 1] * u, cv2.INTER_LINEAR,
                borderMode=cv2.BORDER_REPLICATE)
            color = color + k[..., :3] * k[..., 3:] * share
            all = all + k[..., 3:] * share
        ground = p[3] * (1 - t) + q[3] * t
        return np.clip(color + ground * (1 - all) + .5, 0, 255).astype('u1')

    def whole(i, kept={}):
        """Returns a frame, rendered or interpolated, and the mask of the figure in it."""
        i %= n
        if i not in kept:
            if len(kept) > 12: kept.pop(next(iter(kept)))
            a = max([k for k in have if k <= i], default=have[-1] - n)
            b = min([k for k in have if k >= i], default=have[0] + n)
            im = pictures[i] if a == i else between(a % n, b % n, (i - a) / (b - a))
            kept[i] = im.astype('f'), cv2.dilate(figure(im.astype('f')), np.ones((9, 9), 'u1'))
        return kept[i]

    wish = f'-pix_fmt yuv420p -c:v libx264 -preset slow -tune animation -crf 20 -movflags +faststart -threads 3 -an {out}'
    p = subprocess.Popen(f'ffmpeg -y -v error -f rawvideo -pix_fmt bgr24 -s {W}x{H} -r 25 -i - {wish}'.split(),
        stdin=subprocess.PIPE)
    for i in [*range(first, n), *range(first)]:
        near = [whole(i + k) for k in range(-3, 4)]
        im = near[3][0]
        m = cv2.GaussianBlur(np.max([x[1] for x in near], 0).astype('f'), (0, 0), 2)[..., None]
        im = im * m + sum(x[0] for x in near) / 7 * (1 - m)  # averages 7 frames, so that the studio doesn't flicker
        big = cv2.resize(im, (W, H), interpolation=cv2.INTER_LANCZOS4).astype('f')
        big += (big - cv2.GaussianBlur(big, (0, 0), 1.1)) * .45
        p.stdin.write(np.clip(big + .5, 0, 255).astype('u1').tobytes())
    p.stdin.close()
    p.wait()
