/** Returns 1 if the element's text direction is left-to-right, -1 if it is right-to-left. */
export const directionSign = (element: Element) => (getComputedStyle(element).direction === 'rtl' ? -1 : 1)

/** Returns 1 if the key is the arrow that points forward in the text direction, -1 for the opposite arrow, else 0. */
export function arrowDirection({ key, target }: KeyboardEvent) {
  if (key !== 'ArrowLeft' && key !== 'ArrowRight') return 0
  return directionSign(target as Element) === (key === 'ArrowRight' ? 1 : -1) ? 1 : -1
}

/** Returns the position `x` as a fraction of the element's width: 0 at its leading edge, 1 at its trailing edge. */
export function fractionAlong(element: Element, x: number) {
  const { left, right, width } = element.getBoundingClientRect()
  return (directionSign(element) > 0 ? x - left : right - x) / width
}
