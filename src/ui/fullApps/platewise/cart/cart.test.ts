import { expect, test } from 'vitest'
import { changeQuantity, extrasOffered, extrasTotal } from './cart'

test("extras cost their price times their quantity, which can't go below 0", () => {
  const [pizza, sandwich] = extrasOffered
  if (!pizza || !sandwich) throw new Error('no extras')
  const two = changeQuantity(changeQuantity(pizza, 1), 1)
  expect(extrasTotal([two, changeQuantity(sandwich, 1)])).toBe(370)
  expect(changeQuantity(changeQuantity(changeQuantity(two, -1), -1), -1)).toEqual(pizza)
})
