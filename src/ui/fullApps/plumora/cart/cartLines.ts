import { chosenProducts, type GalleryProduct } from '../products/products'

export interface CartLine extends GalleryProduct {
  qty: number
}

export const cartLines: readonly CartLine[] = chosenProducts.map((product) => ({ ...product, qty: 1 }))

export const priceOf = ({ descprice, qty }: CartLine) => Number(descprice) * qty

/** Returns an order's price, delivery charge, tax and total, in dollars. */
export function billOf(lines: readonly CartLine[], discount = 0) {
  const price = lines.reduce((sum, line) => sum + priceOf(line), 0)
  const delivery = 150
  const tax = Math.round(price * 0.18)
  return { price, delivery, tax, total: price + delivery + tax - discount }
}
