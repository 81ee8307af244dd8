import { mix } from '@/toolkit/motion/curves'

/**
 * The two halves of the icon, as the x and y coordinates of their corners: `play` forms the triangle, `pause` the bars.
 * During the animation, each corner moves to the one at the same index.
 */
const halves = [
  { play: [8, 5, 13.6, 8.56, 13.6, 15.44, 8, 19], pause: [6, 5, 10, 5, 10, 19, 6, 19] },
  { play: [13.5, 8.5, 19, 12, 19, 12, 13.5, 15.5], pause: [14, 5, 18, 5, 18, 19, 14, 19] },
]

/**
 * Returns the icon's SVG path in a 24 × 24 view box: the play triangle at 0, the pause bars at 1, and a shape between
 * them for other values.
 */
export const playAndPause = (p: number) =>
  halves
    .map(({ play, pause }) => `M${play.map((from, index) => mix(from, pause[index] ?? from, p)).join(' ')}Z`)
    .join('')
