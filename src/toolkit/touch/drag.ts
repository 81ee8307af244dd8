import type { RefObject } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { forwardIn } from './direction'
import { followFinger, isTaken, take } from './finger'
import { trailOf } from './trail'

export interface Pull {
  /** px since the finger went down; `x` counts forward, so it turns round in right-to-left. */
  x: number
  y: number
  /** px/ms over the last moments. */
  speedX: number
  speedY: number
  /** Where the finger is, as the browser counts it: from the left. */
  clientX: number
}

interface Drag {
  /** Which way the finger has to go; the other way stays with the scrolling around. */
  axis: 'x' | 'y' | 'both'
  /** Asked once, before it begins: what can't go the way of the finger leaves it to what lies around. */
  follows?: (pull: Pull) => boolean
  onTouch?: (finger: PointerEvent) => void
  onStart?: (pull: Pull) => void
  onMove?: (pull: Pull) => void
  /** Always follows `onStart`. */
  onEnd?: (pull: Pull) => void
  /** The finger left without having dragged. */
  onRelease?: () => void
}

/** How far a finger may tremble before it drags. */
export const SLOP = 8

/** Reads a finger or a mouse that drags an element. A drag is no tap: the click that would follow is dropped. */
export function useDrag(element: RefObject<HTMLElement | null>, drag: Drag) {
  const latest = useRef(drag)
  latest.current = drag
  useLayoutEffect(() => {
    const area = element.current
    if (!area) return
    area.dataset.drag = drag.axis
    let end: (() => void) | undefined

    const down = (start: PointerEvent) => {
      if (end || !start.isPrimary || start.button !== 0) return
      const sign = forwardIn(area)
      const speedAt = trailOf(start)
      let free: (() => void) | undefined
      latest.current.onTouch?.(start)

      const pull = (now: PointerEvent): Pull => {
        const speed = speedAt(now)
        return {
          x: sign * (now.clientX - start.clientX),
          y: now.clientY - start.clientY,
          speedX: sign * speed.x,
          speedY: speed.y,
          clientX: now.clientX,
        }
      }
      const onMove = (event: PointerEvent) => {
        const pulled = pull(event)
        if (!free) {
          if (isTaken(start)) return end?.()
          const across = Math.abs(pulled.x) > Math.abs(pulled.y)
          const along = latest.current.axis === 'both' || (latest.current.axis === 'x') === across
          if (Math.max(Math.abs(pulled.x), Math.abs(pulled.y)) < SLOP) return
          if (!along || scrollerFor(start.target, pulled, area)) return end?.()
          if (latest.current.follows?.(pulled) === false) return end?.()
          free = take(start)
          area.setPointerCapture(start.pointerId)
          latest.current.onStart?.(pulled)
        }
        latest.current.onMove?.(pulled)
      }
      const onUp = (event: PointerEvent) => {
        const pulled = pull(event)
        const dragged = free
        if (dragged) dropNextClick()
        end?.()
        if (dragged) latest.current.onEnd?.(pulled)
      }
      const letGo = followFinger(start, { onMove, onUp })
      end = () => {
        end = undefined
        letGo()
        if (free) free()
        else latest.current.onRelease?.()
      }
    }
    area.addEventListener('pointerdown', down)
    return () => {
      end?.()
      area.removeEventListener('pointerdown', down)
    }
  }, [])
}

/**
 * What lies between `target`, under the finger, and the edge of `area` and scrolls the way that the finger pulls. A list
 * that has come to its end hands the finger on; a strip keeps what began on it, or a swipe too far would turn the whole
 * page.
 */
export function scrollerFor(
  target: EventTarget | null,
  { x, y }: Pick<Pull, 'x' | 'y'>,
  area: Element | null = null,
) {
  const across = Math.abs(x) > Math.abs(y)
  for (let box = target as Element | null; box; box = box.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(box)
    const isList = /auto|scroll/.test(overflowY)
    const isStrip = /auto|scroll/.test(overflowX) && !isList
    const hasRoom = y > 0 ? box.scrollTop > 1 : box.scrollTop < box.scrollHeight - box.clientHeight - 1
    if (across ? isStrip : isList && hasRoom) return box
    if (box === area) return
  }
}

/** A drag is no tap. */
export function dropNextClick() {
  const drop = (event: Event) => {
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('click', drop, { capture: true, once: true })
  setTimeout(() => removeEventListener('click', drop, { capture: true }))
}
