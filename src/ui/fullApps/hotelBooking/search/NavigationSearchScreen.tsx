import { useSignal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/baseline-close'
import FilterIcon from '~icons/ic/baseline-filter-list'
import SearchIcon from '~icons/ic/baseline-search'
import { hotelList } from '../hotels/hotels'
import { AppTextField } from '../shared/AppTextField'
import { type Filter, showFilterSheet } from './FilterSheet'

export function NavigationSearchScreen() {
  const navigation = useNavigation()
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
      <h2 class="font-bold">Recent</h2>
      {hotelList.slice(0, 5).map(({ id, name }) => (
        <p key={id} class="mt-15 flex items-center justify-between">
          {name}
          <CloseIcon class="text-24 text-on-secondary" />
        </p>
      ))}
    </>
  )
}
