import type { RefObject } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { followFinger } from '@/toolkit/touch/finger'

interface LongPressDrag {
  onStart: (finger: PointerEvent) => void
  onMove: (finger: PointerEvent) => void
  /** Called after every `onStart`, even if the drag is cancelled. */
  onEnd: () => void
}

const HOLD_MS = 500
/** How far the finger may move during the long press, in px. After a longer movement, the touch counts as a swipe. */
const SLOP = 8

/** Lets the user drag the element after a long press. During the drag, nothing around the element scrolls. */
export function useLongPressDrag(element: RefObject<HTMLElement | null>, drag: LongPressDrag) {
  const latest = useRef(drag)
  latest.current = drag
  useEffect(() => {
    const held = element.current
    if (!held) return
    let end: (() => void) | undefined

    const down = (start: PointerEvent) => {
      if (end || !start.isPrimary || start.button !== 0) return
      let dragging = false
      const timer = setTimeout(() => {
        dragging = true
        held.setPointerCapture(start.pointerId)
        latest.current.onStart(start)
      }, HOLD_MS)

      const onMove = (event: PointerEvent) => {
        if (dragging) {
          event.stopPropagation()
          latest.current.onMove(event)
        } else if (Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) >= SLOP) end?.()
      }
      const letGo = followFinger(start, { onMove, onUp: () => end?.(), capture: true })
      end = () => {
        end = undefined
        clearTimeout(timer)
        letGo()
        if (dragging) latest.current.onEnd()
      }
    }
    // Prevent the context menu: the browser would open it on the long press, and end the touch.
    const refuse = (event: Event) => event.preventDefault()
    held.addEventListener('pointerdown', down)
    held.addEventListener('contextmenu', refuse)
    return () => {
      end?.()
      held.removeEventListener('pointerdown', down)
      held.removeEventListener('contextmenu', refuse)
    }
  }, [])
}
