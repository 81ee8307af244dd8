// The newspaper reader on the splash screen and the three scenes of the introduction: flat shapes in the colours of the
// app's logo.
import { outlined } from '../../lib/text.mjs'

const TEAL = '#08B9B7'
const DEEP = '#0B5A64'
const SEA = '#7FDCD8'
const MIST = '#D3F3F0'
const SUN = '#FFA24A'
const CORAL = '#FF7A59'
const CREAM = '#FFF3E2'
const INK = '#23424A'
const GREY = '#C9D8DA'
const SKIN = '#B9724A'

const svg = (width, height, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`
const box = (x, y, w, h, fill, r = 0) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`
const disc = (x, y, r, fill) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`
const shape = (d, fill) => `<path d="${d}" fill="${fill}"/>`
const line = (d, stroke, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`
const word = (text, x, y, size, fill, font = 'poppins-latin-800-normal') =>
  shape(outlined(text, { font, size, x, y, align: 'middle' }), fill)
/** Bars that represent lines of text, the last one shorter. */
const textLines = (x, y, w, count, gap = 9, fill = GREY, h = 4) =>
  Array.from({ length: count }, (_, n) =>
    box(x, y + n * gap, n === count - 1 ? w * 0.6 : w, h, fill, h / 2),
  ).join('')
const group = (move, ...parts) => `<g transform="${move}">${parts.join('')}</g>`

const leaf = (x, y, turn, size, fill) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    shape('M0 0C-22-26-20-62 0-92 20-62 22-26 0 0z', fill),
    line('M0-4V-70', '#ffffff55', 2),
  )

const plant = (x, y, size = 1) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    leaf(0, -54, -58, 0.9, TEAL),
    leaf(0, -54, 56, 0.95, TEAL),
    leaf(0, -54, -28, 1.25, DEEP),
    leaf(0, -54, 30, 1.15, '#0E7C82'),
    leaf(0, -54, 2, 1.45, TEAL),
    shape('M-30-56H30L23 0H-23z', SUN),
    box(-34, -62, 68, 14, CORAL, 4),
  )

const window_ = group(
  'translate(212 64)',
  box(0, 0, 164, 214, '#fff', 18),
  `<clipPath id="pane"><rect x="10" y="10" width="144" height="194" rx="10"/></clipPath>`,
  `<g clip-path="url(#pane)">${[
    box(0, 0, 164, 214, '#FFD9A8'),
    disc(92, 118, 46, SUN),
    box(0, 122, 30, 100, SEA),
    box(24, 92, 30, 130, '#4FC9C6'),
    box(60, 134, 26, 90, SEA),
    box(80, 104, 34, 120, '#4FC9C6'),
    box(120, 82, 26, 140, SEA),
    box(140, 128, 30, 90, '#4FC9C6'),
    ...[34, 90, 126].flatMap((x) => [112, 128, 144, 160, 176].map((y) => box(x, y, 6, 7, '#ffffffaa', 1))),
  ].join('')}</g>`,
  box(78, 6, 8, 202, '#fff'),
  box(-8, 208, 180, 12, '#fff', 6),
)

const lamp = group(
  'translate(96 0)',
  line('M0 0V118', DEEP, 3),
  shape('M-44 168C-44 134-24 116 0 116S44 134 44 168z', CORAL),
  shape('M-44 168H44L96 420H-96z', '#ffffff33'),
  disc(0, 168, 11, CREAM),
)

