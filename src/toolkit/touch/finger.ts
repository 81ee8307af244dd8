import { platform } from '@/toolkit/device/platform'

interface FingerListeners {
  onMove: (event: PointerEvent) => void
  /** Called when the finger is released, or when the browser takes it over for scrolling (`pointercancel`). */
  onUp: (event: PointerEvent) => void
  /** Whether `onMove` is called before the listeners of the elements under the finger. */
  capture?: boolean
}

/** The `pointerId` of the finger or mouse that is dragging something. Everything else ignores that pointer. */
let claimedId: number | undefined

export const isClaimed = (finger: PointerEvent) => finger.pointerId === claimedId

/** Reserves a finger for one drag, until the returned function is called. */
export function claimFinger(finger: PointerEvent) {
  claimedId = finger.pointerId
  return () => {
    // Another finger may have been claimed in the meantime.
    if (isClaimed(finger)) claimedId = undefined
  }
}

/** Keeps the browser from scrolling under a claimed finger, which would end the drag with a `pointercancel`. */
const preventScroll = (event: Event) => {
  if (claimedId !== undefined && event.cancelable) event.preventDefault()
}
const NOT_PASSIVE = { passive: false }

/**
 * Safari can only be kept from scrolling by a `touchmove` listener that existed before the touch began. In other
 * browsers, such a listener would delay all scrolling.
 */
export function startScrollPrevention() {
  if (platform() === 'ios') addEventListener('touchmove', preventScroll, NOT_PASSIVE)
}

/** Follows the finger or mouse that caused the `pointerdown` event `down`, until the returned function is called. */
export function followFinger(down: PointerEvent, { onMove, onUp, capture = false }: FingerListeners) {
  const forThisFinger = (listener: (event: PointerEvent) => void) => (event: PointerEvent) => {
    if (event.pointerId === down.pointerId) listener(event)
  }
  let last = down
  const move = forThisFinger((event) => {
    // If the mouse button is released over the browser's own menu, no `pointerup` fires, only a later `pointermove`
    // without a pressed button. End the drag at its last position. The new event has the current time, so the drag's
    // final speed is 0.
    if (event.pointerType === 'mouse' && !(event.buttons & 1))
      return onUp(new PointerEvent('pointercancel', last))
    last = event
    onMove(event)
  })
  // A `pointercancel` event has no coordinates, so use the last known position.
  const up = forThisFinger((event) => onUp(event.type === 'pointercancel' ? last : event))
  // Create a new listener for each finger. `addEventListener` would add a shared listener only once, and the first
  // finger to be released would remove it.
  const onTouchMove = (event: Event) => preventScroll(event)
  addEventListener('pointermove', move, capture)
  addEventListener('pointerup', up)
  addEventListener('pointercancel', up)
  addEventListener('touchmove', onTouchMove, NOT_PASSIVE)
  return () => {
    removeEventListener('pointermove', move, capture)
    removeEventListener('pointerup', up)
    removeEventListener('pointercancel', up)
    removeEventListener('touchmove', onTouchMove)
  }
}
