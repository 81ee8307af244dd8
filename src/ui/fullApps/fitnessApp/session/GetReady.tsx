import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Page } from '../shared/Page'
import { CountdownRing } from './CountdownRing'
import { useInFront } from './useInFront'

const SECONDS = 5

/** A countdown before the session. When it ends, the first exercise replaces this page. */
export function GetReady() {
  const navigation = useNavigation()
  const countdown = useAnimation(SECONDS * 1000)
  const left = useComputed(() => SECONDS * (1 - countdown.progress.value))
  const isInFront = useInFront()
  useEffect(() => {
    const begin = () => navigation.replace('mainyogascreen', { args: { index: 0 } })
    // `subscribe()` is synchronous, unlike `useSignalEffect()`. The countdown has to stop at once when the user
    // switches to another app. Otherwise, all the time spent there would be subtracted when the user comes back.
    return isInFront.subscribe((isVisible) => {
      if (isVisible) countdown.forward().then(begin)
      else countdown.stop()
    })
  }, [])
  return (
    <Page class="flex flex-col items-center justify-center gap-[7dvh]">
      <h1 class="text-[min(40px,10vw)]/[1.3] font-bold whitespace-pre text-[#9c27b0]"> Get Ready!</h1>
      <CountdownRing
        left={left}
        seconds={SECONDS}
        class="size-[max(20dvh,150px)] text-[#6841ff]"
        restClass="text-[#909cd4]"
        textClass="text-60/78"
      />
    </Page>
  )
}
