import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { platform } from '@/toolkit/device/platform'
import { useBackTo } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaCart } from '../cart/BaskettaCart'
import { BaskettaMyProfile } from '../profile/BaskettaMyProfile'
import { BaskettaAllCat } from './BaskettaAllCat'
import { BaskettaFavorite } from './BaskettaFavorite'
import { BaskettaNotification } from './BaskettaNotification'
import { HomePage } from './HomePage'

const tabs = [
  { label: 'Home', icon: 'home.svg', selectedIcon: 'active-home.svg', page: () => <HomePage /> },
  {
    label: 'Category',
    icon: 'category.svg',
    selectedIcon: 'active-category.svg',
    page: () => <BaskettaAllCat />,
  },
  {
    label: 'Favorite',
    icon: 'favorite.svg',
    selectedIcon: 'active-favorite.svg',
    page: () => <BaskettaFavorite />,
  },
  {
    label: 'Profile',
    icon: 'profile.svg',
    selectedIcon: 'active-profile.svg',
    page: () => <BaskettaMyProfile />,
  },
]

/**
 * The shop's main page with its four tabs. Each tab is reset when the user switches to it. On all tabs but the first,
 * going back replaces this page with a new `BaskettaHome`, which shows the first tab.
 */
export function BaskettaHome() {
  const selectedIndex = useSignal(0)
  const selected = selectedIndex.value
  useBackTo(() => <BaskettaHome />, selected !== 0)
  return (
    <Screen
      appBar={
        selected === 0 ? (
          <HomeBar />
        ) : (
          <AppBar class="bg-surface text-heading elevation-4" title={tabs[selected]?.label} />
        )
      }
      bottomBar={
        <TabBar
          chosen={selectedIndex}
          labels={tabs.map(({ label }) => label)}
          class="h-58 bg-white elevation-[25]"
        >
          {(index, isChosen) => <TabButton tab={tabs[index] as Tab} isChosen={isChosen} />}
        </TabBar>
      }
    >
      <TabFrame chosen={selectedIndex} back="out" pages={tabs.map(({ page }) => page)} />
    </Screen>
  )
}

function HomeBar() {
  const navigation = useNavigation()
  return (
    <AppBar
      class="bg-surface elevation-4"
      leading={platform() === 'ios' && <BackButton onTap={() => navigation.back()} />}
      title={
        <span class="block text-14/20 font-normal">
          Your Location{' '}
          <img
            src="assets/images/fullApps/basketta/edit-loc.svg"
            alt=""
            class="inline size-13 align-[-1px]"
          />
          <span class="block truncate">Maplewood</span>
        </span>
      }
      actions={
        <>
          <IconButton label="Notifications" onTap={() => navigation.push(() => <BaskettaNotification />)}>
            <img src="assets/images/fullApps/basketta/notification.svg" alt="" class="size-24" />
          </IconButton>
          <IconButton label="Cart" onTap={() => navigation.push(() => <BaskettaCart />)}>
            <img src="assets/images/fullApps/basketta/cart.svg" alt="" class="size-24" />
          </IconButton>
        </>
      }
    />
  )
}

type Tab = (typeof tabs)[number]

const TabButton = ({ tab, isChosen }: { tab: Tab; isChosen: boolean }) => (
  <>
    <img
      src={`assets/images/fullApps/basketta/${isChosen ? tab.selectedIcon : tab.icon}`}
      alt=""
      class="size-24"
    />
    <span class={`text-12/18 ${isChosen ? 'text-primary' : 'text-quiet'}`}>{tab.label}</span>
  </>
)
