// The logos of the payment methods, in the sizes that the payment page needs.
import fs from 'node:fs'
import { outlined } from '../../lib/text.mjs'

const google = fs
  .readFileSync(new URL('../../art/logos/google.svg', import.meta.url), 'utf8')
  .replace(/<\/?svg[^>]*>/g, '')
const sheet = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`
const word = (text, color, size, x, y, font = 'poppins-latin-600-normal') =>
  `<path fill="${color}" d="${outlined(text, { font, size, x, y })}"/>`

export const paymentMarks = [
  {
    name: 'card',
    svg: () =>
      sheet(
        60,
        20,
        `<linearGradient id="a" x2="1" y2="1"><stop stop-color="#ffc24b"/><stop offset="1" stop-color="#ff6f00"/></linearGradient>
        <rect x="15" width="30" height="20" rx="3.500" fill="url(#a)"/><path fill="#7a2e00" fill-opacity=".55" d="M15 4.500h30v3.500H15z"/>
        <rect x="18.500" y="11.500" width="7" height="5" rx="1.200" fill="#fff3da"/><path stroke="#fff" stroke-opacity=".8" stroke-width="1.400" stroke-linecap="round" d="M34 15.500h7"/>`,
      ),
  },
  {
    name: 'gpay',
    svg: () =>
      sheet(
        70,
        20,
        `<g transform="translate(8 2) scale(.3333)">${google}</g>${word('Pay', '#5F6368', 16.5, 28, 15.6, 'poppins-latin-400-normal')}`,
      ),
  },
  {
    name: 'paytm',
    svg: () => sheet(70, 30, `${word('Pay', '#003087', 18, 1, 21)}${word('Pal', '#0096DC', 18, 36, 21)}`),
  },
]
