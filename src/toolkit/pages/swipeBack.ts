import type { RefObject } from 'preact'
import { useEffect } from 'preact/hooks'
import { closesOnRelease, followEdgeSwipe } from './edgeSwipe'
import { guardsOf, type Stack } from './stack'

/**
 * Lets the user close the top page with a swipe from the leading edge. The page follows the finger, unless it has a
 * guard, no page below it or an `animation` other than `slide`: the swipe then only works like the back button.
 * Elements with `data-no-swipe-back` handle the finger themselves.
 */
export function useSwipeBack(element: RefObject<HTMLElement | null>, stack: Stack) {
  useEffect(() => {
    const area = element.current
    if (!area) return
    let stopFollowing: (() => void) | undefined

    const start = (down: PointerEvent) => {
      const entry = stack.top
      if (!down.isPrimary || !entry || entry.route.overlay) return
      if ((down.target as Element).closest('[data-no-swipe-back]')) return
      if (stack.depth.peek() === 0 || entry.nestedStack.peek()?.depth.peek()) return
      // A page that is still sliding in can't be grabbed; one released in mid-swipe can.
      const { animation } = entry.route
      if (animation !== 'none' && entry.transition.phase.peek() !== 'atEnd' && !entry.isDragged) return

      const guarded = guardsOf(stack, entry).length > 0
      const followsFinger = animation === 'slide' && stack.openEntries.peek().length > 1 && !guarded
      const startProgress = entry.transition.progress.peek()
      const width = area.offsetWidth
      /** Whether the page is still on top: a dialog may have opened since the finger came down. */
      const isOnTop = () => stack.top === entry
      stopFollowing = followEdgeSwipe(down, area, {
        onMove(pulled) {
          if (followsFinger && isOnTop()) stack.drag(entry, startProgress - pulled / width)
        },
        onRelease(pulled, speed) {
          const closes = isOnTop() && closesOnRelease(pulled, speed, width)
          if (followsFinger) stack.release(entry, closes)
          else if (closes) stack.back()
        },
      })
    }
    area.addEventListener('pointerdown', start)
    return () => {
      stopFollowing?.()
      area.removeEventListener('pointerdown', start)
    }
  }, [stack])
}
