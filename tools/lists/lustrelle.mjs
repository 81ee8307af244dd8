// The salon app: people, hair styles, eight salons, and icons.
import fs from 'node:fs'
import { outlined } from '../lib/text.mjs'
import { townStyle } from '../lib/town/town.mjs'

const [PLUM, MAUVE, PALE, GOLD] = ['#66193E', '#C397AC', '#BAB5B5', '#F5B23E']

const remote = (name, shows, size, options) => ({
  path: `remote/lustrelle/${name}.webp`,
  shows,
  size,
  ...options,
})
const set = (name) => ({ from: `sets/salon/${name}.webp` })

/** The first person is the user of the app, all others are hairdressers. */
const people = [
  'woman-short-bob',
  'woman-wavy',
  'man-fade-blazer',
  'woman-curls-hoops',
  'woman-ponytail-dungarees',
  'man-quiff-beard',
  'woman-fringe',
  'man-curly-glasses',
  'woman-hijab',
]
const reviewers = [
  'man-short-tee',
  'woman-hijab-glasses',
  'man-ginger-beard',
  'woman-flower',
  'man-short-glasses',
  'woman-silver-pixie',
  'man-crop-tee',
  'woman-puff',
]

const styles = {
  'style-long-waves': 'Long blond waves',
  'style-textured-bob': 'A black choppy bob',
  'style-box-braids': 'Box braids',
  'style-vivid-colour': 'A turquoise bob',
  'style-balayage': 'Long layers from brown to blond',
  'style-curly-bob': 'An auburn curly bob',
  'style-quiff': 'A quiff and a beard',
  'style-short-curls': 'Short brown curls',
  'style-glossy-waves': 'Long glossy black waves',
}

const shops = {
  1: ['salon-front', 'A pink shop front'],
  2: ['salon-blush', 'Arched mirrors on a pink wall'],
  4: ['salon-basins', 'Wash basins before teal tiles'],
  6: ['salon-barber', 'A dark barber shop'],
  7: ['salon-loft', 'Black chairs before white brick'],
  10: ['salon-sage', 'Round mirrors on a green wall'],
  11: ['salon-lilac', 'A lilac room for hair and make-up'],
  14: ['salon-desk', 'A reception with lit niches'],
}
/** The salons that can be booked. These also have an upright picture that fills the screen. */
const bookable = [4, 6, 7, 10, 11, 14]

const slides = { a: 'promo-care', b: 'promo-cut', c: 'promo-spa', d: 'promo-colour', e: 'promo-style' }

const own = (name, options) => ({ path: `assets/images/fullApps/lustrelle/svgimg/${name}.svg`, ...options })
const icons = (style, color, names) =>
  Object.entries(names).map(([name, glyph]) =>
    own(name, { from: `phosphor/${style}/${glyph}${style === 'regular' ? '' : `-${style}`}.svg`, color }),
  )

const scissors = fs.readFileSync(new URL('../art/logos/salon.svg', import.meta.url), 'utf8')
/** The logo: a pair of scissors above the app's name. */
const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="132" viewBox="0 0 200 132">${scissors.replace(
  'width="120" height="120"',
  'x="64" y="0" width="72" height="72"',
)}<path fill="${PLUM}" d="${outlined('Lustrelle', { font: 'playfair-display-latin-700-normal', size: 42, x: 100, y: 118, align: 'middle' })}"/></svg>`

/** Extends the background of the splash screen's photograph upwards, behind the logo. */
const backdrop = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 824 1830"><linearGradient id="a" x2="0" y2="1"><stop offset=".88" stop-color="#f3e0d2"/><stop offset="1" stop-color="#f3e0d2" stop-opacity="0"/></linearGradient><path fill="url(#a)" d="M0 0h824v940H0z"/></svg>`

const bars = [10, 22, 14, 30, 18, 36, 24, 12, 28, 40, 20, 32, 14, 24, 10, 18, 8]
const wave = `<svg xmlns="http://www.w3.org/2000/svg" width="118" height="44" viewBox="0 0 118 44">${bars
  .map((height, n) => `<rect x="${n * 7}" y="${22 - height / 2}" width="3.4" height="${height}" rx="1.7"/>`)
  .join('')}</svg>`

