// Frees the people of people.json from their backgrounds, uncropped: node cut.mjs folder-for-cutouts
// Install the packages of tools/cutout first; their licence allows a tool, not a part of the app.
import fs from 'node:fs'
import { createRequire } from 'node:module'
import path from 'node:path'
import sharp from 'sharp'
import { sourceFile } from '../../../lib/sources.mjs'

const out = path.resolve(process.argv[2])
const cutout = path.resolve(import.meta.dirname, '../../../cutout')
process.chdir(cutout) // the remover looks for its model from here
const { removeBackground } = createRequire(`${cutout}/cutout.mjs`)('@imgly/background-removal-node')
fs.mkdirSync(out, { recursive: true })
const square = (file) => sharp(file).rotate().resize(960, 960, { position: 'top' }).png()
for (const { name, from } of JSON.parse(
  fs.readFileSync(path.join(import.meta.dirname, 'people.json'), 'utf8'),
)) {
  const photo = await square((await sourceFile(from)).file).toBuffer()
  const cut = await removeBackground(new Blob([photo], { type: 'image/png' }), {
    model: 'medium',
    output: { format: 'image/png' },
  })
  fs.writeFileSync(`${out}/${name}.png`, Buffer.from(await cut.arrayBuffer()))
}

/** Two places where doctors stand, cut from photographs: left, top, width and height in shares. */
const halls = {
  hall: ['placeholders/architecture-interior.jpg', 0.05, 0, 0.6, 0.45],
  window: ['placeholders/business-woman-working.jpg', 0.5, 0.02, 0.32, 0.48],
}
for (const [name, [from, x, y, w, h]] of Object.entries(halls)) {
  const { file } = await sourceFile(from)
  const { width, height } = await sharp(file).metadata()
  const side = Math.round(Math.min(width * w, height * h))
  await sharp(file)
    .extract({ left: Math.round(width * x), top: Math.round(height * y), width: side, height: side })
    .toFile(`${out}/${name}.jpg`)
}
process.exit(0)
