/** The fake clock of the end-to-end tests. It lists all pending timers and frames, with the stack of each request. */
export interface PlaywrightClock {
  __pwClock: { controller: { _timers: Map<number, Timer>; fastForward(ms: number): Promise<void> } }
}

interface Timer {
  type: 'Timeout' | 'Interval' | 'AnimationFrame' | 'IdleCallback'
  delay: number
  func: () => void
  error: Error
}
