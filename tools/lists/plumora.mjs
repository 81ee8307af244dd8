// The fashion shop: galleries of one garment each, banners, brands, goods, and the shop's own drawings.
import { backpack, satchel } from './plumora/bags.mjs'
import { banners } from './plumora/banners.mjs'
import { doodle } from './plumora/doodle.mjs'
import { hoodie, intro } from './plumora/intro.mjs'
import { orderSuccess } from './plumora/orderSuccess.mjs'

const remote = (name, shows, size, wish) => ({ path: `remote/plumora/${name}.webp`, shows, size, ...wish })
const own = (name, more) => ({ path: `assets/images/fullApps/plumora/${name}`, ...more })

/** The product page shows these as high as half the screen, the cards crop them. */
const gallery = (name, shows, ...wishes) =>
  wishes.map((wish, n) => remote(`${name}${n + 1}`, `${shows}, picture ${n + 1}`, [720, 880], wish))
const tile = (name, shows, wish) => remote(name, shows, [400, 532], wish)
const brand = (n, shows, wish) => remote(`brands_${n}`, shows, [240, 272], wish)

const knit = { from: 'soft-design/team-4.jpg', finer: true }
const parka = { from: 'soft-design/team-3.jpg', finer: true }
const sweatshirt = { from: 'soft-design/jordan.jpg' }
const plaid = { from: 'material-examples/clem-onojegaw.jpg', finer: true }
const canyon = { from: 'soft-design/blog7-1.jpg', retouch: [[0.485, 0.398, 0.034, 0.042, 0.485, 0.352]] }
const turtleneck = { from: 'argon-faces/fezbot.jpg', finer: true }
const lace = { from: 'soft-design/team-1.jpg', finer: true }
const jumper = { from: 'soft-design/brooke.jpg', dye: ['#d3180c', '#8c1832', 12, 0.86] }
const blouse = { from: 'paper-faces/joe-gardner-2.jpg', finer: true, dye: ['#a81c45', '#f0b429'] }

