// The food delivery app: a table full of food for each restaurant, the dishes on the menu, and the app's drawings.

import { logo } from './platewise/logo.mjs'
import { menu } from './platewise/menu.mjs'
import { orderComplete } from './platewise/orderComplete.mjs'
import { paymentMarks } from './platewise/paymentMarks.mjs'

const remote = (name, shows, size, options) => ({
  path: `remote/platewise/${name}.webp`,
  shows,
  size,
  ...options,
})
const own = (name, more) => ({ path: `assets/images/fullApps/platewise/${name}`, ...more })
const icon = (name, glyph, color = '#000000') => own(`${name}.svg`, { from: `phosphor/${glyph}.svg`, color })

/** A table full of food for each restaurant. The restaurants' cards show only a strip of each picture. */
const places = [
  ['a', 'Salmon, vegetable skewers and salad on a light table', 'healthy'],
  ['b', 'Two burgers with fries', 'burger-bar'],
  ['c', 'Carbonara and tagliatelle', 'trattoria'],
  ['d', 'Tacos and a burrito on painted tiles', 'taqueria'],
  ['e', 'Pancakes, coffee and doughnuts', 'diner'],
  ['f', 'Two pizzas on a red check', 'pizzeria'],
  ['g', 'Four juices', 'juice-bar'],
  ['h', 'Spaghetti and a pizza on blue planks', 'osteria'],
]
/** The picture of an introduction slide: food on a plain background. */
const slide = (n, shows, on, from, at) =>
  remote(`intro_${n}`, shows, [824, 1144], {
    layers: [{ on }, { from: `sets/${from}.webp`, fill: 1, at }],
  })

const signIn = (file, layer) =>
  own(`${file}.png`, {
    size: [208, 104],
    layers: [
      { svg: '<rect width="208" height="104" rx="28" fill="#fff"/>' },
      { at: [80, 28, 48, 48], ...layer },
    ],
  })

export default {
  blurHashes: 'src/ui/fullApps/platewise/blurHashes.ts',
  files: [
    ...places.map(([letter, shows, name]) =>
      remote(`homeimage_${letter}`, shows, [824, 463], { from: `sets/dishes/restaurants/${name}.webp` }),
    ),
    ...menu,
    slide(
      1,
      'A burger with fries',
      ['#ff9a62', '#e8493c'],
      'dishes/cutouts/burger-fries',
      [12, 210, 800, 800],
    ),
    slide(2, 'Doughnuts', ['#ffd3dc', '#f9a3b7'], 'dishes/cutouts/doughnuts', [22, 200, 780, 780]),
    slide(3, 'Ice cream in a cup', ['#9be6de', '#35b9b3'], 'dishes/cutouts/ice-cream', [12, 130, 800, 860]),
    remote('welcome', 'Pizza, burger, tacos and drinks', [824, 1830], {
      layers: [
        { on: ['#fff3da', '#ff9f45'] },
        { from: 'sets/dishes/cutouts/smoothies.webp', fill: 1, at: [470, 440, 360, 360] },
        { from: 'sets/dishes/cutouts/pizza-pepperoni.webp', fill: 1, at: [-210, 490, 760, 700] },
        { from: 'sets/dishes/cutouts/tacos-beef.webp', fill: 1, at: [430, 760, 500, 420] },
        { from: 'sets/dishes/cutouts/burger-fries.webp', fill: 1, at: [40, 850, 660, 620] },
      ],
    }),
    remote('drawer', 'Orange juice', [236, 1220], {
      layers: [
        { on: ['#ffd873', '#f9a72b'] },
        { from: 'sets/dishes/cutouts/orange-juice.webp', fill: 1, at: [-108, 360, 520, 520] },
      ],
    }),
    remote('profile', 'The customer', [200, 200], { from: 'sets/people/man-locks.webp' }),

    own('json/Platewise.json', { lottie: logo }),
    own('json/Order complete.json', { lottie: orderComplete }),
    own('splash_logo.png', { art: 'logos/food.svg', size: [180, 180] }),

    signIn('button__facebook', { from: 'brands/facebook.svg', color: '#0866FF' }),
    signIn('button_google', { art: 'logos/google.svg' }),
    signIn('button_apple', { from: 'brands/apple.svg', color: '#111318' }),

    icon('drawer', 'bold/text-align-left-bold'),
    icon('filter', 'bold/sliders-horizontal-bold', '#FFFFFF'),
    icon('myprofile_icon', 'regular/user'),
    icon('restaurant_dropdown', 'regular/fork-knife'),
    icon('myorder_icon', 'regular/receipt'),
    icon('deliveryaddress_icon', 'regular/map-pin'),
    icon('notification_dropdown', 'regular/bell'),
    icon('Favourite_dropdown', 'regular/heart'),
    icon('terms_dropdown', 'regular/file-text'),
    icon('privacypolicy_dropdown', 'regular/shield-check'),
    icon('promo', 'duotone/seal-percent-duotone', '#FF6F00'),
    ...paymentMarks.map(({ name, svg }) => own(`${name}.svg`, { svg })),
  ],
}
