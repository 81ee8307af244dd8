import { expect, test } from 'vitest'
import { momentText } from './dates'

test.each([
  ['2021-02-18T11:50:31.000000Z', '18 Feb 2021, 11:50 AM'],
  ['2026-02-05T12:05:00.000000Z', '05 Feb, 12:05 PM'],
  ['2026-03-02T00:05:00.000000Z', '12:05 AM'],
])('%s is shown as "%s"', (moment, text) => expect(momentText(moment, new Date(2026, 2, 2, 10))).toBe(text))