/** A person behind a large newspaper. Only the hair, the glasses, both hands and the crossed legs are visible. */
const reader = group(
  'translate(206 300)',
  // armchair
  box(-138, 84, 276, 300, '#F08A3C', 60),
  box(-118, 104, 236, 240, SUN, 44),
  box(-166, 236, 64, 176, '#F08A3C', 30),
  box(102, 236, 64, 176, '#F08A3C', 30),
  box(-112, 322, 224, 92, '#F9953F', 22),
  box(-140, 404, 12, 84, DEEP, 5),
  box(128, 404, 12, 84, DEEP, 5),
  // crossed legs
  shape('M-74 300H4V440L-18 520H-62L-74 420z', DEEP),
  shape('M-20 300H74C96 300 104 330 88 352L-30 440-66 392 10 336z', '#127682'),
  shape('M-66 392-30 440-60 466C-74 476-92 470-96 456-98 444-92 434-84 426z', '#fff'),
  box(-70, 506, 58, 20, '#fff', 10),
  // shoulders and head
  shape('M-96 330V196C-96 150-60 128-22 128H22C60 128 96 150 96 196V330z', TEAL),
  box(-20, 86, 40, 56, '#A5633E', 18),
  shape('M-46 26C-46-14-26-34 0-34S46-14 46 26V64C46 92 26 108 0 108S-46 92-46 64z', SKIN),
  shape(
    'M-52 40C-66-4-50-56-6-58 6-74 62-66 56-20 64-4 58 24 50 42 48 18 42 4 28-4 6 6-22 6-36-2-44 10-48 24-52 40z',
    INK,
  ),
  disc(6, -62, 20, INK),
  line('M-40 42H-36M36 42H40M-8 42H8', CREAM, 5),
  disc(-22, 44, 15, '#ffffff55'),
  disc(22, 44, 15, '#ffffff55'),
  `<g fill="none" stroke="${CREAM}" stroke-width="5"><circle cx="-22" cy="44" r="15"/><circle cx="22" cy="44" r="15"/></g>`,
  disc(-20, 47, 4.5, INK),
  disc(24, 47, 4.5, INK),
  // newspaper
  shape('M-152 92 0 78 152 92V306L0 294-152 306z', '#E6EEEE'),
  shape('M-150 88 0 74V288L-150 302z', '#fff'),
  shape('M150 88 0 74V288L150 302z', '#F4F8F8'),
  `<g transform="matrix(1 -.093 0 1 -150 88)">${[
    word('NEWS', 74, 42, 34, INK),
    box(14, 52, 122, 3, INK),
    box(14, 64, 70, 60, SEA, 3),
    shape('M14 124 38 92 54 110 66 98 84 124z', TEAL),
    disc(70, 78, 7, SUN),
    textLines(92, 66, 44, 7),
    box(14, 134, 122, 8, INK, 2),
    textLines(14, 150, 56, 6),
    textLines(80, 150, 56, 6),
  ].join('')}</g>`,
  `<g transform="matrix(1 .093 0 1 0 74)">${[
    box(14, 18, 122, 8, INK, 2),
    box(14, 32, 84, 8, INK, 2),
    textLines(14, 50, 56, 8),
    box(80, 50, 56, 70, '#FFD9A8', 3),
    disc(108, 82, 18, CORAL),
    textLines(14, 134, 56, 7),
    textLines(80, 134, 56, 7),
  ].join('')}</g>`,
  line('M0 74V288', '#D5E0E1', 3),
  // hands
  shape(
    'M-172 178C-178 168-166 158-154 162L-136 166C-128 168-128 178-136 180L-130 182C-122 184-124 194-132 194L-128 198C-122 202-126 210-134 208L-138 212C-142 222-162 222-168 210z',
    SKIN,
  ),
  shape(
    'M172 178C178 168 166 158 154 162L136 166C128 168 128 178 136 180L130 182C122 184 124 194 132 194L128 198C122 202 126 210 134 208L138 212C142 222 162 222 168 210z',
    SKIN,
  ),
)

const table = group(
  'translate(376 700)',
  box(-44, 0, 88, 10, DEEP, 5),
  box(-4, 8, 8, 112, DEEP),
  box(-26, 116, 52, 8, DEEP, 4),
  shape('M-20-32H16V-12C16-4 10 0 4 0H-8C-14 0-20-4-20-12z', '#fff'),
  line('M16-26C28-26 28-10 14-10', '#fff', 5),
  line('M-8-42C-14-50-2-54-8-62M6-42C0-50 12-54 6-62', '#ffffffaa', 3),
)

export const read = svg(
  412,
  915,
  [
    box(0, 0, 412, 915, SEA),
    shape('M0 0H412V560C300 610 120 500 0 590z', '#9BE4E0'),
    window_,
    lamp,
    box(0, 776, 412, 139, '#FFD2A0'),
    `<ellipse cx="206" cy="836" rx="190" ry="42" fill="#FFE6C9"/>`,
    plant(38, 800, 1.25),
    reader,
    table,
  ].join(''),
)

