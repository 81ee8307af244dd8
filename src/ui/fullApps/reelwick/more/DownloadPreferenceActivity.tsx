import { useSignal } from '@preact/signals'
import { Switch } from '@/toolkit/controls/choices'
import { PercentBar } from '@/toolkit/controls/percent'
import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'
import { MoreListTileUI } from './MoreListTileUI'

export function DownloadPreferenceActivity() {
  const wifiOnly = useSignal(false)
  return (
    <Screen appBar={<PageBar title="Download preferences" />}>
      <div class="scroll-y size-full">
        <MoreListTileUI
          title="Download on WIFI only"
          trailing={
            <Switch
              on={wifiOnly}
              label="Download on WIFI only"
              class="-me-8 text-primary"
              offClass="bg-white/30"
            />
          }
        />
        <MoreListTileUI title="Video download quality" />
        <MoreListTileUI
          title="Delete all downloads"
          trailing={<img src="assets/images/fullApps/reelwick/svg/delete.svg" alt="" class="size-24" />}
        />
        <Storage />
      </div>
    </Screen>
  )
}

const Storage = () => (
  <section class="flex flex-col gap-12 px-column-20 pt-20">
    <h2 class="text-16">Storage</h2>
    <PercentBar
      progress={useSignal(0.4)}
      label="Storage"
      class="h-8 rounded-full text-[#f44336]"
      restClass="bg-[#b8c7cb]"
    />
    <p class="flex justify-between text-14 text-secondary">
      <span>5GB used</span>
      <span>16GB free</span>
    </p>
  </section>
)
