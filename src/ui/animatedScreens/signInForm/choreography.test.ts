import { expect, test } from 'vitest'
import { signUp } from './choreography'

test.each([
  [0, 'rests at the edge', [0, 22, 20, 10, 0]],
  [0.5, 'has slid in and down at its original size', [-34, 37, 20, 10, 0]],
  [0.75, 'grows at its lowest point', [-18, 45, 84, 42, 22]],
  [1, 'spans the screen, at its original distance from the top', [0, 22, 100, 50, 100]],
])('the sign-up panel at %d %s', (progress, _, numbers) => {
  const found = signUp(progress).match(/-?[\d.]+(?=vw|%|dvh|px)/g) ?? []
  expect(found.map((number) => Math.round(Number(number)) || 0)).toEqual(numbers)
})
