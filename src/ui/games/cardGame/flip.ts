import { cubic } from '@/toolkit/motion/curves'

export const FLIP_MS = 750
const overshoot = cubic(0.68, -0.55, 0.265, 1.55)

/** Styles of a card that is being turned up: its back turns away and fades out, and its face turns into view. */
export const backStyle = (p: number) => `
  transform: rotateY(${90 * overshoot(p)}deg);
  opacity: ${1 - p};`
export const faceStyle = (p: number) => `
  transform: rotateY(${270 + 90 * overshoot(p)}deg);
  opacity: ${p};`
