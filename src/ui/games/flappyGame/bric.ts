import type { RandomSource } from '@/toolkit/device/random'

export interface Bric {
  /** The x position of the left edge, in px. */
  readonly x: number
  /** As a fraction of the area's height. */
  readonly height: number
  /** Whether the bric hangs from the top instead of standing on the floor. */
  readonly isTop: boolean
}

/** Returns a random height from 0.20 to 0.40, rounded to two decimals. */
export const getHeight = (random: RandomSource) => Math.round(20 + random(20_000) / 1000) / 100
