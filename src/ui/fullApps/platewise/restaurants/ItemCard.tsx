import { useRef } from 'preact/hooks'
import { PressButton } from '@/toolkit/controls/PressButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDecimal } from '@/toolkit/texts/numbers'
import AddIcon from '~icons/ic/round-add'
import { Picture } from '../shared/pictures'
import { showItemSheet } from './itemSheet'
import type { Item } from './items'

export interface ItemCardProps {
  item: Item
  /** First word of the plus button's accessible name, before the name of the dish: "Add" or "Remove". */
  plusLabel: string
  onPlus?: (item: Item, card: Element) => void
  /** Class that sets the picture's height. */
  pictureClass: string
}

/** A card for a dish. A tap opens a sheet with its details. */
export function ItemCard({ item, plusLabel, onPlus, pictureClass }: ItemCardProps) {
  const navigation = useNavigation()
  const card = useRef<HTMLElement>(null)
  return (
    <article ref={card} class="sheet relative">
      <button
        type="button"
        class="ink block w-full rounded-14 text-15/20 text-black"
        onClick={() => showItemSheet(navigation, item)}
      >
        <span class={`relative block overflow-hidden rounded-t-14 ${pictureClass}`}>
          <Picture name={item.image} class="size-full" />
          {!item.available && (
            <span class="body-small absolute end-6 bottom-6 rounded-10 bg-white/90 px-8 py-4 font-bold text-primary">
              Currently not Available
            </span>
          )}
        </span>
        <span class="block truncate px-10 pt-8">{item.name}</span>
        <span class="block px-10 pb-10 font-medium">${formatDecimal(item.price)}</span>
      </button>
      <PressButton
        label={`${plusLabel} ${item.name}`}
        scale={0.25}
        duration={200}
        class="absolute end-0 top-0 flex size-44 items-center justify-center"
        onPress={() => card.current && onPlus?.(item, card.current)}
      >
        <span class="flex size-30 items-center justify-center rounded-8 bg-secondary text-22 text-primary">
          <AddIcon />
        </span>
      </PressButton>
    </article>
  )
}
