/** The demo's one ride: every page of it shows the same driver, car and way. */
export const driver = { name: 'David Cole', car: 'Velmo Astra - 4821', otp: '2746' }
export const pickUp = '14 Jasmine Lane'
export const dropOff = '220 Station Road'
/** What a ride costs, unless a dearer one was chosen. */
export const fare = '$50'
export const card = '**** **** 0568'
