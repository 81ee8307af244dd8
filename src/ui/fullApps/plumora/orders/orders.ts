export interface OrderItem {
  image: string
  name: string
  qty: string
  price: string
}

export interface Order {
  id: string
  /** Shows the last step when it contains "returned". */
  listStatus: string
  orderDate: string
  total: string
  itemList: readonly OrderItem[]
}

export const orders: readonly Order[] = [
  {
    id: '0214587',
    listStatus: 'returned',
    orderDate: '5-2-2021',
    total: '150',
    itemList: [{ image: 'dress', name: 'Dress', qty: '2', price: '75' }],
  },
]
