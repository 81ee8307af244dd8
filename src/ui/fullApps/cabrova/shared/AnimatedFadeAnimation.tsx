import type { ComponentChildren } from 'preact'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'

/** Fades in while it drops into its place. */
function drop(progress: number) {
  const gone = easeOut(progress)
  return `opacity:${gone};transform:translateY(${mix(-130, 0, easeOut(gone))}px)`
}

interface AnimatedFadeAnimationProps {
  /** In half seconds. */
  delay: number
  class?: string
  children: ComponentChildren
}

export function AnimatedFadeAnimation({ delay, ...props }: AnimatedFadeAnimationProps) {
  return <Entrance delay={delay * 500} duration={500} moves={drop} {...props} />
}
