import { effect, type Signal, signal } from '@preact/signals'

/** One signal per key, so that a value lasts until the app is closed even if the browser refuses to store it. */
const signals = new Map<string, Signal<unknown>>()

/**
 * Returns a signal whose value is saved in `localStorage`:
 * `const look = persistentSignal('bakery.look', 'system', isLook)`. A stored value that `isValue` rejects, such as one
 * from an older version of the app, is ignored. Without `isValue`, any value of the initial value's type is accepted.
 */
export function persistentSignal<Value>(
  key: string,
  initial: NoInfer<Value>,
  isValue: (stored: unknown) => stored is Value,
): Signal<Value>
export function persistentSignal(key: string, initial: boolean): Signal<boolean>
export function persistentSignal(key: string, initial: string): Signal<string>
export function persistentSignal(
  key: string,
  initial: unknown,
  isValue = (stored: unknown) => typeof stored === typeof initial,
) {
  const existing = signals.get(key)
  if (existing) return existing
  const stored = read(key)
  const choice = signal(isValue(stored) ? stored : initial)
  signals.set(key, choice)
  effect(() => write(key, choice.value))
  return choice
}

function read(key: string): unknown {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null')
  } catch {
    return undefined
  }
}

function write(key: string, value: unknown) {
  try {
    localStorage.setItem(key, JSON.stringify(value))
  } catch {
    // The storage is full, or not allowed in a private window. The value lasts until the app is closed.
  }
}
