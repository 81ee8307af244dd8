// The crypto wallet: plum-coloured icons from one family, coins, avatars, banners and other pictures about money.

import { credits, drawing, glyph, gradient } from '../lib/glyphs.mjs'
import { outlined } from '../lib/text.mjs'
import { people } from './vaultiq/people.mjs'
import { refer } from './vaultiq/refer.mjs'

const PLUM = '#683F6A'
const DARK_PLUM = '#422343'

const own = (name, options) => ({ path: `assets/images/fullApps/vaultiq/${name}`, ...options })
const drawn = (name, svg, more) => own(name, { svg, credits, ...more })
const icon = (name, shape, color = PLUM) =>
  own(`${name}.svg`, { from: `phosphor/duotone/${shape}-duotone.svg`, color })
const small = (name, shape, size = 96) =>
  own(`${name}.png`, { from: `phosphor/fill/${shape}-fill.svg`, color: DARK_PLUM, size: [size, size] })

/** A tab's two icons in the bottom bar. While the tab is selected, its icon has a disc behind it. */
const tab = (name, shape) => [
  own(`${name}.svg`, { from: `phosphor/duotone/${shape}-duotone.svg`, color: PLUM }),
  drawn(
    `selected${name}.svg`,
    drawing(
      64,
      `${gradient(PLUM, DARK_PLUM)}<circle cx="32" cy="32" r="30" fill="url(#g)"/>${glyph(shape, { x: 17, y: 17, size: 30 })}`,
    ),
  ),
]

/** A glyph on a tile. The page tints both in the same colour, so the tile has a lower opacity. */
const button = (name, shape) =>
  drawn(
    `${name}.svg`,
    drawing(
      40,
      `<rect width="40" height="40" rx="13" fill-opacity=".16"/>${glyph(shape, { x: 10, y: 10, size: 20, weight: 'bold', color: '#000' })}`,
    ),
  )

/** A white disc with the coin's symbol cut out, so that it can be used on any colour, or tinted. */
const coin = (name, code) => own(`${name}.svg`, { from: `coins/white/${code}.svg` })
const ownCoin = (name, shape) =>
  drawn(
    `${name}.svg`,
    drawing(
      32,
      `<mask id="m"><circle cx="16" cy="16" r="16" fill="#fff"/>${glyph(shape, { x: 5, y: 5, size: 22, weight: 'bold', color: '#000' })}</mask><path fill="#fff" mask="url(#m)" d="M0 0h32v32H0z"/>`,
    ),
  )

const medal = (name, number, from, to) =>
  drawn(
    `avatar/${name}.svg`,
    drawing(
      48,
      `${gradient(from, to)}<path fill="${PLUM}" d="M12 26 8 46l9-4 5 6 4-16zM36 26l4 20-9-4-5 6-4-16z"/><circle cx="24" cy="19" r="18" fill="url(#g)"/><circle cx="24" cy="19" r="13.500" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="1.500"/>${glyph(`number-${number}`, { x: 14, y: 9, size: 20, weight: 'bold' })}`,
    ),
  )

const stars = {
  1: [[30, 32]],
  2: [
    [18, 32],
    [42, 32],
  ],
  3: [
    [30, 18],
    [18, 38],
    [42, 38],
  ],
}
const level = (number, from, to) =>
  drawn(
    `avatar/kycimage${number}.svg`,
    drawing(
      80,
      `${gradient(from, to)}${glyph('shield', { x: -4, y: -4, size: 88, color: 'url(#g)' })}${stars[number]
        .map(([x, y]) => glyph('star', { x, y: y - 4, size: 20 }))
        .join('')}`,
    ),
  )

const operator = (number, shape, from, to) =>
  drawn(
    `op${number}.svg`,
    drawing(
      80,
      `${gradient(from, to)}<rect width="80" height="80" rx="22" fill="url(#g)"/>${glyph(shape, { x: 16, y: 16, size: 48 })}`,
    ),
  )

