import { effect, signal } from '@preact/signals'

/**
 * Returns a signal that resets itself to `undefined` after `ms`. The games set it to each new field, and pause until
 * the reset. Setting it to another field restarts the pause, which setting a flag to `true` again would not do.
 * Disposed with the model that calls this function.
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
