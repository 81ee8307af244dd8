// node cutout.mjs photo.jpg out.png: the photograph's main object, freed from its background and trimmed
import { removeBackground } from '@imgly/background-removal-node'
import sharp from 'sharp'

const [, , from, to] = process.argv
const photo = await sharp(from)
  .rotate()
  .resize(1600, 1600, { fit: 'inside', withoutEnlargement: true })
  .png()
  .toBuffer()
const cut = await removeBackground(new Blob([photo], { type: 'image/png' }), {
  model: 'medium',
  output: { format: 'image/png' },
})
await sharp(Buffer.from(await cut.arrayBuffer()))
  .trim({ threshold: 1 })
  .resize(1000, 1000, { fit: 'inside', withoutEnlargement: true })
  .png()
  .toFile(to)
process.exit(0)
