// A tick is drawn on a coral disc while confetti flies. At the end, disc and tick shrink away, because the animation is
// played in a loop.
import { animation, drawn, ellipse, fill, group, keys, line, rectangle, stroke } from '../../lib/lottie.mjs'

const FRAMES = 138 // at 60 frames per second
const CONFETTI = ['#F566A2', '#FFC46B', '#FF9A9E', '#8C7BF0', '#5BC8C0']

const tick = group(
  [
    line([
      [-40, 3],
      [-12, 31],
      [42, -27],
    ]),
    drawn(
      keys([
        [16, [0]],
        [42, [100]],
      ]),
    ),
    stroke('#FFFFFF', 17),
  ],
  { scale: [118, 118] },
)
const growAndShrink = {
  scale: keys([
    [0, [40, 40]],
    [20, [108, 108]],
    [32, [100, 100]],
    [122, [100, 100]],
    [137, [40, 40]],
  ]),
  opacity: keys([
    [0, [0]],
    [10, [100]],
    [124, [100]],
    [137, [0]],
  ]),
}
const halo = group([ellipse(206), fill('#FF7479')], {
  scale: keys([
    [14, [80, 80]],
    [66, [166, 166]],
  ]),
  opacity: keys([
    [14, [0]],
    [22, [26]],
    [66, [0]],
  ]),
})
const confetti = Array.from({ length: 20 }, (_, n) => {
  const angle = ((n + ((n * 7) % 5) * 0.14) / 20) * 2 * Math.PI
  const distance = 134 + ((n * 37) % 48)
  const shape = n % 3 ? rectangle(n % 2 ? 18 : 12, 8, 4) : ellipse(12)
  const [x, y] = [Math.cos(angle), Math.sin(angle)]
  return group([shape, fill(CONFETTI[n % CONFETTI.length])], {
    at: keys([
      [18, [x * 60, y * 60]],
      [62, [x * distance, y * distance]],
      [104, [x * distance, y * distance + 14]],
    ]),
    turn: keys([
      [18, [(n * 50) % 180]],
      [104, [((n * 137) % 540) - 270]],
    ]),
    scale: keys([
      [18, [20, 20]],
      [40, [100, 100]],
      [80, [100, 100]],
      [108, [0, 0]],
    ]),
    opacity: keys([
      [17, [0]],
      [20, [100]],
    ]),
  })
})

export const orderSuccess = animation({
  size: [400, 400],
  frames: FRAMES,
  fps: 60,
  layers: [
    { shapes: [tick], ...growAndShrink },
    { shapes: [group([ellipse(212), fill('#FF7479')])], ...growAndShrink },
    { shapes: [halo] },
    { shapes: confetti },
  ],
})
