// The heroes' emblems: bold enough for one colour, since the cards tint them.

const around = (shape, angles, at = '150 112') =>
  angles.map((angle) => `<path d="${shape}" transform="translate(${at}) rotate(${angle})"/>`).join('')
const bothSides = (angles) => angles.flatMap((angle) => [angle, -angle])

const emblem = (light, dark, shapes) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="220" viewBox="0 0 300 220"><linearGradient id="a" x1="0" y1="0" x2="0" y2="220" gradientUnits="userSpaceOnUse"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient><g fill="url(#a)">${shapes}</g></svg>`

/** A feather that points up from its root. */
const feather = (long, wide) =>
  `M0-46C${wide}-${46 + long * 0.3} ${wide * 1.1}-${46 + long * 0.7} 0-${46 + long}-${wide * 0.5}-${46 + long * 0.72}-${wide * 0.6}-${46 + long * 0.3} 0-46z`
const wings = (feathers) =>
  feathers
    .map(
      ([long, wide, angle]) =>
        around(feather(long, wide), [angle]) +
        `<g transform="matrix(-1 0 0 1 300 0)">${around(feather(long, wide), [angle])}</g>`,
    )
    .join('')

const tongue = 'M-9-62C-18-84-2-92-6-112 14-100 18-82 9-62 4-57-5-57-9-62z'

export const emblems = {
  ember: emblem(
    '#FFD75E',
    '#FF8A1C',
    `<path fill-rule="evenodd" d="M154 33c6 26 38 36 38 72 0 27-18 44-42 44s-42-17-42-44c0-18 9-31 18-41 3 11 8 16 15 18-3-20 2-37 13-49zm-3 62c-3 13-17 17-17 31a17 17 0 0 0 34 0c0-15-13-18-17-31z"/>
    ${around(tongue, [...bothSides([38, 64, 90, 116]), 180, 148, -148], '150 105')}`,
  ),
  argent: emblem(
    '#FFE19A',
    '#E39A1E',
    `<path d="m150 8 9 14v98h-18V22zM122 126h56v11h-56zM145 141h10v32h-10zM150 176a9 9 0 1 1 0 18 9 9 0 0 1 0-18z"/>
    ${wings([
      [92, 20, 52],
      [96, 20, 72],
      [88, 19, 91],
      [70, 17, 110],
      [48, 14, 130],
    ])}`,
  ),
  tempest: emblem(
    '#D8F1FF',
    '#6CC8FF',
    `<path d="M176 4 96 122h42l-24 92 92-130h-46z"/>
    <path d="M84 52 14 44l62 24zM72 92 2 96l68 14zM76 134 22 160l66-10z"/><path d="m216 52 70-8-62 24zM228 92l70 4-68 14zM224 134l54 26-66-10z"/>`,
  ),
  astra: emblem(
    '#FFC4E8',
    '#8FA8FF',
    `<path d="M150 8c7 62 25 80 87 102-62 20-80 40-87 102-7-62-25-82-87-102 62-22 80-40 87-102z"/>
    <path fill="none" stroke="url(#a)" stroke-width="8" stroke-linecap="round" d="M92 132C40 140 8 138 8 124c0-12 24-28 60-42M208 88c52-8 84-6 84 8 0 12-24 28-60 42"/>
    <path d="M58 22c2 14 6 18 20 22-14 4-18 8-20 22-2-14-6-18-20-22 14-4 18-8 20-22zM244 158c2 12 5 15 17 18-12 3-15 6-17 18-2-12-5-15-17-18 12-3 15-6 17-18z"/>`,
  ),
}
