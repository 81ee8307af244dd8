import { expect, test } from 'vitest'
import { validateEmail, validateMobile } from './checks'
import { setStatuswithSplit, statusColor } from './texts'

const [green, orange, blue, red] = ['#00d285', '#ff9033', '#2e81ff', '#d32f2f']

test.each([
  ['Completed', green],
  ['Payment SUCCESSFUL', green],
  ['pending', orange],
  ['Received', orange],
  ['SHIPPED', blue],
  ['Rejected', red],
  ['Cancelled / Timed Out', red],
  ['CANCEL', green],
  ['', green],
])('the colour of the status "%s" is %s', (status, color) => {
  expect(statusColor(status)).toBe(color)
})

test('a status is split into capitalised words', () => {
  expect(setStatuswithSplit('wallet_TOPUP')).toBe('Wallet Topup')
})

test.each([
  ['ada@mail.example', true],
  ['"ada okoro"@mail.example', true],
  ['ada@[10.0.0.1]', true],
  ['ada@mail.example ', false],
  ['ada@mail.e', false],
  ['ada mail.example', false],
])('"%s" is an e-mail address: %s', (value, valid) => {
  expect(validateEmail(value) === undefined).toBe(valid)
})

test.each([
  ['123456789', false],
  ['1234567890', true],
  ['  12345678901234  ', true],
  ['123456789012345', false],
])('"%s" is a mobile number: %s', (value, valid) => {
  expect(validateMobile(value) === undefined).toBe(valid)
})
