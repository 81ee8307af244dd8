// Draws playing cards of 200 x 280, in the usual four suits and a fifth one called "joker".
import { outlined } from '../../lib/text.mjs'

const GOLD = '#F4B63F'
const GOLD_DARK = '#C98512'
const INK = '#27304A'

/** The suits. Each `symbol` is centred on 0, 0 and about 100 wide and high. */
export const suits = {
  spades: {
    color: '#28335A',
    dark: '#151D3A',
    light: '#5C6FB0',
    skin: '#F3C6A0',
    hair: '#4A2F25',
    symbol:
      '<path d="M0-49C11-32 47-9 47 15c0 14-10 23-22 23-8 0-14-4-18-10 1 10 5 16 12 21h-38c7-5 11-11 12-21-4 6-10 10-18 10-12 0-22-9-22-23C-47-9-11-32 0-49z"/>',
  },
  hearts: {
    color: '#E23A52',
    dark: '#A81D3A',
    light: '#FF8A91',
    skin: '#FAD5B5',
    hair: '#D98A3D',
    symbol:
      '<path d="M0 46C-11 31-49 9-49-18c0-17 12-28 26-28 11 0 19 6 23 16 4-10 12-16 23-16 14 0 26 11 26 28C49 9 11 31 0 46z"/>',
  },
  diamonds: {
    color: '#F0662F',
    dark: '#B83A12',
    light: '#FFAA73',
    skin: '#C98A62',
    hair: '#2E211E',
    symbol: '<path d="M0-50C9-33 23-15 40 0 23 15 9 33 0 50-9 33-23 15-40 0-23-15-9-33 0-50z"/>',
  },
  clubs: {
    color: '#17705F',
    dark: '#0B4A42',
    light: '#4FB79D',
    skin: '#8E5B3F',
    hair: '#241A1A',
    symbol:
      '<path d="M-21-27a21 21 0 1 1 35 16 22 22 0 1 1-7 34c1 12 5 19 12 25h-38c7-6 11-13 12-25a22 22 0 1 1-7-34 21 21 0 0 1-7-16z"/>',
  },
  joker: {
    color: '#7B45D8',
    dark: '#4D2399',
    light: '#B794FF',
    skin: '#FBE3D0',
    hair: '#3A2A66',
    symbol:
      '<path stroke-linejoin="round" stroke-width="12" d="m0-40 12.300 24.900 27.500 4-19.900 19.400 4.700 27.400L0 22.800l-24.600 12.900 4.700-27.400-19.900-19.400 27.500-4z"/>',
  },
}

const symbol = (suit, x, y, size, { fill = suits[suit].color, turned = false, more = '' } = {}) =>
  `<g transform="translate(${x} ${y})${turned ? ' rotate(180)' : ''} scale(${size / 100})" fill="${fill}"${suit === 'joker' ? ` stroke="${fill}"` : ''}${more}>${suits[suit].symbol}</g>`

/** Completes a card by repeating its upper half upside down. */
const bothHalves = (half) => `${half}<g transform="rotate(180 100 140)">${half}</g>`

const letters = { jack: 'J', queen: 'Q', king: 'K', ace: 'A' }
const numbers = { two: 2, three: 3, four: 4, five: 5, six: 6, seven: 7, eight: 8, nine: 9, ten: 10 }
export const values = [...Object.keys(numbers), ...Object.keys(letters), 'joker1', 'joker2']

function corner(suit, value) {
  const { color } = suits[suit]
  const word = String(numbers[value] ?? letters[value] ?? '')
  if (!word) {
    const down = [...'JOKER'].map((letter, n) =>
      outlined(letter, {
        font: 'poppins-latin-800-normal',
        size: 15,
        x: 21,
        y: 28 + n * 13.5,
        align: 'middle',
      }),
    )
    return `<path fill="${color}" d="${down.join('')}"/>${symbol(suit, 21, 97, 19)}`
  }
  // The ten has two digits, so they are smaller and closer together.
  const rank = outlined(word, {
    font: 'poppins-latin-600-normal',
    size: value === 'ten' ? 32 : 36,
    x: value === 'ten' ? 22.5 : 23,
    y: 42,
    align: 'middle',
    spacing: value === 'ten' ? -0.08 : 0,
  })
  return `<path fill="${color}" d="${rank}"/>${symbol(suit, 23, 62, 24)}`
}

