import './nestora.css'
import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, part } from '@/toolkit/motion/curves'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { KavriIntroSlider } from './entry/KavriIntroSlider'
import { PicturesAhead } from './shared/PicturesAhead'

/** The demo's first page: the logo on cream. After a second, a navy disc with a black rim grows to cover the cream. */
export function KavriSplashScreen() {
  useStatusBar('dark', '--secondary')
  useSplash(2000, () => <KavriIntroSlider />)
  const opening = useAnimation(2000)
  useEffect(() => {
    opening.forward()
  }, [])
  const inside = useComputed(() => hole(opening.progress.value))
  const rim = useComputed(() => hole(opening.progress.value, 2))
  return (
    <main class="relative flex size-full items-center justify-center overflow-hidden border-x-0 bg-secondary">
      <PicturesAhead photos={['intro_1', 'intro_2', 'intro_3']} />
      <div class="hole bg-black" style={rim} />
      <div class="hole bg-primary" style={inside} />
      <img src="assets/images/fullApps/nestora/logo.svg" alt="Nestora" class="relative size-120" />
    </main>
  )
}

/** Returns the style that scales a disc. At the end, even its edge is outside the tallest phone's screen. */
const hole = (progress: number, width = 1) =>
  `transform:scale(${(width * part(progress, 0.5, 1, easeIn) * 10) / 6 / RADIUS})`

/**
 * Radius of the unscaled discs, in screen widths. While their edge is on the screen, they are only scaled down, which
 * keeps it sharp.
 */
const RADIUS = 1.25
