import { expect, test } from 'vitest'
import { checkInternet } from './checkInternet'

test.each([
  [true, 'wifi', true],
  [true, 'cellular', true],
  [true, 'unknown', true],
  [true, undefined, true],
  [true, 'ethernet', false],
  [true, 'none', false],
  [false, 'wifi', false],
  [false, undefined, false],
])('online %s by %s: %s', (onLine, type, connected) => {
  expect(checkInternet({ onLine, connection: { type } })).toBe(connected)
})
