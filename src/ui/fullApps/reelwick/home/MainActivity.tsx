import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { MoreActivity } from '../more/MoreActivity'
import { DownloadsActivity } from '../saved/DownloadsActivity'
import { PreloadNoInternet } from '../saved/OnlinePage'
import { WatchListActivity } from '../saved/WatchListActivity'
import { SearchActivity } from '../search/SearchActivity'
import { HomeActivity } from './HomeActivity'

const tabs = [
  { label: 'Home', view: () => <HomeActivity />, chosen: 'home.svg', icon: 'home01.svg' },
  { label: 'Watchlist', view: () => <WatchListActivity />, chosen: 'watchlist.svg', icon: 'watchlist01.svg' },
  { label: 'Search', view: () => <SearchActivity />, chosen: 'search.svg', icon: 'search02.svg' },
  { label: 'Download', view: () => <DownloadsActivity />, chosen: 'download.svg', icon: 'download02.svg' },
  { label: 'More', view: () => <MoreActivity />, chosen: 'more.svg', icon: 'more02.svg' },
]

/** The demo's main page with its five tabs. Each tab is reset when the user switches to it. */
export function MainActivity() {
  const selectedIndex = useSignal(0)
  return (
    <Screen
      bottomBar={
        <TabBar
          chosen={selectedIndex}
          labels={tabs.map(({ label }) => label)}
          // The negative margin lets the page's content extend behind the bar's rounded corners.
          class="-mt-20 h-64 rounded-t-20 bg-surface"
          tabClass="ink flex min-w-0 grow basis-0 flex-col items-center justify-center gap-4 rounded-20 text-11 aria-[current=page]:text-primary"
        >
          {(index, isChosen) => <TabIcon {...(tabs[index] as (typeof tabs)[number])} isChosen={isChosen} />}
        </TabBar>
      }
    >
      <TabFrame chosen={selectedIndex} pages={tabs.map(({ view }) => view)} />
      <PreloadNoInternet />
    </Screen>
  )
}

interface TabIconProps {
  label: string
  chosen: string
  icon: string
  isChosen: boolean
}

const TabIcon = ({ label, chosen, icon, isChosen }: TabIconProps) => (
  <>
    {/* Both icons are always rendered, so that neither has to load when the user switches tabs. */}
    <img src={`assets/images/fullApps/reelwick/svg/${chosen}`} alt="" class="size-24" hidden={!isChosen} />
    <img src={`assets/images/fullApps/reelwick/svg/${icon}`} alt="" class="size-24" hidden={isChosen} />
    {label}
  </>
)
