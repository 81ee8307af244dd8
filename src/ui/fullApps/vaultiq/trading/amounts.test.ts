import { expect, test } from 'vitest'
import { amountProblem, convertAmount } from './amounts'

test.each([
  ['', 50, '0.0'],
  ['   ', 50, '0.0'],
  ['12.5', 50, '625.0'],
  ['2.2', 90, '198.00000000000003'],
  [' 12 ', 10, '120.0'],
  ['1.', 50, '50.0'],
  ['1e21', 1, '1e+21'],
  ['.', 50, undefined],
  ['1.2.3', 50, undefined],
  ['1,5', 50, undefined],
  ['ten', 50, undefined],
])('%j at a rate of %d is %s', (amount, rate, naira) => {
  expect(convertAmount(amount, rate)).toBe(naira)
})

test.each([
  ['', 'Enter BTC Sell Amount'],
  ['1,5', 'Enter BTC Sell Amount'],
  ['9.99', 'Minimum $10.0 Trade Amount is accepted'],
  ['-20', 'Minimum $10.0 Trade Amount is accepted'],
  ['10', undefined],
])('a trade of %j dollars: %s', (dollars, problem) => {
  expect(amountProblem(dollars, 'BTC Sell')).toBe(problem)
})
