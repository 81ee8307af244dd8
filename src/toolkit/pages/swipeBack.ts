import type { RefObject } from 'preact'
import { useEffect } from 'preact/hooks'
import { followFinger, keepFromScrolling } from '@/toolkit/touch/finger'
import { trailOf } from '@/toolkit/touch/trail'
import { guardsOf, type Stack } from './stack'

/** How close to the leading edge a swipe starts that goes back, or opens a drawer. */
export const EDGE = 24
/** px/ms; a quicker swipe decides by its direction alone. */
const FLICK = 0.5

/** Whether a page or a panel closes once let go. `pulled` and `speed` (px/ms) count towards where it leaves to. */
export function closesWhenLetGo(pulled: number, speed: number, size: number) {
  if (Math.abs(speed) > FLICK) return speed > 0
  return pulled > size / 2
}

/**
 * Lets the top page be pulled away from the leading edge. One that has a guard, no page below it or another way of
 * leaving stays in its place and only hears that back was asked. What has `data-keeps-edge` hears the finger itself.
 */
export function useSwipeBack(element: RefObject<HTMLElement | null>, stack: Stack) {
  useEffect(() => {
    const area = element.current
    if (!area) return
    let end: (() => void) | undefined

    const start = (down: PointerEvent) => {
      const entry = stack.top
      if (end || !down.isPrimary || !entry || entry.route.overlay) return
      if ((down.target as Element).closest('[data-keeps-edge]')) return
      if (stack.depth.peek() === 0 || entry.inner.peek()?.depth.peek()) return
      const box = area.getBoundingClientRect()
      const sign = getComputedStyle(area).direction === 'rtl' ? -1 : 1
      const fromEdge = sign > 0 ? down.clientX - box.left : box.right - down.clientX
      if (fromEdge > EDGE) return
      // One that is still sliding in can't be caught; one that was let go can.
      const { look } = entry.route
      if (look !== 'none' && entry.entrance.phase.peek() !== 'atEnd' && !entry.inHand) return

      const guarded = guardsOf(stack, entry).length > 0
      const follows = look === 'slide' && stack.live.peek().length > 1 && !guarded
      const from = entry.entrance.progress.peek()
      let dragging = false
      const speedAt = trailOf(down)
      const pulledTo = (x: number) => Math.max(0, sign * (x - down.clientX))

      const onMove = (event: PointerEvent) => {
        const pulled = pulledTo(event.clientX)
        if (!dragging) {
          if (Math.abs(event.clientY - down.clientY) > 12) return end?.()
          if (pulled < 8) return
          dragging = true
          area.setPointerCapture(down.pointerId)
        }
        // A pager or a slider under the finger stays as it is.
        event.stopImmediatePropagation()
        speedAt(event)
        if (follows) stack.hold(entry, from - pulled / box.width)
      }
      const onUp = (event: PointerEvent) => {
        end?.()
        if (!dragging) return
        const closes =
          event.type === 'pointerup' &&
          closesWhenLetGo(pulledTo(event.clientX), sign * speedAt(event).x, box.width)
        if (follows) stack.letGo(entry, closes)
        else if (closes) stack.back()
      }
      const letGo = followFinger(down, { onMove, onUp, first: true })
      const letScroll = keepFromScrolling(area, () => dragging)
      end = () => {
        end = undefined
        letGo()
        letScroll()
      }
    }
    area.addEventListener('pointerdown', start)
    return () => {
      end?.()
      area.removeEventListener('pointerdown', start)
    }
  }, [stack])
}