/**
 * The positions of the symbols on the cards from two to ten. `columns` has the x of the left, middle and right column.
 * `rows` lists the columns that a card uses: first the column's index, then the y of each symbol in it.
 */
const columns = [66, 100, 134]
const rows = {
  two: [[1, 62, 218]],
  three: [[1, 62, 140, 218]],
  four: [
    [0, 62, 218],
    [2, 62, 218],
  ],
  five: [
    [0, 62, 218],
    [2, 62, 218],
    [1, 140],
  ],
  six: [
    [0, 62, 140, 218],
    [2, 62, 140, 218],
  ],
  seven: [
    [0, 62, 140, 218],
    [2, 62, 140, 218],
    [1, 101],
  ],
  eight: [
    [0, 62, 140, 218],
    [2, 62, 140, 218],
    [1, 101, 179],
  ],
  nine: [
    [0, 56, 112, 168, 224],
    [2, 56, 112, 168, 224],
    [1, 140],
  ],
  ten: [
    [0, 56, 112, 168, 224],
    [2, 56, 112, 168, 224],
    [1, 84, 196],
  ],
}
const pips = (suit, value) =>
  rows[value]
    .flatMap(([column, ...positions]) =>
      positions.map((y) =>
        symbol(suit, columns[column], y, value === 'two' || value === 'three' ? 42 : 34, { turned: y > 140 }),
      ),
    )
    .join('')

function ace(suit) {
  const { light, dark, color } = suits[suit]
  const ray = Array.from(
    { length: 24 },
    (_, n) => `<path d="M100 ${n % 2 ? 66 : 60}v${n % 2 ? 5 : 11}" transform="rotate(${n * 15} 100 140)"/>`,
  ).join('')
  return `<linearGradient id="a" x1="-30" y1="-45" x2="30" y2="50" gradientUnits="userSpaceOnUse"><stop stop-color="${light}"/><stop offset=".5" stop-color="${color}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <g stroke="${GOLD}" stroke-width="2.500" stroke-linecap="round">${ray}</g>
    <circle cx="100" cy="140" r="60" fill="${color}" fill-opacity=".07"/>
    <g transform="translate(100 140) scale(.82)" fill="url(#a)"${suit === 'joker' ? ' stroke="url(#a)"' : ''}>${suits[suit].symbol}</g>`
}

const face = (skin, { cheeks = '#E8745F' } = {}) => `
  <path fill="${skin}" d="M92 96h16v16H92z"/><path fill="#000" fill-opacity=".12" d="M92 98h16v5c-5 4-11 4-16 0z"/>
  <path fill="${skin}" d="M80 70c0-13 8-20 20-20s20 7 20 20v9c0 14-9 22-20 22s-20-8-20-22z"/>
  <path fill="none" stroke="${INK}" stroke-width="2.400" stroke-linecap="round" d="M87.500 77c2 2.500 5.500 2.500 7.500 0M105 77c2 2.500 5.500 2.500 7.500 0M86 70.500c2.500-2 6-2.300 9-1M105 69.500c3-1.300 6.500-1 9 1"/>
  <path fill="none" stroke="#000" stroke-opacity=".22" stroke-width="2" stroke-linecap="round" d="M100 77v7.500h-2.500"/>
  <g fill="${cheeks}" fill-opacity=".45"><circle cx="86" cy="86" r="3.500"/><circle cx="114" cy="86" r="3.500"/></g>`

