# The sneakers' texture in another colour and without any lettering.
import cv2
from stage import *

def canvas():
    """Returns the files of two textures: one for the whole shoe, one for its upper alone."""
    whole, upper = (f"{shelf('fashion')}/canvas-{name}.png" for name in ('shoe', 'upper'))
    if os.path.exists(upper): return whole, upper
    a = cv2.imread(source('models') + '/Scopia/scopia/sneakers/sneaker_texture.jpg').astype('f')
    h = 512 / 300
    at = lambda x0, y0, x1, y1: (slice(int(y0 * h), int(y1 * h)), slice(int(x0 * h), int(x1 * h)))
    # continue the strip along the sole over the lettering
    s = at(122, 25, 176, 42)
    a[s] = a[at(60, 25, 61, 42)][:, :1]
    # replace the label at the heel with plain cloth
    s = at(255, 104, 292, 130)
    a[s] = a[int(160 * h), int(270 * h)]
    ink, cream = np.array([106, 84, 60], 'f'), np.array([205, 222, 232], 'f')
    parts = ((75, 188, 2, 333), (401, 512, 2, 333), (145, 312, 411, 505))
    for y0, y1, x0, x1 in parts:
        q = a[y0:y1, x0:x1]
        w = np.clip((q[..., 0] + q[..., 1]) / 2 / 230 - .04, 0, 1)
        eye = (q[..., 2] < 150) & (w < .75)
        n = ink * (1 - w[..., None]) + cream * w[..., None]
        a[y0:y1, x0:x1] = np.where(eye[..., None], q[..., :1] * .6 + q.min(-1, keepdims=True) * .4, n)
    b = cv2.resize(a.clip(0, 255).astype('u1'), None, fx=2, fy=2, interpolation=cv2.INTER_CUBIC)
    for y0, y1, x0, x1 in parts:  # a border in the cloth's colour, as the UV map reaches just outside the parts
        y0, y1, x0, x1 = 2 * y0 + 4, 2 * y1 - 4, 2 * x0 + 5, 2 * x1 - 5
        for Y, X in (((y0 - 3, y0 + 3), (x0 - 9, x1 + 10)), ((y1 - 3, y1 + 14), (x0 - 9, x1 + 10)),
                ((y0, y1), (x0 - 9, x0 + 2)), ((y0, y1), (x1 - 2, x1 + 10))):
            b[Y[0]:Y[1], max(0, X[0]):X[1]] = ink.astype('u1')
    cv2.imwrite(whole, b)
    # the texture for the upper alone: only cloth, no lining
    c = b.copy()
    keep = np.zeros(c.shape[:2], bool)
    keep[:150] = True
    for y0, y1, x0, x1 in parts: keep[2 * y0:2 * y1, 2 * x0:2 * x1] = True
    c[~keep] = ink.astype('u1')
    cv2.imwrite(upper, c)
    return whole, upper
