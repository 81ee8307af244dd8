/** Minimum speed of a flick, in px/ms. A flick turns the page, however short its distance. */
const MIN_FLICK_SPEED = 0.15

/** Returns the page a pager comes to rest on. `pulled` is the finger's distance in pages, `speed` is in px/ms. */
export function restingPage(from: number, pulled: number, speed: number, count = Number.POSITIVE_INFINITY) {
  const page =
    Math.abs(speed) > MIN_FLICK_SPEED && Math.sign(speed) === Math.sign(pulled)
      ? Math.round(from) + Math.sign(speed) * Math.max(1, Math.round(Math.abs(pulled)))
      : Math.round(from + pulled)
  return count === Number.POSITIVE_INFINITY ? page : Math.min(count - 1, Math.max(0, page))
}
