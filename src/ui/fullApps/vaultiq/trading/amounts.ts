import { formatDecimal, parseDecimal } from '@/toolkit/texts/numbers'
import { USCURRENCYSYMBOL } from '../shared/texts'

/** The minimum for a trade, in dollars. */
export const MINIMUM_AMOUNT = formatDecimal(10)

/** Parses the text of an amount field. Returns 0 for an empty text, and undefined if it isn't a number. */
export const parseAmount = (text: string) => (text.trim() ? parseDecimal(text) : 0)

/** Converts an amount at the given rate, without rounding. Returns undefined if the text isn't a number. */
export function convertAmount(amount: string, rate: number) {
  const number = parseAmount(amount)
  return number === undefined ? undefined : formatDecimal(rate * number)
}

/** Returns an error message if the amount is invalid or too low. `trade` is the trade's name, such as "BTC Sell". */
export function amountProblem(dollars: string, trade: string) {
  const amount = parseDecimal(dollars)
  if (amount === undefined) return `Enter ${trade} Amount`
  if (amount < Number(MINIMUM_AMOUNT))
    return `Minimum ${USCURRENCYSYMBOL}${MINIMUM_AMOUNT} Trade Amount is accepted`
}
