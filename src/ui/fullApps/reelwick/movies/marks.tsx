import FavoriteIcon from '~icons/ic/baseline-favorite'
import PlusIcon from '~icons/ic/baseline-plus'
import StarIcon from '~icons/ic/baseline-star'
import ArrowIcon from '~icons/ic/outline-arrow-drop-down-circle'
import OutlinedFavoriteIcon from '~icons/ic/outline-favorite-border'

/** The heart in the lower corner of each film's picture. */
export function Heart({ filled = false }: { filled?: boolean }) {
  const Icon = filled ? FavoriteIcon : OutlinedFavoriteIcon
  return (
    <Icon
      class="absolute end-6 bottom-6 text-20 text-primary drop-shadow-[0_0_3px_#000d]"
      data-favourite={filled}
    />
  )
}

interface BookmarkProps {
  /** Whether the film is bookmarked, which turns the ribbon yellow. */
  bookmarked?: boolean
  plus?: boolean
  class?: string
}

export function Bookmark({
  bookmarked = false,
  plus = !bookmarked,
  class: className = 'start-6 top-0',
}: BookmarkProps) {
  return (
    <span class={`absolute flex h-30 w-24 justify-center ${className}`}>
      <img
        src={`assets/images/fullApps/reelwick/svg/${bookmarked ? 'bookmark.svg' : 'bookmark01.svg'}`}
        alt=""
        class="absolute size-full"
      />
      {plus && <PlusIcon class="relative mt-4 text-18 text-white" />}
    </span>
  )
}

interface ScoreProps {
  rating: string
  duration: string
}

/** Shows a rating and a running time side by side. */
export function Score({ rating, duration }: ScoreProps) {
  return (
    <span class="flex items-center text-13">
      <span class="flex flex-1 items-center gap-4">
        <StarIcon class="text-16 text-primary" />
        {rating}
      </span>
      <span class="flex flex-1 items-center gap-4">
        <ArrowIcon class="text-16 text-secondary" />
        {duration}
      </span>
    </span>
  )
}
