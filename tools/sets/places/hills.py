"""The height map of the striped hills, simulated as land that rises while rivers erode it."""
import cv2
from stage import *

SIZE = 900  # metres
WORK = shelf('hills')
G = np.random.default_rng(3)

def noise(n, f, octaves, gain=.5):
    out, amp = np.zeros((n, n), 'f'), 1
    for o in range(octaves):
        out += amp * cv2.resize(G.standard_normal((int(f * 2 ** o) + 2,) * 2).astype('f'), (n, n),
            interpolation=cv2.INTER_CUBIC)
        amp *= gain
    return out

def carve(h, up, steps, cut, soft):
    n = len(h)
    np.concatenate([h.ravel(), up.ravel()]).astype('f').tofile(f'{WORK}/a.f32')
    subprocess.run([f'{WORK}/rivers', f'{WORK}/a.f32', f'{WORK}/b.f32', str(n), str(steps), str(cut), str(soft)],
        check=True)
    return np.fromfile(f'{WORK}/b.f32', 'f').reshape(n, n)

def hills():
    """Returns the height map, in metres. It takes a minute to compute, so it is cached on disk."""
    file = f'{WORK}/hills.npy'
    if os.path.exists(file): return np.load(file)
    subprocess.run(['cc', '-O3', '-o', f'{WORK}/rivers', f'{TOOLS}/sets/places/rivers.c', '-lm'], check=True)
    n = 512
    y = np.mgrid[0:n, 0:n][0] / n
    up = (.25 + .75 * y ** 1.2) * np.clip(1 + .45 * noise(n, 4, 2), .15, 3) * .5
    h = carve(noise(n, 6, 4) * 2, up, 170, .030, .035)
    for n, steps, cut, soft in ((1024, 40, .020, .08), (2048, 18, .020, .05)):
        h = cv2.resize(h, (n, n), interpolation=cv2.INTER_CUBIC) * 2 + noise(n, n / 10, 3) * .25
        h = carve(h, cv2.resize(up, (n, n)), steps, cut, soft)
    h = h * SIZE / n
    np.save(file, h.astype('f'))
    return h.astype('f')
