// Converts text to outlines for SVG files, which can't use the app's fonts when they are shown as pictures.
import fs from 'node:fs'
import opentype from 'opentype.js'
import { cacheFolder } from './sources.mjs'

const fonts = {}
function open(name) {
  fonts[name] ??= opentype.parse(new Uint8Array(fs.readFileSync(`${cacheFolder}/fonts/${name}.ttf`)).buffer)
  return fonts[name]
}

/**
 * Returns text as the `d` of an SVG path:
 * outlined('Ace', { font: 'poppins-latin-600-normal', size: 20, x: 0, y: 20, align: 'middle' })
 */
export function outlined(
  text,
  { font = 'poppins-latin-600-normal', size, x = 0, y = 0, align = 'start', spacing = 0 },
) {
  const face = open(font)
  const options = { letterSpacing: spacing }
  const width = face.getAdvanceWidth(text, size, options) - spacing * size
  const left = x - width * { start: 0, middle: 0.5, end: 1 }[align]
  const path = face.getPath(text, left, y, size, options)
  // Round here: `toPathData()` writes "NaN" for numbers that are extremely close to a whole number.
  for (const command of path.commands)
    for (const [key, value] of Object.entries(command))
      if (typeof value === 'number') command[key] = Math.round(value * 100) / 100
  return path.toPathData(2)
}

/**
 * Returns the `d` of an SVG path. The path library's own method omits the space before a number that rounds to -0, and
 * writes lines of length 0, which SVGO can't handle.
 */
function pathData({ commands }) {
  let from = ''
  return commands
    .map((command) => {
      const keys = ['x1', 'y1', 'x2', 'y2', 'x', 'y'].filter((key) => key in command)
      const numbers = keys.map((key) => Number(command[key].toFixed(1)))
      const to = numbers.slice(-2).join(' ')
      if (command.type === 'L' && to === from) return ''
      from = to
      return command.type + numbers.join(' ')
    })
    .join('')
}

/**
 * Stacks lines of text like the title on a poster. Each line is scaled to `width`, or to its own `share` of it. `align`
 * positions the narrower lines, from 0 (left) to 1 (right).
 */
export function lockup(lines, { width, x = 0, y = 0, gap = width / 24, color = '#fff', align = 0.5 }) {
  let top = y
  const paths = lines.map(({ text, font, spacing = 0, share = 1, color: own = color }) => {
    const face = open(font)
    const options = { letterSpacing: spacing }
    const rough = face.getPath(text, 0, 0, 100, options).getBoundingBox()
    const size = (100 * width * share) / (rough.x2 - rough.x1)
    const { x1, y1, y2 } = face.getPath(text, 0, 0, size, options).getBoundingBox()
    const left = x + width * (1 - share) * align
    const path = face.getPath(text, left - x1, top - y1, size, options)
    top += y2 - y1 + gap
    return `<path fill="${own}" d="${pathData(path)}"/>`
  })
  return { svg: paths.join(''), height: top - gap - y }
}
