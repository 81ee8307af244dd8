import type { RefObject } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { directionSign } from './direction'
import { claimFinger, followFinger, isClaimed } from './finger'
import { speedTracker } from './speed'

export interface Pull {
  /** Distance in px from where the finger came down. In right-to-left layouts, `x` grows to the left. */
  x: number
  y: number
  /** Speed in px/ms over the last 100 ms, with the same signs as `x` and `y`. */
  speedX: number
  speedY: number
  /** The finger's position as in the pointer event: always measured from the left. */
  clientX: number
}

interface Drag {
  /** Axis of the drag. Movements along the other axis scroll the lists around the element instead. */
  axis: 'x' | 'y' | 'both'
  /** Called once before a drag starts. If it returns `false`, the element's parents can handle the drag instead. */
  shouldStart?: (pull: Pull) => boolean
  onTouch?: (finger: PointerEvent) => void
  onStart?: (pull: Pull) => void
  onMove?: (pull: Pull) => void
  /** Called at the end of each drag, even if a `pointercancel` ends it. */
  onEnd?: (pull: Pull) => void
  /** Called after `onTouch` if no drag follows. */
  onNoDrag?: () => void
}

/** px that a finger may move before it counts as a drag. */
export const SLOP = 8

/** Reports drags of an element by finger or mouse. The `click` that would follow a drag is suppressed. */
export function useDrag(element: RefObject<HTMLElement | null>, drag: Drag) {
  const latest = useRef(drag)
  latest.current = drag
  useLayoutEffect(() => {
    const area = element.current
    if (!area) return
    area.dataset.drag = drag.axis
    let end: (() => void) | undefined

    const onDown = (start: PointerEvent) => {
      if (end || !start.isPrimary || start.button !== 0) return
      const sign = directionSign(area)
      const speedAt = speedTracker(start)
      let releaseFinger: (() => void) | undefined
      latest.current.onTouch?.(start)

      const measurePull = (now: PointerEvent): Pull => {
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
        const pull = measurePull(event)
        if (!releaseFinger) {
          if (isClaimed(start)) return end?.()
          const isHorizontal = Math.abs(pull.x) > Math.abs(pull.y)
          const isAlongAxis = latest.current.axis === 'both' || (latest.current.axis === 'x') === isHorizontal
          if (Math.max(Math.abs(pull.x), Math.abs(pull.y)) < SLOP) return
          if (!isAlongAxis || scrollerFor(start.target, pull, area)) return end?.()
          if (latest.current.shouldStart?.(pull) === false) return end?.()
          releaseFinger = claimFinger(start)
          area.setPointerCapture(start.pointerId)
          latest.current.onStart?.(pull)
        }
        latest.current.onMove?.(pull)
      }
      const onUp = (event: PointerEvent) => {
        const pull = measurePull(event)
        const dragged = releaseFinger
        if (dragged) suppressNextClick()
        end?.()
        if (dragged) latest.current.onEnd?.(pull)
      }
      const stopFollowing = followFinger(start, { onMove, onUp })
      end = () => {
        end = undefined
        stopFollowing()
        if (releaseFinger) releaseFinger()
        else latest.current.onNoDrag?.()
      }
    }
    area.addEventListener('pointerdown', onDown)
    return () => {
      end?.()
      area.removeEventListener('pointerdown', onDown)
    }
  }, [])
}

/**
 * Returns the innermost element that can scroll in the direction of the pull, from `target` (under the finger) up to
 * `area`. A vertical list at its end is skipped, so that its parents can scroll. A horizontal strip is not: a swipe
 * beyond its end would otherwise turn the whole page.
 */
export function scrollerFor(
  target: EventTarget | null,
  { x, y }: Pick<Pull, 'x' | 'y'>,
  area: Element | null = null,
) {
  const isHorizontal = Math.abs(x) > Math.abs(y)
  for (let box = target as Element | null; box; box = box.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(box)
    const isList = /auto|scroll/.test(overflowY)
    const isStrip = /auto|scroll/.test(overflowX) && !isList
    const canScrollFurther =
      y > 0 ? box.scrollTop > 1 : box.scrollTop < box.scrollHeight - box.clientHeight - 1
    if (isHorizontal ? isStrip : isList && canScrollFurther) return box
    if (box === area) return
  }
}

/** Suppresses the `click` that the browser fires after a drag. */
export function suppressNextClick() {
  const suppress = (event: Event) => {
    event.stopPropagation()
    event.preventDefault()
  }
  addEventListener('click', suppress, { capture: true, once: true })
  setTimeout(() => removeEventListener('click', suppress, { capture: true }))
}
