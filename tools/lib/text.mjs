// Words in SVG files: a picture can't use the app's fonts, so its letters become outlines.
import fs from 'node:fs'
import opentype from 'opentype.js'
import { cacheFolder } from './sources.mjs'

const fonts = {}
function open(name) {
  fonts[name] ??= opentype.parse(new Uint8Array(fs.readFileSync(`${cacheFolder}/fonts/${name}.ttf`)).buffer)
  return fonts[name]
}

/** The `d` of a path: outlined('Ace', { font: 'poppins-latin-600-normal', size: 20, x: 0, y: 20, align: 'middle' }). */
export function outlined(
  text,
  { font = 'poppins-latin-600-normal', size, x = 0, y = 0, align = 'start', spacing = 0 },
) {
  const face = open(font)
  const options = { letterSpacing: spacing }
  const width = face.getAdvanceWidth(text, size, options) - spacing * size
  const left = x - width * { start: 0, middle: 0.5, end: 1 }[align]
  const path = face.getPath(text, left, y, size, options)
  // Rounded here: the library writes "NaN" for a number that misses a whole one by next to nothing.
  for (const command of path.commands)
    for (const [key, value] of Object.entries(command))
      if (typeof value === 'number') command[key] = Math.round(value * 100) / 100
  return path.toPathData(2)
}
