/**
 * Formats a number with at least one decimal place, but without rounding: 5 as "5.0", 1.1 * 180 as
 * "198.00000000000003". To round an amount of money, use `toFixed(2)` instead.
 */
export function formatDecimal(value: number) {
  const text = String(value)
  return /^-?\d+$/.test(text) ? `${text}.0` : text
}

/**
 * Parses a text that is nothing but a number: "12.5", " 3. " or "1e3". Returns undefined for any other text, such as
 * "", "1.2.3", "1,5" or "12 kg".
 */
export function parseDecimal(text: string) {
  return /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i.test(text) ? Number(text) : undefined
}
