// A map of the district where the furniture is delivered: a river, a park, and streets that aren't quite parallel to
// them.
const SIZE = [824, 1240]

/** Returns a seeded random number generator, whose numbers are the same on every run. */
const seededRandom = (seed) => () => {
  seed = (seed * 16807) % 2147483647
  return seed / 2147483647
}
const random = seededRandom(11)
const line = (points, width, color, more = '') =>
  `<path d="M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}" stroke="${color}" stroke-width="${width}" ${more}/>`

const avenues = [-160, 40, 250, 470, 700, 930]
const streets = Array.from({ length: 14 }, (_, n) => n * 118 - 240)
const slanted = (x, y) => [x + (y - 600) * 0.16, y - (x - 400) * 0.22]

const blocks = streets.flatMap((y) =>
  avenues.flatMap((x, n) => {
    const right = avenues[n + 1] ?? x + 230
    const houses = []
    for (let from = x + 20; from < right - 50; ) {
      const width = Math.min(34 + random() * 58, right - 20 - from)
      const depth = 26 + random() * 12
      for (const top of [y + 15, y + 103 - depth]) {
        const corners = [
          [from, top],
          [from + width - 6, top],
          [from + width - 6, top + depth],
          [from, top + depth],
        ]
        houses.push(
          `<path d="M${corners.map(([a, b]) => slanted(a, b).map(Math.round).join(' ')).join('L')}z" fill="${random() > 0.86 ? '#EBDCC6' : '#E9E3DA'}"/>`,
        )
      }
      from += width
    }
    return houses
  }),
)
const roads = (width, color) =>
  [
    ...streets.map((y) => line([slanted(-300, y), slanted(1200, y)], width * 0.62, color)),
    ...avenues.map((x) => line([slanted(x, -300), slanted(x, 1600)], width, color)),
  ].join('')

const river = 'M-40 300C140 250 230 330 330 250S560 20 700 60 860 -20 900 -60'
export const map = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIZE.join(' ')}" fill="none" stroke-linejoin="round">
<rect width="100%" height="100%" fill="#F3EEE7"/>${blocks.join('')}
${roads(30, '#E0D8CC')}${roads(25, '#FFFFFF')}
<path d="M505 372l224-36 34 226-216 42z" fill="#CFE3CC" stroke="#BBD6B9" stroke-width="4"/>
<path d="M520 470c60-50 130 30 226-20M610 356c-10 90 40 130 20 230" stroke="#F1F6EE" stroke-width="8"/>
<ellipse cx="668" cy="508" rx="44" ry="24" fill="#B5DAE4"/>
${Array.from({ length: 26 }, () => `<circle cx="${530 + random() * 200}" cy="${378 + random() * 190}" r="${7 + random() * 6}" fill="#A9CDA8" opacity=".8"/>`).join('')}
<path d="${river}" stroke="#A5D0DC" stroke-width="92"/><path d="${river}" stroke="#B9DEE8" stroke-width="80"/>
${line([slanted(250, -300), slanted(250, 1600)], 40, '#E6B866')}${line([slanted(250, -300), slanted(250, 1600)], 33, '#FBDD9B')}
${line([slanted(-300, 704), slanted(1200, 704)], 36, '#E6B866')}${line([slanted(-300, 704), slanted(1200, 704)], 29, '#FBDD9B')}
</svg>`
