import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect } from 'preact/hooks'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { type Curve, decelerate } from '@/toolkit/motion/curves'

/** Returns an animation that plays when its page or tab opens, but not when the user goes back to the page. */
export function useEntrance(duration: number) {
  const entrance = useAnimation(duration)
  useEffect(() => {
    entrance.forward()
  }, [])
  return entrance
}

interface SlideInProps {
  /**
   * The animation from `useEntrance()`, shared by all parts that move together. A part added after the animation has
   * ended appears in its final position.
   */
  entrance: AnimationControls
  /** How far from its final position the part starts, in multiples of its own width (`x`) and height (`y`). */
  x?: number
  y?: number
  curve?: Curve
  class?: string
  children: ComponentChildren
}

export function SlideIn({ entrance, x = 0, y = 0, curve = decelerate, ...props }: SlideInProps) {
  const style = useComputed(() => {
    const distance = 100 * (1 - curve(entrance.progress.value))
    return distance ? `will-change:transform;transform:translate(${x * distance}%,${y * distance}%)` : ''
  })
  return (
    <div class={props.class} style={style}>
      {props.children}
    </div>
  )
}
