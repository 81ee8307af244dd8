import { easeInOutQuad, mix } from '@/toolkit/motion/curves'

/**
 * Returns the style of a circle in the screen's background. The circle shrinks towards the top corner, where the back
 * button is. Its final scale is 1, so the circle's classes set its final size.
 */
function circle(progress: number, offset: (eased: number) => number) {
  const eased = easeInOutQuad(progress)
  const shift = offset(eased)
  return `transform: translate(calc(var(--forward) * (${shift}px - ${75 * eased}vw)), calc(${shift}px - ${100 * eased}vw)) scale(${(4 - eased) / 3})`
}

export const gradientCircle = (progress: number) => circle(progress, () => 0)

/** The white circle covers the gradient circle, but is closer to the corner, so the gradient's edge is visible. */
export const whiteCircle = (progress: number) => circle(progress, (eased) => mix(-120, -50, eased))
