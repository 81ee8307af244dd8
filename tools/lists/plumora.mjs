// The fashion shop: its products from all sides, banners, brands, collections, and the shop's drawings.
import { banners } from './plumora/banners.mjs'
import { doodle } from './plumora/doodle.mjs'
import { intro } from './plumora/intro.mjs'
import { orderSuccess } from './plumora/orderSuccess.mjs'
import { earring, tie } from './plumora/trinkets.mjs'

const remote = (name, shows, size, options) => ({
  path: `remote/plumora/${name}.webp`,
  shows,
  size,
  ...options,
})
const own = (name, more) => ({ path: `assets/images/fullApps/plumora/${name}`, ...more })

/** A product from all sides. The fifth picture is its other side: the side view, mirrored. */
const gallery = (name, shows, thing, count) =>
  [{ view: 'front' }, { view: 'side' }, { view: 'back' }, { view: 'detail' }, { view: 'side', mirror: true }]
    .slice(0, count)
    .map(({ view, ...more }, n) =>
      remote(`${name}${n + 1}`, `${shows}, ${view}`, [720, 880], {
        from: `sets/fashion/${thing}-${view}.webp`,
        ...more,
      }),
    )
const tile = (name, shows, thing) => remote(name, shows, [400, 532], { from: `sets/fashion/${thing}.webp` })
const brand = (n, shows, options) => remote(`brands_${n}`, shows, [240, 272], options)

/** How the categories' pictures are cropped to the product: left, top, width and height as fractions. */
const categoryCrops = [
  [0.06, 0.2, 0.88, 0.7],
  [0.15, 0.08, 0.7, 0.56],
  [0.1, 0.24, 0.8, 0.64],
  [0.08, 0.22, 0.84, 0.67],
]

