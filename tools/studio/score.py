# Turns a song, written as chords, tunes and patterns for each instrument, into a MIDI file:
# python3 score.py out.mid '{"tempo": 88, "voices": {...}, "chords": {...}, "tunes": {...}, "form": [...]}'
#
# voices  name: { program (General MIDI, from 0), loud (0 to 127), pan (-60 to 60), room (reverb, 0 to 127), and one of
#           plays   the steps of a bar: 0-5 a note of the chord, from the lowest; * the whole chord; r root; f fifth;
#                   o octave; n a semitone from the next root, to lead to it; - holds the last note; . a rest.
#                   `high` is the MIDI note around which chords are played.
#           beat    { kick: 'x...', ... }: the steps of a bar; x is loud, o is soft
#           sings   true: plays the part's tune; `up` transposes it by semitones; `echo`: beats until it is repeated }
# chords  name: 'D A/C# Bm7 ...', one per bar
# tunes   name: 'f#5*1.5 r*.5 ... | ...': note*beats, with r for a rest and | between bars
# form    the song's parts: ['verse piano bass', 'verse:4 piano flute=chorus', ...]. Each has the name of its chords,
#           optionally the number of bars, and the voices that play; `flute=chorus` plays the tune of another part.
import json, random, re, struct, sys

song = json.loads(sys.argv[2])
random.seed(song.get("seed", 1))
BEATS = song.get("beats", 4)
SWING = song.get("swing", 0)
T = 480
PC = dict(c=0, d=2, e=4, f=5, g=7, a=9, b=11)
KINDS = {
    "": (0, 4, 7), "m": (0, 3, 7), "7": (0, 4, 7, 10), "m7": (0, 3, 7, 10), "maj7": (0, 4, 7, 11),
    "m9": (0, 3, 7, 10, 14), "maj9": (0, 4, 7, 11, 14), "sus2": (0, 2, 7), "sus4": (0, 5, 7), "add9": (0, 4, 7, 14),
    "6": (0, 4, 7, 9), "m6": (0, 3, 7, 9), "13": (0, 4, 10, 21),
}  # fmt: skip
DRUMS = dict(kick=36, rim=37, snare=38, clap=39, hat=42, foot=44, open=46, ride=51, crash=49, tamb=54, shaker=70,
    stick=75)
events = []

def pitch_class(name):
    return (PC[name[0].lower()] + {"#": 1, "b": -1}.get(name[1:2], 0)) % 12

def chord(symbol):
    name, _, bass = symbol.partition("/")
    root, kind = re.fullmatch(r"([A-G][#b]?)(.*)", name).groups()
    root = pitch_class(root)
    return [(root + step) % 12 for step in KINDS[kind]], pitch_class(bass) if bass else root

def near(pc, goal):
    """Returns the note closest to `goal` that has the pitch class `pc` (0 for C to 11 for B)."""
    return goal + (pc - goal + 6) % 12 - 6

def note(channel, pitch, at, length, loud, loose=0.012):
    # Play slightly off the beat, like a human.
    at = max(0, at + random.gauss(0, loose))
    half = at % 1
    if SWING and 0.4 < half < 0.6:
        at += SWING
    loud = max(1, min(127, round(loud + random.gauss(0, 4))))
    events.append((round(at * T), 0x90 | channel, pitch, loud))
    events.append((round((at + max(length, 0.05)) * T), 0x80 | channel, pitch, 0))

def accompany(channel, voice, at, now, after, strum):
    notes, bass = now
    high = voice.get("high", 60)
    loud = voice.get("loud", 70)
    # Keep the notes close to `high`, so that they move by small steps from chord to chord.
    lying = sorted({near(pc, high) for pc in notes})
    low = near(bass, voice.get("low", 40))
    steps = voice["plays"].replace(" ", "")
    step = BEATS / len(steps)
    for place, sign in enumerate(steps):
        if sign in "-.":
            continue
        length = 1
        while place + length < len(steps) and steps[place + length] == "-":
            length += 1
        if sign == "*":
            played = lying
        elif sign.isdigit():
            turn, number = divmod(int(sign), len(lying))
            played = [lying[number] + 12 * turn]
        elif sign == "n":
            goal = near(after[1], low)
            played = [goal + (1 if goal < low else -1)]
        else:
            played = [low + {"r": 0, "f": 7, "o": 12}[sign]]
        accent = 6 if place * step % 2 == 0 else 0
        for number, pitch in enumerate(played):
            note(channel, pitch, at + place * step + number * strum, length * step * 0.97, loud + accent - 3 * number)

