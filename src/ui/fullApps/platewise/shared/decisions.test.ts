import { expect, test } from 'vitest'
import { changed, extrasOffered, extrasTotal } from '../cart/cart'
import { cardMotion, opensWhenLetGo } from '../drawer/menuController'
import { momentText } from './dates'

test.each([
  ['2021-02-18T11:50:31.000000Z', '18 Feb 2021, 11:50 AM'],
  ['2026-02-05T12:05:00.000000Z', '05 Feb, 12:05 PM'],
  ['2026-03-02T00:05:00.000000Z', '12:05 AM'],
])('%s is shown as "%s"', (moment, text) => expect(momentText(moment, new Date(2026, 2, 2, 10))).toBe(text))

test.each([
  ['half-way', 0.5, 0, true],
  ['just before half-way', 0.499, 0, false],
  ['far out, with a quick swipe back', 0.9, -0.8, false],
  ['near its start, with a quick swipe outwards', 0.1, 0.8, true],
])('the drawer opens or closes if the page is released %s', (_, position, speed, opens) =>
  expect(opensWhenLetGo(position, speed)).toBe(opens),
)

test('the page shrinks early while the drawer opens, and grows steadily while it closes', () => {
  expect(cardMotion(0, 'closed', 300)).toBe('')
  expect(cardMotion(0.5, 'closed', 300)).toContain('* 150.00px)) scale(0.8000)')
  expect(cardMotion(0.5, 'open', 300)).toContain('* 150.00px)) scale(0.9000)')
})

test("extras cost their price times their quantity, which can't go below 0", () => {
  const [pizza, sandwich] = extrasOffered
  if (!pizza || !sandwich) throw new Error('no extras')
  const two = changed(changed(pizza, 1), 1)
  expect(extrasTotal([two, changed(sandwich, 1)])).toBe(370)
  expect(changed(changed(changed(two, -1), -1), -1)).toEqual(pizza)
})
