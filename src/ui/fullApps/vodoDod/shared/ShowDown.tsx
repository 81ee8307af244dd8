import type { ComponentChildren } from 'preact'
import { Entrance } from '@/toolkit/motion/Entrance'

interface ShowDownProps {
  /** ms until it starts; a page comes together from the top. */
  delay: number
  class?: string
  children: ComponentChildren
}

export function ShowDown(props: ShowDownProps) {
  return <Entrance duration={500} {...props} />
}
