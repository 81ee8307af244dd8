export interface Ride {
  price: string
  /** Name of the destination, such as "Home" or "Coffee Shop". */
  to: string
  dropOff: string
}

/** The ride if the user hasn't selected another destination or a more expensive car. */
export const defaultRide: Ride = { price: '$50', to: 'Coffee Shop', dropOff: '220 Station Road' }

const home = '14 Jasmine Lane'
const work = '8 Liberty Avenue'
/** Returns the pick-up address. Rides start at home, except the ride home, which starts at work. */
export const pickUpOf = ({ dropOff }: Ride) => (dropOff === home ? work : home)

/** The same for every ride. */
export const driver = { name: 'David Cole', car: 'Velmo Astra - 4821', otp: '2746' }
export const card = '**** **** 0568'
