import { animation, drawn, ellipse, fill, group, keys, line, stroke } from '../../lib/lottie.mjs'

const GREEN = '#39B75C'
const halves = [
  { side: -1, color: '#4FCB74' },
  { side: 1, color: GREEN },
].map(({ side, color }) =>
  group([
    line(
      [
        [0, -112],
        [88, -78],
        [88, -4],
        [0, 112],
      ].map(([x, y]) => [side * x, y]),
      {
        closed: true,
        bends: [
          [
            [0, 0],
            [26, 22],
          ],
          [
            [-34, -2],
            [0, 0],
          ],
          [
            [0, 0],
            [0, 58],
          ],
          [
            [36, -14],
            [0, 0],
          ],
        ].map((handles) => handles.map(([x, y]) => [side * x, y])),
      },
    ),
    fill(color),
  ]),
)

const tick = group([
  line([
    [-38, 2],
    [-10, 30],
    [42, -28],
  ]),
  drawn(
    keys([
      [24, [0]],
      [40, [100]],
    ]),
  ),
  stroke('#FFFFFF', 17),
])

const wave = group([ellipse(250), stroke(GREEN, 4)], {
  scale: keys([
    [26, [70, 70]],
    [58, [145, 145]],
  ]),
  opacity: keys([
    [26, [70]],
    [58, [0]],
  ]),
})

/** Dots that fly out from the shield and then stay around it. */
const sparks = [
  [-146, -62, 16, '#FFD45E'],
  [138, -92, 12, '#4FCB74'],
  [156, 44, 18, '#FFD45E'],
  [-132, 78, 12, '#4FCB74'],
  [-66, -156, 10, '#8FDDA6'],
  [84, 146, 10, '#8FDDA6'],
].map(([x, y, size, color], n) =>
  group([ellipse(size), fill(color)], {
    at: keys([
      [28 + n * 2, [x * 0.6, y * 0.6]],
      [48 + n * 2, [x, y]],
    ]),
    scale: keys([
      [28 + n * 2, [0, 0]],
      [44 + n * 2, [100, 100]],
    ]),
  }),
)

/** A shield pops up on a pale disc, a tick is drawn on it, and a ring spreads out from it. */
export const shield = () =>
  animation({
    size: [400, 400],
    frames: 75,
    layers: [
      {
        shapes: [tick, ...halves],
        scale: keys([
          [6, [0, 0]],
          [18, [110, 110]],
          [26, [100, 100]],
        ]),
      },
      { shapes: sparks },
      {
        shapes: [group([ellipse(264), fill('#D3E7D9')])],
        scale: keys([
          [0, [0, 0]],
          [16, [100, 100]],
        ]),
      },
      { shapes: [wave] },
    ],
  })
