/** ms without a movement that part two swipes: a trackpad runs on long after the fingers have left it. */
const QUIET = 280
/** px that the fingers go until it is clear that they mean it. */
const CLEAR = 20

type Movement = Pick<WheelEvent, 'deltaX' | 'deltaY' | 'timeStamp'>

/** Of the swipe that is under way. */
let last = Number.NEGATIVE_INFINITY
let way = 0
let told = 0

/**
 * Reads two fingers on a trackpad. Of a swipe to the side it tells once where that leads, 1 or -1, and 0 at all other
 * times; of what goes up or down, nothing. There is one trackpad: a swipe that has turned one page turns none that comes
 * under it.
 */
export function readSwipe({ deltaX, deltaY, timeStamp }: Movement) {
  if (Math.abs(deltaX) <= Math.abs(deltaY)) {
    // Fingers that scroll also stray.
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
