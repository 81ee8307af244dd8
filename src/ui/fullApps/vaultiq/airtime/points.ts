import { formatDecimal } from '@/toolkit/texts/numbers'
import { convertAmount, parseAmount } from '../trading/amounts'

/** The price of one airtime point in naira. */
export const RATE = 50

// If the text isn't a number, `nairaFor` and `pointsFor` return undefined, and the form's other field stays unchanged.
export const nairaFor = (points: string) => convertAmount(points, RATE)

export function pointsFor(naira: string) {
  const amount = parseAmount(naira)
  return amount === undefined ? undefined : formatDecimal(amount / RATE)
}
