import type { ComponentChildren } from 'preact'
import { easeInOut } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'

interface RisingCardProps {
  delay: number
  duration: number
  children: ComponentChildren
}

/** Fades in a card while it rises by half its height. With increasing delays, cards appear one after another. */
export function RisingCard(props: RisingCardProps) {
  return <Entrance {...props} moves={rise} />
}

const rise = (progress: number) => {
  const shown = easeInOut(progress)
  return `opacity:${shown};transform:translateY(${50 * (1 - shown)}%)`
}
