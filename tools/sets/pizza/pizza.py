# Cuts the pizza and some toppings out of a photograph. Writes PNG files with alpha: pizza-full, pizza-base (with cheese
# only), salami-1 to salami-5, basil-1 to basil-5.
# Usage: /usr/bin/python3 pizza.py we-love-pizza.jpg OUTDIR
# It needs the apt package python3-opencv, which only the system's Python finds.
import cv2, numpy as np, sys

src = cv2.imread(sys.argv[1])
out = sys.argv[2]
k0 = src.shape[1] / 1343
k = 1.5
im = cv2.resize(src, (round(1343 * k), round(src.shape[0] / k0 * k)), interpolation=cv2.INTER_AREA)
cx, cy, N, R = 505 * k, 462 * k, 2048, int(500 * k)
rng = np.random.default_rng(4)

def grab(p, m, n=4):
    b, f = np.zeros((1, 65)), np.zeros((1, 65))
    cv2.grabCut(p, m, None, b, f, n, cv2.GC_INIT_WITH_MASK)
    return (((m == 1) | (m == 3)) * 255).astype(np.uint8)

m = np.zeros(im.shape[:2], np.uint8)
for r, v in ((494, 2), (476, 3), (430, 1)):
    cv2.circle(m, (int(cx), int(cy)), int(r * k), v, -1)
fg = cv2.morphologyEx(grab(im, m, 3), cv2.MORPH_OPEN, np.ones((25, 25), np.uint8))
F = cv2.WARP_POLAR_LINEAR
pol, pm = cv2.warpPolar(im, (R, N), (cx, cy), R, F), cv2.warpPolar(fg, (R, N), (cx, cy), R, F)
edge = np.array([np.where(r > 127)[0].max() if (r > 127).any() else 0 for r in pm], float)
th = np.arange(N) / N * 2 * np.pi
sn = np.sin(th)
lim = np.where(
    sn > 1e-6,
    (im.shape[0] - 2 - cy) / np.maximum(sn, 1e-6),
    np.where(sn < -1e-6, (cy - 2) / np.maximum(-sn, 1e-6), 1e9),
)
bad = edge >= lim - 4  # where the photo cuts the crust off
i = np.arange(N)
e = np.interp(i, i[~bad], edge[~bad])
e = cv2.GaussianBlur(np.tile(e, 3).reshape(-1, 1).astype(np.float32), (1, 61), 0)[N : 2 * N, 0]
rad = np.where(bad, np.minimum(e, lim - 6), e - 3)
nor = cv2.remap(
    pol,
    (rad[:, None] * np.arange(1000)[None] / 1000).astype(np.float32),
    np.repeat(i.astype(np.float32)[:, None], 1000, 1),
    cv2.INTER_CUBIC,
)
S = 1100
c = S / 2
yy, xx = np.mgrid[0:S, 0:S].astype(np.float32)
dx, dy = xx - c, yy - c
an = np.arctan2(dy, dx)
q = np.hypot(dx, dy) / (c * 0.965 * (1 + 0.012 * np.sin(an * 3 + 1) + 0.008 * np.sin(an * 7)))
full = cv2.remap(
    np.vstack([nor, nor[:1]]),
    (q * 1000).clip(0, 999).astype(np.float32),
    ((an % (2 * np.pi)) / (2 * np.pi) * N).astype(np.float32),
    cv2.INTER_CUBIC,
)
alpha = (np.clip((1 - q) * c / 2, 0, 1) * 255).astype(np.uint8)
cv2.imwrite(f"{out}/pizza-full.png", np.dstack([full, alpha]))
hsv, lab = cv2.cvtColor(full, cv2.COLOR_BGR2HSV), cv2.cvtColor(full, cv2.COLOR_BGR2LAB).astype(
    int
)
# The toppings' pixels: dark, red or green.
t = (
    (
        (hsv[..., 2] < 105)
        | ((lab[..., 1] > 168) & (lab[..., 2] < 178))
        | ((lab[..., 1] < 132) & (hsv[..., 2] < 170))
    )
    & (q < 0.84)
).astype(np.uint8) * 255
t = cv2.dilate(cv2.morphologyEx(t, cv2.MORPH_OPEN, np.ones((5, 5))), np.ones((17, 17)))
P = 96
ii = cv2.integral((t > 0).astype(np.uint8))
clean = [
    (y, x)
    for y in range(0, S - P, 12)
    for x in range(0, S - P, 12)
    if q[y : y + P, x : x + P].max() < 0.8
    and ii[y + P, x + P] - ii[y, x + P] - ii[y + P, x] + ii[y, x] < P * P * 0.02
]
acc, w, win = (
    np.zeros((S, S, 3), np.float32),
    np.full((S, S), 1e-6, np.float32),
    np.outer(np.hanning(P), np.hanning(P)).astype(np.float32) ** 0.5 + 1e-3,
)
# Cover the pizza with cheese: at each place, use the patch without toppings that fits its neighbours best.
for y in range(0, S - P, P // 2):
    for x in range(0, S - P, P // 2):
        cur, wm = acc[y : y + P, x : x + P] / w[y : y + P, x : x + P, None], w[y : y + P, x : x + P] > 0.01
        best = min(
            (
                full[a : a + P, b : b + P].astype(np.float32)
                for a, b in (clean[j] for j in rng.integers(0, len(clean), 160))
            ),
            key=lambda p: ((p - cur) ** 2).sum(2)[wm].mean() if wm.any() else 0,
        )
        acc[y : y + P, x : x + P] += best * win[..., None]
        w[y : y + P, x : x + P] += win
inn = np.clip((0.8 - q) / 0.08, 0, 1)[..., None]
o = (full * (1 - inn) + acc / w[..., None] * inn).clip(0, 255).astype(np.uint8)
cv2.imwrite(
    f"{out}/pizza-base.png",
    np.dstack(
        [
            cv2.inpaint(o, ((t > 0) & (q < 0.86) & (q > 0.7)).astype(np.uint8) * 255, 7, cv2.INPAINT_TELEA),
            alpha,
        ]
    ),
)
for name, inner, L in (
    (
        "salami",
        0.78,
        (
            (710, 415, 45, 28, 0),
            (697, 540, 42, 30, -10),
            (474, 287, 36, 48, 0),
            (560, 652, 37, 48, -10),
            (628, 275, 50, 38, -25),
        ),
    ),
    (
        "basil",
        0.5,
        (
            (690, 605, 22, 22, 0),
            (268, 488, 20, 28, 0),
            (887, 530, 20, 17, 0),
            (634, 406, 19, 18, 0),
            (557, 586, 22, 14, 0),
        ),
    ),
):
    for n, (x, y, rx, ry, a) in enumerate(L, 1):
        r = int(max(rx, ry) * k0 * 1.35)
        X, Y = int(x * k0), int(y * k0)
        p = src[Y - r : Y + r, X - r : X + r].copy()
        m = np.zeros(p.shape[:2], np.uint8)
        for s, v in ((1.12, 2), (1, 3), (inner, 1)):
            cv2.ellipse(m, (r, r), (int(rx * k0 * s), int(ry * k0 * s)), a, 0, 360, v, -1)
        cv2.imwrite(
            f"{out}/{name}-{n}.png",
            np.dstack(
                [
                    p,
                    cv2.GaussianBlur(
                        cv2.morphologyEx(grab(p, m), cv2.MORPH_OPEN, np.ones((9, 9))), (0, 0), 2.2
                    ),
                ]
            ),
        )
