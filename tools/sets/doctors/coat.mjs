// Turns people in photographs into doctors with a white coat or scrubs and a stethoscope, in front of a blurred hall.
import sharp from 'sharp'
import { freed } from '../../lib/heavy.mjs'
import { sourceFile } from '../../lib/sources.mjs'

const SIDE = 960

/** The two backgrounds, which are crops of photographs: left, top, width and height as fractions of the photograph. */
const halls = {
  hall: ['placeholders/architecture-interior.jpg', 0.05, 0, 0.6, 0.45],
  window: ['placeholders/business-woman-working.jpg', 0.5, 0.02, 0.32, 0.48],
}
async function hallPicture(name) {
  const [from, x, y, w, h] = halls[name]
  const { file } = await sourceFile(from)
  const { width, height } = await sharp(file).metadata()
  const side = Math.round(Math.min(width * w, height * h))
  return sharp(file)
    .extract({ left: Math.round(width * x), top: Math.round(height * y), width: side, height: side })
    .png()
    .toBuffer()
}

/** The colours of cloth. A pixel's brightness is multiplied by these factors to get its red, green and blue. */
const cloths = {
  white: [0.98, 0.99, 1],
  blue: [0.66, 0.82, 0.9],
  teal: [0.26, 0.6, 0.66],
  navy: [0.2, 0.32, 0.52],
  plum: [0.52, 0.3, 0.46],
}

/** Returns 0 below `from`, 1 above `to`, and a smooth transition in between. */
const smoothstep = (from, to, x) => {
  const t = Math.min(1, Math.max(0, (x - from) / (to - from)))
  return t * t * (3 - 2 * t)
}
const brightness = (data, at) => 0.3 * data[at] + 0.59 * data[at + 1] + 0.11 * data[at + 2]

/** Returns how much of each pixel is inside a polygon: 'x,y x,y ...' as fractions of the picture's size. */
async function coverage(area) {
  const corners = area.replace(/[\d.-]+/g, (share) => share * SIDE)
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}"><rect width="100%" height="100%"/><polygon fill="#fff" points="${corners}"/></svg>`
  const { data } = await sharp(Buffer.from(svg))
    .blur(4)
    .greyscale()
    .raw()
    .toBuffer({ resolveWithObject: true })
  return data
}

/**
 * Recolours a person's clothes. The options of each piece of cloth:
 * - `area`: the polygon that contains it
 * - `cloth`: its new colour
 * - `is`: what distinguishes it from skin and hair: 'light', 'dark' or 'red', or 'all' if its area is enough
 * - `plain`: how strongly to blur it, to remove a pattern
 * - `light` and `lift`: the factor and the offset for its brightness
 * - `least`: the darkest shade that still counts as light cloth
 * - `red`: how much weaker green has to be than red for cloth to count as red, from 0 to 1
 */
async function dressed(pixels, pieces) {
  const from = { raw: { width: SIDE, height: SIDE, channels: 4 } }
  const blurred = (much) => sharp(pixels, from).removeAlpha().blur(much).raw().toBuffer()
  const soft = await blurred(2.2)
  const result = Buffer.from(pixels)
  const cloth = Buffer.alloc(SIDE * SIDE)
  for (const { area, cloth: color, is, plain, light = 1.05, lift = 18, red = 0.5, least = 95 } of pieces) {
    const inside = await coverage(area)
    const shade = plain ? await blurred(plain) : soft
    for (let n = 0; n < SIDE * SIDE; n++) {
      if (!inside[n]) continue
      const here = brightness(pixels, n * 4)
      const around = brightness(shade, n * 3)
      const skin = smoothstep(10, 30, soft[n * 3] - soft[n * 3 + 2])
      let share = inside[n] / 255
      if (is === 'light') share *= smoothstep(least, least + 55, plain ? around : here) * (1 - skin)
      if (is === 'red') share *= smoothstep(red, red + 0.1, 1 - soft[n * 3 + 1] / (soft[n * 3] + 1))
      if (is === 'dark') share *= (1 - smoothstep(95, 150, plain ? around : here)) * (1 - skin)
      const base = is === 'dark' ? 222 + (around - 28) * 1.1 : around * light + lift
      const bright = Math.min(
        248,
        Math.max(is === 'dark' ? 165 : 0, base + (plain ? 0 : (here - around) * 0.8)),
      )
      for (let c = 0; c < 3; c++) result[n * 4 + c] += (bright * cloths[color][c] - result[n * 4 + c]) * share
      cloth[n] = Math.max(cloth[n], 255 * share)
    }
  }
  return { person: await sharp(result, from).png().toBuffer(), cloth }
}

