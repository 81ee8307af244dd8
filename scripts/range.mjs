/**
 * The part of a file that a player asks for, both ends included. Anything but one plain range gets the whole file.
 * @param {string | null | undefined} header as in `bytes=0-499`, `bytes=500-` or `bytes=-500` (the last 500)
 * @param {number} size of the file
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
