import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { BookAppointmentListPage } from '../booking/BookAppointmentListPage'
import { ChatUserListPage } from '../messages/ChatUserListPage'
import { ProfilePage } from '../profile/ProfilePage'
import { pictureFiles } from '../shared/pictures'
import { SvgImg } from '../shared/SvgImg'
import { HomePage } from './HomePage'
import { SearchDirectionPage } from './SearchDirectionPage'

const tabs = [
  { label: 'Home', icon: 'btm_home', selectedIcon: 'btm_shome', page: () => <HomePage /> },
  { label: 'Nearby', icon: 'btm_nearby', selectedIcon: 'btm_snearby', page: () => <SearchDirectionPage /> },
  {
    label: 'Appointments',
    icon: 'btm_calendar',
    selectedIcon: 'btm_scalendar',
    page: () => <BookAppointmentListPage />,
  },
  { label: 'Messages', icon: 'btm_chat', selectedIcon: 'btm_schat', page: () => <ChatUserListPage /> },
  { label: 'Profile', icon: 'btm_profile', selectedIcon: 'btm_sprofile', page: () => <ProfilePage /> },
]

/** The salon's main page, with five tabs. A tab is remounted each time it is selected. */
export function MainHomePage() {
  const selectedIndex = useSignal(0)
  return (
    // The "Nearby" tab shows a large picture of a map. It is preloaded at the first touch anywhere on the page.
    <div class="size-full" data-preload={pictureFiles('map')}>
      <Screen
        bottomBar={
          <TabBar
            chosen={selectedIndex}
            labels={tabs.map(({ label }) => label)}
            class="h-80 bg-background sideways:h-60 shadow-[15px_15px_25px_5px_var(--dark-shadow)]"
            tabClass="mx-10 my-14 flex sideways:my-8 grow basis-0 items-center justify-center rounded-10 transition-shadow duration-500 aria-[current=page]:outer-decoration-service"
          >
            {(index, isChosen) => (
              <SvgImg name={(isChosen ? tabs[index]?.selectedIcon : tabs[index]?.icon) ?? ''} />
            )}
          </TabBar>
        }
      >
        <TabFrame chosen={selectedIndex} pages={tabs.map(({ page }) => page)} back="out" />
      </Screen>
    </div>
  )
}
