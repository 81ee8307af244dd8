/** How much of the picture's height can collapse, in px. The rest is a strip behind the buttons at the top. */
export const MAX_COLLAPSE = 244

/**
 * Returns how many px of the picture are collapsed after the text has been scrolled by `step` to `offset`. The picture
 * collapses while the user scrolls down, and expands as soon as the user scrolls up, even far from the top.
 */
export const collapsedAfter = (collapsed: number, step: number, offset: number) =>
  Math.max(0, Math.min(collapsed + step, offset, MAX_COLLAPSE))

/**
 * Returns how many px of the picture are collapsed once the user has stopped scrolling. Near the top of the page, the
 * picture ends where the text begins. Further down, it is fully expanded if the user last scrolled up, else fully
 * collapsed.
 */
export const collapsedAtRest = (step: number, offset: number) =>
  offset < MAX_COLLAPSE ? Math.max(0, offset) : step < 0 ? 0 : MAX_COLLAPSE
