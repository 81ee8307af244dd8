import { MovieList } from './MovieList'
import { newMovieList, recommendedMovieList, thisMonthMovieList, topScoreList, watchList } from './movies'

export function NewMovieActivity() {
  return <MovieList title="New" movies={newMovieList} type="newlist" />
}

export function RecommendedMovieActivity() {
  return <MovieList title="Recommend" movies={recommendedMovieList} type="recommendedmovielist" />
}

export function TopScoreMovieActivity() {
  return <MovieList title="Top score" movies={topScoreList} type="toplist" />
}

export function ThisMonthMovieActivity() {
  return <MovieList title="This month" movies={thisMonthMovieList} type="thismonthlist" />
}

export function UpNextMovieActivity() {
  return <MovieList title="Up Next" movies={watchList} type="watchlist" />
}
