import { type Signal, signal } from '@preact/signals'

export interface ColorModel {
  color: string
  name: string
}

export interface Product {
  picture: string
  name: string
  rating: string
  price: string
  colors: readonly ColorModel[]
  /** Whether the product is a favourite. Kept until the app is closed. */
  isFav: Signal<boolean>
}

/** The description, which is the same for every product. */
export const desc =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut... '

const colors: readonly ColorModel[] = [
  { color: '#928b74', name: 'Brown' },
  { color: '#da902a', name: 'Yellow' },
  { color: '#3e786f', name: 'Green' },
  { color: '#d33737', name: 'Red' },
  { color: '#575171', name: 'Violate' }, // sic
]

const sofaColors: readonly ColorModel[] = [
  { color: '#3f435d', name: 'Purpal' }, // sic
  { color: '#50989e', name: 'Equva' }, // sic
  { color: '#d14039', name: 'Red' },
  { color: '#c8cce8', name: 'Light Purpal' }, // sic
  { color: '#b4916c', name: 'Cream' },
  { color: '#747474', name: 'Grey' },
]

const letters = 'abcdefgh'
const ratings = ['4.0', '3.0', '4.0', '4.1']
const prices = ['$20.00', '$23.00']

/** Returns a product for each name. Ratings, prices and initial favourites follow a repeating pattern. */
const products = (kind: 'bed' | 'sofa' | 'chair' | 'table', names: readonly string[]): readonly Product[] =>
  names.map((name, index) => ({
    picture: `${kind}-${letters[index]}`,
    name,
    rating: ratings[index % 4] as string,
    price: prices[index % 2] as string,
    colors: kind === 'sofa' ? sofaColors : colors,
    isFav: signal(index % 4 === 2),
  }))

export const bedList = products('bed', [
  'Double Bed',
  'Morden Bed', // sic
  'Violate Bed', // sic
  'Peach Bed',
  'Comfort Bed',
  'Cotton Bed',
])

export const sofaList = products('sofa', ['Living Room Sofa', 'Blue Sofa', 'Moden Sofa']) // sic

const firstChairs = ['Chair Living Room', 'Round Chair', 'Yellow Chair', 'Bad Room Chair'] // sic

export const chairList = products('chair', [
  ...firstChairs,
  'Mordan Chair Stand', // sic
  'Wooden Chair',
  'Cotton Chair',
  'Big Chair',
])

export const tableList = products('table', [
  'Living Room Table',
  'Office Table',
  'Wooden Table',
  'Study Table',
])

/** The first four chairs of `chairList`, but with separate `isFav` signals, so each list has its own favourites. */
export const exploreList = products('chair', firstChairs)

/** The same four chairs, also with separate `isFav` signals. At first, all of them are favourites. */
export const wishList: readonly Product[] = products('chair', firstChairs).map((product) => ({
  ...product,
  isFav: signal(true),
}))

/** A product with a quantity, which is kept until the app is closed. */
export interface ProductLine extends Product {
  qty: Signal<number>
}

const lines = (count: number): readonly ProductLine[] =>
  products('chair', firstChairs.slice(0, count)).map((product) => ({ ...product, qty: signal(1) }))

export const cartList = lines(3)
export const searchList = lines(4)
