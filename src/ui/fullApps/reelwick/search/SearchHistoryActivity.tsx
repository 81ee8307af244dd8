import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { genres } from '../movies/genres'
import { NoSearchMovieFoundActivity } from './NoSearchMovieFoundActivity'
import { SearchBar } from './SearchBar'

/** Lists earlier searches. A tap on any of them opens a page that says that nothing was found. */
export function SearchHistoryActivity() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<SearchBar />}>
      <div class="scroll-y size-full px-16 py-12">
        <div class="mb-16 flex items-center justify-between">
          <h1 class="text-18 font-medium">History</h1>
          <img src="assets/images/fullApps/reelwick/svg/delete.svg" alt="" class="size-24" />
        </div>
        <div class="flex flex-wrap gap-10">
          {genres.map((genre) => (
            <button
              key={genre}
              type="button"
              class="ink h-40 rounded-full border border-grey px-18 text-15"
              onClick={() => navigation.push(() => <NoSearchMovieFoundActivity />)}
            >
              {genre}
            </button>
          ))}
        </div>
      </div>
    </Screen>
  )
}
