# Renders the scene in flat colours with thick outlines.
import cv2
from stage import *

# Has to be in the same order as the palette PAL in glossy.py.
FLAT = dict(violet='#8a5cff', lilac='#cdb8ff', pink='#ff5f9e', rose='#ffb3cf', coral='#ff5b4a', orange='#ff9130',
    yellow='#ffcb1f', mint='#1fd6a4', green='#5ccf4b', sky='#47b4ff', blue='#3d63ff', navy='#3a3494', white='#ffffff',
    cream='#fff0d6', ink='#241d4a', teal='#1cc3d4', wood='#f5ac62', gold='#ffc52e', silver='#dde3f5', glass='#dff4ff',
    mist='#e6f3ff')
C = np.array([[0, 0, 0]] + [[int(h[i:i + 2], 16) for i in (1, 3, 5)] for h in FLAT.values()], 'f') / 255
INK = np.array([20, 16, 34], 'f') / 255
disk = lambda r: cv2.getStructuringElement(cv2.MORPH_ELLIPSE, (2 * r + 1, 2 * r + 1))

def draw(inner=14, outer=30):
    job.share = 1
    read = passes('IndexOB', 'IndexMA', 'Normal')
    v = bpy.context.view_layer
    v.use_pass_object_index = v.use_pass_material_index = v.use_pass_normal = True
    expose(1, use_adaptive_sampling=False, max_bounces=0, pixel_filter_type='BOX', filter_width=.01)
    bpy.context.scene.render.film_transparent = True
    bpy.ops.render.render()
    parts, mats, normal = read()
    a = np.dstack([parts[..., :1], mats[..., :1], normal[..., :3]])
    pad = outer + 20
    a = np.pad(a, ((pad, pad), (pad, pad), (0, 0)))
    part, mat, N = a[..., 0].round(), a[..., 1].round().astype(int), a[..., 2:]
    on = part > 0
    L = np.array([-.48, -.62, .62])
    L /= np.linalg.norm(L)
    nl = N @ L
    c = C[mat]
    lum = c.mean(-1, keepdims=True)
    shade = c * np.where(lum > .85, np.array([.86, .85, .97]), np.array([.93, .73, .80]))
    light = c + (1 - c) * .45
    soft = lambda m: (cv2.GaussianBlur(m.astype('f'), (0, 0), 3.5) > .5)[..., None]
    c = np.where(soft(nl < .12), shade, c)
    c = np.where(soft(nl > .93), light, c)
    e = np.zeros(part.shape, 'uint8')
    for ax in (0, 1):
        d = (part != np.roll(part, 1, ax))
        e |= d.astype('uint8')
    lines = cv2.dilate(e, disk(inner))
    sil = cv2.dilate(on.astype('uint8'), disk(outer))
    sil = cv2.morphologyEx(sil, cv2.MORPH_CLOSE, disk(14))
    sm = lambda m, s=6: np.clip((cv2.GaussianBlur(m.astype('f'), (0, 0), s) - .5) * 6 + .5, 0, 1)[..., None]
    k = np.maximum(sm(lines), 1 - on[..., None].astype('f'))
    c = c * (1 - k) + INK * k
    al = sm(sil)
    im = np.dstack([c * al, al]).astype('f')
    ys, xs = np.where(al[..., 0] > .01)
    x0, x1, y0, y1 = xs.min(), xs.max(), ys.min(), ys.max()
    m = int(max(x1 - x0, y1 - y0) * 1.03)
    o = np.zeros((m, m, 4), 'f')
    oy, ox = (m - y1 + y0) // 2, (m - x1 + x0) // 2
    o[oy:oy + y1 - y0, ox:ox + x1 - x0] = im[y0:y1, x0:x1]
    o = cv2.resize(o, (512, 512), interpolation=cv2.INTER_AREA)
    o[..., :3] /= np.maximum(o[..., 3:], 1e-3)
    done(o.clip(0, 1))
