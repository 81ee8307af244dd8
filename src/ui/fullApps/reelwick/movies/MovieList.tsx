import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'
import { filmColumns, MovieRow } from './MovieRow'
import { Score } from './marks'
import type { Listed, ListType } from './movies'
import { useMovieDetail } from './useMovieDetail'

interface MovieListProps {
  title: string
  movies: readonly Listed[]
  /** Which list the movies' pages read from. */
  type: ListType
}

/** A page of films, one to a row. */
export const MovieList = ({ title, movies, type }: MovieListProps) => (
  <Screen appBar={<PageBar title={title} />}>
    <ul class={`scroll-y size-full pb-(--bottom-inset) ${filmColumns}`}>
      {movies.map((movie, index) => (
        <ListedMovie key={movie.name} movie={movie} type={type} index={index} />
      ))}
    </ul>
  </Screen>
)

interface ListedMovieProps {
  movie: Listed
  type: ListType
  index: number
}

export function ListedMovie({ movie, type, index }: ListedMovieProps) {
  const openMovie = useMovieDetail(type)
  return (
    <MovieRow film={movie} favourite={movie.favourite} onTap={() => openMovie(index, movie)} centered>
      <span class="text-13 text-secondary">{movie.details}</span>
      <Score {...movie} />
    </MovieRow>
  )
}
