// The music app: seven songs, and pictures for covers, singers and styles, all in the same design.
import fs from 'node:fs'
import { songs } from './music/songs.mjs'

const folder = 'assets/images/fullApps/music'

/** The app's logo, in lighter colours for the blue splash screen. */
const logo = fs
  .readFileSync(new URL('../art/logos/music.svg', import.meta.url), 'utf8')
  .replaceAll('#4CB6FF', '#FFFFFF')
  .replaceAll('#0569F0', '#E3F3FF')
  .replaceAll('#9ADBFF', '#B5E1FF')

/** The covers, one for each song title. */
const covers = {
  river: 'A paper boat on a striped river',
  bowl: 'A copper bowl on its cushion, amid rings of sound',
  jupiter: 'Jupiter with a moon',
  leaves: 'A green twig before waves',
  sheep: 'A sheep leaps a fence before the moon',
  rain: 'A lit tent in the rain',
  crowd: 'Raised hands before the stage',
  wind: 'A tree bent by the wind',
}
/**
 * Six songs are called "Singing Bowl". The first has the cover `bowl`, the others have copies of it with the hue
 * shifted by these degrees.
 */
const bowlHues = [55, 110, 170, 230, 290]

const singers = [
  ['brim', 'A singer with curls and a wide hat'],
  ['leather', 'A singer in a leather jacket'],
  ['vogue', 'A singer in a black hat'],
  ['fedora', 'A singer with a beard and mirror glasses'],
  ['braid', 'A singer with a long braid'],
  ['shades', 'A singer with sunglasses, from the side'],
  ['red', 'A singer with long red hair'],
  ['guitar', 'A singer with an electric guitar'],
  ['beanie', 'A singer in a woollen cap'],
]

/** The poster of each musical style, and the vertical centre of its crop to a wide tile (0: top, 1: bottom). */
const styles = {
  hiphop: ['hiphop', 0.5],
  edm: ['electronic', 0.32],
  jazz: ['jazz', 0.5],
  party: ['party', 0.5],
  rock: ['rock', 0.42],
}

export default {
  files: [
    { path: `${folder}/logo.svg`, svg: logo },
    { path: `${folder}/apple_logo.png`, from: 'brands/apple.svg', size: [96, 96] },
    { path: `${folder}/google_logo.png`, art: 'logos/google.svg', size: [96, 96] },
    {
      path: `${folder}/music_banner_girl.jpg`,
      shows: 'A young woman with headphones',
      from: 'sets/music/banner.webp',
      crop: [0.3, 0, 0.7, 1],
      size: [672, 480],
    },
    ...Object.entries(covers).map(([title, shows]) => ({
      path: `${folder}/cover_${title}.jpg`,
      shows,
      from: `sets/music/cover-${title}.webp`,
      size: [640, 640],
    })),
    ...bowlHues.map((hue, n) => ({
      path: `${folder}/cover_bowl_${n + 2}.jpg`,
      shows: covers.bowl,
      from: 'sets/music/cover-bowl.webp',
      hue,
      size: [640, 640],
    })),
    ...singers.map(([name, shows], index) => ({
      path: `${folder}/singer${index + 1}.jpg`,
      shows,
      from: `sets/music/singer-${name}.webp`,
      size: [640, 640],
    })),
    ...Object.entries(styles).map(([name, [poster, middle]]) => ({
      path: `${folder}/${name}.jpg`,
      shows: `The style "${name}"`,
      from: `sets/music/style-${poster}.webp`,
      focus: [0.5, middle],
      size: [480, 240],
    })),
    {
      path: `${folder}/concert.jpg`,
      shows: 'A singer before her crowd',
      from: 'sets/music/concert.webp',
      size: [480, 240],
    },
    ...Object.entries(songs).map(([name, song]) => ({
      path: `remote/music/${name}.m4a`,
      song: { ...song, rate: '64k' },
    })),
  ],
}
