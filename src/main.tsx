import { render } from 'preact'
import '@/app/app.css'
import { MyApp } from '@/app/MyApp'
import { startInk } from '@/toolkit/controls/ink'
import { startStatusBar } from '@/toolkit/device/statusBar'
import { startTheme } from '@/ui/theme/themeAndRTL'

startTheme()
startInk()
startStatusBar()
render(<MyApp />, document.getElementById('app') as HTMLElement)
