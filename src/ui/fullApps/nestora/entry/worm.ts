import { wrap } from '@/toolkit/motion/wrap'

/** Diameter of a dot, and the distance between the centres of two dots, in px. */
export const DOT = 14
export const STEP = 34

export interface Pill {
  x: number
  width: number
  height: number
}

/**
 * Returns the shapes that mark the current page at `position`. Between two pages, this is a single pill: its front end
 * moves to the next dot first, then its rear end follows. When the user drags past the first or last page, there are
 * two discs: one shrinks on that page's dot, and the other grows on the dot at the other end.
 */
export function wormAt(position: number, count: number): readonly Pill[] {
  const wrapped = wrap(position, count)
  const progress = wrapped % 1
  if (wrapped > count - 1) return [dot(0, progress), dot(count - 1, 1 - progress)]
  const front = Math.min(1, progress * 2)
  const rear = Math.max(0, progress * 2 - 1)
  return [{ x: (Math.floor(wrapped) + rear) * STEP, width: DOT + (front - rear) * STEP, height: DOT }]
}

const dot = (index: number, size: number): Pill => ({
  x: index * STEP + (DOT * (1 - size)) / 2,
  width: DOT * size,
  height: DOT * size,
})
