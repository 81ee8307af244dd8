import { render } from 'preact'
import '@/app/app.css'
import { MyApp } from '@/app/MyApp'
import { keepApp } from '@/app/offline/keepApp'
import { startFocusRing } from '@/toolkit/pages/focusRing'
import { inStage, startStatusBar } from '@/toolkit/pages/statusBar'
import { startStandIns } from '@/toolkit/pictures/standIn'
import { startDoubleTapGuard } from '@/toolkit/touch/doubleTap'
import { startInk } from '@/toolkit/touch/ink'
import { startTheme } from '@/ui/theme/themeAndRTL'

const root = document.getElementById('app') as HTMLElement
const desktop = matchMedia('(hover: hover) and (pointer: fine) and (min-width: 700px)')

// The same address opens at the same demo, in the layout that fits the window now.
if (!inStage) desktop.addEventListener('change', () => location.reload())
if (desktop.matches && !inStage) {
  import('@/app/stage/Stage').then(({ Stage }) => render(<Stage />, root))
} else {
  startTheme()
  startDoubleTapGuard()
  startInk()
  startStatusBar()
  startFocusRing()
  startStandIns()
  if (import.meta.env.PROD) keepApp()
  if (matchMedia('(any-pointer: fine)').matches)
    import('@/toolkit/touch/mouse').then((file) => file.startMouseScroll())
  render(<MyApp />, root)
  // Whoever taps at once should not wait for it.
  addEventListener('load', () => import('@/app/demos'))
}
