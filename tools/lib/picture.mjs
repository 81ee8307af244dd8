// Renders the picture that an entry in lists/ describes, or a single layer of it.
import fs from 'node:fs'
import * as avatars from '@dicebear/collection'
import { createAvatar } from '@dicebear/core'
import sharp from 'sharp'
import { dyed } from './dye.mjs'
import { cutout, finer, freed, map } from './heavy.mjs'
import { sourceFile, toolsFolder } from './sources.mjs'
import { pizza, product, scene } from './studio.mjs'

/** Returns the file name of an emoji's picture: 'emoji/1f355.webp' for '🍕'. */
const emojiFile = (sign) =>
  `emoji/${[...sign].map((c) => c.codePointAt(0).toString(16).padStart(4, '0')).join('-')}.webp`

const styles = { ...avatars }

async function open(options) {
  if (options.avatar) {
    const { style, ...avatarOptions } = options.avatar
    const { meta } = styles[style]
    const credit = {
      what: `avatar style "${meta.title ?? style}"`,
      package: '@dicebear/collection',
      licence: meta.license.name,
      author: meta.creator,
    }
    return { text: createAvatar(styles[style], avatarOptions).toString(), credits: [credit] }
  }
  if (options.emoji) {
    const name = emojiFile(options.emoji)
    return sourceFile(name).catch(() => sourceFile(name.replace('.webp', '-fe0f.webp')))
  }
  if (options.from) {
    const { file, credits } = await sourceFile(options.from)
    const photo = options.finer ? await finer(options.from, file) : file
    return { file: options.free ? await freed(options.from, photo) : photo, credits }
  }
  if (options.art) return { file: `${toolsFolder}/art/${options.art}`, credits: options.credits ?? [] }
  if (options.cutout) return cutout(options.cutout)
  if (options.product) return product(options.product)
  if (options.scene) return scene(options.scene)
  if (options.pizza) return pizza(options.pizza)
  if (options.map) return map(options.map)
  return null
}

/**
 * Recolours an SVG. `color` replaces black and `currentColor`. `colors: { '#old': '#new' }` replaces any strings in the
 * SVG's source code, not only colours.
 */
function recoloured(text, { color, colors = {} }) {
  for (const [old, fresh] of Object.entries(colors)) text = text.replaceAll(old, fresh)
  if (color)
    text = text
      .replace(/<svg[^>]*>/, (tag) =>
        tag.replace(/ (fill|color)="[^"]*"/g, '').replace('<svg', `<svg fill="${color}" color="${color}"`),
      )
      .replace(/fill="(#000(000)?|currentColor)"/gi, `fill="${color}"`)
  return text
}

export async function svgText(options) {
  const found = options.svg ? { credits: options.credits ?? [] } : await open(options)
  const text = options.svg ?? found.text ?? fs.readFileSync(found.file, 'utf8')
  return { text: recoloured(text, options), credits: found.credits }
}

const completeSvg = (text, w, h) =>
  text.trimStart().startsWith('<svg') || text.trimStart().startsWith('<?xml')
    ? text
    : `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}">${text}</svg>`

async function drawn(text, w, h) {
  const { width = w, height = h } = await sharp(Buffer.from(text)).metadata()
  return sharp(Buffer.from(text), {
    density: Math.min(2400, 72 * Math.max(w / width, h / height) * 1.01 + 1),
  })
    .png()
    .toBuffer()
}

