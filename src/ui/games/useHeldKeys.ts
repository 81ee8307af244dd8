import { useEffect } from 'preact/hooks'

/** Calls `onChange` with all keys that are held down, each time a key is pressed or released. */
export function useHeldKeys(onChange: (held: ReadonlySet<string>) => void) {
  useEffect(() => {
    const held = new Set<string>()
    const onKey = ({ type, key, repeat }: KeyboardEvent) => {
      if (repeat) return
      if (type === 'keydown') held.add(key)
      else held.delete(key)
      onChange(held)
    }
    // No `keyup` arrives for a key released while another window has the focus, so `blur` releases all keys.
    const releaseAll = () => {
      held.clear()
      onChange(held)
    }
    addEventListener('keydown', onKey)
    addEventListener('keyup', onKey)
    addEventListener('blur', releaseAll)
    return () => {
      removeEventListener('keydown', onKey)
      removeEventListener('keyup', onKey)
      removeEventListener('blur', releaseAll)
    }
  }, [])
}
