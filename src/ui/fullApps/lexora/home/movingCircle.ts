import { easeOut, mix, part } from '@/toolkit/motion/curves'

export const SLIDE_MS = 300

/** Returns the circle's position, as a fractional tab index, and the opacity of its icon, which fades in at the end. */
export const movingCircle = (progress: number, from: number, to: number) => ({
  position: mix(from, to, easeOut(progress)),
  iconOpacity: part(progress, 0.8, 1, easeOut),
})
