// The animated logo: the layers of a burger fall onto each other, then the app's name rises below it.
import { animation, falling, keys } from '../../lib/lottie.mjs'
import { outlined } from '../../lib/text.mjs'

const drawing = (width, height, content) =>
  `data:image/svg+xml;base64,${Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
  ).toString('base64')}`

// The burger's layers, as in the static logo. Each is an SVG as large as the whole logo, which is 64 wide.
const layers = {
  top: `<linearGradient id="a" x1="10" y1="4" x2="52" y2="60" gradientUnits="userSpaceOnUse"><stop stop-color="#FFB347"/><stop offset="1" stop-color="#F26A00"/></linearGradient>
    <path fill="url(#a)" d="M32 4c15 0 25 8 26 18a3.600 3.600 0 0 1-3.600 4H9.600A3.600 3.600 0 0 1 6 22C7 12 17 4 32 4z"/>
    <path stroke="#fff" stroke-linecap="round" stroke-width="3.500" d="m21 15.500 2-1.500M32 12.500h.5M42 16l1.500 1"/>`,
  salad:
    '<path fill="#4CC263" d="M8 28.500h48a4 4 0 0 1 0 8c-4 0-4 4.500-8 4.500s-4-4.500-8-4.500-4 4.500-8 4.500-4-4.500-8-4.500-4 4.500-8 4.500-4-4.500-8-4.500a4 4 0 0 1 0-8z"/>',
  meat: '<rect width="50" height="10" x="7" y="36" fill="#8A3F1D" rx="5"/>',
  bottom:
    '<path fill="#F58A1F" d="M9 48.500h46a3 3 0 0 1 3 3.100A9 9 0 0 1 49 60H15a9 9 0 0 1-9-8.400 3 3 0 0 1 3-3.100z"/>',
}

const SIDE = 190
const MIDDLE = [200, 165]

/** Returns a layer that falls, sinks in a little, is squashed and springs back. */
const fallingLayer = (name, start, height) => ({
  image: drawing(64, 64, layers[name]),
  size: [128, 128],
  at: keys([
    [start, [MIDDLE[0], MIDDLE[1] - height], falling],
    [start + 20, [MIDDLE[0], MIDDLE[1] + 7]],
    [start + 30, [MIDDLE[0], MIDDLE[1] - 3]],
    [start + 40, MIDDLE],
  ]),
  scale: keys([
    [start, [(SIDE / 128) * 96, (SIDE / 128) * 104], falling],
    [start + 20, [(SIDE / 128) * 106, (SIDE / 128) * 92]],
    [start + 30, [(SIDE / 128) * 98, (SIDE / 128) * 102]],
    [start + 40, [(SIDE / 128) * 100, (SIDE / 128) * 100]],
  ]),
  opacity: keys([
    [start, [0]],
    [start + 7, [100]],
  ]),
})

const WORD = [320, 80]
/** How many outlines each letter has, holes included. */
const letters = [...'Platewise'].map((letter) => ('Paei'.includes(letter) ? 2 : 1))

/** The letters of the app's name, as layers that appear one after the other. */
function name() {
  const outlines = outlined('Platewise', {
    font: 'poppins-latin-800-normal',
    size: 52,
    x: 160,
    y: 56,
    align: 'middle',
  })
    .split('M')
    .slice(1)
  return letters.map((count, n) => ({
    image: drawing(
      ...WORD,
      `<path fill="${n < 5 ? '#3A1D0C' : '#FF6F00'}" d="M${outlines.splice(0, count).join('M')}"/>`,
    ),
    size: WORD.map((side) => side * 2),
    at: keys([
      [82 + n * 4, [200, 350]],
      [106 + n * 4, [200, 322]],
    ]),
    scale: [50, 50],
    opacity: keys([
      [82 + n * 4, [0]],
      [98 + n * 4, [100]],
    ]),
  }))
}

export const logo = () =>
  animation({
    size: [400, 400],
    frames: 300,
    fps: 60,
    layers: [
      ...name(),
      fallingLayer('top', 54, 190),
      fallingLayer('salad', 38, 180),
      fallingLayer('meat', 22, 170),
      fallingLayer('bottom', 6, 160),
    ],
  })
