import { effect, signal } from '@preact/signals'

/**
 * Returns a signal that resets itself to `undefined` after `ms`. The games store each new playing field in it, and
 * pause until the reset. With a boolean, a second field during the pause wouldn't restart the pause, because setting
 * `true` again doesn't change the signal. Disposed with the model that calls this function.
 */
export function autoReset<Field>(ms: number, first?: Field) {
  const field = signal(first)
  effect(() => {
    if (!field.value) return
    const timer = setTimeout(() => {
      field.value = undefined
    }, ms)
    return () => clearTimeout(timer)
  })
  return field
}
