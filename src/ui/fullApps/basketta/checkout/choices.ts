import { addDays, formatDate } from '@/toolkit/texts/dates'

interface Address {
  type: string
  address: string
  area: string
  city: string
  state: string
  country: string
  pincode: string
  mobile: string
}

export const addressList: readonly Address[] = [
  {
    type: 'Home',
    address: '12 Orchard Lane',
    area: 'Millbrook',
    city: 'Maplewood',
    state: 'Oregon',
    country: 'United States',
    pincode: '97124',
    mobile: '5550142',
  },
  {
    type: 'Home',
    address: '48 Harbour Street',
    area: 'Old Town',
    city: 'Fairhaven',
    state: 'Oregon',
    country: 'United States',
    pincode: '97201',
    mobile: '5550178',
  },
]

/** Seven delivery dates, always from 13 March 2021 on. */
export const dateList = Array.from({ length: 7 }, (_, day) =>
  formatDate(addDays(new Date(2021, 2, 13), day), 'EEE, dd MMM'),
)
export const timeSlots = ['9:00 am-2:00pm', '4:00 pm-8:00pm']

export const paymentMethods = [
  { name: 'Cash on delivery', icon: 'assets/images/fullApps/basketta/cod.svg' },
  { name: 'Quillpay', icon: 'assets/images/fullApps/basketta/quillpay.svg' },
  { name: 'Midtrans', icon: 'assets/images/fullApps/basketta/mid.svg' },
  { name: 'Paypal', icon: 'assets/images/fullApps/basketta/paypal.svg' },
  { name: 'Stripe', icon: 'assets/images/fullApps/basketta/stripe.svg' },
  { name: 'Paytm', icon: 'assets/images/fullApps/basketta/paytm.svg' },
]
