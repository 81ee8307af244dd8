import { expect, test } from 'vitest'
import { panelPosition } from './panelPosition'

test.each([
  ['at rest', 0, 398, 1],
  ['pulled down', -60, 458, 1],
  ['still full-size', 302, 96, 1],
  ['at half its size', 326, 72, 0.5],
  ['shrunk to nothing', 350, 48, 0],
])('the panel over a profile picture, %s', (_, offset, top, scale) => {
  expect(panelPosition(offset, 1000)).toEqual({ top, scale })
})
