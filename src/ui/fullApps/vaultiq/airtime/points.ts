import { formatDecimal } from '@/toolkit/texts/numbers'
import { amountIn, converted } from '../trading/amounts'

/** The price of one airtime point in naira. */
export const RATE = 50

// If the text isn't a number, `nairaFor` and `pointsFor` return undefined, and the converted amount stays as it is.
export const nairaFor = (points: string) => converted(points, RATE)

export function pointsFor(naira: string) {
  const amount = amountIn(naira)
  return amount === undefined ? undefined : formatDecimal(amount / RATE)
}
