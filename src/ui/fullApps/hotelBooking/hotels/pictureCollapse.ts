/** How much of the picture's height can collapse, in px. The rest is the strip behind the buttons. */
export const MAX_COLLAPSE = 244

/**
 * Returns how many px of the picture are collapsed after the text has been scrolled by `step` to `offset`. The picture
 * collapses while the user scrolls down, and expands as soon as the user scrolls up, even far from the top.
 */
export const collapsedAfter = (collapsed: number, step: number, offset: number) =>
  Math.max(0, Math.min(collapsed + step, offset, MAX_COLLAPSE))

/**
 * Returns how many px of the picture are collapsed once the user has stopped scrolling: as many as possible or none.
 * Near the top, just enough are collapsed for the picture not to cover the beginning of the text.
 */
export const collapsedAtRest = (step: number, offset: number) =>
  offset < MAX_COLLAPSE ? Math.max(0, offset) : step < 0 ? 0 : MAX_COLLAPSE
