import type { ComponentChildren } from 'preact'
import { Entrance } from '@/toolkit/motion/Entrance'

interface ShowDownProps {
  /** ms before the animation starts. Delays increase down the page, so that its content appears from top to bottom. */
  delay: number
  class?: string
  children: ComponentChildren
}

export function ShowDown(props: ShowDownProps) {
  return <Entrance duration={500} {...props} />
}
