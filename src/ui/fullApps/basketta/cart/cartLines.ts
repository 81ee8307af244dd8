import type { Product } from '../products/products'

/** Waits in every new cart. */
// biome-ignore format: a line of the cart a line
export const cartLines: readonly Product[] = [
  { name: 'Pineapple', descprice: '45', price: '50f', qty: '250 gm', picture: 'pineapple' }, // sic
  { name: 'Strawberry', descprice: '250', price: '500', qty: '250 gm', picture: 'strawberry' },
  { name: 'Pear', descprice: '25', price: '50', qty: '1 kg', picture: 'pear' },
  { name: 'Avocado', descprice: '1000', price: '1200', qty: '500 gm', picture: 'avocado' },
  { name: 'Tomato', descprice: '1300', price: '1400', qty: '2 kg', picture: 'tomato' },
]
