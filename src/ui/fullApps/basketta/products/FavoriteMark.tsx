import HeartIcon from '~icons/ic/baseline-favorite'
import OutlinedHeartIcon from '~icons/ic/baseline-favorite-border'
import { isFavorite, toggleFavorite } from './favorites'
import type { Product } from './products'

interface FavoriteMarkProps {
  product: Product
  /** Place of the tap area, 44 px wide. */
  class: string
  /** The small box in it, and its heart. */
  boxClass?: string
}

export function FavoriteMark({
  product,
  class: className,
  boxClass = 'size-20 rounded-4 text-15',
}: FavoriteMarkProps) {
  const isFav = isFavorite(product)
  const Heart = isFav ? HeartIcon : OutlinedHeartIcon
  return (
    <button
      type="button"
      aria-label={`Favorite ${product.name}`}
      aria-pressed={isFav}
      class={`flex size-44 items-center justify-center text-mark ${className}`}
      onClick={() => toggleFavorite(product)}
    >
      <span class={`flex items-center justify-center bg-mark/20 ${boxClass}`}>
        <Heart />
      </span>
    </button>
  )
}
