import { Screen } from '@/toolkit/controls/Screen'
import { EmptyPage } from '../shared/EmptyPage'
import { SearchBar } from './SearchBar'

export function NoSearchMovieFoundActivity() {
  return (
    <Screen appBar={<SearchBar />}>
      <EmptyPage
        picture={
          <img
            src="assets/images/fullApps/reelwick/svg/no_result_found.svg"
            alt=""
            class="w-240 sideways:w-130"
          />
        }
      >
        <h1>No result found !</h1>
      </EmptyPage>
    </Screen>
  )
}
