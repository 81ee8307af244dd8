import { createController } from '@/toolkit/motion/controller'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { forwardIn } from './direction'
import { dropTap, pageOf } from './doubleTapGuard'
import { scrollerFor } from './drag'
import { dragList } from './mouse'

/** ms that a list glides on once let go. It comes as far as the finger would have gone in a fifth of that time. */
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
  if (x === finger.clientX) return
  const neighbour = document
    .elementsFromPoint(x, finger.clientY)
    .find((element) => pageOf(element) === pageOf(room))
  if (!neighbour) return
  let start = finger
  // Only what can be moved, no button: a mere tap does nothing. What lies around `room` hears the finger as it is.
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

/** As a list does that the browser scrolls, until a finger or a key comes, or something else scrolls it. */
function glide(list: Element, speed: { x: number; y: number }) {
  const start = placeOf(list)
  let place = start
  /** px that it has come in the last frame. */
  let pace = 0
  const run = createController(GLIDE, { prompt: true })
  const end = () => {
    run.stop()
    removeEventListener('pointerdown', stop, true)
    removeEventListener('keydown', end, true)
  }
  const stop = ({ target }: Event) => {
    end()
    // The tap that stops it opens nothing. One beside it, such as on a tab, does what it always does.
    if (pace >= 1 && list.contains(target as Node)) dropTap()
  }
  run.progress.subscribe((progress) => {
    // Something else has scrolled it. Up to 1 px is only a browser's rounding.
    if (between(place, placeOf(list)) > 1) return end()
    const ms = (GLIDE / 5) * progress
    list.scrollTo({ left: start.x - speed.x * ms, top: start.y - speed.y * ms, behavior: 'instant' })
    pace = between(place, placeOf(list))
    place = placeOf(list)
  })
  addEventListener('pointerdown', stop, true)
  addEventListener('keydown', end, true)
  run.to(1, GLIDE, easeOutQuart).then(end)
}

type Place = ReturnType<typeof placeOf>
const placeOf = (list: Element) => ({ x: list.scrollLeft, y: list.scrollTop })

const between = (a: Place, b: Place) => Math.hypot(a.x - b.x, a.y - b.y)
