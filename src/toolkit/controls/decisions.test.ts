import { describe, expect, test } from 'vitest'
import { calendarDays, dayByKey, rangeWith } from './calendarDays'
import { countriesMatching } from './countries'
import { restingPage } from './pager/restingPage'
import { ratingAt } from './RatingBar'
import { bubbleOffsets, moveThumb, nextValue, thumbFor, valueAt } from './sliderValues'
import { restingRow } from './slidingRow/restingRow'
import { settling } from './wheel/settling'
import { settled, UNZOOMED, zoomed } from './zoom/view'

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

describe('where a sliding row comes to rest', () => {
  test.each([
    ['less than half of the actions revealed', 60, 0, 'closed'],
    ['more than half of the actions revealed', 110, 0, 'open'],
    ['a flick that reveals the actions', 30, 1, 'open'],
    ['a flick that hides the actions', 190, -1, 'closed'],
    ['a short pull out of the list', -100, 0, 'closed'],
    ['a long pull out of the list', -200, 0, 'gone'],
    ['a flick out of the list', -30, -1, 'gone'],
    ['a long pull out, then a flick back', -200, 1, 'closed'],
  ])('%s', (_, position, speed, state) => expect(restingRow(position, speed, 200, 400)).toBe(state))
})

test('zooming keeps the point under the fingers in place, and leaves no needless empty space', () => {
  const zoomedIn = zoomed(UNZOOMED, 2, { x: 50, y: -20 })
  expect(zoomedIn).toEqual({ x: -50, y: 20, scale: 2 })
  // If the fingers also move to the side while they pinch, the picture moves with them.
  expect(zoomed(zoomedIn, 4, { x: 50, y: -20 }, { x: 60, y: -20 })).toEqual({ x: -140, y: 60, scale: 4 })
  const box = { x: 400, y: 800 }
  // The zoomed picture is twice as wide as its box, but still not as tall.
  expect(settled({ x: 500, y: 90, scale: 2 }, box, { x: 400, y: 300 })).toEqual({ x: 200, y: 0, scale: 2 })
  expect(settled({ x: 30, y: 0, scale: 0.8 }, box, { x: 400, y: 300 })).toEqual(UNZOOMED)
})

test('a released wheel stops where its speed takes it, but never between items or beyond the last one', () => {
  expect(settling(4.3, 0, 10)).toEqual({ row: 4, duration: 200 })
  expect(settling(4.3, 0.01, 10)).toEqual({ row: 7, duration: expect.closeTo(810) })
  expect(settling(8, 0.05, 10).row).toBe(9)
  expect(settling(8, 0.01).row).toBe(11)
})

test('a rating is rounded up to half or whole stars, and never below the minimum', () => {
  expect([0.01, 0.45, 0.61, 1].map((position) => ratingAt(position, 5, 1))).toEqual([1, 2.5, 3.5, 5])
  expect([0, 0.45, 0.61].map((position) => ratingAt(position, 5, 0, 1))).toEqual([0, 3, 4])
})

test('the bubbles above the thumbs of a slider stay on screen and do not overlap', () => {
  expect(bubbleOffsets([200], [60], 400)).toEqual([0])
  expect(bubbleOffsets([10], [60], 400)).toEqual([24])
  expect(bubbleOffsets([100, 300], [60, 60], 400)).toEqual([0, 0])
  expect(bubbleOffsets([200, 210], [60, 60], 400)).toEqual([-27, 27])
  // Near a side of the screen, both bubbles are moved away from it.
  expect(bubbleOffsets([20, 30], [60, 60], 400)).toEqual([14, 68])
  expect(bubbleOffsets([380, 390], [60, 60], 400)).toEqual([-78, -24])
})

test('slider values stay on their steps, and thumbs cannot pass each other', () => {
  const scale = { min: 0, max: 1, step: 0.1 }
  expect([-1, 0.31, 2].map((position) => valueAt(position, scale))).toEqual([0, 0.3, 1])
  expect(valueAt(1, { min: 0, max: 10, step: 4 })).toBe(10)
  // Five steps from 1 to 100. A thumb may start at a value between two steps.
  const fifths = { min: 1, max: 100, step: 19.8 }
  expect([20, 20.8, 100].map((value) => nextValue(value, 1, fifths))).toEqual([20.8, 40.6, 100])
  expect([20, 20.8, 1].map((value) => nextValue(value, -1, fifths))).toEqual([1, 1, 1])
  expect([10, 40, 70].map((value) => thumbFor(value, [20, 60]))).toEqual([0, 0, 1])
  // With both thumbs at the same value, the first can only move down and the second only up.
  expect([10, 50, 70].map((value) => thumbFor(value, [50, 50]))).toEqual([0, undefined, 1])
  expect(moveThumb([20, 60], 0, 80)).toEqual([60, 60])
  expect(moveThumb([20, 60], 1, 10)).toEqual([20, 20])
})

test('countries are found by name, code and dial code', () => {
  expect(countriesMatching('zeal').map(({ code }) => code)).toEqual(['NZ'])
  expect(countriesMatching('+91').map(({ code }) => code)).toContain('IN')
  expect(countriesMatching('de').map(({ code }) => code)).toContain('DE') // "Germany" doesn't contain "de"
  expect(countriesMatching('xyz')).toEqual([])
})

describe('a calendar', () => {
  const day = (month: number, date: number) => new Date(2026, month - 1, date)

  test('shows six whole weeks around its month', () => {
    expect(calendarDays(2026 * 12 + 2, 0)[0]).toEqual(day(3, 1))
    expect(calendarDays(2026 * 12 + 2, 1)[0]).toEqual(day(2, 23))
    expect(calendarDays(2026 * 12 + 2, 1)[41]).toEqual(day(4, 5))
  })

  test('selects a range by two taps, and starts a new one with the third or with an earlier day', () => {
    const started = rangeWith({}, day(3, 11))
    expect(rangeWith(started, day(3, 9))).toEqual({ from: day(3, 9) })
    const stay = rangeWith(started, day(3, 20))
    expect(stay).toEqual({ from: day(3, 11), to: day(3, 20) })
    expect(rangeWith(stay, day(3, 25))).toEqual({ from: day(3, 25) })
  })

  test.each([
    ['ArrowDown', day(4, 7)],
    ['ArrowRight', day(4, 1)],
    ['PageUp', day(2, 28)],
    ['PageDown', day(4, 30)],
    ['Tab', undefined],
  ])('%s from the end of March', (key, to) => expect(dayByKey(key, day(3, 31))).toEqual(to))
})
