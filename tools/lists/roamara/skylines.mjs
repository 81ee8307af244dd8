// Draws two towers as silhouettes in front of a photographed evening sky, since no free photographs of them exist.

/** Returns a seeded random number generator, whose numbers are the same on every run. */
const seededRandom = (seed) => () => {
  seed = (seed * 16807) % 2147483647
  return seed / 2147483647
}

/** The lit windows of a building. `y` is the bottom of the building. */
function windows({ x, y, width, height, share, color, random }) {
  const lit = []
  for (let row = 5; row < height - 4; row += 5)
    for (let at = 3; at < width - 3; at += 4)
      if (random() < share) lit.push(`M${(x + at).toFixed(1)} ${(y - row).toFixed(1)}h1.8v2.2h-1.8z`)
  return `<path fill="${color}" opacity=".75" d="${lit.join('')}"/>`
}

/** A row of buildings whose bottom is at `y`. */
function town({ y, from, to, heights, fill, share, light, seed }) {
  const random = seededRandom(seed)
  let blocks = ''
  for (let x = from; x < to; ) {
    const width = 18 + random() * 30
    const height = heights[0] + random() ** 2 * (heights[1] - heights[0])
    const roof = random() < 0.3 ? `M${x + width / 2} ${y - height - 14}h1.5v16h-1.5z` : ''
    blocks += `<path fill="${fill}" d="M${x} ${y}v${-height}h${width}v${height}z${roof}"/>`
    if (share) blocks += windows({ x, y, width, height, share, color: light, random })
    x += width + (random() < 0.35 ? random() * 12 : -2)
  }
  return blocks
}

/** A tower whose wings end at different heights, in a spiral, until only the spire is left. */
function steppedTower({ x, y, height, fill }) {
  const unit = height / 828
  const steps = [
    [62, 60, 110],
    [62, 52, 190],
    [53, 52, 255],
    [53, 43, 320],
    [44, 43, 380],
    [44, 35, 432],
    [35, 35, 480],
    [35, 27, 520],
    [27, 27, 556],
    [27, 19, 588],
    [18, 19, 618],
    [13, 13, 655],
    [9, 9, 700],
    [5, 5, 745],
    [2, 2, 828],
  ]
  const side = (index, sign) => {
    let line = ''
    for (const step of steps) line += `H${x + sign * step[index] * unit}V${y - step[2] * unit}`
    return line
  }
  const ribs = [-42, -24, -8, 8, 24, 42]
    .map((rib) => `M${x + rib * unit} ${y}V${y - (610 - Math.abs(rib) * 7) * unit}`)
    .join('')
  return `<path fill="${fill}" d="M${x} ${y}${side(0, -1)}H${x}V${y}z"/><path fill="${fill}" d="M${x} ${y}${side(1, 1)}H${x}V${y}z"/>
    <path d="${ribs}" stroke="#ffb98a" stroke-opacity=".14" stroke-width="2.5"/>`
}

/** A tower and the tops of other tall buildings above a sea of mist. */
export const burj =
  () => `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1200" viewBox="0 0 1000 1200">
  <defs>
    <linearGradient id="near" gradientUnits="userSpaceOnUse" x1="0" y1="240" x2="0" y2="1010"><stop stop-color="#33203f"/><stop offset=".6" stop-color="#5a3450"/><stop offset="1" stop-color="#b9707a"/></linearGradient>
    <linearGradient id="far" gradientUnits="userSpaceOnUse" x1="0" y1="700" x2="0" y2="1000"><stop stop-color="#8d4f60"/><stop offset="1" stop-color="#dc9384"/></linearGradient>
    <linearGradient id="mid" gradientUnits="userSpaceOnUse" x1="0" y1="640" x2="0" y2="1000"><stop stop-color="#5f3852"/><stop offset="1" stop-color="#cc8180"/></linearGradient>
    <linearGradient id="mist" x2="0" y2="1"><stop stop-color="#f0a98c" stop-opacity="0"/><stop offset=".34" stop-color="#e0a094" stop-opacity=".92"/><stop offset=".6" stop-color="#b98497"/><stop offset="1" stop-color="#4d3b5e"/></linearGradient>
    <filter id="bank" x="-10%" y="-60%" width="120%" height="220%"><feTurbulence type="fractalNoise" baseFrequency=".0035 .014" numOctaves="4" seed="8"/><feColorMatrix values="0 0 0 0 1  0 0 0 0 .78  0 0 0 0 .72  1.9 0 0 0 -.72"/><feComposite in2="SourceGraphic" operator="in"/><feGaussianBlur stdDeviation="3"/></filter>
    <linearGradient id="fade" x2="0" y2="1"><stop stop-color="#fff" stop-opacity="0"/><stop offset=".3" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity=".5"/></linearGradient>
    <filter id="soft"><feGaussianBlur stdDeviation=".7"/></filter>
  </defs>
  <g filter="url(#soft)">
    ${town({ y: 1010, from: 0, to: 1000, heights: [60, 230], fill: 'url(#far)', seed: 11 })}
    ${town({ y: 1010, from: 20, to: 330, heights: [90, 330], fill: 'url(#mid)', seed: 5 })}
    ${town({ y: 1010, from: 690, to: 990, heights: [80, 300], fill: 'url(#mid)', seed: 23 })}
    ${steppedTower({ x: 505, y: 1010, height: 830, fill: 'url(#near)' })}
  </g>
  <rect y="780" width="1000" height="420" fill="url(#mist)"/>
  <rect y="800" width="1000" height="400" fill="url(#fade)" filter="url(#bank)"/>
</svg>`

