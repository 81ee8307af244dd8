import { expect, test } from 'vitest'
import { CLOSES_BY, closedAfter, closedAtRest } from './pictureClosing'

test.each([
  { what: 'collapses as the text scrolls', closed: 0, offset: 100, step: 100, after: 100, atRest: 100 },
  { what: 'stops at its strip', closed: 200, offset: 300, step: 100, after: CLOSES_BY, atRest: CLOSES_BY },
  { what: 'expands far from the top', closed: CLOSES_BY, offset: 900, step: -60, after: 184, atRest: 0 },
  { what: 'collapses when released', closed: 100, offset: 900, step: 20, after: 120, atRest: CLOSES_BY },
  { what: 'never covers the beginning', closed: 0, offset: 90, step: -10, after: 0, atRest: 90 },
  { what: 'stays expanded when overscrolled', closed: 0, offset: -30, step: -30, after: 0, atRest: 0 },
])('the picture $what', ({ closed, offset, step, after, atRest }) => {
  expect(closedAfter(closed, step, offset)).toBe(after)
  expect(closedAtRest(step, offset)).toBe(atRest)
})
