import { useSignal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { closeGap } from '@/toolkit/controls/slidingRow/closeGap'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/baseline-close'
import FilterIcon from '~icons/ic/baseline-filter-list'
import SearchIcon from '~icons/ic/baseline-search'
import { hotelList } from '../hotels/hotels'
import { AppTextField } from '../shared/AppTextField'
import { OpenHotel } from '../shared/OpenHotel'
import { type Filter, showFilterSheet } from './FilterSheet'

export function NavigationSearchScreen() {
  const navigation = useNavigation()
  const recent = useSignal(hotelList.slice(0, 5))
  const filter: Filter = { chips: useSignal(new Set()), price: useSignal([50, 2000]) }
  return (
    <>
      <AppTextField
        hint="Search Hotels"
        icon={<SearchIcon />}
        trailing={
          <IconButton label="Filter" class="-me-12" onTap={() => showFilterSheet(navigation, filter)}>
            <FilterIcon />
          </IconButton>
        }
      />
      {recent.value.length > 0 && <h2 class="font-bold">Recent</h2>}
      {recent.value.map((hotel) => (
        <OpenHotel key={hotel.id} hotel={hotel} class="mt-15 flex items-center justify-between">
          {hotel.name}
          <button
            type="button"
            aria-label={`Forget ${hotel.name}`}
            class="ink z-2 -m-8 flex size-40 items-center justify-center rounded-full text-24 text-on-secondary"
            onClick={({ currentTarget }) => {
              recent.value = recent.value.filter((other) => other !== hotel)
              closeGap(currentTarget.closest('article') as Element)
            }}
          >
            <CloseIcon />
          </button>
        </OpenHotel>
      ))}
    </>
  )
}
