// The film streaming app's drawings: a cinema, a film reel, and the pictures of empty pages.
const YELLOW = '#FED130'
const times = (count, draw) => Array.from({ length: count }, (_, n) => draw(n)).join('')
const svg = (width, height, drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`

/** A row of seats seen from behind, some with a person's head above them. */
function seats(y, width, color, heads) {
  const count = Math.ceil(412 / width) + 1
  const shift = (count * width - 412) / 2
  return times(count, (n) => {
    const x = n * width - shift
    const head = heads.includes(n)
      ? `<circle cx="${x + width / 2}" cy="${y - width * 0.16}" r="${width * 0.2}"/><path d="M${x + width * 0.16} ${y + width * 0.4}q0-${width * 0.34} ${width * 0.34}-${width * 0.34}t${width * 0.34} ${width * 0.34}z"/>`
      : ''
    return `<g fill="${color}">${head}<rect x="${x + width * 0.06}" y="${y + width * 0.14}" width="${width * 0.88}" height="300" rx="${width * 0.24}"/></g>`
  })
}

/** A cinema just before the film: a countdown on the screen, red curtains, the first visitors. */
export const hall = svg(
  412,
  915,
  `<defs>
    <linearGradient id="wall" x2="0" y2="1"><stop stop-color="#0d0f16"/><stop offset=".5" stop-color="#1a1d29"/><stop offset="1" stop-color="#0b0d13"/></linearGradient>
    <radialGradient id="glow" cx="206" cy="200" r="420" gradientUnits="userSpaceOnUse"><stop stop-color="#ffe9b0" stop-opacity=".5"/><stop offset=".45" stop-color="#d98a4a" stop-opacity=".14"/><stop offset="1" stop-color="#151820" stop-opacity="0"/></radialGradient>
    <radialGradient id="screen" cx=".5" cy=".5" r=".75"><stop stop-color="#fff6dc"/><stop offset="1" stop-color="#d8b886"/></radialGradient>
    <linearGradient id="fold"><stop stop-color="#3a0711"/><stop offset=".45" stop-color="#a31c2e"/><stop offset="1" stop-color="#4a0915"/></linearGradient>
    <linearGradient id="shade" x2="0" y2="1"><stop stop-color="#0b0d13" stop-opacity=".1"/><stop offset=".45" stop-color="#0b0d13" stop-opacity=".25"/><stop offset=".75" stop-color="#0b0d13" stop-opacity=".9"/></linearGradient>
    <clipPath id="picture"><rect x="66" y="104" width="280" height="172" rx="4"/></clipPath>
  </defs>
  <path fill="url(#wall)" d="M0 0h412v915H0z"/>
  <g clip-path="url(#picture)"><path fill="url(#screen)" d="M66 104h280v184H66z"/>
    <path fill="#5a3d22" fill-opacity=".22" d="M206 196V40h220v156z"/>
    <g fill="none" stroke="#4a3320" stroke-opacity=".7" stroke-width="2"><path d="M66 196h280M206 104v184"/><circle cx="206" cy="196" r="78"/><circle cx="206" cy="196" r="68"/></g>
    <path fill="#2b1c12" d="M182 170c2-17 13-26 27-26 16 0 27 9 27 23 0 11-6 18-15 21 11 3 18 11 18 23 0 17-13 28-31 28-17 0-29-10-30-27h15c1 9 7 14 15 14 9 0 15-6 15-15 0-10-7-15-18-15h-6v-13h6c10 0 16-5 16-14 0-8-5-13-12-13-8 0-12 5-13 14z"/>
  </g>
  <path fill="url(#glow)" d="M0 0h412v915H0z"/>
  ${times(3, (n) => `<path fill="url(#fold)" d="M${n * 22 - 6} 0h24q${4 - n * 3} 320-${10 + n * 8} 700h-22z"/><path fill="url(#fold)" d="M${418 - n * 22} 0h-24q-${4 - n * 3} 320 ${10 + n * 8} 700h22z"/>`)}
  <path fill="url(#shade)" d="M0 0h72v720H0zM340 0h72v720h-72z"/>
  ${times(7, (n) => `<path fill="url(#fold)" d="M${n * 60 - 6} -10h64q-2 84-32 ${n % 2 ? 84 : 78}t-32-84z"/>`)}
  ${seats(700, 52, '#161924', [2, 3, 6])}
  ${seats(752, 70, '#10131b', [1, 4])}
  ${seats(822, 96, '#0a0c12', [2, 3])}`,
)

/** A film reel in the corner, whose film winds down the page. */
export const reel = svg(
  412,
  915,
  `<defs>
    <linearGradient id="night" x2=".4" y2="1"><stop stop-color="#242834"/><stop offset=".45" stop-color="#151820"/><stop offset="1" stop-color="#0d0f15"/></linearGradient>
    <linearGradient id="metal" x2="1" y2="1"><stop stop-color="#4a5168"/><stop offset="1" stop-color="#232735"/></linearGradient>
    <radialGradient id="lamp" cx="330" cy="90" r="420" gradientUnits="userSpaceOnUse"><stop stop-color="${YELLOW}" stop-opacity=".3"/><stop offset="1" stop-color="${YELLOW}" stop-opacity="0"/></radialGradient>
    <linearGradient id="late" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".16"/><stop offset="1" stop-color="#fff" stop-opacity=".03"/></linearGradient>
  </defs>
  <path fill="url(#night)" d="M0 0h412v915H0z"/><path fill="url(#lamp)" d="M0 0h412v915H0z"/>
  <path fill="none" stroke="url(#late)" stroke-width="58" d="M440 140c40 190-60 270-150 380S120 760 250 960"/>
  <path fill="none" stroke="#151820" stroke-opacity=".75" stroke-width="7" stroke-dasharray="8 11" d="M418 140c40 190-60 262-148 372S98 752 228 960M462 140c40 190-60 278-152 388S142 768 272 960"/>
  <g transform="rotate(14 352 96)"><circle cx="352" cy="96" r="122" fill="url(#metal)"/><circle cx="352" cy="96" r="114" fill="none" stroke="#fff" stroke-opacity=".12" stroke-width="2"/>
  ${times(5, (n) => `<circle cx="${(352 + 68 * Math.sin(n * 1.2566)).toFixed(1)}" cy="${(96 - 68 * Math.cos(n * 1.2566)).toFixed(1)}" r="27" fill="#12141c"/>`)}
  <circle cx="352" cy="96" r="19" fill="${YELLOW}"/><circle cx="352" cy="96" r="7" fill="#12141c"/></g>`,
)

const holes = (y) => times(7, (n) => `<rect x="${46 + n * 22}" y="${y}" width="11" height="8" rx="2"/>`)

/** A torn strip of film below a crossed-out Wi-Fi symbol, for when there is no connection. */
export const noInternet = svg(
  240,
  200,
  `<ellipse cx="120" cy="182" rx="84" ry="8" fill="#0b0d13"/>
  <g transform="rotate(-6 120 110)">
    <path fill="#2f3547" d="M34 62h74l-8 24 12 20-12 24 8 26H34a6 6 0 0 1-6-6V68a6 6 0 0 1 6-6zM128 62h78a6 6 0 0 1 6 6v82a6 6 0 0 1-6 6h-78l-8-26 12-24-12-20z" />
    <g fill="#151820">${times(4, (n) => `<rect x="${36 + n * 17}" y="69" width="9" height="8" rx="2"/><rect x="${36 + n * 17}" y="141" width="9" height="8" rx="2"/><rect x="${136 + n * 19}" y="69" width="9" height="8" rx="2"/><rect x="${136 + n * 19}" y="141" width="9" height="8" rx="2"/>`)}</g>
    <path fill="#454d66" d="M38 84h54l10 22-10 28H38zM138 84h64v50h-64l9-28z"/>
  </g>
  <g fill="none" stroke="${YELLOW}" stroke-linecap="round" stroke-width="9"><path d="M78 42a60 60 0 0 1 84 0M95 61a36 36 0 0 1 50 0"/></g>
  <circle cx="120" cy="82" r="7" fill="${YELLOW}"/>
  <path stroke="#151820" stroke-width="16" d="m84 92 74-66"/><path stroke="#fff" stroke-linecap="round" stroke-width="7" d="m84 92 74-66"/>`,
)

/** A clapperboard with a sad face, for when there are no videos. */
export const noVideo = svg(
  240,
  200,
  `<ellipse cx="120" cy="186" rx="80" ry="8" fill="#0b0d13"/>
  <rect x="40" y="76" width="160" height="104" rx="10" fill="#2f3547"/>
  <rect x="52" y="106" width="136" height="62" rx="6" fill="#1d212d"/>
  <path fill="#fff" d="M40 76h160v20H40z"/><path fill="#151820" d="M52 76h20l-12 20H40zM92 76h20l-12 20H80zM132 76h20l-12 20h-20zM172 76h20l-12 20h-20z"/>
  <g transform="rotate(-17 44 74)"><rect x="40" y="52" width="160" height="20" rx="3" fill="${YELLOW}"/><path fill="#151820" d="m54 52 12 20h20L74 52zM94 52l12 20h20l-12-20zM134 52l12 20h20l-12-20zM174 52l12 20h14V64l-6-12z"/></g>
  <circle cx="48" cy="78" r="5" fill="#8d96b3"/>
  <g fill="none" stroke="${YELLOW}" stroke-linecap="round" stroke-width="5"><path d="M102 128v4M138 128v4M104 154q16-13 32 0"/></g>`,
)

/** A magnifying glass over a strip of film. The search page tints it, so its shades are opacities, not colours. */
export const noResult = svg(
  240,
  200,
  `<g fill="#fff"><g fill="#b9c3e6" transform="rotate(-8 120 100)">
    <path fill-opacity=".22" fill-rule="evenodd" d="M36 52h168a6 6 0 0 1 6 6v84a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6V58a6 6 0 0 1 6-6zm4 26v44h46V78zm54 0v44h52V78zm60 0v44h46V78z"/>
    <g fill-opacity=".5">${holes(60)}${holes(132)}</g></g>
    <path fill-rule="evenodd" d="M126 44a56 56 0 1 1-20 108l-30 30a11 11 0 0 1-16-16l30-30a56 56 0 0 1 36-92zm0 14a42 42 0 1 0 0 84 42 42 0 0 0 0-84z" transform="translate(4 -2)"/>
    <circle cx="130" cy="98" r="42" fill-opacity=".14"/>
    <path fill="${YELLOW}" fill-opacity=".95" d="M118 78q0-5 5-3l28 19q4 4 0 8l-28 19q-5 2-5-3z"/></g>`,
)

/** The bookmark in a poster's corner: yellow if the film is saved, else dark. */
const ribbon = (fill, more) =>
  svg(
    28,
    34,
    `<path fill="${fill}" d="M4 0h20a4 4 0 0 1 4 4v27a2 2 0 0 1-3.200 1.600L14 25 3.200 32.600A2 2 0 0 1 0 31V4a4 4 0 0 1 4-4z" ${more}/>`,
  )
export const bookmark = ribbon(YELLOW, '')
export const openBookmark = ribbon('#10131b', 'fill-opacity=".72" stroke="#fff" stroke-opacity=".35"')
