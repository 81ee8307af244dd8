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
}

/** The same for every product. */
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

/** Ratings and prices recur down the list. */
const products = (kind: 'bed' | 'sofa' | 'chair' | 'table', names: readonly string[]): readonly Product[] =>
  names.map((name, place) => ({
    picture: `${kind}-${letters[place]}`,
    name,
    rating: ratings[place % 4] as string,
    price: prices[place % 2] as string,
    colors: kind === 'sofa' ? sofaColors : colors,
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

export const chairList = products('chair', [
  'Chair Living Room',
  'Round Chair',
  'Yellow Chair',
  'Bad Room Chair', // sic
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

export const exploreList = chairList.slice(0, 4)

export const allProducts = [...chairList, ...sofaList, ...tableList, ...bedList]
