import './vaultiq.css'
import { useEffect } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { IntroSliderActivity } from './entry/IntroSliderActivity'

/** What the catalogue opens: the brand for three seconds, then the introduction. */
export function CryptoSplashScreen() {
  useStatusBar('light', '#683f6a')
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(3000).then(() => navigation.replace(() => <IntroSliderActivity />))
  }, [])
  return (
    <main class="plum-gradient flex size-full items-center justify-center">
      <img
        src="assets/images/fullApps/vaultiq/logo.png"
        alt="Vaultiq"
        class="size-[calc(100vw-130px)] max-h-[60dvh] max-w-400 object-contain"
      />
    </main>
  )
}
