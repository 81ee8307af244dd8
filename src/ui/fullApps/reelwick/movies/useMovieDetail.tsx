import { useNavigation } from '@/toolkit/pages/navigation'
import { MovieDetailActivity } from '../detail/MovieDetailActivity'
import { pictureFiles } from '../shared/pictures'
import type { Film } from './films'
import type { ListType } from './movies'

/** Names of the pictures of the twelve actors, who are the same for every film. */
export const castPictures = Array.from({ length: 12 }, (_, index) => `cast_${index + 1}`)

/** Returns the value of `data-preload` that preloads the first pictures on a film's page. */
export const firstPictures = ({ imgurl }: Film) => pictureFiles(imgurl, ...castPictures)

/**
 * Returns a function that opens a movie's page. The page has the name and picture of the film that was tapped; all
 * other details are those of the movie at `index` in the list `type`.
 */
export function useMovieDetail(type: ListType) {
  const navigation = useNavigation()
  return (index: number, { name, imgurl }: Film) =>
    navigation.push(() => <MovieDetailActivity index={index} type={type} name={name} imgurl={imgurl} />)
}
