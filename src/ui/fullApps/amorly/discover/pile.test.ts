import { describe, expect, test } from 'vitest'
import { depthOf, frontAfterSwipe } from './pile'

describe('a released card', () => {
  test.each([
    ['near its place', -60, 0, 'current'],
    ['far towards the next card', -120, 0, 'next'],
    ['far towards the previous card', 120, 0, 'previous'],
    ['with a flick', -20, -0.8, 'next'],
    ['far from its place, but flicked back towards it', -200, 0.8, 'current'],
  ])('%s', (_, x, speed, front) => {
    expect(frontAfterSwipe(x, speed, 300)).toBe(front)
  })
})

test("the pile doesn't jump when a card is thrown, in either direction", () => {
  const dragged = 0.4
  for (const index of [1, 2, 3])
    expect(depthOf(index - 1, 4, { dragged: 0, lag: 1 - dragged })).toBeCloseTo(
      depthOf(index, 4, { dragged, lag: 0 }),
    )
  // After a swipe to the previous card, that card (here the last one) is in front, and the others are one place deeper.
  const [before, after] = [
    { dragged: -dragged, lag: 0 },
    { dragged: 0, lag: dragged - 1 },
  ]
  for (const index of [3, 1, 2])
    expect(depthOf((index + 1) % 4, 4, after)).toBeCloseTo(depthOf(index, 4, before))
})
