import { signal } from '@preact/signals'

export interface AddToCartModel {
  name: string
  description: string
  image: string
  price: string
}

const food = (name: string, description: string, image: string, price: string): AddToCartModel => ({
  name,
  description,
  image: `assets/images/animatedScreens/addToCartAnimation/${image}`,
  price,
})

// The misspellings, such as "Nodules" and "Spye", are intentional.
export const foods: readonly AddToCartModel[] = [
  food('Hot Rabadi Nodules', 'Fresh Hot Rabadi Nodules with tomato sauce', '1.jpg', '$ 10.00'),
  food('Small Chili Town', 'Small Chili Town with sauce', '2.jpg', '$ 30.00'),
  food('Spye Chili Nodules', 'Spye Chili Nodules with sauce', '3.jpg', '$ 40.00'),
  food('Sweet Butter Bread', 'Sweet Butter Bread with sauce', '4.jpg', '$ 15.00'),
  food('Veg Tomato Nodules', 'Veg Tomato Nodules with sauce', '5.jpg', '$ 45.00'),
]

// Module-level signals, so that the stack and the cart keep their dishes after the screen is closed.
export const itemList = signal(foods)
export const cartList = signal<readonly AddToCartModel[]>([])
