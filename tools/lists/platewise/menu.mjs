/*
 * The thirty dishes on the menu. The colour of the background depends on the kind of dish. The app refers to the dishes
 * by their position in this list, starting at 1. If a dish is on the menu twice, one of its pictures is mirrored and
 * has another background.
 */
const kinds = {
  burrito: ['#fdeecb', '#f8d48c'],
  potatoes: ['#fde3d2', '#f6b897'],
  sticks: ['#fbe0dc', '#f2aca3'],
  tacos: ['#e3f1dc', '#b4d9a4'],
  pizza: ['#fde9c9', '#f5c681'],
  fries: ['#dff0ef', '#a4d5d2'],
  spaghetti: ['#f7e4e6', '#e8b3ba'],
  tagliatelle: ['#e9ecdb', '#c6cd9f'],
}
const others = { burrito: kinds.tacos, pizza: kinds.fries }

const dishes = [
  ['burrito-chicken', 'A chicken burrito, cut in half'],
  ['cheddar-sticks', 'Fried cheddar sticks with tomato sauce', 'sticks'],
  ['burrito-chicken', 'A chicken burrito, cut in half', 'again'],
  ['pizza-prosciutto', 'A pizza with ham and rocket'],
  ['tacos-beef', 'Three tacos with roasted beef'],
  ['burrito-veggie', 'A burrito with vegetables, cut in half'],
  ['spaghetti-carbonara', 'Spaghetti with bacon and an egg yolk'],
  ['fries-cheddar-jalapeno', 'French fries with cheddar and jalapeños'],
  ['tagliatelle-mushrooms', 'Tagliatelle with mushrooms'],
  ['tagliatelle-mushrooms-2', 'Tagliatelle with mushrooms on a blue plate'],
  ['tagliatelle-mushrooms-3', 'Tagliatelle with mushrooms on a plate with an orange rim'],
  ['pizza-mozzarella', 'A pizza with tomatoes, mozzarella and basil'],
  ['fries', 'French fries'],
  ['tagliatelle-mushrooms-4', 'Tagliatelle with mushrooms on a green plate'],
  ['pizza-prosciutto', 'A pizza with ham and rocket', 'again'],
  ['burrito-beef', 'A burrito with roasted beef, cut in half'],
  ['spaghetti-formaggi', 'Spaghetti with cheese sauce'],
  ['pizza-pepperoni', 'A pizza with pepperoni', 'again'],
  ['potatoes-ranch', 'Baked potatoes with white sauce'],
  ['tacos-pork', 'Three tacos with pork and pineapple'],
  ['tagliatelle-mushrooms-5', 'Tagliatelle with mushrooms on an orange plate'],
  ['pizza-pepperoni', 'A pizza with pepperoni'],
  ['pizza-mozzarella', 'A pizza with tomatoes, mozzarella and basil', 'again'],
  ['burrito-veggie', 'A burrito with vegetables, cut in half', 'again'],
  ['tacos-chicken', 'Three tacos with chicken'],
  ['fries-ranch', 'French fries with white sauce'],
  ['burrito-beef', 'A burrito with roasted beef, cut in half', 'again'],
  ['tagliatelle-mushrooms-6', 'Tagliatelle with mushrooms on a plate with a blue rim'],
  ['potatoes-cheddar-jalapeno', 'Baked potatoes with cheddar and jalapeños'],
  ['tagliatelle-mushrooms-7', 'Tagliatelle with mushrooms on a yellow plate'],
]

export const menu = dishes.map(([dish, shows, special], n) => {
  const kind = dish.split('-')[0]
  const again = special === 'again'
  return {
    path: `remote/platewise/Detail_${n + 1}.webp`,
    shows,
    size: [760, 480],
    from: `sets/dishes/cutouts/${dish}.webp`,
    fill: 0.92,
    mirror: again,
    on: again ? others[kind] : (kinds[special] ?? kinds[kind]),
  }
})
