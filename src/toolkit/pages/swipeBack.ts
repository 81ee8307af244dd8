import type { RefObject } from 'preact'
import { useEffect } from 'preact/hooks'
import { trailOf } from '@/toolkit/controls/trail'
import type { Stack } from './stack'

/** How close to the leading edge a swipe back starts. */
const EDGE = 24
/** px/ms; a quicker swipe decides by its direction alone. */
const FLICK = 0.5

/** Whether a page closes once let go. `pulled` and `speed` (px/ms) count from the leading edge. */
export function closesWhenLetGo(pulled: number, speed: number, width: number) {
  if (Math.abs(speed) > FLICK) return speed > 0
  return pulled > width / 2
}

/** Lets the top page be pulled away from the leading edge; a page with a guard only hears that back was asked. */
export function useSwipeBack(element: RefObject<HTMLElement | null>, stack: Stack) {
  useEffect(() => {
    const area = element.current
    if (!area) return
    let end: (() => void) | undefined

    const start = (down: PointerEvent) => {
      const entry = stack.top
      const page = stack.live.peek().length > 1 && entry?.route.look === 'slide' && !entry.route.overlay
      const box = area.getBoundingClientRect()
      const sign = getComputedStyle(area).direction === 'rtl' ? -1 : 1
      const fromEdge = sign > 0 ? down.clientX - box.left : box.right - down.clientX
      if (end || !page || !down.isPrimary || fromEdge > EDGE || entry.inner?.depth.peek()) return
      // One that is still coming in can't be caught; one that was let go can.
      if (entry.entrance.phase.peek() !== 'atEnd' && !entry.inHand) return

      const guarded = entry.guards.size > 0 || Boolean(entry.inner?.top?.guards.size)
      const from = entry.entrance.progress.peek()
      let dragging = false
      const speedAt = trailOf(down)
      const pulledTo = (x: number) => Math.max(0, sign * (x - down.clientX))

      const move = (event: PointerEvent) => {
        if (event.pointerId !== down.pointerId) return
        const pulled = pulledTo(event.clientX)
        if (!dragging) {
          if (Math.abs(event.clientY - down.clientY) > 12) return end?.()
          if (pulled < 8) return
          dragging = true
          area.setPointerCapture(down.pointerId)
        }
        speedAt(event)
        if (!guarded) stack.hold(entry, from - pulled / box.width)
      }
      const up = (event: PointerEvent) => {
        if (event.pointerId !== down.pointerId) return
        end?.()
        if (!dragging) return
        const closes =
          event.type === 'pointerup' &&
          closesWhenLetGo(pulledTo(event.clientX), sign * speedAt(event).x, box.width)
        if (!guarded) stack.letGo(entry, closes)
        else if (closes) stack.back()
      }
      end = () => {
        end = undefined
        removeEventListener('pointermove', move)
        removeEventListener('pointerup', up)
        removeEventListener('pointercancel', up)
      }
      addEventListener('pointermove', move)
      addEventListener('pointerup', up)
      addEventListener('pointercancel', up)
    }
    area.addEventListener('pointerdown', start)
    return () => {
      end?.()
      area.removeEventListener('pointerdown', start)
    }
  }, [stack])
}
