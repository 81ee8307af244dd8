import { signal } from '@preact/signals'
import type { Place } from './places'

export type FavouriteModel = Pick<Place, 'picture' | 'name' | 'location'>

/** What a heart adds or takes away stays so, as long as the app runs. */
export const favouriteList = signal<readonly FavouriteModel[]>([
  { name: 'Tower Bridge', location: 'London, United Kingdom', picture: 'favourite_a' },
  { name: 'The CN Tower', location: 'Toronto, ON, Canada', picture: 'favourite_b' },
])

export const isFavourite = ({ name }: FavouriteModel) =>
  favouriteList.value.some((favourite) => favourite.name === name)

export function toggleFavourite(place: FavouriteModel) {
  favouriteList.value = isFavourite(place)
    ? favouriteList.value.filter(({ name }) => name !== place.name)
    : [...favouriteList.value, place]
}
