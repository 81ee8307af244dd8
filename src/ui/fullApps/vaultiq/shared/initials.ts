/** Of the first two words, or the first two letters of a single one. */
export function initials(title: string) {
  const [first = [], second] = title
    .trim()
    .split(/\s+/)
    .map((word) => [...word])
  return [first[0], second ? second[0] : first[1]].join('').toUpperCase()
}
