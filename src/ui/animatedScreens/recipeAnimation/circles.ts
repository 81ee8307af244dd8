import { easeInOutQuad, mix } from '@/toolkit/motion/curves'

/** Both circles shrink towards the corner of the back button; their last size is the one they are drawn in. */
function circle(progress: number, offset: (gone: number) => number) {
  const gone = easeInOutQuad(progress)
  const aside = offset(gone)
  return `transform: translate(calc(var(--forward) * (${aside}px - ${75 * gone}vw)), calc(${aside}px - ${100 * gone}vw)) scale(${(4 - gone) / 3})`
}

export const gradientCircle = (progress: number) => circle(progress, () => 0)

/** Further up and aside: a rim of the other circle stays in view. */
export const whiteCircle = (progress: number) => circle(progress, (gone) => mix(-120, -50, gone))
