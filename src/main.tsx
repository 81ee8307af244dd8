import { render } from 'preact'
import '@/app/app.css'
import { MyApp } from '@/app/MyApp'
import { keepApp } from '@/app/offline/keepApp'
import { inStage, startStatusBar } from '@/toolkit/pages/statusBar'
import { startInk } from '@/toolkit/touch/ink'
import { startTheme } from '@/ui/theme/themeAndRTL'

const root = document.getElementById('app') as HTMLElement
const onDesktop = matchMedia('(hover: hover) and (pointer: fine) and (min-width: 700px)').matches

if (onDesktop && !inStage) {
  import('@/app/stage/Stage').then(({ Stage }) => render(<Stage />, root))
} else {
  startTheme()
  startInk()
  startStatusBar()
  if (import.meta.env.PROD) keepApp()
  render(<MyApp />, root)
}
