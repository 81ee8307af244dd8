import type { ComponentChildren } from 'preact'
import { easeInOut } from '@/toolkit/motion/curves'
import { Entrance } from '@/toolkit/motion/Entrance'

interface TumblingCardProps {
  delay: number
  duration: number
  children: ComponentChildren
}

/** Fades in a card while it rises by half its height. With increasing delays, cards appear one after another. */
export function TumblingCard(props: TumblingCardProps) {
  return <Entrance {...props} moves={rise} />
}

const rise = (progress: number) => {
  const risen = easeInOut(progress)
  return `opacity:${risen};transform:translateY(${50 * (1 - risen)}%)`
}
