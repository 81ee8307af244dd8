import { computed, signal } from '@preact/signals'
import { chosenProducts, type GalleryProduct } from '../products/products'

export interface CartLine extends GalleryProduct {
  qty: number
}

/** What waits in it whenever the shop is entered. */
export const firstCart: readonly CartLine[] = chosenProducts.map((product) => ({ ...product, qty: 1 }))

/** Lasts from one visit of its page to the next. */
export const cart = signal(firstCart)

/** On top, or one more of what is there already. */
export function addToCart(product: GalleryProduct) {
  const line = cart.value.find(({ picture }) => picture === product.picture)
  if (line) setQty(line, line.qty + 1)
  else cart.value = [{ ...product, qty: 1 }, ...cart.value]
}

/** Never less than one: only its cross removes a line. */
export const setQty = (line: CartLine, qty: number) => {
  cart.value = cart.value.map((other) => (other === line ? { ...line, qty: Math.max(1, qty) } : other))
}

export const remove = (line: CartLine) => {
  cart.value = cart.value.filter((other) => other !== line)
}

export const priceOf = ({ descprice, qty }: CartLine) => Number(descprice) * qty

export const bill = computed(() => {
  const price = cart.value.reduce((sum, line) => sum + priceOf(line), 0)
  const delivery = 150
  const tax = Math.round(price * 0.18)
  return { price, delivery, tax, total: price + delivery + tax }
})
