// The dishes and groceries have transparent backgrounds, so that they can be placed on any colour.
const dishes = `burger-fries burrito-beef burrito-chicken burrito-veggie cheddar-sticks cheesecake coffee doughnuts fried-chicken
  fries fries-cheddar-jalapeno fries-ranch ice-cream orange-juice pancakes pizza-mozzarella pizza-pepperoni pizza-prosciutto
  potatoes-cheddar-jalapeno potatoes-ranch smoothies spaghetti-carbonara spaghetti-formaggi tacos-chicken tacos-pork
  tagliatelle-mushrooms tagliatelle-mushrooms-2 tagliatelle-mushrooms-3 tagliatelle-mushrooms-4 tagliatelle-mushrooms-5
  tagliatelle-mushrooms-6 tagliatelle-mushrooms-7`
const extras = `blueberry bread cheese cherry coconut corn cucumber eggs milk mushroom`
const restaurants = `burger-bar diner healthy juice-bar osteria pizzeria taqueria trattoria`

const free = { shadow: true, size: [640, 640] }
const each = (names, entry) => Object.fromEntries(names.split(/\s+/).map(entry))
const plated = (name, scene = name) => [
  `cutouts/${name}`,
  { scene: ['plated', scene], middle: true, ...free },
]

export default {
  all: { contrast: 0.3, saturation: 1.1, grain: 0 },
  pictures: {
    ...each(dishes, (name) => plated(name)),
    ...Object.fromEntries([plated('tacos-beef', 'tacos')]),
    ...each(extras, (name) => [
      `grocery-extras/cutouts/${name}`,
      { scene: ['products', name], weigh: true, ...free },
    ]),
    ...each(restaurants, (name) => [`restaurants/${name}`, { scene: ['tables', name] }]),
  },
}
