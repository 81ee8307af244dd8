import { formatDecimal } from '@/toolkit/texts/numbers'
import { amountIn, converted } from '../trading/amounts'

/** The price of one airtime point in naira. */
export const RATE = 50

// `nairaFor` and `pointsFor` return undefined for a text that isn't a number. The other field then keeps its value.
export const nairaFor = (points: string) => converted(points, RATE)

export function pointsFor(naira: string) {
  const amount = amountIn(naira)
  return amount === undefined ? undefined : formatDecimal(amount / RATE)
}
