// The meditation app: a series of landscapes at dusk, its icons, and the sound of a quiet shore.
import fs from 'node:fs'
import { credits, drawing, glyph, gradient } from '../lib/glyphs.mjs'
import { kept, run } from '../lib/heavy.mjs'
import { toolsFolder } from '../lib/sources.mjs'

const GREY = '#585757'
const [TEAL, SLATE] = ['#3B9AAC', '#485871']

const own = (name, options) => ({ path: `assets/images/fullApps/meditationApp/${name}`, ...options })
const icon = (name, shape, { weight = 'regular', color = GREY } = {}) =>
  own(`${name}.svg`, {
    from: `phosphor/${weight}/${shape}${weight === 'regular' ? '' : `-${weight}`}.svg`,
    color,
  })
const white = (name, shape, weight = 'fill') => icon(name, shape, { weight, color: '#fff' })
const drawn = (name, svg) => own(`${name}.svg`, { svg, credits })

/** A tab's two icons: one for when it is selected, one for when it isn't. */
const tab = (chosen, other, shape) => [white(chosen, shape), white(other, shape, 'regular')]

/** A glyph on a disc in the app's colours. */
const disc = (shape) =>
  drawing(
    44,
    `${gradient(TEAL, SLATE)}<circle cx="22" cy="22" r="22" fill="url(#g)"/>${glyph(shape, { x: 10, y: 10, size: 24 })}`,
  )

const remote = (name, shows, size, from, more) => ({
  path: `remote/meditationApp/${name}.webp`,
  shows,
  size,
  from: `sets/${from}.webp`,
  ...more,
})
const session = (name, shows) => remote(name, shows, [900, 900], `calm/cards/${name}`)
const tile = (name, shows) => remote(name, shows, [480, 480], `calm/tiles/${name}`)
const sound = (name, shows) => remote(name, shows, [220, 220], `calm/tiles/${name}`)
const person = (name, shows) => remote(name, shows, [180, 240], `yoga/${name}`)

const shore = async () => {
  const file = await kept({ shore: 2 }, 'mp3', async (out) => {
    await run('/usr/bin/python3', [`${toolsFolder}/studio/shore.py`, `${out}.wav`, '100'])
    const encoding = ['-af', 'loudnorm=I=-20', '-ar', '44100', '-b:a', '96k']
    await run('ffmpeg', ['-nostdin', '-v', 'error', '-y', '-i', `${out}.wav`, ...encoding, out])
    fs.rmSync(`${out}.wav`)
  })
  return fs.readFileSync(file)
}

