import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { MainActivity } from '../home/MainActivity'
import { EmptyPage } from '../shared/EmptyPage'
import { SearchBar, SearchButton } from './SearchBar'
import { SearchHistoryActivity } from './SearchHistoryActivity'

export function SearchActivity() {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <SearchBar onCancel={() => navigation.replace(() => <MainActivity />)}>
          <SearchButton onTap={() => navigation.push(() => <SearchHistoryActivity />)} />
        </SearchBar>
      }
    >
      <EmptyPage
        picture={
          <TintedIcon
            src="assets/images/fullApps/reelwick/svg/no_result_found.svg"
            class="h-200 w-240 sideways:h-110 text-primary"
          />
        }
      >
        <h1>Find Your Movie</h1>
      </EmptyPage>
    </Screen>
  )
}
