import { type Signal, useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { LikeButton } from '@/toolkit/controls/LikeButton'
import { Screen } from '@/toolkit/controls/Screen'
import TrackIcon from '~icons/ic/baseline-directions-bike'
import FavoriteIcon from '~icons/ic/baseline-favorite'
import NotificationsIcon from '~icons/ic/baseline-notifications'
import OutlinedTrackIcon from '~icons/ic/outline-directions-bike'
import OutlinedFavoriteIcon from '~icons/ic/outline-favorite-border'
import OutlinedHomeIcon from '~icons/ic/outline-home'
import OutlinedNotificationsIcon from '~icons/ic/outline-notifications'
import HomeIcon from '~icons/ic/sharp-home'
import { PlumoraTrackOrder } from '../orders/PlumoraTrackOrder'
import { chosenProducts } from '../products/products'
import { notifications } from '../profile/notifications'
import { PlumoraFavorite } from '../profile/PlumoraFavorite'
import { PlumoraNotification } from '../profile/PlumoraNotification'
import { pictureFiles } from '../shared/pictures'
import { PlumoraAppBar } from './PlumoraAppBar'
import { PlumoraHomeTab } from './PlumoraHomeTab'

interface Tab {
  label: string
  icon: ComponentType
  selectedIcon: ComponentType
  view: ComponentType<{ withAppBar: boolean }>
}

const tabs: readonly Tab[] = [
  { label: 'Home', icon: OutlinedHomeIcon, selectedIcon: HomeIcon, view: PlumoraHomeTab },
  { label: 'Favorite', icon: OutlinedFavoriteIcon, selectedIcon: FavoriteIcon, view: PlumoraFavorite },
  {
    label: 'Notifications',
    icon: OutlinedNotificationsIcon,
    selectedIcon: NotificationsIcon,
    view: PlumoraNotification,
  },
  { label: 'Track Order', icon: OutlinedTrackIcon, selectedIcon: TrackIcon, view: PlumoraTrackOrder },
]

/** The shop's main page with its four tabs. Each tab is reset when the user switches to it. */
export function PlumoraHome() {
  const selectedIndex = useSignal(0)
  const { view: View, label } = tabs[selectedIndex.value] as Tab
  return (
    <div class="flex size-full flex-col">
      <Screen appBar={<PlumoraAppBar />} behindBars>
        <View key={label} withAppBar={false} />
      </Screen>
      <BottomBar selectedIndex={selectedIndex} />
    </div>
  )
}

/** The tabs' first pictures, for the tab bar's `data-preload`: they start to load when the bar is touched. */
const tabPictures = pictureFiles(...chosenProducts, ...notifications, 'dress')

const BottomBar = ({ selectedIndex }: { selectedIndex: Signal<number> }) => (
  <nav
    data-bottom-bar
    data-preload={tabPictures}
    class="edge-to-edge safe-sides relative box-content flex h-56 shrink-0 items-center justify-around rounded-t-25 bg-white pb-(--bottom-inset) shadow-[0_0_10px_#00000042]"
  >
    {tabs.map(({ label, icon: Icon, selectedIcon: SelectedIcon }, index) => {
      const selected = index === selectedIndex.value
      return (
        <LikeButton
          key={label}
          label={label}
          pressed={selected}
          onTap={() => {
            selectedIndex.value = index
          }}
        >
          <span class={`text-24 ${selected ? 'text-primary' : 'text-(--icon-grey)'}`}>
            {selected ? <SelectedIcon /> : <Icon />}
          </span>
        </LikeButton>
      )
    })}
  </nav>
)
