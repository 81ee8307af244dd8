import './reelwick.css'
import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { LoginActivity } from './entry/LoginActivity'

/** What the catalogue opens. The steps into the cinema replace one another: back leaves from each of them. */
export function MovieAppSplash() {
  useStatusBar('light')
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(1000).then(() => navigation.replace(() => <LoginActivity />))
  }, [])
  return (
    <main class="flex size-full items-center justify-center">
      <img src="assets/images/fullApps/reelwick/svg/logo.svg" alt="Reelwick" class="size-140" />
    </main>
  )
}
