import './roamara.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { useUpright } from '@/toolkit/pages/upright'
import { IntroductionActivity } from './entry/IntroductionActivity'
import { Picture } from './shared/pictures'

/** What the catalogue opens: the balloon for a second, then the way in. */
export function TravelAppSplash() {
  useStatusBar('dark', '--pale')
  useUpright()
  useSplash(1000, () => <IntroductionActivity />)
  return (
    <main class="flex size-full items-center justify-center bg-(--pale)">
      <img src="assets/images/fullApps/roamara/appLogo.png" alt="Roamara" />
      {/* Fetched unseen: the next page slides in with its picture. */}
      <Picture name="intro_a" class="hidden" />
    </main>
  )
}
