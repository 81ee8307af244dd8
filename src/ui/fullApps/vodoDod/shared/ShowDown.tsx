import type { ComponentChildren } from 'preact'
import { Entrance } from '@/toolkit/motion/Entrance'

interface ShowDownProps {
  /** Delay in ms. It increases down the page, so that the page's content appears from top to bottom. */
  delay: number
  class?: string
  children: ComponentChildren
}

export function ShowDown(props: ShowDownProps) {
  return <Entrance duration={500} {...props} />
}
