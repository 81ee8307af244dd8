import { expect, test } from 'vitest'
import { positionInStack, positionWhileOpen, type Stages } from './cardPositions'

const cards = Array.from({ length: 11 }, (_, card) => card)

/** Returns the cards on the screen, each with its distance from the top in screen heights. */
const onScreen = (stages: (card: number) => Stages) =>
  cards
    .map((card) => [card, Number(positionInStack(card, stages(card)).toFixed(3))] as const)
    .filter(([, top]) => top > -0.5 && top < 1)

const first = [4, 5, 6, 7] as const
test.each<[string, (card: number) => Stages, (readonly [number, number])[]]>([
  [
    'at first',
    () => ({ first: 0, second: 0 }),
    [
      [8, 0],
      [9, 0.225],
      [10, 0.45],
    ],
  ],
  [
    'after one sweep down',
    () => ({ first: 1, second: 0 }),
    first.map((card, index) => [card, index * 0.225]),
  ],
  [
    'after two sweeps down',
    () => ({ first: 1, second: 1 }),
    first.map((card, index) => [card - 4, index * 0.225]),
  ],
  // Sweeping back up doesn't reverse the first stage of cards 0 to 3, as they are above the screen either way.
  [
    'after sweeping back up',
    (card) => ({ first: card < 4 ? 1 : 0, second: 0 }),
    [
      [8, 0],
      [9, 0.225],
      [10, 0.45],
    ],
  ],
])('the cards on the screen %s', (_, stages, expected) => {
  expect(onScreen(stages)).toEqual(expected.map(([card, top]) => [card, Number(top.toFixed(3))]))
})

test('the open card is at the top, and all others are off-screen', () => {
  expect([4, 5, 6].map((card) => positionWhileOpen(card, 5))).toEqual([-0.5, 0, 1])
})
