import { dropNextClick, type Pull, SLOP, scrollerFor } from './drag'
import { followFinger, isTaken, take } from './finger'
import { trailOf } from './trail'

/** A list that is let go runs on as far as it would have come in this time, in ms. */
const RUN_ON = 250

/** Lets a mouse drag what scrolls, as a finger does: a plain wheel turns no list sideways. */
export function startMouseScroll() {
  // A browser that drags a picture away takes the mouse with it.
  addEventListener('dragstart', (event) => event.preventDefault())
  addEventListener('pointerdown', (start) => {
    if (start.pointerType !== 'mouse' || start.button !== 0) return
    const target = start.target as Element
    if (target.matches('input, textarea') || getComputedStyle(target).touchAction === 'none') return
    dragList(start, {
      listFor(pull) {
        const list = scrollerFor(target, pull)
        // One that snaps would jump under the mouse; its items can be clicked.
        return list && getComputedStyle(list).scrollSnapType === 'none' ? list : undefined
      },
      onLetGo: (list, speed) =>
        list.scrollBy({ left: -speed.x * RUN_ON, top: -speed.y * RUN_ON, behavior: 'smooth' }),
    })
  })
}

interface ListDrag {
  /** Asked once, as it begins to pull. */
  listFor: (pull: Pick<Pull, 'x' | 'y'>) => Element | undefined
  /** `speed` in px/ms. */
  onLetGo: (list: Element, speed: { x: number; y: number }) => void
}

/** What began last to pull a list moves it. */
const lastOn = new WeakMap<Element, PointerEvent>()

/** Lets a mouse, or a finger that the browser doesn't scroll for, drag a list from where it came down. */
export function dragList(start: PointerEvent, { listFor, onLetGo }: ListDrag) {
  const speedAt = trailOf(start)
  let list: Element | undefined
  let free: (() => void) | undefined
  let left = 0
  let top = 0

  const onMove = (event: PointerEvent) => {
    const x = event.clientX - start.clientX
    const y = event.clientY - start.clientY
    speedAt(event)
    // Something else follows this finger, or another finger has taken the list.
    if ((isTaken(event) && !free) || (list && lastOn.get(list) !== start)) return letGo()
    if (!list) {
      if (Math.max(Math.abs(x), Math.abs(y)) < SLOP) return
      list = listFor({ x, y })
      if (!list) return letGo()
      // Else the browser would take the finger away.
      if (start.pointerType !== 'mouse') free = take(start)
      lastOn.set(list, start)
      left = list.scrollLeft
      top = list.scrollTop
    }
    list.scrollTo({ left: goesAside(list) ? left - x : 0, top: top - y, behavior: 'instant' })
  }
  const onUp = (event: PointerEvent) => {
    letGo()
    free?.()
    if (!list) return
    dropNextClick()
    const speed = speedAt(event)
    onLetGo(list, goesAside(list) ? speed : { ...speed, x: 0 })
  }
  const letGo = followFinger(start, { onMove, onUp })
}

/** Else what reaches beyond its sides would let it give way to a pull aslant. */
const goesAside = (list: Element) => !list.matches('.scroll-y')
