import { signal } from '@preact/signals'
import { bedList, chairList, type Product, sofaList, tableList } from './products'

/** What wears a heart whenever the shop is entered: the third of each kind, and the seventh. */
export const firstFavorites: readonly Product[] = [chairList, sofaList, tableList, bedList].flatMap((list) =>
  list.filter((_, place) => place % 4 === 2),
)

/** What wears a heart. Lasts from one page to the next. */
export const favorites = signal(firstFavorites)

export const isFavorite = (product: Product) => favorites.value.some(({ name }) => name === product.name)

export function toggleFavorite(product: Product) {
  favorites.value = isFavorite(product)
    ? favorites.value.filter(({ name }) => name !== product.name)
    : [product, ...favorites.value]
}