export default {
  blurHashes: 'src/ui/fullApps/meditationApp/blurHashes.ts',
  files: [
    ...tab('home-icon', 'disable.home', 'house'),
    ...tab('sleep-icon', 'disable.sleep', 'moon-stars'),
    ...tab('meditation-icon', 'disable.meditate', 'flower-lotus'),
    ...tab('music icon', 'disable.music', 'music-notes'),
    ...tab('profile-icon', 'disable.profile', 'user'),

    icon('mail', 'envelope-simple'),
    icon('password', 'lock-simple'),
    icon('name', 'user'),
    own('google.svg', { from: 'brands/google.svg', color: '#fff' }),
    own('facebook.svg', { from: 'brands/facebook.svg', color: '#fff' }),
    drawn('mobile_verification', disc('chat-centered-dots')),
    drawn('mail_verification', disc('envelope-simple')),
    drawn(
      'seleted', // sic
      drawing(
        26,
        `${gradient(TEAL, SLATE)}<circle cx="13" cy="13" r="13" fill="#fff"/><circle cx="13" cy="13" r="11" fill="url(#g)"/>${glyph('check', { x: 6, y: 6, size: 14, weight: 'bold' })}`,
      ),
    ),

    white('notification', 'bell'),
    icon('fav', 'heart', { weight: 'fill', color: SLATE }),
    icon('share', 'share-network', { weight: 'fill', color: SLATE }),
    white('playbutton', 'play'),
    icon('unplayed', 'play-circle', { color: '#707070' }),
    white('backward', 'rewind'),
    white('forward', 'fast-forward'),
    white('play.big', 'play'),
    white('pause.big', 'pause'),

    white('unlock', 'lock-simple-open'),
    drawn(
      'check',
      drawing(
        22,
        `<circle cx="11" cy="11" r="11" fill="#fff" fill-opacity=".22"/>${glyph('check', { x: 5, y: 5, size: 12, weight: 'bold' })}`,
      ),
    ),

    own('dr.premium.png', { from: 'phosphor/fill/crown-simple-fill.svg', color: '#fff', size: [60, 60] }),
    icon('dr.Inspiration', 'sparkle'),
    icon('dr.account.Info', 'identification-card'),
    icon('dr.changepassword', 'key'),
    icon('dr.downloads', 'download-simple'),
    icon('dr.reminders', 'alarm'),
    icon('dr.fav', 'heart'),
    icon('dr.share', 'share-network'),
    icon('dr.language', 'translate'),
    icon('dr.help', 'question'),
    icon('dr.aboutus', 'info'),
    icon('dr.logout', 'sign-out'),

    remote(
      'track-your-activity',
      'A lantern path up a mountain',
      [720, 960],
      'calm/intro/track-your-activity',
    ),
    remote(
      'plan-to-meditate',
      'Somebody sits on a jetty at moonrise',
      [720, 960],
      'calm/intro/plan-to-meditate',
    ),
    remote('daily-insights', 'Lanterns in a tree', [720, 960], 'calm/intro/daily-insights'),
    remote('welcome', 'Lotus flowers on a pale lake', [540, 960], 'calm/intro/welcome'),
    remote(
      'sign-in',
      'Stepping stones in a misty lake, without birds on the left',
      [800, 900],
      'calm/cards/beginners',
      {
        mirror: true,
      },
    ),
    remote('premium', 'The lantern path by night', [540, 960], 'calm/intro/track-your-activity', {
      light: 0.62,
      saturation: 0.9,
    }),
    remote('corwin', "The user's picture", [220, 220], 'people/man-beanie-stubble'),
    remote('profile', 'A boat on a lake by night', [960, 540], 'calm/wide/river-boat'),

    session('sleep', 'The moon over the sea'),
    session('beginners', 'Stepping stones in a misty lake'),
    session('reducing-anxiety', 'Lotus flowers on a lake'),
    session('stress', 'A campfire in the woods'),
    session('work', 'A desk before a window'),
    session('self-care', 'Books, tea and candles'),
    session('inner-peace', 'Somebody sits on a rock in a lake'),
    session('focus', 'A lighthouse'),
    session('emotions', 'Northern lights'),
    session('relationships', 'Two chairs on a jetty'),
    session('kids-meditation', 'A sheep on the moon'),

    tile('night-train', 'A train on a viaduct by night'),
    tile('snow-cabin', 'A cabin in the snow'),
    tile('rain-window', 'Rain on a window'),
    tile('balloons', 'Hot-air balloons'),
    tile('dunes', 'A tent in the desert'),
    tile('forest-mist', 'A misty forest'),
    tile('bamboo', 'A path through bamboo'),
    tile('city-rain', 'A city in the rain'),
    tile('tent-lake', 'A tent by a lake'),
    tile('candle-light', 'Candles'),
    tile('stones', 'A pile of stones'),
    person('meditation-night', 'Meditating by night'),
    person('savasana', 'Lying at rest'),
    person('lotus', 'Sitting cross-legged'),

    sound('birds', 'Birds over a lake'),
    sound('waterfall', 'A waterfall'),
    sound('cloud-sea', 'Mountains above the clouds'),
    sound('vinyl', 'A record player'),
    sound('flute', 'A flute'),
    sound('music-box', 'A music box'),
    sound('wind-grass', 'Grass in the wind'),
    sound('lounge', 'An armchair by a lake'),
    sound('shower', 'A shower'),

    tile('river-valley', 'A river between dark woods'),
    tile('singing-bowl', 'A singing bowl'),
    remote('river-wide', 'A river at dusk', [960, 540], 'calm/wide/river-valley'),
    tile('river-bends', 'A river that winds through a valley'),
    tile('bowl-set', 'Three singing bowls'),
    tile('jupiter', 'Jupiter over a lake'),
    tile('autumn-tree', 'A tree that loses its leaves'),
    tile('sheep-hill', 'Sheep on a hill'),
    tile('tent-rain', 'A tent in the rain'),
    tile('sky-lanterns', 'A crowd lets lanterns rise'),
    tile('wind-tree', 'A tree bent by the wind'),
    tile('river-boat', 'A boat on a river by night'),
    tile('planets', 'Planets'),
    tile('maple-branch', 'A maple branch'),
    tile('sheep-fence', 'A sheep jumps over a fence'),
    tile('umbrellas', 'Many umbrellas'),

    {
      path: 'remote/meditationApp/shore.mp3',
      shows: 'Waves, wind and a brook',
      script: 'studio/shore.py',
      make: shore,
    },
  ],
}
