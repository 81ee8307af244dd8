// The news app: pictures for articles and live programmes, portraits of commenters and authors, and drawings.
import { outlined } from '../lib/text.mjs'
import * as drawn from './newsapp/slides.mjs'

const BLUE = '#345EB4'
const PRIMARY = '#7D8CEB'

const own = (name, options) => ({ path: `assets/images/fullApps/newsapp/svg/${name}.svg`, ...options })
const icon = (name, glyph, color = '#fff') => own(name, { from: `phosphor/${glyph}.svg`, color })

/** An icon in two colours, one for its lines and one for the areas between them. */
const topic = (name, glyph, fill) =>
  own(name, {
    from: `phosphor/duotone/${glyph}-duotone.svg`,
    colors: { 'opacity="0.2"': `fill="${fill}"`, currentColor: BLUE },
  })

const remote = (name, options) => ({ path: `remote/newsapp/${name}.webp`, ...options })
const photo = (name) => ({ from: `sets/news/news/${name}.webp` })
const face = (name, person) => remote(name, { from: `sets/people/${person}.webp`, size: [210, 210] })

/**
 * The pictures of the articles. In each category, one article is about a hurricane, one about a court case and one
 * about football; all others are about a carmaker.
 */
const articles = {
  '1a': 'hurricane-road',
  '1b': 'court-house',
  '1c': 'football-sent-off',
  '1d': 'car-stage',
  '1e': 'car-curve',
  '1f': 'car-factory',
  '1g': 'car-charger',
  '2a': 'hurricane-flags',
  '2b': 'court-jet',
  '2c': 'football-card-ball',
  '2d': 'car-veiled',
  '2e': 'car-plug',
  '3a': 'car-showroom',
  '3b': 'car-robots',
  '3c': 'car-paper',
  '3d': 'football-red-card',
  '3e': 'court-microphone',
  '3f': 'hurricane-space',
  '4a': 'hurricane-lighthouse',
  '4b': 'court-steps',
  '4c': 'football-benched',
  '4d': 'car-columns',
  '4e': 'car-lot',
  '4f': 'car-headquarters',
  '5a': 'news5a',
  '5b': 'court-passport',
  '5c': 'football-locker',
  '5d': 'car-transporter',
  '5e': 'car-trader',
  '6a': 'news2a',
  '6b': 'court-scales',
  '6c': 'football-corner',
  '6d': 'car-downhill',
  '6e': 'news2e',
}

/** A TV report about the hurricane: the reporter, the flooded town, the view from space, the coast. */
const broadcast = {
  seconds: 3.4,
  shots: [
    {
      ...shot('live1', [0, 0.08, 1, 0.844]),
      calm: ['.78,.1 1,.1 1,1 .78,1'],
      water: ['0,.55 .76,.55 .76,1 0,1'],
    },
    { ...shot('news4a', [0, 0.1, 1, 0.844]), wind: 0, water: ['0,.6 .4,.52 .6,.52 1,.6 1,1 0,1'], seed: 3 },
    { ...shot('news2a', [0, 0.08, 1, 0.844]), wind: 0, rain: 0, spin: [0.49, 0.49, 0.24, -0.1] },
    { ...shot('news3f', [0, 0.06, 1, 0.844]), wind: 0, water: ['0,.55 1,.55 1,1 0,1'], seed: 5 },
  ],
  over: `<svg xmlns="http://www.w3.org/2000/svg" width="854" height="480"><rect x="24" y="386" width="78" height="32" rx="5" fill="#D32F2F"/><circle cx="41" cy="402" r="6" fill="#fff"/><path d="${outlined('LIVE', { size: 18, x: 54, y: 408.5 })}" fill="#fff"/><rect x="102" y="386" width="146" height="32" rx="5" fill="#19294A" fill-opacity=".86"/><path d="${outlined('World News', { size: 18, x: 175, y: 408.5, align: 'middle' })}" fill="#fff"/></svg>`,
}
function shot(name, crop) {
  return { alive: `sets/news/news/${name}.webp`, crop, wind: 3, rain: 220 }
}

