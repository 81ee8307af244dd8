// The cover of a plate is lifted and reveals a tick, steam and confetti. Then it closes again, because the animation is
// played in a loop.
import { animation, drawn, ellipse, fill, group, keys, line, rectangle, stroke } from '../../lib/lottie.mjs'

const FRAMES = 210 // at 60 frames per second
const CONFETTI = ['#FFC230', '#FF6F00', '#4CC263', '#FF8A65', '#FFD98A']
const OPEN = 34
const CLOSE = 176

const upAndDown = (rest, lifted) =>
  keys([
    [OPEN - 12, rest],
    [OPEN, [rest[0], rest[1] + 5]],
    [OPEN + 26, lifted],
    [CLOSE, lifted],
    [CLOSE + 24, rest],
  ])
const whileOpen = (delay = 0) =>
  keys([
    [OPEN + delay, [0]],
    [OPEN + 12 + delay, [100]],
    [CLOSE + 4, [100]],
    [CLOSE + 16, [0]],
  ])

const cover = {
  shapes: [
    group([
      line(
        [
          [-52, -66],
          [-88, -36],
          [-98, -2],
        ],
        {
          bends: [
            [
              [0, 0],
              [-16, 6],
            ],
            [
              [10, -14],
              [-7, 10],
            ],
            [
              [0, -12],
              [0, 0],
            ],
          ],
        },
      ),
      stroke('#FFE2AE', 9),
    ]),
    group([ellipse(26), fill('#FF6F00')], { at: [0, -114] }),
    group([
      line(
        [
          [-124, 12],
          [0, -106],
          [124, 12],
        ],
        {
          closed: true,
          bends: [
            [
              [0, 0],
              [0, -70],
            ],
            [
              [-70, 0],
              [70, 0],
            ],
            [
              [0, -70],
              [0, 0],
            ],
          ],
        },
      ),
      fill('#FFB22E'),
    ]),
  ],
  at: upAndDown([200, 268], [200, 132]),
  turn: keys([
    [OPEN, [0]],
    [OPEN + 26, [-11]],
    [CLOSE, [-11]],
    [CLOSE + 24, [0]],
  ]),
}

const plate = {
  shapes: [
    group([rectangle(300, 18, 9), fill('#FF6F00')]),
    group([rectangle(190, 12, 6), fill('#E65F00')], { at: [0, 14] }),
  ],
  at: [200, 292],
}

const tick = {
  shapes: [
    group([
      line([
        [-26, 2],
        [-8, 20],
        [28, -18],
      ]),
      drawn(
        keys([
          [OPEN + 26, [0]],
          [OPEN + 46, [100]],
        ]),
      ),
      stroke('#FFFFFF', 12),
    ]),
    group([ellipse(104), fill('#2EB872')]),
  ],
  at: [200, 226],
  scale: keys([
    [OPEN + 4, [20, 20]],
    [OPEN + 24, [112, 112]],
    [OPEN + 34, [100, 100]],
    [CLOSE, [100, 100]],
    [CLOSE + 18, [40, 40]],
  ]),
  opacity: whileOpen(),
}

const steam = [-74, 74].map((x, n) => ({
  shapes: [
    group([
      line(
        [
          [0, 30],
          [0, 0],
          [0, -30],
        ],
        {
          bends: [
            [
              [0, 0],
              [14, -10],
            ],
            [
              [-14, 10],
              [14, -10],
            ],
            [
              [-14, 10],
              [0, 0],
            ],
          ],
        },
      ),
      stroke('#FFD08A', 7),
    ]),
  ],
  at: keys([
    [OPEN + 20 + n * 8, [200 + x, 262]],
    [OPEN + 90 + n * 8, [200 + x, 204]],
  ]),
  opacity: keys([
    [OPEN + 20 + n * 8, [0]],
    [OPEN + 44 + n * 8, [100]],
    [OPEN + 90 + n * 8, [0]],
  ]),
}))

const confetti = Array.from({ length: 22 }, (_, n) => {
  const angle = Math.PI + ((n + 0.5 + ((n * 7) % 5) * 0.1) / 22) * Math.PI
  const distance = 128 + ((n * 37) % 62)
  const [x, y] = [Math.cos(angle) * distance, Math.sin(angle) * distance]
  const shape = n % 3 ? rectangle(n % 2 ? 15 : 10, 7, 3) : ellipse(10)
  return group([shape, fill(CONFETTI[n % CONFETTI.length])], {
    at: keys([
      [OPEN + 14, [x * 0.2, y * 0.2]],
      [OPEN + 50, [x, y]],
      [OPEN + 120, [x * 1.04, y + 64]],
    ]),
    turn: keys([
      [OPEN + 14, [(n * 50) % 180]],
      [OPEN + 120, [((n * 137) % 540) - 270]],
    ]),
    opacity: keys([
      [OPEN + 13, [0]],
      [OPEN + 18, [100]],
      [OPEN + 84, [100]],
      [OPEN + 118, [0]],
    ]),
  })
})

export const orderComplete = animation({
  size: [400, 330],
  frames: FRAMES,
  fps: 60,
  layers: [cover, tick, plate, ...steam, { shapes: confetti, at: [200, 230] }],
})
