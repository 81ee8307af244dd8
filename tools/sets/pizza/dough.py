# Removes the toppings from a photograph of a pizza, and writes the bare pizza in four colours: dough-cheese.png,
# dough-red.png, dough-white.png and dough-gold.png.
# Usage: /usr/bin/python3 dough.py pizza-full.png OUTDIR (needs the apt package python3-opencv)
import cv2, numpy as np, sys

full = cv2.imread(sys.argv[1], -1)
out = sys.argv[2]
S, c = full.shape[0], full.shape[0] / 2
yy, xx = np.mgrid[0:S, 0:S].astype(np.float32)
dx, dy = xx - c, yy - c
q = np.hypot(dx, dy) / (c * 0.965)

# Mirror the pizza outwards at its edge, so that the inpainting below finds nothing but pizza to copy.
inside = np.where(q > 0.93, np.maximum(0.2, 1.86 - q), q) / np.maximum(q, 1e-3)
im = cv2.remap(
    full[..., :3], (c + dx * inside).astype(np.float32), (c + dy * inside).astype(np.float32), cv2.INTER_CUBIC
)

hsv, lab = cv2.cvtColor(im, cv2.COLOR_BGR2HSV), cv2.cvtColor(im, cv2.COLOR_BGR2LAB).astype(int)
thin = cv2.morphologyEx(hsv[..., 2], cv2.MORPH_BLACKHAT, np.ones((15, 15)))
top = (
    (
        (cv2.GaussianBlur(hsv[..., 2], (0, 0), 2) < 128)
        | (thin > 62)
        | ((lab[..., 1] > 160) & (lab[..., 2] < 182))
        | ((lab[..., 1] < 131) & (hsv[..., 1] > 85))
    )
    & (q < 0.8)
).astype(np.uint8) * 255
top = cv2.morphologyEx(top, cv2.MORPH_OPEN, np.ones((4, 4)))
top = cv2.dilate(top, cv2.getStructuringElement(cv2.MORPH_ELLIPSE, (21, 21)))
lab8 = cv2.cvtColor(im, cv2.COLOR_BGR2LAB)
clean = lab8.copy()
cv2.setRNGSeed(7)
cv2.xphoto.inpaint(lab8, 255 - top, clean, cv2.xphoto.INPAINT_SHIFTMAP)
clean = cv2.cvtColor(clean, cv2.COLOR_LAB2BGR)
clean = np.where(q[..., None] < 0.86, clean, im).astype(np.float32)

light = cv2.cvtColor(clean.astype(np.uint8), cv2.COLOR_BGR2LAB)[..., :1].astype(np.float32) / 255
middle = np.clip((0.83 - q) / 0.1, 0, 1)[..., None]

def tones(stops):
    """Colours the pizza by its brightness. `stops`: the colours from dark to bright, as RRGGBB."""
    at = np.linspace(0, 1, len(stops))
    rgb = np.array([[int(s[i : i + 2], 16) for i in (4, 2, 0)] for s in stops], float)
    return np.concatenate([np.interp(light, at, rgb[:, k]) for k in range(3)], 2)

rng = np.random.default_rng(3)
cloud = sum(
    cv2.resize(rng.standard_normal((n, n)).astype(np.float32), (S, S), interpolation=cv2.INTER_CUBIC) * w
    for n, w in ((9, 1), (18, 0.7), (40, 0.35))
)[..., None]
islands = 1 / (1 + np.exp(-(cloud * 2.2 + (light - 0.74) * 18)))

cheese = (
    clean * (1 - middle * 0.35)
    + tones(("3a1606", "8a3c10", "cf7c28", "f0bd62", "fbe3a6", "fff6df")) * middle * 0.35
)
sauce = tones(("1f0301", "5c0c04", "a31d0a", "cc3516", "e2582c", "f39a6a"))
red = sauce * (1 - islands * 0.85) + cheese * islands * 0.85
white = tones(("4a2a10", "96602a", "d0a05c", "edd09a", "faecca", "fffaf0"))
gold = tones(("4a1a04", "a04a0c", "dd8420", "f6b548", "fdd68a", "fff1cf"))
crust = clean * 0.5 + tones(("4a200a", "a1561a", "d78c34", "efb35c", "f8d38c", "fff0cf")) * 0.5  # less burnt
for name, look in (("cheese", cheese), ("red", red), ("white", white), ("gold", gold)):
    look = crust * (1 - middle) + look * middle
    cv2.imwrite(f"{out}/dough-{name}.png", np.clip(look, 0, 255).astype(np.uint8))
