const SAMPLE_RATE = 8000
const SECONDS = 30
/** Frequencies in Hz. They form an arpeggio with two notes per second. */
const NOTES = [262, 330, 392, 523, 392, 330]

/** Returns a short melody as a WAV file. */
export function melody() {
  const samples = Uint8Array.from({ length: SAMPLE_RATE * SECONDS }, (_, index) => {
    const time = index / SAMPLE_RATE
    const note = NOTES[Math.floor(time * 2) % NOTES.length] as number
    return 128 + 40 * Math.exp(-6 * (time % 0.5)) * Math.sin(2 * Math.PI * note * time)
  })
  const uint32 = (...numbers: number[]) => new Uint32Array(numbers)
  const uint16 = (...numbers: number[]) => new Uint16Array(numbers)
  // Uncompressed (PCM), one channel, 8 bits per sample.
  const format = [uint32(16), uint16(1, 1), uint32(SAMPLE_RATE, SAMPLE_RATE), uint16(1, 8)]
  const parts = ['WAVEfmt ', ...format, 'data', uint32(samples.length), samples]
  return new Blob(['RIFF', uint32(36 + samples.length), ...parts], { type: 'audio/wav' })
}
