import { type Signal, useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { ChoiceChip } from '@/toolkit/controls/choices'
import { Field } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { SearchResults } from './SearchResults'
import { ScopeDropDown } from './searchScope'

// biome-ignore format: as the words flow
const trending = [
  'Masks', 'Mango', 'Crumblet', 'Almond', 'Veltra Shoes', 'Apple',
  'Senitizer', 'T-shirt', 'Tea', 'Lemon', 'Buttor', // sic
]
const recent = ['Halden Foods', 'Fizzola Flavors', 'Mirelle Sweets', 'Biscuits']

export function BaskettaSearch() {
  const words = useSignal('')
  const typed = words.value.trim()
  return (
    <Screen appBar={<SearchBar words={words} />}>
      <div class="scroll-y size-full px-column-20 pt-20 pb-[calc(20px+var(--bottom-inset))]">
        {typed ? <SearchResults words={typed} /> : <Suggestions words={words} />}
      </div>
    </Screen>
  )
}

/** Takes what is typed or suggested. */
interface WordsProps {
  words: Signal<string>
}

function Suggestions({ words }: WordsProps) {
  const search = (suggestion: string) => {
    words.value = suggestion
  }
  return (
    <>
      <h2 class="title-medium">Trending</h2>
      <div class="-mx-5 flex flex-wrap py-8">
        {trending.map((word) => (
          <span key={word} class="mx-5 my-6">
            <ChoiceChip chosen={false} onChoose={() => search(word)} class="bg-surface text-quiet">
              {word}
            </ChoiceChip>
          </span>
        ))}
      </div>
      <h2 class="title-medium">Recent Searches</h2>
      {recent.map((line) => (
        <button
          key={line}
          type="button"
          class="ink block h-48 w-full rounded-4 text-15"
          onClick={() => search(line)}
        >
          {line}
        </button>
      ))}
    </>
  )
}

function SearchBar({ words }: WordsProps) {
  useStatusBar('dark')
  return (
    <header class="bg-surface pt-(--top-inset) elevation-4">
      <div class="flex h-56 items-center">
        <BackButton class="text-primary" />
        <div class="min-w-0 grow">
          <Field
            value={words}
            hint="Search for product"
            type="search"
            class="h-30 rounded-5 border border-quiet/50 pe-8 focus-within:border-primary"
            inputClass="body-medium placeholder:text-heading"
            leading={
              <TintedIcon
                src="assets/images/fullApps/basketta/search-home.svg"
                class="ms-8 size-16 text-primary"
              />
            }
          />
        </div>
        <ScopeDropDown class="mx-5 w-100 text-12" />
      </div>
    </header>
  )
}
