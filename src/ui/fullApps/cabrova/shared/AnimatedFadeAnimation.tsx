import type { ComponentChildren } from 'preact'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'

/** Returns the content's style at a progress from 0 to 1: the content fades in while it moves down into place. */
function drop(progress: number) {
  const shown = easeOut(progress)
  return `opacity:${shown};transform:translateY(${mix(-130, 0, easeOut(shown))}px)`
}

interface AnimatedFadeAnimationProps {
  /** Delay before the animation, in units of 500 ms. */
  delay: number
  class?: string
  children: ComponentChildren
}

export function AnimatedFadeAnimation({ delay, ...props }: AnimatedFadeAnimationProps) {
  return <Entrance delay={delay * 500} duration={500} moves={drop} {...props} />
}
