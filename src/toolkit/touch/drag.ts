import type { RefObject } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { trailOf } from './trail'

export interface Pull {
  /** px since the finger went down; `x` counts forward, so it turns round in right-to-left. */
  x: number
  y: number
  /** px/ms over the last moments. */
  speedX: number
  speedY: number
}

export interface Drag {
  /** Which way the finger has to go; the other way stays with the scrolling around. */
  axis: 'x' | 'y' | 'both'
  onTouch?: () => void
  onStart?: (pull: Pull) => void
  onMove?: (pull: Pull) => void
  /** Always follows `onStart`. */
  onEnd?: (pull: Pull) => void
  /** The finger left without having dragged. */
  onRelease?: () => void
}

/** How far a finger may tremble before it drags. */
const SLOP = 8

/** Reads a finger or a mouse that drags an element. A drag is no tap: the click that would follow is dropped. */
export function useDrag(element: RefObject<HTMLElement | null>, drag: Drag) {
  const latest = useRef(drag)
  latest.current = drag
  useEffect(() => {
    const area = element.current
    if (!area) return
    area.dataset.drag = drag.axis
    let end: (() => void) | undefined

    const down = (start: PointerEvent) => {
      if (end || !start.isPrimary || start.button !== 0) return
      const sign = getComputedStyle(area).direction === 'rtl' ? -1 : 1
      const speedAt = trailOf(start)
      let dragging = false
      latest.current.onTouch?.()

      const pull = (now: PointerEvent): Pull => {
        const speed = speedAt(now)
        return {
          x: sign * (now.clientX - start.clientX),
          y: now.clientY - start.clientY,
          speedX: sign * speed.x,
          speedY: speed.y,
        }
      }
      const move = (event: PointerEvent) => {
        if (event.pointerId !== start.pointerId) return
        const pulled = pull(event)
        if (!dragging) {
          const across = Math.abs(pulled.x) > Math.abs(pulled.y)
          const along = latest.current.axis === 'both' || (latest.current.axis === 'x') === across
          if (Math.max(Math.abs(pulled.x), Math.abs(pulled.y)) < SLOP) return
          if (!along) return end?.()
          dragging = true
          area.setPointerCapture(start.pointerId)
          latest.current.onStart?.(pulled)
        }
        latest.current.onMove?.(pulled)
      }
      const up = (event: PointerEvent) => {
        if (event.pointerId !== start.pointerId) return
        const pulled = pull(event)
        if (dragging) dropNextClick()
        end?.()
        if (dragging) latest.current.onEnd?.(pulled)
      }
      end = () => {
        end = undefined
        removeEventListener('pointermove', move)
        removeEventListener('pointerup', up)
        removeEventListener('pointercancel', up)
        if (!dragging) latest.current.onRelease?.()
      }
      addEventListener('pointermove', move)
      addEventListener('pointerup', up)
      addEventListener('pointercancel', up)
    }
    area.addEventListener('pointerdown', down)
    return () => {
      end?.()
      area.removeEventListener('pointerdown', down)
    }
  }, [])
}

function dropNextClick() {
  const drop = (event: Event) => {
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('click', drop, { capture: true, once: true })
  setTimeout(() => removeEventListener('click', drop, { capture: true }))
}
