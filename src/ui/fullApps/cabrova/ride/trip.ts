export interface Ride {
  price: string
  /** What the rider calls the place. */
  to: string
  dropOff: string
}

/** Unless another place or a dearer car was chosen. */
export const usualRide: Ride = { price: '$50', to: 'Coffee Shop', dropOff: '220 Station Road' }

const home = '14 Jasmine Lane'
const work = '8 Liberty Avenue'
/** Rides begin at home, but for the one that leads there. */
export const pickUpOf = ({ dropOff }: Ride) => (dropOff === home ? work : home)

/** The same for every ride. */
export const driver = { name: 'David Cole', car: 'Velmo Astra - 4821', otp: '2746' }
export const card = '**** **** 0568'
