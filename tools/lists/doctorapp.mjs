// The doctor app: its doctors, the pictures of the introduction, a payment card, and icons that the app tints.
import fs from 'node:fs'
import { outlined } from '../lib/text.mjs'
import { intro } from './doctorapp/intro.mjs'

const BLUE = '#4F66FF'
const own = (name, more) => ({ path: `assets/images/fullApps/doctorapp/${name}`, ...more })

/** The doctors, in the order of the letters in their file names: doctor_a.jpg, doctor_b.jpg and so on. */
const doctors = [
  ['man-stubble', 'A laughing man in a white coat'],
  ['woman-silver', 'A woman with silver hair and black glasses'],
  ['man-fade', 'A man with a short beard in a white coat'],
  ['woman-fringe', 'A laughing woman with a fringe'],
  ['woman-laughing', 'A laughing woman in teal'],
  ['man-clipboard', 'A man with glasses and a clipboard'],
  ['woman-long', 'A woman with long black hair'],
  ['woman-smooth', 'A woman with smooth fair hair'],
  ['man-quiff', 'A man with a quiff, in navy'],
  ['woman-curls', 'A woman with long fair curls'],
  ['woman-bun', 'A smiling woman with her hair up'],
]
/** The portraits of the user, the reviewers and the user's friends, by first name. */
const people = {
  elliot: 'man-short-tee',
  morgan: 'woman-bob-stripes',
  avery: 'man-twists',
  riley: 'woman-beanie',
  charlie: 'man-curly-glasses',
  jules: 'woman-fringe',
  skyler: 'man-ginger-beard',
  milo: 'man-beanie-stubble',
  carmen: 'woman-wavy',
  arjun: 'man-short-glasses',
  freya: 'woman-silver-pixie',
  priya: 'woman-low-bun-blazer',
  hana: 'woman-bun-glasses',
  luca: 'man-quiff-beard',
  nell: 'woman-ginger-curls',
  tess: 'woman-afro',
}

/** The icons. They are filled if they mark something selected or have a coloured background, otherwise outlined. */
const icons = {
  'account.svg': 'regular/user.svg',
  'brain.svg': 'regular/brain.svg',
  'calender.svg': 'regular/calendar-dots.svg',
  'calender_active.svg': 'fill/calendar-dots-fill.svg',
  'call_02.svg': 'fill/phone-fill.svg',
  'check_circel.svg': 'regular/check-circle.svg',
  'child_care.svg': 'regular/baby.svg',
  'cross_circel.svg': 'regular/x-circle.svg',
  'edit.svg': 'fill/pencil-simple-fill.svg',
  'email.svg': 'regular/envelope-simple.svg',
  'evening.svg': 'regular/moon.svg',
  'eye.svg': 'regular/eye.svg',
  'filter.svg': 'regular/sliders-horizontal.svg',
  'gender.svg': 'regular/gender-intersex.svg',
  'hear_beat.svg': 'regular/heartbeat.svg',
  'heart.svg': 'regular/heart.svg',
  'heart_active.svg': 'fill/heart-fill.svg',
  'help.svg': 'regular/question.svg',
  'history.svg': 'regular/clock-counter-clockwise.svg',
  'history_active.svg': 'fill/clock-counter-clockwise-fill.svg',
  'home.svg': 'regular/house.svg',
  'home_active.svg': 'fill/house-fill.svg',
  'invite.svg': 'regular/users-three.svg',
  'logout.svg': 'regular/sign-out.svg',
  'message.svg': 'regular/chat-circle-dots.svg',
  'notification.svg': 'regular/bell.svg',
  'notification_02.svg': 'regular/bell-ringing.svg',
  'search.svg': 'regular/magnifying-glass.svg',
  'security.svg': 'regular/shield-check.svg',
  'send.svg': 'fill/paper-plane-right-fill.svg',
  'share.svg': 'regular/share-network.svg',
  'star_active.svg': 'fill/star-fill.svg',
  'time.svg': 'regular/alarm.svg',
  'tooth.svg': 'regular/tooth.svg',
  'upload.svg': 'regular/camera-plus.svg',
  'user_active.svg': 'fill/user-fill.svg',
  'video_call.svg': 'fill/video-camera-fill.svg',
}
/** Draws an icon in the style of the Phosphor icons, for the two that Phosphor lacks: a mouth and a nerve. */
const line = (paths) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256" fill="none" stroke="#000" stroke-width="16" stroke-linecap="round" stroke-linejoin="round">${paths}</svg>`
const mouth = line(
  '<path d="M24 120c24-34 56-56 78-56 12 0 18 8 26 8s14-8 26-8c22 0 54 22 78 56-26 46-62 72-104 72S50 166 24 120z"/><path d="M24 120c36 4 66-8 104-8s68 12 104 8"/>',
)
const nerve = line(
  '<circle cx="128" cy="128" r="32"/><path d="M105 105 70 70M70 70V36M70 70H36M151 105l35-35M186 70V36M186 70h34M128 160v32M128 192l-32 28M128 192l32 28M96 132l-60 20M160 132l60 20"/>',
)

