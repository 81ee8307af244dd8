import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { calm } from './calm'
import type { Controller } from './controller'
import { fastOutSlowIn, part } from './curves'

export type SlideDirection = 'fromTop' | 'fromBottom' | 'fromLeft' | 'fromRight'

interface SlideAnimationProps {
  /** The item's place in its list, and how many places the entrance is spread over. */
  position: number
  itemCount: number
  slideDirection: SlideDirection
  /** Shared by the whole list; it starts with the first item shown. */
  animationController: Controller
  class?: string
  children: ComponentChildren
}

/**
 * Fades an item in while it slides into place; later items of a list start later, and all arrive together. Who wants
 * less motion sees them all at once.
 */
export function SlideAnimation({
  position,
  itemCount,
  slideDirection,
  animationController,
  ...props
}: SlideAnimationProps) {
  if (animationController.phase.peek() === 'atStart') animationController.forward()
  const [x, y] = STARTS[slideDirection]
  const shown = useComputed(() => {
    const progress = animationController.progress.value
    return calm.matches ? Math.ceil(progress) : part(progress, position / itemCount, 1, fastOutSlowIn)
  })
  const style = useComputed(() => {
    const away = 1 - shown.value
    return away ? `opacity:${shown.value};transform:translate(${x * away}px,${y * away}px)` : ''
  })
  return (
    <div class={props.class} style={style}>
      {props.children}
    </div>
  )
}

/** Where an item starts, in px. Left and right are meant as they are, in both text directions. */
const STARTS: Record<SlideDirection, readonly [x: number, y: number]> = {
  fromTop: [0, -50],
  fromBottom: [0, 50],
  fromLeft: [-400, 0],
  fromRight: [400, 0],
}
