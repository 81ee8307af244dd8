import { expect, test } from 'vitest'
import { ToyController } from './ToyController'
import { type ToyModel, toylists } from './toys'

const [animals, dolls, puzzle] = toylists

test.each([
  {
    name: 'the same toy twice',
    toys: [animals[0], animals[3], animals[0]],
    lines: [
      [1, 2],
      [4, 1],
    ],
  },
  { name: 'the jigsaw, which animals and dolls share', toys: [animals[7], dolls[4]], lines: [[8, 2]] },
  {
    name: 'the same toy from two categories',
    toys: [animals[6], puzzle[0]],
    lines: [
      [7, 1],
      [35, 1],
    ],
  },
])('the cart merges toys by id: $name', ({ toys, lines }) => {
  const controller = new ToyController()
  for (const toy of toys) controller.addToyToCart(toy as ToyModel)
  expect(controller.cartItems.value.map(({ toy, quantity }) => [toy.id, quantity])).toEqual(lines)
  expect(controller.totalCartItems.value).toBe(toys.length)
})

test('each category begins and ends with its own toys', () => {
  const summaries = toylists.map(
    (toys) => `${toys.length}: ${toys[0]?.price} ${toys[0]?.id}…${toys.at(-1)?.id} ${toys.at(-1)?.price}`,
  )
  expect(summaries).toEqual([
    '19: $50 1…19 $180',
    '16: $50 20…34 $180',
    '13: 70 35…47 $180',
    '13: $20 48…60 $110',
    '13: $130 61…73 $110',
  ])
})