const GOOGLE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><path fill="#EA4335" d="M24 9.500c3.540 0 6.710 1.220 9.210 3.600l6.850-6.850C35.900 2.380 30.470 0 24 0 14.620 0 6.510 5.380 2.560 13.220l7.980 6.190C12.430 13.720 17.740 9.500 24 9.500z"/><path fill="#4285F4" d="M46.980 24.550c0-1.570-.15-3.090-.38-4.550H24v9.020h12.940c-.58 2.960-2.260 5.480-4.780 7.180l7.730 6c4.510-4.180 7.090-10.360 7.090-17.650z"/><path fill="#FBBC05" d="M10.530 28.590c-.48-1.450-.76-2.990-.76-4.590s.27-3.140.76-4.590l-7.980-6.190C.92 16.460 0 20.120 0 24c0 3.880.92 7.540 2.560 10.780l7.970-6.190z"/><path fill="#34A853" d="M24 48c6.480 0 11.930-2.130 15.890-5.810l-7.730-6c-2.150 1.450-4.920 2.300-8.160 2.300-6.260 0-11.570-4.220-13.470-9.910l-7.980 6.190C6.510 42.620 14.620 48 24 48z"/></svg>'

const mark = fs
  .readFileSync(new URL('../art/logos/doctor.svg', import.meta.url), 'utf8')
  .replace('width="120" height="120"', 'width="40" height="40"')
const homeLogo = () => {
  const words = { font: 'poppins-latin-600-normal', size: 24, y: 28.5 }
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 142 40" width="142" height="40">${mark}
    <path fill="#151429" d="${outlined('Dr.', { ...words, x: 49 })}"/><path fill="${BLUE}" d="${outlined('Live', { ...words, x: 90 })}"/></svg>`
}

/** A payment card of a made-up bank, with a chip, rings and dots. */
const card = `<linearGradient id="g" x2="1" y2="1"><stop stop-color="#7688FF"/><stop offset=".55" stop-color="${BLUE}"/><stop offset="1" stop-color="#2B3BC4"/></linearGradient>
  <clipPath id="c"><rect width="800" height="470" rx="44"/></clipPath><g clip-path="url(#c)"><rect width="800" height="470" fill="url(#g)"/>
  <g fill="#fff"><circle cx="720" cy="40" r="230" opacity=".1"/><circle cx="660" cy="460" r="190" opacity=".08"/></g></g>
  <rect x="56" y="150" width="92" height="70" rx="14" fill="#FFD98A"/><path d="M56 185h30m32 0h30M86 150v70m32-70v70" stroke="#C99A3E" stroke-width="4"/>
  <g fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".9"><path d="M178 168a28 28 0 0 1 0 34M194 156a48 48 0 0 1 0 58M210 144a68 68 0 0 1 0 82"/></g>
  <g fill="#fff" font-family="Poppins SemiBold"><text x="56" y="96" font-size="38">Dr. Live</text><text x="56" y="310" font-size="46" letter-spacing="6">••••  ••••  ••••  2048</text></g>
  <g fill="#fff" font-family="Poppins" font-size="25"><text x="56" y="408">Elliot Ashdown</text><text x="430" y="408">09/29</text></g>
  <circle cx="676" cy="396" r="36" fill="#fff" opacity=".9"/><circle cx="716" cy="396" r="36" fill="#A9B8FF" opacity=".85"/>`

export default {
  files: [
    ...doctors.map(([name, shows], n) =>
      own(`doctor_images/doctor_${'abcdefghijk'[n]}.jpg`, {
        shows,
        from: `sets/doctors/${name}.webp`,
        size: [880, 880],
      }),
    ),
    ...Object.entries(people).map(([name, head]) =>
      own(`doctor_images/${name}.jpg`, { from: `sets/people/${head}.webp`, size: [240, 240] }),
    ),
    ...intro.map((picture, n) => own(`img_0${n + 1}.png`, picture)),
    own('masterCard.png', { shows: 'A payment card', svg: card, size: [800, 470] }),
    ...Object.entries(icons).map(([name, glyph]) => own(name, { from: `phosphor/${glyph}` })),
    own('mouth.svg', { svg: mouth }),
    own('nerve.svg', { svg: nerve }),
    own('fb.svg', { from: 'brands/facebook.svg', color: '#0866FF' }),
    own('google.svg', { svg: GOOGLE }),
    own('logo/home_logo.svg', { svg: homeLogo() }),
  ],
}
