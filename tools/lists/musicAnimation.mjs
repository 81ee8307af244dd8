// The music player's covers, its logo and the icons of its buttons.
import { outlined } from '../lib/text.mjs'

const folder = 'assets/images/animatedScreens/musicAnimation'
const size = [690, 750]

const gradient =
  '<linearGradient id="a" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#8A3FF0"/><stop offset="1" stop-color="#E058F7"/></linearGradient>'
const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="150" height="40" viewBox="0 0 150 40">${gradient}
  <circle cx="20" cy="20" r="19" fill="url(#a)"/>
  <path fill="none" stroke="#fff" stroke-linecap="round" stroke-width="3.200" d="M9.500 18v4M14.750 13.500v13M20 9.500v21M25.250 14.500v11M30.500 18v4"/>
  <path fill="#fff" d="${outlined('ondaro', { size: 26, x: 47, y: 28, spacing: 0.01 })}"/></svg>`

/** A button's icon: white, with rounded corners, 26 units wide and high. */
const icon = (name, shapes, side = 26) => ({
  path: `${folder}/${name}.svg`,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 26 26"><g fill="#fff" stroke="#fff" stroke-linecap="round" stroke-linejoin="round" stroke-width="2.500">${shapes}</g></svg>`,
})
const mirrored = (shapes) => `<g transform="matrix(-1 0 0 1 26 0)">${shapes}</g>`
const skip = '<path d="M7 6.500 16.500 13 7 19.500zM20 6.500v13"/>'
const wind = '<path d="M3.500 8 10.500 13l-7 5zM15 8l7 5-7 5z"/>'

const words = (
  text,
  { font = 'Bebas Neue', at: [x, y], points, anchor = 'start', fill = '#fff', more = '' },
) =>
  `<text x="${x}" y="${y}" font-family="${font}" font-size="${points}" text-anchor="${anchor}" fill="${fill}" ${more}>${text}</text>`
const shade = (color, from, strength) =>
  `<linearGradient id="s" x1="0" y1="0" x2="0" y2="1"><stop offset="${from}" stop-color="${color}" stop-opacity="0"/><stop offset="1" stop-color="${color}" stop-opacity="${strength}"/></linearGradient><rect width="690" height="750" fill="url(#s)"/>`

export default {
  files: [
    { path: `${folder}/music_logo.svg`, svg: logo },
    icon('previous', mirrored(skip)),
    icon('backword', mirrored(wind)),
    icon('playbutton', '<path d="M8.500 5.500 20 13 8.500 20.500z"/>'),
    icon('forward', wind),
    icon('next', skip),
    icon('pause', '<path stroke-width="4.500" d="M8.500 6v14M17.500 6v14"/>', 22),
    {
      path: `${folder}/music_a.jpg`,
      shows: 'Album "Afterglow": the singer in a ring of light',
      size,
      layers: [
        { from: 'argon-faces/ali-pazani.jpg', focus: [0.5, 0.5], light: 1.08, saturation: 1.15 },
        {
          svg:
            shade('#0B0A24', 0.55, 0.85) +
            words('AFTERGLOW', {
              at: [345, 668],
              points: 154,
              anchor: 'middle',
              more: 'letter-spacing="6"',
            }) +
            words('NOVA LINDE', {
              font: 'Poppins SemiBold',
              at: [345, 708],
              points: 23,
              anchor: 'middle',
              more: 'letter-spacing="14"',
            }),
        },
      ],
    },
    {
      path: `${folder}/music_b.jpg`,
      shows: 'A single from "Afterglow": the same singer before a pink wall',
      size,
      layers: [
        { from: 'argon-faces/team-2.jpg', focus: [0.45, 0.5], saturation: 1.1 },
        {
          svg:
            shade('#5D0B6B', 0.5, 0.8) +
            words('AFTERGLOW', {
              at: [345, 668],
              points: 154,
              anchor: 'middle',
              more: 'letter-spacing="6"',
            }) +
            words('THE SINGLES', {
              font: 'Poppins SemiBold',
              at: [345, 708],
              points: 23,
              anchor: 'middle',
              more: 'letter-spacing="14"',
            }),
        },
      ],
    },
    {
      path: `${folder}/music_c.jpg`,
      shows: 'Album "Slow Thunder": a guitarist on stage',
      size,
      layers: [
        { from: 'one-page-wonder/02.jpg', focus: [0.5, 0.42], saturation: 1.15, light: 1.25 },
        {
          svg:
            shade('#0A0A2E', 0.5, 0.75) +
            words('SLOW', { at: [44, 588], points: 150 }) +
            words('THUNDER', { at: [44, 706], points: 150, fill: '#FF5C8A' }) +
            words('RUBEN VALE', {
              font: 'Poppins SemiBold',
              at: [48, 74],
              points: 23,
              more: 'letter-spacing="10"',
            }),
        },
      ],
    },
    {
      path: `${folder}/music_d.jpg`,
      shows: 'Cover in the small player: waves',
      size: [160, 160],
      from: 'argon-curved/curved7.jpg',
      focus: [0.5, 0.4],
      saturation: 1.2,
    },
  ],
}
