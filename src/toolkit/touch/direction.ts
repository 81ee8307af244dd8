/** 1 where one reads from the left, -1 where from the right. */
export const forwardIn = (element: Element) => (getComputedStyle(element).direction === 'rtl' ? -1 : 1)

/** Which way an arrow key to the side leads for who reads there: 1 is on, -1 back, 0 any other key. */
export function arrowWay({ key, target }: KeyboardEvent) {
  if (key !== 'ArrowLeft' && key !== 'ArrowRight') return 0
  return forwardIn(target as Element) === (key === 'ArrowRight' ? 1 : -1) ? 1 : -1
}

/** Where a point of the screen lies on an element: 0 is its leading side, 1 the other one. */
export function placeAlong(element: Element, x: number) {
  const { left, right, width } = element.getBoundingClientRect()
  return (forwardIn(element) > 0 ? x - left : right - x) / width
}
