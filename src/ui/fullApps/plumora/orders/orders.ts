export interface OrderItem {
  image: string
  name: string
  qty: string
  price: string
}

export interface Order {
  id: string
  /** The order's status. The list of orders shows the step "Returned" only if this contains "returned". */
  listStatus: string
  orderDate: string
  /** The amounts that add up to the total. */
  amounts: readonly (readonly [label: string, amount: string])[]
  total: string
  itemList: readonly OrderItem[]
}

export const orders: readonly Order[] = [
  {
    id: '0214587',
    listStatus: 'returned',
    orderDate: '5-2-2021',
    amounts: [
      ['Price', '+ $ 1200'],
      ['Delivery Charge', '+ $ 190'],
      ['Tax (18%)', '+ $ 216'],
      ['Promo Code Discount', '- $ 10'],
      ['Wallet Balance', '- $ 10'],
    ],
    total: '1586',
    itemList: [{ image: 'dress', name: 'Dress', qty: '2', price: '600' }],
  },
]

export const lastOrder = orders[0] as Order
