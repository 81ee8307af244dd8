import { useSignal } from '@preact/signals'
import { useEffect, useLayoutEffect } from 'preact/hooks'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { useDrawer } from '@/toolkit/pages/drawer'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { HistoryActivity } from '../history/HistoryActivity'
import { HomePage } from '../home/HomePage'
import { KYCApplicationActivity } from '../kyc/KYCApplicationActivity'
import { markAllAsRead } from '../notifications/notifications'
import { ProfileActivity } from '../profile/ProfileActivity'
import { pictureFiles } from '../shared/pictures'
import { SellActivity } from '../trading/SellActivity'
import { Drawer } from './Drawer'

interface MainActivityProps {
  /** With `kyc`, the identity verification opens at once on top of the main page. */
  pageOnTop?: 'kyc'
}

/** Opens the wallet's main page in place of all open pages, so that the user can't go back to them. */
export function goToMainPage(navigation: Navigation, pageOnTop?: MainActivityProps['pageOnTop']) {
  navigation.replaceAbove('no page stays', () => <MainActivity pageOnTop={pageOnTop} />)
}

const tabs = [
  { label: 'Home', icon: 'home.svg', selectedIcon: 'selectedhome.svg' },
  { label: 'Sell / Buy Coins', icon: 'sell.svg', selectedIcon: 'selectedsell.svg' },
  { label: 'History', icon: 'history.svg', selectedIcon: 'selectedhistory.svg' },
  { label: 'Profile', icon: 'profile.svg', selectedIcon: 'selectedprofile.svg' },
]

/** The wallet's main page with its four tabs. Each tab is reset when the user switches to it. */
export function MainActivity({ pageOnTop }: MainActivityProps) {
  useLayoutEffect(markAllAsRead, []) // before the user can open the notifications, which marks two of them as unread
  const navigation = useNavigation()
  const selected = useSignal(0)
  const openDrawer = useDrawer(() => <Drawer mainNavigation={navigation} />)
  useEffect(() => {
    if (pageOnTop === 'kyc') navigation.push(() => <KYCApplicationActivity />)
  }, [])
  return (
    <Screen
      class="bg-background"
      bottomBar={
        <div data-preload={pictureFiles('backdrop')}>
          <TabBar
            chosen={selected}
            labels={tabs.map(({ label }) => label)}
            class="h-68 bg-white shadow-[0_0_5px_#9e9e9e]"
          >
            {(index, isChosen) => (
              <img
                src={`assets/images/fullApps/vaultiq/${isChosen ? tabs[index]?.selectedIcon : tabs[index]?.icon}`}
                alt=""
                class={isChosen ? 'size-[12.5vw] max-h-56' : 'size-[7.14vw] max-h-36'}
              />
            )}
          </TabBar>
        </div>
      }
    >
      <TabFrame
        class="edge-to-edge"
        chosen={selected}
        back="out"
        pages={[
          () => <HomePage onMenu={openDrawer} />,
          () => <SellActivity isTab />,
          () => <HistoryActivity isTab />,
          () => <ProfileActivity />,
        ]}
      />
    </Screen>
  )
}
