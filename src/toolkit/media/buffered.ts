/**
 * Returns the end of the buffered range around `position`, or `position` itself if it isn't buffered. After seeking,
 * there may be several ranges.
 */
export function bufferedUntil(ranges: TimeRanges, position: number) {
  for (let index = 0; index < ranges.length; index++)
    if (ranges.start(index) <= position && position <= ranges.end(index)) return ranges.end(index)
  return position
}
