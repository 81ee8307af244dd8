import type { Signal } from '@preact/signals'
import HeartIcon from '~icons/ic/round-favorite'
import EmptyHeartIcon from '~icons/ic/round-favorite-border'

interface HeartButtonProps {
  isFav: Signal<boolean>
  class?: string
}

export const HeartButton = ({ isFav, class: className = '' }: HeartButtonProps) => (
  <button
    type="button"
    aria-label={isFav.value ? 'Remove from favourites' : 'Add to favourites'}
    class={`relative shrink-0 cursor-pointer text-24 text-heart ${className}`}
    onClick={() => {
      isFav.value = !isFav.value
    }}
  >
    <span class="ink flex size-48 items-center justify-center rounded-full">
      {isFav.value ? <HeartIcon /> : <EmptyHeartIcon />}
    </span>
  </button>
)
