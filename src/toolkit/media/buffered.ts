/**
 * Returns the end of the buffered range around `position`, or `position` itself if it isn't buffered. After seeking,
 * there may be several ranges.
 */
export function bufferedUntil(parts: TimeRanges, position: number) {
  for (let part = 0; part < parts.length; part++)
    if (parts.start(part) <= position && position <= parts.end(part)) return parts.end(part)
  return position
}
