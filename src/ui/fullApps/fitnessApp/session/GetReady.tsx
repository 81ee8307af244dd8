import { useNavigation } from '@/toolkit/pages/navigation'
import { Page } from '../shared/Page'
import { CountdownRing } from './CountdownRing'

/** Gives way to the first exercise. */
export function GetReady() {
  const navigation = useNavigation()
  return (
    <Page class="flex flex-col items-center justify-center gap-[7dvh]">
      <h1 class="text-[min(40px,10vw)]/[1.3] font-bold whitespace-pre text-[#9c27b0]"> Get Ready!</h1>
      <CountdownRing
        seconds={5}
        onEnd={() => navigation.replace('mainyogascreen', { args: { index: 0 } })}
        class="size-[max(20dvh,150px)] text-[#6841ff]"
        restClass="text-[#909cd4]"
        textClass="text-60/78"
      />
    </Page>
  )
}