const figures = {
  king: (suit, { color, dark, light, skin, hair }) => `
    <path fill="${color}" d="M38 141c2-22 18-34 36-38h52c18 4 34 16 36 38z"/>
    <path fill="${dark}" d="M38 141c2-22 18-34 36-38l8 38zM162 141c-2-22-18-34-36-38l-8 38z"/>
    <path fill="#fff" d="M70 101c8-4 52-4 60 0l6 11c-10 7-62 7-72 0z"/>
    <g fill="${INK}"><circle cx="74" cy="109" r="1.800"/><circle cx="126" cy="109" r="1.800"/><circle cx="84" cy="112.500" r="1.800"/><circle cx="116" cy="112.500" r="1.800"/></g>
    <path fill="${GOLD}" d="M96 114h8v27h-8z"/>
    ${face(skin)}
    <path fill="${hair}" d="M76 64h7v16c2 3 5 4 9 3 4-2 12-2 16 0 4 1 7 0 9-3V64h7v22c0 18-11 30-24 32-13-2-24-14-24-32z"/>
    <path fill="${skin}" d="M93.500 90c4-1.500 9-1.500 13 0-1 4-3.500 5.500-6.500 5.500S94.500 94 93.500 90z"/>
    <path fill="#B23A48" d="M95 90.500h10c-1 3-3 4-5 4s-4-1-5-4z"/>
    <path fill="${GOLD}" d="m74 61-4-25 14 11 16-17 16 17 14-11-4 25c-16-5-36-5-52 0z"/>
    <path fill="${GOLD_DARK}" d="M74 61c16-5 36-5 52 0l-1 6c-15-4-35-4-50 0z"/>
    <g fill="${light}"><circle cx="70" cy="35" r="3.500"/><circle cx="100" cy="33" r="4"/><circle cx="130" cy="35" r="3.500"/></g>
    ${symbol(suit, 100, 49, 13, { fill: '#fff' })}
    <path fill="#DCE3F0" d="M146.500 54 150 46l3.500 8v62h-7z"/><path fill="#A9B5CB" d="M150 46l3.500 8v62H150z"/>
    <path fill="${GOLD}" d="M138 114h24v5h-24z"/><path fill="${GOLD_DARK}" d="M147 119h6v14h-6z"/>
    <circle cx="150" cy="126" r="7.500" fill="${skin}"/>`,
  queen: (suit, { color, dark, light, skin, hair }) => `
    <path fill="${hair}" d="M100 42c20 0 30 13 30 30 0 16 2 30 9 42-10 6-68 6-78 0 7-12 9-26 9-42 0-17 10-30 30-30z"/>
    <path fill="${color}" d="M40 141c3-18 16-29 34-33 10 9 42 9 52 0 18 4 31 15 34 33z"/>
    <path fill="${dark}" d="M40 141c3-18 16-29 34-33l-4 33zM160 141c-3-18-16-29-34-33l4 33z"/>
    <path fill="${skin}" d="M80 107c4-3 8-4 12-4h16c4 0 8 1 12 4-3 11-10 17-20 17s-17-6-20-17z"/>
    <path fill="none" stroke="${GOLD}" stroke-width="3" d="M79 107c4 12 11 18.500 21 18.500s17-6.500 21-18.500"/>
    <path fill="none" stroke="${light}" stroke-width="2.500" stroke-dasharray="0 5" stroke-linecap="round" d="M86 106c5 7 23 7 28 0"/>
    ${face(skin)}
    <path fill="${hair}" d="M78 76c0-18 8-28 22-28s22 10 22 28c-5-4-9-10-10-17-8 5-22 6-25 5-2 5-5 9-9 12z"/>
    <path fill="#C92F4B" d="M94.500 91c2-1.800 4-1.800 5.500-.6 1.500-1.200 3.500-1.200 5.500.6-1.200 3-3 4-5.500 4s-4.300-1-5.500-4z"/>
    <g fill="${GOLD}"><circle cx="79" cy="90" r="3"/><circle cx="121" cy="90" r="3"/></g>
    <path fill="${GOLD}" d="M78 55c-1-6-2-11-5-16 6 2 10 4 14 7 2-6 6-11 13-16 7 5 11 10 13 16 4-3 8-5 14-7-3 5-4 10-5 16-14-6-30-6-44 0z"/>
    <path fill="${GOLD_DARK}" d="M78 55c14-6 30-6 44 0v4c-14-5-30-5-44 0z"/>
    <g fill="${light}"><circle cx="73" cy="38" r="3"/><circle cx="100" cy="33" r="3.500"/><circle cx="127" cy="38" r="3"/></g>
    ${symbol(suit, 100, 45, 11, { fill: '#fff' })}
    <path fill="none" stroke="#3E8E4E" stroke-width="3.500" stroke-linecap="round" d="M50 134c-2-16-1-28 1-40"/>
    <path fill="#5DB36C" d="M50 116c-8 0-12-4-13-11 8 0 13 4 13 11z"/>
    ${symbol(suit, 51, 84, 27)}
    <circle cx="51" cy="127" r="7.500" fill="${skin}"/>`,
  jack: (suit, { color, dark, light, skin, hair }) => `
    <path fill="${hair}" d="M74 66h52v26c0 8-6 12-12 12H86c-6 0-12-4-12-12z"/>
    <path fill="${color}" d="M40 141c3-20 18-32 36-35h48c18 3 33 15 36 35z"/>
    <path fill="${GOLD}" d="m88 106 12 35h-22l-8-34zM112 106l-12 35h22l8-34z" fill-opacity=".9"/>
    <path fill="${dark}" d="M40 141c3-20 18-32 36-35l-6 35zM160 141c-3-20-18-32-36-35l6 35z"/>
    <path fill="#fff" d="M76 106c2-6 10-9 16-8l8 8 8-8c6-1 14 2 16 8l-10 9-14-6-14 6z"/>
    ${face(skin)}
    <path fill="${hair}" d="M78 80c-2-14 0-24 8-26h28c8 2 10 12 8 26-4-3-6-8-7-13H85c-1 5-3 10-7 13z"/>
    <path fill="none" stroke="#B23A48" stroke-width="2.600" stroke-linecap="round" d="M94 91.500c3 3 9 3 12 0"/>
    <path fill="${color}" d="M72 62c-6-2-8-8-5-13 7-11 22-16 36-15 15 1 27 9 30 19 1 5-2 8-6 9-16-5-39-5-55 0z"/>
    <path fill="${dark}" d="M72 62c16-6 39-6 55 0l-1 7c-16-5-37-5-53 0z"/>
    <path fill="${light}" d="M116 52c4-16 14-23 30-21-4 3-5 5-4 8-4 0-6 2-6 5-4-1-7 1-8 5-4-1-8 0-12 3z"/>
    ${symbol(suit, 90, 48, 15, { fill: GOLD })}
    <path stroke="#8A5A2E" stroke-width="5" stroke-linecap="round" d="M48 136V58"/>
    <path fill="#DCE3F0" d="m48 38 7 14-7 10-7-10z"/><path fill="#A9B5CB" d="m48 38 7 14-7 10z"/>
    <path fill="${GOLD}" d="M41 62h14v5H41z"/>
    <circle cx="48" cy="124" r="7.500" fill="${skin}"/>`,
}

