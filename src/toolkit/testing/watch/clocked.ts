/** The clock that walks run with knows every timer and frame to come, and who asked for it. */
export interface Clocked {
  __pwClock: { controller: { _timers: Map<number, Timer>; fastForward(ms: number): Promise<void> } }
}

interface Timer {
  type: 'Timeout' | 'Interval' | 'AnimationFrame' | 'IdleCallback'
  delay: number
  func: () => void
  error: Error
}
