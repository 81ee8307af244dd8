/** Parses a whole number, which may have a sign and spaces around it. Returns `undefined` for any other text. */
const parseInteger = (text: string) => (/^\s*[+-]?\d+\s*$/.test(text) ? Number(text) : undefined)

/** Filters the text typed into the field: a number below 0 or above `count` is clamped, any other text is kept. */
export function clampPageNumber(text: string, count: number) {
  const number = parseInteger(text)
  if (number === undefined || (number >= 0 && number <= count)) return text
  return number < 0 ? '0' : String(count)
}

/** Returns the index of the page whose number was typed, or `undefined` if the text isn't a whole number. */
export function typedPageIndex(text: string, count: number) {
  const number = parseInteger(text)
  return number === undefined ? undefined : Math.min(count, Math.max(1, number)) - 1
}
