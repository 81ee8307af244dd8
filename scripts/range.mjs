/**
 * Parses a `Range` header. Returns the positions of the first and the last byte, or `'beyond'` if the file ends before
 * the range. Anything but a single valid range returns `undefined`, which stands for the whole file.
 * @param {string | null | undefined} header such as `bytes=0-499`, `bytes=500-` or `bytes=-500` (the last 500)
 * @param {number} size of the file in bytes
 * @returns {{ start: number, end: number } | 'beyond' | undefined}
 */
export function rangeOf(header, size) {
  const [, from, to] = header?.match(/^bytes=(\d*)-(\d*)$/) ?? []
  if (!from && !to) return undefined
  if (!from) return Number(to) && size ? { start: Math.max(0, size - Number(to)), end: size - 1 } : 'beyond'
  const start = Number(from)
  const end = to ? Math.min(Number(to), size - 1) : size - 1
  if (to && Number(to) < start) return undefined
  return start < size ? { start, end } : 'beyond'
}
