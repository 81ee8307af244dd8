import { type Film, type PosterFilm, posters, stills, type TitledFilm } from './films'

/** The details that lists show for a movie, or for one of its videos. */
export interface ListItem extends Film {
  favourite?: boolean
  details: string
  rating: string
  duration: string
}

export interface Review {
  name: string
  imgurl: string
  time: string
  rating: string
  comment: string
}

interface OwnFields {
  rating: string
  duration: string
  /** The movie's videos. */
  images: readonly ListItem[]
  favourite?: boolean
  bookmark?: boolean
}
interface CommonFields {
  details: string
  description: string
  types: readonly string[]
  reviews: readonly Review[]
}
export type Movie<Kind extends Film = Film> = Kind & OwnFields & CommonFields

const DETAILS = '2021 9eps Tv-PG'
const sentences = [
  'Lorem Ipsum is simply dummy text of the printing and typesetting industry.',
  "Lorem Ipsum has been the industry's standard dummy text ever since the 1500s, when an unknown printer took a galley of type and scrambled it to make a type specimen book.",
  'It has survived not only five centuries, but also the leap into electronic typesetting, remaining essentially unchanged.',
  'It was popularised in the 1960s with the release of Letraset sheets containing Lorem Ipsum passages, and more recently with desktop publishing software like Aldus PageMaker including versions of Lorem Ipsum.',
]
export const DESCRIPTION = sentences.join(' ')
/** The first two sentences of every description. */
export const SHORT_DESCRIPTION = sentences.slice(0, 2).join(' ')

type Still = keyof typeof stills
type Four<Item> = readonly [Item, Item, Item, Item]

/** Returns a trailer, a review, a song and a clip. `about` is the film that they are all about, or a film for each. */
const videos = (about: Film | Four<Film>, pictures: Four<Still>, favourites = [2]): ListItem[] =>
  ['Trailers', 'Review', 'Song', 'Movie'].map((kind, index) => ({
    name: `${('name' in about ? about : (about[index] as Film)).name} ${kind}`,
    imgurl: stills[pictures[index] as Still].imgurl,
    favourite: favourites.includes(index + 1),
    details: DETAILS,
    rating: '9.2',
    duration: '2:34',
  }))

/** The reviews of every movie, always by the same four people. */
const reviews: readonly Review[] = Object.entries({
  'Imani Roe': '9.2',
  'Dorian Pike': '9.4',
  'Maura Tell': '9.5',
  'Felix Arden': '9.6',
}).map(([name, rating], index) => ({
  name,
  imgurl: `reviewer_${index + 1}`,
  time: '2 hours ago',
  rating,
  comment: sentences[0] as string,
}))

/** Adds the fields that are the same for all movies. */
const withCommonFields = <Kind extends Film>(movies: readonly (Kind & OwnFields)[]): readonly Movie<Kind>[] =>
  movies.map((movie) => ({
    ...movie,
    details: DETAILS,
    description: DESCRIPTION,
    types: ['Action', 'Drama'],
    reviews,
  }))

export const thisMonthMovieList = withCommonFields<PosterFilm>([
  { ...posters[15], rating: '9.5', duration: '2:34:14', images: videos(stills[5], [5, 6, 7, 8]) },
  { ...posters[14], rating: '9.5', duration: '3:14:20', images: videos(stills[9], [9, 20, 1, 10]) },
  {
    ...posters[13],
    rating: '9.5',
    duration: '2:54:53',
    images: videos(stills[11], [11, 12, 13, 14]),
    favourite: true,
  },
  { ...posters[12], rating: '9.5', duration: '2:54:20', images: videos(stills[15], [15, 16, 17, 18]) },
  { ...posters[11], rating: '9.5', duration: '2:34:14', images: videos(stills[19], [19, 2, 3, 4]) },
  { ...posters[10], rating: '9.5', duration: '3:14:20', images: videos(stills[6], [6, 5, 4, 3]) },
  {
    ...posters[2],
    rating: '9.5',
    duration: '2:54:53',
    images: videos(stills[2], [2, 19, 18, 17]),
    favourite: true,
  },
  { ...posters[3], rating: '9.5', duration: '2:54:20', images: videos(stills[16], [16, 15, 14, 13]) },
  { ...posters[4], rating: '9.5', duration: '2:54:20', images: videos(stills[16], [12, 11, 10, 1]) },
])