/** A slender concrete tower with two round decks, and the dome of an arena beside it. */
function needle({ x, y, height, fill }) {
  const unit = height / 553
  const at = (across, up) => `${(x + across * unit).toFixed(1)} ${(y - up * unit).toFixed(1)}`
  const shape = [
    [30, 0],
    [16, 60],
    [11, 160],
    [8.5, 332],
    [14, 334],
    [23, 341],
    [24, 350],
    [19, 357],
    [15, 364],
    [8, 370],
    [6, 440],
    [9, 444],
    [9, 452],
    [5, 457],
    [3.5, 480],
    [2.2, 482],
    [1.8, 520],
    [0.7, 553],
  ]
  const right = shape.map(([across, up]) => `L${at(across, up)}`)
  const left = shape.toReversed().map(([across, up]) => `L${at(-across, up)}`)
  return `<path fill="${fill}" d="M${at(0, 0)}${right.join('')}${left.join('')}z"/>
    <path fill="${fill}" d="M${at(-215, 0)}V${y - 34 * unit}C${at(-215, 98)} ${at(-42, 98)} ${at(-42, 34)}V${y}z"/>
    <path stroke="#ff5d7c" stroke-width="3.2" d="M${at(-22, 346)}L${at(22, 346)}M${at(-8, 448)}L${at(8, 448)}"/>
    <path stroke="#ff8fa3" stroke-width="2" stroke-opacity=".55" d="M${at(0, 60)}L${at(0, 330)}"/>
    <circle cx="${x}" cy="${y - 553 * unit}" r="3" fill="#ff3b4e"/>`
}

/** A city by a lake, with its reflection. `y` is the water's edge. */
export const cnTower = (y) => {
  const shore = `${town({ y, from: -10, to: 1000, heights: [24, 80], fill: '#28303f', share: 0.1, light: '#ffd9a0', seed: 31 })}
    ${town({ y, from: 560, to: 930, heights: [60, 215], fill: '#1b2230', share: 0.2, light: '#ffe0ad', seed: 44 })}
    ${town({ y, from: 40, to: 240, heights: [40, 140], fill: '#1b2230', share: 0.18, light: '#ffe0ad', seed: 52 })}
    ${needle({ x: 455, y, height: 500, fill: '#161c29' })}
    <rect y="${y - 9}" width="1000" height="10" fill="#10151f"/>`
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1200" viewBox="0 0 1000 1200">
  <defs><filter id="ripples" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".008 .11" numOctaves="2" seed="3"/><feDisplacementMap in="SourceGraphic" scale="26" xChannelSelector="R" yChannelSelector="G"/><feGaussianBlur stdDeviation="1.5 2.5"/></filter>
  <linearGradient id="deep" gradientUnits="userSpaceOnUse" x1="0" y1="${y}" x2="0" y2="1200"><stop stop-color="#fff" stop-opacity=".8"/><stop offset=".55" stop-color="#fff" stop-opacity="0"/></linearGradient><mask id="m"><rect y="${y}" width="1000" height="${1200 - y}" fill="url(#deep)"/></mask></defs>
  <g mask="url(#m)"><g filter="url(#ripples)"><g transform="translate(0 ${2 * y}) scale(1 -1)">${shore}</g></g></g>
  ${shore}</svg>`
}
