import { useNavigation } from '@/toolkit/pages/navigation'
import { MovieDetailActivity } from '../detail/MovieDetailActivity'
import type { Film } from './films'
import type { ListType } from './movies'

/** Opens the page of a list's movie, under the name and the picture of the film that was tapped. */
export function useMovieDetail(type: ListType) {
  const navigation = useNavigation()
  return (index: number, { name, imgurl }: Film) =>
    navigation.push(() => <MovieDetailActivity index={index} type={type} name={name} imgurl={imgurl} />)
}
