/** Above this speed, in px/ms, even a short swipe throws the card away. */
const MIN_FLICK_SPEED = 0.3
/** How far a slower swipe has to drag the card to throw it away, as a fraction of the card's width. */
const MIN_DISTANCE = 0.35

/** Returns which card is in front after the front card was released `x` px from its place. `speed` is in px/ms. */
export function frontAfterSwipe(x: number, speed: number, width: number): 'next' | 'previous' | 'current' {
  const isFlick = Math.abs(speed) > MIN_FLICK_SPEED
  if (isFlick && Math.sign(speed) !== Math.sign(x)) return 'current'
  if (!isFlick && Math.abs(x) < width * MIN_DISTANCE) return 'current'
  return x < 0 ? 'next' : 'previous'
}

interface PileState {
  /** How far the front card is dragged off screen, from 0 to 1. Negative if the swipe leads to the previous card. */
  dragged: number
  /** How far each card still has to move forward in the pile after a swipe, from 1 to 0. Negative if it moves back. */
  lag: number
}

/**
 * Returns a card's depth in the pile: 0 for the front card, 1 for the card right behind it. During a swipe to the next
 * card, the cards behind the front card move forward. During a swipe to the previous card, that card moves to the
 * front, and the others move further back.
 */
export function depthOf(pileIndex: number, count: number, { dragged, lag }: PileState) {
  if (pileIndex === 0) return Math.abs(lag)
  if (dragged < 0 && pileIndex === count - 1) return 1 + dragged
  return pileIndex - dragged + lag
}
