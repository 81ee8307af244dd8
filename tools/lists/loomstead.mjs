// The furniture shop: 21 products, all rendered with the same light and background, photographs of rooms for the first
// pages, and the shop's icons.
import fs from 'node:fs'
import { outlined } from '../lib/text.mjs'
import { map } from './loomstead/map.mjs'
import { success } from './loomstead/success.mjs'

const GROUND = '#EDE5DA'
const [GREEN, ORANGE, MAIN, SECONDARY] = ['#3E786F', '#DA902A', '#575171', '#C6BEB6']
const INACTIVE = '#A1958A' // a paler colour would be hard to see
const [DONE, RED] = ['#0DB146', '#CF3636']

const remote = (name, shows, size, options) => ({
  path: `remote/loomstead/${name}.webp`,
  shows,
  size,
  ...options,
})
const stand = { rot: 32, elev: 14, fill: 0.82 }
const product = (name, shows, options) =>
  remote(name, shows, [560, 560], { product: { ...stand, ...options }, on: GROUND })
const bed = (letter, shows, look) => product(`bed-${letter}`, shows, { bed: look, rot: 36, elev: 17 })

const own = (name, options) => ({ path: `assets/images/fullApps/loomstead/${name}.svg`, ...options })
const icon = (name, glyph, color, weight = 'duotone') =>
  own(name, { from: `phosphor/${weight}/${glyph}-${weight}.svg`, color })
const brand = (name, sign, color) => own(name, { from: `brands/${sign}.svg`, color })

