import { parseDecimal } from '@/toolkit/texts/numbers'

export interface Gift {
  title: string
  /** How much the user has to sell in total to get this gift. */
  min_sell_trade_amount: string
  image: string
}

interface GiftData {
  /** The gift that the user can claim now. */
  gift?: Gift
  /** The gift that the user can earn next. */
  next_gift?: Gift
  /** The total of the user's sales, in naira. */
  total: string
  /** The progress to the next gift, from 0 to 1. */
  progress: number
}

/** A mock server response with the user's gifts, as JSON. */
export const giftResponse = `{
  "gift": {
    "id": "2",
    "title": "Computer Keyboard",
    "min_sell_trade_amount": "2000",
    "image": "keyboard",
    "status": "1",
    "created_on": "2021-01-25 13:28:00"
  },
  "user_sell_trade_amount": "49942.72000002861",
  "next_gift": {
    "id": "3",
    "title": "Watch",
    "min_sell_trade_amount": "100000",
    "image": "watch",
    "status": "1",
    "created_on": "2021-01-25 13:29:31"
  }
}`

/** Parses the server's response. Returns undefined if it is invalid. */
export function parseGifts(response: string): GiftData | undefined {
  try {
    const { gift, next_gift, user_sell_trade_amount } = JSON.parse(response)
    const sold = toAmount(user_sell_trade_amount)
    const needed = next_gift ? toAmount(next_gift.min_sell_trade_amount) : 0
    return {
      gift: toGift(gift),
      next_gift: toGift(next_gift),
      total: sold.toFixed(2),
      progress: sold >= needed ? 1 : Math.max(0, sold / needed),
    }
  } catch {
    return undefined
  }
}

function toAmount(text: unknown) {
  const amount = parseDecimal(String(text))
  if (amount === undefined) throw new TypeError(`${text} is no amount`)
  return amount
}

function toGift(gift?: Gift): Gift | undefined {
  if (!gift) return undefined
  const { title = '', min_sell_trade_amount, image } = gift
  return { title, min_sell_trade_amount: String(min_sell_trade_amount), image }
}
