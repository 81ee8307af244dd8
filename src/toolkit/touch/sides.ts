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
  const insets = ['--start-inset', '--end-inset'].map((name) =>
    Number.parseFloat(style.getPropertyValue(name)),
  )
  const [left = 0, right = 0] = forwardIn(root) > 0 ? insets : insets.reverse()
  return Math.min(Math.max(x, left + 1), innerWidth - right - 1)
}

/** As a list does that the browser scrolls, until the next finger comes or something else scrolls it. */
function glide(list: Element, speed: { x: number; y: number }) {
  const from = { left: list.scrollLeft, top: list.scrollTop }
  let { left, top } = from
  const run = createController(GLIDE, { prompt: true })
  const end = () => {
    run.stop()
    removeEventListener('pointerdown', end, true)
  }
  run.progress.subscribe((progress) => {
    // Some browsers round the place later.
    if (Math.hypot(list.scrollLeft - left, list.scrollTop - top) > 1) return end()
    const ms = (GLIDE / 5) * progress
    list.scrollTo({ left: from.left - speed.x * ms, top: from.top - speed.y * ms, behavior: 'instant' })
    left = list.scrollLeft
    top = list.scrollTop
  })
  addEventListener('pointerdown', end, true)
  run.to(1, GLIDE, easeOutQuart).then(end)
}
