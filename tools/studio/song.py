# Composes a calm tune for electric piano, bass, pad, vibraphone and drums, as a MIDI file:
# python3 song.py out.mid '{"seed": 7, "tempo": 78, "bars": 24, "instruments": [4, 32, 89, 11],
#   "chords": [[57, 60, 64, 67], ...]}'
import json, random, struct, sys

wish = json.loads(sys.argv[2]) if len(sys.argv) > 2 else {}
random.seed(wish.get("seed", 7))

def vl(n):
    b = [n & 127]
    n >>= 7
    while n:
        b.insert(0, (n & 127) | 128)
        n >>= 7
    return bytes(b)

T = 480
ev = []

def note(ch, p, t, d, v):
    ev.append((int(t * T), 0x90 | ch, p, v))
    ev.append((int((t + d) * T), 0x80 | ch, p, 0))

# by default electric piano, acoustic bass, warm pad, vibraphone (General MIDI)
prog = dict(enumerate(wish.get("instruments", [4, 32, 89, 11])))
for c, p in prog.items():
    ev.append((0, 0xC0 | c, p, None))
ch = wish.get("chords", [[57, 60, 64, 67], [53, 57, 60, 64], [48, 55, 59, 64], [55, 59, 62, 66]])  # Am7 Fmaj7 Cmaj7 G
bars = wish.get("bars", 24)
for b in range(bars):
    c = ch[b % len(ch)]
    t = b * 4
    for k in c:
        note(0, k, t + random.random() * 0.02, 1.9, 58 + random.randint(-5, 5))
        note(0, k, t + 2.5, 1.3, 46)
        if b >= 4:
            note(2, k + 12, t, 3.95, 38)
    r = c[0] - 24 if c[0] > 50 else c[0] - 12
    for s, d, v in ((0, 1.4, 84), (1.5, 0.4, 62), (2.5, 1.2, 74)):
        note(1, r, t + s, d, v)
    if b >= 2:
        for s in (0, 2.5):
            note(9, 36, t + s, 0.2, 92)
        for s in (1, 3):
            note(9, 38, t + s, 0.2, 72)
        for i in range(8):
            note(9, 42, t + i * 0.5 + (0.08 if i % 2 else 0), 0.1, 48 + (10 if i % 2 == 0 else 0))
    if b >= 8:
        sc = [69, 72, 74, 76, 79, 81]
        x = 0
        while x < 3.6:
            d = random.choice([0.5, 0.5, 1, 1.5])
            if random.random() < 0.7:
                note(3, random.choice(sc), t + x, d * 0.9, 60 + random.randint(-8, 8))
            x += d
ev.sort(key=lambda e: (e[0], e[1] & 0xF0 == 0x90))
tr = b"\x00\xff\x51\x03" + struct.pack(">I", int(60e6 / wish.get("tempo", 78)))[1:]
last = 0
for t, s, a, v in ev:
    tr += vl(t - last) + bytes([s, a] if v is None else [s, a, v])
    last = t
tr += b"\x00\xff\x2f\x00"
open(sys.argv[1], "wb").write(
    b"MThd" + struct.pack(">IHHH", 6, 0, 1, T) + b"MTrk" + struct.pack(">I", len(tr)) + tr
)
