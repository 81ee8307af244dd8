import cocoa from './cocoa.svg'
import lemon from './lemon.svg'

export interface Cake {
  name: string
  price: number
  picture: string
}

export const cakes: readonly Cake[] = [
  { name: 'Lemon drizzle', price: 4.5, picture: lemon },
  { name: 'Choclate cake', price: 6, picture: cocoa }, // sic
]
