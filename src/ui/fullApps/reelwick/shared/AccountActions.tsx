import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { ProfileActivity } from '../more/ProfileActivity'
import { SearchHistoryActivity } from '../search/SearchHistoryActivity'

/** At the end of a bar. */
export function AccountActions({ class: className }: { class?: string }) {
  const navigation = useNavigation()
  return (
    <div class={`flex ${className ?? ''}`}>
      <IconButton label="Search" onTap={() => navigation.push(() => <SearchHistoryActivity />)}>
        <img src="assets/images/fullApps/reelwick/svg/search-1.svg" alt="" class="size-24" />
      </IconButton>
      <IconButton label="Account" onTap={() => navigation.push(() => <ProfileActivity />)}>
        <img src="assets/images/fullApps/reelwick/svg/acoount.svg" alt="" class="size-26" />
      </IconButton>
    </div>
  )
}
