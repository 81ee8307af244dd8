import { MovieList } from '../movies/MovieList'
import { type ListType, movieAt } from '../movies/movies'

/** Lists a movie's trailer, review, song and clip. A tap on one doesn't play it, but opens a page with its name. */
export function VideoActivity({ index, type }: { index: number; type: ListType }) {
  return <MovieList title="Videos" movies={movieAt(type, index).images} type={type} />
}
