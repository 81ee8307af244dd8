import { useNavigation } from '@/toolkit/pages/navigation'
import BackIcon from '~icons/ic/baseline-arrow-back-ios-new'
import { IconButton } from './IconButton'

/** A button that closes its page, or calls `onTap` instead if given. `class` sets its colour and position. */
export function BackButton({ onTap, class: className }: { onTap?: () => void; class?: string }) {
  const navigation = useNavigation()
  return (
    <IconButton label="Back" class={className} onTap={onTap ?? (() => navigation.pop())}>
      <BackIcon class="rtl:-scale-x-100" />
    </IconButton>
  )
}
