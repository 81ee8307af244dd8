/** ms without an event after which a new swipe begins. A trackpad sends events long after the fingers have left it. */
const QUIET = 280
/** px that the fingers have to move before it counts as a swipe. */
const CLEAR = 20

type Movement = Pick<WheelEvent, 'deltaX' | 'deltaY' | 'timeStamp'>

/** State of the current swipe: time of its last event, px moved so far, and the direction already returned. */
let last = Number.NEGATIVE_INFINITY
let way = 0
let told = 0

/**
 * Detects horizontal swipes with two fingers on a trackpad. Returns the direction (the sign of `deltaX`) once per
 * swipe, otherwise 0, and `undefined` for vertical movements. All elements share one state, so a swipe that has turned
 * one page doesn't also turn another one that appears under the pointer.
 */
export function readSwipe({ deltaX, deltaY, timeStamp }: Movement) {
  if (Math.abs(deltaX) <= Math.abs(deltaY)) {
    // Fingers that scroll vertically also drift sideways a little, which must not add up to a swipe.
    way = 0
    return
  }
  if (timeStamp - last > QUIET) told = 0
  if (timeStamp - last > QUIET || way * deltaX < 0) way = 0
  last = timeStamp
  way += deltaX
  if (Math.abs(way) < CLEAR || Math.sign(way) === told) return 0
  told = Math.sign(way)
  return told
}
