import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { ProfileActivity } from '../more/ProfileActivity'

/** The buttons at the end of an app bar. The search button does nothing: searching has its own tab. */
export function AccountActions({ class: className }: { class?: string }) {
  const navigation = useNavigation()
  return (
    <div class={`flex ${className ?? ''}`}>
      <IconButton label="Search">
        <img src="assets/images/fullApps/reelwick/svg/search-1.svg" alt="" class="size-24" />
      </IconButton>
      <IconButton label="Account" onTap={() => navigation.push(() => <ProfileActivity />)}>
        <img src="assets/images/fullApps/reelwick/svg/acoount.svg" alt="" class="size-26" />
      </IconButton>
    </div>
  )
}
