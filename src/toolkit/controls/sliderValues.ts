export interface Scale {
  min: number
  max: number
  step: number
}

/** Returns the value at a `fraction` of the track's length, rounded to the nearest step. */
export function valueAt(fraction: number, { min, max, step }: Scale) {
  const steps = Math.round((Math.min(1, Math.max(0, fraction)) * (max - min)) / step)
  // Steps such as 0.1 add up to values such as 0.30000000000000004.
  return Math.min(max, Number((min + steps * step).toPrecision(12)))
}

/** Returns the next step up (1) or down (-1). `value` itself may be between two steps. */
export function nextValue(value: number, direction: 1 | -1, scale: Scale) {
  const steps = (value - scale.min) / scale.step
  // With steps of 0.1, a value of 0.30000000000000004 counts as the third step, not as a value just above it.
  const wholeSteps = direction > 0 ? Math.floor(steps + 1e-6) : Math.ceil(steps - 1e-6)
  return valueAt(((wholeSteps + direction) * scale.step) / (scale.max - scale.min), scale)
}

/**
 * Returns the index of the thumb that a finger at `value` drags: the nearest one. If both thumbs are at the same value,
 * it is the one that can move towards the finger, or `undefined` while the finger is exactly on them.
 */
export function thumbFor(value: number, values: readonly number[]) {
  const distances = values.map((thumbValue) => Math.abs(thumbValue - value))
  const nearest = distances.indexOf(Math.min(...distances))
  const last = values.lastIndexOf(values[nearest] as number)
  if (value === values[nearest] && last !== nearest) return
  return value > (values[nearest] as number) ? last : nearest
}

/** Returns the values after moving one thumb, which stops at its neighbour. */
export const moveThumb = (values: readonly number[], thumb: number, to: number) =>
  values.map((value, index) =>
    index === thumb
      ? Math.min(
          values[thumb + 1] ?? Number.POSITIVE_INFINITY,
          Math.max(values[thumb - 1] ?? Number.NEGATIVE_INFINITY, to),
        )
      : value,
  )

/** Minimum gap in px between two bubbles, and between a bubble and the edge of the screen. */
const MIN_GAP = 4

/**
 * Returns how far to shift each thumb's bubble, in px, so that all bubbles are on screen and none overlaps another.
 * `centres` are the positions of one or two thumbs, from left to right; `widths` are the widths of their bubbles.
 */
export function bubbleOffsets(centres: readonly number[], widths: readonly number[], screenWidth: number) {
  const [first = 0, last = first] = centres
  const [width = 0, lastWidth = width] = widths
  const minDistance = centres.length > 1 ? (width + lastWidth) / 2 + MIN_GAP : 0
  const overlap = Math.max(0, minDistance - (last - first))
  const left = Math.max(width / 2 + MIN_GAP, first - overlap / 2)
  const right = Math.min(
    screenWidth - lastWidth / 2 - MIN_GAP,
    Math.max(left + minDistance, last + overlap / 2),
  )
  return [Math.min(left, right - minDistance) - first, right - last].slice(0, centres.length)
}
