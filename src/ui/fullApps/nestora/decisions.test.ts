import { expect, test } from 'vitest'
import { heartBeat, traceAt } from './bottombar/heartBeat'
import { wormAt } from './entry/worm'

const xOf = ([x]: readonly [number, number]) => Math.round(x * 100) / 100

test('the heartbeat starts slowly, has its pulse half-way, and ends as slowly as it starts', () => {
  const points = heartBeat(40, 120)
  expect([0, 10, 27, 28, 44, 62, 71, 72].map((index) => xOf(points[index] as [number, number]))).toEqual([
    40, 42.5, 63.75, 65, 95, 117.5, 119.75, 120,
  ])
  expect(points).toHaveLength(73)
})

test.each([
  ['forwards', 40, 120],
  ['backwards', 120, 40],
])('running %s, the trace starts and ends exactly at a tab, with its dot in full size', (_, from, to) => {
  const points = heartBeat(from, to)
  expect(traceAt(points, 0)).toEqual({ line: '', head: from, radius: 4 })
  expect(traceAt(points, 1)).toEqual({ line: '', head: to, radius: 4 })
  const half = traceAt(points, 0.5)
  expect(Number.parseFloat(half.line.slice(1))).toBeCloseTo(from, 1)
  expect(half.head).toBeCloseTo(from < to ? 78 : 82)
  expect(half.radius).toBeCloseTo(0)
})

const pill = (x: number, width: number, height = 14) => ({ x, width, height })

test.each([
  ['rests on its dot', 1, [pill(34, 14)]],
  ['first stretches to the next dot', 0.25, [pill(0, 31)]],
  ['covers both dots', 0.5, [pill(0, 48)]],
  ['then pulls its rear end along', 1.75, [pill(51, 31)]],
  [
    'grows at the first dot when pulled past the last page',
    2.25,
    [pill(5.25, 3.5, 3.5), pill(69.75, 10.5, 10.5)],
  ],
  [
    'grows at the last dot when pulled past the first page',
    -0.25,
    [pill(1.75, 10.5, 10.5), pill(73.25, 3.5, 3.5)],
  ],
])('the worm %s', (_, position, pills) => {
  expect(wormAt(position, 3)).toEqual(pills)
})
