import { forwardIn } from '@/toolkit/touch/direction'
import { SLOP } from '@/toolkit/touch/drag'
import { followFinger, isTaken, take } from '@/toolkit/touch/finger'
import { trailOf } from '@/toolkit/touch/trail'

/** How close to the leading edge a pull starts that goes back, or opens a drawer; in px. */
const EDGE = 24
/** px that a finger may stray up or down before it has begun to pull. */
const STRAY = 12
/** px/ms; a quicker pull decides by its direction alone. */
const FLICK = 0.5

/** Whether a page or a panel closes once let go. `pulled` and `speed` (px/ms) count towards where it leaves to. */
export function closesWhenLetGo(pulled: number, speed: number, size: number) {
  if (Math.abs(speed) > FLICK) return speed > 0
  return pulled > size / 2
}

interface EdgePull {
  onStart?: () => void
  /** px from where the finger came down, counted away from the edge. */
  onPull: (pulled: number) => void
  /** `speed` in px/ms. A finger that the browser has taken away has pulled nothing. */
  onLetGo: (pulled: number, speed: number) => void
}

/** Follows a finger that has come down at the leading edge of `area` and pulls away from it, before all that lies there. */
export function followEdgePull(down: PointerEvent, area: Element, { onStart, onPull, onLetGo }: EdgePull) {
  const box = area.getBoundingClientRect()
  const forward = forwardIn(area)
  if ((forward > 0 ? down.clientX - box.left : box.right - down.clientX) > EDGE) return
  const speedAt = trailOf(down)
  const pulledTo = (event: PointerEvent) => Math.max(0, forward * (event.clientX - down.clientX))
  let free: (() => void) | undefined

  const letGo = followFinger(down, {
    first: true,
    onMove(event) {
      const pulled = pulledTo(event)
      if (!free) {
        if (isTaken(down) || Math.abs(event.clientY - down.clientY) > STRAY) return letGo()
        if (pulled < SLOP) return
        free = take(down)
        area.setPointerCapture(down.pointerId)
        onStart?.()
      }
      speedAt(event)
      onPull(pulled)
    },
    onUp(event) {
      letGo()
      if (!free) return
      free()
      if (event.type === 'pointerup') onLetGo(pulledTo(event), forward * speedAt(event).x)
      else onLetGo(0, 0)
    },
  })
  return () => {
    letGo()
    free?.()
  }
}
