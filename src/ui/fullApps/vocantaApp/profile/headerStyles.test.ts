import { expect, test } from 'vitest'
import { headerStyles, shrinkAt } from './headerStyles'

test('the header shrinks while scrolling, grows when pulled down, and is full-size if nothing can scroll', () => {
  const cases = [
    [0, 100, 0.2],
    [100, 100, 0.6],
    [-25, 100, 0.1],
    [-90, 100, 0],
    [400, 100, 1],
    [0, 0, 0],
    [-30, 0, 0],
  ] as const
  for (const [scrolled, maxScroll, shrink] of cases) expect(shrinkAt(scrolled, maxScroll)).toBeCloseTo(shrink)
  expect(headerStyles(0)).toEqual({
    photo: 'transform:translateX(3px) scale(1)',
    texts: 'transform:translateY(0px)',
    page: 'transform:translateY(0px)',
  })
})
