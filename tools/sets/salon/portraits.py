"""Hair styles as a series: all people are in front of the same studio backdrop, in the same light.

A picture is made from a photograph, the options of person() in matte.py, which cuts out the person, and these options:

box      x of the middle, upper edge and height of the crop, as fractions of the cut-out's width and height; the crop
         may extend beyond the cut-out
size     of the result
light    brightness (1 = unchanged)
warm     shift to warmer tones
mute     how much loud clothes are toned down
clothes  corners of the clothes, as fractions of the result
flip     mirrors the person
blue     keeps blue hair
mark     boxes (in pixels of the result) where a maker's logo is painted over
place    x of the person's middle in a wide picture, as a fraction of the width
lamp     where the backdrop is lit
"""
import cv2
import numpy as np
from light import backdrop, grade
from matte import person
from stage import done, job

def portrait(im, s):
    H, W = im.shape[:2]
    w, h = s.get('size', [720, 900])
    cx, top, part = s['box']
    k = h / (part * H)
    place = s.get('place', .5) * w
    T = np.float32([[k, 0, place - cx * W * k], [0, k, -top * H * k]])
    im[..., :3] *= im[..., 3:]
    if k < 1:
        im = cv2.GaussianBlur(im, (0, 0), .38 / k)
    p = cv2.warpAffine(im, T, (w, h), flags=cv2.INTER_CUBIC if k > .7 else cv2.INTER_AREA)
    a = np.clip(p[..., 3], 0, 1)
    rgb = p[..., :3] / np.maximum(a, 1e-3)[..., None]
    if s.get('flip'):
        a, rgb = a[:, ::-1].copy(), rgb[:, ::-1].copy()
    if not s.get('blue'):  # removes the blue of the original background from the outer hair
        solid = np.pad((a > .5).astype(np.uint8), 1, mode='edge')
        rim = np.clip(1.6 - cv2.distanceTransform(solid, cv2.DIST_L2, 5)[1:-1, 1:-1] / (h * .03), 0, 1)
        b, g, r = cv2.split(rgb)
        cold = rim * np.clip((b - r) * 12, 0, 1)
        grey = .75 * r + .25 * g
        rgb = cv2.merge([b + (grey * .98 - b) * cold, g + (grey - g) * cold, r])
    rgb = grade(rgb, a, s)
    if k > 1.05:
        rgb = rgb + .5 * (rgb - cv2.GaussianBlur(rgb, (0, 0), 1.3))
    bg = backdrop(w, h, s.get('lamp', (.34, .26)))
    soft = cv2.GaussianBlur(cv2.warpAffine(a, np.float32([[1, 0, w * .03], [0, 1, h * .025]]), (w, h)), (0, 0),
        h * .045)[..., None]
    bg = bg * (1 - .13 * soft * np.float32([1.15, 1.0, .85]))  # a faint shadow on the backdrop
    edge = np.clip(a, 0, 1)[..., None]
    res = np.clip(rgb, 0, 1) * edge + bg * (1 - edge)
    res = np.round(np.clip(res, 0, 1) * 255).astype(np.uint8)
    for x0, y0, x1, y1 in s.get('mark', []):  # paints over a maker's light logo on something dark
        box = np.zeros((h, w), np.uint8)
        box[y0:y1, x0:x1] = res[y0:y1, x0:x1].max(2) > 70
        res = cv2.inpaint(res, cv2.dilate(box, np.ones((5, 5), np.uint8)), 4, cv2.INPAINT_TELEA)
    return res[..., ::-1] / 255

cut, look = job.args
done(portrait(person(job.scene, **cut), look))
