import { mix } from '@/toolkit/motion/curves'

/**
 * All positions in this file are the top edges of cards, in screen heights. The cards in the stack overlap: the
 * distance between them is smaller than their height.
 */
const CARD_HEIGHT = 0.5
const STEP = CARD_HEIGHT * 0.45

/** Returns a card's initial position. The last three cards are on the screen, the others above it. */
const initialPosition = (card: number) => (card > 7 ? (card - 8) * STEP : -CARD_HEIGHT - (7 - card) * STEP)
const afterFirstStage = (card: number) => initialPosition(card + (card > 7 ? 5 : 4))
const afterSecondStage = (card: number) => initialPosition(card + (card > 3 ? 9 : 8))

/** Cards move down in two stages, one per fling. `first` and `second` are a card's progress in each, from 0 to 1. */
export interface Stages {
  first: number
  second: number
}

/**
 * Returns a card's position while no card is open. The last three cards need no second stage: they leave the screen in
 * the first stage.
 */
export function positionInStack(card: number, { first, second }: Stages) {
  const position = mix(initialPosition(card), afterFirstStage(card), first)
  return card < 8 ? mix(position, afterSecondStage(card), second) : position
}

/** Returns a card's position while a card is open: the open card is at the top, and all others are off-screen. */
export const positionWhileOpen = (card: number, openCard: number) =>
  card < openCard ? -CARD_HEIGHT : card > openCard ? 1 : 0
