import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabFrame } from '@/toolkit/controls/TabFrame'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useOverlayHandler } from '../live/OverlayHandlerProvider'
import { BottomNav, tabs } from './BottomNav'

/** The four tabs. The system back button or gesture first closes the floating video, if there is one, then the app. */
export function MainActivity() {
  const handler = useOverlayHandler()
  const chosen = useSignal(0)
  const closeVideo = () => {
    handler.removeOverlay()
    return false
  }
  return (
    <BackGuard active={handler.overlayEntry.value !== undefined} onBack={closeVideo}>
      <Screen bottomBar={<BottomNav chosen={chosen} />}>
        <TabFrame chosen={chosen} back="out" pages={tabs.map(({ page }) => page)} />
      </Screen>
    </BackGuard>
  )
}
