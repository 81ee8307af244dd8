import { type Signal, useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { platform } from '@/toolkit/device/platform'
import { CartActivity } from '../cart/CartActivity'
import { WishListActivity } from '../products/WishListActivity'
import { ProfileActivity } from '../profile/ProfileActivity'
import { pictureFiles } from '../shared/pictures'
import { HomeActivity } from './HomeActivity'

const tabs = [
  { label: 'Home', icon: 'home.svg', selectedIcon: 'home_active.svg' },
  { label: 'Profile', icon: 'profile.svg', selectedIcon: 'profile_active.svg' },
  { label: 'Cart', icon: 'cart.svg', selectedIcon: 'cart_active.svg' },
  { label: 'Wishlist', icon: 'wishlist.svg', selectedIcon: 'wishlist_active.svg' },
]

/** The shop's main page, with four tabs. A tab is remounted each time it is selected. */
export function MainActivity({ startIndex = 0 }: { startIndex?: number }) {
  const selectedIndex = useSignal(startIndex)
  const hideBar = useSignal(false)
  const update = (hide: boolean) => {
    hideBar.value = hide && platform() !== 'ios'
  }
  return (
    <Screen behindBars bottomBar={!hideBar.value && <BottomBar selectedIndex={selectedIndex} />}>
      <TabFrame
        chosen={selectedIndex}
        pages={[
          () => <HomeActivity update={update} />,
          () => <ProfileActivity />,
          () => <CartActivity />,
          () => <WishListActivity />,
        ]}
      />
    </Screen>
  )
}

const BottomBar = ({ selectedIndex }: { selectedIndex: Signal<number> }) => (
  <div data-preload={pictureFiles('profile')}>
    <TabBar
      chosen={selectedIndex}
      labels={tabs.map(({ label }) => label)}
      class="h-(--bar-height) rounded-t-20 bg-background shadow-[0_-2px_10px_#0000001f]"
    >
      {(index, isChosen) => {
        const { icon, selectedIcon } = tabs[index] as (typeof tabs)[number]
        return (
          <img
            src={`assets/images/fullApps/loomstead/${isChosen ? selectedIcon : icon}`}
            alt=""
            class="size-28"
          />
        )
      }}
    </TabBar>
  </div>
)
