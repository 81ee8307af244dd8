import './amorly.css'
import { useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { LoginActivity } from './entry/LoginActivity'
import { WideButton } from './shared/WideButton'

/** The demo's first page: a slogan slides in, and after three seconds the sign-in page opens. */
export function DatingAppSplash() {
  useStatusBar('light', '#f39742')
  useSplash(3000, () => <LoginActivity />)
  const splashController = useAnimation(2000)
  const entrance = {
    position: 3,
    itemCount: 8,
    slideDirection: 'fromRight',
    animationController: splashController,
  } as const
  return (
    <main class="sunset scroll-y size-full text-white">
      <div class="mx-auto flex min-h-full max-w-600 flex-col justify-center">
        <img
          src="assets/images/fullApps/amorly/logo_white.svg"
          alt="Amorly"
          class="mx-auto mb-10 h-166 w-180"
        />
        <SlideAnimation {...entrance}>
          <h1 class="p-20 text-35/44 font-bold">
            Find Your <br />
            Perfect Match <br />
            Today
          </h1>
        </SlideAnimation>
        <SlideAnimation {...entrance} class="mt-50">
          {/* Does nothing when tapped: the next page opens by itself. */}
          <WideButton white>Let's Get Started</WideButton>
        </SlideAnimation>
      </div>
    </main>
  )
}
