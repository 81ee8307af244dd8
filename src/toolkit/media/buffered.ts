/** Where the loaded part around a position ends; after a jump there may be several parts. */
export function bufferedUntil(parts: TimeRanges, position: number) {
  for (let part = 0; part < parts.length; part++)
    if (parts.start(part) <= position && position <= parts.end(part)) return parts.end(part)
  return position
}
