import { expect, test } from 'vitest'
import { bufferedUntil } from './buffered'

/** Two buffered ranges, as after seeking from the first seconds to the middle of a song. */
const ranges: TimeRanges = {
  length: 2,
  start: (index) => [0, 60][index] ?? 0,
  end: (index) => [12, 90][index] ?? 0,
}

test.each([
  [0, 12],
  [30, 30],
  [61, 90],
])('playback from %d s can continue up to %d s without waiting', (position, end) => {
  expect(bufferedUntil(ranges, position)).toBe(end)
})
