export interface Item {
  /** Several items share one; the cart lists as many rows. */
  id: number
  name: string
  desc: string
  price: number
  available: boolean
  deliveryTime: string
  /** Its picture, without folder and ending. */
  image: string
  details: string
  rating: string
  ratingCount: number
}

const DETAILS = 'peeled tomatoes, mozzarella salad,...'
const CHICKEN = 'chicken on a plate,totilla cake' // sic
const VEGGIE = 'peeled tomatoes, mozzarella salad, Genovese pesto'
const MEAT = 'veal or minced meat(specify),tortilla...'
const PIZZA = 'tomato sauce, mozzarella sabelli,...' // sic
const TAGLIATELLE = 'fresh pasta, cream (animal), mushrooms,...'

const item = (
  id: number,
  name: string,
  price: number,
  minutes: number,
  picture: number,
  desc: string,
): Item => ({
  id,
  name,
  desc,
  price,
  available: true,
  deliveryTime: `${minutes} Min`,
  image: `Detail_${picture}`,
  details: DETAILS,
  rating: '0',
  ratingCount: 1,
})

/** The menu; every restaurant has the same. */
export const itemlist: readonly Item[] = [
  item(1, 'Burrito with chicken', 50, 45, 1, CHICKEN),
  item(1, 'Burrito Veggie', 60, 20, 6, VEGGIE),
  item(1, 'Burrito with beef roast', 70, 55, 16, MEAT),
  item(
    2,
    'Homemade Potatoes with Cheddar and Jalapenos (300g)',
    80,
    35,
    29,
    'potatoes, cheddar, jalapenos,...',
  ),
  item(
    2,
    'Homemade Potatoes with Ranch Sauce (300g)',
    90,
    55,
    19,
    'potatoes, ranch sauce, spring onions,...',
  ),
  item(2, 'Cheddar Sticks (250g)', 40, 15, 2, 'cheddar, bread crumbs, tomato sauce,...'),
  item(3, 'Chicken Taco (250g)', 3.49, 45, 25, CHICKEN),
  item(3, 'Taco with beef roasted meat (250g)', 3.99, 35, 5, MEAT),
  item(3, 'Pork Taco (250g)', 3.49, 15, 20, MEAT),
  item(4, 'Mozzarella Pizza', 10.99, 10, 12, PIZZA),
  item(4, 'Prosciutto crust pizza', 14.99, 25, 4, PIZZA),
  item(4, 'Pepperoni Pizza', 14.99, 20, 22, PIZZA),
  item(5, 'Mozzarella Pizza', 10.99, 45, 23, PIZZA),
  item(5, 'Prosciutto crust pizza', 14.99, 35, 15, PIZZA),
  item(5, 'Pepperoni Pizza', 14.99, 50, 18, PIZZA),
  item(6, 'Homemade french fries with ranch sauce (150g)', 2.98, 40, 26, 'potatoes, ranch sauce,...'),
  item(
    6,
    'Homemade french fries with cheddar and jalapenos (190g)',
    3.96,
    55,
    8,
    'potatoes, cheddar, jalapenos,...',
  ),
  item(6, 'Homemade french fries (100g)', 1.99, 10, 13, '100g'),
  item(7, 'Burrito with chicken', 50, 50, 3, CHICKEN),
  item(7, 'Burrito Veggie', 50, 25, 24, VEGGIE),
  item(7, 'Burrito with beef roast', 50, 45, 27, MEAT),
  item(8, 'Spaghetti Carbonara (450g)', 11.99, 30, 7, 'spaghetti, bacon, egg yolk, parmesan,...'),
  item(8, 'Spaghetti Formaggi (450g)', 11.99, 40, 17, 'spaghetti, four cheeses, cream,...'),
  ...[9, 10, 11, 14, 21, 28, 30].map((picture) =>
    item(8, 'Tagliatelle with mushrooms (400g)', 11.99, 30, picture, TAGLIATELLE),
  ),
]
