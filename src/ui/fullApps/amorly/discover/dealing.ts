/** A swipe faster than this, in px/ms, throws the card away, however short it is. */
const FLICK = 0.3
/** How far a slower swipe has to drag the card to throw it away, as a fraction of the card's width. */
const FAR = 0.35

/** Returns whether a card released `x` px from its place is thrown away or springs back. `speed` is in px/ms. */
export function letGo(x: number, speed: number, width: number): 'next' | 'previous' | 'home' {
  const flicked = Math.abs(speed) > FLICK
  if (flicked && Math.sign(speed) !== Math.sign(x)) return 'home'
  if (!flicked && Math.abs(x) < width * FAR) return 'home'
  return x < 0 ? 'next' : 'previous'
}

interface Dealt {
  /** How far the front card is dragged off screen, from 0 to 1. Negative if the swipe leads to the previous card. */
  pulled: number
  /** After a swipe: how far the pile still has to move up, from 1 to 0. Negative if it has to move down. */
  late: number
}

/**
 * Returns a card's depth in the pile: 0 for the front card, 1 for the card right behind it. During a swipe to the next
 * card, the whole pile moves up. During a swipe to the previous card, that card moves to the front, and the others move
 * deeper.
 */
export function depthOf(place: number, count: number, { pulled, late }: Dealt) {
  if (place === 0) return Math.abs(late)
  if (pulled < 0 && place === count - 1) return 1 + pulled
  return place - pulled + late
}
