import { part } from '@/toolkit/motion/curves'

/** Goes up with the page, and shrinks to nothing over the last 48 px before it would touch the bar. */
export const floatingAvatar = (restingTop: number, scrolled: number) => ({
  top: -scrolled,
  scale: 1 - part(scrolled, restingTop - 96, restingTop - 48),
})
