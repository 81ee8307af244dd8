import { type Signal, useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { platform } from '@/toolkit/device/platform'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { MeditationActivity } from '../library/MeditationActivity'
import { MusicActivity } from '../library/MusicActivity'
import { SleepActivity } from '../library/SleepActivity'
import { ProfileActivity } from '../profile/ProfileActivity'
import { Icon } from '../shared/Icon'
import { HomeActivity } from './HomeActivity'
import { keepsBar } from './OpenedCard'

const tabs = [
  { label: 'Home', icon: 'disable.home.svg', selectedIcon: 'home-icon.svg' },
  { label: 'Sleep', icon: 'disable.sleep.svg', selectedIcon: 'sleep-icon.svg' },
  { label: 'Meditations', icon: 'disable.meditate.svg', selectedIcon: 'meditation-icon.svg' },
  { label: 'Music', icon: 'disable.music.svg', selectedIcon: 'music icon.svg' },
  { label: 'Profile', icon: 'disable.profile.svg', selectedIcon: 'profile-icon.svg' },
]

/** The main page with its tabs. Each tab loses its state when the user leaves it. */
export function MainActivity() {
  usePortraitLock()
  const selectedIndex = useSignal(0)
  const isBottomBarHidden = useSignal(false)
  const update = (isHidden: boolean) => {
    isBottomBarHidden.value = isHidden && !keepsBar()
  }
  return (
    <Screen
      behindBars
      bottomBar={!isBottomBarHidden.value && <GlassBoxCurve selectedIndex={selectedIndex} />}
    >
      <TabFrame
        chosen={selectedIndex}
        pages={[
          () => <HomeActivity onCardDetailsChanged={update} />,
          () => <SleepActivity />,
          () => <MeditationActivity />,
          () => <MusicActivity />,
          () => <ProfileActivity />,
        ]}
      />
    </Screen>
  )
}

/** The tab bar. It looks like frosted glass: the content that scrolls behind it shows through, blurred. */
const GlassBoxCurve = ({ selectedIndex }: { selectedIndex: Signal<number> }) => (
  <TabBar
    chosen={selectedIndex}
    labels={tabs.map(({ label }) => label)}
    class="h-(--bar) rounded-38 border border-white/20 bg-black/50 px-22 text-white backdrop-blur-[7px]"
    tabClass="flex min-w-0 grow basis-0 flex-col items-center"
  >
    {(index, isChosen) => {
      const { label, icon, selectedIcon } = tabs[index] as (typeof tabs)[number]
      return (
        <>
          <span class={`h-5 w-21 rounded-b-4 ${isChosen ? 'mb-15 bg-white' : 'mb-20'}`} />
          <Icon name={isChosen ? selectedIcon : icon} class="size-24" />
          {isChosen && (
            <span class={`pt-4 text-9/12 ${platform() === 'ios' ? 'font-sans' : ''}`}>{label}</span>
          )}
        </>
      )
    }}
  </TabBar>
)