/** The wordmark, without padding at its sides. */
export const title = (() => {
  const d = outlined('NEWs', { font: 'poppins-latin-800-normal', size: 57, x: 85, y: 45, align: 'middle' })
  return svg(170, 50, shape(d, DEEP))
})()

const glyphs = {
  ball: [
    disc(0, 0, 19, '#fff'),
    shape('M0-8 8-2 5 7H-5L-8-2z', INK),
    line('M0-8V-18M8-2 17-6M5 7 11 16M-5 7-11 16M-8-2-17-6', INK, 2.5),
  ],
  film: [
    box(-19, -6, 38, 24, '#fff', 4),
    group(
      'rotate(-12 -19 -8)',
      box(-19, -16, 38, 9, INK, 2),
      line('M-10-8-5-15M1-8 6-15M12-8 17-15', '#fff', 3),
    ),
    shape('M-5 0V12L7 6z', CORAL),
  ],
  heart: [
    shape('M0 17C-24 2-20-17-8-17-3-17 0-13 0-10 0-13 3-17 8-17 20-17 24 2 0 17z', '#fff'),
    line('M-14 0H-6L-2-7 3 7 6 0H14', CORAL, 3),
  ],
  plane: [shape('M-18 3 18-16 6 18 0 6z', '#fff'), shape('M18-16 0 6-4 14-6 4z', '#ffffff99')],
  globe: [
    disc(0, 0, 18, '#fff'),
    `<g fill="none" stroke="${DEEP}" stroke-width="2.5"><ellipse rx="8" ry="18"/><path d="M-17-6H17M-17 6H17"/></g>`,
  ],
  star: [shape('M0-18 5-6 18-5 8 4 11 17 0 10-11 17-8 4-18-5-5-6z', '#fff')],
}
const glyph = (name, x, y, size = 1) => group(`translate(${x} ${y}) scale(${size})`, ...glyphs[name])
const shadow = (x, y, w, h, r) => box(x + 4, y + 8, w, h, '#0B5A6422', r)

/** The coloured blob behind each scene of the introduction. */
const ground = (fill, second) =>
  [
    shape(
      'M36 214C10 120 70 40 168 44 226 10 338 30 356 132 388 230 330 322 226 316 140 350 58 312 36 214z',
      fill,
    ),
    disc(334, 70, 13, second),
    disc(40, 96, 8, SUN),
    disc(356, 286, 8, TEAL),
  ].join('')

const card = (x, y, picture, glyphName) =>
  [
    shadow(x, y, 132, 52, 10),
    box(x, y, 132, 52, '#fff', 10),
    box(x + 7, y + 7, 38, 38, picture, 7),
    glyph(glyphName, x + 26, y + 26, 0.72),
    box(x + 54, y + 11, 64, 6, INK, 3),
    textLines(x + 54, y + 24, 64, 2, 10),
  ].join('')

/** A phone with the latest news, between a bell and the megaphone from the app's logo. */
export const upToDate = svg(
  392,
  360,
  [
    ground(MIST, CORAL),
    shadow(118, 22, 156, 308, 26),
    box(118, 22, 156, 308, DEEP, 26),
    box(126, 30, 140, 292, '#F3FBFA', 19),
    box(174, 36, 44, 8, DEEP, 4),
    word('NEWS', 196, 72, 18, TEAL),
    box(136, 84, 120, 82, SUN, 10),
    disc(222, 116, 15, CREAM),
    shape('M136 156 168 116 190 142 208 124 256 166H146C140 166 136 162 136 156z', CORAL),
    box(146, 142, 66, 7, '#fff', 3.5),
    box(146, 153, 42, 5, '#ffffffbb', 2.5),
    card(100, 184, TEAL, 'globe'),
    card(162, 250, CORAL, 'ball'),
    group(
      'translate(304 142) rotate(-16) scale(.86)',
      shape('M-4 30H18L24 62C25 70 6 72 4 64z', DEEP),
      shape('M-30-14H0L44-42C48-44 52-42 52-38V44C52 48 48 50 44 48L0 22H-30C-42 22-42-14-30-14z', TEAL),
      line('M64-14C74-6 74 12 64 20', SUN, 8),
      line('M78-28C96-10 96 16 78 34', SUN, 8, 'opacity=".5"'),
    ),
    group(
      'translate(74 140) rotate(12)',
      shape('M0-34C-20-34-24-16-24 2L-32 16H32L24 2C24-16 20-34 0-34z', SUN),
      disc(0, 22, 8, CORAL),
      disc(22, -26, 13, CORAL),
      word('5', 22, -20, 16, '#fff'),
    ),
  ].join(''),
)

