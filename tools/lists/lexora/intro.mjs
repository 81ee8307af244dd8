// The three pictures of the introduction: white cards in front of a pale disc, with objects from school on them.
const [ACCENT, DEEP, INK, PALE] = ['#838AEA', '#796FC1', '#3B3A6B', '#E4E6FB']
const [WIDTH, HEIGHT] = [824, 900]

const backdrop = `
  <linearGradient id="disc" x1="0" y1="0" x2=".5" y2="1"><stop stop-color="#DDE0FB"/><stop offset="1" stop-color="#F1F2FD"/></linearGradient>
  <linearGradient id="accent"><stop stop-color="${DEEP}"/><stop offset="1" stop-color="${ACCENT}"/></linearGradient>
  <filter id="soft" x="-40%" y="-40%" width="180%" height="190%"><feGaussianBlur stdDeviation="20"/></filter>
  <circle cx="412" cy="452" r="384" fill="url(#disc)"/>
  <circle cx="412" cy="452" r="300" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="2 18" stroke-linecap="round"/>
  <circle cx="704" cy="118" r="15" fill="#FFC9A8"/><circle cx="78" cy="716" r="19" fill="#B9E6D3"/><circle cx="120" cy="150" r="9" fill="${ACCENT}"/><circle cx="764" cy="700" r="8" fill="#FFB3D4"/>`
const card = (x, y, w, h, r = 36, fill = '#fff') =>
  `<rect x="${x + 10}" y="${y + 28}" width="${w - 20}" height="${h - 10}" rx="${r}" fill="#2f2b7a" opacity=".17" filter="url(#soft)"/>
   <rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`
const bar = (x, y, w, fill = PALE, h = 14) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${h / 2}" fill="${fill}"/>`
const tick = (x, y, r = 24, fill = 'url(#accent)') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/><path d="M${x - r * 0.42} ${y}l${r * 0.3} ${r * 0.32} ${r * 0.54}-${r * 0.6}" fill="none" stroke="#fff" stroke-width="${r * 0.22}" stroke-linecap="round" stroke-linejoin="round"/>`

/** Replaces each `[thing x y side]` in a drawing with a picture of that object from the set "objects". */
const drawn = (content) => ({
  credits: [],
  async make({ picture, sharp }) {
    let text = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH / 2}" height="${HEIGHT / 2}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${backdrop}${content}</svg>`
    for (const [mark, thing, x, y, side] of content.matchAll(/\[(\w+) (-?\d+) (-?\d+) (\d+)\]/g)) {
      const pixels = Math.min(360, Number(side))
      const { image } = await picture({ from: `sets/objects/cutouts/${thing}.webp` }, [pixels, pixels])
      const data = (await sharp(image).webp({ quality: 82, effort: 6 }).toBuffer()).toString('base64')
      text = text.replace(
        mark,
        `<image x="${x}" y="${y}" width="${side}" height="${side}" href="data:image/webp;base64,${data}"/>`,
      )
    }
    return text.replace(/\s*\n\s*/g, '')
  },
})

/** Cards with six subjects, one of them selected. */
const subjects = ['geography', 'maths', 'biology', 'chemistry', 'physics', 'history']
const shelf = subjects.map((thing, n) => {
  const [x, y] = [130 + (n % 2) * 296, 76 + Math.floor(n / 2) * 262]
  if (thing !== 'chemistry')
    return `${card(x, y, 268, 234, 40)}[${thing} ${x + 57} ${y + 22} 154]${bar(x + 84, y + 194, 100)}`
  return `${card(x - 14, y - 14, 296, 262, 46, 'url(#accent)')}[${thing} ${x + 45} ${y + 2} 178]${bar(x + 76, y + 198, 116, '#fff', 16)}${tick(x + 266, y + 4, 34, '#22C7A9')}`
})

/** The chapters on a phone. Objects around it show that they can be read at any time and place. */
const chapters = [0, 1, 2, 3].map((row) => {
  const y = 424 + row * 92
  return `<rect x="268" y="${y}" width="288" height="74" rx="20" fill="${row ? '#F5F6FE' : PALE}"/>
    ${row < 2 ? tick(306, y + 37, 20) : `<circle cx="306" cy="${y + 37}" r="18" fill="none" stroke="${ACCENT}" stroke-opacity=".5" stroke-width="5"/>`}
    ${bar(344, y + 20, [150, 180, 130, 164][row], INK, 13)}${bar(344, y + 44, [100, 84, 110, 92][row], '#C9CDF2', 11)}`
})
const anywhere = `${card(232, 60, 360, 770, 62, INK)}<rect x="246" y="74" width="332" height="742" rx="50" fill="#fff"/>
  <path d="M246 124a50 50 0 0 1 50-50h232a50 50 0 0 1 50 50v270H246z" fill="url(#accent)"/><rect x="362" y="90" width="100" height="22" rx="11" fill="${INK}"/>
  ${bar(280, 146, 150, '#fff', 20)}${bar(280, 180, 96, '#fff', 12)}[reading 330 196 190]${chapters.join('')}
  [hourglass 40 180 220][geography 562 486 240][cloud 566 150 210]`

/** The result of a test, with a badge, a trophy and a robot. */
const [ring, share] = [2 * Math.PI * 112, 0.92]
const marks = `${card(158, 70, 508, 640, 54)}${bar(208, 124, 190, INK, 22)}${bar(208, 162, 120)}
  <g fill="none" stroke-width="34" stroke-linecap="round" transform="rotate(-90 412 330)"><circle cx="412" cy="330" r="112" stroke="${PALE}"/><circle cx="412" cy="330" r="112" stroke="${ACCENT}" stroke-dasharray="${ring * share} ${ring}"/></g>
  [badge 342 260 140]
  ${[0, 1, 2].map((row) => `${tick(236, 512 + row * 62, 20, row === 2 ? '#FFB93F' : '#22C7A9')}${bar(276, 504 + row * 62, [210, 170, 190][row], '#C9CDF2', 16)}${bar(540, 504 + row * 62, 74, row === 2 ? '#FFE3AE' : '#BFEFE4', 16)}`).join('')}
  [trophy 470 566 310][robot -8 590 270]`

export const intro = {
  intro_a: { shows: 'Six school subjects, one of them chosen', ...drawn(shelf.join('')) },
  intro_b: { shows: 'Chapters on a phone, an hourglass and a globe', ...drawn(anywhere) },
  intro_c: { shows: 'The marks of a test, a trophy and a robot', ...drawn(marks) },
}
