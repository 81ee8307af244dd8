// The learning app: covers for courses and subjects in one style, and the violet pattern of its headers.
import { credits, drawing, glyph } from '../lib/glyphs.mjs'
import { outlined } from '../lib/text.mjs'
import { COVER, covers } from './lexora/covers.mjs'
import { intro } from './lexora/intro.mjs'

const [ACCENT, DEEP, GREY] = ['#838AEA', '#796FC1', '#98A1AF']

const own = (name, options) => ({ path: `assets/images/fullApps/lexora/${name}.svg`, ...options })
const remote = (name, shows, size, options) => ({
  path: `remote/lexora/${name}.webp`,
  shows,
  size,
  ...options,
})

/** The graduation cap from the app's icon, in one colour and 64 wide. */
const cap = `<path fill-opacity=".62" d="M14 32.800v12.200c0 6 9 10 18 10s18-4 18-10V32.800L36 39.500a9.500 9.500 0 0 1-8 0z"/><path d="M29.500 9.700a6 6 0 0 1 5 0L59 21.200a4 4 0 0 1 0 7.300L34.500 36.500a6 6 0 0 1-5 0L5 28.500a4 4 0 0 1 0-7.300z"/><path fill="none" stroke="#fff" stroke-linecap="round" stroke-width="4" d="M59.500 27v17"/><circle cx="59.500" cy="48" r="4.200"/>`
const name = (size, x, y) =>
  outlined('Lexora', { font: 'poppins-latin-600-normal', size, x, y, align: 'middle' })
const splash = `<svg xmlns="http://www.w3.org/2000/svg" width="190" height="168" viewBox="0 0 190 168"><g fill="#fff"><svg x="45" width="100" height="100" viewBox="0 0 64 64">${cap}</svg><path d="${name(46, 95, 152)}"/></g></svg>`

/*
 * The background image of all headers: a square as wide as the screen. Tall headers show its violet upper part, and app
 * bars show its pale bottom, which starts at y = `BOTTOM`.
 */
const BOTTOM = 640
/** Icons in the areas that are free of text in every header: above the lines of text, and to the right of them. */
const scattered = [
  ['atom', 300, 20, 96],
  ['pencil-ruler', 520, 70, 110],
  ['rocket', 716, 20, 84],
  ['lightbulb', 140, 112, 96],
  ['flask', 410, 190, 110],
  ['book-open', 690, 190, 120],
  ['music-notes', 650, 336, 90],
]
const onBottom = ['atom', 'pencil-ruler', 'flask', 'lightbulb', 'music-notes']
const topback = `<svg xmlns="http://www.w3.org/2000/svg" width="824" height="824" viewBox="0 0 824 824">
  <linearGradient id="g" x1="0" y1="0" x2="1" y2=".7"><stop stop-color="${DEEP}"/><stop offset="1" stop-color="${ACCENT}"/></linearGradient>
  <path fill="url(#g)" d="M0 0h824v${BOTTOM}H0z"/>
  <g fill="#fff"><circle cx="760" cy="40" r="210" opacity=".08"/><circle cx="760" cy="40" r="130" opacity=".08"/><circle cx="90" cy="620" r="240" opacity=".06"/></g>
  <g opacity=".13">${scattered.map(([what, x, y, size]) => glyph(what, { x, y, size, weight: 'regular' })).join('')}</g>
  <path fill="#F5F5F5" d="M0 ${BOTTOM}h824v184H0z"/>
  <g opacity=".16">${onBottom.map((what, n) => glyph(what, { x: 136 + n * 130, y: n % 2 ? 752 : 728, size: 56, weight: 'regular', color: ACCENT })).join('')}</g></svg>`

const menu = {
  a: 'user-circle',
  b: 'chalkboard-teacher',
  c: 'alarm',
  d: 'exam',
  e: 'chats-circle',
  f: 'gear-six',
  g: 'question',
  h: 'phone-call',
}

const lessonMark = (ground, icon, color) =>
  drawing(
    48,
    `<rect width="48" height="48" fill="${ground}" rx="10"/>${glyph(icon, { x: 11, y: 11, size: 26, color })}`,
  )

