// Changes the colour of a garment, but not of skin, prints and shadows.
import sharp from 'sharp'

const rgb = (color) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16))
const smooth = (from, to, value) => {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)))
  return t * t * (3 - 2 * t)
}

/** Returns the hue in degrees, and the saturation and brightness from 0 to 1. */
function hsv(r, g, b) {
  const most = Math.max(r, g, b)
  const range = most - Math.min(r, g, b)
  if (!range) return [0, 0, most / 255]
  const hue = most === r ? (g - b) / range : most === g ? 2 + (b - r) / range : 4 + (r - g) / range
  return [(hue * 60 + 360) % 360, range / most, most / 255]
}
const fromHsv = (hue, saturation, brightness) =>
  [5, 3, 1].map((n) => {
    const k = (n + hue / 60) % 6
    return 255 * brightness * (1 - saturation * Math.max(0, Math.min(k, 4 - k, 1)))
  })

/**
 * Changes the colour `old` to `fresh`, but only in pixels whose hue is within `hueRange` degrees of the old one and
 * whose saturation is about `minSaturation` or higher.
 */
export async function dyed(image, [old, fresh, hueRange = 22, minSaturation = 0.5]) {
  const { data, info } = await sharp(image).ensureAlpha().raw().toBuffer({ resolveWithObject: true })
  const [oldHue, oldSaturation, oldBrightness] = hsv(...rgb(old))
  const [hue, saturation, brightness] = hsv(...rgb(fresh))
  for (let i = 0; i < data.length; i += 4) {
    const [h, s, v] = hsv(data[i], data[i + 1], data[i + 2])
    const hueDifference = ((h - oldHue + 540) % 360) - 180
    const share =
      smooth(hueRange, hueRange * 0.6, Math.abs(hueDifference)) *
      smooth(minSaturation - 0.12, minSaturation + 0.08, s) *
      smooth(0.05, 0.15, v)
    if (!share) continue
    const color = fromHsv(
      (hue + hueDifference * 0.3 + 360) % 360,
      Math.min(1, (s * saturation) / oldSaturation),
      Math.min(1, (v * brightness) / oldBrightness),
    )
    for (let c = 0; c < 3; c++) data[i + c] += (color[c] - data[i + c]) * share
  }
  return sharp(data, { raw: info }).png().toBuffer()
}
