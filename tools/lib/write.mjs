// Makes the file that an entry in lists/ describes: in the format of its extension, and small enough for phones.
import fs from 'node:fs'
import { encode } from 'blurhash'
import sharp from 'sharp'
import { optimize } from 'svgo'
import { clip, kept, song } from './heavy.mjs'
import { picture, svgText } from './picture.mjs'

const MOST_BYTES = 200 * 1024

/** Encodes an image. Starts with the quality `best` and lowers it until the result has at most `most` bytes. */
export async function encoded(image, extension, most = MOST_BYTES, best = 80) {
  if (extension === 'png') {
    // A palette spoils gradients, so it is used only for pictures that are too large without one.
    const exact = await sharp(image).png({ effort: 9, compressionLevel: 9 }).toBuffer()
    if (exact.length <= most) return exact
  }
  for (const quality of [best, 80, 74, 68, 60, 50, 40]) {
    const out = sharp(image)
    if (extension === 'webp') out.webp({ quality, effort: 5, smartSubsample: true })
    else if (extension === 'png') out.png({ palette: true, quality: quality + 15, effort: 9, dither: 0.8 })
    else if (extension === 'jpg' || extension === 'jpeg')
      out.flatten({ background: '#fff' }).jpeg({ quality, mozjpeg: true })
    else throw new Error(`no way to write .${extension}`)
    const data = await out.toBuffer()
    if (data.length <= most) return data
  }
  throw new Error(`stays over ${Math.round(most / 1024)} KB: make it smaller`)
}

async function blurOf(image) {
  const { data, info } = await sharp(image)
    .flatten({ background: '#fff' })
    .resize(32, 32, { fit: 'inside' })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true })
  return encode(new Uint8ClampedArray(data), info.width, info.height, 4, 3)
}

export async function made(entry, blurHash) {
  const extension = entry.path.split('.').pop()
  if (entry.make)
    return { credits: entry.credits ?? [], data: Buffer.from(await entry.make({ picture, sharp })) }
  const json = entry.lottie ?? entry.json
  if (json) return { credits: [], data: Buffer.from(JSON.stringify(json)) }
  if (extension === 'svg') {
    const { text, credits } = await svgText(entry)
    const { data } = optimize(text, {
      multipass: true,
      floatPrecision: 2,
      plugins: [{ name: 'preset-default', params: { overrides: { removeViewBox: false } } }],
    })
    return { credits, data: Buffer.from(data) }
  }
  if (entry.song) {
    const { file, credits } = await song(entry.song, extension)
    return { credits, data: fs.readFileSync(file) }
  }
  if (entry.clip) {
    const { photo } = entry.clip
    const size = entry.size
    const shown =
      photo &&
      (await picture(
        photo,
        size.map((side) => side * 2),
      ))
    const still =
      shown && (await kept({ still: photo, size }, 'png', (out) => fs.writeFileSync(out, shown.image)))
    const { file, credits } = await clip({ ...entry.clip, size, still }, extension)
    return { credits: [...credits, ...(shown?.credits ?? [])], data: fs.readFileSync(file) }
  }
  if (!entry.size) throw new Error('needs a size: [width, height]')
  const { image, credits } = await picture(entry, entry.size)
  return {
    credits,
    data: await encoded(image, extension, entry.most),
    blur: blurHash && entry.path.startsWith('remote/') ? await blurOf(image) : undefined,
  }
}
