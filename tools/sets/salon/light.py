"""The same light and the same backdrop for all portraits."""
import cv2
import numpy as np

LIGHT, DEEP = (246, 229, 217), (222, 189, 170)  # backdrop, RGB: lit upper left, darker lower right

def backdrop(w, h, at=(.34, .26), light=LIGHT, deep=DEEP):
    y, x = np.mgrid[0:h, 0:w].astype(np.float32)
    d = np.hypot((x / w - at[0]) * min(1.25, w / h), y / h - at[1])
    t = np.clip((d - .05) / 1.0, 0, 1)
    t = (t * t * (3 - 2 * t))[..., None]
    noise = np.random.default_rng(1).normal(0, .9, (h, w, 1)).astype(np.float32)
    return (np.float32(light) * (1 - t) + np.float32(deep) * t + noise)[..., ::-1] / 255

def grade(rgb, a, s):
    """Makes a portrait look as if it was taken in the same light as the others: same middle grey, soft contrast,
    slightly warm colours, and loud clothes toned down."""
    h, w = a.shape
    lab = cv2.cvtColor(np.clip(rgb, 0, 1).astype(np.float32), cv2.COLOR_BGR2Lab)
    L, A, B = cv2.split(lab)
    L = 100 * np.clip(L / 100, 0, 1) ** (1 / s.get('light', 1))
    L = L + 5 * np.sin((L / 100 - .5) * 2 * np.pi) * s.get('contrast', .4)
    A, B = A + .8 * s.get('warm', 1), B + 2.2 * s.get('warm', 1)
    k = s.get('mute', 0)
    if k:
        low = cv2.fillPoly(np.zeros((h, w), np.float32),
            [np.int32(np.float32([c.split(',') for c in s['clothes'].split()]) * (w, h))], 1.)
        low = cv2.GaussianBlur(low, (0, 0), w * .012)
        c = np.hypot(A, B)
        hue = np.degrees(np.arctan2(B, A))
        skin = np.clip(1 - np.abs(hue - 56) / 24, 0, 1) * np.clip((52 - c) / 14, 0, 1)
        q = low * k * np.clip((c - 6) / 16, 0, 1) * (1 - np.minimum(1, 1.6 * skin))
        q = cv2.GaussianBlur(q.astype(np.float32), (0, 0), 1.6)
        A, B = A * (1 - q) + 6 * q, B * (1 - q) + 9 * q
    return cv2.cvtColor(cv2.merge([L, A, B]).astype(np.float32), cv2.COLOR_Lab2BGR)
