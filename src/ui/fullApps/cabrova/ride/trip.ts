/** The demo's one ride: every page of it shows the same driver, car and way. */
export const driver = { name: 'David Cole', car: 'Velmo Astra - 4821', otp: '2746' }
export const pickUp = '14 Jasmine Lane'
export const dropOff = '220 Station Road'
export const card = '**** **** 0568'
