import { computed, type Signal, signal } from '@preact/signals'
import { chairList, type Product } from '../products/products'

/** A product in an amount, which its stepper changes. */
export interface ProductLine extends Product {
  qty: Signal<number>
}

export const inAmount = (product: Product, qty = 1): ProductLine => ({ ...product, qty: signal(qty) })

/** What waits in it whenever the shop is entered. */
export const firstCart = (): readonly ProductLine[] =>
  chairList.slice(0, 3).map((product) => inAmount(product))

/** Lasts from one visit of its page to the next. */
export const cart = signal(firstCart())

/** On top, or more of what is there already. */
export function addToCart(product: Product, qty: number) {
  const line = cart.value.find(({ name }) => name === product.name)
  if (line) line.qty.value += qty
  else cart.value = [inAmount(product, qty), ...cart.value]
}

export const remove = (line: ProductLine) => {
  cart.value = cart.value.filter((other) => other !== line)
}

export const total = computed(() => {
  const sum = cart.value.reduce((sum, { price, qty }) => sum + Number(price.slice(1)) * qty.value, 0)
  return `$${sum.toFixed(2)}`
})
