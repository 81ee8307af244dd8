/** In px/ms. For a faster flick, only its direction counts. */
const FLICK = 0.7

/**
 * Returns how a released row comes to rest. `at` is how far it is shifted, in px, positive in reading direction;
 * `actions` and `row` are widths.
 */
export function restingRow(at: number, speed: number, actions: number, row: number) {
  const isQuick = Math.abs(speed) > FLICK
  if (at > 0) return (isQuick ? speed > 0 : at > actions / 2) ? 'open' : 'closed'
  return (isQuick ? speed < 0 && at < 0 : -at > row * 0.4) ? 'gone' : 'closed'
}
