// Hand-drawn toys that match the rendered ones: they have the same colours, black outlines and glints.
const INK = '#141122'
const PINK = '#FF5F9E'
const GREEN = '#1FD5A4'
const BLUE = '#47B3FE'
const YELLOW = '#FECB1F'
const VIOLET = '#8A5CFE'
const RED = '#F45C49'

const toy = (shapes, outline = 5) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96"><g stroke="${INK}" stroke-width="${outline}" stroke-linecap="round" stroke-linejoin="round" fill="none">${shapes}</g></svg>`
const glint = (d) => `<path d="${d}" stroke="#fff" stroke-width="4"/>`
/** A thick line with an outline, such as a tick. */
const stroke = (d, color, width) =>
  `<path d="${d}" stroke-width="${width + 10}"/><path d="${d}" stroke="${color}" stroke-width="${width}"/>`

export const television = toy(`
  <path d="M32 10 48 27 66 8"/>
  <path fill="${INK}" d="M26 82v5M70 82v5"/>
  <rect x="7" y="27" width="82" height="54" rx="13" fill="${YELLOW}"/>
  <rect x="16" y="36" width="47" height="36" rx="8" fill="${BLUE}"/>
  <circle cx="76" cy="45" r="4.500" fill="${RED}"/><path d="M72 60h8M72 69h8"/>
  ${glint('M25 52c0-5 3-7 8-7')}`)

export const camera = toy(`
  <path fill="${VIOLET}" d="M31 25 37 14h22l6 11z"/>
  <rect x="6" y="25" width="84" height="56" rx="13" fill="${PINK}"/>
  <path d="M6 42h84" /><circle cx="48" cy="53" r="21" fill="#fff"/><circle cx="48" cy="53" r="12" fill="${BLUE}"/>
  <path d="M77 34h2" stroke="${YELLOW}" stroke-width="6"/>${glint('M43 51c1-3 3-4 5-4')}`)

export const phone = toy(`
  <rect x="24" y="5" width="48" height="86" rx="12" fill="${GREEN}"/>
  <rect x="32" y="18" width="32" height="52" rx="5" fill="#fff"/>
  <path fill="${RED}" d="M48 56c-8-5-11-9-11-13a5.500 5.500 0 0 1 11-2 5.500 5.500 0 0 1 11 2c0 4-3 8-11 13z" stroke-width="4"/>
  <path d="M45 80h6"/>`)

const disc = (color, shapes) =>
  toy(
    `<circle cx="48" cy="48" r="45" fill="#fff"/><circle cx="48" cy="48" r="35.500" fill="${color}" stroke-width="3"/>${shapes}`,
    3.5,
  )

/** A power-up in the same shape as the rendered ones. */
export const audience = disc(
  '#FF9A3D',
  `<g fill="#fff" stroke-width="2.500"><rect x="27" y="46" width="11" height="19" rx="3.500"/><rect x="42.500" y="29" width="11" height="36" rx="3.500"/><rect x="58" y="39" width="11" height="26" rx="3.500"/></g>`,
)

export const start = toy(`
  <circle cx="48" cy="48" r="42" fill="${RED}"/>
  <path fill="#fff" d="M38 31v34a3 3 0 0 0 4.500 2.600l28-17a3 3 0 0 0 0-5.200l-28-17A3 3 0 0 0 38 31z"/>`)

export const tick = toy(stroke('M18 51 39 72 78 27', GREEN, 15))
export const cross = toy(stroke('M24 24 72 72M72 24 24 72', RED, 15))

const glasses =
  '<circle cx="79" cy="104" r="15"/><circle cx="121" cy="104" r="15"/><path d="M94 102c4-3 8-3 12 0"/>'

export const player = `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="10 20 180 180">
<path fill="#C6BBFA" d="M0 0h200v200H0z"/>
<g stroke="${INK}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" fill="none">
  <path fill="#3B2A4F" d="M47 108c-17-8-17-30-4-37-6-17 10-32 25-27 6-17 30-21 41-9 14-9 34 1 34 17 15 2 21 20 11 31 9 11 3 28-9 31z"/>
  <path fill="${YELLOW}" d="M24 206c0-34 22-48 50-50h52c28 2 50 16 50 50z"/>
  <path fill="#C97B4F" d="M82 136h36v22c-4 16-32 16-36 0z"/>
  <path d="M58 182v24M142 182v24"/>
  <circle cx="52" cy="106" r="11" fill="#DE9163"/><circle cx="148" cy="106" r="11" fill="#DE9163"/>
  <path fill="#DE9163" d="M56 92c0-26 18-38 44-38s44 12 44 38v18c0 26-19 41-44 41s-44-15-44-41z"/>
  <path fill="#3B2A4F" stroke="none" d="M52 90c-2-22 8-44 48-44s50 22 48 44c-10-2-16-9-18-18-12 8-30 9-42 3-6 8-16 14-36 15z"/>
  <path d="M56 90c16-1 26-7 32-15 12 6 30 5 42-3 2 9 6 15 14 18"/>
  <path d="M86 129c5 13 25 13 30 0z" fill="#fff"/>
  <path d="M100 113c4 0 5 5 1 6" stroke-width="4"/>
  <g stroke-width="11">${glasses}</g><g fill="#FFE9DC" stroke="${PINK}" stroke-width="4.500">${glasses}</g>
</g>
<g fill="${INK}"><circle cx="81" cy="104" r="6"/><circle cx="119" cy="104" r="6"/></g>
<g fill="#fff"><circle cx="83" cy="102" r="2"/><circle cx="121" cy="102" r="2"/></g>
</svg>`
