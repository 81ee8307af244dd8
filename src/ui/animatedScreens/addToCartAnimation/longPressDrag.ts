import type { RefObject } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { followFinger } from '@/toolkit/touch/finger'

interface LongPressDrag {
  onStart: (finger: PointerEvent) => void
  onMove: (finger: PointerEvent) => void
  /** Always follows `onStart`. */
  onEnd: () => void
}

const HOLD_MS = 500
/** How far a finger may tremble while it holds; beyond that it scrolls. */
const SLOP = 8

/** Lifts an element that is held still. From then on it has the finger for itself: nothing around it scrolls. */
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
      const letGo = followFinger(start, { onMove, onUp: () => end?.(), first: true })
      end = () => {
        end = undefined
        clearTimeout(timer)
        letGo()
        if (dragging) latest.current.onEnd()
      }
    }
    // The browser's own answer to a long press would take the finger away.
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
