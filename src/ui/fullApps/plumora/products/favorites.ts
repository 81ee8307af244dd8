import { signal } from '@preact/signals'
import { chosenProducts, type GalleryProduct } from './products'

/** What wears a heart. Lasts from one page to the next. */
export const favorites = signal(chosenProducts)

export const isFavorite = (product: GalleryProduct) =>
  favorites.value.some(({ picture }) => picture === product.picture)

export function toggleFavorite(product: GalleryProduct) {
  favorites.value = isFavorite(product)
    ? favorites.value.filter(({ picture }) => picture !== product.picture)
    : [product, ...favorites.value]
}
