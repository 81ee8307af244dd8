import { mix } from '@/toolkit/motion/curves'

type Corners = readonly (readonly [x: number, y: number])[]

/** The two halves of the sign: of its triangle, and of its bars. Each corner has its partner. */
const play: readonly Corners[] = [
  [
    [8, 5],
    [13.6, 8.56],
    [13.6, 15.44],
    [8, 19],
  ],
  [
    [13.5, 8.5],
    [19, 12],
    [19, 12],
    [13.5, 15.5],
  ],
]
const pause: readonly Corners[] = [
  [
    [6, 5],
    [10, 5],
    [10, 19],
    [6, 19],
  ],
  [
    [14, 5],
    [18, 5],
    [18, 19],
    [14, 19],
  ],
]

/** The outline on its way from the triangle, at 0, to the bars, at 1; 24 units wide and high. */
export const playAndPause = (p: number) =>
  play
    .map((half, side) => {
      const corners = half.map(([x, y], corner) => {
        const [toX, toY] = pause[side]?.[corner] ?? [x, y]
        return `${mix(x, toX, p)} ${mix(y, toY, p)}`
      })
      return `M${corners.join('L')}Z`
    })
    .join('')
