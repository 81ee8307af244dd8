import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { EmptyPage } from '../EmptyPage'
import { SearchBar, SearchField } from './SearchBar'

export function NoSearchMovieFoundActivity() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <SearchBar onCancel={() => navigation.pop()}>
          <SearchField />
        </SearchBar>
      }
    >
      <EmptyPage
        picture={<img src="assets/images/fullApps/reelwick/svg/no_result_found.svg" alt="" class="w-240" />}
      >
        No result found !
      </EmptyPage>
    </Screen>
  )
}
