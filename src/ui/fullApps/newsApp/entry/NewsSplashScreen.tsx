import { useSplash } from '@/toolkit/pages/splash'
import { svgFolder } from '../shared/svgFolder'
import { IntroSliderActivity } from './IntroSliderActivity'

export function NewsSplashScreen() {
  useSplash(3000, () => <IntroSliderActivity />)
  return (
    <div class="flex size-full items-center justify-center bg-[linear-gradient(101deg,var(--primary),#4f6fc8)]">
      <img src={`${svgFolder}logo.svg`} alt="World News" class="w-1/2" />
      {/* Preloads the first picture of the next page, so that it is there when the page slides in. */}
      <img src={`${svgFolder}intro_a.svg`} alt="" hidden />
    </div>
  )
}