export default {
  blurHashes: 'src/ui/fullApps/plumora/blurHashes.ts',
  files: [
    ...gallery('man_a', 'A maroon T-shirt with a sun', 'tee-sunset', 5),
    ...gallery('man_b', 'A yellow T-shirt with black bands', 'tee-bands', 5),
    ...gallery('man_c', 'A grey T-shirt', 'tee-grey', 3),
    ...gallery('man_d', 'A light blue shirt', 'shirt', 4),
    ...gallery('man_e', 'A maroon T-shirt with small leaves', 'tee-leaves', 5),
    ...gallery('woman_a', 'A white top with rolled sleeves', 'rolled', 4),
    ...gallery('woman_b', 'A coral top without sleeves', 'sleeveless', 5),
    ...gallery('woman_c', 'A maroon top with three-quarter sleeves', 'threequarter', 5),
    ...gallery('woman_d', 'A yellow top with petal sleeves', 'petal', 4),
    ...gallery('hoodie', 'A sage hoodie', 'hoodie', 4),
    ...gallery('bag', 'A brown leather bag', 'handbag', 5),
    ...gallery('heels', 'Red high heels', 'heels', 5),
    ...gallery('sneakers', 'Blue canvas shoes', 'sneakers', 4),
    remote('dress', 'A summer dress with small flowers', [400, 400], {
      from: 'sets/fashion/dress-front.webp',
      focus: [0.5, 0.4],
    }),

    tile('man1', 'A maroon T-shirt with a sun', 'tee-sunset-front'),
    tile('man2', 'A denim jacket', 'jacket-front'),
    tile('man3', 'A grey T-shirt', 'tee-grey-front'),
    tile('man4', 'A light blue shirt', 'shirt-front'),
    tile('man5', 'A grey T-shirt from the side', 'tee-grey-side'),
    tile('man6', 'A white shirt', 'shirt-white-front'),
    tile('woman_f', 'A burgundy evening dress', 'gown-front'),
    tile('woman_g', 'A light grey T-shirt', 'slimtee-grey-front'),
    tile('woman_h', 'A rose shirt', 'shirt-rose-front'),
    tile('woman_i', 'A light grey T-shirt from the side', 'slimtee-grey-side'),
    tile('woman_j', 'An olive shirt', 'shirt-olive-front'),
    tile('woman_k', 'A camel coat', 'coat-side'),
    tile('woman_l', 'A slate T-shirt', 'slimtee-slate-front'),

    brand(1, 'A woman with a wide hat', { from: 'uikit/avatar.jpg' }),
    brand(2, 'A laughing woman in a knitted jumper', {
      from: 'shards/card-3.jpg',
      crop: [0.18, 0.14, 0.474, 0.86],
    }),
    brand(3, 'A woman with a straw hat in a field', { from: 'material-faces/card-profile6-square.jpg' }),
    brand(4, 'A woman with a golden necklace', { from: 'landing-page/testimonials-3.jpg' }),
    brand(5, 'A woman in a yellow top', {
      from: 'tabler-preview/portrait-of-a-teen-girl.jpg',
      crop: [0.08, 0.1, 0.84, 0.64],
    }),
    brand(6, 'A man with sunglasses in a blue suit', {
      from: 'material-examples/mariya-georgieva.jpg',
      finer: true,
      crop: [0.52, 0.1, 0.36, 0.61],
    }),
    brand(7, 'A man in a yellow jacket', {
      from: 'material-examples/mariya-georgieva.jpg',
      crop: [0.05, 0.02, 0.42, 0.72],
    }),
    brand(8, 'A suit with a pocket square', { from: 'material-examples/olu-eletu.jpg', focus: [0.65, 0.5] }),
    brand(9, 'A woman in a glittering jacket', {
      from: 'material-examples/studio-3.jpg',
      crop: [0.2, 0, 0.7, 0.573],
    }),
    brand(10, 'A woman in a green printed suit', {
      from: 'material-examples/clem-onojeghuo.jpg',
      finer: true,
      crop: [0.44, 0, 0.36, 0.62],
    }),

    ...[
      ['a', 'A sage hoodie', 'hoodie-front'],
      ['b', 'A brown leather bag', 'handbag-front'],
      ['c', 'Red high heels', 'heels-front'],
      ['d', 'Blue canvas shoes', 'sneakers-front'],
      ['e', 'An ink blue T-shirt', 'tee-ink-front'],
      ['f', 'An olive backpack', 'backpack-side'],
      ['g', 'Dark ankle boots', 'boots-front'],
      ['h', 'Red canvas shoes', 'sneakers-side', { dye: ['#485a76', '#a8383a', 30, 0.2] }],
      ['i', 'Green canvas shoes', 'sneakers-front', { dye: ['#485a76', '#4f7d55', 30, 0.2], mirror: true }],
    ].map(([letter, shows, thing, more]) =>
      remote(`collections_${letter}`, shows, [320, 300], {
        from: `sets/fashion/${thing}.webp`,
        ...more,
      }),
    ),

    ...banners.map(({ letter, shows, size, layers }) => remote(`slider_${letter}`, shows, size, { layers })),

    ...intro.map(({ shows, ...options }, n) =>
      remote(`intro_${n + 1}`, shows, [824, 1830], { most: 72_000, ...options }),
    ),
    remote('profile', 'The customer', [200, 200], { from: 'sets/people/man-fade-blazer.webp' }),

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
    // The categories' pictures, which are shown in very small circles.
    ...['jacket-front', 'dress-front', 'heels-side', 'sneakers-side'].map((thing, n) =>
      own(`cat_${n + 1}.png`, {
        size: [100, 100],
        from: `sets/fashion/${thing}.webp`,
        crop: categoryCrops[n],
      }),
    ),
    own('cat_5.png', { size: [100, 100], svg: tie }),
    own('cat_6.png', { size: [100, 100], svg: earring }),
    own('doodle.png', doodle),
    own('empty_cart.png', { art: 'plumora/empty-cart.svg', size: [600, 600] }),
    own('OrderSuccess.json', { lottie: orderSuccess }),
  ],
}
