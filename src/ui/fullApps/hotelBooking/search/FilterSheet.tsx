import type { Signal } from '@preact/signals'
import { RangeSlider } from '@/toolkit/controls/Slider'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { ChipRow } from '../shared/ActionChips'
import { AppButton } from '../shared/AppButton'
import { SheetTitle, sheetClass } from '../shared/SheetTitle'

/** The user's filter settings. Changes are kept even if the sheet is closed with "Cancel". */
export interface Filter {
  /** Keys of the selected chips, such as 'Country 3': a group's label and a chip's index. Chip texts aren't unique. */
  chips: Signal<ReadonlySet<string>>
  /** The lowest and the highest price, in dollars. */
  price: Signal<readonly [number, number]>
}

const countries = ['Canada', 'China', 'France', 'Finland', 'Kenya', 'Japan', 'Canada', 'China'] // sic
const sortBy = ['Recommended', 'Top Rated', 'Bookmarked', 'Popular', 'Trending', 'Top Cheapest']
const ratings = ['1', '2', '3', '4', '5']
const facilities = [
  'Spa',
  'Outdoor restaurant',
  'Poolside bar',
  'Car parking',
  'Swimming pool',
  'Jacuzzi',
  'Public computer',
  'Interconnecting rooms',
  '24 Hour security',
]
const accommodation = [
  'Hotel',
  'Motel',
  'Camping',
  'Touristhouse', // sic
  'Youthhostel', // sic
  'Camping field',
  'Boutique hotel',
  'Hostel',
  'Bungalow',
  'Agro Tourism',
]

/** Opens a sheet with the filter settings. A swipe down or its buttons close it, but a tap outside doesn't. */
export const showFilterSheet = (navigation: Navigation, filter: Filter) =>
  showSheet(navigation, () => <FilterSheet {...filter} />, {
    label: 'Filter Hotel',
    class: sheetClass,
    tall: true,
    dismissible: false,
  })

function FilterSheet({ chips, price }: Filter) {
  const navigation = useNavigation()
  return (
    <div class="scroll-y min-h-0 px-(--side) pb-20">
      <SheetTitle>Filter Hotel</SheetTitle>
      <ChipGroup label="Country" options={countries} chips={chips} />
      <ChipGroup label="Sort Results" options={sortBy} chips={chips} />
      <section class="mb-15">
        <h3 class="flex justify-between font-bold">
          Price Range Per Night
          <span class="text-primary">{price.value.map((dollars) => `$${dollars}`).join(' - ')}</span>
        </h3>
        <RangeSlider range={price} max={5000} label="Price" bubbleClass="hidden" />
      </section>
      <ChipGroup label="Start Ratings" options={ratings} chips={chips} showStar /> {/* sic */}
      <ChipGroup label="Facilities" options={facilities} chips={chips} />
      <ChipGroup label="Accommodation Types" options={accommodation} chips={chips} />
      <div class="mt-30 flex gap-10 short:sticky short:-bottom-20 short:z-1 short:-mx-(--side) short:mt-10 short:bg-background short:px-(--side) short:py-10">
        <AppButton text="Cancel" light onTap={() => navigation.pop()} />
        <AppButton text="Apply Filter" onTap={() => navigation.pop()} />
      </div>
    </div>
  )
}

interface ChipGroupProps extends Pick<Filter, 'chips'> {
  label: string
  options: readonly string[]
  showStar?: boolean
}

/** A label with a row of chips, of which the user can select any number. */
function ChipGroup({ label, options, chips, showStar }: ChipGroupProps) {
  const toggle = (chip: string) => {
    const chosen = new Set(chips.value)
    if (!chosen.delete(chip)) chosen.add(chip)
    chips.value = chosen
  }
  return (
    <section class="mb-15 space-y-15">
      <h3 class="font-bold">{label}</h3>
      <ChipRow
        labels={options}
        isSelected={(index) => chips.value.has(`${label} ${index}`)}
        onPressed={(index) => toggle(`${label} ${index}`)}
        showStar={showStar}
      />
    </section>
  )
}
