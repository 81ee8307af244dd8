import { MovieList } from './MovieList'
import { newMovieList, recommendedMovieList, thisMonthMovieList, topScoreList, watchList } from './movies'

export const NewMovieActivity = () => <MovieList title="New" movies={newMovieList} type="newlist" />

export const RecommendedMovieActivity = () => (
  <MovieList title="Recommend" movies={recommendedMovieList} type="recommendedmovielist" />
)

export const TopScoreMovieActivity = () => (
  <MovieList title="Top score" movies={topScoreList} type="toplist" />
)

export const ThisMonthMovieActivity = () => (
  <MovieList title="This month" movies={thisMonthMovieList} type="thismonthlist" />
)

export const UpNextMovieActivity = () => <MovieList title="Up Next" movies={watchList} type="watchlist" />
