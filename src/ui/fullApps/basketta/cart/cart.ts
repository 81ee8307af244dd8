import { computed, signal } from '@preact/signals'
import type { Product } from '../products/products'

export interface CartLine extends Product {
  count: number
}

/** What waits in it whenever the shop is entered. */
// biome-ignore format: a line of the cart a line
export const firstCart: readonly CartLine[] = [
  { name: 'Pineapple', descprice: '45', price: '50', qty: '250 gm', picture: 'pineapple', count: 1 },
  { name: 'Strawberry', descprice: '250', price: '500', qty: '250 gm', picture: 'strawberry', count: 1 },
  { name: 'Pear', descprice: '25', price: '50', qty: '1 kg', picture: 'pear', count: 1 },
  { name: 'Avocado', descprice: '1000', price: '1200', qty: '500 gm', picture: 'avocado', count: 1 },
  { name: 'Tomato', descprice: '1300', price: '1400', qty: '2 kg', picture: 'tomato', count: 1 },
]

/** Lasts from one visit of its page to the next. */
export const cart = signal(firstCart)

/** On top, or one more of what is there already, now at the price of the page that it was bought on. */
export function addToCart(product: Product) {
  const before = cart.value.find(({ name }) => name === product.name)
  const line = { ...product, count: (before?.count ?? 0) + 1 }
  cart.value = [line, ...cart.value.filter((other) => other !== before)]
}

/** Never less than one: only a swipe removes a line. */
export const setCount = (line: CartLine, count: number) => {
  cart.value = cart.value.map((other) => (other === line ? { ...line, count: Math.max(1, count) } : other))
}

export const remove = ({ name }: CartLine) => {
  cart.value = cart.value.filter((line) => line.name !== name)
}

export const bill = computed(() => {
  const items = cart.value.reduce((sum, { count }) => sum + count, 0)
  const price = cart.value.reduce((sum, { count, descprice }) => sum + count * Number(descprice), 0)
  const delivery = 100
  const discount = 10
  return { items, price, delivery, discount, grandTotal: price + delivery - discount }
})
