import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { Icon, preloadIcons } from '../shared/buttons'
import { pictureFiles } from '../shared/pictures'
import { FavouriteActivity } from './FavouriteActivity'
import { HomeActivity } from './HomeActivity'
import { ProfileActivity } from './ProfileActivity'
import { SearchActivity } from './SearchActivity'

const tabs = [
  { label: 'Home', icon: 'active_home', page: () => <HomeActivity /> },
  { label: 'Search', icon: 'active_search', page: () => <SearchActivity /> },
  { label: 'Favourites', icon: 'active_heart', page: () => <FavouriteActivity /> },
  { label: 'Profile', icon: 'active_account', page: () => <ProfileActivity /> },
]

preloadIcons(['drawer_icon', 'notifications_icon', ...tabs.map(({ icon }) => icon)])

/**
 * The demo's main page, with four tabs. Going back leads to the first tab, and from there straight to the catalogue:
 * all other open pages of the demo are closed, too.
 */
export function MainActivity({ initialIndex = 0 }: { initialIndex?: number }) {
  usePortraitLock()
  const navigation = useNavigation()
  const selectedIndex = useSignal(initialIndex)
  const leave = () => {
    navigation.popUntil('/')
    return false
  }
  return (
    <BackGuard onBack={leave}>
      <Screen
        behindBars
        bottomBar={
          <div data-preload={pictureFiles('glass')}>
            <TabBar
              chosen={selectedIndex}
              labels={tabs.map(({ label }) => label)}
              class="h-90 sideways:h-60 items-center justify-between rounded-t-20 bg-on-background px-column-12"
              tabClass="ink flex h-66 w-64 flex-col items-center justify-center gap-9 sideways:h-56 sideways:gap-5 rounded-20 text-on-secondary transition-colors aria-[current=page]:text-white"
            >
              {(index, isChosen) => (
                <>
                  <Icon name={tabs[index]?.icon ?? ''} class="size-27" />
                  <span
                    class={`size-4 rounded-full bg-secondary transition-[scale] ${isChosen ? '' : 'scale-0'}`}
                  />
                </>
              )}
            </TabBar>
          </div>
        }
      >
        <TabFrame chosen={selectedIndex} pages={tabs.map(({ page }) => page)} />
      </Screen>
    </BackGuard>
  )
}
