import { useNavigation } from '@/toolkit/pages/navigation'
import MenuIcon from '~icons/ic/baseline-restaurant-menu'
import { Badge, RatingBadge } from '../shared/parts'
import { Picture, pictureFiles } from '../shared/pictures'
import { itemlist } from './items'
import { RestaurantDetail } from './RestaurantDetail'
import type { Restaurant } from './restaurants'

export function RestaurantCards({ restaurants }: { restaurants: readonly Restaurant[] }) {
  return (
    <div class="columns-wide">
      {restaurants.map((restaurant) => (
        <RestaurantCard key={restaurant.image} restaurant={restaurant} />
      ))}
    </div>
  )
}

/** The pictures that are in view when a restaurant's menu opens, for `data-preload`. */
const firstDishes = pictureFiles(...itemlist.slice(0, 8).map(({ image }) => image))

/** A restaurant's card, the same in every list. A tap opens the restaurant's page. */
function RestaurantCard({ restaurant }: { restaurant: Restaurant }) {
  const navigation = useNavigation()
  const { name, image, tags, openTime, closeTime, freeDelivery } = restaurant
  return (
    <button
      type="button"
      class="ink sheet block w-full"
      data-preload={firstDishes}
      onClick={() => navigation.push(() => <RestaurantDetail restaurant={restaurant} />)}
    >
      <span class="relative block h-150 overflow-hidden rounded-t-14">
        <Picture name={image} class="size-full" />
        {freeDelivery && <Badge class="absolute start-0 bottom-10 rounded-e-[20px]">Free Delivery</Badge>}
        <RatingBadge of={restaurant} class="absolute end-0 bottom-10 rounded-s-[20px]" />
      </span>
      <span class="block px-12 pt-10 text-17 font-medium text-primary">{name}</span>
      <span class="flex items-start gap-6 px-12 pt-3 pb-12 text-12/16 text-on-secondary">
        <MenuIcon class="mt-1 shrink-0 text-14" />
        <span class="grow">{`${tags},`}</span> {/* sic */}
        <span class="shrink-0">
          {openTime} - {closeTime}
        </span>
      </span>
    </button>
  )
}
