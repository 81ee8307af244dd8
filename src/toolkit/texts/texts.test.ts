import { expect, test, vi } from 'vitest'
import { addDays, formatDate, formatDuration, parseDate } from './dates'
import { formatDecimal, parseDecimal } from './numbers'

test.each([
  [5, '5.0'],
  [-0.5, '-0.5'],
  [1.1 * 180, '198.00000000000003'],
  [1e21, '1e+21'],
])('%d is formatted as "%s"', (value, text) => expect(formatDecimal(value)).toBe(text))

test.each([
  [' 12.50 ', 12.5],
  ['1.', 1],
  ['.5', 0.5],
  ['-2e3', -2000],
  ['', undefined],
  ['.', undefined],
  ['1.2.3', undefined],
  ['1,5', undefined],
  ['0x10', undefined],
])('"%s" is parsed as %s', (text, value) => expect(parseDecimal(text)).toBe(value))

test.each([
  [0, 'EEEE, d MMMM yyyy', 'Monday, 2 March 2026'],
  [0, 'MMM d, y hh:mm:ss a', 'Mar 2, 2026 12:05:09 AM'],
  [12, 'EEE dd/MM/yy h:mm a', 'Mon 02/03/26 12:05 PM'],
  [13, 'HH:mm', '13:05'],
])('a date at %d:05, formatted by %s', (hours, pattern, text) =>
  expect(formatDate(new Date(2026, 2, 2, hours, 5, 9), pattern)).toBe(text),
)

test('dates are parsed by their pattern, and invalid ones rejected', () => {
  expect(parseDate('27-01-2021 13:04:05', 'dd-MM-yyyy hh:mm:ss')).toEqual(new Date(2021, 0, 27, 13, 4, 5))
  expect(parseDate('2021-02-18T11:50:31', 'yyyy-MM-ddTHH:mm:ss')).toEqual(new Date(2021, 1, 18, 11, 50, 31))
  for (const text of ['2026-02-30', '2026-13-01', '2026-02', 'today'])
    expect(parseDate(text, 'yyyy-MM-dd')).toBeUndefined()
})

test('adding days counts calendar days, even when the clocks change', () => {
  vi.stubEnv('TZ', 'Europe/Berlin')
  expect(addDays(new Date(2026, 2, 28, 23, 30), 2)).toEqual(new Date('2026-03-29T22:00Z'))
  expect(addDays(new Date(2026, 0, 1), -1)).toEqual(new Date(2025, 11, 31))
})

test.each([
  [0, '00:00'],
  [209.9, '03:29'],
  [3723, '1:02:03'],
  [-5.5, '00:05'],
])('%d s are formatted as %s', (seconds, text) => expect(formatDuration(seconds)).toBe(text))
