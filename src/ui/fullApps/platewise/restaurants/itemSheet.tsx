import { PressButton } from '@/toolkit/controls/PressButton'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { formatDecimal } from '@/toolkit/texts/numbers'
import FavoriteIcon from '~icons/ic/baseline-favorite'
import AddIcon from '~icons/ic/round-add'
import { CartListPage } from '../cart/CartListPage'
import { Badge, MainButton, RatingBadge } from '../shared/parts'
import { Picture } from '../shared/pictures'
import type { Item } from './items'

/** Opens a sheet with an item's details. Its button opens the cart in front of the sheet, which stays open. */
export const showItemSheet = (navigation: Navigation, item: Item) =>
  showSheet(navigation, () => <ItemSheet item={item} />, {
    tall: true,
    class: 'h-[calc(100dvh/1.5)] rounded-t-20 bg-white sideways:h-[calc(100dvh-24px)]',
    label: item.name,
  })

function ItemSheet({ item }: { item: Item }) {
  const navigation = useNavigation()
  return (
    <div class="scroll-y flex size-full flex-col p-16 pb-[calc(20px+var(--bottom-inset))] landscape:flex-row landscape:gap-24">
      <div class="relative max-h-[54%] min-h-200 grow overflow-hidden landscape:max-h-full landscape:w-1/2 rounded-15 border border-primary">
        <Picture name={item.image} class="size-full" />
        <PressButton
          label="Favourite"
          scale={0.25}
          duration={200}
          class="absolute end-10 top-10 flex size-40 items-center justify-center rounded-10 bg-secondary text-24 text-primary"
          onPress={() => {}}
        >
          <FavoriteIcon />
        </PressButton>
      </div>
      <div class="contents landscape:flex landscape:w-1/2 landscape:flex-col">
        <h2 class="pt-14 text-20/26 font-medium text-black">{item.name}</h2>
        <p class="pt-4 text-14 text-on-secondary">{item.details}</p>
        <p class="flex gap-8 pt-12">
          <RatingBadge of={item} class="rounded-20" />
          <Badge class="rounded-20">Delivery: {item.deliveryTime}</Badge>
        </p>
        <div class="mt-auto flex items-end justify-between gap-12 pt-20">
          <p class="text-14 text-on-secondary">
            Total
            <span class="block text-24/30 text-primary">$ {formatDecimal(item.price)}</span>
          </p>
          <div class="w-200">
            <MainButton
              class="h-60 gap-12 text-15!"
              onPress={() => navigation.push(() => <CartListPage item={item} />)}
            >
              Add To Card {/* sic */}
              <span class="flex size-28 items-center justify-center rounded-full bg-secondary text-20 text-primary">
                <AddIcon />
              </span>
            </MainButton>
          </div>
        </div>
      </div>
    </div>
  )
}
