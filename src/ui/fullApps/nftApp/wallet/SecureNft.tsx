import { type ReadonlySignal, useComputed } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { BackArrow, WideButton } from '../shared/buttons'
import { PhaseOne, PhaseSecond, PhaseThird } from './phases'
import { SuccessfulSecure } from './SuccessfulSecure'

const phases = [() => <PhaseOne />, () => <PhaseSecond />, () => <PhaseThird />]

export function SecureNft() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  const pager = usePager(phases.length)
  const isLastPhase = pager.page.value === phases.length - 1
  const next = () => {
    // Ignore taps while the next phase of the password setup is sliding in: a quick second tap would skip it.
    if (pager.moving.peek()) return
    if (isLastPhase) navigation.replace(() => <SuccessfulSecure />)
    else pager.next(500)
  }
  return (
    <main class="scroll-y size-full">
      <div class="relative flex h-full min-h-600 flex-col pt-[calc(var(--top-inset)+20px)] pb-[max(20px,calc(9dvh-20px))] sideways:min-h-340 sideways:pb-12">
        <BackArrow class="absolute start-(--side) z-1 sideways:start-30" />
        <div class="relative mt-[5dvh] grow overflow-hidden sideways:mt-26">
          {phases.map((phase, index) => (
            <Phase key={index} distance={pager.distances[index] as ReadonlySignal<number>}>
              {phase()}
            </Phase>
          ))}
        </div>
        <WideButton class="pt-20 sideways:pt-10 sideways:[--side:30px]" onTap={next}>
          {isLastPhase ? 'Done' : 'Next'}
        </WideButton>
      </div>
    </main>
  )
}

/** One phase of the password setup. It slides in when the user taps "Next", and can't be swiped. */
function Phase({ distance, children }: { distance: ReadonlySignal<number>; children: ComponentChild }) {
  const style = useComputed(() => `transform:translateX(${distance.value * 100}%)`)
  const isShown = useComputed(() => Math.round(distance.value) === 0)
  return (
    <div class="absolute inset-0 flex flex-col" style={style} inert={!isShown.value}>
      {children}
    </div>
  )
}
