import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect } from 'preact/hooks'
import { useAnimation } from './animation'
import { decelerate } from './curves'
import { reducedMotion } from './reducedMotion'
import { useWait } from './wait'

interface EntranceProps {
  /** ms before the animation starts. With increasing delays, the rows of a page appear one after another. */
  delay?: number
  duration?: number
  /** Returns the inline style for each progress from 0 to 1. */
  moves?: (progress: number) => string
  class?: string
  children: ComponentChildren
}

/** Fades in while it rises by a third of its own height. */
const rise = (p: number) => `opacity:${p};transform:translateY(${35 * (1 - decelerate(p))}%)`

/** Animates its content in once, when it is first rendered. With reduced motion, the content appears immediately. */
export function Entrance({ delay = 0, duration = 800, moves = rise, ...props }: EntranceProps) {
  const animation = useAnimation(duration)
  const wait = useWait()
  useEffect(() => {
    if (reducedMotion.matches) animation.set(1)
    else wait(delay).then(() => animation.forward())
  }, [])
  const style = useComputed(() => (animation.progress.value === 1 ? '' : moves(animation.progress.value)))
  return (
    <div class={props.class} style={style}>
      {props.children}
    </div>
  )
}
