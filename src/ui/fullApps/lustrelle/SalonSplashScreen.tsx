import './lustrelle.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useHiddenStatusBar, useStatusBar } from '@/toolkit/pages/statusBar'
import { SalonLogin } from './entry/SalonLogin'

/** The demo's first page: shows the salon's logo and a portrait for two seconds, then opens the login page. */
export function SalonSplashScreen() {
  useStatusBar('light', '--primary')
  useHiddenStatusBar()
  useSplash(2000, () => <SalonLogin />)
  return (
    <img
      src="assets/images/fullApps/lustrelle/splashscreen.jpg"
      alt="Lustrelle"
      class="size-full border-x-0 object-cover object-[50%_30%] landscape:object-[50%_65%]"
    />
  )
}
