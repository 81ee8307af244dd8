import { directionSign } from '@/toolkit/touch/direction'
import { SLOP } from '@/toolkit/touch/drag'
import { claimFinger, followFinger, isClaimed } from '@/toolkit/touch/finger'
import { speedTracker } from '@/toolkit/touch/speed'

/** Width in px of the area at the leading edge where a swipe has to start to go back or to open a drawer. */
const EDGE_WIDTH = 24
/** How far in px a finger may move up or down before the swipe starts. If it moves further, there is no swipe. */
const MAX_VERTICAL_MOVE = 12
/** Speed in px/ms above which only the direction of the swipe counts, not its distance. */
const FLICK = 0.5

/** Whether a page or panel closes when released. `pulled` and `speed` (px/ms) are positive in the closing direction. */
export function closesOnRelease(pulled: number, speed: number, size: number) {
  if (Math.abs(speed) > FLICK) return speed > 0
  return pulled > size / 2
}

interface EdgeSwipe {
  onStart?: () => void
  /** `pulled` is the distance in px that the finger has moved away from the edge since it came down. */
  onMove: (pulled: number) => void
  /** `speed` is in px/ms. After a `pointercancel`, `pulled` and `speed` are 0. */
  onRelease: (pulled: number, speed: number) => void
}

/**
 * Follows a swipe from the leading edge of `area` that begins with the `pointerdown` event `down`. The swipe takes
 * precedence over any other drag there.
 */
export function followEdgeSwipe(
  down: PointerEvent,
  area: Element,
  { onStart, onMove, onRelease }: EdgeSwipe,
) {
  const box = area.getBoundingClientRect()
  const forward = directionSign(area)
  if ((forward > 0 ? down.clientX - box.left : box.right - down.clientX) > EDGE_WIDTH) return
  const speedAt = speedTracker(down)
  const pulledTo = (event: PointerEvent) => Math.max(0, forward * (event.clientX - down.clientX))
  let releaseFinger: (() => void) | undefined

  const stopFollowing = followFinger(down, {
    capture: true,
    onMove(event) {
      const pulled = pulledTo(event)
      if (!releaseFinger) {
        if (isClaimed(down) || Math.abs(event.clientY - down.clientY) > MAX_VERTICAL_MOVE)
          return stopFollowing()
        if (pulled < SLOP) return
        releaseFinger = claimFinger(down)
        area.setPointerCapture(down.pointerId)
        onStart?.()
      }
      speedAt(event)
      onMove(pulled)
    },
    onUp(event) {
      stopFollowing()
      if (!releaseFinger) return
      releaseFinger()
      if (event.type === 'pointerup') onRelease(pulledTo(event), forward * speedAt(event).x)
      else onRelease(0, 0)
    },
  })
  return () => {
    stopFollowing()
    releaseFinger?.()
  }
}
