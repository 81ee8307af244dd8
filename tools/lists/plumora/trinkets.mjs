// Small pictures of a tie and a pair of earrings, on the same paper background as the shop's products.
const paper = (shapes, more = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs><linearGradient id="p" x2=".4" y2="1"><stop stop-color="#f3f1ed"/><stop offset="1" stop-color="#dcd7d0"/></linearGradient><filter id="s" x="-30%" y="-30%" width="160%" height="170%"><feGaussianBlur stdDeviation="2.2"/></filter>${more}</defs><path fill="url(#p)" d="M0 0h100v100H0z"/>${shapes}</svg>`

const [knot, blade] = ['M41 14h18l-5 15h-8z', 'M46 29h8l11 46-15 14-15-14z']
export const tie = paper(
  `<path d="${knot}${blade}" fill="#4a4038" opacity=".35" filter="url(#s)" transform="translate(4 5)"/>
  <path fill="url(#silk)" d="${blade}"/><path fill="url(#stripes)" d="${blade}"/>
  <path fill="url(#silk)" d="${knot}"/><path fill="#101a33" opacity=".3" d="M45 28h10l1.500 6h-13z"/>`,
  `<linearGradient id="silk"><stop stop-color="#5b1826"/><stop offset=".45" stop-color="#9c3346"/><stop offset="1" stop-color="#641a2a"/></linearGradient>
  <pattern id="stripes" width="13" height="13" patternUnits="userSpaceOnUse" patternTransform="rotate(-38)"><path fill="#e9cf9f" opacity=".85" d="M0 0h13v2.600H0z"/></pattern>`,
)

const drop = (x) =>
  `<g transform="translate(${x} 0)"><ellipse cx="4" cy="66" rx="13" ry="15" fill="#4a4038" opacity=".3" filter="url(#s)"/>
  <path fill="none" stroke="url(#gold)" stroke-width="2.400" d="M0 44c-9-6-9-20 0-22 7-1 9 7 4 10"/><circle cy="46" r="3.600" fill="url(#gold)"/>
  <circle cy="62" r="13" fill="url(#pearl)"/><ellipse cx="-4.500" cy="56" rx="4" ry="3" fill="#fff" opacity=".9"/></g>`
export const earring = paper(
  drop(32) + drop(68),
  `<linearGradient id="gold" y2="1"><stop stop-color="#f7df9a"/><stop offset=".5" stop-color="#c8922f"/><stop offset="1" stop-color="#f0cf7c"/></linearGradient>
  <radialGradient id="pearl" cx=".38" cy=".32" r=".8"><stop stop-color="#fffdf8"/><stop offset=".55" stop-color="#ece2d6"/><stop offset="1" stop-color="#a8988a"/></radialGradient>`,
)
