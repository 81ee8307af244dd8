import './newsApp.css'
import { useModel } from '@preact/signals'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { useHiddenStatusBar } from '@/toolkit/pages/statusBar'
import { NewsSplashScreen } from './entry/NewsSplashScreen'
import { OverlayHandlerProvider, OverlayHandlerSlot } from './live/OverlayHandlerProvider'
import { VideoOverlay } from './live/VideoOverlay'

/** An application of its own. Its one live video floats above all its pages. */
export function NewsApp() {
  useHiddenStatusBar()
  const handler = useModel(OverlayHandlerProvider)
  return (
    <OverlayHandlerSlot.Provider value={handler}>
      <NestedApp
        routes={(name) => ({ name, page: () => <NewsSplashScreen /> })}
        first="/"
        lang="en-US"
        above={() => <VideoOverlay />}
      />
    </OverlayHandlerSlot.Provider>
  )
}
