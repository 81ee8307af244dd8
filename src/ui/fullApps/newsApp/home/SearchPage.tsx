import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import SearchIcon from '~icons/ic/baseline-search'
import { categorylist } from '../shared/articles'
import { NewsAppBar } from '../shared/NewsAppBar'

const searchlist = ["Today's news", "Today's Gold Price", 'PCL news', 'Political news', 'Health news']
const colorlist = [
  'bg-[#f91e8f]',
  'bg-[#0fd7d1]',
  'bg-[#f9c11e]',
  'bg-[#7b0cea] text-white',
  'bg-[#5bd70f]',
  'bg-[#f9601e]',
  'bg-[#0f73d7] text-white',
  'bg-[#f23c63]',
]

/** Shows the same suggestions for any text, and none if the field is blank. */
export function SearchPage() {
  const text = useSignal('Today ')
  return (
    <Screen appBar={<NewsAppBar title="Search" class="" />}>
      <div class="flex size-full flex-col">
        <div class="edge-to-edge safe-sides bg-[linear-gradient(var(--primary)_30px,#0000_0)] px-20">
          <Field
            value={text}
            hint="Search Article"
            leading={<SearchIcon class="text-24 text-on-background" />}
            class="h-55 rounded-30 bg-white px-16 shadow-[4px_4px_10px_#7d8ceb4d]"
            inputClass="text-16 placeholder:text-14 placeholder:font-medium placeholder:text-on-background"
          />
        </div>
        <ul
          // Focusable, so that the arrow keys scroll the list.
          tabIndex={0}
          aria-label="Categories"
          class="scroll-x mt-20 flex h-40 shrink-0 gap-10 px-20 font-bold"
        >
          {categorylist.map(({ id, name }, index) => (
            <li
              key={id}
              class={`flex min-w-80 shrink-0 items-center justify-center rounded-20 px-12 ${colorlist[index % colorlist.length]}`}
            >
              {name}
            </li>
          ))}
        </ul>
        <div class="scroll-y min-h-0 grow">{text.value.trim() ? <SearchResult /> : <NoData />}</div>
      </div>
    </Screen>
  )
}

const SearchResult = () => (
  <ul class="px-20 pt-10 pb-[calc(15px+var(--bottom-inset))]">
    {searchlist.map((suggestion) => (
      <li key={suggestion}>
        <PressButton class="title-medium flex w-full items-center gap-12 py-12" onPress={() => {}}>
          <SearchIcon class="text-24 text-on-background/70" />
          {suggestion}
        </PressButton>
      </li>
    ))}
  </ul>
)

const NoData = () => (
  <div class="px-30 pt-[12.5dvh] text-center sideways:pt-5">
    <SearchIcon class="mx-auto text-150 text-on-background/40 sideways:text-80" />
    <h2 class="title-large font-bold">Item not Found</h2>
    <p class="title-medium text-on-background">Try searching the item with a different keyword.</p>
  </div>
)
