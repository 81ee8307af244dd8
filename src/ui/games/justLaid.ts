import { effect, signal } from '@preact/signals'

/**
 * Holds a field that has only just been laid, for the `ms` in which the game waits. One that is laid meanwhile starts the
 * wait anew, which a second `true` would not. Ends with the model that calls it.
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
