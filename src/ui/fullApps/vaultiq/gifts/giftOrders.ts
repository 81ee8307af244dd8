export interface GiftOrder {
  title: string
  status: string
  created_on: string
  username: string
  phone: string
  email: string
  address: string
  first_name: string
  last_name: string
}

const claimant = {
  username: 'Mira',
  phone: '9876501234',
  email: 'mi****02@example.com',
  address: 'Lindholm',
  first_name: 'mira',
  last_name: 'sol',
}

export const giftorders: readonly GiftOrder[] = [
  { ...claimant, title: 'Wrist Watch', status: 'shipped', created_on: '2021-01-27 07:04:13' },
  { ...claimant, title: 'School Bag', status: 'delivered', created_on: '2020-12-20 09:10:10' },
]
