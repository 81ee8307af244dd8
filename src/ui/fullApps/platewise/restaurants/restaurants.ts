import { signal } from '@preact/signals'

export interface Restaurant {
  name: string
  address: string
  mobile: string
  tags: string
  cityId: number
  freeDelivery: boolean
  deliveryTime: string
  /** Its picture, without folder and ending. */
  image: string
  openTime: string
  closeTime: string
  rating: string
  ratingCount: number
}

const everywhere = {
  mobile: '2125550146',
  openTime: '5:00 AM',
  closeTime: '11:00 PM',
  rating: '0',
  ratingCount: 5,
}
const picture = (letter: string) => `homeimage_${letter}`

const places = [
  { name: 'The Long Table Grill', address: '14 Harbor Street, Brooklyn, NY 11201', image: picture('a') },
  { name: 'Vino & Fire Pasta', address: '8 Maple Corner', image: picture('c') },
  { name: 'Stack House Burgers', address: '52 Garden Avenue, New York, NY 10016', image: picture('b') },
  { name: 'Painted Tile Tacos', address: '230 Canal Street, Richmond, NY 10301', image: picture('d') },
  { name: 'Early Bird Diner', address: '77 Lakeside Road, Buffalo, NY 14201', image: picture('e') },
  { name: 'Stone Oven Pizza', address: '9 Market Square, Rochester, NY 14604', image: picture('f') },
  { name: 'Corner Squeeze Juice Bar', address: '118 River Street, Yonkers, NY 10701', image: picture('g') },
  { name: 'Blue Plank Osteria', address: '41 Salt Street, Syracuse, NY 13202', image: picture('h') },
]

type Offer = [cityId: number, freeDelivery: 0 | 1, minutes: number, tags: string]

const restaurants = (offers: readonly Offer[]): readonly Restaurant[] =>
  offers.map(([cityId, freeDelivery, minutes, tags], n) => ({
    ...everywhere,
    ...(places[n] as (typeof places)[number]),
    cityId,
    freeDelivery: freeDelivery === 1,
    deliveryTime: `${minutes} Min`,
    tags,
  }))

/** What the app opens with. */
const opening = restaurants([
  [1, 1, 45, 'Drinks, Lunch, Bbq'],
  [1, 1, 25, 'Drinks, Lunch, Bbq'],
  [1, 0, 55, 'Drinks, Lunch, Bbq'],
  [2, 1, 15, 'Drinks, Lunch, Bbq'],
  [2, 0, 35, 'Drinks, Lunch, Bbq'],
  [3, 1, 65, 'Drinks, Lunch, Bbq'],
  [3, 0, 15, 'Drinks'],
  [4, 1, 20, 'Drinks, Lunch'],
]).map((restaurant, n) => (n ? restaurant : { ...restaurant, name: 'The Long Table' }))

/** Every restaurant, for the choices of a category and of a city. */
export const restaurantlist1 = restaurants([
  [1, 0, 45, 'Drinks, Lunch, Bbq'],
  [2, 1, 45, 'Italian, Pasta'],
  [3, 0, 45, 'Drinks, Beef Burgers'],
  [4, 1, 45, 'Tacos, Wraps'],
  [5, 0, 45, 'Drinks, Lunch, Bbq'],
  [6, 1, 45, 'Drinks, Lunch, Bbq'],
  [7, 0, 45, 'Drinks'],
  [8, 1, 45, 'Italian, Pasta'],
])

/** The restaurants shown, and the city that they were narrowed to; both last for the whole run. */
export const restaurantlist = signal(opening)
export const selectedCityId = signal<number | undefined>(undefined)

/** Shows one city's restaurants, or without a city all of them. */
export function chooseCity(cityId?: number) {
  selectedCityId.value = cityId
  restaurantlist.value = restaurantlist1.filter((restaurant) => !cityId || restaurant.cityId === cityId)
}
