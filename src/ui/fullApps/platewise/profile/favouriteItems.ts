import { signal } from '@preact/signals'
import { closeGap } from '@/toolkit/controls/slidingRow/closeGap'
import { type Item, itemlist } from '../restaurants/items'

/** The whole menu at first; what is taken off stays off for the whole run. */
export const favouriteItems = signal(itemlist)

export function removeFavourite(item: Item, card: Element) {
  favouriteItems.value = favouriteItems.value.filter((other) => other !== item)
  closeGap(card)
}
