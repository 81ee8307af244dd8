import { useNavigation } from '@/toolkit/pages/navigation'
import { MovieDetailActivity } from '../detail/MovieDetailActivity'
import { ahead } from '../shared/pictures'
import type { Film } from './films'
import type { ListType } from './movies'

/** The twelve who play in every film. */
export const castPictures = Array.from({ length: 12 }, (_, place) => `cast_${place + 1}`)

/** What the page of a film shows first. */
export const firstPictures = ({ imgurl }: Film) => ahead(imgurl, ...castPictures)

/** Opens the page of a list's movie, under the name and the picture of the film that was tapped. */
export function useMovieDetail(type: ListType) {
  const navigation = useNavigation()
  return (index: number, { name, imgurl }: Film) =>
    navigation.push(() => <MovieDetailActivity index={index} type={type} name={name} imgurl={imgurl} />)
}