export default {
  blurHashes: 'src/ui/fullApps/plumora/blurHashes.ts',
  files: [
    ...gallery(
      'man_a',
      'A man in a maroon knitted shirt',
      { ...knit, crop: [0.06, 0.2, 0.65, 0.8] },
      { ...knit, crop: [0.2, 0.2, 0.5, 0.61], mirror: true },
      { ...knit, crop: [0.12, 0.66, 0.26, 0.32] },
      { ...knit, free: true, crop: [0, 0.12, 0.72, 0.88], on: ['#f6e3cf', '#dcb893'] },
      { ...knit, free: true, crop: [0.06, 0.2, 0.65, 0.8], mirror: true, on: ['#dfe7ea', '#a9bcc4'] },
    ),
    ...gallery(
      'man_b',
      'A man in a yellow jacket over black',
      { ...parka, crop: [0.12, 0.05, 0.777, 0.95] },
      { ...parka, crop: [0.25, 0.08, 0.52, 0.636], mirror: true },
      { ...parka, crop: [0.55, 0.5, 0.4, 0.489] },
      { ...parka, free: true, crop: [0.12, 0.05, 0.777, 0.95], on: ['#ffe9c4', '#f2b866'] },
      { ...parka, free: true, crop: [0.12, 0.05, 0.777, 0.95], mirror: true, on: ['#f7d9d3', '#e9a59b'] },
    ),
    ...gallery(
      'man_c',
      'A man in a pale sweatshirt',
      { ...sweatshirt, crop: [0.08, 0.2, 0.8, 0.652] },
      { ...sweatshirt, crop: [0.14, 0.36, 0.66, 0.538], mirror: true },
      { ...sweatshirt, free: true, crop: [0.02, 0.18, 0.9, 0.733], on: ['#f3f0ea', '#cfc6b8'] },
    ),
    ...gallery(
      'man_d',
      'A man in a checked shirt',
      { ...plaid, crop: [0, 0.05, 1, 0.78] },
      { ...plaid, crop: [0.14, 0.06, 0.74, 0.577], mirror: true },
      { ...plaid, crop: [0.4, 0.26, 0.42, 0.3275] },
      { ...plaid, crop: [0.1, 0.34, 0.72, 0.5615] },
    ),
    ...gallery(
      'man_e',
      'A man in a maroon T-shirt above a canyon',
      { ...canyon, crop: [0.24, 0.18, 0.5, 0.815] },
      { ...canyon, crop: [0.33, 0.28, 0.37, 0.603], mirror: true },
      { ...canyon, crop: [0.39, 0.48, 0.25, 0.4075] },
      { ...canyon, crop: [0.14, 0, 0.61, 1] },
      { ...canyon, crop: [0.3, 0.2, 0.48, 0.782], mirror: true, tint: ['#ff7479', 0.12] },
    ),
    ...gallery(
      'woman_a',
      'A woman in a pale blue knitted top',
      { ...turtleneck, crop: [0.02, 0.1, 0.96, 0.823] },
      { ...turtleneck, crop: [0.1, 0.08, 0.76, 0.651], mirror: true },
      { ...turtleneck, crop: [0.2, 0.55, 0.52, 0.4455] },
      { ...turtleneck, crop: [0.06, 0.4, 0.68, 0.583], mirror: true },
    ),
    ...gallery(
      'woman_b',
      'A woman in a white sleeveless top',
      { ...lace, crop: [0.1, 0.18, 0.67, 0.82] },
      { ...lace, crop: [0.2, 0.2, 0.55, 0.672], mirror: true },
      { ...lace, crop: [0.3, 0.5, 0.409, 0.5] },
      { ...lace, free: true, crop: [0.08, 0.12, 0.72, 0.88], on: ['#fdf0e2', '#f0cda8'] },
      { ...lace, free: true, crop: [0.1, 0.18, 0.67, 0.82], mirror: true, on: ['#fbe3ea', '#efb5c6'] },
    ),
    ...gallery(
      'woman_c',
      'A woman in a maroon jumper',
      { ...jumper, crop: [0.1, 0.2, 0.9, 0.733] },
      { ...jumper, crop: [0.14, 0.22, 0.66, 0.5375], mirror: true },
      { ...jumper, crop: [0.4, 0.52, 0.56, 0.456] },
      { ...jumper, free: true, crop: [0.1, 0.2, 0.9, 0.733], on: ['#fbeccb', '#edc26d'] },
      { ...jumper, crop: [0, 0.185, 1, 0.8145], mirror: true },
    ),
    ...gallery(
      'woman_d',
      'A woman in a yellow blouse with flowers',
      { ...blouse, crop: [0.09, 0, 0.818, 1] },
      { ...blouse, crop: [0.2, 0.05, 0.66, 0.807], mirror: true },
      { ...blouse, crop: [0.02, 0.58, 0.34, 0.4156] },
      { ...blouse, free: true, crop: [0.09, 0, 0.818, 1], on: ['#dff0ea', '#9fcabd'] },
    ),

    tile('man1', 'A man in a maroon T-shirt', { ...canyon, crop: [0.33, 0.26, 0.38, 0.674] }),
    tile('man2', 'A man in a leather jacket', { from: 'argon-faces/team-1.jpg', crop: [0.2, 0, 0.75, 1] }),
    tile('man3', 'A man in a grey T-shirt', {
      from: 'landing-page/testimonials-2.jpg',
      finer: true,
      retouch: [
        [0.482, 0.174, 0.022, 0.02, 0.505, 0.172],
        [0.524, 0.174, 0.024, 0.02, 0.548, 0.178],
        [0.568, 0.18, 0.022, 0.024, 0.546, 0.176],
      ],
      focus: [0.48, 0.5],
    }),
    tile('man4', 'A man in a linen shirt', {
      from: 'agency-team/1.jpg',
      finer: true,
      crop: [0.15, 0.04, 0.57, 0.76],
    }),
    tile('man5', 'A man in a grey jumper', { from: 'paper-faces/clem-onojeghuo-2.jpg', finer: true }),
    tile('man6', 'A woman in a denim shirt', { from: 'placeholders/profile.png' }),
    tile('woman_f', 'A woman in a colourful dress', { from: 'argon-faces/team-2.jpg' }),
    tile('woman_g', 'A laughing woman in a grey hoodie', {
      ...hoodie,
      crop: [0.06, 0.3, 0.78, 0.692],
    }),
    tile('woman_h', 'A woman in a printed shirt', { from: 'argon-faces/team-3.jpg' }),
    tile('woman_i', 'A woman in a jumper and grey shorts', {
      from: 'material-examples/studio-5.jpg',
      finer: true,
    }),
    tile('woman_j', 'A woman in a white shirt', { from: 'placeholders/profile-picture-woman-05.jpg' }),
    tile('woman_k', 'A woman in a striped dress', { from: 'soft-design/kal-visuals.jpg' }),
    tile('woman_l', 'A woman in a white T-shirt', { from: 'soft-design/marie.jpg' }),

    brand(1, 'A man with a scarf', { from: 'paper-faces/clem-onojeghuo-3.jpg' }),
    brand(2, 'A woman with glasses in neon light', { from: 'material-faces/kendall.jpg' }),
    brand(3, 'A man with a hat', { from: 'argon-faces/michael.jpg' }),
    brand(4, 'A man in red', { from: 'argon-faces/team-5.jpg' }),
    brand(5, 'A man in a striped T-shirt', { from: 'paper-faces/ayo-ogunseinde-2.jpg' }),
    brand(6, 'A woman with a wide hat', { from: 'material-faces/card-profile6-square.jpg' }),
    brand(7, 'A man with sunglasses', { from: 'soft-design/team-2.jpg' }),
    brand(8, 'A suit with a pocket square', { from: 'material-examples/olu-eletu.jpg', focus: [0.65, 0.5] }),
    brand(9, 'A woman in a glittering jacket', {
      from: 'material-examples/studio-3.jpg',
      crop: [0.2, 0, 0.7, 0.573],
    }),
    brand(10, 'A woman with a black hat', { from: 'paper-faces/kaci-baum-2.jpg' }),

    ...[
      ['a', 'Sunglasses', ['#dff1ee', '#a8d8cf'], { cutout: 'tabler-products/product-6.jpg' }],
      ['b', 'Backpack', ['#fdf0d5', '#f7d794'], backpack],
      [
        'c',
        'Running shoe',
        ['#ffe1d6', '#ffb9a8'],
        {
          cutout: 'vendure/imani-clovis-234736-unsplash.jpg',
          retouch: [[0.52, 0.37, 0.15, 0.16, 0.33, 0.58]],
        },
      ],
      [
        'd',
        'Trainer',
        ['#e6e9f7', '#b9c3ea'],
        { cutout: 'vendure/chuttersnap-584518-unsplash.jpg', retouch: [[0.3, 0, 0.18, 0.17, 0.34, 0.17]] },
      ],
      ['e', 'Bow tie', ['#fde2e6', '#f7a9b4'], { cutout: 'tabler-products/product-13.jpg' }],
      ['f', 'Leather satchel', ['#e2f0fa', '#a9d0ea'], satchel],
      [
        'g',
        'White high-top shoes',
        ['#e8f3df', '#b9d9a0'],
        { cutout: 'vendure/xavier-teo-469050-unsplash.jpg', retouch: [[0.22, 0.3, 0.2, 0.18, 0.3, 0.1]] },
      ],
      ['h', 'Leather purse', ['#f7e7da', '#e5bf9e'], { cutout: 'tabler-products/product-9.jpg' }],
      ['i', 'Glasses', ['#efe6fa', '#cdb8ec'], { cutout: 'tabler-products/product-2.jpg' }],
    ].map(([letter, shows, on, object]) =>
      remote(`collections_${letter}`, shows, [320, 300], { ...object, on, fill: 0.8, shadow: true }),
    ),

    ...banners.map(({ letter, shows, size, layers }) => remote(`slider_${letter}`, shows, size, { layers })),

    ...intro.map(({ shows, ...wish }, n) => remote(`intro_${n + 1}`, shows, [824, 1830], wish)),
    remote('profile', 'The customer', [200, 200], { from: 'placeholders/profile-picture-man-01.jpg' }),

    own('plumorawhitelogo.svg', { art: 'plumora/white-logo.svg' }),
    ...[
      ['pro_trackorder', 'truck'],
      ['profile', 'user-circle'],
      ['pro_od', 'receipt'],
      ['pro_notification', 'bell'],
      ['pro_favourite', 'heart'],
    ].map(([name, glyph]) =>
      own(`${name}.svg`, { from: `phosphor/fill/${glyph}-fill.svg`, color: '#FF7479' }),
    ),
    // shown in circles, very small
    ...[
      { from: 'material-faces/card-profile1-square.jpg', crop: [0.03, 0.02, 0.8, 0.8] },
      { from: 'landing-page/testimonials-1.jpg', crop: [0.12, 0.08, 0.8, 0.8] },
      { from: 'material-examples/clem-onojeghuo.jpg', finer: true, crop: [0.22, 0.72, 0.19, 0.233] },
      { cutout: 'vendure/nikolai-chernichenko-1299748-unsplash.jpg', on: ['#ffe1d6', '#ffb9a8'], fill: 1 },
      { cutout: 'tabler-products/product-4.jpg', on: ['#e2f0fa', '#a9d0ea'], fill: 0.76 },
      { from: 'placeholders/profile-picture-woman-01.jpg', crop: [0.56, 0.4, 0.26, 0.26] },
    ].map((wish, n) => own(`cat_${n + 1}.png`, { size: [100, 100], ...wish })),
    own('doodle.png', doodle),
    own('empty_cart.png', { art: 'plumora/empty-cart.svg', size: [600, 600] }),
    own('OrderSuccess.json', { lottie: orderSuccess }),
  ],
}
