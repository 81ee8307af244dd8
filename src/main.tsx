import { render } from 'preact'
import '@/app/app.css'
import { MyApp } from '@/app/MyApp'
import { keepApp } from '@/app/offline/keepApp'
import { startInk } from '@/toolkit/controls/ink'
import { startStatusBar } from '@/toolkit/device/statusBar'
import { startTheme } from '@/ui/theme/themeAndRTL'

startTheme()
startInk()
startStatusBar()
if (import.meta.env.PROD) keepApp()
render(<MyApp />, document.getElementById('app') as HTMLElement)
