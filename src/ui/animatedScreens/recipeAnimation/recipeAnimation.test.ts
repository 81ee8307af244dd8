import { expect, test } from 'vitest'
import { videoCardPosition, videoCardStart } from './positions'

test.each([
  { depth: 5, start: 1.25, scale: 0.425, top: 12.5, opacity: 0 },
  { depth: 4, start: 1.35, scale: 0.54, top: 16, opacity: 0 },
  { depth: 3, start: 1.45, scale: 0.655, top: 19.5, opacity: 1 },
  { depth: 0, start: 1.75, scale: 1, top: 30, opacity: 1 },
])('a card with $depth others on top', ({ depth, start, scale, top, opacity }) => {
  expect(videoCardStart(depth).scale).toBeCloseTo(start)
  const position = videoCardPosition(depth)
  expect([position.scale, position.top]).toEqual([expect.closeTo(scale), expect.closeTo(top)])
  expect(position.opacity).toBe(opacity)
})
