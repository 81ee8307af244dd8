import { useSignal } from '@preact/signals'
import HeartIcon from '~icons/ic/baseline-favorite'
import OutlinedHeartIcon from '~icons/ic/baseline-favorite-border'

interface FavoriteMarkProps {
  /** Of what; read aloud. */
  name: string
  /** Place of the tap area, 44 px wide. */
  class: string
  /** The small box in it, and its heart. */
  boxClass?: string
}

/** Every product begins as a favourite, each time it is shown. */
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