const court = (suit, value) => {
  const half = figures[value](suit, suits[suit])
  return `<clipPath id="c"><path d="M36 28h128v112H36z"/></clipPath>
    <rect x="38" y="26" width="124" height="228" rx="10" fill="${suits[suit].color}" fill-opacity=".08"/>
    ${bothHalves(`<g clip-path="url(#c)">${half}</g>`)}
    <path stroke="${GOLD}" stroke-width="3" d="M38 140h124"/>
    <rect x="38" y="26" width="124" height="228" rx="10" fill="none" stroke="${suits[suit].color}" stroke-opacity=".55" stroke-width="1.500"/>`
}

/** A joker. The first one has the suit's colours, the second one is golden. */
function joker(suit, second) {
  const { color, dark, light, skin } = suits[suit]
  const [left, right] = second ? [GOLD, color] : [color, dark]
  const bell = second ? '#fff' : GOLD
  const rim = second ? GOLD_DARK : GOLD
  const ruff = Array.from({ length: 9 }, (_, n) => {
    const turn = -64 + n * 16
    return `<path fill="${n % 2 ? light : '#fff'}" d="M93 196h14l-7 34z" transform="rotate(${-turn} 100 168)"/>`
  }).join('')
  return `<circle cx="100" cy="140" r="76" fill="${second ? GOLD : color}" fill-opacity=".14"/>
    <g transform="translate(0 -8)">
    ${ruff}
    <path fill="${skin}" d="M70 140h60v32c0 20-12 34-30 34s-30-14-30-34z"/>
    <path fill="${color}" fill-opacity=".9" d="M100 140h30v32c0 20-12 34-30 34z"/>
    <path fill="${left}" d="M68 150C54 132 44 128 30 140c0-30 22-50 46-42 6-16 14-25 24-34v86z"/>
    <path fill="${right}" d="M132 150c14-18 24-22 38-10 0-30-22-50-46-42-6-16-14-25-24-34v86z"/>
    <path fill="#000" fill-opacity=".14" d="M76 98c-6 16-8 34-8 52l-9-10c0-20 6-34 17-42zM124 98c6 16 8 34 8 52l9-10c0-20-6-34-17-42z"/>
    <path fill="${rim}" d="M66 148c20-9 48-9 68 0v9c-20-8-48-8-68 0z"/>
    <g fill="${bell}" stroke="${rim}" stroke-width="2.500"><circle cx="30" cy="144" r="7"/><circle cx="170" cy="144" r="7"/><circle cx="100" cy="62" r="7.500"/></g>
    <path fill="none" stroke="${INK}" stroke-width="3.400" stroke-linecap="round" d="M80 171c2.500-5 9-5 11.500 0"/>
    <path fill="none" stroke="#fff" stroke-width="3.400" stroke-linecap="round" d="M108.500 171c2.500-5 9-5 11.500 0"/>
    <path fill="none" stroke="${INK}" stroke-width="3.400" stroke-linecap="round" d="M83 186c5 8 12 10 17 10"/>
    <path fill="none" stroke="#fff" stroke-width="3.400" stroke-linecap="round" d="M100 196c5 0 12-2 17-10"/>
    <path fill="${INK}" d="m85.700 177 2.300 4-2.300 4-2.300-4z"/><path fill="#fff" d="m114.300 177 2.300 4-2.300 4-2.300-4z"/>
    </g>
    ${symbol(suit, 100, 236, 22)}`
}

