import HeartIcon from '~icons/ic/round-favorite'
import EmptyHeartIcon from '~icons/ic/round-favorite-border'

interface HeartButtonProps {
  filled: boolean
  onTap: () => void
  class?: string
}

export function HeartButton({ filled, onTap, class: className = '' }: HeartButtonProps) {
  return (
    <button
      type="button"
      aria-label={filled ? 'Remove from favourites' : 'Add to favourites'}
      class={`relative shrink-0 text-24 text-heart ${className}`}
      onClick={onTap}
    >
      <span class="ink flex size-48 items-center justify-center rounded-full">
        {filled ? <HeartIcon /> : <EmptyHeartIcon />}
      </span>
    </button>
  )
}
