// The fashion shop: galleries of one garment each, banners, brands, goods, and the shop's own drawings.
import { backpack, satchel } from './plumora/bags.mjs'
import { banners } from './plumora/banners.mjs'
import { doodle } from './plumora/doodle.mjs'
import { intro } from './plumora/intro.mjs'
import { orderSuccess } from './plumora/orderSuccess.mjs'

const remote = (name, shows, size, wish) => ({ path: `remote/plumora/${name}.webp`, shows, size, ...wish })
const own = (name, more) => ({ path: `assets/images/fullApps/plumora/${name}`, ...more })

/** The product page shows these as high as half the screen, the cards crop them; on the whole screen only their middle half remains. */
const gallery = (name, shows, ...wishes) =>
  wishes.map((wish, n) =>
    remote(`${name}${n + 1}`, `${shows}, picture ${n + 1}`, [900, 1100], { most: 52_000, ...wish }),
  )
/** For leaves, rocks and patterns, which need many bytes. */
const busy = { size: [720, 880], most: 80_000 }
/** A portrait from a studio, with more of its plain ground above the head; `ground`: its colours from left to right. */
const moreGround = (from, ...ground) => ({
  layers: [
    {
      svg: `<linearGradient id="g">${ground.map((color, n) => `<stop offset="${(n + 0.5) / ground.length}" stop-color="${color}"/>`).join('')}</linearGradient>
        <rect width="900" height="1100" fill="url(#g)"/>`,
    },
    {
      layers: [
        { from, finer: true },
        {
          svg: '<linearGradient id="f" x2="0" y2="1"><stop stop-opacity="0"/><stop offset=".08"/></linearGradient><rect width="900" height="900" fill="url(#f)"/>',
          blend: 'dest-in',
        },
      ],
      at: [0, 200, 900, 900],
    },
  ],
})
const tile = (name, shows, wish) => remote(name, shows, [400, 532], wish)
const brand = (n, shows, wish) => remote(`brands_${n}`, shows, [240, 272], wish)

const canyon = { from: 'soft-design/blog7-1.jpg', retouch: [[0.485, 0.398, 0.034, 0.042, 0.485, 0.352]] }

