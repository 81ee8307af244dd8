/** Writes a real number as one: 5 reads "5.0", 1.1 * 180 reads "198.00000000000003". For money take `toFixed(2)`. */
export function decimalText(value: number) {
  const text = String(value)
  return /^-?\d+$/.test(text) ? `${text}.0` : text
}

/** The number that a text says as a whole: "12.5", " 3. " or "1e3", but not "", "1.2.3", "1,5" or "12 kg". */
export function readDecimal(text: string) {
  return /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i.test(text) ? Number(text) : undefined
}
