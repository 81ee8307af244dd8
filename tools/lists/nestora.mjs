// The property app: homes in one town, portraits of people, and icons in the app's navy, cream and red.
import fs from 'node:fs'
import { credits, drawing, glyph } from '../lib/glyphs.mjs'

const [NAVY, CREAM, RED, GREY] = ['#151429', '#FEF5ED', '#E93941', '#A2A2A2']

const remote = (name, shows, size, options) => ({
  path: `remote/nestora/${name}.webp`,
  shows,
  size,
  ...options,
})

/** The large picture of a home, for its card and the top of the page that the card opens. */
const home = (name, shows, from, more) =>
  remote(name, shows, [840, 560], { from: `sets/homes/${from}.webp`, most: 80_000, ...more })
const nearby = (name, shows, from, focus) =>
  remote(name, shows, [340, 340], { from: `sets/homes/${from}.webp`, focus })
/** A small photo of a villa or of one of its rooms. All homes in the app share these photos. */
const room = (number, shows, from, focus) => nearby(`list_img_${number}`, shows, from, focus)
const intro = (number, shows, from, focus) =>
  remote(`intro_${number}`, shows, [760, 904], { from: `sets/homes/${from}.webp`, focus, most: 110_000 })
const person = (name, shows, from) =>
  remote(name, shows, [160, 160], { from: `sets/people/${from}.webp`, crop: [0.08, 0.08, 0.84, 0.84] })

const own = (name, options) => ({ path: `assets/images/fullApps/nestora/${name}`, ...options })
const icon = (name, shape, color = NAVY, weight = 'fill') =>
  own(`${name}.svg`, {
    from: `phosphor/${weight}/${shape}${weight === 'regular' ? '' : `-${weight}`}.svg`,
    color,
  })
const drawn = (name, svg, more) => own(name, { svg, credits, ...more })

/** A glyph in the middle of a tile. */
const tile = (
  size,
  shape,
  { ground = CREAM, color = NAVY, corner = size * 0.3, weight = 'fill', share = 0.56 } = {},
) =>
  drawing(
    size,
    `<rect width="${size}" height="${size}" rx="${corner}" fill="${ground}"/>${glyph(shape, { x: (size * (1 - share)) / 2, y: (size * (1 - share)) / 2, size: size * share, color, weight })}`,
  )
const heart = (weight, color) =>
  drawing(
    28,
    `<circle cx="14" cy="14" r="14" fill="#fff"/>${glyph('heart', { x: 6, y: 6.5, size: 16, weight, color })}`,
  )
const detail = (name, shape) => drawn(`images/edit.${name}.png`, tile(30, shape), { size: [90, 90] })

const skyline = fs.readFileSync(new URL('../sets/homes/skyline.svg', import.meta.url), 'utf8')

