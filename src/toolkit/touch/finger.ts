interface Finger {
  onMove: (event: PointerEvent) => void
  /** The finger has left, or the browser has taken it for scrolling. */
  onUp: (event: PointerEvent) => void
  /** Before anybody else hears of a movement, so that `onMove` can keep it to itself. */
  first?: boolean
}

/**
 * A strip under the finger would scroll, and the browser take the finger away: while `held`, nothing in `area` does.
 * The returned function ends that.
 */
export function keepFromScrolling(area: HTMLElement | Window, held: () => boolean) {
  const keep = (event: Event) => {
    if (held() && event.cancelable) event.preventDefault()
  }
  area.addEventListener('touchmove', keep, { passive: false })
  return () => area.removeEventListener('touchmove', keep)
}

/** Follows the finger (or the mouse) that came down with `down`; the returned function lets go of it. */
export function followFinger(down: PointerEvent, { onMove, onUp, first = false }: Finger) {
  const only = (listener: (event: PointerEvent) => void) => (event: PointerEvent) => {
    if (event.pointerId === down.pointerId) listener(event)
  }
  let last = down
  const move = only((event) => {
    last = event
    onMove(event)
  })
  // One that the browser takes for scrolling tells no place: it was where it was last seen.
  const up = only((event) => onUp(event.type === 'pointercancel' ? last : event))
  addEventListener('pointermove', move, first)
  addEventListener('pointerup', up)
  addEventListener('pointercancel', up)
  return () => {
    removeEventListener('pointermove', move, first)
    removeEventListener('pointerup', up)
    removeEventListener('pointercancel', up)
  }
}
