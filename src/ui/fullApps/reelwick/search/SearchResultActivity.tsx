import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { posters, stills } from '../movies/films'
import { Movies } from '../movies/MovieList'
import { isFavourite, movieAt, TYPES } from '../movies/movies'
import { EmptyPage } from '../shared/EmptyPage'
import { SearchBar, SearchField } from './SearchBar'

/** The films that have the text in their name or their genres. */
export function SearchResultActivity({ text }: { text: string }) {
  const navigation = useNavigation()
  const found = findMovies(text)
  return (
    <Screen
      appBar={
        <SearchBar>
          <SearchField
            text={text}
            onSearch={(next) =>
              navigation.replace(() => <SearchResultActivity text={next} />, { look: 'none' })
            }
          />
        </SearchBar>
      }
    >
      {found.length ? (
        <Movies movies={found} type="watchlist" />
      ) : (
        <EmptyPage
          picture={
            <img
              src="assets/images/fullApps/reelwick/svg/no_result_found.svg"
              alt=""
              class="w-240 flat:w-130"
            />
          }
        >
          No result found !
        </EmptyPage>
      )}
    </Screen>
  )
}

const films = [...Object.values(posters), ...Object.values(stills)]

function findMovies(text: string) {
  const has = (name: string) => name.toLowerCase().includes(text.toLowerCase())
  return films
    .filter(({ name }) => has(name) || TYPES.some(has))
    .map((film, place) => ({ ...movieAt('watchlist', place), ...film, favourite: isFavourite(film.name) }))
}
