import { easeOut, mix, part } from '@/toolkit/motion/curves'

export const SLIDE_MS = 300

/** The circle glides from tab to tab, in tabs from the first one; its new icon fades in as it arrives. */
export const movingCircle = (progress: number, from: number, to: number) => ({
  place: mix(from, to, easeOut(progress)),
  iconOpacity: part(progress, 0.8, 1, easeOut),
})
