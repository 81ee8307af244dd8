import './vaultiq.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { IntroSliderActivity } from './entry/IntroSliderActivity'

/** The demo's first page: shows the logo for three seconds, then opens the introduction. */
export function CryptoSplashScreen() {
  useStatusBar('light', '--primary')
  useSplash(3000, () => <IntroSliderActivity />)
  return (
    <main class="plum-gradient flex size-full items-center justify-center">
      <img
        src="assets/images/fullApps/vaultiq/logo.png"
        alt="Vaultiq"
        class="size-[calc(100vw-130px)] max-h-[60dvh] max-w-400 object-contain"
      />
      {/* Preloads the first picture of the introduction, so that it is there when that page slides in. */}
      <img src="assets/images/fullApps/vaultiq/image_a.png" alt="" hidden />
    </main>
  )
}
