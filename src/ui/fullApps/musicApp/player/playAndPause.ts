import { mix } from '@/toolkit/motion/curves'

/** Both halves of the sign, as x and y of their corners: of the triangle, and of the bars. Each corner has its partner. */
const halves = [
  { play: [8, 5, 13.6, 8.56, 13.6, 15.44, 8, 19], pause: [6, 5, 10, 5, 10, 19, 6, 19] },
  { play: [13.5, 8.5, 19, 12, 19, 12, 13.5, 15.5], pause: [14, 5, 18, 5, 18, 19, 14, 19] },
]

/** The outline on its way from the triangle, at 0, to the bars, at 1; 24 units wide and high. */
export const playAndPause = (p: number) =>
  halves
    .map(({ play, pause }) => `M${play.map((from, at) => mix(from, pause[at] ?? from, p)).join(' ')}Z`)
    .join('')
