// The three pictures of the introduction: white cards floating in front of a pale disc, with a few emoji around them.
const BLUE = '#4F66FF'
const SIDE = 820

const soft = `<filter id="soft" x="-30%" y="-30%" width="160%" height="170%"><feGaussianBlur stdDeviation="22"/></filter>`
/** A white card with a soft shadow. */
const card = (x, y, w, h, r = 36, fill = '#fff') =>
  `<rect x="${x + 8}" y="${y + 26}" width="${w - 16}" height="${h - 8}" rx="${r}" fill="#27348b" opacity=".2" filter="url(#soft)"/>
   <rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`
/** A bar that represents a line of text. */
const bar = (x, y, w, fill = '#C9D1EE', h = 14) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${h / 2}" fill="${fill}"/>`
const star = (x, y, size = 1) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="#FFB93F" d="M0-14l4.300 9 9.900 1.200-7.300 6.800 1.900 9.800L0 7.900l-8.800 4.900 1.900-9.800-7.300-6.800L-4.300-5z"/>`
const plus = (x, y, size, fill) =>
  `<path d="M${x - size} ${y}h${2 * size}M${x} ${y - size}v${2 * size}" stroke="${fill}" stroke-width="${size * 0.7}" stroke-linecap="round"/>`

const backdrop = {
  svg: `<linearGradient id="disc" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="#DCE3FF"/><stop offset="1" stop-color="#F4F6FF"/></linearGradient>
    <circle cx="410" cy="410" r="350" fill="url(#disc)"/>
    <circle cx="410" cy="410" r="268" fill="none" stroke="#fff" stroke-width="3" stroke-dasharray="2 16" stroke-linecap="round"/>
    ${plus(108, 206, 13, '#A9B8FF')}${plus(724, 640, 16, '#A9B8FF')}
    <circle cx="690" cy="150" r="13" fill="#FFC9A8"/><circle cx="118" cy="610" r="17" fill="#B9E6D3"/><circle cx="640" cy="92" r="6" fill="${BLUE}"/>`,
}
const over = (svg) => ({ svg: soft + svg })

const man = { from: 'sets/doctors/man-fade.webp' }
const woman = { from: 'sets/doctors/woman-silver.webp' }
const laughing = { from: 'sets/doctors/woman-laughing.webp' }

/** A doctor's card, with two more cards behind it. */
const find = [
  over(
    `<g transform="rotate(-9 250 420)">${card(136, 226, 250, 350, 34, '#EEF1FF')}</g><g transform="rotate(9 570 420)">${card(434, 226, 250, 350, 34, '#EEF1FF')}</g>${card(236, 134, 348, 530, 44)}`,
  ),
  { ...woman, at: [258, 156, 304, 324], round: 30 },
  over(
    `${bar(262, 508, 190, '#2C3566', 20)}${bar(262, 544, 130)}${[0, 1, 2, 3, 4].map((n) => star(272 + n * 35, 606, 1.1)).join('')}
     ${card(484, 534, 148, 76, 38, BLUE)}<path d="M532 572l16 16 32-32" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  { emoji: '🩺', at: [70, 430, 200, 200] },
  { emoji: '❤️', at: [566, 190, 130, 130] },
]

const days = Array.from({ length: 28 }, (_, day) => {
  const [x, y] = [246 + (day % 7) * 55, 342 + Math.floor(day / 7) * 62]
  if (day === 17)
    return `<circle cx="${x}" cy="${y}" r="27" fill="${BLUE}"/><path d="M${x - 11} ${y}l8 9 15-16" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`
  return `<circle cx="${x}" cy="${y}" r="${[4, 9, 12, 20, 22].includes(day) ? 21 : 11}" fill="${[4, 9, 12, 20, 22].includes(day) ? '#DCE3FF' : '#E6E9F5'}"/>`
}).join('')

/** A calendar month with one day selected. */
const schedule = [
  over(
    `${card(184, 152, 452, 444, 44)}<path d="M184 196a44 44 0 0 1 44-44h364a44 44 0 0 1 44 44v74H184z" fill="${BLUE}"/>
     ${bar(224, 200, 150, '#fff', 22)}<g fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"><path d="M548 200l-12 11 12 11M584 200l12 11-12 11"/></g>
     ${bar(272, 126, 20, '#2C3566', 56).replace('rx="28"', 'rx="10"')}${bar(528, 126, 20, '#2C3566', 56).replace('rx="28"', 'rx="10"')}${days}
     ${card(86, 566, 356, 116, 40)}`,
  ),
  { ...man, at: [104, 584, 80, 80], round: 40 },
  over(`${bar(206, 598, 140, '#2C3566', 17)}${bar(206, 632, 196)}`),
  { emoji: '⏰', at: [548, 488, 190, 190] },
  { emoji: '💊', at: [66, 262, 120, 120] },
]

const button = (x, fill, mark) =>
  `<circle cx="${x}" cy="600" r="38" fill="${fill}"/><g fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round">${mark}</g>`

/** A video call, with a speech bubble beside it. */
const communicate = [
  over(card(234, 106, 352, 590, 52, '#1F2750')),
  { ...laughing, crop: [0.2, 0, 0.574, 1], at: [250, 122, 320, 558], round: 38 },
  over(
    `<linearGradient id="dusk" y2="1" x2="0"><stop offset=".6" stop-color="#141a3d" stop-opacity="0"/><stop offset="1" stop-color="#141a3d" stop-opacity=".75"/></linearGradient><rect x="250" y="122" width="320" height="558" rx="38" fill="url(#dusk)"/>
     ${button(352, '#FF5A5F', '<path d="M338 586l28 28M366 586l-28 28"/>')}${button(468, BLUE, '<path fill="#fff" d="M452 591h18v18h-18zM481 600l7-5v10z"/>')}
     ${card(512, 170, 136, 160, 32)}
     <g transform="translate(-48 -84)">
     <path d="M96 392a34 34 0 0 1 34-34h168a34 34 0 0 1 34 34v44a34 34 0 0 1-34 34H158l-36 30 4-31a34 34 0 0 1-30-33z" fill="#27348b" opacity=".2" filter="url(#soft)" transform="translate(0 20)"/>
     <path d="M96 392a34 34 0 0 1 34-34h168a34 34 0 0 1 34 34v44a34 34 0 0 1-34 34H158l-36 30 4-31a34 34 0 0 1-30-33z" fill="#fff"/>${bar(126, 390, 150, '#2C3566', 16)}${bar(126, 422, 104)}</g>`,
  ),
  { ...man, at: [522, 180, 116, 140], round: 24 },
  { emoji: '📞', at: [556, 470, 150, 150] },
]

export const intro = [
  { shows: "A doctor's card among others", layers: [backdrop, ...find] },
  { shows: 'A calendar with an appointment', layers: [backdrop, ...schedule] },
  { shows: 'A video call with a doctor', layers: [backdrop, ...communicate] },
].map((picture) => ({ size: [SIDE, SIDE], ...picture }))