const sofa = fs.readFileSync(new URL('../art/logos/furniture.svg', import.meta.url), 'utf8')
const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="220" height="190" viewBox="0 0 220 190">
${sofa.replace('width="120" height="120"', 'x="50" width="120" height="120"')}
<path fill="#3F435D" d="${outlined('Loomstead', { size: 36, x: 110, y: 168, align: 'middle' })}"/></svg>`

const greenArmchair = { ...stand, key: 'mid-century-chair', color: [0.2, 0.37, 0.33], fabric: true }

const linen = [0.95, 0.94, 0.92]
const [oak, walnut] = [
  [0.72, 0.55, 0.37],
  [0.36, 0.24, 0.16],
]

export default {
  blurHashes: 'src/ui/fullApps/loomstead/blurHashes.ts',
  files: [
    bed('a', 'A double bed of oak with a green blanket', {
      style: 'panel',
      board: oak,
      frame: oak,
      sheet: linen,
      cover: [0.93, 0.91, 0.86],
      throw: [0.3, 0.42, 0.37],
      cushion: [0.3, 0.42, 0.37],
    }),
    bed('b', 'A low bed of walnut in grey', {
      style: 'slab',
      board: walnut,
      frame: walnut,
      sheet: linen,
      cover: [0.5, 0.52, 0.55],
      throw: [0.24, 0.26, 0.3],
      cushion: [0.8, 0.55, 0.22],
    }),
    bed('c', 'A padded bed in violet', {
      style: 'channels',
      board: [0.5, 0.46, 0.6],
      frame: walnut,
      sheet: linen,
      cover: [0.78, 0.75, 0.85],
      throw: [0.42, 0.38, 0.53],
      cushion: [0.42, 0.38, 0.53],
    }),
    bed('d', 'A bed with an arch in peach', {
      style: 'arch',
      board: [0.9, 0.66, 0.53],
      frame: oak,
      sheet: linen,
      cover: [0.95, 0.83, 0.75],
      throw: [0.83, 0.52, 0.4],
      cushion: [0.83, 0.52, 0.4],
    }),
    bed('e', 'A bed with a soft headboard in sand', {
      style: 'cushions',
      board: [0.72, 0.65, 0.55],
      frame: walnut,
      sheet: linen,
      cover: [0.9, 0.87, 0.81],
      throw: [0.55, 0.45, 0.36],
    }),
    bed('f', 'A white bed of cotton with rails of oak', {
      style: 'spindles',
      board: oak,
      frame: oak,
      sheet: linen,
      cover: [0.96, 0.95, 0.93],
      throw: [0.33, 0.44, 0.55],
      cushion: [0.33, 0.44, 0.55],
    }),

    product('sofa-a', 'A cream sofa with cushions', { key: 'beige_sofa' }),
    product('sofa-b', 'A blue sofa', {
      key: 'mid-century-sofa',
      color: [0.18, 0.31, 0.42],
      fabric: true,
    }),
    product('sofa-c', 'A low sofa on steel', { key: 'sofa_white_beige', fabric: true }),

    product('chair-a', 'A green armchair', greenArmchair),
    product('chair-b', 'A round armchair in terracotta', {
      key: 'armchair1',
      color: [0.72, 0.4, 0.28],
      fabric: true,
    }),
    product('chair-c', 'A yellow chair', {
      key: 'cafe_set_mota_chair',
      color: [0.86, 0.6, 0.16],
      fabric: true,
    }),
    product('chair-d', 'A recliner with a stool', { key: 'chair-ottoman', fabric: true }),
    product('chair-e', 'A white chair on a steel stand', { key: 'leaf_chair' }),
    product('chair-f', 'A wooden chair', { key: 'osakaChair' }),
    product('chair-g', 'A chair in cotton', { key: 'chair', fabric: true }),
    product('chair-h', 'A big armchair in leather', { key: 'winchesterArmchair' }),

    product('table-a', 'A low table with a stone top', { key: 'coffee-table2' }),
    product('table-b', 'A desk for the office', { key: 'table-with-leaning-feet' }),
    product('table-c', 'A round table of oak', { key: 'oakTable' }),
    product('table-d', 'A desk with drawers', { key: 'biurko3' }),

    remote('intro_1', 'Plastic chairs before a dark wall', [824, 1220], {
      from: 'vendure/jean-philippe-delberghe-1400011-unsplash.jpg',
    }),
    remote('intro_2', 'A lamp on a green wall', [824, 1220], {
      from: 'vendure/pierre-chatel-innocenti-483198-unsplash.jpg',
      crop: [0.08, 0, 0.45, 1],
    }),
    remote('intro_3', 'A blue armchair', [824, 1220], {
      from: 'vendure/kari-shea-398668-unsplash.jpg',
    }),
    // The chair's layer is as wide as the picture, so that no edge cuts off the shadow. The text is above the chair.
    remote('welcome', 'The green armchair', [824, 1830], {
      layers: [{ on: ['#F6F0E8', '#E6DCCE'] }, { product: greenArmchair, at: [-10, 988, 844, 844] }],
    }),
    remote('profile', 'Corwin Hale', [240, 240], { from: 'sets/people/man-grey-beard-cap.webp' }),
    remote('map', 'Streets around a park', [824, 1240], { svg: map }),

    own('logo', { svg: logo }),
    own('payment_success', { svg: success }),

    icon('home', 'house', INACTIVE, 'fill'),
    icon('home_active', 'house', ORANGE, 'fill'),
    icon('profile', 'user', INACTIVE, 'fill'),
    icon('profile_active', 'user', ORANGE, 'fill'),
    icon('cart', 'shopping-cart-simple', INACTIVE, 'fill'),
    icon('cart_active', 'shopping-cart-simple', ORANGE, 'fill'),
    icon('wishlist', 'heart', INACTIVE, 'fill'),
    icon('wishlist_active', 'heart', ORANGE, 'fill'),

    brand('fb', 'facebook', '#1877F2'),
    own('google', { art: 'logos/google.svg' }),
    brand('applepay', 'applepay', '#000000'),
    brand('paypal', 'paypal', '#003087'),
    brand('gpay', 'googlepay', '#4285F4'),
    own('mastercard', {
      svg: '<svg xmlns="http://www.w3.org/2000/svg" width="40" height="26" viewBox="0 0 40 26"><circle cx="13" cy="13" r="12" fill="#EB001B"/><circle cx="27" cy="13" r="12" fill="#F79E1B"/><path fill="#FF5F00" d="M20 3.3a12 12 0 0 1 0 19.4 12 12 0 0 1 0-19.4z"/></svg>',
    }),
    brand('visacard', 'visa', '#1434CB'),
    brand('aecard', 'americanexpress', '#006FCF'),

    icon('wallet', 'wallet', ORANGE),
    icon('gps', 'map-pin', ORANGE, 'fill'),
    icon('current_loc', 'crosshair-simple', MAIN, 'bold'),
    icon('back', 'caret-right', SECONDARY, 'bold'),

    icon('trac_placed', 'clipboard-text', ORANGE),
    icon('trac_comnfirm', 'check-circle', ORANGE),
    icon('trac_processed', 'gear-six', DONE),
    icon('trac_ship', 'package', SECONDARY),
    icon('trac_ship_green', 'package', DONE),
    icon('trac_deliver', 'truck', SECONDARY),
    icon('trac_deliver_green', 'truck', DONE),

    icon('noti_cart', 'shopping-cart-simple', GREEN),
    icon('noti_discount', 'seal-percent', ORANGE),
    icon('noti_doc', 'article', MAIN),

    icon('pro_order', 'shopping-cart-simple', GREEN),
    icon('pro_fav', 'heart', RED),
    icon('pro_shipadd', 'map-pin', ORANGE),
    icon('pro_card', 'credit-card', MAIN),
    icon('pro_gift', 'gift', ORANGE),
    icon('pro_logout', 'sign-out', RED),
  ],
}
