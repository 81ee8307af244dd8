/**
 * Returns how many px of a floating header are hidden after the page has scrolled from offset `from` to `to`. As soon
 * as the user scrolls up, the header comes back into view, wherever the page is. At most `maxHidden` px are hidden.
 */
export const hiddenAfter = (hidden: number, from: number, to: number, maxHidden: number) =>
  Math.max(0, Math.min(hidden + to - from, maxHidden, to))
