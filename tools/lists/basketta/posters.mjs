// Full-screen pictures and banners: fruit on a plain background, with space for text.

const cut = (name) => `sets/grocery/cutouts/${name}.webp`
const thing = (name, x, y, width, height = width, more) => ({
  from: cut(name),
  fill: 1,
  at: [x, y, width, height],
  ...more,
})

const PHONE = [824, 1830]
/**
 * A slide's background: dark behind the white text and bright behind the fruit. At the bottom, it fades into the colour
 * of the bar below the slide.
 */
const slideGround = (deep, bright, bar) => ({
  svg: `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${deep}"/><stop offset=".6" stop-color="${deep}"/><stop offset=".9" stop-color="${bar}"/></linearGradient>
    <radialGradient id="s"><stop offset=".45" stop-color="${bright}"/><stop offset="1" stop-color="${bright}" stop-opacity="0"/></radialGradient>
    <rect width="824" height="1830" fill="url(#g)"/><circle cx="412" cy="780" r="560" fill="url(#s)"/>
    <g fill="none" stroke="#fff" stroke-opacity=".22" stroke-width="3"><circle cx="412" cy="780" r="388"/><circle cx="412" cy="780" r="470" stroke-dasharray="4 22" stroke-linecap="round"/></g>`,
})

export const slides = [
  {
    name: 'intro_1',
    shows: 'A crate of vegetables',
    size: PHONE,
    layers: [slideGround('#2f9a43', '#a7e9ae', '#52C462'), thing('banner-crate', 30, 452, 764, 640)],
  },
  {
    name: 'intro_2',
    shows: 'A paper bag full of groceries',
    size: PHONE,
    layers: [slideGround('#e03a50', '#ffc0c6', '#FB5568'), thing('banner-bag', 42, 440, 740, 650)],
  },
  {
    name: 'intro_3',
    shows: 'A basket of fruit',
    size: PHONE,
    layers: [slideGround('#ea7d12', '#ffdfa6', '#FEA142'), thing('banner-basket', 30, 440, 764, 650)],
  },
]

export const welcome = {
  name: 'welcome',
  shows: 'Melons, a pineapple and other summer fruit',
  size: PHONE,
  layers: [
    {
      svg: `<linearGradient id="g" x2="0" y2="1"><stop stop-color="#d3f4df"/><stop offset=".62" stop-color="#eefaf1"/><stop offset="1" stop-color="#f8f9fb"/></linearGradient>
        <radialGradient id="s"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
        <rect width="824" height="1830" fill="url(#g)"/><circle cx="412" cy="740" r="620" fill="url(#s)"/>
        <g fill="none" stroke="#00b65f" stroke-opacity=".2" stroke-width="3"><circle cx="412" cy="700" r="372"/><circle cx="412" cy="700" r="468" stroke-dasharray="4 22" stroke-linecap="round"/></g>`,
    },
    thing('banner-summer', 12, 400, 800, 640),
  ],
}

const WORDS = 'font-family="Poppins ExtraBold" letter-spacing="-1"'
const small = 'font-family="Poppins SemiBold" letter-spacing="0"'

/** A slide at the top of the home tab. Its text is on the left; the lower left corner is free for the page dots. */
const strip = (letter, scene, [first, second], note, ink) => ({
  name: `slider_${letter}`,
  shows: `${first} ${second}. ${note}`,
  size: [960, 480],
  layers: [
    { from: `sets/grocery/banners/${scene}.webp` },
    {
      svg: `<g fill="${ink}" ${WORDS}><text x="52" y="164" font-size="54">${first}</text><text x="52" y="226" font-size="54">${second}</text>
        <text x="54" y="288" font-size="27" ${small} fill-opacity=".8">${note}</text></g>`,
    },
  ],
})
export const strips = [
  strip('a', 'basket', ['Fresh fruit', 'every day'], 'From 25 a basket', '#7a2c12'),
  strip('b', 'crate', ['Farm to', 'front door'], 'Picked this morning', '#14502c'),
  strip('c', 'summer', ['Sweet', 'summer'], 'Melons are in season', '#0e4a66'),
  strip('d', 'bag', ['Packed', 'for you'], 'Free delivery', '#6b4700'),
]

/** A banner between the sections of the home tab, with an offer from the category that it opens. */
const offer = (letter, colors, [first, second], off, things) => ({
  name: `banner_${letter}`,
  shows: `${first} ${second}, ${off}`,
  size: [824, 368],
  layers: [
    { on: colors },
    {
      svg: `<circle cx="640" cy="200" r="250" fill="#fff" fill-opacity=".16"/><circle cx="640" cy="200" r="170" fill="#fff" fill-opacity=".2"/>
        <g fill="#fff" ${WORDS}><text x="48" y="142" font-size="54">${first}</text><text x="48" y="202" font-size="54">${second}</text></g>
        <rect x="48" y="234" width="172" height="52" rx="26" fill="#fff"/><text x="134" y="269" font-size="26" text-anchor="middle" fill="${colors[1]}" ${small}>${off}</text>`,
    },
    ...things,
  ],
})
const coconut = { from: 'sets/dishes/grocery-extras/cutouts/coconut.webp' }
export const offers = [
  offer('a', ['#ff8d86', '#ee4f63'], ['Pink guava', 'is back'], '20% off', [
    thing('guava', 440, 40, 360, 300),
  ]),
  offer('b', ['#39c97f', '#00a055'], ['Juicy pears', 'by the kilo'], '15% off', [
    thing('pear', 580, 30, 190, 260, { turn: 8 }),
    thing('pear', 452, 60, 210, 280),
  ]),
  offer('c', ['#ffb45c', '#ee7f1c'], ['Go nuts for', 'coconuts'], '30% off', [
    thing('coconut', 440, 36, 360, 310, coconut),
  ]),
]
