/** px/ms; a quicker flick turns the page however short the way. */
const FLICK = 0.15

/** The page at which a pager comes to rest. `pulled` is the way since the touch in pages, `speed` in px/ms. */
export function restingPage(from: number, pulled: number, speed: number, count = Number.POSITIVE_INFINITY) {
  const page =
    Math.abs(speed) > FLICK && Math.sign(speed) === Math.sign(pulled)
      ? Math.round(from) + Math.sign(speed) * Math.max(1, Math.round(Math.abs(pulled)))
      : Math.round(from + pulled)
  return count === Number.POSITIVE_INFINITY ? page : Math.min(count - 1, Math.max(0, page))
}
