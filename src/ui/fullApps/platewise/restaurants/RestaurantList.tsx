import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import FilterIcon from '~icons/ic/round-filter-alt'
import { PageBar } from '../shared/parts'
import { showCitySheet } from './citySheet'
import { RestaurantCards } from './RestaurantCard'
import { restaurantlist } from './restaurants'

export function RestaurantList() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<PageBar title="Restaurants" />} class="bg-background">
      <div class="flex size-full flex-col">
        <div class="flex shrink-0 items-center gap-8 py-12 ps-16 pe-8">
          <p class="sheet flex h-50 grow items-center px-15 text-15 text-on-secondary">Search items...</p>
          <PressButton
            label="Filter"
            scale={0.25}
            duration={200}
            class="flex size-50 items-center justify-center text-32 text-primary"
            onPress={() => showCitySheet(navigation)}
          >
            <FilterIcon />
          </PressButton>
        </div>
        <div class="scroll-y min-h-0 grow px-16 pt-4 pb-[calc(16px+var(--bottom-inset))]">
          <RestaurantCards restaurants={restaurantlist.value} />
        </div>
      </div>
    </Screen>
  )
}
