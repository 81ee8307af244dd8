import { dropNextClick, SLOP, scrollerFor } from './drag'
import { followFinger, isTaken } from './finger'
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
    const speedAt = trailOf(start)
    let list: Element | undefined
    let left = 0
    let top = 0

    const onMove = (event: PointerEvent) => {
      const pullX = event.clientX - start.clientX
      const pullY = event.clientY - start.clientY
      speedAt(event)
      if (isTaken(event)) return letGo()
      if (!list) {
        if (Math.max(Math.abs(pullX), Math.abs(pullY)) < SLOP) return
        list = scrollerFor(target, { x: pullX, y: pullY })
        // One that snaps would jump under the mouse; its items can be clicked.
        if (!list || getComputedStyle(list).scrollSnapType !== 'none') return letGo()
        left = list.scrollLeft
        top = list.scrollTop
      }
      list.scrollTo({ left: left - pullX, top: top - pullY, behavior: 'instant' })
    }
    const onUp = (event: PointerEvent) => {
      letGo()
      if (!list) return
      dropNextClick()
      const speed = speedAt(event)
      list.scrollBy({ left: -speed.x * RUN_ON, top: -speed.y * RUN_ON, behavior: 'smooth' })
    }
    const letGo = followFinger(start, { onMove, onUp })
  })
}