export default {
  blurHashes: 'src/ui/fullApps/nestora/blurHashes.ts',
  files: [
    intro(1, 'A villa by its pool in the evening', 'house-villa', [0.52, 0.5]),
    intro(2, 'A tower with green balconies', 'house-tower', [0.52, 0.5]),
    intro(3, 'A wooden house with its lights on', 'house-cabin', [0.44, 0.5]),

    home('f_img_1', 'A tower with green balconies', 'house-tower'),
    home('f_img_2', 'A family house behind a white fence', 'house-family'),
    home('f_img_3', 'Brick houses with coloured doors', 'house-brick'),
    home('f_img_4', 'An orange house with a pool', 'house-clay'),
    home('f_img_6', 'A villa by its pool in the evening', 'house-villa'),
    home('f_img_7', 'A tower in the evening sun', 'house-evening'),
    nearby('near_img_1', 'A modern white house', 'house-cube', [0.5, 0.5]),
    nearby('near_img_-1', 'The way to a large front door', 'villa-entrance', [0.62, 0.5]),
    nearby('near_img_-2', 'Green balconies', 'house-evening', [0.52, 0.4]),
    room(1, 'The villa and its pool', 'house-villa', [0.5, 0.5]),
    room(2, 'The living room', 'villa-living', [0.45, 0.5]),
    room(3, 'The kitchen', 'villa-kitchen', [0.5, 0.5]),
    room(4, 'The bedroom', 'villa-bedroom', [0.68, 0.5]),
    room(5, 'The bathroom', 'villa-bathroom', [0.5, 0.5]),
    room(6, 'The terrace', 'villa-terrace', [0.45, 0.5]),
    room(7, 'The entrance', 'villa-entrance', [0.55, 0.5]),

    // The left half is free for text.
    remote('banner', 'An orange house with a pool', [1000, 260], {
      layers: [
        {
          svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 260"><path fill="#FBE3D3" d="M0 0h1000v260H0z"/></svg>`,
        },
        { from: 'sets/homes/house-clay.webp', crop: [0.06, 0.14, 0.94, 0.86], at: [480, 0, 520, 260] },
        {
          svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 260"><linearGradient id="g"><stop offset=".48" stop-color="#FBE3D3"/><stop offset=".74" stop-color="#FBE3D3" stop-opacity="0"/></linearGradient><path fill="url(#g)" d="M0 0h1000v260H0z"/></svg>`,
        },
      ],
    }),
    remote('greeter', 'A man in a red jacket', [420, 452], {
      cutout: 'sets/people/man-fade-blazer.webp',
      fill: 1,
    }),
    remote('advert', 'A wooden house', [320, 220], {
      cutout: 'sets/homes/house-cabin.webp',
      crop: [0.17, 0, 0.83, 1],
      fill: 1,
    }),

    person('user', 'Rowan Teller', 'man-curly-glasses'),
    person('chat_1', 'The owner', 'woman-low-bun-blazer'),
    person('chat_2', 'A man with glasses', 'man-short-glasses'),
    person('chat_3', 'A woman with silver hair', 'woman-silver-bun'),
    person('chat_4', 'A man with a red beard', 'man-ginger-beard'),

    own('images/vector_city.png', {
      svg: skyline
        .replace('viewBox="0 0 1600 360"', 'viewBox="420 -160 670 520" width="824" height="640"')
        .replace('fill="currentColor"', 'fill="#F6D9C4"'),
      size: [824, 640],
    }),

    own('google.svg', { from: 'phosphor/bold/google-logo-bold.svg', color: '#fff' }),
    own('facebook.svg', {
      svg: '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="#fff" d="M13 22v-8.5h3l.6-3.7H13V7.600c0-1.1.5-2 2.100-2h1.600V2.400S15.300 2 14 2c-2.900 0-4.800 1.800-4.800 5v2.800H6v3.700h3.200V22z"/></svg>',
    }),
    own('twitter.svg', { from: 'phosphor/fill/twitter-logo-fill.svg', color: '#fff' }),

    drawn('back_arrow.svg', tile(40, 'caret-left', { ground: '#fff', weight: 'bold', share: 0.45 })),
    drawn('close.svg', tile(40, 'x', { ground: '#fff', weight: 'bold', share: 0.42 })),
    drawn(
      'notification_white_bg.svg',
      tile(50, 'bell', { ground: '#fff', corner: 12, share: 0.5 }).replace(
        '</svg>',
        `<circle cx="32.500" cy="16.500" r="5" fill="${RED}" stroke="#fff" stroke-width="2"/></svg>`,
      ),
    ),
    icon('search', 'magnifying-glass', GREY, 'bold'),
    drawn(
      'filter.svg',
      tile(36, 'sliders-horizontal', { ground: NAVY, color: '#fff', corner: 18, weight: 'bold', share: 0.5 }),
    ),
    drawn(
      'images/sort_by.png',
      drawing(24, glyph('sort-ascending', { size: 24, color: NAVY, weight: 'bold' })),
      {
        size: [72, 72],
      },
    ),

    icon('navi.home', 'house', '#fff'),
    icon('navi.fav', 'heart', '#fff'),
    icon('navi.chat', 'chat-circle-dots', '#fff'),
    icon('navi.setting', 'gear-six', '#fff'),

    icon('cat.home', 'house-line'),
    icon('cat.apartment', 'buildings'),
    icon('cat.commercial', 'storefront'),
    own('images/hover.home.png', {
      from: 'phosphor/fill/house-line-fill.svg',
      color: '#fff',
      size: [75, 75],
    }),

    drawn('wishlist_like.svg', heart('fill', RED)),
    drawn('wishlist_unlike.svg', heart('bold', NAVY)),
    icon('ho.address', 'map-pin', RED),
    icon('ho.beds', 'bed'),
    icon('ho.baths', 'bathtub'),
    icon('ho.sqft', 'ruler'),
    drawn(
      'images/detail.check.png',
      tile(30, 'check', { ground: '#fff', color: RED, corner: 15, weight: 'bold', share: 0.46 }),
      {
        size: [90, 90],
      },
    ),
    drawn(
      'images/add.photo.png',
      drawing(30, glyph('camera-plus', { size: 30, color: NAVY, weight: 'fill' })),
      { size: [90, 90] },
    ),

    icon('set.user', 'user-circle'),
    icon('set.noti', 'bell'),
    icon('set.link', 'link', NAVY, 'bold'),
    icon('set.more', 'dots-three-circle'),

    drawn('pro.home.svg', tile(40, 'house')),
    drawn('pro.search.svg', tile(40, 'magnifying-glass', { weight: 'bold', share: 0.5 })),
    drawn('pro.add.svg', tile(40, 'plus-circle')),
    drawn('pro.wishlist.svg', tile(40, 'heart')),
    drawn('pro.chat.svg', tile(40, 'chat-circle-dots')),
    drawn('pro.settings.svg', tile(40, 'gear-six')),
    drawn(
      'pro.pic_update.svg',
      drawing(
        30,
        `<circle cx="15" cy="15" r="13.500" fill="${NAVY}" stroke="#fff" stroke-width="3"/>${glyph('camera', { x: 8, y: 8, size: 14 })}`,
      ),
    ),
    detail('user', 'user'),
    detail('mail', 'envelope-simple'),
    detail('phone', 'phone'),
    detail('password', 'lock-key'),
    detail('address', 'map-pin'),

    icon('chat.attached', 'paperclip', NAVY, 'bold'),
    icon('chat.emoji', 'smiley', NAVY, 'bold'),
    icon('chat.send', 'paper-plane-right', RED),
  ],
}
