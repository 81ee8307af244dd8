/** ms in which a tap on the same spot belongs to the one before. */
const DOUBLE_TAP = 400
/** ms that it takes to see what has arrived and to mean it. A button may first spring back, and then open its page. */
const SIGHT = 250
const SLOWEST_BUTTON = 1000
/** px between two taps that hit the same spot. */
const SAME_SPOT = 40
/** px within which a browser still takes a touch for a tap. */
const TREMBLE = 15

let arrived = Number.NEGATIVE_INFINITY

/** A page or a dialog comes or goes from now on. */
export const noteArrival = () => {
  arrived = performance.now()
}

/**
 * The second tap of a double tap does nothing where the first has changed what lies under the finger: it would hit a
 * page that has just arrived, or been uncovered. On what was there before every tap counts, however quick.
 */
export function startDoubleTapGuard() {
  let first:
    | { x: number; y: number; hit: Element | null; below: readonly Element[]; time: number }
    | undefined
  let drops = false

  const onDown = (event: PointerEvent) => {
    if (!event.isPrimary) return
    const { clientX: x, clientY: y, timeStamp: now } = event
    const hit = controlOf(event.target)
    drops = Boolean(
      first &&
        Math.hypot(x - first.x, y - first.y) < SAME_SPOT &&
        (now - first.time < DOUBLE_TAP || (now - first.time < SLOWEST_BUTTON && now - arrived < SIGHT)) &&
        hit !== first.hit &&
        !isNextOfStack(hit, first) &&
        controlOf(document.elementFromPoint(first.x, first.y)) !== first.hit,
    )
    if (drops) event.stopImmediatePropagation()
    else first = { x, y, hit, below: document.elementsFromPoint(x, y), time: now }
  }
  /** Who leafs on quickly swipes the same spot again and again: a swipe is no first tap. */
  const onUp = (event: PointerEvent) => {
    if (!event.isPrimary || !first) return
    const moved = Math.hypot(event.clientX - first.x, event.clientY - first.y)
    // The browser has taken a cancelled one for scrolling.
    if (event.type === 'pointercancel' || moved > TREMBLE) first = undefined
  }
  /** The keyboard's clicks have no `detail`. A field must not get the focus, which would bring the keyboard up. */
  const drop = (event: MouseEvent) => {
    if (!drops || !event.detail) return
    event.stopImmediatePropagation()
    event.preventDefault()
  }
  addEventListener('pointerdown', onDown, true)
  addEventListener('pointerup', onUp, true)
  addEventListener('pointercancel', onUp, true)
  addEventListener('mousedown', drop, true)
  addEventListener('click', drop, true)
}

/** A card that lay under the first one: who taps through a stack means each of them. */
const isNextOfStack = (hit: Element | null, first: { hit: Element | null; below: readonly Element[] }) =>
  hit !== null && hit.parentElement === first.hit?.parentElement && first.below.includes(hit)

const controlOf = (target: EventTarget | null) =>
  target instanceof Element
    ? target.closest('button, a, label, input, textarea, [role], .page, .overlay')
    : null
