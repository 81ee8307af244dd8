// Every dish stands on the pale ground, and free.
const dishes = `burger-fries burrito-beef burrito-chicken burrito-veggie cheddar-sticks cheesecake coffee doughnuts fried-chicken
  fries fries-cheddar-jalapeno fries-ranch ice-cream orange-juice pancakes pizza-mozzarella pizza-pepperoni pizza-prosciutto
  potatoes-cheddar-jalapeno potatoes-ranch smoothies spaghetti-carbonara spaghetti-formaggi tacos-chicken tacos-pork
  tagliatelle-mushrooms tagliatelle-mushrooms-2 tagliatelle-mushrooms-3 tagliatelle-mushrooms-4 tagliatelle-mushrooms-5
  tagliatelle-mushrooms-6 tagliatelle-mushrooms-7`
const extras = `blueberry bread cheese cherry coconut corn cucumber eggs milk mushroom`
const restaurants = `burger-bar diner grill healthy juice-bar osteria pizzeria taqueria trattoria`

const ground = { on: ['#f8f8f3', '#eeefe7'], size: [720, 720] }
const free = { size: [640, 640] }
const each = (names, entry) => Object.fromEntries(names.split(/\s+/).flatMap(entry))
const plated = (name, scene = name) => [
  [`dishes/${name}`, { scene: ['plated', scene], middle: true, shadow: true, ...ground }],
  [`cutouts/${name}`, { scene: ['plated', scene], middle: true, shadow: true, ...free }],
]

export default {
  all: { contrast: 0.3, saturation: 1.1, grain: 0 },
  pictures: {
    ...each(dishes, (name) => plated(name)),
    ...Object.fromEntries(plated('tacos-beef', 'tacos')),
    ...each(extras, (name) => [
      [
        `grocery-extras/products/${name}`,
        { scene: ['products', name], weigh: true, shadow: true, ...ground },
      ],
      [`grocery-extras/cutouts/${name}`, { scene: ['products', name], weigh: true, shadow: true, ...free }],
    ]),
    ...each(restaurants, (name) => [[`restaurants/${name}`, { scene: ['tables', name] }]]),
  },
}
