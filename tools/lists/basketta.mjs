// The grocery app: fruit and vegetables, each on a pale background that matches its colour, and the app's offers, logos
// and drawings.
import { emptyCart, orderSuccess, splashLogo } from './basketta/drawings.mjs'
import { marks } from './basketta/marks.mjs'
import { offers, slides, strips, welcome } from './basketta/posters.mjs'

const remote = ({ name, ...options }) => ({ path: `remote/basketta/${name}.webp`, ...options })
const own = (name, options) => ({ path: `assets/images/fullApps/basketta/${name}`, ...options })

const [GREEN, GREY, INK] = ['#00B65F', '#7F848D', '#333333']
const icon = (name, glyph, color) => own(`${name}.svg`, { from: `phosphor/${glyph}.svg`, color })

const tile = (name, shows, on, options = {}) =>
  remote({
    name,
    shows,
    size: [640, 640],
    on,
    fill: 0.84,
    from: `sets/grocery/cutouts/${name.replaceAll('_', '-')}.webp`,
    ...options,
  })
const extra = (name) => ({ from: `sets/dishes/grocery-extras/cutouts/${name}.webp` })

const rosy = ['#ffeeee', '#ffd3d6']
const mint = ['#eefaf0', '#cdeed8']
const lime = ['#f5fbe2', '#e0f0b8']
const honey = ['#fff8dd', '#ffe7a3']
const peach = ['#fff1e2', '#ffd9b5']
const sand = ['#f9f3ea', '#ebdcc8']

/** A rose apple, made from the picture of the pear: the fruit is recoloured to red, the leaf stays green. */
const jambu = remote({
  name: 'jambu',
  shows: 'A rose apple',
  size: [640, 640],
  layers: [
    { on: rosy },
    {
      at: [51, 51, 538, 538],
      layers: [
        { from: 'sets/grocery/cutouts/pear.webp', hue: -76, saturation: 1.15, light: 0.84 },
        {
          layers: [
            { from: 'sets/grocery/cutouts/pear.webp' },
            { svg: '<path d="M0 0h640v128H358l-4 12-16-4 4-10H0z"/>', blend: 'dest-in' },
          ],
        },
      ],
    },
  ],
})

export default {
  blurHashes: 'src/ui/fullApps/basketta/blurHashes.ts',
  files: [
    ...[...slides, welcome, ...strips, ...offers].map(remote),

    tile('apple', 'A red apple', rosy),
    tile('avocado', 'An avocado and a half', lime),
    tile('banana', 'Three bananas', honey),
    tile('bitter_gourd', 'Two bitter gourds', mint),
    tile('capsicum', 'A red pepper', rosy),
    tile('cauliflower', 'A cauliflower', mint),
    tile('chili', 'Two red chillies', peach),
    tile('coconut', 'A coconut and a half', sand, extra('coconut')),
    tile('corn', 'A cob of corn', honey, extra('corn')),
    tile('grapes', 'Dark grapes', ['#f5eefb', '#e0d0f0']),
    tile('guava', 'A guava and a half', rosy),
    jambu,
    tile('kiwi', 'A kiwi and a half', lime),
    tile('lemon', 'A lemon and a half', honey),
    tile('melon', 'A melon and a half', peach),
    tile('orange', 'An orange and a half', peach),
    tile('pear', 'A pear', lime),
    tile('pineapple', 'A pineapple', honey),
    tile('strawberry', 'A strawberry and a half', rosy),
    tile('tomato', 'A tomato and a half', peach),
    tile('watermelon', 'A watermelon and a slice', mint),
    remote({
      name: 'customer',
      shows: 'The customer',
      size: [192, 192],
      from: 'sets/people/woman-curls-hoops.webp',
    }),

    own('splashlogo.svg', { svg: splashLogo }),
    own('emptycart.svg', { svg: emptyCart }),
    own('ordersuccess.svg', { svg: orderSuccess }),
    own('apple.svg', { from: 'brands/apple.svg', color: '#F8F9FB' }),
    own('google.svg', { art: 'logos/google.svg' }),

    icon('home', 'regular/house', GREY),
    icon('active-home', 'fill/house-fill', GREEN),
    icon('category', 'regular/squares-four', GREY),
    icon('active-category', 'fill/squares-four-fill', GREEN),
    icon('favorite', 'regular/heart', GREY),
    icon('active-favorite', 'fill/heart-fill', GREEN),
    icon('profile', 'regular/user', GREY),
    icon('active-profile', 'fill/user-fill', GREEN),
    icon('edit-loc', 'bold/pencil-simple-bold', GREEN),
    icon('notification', 'regular/bell', INK),
    icon('cart', 'regular/shopping-cart', INK),
    icon('search-home', 'bold/magnifying-glass-bold', GREEN),

    icon('cod', 'duotone/hand-coins-duotone', GREEN),
    ...Object.entries(marks).map(([name, svg]) => own(`${name}.svg`, { svg })),
  ],
}
