import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import type { AnimationControls } from './animation'
import { fastOutSlowIn, part } from './curves'
import { reducedMotion } from './reducedMotion'

export type SlideDirection = 'fromTop' | 'fromBottom' | 'fromLeft' | 'fromRight'

interface SlideAnimationProps {
  /** The item's place in the sequence: it starts to move after `position / itemCount` of the animation. */
  position: number
  itemCount: number
  slideDirection: SlideDirection
  /** Shared by all items of a list. Starts when the first item is rendered. */
  animationController: AnimationControls
  class?: string
  children: ComponentChildren
}

/**
 * Fades an item in while it slides into place. Later items of a list start later, and all finish together. With reduced
 * motion, all items appear at once.
 */
export function SlideAnimation({
  position,
  itemCount,
  slideDirection,
  animationController,
  ...props
}: SlideAnimationProps) {
  if (animationController.phase.peek() === 'atStart') animationController.forward()
  const [x, y] = START_OFFSETS[slideDirection]
  const itemProgress = useComputed(() => {
    const progress = animationController.progress.value
    return reducedMotion.matches
      ? Math.ceil(progress)
      : part(progress, position / itemCount, 1, fastOutSlowIn)
  })
  const style = useComputed(() => {
    const remaining = 1 - itemProgress.value
    return remaining
      ? `opacity:${itemProgress.value};transform:translate(${x * remaining}px,${y * remaining}px)`
      : ''
  })
  return (
    <div class={props.class} style={style}>
      {props.children}
    </div>
  )
}

/** Offset in px from which an item slides in. Left and right are not swapped in right-to-left layouts. */
const START_OFFSETS: Record<SlideDirection, readonly [x: number, y: number]> = {
  fromTop: [0, -50],
  fromBottom: [0, 50],
  fromLeft: [-400, 0],
  fromRight: [400, 0],
}
