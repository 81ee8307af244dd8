import './nestora.css'
import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useController } from '@/toolkit/motion/controller'
import { easeIn, part } from '@/toolkit/motion/curves'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { KavriIntroSlider } from './entry/KavriIntroSlider'
import { PicturesAhead } from './shared/PicturesAhead'

/** What the catalogue opens: the logo, and after a second a hole with a black rim that swallows the cream around it. */
export function KavriSplashScreen() {
  useStatusBar('dark', '--secondary')
  useSplash(2000, () => <KavriIntroSlider />)
  const opening = useController(2000)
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

/** It grows until its edge has left the tallest phone. */
const hole = (progress: number, width = 1) =>
  `transform:scale(${(width * part(progress, 0.5, 1, easeIn) * 10) / 6 / RADIUS})`

/** Of the discs as they are drawn, in screen widths: as large as they are ever seen, so that they stay sharp. */
const RADIUS = 1.25
