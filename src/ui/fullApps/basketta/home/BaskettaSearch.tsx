import { BackButton } from '@/toolkit/controls/BackButton'
import { ChoiceChip } from '@/toolkit/controls/choices'
import { Field } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ScopeDropDown } from './searchScope'

// biome-ignore format: several words per line
const trending = [
  'Masks', 'Mango', 'Crumblet', 'Almond', 'Veltra Shoes', 'Apple',
  'Senitizer', 'T-shirt', 'Tea', 'Lemon', 'Buttor', // sic
]
const recent = ['Halden Foods', 'Fizzola Flavors', 'Mirelle Sweets', 'Biscuits']

/** The search page. It never finds anything. The selection in the drop-down is shared with the home tab. */
export function BaskettaSearch() {
  return (
    <Screen appBar={<SearchBar />}>
      <div class="scroll-y size-full px-column-20 pt-20 pb-[calc(20px+var(--bottom-inset))]">
        <h2 class="title-medium">Trending</h2>
        <div class="-mx-5 flex flex-wrap py-8">
          {trending.map((word) => (
            <span key={word} class="mx-5 my-6">
              <ChoiceChip chosen={false} class="bg-surface text-quiet">
                {word}
              </ChoiceChip>
            </span>
          ))}
        </div>
        <h2 class="title-medium">Recent Searches</h2>
        {recent.map((words) => (
          <button key={words} type="button" class="ink block h-48 w-full rounded-4 text-15">
            {words}
          </button>
        ))}
      </div>
    </Screen>
  )
}

function SearchBar() {
  useStatusBar('dark')
  return (
    <header class="edge-to-edge safe-sides bg-surface pt-(--top-inset) elevation-4">
      <div class="flex h-56 items-center">
        <BackButton class="text-primary" />
        <div class="min-w-0 grow">
          <Field
            hint="Search for product"
            type="search"
            class="h-30 rounded-5 border border-quiet/50 pe-8 focus-within:border-primary"
            inputClass="body-medium placeholder:text-heading"
            leading={
              <img src="assets/images/fullApps/basketta/search-home.svg" alt="" class="ms-8 size-16" />
            }
          />
        </div>
        <ScopeDropDown class="mx-5 w-100 text-12" />
      </div>
    </header>
  )
}
