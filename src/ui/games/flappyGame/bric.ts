import type { RandomSource } from '@/toolkit/device/random'

export interface Bric {
  /** px from the left to its left edge. */
  readonly x: number
  /** A share of the area's height. */
  readonly height: number
  /** Hangs from the top; the others stand on the floor. */
  readonly isTop: boolean
}

/** 0.20 to 0.40, in hundredths. */
export const getHeight = (random: RandomSource) => Math.round(20 + random(20_000) / 1000) / 100
