import { hydrate, render } from 'preact'
import '@/app/app.css'
import { DESKTOP } from '@/app/firstScreen/desktop'
import { MyApp } from '@/app/MyApp'
import { cacheApp } from '@/app/offline/cacheApp'
import { startFocusRing } from '@/toolkit/pages/focusRing'
import { inStage, startStatusBar } from '@/toolkit/pages/statusBar'
import { startMissingPictures } from '@/toolkit/pictures/missingPictures'
import { startTouch } from '@/toolkit/touch/start'
import { startTheme } from '@/ui/theme/themeAndRTL'

const root = document.getElementById('app') as HTMLElement
const desktop = matchMedia(DESKTOP)

// When a mouse is connected to a tablet, or disconnected, reload to switch the layout. The URL keeps the demo open.
if (!inStage) desktop.addEventListener('change', () => location.reload())
if (desktop.matches && !inStage) {
  import('@/app/stage/Stage').then(({ Stage }) => render(<Stage />, root))
} else {
  if (import.meta.env.PROD) cacheApp()
  // Preload the list of demos, so that a tap right after the start doesn't have to wait for it.
  addEventListener('load', () => import('@/app/demos'))
  // If `index.html` contains the prerendered catalogue, let the browser paint it before the app starts.
  if (root.hasChildNodes()) requestAnimationFrame(() => setTimeout(start))
  else start()
}

function start() {
  startTheme()
  startTouch()
  startStatusBar()
  startFocusRing()
  startMissingPictures()
  hydrate(<MyApp />, root)
  root.querySelector<HTMLElement>('[data-tapped]')?.click()
}