const card = (inside) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="280" viewBox="0 0 200 280"><rect x=".5" y=".5" width="199" height="279" rx="15" fill="#fff" stroke="#D9DEEA"/>${inside}</svg>`

export function faceOf(suit, value) {
  const middle =
    value in rows
      ? pips(suit, value)
      : value === 'ace'
        ? ace(suit)
        : value in figures
          ? court(suit, value)
          : joker(suit, value === 'joker2')
  return card(`${middle}${bothHalves(corner(suit, value))}`)
}

export function back() {
  const petals = []
  for (let row = 0; row < 11; row++)
    for (let column = 0; column < 8; column++) {
      const [x, y] = [16 + column * 24, 20 + row * 24]
      petals.push(`<use href="#p" x="${x}" y="${y}"/>`)
    }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="280" viewBox="0 0 200 280">
    <defs>
      <linearGradient id="g" x1="20" y1="0" x2="180" y2="280" gradientUnits="userSpaceOnUse"><stop stop-color="#8E86E6"/><stop offset="1" stop-color="#4A3FA3"/></linearGradient>
      <clipPath id="c"><rect x="12" y="12" width="176" height="256" rx="9"/></clipPath>
      <g id="p"><path d="M0-11C5-6 5-5 0 0-5-5-5-6 0-11zM0 11C5 6 5 5 0 0-5 5-5 6 0 11zM-11 0C-6-5-5-5 0 0-5 5-6 5-11 0zM11 0C6-5 5-5 0 0 5 5 6 5 11 0z"/><circle cx="12" cy="12" r="1.800"/></g>
    </defs>
    <rect x=".5" y=".5" width="199" height="279" rx="15" fill="#fff" stroke="#D9DEEA"/>
    <rect x="12" y="12" width="176" height="256" rx="9" fill="url(#g)"/>
    <g clip-path="url(#c)" fill="#fff" fill-opacity=".3">${petals.join('')}</g>
    <rect x="18" y="18" width="164" height="244" rx="6" fill="none" stroke="#fff" stroke-opacity=".65" stroke-width="1.500"/>
    <circle cx="100" cy="140" r="46" fill="#5A50B5"/><circle cx="100" cy="140" r="46" fill="none" stroke="#fff" stroke-width="2.500"/><circle cx="100" cy="140" r="40" fill="none" stroke="${GOLD}" stroke-width="1.500"/>
    ${['spades', 'hearts', 'clubs', 'diamonds'].map((suit, n) => `<g transform="rotate(${n * 90} 100 140)">${symbol(suit, 100, 120, 24, { fill: '#fff' })}</g>`).join('')}
    <path fill="${GOLD}" d="m100 130 2.600 7.400L110 140l-7.400 2.600L100 150l-2.600-7.400L90 140l7.400-2.600z"/>
  </svg>`
}
