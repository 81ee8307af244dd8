import { easeIn, fastOutSlowIn, mix, part } from '@/toolkit/motion/curves'

export const OPENING_MS = 5500
/** The panel's height goes so many times into that of the screen. */
const SCREEN_TO_PANEL = 1.35
const tagLine = 'Fastest Trending News'

/** How much of the opening has gone between two moments in ms. */
const between = (p: number, from: number, to: number, curve?: (t: number) => number) =>
  part(p * OPENING_MS, from, to, curve)

/** The picture grows and shrinks back; only then the panel shows, half-way up already. */
export const pictureMoves = (p: number) =>
  `transform:scale(${1 + 0.75 * (between(p, 0, 750) - between(p, 750, 1500))})`

/** How far below its place the panel is, in heights of the panel. */
const panelDepth = (p: number) => mix(0.6, 0, between(p, 0, 3000))

export const panelMoves = (p: number) =>
  `opacity:${between(p, 1500, 1700)};transform:translateY(${100 * panelDepth(p)}%)`

/** What shows through the panel stays where it is: it is as high as the screen, and moves against the panel. */
export const frostMoves = (p: number) => `transform:translateY(${(-100 * panelDepth(p)) / SCREEN_TO_PANEL}%)`

/** Slides in from the left. */
export function iconMoves(p: number) {
  const shown = between(p, 2833, 3500, fastOutSlowIn)
  return `opacity:${shown};transform:translateX(${-400 * (1 - shown)}px)`
}

/** Is there at once. */
export const titleMoves = (p: number) => (between(p, 0, 3500) < 1 ? 'visibility:hidden' : '')

/** Typed letter by letter, faster towards its end. */
export const typed = (p: number) =>
  tagLine.slice(0, Math.floor(tagLine.length * between(p, 3500, OPENING_MS, easeIn)))
