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
 * Returns the shapes that mark the current page at `position`. Between two pages, there is a single one: its front end
 * first stretches to the next dot, then its rear end follows. Beyond the first or the last page, there are two: one
 * that shrinks at that end, and one that grows at the other end.
 */
export function wormAt(position: number, count: number): readonly Pill[] {
  const place = wrap(position, count)
  const way = place % 1
  if (place > count - 1) return [dot(0, way), dot(count - 1, 1 - way)]
  const front = Math.min(1, way * 2)
  const end = Math.max(0, way * 2 - 1)
  return [{ x: (Math.floor(place) + end) * STEP, width: DOT + (front - end) * STEP, height: DOT }]
}

const dot = (place: number, size: number): Pill => ({
  x: place * STEP + (DOT * (1 - size)) / 2,
  width: DOT * size,
  height: DOT * size,
})
