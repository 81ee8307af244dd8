import { decimalText, readDecimal } from '@/toolkit/texts/numbers'

/** Naira for one airtime point. */
export const RATE = 50

/** What the other field says; nothing while the text is no number. An empty one counts as 0. */
const converted = (text: string, convert: (amount: number) => number) => {
  const amount = text.trim() ? readDecimal(text) : 0
  return amount === undefined ? undefined : decimalText(convert(amount))
}

export const nairaFor = (points: string) => converted(points, (amount) => amount * RATE)
export const pointsFor = (naira: string) => converted(naira, (amount) => amount / RATE)
