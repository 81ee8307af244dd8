"""Renders one poster of a record label. set.mjs lists the posters with these options:

from    what is on the poster: [photograph, options of person() in matte.py, which cuts out the person], with a third
        element to add headphones; or the name of a thing in drawn.py
box     x, y and width of the crop, as fractions of the picture's width
flip    mirrors the person or thing
ground  the two colours of the background
shapes  shapes on the background: `kind` is one of inks.py, `at` has x and y of the centre and the radius, as fractions
        of the height
inks    dark, middle and light colour; the middle one should differ clearly from the background
paint   lettering to paint over
tone    `gamma` below 1 lightens dark skin, `calm` removes JPEG artefacts, `crisp` is 0 for small photographs
"""
import cv2
import drawn
import numpy as np
from inks import *
from matte import person
from stage import done, job

def figure(who):
    """Returns the person or thing as an RGBA image."""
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
    for x, y, q, v in p.get('paint', []):  # paints over lettering: centre, radius, grey value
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
