// The covers of the courses: a word and an object each, on a colour that differs from those of the neighbouring covers.
// Cards crop them to a square or a strip, which may cut off the sides, so the word and the object are in the middle.
import { outlined } from '../../lib/text.mjs'

export const COVER = [824, 550]
const [WIDTH, HEIGHT] = COVER
const MIDDLE = WIDTH / 2
const FONT = 'poppins-latin-800-normal'

/** The word on a cover: in the same size on all covers, or smaller if it is too long for the line. */
function title(text) {
  const size = Math.min(88, (88 * 560) / widthOf(text))
  return outlined(text, { font: FONT, size, x: MIDDLE, y: 128, align: 'middle', spacing: 0.02 })
}
function widthOf(text) {
  const numbers = outlined(text, { font: FONT, size: 88, spacing: 0.02 }).match(/M-?[\d.]+/g)
  return Math.max(...numbers.map((start) => Number(start.slice(1)))) + 60
}

const ground = (light, deep) => `
  <linearGradient id="g" x1="0" y1="0" x2=".8" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
  <radialGradient id="d"><stop stop-color="#fff" stop-opacity=".5"/><stop offset="1" stop-color="#fff" stop-opacity=".14"/></radialGradient>
  <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#g)"/>
  <g fill="none" stroke="#fff" stroke-opacity=".16" stroke-width="3"><circle cx="${MIDDLE}" cy="372" r="262"/><circle cx="${MIDDLE}" cy="372" r="336"/><circle cx="${MIDDLE}" cy="372" r="412"/></g>
  <circle cx="${MIDDLE}" cy="372" r="188" fill="url(#d)"/>
  <g fill="#fff"><circle cx="96" cy="186" r="9" opacity=".7"/><circle cx="742" cy="452" r="13" opacity=".5"/><circle cx="706" cy="196" r="6" opacity=".8"/><circle cx="60" cy="436" r="17" opacity=".28"/></g>`

const cover = (text, thing, light, deep, more = {}) => ({
  shows: `The cover of a course: ${text.toLowerCase()}`,
  layers: [
    { svg: ground(light, deep) },
    {
      from: `sets/objects/cutouts/${thing}.webp`,
      fill: 0.9,
      shadow: true,
      at: [222, 152, 380, 380],
      ...more,
    },
    { svg: `<path fill="#fff" d="${title(text)}"/>` },
  ],
})

export const covers = {
  image_1: cover('READING', 'reading', '#2fd0bd', '#0c8594'),
  image_2: cover('GUITAR', 'guitar', '#5f9bff', '#2a4fd6'),
  image_3: cover('BLENDER', 'modelling', '#ffab57', '#f0602f'),
  image_4: cover('APP KIT', 'toolkit', '#ff8dba', '#de3c7c'),
  image_5: cover('WEB DEV', 'webdev', '#a98cff', '#5d39dc'),
  image_6: cover('CODING', 'computing', '#46d69c', '#0b8f72'),
  image_7: cover('MARKETING', 'marketing', '#4cc3fa', '#1479cf'),
  image_8: cover('SOCIAL', 'social', '#ff9a72', '#df4a3d'),
  image_9: cover('CERTIFIED', 'badge', '#6e88fb', '#3440ba'),
  image_10: cover('ADVERTISING', 'data', '#d583f2', '#8237bd'),
  course_1: cover('VECTORS', 'vector', '#ffb15e', '#ec6430'),
  course_2: cover('MAYA', 'robot', '#3dd0b0', '#0b8a88'),
  course_3: cover('REVIT', 'history', '#6f9cff', '#3150d0'),
  course_4: cover('UI DESIGN', 'prototype', '#bd8cff', '#7340da'),
  course_5: cover('WRITING', 'writing', '#ff93a9', '#dc4069'),
  course_6: cover('XD', 'photo', '#4fbdf6', '#1875cb'),
  course_7: cover('FLASH', 'bolt', '#9a7bff', '#5331d0'),
  course_8: cover('DRAWING', 'illustration', '#3dcdc4', '#0e8793'),
  course_9: cover('INDESIGN', 'layout', '#ffa679', '#e4573a'),
  course_10: cover('ANIMATE', 'video', '#ffc04f', '#ee7a20'),
}
