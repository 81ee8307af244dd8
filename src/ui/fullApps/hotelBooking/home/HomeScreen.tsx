import type { ComponentType } from 'preact'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { TabBar } from '@/toolkit/controls/TabFrame'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import NotificationsIcon from '~icons/ic/baseline-notifications-none'
import SearchIcon from '~icons/ic/baseline-search'
import HomeIcon from '~icons/ic/outline-home'
import BookingIcon from '~icons/ic/outline-library-books'
import PersonIcon from '~icons/ic/outline-person'
import { NavigationBookingScreen } from '../bookings/NavigationBookingScreen'
import { HotelListingScreen } from '../hotels/HotelListingScreen'
import { hotelList } from '../hotels/hotels'
import { NavigationProfileScreen } from '../profile/NavigationProfileScreen'
import { NavigationSearchScreen } from '../search/NavigationSearchScreen'
import { imagePath } from '../shared/RoundedImageView'
import { NavigationHomeScreen } from './NavigationHomeScreen'

interface Tab {
  label: string
  icon: ComponentType<{ class?: string }>
  title: string
  page: ComponentType<{ onSearch: () => void }>
}

const tabs: readonly Tab[] = [
  { label: 'Home', icon: HomeIcon, title: 'Hi, There!', page: NavigationHomeScreen },
  { label: 'Search', icon: SearchIcon, title: 'Search Hotels', page: NavigationSearchScreen },
  { label: 'Booking', icon: BookingIcon, title: 'My Bookings', page: NavigationBookingScreen },
  { label: 'Profile', icon: PersonIcon, title: 'Profile', page: NavigationProfileScreen },
]
const SEARCH = 1

/** The app's four main pages as tabs. The user switches between them with the tab bar or by swiping. */
export function HomeScreen() {
  useStatusBar('dark', '--background')
  const pager = usePager(tabs.length, { jumps: true })
  const openSearch = () => {
    pager.chosen.value = SEARCH
  }
  return (
    <div class="relative flex size-full flex-col">
      <Header title={tabs[pager.page.value]?.title} />
      <Pager pager={pager} offscreenPageLimit={1} class="min-h-0 grow overflow-hidden">
        {(index) => {
          const { page: TabPage } = tabs[index] as Tab
          return (
            <div class="between-bars scroll-y size-full px-15 pb-[calc(var(--bar)+20px+var(--bottom-inset))]">
              <TabPage onSearch={openSearch} />
            </div>
          )
        }}
      </Pager>
      <TabBar
        chosen={pager.chosen}
        labels={tabs.map(({ label }) => label)}
        class="absolute inset-x-15 mx-0 border-x-0 bottom-[calc(5px+var(--bottom-inset))] h-(--bar) overflow-hidden rounded-17 bg-white pb-0! shadow-[2px_2px_10px_#00000028]"
        tabClass="ink flex grow basis-0 flex-col items-center justify-center gap-2 text-on-secondary transition-colors aria-[current=page]:bg-primary aria-[current=page]:text-white"
      >
        {(index) => {
          const { icon: Icon, label } = tabs[index] as Tab
          return (
            <>
              <Icon class="text-24" />
              {label}
            </>
          )
        }}
      </TabBar>
    </div>
  )
}

function Header({ title }: { title?: string }) {
  const navigation = useNavigation()
  return (
    <header class="flex items-center px-15 pt-[max(50px,calc(var(--top-inset)+10px))] pb-10 sideways:pt-[calc(var(--top-inset)+10px)]">
      <span class="flex size-45 items-center justify-center rounded-15 bg-primary">
        <img src={`${imagePath}logo_white.svg`} alt="" class="size-26" />
      </span>
      <h1 class="grow px-15 text-20/26 font-bold">{title}</h1>
      <IconButton
        label="Notifications"
        class="text-on-secondary"
        onTap={() => navigation.push('/profileNotificationsListScreen')}
      >
        <NotificationsIcon />
      </IconButton>
      <IconButton
        label="Bookmarks"
        class="text-on-secondary"
        onTap={() =>
          navigation.push(() => <HotelListingScreen hotels={hotelList} />, { name: '/hotelListingScreen' })
        }
      >
        <BookmarkIcon />
      </IconButton>
    </header>
  )
}
