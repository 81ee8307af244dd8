import { vi } from 'vitest'

/** Gives a test file a clock of its own, frames included, and the way to let time pass. */
export function ownClock() {
  vi.useFakeTimers()
  vi.stubGlobal('requestAnimationFrame', (draw: FrameRequestCallback) =>
    setTimeout(() => draw(performance.now()), 16),
  )
  return (ms: number) => vi.advanceTimersByTimeAsync(ms)
}
