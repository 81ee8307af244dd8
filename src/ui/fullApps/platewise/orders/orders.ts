export interface Order {
  id: number
  createdAt: string
  restaurant: { name: string; address: string; mobile: string; image: string }
  item: {
    name: string
    price: number
    qty: number
    taxPercent: number
    /** Amount of VAT that is included in the total price, `qty` × `price`. */
    amount: number
    variant: string
    extras: string
  }
  subTotal: number
  deliveryCharge: number
  /** The VAT that is included in `subTotal`. */
  tax: number
  status: string
  paymentMethod: string
  driver: { name: string; mobile: string }
}

/** Five orders that differ only in their pictures. */
export const orderlist: readonly Order[] = [5, 2, 3, 4, 5].map((picture) => ({
  id: 1,
  createdAt: '2021-02-18T11:50:31.000000Z',
  restaurant: {
    name: 'The Long Table Grill',
    address: '14 Harbor Street, Brooklyn, NY 11201',
    mobile: '2125550146',
    image: `Detail_${picture}`,
  },
  item: {
    name: 'Pizza',
    price: 50,
    qty: 2,
    taxPercent: 3,
    amount: 3,
    variant: 'Large',
    extras: 'Extras cheese', // sic
  },
  subTotal: 100,
  deliveryCharge: 50,
  tax: 3,
  status: 'done',
  paymentMethod: 'Cash on delivery',
  driver: { name: 'Marlon', mobile: '2125550178' },
}))

export const totalOf = ({ subTotal, deliveryCharge }: Order) => subTotal + deliveryCharge
