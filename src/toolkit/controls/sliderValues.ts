export interface Scale {
  min: number
  max: number
  step: number
}

/** The value at a place between 0 and 1, on the nearest step. */
export function valueAt(place: number, { min, max, step }: Scale) {
  const steps = Math.round((Math.min(1, Math.max(0, place)) * (max - min)) / step)
  // Steps such as 0.1 add up to values such as 0.30000000000000004.
  return Math.min(max, Number((min + steps * step).toPrecision(12)))
}

/** The next stop up (1) or down (-1), for a value that may lie between two stops itself. */
export function nextValue(value: number, way: 1 | -1, scale: Scale) {
  const place = (value - scale.min) / scale.step
  // 0.30000000000000004 is the third stop of 0.1, not just past it.
  const stop = way > 0 ? Math.floor(place + 1e-6) : Math.ceil(place - 1e-6)
  return valueAt(((stop + way) * scale.step) / (scale.max - scale.min), scale)
}

/**
 * Which of the thumbs a finger at `value` takes: the nearest, and of two in one place the one that can go there. While
 * the finger is on both, that is still open.
 */
export function thumbFor(value: number, values: readonly number[]) {
  const far = values.map((own) => Math.abs(own - value))
  const nearest = far.indexOf(Math.min(...far))
  const stacked = values.lastIndexOf(values[nearest] as number)
  if (value === values[nearest] && stacked !== nearest) return
  return value > (values[nearest] as number) ? stacked : nearest
}

/** The values once a thumb has moved; it stops at its neighbour. */
export const moved = (values: readonly number[], thumb: number, to: number) =>
  values.map((own, place) =>
    place === thumb
      ? Math.min(
          values[thumb + 1] ?? Number.POSITIVE_INFINITY,
          Math.max(values[thumb - 1] ?? Number.NEGATIVE_INFINITY, to),
        )
      : own,
  )

/** px between what two thumbs read, and between that and the sides of the screen. */
const APART = 4

/**
 * How far what each thumb reads has to stand beside it, in px, to be read whole: inside the screen, and next to each
 * other. `places` are the middles of one thumb or two, from left to right.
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
