import { part } from '@/toolkit/motion/curves'

/** Moves the profile picture with the page, and shrinks it to nothing close to the app bar. */
export const floatingAvatar = (restingTop: number, scrolled: number) => ({
  top: -scrolled,
  scale: 1 - part(scrolled, restingTop - 96, restingTop - 48),
})
