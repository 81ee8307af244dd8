// The picture for inviting friends: a user, surrounded by friends and by coins, the reward for inviting them.
import { micah } from '@dicebear/collection'
import { createAvatar } from '@dicebear/core'
import { drawing, gradient } from '../../lib/glyphs.mjs'
import { people } from './people.mjs'

const CENTRE = 150

/** Returns a point around the user: `angle` in degrees, clockwise from the right, and `distance` from the centre. */
function around(angle, distance) {
  const radians = (angle * Math.PI) / 180
  return { x: CENTRE + distance * Math.cos(radians), y: CENTRE + distance * Math.sin(radians) }
}

function friend(n, { x, y }, size) {
  const { style, ...looks } = people[n]
  const face = createAvatar(micah, looks)
    .toString()
    .replaceAll('viewboxMask', `person${n}`)
    .replace('<svg ', `<svg x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}" `)
    .replace(/<metadata.*?<\/metadata>/s, '')
  return `<circle cx="${x}" cy="${y}" r="${size / 2 + 4}" fill="#fff"/>${face}`
}

const coin = ({ x, y }, size, turn) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 32})">
<circle cy="1.500" r="16" fill="#C9761E"/><circle r="16" fill="url(#gold)"/><circle r="12.500" fill="none" stroke="#fff" stroke-opacity=".65" stroke-width="1.500"/>
<path d="M-4.500 7V-7L4.500 7V-7M-8-2.200H8M-8 2.200H8" fill="none" stroke="#7A4310" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></g>`

const orbit = (r, opacity) =>
  `<circle cx="${CENTRE}" cy="${CENTRE}" r="${r}" fill="#fff" fill-opacity=".05" stroke="#fff" stroke-opacity="${opacity}" stroke-width="1.500" stroke-dasharray="2 7" stroke-linecap="round"/>`

const spark = ({ x, y }, size) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="#fff" fill-opacity=".8" d="M0-5Q.6-.6 5 0 .6.600 0 5-.6.600-5 0-.6-.6 0-5"/>`

const picture = drawing(
  300,
  `${gradient('#FFDF85', '#F0A52A', 'gold')}${orbit(138, 0.35)}${orbit(92, 0.55)}
${friend(11, { x: CENTRE, y: CENTRE }, 96)}
${friend(0, around(-142, 108), 58)}${friend(2, around(-48, 112), 64)}${friend(6, around(28, 112), 52)}
${friend(4, around(98, 112), 60)}${friend(9, around(168, 116), 50)}
${coin(around(-95, 92), 32, -12)}${coin(around(-8, 92), 26, 14)}${coin(around(64, 92), 28, -8)}${coin(around(134, 92), 34, 12)}${coin(around(-118, 138), 20, 20)}${coin(around(62, 138), 18, -18)}
${spark(around(-78, 138), 1.6)}${spark(around(2, 138), 1.3)}${spark(around(128, 138), 1.8)}${spark(around(-165, 62), 1)}`,
)

export const refer = {
  svg: picture,
  credits: [
    {
      what: `avatar style "${micah.meta.title}"`,
      package: '@dicebear/collection',
      licence: micah.meta.license.name,
      author: micah.meta.creator,
    },
  ],
}
