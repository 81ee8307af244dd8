import { MovieRow } from '../movies/MovieRow'
import { Score } from '../movies/marks'
import { watchList } from '../movies/movies'
import { OnlinePage } from './OnlinePage'

export function WatchListActivity() {
  return (
    <OnlinePage title="Your watchlist">
      {watchList.map((movie) => (
        <MovieRow key={movie.name} film={movie} favourite={movie.favourite}>
          <span class="text-13 text-secondary">{movie.details}</span>
          <Score {...movie} />
          <span class="text-13 text-(--link)">Watch options</span>
        </MovieRow>
      ))}
    </OnlinePage>
  )
}
