/** ms for which a new page must have been visible before it accepts the second tap of a double tap. */
const MIN_VISIBLE_MS = 400
/** Two taps less than this many px apart are a double tap. */
const DOUBLE_TAP_DISTANCE = 40

/** Time at which the latest page or dialog became visible, or `Infinity` while it is still being rendered. */
let visibleSince = Number.NEGATIVE_INFINITY
/** Position of the last touch, and the page that was touched. If `page` is undefined, the tap is ignored. */
let lastTouch: { x: number; y: number; page?: Element | null } | undefined

/**
 * Call this when a page, a dialog or a part of a page starts to appear or disappear. The new view counts as visible
 * once the next frame has been drawn.
 */
export function ignoreDoubleTap() {
  visibleSince = Number.POSITIVE_INFINITY
  requestAnimationFrame(() =>
    setTimeout(() => {
      visibleSince = performance.now()
    }),
  )
}

/**
 * Ignores the second tap of a double tap if a new page has just appeared, which the user can't have meant. Also ignores
 * a `click` on a page other than the one that the finger touched first.
 */
export function startDoubleTapGuard() {
  addEventListener(
    'pointerdown',
    ({ isPrimary, clientX: x, clientY: y, timeStamp, target }) => {
      if (!isPrimary) return
      const isSecond =
        lastTouch &&
        Math.hypot(x - lastTouch.x, y - lastTouch.y) < DOUBLE_TAP_DISTANCE &&
        timeStamp < visibleSince + MIN_VISIBLE_MS
      lastTouch = { x, y, page: isSecond ? undefined : closestPage(target) }
    },
    true,
  )
  const suppress = (event: MouseEvent) => {
    // A `click` by keyboard has a `detail` of 0, and always counts.
    if (!event.detail || !lastTouch || closestPage(event.target) === lastTouch.page) return
    event.stopImmediatePropagation()
    event.preventDefault()
  }
  // Also suppress `mousedown`, which would focus a text field and open the on-screen keyboard.
  addEventListener('mousedown', suppress, true)
  addEventListener('click', suppress, true)
}

/** Ignores the tap that has just begun. Called if the touch only stops a list that is still moving. */
export function ignoreTap() {
  if (lastTouch) lastTouch.page = undefined
}

/** Returns the page or dialog that contains `target`. */
export const closestPage = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('.page, .overlay') : null
