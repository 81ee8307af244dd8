import { easeInOut, mix, part } from '@/toolkit/motion/curves'

/** Opening: the day plan's captions fade and the bar's row leaves upwards; then the bar grows over the screen. */
export const toSession = {
  captions: (p: number) => (p > 0.5 ? 'visibility:hidden' : `opacity:${1 - part(p, 0, 0.5, easeInOut)}`),
  topRow: (p: number) => (p > 0.5 ? 'visibility:hidden' : moved(-1.5 * part(p, 0, 0.5, easeInOut))),
  /** As tall as the screen; what is not yet grown stands above its edge. */
  bar: (p: number) => moved(mix(0.1125, 1, part(p, 0.5, 1, easeInOut)) - 1),
}

/** The session builds itself up, from its picture to the menus at both edges. */
export const sessionEntry = {
  picture: (p: number) => {
    const shown = part(p, 0, 0.31, easeInOut)
    return `opacity:${shown};transform:scale(${mix(1.25, 1, shown)})`
  },
  title: (p: number) => risen(part(p, 0.31, 0.585, easeInOut), 1),
  timeAndLevel: (p: number) => risen(part(p, 0.4, 0.675, easeInOut), 0.2),
  topMenu: (p: number) => moved(part(p, 0.49, 0.7, easeInOut) - 1),
  start: (p: number) => moved(1 - part(p, 0.49, 0.7, easeInOut)),
}

export const exerciseRow = (p: number) => risen(easeInOut(p), 0.5)

export const bottomNavigation = (p: number) => moved(easeInOut(p))

/** Down by a share of the element's own height. */
const moved = (down: number) => `transform:translateY(${(100 * down).toFixed(3)}%)`

/** Fading in while coming up from `below`, a share of its own height. */
const risen = (shown: number, below: number) => `opacity:${shown};${moved(below * (1 - shown))}`
