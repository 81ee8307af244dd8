interface Finger {
  onMove: (event: PointerEvent) => void
  /** The finger has left, or the browser has taken it for scrolling. */
  onUp: (event: PointerEvent) => void
  /** Before anybody else hears of a movement, so that `onMove` can keep it to itself. */
  first?: boolean
}

/** Follows the finger (or the mouse) that came down with `down`; the returned function lets go of it. */
export function followFinger(down: PointerEvent, { onMove, onUp, first = false }: Finger) {
  const only = (listener: (event: PointerEvent) => void) => (event: PointerEvent) => {
    if (event.pointerId === down.pointerId) listener(event)
  }
  const move = only(onMove)
  const up = only(onUp)
  addEventListener('pointermove', move, first)
  addEventListener('pointerup', up)
  addEventListener('pointercancel', up)
  return () => {
    removeEventListener('pointermove', move, first)
    removeEventListener('pointerup', up)
    removeEventListener('pointercancel', up)
  }
}
