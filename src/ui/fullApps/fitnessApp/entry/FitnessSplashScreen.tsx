import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { easeIn, part } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { useEntrance } from '../shared/entrance'
import { getImagePath } from '../shared/getImagePath'

/**
 * Opens the welcome screen automatically, but only once: a user who goes back to this page stays on it. Going back once
 * more closes the app.
 */
export function FitnessSplashScreen() {
  useStatusBar('light', '#5832b2')
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(1000).then(() => navigation.push('welcomescreen'))
  }, [])
  const entrance = useEntrance(2000)
  const rise = useComputed(
    () => `transform:translateY(${10 * (1 - part(entrance.progress.value, 0.1, 0.4, easeIn))}%)`,
  )
  return (
    <main class="size-full bg-primary">
      <div class="flex size-full items-center justify-center" style={rise}>
        <img src={getImagePath('logo.png')} alt="Fitness" class="h-[50dvh] w-[40vw] object-contain" />
      </div>
      {/* Preloads the picture of the welcome screen, so that it has loaded by the time that screen slides in. */}
      <img src={getImagePath('screen.jpg')} alt="" hidden />
    </main>
  )
}
