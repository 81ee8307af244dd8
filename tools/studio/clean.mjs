// Removes the noise from renders: node clean.mjs noisy clean [noisy clean ...]
// Reads and writes the format that stage.py produces and finish.py expects.
// The network and its weights are those of Open Image Denoise (Apache-2.0), as shipped in the package "denoiser".
import fs from 'node:fs'
import path from 'node:path'
import { setThreadsCount, setWasmPaths } from '@tensorflow/tfjs-backend-wasm'
import * as tf from '@tensorflow/tfjs-core'

const packages = path.resolve(import.meta.dirname, '../node_modules')
const files = process.argv.slice(2)

/**
 * Reads the pictures in a file. Each has a header of four numbers: width, height, planes (values per pixel), and flags
 * (1: linear light, 2: noisy). The values follow it.
 */
function* read(file) {
  const { buffer } = new Uint8Array(fs.readFileSync(file))
  for (let at = 0; at < buffer.byteLength; ) {
    const [w, h, planes, kind] = new Float32Array(buffer, at, 4)
    yield {
      w,
      h,
      planes,
      linear: kind % 2,
      noisy: kind > 1,
      px: new Float32Array(buffer, at + 16, w * h * planes),
    }
    at += 16 + w * h * planes * 4
  }
}

const half = (h) => {
  const sign = h & 0x8000 ? -1 : 1
  const exponent = (h >> 10) & 31
  const f = h & 1023
  return exponent === 0 ? (sign * 2 ** -14 * f) / 1024 : sign * 2 ** (exponent - 15) * (1 + f / 1024)
}
/** Reads the layers of a network from its file: the weights and biases of each. */
function network(file) {
  const b = fs.readFileSync(file)
  const tensors = {}
  let at = Number(b.readBigUInt64LE(4))
  const count = b.readUInt32LE(at)
  at += 4
  for (let i = 0; i < count; i++) {
    const length = b.readUInt16LE(at)
    const name = b.toString('utf8', at + 2, at + 2 + length)
    at += 2 + length
    const dimensions = b[at++]
    const shape = Array.from({ length: dimensions }, (_, n) => b.readUInt32LE(at + 4 * n))
    at += 5 * dimensions
    const halves = b[at++] === 104
    const start = Number(b.readBigUInt64LE(at))
    at += 8
    const read = (_, n) => (halves ? half(b.readUInt16LE(start + 2 * n)) : b.readFloatLE(start + 4 * n))
    tensors[name] = tf.tensor(Float32Array.from({ length: shape.reduce((a, x) => a * x, 1) }, read), shape)
  }
  return Object.fromEntries(
    Object.keys(tensors)
      .filter((name) => name.endsWith('.weight'))
      .map((name) => name.slice(0, -7))
      .map((name) => [
        name,
        [tf.transpose(tensors[`${name}.weight`], [2, 3, 1, 0]), tensors[`${name}.bias`]],
      ]),
  )
}

function runNetwork(layers, input) {
  const conv = (x, name) => tf.add(tf.conv2d(x, layers[name][0], 1, 'same'), layers[name][1])
  const next = (x, ...names) => names.reduce((y, name) => tf.relu(conv(y, name)), x)
  const pool = (x) => tf.maxPool(x, 2, 2, 'valid')
  const up = (x, skip) =>
    tf.concat([tf.image.resizeNearestNeighbor(x, [x.shape[1] * 2, x.shape[2] * 2]), skip], 3)
  const p1 = pool(next(input, 'enc_conv0', 'enc_conv1'))
  const p2 = pool(next(p1, 'enc_conv2'))
  const p3 = pool(next(p2, 'enc_conv3'))
  let x = next(pool(next(p3, 'enc_conv4')), 'enc_conv5a', 'enc_conv5b')
  for (const [n, skip] of [
    [4, p3],
    [3, p2],
    [2, p1],
    [1, input],
  ])
    x = next(up(x, skip), `dec_conv${n}a`, `dec_conv${n}b`)
  return tf.clipByValue(conv(x, 'dec_conv0'), 0, 1)
}

/** Converts linear light to the scale that the network works in, up to `TOP`. `fromNetworkScale` is the inverse. */
const toNetworkScale = (y) =>
  y <= 1.5794576e-6
    ? 1412.83765 * y
    : y <= 0.0322087631
      ? 1.64593172 * y ** 0.431384981 - 0.00294139609
      : 0.192653254 * Math.log(y + 0.00626026094) + 0.998620152
const fromNetworkScale = (x) =>
  x <= 0.00223151711
    ? x / 1412.83765
    : x <= 0.370974749
      ? ((x + 0.00294139609) / 1.64593172) ** (1 / 0.431384981)
      : Math.exp((x - 0.998620152) / 0.192653254) - 0.00626026094
const TOP = toNetworkScale(65504)

