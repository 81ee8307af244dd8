import type { RefObject } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { followFinger } from '@/toolkit/touch/finger'
import type { Point } from './view'

interface Pinch {
  /** Called when the second finger comes down. */
  onStart: (middle: Point) => void
  /** `scale` is the fingers' distance divided by the initial one, `middle` the point between them, in window px. */
  onMove: (scale: number, middle: Point) => void
  onEnd: () => void
}

/** Detects a pinch of two fingers on an element. */
export function usePinch(element: RefObject<HTMLElement | null>, pinch: Pinch) {
  const latest = useRef(pinch)
  latest.current = pinch
  useLayoutEffect(() => {
    const area = element.current
    if (!area) return
    const fingers = new Map<number, { lastEvent: PointerEvent; stopFollowing: () => void }>()
    let startDistance = 0

    const measure = () => {
      const [a, b] = [...fingers.values()].map(({ lastEvent }) => lastEvent)
      if (!a || !b) return
      const middle = { x: (a.clientX + b.clientX) / 2, y: (a.clientY + b.clientY) / 2 }
      return { middle, distance: Math.max(1, Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY)) }
    }
    const down = (start: PointerEvent) => {
      if (start.pointerType === 'mouse' || fingers.size === 2) return
      const stopFollowing = followFinger(start, {
        onMove(event) {
          const finger = fingers.get(event.pointerId)
          if (finger) finger.lastEvent = event
          const now = measure()
          if (startDistance && now) latest.current.onMove(now.distance / startDistance, now.middle)
        },
        onUp(event) {
          stopFollowing()
          fingers.delete(event.pointerId)
          if (startDistance) latest.current.onEnd()
          startDistance = 0
        },
      })
      fingers.set(start.pointerId, { lastEvent: start, stopFollowing })
      const initial = measure()
      if (!initial) return
      latest.current.onStart(initial.middle)
      startDistance = initial.distance
    }
    area.addEventListener('pointerdown', down)
    return () => {
      for (const { stopFollowing } of fingers.values()) stopFollowing()
      area.removeEventListener('pointerdown', down)
    }
  }, [])
}
