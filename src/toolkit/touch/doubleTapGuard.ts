/** ms that a page has to be in view before a second tap on the same spot counts: the user has to see it first. */
const MIN_VISIBLE_MS = 400
/** Two taps less than this many px apart hit the same spot. */
const DOUBLE_TAP_DISTANCE = 40

/** When the latest page or dialog became visible; infinite until it does. */
let visibleSince = Number.NEGATIVE_INFINITY
/** Where the last finger came down, and the page on which its tap counts. Without a `page`, the tap is ignored. */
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
 * Ignores the second of two taps on the same spot if the user hasn't had time to see that another page is there now.
 * Also, a tap only counts on the page where its finger came down.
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
  // Also drop `mousedown`, so that no text field gets the focus and opens the on-screen keyboard.
  addEventListener('mousedown', suppress, true)
  addEventListener('click', suppress, true)
}

/** Ignores the tap of the finger that has just come down, because it only stops a movement. */
export function ignoreTap() {
  if (lastTouch) lastTouch.page = undefined
}

/** Returns the page or dialog that contains `target`. */
export const closestPage = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('.page, .overlay') : null