export default {
  blurHashes: 'src/ui/fullApps/newsApp/blurHashes.ts',
  files: [
    own('logo', { svg: drawn.logo }),
    own('intro_a', { svg: drawn.realTime }),
    own('intro_b', { svg: drawn.breaking }),
    own('intro_c', { svg: drawn.anywhere }),
    own('no_bookmark_yet', { svg: drawn.emptyCollection }),
    own('audio', { svg: drawn.waveform }),

    topic('sports', 'soccer-ball', '#CFF3DC'),
    topic('entertainment', 'film-slate', '#FFD6D1'),
    topic('political', 'bank', '#FFE9A8'),
    topic('technology', 'cpu', '#D5DBFF'),
    topic('education', 'graduation-cap', '#FFE0BF'),
    topic('helath', 'heartbeat', '#FFCFDC'),
    topic('science', 'flask', '#C9F0F5'),
    topic('economy', 'chart-line-up', '#DDF2B8'),

    icon('home', 'fill/house-fill'),
    icon('setting', 'fill/gear-six-fill'),
    icon('live', 'fill/broadcast-fill'),
    icon('bt_feedback', 'fill/user-circle-fill'),

    icon('FB', 'fill/facebook-logo-fill', '#1877F2'),
    icon('WP', 'fill/whatsapp-logo-fill', '#25D366'),
    icon('Twitter', 'fill/twitter-logo-fill', '#1D9BF0'),
    icon('like', 'fill/heart-fill', '#F0566A'),
    icon('comment', 'fill/chat-circle-dots-fill', PRIMARY),
    icon('follow', 'fill/user-circle-plus-fill', BLUE),
    icon('male', 'bold/gender-male-bold'),
    icon('female', 'bold/gender-female-bold'),

    icon('upload', 'fill/cloud-arrow-up-fill'),
    icon('text_post', 'fill/article-fill'),
    icon('video_post', 'fill/video-camera-fill'),
    icon('audio_post', 'fill/microphone-fill'),
    icon('bookmark_post', 'fill/bookmarks-simple-fill'),
    icon('take_photo', 'duotone/camera-duotone', BLUE),
    icon('gallery', 'duotone/images-duotone', BLUE),
    icon('cloudcrate', 'duotone/package-duotone', BLUE),
    icon('skylocker', 'duotone/cloud-duotone', BLUE),

    ...Object.entries(articles).map(([id, name]) =>
      remote(`news${id}`, { ...photo(name), size: [800, 534] }),
    ),
    ...[1, 2, 3, 4, 5].map((n) => remote(`live${n}`, { ...photo(`live${n}`), size: [800, 534] })),
    // Copies for the page where users edit their articles.
    ...['1a', '1b', '1c', '1d'].map((id) => ({
      path: `assets/images/fullApps/newsapp/news${id}.jpg`,
      ...photo(articles[id]),
      size: [764, 500],
    })),
    remote('live', { path: 'remote/newsapp/live.mp4', clip: broadcast, size: [854, 480] }),

    remote('login', {
      from: 'placeholders/city-night-02.jpg',
      crop: [0.29, 0, 0.38, 0.9],
      tint: ['#0B1030', 0.5],
      size: [824, 1520],
    }),
    face('profile', 'woman-fringe'),
    face('comment1', 'man-curly-glasses'),
    face('comment2', 'woman-afro'),
    face('comment3', 'man-ginger-beard'),
    face('comment4', 'woman-hijab'),
    face('comment5', 'man-silver-glasses'),
    face('comment6', 'woman-ponytail-dungarees'),
    face('notification1', 'woman-bun-glasses'),
    face('notification2', 'man-fade-blazer'),
    face('notification3', 'woman-wavy'),
    face('notification4', 'man-short-glasses'),
  ],
}
