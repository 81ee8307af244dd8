import { effect, type Signal, signal } from '@preact/signals'

/** One for each key, so that a choice also lasts for the run where the browser refuses to store it. */
const known = new Map<string, Signal<unknown>>()

/**
 * A small choice that the browser keeps: `const look = lasting('bakery.look', 'system', isLook)`. What is stored
 * and no such value (any more) counts as none. Without a check, anything of the initial value's own type will do.
 */
export function lasting<Value>(
  key: string,
  initial: NoInfer<Value>,
  isValue: (stored: unknown) => stored is Value,
): Signal<Value>
export function lasting(key: string, initial: boolean): Signal<boolean>
export function lasting(key: string, initial: string): Signal<string>
export function lasting(
  key: string,
  initial: unknown,
  isValue = (stored: unknown) => typeof stored === typeof initial,
) {
  const there = known.get(key)
  if (there) return there
  const stored = read(key)
  const choice = signal(isValue(stored) ? stored : initial)
  known.set(key, choice)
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
    // Full, or refused in a private window: it lasts as long as the page.
  }
}
