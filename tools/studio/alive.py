# Animates a photograph: wind, water, clouds and light move in it. The clip loops seamlessly, except with `rain` and
# `spin`. Needs the apt package python3-opencv.
# /usr/bin/python3 alive.py photo.jpg out.mkv '{"size": [576, 1024], "wind": 2, ...}'
#
# size: [width, height] in pixels; seconds; crop: [x, y, width, height] in fractions of the photograph.
# All positions are fractions of the crop. Areas have soft edges and are written like SVG polygons: 'x,y x,y ...'.
# calm: areas that the wind must not bend; water: areas with waves; wind: its strength in pixels;
# sky: { area, drift }, where `drift` is how far the clouds move per loop, as a fraction of the width;
# light: { at: [x, y], strength }; dust: number of specks; rain: number of drops;
# breath, nod: movements of an animal, each [x, y, radius, pixels, times per loop];
# twitch: movements of its ears, each [x, y, radius, pivot x, pivot y, start in the loop];
# spin: a whirl [x, y, radius, turns]
import cv2, numpy as np, json, subprocess, sys

photo, out, wish = sys.argv[1], sys.argv[2], json.loads(sys.argv[3])
W, H = wish["size"]
FPS, M = 25, 40  # frames per second; margin in pixels, for what sways in from outside the picture
N = int(wish.get("seconds", 7) * FPS)
rng = np.random.default_rng(wish.get("seed", 1))
tau = 2 * np.pi

im = cv2.imread(photo)
h, w = im.shape[:2]
x, y, cw, ch = wish.get("crop", [0, 0, 1, 1])
im = im[round(y * h) : round((y + ch) * h), round(x * w) : round((x + cw) * w)]
im = cv2.resize(im, (W, H), interpolation=cv2.INTER_LANCZOS4 if im.shape[0] < H else cv2.INTER_AREA)
im = cv2.addWeighted(im, 1.2, cv2.GaussianBlur(im, (0, 0), 1.2), -0.2, 0)
gray = cv2.cvtColor(cv2.cvtColor(im, cv2.COLOR_BGR2GRAY), cv2.COLOR_GRAY2BGR)
im = cv2.addWeighted(im, wish.get("saturation", 1), gray, 1 - wish.get("saturation", 1), 0)
big = cv2.copyMakeBorder(im, M, M, M, M, cv2.BORDER_REFLECT_101).astype(np.float32)
yy, xx = np.mgrid[0:H, 0:W].astype(np.float32)

def mask(areas, soft):
    m = np.zeros((H, W), np.float32)
    for area in areas:
        points = np.array([p.split(",") for p in area.split()], float)
        cv2.fillPoly(m, [(points * [W, H]).astype(np.int32)], 1.0)
    return cv2.GaussianBlur(m, (0, 0), soft)

