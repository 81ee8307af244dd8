import './newsApp.css'
import { useModel } from '@preact/signals'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { useHiddenStatusBar } from '@/toolkit/pages/statusBar'
import { NewsSplashScreen } from './entry/NewsSplashScreen'
import { OverlayHandlerContext, OverlayHandlerProvider } from './live/OverlayHandlerProvider'
import { VideoOverlay } from './live/VideoOverlay'

/** A nested app with its own pages. A single live video can float above all of them. */
export function NewsApp() {
  useHiddenStatusBar()
  const handler = useModel(OverlayHandlerProvider)
  return (
    <OverlayHandlerContext.Provider value={handler}>
      <NestedApp
        routes={(name) => ({ name, page: () => <NewsSplashScreen /> })}
        first="/"
        lang="en-US"
        above={() => <VideoOverlay />}
      />
    </OverlayHandlerContext.Provider>
  )
}
