import { useSignal } from '@preact/signals'
import HeartIcon from '~icons/ic/baseline-favorite'
import OutlinedHeartIcon from '~icons/ic/baseline-favorite-border'

interface FavoriteMarkProps {
  /** The product's name, which is part of the accessible name. */
  name: string
  /** Classes that position the button, whose touch area is 44 px wide. */
  class: string
  /** Classes of the small box in the button, and of the heart in that box. */
  boxClass?: string
}

/** A heart button that marks a product as a favourite. The choice isn't saved: the heart is always on at first. */
export function FavoriteMark({
  name,
  class: className,
  boxClass = 'size-20 rounded-4 text-15',
}: FavoriteMarkProps) {
  const isFav = useSignal(true)
  const Heart = isFav.value ? HeartIcon : OutlinedHeartIcon
  return (
    <button
      type="button"
      aria-label={`Favorite ${name}`}
      aria-pressed={isFav.value}
      class={`flex size-44 items-center justify-center text-offer ${className}`}
      onClick={() => {
        isFav.value = !isFav.value
      }}
    >
      <span class={`flex items-center justify-center bg-offer/20 ${boxClass}`}>
        <Heart />
      </span>
    </button>
  )
}
