import type { Curve } from '@/toolkit/motion/curves'

/** A released wheel turns on by its speed times this duration, rounded to a whole row. */
const MOMENTUM_MS = 300
const MIN_MS = 200
const MAX_MS = 1500

/** Slows down like a wheel with friction. The initial speed is three times the average speed. */
export const friction: Curve = (t) => 1 - (1 - t) ** 3

/** Returns the row on which a wheel comes to rest, and the ms until then. `speed` is in rows per ms. */
export function settling(position: number, speed: number, count = Number.POSITIVE_INFINITY) {
  const wanted = Math.round(position + speed * MOMENTUM_MS)
  const row = count === Number.POSITIVE_INFINITY ? wanted : Math.min(count - 1, Math.max(0, wanted))
  // With this duration, the wheel starts at the finger's speed: `friction` begins at three times the average speed.
  const duration = Math.abs(speed) > 0.001 ? (3 * Math.abs(row - position)) / Math.abs(speed) : MIN_MS
  return { row, duration: Math.min(MAX_MS, Math.max(MIN_MS, duration)) }
}
