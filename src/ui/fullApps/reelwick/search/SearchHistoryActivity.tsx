import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { history } from './history'
import { SearchBar, SearchField } from './SearchBar'
import { SearchResultActivity } from './SearchResultActivity'

export function SearchHistoryActivity() {
  const navigation = useNavigation()
  const search = (text: string) => navigation.push(() => <SearchResultActivity text={text} />)
  return (
    <Screen
      appBar={
        <SearchBar>
          <SearchField onSearch={search} />
        </SearchBar>
      }
    >
      <div class="scroll-y size-full px-16 py-12">
        <div class="mb-16 flex items-center justify-between">
          <h1 class="text-18 font-medium">History</h1>
          <IconButton
            label="Clear the history"
            class="-m-12"
            onTap={() => {
              history.value = []
            }}
          >
            <img src="assets/images/fullApps/reelwick/svg/delete.svg" alt="" class="size-24" />
          </IconButton>
        </div>
        <div class="flex flex-wrap gap-10">
          {history.value.map((text) => (
            <button
              key={text}
              type="button"
              class="ink h-40 max-w-full truncate rounded-full border border-grey px-18 text-15"
              onClick={() => search(text)}
            >
              {text}
            </button>
          ))}
        </div>
        {!history.value.length && <p class="text-15 text-secondary">No searches yet</p>}
      </div>
    </Screen>
  )
}
