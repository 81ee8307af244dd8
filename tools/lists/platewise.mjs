// The food delivery: photographs of places, rendered dishes, and the app's own drawings.

import { logo } from './platewise/logo.mjs'
import { menu } from './platewise/menu.mjs'
import { orderComplete } from './platewise/orderComplete.mjs'
import { paymentMarks } from './platewise/paymentMarks.mjs'

const remote = (name, shows, size, wish) => ({ path: `remote/platewise/${name}.webp`, shows, size, ...wish })
const own = (name, more) => ({ path: `assets/images/fullApps/platewise/${name}`, ...more })
const icon = (name, glyph, color = '#000000') => own(`${name}.svg`, { from: `phosphor/${glyph}.svg`, color })

const places = [
  ['a', 'A table full of bowls', { from: 'tabler-preview/people-by-a-banquet-table-full-with-food.jpg' }],
  ['b', 'A pizza on a wooden table', { from: 'strapi-blog/we-love-pizza.jpg', crop: [0.02, 0.1, 0.96, 0.9] }],
  ['c', 'Friends with wine', { from: 'tabler-preview/friends-at-a-restaurant-drinking-wine.jpg' }],
  ['d', 'A filled croissant', { from: 'business-casual/products-02.jpg' }],
  ['e', 'A café and its owner', { from: 'business-casual/intro.jpg' }],
  ['f', 'Doughnuts on bottles of milk', { from: 'sneat-backgrounds/18.jpg' }],
  ['g', 'Milk poured into a cup of coffee', { from: 'strapi-blog/coffee-art.jpg' }],
  [
    'h',
    'Noodles that rise from a red pot',
    { from: 'sneat-elements/7.jpg', finer: true, focus: [0.5, 0.62] },
  ],
]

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
    ...places.map(([letter, shows, wish]) => remote(`homeimage_${letter}`, shows, [824, 500], wish)),
    ...menu,
    remote('intro_1', 'A red pot of noodles', [824, 1144], {
      from: 'sneat-elements/7.jpg',
      finer: true,
      crop: [0.14, 0, 0.72, 1],
    }),
    remote('intro_2', 'Two pink doughnuts', [824, 1144], {
      from: 'sneat-elements/13.jpg',
      finer: true,
      crop: [0.18, 0, 0.65, 0.9],
    }),
    remote('intro_3', 'A pan, tomatoes and basil', [824, 1144], {
      from: 'sneat-elements/18.jpg',
      finer: true,
      crop: [0.095, 0, 0.72, 1],
    }),
    remote('welcome', 'A pizza under a bright sky', [824, 1830], {
      layers: [
        { from: 'strapi-blog/we-love-pizza.jpg', crop: [0.16, 0, 0.6, 1], at: [0, 560, 824, 1270] },
        {
          svg: `<linearGradient id="a" x2="0" y2="1"><stop offset=".335" stop-color="#fff3da"/><stop offset=".64" stop-color="#fff3da" stop-opacity="0"/></linearGradient>
            <linearGradient id="b" x2="0" y2="1"><stop offset=".55" stop-color="#1d0f05" stop-opacity="0"/><stop offset=".86" stop-color="#1d0f05" stop-opacity=".86"/></linearGradient>
            <rect width="824" height="1830" fill="url(#b)"/><rect width="824" height="1830" fill="url(#a)"/>`,
        },
      ],
    }),
    remote('drawer', 'A pineapple in a hand', [236, 1220], {
      from: 'sneat-elements/3.jpg',
      finer: true,
      crop: [0.37, 0.03, 0.188, 0.97],
    }),
    remote('profile', 'The customer', [200, 200], { from: 'placeholders/profile-picture-man-02.jpg' }),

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
