import type { RandomSource } from '@/toolkit/device/random'

/** From weakest to strongest. */
const values = [
  'two',
  'three',
  'four',
  'five',
  'six',
  'seven',
  'eight',
  'nine',
  'ten',
  'jack',
  'queen',
  'king',
  'ace',
  'joker1',
  'joker2',
] as const
const suits = ['spades', 'hearts', 'diamonds', 'clubs', 'joker'] as const

export interface CardDetails {
  readonly value: (typeof values)[number]
  readonly suit: (typeof suits)[number]
}

export const strength = (card: CardDetails) => values.indexOf(card.value)

/** Three cards, from weakest to strongest. */
export type Hand = readonly [CardDetails, CardDetails, CardDetails]
type Side = 'computer' | 'you'

/** Deals six cards from a full deck. Each of its five suits has all values, including both jokers. */
export function deal(random: RandomSource): readonly CardDetails[] {
  const deckCards = suits.flatMap((suit) => values.map((value) => ({ suit, value })))
  return Array.from({ length: 6 }, () => deckCards.splice(random(deckCards.length), 1)).flat()
}

/** Returns one side's cards. They are dealt alternately, starting with the computer. */
export const cardsOf = (side: Side, dealtCards: readonly CardDetails[]) =>
  dealtCards.filter((_, index) => index % 2 === (side === 'computer' ? 0 : 1))

export const handOf = (side: Side, dealtCards: readonly CardDetails[]) =>
  cardsOf(side, dealtCards).sort((a, b) => strength(a) - strength(b)) as readonly CardDetails[] as Hand
