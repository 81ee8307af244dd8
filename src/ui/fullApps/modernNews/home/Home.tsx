import { signal, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import NotificationsIcon from '~icons/ic/baseline-notifications'
import SettingsIcon from '~icons/ic/baseline-settings'
import { text } from '../language/texts'
import { NotificationList } from '../notifications/NotificationList'
import { Bookmark } from '../saved/Bookmark'
import { Setting } from '../settings/Setting'
import { Icon } from '../shared/Icon'
import { usePageStatusBar } from '../shared/NewsPage'
import { HomePage } from './HomePage'

/**
 * The selected tab. Kept until the app is closed: a user who logs out in the settings returns to the settings after
 * logging in again.
 */
const selectedIndex = signal(0)

const tabs = [
  { label: 'Home', icon: <Icon name="home_icon.svg" />, page: () => <HomePage /> },
  { label: 'Saved Bookmark', icon: <Icon name="saved_icon.svg" />, page: () => <Bookmark /> },
  { label: 'Notification', icon: <NotificationsIcon class="text-24" />, page: () => <NotificationList /> },
  { label: 'Setting', icon: <SettingsIcon class="text-24" />, page: () => <Setting /> },
]

/** Time in ms within which a second back press leaves the app. */
const SECOND_PRESS_MS = 2000

export function Home() {
  usePageStatusBar()
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  const hints = useSignal(0)
  const mayLeave = () => {
    const now = Date.now()
    if (now - lastPress.current <= SECOND_PRESS_MS) return true
    lastPress.current = now
    hints.value += 1
    return false
  }
  return (
    <BackGuard onBack={mayLeave}>
      <Screen
        behindBars
        bottomBar={
          <>
            <div class="pointer-events-none absolute inset-x-0 bottom-0 -z-1 h-(--bar) bg-linear-to-t from-background from-35% to-transparent" />
            {hints.value > 0 && (
              <ExitHint
                key={hints.value}
                onEnd={() => {
                  hints.value = 0
                }}
              />
            )}
            <BottomBar />
          </>
        }
      >
        <TabFrame chosen={selectedIndex} pages={tabs.map(({ page }) => page)} />
      </Screen>
    </BackGuard>
  )
}

/**
 * Asks the user to press back again. `onEnd` removes the hint after its fade-out: even invisible, it would still cover
 * the content behind it.
 */
const ExitHint = ({ onEnd }: { onEnd: () => void }) => (
  <p
    role="status"
    onAnimationEnd={onEnd}
    class="passes mx-10 mb-8 rounded-10 bg-[#eee] px-20 py-14 text-center elevation-1 dark:bg-[#5c5c5c]"
  >
    {text('EXIT_WR')}
  </p>
)

const BottomBar = () => (
  <TabBar
    chosen={selectedIndex}
    labels={tabs.map(({ label }) => label)}
    // Makes the bar a floating card. Unlike other tab bars, it stays clear of the camera on a phone in landscape.
    class="mx-10 mb-[calc(10px+var(--bottom-inset))] h-56 overflow-hidden rounded-10 border-x-0 bg-surface pb-0! lifted"
    tabClass="ink flex grow basis-0 items-center justify-center transition-colors aria-[current=page]:text-primary"
  >
    {(index) => tabs[index]?.icon}
  </TabBar>
)
