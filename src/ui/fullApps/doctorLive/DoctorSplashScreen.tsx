import './doctorLive.css'
import { useController } from '@/toolkit/motion/controller'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { useUpright } from '@/toolkit/pages/upright'
import { DoctorIntroSlider } from './entry/DoctorIntroSlider'
import { Logo } from './shared/Logo'
import { SlideAnimation } from './shared/motion'

/** What the catalogue opens: the logo drops in, then the demo introduces itself. */
export function DoctorSplashScreen() {
  useStatusBar('dark')
  useUpright()
  useSplash(1200, () => <DoctorIntroSlider />)
  const drop = useController(1000)
  return (
    <main class="flex size-full items-center justify-center">
      <SlideAnimation slideDirection="fromTop" animationController={drop}>
        <Logo />
      </SlideAnimation>
      {/* Fetched unseen: the next page slides in with its picture. */}
      <img src="assets/images/fullApps/doctorapp/img_01.png" alt="" hidden />
    </main>
  )
}
