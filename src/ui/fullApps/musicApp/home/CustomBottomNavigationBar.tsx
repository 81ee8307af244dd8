import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import HeartIcon from '~icons/ic/outline-favorite-border'
import HouseIcon from '~icons/ic/outline-home'
import PersonIcon from '~icons/ic/outline-person'
import SearchIcon from '~icons/ic/sharp-search'
import { Collection } from '../collection/Collection'
import { Explore } from '../explore/Explore'
import { Profile } from '../profile/Profile'
import { HomeScreen } from './HomeScreen'

const tabs = [
  { label: 'Home', icon: HouseIcon, page: () => <HomeScreen /> },
  { label: 'Explore', icon: SearchIcon, page: () => <Explore /> },
  { label: 'Collection', icon: HeartIcon, page: () => <Collection /> },
  { label: 'Profile', icon: PersonIcon, page: () => <Profile /> },
]

/** The demo's main page with its four tabs. Switching to a tab resets it and replays its entrance animations. */
export function CustomBottomNavigationBar() {
  const selectedIndex = useSignal(0)
  return (
    <Screen
      bottomBar={
        <TabBar
          chosen={selectedIndex}
          labels={tabs.map(({ label }) => label)}
          tabClass="ink flex min-w-0 grow basis-0 flex-col items-center justify-center gap-2 text-12/14 text-[#9e9e9e] aria-[current=page]:font-bold aria-[current=page]:text-primary"
        >
          {(index) => <Tab {...(tabs[index] as (typeof tabs)[number])} />}
        </TabBar>
      }
    >
      <TabFrame chosen={selectedIndex} pages={tabs.map(({ page }) => page)} back="out" />
    </Screen>
  )
}

const Tab = ({ label, icon: Icon }: (typeof tabs)[number]) => (
  <>
    <Icon class="text-24" />
    {label}
  </>
)
