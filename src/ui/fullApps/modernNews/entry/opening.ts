import { easeIn, fastOutSlowIn, mix, part } from '@/toolkit/motion/curves'

export const OPENING_MS = 5500
/** The screen's height divided by the panel's. */
const SCREEN_TO_PANEL = 1.35
const tagLine = 'Fastest Trending News'

/** Returns the progress, from 0 to 1, between two moments of the opening in ms. */
const between = (p: number, from: number, to: number, curve?: (t: number) => number) =>
  part(p * OPENING_MS, from, to, curve)

/** Enlarges the picture and shrinks it back. Only then does the panel appear, already half-way up. */
export const pictureMoves = (p: number) =>
  `transform:scale(${1 + 0.75 * (between(p, 0, 750) - between(p, 750, 1500))})`

/** Returns how far the panel is below its final position, as a fraction of its height. */
const panelDepth = (p: number) => mix(0.6, 0, between(p, 0, 3000))

export const panelMoves = (p: number) =>
  `opacity:${between(p, 1500, 1700)};transform:translateY(${100 * panelDepth(p)}%)`

/**
 * Moves the blurred picture opposite to the panel around it, so that it stays in place on the screen. The percentages
 * refer to the picture's height, which is the screen's.
 */
export const frostMoves = (p: number) => `transform:translateY(${(-100 * panelDepth(p)) / SCREEN_TO_PANEL}%)`

/** Slides the icon in from the left. */
export function iconMoves(p: number) {
  const shown = between(p, 2833, 3500, fastOutSlowIn)
  return `opacity:${shown};transform:translateX(${-400 * (1 - shown)}px)`
}

/** Shows the title after 3.5 s, without a transition. */
export const titleMoves = (p: number) => (between(p, 0, 3500) < 1 ? 'visibility:hidden' : '')

/** Returns the part of `tagLine` that is typed so far. The typing gets faster towards the end. */
export const typed = (p: number) =>
  tagLine.slice(0, Math.floor(tagLine.length * between(p, 3500, OPENING_MS, easeIn)))
