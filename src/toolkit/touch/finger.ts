import { platform } from '@/toolkit/device/platform'

interface Finger {
  onMove: (event: PointerEvent) => void
  /** The finger has left, or the browser has taken it for scrolling. */
  onUp: (event: PointerEvent) => void
  /** Hears of a movement before what lies under the finger does. */
  first?: boolean
}

/** The finger (or the mouse) that moves something: whatever else could follow it leaves it alone. */
let taken: number | undefined

export const isTaken = (finger: PointerEvent) => finger.pointerId === taken

/** Takes a finger for a drag, until the returned function is called. */
export function take(finger: PointerEvent) {
  taken = finger.pointerId
  return () => {
    // Another one may have been taken since.
    if (isTaken(finger)) taken = undefined
  }
}

/** A strip under a taken finger would scroll, and the browser take the finger away. */
const keepStill = (event: Event) => {
  if (taken !== undefined && event.cancelable) event.preventDefault()
}
const ACTIVE = { passive: false }

/** Safari heeds only a listener that was there before the finger came down. Elsewhere it would hold up each scrolling. */
export function startHolding() {
  if (platform() === 'ios') addEventListener('touchmove', keepStill, ACTIVE)
}

/** Follows the finger (or the mouse) that came down with `down`; the returned function lets go of it. */
export function followFinger(down: PointerEvent, { onMove, onUp, first = false }: Finger) {
  const only = (listener: (event: PointerEvent) => void) => (event: PointerEvent) => {
    if (event.pointerId === down.pointerId) listener(event)
  }
  let last = down
  const move = only((event) => {
    // A mouse that is let go over the browser's own menu tells no page so, and comes back from elsewhere. What it dragged
    // is at rest by then: the new event has the time of now.
    if (event.pointerType === 'mouse' && !(event.buttons & 1))
      return onUp(new PointerEvent('pointercancel', last))
    last = event
    onMove(event)
  })
  // One that the browser takes for scrolling tells no place: it was where it was last seen.
  const up = only((event) => onUp(event.type === 'pointercancel' ? last : event))
  // One for each finger: a shared one would be added once, and go with the first finger that leaves.
  const keep = (event: Event) => keepStill(event)
  addEventListener('pointermove', move, first)
  addEventListener('pointerup', up)
  addEventListener('pointercancel', up)
  addEventListener('touchmove', keep, ACTIVE)
  return () => {
    removeEventListener('pointermove', move, first)
    removeEventListener('pointerup', up)
    removeEventListener('pointercancel', up)
    removeEventListener('touchmove', keep)
  }
}
