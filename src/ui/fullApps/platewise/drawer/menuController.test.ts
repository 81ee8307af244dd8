import { expect, test } from 'vitest'
import { cardMotion, opensOnRelease } from './menuController'

test.each([
  ['half-way', 0.5, 0, true],
  ['just before half-way', 0.499, 0, false],
  ['far out, with a quick swipe back', 0.9, -0.8, false],
  ['near its start, with a quick swipe outwards', 0.1, 0.8, true],
])('the drawer opens or closes if the page is released %s', (_, position, speed, opens) =>
  expect(opensOnRelease(position, speed)).toBe(opens),
)

test('the page shrinks early while the drawer opens, and grows steadily while it closes', () => {
  expect(cardMotion(0, 'closed', 300)).toBe('')
  expect(cardMotion(0.5, 'closed', 300)).toContain('* 150.00px)) scale(0.8000)')
  expect(cardMotion(0.5, 'open', 300)).toContain('* 150.00px)) scale(0.9000)')
})
