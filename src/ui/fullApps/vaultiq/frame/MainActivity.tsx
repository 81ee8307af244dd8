import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabBar, TabFrame } from '@/toolkit/controls/TabFrame'
import type { Navigation } from '@/toolkit/pages/navigation'
import { HomePage } from '../home/HomePage'

/** Opens the wallet's frame as the only page: nothing leads back to what came before. */
export const goToMainPage = (navigation: Navigation) =>
  navigation.pushAbove('nothing below', () => <MainActivity />)

const tabs = ['home', 'sell', 'history', 'profile']
const labels = ['Home', 'Sell / Buy Coins', 'History', 'Profile']

/** The wallet's frame. A tab starts afresh each time it is shown. */
export function MainActivity() {
  const selected = useSignal(0)
  return (
    <Screen
      class="bg-background"
      bottomBar={
        <TabBar chosen={selected} labels={labels} class="h-61 bg-white pt-10 shadow-[0_0_5px_#9e9e9e]">
          {(place, isChosen) => (
            <img
              src={`assets/images/fullApps/vaultiq/${isChosen ? 'selected' : ''}${tabs[place]}.svg`}
              alt=""
              class={isChosen ? 'size-[12.5vw]' : 'size-[7.14vw]'}
            />
          )}
        </TabBar>
      }
    >
      <TabFrame
        chosen={selected}
        back="out"
        pages={[() => <HomePage />, () => null, () => null, () => null]}
      />
    </Screen>
  )
}