/** A tick on a disc, surrounded by confetti. The payment page tints it in the app's colour. */
const done = `<svg xmlns="http://www.w3.org/2000/svg" width="190" height="170" viewBox="0 0 190 170">
  <circle cx="95" cy="88" r="72" opacity=".16"/><circle cx="95" cy="88" r="58" opacity=".22"/>
  <path fill-rule="evenodd" d="M95 42a46 46 0 1 0 0 92 46 46 0 0 0 0-92zm22.500 34.500-27 29a5 5 0 0 1-7.200.100l-13-13a5 5 0 0 1 7-7l9.300 9.200 23.600-25.200a5 5 0 0 1 7.300 6.900z"/>
  <g opacity=".7"><circle cx="20" cy="40" r="6"/><circle cx="170" cy="56" r="5"/><circle cx="158" cy="138" r="7"/><circle cx="26" cy="130" r="4"/><circle cx="128" cy="10" r="4"/><path d="M58 4l3 8 8 3-8 3-3 8-3-8-8-3 8-3zM180 96l2.500 6 6 2.500-6 2.500-2.500 6-2.500-6-6-2.500 6-2.500z"/></g></svg>`

/** A homework file: a sheet of paper with a folded corner, its contents, and a label with the file type. */
const sheet = (kind, color, lines) => `
  <linearGradient id="g" x1="0" y1="0" x2=".4" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#EEF0FA"/></linearGradient>
  <rect width="150" height="210" fill="#fff"/>
  <path fill="url(#g)" stroke="#D8DCF0" stroke-width="3" stroke-linejoin="round" d="M14 4h84l38 38v150a14 14 0 0 1-14 14H28a14 14 0 0 1-14-14z"/>
  <path fill="#D8DCF0" d="M98 4l38 38h-26a12 12 0 0 1-12-12z"/>
  ${lines}<rect x="2" y="134" width="112" height="50" rx="12" fill="${color}"/>
  <path fill="#fff" d="${outlined(kind, { font: 'poppins-latin-800-normal', size: 31, x: 58, y: 170, align: 'middle' })}"/>`
const textLines = (widths) =>
  widths
    .map((width, n) => `<rect x="30" y="${56 + n * 17}" width="${width}" height="8" rx="4" fill="#C9CEE8"/>`)
    .join('')
const sheets = {
  document: [
    'DOC',
    '#4C7DF0',
    `<rect x="30" y="54" width="36" height="34" rx="7" fill="#AFC6FB"/><path d="M78 58h42M78 71h42M78 84h30M30 105h90M30 119h70" stroke="#C9CEE8" stroke-width="8" stroke-linecap="round"/>`,
  ],
  text: ['TXT', '#22B59A', textLines([84, 90, 66, 88])],
  pdf: [
    'PDF',
    '#E8505B',
    `${textLines([90])}<path fill="none" stroke="#F2A2A8" stroke-width="8" stroke-linejoin="round" stroke-linecap="round" d="M32 114l22-22 18 12 26-28 20 16"/>`,
  ],
}

const subjects = {
  les_eco: ['A rising chart', 'data'],
  les_business: ['A briefcase', 'business'],
  les_acco: ['A wallet with coins', 'wallet'],
  les_eco2: ['A piggy bank', 'savings'],
  les_math: ['Plus, minus, times and equals', 'maths'],
  les_english: ['A book with glasses', 'reading'],
  les_chemi: ['A flask', 'chemistry'],
}

export default {
  blurHashes: 'src/ui/fullApps/lexora/blurHashes.ts',
  files: [
    ...Object.entries(covers).map(([file, { shows, ...options }]) => remote(file, shows, COVER, options)),
    ...Object.entries(subjects).map(([file, [shows, thing]]) =>
      remote(file, shows, [200, 200], { from: `sets/objects/covers/${thing}.webp` }),
    ),
    ...Object.entries(sheets).map(([file, drawn]) =>
      remote(file, `A sheet of homework: ${drawn[0]}`, [150, 210], { svg: sheet(...drawn) }),
    ),
    remote('user', 'The student', [240, 240], { from: 'sets/people/girl-puffs.webp' }),

    ...Object.entries(intro).map(([file, options]) => own(file, options)),
    own('splashlogo', { svg: splash }),
    own('homelogo', {
      svg: `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64"><g fill="#fff">${cap}</g></svg>`,
    }),
    own('topback', { svg: topback, credits }),
    own('continue', { from: 'phosphor/bold/arrow-right-bold.svg', color: '#FFFFFF' }),
    own('payment_success', { svg: done }),
    own('axis', { from: 'brands/axisbank.svg', color: '#97144D' }),
    own('visa', { from: 'brands/visa.svg', color: '#1A1F71' }),
    own('active_lesson', { svg: lessonMark(ACCENT, 'play', '#fff'), credits }),
    own('deactive_lesson', { svg: lessonMark('#EEF0F5', 'lock-simple', GREY), credits }),
    ...Object.entries(menu).map(([letter, icon]) =>
      own(`profile_${letter}`, { from: `phosphor/duotone/${icon}-duotone.svg`, color: ACCENT }),
    ),
  ],
}
