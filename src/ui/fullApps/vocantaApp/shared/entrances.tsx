import type { ComponentChildren } from 'preact'
import { decelerate } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'

interface EntranceProps {
  /** ms; rising delays let the parts of a screen appear one after another. */
  delay: number
  class?: string
  children: ComponentChildren
}

const entrance = (from: (away: number) => string) => (props: EntranceProps) => (
  <Entrance
    {...props}
    duration={500}
    moves={(p) => `opacity:${p};transform:${from(35 * (1 - decelerate(p)))}`}
  />
)

/** Fades in from the trailing side. */
export const ShowUp = entrance((away) => `translateX(calc(var(--forward) * ${away}%))`)
/** Fades in from below. */
export const ShowDown = entrance((away) => `translateY(${away}%)`)
export const OpacityAnimation = entrance(() => 'none')
