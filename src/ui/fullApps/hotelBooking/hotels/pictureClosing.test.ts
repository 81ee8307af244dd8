import { expect, test } from 'vitest'
import { CLOSES_BY, closedAfter, closedAtRest } from './pictureClosing'

test.each([
  { what: 'closes with the text', closed: 0, offset: 100, step: 100, after: 100, atRest: 100 },
  { what: 'stops at its strip', closed: 200, offset: 300, step: 100, after: CLOSES_BY, atRest: CLOSES_BY },
  { what: 'comes back deep in the text', closed: CLOSES_BY, offset: 900, step: -60, after: 184, atRest: 0 },
  { what: 'closes again when let go', closed: 100, offset: 900, step: 20, after: 120, atRest: CLOSES_BY },
  { what: 'never covers the beginning', closed: 0, offset: 90, step: -10, after: 0, atRest: 90 },
  { what: 'bounces at the top', closed: 0, offset: -30, step: -30, after: 0, atRest: 0 },
])('the picture $what', ({ closed, offset, step, after, atRest }) => {
  expect(closedAfter(closed, step, offset)).toBe(after)
  expect(closedAtRest(step, offset)).toBe(atRest)
})
