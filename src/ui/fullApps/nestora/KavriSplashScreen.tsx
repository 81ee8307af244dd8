import './nestora.css'
import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useController } from '@/toolkit/motion/controller'
import { easeIn, part } from '@/toolkit/motion/curves'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { KavriIntroSlider } from './entry/KavriIntroSlider'

/** What the catalogue opens: the logo, and after a second a hole with a black rim that swallows the cream around it. */
export function KavriSplashScreen() {
  useStatusBar('dark', '--secondary')
  useSplash(2000, () => <KavriIntroSlider />)
  const opening = useController(2000)
  useEffect(() => {
    opening.forward()
  }, [])
  const rim = useComputed(() => hole(opening.progress.value, 1 / 3))
  const inside = useComputed(() => hole(opening.progress.value, 1 / 6))
  return (
    <main class="relative flex size-full items-center justify-center bg-secondary">
      <div class="absolute inset-0 bg-black" style={rim} />
      <div class="absolute inset-0 bg-primary" style={inside} />
      <img src="assets/images/fullApps/nestora/logo.svg" alt="Nestora" class="relative size-120" />
    </main>
  )
}

/** Ten screens wide at the end; `radius` is a share of that. */
const hole = (progress: number, radius: number) =>
  `clip-path:circle(${1000 * radius * part(progress, 0.5, 1, easeIn)}vw)`
