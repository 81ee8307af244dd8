/*
 * The thirty dishes of the menu, all rendered: [dish, what it shows, table, napkin]. The app refers to them by their
 * places here, from 1 on. What the menu offers twice is seen from nearer and the other way round: { again: place }.
 */
const dishes = [
  ['burrito-chicken', 'A chicken burrito, cut in half', 'f0b95c', 'fff3df'],
  ['sticks', 'Fried cheddar sticks with tomato sauce', 'e9b48f', 'fff5f0'],
  { again: 1 },
  ['pizza-d', 'A pizza with salami and chillies', 'f0d0a4', '7a4a28', 'doughs', -18],
  ['taco-beef', 'Three tacos with roasted beef', 'e2b25a', '8f3f2c'],
  ['burrito-veggie', 'A burrito with vegetables, cut in half', 'a9bf8f', 'fff3df'],
  ['spaghetti-carbonara', 'Spaghetti with bacon and an egg yolk', '6a4632', 'e9c07a'],
  ['fries-cheddar', 'French fries with cheddar and jalapeños', 'd9603a', 'f6e2c4'],
  ['tagliatelle-herbs', 'Tagliatelle with mushrooms and basil', 'c9a06a', '3f5e4a'],
  ['tagliatelle-cream', 'Tagliatelle with mushrooms in cream', '3f5e4a', 'f3dcb2', '2b3a4a'],
  ['tagliatelle-tomato', 'Tagliatelle with mushrooms, tomatoes and olives', 'f0d9b8', 'b9493a'],
  ['pizza-b', 'A pizza with tomatoes, mozzarella and basil', '3f5a55', 'a8703c', 'doughs', 10],
  ['fries-plain', 'French fries with ketchup', 'f3c66a', 'b9493a', 'f4f0ea'],
  ['tagliatelle-bacon', 'Tagliatelle with mushrooms and bacon', '7d2f2a', 'f0c98a'],
  { again: 4 },
  ['burrito-beef', 'A burrito with roasted beef, cut in half', 'c8674a', 'fff3df'],
  ['spaghetti-formaggi', 'Spaghetti with cheese sauce and basil', 'b9c2a0', 'fff5f0', '2f3b44'],
  ['pizza-e', 'A pizza with salami and olives', '8c3a2c', 'b07a44', 'doughs', -30],
  ['potatoes-ranch', 'Baked potatoes with white sauce and spring onions', '3f5a55', 'f6e2c4'],
  ['taco-pork', 'Three tacos with pork', 'b9c2a0', 'd9603a', '2f3b44'],
  { again: 9 },
  { again: 18 },
  { again: 12 },
  { again: 6 },
  ['taco-chicken', 'Three tacos with chicken', 'd9714a', 'f6e2c4'],
  ['fries-ranch', 'French fries with white sauce', '3f5a55', 'f0c98a'],
  { again: 16 },
  { again: 10 },
  ['potatoes-cheddar', 'Baked potatoes with cheddar and jalapeños', 'e9c07a', '8f3f2c', '2f3b44'],
  { again: 14 },
]

const size = [760, 480]
const scene = ([dish, , ...more]) => ({ scene: ['menu', dish, ...size, ...more] })

export const menu = dishes.map((dish, n) => ({
  path: `remote/platewise/Detail_${n + 1}.webp`,
  size,
  ...(dish.again
    ? {
        shows: dishes[dish.again - 1][1],
        ...scene(dishes[dish.again - 1]),
        mirror: true,
        crop: [0.09, 0.06, 0.82, 0.82],
      }
    : { shows: dish[1], ...scene(dish) }),
}))
