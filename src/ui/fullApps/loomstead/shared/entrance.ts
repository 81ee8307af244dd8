import { computed } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import type { SlideDirection } from '@/toolkit/motion/SlideAnimation'

export type Entrance = ReturnType<typeof useEntrance>

/**
 * The entrance animation of a page, whose parts slide in one after another. With `itemCount` 10, the content of
 * `<SlideAnimation {...entrance.slide(3, 'fromLeft')}>` starts to move after 3/10 of the duration.
 */
export function useEntrance(itemCount: number, duration = 2000) {
  const animationController = useAnimation(duration)
  return useMemo(
    () => ({
      slide: (position: number, slideDirection: SlideDirection, count = itemCount) => ({
        position,
        itemCount: count,
        slideDirection,
        animationController,
      }),
      replay: () => replay(animationController),
      /** `true` until the animation has ended. As `data-moving` on a list, it activates the class `answers-above`. */
      moving: computed(() => animationController.phase.value !== 'atEnd' || undefined),
    }),
    [],
  )
}

/** Plays the entrance animation again, unless it is still running. */
function replay(controller: AnimationControls) {
  if (controller.phase.peek() === 'atEnd') controller.forward(0)
}
