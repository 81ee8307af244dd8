import './loomstead.css'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { IntroductionActivity } from './entry/IntroductionActivity'
import { useEntrance } from './shared/entrance'
import { Picture } from './shared/pictures'

/** The demo's first page: shows the shop's logo for a second, then opens the introduction in its place. */
export function FurnitureAppSplash() {
  useStatusBar('dark')
  usePortraitLock()
  useSplash(1000, () => <IntroductionActivity />)
  const { slide } = useEntrance(8, 1000)
  return (
    <main class="flex size-full items-center justify-center">
      <SlideAnimation {...slide(1, 'fromBottom')}>
        <img src="assets/images/fullApps/loomstead/app_logo.svg" alt="Loomstead" class="size-130" />
      </SlideAnimation>
      {/* Preloads the introduction's first picture, so that it is shown as soon as the introduction slides in. */}
      <Picture name="intro_1" class="hidden" />
    </main>
  )
}
