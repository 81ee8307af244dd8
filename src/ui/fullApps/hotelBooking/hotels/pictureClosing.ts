/** How much of the picture's height can collapse, in px. The rest is the strip behind the buttons. */
export const CLOSES_BY = 244

/**
 * Returns how much of the picture is collapsed after the text was scrolled by `step` to `offset`, in px. The picture
 * collapses while the text is scrolled down, and expands as soon as it is scrolled up, even far from the top.
 */
export const closedAfter = (closed: number, step: number, offset: number) =>
  Math.max(0, Math.min(closed + step, offset, CLOSES_BY))

/**
 * Returns how much of the picture is collapsed when the scrolling has ended, in px: everything or nothing, but near the
 * top just enough for the picture not to cover the beginning of the text.
 */
export const closedAtRest = (step: number, offset: number) =>
  offset < CLOSES_BY ? Math.max(0, offset) : step < 0 ? 0 : CLOSES_BY
