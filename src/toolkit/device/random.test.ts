import { expect, test } from 'vitest'
import { secureRandom, shuffled } from './random'

test('shuffling keeps every item, and random numbers stay in range', () => {
  const items = [1, 2, 3, 4, 5]
  expect(shuffled(items).sort()).toEqual(items)
  expect(shuffled(items, () => 0)).toEqual([2, 3, 4, 5, 1])
  for (let draw = 0; draw < 200; draw++) expect(secureRandom(3)).toBeLessThan(3)
})
