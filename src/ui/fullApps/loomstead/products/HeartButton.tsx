import { IconButton } from '@/toolkit/controls/IconButton'
import HeartIcon from '~icons/ic/round-favorite'
import EmptyHeartIcon from '~icons/ic/round-favorite-border'

interface HeartButtonProps {
  filled: boolean
  onTap: () => void
  class?: string
}

export const HeartButton = ({ filled, onTap, class: className = '' }: HeartButtonProps) => (
  <IconButton
    label={filled ? 'Remove from favourites' : 'Add to favourites'}
    onTap={onTap}
    class={`text-heart ${className}`}
  >
    {filled ? <HeartIcon /> : <EmptyHeartIcon />}
  </IconButton>
)
