// Upscales a small photograph to twice its width and height, with sharp details: node finer.mjs photo.jpg out.png
// The network is the ESRGAN model (MIT) that the package "@upscalerjs/esrgan-medium" ships.
import fs from 'node:fs'
import { setWasmPaths } from '@tensorflow/tfjs-backend-wasm'
import * as tf from '@tensorflow/tfjs-core'
import { loadLayersModel } from '@tensorflow/tfjs-layers'
import sharp from 'sharp'

const packages = `${import.meta.dirname}/../node_modules`
const modelFolder = `${packages}/@upscalerjs/esrgan-medium/models/x2`
const TILE = 128
const OVERLAP = 12 // pixels added on each side of a tile, so that no seams are visible

const [, , from, to] = process.argv
setWasmPaths(`${packages}/@tensorflow/tfjs-backend-wasm/dist/`)
await tf.setBackend('wasm')

const { modelTopology, weightsManifest } = JSON.parse(fs.readFileSync(`${modelFolder}/model.json`, 'utf8'))
const weights = Buffer.concat(
  weightsManifest.flatMap(({ paths }) => paths.map((file) => fs.readFileSync(`${modelFolder}/${file}`))),
)
const model = await loadLayersModel({
  load: async () => ({
    modelTopology,
    weightSpecs: weightsManifest.flatMap((part) => part.weights),
    weightData: new Uint8Array(weights).buffer,
  }),
})

const { data, info } = await sharp(from)
  .rotate()
  .removeAlpha()
  .toColourspace('srgb')
  .raw()
  .toBuffer({ resolveWithObject: true })
const { width, height } = info
const photo = tf.tensor3d(new Uint8Array(data), [height, width, 3], 'int32')
const out = Buffer.alloc(width * height * 4 * 3)
for (let y = 0; y < height; y += TILE)
  for (let x = 0; x < width; x += TILE) {
    const [left, top] = [Math.max(0, x - OVERLAP), Math.max(0, y - OVERLAP)]
    const [right, bottom] = [Math.min(width, x + TILE + OVERLAP), Math.min(height, y + TILE + OVERLAP)]
    const [w, h] = [Math.min(TILE, width - x) * 2, Math.min(TILE, height - y) * 2]
    const fine = tf.tidy(() => {
      const part = tf.slice(photo, [top, left, 0], [bottom - top, right - left, 3])
      const larger = tf.squeeze(model.predict(tf.expandDims(tf.cast(part, 'float32'))))
      return tf.clipByValue(tf.slice(larger, [(y - top) * 2, (x - left) * 2, 0], [h, w, 3]), 0, 255)
    })
    const pixels = Uint8ClampedArray.from(await fine.data())
    fine.dispose()
    for (let row = 0; row < h; row++)
      out.set(pixels.subarray(row * w * 3, (row + 1) * w * 3), ((y * 2 + row) * width * 2 + x * 2) * 3)
  }
await sharp(out, { raw: { width: width * 2, height: height * 2, channels: 3 } })
  .png()
  .toFile(to)
