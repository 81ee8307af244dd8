// Removes the background from a photograph: node cutout.mjs photo.jpg out.png [whole]
// The result is trimmed to the main object, unless "whole" is given.
import { removeBackground } from '@imgly/background-removal-node'
import sharp from 'sharp'

const [, , from, to, whole] = process.argv
const photo = await sharp(from)
  .rotate()
  .resize(1600, 1600, { fit: 'inside', withoutEnlargement: true })
  .png()
  .toBuffer()
const cut = await removeBackground(new Blob([photo], { type: 'image/png' }), {
  model: 'medium',
  output: { format: 'image/png' },
})
const picture = sharp(Buffer.from(await cut.arrayBuffer()))
if (!whole) picture.trim({ threshold: 1 }).resize(1000, 1000, { fit: 'inside', withoutEnlargement: true })
await picture.png().toFile(to)
process.exit(0)
