import { expect, test } from 'vitest'
import { validateEmail } from './validateEmail'

test.each([
  ['ada@home', true],
  ['ada.b+jobs@my-firm.co.uk', true],
  [`ada@${'a'.repeat(255)}`, true],
  [`ada@${'a'.repeat(256)}`, false],
  ['', false],
  ['@home', false],
  ['ada@home.', false],
  ['ada@-home.com', false],
  ['ada @home.com', false],
  ['ada@home.com\n', false],
])('%j is valid: %s', (address, isValid) => {
  expect(validateEmail(address) === undefined).toBe(isValid)
})