/** An article with a bookmark, which is also being sent to two friends. */
export const bookmarkShare = svg(
  392,
  360,
  [
    ground('#FFE7CC', TEAL),
    group(
      'rotate(-5 180 180)',
      shadow(76, 52, 196, 254, 20),
      box(76, 52, 196, 254, '#fff', 20),
      box(90, 66, 168, 110, SEA, 12),
      disc(212, 100, 17, SUN),
      shape('M90 164 132 112 162 148 186 124 258 176H102C95 176 90 171 90 164z', TEAL),
      box(90, 190, 150, 10, INK, 5),
      box(90, 206, 104, 10, INK, 5),
      textLines(90, 228, 168, 4, 13, GREY, 6),
      box(90, 282, 46, 13, MIST, 6),
      box(142, 282, 46, 13, '#FFE7CC', 6),
      shape('M108 40H148V122L128 106 108 122z', CORAL),
    ),
    line('M252 230C300 262 350 210 316 168', DEEP, 4, 'stroke-dasharray="2 12"'),
    group(
      'translate(314 122) scale(1.9)',
      shape('M-18 3 18-16 6 18 0 6z', TEAL),
      shape('M18-16 0 6-4 14-6 4z', DEEP),
    ),
    ...[
      [300, 282, SUN, '#8A5234', INK],
      [350, 234, TEAL, '#E9AE86', CORAL],
    ].map(([x, y, shirt, skin, hair]) =>
      group(
        `translate(${x} ${y})`,
        disc(0, 0, 31, '#fff'),
        `<clipPath id="f${x}"><circle r="26"/></clipPath>`,
        `<g clip-path="url(#f${x})">${disc(0, 0, 26, MIST)}${disc(0, 30, 21, shirt)}${disc(0, -7, 14, hair)}${box(-9, -9, 18, 20, skin, 9)}</g>`,
      ),
    ),
    group(
      'translate(60 254) scale(1.5)',
      disc(0, 0, 21, CORAL),
      shape('M0 11C-15 2-13-10-5-10-2-10 0-7 0-6 0-7 2-10 5-10 13-10 15 2 0 11z', '#fff'),
    ),
  ].join(''),
)

const tiles = [
  ['globe', TEAL],
  ['ball', DEEP],
  ['film', SUN],
  ['heart', CORAL],
  ['plane', '#3FA7D6'],
  ['star', '#8E7CC3'],
]
/** Six news categories as tiles, two of them selected. */
export const newCategories = svg(
  392,
  360,
  [
    ground(MIST, SUN),
    ...tiles.map(([name, fill], n) => {
      const [x, y] = [62 + (n % 3) * 92, 78 + Math.floor(n / 3) * 104 + (n % 3 === 1 ? -22 : 0)]
      return [
        shadow(x, y, 82, 94, 20),
        box(x, y, 82, 94, fill, 20),
        glyph(name, x + 41, y + 39, 1.2),
        box(x + 19, y + 73, 44, 7, '#ffffffcc', 3.5),
        n === 1 || n === 3
          ? `${disc(x + 76, y + 6, 16, '#fff')}${disc(x + 76, y + 6, 13, TEAL)}${line(`M${x + 70} ${y + 6}l4 5 8-9`, '#fff', 3.5)}`
          : '',
      ].join('')
    }),
    group(
      'translate(300 268) rotate(-18)',
      shape(
        'M-14 66V8C-14-4 4-4 4 8V26L34 34C44 37 46 44 44 54L38 84H0C-8 84-30 58-32 50-34 42-24 40-14 50z',
        '#8A5234',
      ),
      box(-8, 78, 54, 24, SUN, 8),
    ),
  ].join(''),
)
