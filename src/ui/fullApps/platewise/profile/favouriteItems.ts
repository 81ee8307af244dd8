import { signal } from '@preact/signals'
import { closeGap } from '@/toolkit/controls/slidingRow/closeGap'
import { type Item, itemlist } from '../restaurants/items'

/** The favourite dishes: at first, the whole menu. Removed dishes stay removed until the app is closed. */
export const favouriteItems = signal(itemlist)

export function removeFavourite(item: Item, card: Element) {
  favouriteItems.value = favouriteItems.value.filter((other) => other !== item)
  closeGap(card)
}
