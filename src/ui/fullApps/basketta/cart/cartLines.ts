import type { Product } from '../products/products'

export interface CartLine extends Product {
  count: number
}

/** The lines that every new cart starts with. */
// biome-ignore format: one product per line
export const cartLines: readonly CartLine[] = [
  { name: 'Pineapple', descprice: '45', price: '50', qty: '250 gm', picture: 'pineapple', count: 1 },
  { name: 'Strawberry', descprice: '250', price: '500', qty: '250 gm', picture: 'strawberry', count: 1 },
  { name: 'Pear', descprice: '25', price: '50', qty: '1 kg', picture: 'pear', count: 1 },
  { name: 'Avocado', descprice: '1000', price: '1200', qty: '500 gm', picture: 'avocado', count: 1 },
  { name: 'Tomato', descprice: '1300', price: '1400', qty: '2 kg', picture: 'tomato', count: 1 },
]

export type Bill = ReturnType<typeof billOf>

/** Returns the number of items in the cart and the amounts to pay. */
export function billOf(lines: readonly CartLine[]) {
  const itemCount = lines.reduce((sum, { count }) => sum + count, 0)
  const price = lines.reduce((sum, { count, descprice }) => sum + count * Number(descprice), 0)
  const delivery = 100
  const discount = 10
  return { itemCount, price, delivery, discount, grandTotal: price + delivery - discount }
}
