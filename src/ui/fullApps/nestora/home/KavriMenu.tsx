import { type Target, useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { KavriProfile } from '../account/KavriProfile'
import { BottomPage } from '../bottombar/BottomPage'
import { KavriAddProperty } from '../posting/KavriAddProperty'
import { KavriSearchProperty } from '../search/KavriSearchProperty'
import { LeaveButton } from '../shared/PanelPage'
import { user } from '../shared/people'
import { Picture } from '../shared/pictures'

const entries: readonly { icon: string; text: string; page: Target }[] = [
  { icon: 'pro.home.svg', text: 'Home', page: () => <BottomPage from={1} to={1} /> },
  { icon: 'pro.search.svg', text: 'Search Property', page: () => <KavriSearchProperty /> },
  { icon: 'pro.add.svg', text: 'Add Properties', page: () => <KavriAddProperty /> },
  { icon: 'pro.wishlist.svg', text: 'Favorites', page: () => <BottomPage from={1} to={2} /> },
  { icon: 'pro.chat.svg', text: 'Messages', page: () => <BottomPage from={2} to={3} /> },
  { icon: 'pro.settings.svg', text: 'Settings', page: () => <BottomPage from={3} to={4} /> },
]

/** The app's menu. The selected page replaces it, so that going back leads to the page where the menu was opened. */
export function KavriMenu() {
  useStatusBar('dark', '--secondary')
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col bg-secondary sideways:flex-row">
      <div class="px-26 pt-[calc(20px+var(--top-inset))] pb-30 sideways:w-2/5 sideways:shrink-0">
        <LeaveButton closes />
        <ProfileCard />
      </div>
      <ul class="scroll-y mx-10 grow rounded-t-50 bg-white px-column-10 pt-30 sideways:px-20 sideways:pt-20">
        {entries.map(({ icon, text, page }) => (
          <li key={text}>
            <button
              type="button"
              class="ink flex min-h-60 w-full items-center gap-16 rounded-10 px-16 text-14"
              onClick={() => navigation.replace(page)}
            >
              <img src={`assets/images/fullApps/nestora/${icon}`} alt="" class="size-40" />
              <span class="grow">{text}</span>
              <ForwardIcon class="text-15 text-black rtl:-scale-x-100" />
            </button>
          </li>
        ))}
      </ul>
    </main>
  )
}

function ProfileCard() {
  const navigation = useNavigation()
  return (
    <div class="mx-column-4 mt-20 flex h-80 items-center gap-12 rounded-10 bg-white px-15">
      <Picture name={user.image} class="size-50 rounded-10 bg-[#efefef]" />
      <div>
        <p class="text-18/24 font-medium">{user.name}</p>
        <button
          type="button"
          class="dims relative text-14/20 text-muted hit-slop-12"
          onClick={() => navigation.push(() => <KavriProfile />)}
        >
          View and Edit Profile
        </button>
      </div>
    </div>
  )
}
