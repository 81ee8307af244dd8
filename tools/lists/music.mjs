// The music player: covers, singers and styles of one label, and seven songs.
import fs from 'node:fs'
import { songs } from './music/songs.mjs'

const folder = 'assets/images/fullApps/music'

/** The catalogue's mark, light enough for the blue that it opens on. */
const logo = fs
  .readFileSync(new URL('../art/logos/music.svg', import.meta.url), 'utf8')
  .replaceAll('#4CB6FF', '#FFFFFF')
  .replaceAll('#0569F0', '#E3F3FF')
  .replaceAll('#9ADBFF', '#B5E1FF')

const covers = {
  a: ['Paper hills under a low sun', 3],
  b: ['Glowing rings', 6],
  c: ['A green shaft of turning squares', 5],
  d: ['A spiral of blue discs', 8],
  e: ['A blue well of paper', 4],
  f: ['A crowd of red spheres', 2],
}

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

/** Where the middle of a style's wide tile lies on its poster. */
const styles = {
  hiphop: ['hiphop', 0.5],
  concert: ['concert', 0.55],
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
      shows: 'A listener with headphones',
      from: 'sets/music/banner.webp',
      crop: [0.3, 0, 0.7, 1],
      size: [672, 480],
    },
    ...Object.entries(covers).map(([letter, [shows, number]]) => ({
      path: `${folder}/img_${letter}.jpg`,
      shows,
      from: `sets/art/cover-${number}.webp`,
      size: [640, 640],
    })),
    ...singers.map(([name, shows], place) => ({
      path: `${folder}/singer${place + 1}.jpg`,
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
    ...Object.entries(songs).map(([name, song]) => ({
      path: `remote/music/${name}.m4a`,
      song: { ...song, rate: '64k' },
    })),
  ],
}
