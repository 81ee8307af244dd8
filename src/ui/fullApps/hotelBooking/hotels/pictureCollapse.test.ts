import { expect, test } from 'vitest'
import { collapsedAfter, collapsedAtRest, MAX_COLLAPSE } from './pictureCollapse'

test.each([
  { what: 'collapses as the text scrolls', before: 0, offset: 100, step: 100, after: 100, atRest: 100 },
  { what: 'leaves a strip', before: 200, offset: 300, step: 100, after: MAX_COLLAPSE, atRest: MAX_COLLAPSE },
  { what: 'expands far from the top', before: MAX_COLLAPSE, offset: 900, step: -60, after: 184, atRest: 0 },
  { what: 'collapses when released', before: 100, offset: 900, step: 20, after: 120, atRest: MAX_COLLAPSE },
  { what: 'never covers the beginning', before: 0, offset: 90, step: -10, after: 0, atRest: 90 },
  { what: 'stays expanded when overscrolled', before: 0, offset: -30, step: -30, after: 0, atRest: 0 },
])('the picture $what', ({ before, offset, step, after, atRest }) => {
  expect(collapsedAfter(before, step, offset)).toBe(after)
  expect(collapsedAtRest(step, offset)).toBe(atRest)
})
