import { describe, expect, test } from 'vitest'
import * as curves from './curves'

describe('curves', () => {
  test('begin at 0 and end at 1', () => {
    const all = Object.entries(curves).filter(([name]) => !/^(cubic|springAt|part|mix)$/.test(name))
    for (const [name, curve] of all as [string, curves.Curve][]) {
      expect(curve(0), name).toBeCloseTo(0, 5)
      expect(curve(1), name).toBeCloseTo(1, 5)
    }
  })

  test.each([
    ['easeInOut at its middle', curves.easeInOut(0.5), 0.5],
    ['ease, as browsers compute it', curves.ease(0.5), 0.8024],
    ['fastOutSlowIn, as browsers compute it', curves.fastOutSlowIn(0.5), 0.7756],
    ['bounce at its first landing', curves.bounceOut(1 / 2.75), 1],
    ['a stiff spring after a second', curves.springAt(1), 1],
  ])('%s', (_, value, expected) => expect(value).toBeCloseTo(expected, 2))

  test('a part stays at 0 before its range, and at 1 after it', () => {
    const values = [0.1, 0.2, 0.4, 0.6, 0.9].map((progress) => curves.part(progress, 0.2, 0.6))
    expect(values).toEqual([0, 0, expect.closeTo(0.5), 1, 1])
  })

  test('a part with an empty range jumps from 0 to 1 there', () => {
    expect([0.9, 1].map((progress) => curves.part(progress, 1, 1))).toEqual([0, 1])
  })
})