def noise(cell):
    n = rng.standard_normal((H // cell + 3, W // cell + 3)).astype(np.float32)
    return cv2.resize(n, (W, H), interpolation=cv2.INTER_CUBIC)

calm = 1 - mask(wish.get("calm", []), 14)
water = mask(wish.get("water", []), 10)
sky_wish = wish.get("sky")
sky = np.zeros((H, W), np.float32)
if (
    sky_wish
):  # sky: the pixels in its area that are bright in blue; `sheet`: the layer that drifts, with trees painted out
    blue = im[..., 0].astype(np.float32)
    sky = mask([sky_wish["area"]], 24) * np.clip((blue - 150) / 40, 0, 1)
    sure = cv2.erode((sky > 0.97).astype(np.float32), np.ones((5, 5)))
    clouds, have = im * sure[..., None], sure
    sheet = np.zeros_like(clouds)
    left = np.ones((H, W), np.float32)
    for soft in (2, 6, 16, 40, 100):  # from narrow to wide blurs: gaps are filled with the nearest sky
        weight = cv2.GaussianBlur(have, (0, 0), soft)
        part = cv2.GaussianBlur(clouds, (0, 0), soft) / np.maximum(weight, 1e-4)[..., None]
        share = left * np.clip(weight * 2.5, 0, 1) if soft < 100 else left
        sheet += part * share[..., None]
        left = left - share
    sheet = sheet * (1 - sure[..., None]) + im * sure[..., None]
    sheet = cv2.copyMakeBorder(sheet, M, M, M, M, cv2.BORDER_REFLECT_101).astype(np.float32)
leaves = calm * (1 - water) * (1 - sky)

# wind: each patch sways in a phase of its own, and gusts cross the picture
sway, flutter = noise(90), noise(13)
patch, small = noise(60) * 1.6, noise(10) * 2.5
gust = xx / W * 3.2 + yy / H * 1.1 + noise(160) * 0.5
near = 0.55 + 0.75 * (yy / H)
power = wish.get("wind", 1.6)

# fmt: skip
dust = [
    dict(
        p=rng.random(), x=rng.random() * W, y=rng.random() * H, vx=rng.uniform(-0.05, 0.16) * W,
        vy=rng.uniform(-0.16, 0.03) * H, r=rng.choice([1.1, 1.5, 2.2, 3.6, 6.5], p=[0.34, 0.3, 0.2, 0.11, 0.05]),
        k=rng.integers(1, 3),
    )
    for _ in range(wish.get("dust", 0))
]
# Drops close to the camera are longer and faster. As their speeds differ, rain doesn't loop seamlessly.
rain = [(rng.random(), rng.random() * 1.3, rng.uniform(0.35, 1)) for _ in range(wish.get("rain", 0))]
light = wish.get("light")
if light:
    lx, ly = light["at"][0] * W, light["at"][1] * H
    angle = np.arctan2(yy - ly, xx - lx)
    far = np.hypot(xx - lx, yy - ly) / H
    glow = np.exp(-far * 1.5)

encoder = subprocess.Popen(
    ["ffmpeg", "-v", "error", "-y", "-f", "rawvideo", "-pix_fmt", "bgr24", "-s", f"{W}x{H}", "-r", str(FPS), "-i", "-",
     "-c:v", "libx264", "-crf", "8", "-preset", "veryfast", "-pix_fmt", "yuv420p", out],
    stdin=subprocess.PIPE,
)  # fmt: skip

for n in range(N):
    t = n / N
    strength = power * near * leaves * (0.62 + 0.38 * np.sin(tau * (2 * t) - gust))
    dx = strength * (1.5 * np.sin(tau * 2 * t + patch * 2 + sway) + 0.42 * np.sin(tau * 7 * t + small))
    dy = strength * (
        0.5 * np.sin(tau * 2 * t + patch * 2 + sway + 1.3) + 0.38 * np.sin(tau * 6 * t + flutter * 2.5)
    )
    if wish.get("water"):
        dx += water * (
            1.5 * np.sin(tau * (yy / 21 - 5 * t) + sway * 1.5)
            + 0.9 * np.sin(tau * (yy / 9 + xx / 70 - 8 * t) + flutter)
        )
        dy += water * 1.1 * np.sin(tau * (yy / 15 - 6 * t + xx / 130) + sway)
    for cx, cy, r, pixels, times in wish.get("breath", []):  # a flank that rises and falls
        u, v = xx - cx * W, yy - cy * H
        bell = np.exp(-(u * u + v * v) / (2 * (r * W) ** 2)) * pixels / (r * W) * np.sin(tau * times * t)
        dx, dy = dx - u * bell, dy - v * bell
    for cx, cy, r, pixels, times in wish.get("nod", []):
        bell = np.exp(-((xx - cx * W) ** 2 + (yy - cy * H) ** 2) / (2 * (r * W) ** 2)) * pixels
        dx, dy = dx + 0.35 * bell * np.sin(tau * times * t + 1), dy + bell * (
            np.sin(tau * times * t) + 0.4 * np.sin(tau * 5 * t)
        )
    for cx, cy, r, px, py, when in wish.get(
        "twitch", []
    ):  # an ear that flicks twice around the pivot (px, py)
        q = ((t - when) % 1) * N / FPS
        turn = 0.34 * np.sin(tau * 2.6 * q) * np.exp(-q * 2.4) * (1 - np.exp(-q * 30))
        bell = np.exp(-((((xx - cx * W) ** 2 + (yy - cy * H) ** 2) / (2 * (r * W) ** 2)) ** 2)) * turn
        dx, dy = dx - (yy - py * H) * bell, dy + (xx - px * W) * bell
    if wish.get("spin"):  # a storm seen from space, whose eye turns faster than its arms
        cx, cy, r, turns = wish["spin"]
        u, v = xx - cx * W, yy - cy * H
        turn = tau * turns * t * np.exp(-(u * u + v * v) / (2 * (r * W) ** 2))
        dx, dy = dx + u * np.cos(turn) - v * np.sin(turn) - u, dy + u * np.sin(turn) + v * np.cos(turn) - v
    # the camera moves slightly closer and back; the foreground moves more than the background
    zoom = 1 - (0.010 - 0.010 * np.cos(tau * t)) * (0.5 + near * 0.5)
    pan = 3.5 * np.sin(tau * t) * near
    mx = ((xx - W / 2) * zoom + W / 2 + pan + dx + M).astype(np.float32)
    my = ((yy - H * 0.45) * zoom + H * 0.45 + dy + M).astype(np.float32)
    frame = cv2.remap(big, mx, my, cv2.INTER_CUBIC, borderMode=cv2.BORDER_REFLECT_101)
    if sky_wish:  # clouds drift, as two copies of their layer that fade into each other
        drift = sky_wish["drift"] * W
        layers = [
            cv2.remap(
                sheet,
                (mx - drift * q).astype(np.float32),
                my,
                cv2.INTER_LINEAR,
                borderMode=cv2.BORDER_REFLECT_101,
            )
            for q in (t - 0.5, t if t < 0.5 else t - 1)
        ]
        a = np.sin(np.pi * t) ** 2
        s = cv2.remap(sky, mx - M, my - M, cv2.INTER_LINEAR)[..., None]
        frame = frame * (1 - s) + (layers[0] * a + layers[1] * (1 - a)) * s
    if light:
        rays = sum(
            np.sin(angle * k + f * tau * t + p)
            for k, f, p in ((9, 1, 0.3), (15, -1, 2.1), (23, 1, 4.0), (6, -1, 1.2))
        )
        beam = (
            np.clip(rays * 0.25 + 0.28, 0, 1)
            * glow
            * light.get("strength", 0.4)
            * (0.85 + 0.15 * np.sin(tau * t))
        )
        warm = np.array([150, 215, 255], np.float32)
        frame = frame + (255 - frame) * (beam[..., None] * warm / 255)
    if dust:
        layer = np.zeros((H, W), np.float32)
        for d in dust:
            q = (t + d["p"]) % 1
            a = (
                np.sin(np.pi * q) ** 1.5
                * (0.8 if d["r"] < 3 else 0.28)
                * (0.75 + 0.25 * np.sin(tau * d["k"] * 2 * t + d["x"]))
            )
            px = d["x"] + d["vx"] * (q - 0.5) + 9 * np.sin(tau * d["k"] * t + d["y"])
            py = d["y"] + d["vy"] * (q - 0.5)
            cv2.circle(layer, (int(px * 16), int(py * 16)), int(d["r"] * 16), float(a), -1, cv2.LINE_AA, 4)
        layer = cv2.GaussianBlur(layer, (0, 0), 1.1)[..., None]
        frame = frame + (np.array([200, 240, 255], np.float32) - frame) * np.clip(layer, 0, 1)
    if rain:
        layer = np.zeros((H, W), np.float32)
        for x0, y0, close in rain:
            way = (y0 + t * N / FPS * (1.4 + close)) % 1.2 - 0.1
            px, py, long = (x0 * 1.3 - way * 0.25) * W, way * H, close * H / 9
            ends = (int(px * 16), int(py * 16)), (int((px + long * 0.35) * 16), int((py - long) * 16))
            cv2.line(layer, *ends, float(0.1 + 0.28 * close), 1, cv2.LINE_AA, 4)
        layer = cv2.GaussianBlur(layer, (0, 0), 0.7)[..., None]
        frame = frame + (np.array([255, 240, 225], np.float32) - frame) * layer
    encoder.stdin.write(np.clip(frame, 0, 255).astype(np.uint8).tobytes())
encoder.stdin.close()
sys.exit(encoder.wait())
