import { expect, test } from 'vitest'
import { changed, extrasOffered, extrasTotal } from './cart'

test("extras cost their price times their quantity, which can't go below 0", () => {
  const [pizza, sandwich] = extrasOffered
  if (!pizza || !sandwich) throw new Error('no extras')
  const two = changed(changed(pizza, 1), 1)
  expect(extrasTotal([two, changed(sandwich, 1)])).toBe(370)
  expect(changed(changed(changed(two, -1), -1), -1)).toEqual(pizza)
})
