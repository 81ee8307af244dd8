import type { ComponentChildren } from 'preact'
import { decelerate } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'

interface EntranceProps {
  /** Delay of the animation in ms. With increasing delays, the parts of a page appear one after another. */
  delay: number
  class?: string
  children: ComponentChildren
}

const entrance = (transform: (distance: number) => string) => (props: EntranceProps) => (
  <Entrance
    {...props}
    duration={500}
    moves={(p) => `opacity:${p};transform:${transform(35 * (1 - decelerate(p)))}`}
  />
)

/** Fades in while sliding in from the trailing side, which is the right side in a left-to-right layout. */
export const ShowUp = entrance((distance) => `translateX(calc(var(--forward) * ${distance}%))`)
/** Fades in while sliding up from below. */
export const ShowDown = entrance((distance) => `translateY(${distance}%)`)
export const OpacityAnimation = entrance(() => 'none')