/** Draws the two tubes of a stethoscope. They show only on the cloth, so they seem to pass behind chin and hair. */
async function stethoscope(tubes, cloth) {
  const lines = tubes
    .map(
      (
        line,
      ) => `<path d="${line}" stroke="#0b1a26" stroke-opacity=".3" stroke-width="24" filter="url(#shadow)" transform="translate(5 8)"/>
        <path d="${line}" stroke="#22323f" stroke-width="18"/>
        <path d="${line}" stroke="#8fa6b5" stroke-opacity=".55" stroke-width="4" filter="url(#shine)" transform="translate(-4 -1)"/>`,
    )
    .join('')
  const drawn = await sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 1000 1000"><filter id="shadow" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="7"/></filter><filter id="shine" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="1.6"/></filter><g fill="none" stroke-linecap="round">${lines}</g></svg>`,
    ),
  )
    .ensureAlpha()
    .raw()
    .toBuffer()
  const raw = { raw: { width: SIDE, height: SIDE, channels: 1 } }
  const clip = await sharp(cloth, raw).median(7).blur(1.2).greyscale().raw().toBuffer()
  for (let n = 0; n < SIDE * SIDE; n++) drawn[n * 4 + 3] *= clip[n] / 255
  return { input: drawn, raw: { width: SIDE, height: SIDE, channels: 4 } }
}

/** Covers logos on black spectacles: left, top, width and height of each, in thousandths of the picture. */
const covers = (marks) => ({
  input: Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 1000 1000"><filter id="f"><feGaussianBlur stdDeviation="2.5"/></filter><g fill="#1f1613" filter="url(#f)">${marks.map(([x, y, w, h]) => `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="4"/>`).join('')}</g></svg>`,
  ),
})

/**
 * Makes the picture of a doctor. `from` is the photograph, `pieces` are the clothes in it, `tubes` the two tubes of the
 * stethoscope as SVG paths in thousandths of the picture. `hall` selects the background, and `zoom` crops the result:
 * left, top and side as fractions.
 */
export async function doctor({
  from,
  hall = 'hall',
  mirror,
  pieces,
  tubes,
  marks = [],
  light = 1,
  zoom = [0, 0, 1],
}) {
  const [x, y, side] = zoom.map((share) => Math.round(share * SIDE * 0.97))
  const { file } = await sourceFile(from)
  const pixels = await sharp(await freed(from, file))
    .resize(SIDE, SIDE, { position: 'top' })
    .modulate({ brightness: light })
    .ensureAlpha()
    .raw()
    .toBuffer()
  const { person, cloth } = await dressed(pixels, pieces)
  const background = await sharp(await hallPicture(hall))
    .resize(SIDE, SIDE)
    .flop(Boolean(mirror))
    .blur(18)
    .linear([0.78, 0.84, 0.86], [48, 46, 48])
    .png()
    .toBuffer()
  const picture = await sharp(background)
    .composite([{ input: person }, await stethoscope(tubes, cloth), covers(marks)])
    .png()
    .toBuffer()
  // The bottom edge is cropped, too, since cut-outs are frayed there.
  return sharp(picture)
    .extract({ left: x, top: y, width: side, height: side })
    .resize(SIDE, SIDE)
    .png()
    .toBuffer()
}
