import { expect, test } from 'vitest'
import { type CardDetails, deal, type Hand, handOf, strength } from './cards'
import { determineWinner, getCardsRank } from './rules'

const values: Record<string, CardDetails['value']> = {
  2: 'two',
  3: 'three',
  4: 'four',
  5: 'five',
  9: 'nine',
  J: 'jack',
  Q: 'queen',
  K: 'king',
  A: 'ace',
  '*': 'joker1',
}
const suits = { s: 'spades', h: 'hearts', d: 'diamonds', c: 'clubs' } as const

/** `'Qs Ks As'`: queen, king and ace of spades. */
const hand = (cards: string) =>
  cards.split(' ').map(([value = '', suit]) => ({
    value: values[value],
    suit: suits[suit as keyof typeof suits],
  })) as unknown as Hand

test.each([
  ['9s 9h 9d', 'triple'],
  ['Qs Ks As', 'realSequence'],
  ['Qs Ks Ah', 'sequence'],
  ['2s 3h As', 'sequence'],
  ['2s 3s As', 'realSequence'],
  ['Ks Ah *s', 'sequence'],
  ['2s 4s As', 'color'],
  ['2s 2h As', 'double'],
  ['2s Ah Ad', 'double'],
  ['2s 4h As', 'highCard'],
])('%s is a %s', (cards, rank) => expect(getCardsRank(hand(cards))).toBe(rank))

test.each([
  ['Ks Ah Ad', '2s 4s 5s', 'You'],
  ['3s 4h 5s', '2s 9s As', 'Computer'],
  ['5s 5h Ad', '2s 9h 9d', 'You'],
  ['9s 9c Ad', '2s 9h 9d', 'BothWinner'],
  ['2s 9h Kd', '3s 9h Kd', 'You'],
  ['2s 9h Kd', '2c 9d Kh', 'BothWinner'],
  ['Js Qh Kd', '2c 3d Ah', 'You'],
  ['Qs Kh Ad', '2c 3d Ah', 'Computer'],
  ['9s 9h 9d', '5s 5h 5d', 'Computer'],
])('computer %s, you %s: %s', (computer, you, winner) =>
  expect(determineWinner(hand(computer), hand(you))).toBe(winner),
)

test('six different cards are dealt alternately, and each hand is sorted by strength', () => {
  const last = deal((end) => end - 1)
  expect(new Set(last.map((card) => `${card.suit} ${card.value}`)).size).toBe(6)
  expect(last[0]).toEqual({ suit: 'joker', value: 'joker2' })
  expect(handOf('computer', last).map(strength)).toEqual([10, 12, 14])
  expect(handOf('you', last).map(strength)).toEqual([9, 11, 13])
})
