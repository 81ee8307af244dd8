import { signal } from '@preact/signals'
import { type Product, products } from './products'

/** What wears a heart. Lasts from one page to the next. */
export const favorites = signal(products)

export const isFavorite = (product: Product) => favorites.value.some(({ name }) => name === product.name)

export function toggleFavorite(product: Product) {
  favorites.value = isFavorite(product)
    ? favorites.value.filter(({ name }) => name !== product.name)
    : [product, ...favorites.value]
}