/** A tick on a disc, surrounded by confetti. */
const done = `<svg xmlns="http://www.w3.org/2000/svg" width="150" height="130" viewBox="0 0 150 130">
<g fill="none" stroke-linecap="round" stroke-width="4"><path stroke="${GOLD}" d="M24 38l-7-6M128 88l8 5M75 8V2"/><path stroke="${MAUVE}" d="M20 84l-9 4M118 28l7-8M48 14l-3-7"/></g>
<g fill="${GOLD}"><circle cx="34" cy="16" r="4"/><circle cx="138" cy="58" r="3.5"/></g><g fill="${MAUVE}"><circle cx="12" cy="60" r="4.5"/><circle cx="104" cy="12" r="4"/><circle cx="30" cy="108" r="3.5"/></g>
<circle cx="75" cy="68" r="46" fill="#F3E3EB"/><circle cx="75" cy="68" r="35" fill="${PLUM}"/>
<path fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round" d="M59 69l11.500 11.500L92 58"/></svg>`

export default {
  blurHashes: 'src/ui/fullApps/lustrelle/blurHashes.ts',
  files: [
    {
      path: 'assets/images/fullApps/lustrelle/splashscreen.jpg',
      shows: 'A laughing woman with braids under the name of the salon',
      size: [824, 1830],
      layers: [
        { ...set('style-box-braids'), at: [0, 800, 824, 1030] },
        { svg: backdrop, at: [0, 0, 824, 1830] },
        { svg: logo, at: [172, 250, 480, 317] },
      ],
    },
    ...people.map((head, n) =>
      remote(`user_${n + 1}`, 'Somebody of the salon', [240, 240], { from: `sets/people/${head}.webp` }),
    ),
    ...reviewers.map((head, n) =>
      remote(`reviewer_${n + 1}`, 'A customer', [120, 120], { from: `sets/people/${head}.webp` }),
    ),
    ...Object.entries(styles).map(([file, shows], n) =>
      remote(`style_${n + 1}`, shows, [360, 360], {
        ...set(file),
        focus: [0.5, file === 'style-textured-bob' ? 0.48 : 0.36],
      }),
    ),
    ...Object.entries(shops).map(([n, [file, shows]]) => remote(`shop_${n}`, shows, [960, 640], set(file))),
    ...bookable.map((n) => remote(`shop_${n}_full`, shops[n][1], [824, 1830], set(`${shops[n][0]}-upright`))),
    ...Object.entries(slides).map(([letter, file]) =>
      remote(`slider_${letter}`, 'Things for hair and skin', [960, 480], set(file)),
    ),
    remote('female', 'A laughing woman with ringlets', [960, 480], set('header-woman')),
    remote('male', 'A smiling man with a dark quiff', [960, 480], set('header-man')),
    remote('map', 'The streets around the salons', [1000, 1840], {
      map: { style: townStyle, size: [1000, 1840], center: [69.666931, 23.242001], zoom: 13.6 },
      saturation: 0.7,
      tint: ['#f3dfe8', 0.3],
    }),

    own('fulllogo', { svg: logo }),
    own('google', { art: 'logos/google.svg' }),
    own('facebook', { from: 'brands/facebook.svg', color: '#0866FF' }),
    own('instagram', { from: 'brands/instagram.svg', color: '#E4405F' }),
    ...icons('regular', MAUVE, {
      btm_home: 'house',
      btm_nearby: 'map-trifold',
      btm_calendar: 'calendar-dots',
      btm_chat: 'chat-circle-dots',
      btm_profile: 'user',
    }),
    ...icons('fill', PLUM, {
      btm_shome: 'house',
      btm_snearby: 'map-trifold',
      btm_scalendar: 'calendar-dots',
      btm_schat: 'chat-circle-dots',
      btm_sprofile: 'user',
      notification: 'bell',
      location: 'map-pin',
      Location000002: 'map-pin-area',
      discount: 'seal-percent',
      call: 'phone',
    }),
    ...icons('duotone', PLUM, {
      facial: 'smiley',
      haircut: 'scissors',
      nails: 'hand',
      spa: 'flower-lotus',
      waxing: 'feather',
      coloring: 'palette',
      massage: 'hand-heart',
      discount02: 'gift',
      refere: 'users-three',
      changepass: 'lock-key',
      addphoto: 'camera-plus',
      debitcard: 'credit-card',
      bank: 'bank',
      paypal: 'wallet',
      steps: 'footprints',
    }),
    ...icons('bold', PLUM, {
      search: 'magnifying-glass',
      back01: 'caret-left',
      Map: 'map-trifold',
      location02: 'crosshair',
    }),
    ...icons('fill', '#FFFFFF', { direction: 'navigation-arrow' }),
    ...icons('fill', GOLD, { rating: 'star' }),
    ...icons('regular', PALE, { emoji: 'smiley' }),
    ...icons('fill', MAUVE, { help: 'question' }),
    own('audiowave', { svg: wave }),
    own('successful', { svg: done }),
  ],
}