def drum(voice, at, last):
    for name, steps in voice["beat"].items():
        steps = steps.replace(" ", "")
        for place, sign in enumerate(steps):
            if sign in "xo":
                loud = voice.get("loud", 80) * (1 if sign == "x" else 0.6)
                note(9, DRUMS[name], at + place * BEATS / len(steps), 0.1, loud, 0.006)
    if last and voice.get("fill"):
        for place in range(4):
            note(9, (38, 38, 45, 41)[place], at + BEATS - 1 + place / 4, 0.1,
                voice.get("loud", 80) * (0.6 + 0.12 * place))

def sing(channel, voice, at, bar):
    loud = voice.get("loud", 84)
    for pitch, start, length in bar:
        for turn in range(3 if voice.get("echo") else 1):
            later = turn * voice.get("echo", 0)
            note(channel, pitch + voice.get("up", 0), at + start + later, length * 0.96,
                loud * 0.45**turn + (5 if start % 2 == 0 else 0), 0.008)

def read(tune):
    bars = []
    for number, text in enumerate(tune.split("|")):
        bar, at = [], 0
        for word in text.split():
            name, length = word.split("*")
            if name != "r":
                bar.append((12 * int(name[-1]) + 12 + PC[name[0]] + {"#": 1, "b": -1}.get(name[1:-1], 0), at,
                    float(length)))
            at += float(length)
        if at != BEATS:
            sys.exit(f"bar {number + 1} has {at} beats: {text}")
        bars.append(bar)
    return bars

chords = {name: [chord(symbol) for symbol in text.split()] for name, text in song["chords"].items()}
tunes = {name: read(text) for name, text in song.get("tunes", {}).items()}
channels = {}
for name, voice in song["voices"].items():
    if "beat" in voice:
        continue
    channel = channels[name] = [c for c in range(16) if c != 9][len(channels)]
    events.append((0, 0xC0 | channel, voice["program"], None))
    for control, value in ((7, 100), (10, 64 + voice.get("pan", 0)), (91, voice.get("room", 50)), (93, 12)):
        events.append((0, 0xB0 | channel, control, value))
events.append((0, 0xB9, 91, 30))

at = 0
bars = []
for text in song["form"]:
    part, *players = text.split()
    name, _, count = part.partition(":")
    count = int(count or len(chords[name]))
    for number in range(count):
        bars.append((chords[name][number % len(chords[name])], name, number, number == count - 1, players))
for place, (now, name, number, last, players) in enumerate(bars):
    after = bars[min(place + 1, len(bars) - 1)][0]
    for player in players:
        who, _, other = player.partition("=")
        voice = song["voices"][who]
        if "beat" in voice:
            drum(voice, at, last)
        elif "plays" in voice:
            accompany(channels[who], voice, at, now, after, 0.03 if voice["program"] in range(24, 29) else 0.008)
        else:
            tune = tunes[other or name]
            sing(channels[who], voice, at, tune[number % len(tune)])
    at += BEATS

# End with the song's first chord, which rings out.
notes, bass = chords[song["form"][0].split()[0].partition(":")[0]][0]
for who in song.get("end", []):
    channel = channels[who]
    note(channel, near(bass, 40), at, BEATS * 1.5, 62)
    for pc in notes:
        note(channel, near(pc, 64), at + 0.05, BEATS * 1.5, 56)
at += BEATS * 2

events.sort(key=lambda event: (event[0], event[1] & 0xF0 == 0x90))

def length(number):
    out = [number & 127]
    while number := number >> 7:
        out.insert(0, (number & 127) | 128)
    return bytes(out)

track = b"\x00\xff\x51\x03" + struct.pack(">I", round(60e6 / song["tempo"]))[1:]
before = 0
for time, status, first, second in events:
    track += length(time - before) + bytes([status, first] if second is None else [status, first, second])
    before = time
track += length(max(0, round(at * T) - before)) + b"\xff\x2f\x00"
with open(sys.argv[1], "wb") as file:
    file.write(b"MThd" + struct.pack(">IHHH", 6, 0, 1, T) + b"MTrk" + struct.pack(">I", len(track)) + track)
