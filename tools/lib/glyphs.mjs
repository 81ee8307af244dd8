// Helpers for drawings that contain icons from Phosphor, the icon family that most apps use.
import fs from 'node:fs'
import { sourceFolder } from './sources.mjs'

const folder = await sourceFolder('phosphor')
export const credits = [
  { what: 'glyphs', package: '@phosphor-icons/core@2.1.1', licence: 'MIT', author: 'Tobias Fried' },
]

/** Returns a glyph as an SVG group, scaled to a square of side `size` with its top left corner at `x`, `y`. */
export function glyph(name, { x = 0, y = 0, size = 256, weight = 'fill', color = '#fff' } = {}) {
  const file = `${folder}/${weight}/${name}${weight === 'regular' ? '' : `-${weight}`}.svg`
  const shapes = fs.readFileSync(file, 'utf8').replace(/<\/?svg[^>]*>/g, '')
  return `<g fill="${color}" transform="translate(${x} ${y}) scale(${size / 256})">${shapes}</g>`
}

export const drawing = (size, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}">${content}</svg>`

export const gradient = (from, to, id = 'g') =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`
