import { describe, expect, test } from 'vitest'
import { depthOf, letGo } from './dealing'

describe('a released card', () => {
  test.each([
    ['near its place', -60, 0, 'home'],
    ['far towards the next card', -120, 0, 'next'],
    ['far towards the previous card', 120, 0, 'previous'],
    ['with a flick', -20, -0.8, 'next'],
    ['far from its place, but flicked back towards it', -200, 0.8, 'home'],
  ])('%s', (_, x, speed, lands) => {
    expect(letGo(x, speed, 300)).toBe(lands)
  })
})

test("the pile doesn't jump when a card is thrown, in either direction", () => {
  const pulled = 0.4
  for (const place of [1, 2, 3])
    expect(depthOf(place - 1, 4, { pulled: 0, late: 1 - pulled })).toBeCloseTo(
      depthOf(place, 4, { pulled, late: 0 }),
    )
  // After a swipe to the previous card, that card (here the last one) is in front, and the others are one place deeper.
  const [before, after] = [
    { pulled: -pulled, late: 0 },
    { pulled: 0, late: pulled - 1 },
  ]
  for (const place of [3, 1, 2])
    expect(depthOf((place + 1) % 4, 4, after)).toBeCloseTo(depthOf(place, 4, before))
})
