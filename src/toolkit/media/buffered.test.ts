import { expect, test } from 'vitest'
import { bufferedUntil } from './buffered'

/** Two buffered ranges, as after seeking from the first seconds to the middle of a song. */
const parts: TimeRanges = {
  length: 2,
  start: (part) => [0, 60][part] ?? 0,
  end: (part) => [12, 90][part] ?? 0,
}

test.each([
  [0, 12],
  [30, 30],
  [61, 90],
])('playback from %d s can continue up to %d s without waiting', (position, end) => {
  expect(bufferedUntil(parts, position)).toBe(end)
})
