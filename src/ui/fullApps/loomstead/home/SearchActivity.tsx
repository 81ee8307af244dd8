import { Field } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import SearchIcon from '~icons/ic/round-search'
import { AmountCard } from '../products/AmountCard'
import { searchList } from '../products/products'
import { type Entrance, useEntrance } from '../shared/entrance'

const keywordList = [
  'Kitchen & Dining',
  'Accent Chairs',
  'Bar stools',
  'Office Furniture',
  'Folding Chairs',
  'Stacking Chairs',
  'Living Room Furniture',
  'Garden chairss', // sic
]

/** The search page, with popular keywords and the user's recent searches. The search field has no effect. */
export function SearchActivity() {
  const entrance = useEntrance(11)
  const { slide } = entrance
  return (
    <Screen appBar={<SearchBar entrance={entrance} />}>
      <div class="scroll-y size-full px-column-20 pt-20 pb-(--bottom-inset)">
        <SlideAnimation {...slide(2, 'fromLeft')}>
          <h2 class="text-18 font-bold text-heading">Top Keywords</h2>
        </SlideAnimation>
        <div class="flex flex-wrap gap-10 pt-14 pb-24">
          {keywordList.map((keyword, index) => (
            <SlideAnimation key={keyword} {...slide(index, 'fromBottom', keywordList.length)}>
              <span class="block rounded-50 border border-secondary px-14 py-8 text-14/18 text-quiet">
                {keyword}
              </span>
            </SlideAnimation>
          ))}
        </div>
        <SlideAnimation {...slide(2, 'fromLeft')}>
          <h2 class="pb-14 text-18 font-bold text-heading">Recent search</h2>
        </SlideAnimation>
        {searchList.map((line, index) => (
          <SlideAnimation key={line.name} {...slide(index, 'fromBottom', searchList.length)} class="pb-16">
            <AmountCard line={line} />
          </SlideAnimation>
        ))}
      </div>
    </Screen>
  )
}

function SearchBar({ entrance: { slide } }: { entrance: Entrance }) {
  useStatusBar('dark')
  const navigation = useNavigation()
  return (
    <header class="border-b border-secondary/50 pt-(--top-inset)">
      <div class="flex h-64 items-center px-column-20">
        <SlideAnimation {...slide(1, 'fromTop')} class="min-w-0 grow">
          <Field
            hint="Search"
            type="search"
            leading={<SearchIcon class="text-22 text-quiet" />}
            class="h-44 rounded-20 bg-white px-14"
            inputClass="text-16 placeholder:text-transparent"
          />
        </SlideAnimation>
        <SlideAnimation {...slide(2, 'fromTop')}>
          <button
            type="button"
            class="ink -me-12 h-44 rounded-8 px-12 text-16 text-heading"
            onClick={() => navigation.pop()}
          >
            Cancel
          </button>
        </SlideAnimation>
      </div>
    </header>
  )
}
