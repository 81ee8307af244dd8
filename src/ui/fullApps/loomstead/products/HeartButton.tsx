import HeartIcon from '~icons/ic/round-favorite'
import EmptyHeartIcon from '~icons/ic/round-favorite-border'
import { isFavorite, toggleFavorite } from './favorites'
import type { Product } from './products'

interface HeartButtonProps {
  product: Product
  class?: string
}

export const HeartButton = ({ product, class: className = '' }: HeartButtonProps) => (
  <button
    type="button"
    aria-label={isFavorite(product) ? 'Remove from favourites' : 'Add to favourites'}
    class={`relative shrink-0 cursor-pointer text-24 text-heart ${className}`}
    onClick={() => toggleFavorite(product)}
  >
    <span class="ink flex size-48 items-center justify-center rounded-full">
      {isFavorite(product) ? <HeartIcon /> : <EmptyHeartIcon />}
    </span>
  </button>
)
