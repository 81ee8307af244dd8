import './platewise.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Lottie } from '@/toolkit/pictures/Lottie'
import { IntroSliderScreens } from './entry/IntroSliderScreens'
import { Picture } from './shared/pictures'

/** What the catalogue opens: the logo puts itself together, then the first steps into the app. */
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
      {/* Loads meanwhile, so that the first slide comes in sharp. */}
      <Picture name="intro_1" class="absolute size-1 opacity-0" />
    </main>
  )
}
