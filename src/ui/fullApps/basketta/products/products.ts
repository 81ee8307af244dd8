/** `descprice` is the current price and `price` the former one, both without a currency symbol. */
export interface Product {
  picture: string
  name: string
  descprice: string
  price: string
  qty: string
}

/** The products in every `BaskettaProductList` and on the favourites tab. */
// biome-ignore format: one product per line
export const products: readonly Product[] = [
  { name: 'Pineapple', descprice: '1700', price: '2000', qty: '250 gm', picture: 'pineapple' },
  { name: 'Strawberry', descprice: '25', price: '2200', qty: '250 gm', picture: 'strawberry' },
  { name: 'Pear', descprice: '25', price: '50', qty: '1 kg', picture: 'pear' },
  { name: 'Avocado', descprice: '1000', price: '1200', qty: '500 gm', picture: 'avocado' },
  { name: 'Tomato', descprice: '1300', price: '1400', qty: '2 kg', picture: 'tomato' },
  { name: 'Capsicum', descprice: '1300', price: '1400', qty: '1 kg', picture: 'capsicum' },
  { name: 'Cauliflower', descprice: '2500', price: '3500', qty: '250 gm', picture: 'cauliflower' },
  { name: 'Bitter Gourd', descprice: '1000', price: '1000', qty: '250 gm', picture: 'bitter_gourd' },
  { name: 'Red Chili', descprice: '1700', price: '2000', qty: '500 gm', picture: 'chili' },
  { name: 'Watermelon', descprice: '25', price: '2200', qty: '250 gm', picture: 'watermelon' },
]

export interface Section {
  section: string
  productList: readonly Product[]
}

/** The sections on the home tab. */
// biome-ignore format: one product per line
export const sections: readonly Section[] = [
  {
    section: 'Best Selling Items',
    productList: [
      { name: 'Apple', descprice: '1700', price: '2000', qty: '250 gm', picture: 'apple' },
      { name: 'Banana', descprice: '25', price: '2200', qty: '250 gm', picture: 'banana' },
      { name: 'Pineapple', descprice: '25', price: '50', qty: '1 kg', picture: 'pineapple' },
      { name: 'Strawberry', descprice: '1000', price: '1200', qty: '500 gm', picture: 'strawberry' },
      { name: 'Pear', descprice: '1300', price: '1400', qty: '2 kg', picture: 'pear' },
    ],
  },
  {
    section: 'Exclusive',
    productList: [
      { name: 'Tomato', descprice: '1300', price: '1400', qty: '1 kg', picture: 'tomato' },
      { name: 'Capsicum', descprice: '2500', price: '3500', qty: '250 gm', picture: 'capsicum' },
      { name: 'Cauliflower', descprice: '1000', price: '1000', qty: '250 gm', picture: 'cauliflower' },
      { name: 'Bitter Gourd', descprice: '1700', price: '2000', qty: '500 gm', picture: 'bitter_gourd' },
      { name: 'Red Chili', descprice: '25', price: '2200', qty: '250 gm', picture: 'chili' },
    ],
  },
]
