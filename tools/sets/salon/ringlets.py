"""A laughing woman with ringlets, cut out of her blue background. Between her outer locks, there are also pale remains
of an earlier background, which are removed, too. The picture is wide and transparent, with the woman on the right."""
import cv2
import numpy as np
from light import grade
from matte import foreground
from stage import done, job, source

h = 600
img = cv2.imread(source(job.scene)).astype(np.float32) / 255
step = lambda x, a, b: (lambda t: t * t * (3 - 2 * t))(np.clip((x - a) / (b - a), 0, 1))
H, W = img.shape[:2]
blue = img[..., 0] - img[..., 2]
# Where there is only background. Its colour is then extended behind the woman.
ground = cv2.erode((blue > .38).astype(np.float32), np.ones((9, 9)))
g, s = ground[..., None], 60
back = cv2.GaussianBlur(blue * ground, (0, 0), s) / (cv2.GaussianBlur(ground, (0, 0), s) + 1e-4)
back = np.where(cv2.GaussianBlur(ground, (0, 0), s) > .02, back, .62)
right = np.float32([(700, 110), (800, 120), (900, 200), (1040, 300), (1040, 700), (940, 830), (850, 868), (790, 800),
    (840, 500), (800, 250)]) / 2 + (180, 470)
right = cv2.GaussianBlur(cv2.fillPoly(np.zeros((H, W), np.float32), [np.int32(right)], 1.), (0, 0), 4)
q = blue / np.maximum(back, .3)
a = (1 - step(q, .08, .58)) * (1 - right) + (1 - step(q, .04, .50)) * right

# The pale remains between the locks at her right ear: only the hair is brown there.
zone = np.float32([(30, 425), (130, 425), (185, 395), (215, 520), (255, 690), (285, 800), (262, 862), (215, 868),
    (130, 872), (30, 800)]) / 2 + (180, 470)
zone = cv2.GaussianBlur(cv2.fillPoly(np.zeros((H, W), np.float32), [np.int32(zone)], 1.), (0, 0), 2.5)
L, A, B = cv2.split(cv2.cvtColor(img, cv2.COLOR_BGR2Lab))
hair = np.maximum(step(B + .5 * A, 6, 17), step(-L, -46, -30) * step(B, -6, 4))
a *= 1 - zone * (1 - hair)
n, lab, st, _ = cv2.connectedComponentsWithStats((a > .12).astype(np.uint8), connectivity=8)
keep = np.isin(lab, [i for i in range(1, n) if st[i, 4] > 3000])  # removes small loose specks
a *= cv2.GaussianBlur(cv2.dilate(keep.astype(np.float32), np.ones((3, 3))), (0, 0), .7)
a = np.clip((a - .05) / .90, 0, 1)
F = foreground(img.astype(np.float64), a.astype(np.float64)).astype(np.float32)
b, gr, r = cv2.split(F)  # removes the blue light from her outline
rim = np.clip(1.9 - cv2.distanceTransform((a > .6).astype(np.uint8), cv2.DIST_L2, 5) / 9, 0, 1)
b2 = np.minimum(b, r * 1.03)
locks = np.maximum(zone * (np.arange(H)[:, None] < 892), right)
rim = np.where(right > .3, np.clip(1.8 * rim, 0, 1), rim)
b2 = np.where(locks > .2, np.minimum(b2, r * .66), b2)
gr2 = np.where(locks > .2, np.minimum(gr, r * .82), np.minimum(gr, r * 1.01))
F = cv2.merge([b + (b2 - b) * rim, gr + (gr2 - gr) * rim, r])

w, top, part = 2 * h, .345, .455
k = h / (part * H)
T = np.float32([[k, 0, .735 * w - .5 * W * k], [0, k, -top * H * k]])
p = cv2.warpAffine(np.dstack([F * a[..., None], a]), T, (w, h), flags=cv2.INTER_CUBIC)
al = np.clip(p[..., 3], 0, 1)
rgb = grade(p[..., :3] / np.maximum(al, 1e-3)[..., None], al, {})
rgb += .35 * (rgb - cv2.GaussianBlur(rgb, (0, 0), 1.2))
rgb[al < .01] = 0
done(np.dstack([rgb[..., ::-1], al]).clip(0, 1))
