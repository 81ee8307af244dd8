import { expect, test } from 'vitest'
import { panelPlace } from './panelPlace'

test.each([
  ['at rest', 0, 398, 1],
  ['pulled down', -60, 458, 1],
  ['still in full size', 302, 96, 1],
  ['at half its size', 326, 72, 0.5],
  ['gone', 350, 48, 0],
])('the panel over a profile picture, %s', (_, offset, top, scale) => {
  expect(panelPlace(offset, 1000)).toEqual({ top, scale })
})
