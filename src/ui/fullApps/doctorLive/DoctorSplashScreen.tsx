import './doctorLive.css'
import { useAnimation } from '@/toolkit/motion/animation'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { DoctorIntroSlider } from './entry/DoctorIntroSlider'
import { Logo } from './shared/Logo'
import { SlideAnimation } from './shared/motion'

/** The demo's first page, opened from the catalogue: the logo drops in, then the introduction opens. */
export function DoctorSplashScreen() {
  useStatusBar('dark')
  usePortraitLock()
  useSplash(1200, () => <DoctorIntroSlider />)
  const drop = useAnimation(1000)
  return (
    <main class="flex size-full items-center justify-center">
      <SlideAnimation slideDirection="fromTop" animationController={drop}>
        <Logo />
      </SlideAnimation>
      {/* Preloads the first picture of the introduction, so that it is there when that page slides in. */}
      <img src="assets/images/fullApps/doctorapp/img_01.png" alt="" hidden />
    </main>
  )
}
