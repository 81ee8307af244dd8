"""One poster of the label. Its words:

from    who or what is on it: a photograph and how person() of matte.py frees it, or a thing of drawn.py
box     x, y and width of the crop in shares of the width; flip: mirrored
ground  two colours; shapes: `kind` of inks.py, `at` centre x, y and radius in shares of the height
inks    dark, middle and light; take a middle ink that is far from the ground's colours
paint   lettering to paint over; tone: gamma below 1 lightens dark skin, calm smooths blocks of a JPEG, crisp is 0 for small ones
"""
import cv2
import drawn
import numpy as np
from inks import *
from matte import person
from stage import done, job

def figure(who):
    """Red, green, blue and alpha."""
    if isinstance(who, str):
        return drawn.thing(who)
    photo, cut, *on = who
    p = person(photo, **cut)
    return (drawn.headphones(p) if on else p)[..., [2, 1, 0, 3]]

def poster(p):
    w, h = p.get('size', [720, 720])
    im = ground(w, h, p['ground'], p.get('angle', 60))
    for s in p.get('shapes', []):
        m = shape(w, h, s['kind'], *s['at'], s.get('spin', 0))
        im = over(im, ground(w, h, s['colours'], s.get('angle', 90)), m * s.get('strength', 1))
    src = figure(p['from'])
    for x, y, q, v in p.get('paint', []):  # lettering painted over: centre, radius, grey
        c = np.zeros(src.shape[:2], np.float32)
        cv2.circle(c, (int(x * src.shape[1]), int(y * src.shape[1])), int(q * src.shape[1]), 1, -1)
        c = cv2.GaussianBlur(c, (0, 0), q * src.shape[1] / 6)[..., None]
        src[..., :3] = src[..., :3] * (1 - c) + v * c
    cut = window(src, p['box'], w, h, p.get('flip'))
    a = np.clip((cut[..., 3:] - .1) / .8, 0, 1)
    g = tones(cut, **p.get('tone', {}))
    im = over(im, ramp(g, p['inks']), a)
    return printed(im)

done(poster(job.args[0]))
