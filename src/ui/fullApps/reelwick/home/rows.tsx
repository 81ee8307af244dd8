import type { ComponentChildren, ComponentType } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { filmColumns, MovieRow } from '../movies/MovieRow'
import { Bookmark, Heart, Score } from '../movies/marks'
import {
  NewMovieActivity,
  RecommendedMovieActivity,
  ThisMonthMovieActivity,
  TopScoreMovieActivity,
  UpNextMovieActivity,
} from '../movies/movieLists'
import {
  type ListType,
  type Movie,
  newMovieList,
  recommendedMovieList,
  thisMonthMovieList,
  topScoreList,
  watchList,
} from '../movies/movies'
import { firstPictures, useMovieDetail } from '../movies/useMovieDetail'
import { Picture } from '../shared/pictures'

/** The sections below the slider, which are the same for every genre. */
export function Rows() {
  return (
    <>
      <Row title="New" more={NewMovieActivity}>
        <NewMovie />
      </Row>
      <Row title="Recommend" more={RecommendedMovieActivity}>
        <RecommendedMovie />
      </Row>
      <Row title="Top score" more={TopScoreMovieActivity}>
        <DetailRows movies={topScoreList} type="toplist" />
      </Row>
      <Row title="This month" more={ThisMonthMovieActivity}>
        <ThisMonthMovie />
      </Row>
      <Row title="Up Next" more={UpNextMovieActivity}>
        <DetailRows movies={watchList} type="watchlist" />
      </Row>
    </>
  )
}

interface RowProps {
  title: string
  /** The page with the whole list, which the "More" button opens. */
  more: ComponentType
  children: ComponentChildren
}

function Row({ title, more: MorePage, children }: RowProps) {
  const navigation = useNavigation()
  return (
    <section>
      <div class="flex items-center justify-between ps-16 pe-6 pt-14 pb-4 text-primary">
        <h2 class="text-18 font-bold">{title}</h2>
        <button
          type="button"
          aria-label={`More: ${title}`}
          class="ink flex h-44 items-center gap-4 rounded-8 px-10 text-14"
          onClick={() => navigation.push(() => <MorePage />)}
        >
          More
          <ForwardIcon class="text-18 rtl:-scale-x-100" />
        </button>
      </div>
      {children}
    </section>
  )
}

function NewMovie() {
  const openMovie = useMovieDetail('newlist')
  return (
    <div class="scroll-x flex gap-12 px-16 pb-8">
      {newMovieList.map((movie, index) => (
        <button
          key={movie.name}
          type="button"
          aria-label={movie.name}
          class="ink relative h-200 w-120 min-[600px]:h-290 min-[600px]:w-175 shrink-0 elevation-4"
          data-preload={firstPictures(movie)}
          onClick={() => openMovie(index, movie)}
        >
          <Picture name={movie.poster} class="size-full" />
          <Bookmark />
          <Heart filled={movie.favourite} />
        </button>
      ))}
    </div>
  )
}

function RecommendedMovie() {
  const openMovie = useMovieDetail('recommendedmovielist')
  return (
    <div class="scroll-x flex gap-12 px-16 pb-8">
      {recommendedMovieList.map((movie, index) => (
        <button
          key={movie.name}
          type="button"
          aria-label={movie.name}
          class="ink relative h-170 w-200 shrink-0 elevation-4"
          data-preload={firstPictures(movie)}
          onClick={() => openMovie(index, movie)}
        >
          <Picture name={movie.imgurl} class="size-full" />
          <span class="absolute inset-0 bg-linear-to-t from-black/80 to-transparent to-60%" />
          <img
            src={movie.title}
            alt=""
            class="absolute start-12 bottom-12 h-60 w-130 object-contain object-left-bottom rtl:object-right-bottom"
          />
          <Bookmark bookmarked={movie.bookmark} />
          <Heart filled={movie.favourite} />
        </button>
      ))}
    </div>
  )
}

function ThisMonthMovie() {
  const openMovie = useMovieDetail('thismonthlist')
  return (
    <div class="grid grid-cols-3 min-[600px]:grid-cols-5 gap-x-10 gap-y-12 px-16 pb-8">
      {thisMonthMovieList.map((movie, index) => (
        <button
          key={movie.name}
          type="button"
          class="ink flex flex-col gap-6"
          data-preload={firstPictures(movie)}
          onClick={() => openMovie(index, movie)}
        >
          <span class="relative aspect-5/7 w-full elevation-4">
            <Picture name={movie.poster} class="size-full" />
            <Bookmark bookmarked={movie.favourite} plus={false} />
            <Heart filled={movie.favourite} />
          </span>
          <span class="line-clamp-2 h-32 text-13/16">{movie.name}</span>
        </button>
      ))}
    </div>
  )
}

const DetailRows = ({ movies, type }: { movies: readonly Movie[]; type: ListType }) => {
  const openMovie = useMovieDetail(type)
  return (
    <ul class={filmColumns}>
      {movies.map((movie, index) => (
        <MovieRow
          key={movie.name}
          film={movie}
          favourite={movie.favourite}
          onTap={() => openMovie(index, movie)}
        >
          <span class="line-clamp-2 text-12/16 text-white/50">{movie.description}</span>
          <span class="text-12 text-secondary">{movie.details}</span>
          <Score {...movie} />
        </MovieRow>
      ))}
    </ul>
  )
}
