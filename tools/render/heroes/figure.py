# The heroes' common build: bones first, then muscles, gloves and boots around them.
from body import clay, fist, ring


def lerp(a, b, t):
    return tuple(a[i] + (b[i] - a[i]) * t for i in range(3))


class Figure:
    """Joints are (x, y, z) in a man ten units high; a side's joints may differ from the other's."""

    def __init__(
        self, bulk=1.0, shoulders=1.85, waist=0.74, elbows=None, hands=None, knees=None, feet=None, legs=1.0
    ):
        self.bulk, self.sh, self.waist, self.legs = bulk, shoulders, waist, legs
        self.shoulder = [(s * shoulders, 0, 6.95) for s in (-1, 1)]
        self.elbow = elbows or [(s * (shoulders + 1.0), 0.2, 5.65) for s in (-1, 1)]
        self.hand = hands or [(s * 1.3, -0.5, 4.5) for s in (-1, 1)]
        self.hip = [(s * 0.52, 0, 4.2) for s in (-1, 1)]
        self.knee = knees or [(s * 0.95, -0.08, 2.45) for s in (-1, 1)]
        self.foot = feet or [(s * 1.3, 0.1, 0.42) for s in (-1, 1)]

    def skin(self, material):
        b, w, sh, g = self.bulk, self.waist, self.sh, self.legs
        k = sh / 1.85
        parts = [
            [(0, 0, 4.75, w, 0.82), (0, 0, 5.35, w * 1.06, 0.82)],
            [
                (-1.0 * k, 0, 6.75, 0.74 * b, 0.85),
                (1.0 * k, 0, 6.75, 0.74 * b, 0.85),
                (0, 0, 5.35, w * 1.03, 0.82),
            ],
            [(0, 0.05, 7.15, 0.5), (0, 0.05, 8.1, 0.4)],
            [(0, 0, 4.2, 0.76 * g, 0.86), (0, 0, 4.75, w, 0.82)],
        ]
        for i, s in enumerate((-1, 1)):
            S, E, H, P, K, F = (
                self.shoulder[i],
                self.elbow[i],
                self.hand[i],
                self.hip[i],
                self.knee[i],
                self.foot[i],
            )
            parts += [
                [
                    (s * 0.34 * k, -0.4, 6.62, 0.46 * b, 0.72),
                    (s * 0.98 * k, -0.34, 6.8, 0.56 * b, 0.72),
                ],  # chest
                [(s * 0.45, 0.05, 7.35, 0.36), (S[0] * 0.85, 0, 7.1, 0.42 * b)],  # from neck to shoulder
                [(*S, 0.68 * b), (*lerp(S, E, 0.28), 0.55 * b)],
                [(*lerp(S, E, 0.2), 0.46 * b), (*E, 0.34 * b)],
                [(*lerp(S, E, 0.58), 0.45 * b)],
                [(*E, 0.35 * b), (*lerp(E, H, 0.32), 0.42 * b), (*lerp(E, H, 0.92), 0.24 * b)],
                [(*P, 0.64 * g, 0.95), (*lerp(P, K, 0.55), 0.55 * g), (*K, 0.38 * g)],  # thigh
                [(*K, 0.38 * g), (*lerp(K, F, 0.35), 0.44 * g), (*F, 0.26 * g)],
                [(s * 0.24, -0.5, 5.45, 0.24), (s * 0.24, -0.46, 4.95, 0.22)],  # belly
            ]
        return clay(parts, material, voxel=0.04, smooth=7)

    def boots(self, material, cuff=None, high=0.6, pointed=False):
        """Up to under the knee."""
        for i, s in enumerate((-1, 1)):
            K, F = self.knee[i], self.foot[i]
            x, y, z = F
            turn = s * (0.12 if pointed else 0.3)
            g = self.legs
            shaft = [
                (*lerp(F, K, high), 0.5 * g),
                (*lerp(F, K, 0.36), 0.44 * g),
                (*lerp(F, K, 0.08), 0.3 * g),
            ]
            foot = [
                (x, y, z, 0.3),
                (x + turn, y - 0.8, z - 0.14, 0.24),
                (x + turn * 0.3, y + 0.12, z - 0.06, 0.32),
            ]
            if pointed:  # of somebody who floats
                foot = [
                    (x, y, z, 0.27),
                    (x + s * 0.06, y + 0.18, z - 0.18, 0.2),
                    (x + s * 0.3, y - 0.45, z - 0.72, 0.15),
                ]
            clay([shaft, foot], material, voxel=0.032, smooth=4, name="boot")
            if cuff:
                ring(lerp(F, K, high + 0.13), 0.47 * g, 0.1 * g, cuff, tilt=(0, s * 9, 0))

    def gloves(self, material, cuff=None, size=0.5, up=None, toward=None, long=0.5):
        for i, s in enumerate((-1, 1)):
            E, H = self.elbow[i], self.hand[i]
            b = self.bulk
            clay(
                [[(*lerp(E, H, 1 - long), 0.47 * b), (*lerp(E, H, 0.94), 0.3 * b)]],
                material,
                voxel=0.03,
                smooth=4,
                name="glove",
            )
            d = toward[i] if toward else tuple(H[n] - E[n] for n in range(3))
            fist(H, size * b, material, toward=d, up=up[i] if up else (0, -1, 0.4))


def strand(points):
    """A lock or a horn: spheres along a way, joined pair by pair."""
    return [[a, b] for a, b in zip(points, points[1:])]
