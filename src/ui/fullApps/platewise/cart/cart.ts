import type { Item } from '../restaurants/items'

/** What the cart is opened for. */
export type CartItem = Pick<Item, 'id' | 'name' | 'price' | 'desc' | 'image'>

export interface Cart {
  qty: string
  /** Of one piece. */
  price: number
  extrasPrice: number
}

/** The most rows that a cart can list. */
export const cartlist: readonly Cart[] = [
  { qty: '10', price: 50.3, extrasPrice: 1.1999 },
  { qty: '20', price: 6.3, extrasPrice: 2.1999 },
  { qty: '11', price: 7.3, extrasPrice: 3.1999 },
  { qty: '12', price: 20.3, extrasPrice: 4.1999 },
  { qty: '13', price: 6.3, extrasPrice: 5.1999 },
  { qty: '14', price: 8.3, extrasPrice: 6.1999 },
  { qty: '15', price: 7.3, extrasPrice: 7.1999 },
  { qty: '16', price: 9.3, extrasPrice: 8.1999 },
  { qty: '17', price: 30.3, extrasPrice: 9.1999 },
  { qty: '18', price: 40.3, extrasPrice: 10.1999 },
]

export interface Extras {
  name: string
  unitPrice: number
  /** Of all pieces; one piece's until the quantity is first changed. */
  price: number
  qty: number
}

const extra = (name: string, price: number): Extras => ({ name, unitPrice: price, price, qty: 5 })

export const extrasOffered: readonly Extras[] = [
  extra('Chicken Supreme Pizza', 140),
  extra('Chicken Ultimate S/w', 90),
  extra('Chicken Feast Pizza', 200),
  extra('Chicken Supreme Pizza', 75),
]

/** One piece more or less, but never less than one. */
export function changed(extra: Extras, by: 1 | -1): Extras {
  const qty = extra.qty + by
  return qty < 1 ? extra : { ...extra, qty, price: extra.unitPrice * qty }
}
