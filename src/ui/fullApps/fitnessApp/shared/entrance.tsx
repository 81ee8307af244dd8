import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect } from 'preact/hooks'
import { type Controller, useController } from '@/toolkit/motion/controller'
import { type Curve, decelerate } from '@/toolkit/motion/curves'

/** Runs once, as the page or tab is first shown; coming back to it plays nothing again. */
export function useEntrance(duration: number) {
  const entrance = useController(duration)
  useEffect(() => {
    entrance.forward()
  }, [])
  return entrance
}

interface SlideInProps {
  /** One for all parts that move together. What joins them after it has ended stands in its place at once. */
  entrance: Controller
  /** How many of its own widths and heights away it starts. */
  x?: number
  y?: number
  curve?: Curve
  class?: string
  children: ComponentChildren
}

export function SlideIn({ entrance, x = 0, y = 0, curve = decelerate, ...props }: SlideInProps) {
  const style = useComputed(() => {
    const way = 100 * (1 - curve(entrance.progress.value))
    return way ? `will-change:transform;transform:translate(${x * way}%,${y * way}%)` : ''
  })
  return (
    <div class={props.class} style={style}>
      {props.children}
    </div>
  )
}
