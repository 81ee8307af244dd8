// The hotel app: its hotels, the gallery that they share, and small pictures for sign-in, payment and notifications.
import fs from 'node:fs'
import { outlined } from '../lib/text.mjs'
import { shield } from './hotelBooking/shield.mjs'

const GREEN = '#39B75C'
const mark = fs.readFileSync(new URL('../art/logos/hotel.svg', import.meta.url), 'utf8')
/** The logo with the app's name. It has wide margins, since the splash screen shows the picture at full width. */
const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 400 400">
${mark.replace('width="120" height="120"', 'x="132" y="86" width="136" height="136"')}
<path fill="#171717" d="${outlined('Hotel Booking', { size: 30, x: 200, y: 276, align: 'middle' })}"/></svg>`
const own = (name, options) => ({ path: `assets/images/fullApps/hotelBookingApp/${name}`, ...options })
const icon = (name, glyph, color = GREEN) => own(name, { from: `phosphor/fill/${glyph}-fill.svg`, color })
const brand = (name, options) => own(name, { size: [96, 96], ...options })
const status = (name, emoji, ...ground) =>
  own(`status_${name}.png`, { emoji, on: ground, fill: 0.62, shadow: true, size: [200, 240] })

/**
 * The hotels in the app's order: [picture, what it shows, centre of the crop]. Their pictures are squares, which the
 * app crops to headers, cards and cells.
 */
const hotels = [
  ['hotel-town', 'A yellow town hotel by day', [0.5, 0.6]],
  ['hotel-suite', 'A suite above a city', [0.62, 0.5]],
  ['hotel-rooftop', 'A pool above a city', [0.35, 0.5]],
  ['hotel-beach', 'A beach hotel with white arches and a pool', [0.58, 0.5]],
  ['beach-dinner', 'Tables under lights in the evening', [0.42, 0.5]],
  [
    'hotel-double',
    'A double room with a view of the sea',
    [0.4, 0.5],
    { dye: ['#2c5c9e', '#b02a3c', 50, 0.42] },
  ],
  ['hotel-lodge', 'A wooden lodge in the mountains', [0.5, 0.5]],
  ['hotel-boutique', 'A pink town hotel at dusk', [0.5, 0.6]],
]
const intro = [
  ['beach-shore', 'A beach with straw parasols', [0.72, 0.5]],
  ['beach-room', 'A room with arches to the sea', [0.35, 0.5]],
  ['hotel-lodge', 'A lodge before the mountains', [0.42, 0.5]],
]
/** The gallery, which all hotels share. It shows only things that any hotel might have. */
const gallery = [
  'bed',
  'pool',
  'vanity',
  'coffee',
  'lobby',
  'bath',
  'reading',
  'breakfast',
  'spa',
  'pillow',
  'desk',
  'bar',
  'gym',
  'corridor',
  'bell',
  'dinner',
]
const home = (name, more) => ({ from: `sets/homes/${name}.webp`, finer: true, ...more })

export default {
  files: [
    ...hotels.map(([name, shows, focus, more], n) =>
      own(`hotel_${n + 1}.jpg`, { shows, size: [824, 824], ...home(name, { focus, ...more }) }),
    ),
    ...intro.map(([name, shows, focus], n) =>
      own(`hotel_${n + 10}.jpg`, { shows, size: [824, 960], ...home(name, { focus }) }),
    ),
    ...gallery.map((name, n) =>
      own(`gallery_${n + 1}.jpg`, { from: `sets/homes/hotel/${name}.webp`, size: [400, 400] }),
    ),
    own('logo.svg', { svg: logo }),
    own('logo_white.svg', { art: 'hotelBooking/logo_white.svg' }),
    own('avatar.png', { from: 'sets/people/woman-wavy.webp', round: 70, size: [140, 140] }),
    icon('ic_edit.svg', 'pencil-simple', '#FFFFFF'),
    icon('sms.svg', 'chat-circle-dots'),
    icon('mail.svg', 'envelope-simple'),
    own('lock.png', { emoji: '🔐', size: [500, 500] }),
    own('card.png', { emoji: '💳', size: [100, 100] }),
    brand('google.png', { art: 'logos/google.svg' }),
    brand('facebook.png', { from: 'brands/facebook.svg', color: '#0866FF' }),
    brand('apple.png', { from: 'brands/apple.svg', color: '#171717' }),
    brand('paypal.png', { from: 'brands/paypal.svg', color: '#003087' }),
    status('verification', '🛡️', '#E3EEFF', '#BCD4FA'),
    status('wallet', '👛', '#FFF0E0', '#FFD5B0'),
    status('success', '✅', '#E4F7EA', '#B9E6C7'),
    status('cancel', '❌', '#FFE9E7', '#FFC6C2'),
    own('lottiefiles/shield_animation.json', { lottie: shield() }),
  ],
}
