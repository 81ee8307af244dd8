// The film streaming app: stills and posters of invented films, portraits of actors and reviewers, and drawings.
import { bookmark, hall, noInternet, noResult, noVideo, openBookmark, reel } from './reelwick/drawings.mjs'
import { films } from './reelwick/films.mjs'

const YELLOW = '#FED130'
const own = (name, more) => ({ path: `assets/images/fullApps/reelwick/svg/${name}.svg`, ...more })
const icon = (name, glyph, color = '#fff') => own(name, { from: `phosphor/${glyph}.svg`, color })

/** A tab's two icons in the bottom bar: one for when it is selected, one for when it isn't. */
const tab = (name, other, glyph) => [
  icon(name, `fill/${glyph}-fill`, YELLOW),
  icon(other, `regular/${glyph}`),
]

const remote = (name, shows, size, options) => ({
  path: `remote/reelwick/${name}.webp`,
  shows,
  size: [size, size],
  ...options,
})

export default {
  blurHashes: 'src/ui/fullApps/reelwick/blurHashes.ts',
  files: [
    own('bg01', { svg: hall }),
    own('BG02', { svg: reel }),
    own('no_internet', { svg: noInternet }),
    own('no_video', { svg: noVideo }),
    own('no_result_found', { svg: noResult }),
    own('bookmark', { svg: bookmark }),
    own('bookmark01', { svg: openBookmark }),

    ...tab('home', 'home01', 'house'),
    ...tab('watchlist', 'watchlist01', 'list-plus'),
    ...tab('search', 'search02', 'magnifying-glass'),
    ...tab('download', 'download02', 'download-simple'),
    ...tab('more', 'more02', 'dots-three-circle'),
    icon('search-1', 'bold/magnifying-glass-bold'),
    icon('acoount', 'bold/user-circle-bold'),
    icon('delete', 'regular/trash'),
    icon('lock', 'fill/lock-simple-open-fill', '#151820'),
    icon('lock01', 'fill/lock-simple-fill', '#151820'),
    icon('twitter', 'fill/twitter-logo-fill', '#1D9BF0'),
    icon('facebook', 'fill/facebook-logo-fill', '#1877F2'),
    icon('linkedin', 'fill/linkedin-logo-fill', '#0A66C2'),

    ...films,

    ...[
      ['soft-design/marie.jpg'],
      ['argon-faces/michael.jpg'],
      ['argon-faces/team-3.jpg'],
      [
        'tabler-preview/young-entrepreneur-working-from-a-modern-cafe.jpg',
        { crop: [0.2, 0, 0.48, 0.72], finer: true },
      ],
      ['placeholders/profile-picture-woman-07.jpg'],
      ['soft-design/team-3.jpg'],
      ['material-faces/kendall.jpg'],
      ['paper-faces/clem-onojeghuo-2.jpg', { crop: [0.25, 0.3, 0.55, 0.55], finer: true }],
      ['material-faces/avatar.jpg'],
      ['soft-design/team-2.jpg'],
      ['material-faces/camp.jpg'],
      ['paper-faces/erik-lucatero-2.jpg', { light: 1.15 }],
    ].map(([from, more], n) =>
      remote(`cast_${n + 1}`, `An actor's portrait, ${n + 1}`, 264, { from, ...more }),
    ),
    ...['woman-braids', 'man-quiff-beard', 'woman-fringe', 'man-silver-glasses'].map((head, n) =>
      remote(`reviewer_${n + 1}`, `A reviewer's portrait, ${n + 1}`, 112, {
        from: `sets/people/${head}.webp`,
      }),
    ),
    remote('profile', 'The signed-in user', 240, { from: 'sets/people/man-twists.webp' }),
  ],
}
