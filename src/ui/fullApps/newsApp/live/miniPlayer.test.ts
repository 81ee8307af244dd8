import { expect, test } from 'vitest'
import { boundsIn, clampTo, miniHeight, releaseTarget } from './miniPlayer'

const bounds = boundsIn({ width: 412, height: 915 }, miniHeight(16 / 9), { side: 0, bottom: 64 })

test('the mini player stays on the screen, above the tab bar', () => {
  expect(bounds).toEqual({ top: 48, left: 0, right: 212, bottom: 689.5 })
  expect(clampTo({ x: 900, y: 900 }, bounds)).toEqual({ x: 212, y: 689.5 })
  expect(clampTo({ x: -30, y: 10 }, bounds)).toEqual({ x: 0, y: 48 })
})

test('in landscape, the mini player leaves space for the camera on both sides', () => {
  const landscapeBounds = boundsIn({ width: 852, height: 393 }, miniHeight(16 / 9), { side: 59, bottom: 73 })
  expect(clampTo({ x: 900, y: 100 }, landscapeBounds).x).toBe(593)
  expect(releaseTarget({ x: 300, y: 100 }, { x: -0.9, y: 0 }, landscapeBounds)).toEqual({ x: 59, y: 48 })
})

test.each([
  ['released slowly', { x: 100, y: 300 }, { x: 0.1, y: -0.1 }, { x: 100, y: 300 }],
  ['thrown upwards', { x: 180, y: 700 }, { x: 0, y: -2 }, { x: 212, y: 48 }],
  ['thrown upwards and to the left', { x: 212, y: 500 }, { x: -0.9, y: -0.9 }, { x: 0, y: 48 }],
  ['thrown downwards at the left edge', { x: 0, y: 300 }, { x: 0.2, y: 1 }, { x: 0, y: 689.5 }],
  ['flung to the left', { x: 212, y: 700 }, { x: -1.1, y: 0 }, 'offscreen'],
  ['flung to the right', { x: 0, y: 700 }, { x: 3, y: 0 }, { x: 212, y: 689.5 }],
])('where the mini player moves when it is %s', (_, from, speed, target) => {
  expect(releaseTarget(from, speed, bounds)).toEqual(target)
})