export default {
  blurHashes: 'src/ui/fullApps/plumora/blurHashes.ts',
  files: [
    ...gallery(
      'man_a',
      'Knitwear and T-shirts',
      { from: 'soft-design/team-4.jpg', finer: true, crop: [0.09, 0.05, 0.777, 0.95] },
      { from: 'placeholders/senior-coffee.jpg', crop: [0.408, 0, 0.38, 0.6965] },
      { from: 'tabler-preview/young-entrepreneur-working-from-a-modern-cafe.jpg', crop: [0.1, 0, 0.545, 1] },
      { from: 'soft-design/jordan.jpg', crop: [0.02, 0.16, 0.95, 0.775] },
      { from: 'soft-design/team-2.jpg', finer: true, crop: [0.182, 0, 0.818, 1] },
    ),
    ...gallery(
      'man_b',
      'Jackets',
      { from: 'soft-design/team-3.jpg', finer: true, crop: [0.06, 0, 0.818, 1] },
      { from: 'argon-faces/team-1.jpg', finer: true, crop: [0.1, 0, 0.818, 1] },
      { from: 'argon-faces/brooke-cagle.jpg', finer: true, crop: [0, 0.16, 1, 0.838] },
      { from: 'placeholders/family.jpg', ...busy, crop: [0.245, 0.12, 0.48, 0.88] },
      {
        from: 'uikit/photo3.jpg',
        ...busy,
        crop: [0.25, 0.15, 0.463, 0.85],
        retouch: [
          [0.45, 0.387, 0.049, 0.0205, 0.4515, 0.3625],
          [0.47, 0.416, 0.032, 0.0135, 0.47, 0.43],
          ...[0, 1, 2, 3].map((n) => [0.4361 + n * 0.0044, 0.5355 + n * 0.0065, 0.0083, 0.0125, 0.428, 0.51]),
        ],
      },
    ),
    ...gallery(
      'man_c',
      'A man in a grey T-shirt',
      { from: 'placeholders/couple-moving-01.jpg', crop: [0.2, 0, 0.44, 0.806] },
      { from: 'placeholders/couple-moving-03.jpg', crop: [0.17, 0, 0.44, 0.806] },
      { from: 'placeholders/senior-yoga.jpg', ...busy, crop: [0.245, 0.25, 0.33, 0.605] },
    ),
    ...gallery(
      'man_d',
      'Casual shirts',
      { from: 'material-examples/clem-onojegaw.jpg', finer: true, size: [780, 1222] },
      moreGround('agency-team/1.jpg', '#f0f0f0'),
      { from: 'placeholders/family-play-02.jpg', crop: [0.57, 0, 0.4, 0.733] },
      moreGround('placeholders/profile-picture-man-01.jpg', '#484a42', '#45463e', '#4f5149'),
    ),
    ...gallery(
      'man_e',
      'T-shirts for outdoors',
      { ...canyon, ...busy, crop: [0.2, 0, 0.613, 1] },
      {
        from: 'soft-design/charles.jpg',
        crop: [0, 0.083, 1, 0.917],
        retouch: [
          [0.425, 0.588, 0.135, 0.036, 0.33, 0.633],
          [0.565, 0.612, 0.12, 0.1, 0.49, 0.71],
        ],
      },
      { from: 'tabler-preview/man-looking-out-to-sea.jpg', crop: [0.23, 0, 0.545, 1] },
      { from: 'placeholders/senior-yoga.jpg', ...busy, crop: [0.15, 0.19, 0.42, 0.769] },
      moreGround('agency-team/3.jpg', '#e3e6eb'),
    ),
    ...gallery(
      'woman_a',
      'Knitwear and loose sleeves',
      { from: 'argon-faces/fezbot.jpg', finer: true, crop: [0, 0.02, 0.96, 0.823] },
      { from: 'placeholders/couple-moving-03.jpg', crop: [0.47, 0.1, 0.4, 0.733] },
      {
        from: 'soft-design/ivana.jpg',
        crop: [0.1, 0.28, 0.785, 0.64],
        retouch: [
          [0.605, 0.79, 0.1, 0.06, 0.73, 0.8],
          [0.534, 0.87, 0.03, 0.055, 0.5, 0.865],
        ],
      },
      { from: 'placeholders/family-reading.jpg', crop: [0.42, 0.05, 0.48, 0.88] },
    ),
    ...gallery(
      'woman_b',
      'Light tops',
      { from: 'soft-design/team-1.jpg', finer: true, crop: [0.07, 0, 0.818, 1] },
      { from: 'soft-design/marie.jpg', finer: true, crop: [0.1, 0, 0.818, 1] },
      { from: 'placeholders/friends.jpg', crop: [0.615, 0.14, 0.31, 0.568] },
      { from: 'placeholders/senior-yoga.jpg', ...busy, crop: [0.54, 0.2, 0.4, 0.733] },
      moreGround('uikit/avatar.jpg', '#f5f0ef', '#f6f1f0', '#faf8f6'),
    ),
    ...gallery(
      'woman_c',
      'Tops in warm colours',
      {
        from: 'soft-design/brooke.jpg',
        dye: ['#d3180c', '#8c1832', 12, 0.86],
        crop: [0.05, 0.18, 0.95, 0.774],
      },
      { from: 'argon-faces/team-3.jpg', finer: true, ...busy, crop: [0.05, 0, 0.818, 1] },
      {
        from: 'tabler-preview/beautiful-blonde-woman-on-a-wooden-pier-by-the-lake.jpg',
        crop: [0.4, 0, 0.545, 1],
        retouch: [[0.6, 0.74, 0.085, 0.17, 0.665, 0.79]],
      },
      { from: 'soft-design/kal-visuals.jpg', crop: [0, 0.01, 1, 0.815] },
      {
        from: 'tabler-preview/beautiful-blonde-woman-relaxing-with-a-can-of-coke-on-a-tree-stump-by-the-beach.jpg',
        crop: [0.3, 0, 0.545, 1],
      },
    ),
    ...gallery(
      'woman_d',
      'Tops in yellow and white',
      { from: 'tabler-preview/portrait-of-a-teen-girl.jpg', crop: [0, 0.14, 1, 0.815] },
      { from: 'tabler-preview/blond-using-her-laptop-at-her-bedroom.jpg', crop: [0.42, 0, 0.545, 1] },
      { from: 'argon-faces/atikh.jpg', crop: [0.23, 0, 0.589, 1] },
      {
        from: 'tabler-preview/businesswoman-working-at-her-laptop-2.jpg',
        crop: [0.49, 0.07, 0.507, 0.93],
      },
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
    tile('woman_g', 'A woman in a loose jumper', {
      from: 'placeholders/couple-moving-03.jpg',
      crop: [0.48, 0.1, 0.36, 0.718],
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

    ...intro.map(({ shows, ...wish }, n) =>
      remote(`intro_${n + 1}`, shows, [824, 1830], { most: 72_000, ...wish }),
    ),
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
