import type { RefObject } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { followFinger } from '@/toolkit/touch/finger'
import type { Point } from './view'

interface Pinch {
  /** Called when the second finger comes down. */
  onStart: (middle: Point) => void
  /** `spread` is the fingers' distance divided by the initial one, `middle` the point between them, in window px. */
  onMove: (spread: number, middle: Point) => void
  onEnd: () => void
}

/** Detects a pinch of two fingers on an element. */
export function usePinch(element: RefObject<HTMLElement | null>, pinch: Pinch) {
  const latest = useRef(pinch)
  latest.current = pinch
  useLayoutEffect(() => {
    const area = element.current
    if (!area) return
    const fingers = new Map<number, { at: PointerEvent; letGo: () => void }>()
    let apart = 0

    const read = () => {
      const [a, b] = [...fingers.values()].map(({ at }) => at)
      if (!a || !b) return
      const middle = { x: (a.clientX + b.clientX) / 2, y: (a.clientY + b.clientY) / 2 }
      return { middle, distance: Math.max(1, Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY)) }
    }
    const down = (start: PointerEvent) => {
      if (start.pointerType === 'mouse' || fingers.size === 2) return
      const letGo = followFinger(start, {
        onMove(event) {
          const finger = fingers.get(event.pointerId)
          if (finger) finger.at = event
          const now = read()
          if (apart && now) latest.current.onMove(now.distance / apart, now.middle)
        },
        onUp(event) {
          letGo()
          fingers.delete(event.pointerId)
          if (apart) latest.current.onEnd()
          apart = 0
        },
      })
      fingers.set(start.pointerId, { at: start, letGo })
      const both = read()
      if (!both) return
      latest.current.onStart(both.middle)
      apart = both.distance
    }
    area.addEventListener('pointerdown', down)
    return () => {
      for (const { letGo } of fingers.values()) letGo()
      area.removeEventListener('pointerdown', down)
    }
  }, [])
}
