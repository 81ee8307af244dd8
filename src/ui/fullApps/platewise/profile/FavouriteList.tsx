import { BackButton } from '@/toolkit/controls/BackButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { ItemCards } from '../restaurants/ItemCards'
import { RestaurantCards } from '../restaurants/RestaurantCard'
import { restaurantlist } from '../restaurants/restaurants'
import { favouriteItems, removeFavourite } from './favouriteItems'

export function FavouriteList() {
  const pager = usePager(2)
  return (
    <Screen
      appBar={
        <div class="edge-to-edge safe-sides bg-white pb-12">
          <AppBar class="text-primary" leading={<BackButton />} title="Favourite" />
          <TabStrip
            tabs={['Restaurants', 'Food Items']}
            chosen={pager.chosen}
            position={pager.position}
            class="sunny mx-16 h-51 rounded-full border border-(--yellow) p-4"
            tabClass="title-medium grow basis-0 rounded-full text-center transition-[color] delay-100 aria-selected:text-white"
            lineClass="bottom-4! h-41 rounded-full bg-primary -z-1"
          />
        </div>
      }
      class="bg-background"
    >
      <Pager pager={pager} class="size-full overflow-hidden" label="Favourites">
        {(page) => (
          <div class="scroll-y size-full p-16 pb-[calc(16px+var(--bottom-inset))]">
            {page === 0 ? <RestaurantCards restaurants={restaurantlist.value} /> : <FoodItems />}
          </div>
        )}
      </Pager>
    </Screen>
  )
}

const FoodItems = () => (
  <ItemCards
    items={favouriteItems.value}
    plusLabel="Remove"
    onPlus={removeFavourite}
    class="columns-wide"
    pictureClass="h-150"
  />
)
