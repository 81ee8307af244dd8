import type { Item } from '../restaurants/items'

/** The dish in the cart. */
export type CartItem = Pick<Item, 'name' | 'price' | 'desc' | 'image'>

export interface Extras {
  name: string
  /** Price of one piece. */
  price: number
  qty: number
}

const extra = (name: string, price: number): Extras => ({ name, price, qty: 0 })

export const extrasOffered: readonly Extras[] = [
  extra('Chicken Supreme Pizza', 140),
  extra('Chicken Ultimate S/w', 90),
  extra('Chicken Feast Pizza', 200),
  extra('Chicken Supreme Pizza', 75),
]

/** Returns the extra with one piece more or less. The quantity never gets negative. */
export const changeQuantity = (extra: Extras, by: 1 | -1): Extras => ({
  ...extra,
  qty: Math.max(extra.qty + by, 0),
})

export const extrasTotal = (extras: readonly Extras[]) =>
  extras.reduce((sum, { price, qty }) => sum + price * qty, 0)
