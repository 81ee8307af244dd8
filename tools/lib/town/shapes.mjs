// Geometry for the map of a made-up town. Everything is laid out in metres on a flat plane, which is then bent a
// little, so that no street is perfectly straight.

export const CENTRE = [69.666931, 23.242001]
export const PER_DEGREE = [111320 * Math.cos((CENTRE[1] * Math.PI) / 180), 110900]

let state = 0
/** Resets the random number generator, so that the town is the same every time. */
export const resetRandom = () => {
  state = 7
}
/** Returns a random number between `from` and `to`. */
export function random(from = 0, to = 1) {
  state = (Math.imul(state, 1664525) + 1013904223) >>> 0
  return from + ((to - from) * state) / 2 ** 32
}

const wave = ([x, y]) => [
  x + 380 * Math.sin(y / 2300 + 0.5) + 90 * Math.sin(y / 650 + x / 1500),
  y + 260 * Math.sin(x / 2100 + 1.1) + 80 * Math.sin(x / 700 - y / 1300),
]
const origin = wave([0, 0])
const bend = (point) => wave(point).map((value, axis) => value - origin[axis])
/** The inverse of `bend`: returns the point on the flat plane that `bend` moves to `target`. */
export function unbend(target) {
  let point = target
  for (let step = 0; step < 30; step++)
    point = bend(point).map((value, axis) => point[axis] + target[axis] - value)
  return point
}
export const toLngLat = (point) =>
  bend(point).map((value, axis) => +(CENTRE[axis] + value / PER_DEGREE[axis]).toFixed(5))

const mix = (a, b, t) => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t]
export const length = (a, b) => Math.hypot(b[0] - a[0], b[1] - a[1])
export const edges = (shape) => shape.map((point, n) => [point, shape[(n + 1) % shape.length]])
export const area = (shape) =>
  Math.abs(edges(shape).reduce((sum, [a, b]) => sum + a[0] * b[1] - b[0] * a[1], 0) / 2)
export const middle = (shape) =>
  shape.reduce((sum, [x, y]) => [sum[0] + x / shape.length, sum[1] + y / shape.length], [0, 0])
export const contains = (shape, [x, y]) =>
  edges(shape).reduce(
    (inside, [a, b]) =>
      a[1] > y !== b[1] > y && x < ((b[0] - a[0]) * (y - a[1])) / (b[1] - a[1]) + a[0] ? !inside : inside,
    false,
  )

/** Returns points between `a` and `b`, close enough together to follow the bends. */
const steps = (a, b, every) => {
  const count = Math.max(1, Math.round(length(a, b) / every))
  return Array.from({ length: count }, (_, n) => mix(a, b, n / count))
}
export const line = (a, b, every = 150) => [...steps(a, b, every), b].map(toLngLat)
export const ring = (shape, every = 150) => {
  const points = edges(shape).flatMap(([a, b]) => steps(a, b, every).map(toLngLat))
  return [...points, points[0]]
}

/**
 * Cuts a shape along the line through `at` in the given direction. Returns the parts to the left and right of it, and
 * the end points of the cut.
 */
export function cut(shape, at, direction) {
  const side = ([x, y]) => (x - at[0]) * direction[1] - (y - at[1]) * direction[0]
  const parts = [[], []]
  const ends = []
  for (const [a, b] of edges(shape)) {
    const [before, after] = [side(a), side(b)]
    parts[before < 0 ? 0 : 1].push(a)
    if (before < 0 === after < 0) continue
    const end = mix(a, b, before / (before - after))
    ends.push(end)
    parts[0].push(end)
    parts[1].push(end)
  }
  return { parts, ends }
}

/** Cuts a shape in two across its longest edge, near the middle and almost at a right angle. */
export function halves(shape, slant) {
  const [[a, b]] = edges(shape).toSorted((one, two) => length(...two) - length(...one))
  const angle = Math.atan2(b[1] - a[1], b[0] - a[0]) + Math.PI / 2 + random(-slant, slant)
  return cut(shape, mix(a, b, random(0.42, 0.58)), [Math.cos(angle), Math.sin(angle)])
}

/** Moves every edge of a shape inwards by `by` metres. Returns `undefined` if nothing is left. */
export function inset(shape, by) {
  const centre = middle(shape)
  let remaining = shape
  for (const [a, b] of edges(shape)) {
    const edgeLength = length(a, b)
    if (edgeLength < 1) continue
    const direction = [(b[0] - a[0]) / edgeLength, (b[1] - a[1]) / edgeLength]
    const inwards = (centre[0] - a[0]) * direction[1] - (centre[1] - a[1]) * direction[0] > 0 ? 1 : -1
    const at = [a[0] + direction[1] * by * inwards, a[1] - direction[0] * by * inwards]
    remaining = cut(remaining, at, direction).parts[inwards > 0 ? 1 : 0]
    if (remaining.length < 3) return undefined
  }
  return remaining
}

export const rounded = (shape, times = 3) =>
  times
    ? rounded(
        edges(shape).flatMap(([a, b]) => [mix(a, b, 0.25), mix(a, b, 0.75)]),
        times - 1,
      )
    : shape
