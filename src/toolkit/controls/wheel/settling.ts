import type { Curve } from '@/toolkit/motion/curves'

/** How many rows a wheel keeps turning after it is released at a speed of one row per ms. */
const RUN_ON = 300
const SHORTEST = 200
const LONGEST = 1500

/** Slows down like a wheel with friction. The initial speed is three times the average speed. */
export const rubs: Curve = (t) => 1 - (1 - t) ** 3

/** Returns the row on which a wheel comes to rest, and the ms until then. `at` is in rows, `speed` in rows per ms. */
export function settling(at: number, speed: number, count = Number.POSITIVE_INFINITY) {
  const wanted = Math.round(at + speed * RUN_ON)
  const row = count === Number.POSITIVE_INFINITY ? wanted : Math.min(count - 1, Math.max(0, wanted))
  // With this duration, the wheel starts at the finger's speed: `rubs` begins at three times the average speed.
  const duration = Math.abs(speed) > 0.001 ? (3 * Math.abs(row - at)) / Math.abs(speed) : SHORTEST
  return { row, duration: Math.min(LONGEST, Math.max(SHORTEST, duration)) }
}
