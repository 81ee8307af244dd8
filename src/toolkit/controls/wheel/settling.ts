import type { Curve } from '@/toolkit/motion/curves'

/** A wheel let go at one row per millisecond would come so many rows far. */
const RUN_ON = 300
const SHORTEST = 200
const LONGEST = 1500

/** Runs out like a wheel that rubs. Starts three times as fast as it is on average. */
export const rubs: Curve = (t) => 1 - (1 - t) ** 3

/** The row on which a wheel comes to rest, and the ms that it takes there; `at` and `speed` (per ms) count in rows. */
export function settling(at: number, speed: number, count = Number.POSITIVE_INFINITY) {
  const wanted = Math.round(at + speed * RUN_ON)
  const row = count === Number.POSITIVE_INFINITY ? wanted : Math.min(count - 1, Math.max(0, wanted))
  // It goes on as fast as the finger had turned it.
  const duration = Math.abs(speed) > 0.001 ? (3 * Math.abs(row - at)) / Math.abs(speed) : SHORTEST
  return { row, duration: Math.min(LONGEST, Math.max(SHORTEST, duration)) }
}
