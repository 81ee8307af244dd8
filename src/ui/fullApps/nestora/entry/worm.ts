import { inRing } from '@/toolkit/motion/ring'

/** A dot's width, and the way from one to the next, in px. */
export const DOT = 14
export const STEP = 34

export interface Pill {
  x: number
  width: number
  height: number
}

/**
 * What marks the current page at `position`. Between two pages its front first stretches to the next dot, then its
 * end follows. Beyond the last or before the first page it is two dots: one that shrinks there, and one that grows at
 * the other end.
 */
export function wormAt(position: number, count: number): readonly Pill[] {
  const place = inRing(position, count)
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
