import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { holds } from '@/toolkit/texts/holds'
import { type Film, posters, stills } from '../movies/films'
import { ListedMovie } from '../movies/MovieList'
import { filmColumns } from '../movies/MovieRow'
import { movieAt, placeOf, TYPES } from '../movies/movies'
import { EmptyPage } from '../shared/EmptyPage'
import { SearchBar, SearchField } from './SearchBar'

/** The films that have the text in their name, or are of the genre that it names. */
export function SearchResultActivity({ text }: { text: string }) {
  const navigation = useNavigation()
  const found = findFilms(text)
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
        <ul class={`scroll-y size-full pb-(--bottom-inset) ${filmColumns}`}>
          {found.map((film) => (
            <FoundFilm key={film.name} film={film} />
          ))}
        </ul>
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

function FoundFilm({ film }: { film: Film }) {
  const place = placeOf(film)
  return <ListedMovie movie={{ ...movieAt(place.type, place.index), ...film }} {...place} />
}

const films: readonly Film[] = [...Object.values(posters), ...Object.values(stills)]

function findFilms(text: string) {
  const isGenre = TYPES.some((genre) => genre.toLowerCase() === text.toLowerCase())
  return films.filter(({ name }) => isGenre || holds(name, text))
}
