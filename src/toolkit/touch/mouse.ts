import { type Pull, SLOP, scrollerFor, suppressNextClick } from './drag'
import { claimFinger, followFinger, isClaimed } from './finger'
import { speedTracker } from './speed'

/** A released list scrolls on as far as it would have moved in this many ms at its last speed. */
const MOMENTUM_MS = 250

/** Lets a mouse drag lists as a finger does, because a plain mouse wheel can't scroll sideways. */
export function startMouseScroll() {
  // The browser's own drag and drop of pictures would cancel the mouse's pointer events.
  addEventListener('dragstart', (event) => event.preventDefault())
  addEventListener('pointerdown', (start) => {
    if (start.pointerType !== 'mouse' || start.button !== 0) return
    const target = start.target as Element
    if (target.matches('input, textarea') || getComputedStyle(target).touchAction === 'none') return
    dragList(start, {
      listFor(pull) {
        const list = scrollerFor(target, pull)
        // Don't drag a list with scroll snapping: it would jump from one snap position to the next.
        return list && getComputedStyle(list).scrollSnapType === 'none' ? list : undefined
      },
      onRelease: (list, speed) =>
        list.scrollBy({ left: -speed.x * MOMENTUM_MS, top: -speed.y * MOMENTUM_MS, behavior: 'smooth' }),
    })
  })
}

interface ListDrag {
  /** Called once, when the drag starts. Returns the list to scroll, if any. */
  listFor: (pull: Pick<Pull, 'x' | 'y'>) => Element | undefined
  /** `speed` in px/ms. */
  onRelease: (list: Element, speed: { x: number; y: number }) => void
}

/** The `pointerdown` of the last drag on each list. Only that finger or mouse moves the list. */
const lastDragStart = new WeakMap<Element, PointerEvent>()

/** Drags a list with a mouse, or with a finger that came down where the browser doesn't scroll. */
export function dragList(start: PointerEvent, { listFor, onRelease }: ListDrag) {
  const speedAt = speedTracker(start)
  let list: Element | undefined
  let releaseFinger: (() => void) | undefined
  let startLeft = 0
  let startTop = 0

  const onMove = (event: PointerEvent) => {
    const x = event.clientX - start.clientX
    const y = event.clientY - start.clientY
    speedAt(event)
    // Another drag has claimed this finger, or another finger now drags the list.
    if ((isClaimed(event) && !releaseFinger) || (list && lastDragStart.get(list) !== start))
      return stopFollowing()
    if (!list) {
      if (Math.max(Math.abs(x), Math.abs(y)) < SLOP) return
      list = listFor({ x, y })
      if (!list) return stopFollowing()
      // With an unclaimed finger, the browser would scroll and cancel the drag.
      if (start.pointerType !== 'mouse') releaseFinger = claimFinger(start)
      lastDragStart.set(list, start)
      startLeft = list.scrollLeft
      startTop = list.scrollTop
    }
    list.scrollTo({
      left: canScrollSideways(list) ? startLeft - x : 0,
      top: startTop - y,
      behavior: 'instant',
    })
  }
  const onUp = (event: PointerEvent) => {
    stopFollowing()
    releaseFinger?.()
    if (!list) return
    suppressNextClick()
    const speed = speedAt(event)
    onRelease(list, canScrollSideways(list) ? speed : { ...speed, x: 0 })
  }
  const stopFollowing = followFinger(start, { onMove, onUp })
}

/** Whether a drag can scroll the list sideways. Vertical lists don't, even if their content is wider than the list. */
const canScrollSideways = (list: Element) => !list.matches('.scroll-y')
