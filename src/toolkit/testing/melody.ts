const RATE = 8000
const SECONDS = 30
/** Frequencies in Hz. They go up and down a chord, two notes a second. */
const NOTES = [262, 330, 392, 523, 392, 330]

/** Returns a short melody as a WAV file. */
export function melody() {
  const samples = Uint8Array.from({ length: RATE * SECONDS }, (_, at) => {
    const time = at / RATE
    const note = NOTES[Math.floor(time * 2) % NOTES.length] as number
    return 128 + 40 * Math.exp(-6 * (time % 0.5)) * Math.sin(2 * Math.PI * note * time)
  })
  const long = (...numbers: number[]) => new Uint32Array(numbers)
  const short = (...numbers: number[]) => new Uint16Array(numbers)
  // Uncompressed (PCM), one channel, 8 bits per sample.
  const format = [long(16), short(1, 1), long(RATE, RATE), short(1, 8)]
  const parts = ['WAVEfmt ', ...format, 'data', long(samples.length), samples]
  return new Blob(['RIFF', long(36 + samples.length), ...parts], { type: 'audio/wav' })
}
