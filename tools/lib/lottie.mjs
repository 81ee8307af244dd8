// Helpers for writing the Lottie animations in lists/.
const fixed = (k) => ({ a: 0, k })
const eased = { i: { x: [0.2], y: [1] }, o: { x: [0.6], y: [0] } }
/** An easing that accelerates, like a falling object. */
export const falling = { i: { x: [0.9], y: [0.85] }, o: { x: [0.5], y: [0.05] } }

/**
 * Animates a value with keyframes: keys([[frame, [value], easing], ...]). The easing is optional and applies up to the
 * next keyframe. Values that don't change are passed without keys().
 */
export const keys = (list) => ({ a: 1, k: list.map(([t, s, ease = eased]) => ({ t, s, ...ease })) })
const value = (v) => (v?.k === undefined ? fixed(v) : v)

/** Groups shapes so that they move together: { at, scale, turn, opacity }, each a plain value or keys(). */
export const group = (
  items,
  { at = [0, 0], scale = [100, 100], turn = 0, opacity = 100, anchor = [0, 0] } = {},
) => ({
  ty: 'gr',
  it: [
    ...items,
    { ty: 'tr', a: value(anchor), p: value(at), s: value(scale), r: value(turn), o: value(opacity) },
  ],
})
/** Converts '#RRGGBB' to a Lottie colour: red, green, blue and alpha from 0 to 1. */
const rgba = (color) => [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16) / 255).concat(1)
export const fill = (color) => ({ ty: 'fl', c: fixed(rgba(color)), o: fixed(100), r: 1 })
export const stroke = (color, width) => ({
  ty: 'st',
  c: fixed(rgba(color)),
  o: fixed(100),
  w: fixed(width),
  lc: 2,
  lj: 2,
})
export const ellipse = (w, h = w) => ({ ty: 'el', p: fixed([0, 0]), s: fixed([w, h]) })
export const rectangle = (w, h, round = 0) => ({
  ty: 'rc',
  p: fixed([0, 0]),
  s: fixed([w, h]),
  r: fixed(round),
})
/** A path through points; `bends` are the Bézier handles [in, out] of each point, relative to that point. */
export const line = (points, { closed = false, bends } = {}) => ({
  ty: 'sh',
  ks: fixed({
    c: closed,
    v: points,
    i: points.map((_, n) => bends?.[n][0] ?? [0, 0]),
    o: points.map((_, n) => bends?.[n][1] ?? [0, 0]),
  }),
})
/**
 * Shows each line in the same group only up to `percent` of its length. If that is animated with keys(), the lines are
 * drawn gradually.
 */
export const drawn = (percent) => ({ ty: 'tm', s: fixed(0), e: value(percent), o: fixed(0), m: 1 })

const layer = (
  more,
  ind,
  frames,
  { at, scale = [100, 100], turn = 0, opacity = 100, anchor = [0, 0], from = 0 },
) => ({
  ddd: 0,
  ind,
  nm: `${ind}`,
  sr: 1,
  ao: 0,
  ip: from,
  op: frames + 1, // so that a player that stops at the very end still shows the last frame
  st: 0,
  bm: 0,
  ...more,
  ks: { o: value(opacity), r: value(turn), p: value(at), a: value(anchor), s: value(scale) },
})

/**
 * Returns a complete animation. Its layers, the front one first, are { shapes: [...], at, scale, turn, opacity }
 * or { image: 'data:image/webp;base64,...', size: [w, h], at, ... }, where `at` is the centre of the image.
 */
export function animation({ size: [w, h], frames, fps = 30, layers }) {
  const assets = []
  const made = layers.map((options, n) => {
    const settings = { at: [w / 2, h / 2], ...options }
    if (!options.image) return layer({ ty: 4, shapes: options.shapes }, n + 1, frames, settings)
    let asset = assets.find(({ p }) => p === options.image)
    if (!asset) {
      asset = {
        id: `i${assets.length}`,
        w: options.size[0],
        h: options.size[1],
        u: '',
        p: options.image,
        e: 1,
      }
      assets.push(asset)
    }
    return layer({ ty: 2, refId: asset.id }, n + 1, frames, {
      anchor: options.size.map((side) => side / 2),
      ...settings,
    })
  })
  return { v: '5.7.0', fr: fps, ip: 0, op: frames, w, h, nm: '', ddd: 0, assets, layers: made }
}

/** An animation in which a tick is drawn on a disc while confetti flies. */
export function success(color = '#21B877', confetti = ['#FFC233', '#FA5C6B', '#4D8CFF']) {
  const tick = group([
    line([
      [-42, 4],
      [-12, 34],
      [46, -30],
    ]),
    drawn(
      keys([
        [18, [0]],
        [38, [100]],
      ]),
    ),
    stroke('#FFFFFF', 16),
  ])
  const disc = group([ellipse(190), fill(color)], {
    scale: keys([
      [0, [0, 0]],
      [16, [112, 112]],
      [24, [100, 100]],
    ]),
  })
  const bits = Array.from({ length: 18 }, (_, n) => {
    const angle = (n / 18) * 2 * Math.PI + ((n * 7) % 5) * 0.04
    const distance = 130 + ((n * 31) % 50)
    return group([rectangle(12, 7, 2), fill(confetti[n % confetti.length])], {
      at: keys([
        [14, [0, 0]],
        [50, [distance * Math.cos(angle), distance * Math.sin(angle)]],
      ]),
      turn: keys([
        [14, [0]],
        [60, [((n * 137) % 720) - 360]],
      ]),
      opacity: keys([
        [40, [100]],
        [64, [0]],
      ]),
    })
  })
  return animation({
    size: [400, 400],
    frames: 90,
    layers: [{ shapes: [tick] }, { shapes: [disc] }, { shapes: bits }],
  })
}
