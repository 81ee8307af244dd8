import { useEffect } from 'preact/hooks'

/** Tells which keys are held down, each time that one is pressed or let go. */
export function useHeldKeys(onChange: (held: ReadonlySet<string>) => void) {
  useEffect(() => {
    const held = new Set<string>()
    const onKey = ({ type, key, repeat }: KeyboardEvent) => {
      if (repeat) return
      if (type === 'keydown') held.add(key)
      else held.delete(key)
      onChange(held)
    }
    // A key let go in another window is never heard of.
    const letGo = () => {
      held.clear()
      onChange(held)
    }
    addEventListener('keydown', onKey)
    addEventListener('keyup', onKey)
    addEventListener('blur', letGo)
    return () => {
      removeEventListener('keydown', onKey)
      removeEventListener('keyup', onKey)
      removeEventListener('blur', letGo)
    }
  }, [])
}
