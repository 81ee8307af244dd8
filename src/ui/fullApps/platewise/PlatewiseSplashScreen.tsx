import './platewise.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Lottie } from '@/toolkit/pictures/Lottie'
import { IntroSliderScreens } from './entry/IntroSliderScreens'
import { Picture } from './shared/pictures'

/** The demo's first page: plays the logo's animation, then opens the introduction. */
export function PlatewiseSplashScreen() {
  useStatusBar('dark', '#f5f2da')
  useSplash(4000, () => <IntroSliderScreens />)
  return (
    <main class="flex size-full items-center justify-center bg-[#f5f2da]">
      <Lottie
        src="assets/images/fullApps/platewise/json/Platewise.json"
        class="aspect-square w-full max-w-412"
        label="Platewise"
      />
      {/* Preloads the first slide's picture, so that the slide doesn't open with a blurred placeholder. */}
      <Picture name="intro_1" class="absolute size-1 opacity-0" />
    </main>
  )
}
