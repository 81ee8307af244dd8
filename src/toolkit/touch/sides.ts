import { createAnimation } from '@/toolkit/motion/animation'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { directionSign } from './direction'
import { closestPage, ignoreTap } from './doubleTapGuard'
import { scrollerFor } from './drag'
import { dragList } from './mouse'

/** ms that a released list glides on. It moves as far as the finger would have moved in a fifth of that time. */
const GLIDE = 2000

/**
 * Passes touches outside of the safe area on to the element next to them. In landscape, the thumbs that hold the phone
 * rest there, on the camera's side and outside of all lists and pagers, where no browser scrolls.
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
    .find((element) => closestPage(element) === closestPage(room))
  if (!neighbour) return
  let start = finger
  // Pass the touch on only to elements that can be scrolled or dragged, so that a tap presses no button. An element
  // that contains `room` receives the original event anyway.
  const mover = neighbour.closest('.scroll-y, .scroll-x, [data-drag]')
  if (mover && !mover.contains(room)) {
    finger.stopImmediatePropagation()
    start = new PointerEvent('pointerdown', finger)
    mover.dispatchEvent(start)
  }
  // The browser itself scrolls a list that is touched on its padding, but not one that is touched on its border.
  const isOnBorder = finger.offsetX < 0 || finger.offsetX > room.clientWidth
  const scrolled = isOnBorder ? room.parentElement : room
  dragList(start, {
    listFor(pull) {
      const list = scrollerFor(neighbour, pull)
      return list === scrollerFor(scrolled, pull) ? undefined : list
    },
    onRelease: glide,
  })
}

/** Returns the position closest to `x` that is in the safe area, so not under the camera. */
function besideCamera(x: number) {
  const root = document.documentElement
  const style = getComputedStyle(root)
  const insets = ['--start-inset', '--end-inset'].map((name) =>
    Number.parseFloat(style.getPropertyValue(name)),
  )
  const [left = 0, right = 0] = directionSign(root) > 0 ? insets : insets.reverse()
  return Math.min(Math.max(x, left + 1), innerWidth - right - 1)
}

/**
 * Lets a released list glide on, as after native scrolling, until the user touches the screen or presses a key, or
 * something else scrolls the list.
 */
function glide(list: Element, speed: { x: number; y: number }) {
  const start = placeOf(list)
  let place = start
  /** px that the list has moved in the last frame. */
  let pace = 0
  const run = createAnimation(GLIDE, { prompt: true })
  const end = () => {
    run.stop()
    removeEventListener('pointerdown', stop, true)
    removeEventListener('keydown', end, true)
  }
  const stop = ({ target }: Event) => {
    end()
    // A tap that stops the list does nothing else. A tap outside of the list, such as on a tab, works as usual.
    if (pace >= 1 && list.contains(target as Node)) ignoreTap()
  }
  run.progress.subscribe((progress) => {
    // Something else has scrolled the list. Differences of up to 1 px are only the browser's rounding.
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
