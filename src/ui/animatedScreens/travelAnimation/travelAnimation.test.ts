import { expect, test } from 'vitest'
import { playedFraction } from './playedFraction'
import { topVideoLayer, whiteLayer } from './transitions'

test.each([
  ['its duration is not known yet', 0, 0, 0],
  ['within the first second', 0.9, 10, 0],
  ['whole seconds only', 4.9, 10.4, 0.4],
  ['the end', 10.4, 10.4, 1],
  ['a clip shorter than a second', 0, 0.8, 1],
])('the played fraction of a clip: %s', (_, position, duration, fraction) => {
  expect(playedFraction(position, duration)).toBe(fraction)
})

test.each([
  ['in the row', 0, 0, 'inset-inline: 8.75vw; top: 25dvh; height: 62.5dvh; border-radius: 25px'],
  ['over the details', 1, 0, 'inset-inline: 0vw; top: 0dvh; height: 90dvh; border-radius: 0px'],
  ['in the story', 1, 1, 'inset-inline: 0vw; top: 0dvh; height: 100dvh; border-radius: 0px'],
])('the opened card %s', (_, lift, story, box) => {
  expect(topVideoLayer(lift, story).box).toBe(box)
})

test('the white panel stays opaque at first when the details close', () => {
  const opacity = (progress: number) => Number(whiteLayer(progress, 0).match(/opacity: ([\d.]+)/)?.[1] ?? 0)
  expect([0, 0.15, 0.85, 0.89, 1].map(opacity)).toEqual([0, 1, 1, 1, 0])
  expect(opacity(0.95)).toBeLessThan(0.3)
})
