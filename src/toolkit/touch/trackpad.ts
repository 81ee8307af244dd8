/** Shortest time without events between two swipes. A trackpad sends events long after the fingers have left it. */
const MIN_PAUSE_MS = 280
/** px that the fingers have to move before their movement counts as a swipe. */
const MIN_SWIPE_DISTANCE = 20

type Movement = Pick<WheelEvent, 'deltaX' | 'deltaY' | 'timeStamp'>

/** State of the current swipe. */
let lastEventTime = Number.NEGATIVE_INFINITY
let distance = 0
let reportedDirection = 0

/**
 * Detects horizontal swipes with two fingers on a trackpad. Returns the direction (the sign of `deltaX`) once per
 * swipe, otherwise 0, and `undefined` for vertical movements. All elements share one state, so a swipe that has turned
 * one page doesn't also turn another one that appears under the pointer.
 */
export function readSwipe({ deltaX, deltaY, timeStamp }: Movement) {
  if (Math.abs(deltaX) <= Math.abs(deltaY)) {
    // Fingers that scroll vertically also drift sideways a little, which must not add up to a swipe.
    distance = 0
    return
  }
  if (timeStamp - lastEventTime > MIN_PAUSE_MS) reportedDirection = 0
  if (timeStamp - lastEventTime > MIN_PAUSE_MS || distance * deltaX < 0) distance = 0
  lastEventTime = timeStamp
  distance += deltaX
  if (Math.abs(distance) < MIN_SWIPE_DISTANCE || Math.sign(distance) === reportedDirection) return 0
  reportedDirection = Math.sign(distance)
  return reportedDirection
}
