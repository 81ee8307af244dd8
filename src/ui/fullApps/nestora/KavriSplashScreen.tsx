import './nestora.css'
import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, part } from '@/toolkit/motion/curves'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { KavriIntroSlider } from './entry/KavriIntroSlider'
import { PreloadedPictures } from './shared/PreloadedPictures'

/** The demo's splash screen. After a second, a navy disc with a black rim grows until it fills the screen. */
export function KavriSplashScreen() {
  useStatusBar('dark', '--secondary')
  useSplash(2000, () => <KavriIntroSlider />)
  const opening = useAnimation(2000)
  useEffect(() => {
    opening.forward()
  }, [])
  const disc = useComputed(() => discStyle(opening.progress.value))
  const rim = useComputed(() => discStyle(opening.progress.value, 2))
  return (
    <main class="relative flex size-full items-center justify-center overflow-hidden border-x-0 bg-secondary">
      <PreloadedPictures pictures={['intro_1', 'intro_2', 'intro_3']} />
      <div class="hole bg-black" style={rim} />
      <div class="hole bg-primary" style={disc} />
      <img src="assets/images/fullApps/nestora/logo.svg" alt="Nestora" class="relative size-120" />
    </main>
  )
}

/** Returns the style that scales a disc. At full size, a disc covers even the tallest phone's screen. */
const discStyle = (progress: number, size = 1) =>
  `transform:scale(${(size * part(progress, 0.5, 1, easeIn) * 10) / 6 / RADIUS})`

/**
 * Radius of a disc at a scale of 1, in screen widths. The disc is so large that it fills the screen at that scale:
 * scaled up further, its edge would be blurred.
 */
const RADIUS = 1.25
