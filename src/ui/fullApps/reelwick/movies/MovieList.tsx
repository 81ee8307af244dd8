import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'
import { filmColumns, MovieRow } from './MovieRow'
import { Score } from './marks'
import type { ListItem, ListType } from './movies'
import { useMovieDetail } from './useMovieDetail'

interface MovieListProps {
  title: string
  movies: readonly ListItem[]
  /** Name of the list from which a movie's page takes its details, at the same index as in `movies`. */
  type: ListType
}

/** A page with a list of movies. A tap on one of them opens its page. */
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