/** The app's logo in white, with the app's name below it. */
const logo = drawing(
  320,
  `<mask id="m"><path fill="#fff" d="M0 0h320v320H0z"/><circle cx="148" cy="112" r="76" fill="#000"/></mask>
<g fill="#fff"><circle cx="194" cy="158" r="58" fill-opacity=".45" mask="url(#m)"/>
<path fill-rule="evenodd" d="M148 44a68 68 0 1 1 0 136 68 68 0 0 1 0-136zm0 16a52 52 0 1 0 0 104 52 52 0 0 0 0-104zm0 22a18 18 0 0 1 9.500 33.300l4.700 23.300a5 5 0 0 1-5 6.200h-18.400a5 5 0 0 1-5-6.200l4.700-23.300A18 18 0 0 1 148 82z"/>
<path d="${outlined('Vaultiq', { size: 50, x: 160, y: 282, align: 'middle', spacing: 0.04 })}"/></g>`,
)

/** A 3D picture for the app's introduction, in plum and gold. */
const intro = (name, scene) => own(`${name}.png`, { scene: ['wallet', scene], fill: 1, size: [700, 700] })

/** The picture of a user who hasn't chosen one yet. */
const nobody = drawing(
  120,
  `<circle cx="60" cy="60" r="60" fill="#E4DCEC"/>${glyph('user', { x: 26, y: 24, size: 68, color: '#9A63A0' })}`,
)

/** Shown until a trade's QR code has loaded, or instead of the code if the trade has none. */
const noCode = drawing(
  240,
  `<rect width="240" height="240" rx="24" fill="#fff"/><rect x="28" y="28" width="184" height="184" rx="18" fill="#E4DCEC"/>${glyph('qr-code', { x: 48, y: 48, size: 144, weight: 'duotone', color: '#9A63A0' })}`,
)

const drawerIcons = {
  drhome: 'user-circle',
  sellbuycoins: 'coins',
  withdraw: 'hand-withdraw',
  drhistory: 'clock-counter-clockwise',
  banking: 'bank',
  kycapplication: 'identification-card',
  pin: 'password',
  halloffame: 'trophy',
  airtime: 'device-mobile',
  freegift: 'gift',
  publicpay: 'globe-hemisphere-west',
  calculator: 'calculator',
  invitefriend: 'user-plus',
  referral: 'share-network',
  notification: 'bell',
  ticket: 'ticket',
  termscondition: 'file-text',
  privacypolicy: 'shield-check',
  drrateus: 'star',
  logout: 'sign-out',
}

const remote = (name, shows, options) => ({ path: `remote/vaultiq/${name}.webp`, shows, ...options })
/** An advertisement on the home page: a few words beside made-up coins. */
const banner = (n, shows, picture, first, second, small) =>
  remote(`slider${n}`, shows, {
    size: [744, 372],
    layers: [
      { ...picture },
      {
        svg: `<g fill="#fff"><g font-family="Poppins SemiBold" font-size="40"><text x="44" y="146">${first}</text><text x="44" y="196">${second}</text></g>
          <text x="44" y="246" font-family="Poppins" font-size="24" fill-opacity=".85">${small}</text></g>`,
      },
    ],
  })
const wide = (name) => ({ from: `sets/objects/wide/wide_${name}.webp` })

