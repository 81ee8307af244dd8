// The emblems behind the heroes, visible around their heads. They are soft shapes without inner details, since the
// cards tint them in a single colour.
const emblem = (light, dark, shapes) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="220" viewBox="0 0 300 220"><linearGradient id="a" x1="0" y1="0" x2="0" y2="220" gradientUnits="userSpaceOnUse"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient><g fill="url(#a)">${shapes}</g></svg>`

const around = (shape, count) =>
  Array.from(
    { length: count },
    (_, n) => `<g transform="rotate(${(n * 360) / count} 150 110)">${shape}</g>`,
  ).join('')
const bothSides = (shapes) => `${shapes}<g transform="matrix(-1 0 0 1 300 0)">${shapes}</g>`
/** A feather, which hangs from the wing's upper edge and ends in a point. */
const feather = (x, y, length, angle) =>
  `<path transform="translate(${x} ${y}) rotate(${angle})" d="M-13 0C-15 ${length * 0.5}-9 ${length * 0.8} 0 ${length} 9 ${length * 0.8} 15 ${length * 0.5} 13 0z"/>`
const wing = `<path d="M150 74C176 30 226 8 282 4c-4 20-16 34-36 42-34 12-64 30-96 64z"/>${[
  [262, 15, 80, -24],
  [241, 24, 98, -20],
  [220, 36, 106, -18],
  [197, 50, 100, -12],
  [175, 66, 92, -5],
]
  .map((args) => feather(...args))
  .join('')}`

export const emblems = {
  /** A sun with round rays. */
  ember: emblem(
    '#FFD75E',
    '#FF8A1C',
    `<circle cx="150" cy="110" r="82"/>${around('<rect x="141" y="2" width="18" height="40" rx="9"/>', 16)}`,
  ),
  /** Two wings. */
  argent: emblem('#FFE19A', '#E39A1E', bothSides(wing)),
  /** A cloud. */
  tempest: emblem(
    '#D8F1FF',
    '#6CC8FF',
    '<circle cx="150" cy="92" r="84"/><circle cx="72" cy="132" r="56"/><circle cx="232" cy="128" r="60"/><path d="M72 128h160v60H72z"/>',
  ),
  /** A planet with its ring. */
  astra: emblem(
    '#FFC4E8',
    '#8FA8FF',
    '<circle cx="150" cy="110" r="92"/><ellipse cx="150" cy="110" rx="138" ry="40" fill="none" stroke="url(#a)" stroke-width="15" transform="rotate(-16 150 110)"/><circle cx="34" cy="44" r="11"/><circle cx="262" cy="176" r="9"/>',
  ),
}
