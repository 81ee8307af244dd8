import { useEffect } from 'preact/hooks'
import { easeIn } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { getImagePath } from '../shared/getImagePath'

const message =
  "To keep the body in good health is duty \n otherwise we shall  not be able to keep our \n mind strong and clear. there is no \n'I'll start tomorrow'."

/** Opens the introduction automatically, but only once: a user who goes back to this page stays on it. */
export function WelcomeScreen() {
  useStatusBar('light')
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(2000).then(() => navigation.push('introscreen'))
  }, [])
  const entrance = useEntrance(1000)
  const slideIn = { entrance, x: 1.5, curve: easeIn }
  return (
    <main class="relative flex size-full flex-col items-center justify-end px-18 pb-[calc(25px+var(--bottom-inset))] text-center text-white landscape:bg-linear-to-b landscape:from-[#2e3c46] landscape:to-[#3e505c] landscape:ps-[calc(0.5*var(--safe-width))]">
      <img
        src={getImagePath('screen.jpg')}
        alt=""
        class="absolute inset-0 size-full object-cover object-[50%_62%] min-[600px]:object-center landscape:first-half landscape:object-[50%_20%]! landscape:mask-r-from-85%"
      />
      <SlideIn {...slideIn} class="relative text-22/30 font-medium">
        Welcome To
      </SlideIn>
      <SlideIn {...slideIn} class="relative text-[clamp(44px,7.5dvh,60px)]/[1.3] font-bold tracking-[3px]">
        <h1>Fitness</h1>
      </SlideIn>
      <SlideIn {...slideIn} class="relative text-[min(15px,3.7vw)]/[1.8] whitespace-pre-wrap">
        {message}
      </SlideIn>
    </main>
  )
}
