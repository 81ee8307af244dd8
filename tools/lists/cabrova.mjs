// The taxi app: the map of its town, cars, bank cards, people, drawings and icons.
import { townStyle } from '../lib/town/town.mjs'
import { card, logos } from './cabrova/cards.mjs'
import * as drawings from './cabrova/drawings.mjs'
import { rideMap, taxi } from './cabrova/ride.mjs'

const own = (name, more) => ({ path: `assets/images/fullApps/cabrova/${name}.svg`, ...more })
const remote = (name, shows, size, options) => ({
  path: `remote/cabrova/${name}.webp`,
  shows,
  size,
  ...options,
})

const INK = '#212121'
/** Phosphor icons in one style and colour. The app tints those whose colour changes. */
const icons = (style, color, names) =>
  Object.entries(names).map(([name, glyph]) =>
    own(name, { from: `phosphor/${style}/${glyph}${style === 'regular' ? '' : `-${style}`}.svg`, color }),
  )

const mist = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 824 1830"><linearGradient id="m" x2="0" y2="1"><stop stop-color="#fff8dc"/><stop offset=".59" stop-color="#f4f6f2"/><stop offset=".72" stop-color="#f4f6f2" stop-opacity=".45"/><stop offset="1" stop-color="#fff4cc" stop-opacity=".1"/></linearGradient><rect width="824" height="1830" fill="url(#m)"/></svg>`

/** A car, seen diagonally from the front. For the map, `onMap` shows cars from above. */
const car = (name, shows, model) => remote(name, shows, [360, 209], { from: `sets/cars/car-${model}.webp` })
const onMap = (name, model) => ({
  path: `assets/maps/cabrova/car_${name}.webp`,
  size: [46, 80],
  from: `sets/cars/top-${model}.webp`,
})

export default {
  blurHashes: 'src/ui/fullApps/cabrova/blurHashes.ts',
  files: [
    { path: 'assets/maps/cabrova/town.json', json: townStyle },
    {
      path: 'assets/maps/cabrova/town.webp',
      size: [1280, 1760],
      map: { style: townStyle, size: [1280, 1760], center: [69.666931, 23.242001], zoom: 12 },
    },
    {
      path: 'assets/maps/cabrova/town_wide.webp',
      size: [2880, 1800],
      map: { style: townStyle, size: [2880, 1800], center: [69.666931, 23.242001], zoom: 12 },
      most: 400_000,
    },
    { path: 'assets/maps/cabrova/pin.svg', svg: drawings.mapPin },
    remote('street_map', 'The streets around the station, and the way of the ride', [1280, 1040], {
      layers: [{ map: rideMap(1280, 1040) }, taxi(1280, 1040)],
    }),
    remote('street_map_wide', 'The same, for tablets', [2880, 1440], {
      layers: [{ map: rideMap(2880, 1440) }, taxi(2880, 1440)],
      most: 260_000,
    }),

    // The sky is pale, since the app's logo and name are shown on it in dark colours.
    remote('background', 'Old houses at a canal in the morning mist', [824, 1830], {
      layers: [
        { on: ['#e9f3f8', '#e9f3f8'], at: [0, 0, 824, 1830] },
        {
          from: 'soft-design/anastasia.jpg',
          finer: true,
          crop: [0.38, 0.06, 0.6, 0.94],
          at: [0, 1080, 824, 750],
        },
        { svg: mist, at: [0, 0, 824, 1830] },
      ],
    }),
    remote('intro_location', 'A town from above, a taxi and the pin it drives to', [824, 1000], {
      from: 'sets/cars/taxi-town.webp',
    }),
    remote('intro_ride', 'The taxi at the kerb before some shops', [824, 1000], {
      from: 'sets/cars/taxi-street.webp',
    }),
    remote('intro_enjoy', 'The taxi on a road by the sea', [824, 1000], {
      from: 'sets/cars/taxi-sea.webp',
    }),
    remote('rider', 'Rowan', [240, 240], { from: 'sets/people/man-short-glasses.webp' }),
    remote('driver', 'The driver', [240, 240], { from: 'sets/people/man-cap-hoodie.webp' }),

    car('economy', 'A small turquoise car', 'hatch'),
    car('standart', 'A blue saloon', 'sedan'),
    car('deluxe', 'A long black limousine', 'limo'),
    car('car', 'A yellow taxi', 'taxi'),
    onMap('economy', 'hatch'),
    onMap('standart', 'sedan'),
    onMap('deluxe', 'limo'),

    ...Object.entries(card).map(([name, svg]) =>
      remote(`card_${name}`, `A ${name} card`, [600, 378], { svg }),
    ),
    ...Object.entries(logos).map(([name, svg]) => remote(`logo_${name}`, name, [126, 76], { svg })),

    own('welcome', { svg: drawings.welcome }),
    own('login', { svg: drawings.login }),
    own('forgot_password', { svg: drawings.forgotPassword }),
    own('new_pass', { svg: drawings.newPass }),
    own('update_pass', { svg: drawings.updatePass }),
    own('booking_confirmed', { svg: drawings.bookingConfirmed }),

    ...icons('fill', INK, {
      'me.home': 'house-simple',
      'me.my_trip': 'taxi',
      'me.address': 'map-pin',
      'me.payment': 'credit-card',
      'me.book_later': 'calendar-dots',
      'me.logout': 'sign-out',
      'add.home': 'house-simple',
      'add.work': 'briefcase',
      'add.coffee': 'coffee',
      'add.shop': 'shopping-bag',
      calendar: 'calendar-blank',
    }),
    ...icons('bold', INK, {
      'pro.user': 'user',
      'pro.mail': 'envelope-simple',
      'pro.phone': 'phone',
      'pro.gender': 'gender-male',
      'pro.password': 'lock-simple',
      'pro.address': 'map-pin',
      'pro.edit_image': 'camera',
      'pro.right_arrow': 'caret-right',
      'add.location': 'gps-fix',
      search: 'magnifying-glass',
    }),
    ...icons('regular', '#707070', { pass_icon: 'lock-simple', eye_icon: 'eye' }),
    ...icons('bold', '#9a9a9a', { clock_icon: 'clock-counter-clockwise' }),
    ...icons('duotone', INK, {
      home_address: 'house-simple',
      work_address: 'briefcase',
      coffee_address: 'coffee',
    }),
    ...icons('fill', '#2FA84F', { check_icon: 'check-circle' }),
    ...icons('bold', '#2FA84F', { cancel_tick: 'check' }),
    ...icons('fill', '#F4C90F', { add_icon: 'plus-circle' }),
    ...icons('bold', '#ffffff', { delete_icon: 'trash', google: 'google-logo' }),
    ...icons('fill', '#ffffff', { twitter: 'twitter-logo' }),
  ],
}
