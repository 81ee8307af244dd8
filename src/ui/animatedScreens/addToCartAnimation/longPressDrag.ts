import type { RefObject } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { followFinger } from '@/toolkit/touch/finger'

interface LongPressDrag {
  onStart: (finger: PointerEvent) => void
  onMove: (finger: PointerEvent) => void
  /** Called at the end of every drag, even if the drag is cancelled. */
  onEnd: () => void
}

const LONG_PRESS_MS = 500
/** How far the finger may move during the long press, in px. After a longer movement, the touch counts as a swipe. */
const SLOP = 8

/** Lets the user drag the element after a long press. During the drag, nothing around the element scrolls. */
export function useLongPressDrag(element: RefObject<HTMLElement | null>, drag: LongPressDrag) {
  const latest = useRef(drag)
  latest.current = drag
  useEffect(() => {
    const target = element.current
    if (!target) return
    let end: (() => void) | undefined

    const down = (start: PointerEvent) => {
      if (end || !start.isPrimary || start.button !== 0) return
      let dragging = false
      const timer = setTimeout(() => {
        dragging = true
        target.setPointerCapture(start.pointerId)
        latest.current.onStart(start)
      }, LONG_PRESS_MS)

      const onMove = (event: PointerEvent) => {
        if (dragging) {
          event.stopPropagation()
          latest.current.onMove(event)
        } else if (Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) >= SLOP) end?.()
      }
      const stopFollowing = followFinger(start, { onMove, onUp: () => end?.(), capture: true })
      end = () => {
        end = undefined
        clearTimeout(timer)
        stopFollowing()
        if (dragging) latest.current.onEnd()
      }
    }
    // The long press would otherwise open the browser's context menu, which would interrupt the drag.
    const preventMenu = (event: Event) => event.preventDefault()
    target.addEventListener('pointerdown', down)
    target.addEventListener('contextmenu', preventMenu)
    return () => {
      end?.()
      target.removeEventListener('pointerdown', down)
      target.removeEventListener('contextmenu', preventMenu)
    }
  }, [])
}
