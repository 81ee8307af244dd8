import { expect, test } from 'vitest'
import { inRoom, miniHeight, roomIn, thrownTo } from './miniPlayer'

const room = roomIn({ width: 412, height: 915 }, miniHeight(16 / 9), { side: 0, bottom: 64 })

test('the mini player stays on the screen, above the tab bar', () => {
  expect(room).toEqual({ top: 48, left: 0, right: 212, bottom: 689.5 })
  expect(inRoom({ x: 900, y: 900 }, room)).toEqual({ x: 212, y: 689.5 })
  expect(inRoom({ x: -30, y: 10 }, room)).toEqual({ x: 0, y: 48 })
})

test('in landscape, the mini player leaves space for the camera on both sides', () => {
  const flat = roomIn({ width: 852, height: 393 }, miniHeight(16 / 9), { side: 59, bottom: 73 })
  expect(inRoom({ x: 900, y: 100 }, flat).x).toBe(593)
  expect(thrownTo({ x: 300, y: 100 }, { x: -0.9, y: 0 }, flat)).toEqual({ x: 59, y: 48 })
})

test.each([
  ['put down', { x: 100, y: 300 }, { x: 0.1, y: -0.1 }, { x: 100, y: 300 }],
  ['thrown up', { x: 180, y: 700 }, { x: 0, y: -2 }, { x: 212, y: 48 }],
  ['thrown up and to the left', { x: 212, y: 500 }, { x: -0.9, y: -0.9 }, { x: 0, y: 48 }],
  ['thrown down from the left', { x: 0, y: 300 }, { x: 0.2, y: 1 }, { x: 0, y: 689.5 }],
  ['flung to the left', { x: 212, y: 700 }, { x: -1.1, y: 0 }, 'away'],
  ['flung to the right', { x: 0, y: 700 }, { x: 3, y: 0 }, { x: 212, y: 689.5 }],
])('%s', (_, from, speed, place) => {
  expect(thrownTo(from, speed, room)).toEqual(place)
})
