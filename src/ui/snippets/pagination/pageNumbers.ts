/** Blanks around it and a sign are fine. */
const wholeNumber = (text: string) => (/^\s*[+-]?\d+\s*$/.test(text) ? Number(text) : undefined)

/** What becomes of a text typed into the field: a number beyond the pages is pulled back, the rest stays. */
export function keptInRange(text: string, count: number) {
  const number = wholeNumber(text)
  if (number === undefined || (number >= 0 && number <= count)) return text
  return number < 0 ? '0' : String(count)
}

/** The index of the page that the text asks for; none if it is no number. */
export function pageAskedFor(text: string, count: number) {
  const number = wholeNumber(text)
  return number === undefined ? undefined : Math.min(count, Math.max(1, number)) - 1
}
