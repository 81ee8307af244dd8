export interface Pizza {
  name: string
  image: string
  description: string
  minutes: number
  inches: number
  /** The number of stars. */
  rating: number
  /** The price in size M, in whole dollars. */
  price: number
}

export interface Topping {
  name: string
  image: string
  /** URL of the Lottie animation in which the topping falls on the pizza. */
  dropAnimation: string
}

const folder = 'assets/images/animatedScreens/pizzOrderAnimation'

// biome-ignore format: one pizza per line
export const pizzas: readonly Pizza[] = [
  { name: 'Veg Pizza', description: 'Onions and garlic', image: `${folder}/images/pizza_a.png`, minutes: 25, inches: 7, rating: 4, price: 25 },
  { name: 'Italian', description: 'Tomato', image: `${folder}/images/pizza_b.png`, minutes: 25, inches: 8, rating: 5, price: 20 },
  { name: 'UK Pizza', description: 'Cord', image: `${folder}/images/pizza_c.png`, minutes: 25, inches: 9, rating: 4, price: 26 }, // sic
  { name: 'Hot And Sauce', description: 'Chilli', image: `${folder}/images/pizza_d.png`, minutes: 25, inches: 10, rating: 5, price: 22 },
  { name: 'Nonveg Pizza', description: 'Garlic', image: `${folder}/images/pizza_e.png`, minutes: 25, inches: 6, rating: 2, price: 30 },
  { name: 'Paneer Pizza', description: 'Paneer', image: `${folder}/images/pizza_f.png`, minutes: 25, inches: 7, rating: 5, price: 25 },
]

// biome-ignore format: one topping per line
export const toppings: readonly Topping[] = [
  { name: 'Corn', image: `${folder}/images/toppings/corn.png`, dropAnimation: 'assets/lottieAnimations/corn.json' },
  { name: 'Mushroom', image: `${folder}/images/toppings/mushroom.png`, dropAnimation: `${folder}/lottieAnimations/mushroom.json` },
  { name: 'Olive', image: `${folder}/images/toppings/olive.png`, dropAnimation: `${folder}/lottieAnimations/olives.json` },
  { name: 'Chilli', image: `${folder}/images/toppings/chilli.png`, dropAnimation: `${folder}/lottieAnimations/chilli.json` },
  { name: 'Garlic', image: `${folder}/images/toppings/garlic.png`, dropAnimation: `${folder}/lottieAnimations/garlic.json` },
  { name: 'Onion', image: `${folder}/images/toppings/onion.png`, dropAnimation: `${folder}/lottieAnimations/onions.json` },
  { name: 'Tomato', image: `${folder}/images/toppings/tomato.png`, dropAnimation: `${folder}/lottieAnimations/tomato.json` },
]

export const pan = `${folder}/images/pan.png`
export const leafs = `${folder}/images/leafs.png`
export const star = `${folder}/images/star.svg`
export const banner = `${folder}/images/banner.png`
