/**
 * How much of a floating header is out of sight once the page has been scrolled from one offset to another: the first
 * stroke back brings it in again, wherever the page is. `most` can go; what is left stays in view.
 */
export const hiddenAfter = (hidden: number, from: number, to: number, most: number) =>
  Math.max(0, Math.min(hidden + to - from, most, to))
