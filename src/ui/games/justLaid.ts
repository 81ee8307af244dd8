import { effect, signal } from '@preact/signals'

/**
 * Returns a signal for a newly laid field, which resets itself to `undefined` after `ms`. Until then the game waits.
 * Setting the signal to another field restarts the wait, which setting a flag to `true` again would not. Disposed with
 * the model that calls this function.
 */
export function justLaid<Field>(ms: number, first?: Field) {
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
