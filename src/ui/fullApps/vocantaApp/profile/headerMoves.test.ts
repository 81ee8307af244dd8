import { expect, test } from 'vitest'
import { headerMoves, shrinkAt } from './headerMoves'

test('the header shrinks while scrolling, grows when pulled down, and is full-size if nothing can scroll', () => {
  const looks = [
    [0, 100, 0.2],
    [100, 100, 0.6],
    [-25, 100, 0.1],
    [-90, 100, 0],
    [400, 100, 1],
    [0, 0, 0],
    [-30, 0, 0],
  ] as const
  for (const [scrolled, room, shrink] of looks) expect(shrinkAt(scrolled, room)).toBeCloseTo(shrink)
  expect(headerMoves(0)).toEqual({
    photo: 'transform:translateX(3px) scale(1)',
    texts: 'transform:translateY(0px)',
    page: 'transform:translateY(0px)',
  })
})
