import { decimalText } from '@/toolkit/texts/numbers'
import { amountIn, converted } from '../trading/amounts'

/** Naira for one airtime point. */
export const RATE = 50

// Nothing for a text that is no number: the other field then stays as it is.
export const nairaFor = (points: string) => converted(points, RATE)

export function pointsFor(naira: string) {
  const amount = amountIn(naira)
  return amount === undefined ? undefined : decimalText(amount / RATE)
}
