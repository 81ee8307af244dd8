/** ms that it takes to see what has arrived, and to mean it. */
const SIGHT = 400
/** px between two taps that hit the same spot. */
const SAME_SPOT = 40

/** Since when what came last is in view. */
let inView = Number.NEGATIVE_INFINITY
/** Where a finger came down last, and the page that its tap counts on. */
let down: { x: number; y: number; page?: Element | null } | undefined

/** A page or a dialog comes or goes from now on; it is seen once the next frame has been drawn. */
export function noteArrival() {
  inView = Number.POSITIVE_INFINITY
  requestAnimationFrame(() =>
    setTimeout(() => {
      inView = performance.now()
    }),
  )
}

/**
 * The second tap of a double tap does nothing where the first has brought another page under the finger. A tap counts
 * on the page that its finger came down on, if that page was there to be seen.
 */
export function startDoubleTapGuard() {
  addEventListener(
    'pointerdown',
    ({ isPrimary, clientX: x, clientY: y, timeStamp, target }) => {
      if (!isPrimary) return
      const isSecond = down && Math.hypot(x - down.x, y - down.y) < SAME_SPOT && timeStamp < inView + SIGHT
      down = { x, y, page: isSecond ? undefined : pageOf(target) }
    },
    true,
  )
  const drop = (event: MouseEvent) => {
    // The keyboard's clicks have no `detail`.
    if (!event.detail || !down || pageOf(event.target) === down.page) return
    event.stopImmediatePropagation()
    event.preventDefault()
  }
  // A field must not get the focus either, which would bring the keyboard up.
  addEventListener('mousedown', drop, true)
  addEventListener('click', drop, true)
}

/** The finger that has just come down stops something: it taps nothing. */
export function dropTap() {
  if (down) down.page = undefined
}

/** The page or dialog that something lies on. */
export const pageOf = (target: EventTarget | null) =>
  target instanceof Element ? target.closest('.page, .overlay') : null
