export interface Item {
  name: string
  desc: string
  price: number
  available: boolean
  deliveryTime: string
  /** The picture's file name, without folder and extension. */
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

const item = (name: string, price: number, minutes: number, picture: number, desc: string): Item => ({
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

/** The menu, which is the same in every restaurant. */
export const itemlist: readonly Item[] = [
  item('Burrito with chicken', 50, 45, 1, CHICKEN),
  item('Burrito Veggie', 60, 20, 6, VEGGIE),
  item('Burrito with beef roast', 70, 55, 16, MEAT),
  item('Homemade Potatoes with Cheddar and Jalapenos (300g)', 80, 35, 29, 'potatoes, cheddar, jalapenos,...'),
  item('Homemade Potatoes with Ranch Sauce (300g)', 90, 55, 19, 'potatoes, ranch sauce, spring onions,...'),
  item('Cheddar Sticks (250g)', 40, 15, 2, 'cheddar, bread crumbs, tomato sauce,...'),
  item('Chicken Taco (250g)', 3.49, 45, 25, CHICKEN),
  item('Taco with beef roasted meat (250g)', 3.99, 35, 5, MEAT),
  item('Pork Taco (250g)', 3.49, 15, 20, MEAT),
  item('Mozzarella Pizza', 10.99, 10, 12, PIZZA),
  item('Prosciutto crust pizza', 14.99, 25, 4, PIZZA),
  item('Pepperoni Pizza', 14.99, 20, 22, PIZZA),
  item('Mozzarella Pizza', 10.99, 45, 23, PIZZA),
  item('Prosciutto crust pizza', 14.99, 35, 15, PIZZA),
  item('Pepperoni Pizza', 14.99, 50, 18, PIZZA),
  item('Homemade french fries with ranch sauce (150g)', 2.98, 40, 26, 'potatoes, ranch sauce,...'),
  item(
    'Homemade french fries with cheddar and jalapenos (190g)',
    3.96,
    55,
    8,
    'potatoes, cheddar, jalapenos,...',
  ),
  item('Homemade french fries (100g)', 1.99, 10, 13, '100g'),
  item('Burrito with chicken', 50, 50, 3, CHICKEN),
  item('Burrito Veggie', 50, 25, 24, VEGGIE),
  item('Burrito with beef roast', 50, 45, 27, MEAT),
  item('Spaghetti Carbonara (450g)', 11.99, 30, 7, 'spaghetti, bacon, egg yolk, parmesan,...'),
  item('Spaghetti Formaggi (450g)', 11.99, 40, 17, 'spaghetti, four cheeses, cream,...'),
  ...[9, 10, 11, 14, 21, 28, 30].map((picture) =>
    item('Tagliatelle with mushrooms (400g)', 11.99, 30, picture, TAGLIATELLE),
  ),
]
