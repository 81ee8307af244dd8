// Makes a contact sheet, to look at many pictures at once.
// Finished files: node sheet.mjs out.png 'public/remote/plumora/*.webp' [--size 160] [--ground '#ffffff']
// Pictures of a source: node sheet.mjs out.png vendure/ sets/fashion/coat
import fs from 'node:fs'
import path from 'node:path'
import sharp from 'sharp'
import { sourceFolder, sources, toolsFolder } from './lib/sources.mjs'

const args = process.argv.slice(2)
const option = (name, fallback) => {
  const index = args.indexOf(name)
  return index < 0 ? fallback : args.splice(index, 2)[1]
}
const size = Number(option('--size', 200))
const background = option('--ground', '#ffffff')
const [out, ...wanted] = args

const pictures = /\.(webp|png|jpe?g|svg)$/i
const files = []
for (const want of wanted) {
  const [source, ...inside] = want.split('/')
  if (source in sources) {
    const word = inside.pop() ?? ''
    const folder = path.join(await sourceFolder(source), ...inside)
    files.push(
      ...fs
        .readdirSync(folder)
        .filter((name) => pictures.test(name) && name.includes(word))
        .map((name) => path.join(folder, name)),
    )
  } else if (fs.existsSync(want)) files.push(want)
  else {
    // Patterns are relative to the current folder or to the app's root folder.
    const folder = [
      path.resolve(path.dirname(want)),
      path.resolve(toolsFolder, '..', path.dirname(want)),
    ].find((candidate) => fs.existsSync(candidate))
    if (!folder) throw new Error(`no folder for ${want}`)
    const pattern = new RegExp(`^${path.basename(want).replaceAll('.', '\\.').replaceAll('*', '.*')}$`)
    files.push(
      ...fs
        .readdirSync(folder)
        .filter((name) => pattern.test(name) && pictures.test(name))
        .map((name) => path.join(folder, name)),
    )
  }
}
const [columns, gap, labelHeight] = [Math.max(1, Math.floor(1400 / (size + 16))), 16, 18]
const rows = Math.ceil(files.length / columns)
const parts = []
for (const [n, file] of files.entries()) {
  const [left, top] = [
    gap + (n % columns) * (size + gap),
    gap + Math.floor(n / columns) * (size + gap + labelHeight),
  ]
  const density = file.endsWith('.svg') ? 400 : 72
  const image = await sharp(file, { density })
    .resize(size, size, { fit: 'contain', background: '#0000' })
    .png()
    .toBuffer()
  const name = path
    .basename(file)
    .slice(0, Math.floor(size / 6))
    .replaceAll('&', '&amp;')
  const label = Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${labelHeight}"><text y="12" font-family="sans-serif" font-size="10" fill="#888">${name}</text></svg>`,
  )
  parts.push({ input: image, left, top }, { input: label, left, top: top + size })
}
await sharp({
  create: {
    width: columns * (size + gap) + gap,
    height: rows * (size + gap + labelHeight) + gap,
    channels: 4,
    background,
  },
})
  .composite(parts)
  .png()
  .toFile(out)
console.log(`${files.length} pictures -> ${out}`)
