/** How far the picture closes, down to the strip behind the buttons; in px. */
export const CLOSES_BY = 244

/**
 * How much of it is closed after the text was scrolled by `step` to `offset`. It closes with the text, and comes back
 * from anywhere in it as soon as that is scrolled up again.
 */
export const closedAfter = (closed: number, step: number, offset: number) =>
  Math.max(0, Math.min(closed + step, offset, CLOSES_BY))

/** Where it goes when the finger has left: all open or all closed, but never over the text's beginning. */
export const closedAtRest = (step: number, offset: number) =>
  offset < CLOSES_BY ? Math.max(0, offset) : step < 0 ? 0 : CLOSES_BY
