/** Minimum speed of a flick, in px/ms. Only the direction of a flick counts, not its distance. */
const MIN_FLICK_SPEED = 0.7

/**
 * Returns how a released row comes to rest. `position` is how far the row is shifted, in px; positive in reading
 * direction.
 */
export function restingRow(position: number, speed: number, actionsWidth: number, rowWidth: number) {
  const isFlick = Math.abs(speed) > MIN_FLICK_SPEED
  if (position > 0) return (isFlick ? speed > 0 : position > actionsWidth / 2) ? 'open' : 'closed'
  return (isFlick ? speed < 0 && position < 0 : -position > rowWidth * 0.4) ? 'gone' : 'closed'
}
