import './lexora.css'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { IntroductionMobile } from './entry/IntroductionMobile'

/** The demo's first page: it shows the logo for three seconds, then the introduction opens. */
export function LexoraSplashScreen() {
  useStatusBar('light', '--primary')
  usePortraitLock()
  useSplash(3000, () => <IntroductionMobile />)
  return (
    <main class="flex size-full items-center justify-center bg-primary text-white" aria-label="Lexora">
      <TintedIcon src="assets/images/fullApps/lexora/splashlogo.svg" class="h-168 w-190" />
      {/* Preloads the first picture of the next page, so that it is there when the page slides in. */}
      <img src="assets/images/fullApps/lexora/intro_a.svg" alt="" hidden />
    </main>
  )
}
