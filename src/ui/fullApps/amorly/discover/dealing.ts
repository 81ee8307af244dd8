/** px/ms; a quicker flick throws a card however short the way. */
const FLICK = 0.3
/** The share of its own width that a card has to be pulled to stay gone without a flick. */
const FAR = 0.35

/** What becomes of a card let go `x` px from its place; `speed` in px/ms. */
export function letGo(x: number, speed: number, width: number): 'next' | 'previous' | 'home' {
  const flicked = Math.abs(speed) > FLICK
  if (flicked && Math.sign(speed) !== Math.sign(x)) return 'home'
  if (!flicked && Math.abs(x) < width * FAR) return 'home'
  return x < 0 ? 'next' : 'previous'
}

interface Dealt {
  /** How far the front card has been pulled out of sight, 0 to 1; below 0 while it goes back to the one before. */
  pulled: number
  /** How far the pile still has to move after a throw, 1 to 0; below 0 after one back. */
  late: number
}

/**
 * How deep a card lies: 0 in front, 1 right behind. Pulled forward, the front card draws the pile up after it; pulled
 * back, it uncovers the card before it, which comes out of the pile.
 */
export function depthOf(place: number, count: number, { pulled, late }: Dealt) {
  if (place === 0) return Math.abs(late)
  if (pulled < 0 && place === count - 1) return 1 + pulled
  return place - pulled + late
}
