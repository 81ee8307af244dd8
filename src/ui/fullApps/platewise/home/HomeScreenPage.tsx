import { useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { showCitySheet } from '../restaurants/citySheet'
import { RestaurantCards } from '../restaurants/RestaurantCard'
import { RestaurantList } from '../restaurants/RestaurantList'
import { chooseCity, restaurantlist } from '../restaurants/restaurants'

/** The categories in the navigation rail, each with the maximum number of restaurants that it shows. */
const categories = [
  { title: 'Fast Food', maxCount: Number.POSITIVE_INFINITY },
  { title: 'Health Food', maxCount: 1 },
  { title: 'Dessert', maxCount: 2 },
  { title: 'Meal', maxCount: 3 },
  { title: 'Drinks', maxCount: 4 },
] as const

export function HomeScreenPage() {
  const selectedIndex = useSignal(0)
  const { title, maxCount } = categories[selectedIndex.value] as (typeof categories)[number]
  const list = useRef<HTMLElement>(null)
  const choose = (index: number) => {
    selectedIndex.value = index
    chooseCity()
    list.current?.scrollTo(0, 0)
  }
  return (
    <div class="flex size-full">
      <Rail selectedIndex={selectedIndex.value} onChoose={choose} />
      <main ref={list} class="scroll-y min-w-0 grow px-12 pt-8 pb-[calc(20px+var(--bottom-inset))]">
        <SearchBox />
        <h2 class="pt-16 pb-10 text-20 font-medium text-primary">{title}</h2>
        <RestaurantCards restaurants={restaurantlist.value.slice(0, maxCount)} />
      </main>
    </div>
  )
}

interface RailProps {
  selectedIndex: number
  onChoose: (index: number) => void
}

function Rail({ selectedIndex, onChoose }: RailProps) {
  const navigation = useNavigation()
  return (
    <nav class="scroll-y -ms-(--start-inset) w-[calc(56px+var(--start-inset))] shrink-0 bg-linear-to-b from-(--yellow) to-[#f9a825] ps-(--start-inset) text-on-yellow">
      <button
        type="button"
        aria-label="Filter"
        class="ink flex size-56 items-center justify-center"
        onClick={() => showCitySheet(navigation)}
      >
        <TintedIcon src="assets/images/fullApps/platewise/filter.svg" class="size-26" />
      </button>
      {categories.map(({ title }, index) => (
        <TextDestination
          key={title}
          label={title}
          selected={index === selectedIndex}
          onTap={() => onChoose(index)}
        />
      ))}
    </nav>
  )
}

interface TextDestinationProps {
  label: string
  selected: boolean
  onTap: () => void
}

/** A category in the rail. Its label runs from bottom to top. A bar at its outer side marks the selected category. */
const TextDestination = ({ label, selected, onTap }: TextDestinationProps) => (
  <button
    type="button"
    aria-pressed={selected}
    class="ink flex w-full items-center justify-center gap-8 py-18 text-15 font-medium"
    onClick={onTap}
  >
    <span class={`h-50 w-5 rounded-8 bg-white transition-opacity ${selected ? '' : 'opacity-0'}`} />
    <span
      class={`rotate-180 transition-opacity [writing-mode:vertical-rl] ${selected ? 'tracking-[1px]' : 'tracking-[0.8px] opacity-80'}`}
    >
      {label}
    </span>
  </button>
)

function SearchBox() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink sheet flex h-50 w-full items-center px-15 text-15 text-on-secondary"
      onClick={() => navigation.push(() => <RestaurantList />)}
    >
      Search items...
    </button>
  )
}
