// The carousel's banners: a photograph on one side, a few words on the other.
const [WIDTH, HEIGHT] = [824, 402]

const words = (small, [first, second], last, color) => ({
  svg: `<g fill="${color}">
    <text x="48" y="112" font-family="Poppins SemiBold" font-size="21" letter-spacing="4">${small.toUpperCase()}</text>
    <g font-family="Playfair Display Black" font-size="66"><text x="45" y="186">${first}</text><text x="45" y="258">${second}</text></g>
    <text x="48" y="314" font-family="Poppins" font-size="24">${last}</text>
  </g>`,
})
/** Fades a photograph into a single colour behind the text. */
const fade = (color, from, to) => ({
  svg: `<linearGradient id="f" x1="${from}" x2="${to}" gradientUnits="userSpaceOnUse"><stop stop-color="${color}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></linearGradient><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#f)"/>`,
})

export const banners = [
  {
    shows: 'New season: a woman in a jumper and shorts',
    layers: [
      { from: 'material-examples/studio-5.jpg', finer: true, at: [330, -150, 520, 780] },
      {
        svg: `<linearGradient id="g" x2="1" y2="1"><stop stop-color="#FF7479"/><stop offset="1" stop-color="#F566A2"/></linearGradient><path fill="#fff" fill-opacity=".45" d="M0 0h452c-64 118-64 262 12 402H0z"/><path fill="url(#g)" d="M0 0h428c-64 118-64 262 12 402H0z"/>`,
      },
      words('New season', ['Soft knits,', 'cool days'], 'Up to 40 % off', '#fff'),
    ],
  },
  {
    shows: 'Running shoes',
    layers: [
      { on: ['#e9ecfb', '#b7c2f0'] },
      { svg: '<circle cx="604" cy="200" r="168" fill="#fff" fill-opacity=".5"/>' },
      {
        cutout: 'vendure/nikolai-chernichenko-1299748-unsplash.jpg',
        turn: -12,
        shadow: true,
        at: [372, -14, 440, 430],
      },
      words('Sneakers', ['Light on', 'your feet'], 'From $ 49', '#232a52'),
    ],
  },
  {
    shows: 'Two women in printed dresses',
    layers: [
      { from: 'material-examples/clem-onojeghuo.jpg', finer: true, at: [196, -30, 720, 588] },
      fade('#0f3d46', 250, 450),
      words('Print party', ['Dressed', 'to walk'], 'New dresses every week', '#fff'),
    ],
  },
  {
    shows: 'Two men in suits',
    layers: [
      { from: 'material-examples/mariya-georgieva.jpg', finer: true, at: [310, -18, 546, 496] },
      fade('#f4c430', 320, 420),
      words('Tailoring', ['Suit up,', 'step out'], 'Made to measure', '#2b2340'),
    ],
  },
  {
    shows: 'A man in a denim jacket on a skateboard',
    layers: [
      {
        from: 'argon-faces/brooke-cagle.jpg',
        finer: true,
        saturation: 1.35,
        light: 1.04,
        at: [0, -556, 1000, 1458],
      },
      fade('#cfcbc6', 60, 330),
      words('Denim days', ['Come', 'this way'], 'Jackets from $ 59', '#26384a'),
    ],
  },
  {
    shows: 'A man in red with a wide hat',
    layers: [
      { from: 'argon-faces/team-5.jpg', at: [236, -50, 700, 467] },
      fade('#0b2536', 240, 470),
      words('After dark', ['Glow all', 'night'], 'The party edit', '#ff9a86'),
    ],
  },
  {
    shows: 'A pink backpack on yellow',
    layers: [
      { from: 'material-examples/cynthia-del-rio.jpg', finer: true, at: [250, -60, 640, 535] },
      fade('#e6bd3f', 254, 470),
      words('Summer sale', ['Hello,', 'sunshine'], '30 % off backpacks', '#4a1d12'),
    ],
  },
].map((banner, n) => ({ letter: 'abcdefg'[n], size: [WIDTH, HEIGHT], ...banner }))
