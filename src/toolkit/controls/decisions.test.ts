import { describe, expect, test } from 'vitest'
import { secureRandom, shuffled } from '@/toolkit/device/random'
import { countriesMatching } from './countries'
import { restingPage } from './Pager'
import { ratingAt } from './RatingBar'

describe('where a pager comes to rest', () => {
  test.each([
    ['a small pull', 1, 0.3, 0, 1],
    ['past the middle', 1, 0.6, 0, 2],
    ['a short flick', 1, 0.1, 0.8, 2],
    ['a flick back after a pull', 1, 0.6, -0.8, 2],
    ['beyond the last page', 3, 0.8, 1, 3],
    ['before the first', 0, -0.8, -1, 0],
  ])('%s', (_, from, pulled, speed, page) => expect(restingPage(from, pulled, speed, 4)).toBe(page))
})

test('stars are given in halves, never fewer than the least', () => {
  expect([0.01, 0.45, 0.61, 1].map((place) => ratingAt(place, 5, 1))).toEqual([1, 2.5, 3.5, 5])
})

test('countries are found by name, code and dial code', () => {
  expect(countriesMatching('zeal').map(({ code }) => code)).toEqual(['NZ'])
  expect(countriesMatching('+91').map(({ code }) => code)).toContain('IN')
  expect(countriesMatching('in').some(({ code }) => code === 'IN')).toBe(true)
  expect(countriesMatching('xyz')).toEqual([])
})

test('a shuffle keeps every item, and draws stay in range', () => {
  const items = [1, 2, 3, 4, 5]
  expect(shuffled(items).sort()).toEqual(items)
  expect(shuffled(items, () => 0)).toEqual([2, 3, 4, 5, 1])
  for (let draw = 0; draw < 200; draw++) expect(secureRandom(3)).toBeLessThan(3)
})