export default {
  blurHashes: 'src/ui/fullApps/vaultiq/blurHashes.ts',
  files: [
    banner(
      1,
      'A wallet full of coins',
      wide('wallet'),
      'All your coins',
      'in one wallet',
      'Buy, sell and keep them',
    ),
    banner(2, 'A coin with a leaf', wide('leaf'), 'Sell coins,', 'get naira', 'Paid out the same day'),
    banner(3, 'A coin with a crown', wide('crown'), 'Climb the', 'Hall of Fame', 'Every trade counts'),
    banner(
      4,
      'A coin with a planet',
      wide('planet'),
      'Bring a friend',
      'on board',
      'Both of you earn points',
    ),
    banner(
      5,
      'Three coins, each higher than the last',
      {
        layers: [
          { on: ['#8a4fe0', '#5a2bc2'] },
          {
            from: 'sets/objects/cutouts/coin_planet.webp',
            fill: 0.8,
            shadow: true,
            at: [358, 208, 144, 144],
          },
          { from: 'sets/objects/cutouts/coin_leaf.webp', fill: 0.8, shadow: true, at: [436, 100, 188, 188] },
          { from: 'sets/objects/cutouts/coin_crown.webp', fill: 0.8, shadow: true, at: [534, -8, 220, 220] },
        ],
      },
      'Rates that',
      'keep moving',
      'Look them up at any time',
    ),
    remote('backdrop', 'Waves in plum and gold', {
      from: 'soft-curved/curved5.jpg',
      tint: [PLUM, 0.3],
      size: [824, 460],
    }),
    remote('keyboard', 'A keyboard with colourful keys', {
      from: 'sets/objects/wide/keyboard.webp',
      size: [744, 500],
    }),
    remote('watch', 'A wrist watch', { from: 'sets/objects/wide/watch.webp', size: [744, 500] }),
    own('refer.svg', refer),

    own('logo.png', { svg: logo, size: [640, 640] }),
    own('defaultprofile.png', { svg: nobody, size: [240, 240] }),
    own('placeholder.png', { svg: noCode, size: [480, 480] }),
    intro('image_a', 'sell'),
    intro('image_b', 'time'),
    intro('image_c', 'free'),
    intro('image_d', 'market'),
    own('rateus.png', { scene: ['wallet', 'rate'], fill: 1, size: [560, 260] }),
    drawn('avatar/defaultprofile.svg', nobody),
    ...people.map((avatar, n) => own(`avatar/avatar-${n + 1}.svg`, { avatar })),
    button('back_button', 'arrow-left'),
    button('close_button', 'x'),
    button('drawer_button', 'list'),
    button('notification_button', 'bell'),
    ...tab('home', 'house'),
    ...tab('sell', 'swap'),
    ...tab('history', 'clock-counter-clockwise'),
    ...tab('profile', 'user'),
    ...Object.entries(drawerIcons).map(([name, shape]) => icon(name, shape)),
    icon('buycoins', 'arrow-circle-down'),
    icon('sellcoins', 'arrow-circle-up'),
    icon('enable_amateur', 'graduation-cap'),
    icon('enable_pro', 'crown-simple'),
    icon('pro_info', 'identification-badge'),
    icon('pro_pass', 'bank'),
    icon('pro_account', 'lock-key'),
    icon('pro_logout', 'sign-out', '#D32F2F'),
    small('okay', 'check-circle', 120),
    small('nationalcard', 'identification-card', 60),
    small('drivinglicence', 'steering-wheel', 60),
    small('passport', 'book-bookmark', 60),
    small('bank', 'bank', 60),

    coin('btc', 'btc'),
    coin('eth', 'eth'),
    coin('ltc', 'ltc'),
    coin('usdt', 'usdt'),
    coin('dollersymbol', 'usd'),
    ownCoin('pm', 'infinity'),
    ownCoin('paxful', 'handshake'),

    medal('first', 'one', '#FFD66B', '#E09A1A'),
    medal('second', 'two', '#D9DFE8', '#97A3B4'),
    medal('third', 'three', '#F0B98A', '#B5713D'),
    level(1, '#C79BC9', '#683F6A'),
    level(2, '#9A63A0', '#4D2A4F'),
    level(3, '#FFC861', '#C9761E'),
    ...['in', 'af', 'al', 'dz', 'ao'].map((code) => own(`avatar/${code}.svg`, { from: `flags/${code}.svg` })),

    operator(1, 'wave-sine', '#F2465A', '#B81432'),
    operator(2, 'chat-circle', '#FF6B4A', '#C22A1E'),
    operator(3, 'television-simple', '#F2465A', '#B81432'),
    operator(4, 'planet', '#5B6CF0', '#2A2F9E'),
    operator(5, 'broadcast', '#FFA034', '#DE6A10'),
    operator(6, 'sun', '#FFC93C', '#E78A0E'),
    operator(7, 'play', '#9B4DF0', '#5B1FA8'),
    operator(8, 'cell-signal-full', '#2E9BFF', '#1156B8'),
    operator(9, 'lightbulb', '#1FB877', '#0B7A52'),
  ],
}
