import { useEffect } from 'preact/hooks'
import type { SnackDirection } from './rules'

/** Of several keys held down at once, the first in this order counts. */
const arrows: readonly [key: string, direction: SnackDirection][] = [
  ['ArrowLeft', 'left'],
  ['ArrowRight', 'right'],
  ['ArrowUp', 'up'],
  ['ArrowDown', 'down'],
]

export function useArrowKeys(onTurn: (direction: SnackDirection) => void) {
  useEffect(() => {
    const held = new Set<string>()
    const onKey = (event: KeyboardEvent) => {
      if (event.type === 'keydown') held.add(event.key)
      else held.delete(event.key)
      const first = arrows.find(([key]) => held.has(key))
      if (!first) return
      onTurn(first[1])
    }
    // A key let go in another window is never heard of.
    const letGo = () => held.clear()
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
