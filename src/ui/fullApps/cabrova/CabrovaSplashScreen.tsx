import './cabrova.css'
import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, part } from '@/toolkit/motion/curves'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { CabrovaWelcomeScreen } from './entry/CabrovaWelcomeScreen'
import { BrandName, Logo } from './shared/Brand'
import { Picture } from './shared/pictures'

/** The demo's first page: a growing hole in a white overlay reveals a picture of a town. */
export function CabrovaSplashScreen() {
  useStatusBar('dark')
  useSplash(2000, () => <CabrovaWelcomeScreen />)
  const opening = useAnimation(1500)
  const hole = useComputed(() => holePainter(opening.progress.value))
  useEffect(() => {
    opening.forward()
  }, [])
  return (
    <main class="relative size-full overflow-hidden border-x-0">
      <Picture name="background" class="size-full object-bottom landscape:object-[50%_65%]" />
      <div class="absolute inset-0" style={hole} />
      <div class="absolute inset-x-0 top-[40dvh] flex flex-col items-center gap-[1dvh]">
        <Logo />
        <BrandName gap={2} class="text-40/48" />
      </div>
    </main>
  )
}

/** Returns the overlay's style: white, with a transparent hole that has a wide yellow rim. */
function holePainter(progress: number) {
  const holeSize = 1000 * part(progress, 0.5, 1, easeIn)
  return `background:radial-gradient(circle, transparent ${holeSize / 4}vw, var(--primary) 0 ${holeSize / 2}vw, white 0)`
}
