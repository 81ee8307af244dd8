/** px/ms; a quicker flick decides by its direction alone. */
const FLICK = 0.7

/** Where a row comes to rest that stands `at` px aside, forward positive; `actions` and `row` are widths. */
export function restingRow(at: number, speed: number, actions: number, row: number) {
  const isQuick = Math.abs(speed) > FLICK
  if (at > 0) return (isQuick ? speed > 0 : at > actions / 2) ? 'open' : 'closed'
  return (isQuick ? speed < 0 && at < 0 : -at > row * 0.4) ? 'gone' : 'closed'
}