const background = (colors, w, h) => {
  const [top, bottom = top] = [colors].flat()
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><linearGradient id="g" x2=".35" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient><rect width="100%" height="100%" fill="url(#g)"/></svg>`,
  )
}

/** Returns the soft shadow of an object: its shape, darkened, blurred and moved down a little. */
async function shadowOf(image, w, h) {
  const alpha = await sharp(image)
    .extractChannel('alpha')
    .blur(Math.max(1, w / 28))
    .linear(0.22, 0)
    .raw()
    .toBuffer()
  const shape = await sharp({ create: { width: w, height: h, channels: 3, background: '#1c2340' } })
    .joinChannel(alpha, { raw: { width: w, height: h, channels: 1 } })
    .png()
    .toBuffer()
  const down = Math.round(h / 24)
  return sharp(shape)
    .extract({ left: 0, top: 0, width: w, height: h - down })
    .extend({ top: down, background: '#0000' })
    .png()
    .toBuffer()
}

const optionNames = new Set(
  `path shows size most at blend layers from emoji avatar art svg cutout product scene pizza map on shadow round opacity
  finer free dye retouch crop focus mirror turn fill tint gray light saturation hue blur color colors credits`.split(
    /\s+/,
  ),
)

/**
 * Renders an entry of a list, or one of its layers, as a PNG of exactly w x h pixels. The README describes the options.
 * Resolves to { image, credits }.
 */
export async function picture(options, [w, h]) {
  const unknown = Object.keys(options).find((word) => !optionNames.has(word))
  if (unknown) throw new Error(`unknown word "${unknown}"`)
  const credits = []
  let image
  if (options.layers) {
    const parts = []
    for (const layer of options.layers) {
      const [x, y, lw, lh] = (layer.at ?? [0, 0, w, h]).map(Math.round)
      const made = await picture(layer, [lw, lh])
      credits.push(...made.credits)
      // crop the parts of the layer that are outside the picture
      const left = Math.max(0, -x)
      const top = Math.max(0, -y)
      const width = Math.min(lw - left, w - Math.max(0, x))
      const height = Math.min(lh - top, h - Math.max(0, y))
      if (width <= 0 || height <= 0) continue
      const input = await sharp(made.image).extract({ left, top, width, height }).png().toBuffer()
      parts.push({ input, left: Math.max(0, x), top: Math.max(0, y), blend: layer.blend ?? 'over' })
    }
    image = await sharp({ create: { width: w, height: h, channels: 4, background: '#0000' } })
      .composite(parts)
      .png()
      .toBuffer()
  } else if (options.svg !== undefined) {
    image = await drawn(completeSvg(recoloured(options.svg, options), w, h), w, h)
  } else {
    const found = await open(options)
    if (found) {
      credits.push(...found.credits)
      const text = found.text ?? (found.file.endsWith('.svg') && fs.readFileSync(found.file, 'utf8'))
      image = text ? await drawn(recoloured(text, options), w, h) : fs.readFileSync(found.file)
    } else if (!options.on) throw new Error(`nothing to draw in ${JSON.stringify(options).slice(0, 120)}`)
  }
  if (image) image = await applyOptions(await sharp(image).rotate().png().toBuffer(), options, w, h)
  if (options.on) {
    const over = image ? [{ input: image }] : []
    if (image && options.shadow) over.unshift({ input: await shadowOf(image, w, h) })
    image = await sharp(background(options.on, w, h))
      .composite(over)
      .png()
      .toBuffer()
  } else if (options.shadow)
    image = await sharp(await shadowOf(image, w, h))
      .composite([{ input: image }])
      .png()
      .toBuffer()
  if (options.round !== undefined || options.opacity !== undefined) {
    const mask = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><rect width="${w}" height="${h}" rx="${options.round ?? 0}" fill-opacity="${options.opacity ?? 1}"/></svg>`
    image = await sharp(image)
      .ensureAlpha()
      .composite([{ input: Buffer.from(mask), blend: 'dest-in' }])
      .png()
      .toBuffer()
  }
  return { image, credits }
}

