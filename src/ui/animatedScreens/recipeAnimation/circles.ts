import { easeInOutQuad, mix } from '@/toolkit/motion/curves'

/**
 * Returns the style of a circle that shrinks towards the corner with the back button. It ends at a scale of 1, so the
 * circle's classes set its final size.
 */
function circle(progress: number, offset: (gone: number) => number) {
  const gone = easeInOutQuad(progress)
  const aside = offset(gone)
  return `transform: translate(calc(var(--forward) * (${aside}px - ${75 * gone}vw)), calc(${aside}px - ${100 * gone}vw)) scale(${(4 - gone) / 3})`
}

export const gradientCircle = (progress: number) => circle(progress, () => 0)

/** Like `gradientCircle`, but shifted further to the corner, so that an edge of the gradient circle stays in view. */
export const whiteCircle = (progress: number) => circle(progress, (gone) => mix(-120, -50, gone))
