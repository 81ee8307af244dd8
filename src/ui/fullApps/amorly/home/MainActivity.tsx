import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { useNavigation } from '@/toolkit/pages/navigation'
import PlusIcon from '~icons/ic/baseline-add'
import { MessageActivity } from '../chat/MessageActivity'
import { DiscoverActivity } from '../discover/DiscoverActivity'
import { ProfileActivity } from '../profile/ProfileActivity'
import { FavoriteActivity } from './FavoriteActivity'
import { HomeActivity } from './HomeActivity'

const tabs = [
  { label: 'Home', icon: 'home', page: () => <HomeActivity /> },
  { label: 'Favorite', icon: 'fav', page: () => <FavoriteActivity /> },
  { label: 'Chat', icon: 'chat', page: () => <MessageActivity /> },
  { label: 'Profile', icon: 'profile', page: () => <ProfileActivity /> },
]

/** The main page after signing up: four tabs, and between them a round button that opens `DiscoverActivity`. */
export function MainActivity({ tabIndex = 0 }: { tabIndex?: number }) {
  const selectedIndex = useSignal(tabIndex)
  return (
    <Screen
      bottomBar={
        <>
          <TabBar
            chosen={selectedIndex}
            labels={tabs.map(({ label }) => label)}
            class="h-60 bg-white px-12 shadow-[0_-4px_20px_#3e3e3e14] [&>:nth-child(3)]:ms-62"
          >
            {(index, isChosen) => (
              <img
                src={`assets/images/fullApps/amorly/${tabs[index]?.icon}_${isChosen ? 'active' : 'deactive'}.svg`}
                alt=""
                class="size-27"
              />
            )}
          </TabBar>
          <DiscoverButton />
        </>
      }
    >
      <TabFrame chosen={selectedIndex} pages={tabs.map(({ page }) => page)} />
    </Screen>
  )
}

function DiscoverButton() {
  const navigation = useNavigation()
  return (
    <div class="absolute top-0 left-1/2 -translate-1/2">
      <button
        type="button"
        aria-label="Discover"
        title="Fab"
        class="ink warm flex size-60 items-center justify-center rounded-full text-28 text-white shadow-[0_6px_16px_#e7266f59]"
        onClick={() => navigation.push(() => <DiscoverActivity />)}
      >
        <PlusIcon />
      </button>
    </div>
  )
}
