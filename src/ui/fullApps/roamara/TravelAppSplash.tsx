import './roamara.css'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { IntroductionActivity } from './entry/IntroductionActivity'
import { Picture } from './shared/pictures'

/** The demo's first page: shows the logo with the balloon for a second, then opens the introduction. */
export function TravelAppSplash() {
  useStatusBar('dark', '--pale')
  usePortraitLock()
  useSplash(1000, () => <IntroductionActivity />)
  return (
    <main class="flex size-full items-center justify-center bg-(--pale)">
      <img src="assets/images/fullApps/roamara/appLogo.png" alt="Roamara" />
      {/* Preloads the first picture of the next page, so that it is there when that page slides in. */}
      <Picture name="intro_a" class="hidden" />
    </main>
  )
}
