import { matchesSearch } from '@/toolkit/texts/matchesSearch'

/** A piece of a text, and whether it matches a word of the search query. */
interface Piece {
  text: string
  found: boolean
}

/** Splits a text into pieces that match a word of the query and pieces that don't. Together, they make up the text. */
export function highlightOccurrences(text: string, query: string): readonly Piece[] {
  const lowered = text.toLowerCase()
  const words = query.toLowerCase().split(' ').filter(Boolean)
  const occurrences = words.flatMap((word) => occurrencesOf(word, lowered)).sort((a, b) => a.start - b.start)
  const pieces: Piece[] = []
  let covered = 0
  const add = (end: number, found: boolean) => {
    if (end > covered) pieces.push({ text: text.slice(covered, end), found })
    covered = Math.max(covered, end)
  }
  for (const { start, end } of occurrences) {
    add(start, false)
    add(end, true)
  }
  add(text.length, false)
  return pieces
}

function occurrencesOf(word: string, text: string) {
  const occurrences = []
  for (let start = text.indexOf(word); start >= 0; start = text.indexOf(word, start + word.length))
    occurrences.push({ start, end: start + word.length })
  return occurrences
}

/** Returns the items whose name contains the query as a whole, including its spaces. Case is ignored. */
export const searchOperation = <Named extends { name: string }>(all: readonly Named[], query: string) =>
  all.filter(({ name }) => matchesSearch(name, query))
