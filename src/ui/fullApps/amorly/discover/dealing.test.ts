import { describe, expect, test } from 'vitest'
import { depthOf, letGo } from './dealing'

describe('a card let go', () => {
  test.each([
    ['near its place', -60, 0, 'home'],
    ['far forward', -120, 0, 'next'],
    ['far back', 120, 0, 'previous'],
    ['with a flick', -20, -0.8, 'next'],
    ['far out, but flicked towards its place', -200, 0.8, 'home'],
  ])('%s', (_, x, speed, lands) => {
    expect(letGo(x, speed, 300)).toBe(lands)
  })
})

test('a throw leaves the pile where it is, whichever way: nothing jumps', () => {
  const pulled = 0.4
  for (const place of [1, 2, 3])
    expect(depthOf(place - 1, 4, { pulled: 0, late: 1 - pulled })).toBeCloseTo(
      depthOf(place, 4, { pulled, late: 0 }),
    )
  // The card before, from the end of the ring, comes out in front; the others move one back.
  const [before, after] = [
    { pulled: -pulled, late: 0 },
    { pulled: 0, late: pulled - 1 },
  ]
  for (const place of [3, 1, 2])
    expect(depthOf((place + 1) % 4, 4, after)).toBeCloseTo(depthOf(place, 4, before))
})
