import type { RefObject } from 'preact'
import { useEffect } from 'preact/hooks'
import { closesWhenLetGo, followEdgePull } from './edgePull'
import { guardsOf, type Stack } from './stack'

/**
 * Lets the top page be pulled away from the leading edge. One that has a guard, no page below it or another way of
 * leaving stays in its place and only hears that back was asked. What has `data-keeps-edge` hears the finger itself.
 */
export function useSwipeBack(element: RefObject<HTMLElement | null>, stack: Stack) {
  useEffect(() => {
    const area = element.current
    if (!area) return
    let end: (() => void) | undefined

    const start = (down: PointerEvent) => {
      const entry = stack.top
      if (!down.isPrimary || !entry || entry.route.overlay) return
      if ((down.target as Element).closest('[data-keeps-edge]')) return
      if (stack.depth.peek() === 0 || entry.inner.peek()?.depth.peek()) return
      // One that is still sliding in can't be caught; one that was let go can.
      const { look } = entry.route
      if (look !== 'none' && entry.entrance.phase.peek() !== 'atEnd' && !entry.inHand) return

      const guarded = guardsOf(stack, entry).length > 0
      const follows = look === 'slide' && stack.live.peek().length > 1 && !guarded
      const from = entry.entrance.progress.peek()
      const width = area.offsetWidth
      /** A dialog may have opened since the finger came down. */
      const isInFront = () => stack.top === entry
      end = followEdgePull(down, area, {
        onPull(pulled) {
          if (follows && isInFront()) stack.hold(entry, from - pulled / width)
        },
        onLetGo(pulled, speed) {
          const closes = isInFront() && closesWhenLetGo(pulled, speed, width)
          if (follows) stack.letGo(entry, closes)
          else if (closes) stack.back()
        },
      })
    }
    area.addEventListener('pointerdown', start)
    return () => {
      end?.()
      area.removeEventListener('pointerdown', start)
    }
  }, [stack])
}
