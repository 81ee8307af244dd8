import { computed } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { type Controller, useController } from '@/toolkit/motion/controller'
import type { SlideDirection } from '@/toolkit/motion/SlideAnimation'

export type Entrance = ReturnType<typeof useEntrance>

/**
 * A page of the shop builds itself up, piece by piece: `<SlideAnimation {...entrance.slide(3, 'fromLeft')}>` is the
 * third of its `itemCount` steps.
 */
export function useEntrance(itemCount: number, duration = 2000) {
  const animationController = useController(duration)
  return useMemo(
    () => ({
      slide: (position: number, slideDirection: SlideDirection, count = itemCount) => ({
        position,
        itemCount: count,
        slideDirection,
        animationController,
      }),
      replay: () => replay(animationController),
      /** For `data-moving`, around buttons that wear `answers-above`. */
      moving: computed(() => animationController.phase.value !== 'atEnd' || undefined),
    }),
    [],
  )
}

/** Lets everything come in once more; an entrance under way goes on. */
function replay(controller: Controller) {
  if (controller.phase.peek() === 'atEnd') controller.forward(0)
}
