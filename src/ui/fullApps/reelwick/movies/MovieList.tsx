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
export function MovieList({ title, movies, type }: MovieListProps) {
  const openMovie = useMovieDetail(type)
  return (
    <Screen appBar={<PageBar title={title} />}>
      <ul class={`scroll-y size-full pb-(--bottom-inset) ${filmColumns}`}>
        {movies.map((movie, index) => (
          <MovieRow
            key={movie.name}
            film={movie}
            favourite={movie.favourite}
            onTap={() => openMovie(index, movie)}
            centered
          >
            <span class="text-13 text-secondary">{movie.details}</span>
            <Score {...movie} />
          </MovieRow>
        ))}
      </ul>
    </Screen>
  )
}
