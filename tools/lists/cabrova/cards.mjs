// Two bank cards, and small logos for the payment methods.
import fs from 'node:fs'
import { sourceFile } from '../../lib/sources.mjs'

const visaMark = fs.readFileSync((await sourceFile('brands/visa.svg')).file, 'utf8').match(/ d="([^"]+)"/)[1]
const visa = (x, y, size, color) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="${color}" d="${visaMark}"/>`
const circles = (x, y, r) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#EB001B"/><circle cx="${x + r * 1.25}" cy="${y}" r="${r}" fill="#F79E1B"/><path fill="#FF5F00" d="M${x + r * 0.625} ${y - r * 0.78}a${r} ${r} 0 0 1 0 ${r * 1.56}a${r} ${r} 0 0 1 0-${r * 1.56}"/>`

const chip =
  '<rect x="36" y="82" width="52" height="40" rx="8" fill="#E9D08A"/><path fill="none" stroke="#A98B3A" stroke-width="1.8" d="M36 96h16v12H36M88 96H72v12h16M52 82v40M72 82v40"/><path fill="none" stroke="#fff" stroke-width="3.4" stroke-linecap="round" opacity=".8" d="M104 93c5 6 5 12 0 18M112 88c8 9 8 19 0 28M120 83c11 13 11 25 0 38"/>'
const text = (x, y, size, words, more = '') =>
  `<text x="${x}" y="${y}" font-family="Inter SemiBold" font-size="${size}" fill="#fff" ${more}>${words}</text>`

/** The front of a bank card: 400 x 252, with rounded corners. */
const face = ([from, to], mark) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 252"><linearGradient id="a" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><clipPath id="c"><rect width="400" height="252" rx="22"/></clipPath>
  <g clip-path="url(#c)"><rect width="400" height="252" fill="url(#a)"/><circle cx="350" cy="30" r="150" fill="#fff" opacity=".07"/><circle cx="60" cy="280" r="170" fill="#fff" opacity=".05"/></g>
  ${text(36, 50, 19, 'Cabrova Bank')}${chip}${text(36, 172, 25, '****&#160;&#160;****&#160;&#160;****&#160;&#160;0568', 'letter-spacing="1.5"')}
  ${text(36, 216, 15, 'ROWAN M. TELLER', 'opacity=".9"')}${text(236, 216, 15, '12/13', 'opacity=".9"')}${mark}</svg>`

export const card = {
  master: face(['#3A3D46', '#121318'], circles(318, 206, 19)),
  visa: face(['#2A5BD7', '#122A78'], visa(304, 176, 2.6, '#fff')),
}

const mark = (...shapes) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 42 25">${shapes.join('')}</svg>`
export const logos = {
  master: mark(circles(14, 12.5, 11)),
  visa: mark(visa(3, -5.5, 1.5, '#1434CB')),
  cash: mark(
    '<rect x="1" y="2" width="40" height="21" rx="4" fill="#2FA84F"/><rect x="4" y="5" width="34" height="15" rx="2" fill="none" stroke="#fff" stroke-width="1.4" opacity=".7"/><circle cx="21" cy="12.5" r="5" fill="#fff"/>',
  ),
}
