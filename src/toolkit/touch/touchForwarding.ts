import { createAnimation } from '@/toolkit/motion/animation'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { directionSign } from './direction'
import { closestPage, ignoreTap } from './doubleTapGuard'
import { scrollerFor } from './drag'
import { dragList } from './mouse'

/** How long a released list glides on. */
const GLIDE_MS = 2000

/**
 * Forwards touches outside of the safe area to the element next to them. In landscape, the user's thumbs are there, but
 * most lists and pagers end at the safe area, so the browser itself would scroll nothing.
 */
export function startTouchForwarding() {
  addEventListener('pointerdown', forwardTouch, true)
}

function forwardTouch(finger: PointerEvent) {
  if (!finger.isTrusted || finger.pointerType === 'mouse') return
  const touched = finger.target as Element
  const x = clampToSafeArea(finger.clientX)
  if (x === finger.clientX) return
  const adjacentElement = document
    .elementsFromPoint(x, finger.clientY)
    .find((element) => closestPage(element) === closestPage(touched))
  if (!adjacentElement) return
  let start = finger
  // Forward the touch only to elements that can be scrolled or dragged, so that a tap presses no button. An element
  // that contains `touched` receives the original event anyway.
  const receiver = adjacentElement.closest('.scroll-y, .scroll-x, [data-drag]')
  if (receiver && !receiver.contains(touched)) {
    finger.stopImmediatePropagation()
    start = new PointerEvent('pointerdown', finger)
    receiver.dispatchEvent(start)
  }
  // The browser itself scrolls a list that is touched on its padding, but not one that is touched on its border.
  const isOnBorder = finger.offsetX < 0 || finger.offsetX > touched.clientWidth
  const nativeTarget = isOnBorder ? touched.parentElement : touched
  dragList(start, {
    listFor(pull) {
      const list = scrollerFor(adjacentElement, pull)
      return list === scrollerFor(nativeTarget, pull) ? undefined : list
    },
    onRelease: glide,
  })
}

/** Returns the position closest to `x` that isn't under the camera. */
function clampToSafeArea(x: number) {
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
  const start = scrollPosition(list)
  let position = start
  /** px that the list has moved in the last frame. */
  let frameDistance = 0
  const animation = createAnimation(GLIDE_MS, { startsAtOnce: true })
  const end = () => {
    animation.stop()
    removeEventListener('pointerdown', onTouch, true)
    removeEventListener('keydown', end, true)
  }
  const onTouch = ({ target }: Event) => {
    end()
    // A tap that stops the list does nothing else. A tap outside of the list, such as on a tab, works as usual.
    if (frameDistance >= 1 && list.contains(target as Node)) ignoreTap()
  }
  animation.progress.subscribe((progress) => {
    // Something else has scrolled the list. Differences of up to 1 px are only the browser's rounding.
    if (distance(position, scrollPosition(list)) > 1) return end()
    // `easeOutQuart` starts at about 5 times its average speed. Divided by 5, that is the finger's speed.
    const ms = (GLIDE_MS / 5) * progress
    list.scrollTo({ left: start.x - speed.x * ms, top: start.y - speed.y * ms, behavior: 'instant' })
    frameDistance = distance(position, scrollPosition(list))
    position = scrollPosition(list)
  })
  addEventListener('pointerdown', onTouch, true)
  addEventListener('keydown', end, true)
  animation.to(1, GLIDE_MS, easeOutQuart).then(end)
}

type Position = ReturnType<typeof scrollPosition>
const scrollPosition = (list: Element) => ({ x: list.scrollLeft, y: list.scrollTop })

const distance = (a: Position, b: Position) => Math.hypot(a.x - b.x, a.y - b.y)
