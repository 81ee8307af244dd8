import { signal } from '@preact/signals'
import { type Item, itemlist } from '../restaurants/items'

/** The whole menu at first; what is taken off stays off for the whole run. */
export const favouriteItems = signal(itemlist)

export function removeFavourite(item: Item) {
  favouriteItems.value = favouriteItems.value.filter((other) => other !== item)
}
