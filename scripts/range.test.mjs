import { expect, test } from 'vitest'
import { rangeOf } from './range.mjs'

test.each([
  ['bytes=0-', { start: 0, end: 99 }],
  ['bytes=0-0', { start: 0, end: 0 }],
  ['bytes=90-200', { start: 90, end: 99 }],
  ['bytes=-30', { start: 70, end: 99 }],
  ['bytes=-300', { start: 0, end: 99 }],
  ['bytes=100-', 'beyond'],
  ['bytes=-0', 'beyond'],
  ['bytes=5-2', undefined],
  ['bytes=0-1,5-6', undefined],
  ['bytes=-', undefined],
  [null, undefined],
])('%s of a file of 100 bytes', (header, part) => {
  expect(rangeOf(header, 100)).toEqual(part)
})

test('every range is beyond the end of an empty file', () => {
  expect(rangeOf('bytes=0-', 0)).toBe('beyond')
  expect(rangeOf('bytes=-5', 0)).toBe('beyond')
})
