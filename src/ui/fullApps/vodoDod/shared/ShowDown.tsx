import type { ComponentChildren } from 'preact'
import { Entrance } from '@/toolkit/motion/Entrance'

interface ShowDownProps {
  /** Delay in ms. Elements further down the page have longer delays, so that the page appears from top to bottom. */
  delay: number
  class?: string
  children: ComponentChildren
}

export function ShowDown(props: ShowDownProps) {
  return <Entrance duration={500} {...props} />
}
