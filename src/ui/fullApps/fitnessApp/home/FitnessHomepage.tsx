import { useSignal } from '@preact/signals'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import DiscoverIcon from '~icons/ic/baseline-discord'
import HomeIcon from '~icons/ic/baseline-home'
import InsightsIcon from '~icons/ic/baseline-insights'
import PersonIcon from '~icons/ic/baseline-person'
import { Profilescreen } from '../profile/Profilescreen'
import { DiscoverPage } from './DiscoverPage'
import { FitnessHomeTab } from './FitnessHomeTab'
import { InsightScreen } from './InsightScreen'

const tabs = [
  { label: 'Home', icon: HomeIcon, page: () => <FitnessHomeTab /> },
  { label: 'Discover', icon: DiscoverIcon, page: () => <DiscoverPage /> },
  { label: 'Insights', icon: InsightsIcon, page: () => <InsightScreen /> },
  { label: 'Profile', icon: PersonIcon, page: () => <Profilescreen /> },
]

/**
 * The home page with its tabs. A tab is recreated each time it is opened, so its entrance animation plays again. Going
 * back closes the home page from any tab, instead of returning to the first tab.
 */
export function FitnessHomepage() {
  useStatusBar('dark')
  const selectedIndex = useSignal(0)
  return (
    <div class="flex size-full flex-col">
      <div class="relative min-h-0 grow">
        <TabFrame chosen={selectedIndex} back="out" pages={tabs.map(({ page }) => page)} />
        <div class="absolute clock-ground z-2 bg-white/90" />
      </div>
      <TabBar
        chosen={selectedIndex}
        labels={tabs.map(({ label }) => label)}
        class="relative h-[clamp(56px,10dvh,92px)] justify-between rounded-t-10 bg-white px-20 shadow-[0_-2px_12px_#0000000f]"
        tabClass="ink flex w-64 items-center justify-center rounded-20 text-27 text-grey/50 transition-colors aria-[current=page]:text-primary"
      >
        {(index) => {
          const Icon = tabs[index]?.icon ?? HomeIcon
          return <Icon />
        }}
      </TabBar>
    </div>
  )
}
