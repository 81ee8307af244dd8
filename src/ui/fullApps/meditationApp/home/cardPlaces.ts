import { mix } from '@/toolkit/motion/curves'

/**
 * All positions in this file are the top edges of cards, in screen heights. The cards in the stack overlap: the
 * distance between them is smaller than their height.
 */
const CARD_HEIGHT = 0.5
const STEP = CARD_HEIGHT * 0.45

/** Returns a card's initial position. The last three cards are on the screen, the others above it. */
const begin = (card: number) => (card > 7 ? (card - 8) * STEP : -CARD_HEIGHT - (7 - card) * STEP)
const afterFirstStage = (card: number) => begin(card + (card > 7 ? 5 : 4))
const afterSecondStage = (card: number) => begin(card + (card > 3 ? 9 : 8))

/** A card's progress, from 0 to 1, in each of the two stages in which it moves down. */
export interface Stages {
  first: number
  second: number
}

/**
 * Returns a card's position while no card is open. The last three cards need no second stage: they leave the screen in
 * the first stage.
 */
export function placeInStack(card: number, { first, second }: Stages) {
  const place = mix(begin(card), afterFirstStage(card), first)
  return card < 8 ? mix(place, afterSecondStage(card), second) : place
}

/** Returns a card's position while a card is open: the open card is at the top, and all others are off-screen. */
export const placeBesideOpened = (card: number, opened: number) =>
  card < opened ? -CARD_HEIGHT : card > opened ? 1 : 0
