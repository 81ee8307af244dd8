import { easeInOut, mix, part } from '@/toolkit/motion/curves'

/**
 * Styles while a session opens: first, the daily exercise's captions fade out and the app bar's buttons slide off the
 * screen. Then the app bar grows until it fills the screen.
 */
export const openingStyles = {
  captions: (p: number) => (p > 0.5 ? 'visibility:hidden' : `opacity:${1 - part(p, 0, 0.5, easeInOut)}`),
  topRow: (p: number) => (p > 0.5 ? 'visibility:hidden' : moveDown(-1.5 * part(p, 0, 0.5, easeInOut))),
  /** The bar is always as tall as the screen, but at first, only its bottom part is in view. */
  bar: (p: number) => moveDown(mix(0.1125, 1, part(p, 0.5, 1, easeInOut)) - 1),
}

/** Styles of the session's parts, which appear one after another: the picture first, the top menu and START last. */
export const sessionStyles = {
  picture: (p: number) => {
    const shown = part(p, 0, 0.31, easeInOut)
    return `opacity:${shown};transform:scale(${mix(1.25, 1, shown)})`
  },
  title: (p: number) => riseIn(part(p, 0.31, 0.585, easeInOut), 1),
  timeAndLevel: (p: number) => riseIn(part(p, 0.4, 0.675, easeInOut), 0.2),
  topMenu: (p: number) => moveDown(part(p, 0.49, 0.7, easeInOut) - 1),
  start: (p: number) => moveDown(1 - part(p, 0.49, 0.7, easeInOut)),
}

export const exerciseRow = (p: number) => riseIn(easeInOut(p), 0.5)

export const bottomNavigation = (p: number) => moveDown(easeInOut(p))

/** Returns the style that moves an element down by `down` times its height. */
const moveDown = (down: number) => `transform:translateY(${(100 * down).toFixed(3)}%)`

/** Returns the style of an element that fades in while it rises by `below` times its height. */
const riseIn = (shown: number, below: number) => `opacity:${shown};${moveDown(below * (1 - shown))}`
