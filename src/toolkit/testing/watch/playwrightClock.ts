/** Playwright's fake clock in `window`. It lists all pending timers and frames, each with its caller's stack trace. */
export interface PlaywrightClock {
  __pwClock: { controller: { _timers: Map<number, Timer>; fastForward(ms: number): Promise<void> } }
}

interface Timer {
  type: 'Timeout' | 'Interval' | 'AnimationFrame' | 'IdleCallback'
  delay: number
  func: () => void
  error: Error
}
