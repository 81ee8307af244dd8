import './addToCart.css'
import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { DropDown } from '@/toolkit/controls/DropDown'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import UpIcon from '~icons/ic/baseline-arrow-upward'
import FilterIcon from '~icons/ic/baseline-filter-list'
import SearchIcon from '~icons/ic/baseline-search'
import { useAddToCartData } from './addToCartData'
import { CardStackWidget } from './CardStackWidget'
import { DragTargetWidget } from './DragTargetWidget'
import { FloatingCard } from './FloatingCard'

/** Shows dishes on cards. After a long press, a card can be dragged into the bag. */
export function AddToCartAnimationHome() {
  const data = useAddToCartData()
  return (
    <>
      <Screen appBar={<HomeAppBar />} bottomBar={<DragHint />}>
        <div class="flex size-full flex-col pt-20">
          <SearchAndMeal />
          <DragTargetWidget data={data} />
          <CardStackWidget data={data} />
        </div>
      </Screen>
      <FloatingCard data={data} />
    </>
  )
}

const HomeAppBar = () => (
  <AppBar
    title="Add To Cart"
    centered
    leading={<BackButton />}
    actions={
      <IconButton label="Filter">
        <FilterIcon />
      </IconButton>
    }
  />
)

const meals = ['Break Fast', 'Lunch', 'Dinner']

function SearchAndMeal() {
  const search = useSignal('')
  const selectedMeal = useSignal<string>()
  return (
    <div class="mb-[2dvh] flex justify-evenly">
      <Field
        value={search}
        hint="Search"
        type="email"
        leading={<SearchIcon class="shrink-0 text-20 text-grey" />}
        class="h-[4dvh] min-h-30 w-[calc(0.58*var(--safe-width))] rounded-full border border-black/20 px-10"
        inputClass="text-14 placeholder:text-grey"
      />
      <DropDown
        choices={meals}
        chosen={selectedMeal}
        hint="Break Fast"
        class="h-[4dvh] min-h-30 w-[calc(0.33*var(--safe-width))] rounded-full border border-black/20 ps-12 pe-4 text-14 text-black"
      />
    </div>
  )
}

const DragHint = () => (
  <div class="flex h-[10dvh] flex-col items-center bg-background pt-[min(20px,2.2dvh)] sideways:flex-row sideways:justify-center sideways:gap-10 sideways:pt-0">
    <UpIcon class="shrink-0 animate-[bob_500ms_linear_infinite_alternate] text-30 text-(--blue)" />
    <p class="text-12/14 text-grey">Long press then drag the card add food to a bag</p>
  </div>
)
