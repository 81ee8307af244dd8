import { type Signal, useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import AddIcon from '~icons/ic/baseline-add'
import HomeIcon from '~icons/ic/baseline-home'
import LeaderboardIcon from '~icons/ic/baseline-leaderboard'
import SettingsIcon from '~icons/ic/baseline-settings'
import AccountIcon from '~icons/ic/outline-account-circle'
import { CreateCollection } from '../create/CreateCollection'
import { FilterResult } from '../market/FilterResult'
import { ProfilePage } from '../profile/ProfilePage'
import { SettingPage } from '../profile/SettingPage'
import { HomeContent } from './HomeContent'

const tabs = [
  { label: 'Home', icon: HomeIcon, page: () => <HomeContent /> },
  { label: 'Results', icon: LeaderboardIcon, page: () => <FilterResult /> },
  { label: 'Create', icon: AddIcon, page: () => <CreateCollection /> },
  { label: 'Profile', icon: AccountIcon, page: () => <ProfilePage /> },
  { label: 'Settings', icon: SettingsIcon, page: () => <SettingPage /> },
]
const CREATE_TAB = 2

export function HomePage() {
  useStatusBar('dark', '--background')
  const selectedTab = useSignal(0)
  return (
    <Screen behindBars bottomBar={<BottomBar selectedTab={selectedTab} />}>
      <TabFrame chosen={selectedTab} keepMounted back="out" pages={tabs.map(({ page }) => page)} />
      <div class="absolute clock-ground z-1 bg-background/90" />
    </Screen>
  )
}

const BottomBar = ({ selectedTab }: { selectedTab: Signal<number> }) => (
  <TabBar
    chosen={selectedTab}
    labels={tabs.map(({ label }) => label)}
    class="h-[max(8dvh,56px)] bg-white px-20 lifted"
    tabClass="flex min-w-0 grow basis-0 items-center justify-center text-24 text-grey transition-colors aria-[current=page]:text-primary"
  >
    {(index) => {
      const Icon = (tabs[index] as (typeof tabs)[number]).icon
      return index === CREATE_TAB ? (
        <span class="rounded-full bg-blue p-8 text-white lifted">
          <Icon />
        </span>
      ) : (
        <Icon />
      )
    }}
  </TabBar>
)
