import { decimalText, readDecimal } from '@/toolkit/texts/numbers'
import { USCURRENCYSYMBOL } from '../shared/texts'

/** In dollars. */
export const MINIMUM_AMOUNT = decimalText(10)

/** The number in an amount's field, if it is one; an empty field counts as 0. */
export const amountIn = (text: string) => (text.trim() ? readDecimal(text) : 0)

/** What an amount comes to at a rate, unrounded; nothing for a text that is no number. */
export function converted(amount: string, rate: number) {
  const number = amountIn(amount)
  return number === undefined ? undefined : decimalText(rate * number)
}

/** Why a trade of so many dollars can't be made, if so. `trade` names it: "BTC Sell". */
export function amountProblem(dollars: string, trade: string) {
  const amount = readDecimal(dollars)
  if (amount === undefined) return `Enter ${trade} Amount`
  if (amount < Number(MINIMUM_AMOUNT))
    return `Minimum ${USCURRENCYSYMBOL}${MINIMUM_AMOUNT} Trade Amount is accepted`
}
