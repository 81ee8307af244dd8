import { hydrate, render } from 'preact'
import '@/app/app.css'
import { DESKTOP } from '@/app/firstScreen/desktop'
import { MyApp } from '@/app/MyApp'
import { keepApp } from '@/app/offline/keepApp'
import { startFocusRing } from '@/toolkit/pages/focusRing'
import { inStage, startStatusBar } from '@/toolkit/pages/statusBar'
import { startStandIns } from '@/toolkit/pictures/standIn'
import { startTouch } from '@/toolkit/touch/start'
import { startTheme } from '@/ui/theme/themeAndRTL'

const root = document.getElementById('app') as HTMLElement
const desktop = matchMedia(DESKTOP)

// A tablet that gets a mouse, or loses it, opens at the same demo in the layout that suits it now.
if (!inStage) desktop.addEventListener('change', () => location.reload())
if (desktop.matches && !inStage) {
  import('@/app/stage/Stage').then(({ Stage }) => render(<Stage />, root))
} else {
  if (import.meta.env.PROD) keepApp()
  // Whoever taps at once should not wait for it.
  addEventListener('load', () => import('@/app/demos'))
  // Where the page has the catalogue drawn already, that is shown first.
  if (root.hasChildNodes()) requestAnimationFrame(() => setTimeout(start))
  else start()
}

function start() {
  startTheme()
  startTouch()
  startStatusBar()
  startFocusRing()
  startStandIns()
  hydrate(<MyApp />, root)
  root.querySelector<HTMLElement>('[data-tapped]')?.click()
}
