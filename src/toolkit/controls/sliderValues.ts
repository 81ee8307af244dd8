export interface Scale {
  min: number
  max: number
  step: number
}

/** Returns the value at a `place` on the track (0 to 1), rounded to the nearest step. */
export function valueAt(place: number, { min, max, step }: Scale) {
  const steps = Math.round((Math.min(1, Math.max(0, place)) * (max - min)) / step)
  // Steps such as 0.1 add up to values such as 0.30000000000000004.
  return Math.min(max, Number((min + steps * step).toPrecision(12)))
}

/** Returns the next step up (1) or down (-1). `value` itself may lie between two steps. */
export function nextValue(value: number, way: 1 | -1, scale: Scale) {
  const place = (value - scale.min) / scale.step
  // With steps of 0.1, a value of 0.30000000000000004 counts as the third step, not as a value just above it.
  const stop = way > 0 ? Math.floor(place + 1e-6) : Math.ceil(place - 1e-6)
  return valueAt(((stop + way) * scale.step) / (scale.max - scale.min), scale)
}

/**
 * Returns the index of the thumb that a finger at `value` drags: the nearest one. If both thumbs are at the same value,
 * it is the one that can move towards the finger, or `undefined` while the finger is exactly on them.
 */
export function thumbFor(value: number, values: readonly number[]) {
  const far = values.map((own) => Math.abs(own - value))
  const nearest = far.indexOf(Math.min(...far))
  const stacked = values.lastIndexOf(values[nearest] as number)
  if (value === values[nearest] && stacked !== nearest) return
  return value > (values[nearest] as number) ? stacked : nearest
}

/** Returns the values after moving one thumb, which stops at its neighbour. */
export const moved = (values: readonly number[], thumb: number, to: number) =>
  values.map((own, place) =>
    place === thumb
      ? Math.min(
          values[thumb + 1] ?? Number.POSITIVE_INFINITY,
          Math.max(values[thumb - 1] ?? Number.NEGATIVE_INFINITY, to),
        )
      : own,
  )

/** Minimum gap in px between two bubbles, and between a bubble and the edge of the screen. */
const APART = 4

/**
 * Returns how far to shift each thumb's bubble, in px, so that all bubbles are on screen and none overlaps another.
 * `places` are the centres of one or two thumbs, from left to right; `widths` are the widths of their bubbles.
 */
export function readable(places: readonly number[], widths: readonly number[], screen: number) {
  const [first = 0, last = first] = places
  const [width = 0, lastWidth = width] = widths
  const apart = places.length > 1 ? (width + lastWidth) / 2 + APART : 0
  const overlap = Math.max(0, apart - (last - first))
  const left = Math.max(width / 2 + APART, first - overlap / 2)
  const right = Math.min(screen - lastWidth / 2 - APART, Math.max(left + apart, last + overlap / 2))
  return [Math.min(left, right - apart) - first, right - last].slice(0, places.length)
}
