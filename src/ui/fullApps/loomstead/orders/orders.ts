/** The status of an order that isn't cancelled. */
export type OrderType = 'delivered' | 'processing'

export interface Order {
  picture: string
  name: string
  date: string
  rating: string
  price: string
  orderNo: string
  trackingNo: string
}

/** The user's orders. The same four are listed as delivered, as processing and as cancelled. */
export const orders: readonly Order[] = [
  {
    picture: 'chair-a',
    name: 'Chair Living Room',
    date: '05-Nov-2021, 4:00 PM',
    rating: '4.0',
    price: '$20.00',
    orderNo: '4157487',
    trackingNo: 'TN3894013248',
  },
  {
    picture: 'chair-b',
    name: 'Round Chair',
    date: '17-Sep-2021, 12:00 am',
    rating: '3.0',
    price: '$23.00',
    orderNo: '12991215',
    trackingNo: 'TN123662136',
  },
  {
    picture: 'chair-c',
    name: 'Yellow Chair',
    date: 'Delivered on 06 Sep', // sic
    rating: '4.0',
    price: '$20.00',
    orderNo: '4157487',
    trackingNo: 'TN34587881443',
  },
  {
    picture: 'chair-d',
    name: 'Bad Room Chair', // sic
    date: '25-Jun-2021, 10:00 PM',
    rating: '4.1',
    price: '$23.00',
    orderNo: '7683456722',
    trackingNo: 'TN2131867994',
  },
]

/** The delivery or dispatch date of each of the orders above. */
export const days = ['12 Nov', '23 Sep', '12 Nov', '01 Jul']
