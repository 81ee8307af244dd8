import { mix } from '@/toolkit/motion/curves'

/** All places are tops of cards, in heights of the screen. Cards are half a screen high and stand less than that apart. */
const CARD_HEIGHT = 0.5
const STEP = CARD_HEIGHT * 0.45

/** At first the last three cards are on the screen, the others above it. */
const begin = (card: number) => (card > 7 ? (card - 8) * STEP : -CARD_HEIGHT - (7 - card) * STEP)
const afterFirstStage = (card: number) => begin(card + (card > 7 ? 5 : 4))
const afterSecondStage = (card: number) => begin(card + (card > 3 ? 9 : 8))

/** How far a card has come on its way down, 0 to 1 each. */
export interface Stages {
  first: number
  second: number
}

/** Where a card of the closed stack stands. The last three cards have left the screen with their first stage. */
export function placeInStack(card: number, { first, second }: Stages) {
  const place = mix(begin(card), afterFirstStage(card), first)
  return card < 8 ? mix(place, afterSecondStage(card), second) : place
}

/** Where a card makes room for the opened one, which takes the top of the screen. */
export const placeBesideOpened = (card: number, opened: number) =>
  card < opened ? -CARD_HEIGHT : card > opened ? 1 : 0
