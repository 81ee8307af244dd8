/** Returns the initials of the first two words or, if there is only one word, its first two letters. */
export function initials(title: string) {
  const [first = [], second] = title
    .trim()
    .split(/\s+/)
    .map((word) => [...word])
  return [first[0], second ? second[0] : first[1]].join('').toUpperCase()
}
