import { animation, falling, keys } from '../lib/lottie.mjs'

const folder = 'assets/images/animatedScreens/pizzOrderAnimation'
const images = `${folder}/images`

const pizzas = {
  a: 'Onions, peppers and garlic',
  b: 'Tomatoes, mozzarella and basil',
  c: 'Corn and mushrooms',
  d: 'Chillies and salami on hot sauce',
  e: 'Salami and olives',
  f: 'Paneer and peppers',
}

const pizza = (name) => ({ scene: ['food', 'pizza', name, 'doughs'], fill: 1 })
const banner = {
  path: `${images}/banner.png`,
  shows: 'An offer: the second pizza at half price',
  size: [720, 336],
  layers: [
    {
      svg: `<linearGradient id="a" x2="1" y2=".3"><stop stop-color="#3d0c0c"/><stop offset=".55" stop-color="#7a1c14"/><stop offset="1" stop-color="#c4451c"/></linearGradient>
        <rect width="720" height="336" fill="url(#a)"/>
        <circle cx="560" cy="168" r="236" fill="#fff" fill-opacity=".06"/><circle cx="560" cy="168" r="296" fill="#fff" fill-opacity=".045"/>`,
    },
    { ...pizza('b'), fill: 0.74, shadow: true, at: [322, -62, 510, 510] },
    {
      svg: `<g fill="#fff7ec" font-family="Poppins ExtraBold">
        <text x="44" y="104" font-size="23" letter-spacing="3" fill="#ffc069" font-family="Poppins SemiBold">THIS WEEK</text>
        <text x="42" y="168" font-size="58" letter-spacing="-1">2nd pizza</text>
        <text x="42" y="232" font-size="58" letter-spacing="-1">half price</text>
      </g>`,
    },
  ],
}

/*
 * Each topping falls onto the pizza in an animation as large as the phone's screen. `screen` has the pizza's position.
 * `size` is the width of a piece relative to the pizza's radius, including the empty space around the piece. `from` is
 * the angle at which the first piece lands. It differs, so that no two toppings land in the same places.
 */
const screen = { size: [412, 915], middle: [206, 349], radius: 119 }
const toppings = {
  corn: { file: 'corn.json', folder: 'assets/lottieAnimations', pieces: 30, size: 0.165, from: 0.3 },
  mushroom: { file: 'mushroom.json', pieces: 8, size: 0.4, from: 1.9 },
  olive: { file: 'olives.json', pieces: 13, size: 0.2, from: 4.1 },
  chilli: { file: 'chilli.json', pieces: 13, size: 0.2, from: 2.7 },
  garlic: { file: 'garlic.json', pieces: 12, size: 0.24, from: 5.2 },
  onion: { file: 'onions.json', pieces: 7, size: 0.44, from: 0.9 },
  tomato: { file: 'tomato.json', pieces: 7, size: 0.42, from: 3.4 },
}

const embedded = async (image, sharp) =>
  `data:image/webp;base64,${(await sharp(image).webp({ quality: 82 }).toBuffer()).toString('base64')}`

async function fall(kind, { pieces, size, from }, { picture, sharp }) {
  const side = Math.round(size * screen.radius)
  const looks = await Promise.all(
    [0, 1, 2].map(async (n) => {
      const { image } = await picture({ scene: ['food', 'piece', kind, n] }, [side * 2, side * 2])
      return embedded(image, sharp)
    }),
  )
  const shade = await embedded(
    Buffer.from(
      '<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48"><radialGradient id="a"><stop offset=".3" stop-color="#2a0d02" stop-opacity=".62"/><stop offset="1" stop-color="#2a0d02" stop-opacity="0"/></radialGradient><circle cx="24" cy="24" r="24" fill="url(#a)"/></svg>',
    ),
    sharp,
  )
  const landed = Array.from({ length: pieces }, (_, n) => {
    // The golden angle spreads any number of pieces evenly, like the seeds of a sunflower.
    const angle = from + n * 2.39996
    const distance = screen.radius * 0.74 * Math.sqrt((n + 0.45) / pieces)
    const at = [screen.middle[0] + distance * Math.cos(angle), screen.middle[1] + distance * Math.sin(angle)]
    const start = ((n * 7) % pieces) * (15 / pieces)
    const end = start + 17
    const turn = (n * 97) % 360
    const [x, y] = at
    return {
      piece: {
        image: looks[n % 3],
        size: [side * 2, side * 2],
        at: keys([
          [start, [x + (x - screen.middle[0]) * 0.9, y - 250], falling],
          [end, [x, y]],
        ]),
        scale: keys([
          [start, [118, 118], falling],
          [end, [47, 47]],
          [end + 3, [53, 53]],
          [end + 6, [50, 50]],
        ]),
        turn: keys([
          [start, [turn - 150], falling],
          [end, [turn]],
        ]),
        opacity: keys([
          [start, [0]],
          [start + 4, [100]],
        ]),
      },
      shadow: {
        image: shade,
        size: [48, 48],
        at: keys([
          [start, [x + 26, y + 60], falling],
          [end, [x + 1, y + 2.5]],
        ]),
        scale: keys([
          [start, [side * 4, side * 4], falling],
          [end, [side * 2.1, side * 2.1]],
        ]),
        opacity: keys([
          [start, [0], falling],
          [end, [kind === 'onion' ? 30 : 72]],
        ]),
      },
    }
  })
  const layers = [...landed.map(({ piece }) => piece), ...landed.map(({ shadow }) => shadow)]
  return JSON.stringify(animation({ size: screen.size, frames: 39, fps: 60, layers }), (_, value) =>
    typeof value === 'number' ? Math.round(value * 100) / 100 : value,
  )
}

export default {
  files: [
    { path: `${images}/star.svg`, art: 'pizzOrderAnimation/star.svg' },
    ...Object.entries(pizzas).map(([name, shows]) => ({
      path: `${images}/pizza_${name}.png`,
      shows,
      ...pizza(name),
      size: [480, 480],
    })),
    banner,
    { path: `${images}/pan.png`, scene: ['food', 'pan'], fill: 1, size: [540, 540] },
    {
      path: `${images}/leafs.png`,
      shows: 'A wreath of basil',
      scene: ['food', 'leafs'],
      fill: 1,
      // Stronger colours, since the page shows the leaves translucent on white.
      saturation: 1.8,
      light: 0.75,
      size: [640, 640],
    },
    ...Object.entries(toppings).flatMap(([kind, film]) => [
      {
        path: `${images}/toppings/${kind}.png`,
        scene: ['food', 'heap', kind],
        fill: 0.92,
        size: [240, 240],
      },
      {
        path: `${film.folder ?? `${folder}/lottieAnimations`}/${film.file}`,
        shows: `${kind} falling on a pizza`,
        film,
        make: (tools) => fall(kind, film, tools),
      },
    ]),
  ],
}
