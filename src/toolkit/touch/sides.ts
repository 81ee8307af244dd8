import { createController } from '@/toolkit/motion/controller'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { forwardIn } from './direction'
import { pageOf } from './doubleTapGuard'
import { scrollerFor } from './drag'
import { dragList } from './mouse'

/** ms that a list glides on once let go. In a fifth of them it would have come as far at the finger's speed. */
const GLIDE = 2000

/**
 * Thumbs that hold a phone sideways lie where its camera is, beside all lists and pagers, and no browser scrolls from
 * there. What lies next to such a finger gets it.
 */
export function startSides() {
  addEventListener('pointerdown', handOn, true)
}

function handOn(finger: PointerEvent) {
  if (!finger.isTrusted || finger.pointerType === 'mouse') return
  const room = finger.target as Element
  const x = besideCamera(finger.clientX)
  const neighbour = x !== finger.clientX && document.elementFromPoint(x, finger.clientY)
  if (!neighbour || pageOf(neighbour) !== pageOf(room)) return
  let start = finger
  // No button: a mere tap does nothing. What lies around the room hears the finger as it is.
  const mover = neighbour.closest('.scroll-y, .scroll-x, [data-drag]')
  if (mover && !mover.contains(room)) {
    finger.stopImmediatePropagation()
    start = new PointerEvent('pointerdown', finger)
    mover.dispatchEvent(start)
  }
  // The browser scrolls what has its padding there, but from no border.
  const isOnBorder = finger.offsetX < 0 || finger.offsetX > room.clientWidth
  const scrolled = isOnBorder ? room.parentElement : room
  dragList(start, {
    listFor(pull) {
      const list = scrollerFor(neighbour, pull)
      return list === scrollerFor(scrolled, pull) ? undefined : list
    },
    onLetGo: glide,
  })
}

/** The nearest place to the side that the camera leaves. */
function besideCamera(x: number) {
  const root = document.documentElement
  const style = getComputedStyle(root)
  const insetOf = (side: 'start' | 'end') => Number.parseFloat(style.getPropertyValue(`--${side}-inset`))
  const [left, right] = forwardIn(root) > 0 ? (['start', 'end'] as const) : (['end', 'start'] as const)
  return Math.min(Math.max(x, insetOf(left) + 1), innerWidth - insetOf(right) - 1)
}

/** As a list does that the browser scrolls, until the next finger comes. */
function glide(list: Element, speed: { x: number; y: number }) {
  const { scrollLeft, scrollTop } = list
  const run = createController(GLIDE, { prompt: true })
  run.progress.subscribe((progress) => {
    const ms = (GLIDE / 5) * progress
    list.scrollTo({ left: scrollLeft - speed.x * ms, top: scrollTop - speed.y * ms, behavior: 'instant' })
  })
  addEventListener('pointerdown', run.stop, { capture: true, once: true })
  run.to(1, GLIDE, easeOutQuart).then(() => removeEventListener('pointerdown', run.stop, { capture: true }))
}