export const newMovieList = withCommonFields<PosterFilm>([
  { ...posters[1], rating: '9.5', duration: '2:34:14', images: videos(posters[1], [3, 4, 5, 6]) },
  { ...posters[10], rating: '9.5', duration: '3:14:20', images: videos(posters[10], [11, 12, 13, 14]) },
  {
    ...posters[11],
    rating: '9.5',
    duration: '2:54:53',
    images: videos(posters[11], [15, 16, 17, 18]),
    favourite: true,
  },
  { ...posters[12], rating: '9.5', duration: '2:54:20', images: videos(posters[12], [19, 2, 3, 4]) },
])

export const recommendedMovieList = withCommonFields<TitledFilm>([
  {
    ...stills[20],
    rating: '9.5',
    duration: '2:34:14',
    images: videos(stills[20], [1, 10, 11, 12]),
    bookmark: true,
  },
  { ...stills[3], rating: '9.5', duration: '3:14:20', images: videos(stills[3], [13, 14, 15, 16]) },
  {
    ...stills[8],
    rating: '9.5',
    duration: '2:54:53',
    images: videos(stills[8], [17, 18, 19, 2]),
    favourite: true,
  },
  {
    ...stills[17],
    rating: '9.5',
    duration: '2:54:20',
    images: videos(stills[17], [3, 4, 5, 6]),
    bookmark: true,
  },
])

export const topScoreList = withCommonFields<TitledFilm>([
  { ...stills[11], rating: '9.2', duration: '2:34:14', images: videos(stills[1], [9, 20, 1, 10], [2, 4]) },
  { ...stills[15], rating: '9.4', duration: '3:14:20', images: videos(stills[10], [11, 12, 13, 14]) },
  {
    ...stills[7],
    rating: '9.5',
    duration: '2:54:53',
    images: videos([stills[11], stills[1], stills[1], stills[1]], [15, 16, 17, 18]),
    favourite: true,
  },
  {
    ...stills[18],
    rating: '9.6',
    duration: '2:54:20',
    images: videos([stills[12], stills[12], stills[12], stills[1]], [19, 2, 3, 4]),
  },
])

export const watchList = withCommonFields<TitledFilm>([
  { ...stills[1], rating: '9.2', duration: '2:34:14', images: videos(stills[1], [11, 12, 13, 14], [2, 4]) },
  { ...stills[10], rating: '9.4', duration: '3:14:20', images: videos(stills[10], [15, 16, 17, 18]) },
  {
    ...stills[11],
    rating: '9.5',
    duration: '2:54:53',
    images: videos([stills[11], stills[1], stills[1], stills[1]], [19, 2, 3, 4]),
    favourite: true,
  },
  {
    ...stills[12],
    rating: '9.6',
    duration: '2:54:20',
    images: videos([stills[12], stills[12], stills[12], stills[1]], [5, 6, 7, 8]),
  },
])

const lists = {
  newlist: newMovieList,
  recommendedmovielist: recommendedMovieList,
  toplist: topScoreList,
  thismonthlist: thisMonthMovieList,
  watchlist: watchList,
}
/** Name of a list of movies, from which a movie's page takes its details. */
export type ListType = keyof typeof lists

/**
 * Returns the movie at `index`, which wraps around at the end of the list: the sliders have more slides than
 * `watchList` has movies.
 */
export function movieAt(type: ListType, index: number): Movie {
  const list: readonly Movie[] = lists[type]
  return list[index % list.length] as Movie
}