/** Returns the factor that turns the picture's average brightness into a middle grey. */
function exposure(px, planes) {
  let sum = 0
  let count = 0
  for (let i = 0; i < px.length; i += planes * 16) {
    const light = 0.2126 * px[i] + 0.7152 * px[i + 1] + 0.0722 * px[i + 2]
    if (light > 1e-8) {
      sum += Math.log2(light)
      count++
    }
  }
  return count ? 0.18 / 2 ** (sum / count) : 1
}

const EDGE = 32 // extra rows and columns around each piece, which prevent artefacts at its border
const MOST = 900_000 // pixels to process at a time
const mirrored = (i, n) => Math.min(n - 1, Math.max(0, Math.abs(i) < n ? Math.abs(i) : 2 * n - 2 - i))
const clamp = (x, low, high) => Math.min(high, Math.max(low, x))

const networks = {}
function layersOf(kind) {
  networks[kind] ??= network(`${packages}/denoiser/tzas/rt_${kind}.tza`)
  return networks[kind]
}

async function clean({ w, h, planes, linear, px }) {
  // Red, green, blue and alpha may be followed by the surface's own colour (albedo) and its normals.
  const kind = `${linear ? 'hdr' : 'ldr'}${planes > 4 ? '_alb_nrm' : ''}`
  const light = linear ? exposure(px, planes) : 1
  const encode = linear ? (x) => toNetworkScale(Math.max(0, x * light)) / TOP : (x) => x
  const decode = linear ? (x) => fromNetworkScale(x * TOP) / light : (x) => x
  // Transparent areas get a light background for the network, which is subtracted again afterwards.
  const background = linear ? 0 : 0.8
  const out = new Float32Array(w * h * 4)

  /**
   * Removes the noise from three values per pixel. `valueAt(at, k)` returns the noisy ones. The results are passed to
   * `store(pixel, k, value)`.
   */
  async function denoise(kind, valueAt, store) {
    const layers = layersOf(kind)
    const guided = kind.endsWith('_alb_nrm')
    const channels = guided ? 9 : 3
    const band = Math.min(h, Math.max(64, Math.floor(MOST / w)))
    for (let top = 0; top < h; top += band) {
      const rows = Math.min(band, h - top)
      const [W, H] = [w, rows].map((side) => Math.ceil((side + 2 * EDGE) / 16) * 16)
      const input = new Float32Array(W * H * channels)
      for (let y = 0; y < H; y++)
        for (let x = 0; x < W; x++) {
          const at = (mirrored(top + y - EDGE, h) * w + mirrored(x - EDGE, w)) * planes
          const to = (y * W + x) * channels
          for (let k = 0; k < 3; k++) {
            input[to + k] = valueAt(at, k)
            if (!guided) continue
            input[to + 3 + k] = clamp(px[at + 4 + k], 0, 1)
            input[to + 6 + k] = clamp(px[at + 7 + k], -1, 1) * 0.5 + 0.5
          }
        }
      const result = tf.tidy(() => runNetwork(layers, tf.tensor4d(input, [1, H, W, channels])))
      const found = await result.data()
      result.dispose()
      for (let y = 0; y < rows; y++)
        for (let x = 0; x < w; x++)
          for (let k = 0; k < 3; k++) store((top + y) * w + x, k, found[((y + EDGE) * W + x + EDGE) * 3 + k])
    }
  }

  let translucent = 0
  let opaque = 0
  for (let i = 3; i < px.length; i += planes) {
    if (px[i] > 0.03 && px[i] < 0.97) translucent++
    else if (px[i] >= 0.97) opaque++
  }
  const alpha = new Float32Array(w * h).map((_, i) => px[i * planes + 3])
  // In pictures with glass or shadows, the alpha values are noisy, too.
  if (translucent > opaque * 0.08)
    await denoise(
      'ldr',
      (at) => px[at + 3],
      (pixel, k, value) => {
        if (!k) alpha[pixel] = value
      },
    )
  await denoise(
    kind,
    (at, k) => (linear ? encode(px[at + k]) : px[at + k] * px[at + 3] + background * (1 - px[at + 3])),
    (pixel, k, value) => {
      const a = alpha[pixel] > 0.985 ? 1 : alpha[pixel] < 0.01 ? 0 : alpha[pixel]
      out[pixel * 4 + 3] = a
      out[pixel * 4 + k] = a ? (decode(value) - background * (1 - a)) / a : 0
    },
  )
  return out
}

setWasmPaths(`${packages}/@tensorflow/tfjs-backend-wasm/dist/`)
setThreadsCount(Number(process.env.THREADS ?? 4))
await tf.setBackend('wasm')
await tf.ready()
while (files.length) {
  const [from, to] = files.splice(0, 2)
  fs.rmSync(to, { force: true })
  for (const picture of read(from)) {
    const { w, h, planes, linear, noisy } = picture
    const px = noisy ? await clean(picture) : picture.px
    fs.appendFileSync(to, Buffer.from(new Float32Array([w, h, noisy ? 4 : planes, linear]).buffer))
    fs.appendFileSync(to, Buffer.from(px.buffer, px.byteOffset, px.byteLength))
  }
}
process.exit(0)
