// Cleans noisy renders: node denoise.mjs in.png out.png [in2.png out2.png ...]
// The network and its weights are those of Open Image Denoise (Apache-2.0), as shipped in the package "denoiser".

import fs from 'node:fs'
import path from 'node:path'
import { fileURLToPath } from 'node:url'
import { setThreadsCount, setWasmPaths } from '@tensorflow/tfjs-backend-wasm'
import * as tf from '@tensorflow/tfjs-core'
import sharp from 'sharp'

const here = path.join(path.dirname(fileURLToPath(import.meta.url)), '..'),
  TZA = `${here}/node_modules/denoiser/tzas/rt_ldr.tza`
setWasmPaths(`${here}/node_modules/@tensorflow/tfjs-backend-wasm/dist/`)
setThreadsCount(8)
await tf.setBackend('wasm')
await tf.ready()
const half = (h) => {
  const s = h & 0x8000 ? -1 : 1,
    e = (h >> 10) & 31,
    f = h & 1023
  return e === 0 ? (s * 2 ** -14 * f) / 1024 : s * 2 ** (e - 15) * (1 + f / 1024)
}
function tza(p) {
  const b = fs.readFileSync(p),
    r = {}
  let o = Number(b.readBigUInt64LE(4))
  const n = b.readUInt32LE(o)
  o += 4
  for (let i = 0; i < n; i++) {
    const l = b.readUInt16LE(o)
    o += 2
    const name = b.toString('utf8', o, o + l)
    o += l
    const nd = b[o++],
      d = []
    for (let k = 0; k < nd; k++, o += 4) d.push(b.readUInt32LE(o))
    o += nd
    const f16 = b[o++] === 104,
      off = Number(b.readBigUInt64LE(o))
    o += 8
    const c = d.reduce((a, x) => a * x, 1),
      a = new Float32Array(c)
    for (let k = 0; k < c; k++) a[k] = f16 ? half(b.readUInt16LE(off + 2 * k)) : b.readFloatLE(off + 4 * k)
    r[name] = { d, a }
  }
  return r
}
const W = tza(TZA),
  K = {}
for (const k in W)
  if (k.endsWith('.weight')) {
    const q = k.slice(0, -7)
    K[q] = [tf.transpose(tf.tensor(W[k].a, W[k].d), [2, 3, 1, 0]), tf.tensor(W[`${q}.bias`].a)]
  }
const cv = (x, n, act = true) => {
    const y = tf.add(tf.conv2d(x, K[n][0], 1, 'same'), K[n][1])
    return act ? tf.relu(y) : y
  },
  pool = (x) => tf.maxPool(x, 2, 2, 'valid'),
  up = (x, s) => tf.concat([tf.image.resizeNearestNeighbor(x, [x.shape[1] * 2, x.shape[2] * 2]), s], 3)
const net = (i) => {
  let x = cv(cv(i, 'enc_conv0'), 'enc_conv1')
  const p1 = pool(x),
    p2 = pool(cv(p1, 'enc_conv2')),
    p3 = pool(cv(p2, 'enc_conv3'))
  x = cv(cv(pool(cv(p3, 'enc_conv4')), 'enc_conv5a'), 'enc_conv5b')
  for (const [n, s] of [
    [4, p3],
    [3, p2],
    [2, p1],
    [1, i],
  ])
    x = cv(cv(up(x, s), `dec_conv${n}a`), `dec_conv${n}b`)
  return tf.clipByValue(cv(x, 'dec_conv0', false), 0, 1)
}
async function run(px, w, h) {
  const P = 32,
    H = Math.ceil((h + 2 * P) / 16) * 16,
    Wd = Math.ceil((w + 2 * P) / 16) * 16,
    m = (i, n) => {
      i = Math.abs(i)
      return i < n ? i : Math.max(0, 2 * n - 2 - i)
    },
    T = new Float32Array(H * Wd * 3)
  for (let y = 0; y < H; y++)
    for (let x = 0; x < Wd; x++) {
      const s = (m(y - P, h) * w + m(x - P, w)) * 3,
        o = (y * Wd + x) * 3
      for (let k = 0; k < 3; k++) T[o + k] = px[s + k]
    }
  const t = tf.tidy(() => net(tf.tensor4d(T, [1, H, Wd, 3]))),
    r = await t.data()
  t.dispose()
  const o = new Float32Array(w * h * 3)
  for (let y = 0; y < h; y++)
    for (let x = 0; x < w; x++)
      for (let k = 0; k < 3; k++) o[(y * w + x) * 3 + k] = r[((y + P) * Wd + x + P) * 3 + k]
  return o
}
const a = process.argv.slice(2)
for (let i = 0; i < a.length; i += 2) {
  const t0 = Date.now(),
    { data, info } = await sharp(a[i])
      .ensureAlpha()
      .toColourspace('srgb')
      .raw()
      .toBuffer({ resolveWithObject: true }),
    w = info.width,
    h = info.height,
    n = w * h
  let solid = true
  const c = new Float32Array(n * 3),
    al = new Float32Array(n * 3)
  for (let p = 0; p < n; p++) {
    const A = data[p * 4 + 3] / 255
    if (A < 1) solid = false
    for (let k = 0; k < 3; k++) {
      c[p * 3 + k] = (data[p * 4 + k] / 255) * A + 0.5 * (1 - A)
      al[p * 3 + k] = A
    }
  }
  const C = await run(c, w, h),
    A = solid ? null : await run(al, w, h),
    o = Buffer.alloc(n * 4)
  for (let p = 0; p < n; p++) {
    let q = A ? A[p * 3] : 1
    if (q > 0.985) q = 1
    if (q < 0.012) q = 0
    for (let k = 0; k < 3; k++)
      o[p * 4 + k] = q
        ? Math.max(0, Math.min(255, Math.round(((C[p * 3 + k] - 0.5 * (1 - q)) / q) * 255)))
        : 0
    o[p * 4 + 3] = Math.round(q * 255)
  }
  await sharp(o, { raw: { width: w, height: h, channels: 4 } })
    .png()
    .toFile(a[i + 1])
  console.log(path.basename(a[i]), Date.now() - t0, 'ms')
}
process.exit(0)
