// The taxi app's drawings. They combine the same parts, such as a skyline, a car and a padlock, in different ways.
const INK = '#212121'
const YELLOW = '#F4C90F'
const DEEP = '#E0AE00'
const PALE = '#FFF1BF'
const GLASS = '#8FB4C4'

const svg = (w, h, ...parts) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}">${parts.join('')}</svg>`
const at = (x, y, size, ...parts) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${parts.join('')}</g>`

/** A row of houses with lit windows, standing on y = 0. */
function skyline(color, window) {
  const houses = [
    [0, 26, 46],
    [22, 22, 74],
    [44, 30, 58],
    [76, 20, 96],
    [96, 34, 70],
    [132, 24, 108],
    [156, 30, 62],
    [188, 26, 88],
    [214, 34, 52],
    [250, 24, 76],
    [274, 28, 44],
  ]
  return houses
    .map(([x, w, h], n) => {
      const panes = Array.from({ length: Math.floor((h - 16) / 14) * 2 }, (_, pane) => {
        const [column, row] = [pane % 2, Math.floor(pane / 2)]
        return (pane * 7 + n * 3) % 5 < 3
          ? `<rect x="${x + w / 2 - 7 + column * 9}" y="${-h + 9 + row * 14}" width="5" height="7" rx="1" fill="${window}"/>`
          : ''
      })
      return `<rect x="${x}" y="${-h}" width="${w}" height="${h}" rx="2" fill="${color}"/>${panes.join('')}`
    })
    .join('')
}

/** A taxi seen from the side, 220 wide, standing on y = 0. */
function taxi(body) {
  const squares = Array.from(
    { length: 15 },
    (_, n) => `<rect x="${38 + n * 10}" y="${n % 2 ? -38 : -33}" width="10" height="5" fill="${INK}"/>`,
  )
  const wheel = (x) =>
    `<circle cx="${x}" cy="-16" r="20" fill="${INK}" opacity=".22"/><circle cx="${x}" cy="-15" r="15" fill="${INK}"/><circle cx="${x}" cy="-15" r="7.5" fill="#D5D9DC"/><circle cx="${x}" cy="-15" r="2.5" fill="${INK}"/>`
  return `<ellipse cx="112" cy="1" rx="116" ry="5" fill="${INK}" opacity=".16"/>
  <rect x="100" y="-87" width="32" height="12" rx="4" fill="${INK}"/><rect x="105" y="-84" width="22" height="5" rx="2" fill="${YELLOW}"/>
  <path fill="${body}" d="M6-23C6-37 14-42 30-44l26-4C70-66 84-76 106-76h28c20 0 32 10 46 28l22 5c11 2 16 9 16 20v6c0 4-3 6-6 6H12c-4 0-6-2-6-6z"/>
  <path fill="${GLASS}" d="M69-49c10-13 20-20 37-20h6v20zM119-69h15c14 0 22 7 32 20h-47z"/><path fill="#fff" opacity=".45" d="M86-49l14-20h8L94-49zM130-49l10-19 6 2-10 17z"/>
  ${squares.join('')}
  <path fill="none" stroke="${INK}" stroke-opacity=".25" stroke-width="1.6" d="M115-49v36"/><path stroke="${INK}" stroke-width="2.4" stroke-linecap="round" d="M98-43h8M146-43h8"/>
  <path fill="#FFE9A0" d="M206-41c7 2 11 6 12 12h-9c-4 0-6-3-6-6z"/><path fill="#E31212" d="M8-32c1-5 4-8 9-9v7c0 2-1 2-3 2z"/>
  ${wheel(52)}${wheel(172)}`
}

const road = (w, color = INK) => `<rect width="${w}" height="5" rx="2.5" fill="${color}"/>`
/** A map pin whose tip is at 0, 0. */
const pin = (color, dot) =>
  `<path fill="${color}" d="M0 0C-6-10-17-20-17-33a17 17 0 0 1 34 0C17-20 6-10 0 0z"/><circle cy="-33" r="7" fill="${dot}"/>`
const cloud = '<path fill="#fff" opacity=".75" d="M8 20a8 8 0 0 1 1-16A13 13 0 0 1 33 3a9 9 0 0 1 3 17z"/>'
const tree = `<rect x="-2" y="-18" width="4" height="18" fill="${INK}"/><ellipse cy="-27" rx="10" ry="14" fill="#5B9A52"/><ellipse cx="3" cy="-31" rx="5" ry="8" fill="#7DB873"/>`
const tick = (color) =>
  `<circle r="20" fill="${color}"/><path fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="M-9 0l6 7L9-7"/>`

/** A phone with a map on it, 84 x 156. */
const phone = `<rect width="84" height="156" rx="13" fill="${INK}"/><rect x="5" y="6" width="74" height="144" rx="9" fill="#F6F3EA"/>
  <path stroke="#fff" stroke-width="7" d="M5 50l74-14M5 104l74 12M30 6v144M62 6v144"/><path stroke="#A5D6EE" stroke-width="9" d="M5 84c20-8 40 10 74-6"/>
  <path fill="none" stroke="${INK}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" d="M30 124V48l31-6"/><circle cx="30" cy="124" r="6" fill="${INK}"/><circle cx="30" cy="124" r="2.4" fill="#fff"/>
  <rect x="31" y="10" width="22" height="5" rx="2.5" fill="${INK}"/>`

/** A padlock of 92 x 118, with the drawing `front` on its body. */
const padlock = (body, front) =>
  `<path fill="none" stroke="${INK}" stroke-width="12" d="M22 56V34a24 24 0 0 1 48 0v22"/><rect y="48" width="92" height="70" rx="15" fill="${body}"/><path fill="${INK}" opacity=".08" d="M0 92h92v11a15 15 0 0 1-15 15H15a15 15 0 0 1-15-15z"/>${front}`
const keyhole = `<circle cx="46" cy="76" r="9" fill="${INK}"/><path stroke="${INK}" stroke-width="7" stroke-linecap="round" d="M46 80v17"/>`
const question = `<path fill="none" stroke="${INK}" stroke-width="7.5" stroke-linecap="round" stroke-linejoin="round" d="M35 74c0-14 23-15 23-1 0 9-12 9-12 18"/><circle cx="46" cy="103" r="4.6" fill="${INK}"/>`
const key = `<g fill="none" stroke="${INK}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"><circle r="15"/><path d="M15 0h52v14M50 0v11"/></g>`
const dots = (count, color) =>
  Array.from({ length: count }, (_, n) => `<circle cx="${n * 17}" r="5" fill="${color}"/>`).join('')
const sparks = (color) =>
  `<g fill="none" stroke="${color}" stroke-width="4" stroke-linecap="round"><path d="M0 12V0M-64 34l-9-9M64 34l9-9M-84 78h-12M84 78h12"/></g>`

export const welcome = svg(
  340,
  190,
  at(20, 172, 1, skyline(DEEP, PALE)),
  at(30, 22, 1, cloud),
  at(250, 8, 0.8, cloud),
  at(36, 172, 1.1, tree),
  at(300, 172, 1.3, tree),
  at(0, 172, 1, road(340)),
  at(66, 172, 0.95, taxi('#fff')),
  at(262, 92, 1.05, pin(INK, YELLOW)),
)
export const login = svg(
  320,
  186,
  at(8, 174, 1, skyline(DEEP, PALE)),
  at(118, 12, 1, phone),
  at(179, 53, 0.8, pin('#E31212', '#fff')),
  at(0, 174, 1, road(320)),
  at(58, 174, 0.8, taxi('#fff')),
  at(290, 174, 1.2, tree),
)
export const forgotPassword = svg(
  320,
  176,
  at(8, 164, 1, skyline(DEEP, PALE)),
  at(40, 20, 1, cloud),
  at(0, 164, 1, road(320)),
  at(114, 44, 1, padlock('#fff', question)),
  at(224, 148, 0.7, `<g transform="rotate(-24)">${key}</g>`),
  at(40, 164, 1.2, tree),
)
export const newPass = svg(
  320,
  176,
  at(8, 164, 1, skyline(DEEP, PALE)),
  at(246, 16, 1, cloud),
  at(0, 164, 1, road(320)),
  at(114, 22, 1, padlock('#fff', keyhole)),
  `<rect x="76" y="122" width="168" height="36" rx="18" fill="${INK}"/>`,
  at(100, 140, 1, dots(6, YELLOW)),
  at(222, 140, 0.6, tick('#4CAF50')),
)
const ground = (w, h) => `<ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2}" ry="${h / 2}" fill="${PALE}"/>`
export const updatePass = svg(
  260,
  200,
  at(20, 18, 1, ground(220, 176)),
  at(130, 16, 1, sparks(YELLOW)),
  at(78, 46, 1.13, padlock(YELLOW, '')),
  at(130, 142, 1.15, tick(INK)),
)
export const bookingConfirmed = svg(
  280,
  132,
  at(20, 118, 0.8, skyline('#F3EBD0', '#fff')),
  at(0, 118, 1, road(280)),
  at(30, 118, 0.92, taxi(YELLOW)),
  at(236, 34, 1.1, tick('#4CAF50')),
)
/** The pin that marks a place on the map, where it is 30 px wide and 40 px high. */
export const mapPin = svg(40, 54, at(20, 53, 1.04, pin('#E31212', '#fff')))
