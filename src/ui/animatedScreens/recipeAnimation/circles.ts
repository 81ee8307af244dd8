import { easeInOutQuad, mix } from '@/toolkit/motion/curves'

/**
 * Returns the style of a circle that shrinks towards the corner with the back button. It ends at a scale of 1, so the
 * circle's classes set its final size.
 */
function circle(progress: number, offset: (eased: number) => number) {
  const eased = easeInOutQuad(progress)
  const shift = offset(eased)
  return `transform: translate(calc(var(--forward) * (${shift}px - ${75 * eased}vw)), calc(${shift}px - ${100 * eased}vw)) scale(${(4 - eased) / 3})`
}

export const gradientCircle = (progress: number) => circle(progress, () => 0)

/** Like `gradientCircle`, but shifted further to the corner, so that an edge of the gradient circle stays in view. */
export const whiteCircle = (progress: number) => circle(progress, (eased) => mix(-120, -50, eased))
