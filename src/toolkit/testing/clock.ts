import { vi } from 'vitest'

/** Replaces timers and animation frames with fake ones. Returns a function that advances the fake time. */
export function fakeClock() {
  vi.useFakeTimers()
  vi.stubGlobal('requestAnimationFrame', (draw: FrameRequestCallback) =>
    setTimeout(() => draw(performance.now()), 16),
  )
  return (ms: number) => vi.advanceTimersByTimeAsync(ms)
}
