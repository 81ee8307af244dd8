import { easeIn, fastOutSlowIn, mix, part } from '@/toolkit/motion/curves'

export const OPENING_MS = 5500
/** The screen's height divided by the height of the frosted panel that slides up from the bottom. */
const SCREEN_TO_PANEL = 1.35
const tagLine = 'Fastest Trending News'

/** Returns the progress (0 to 1) of a part of the opening animation. `from` and `to` are in ms from its start. */
const between = (p: number, from: number, to: number, curve?: (t: number) => number) =>
  part(p * OPENING_MS, from, to, curve)

/** Zooms the full-screen picture in and out again, before the panel becomes visible. */
export const pictureMoves = (p: number) =>
  `transform:scale(${1 + 0.75 * (between(p, 0, 750) - between(p, 750, 1500))})`

/** Returns how far the panel is below its final position, as a fraction of its height. */
const panelDepth = (p: number) => mix(0.6, 0, between(p, 0, 3000))

export const panelMoves = (p: number) =>
  `opacity:${between(p, 1500, 1700)};transform:translateY(${100 * panelDepth(p)}%)`

/**
 * Moves the blurred picture in the opposite direction to the panel that contains it, so that the picture stays in place
 * on the screen. The percentage refers to the picture's height, which equals the screen's.
 */
export const blurredPictureMoves = (p: number) =>
  `transform:translateY(${(-100 * panelDepth(p)) / SCREEN_TO_PANEL}%)`

/** Slides the icon in from the left. */
export function iconMoves(p: number) {
  const shown = between(p, 2833, 3500, fastOutSlowIn)
  return `opacity:${shown};transform:translateX(${-400 * (1 - shown)}px)`
}

/** Shows the title after 3.5 s, without a transition. */
export const titleMoves = (p: number) => (between(p, 0, 3500) < 1 ? 'visibility:hidden' : '')

/** Returns the part of `tagLine` that has been typed so far. The typing gets faster towards the end. */
export const typedTagLine = (p: number) =>
  tagLine.slice(0, Math.floor(tagLine.length * between(p, 3500, OPENING_MS, easeIn)))
