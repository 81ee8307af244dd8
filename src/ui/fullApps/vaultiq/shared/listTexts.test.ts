import { afterEach, expect, test, vi } from 'vitest'
import { initials } from './initials'
import { age, relativeDate } from './RelativeDateFormat'

afterEach(() => {
  vi.useRealTimers()
})

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

test.each([
  [-HOUR, '1 sec ago'],
  [0, '1 sec ago'],
  [999, '0 sec ago'],
  [MINUTE - 1, '59 sec ago'],
  [MINUTE, '1 min ago'],
  [45 * MINUTE - 1, '44 min ago'],
  [45 * MINUTE, '0 hour ago'],
  [3.2 * HOUR, '3 hour ago'],
  [DAY, 'yesterday'],
  [2 * DAY, '2 Days ago'],
  [30 * DAY, '1 month ago'],
  [336 * DAY - 1, '11 month ago'],
  [340 * DAY, '24 Jan'],
  [400 * DAY, '25/11/2025'],
])('%d ms ago is shown as "%s"', (elapsed, text) => {
  const now = new Date(2026, 11, 30, 12)
  vi.useFakeTimers({ now })
  expect(relativeDate(new Date(now.getTime() - elapsed))).toBe(text)
})

test('a date is parsed by its pattern, and an invalid one is returned unchanged', () => {
  expect(age('2021-01-27 07:04:13')).toBe('27/01/2021')
  expect(age('06-04-2020 02:58:57', 'dd-MM-yyyy hh:mm:ss')).toBe('06/04/2020')
  expect(age('soon')).toBe('soon')
})

test.each([
  ['Wrist Watch', 'WW'],
  ['Top Cryptocurrency Gainers', 'TC'],
  ['watch', 'WA'],
  [' a  bee ', 'AB'],
  ['x', 'X'],
  ['', ''],
])('the initials of "%s" are "%s"', (title, letters) => expect(initials(title)).toBe(letters))
