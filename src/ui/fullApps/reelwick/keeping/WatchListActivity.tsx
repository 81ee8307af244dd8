import { MovieRow } from '../movies/MovieRow'
import { Score } from '../movies/marks'
import { watchList } from '../movies/movies'
import { useMovieDetail } from '../movies/useMovieDetail'
import { OnlinePage } from './OnlinePage'

export function WatchListActivity() {
  const openMovie = useMovieDetail('watchlist')
  return (
    <OnlinePage title="Your watchlist">
      {watchList.map((movie, index) => (
        <MovieRow
          key={movie.name}
          film={movie}
          favourite={movie.favourite}
          onTap={() => openMovie(index, movie)}
        >
          <span class="text-13 text-secondary">{movie.details}</span>
          <Score {...movie} />
          <span class="text-13 text-(--link)">Watch options</span>
        </MovieRow>
      ))}
    </OnlinePage>
  )
}
