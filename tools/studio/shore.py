# The sound of a quiet shore: small waves on pebbles, wind in the trees behind them, and a brook. It loops seamlessly.
# python3 shore.py out.wav 100    (seconds)
import sys, wave
import numpy as np

RATE = 44100
seconds = int(sys.argv[2])
N = RATE * seconds
random = np.random.default_rng(11)
time = np.arange(N) / RATE

def noise(low, high, slope):
    """Returns noise between two frequencies. The higher `slope` is, the quieter are its high tones. It is made of whole
    periods, so it loops seamlessly."""
    frequency = np.fft.rfftfreq(N, 1 / RATE)
    frequency[0] = 1
    band = 1 / (1 + (low / frequency) ** 4) / (1 + (frequency / high) ** 4)
    loudness = band * (frequency / 500) ** -slope
    sound = np.fft.irfft(loudness * np.exp(2j * np.pi * random.random(len(frequency))), N)
    return sound / np.abs(sound).std()

def swell(periods):
    """Returns slow waves between 0 and 1. Each has a whole number of periods, so that they loop seamlessly."""
    sum_ = sum(np.sin(2 * np.pi * (count * time / seconds + random.random())) / (place + 1) for place,
        count in enumerate(periods))
    return (sum_ - sum_.min()) / (sum_.max() - sum_.min())

def breakers(count, delay, rise, fall):
    """Returns the loudness of the waves over time. Each gets loud quickly and fades slowly."""
    loudness = np.zeros(N)
    at = np.arange(count) * seconds / count + places
    for start, height in zip(at, heights):
        gone = (time - start - delay) % seconds
        loudness += height * (1 - np.exp(-((gone / rise) ** 2))) * np.exp(-gone / fall)
    return loudness

WAVES = round(seconds / 8)
places = random.uniform(-1.2, 1.2, WAVES)
heights = random.uniform(0.55, 1, WAVES)

def brook(drops):
    """Returns the sound of bubbles. Each is a short tone whose pitch rises as the bubble bursts."""
    sound = np.zeros(N)
    for _ in range(drops * seconds):
        pitch = 380 * 2 ** random.exponential(0.9)
        length = min(0.09, 26 / pitch)
        moment = np.arange(int(RATE * length * 4)) / RATE
        tone = np.sin(2 * np.pi * pitch * (moment + 1.6 * moment**2)) * np.exp(-moment / length)
        tone *= np.minimum(1, moment / 0.002) * min(1.2, random.exponential(0.4)) * (400 / pitch) ** 0.6
        start = random.integers(N)
        np.add.at(sound, (start + np.arange(len(tone))) % N, tone)
    return sound

def ear():
    surge = noise(60, 420, 0.9) * breakers(WAVES, 0, 1.6, 2.2)
    wash = noise(500, 5200, 0.45) * breakers(WAVES, 0.9, 1.3, 2.6)
    wind = noise(130, 900, 0.8) * (0.35 + 0.65 * swell([3, 5, 8, 13]))
    leaves = noise(1800, 7000, 0.3) * swell([4, 7, 11, 17]) ** 2
    water = noise(300, 2600, 0.5) * 0.05
    return 0.42 * surge + 0.34 * wash + 0.14 * wind + 0.035 * leaves + water + 0.16 * brook(26)

left, right = ear(), ear()
both = np.stack([0.8 * left + 0.2 * right, 0.8 * right + 0.2 * left], axis=1)
both = np.tanh(both / np.abs(both).max() * 1.6) * 0.8
with wave.open(sys.argv[1], 'wb') as file:
    file.setnchannels(2)
    file.setsampwidth(2)
    file.setframerate(RATE)
    file.writeframes((both * 32767).astype('<i2').tobytes())
