import { useSignal, useSignalEffect } from '@preact/signals'

/**
 * Counts down whole seconds to 0, then calls `onEnd`. Reads the system clock, as timers pause while the phone sleeps.
 */
export function useCountdown(seconds: number, onEnd?: () => void) {
  const left = useSignal(seconds)
  const runs = useSignal(1)
  useSignalEffect(() => {
    runs.value
    left.value = seconds
    const start = Date.now()
    const timer = setInterval(() => {
      left.value = Math.max(0, seconds - Math.round((Date.now() - start) / 1000))
      if (left.value) return
      clearInterval(timer)
      onEnd?.()
    }, 1000)
    return () => clearInterval(timer)
  })
  return {
    left,
    restart() {
      runs.value++
    },
  }
}
