import { signal } from '@preact/signals'

export interface Restaurant {
  name: string
  address: string
  mobile: string
  tags: string
  cityId: number
  freeDelivery: boolean
  deliveryTime: string
  /** The picture's file name, without folder and extension. */
  image: string
  openTime: string
  closeTime: string
  rating: string
  ratingCount: number
}

const sharedData = {
  mobile: '2125550146',
  openTime: '5:00 AM',
  closeTime: '11:00 PM',
  rating: '0',
  ratingCount: 5,
}

const place = (
  name: string,
  address: string,
  letter: string,
  freeDelivery: boolean,
  minutes: number,
): Omit<Restaurant, 'cityId' | 'tags'> => ({
  ...sharedData,
  name,
  address,
  image: `homeimage_${letter}`,
  freeDelivery,
  deliveryTime: `${minutes} Min`,
})

/** The data that is the same in both lists below. Only the restaurants' cities and tags differ between the lists. */
const places = [
  place('The Long Table Grill', '14 Harbor Street, Brooklyn, NY 11201', 'a', true, 45),
  place('Vino & Fire Pasta', '8 Maple Corner', 'c', true, 25),
  place('Stack House Burgers', '52 Garden Avenue, New York, NY 10016', 'b', false, 55),
  place('Painted Tile Tacos', '230 Canal Street, Richmond, NY 10301', 'd', true, 15),
  place('Early Bird Diner', '77 Lakeside Road, Buffalo, NY 14201', 'e', false, 35),
  place('Stone Oven Pizza', '9 Market Square, Rochester, NY 14604', 'f', true, 65),
  place('Corner Squeeze Juice Bar', '118 River Street, Yonkers, NY 10701', 'g', false, 15),
  place('Blue Plank Osteria', '41 Salt Street, Syracuse, NY 13202', 'h', true, 20),
]

const restaurants = (offers: readonly [cityId: number, tags: string][]): readonly Restaurant[] =>
  offers.map(([cityId, tags], index) => ({ ...(places[index] as (typeof places)[number]), cityId, tags }))

const initialRestaurants = restaurants([
  [1, 'Drinks, Lunch, Bbq'],
  [1, 'Drinks, Lunch, Bbq'],
  [1, 'Drinks, Lunch, Bbq'],
  [2, 'Drinks, Lunch, Bbq'],
  [2, 'Drinks, Lunch, Bbq'],
  [3, 'Drinks, Lunch, Bbq'],
  [3, 'Drinks'],
  [4, 'Drinks, Lunch'],
])

/** The list that replaces `initialRestaurants` once the user selects a category or a city. `chooseCity` filters it. */
const restaurantlist1 = restaurants([
  [1, 'Drinks, Lunch, Bbq'],
  [2, 'Italian, Pasta'],
  [3, 'Drinks, Beef Burgers'],
  [4, 'Tacos, Wraps'],
  [5, 'Drinks, Lunch, Bbq'],
  [6, 'Drinks, Lunch, Bbq'],
  [7, 'Drinks'],
  [8, 'Italian, Pasta'],
])

/** The restaurants that are shown, and the city that they are filtered by. Both are kept until the app is closed. */
export const restaurantlist = signal(initialRestaurants)
export const selectedCityId = signal<number | undefined>(undefined)

/** Shows the restaurants of one city, or all restaurants if `cityId` is left out. */
export function chooseCity(cityId?: number) {
  selectedCityId.value = cityId
  restaurantlist.value = restaurantlist1.filter((restaurant) => !cityId || restaurant.cityId === cityId)
}