/** Covers details such as a brand's logo with soft-edged patches from other parts of the photograph. */
async function retouched(image, spots) {
  const { width, height } = await sharp(image).metadata()
  const parts = spots.map(async ([x, y, w, h, fromX, fromY]) => {
    const [pw, ph] = [Math.round(w * width), Math.round(h * height)]
    const area = { left: Math.round(fromX * width), top: Math.round(fromY * height), width: pw, height: ph }
    const soft = Math.min(pw, ph) / 8
    const mask = `<svg xmlns="http://www.w3.org/2000/svg" width="${pw}" height="${ph}"><filter id="f"><feGaussianBlur stdDeviation="${soft / 2}"/></filter><rect x="${soft}" y="${soft}" width="${pw - 2 * soft}" height="${ph - 2 * soft}" rx="${soft}" filter="url(#f)"/></svg>`
    const input = await sharp(image)
      .extract(area)
      .ensureAlpha()
      .composite([{ input: Buffer.from(mask), blend: 'dest-in' }])
      .png()
      .toBuffer()
    return { input, left: Math.round(x * width), top: Math.round(y * height) }
  })
  return sharp(image)
    .composite(await Promise.all(parts))
    .png()
    .toBuffer()
}

async function applyOptions(image, options, w, h) {
  if (options.retouch) image = await retouched(image, options.retouch)
  if (options.dye) image = await dyed(image, options.dye)
  let { width, height, hasAlpha } = await sharp(image).metadata()
  if (options.crop) {
    const [x, y, cw, ch] = options.crop
    const area = {
      left: Math.round(x * width),
      top: Math.round(y * height),
      width: Math.round(cw * width),
      height: Math.round(ch * height),
    }
    image = await sharp(image).extract(area).png().toBuffer()
    ;({ width, height } = area)
  }
  if (options.turn) image = await sharp(image).rotate(options.turn, { background: '#0000' }).png().toBuffer()
  if (options.mirror) image = await sharp(image).flop().png().toBuffer()
  const object =
    options.fill !== undefined || options.emoji || options.cutout || options.product || options.pizza
  if (object) {
    // An object, such as an emoji or a 3D model, is shown whole instead of filling the picture. It is scaled to fit
    // into `share` of the picture's width and height, and centred unless `focus` is set.
    const share = options.fill ?? (options.shadow ? 0.88 : 1)
    if (hasAlpha && !options.product)
      image = await sharp(image)
        // cut-outs contain faint remains of their background
        .trim({ background: '#0000', threshold: options.cutout ? 40 : 1 })
        .toBuffer()
        .catch(() => image)
    const small = await sharp(image)
      .resize(Math.round(w * share), Math.round(h * share), { fit: 'inside' })
      .png()
      .toBuffer({ resolveWithObject: true })
    const [fx, fy] = options.focus ?? [0.5, 0.5]
    image = await sharp({ create: { width: w, height: h, channels: 4, background: '#0000' } })
      .composite([
        {
          input: small.data,
          left: Math.round((w - small.info.width) * fx),
          top: Math.round((h - small.info.height) * fy),
        },
      ])
      .png()
      .toBuffer()
  } else {
    ;({ width, height } = await sharp(image).metadata())
    const scale = Math.max(w / width, h / height)
    const [bw, bh] = [Math.max(w, Math.round(width * scale)), Math.max(h, Math.round(height * scale))]
    // `focus` is the point of the photograph to keep as close to the centre as possible.
    const [fx, fy] = options.focus ?? [0.5, 0.5]
    const left = Math.round(Math.min(bw - w, Math.max(0, fx * bw - w / 2)))
    const top = Math.round(Math.min(bh - h, Math.max(0, fy * bh - h / 2)))
    image = await sharp(image).resize(bw, bh, { fit: 'fill' }).png().toBuffer()
    image = await sharp(image).extract({ left, top, width: w, height: h }).png().toBuffer()
  }
  let look = sharp(image)
  if (options.gray) look = look.grayscale()
  if (options.light || options.saturation || options.hue)
    look = look.modulate({
      brightness: options.light ?? 1,
      saturation: options.saturation ?? 1,
      hue: options.hue ?? 0,
    })
  if (options.blur) look = look.blur(options.blur)
  image = await look.png().toBuffer()
  if (options.tint) {
    const [color, strength = 0.35] = [options.tint].flat()
    const veil = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}"><rect width="100%" height="100%" fill="${color}" fill-opacity="${strength}"/></svg>`
    image = await sharp(image)
      .composite([{ input: Buffer.from(veil), blend: 'atop' }])
      .png()
      .toBuffer()
  }
  return image
}
