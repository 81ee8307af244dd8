import { type Signal, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { useAnimation } from '@/toolkit/motion/animation'
import { mix } from '@/toolkit/motion/curves'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import type { Salon } from '../shared/DataConfig'
import { Picture } from '../shared/pictures'
import { AppointmentPaymentPage } from './AppointmentPaymentPage'
import { ServiceStep } from './ServiceStep'
import { TimeStep } from './TimeStep'

export type Gender = 'Male' | 'Female'

const pictures = { Male: 'male', Female: 'female' }

/**
 * A page with two steps: first the services, then the time. Going back from the second step leads to the first one, and
 * both steps keep their selections. On a phone in landscape, the picture is beside the steps.
 */
export function BookAppointmentPage({ salon }: { salon: Salon }) {
  useStatusBar('light', '--primary')
  const navigation = useNavigation()
  const gender = useSignal<Gender>('Male')
  const pageIndex = useSignal(0)
  const sheet = useRef<HTMLDivElement>(null)
  const toTop = useScrollToTop(sheet)
  const showStep = (index: number) => {
    pageIndex.value = index
    // Makes the page ignore the second tap of a double tap, which would select something on the new step.
    ignoreDoubleTap()
    toTop.start()
  }
  return (
    <BackGuard
      active={pageIndex.value === 1}
      onBack={() => {
        showStep(0)
        return false
      }}
    >
      <main class="relative size-full border-x-0 bg-[#e5e5e5] [--face:min(252px,35dvh)] sideways:[--face:0px]">
        <Header gender={gender} />
        <div
          ref={sheet}
          // Ends the automatic scrolling when the user starts to scroll: the browser then fires `pointercancel`.
          onPointerCancel={toTop.stop}
          class="scroll-y absolute inset-x-0 top-[max(84px,56px+var(--top-inset))] bottom-0 rounded-t-30 sideways:start-[38vw] sideways:top-0 sideways:rounded-none sideways:rounded-s-30"
        >
          <div class="mt-(--face) min-h-[calc(100%-var(--face))] rounded-t-30 bg-background pe-(--end-inset) pt-25 pb-30 sideways:rounded-none">
            <Step shown={pageIndex.value === 0}>
              <ServiceStep gender={gender} onBook={() => showStep(1)} />
            </Step>
            <Step shown={pageIndex.value === 1}>
              <TimeStep
                onContinue={(date, slot) =>
                  navigation.push(() => (
                    <AppointmentPaymentPage
                      salon={salon}
                      picture={pictures[gender.value]}
                      date={date}
                      slot={slot}
                    />
                  ))
                }
              />
            </Step>
          </div>
        </div>
      </main>
    </BackGuard>
  )
}

function Header({ gender }: { gender: Signal<Gender> }) {
  const navigation = useNavigation()
  return (
    <>
      {/*
       * The pictures for both genders are rendered from the start, so that neither has to load when the user selects
       * the other gender. On a phone in landscape, the taller the screen is, the further the pictures are moved to the
       * right, so that the faces aren't cut off.
       */}
      {(['Male', 'Female'] as const).map((each) => (
        <div
          key={each}
          class={`absolute inset-x-0 top-0 h-[calc(112px+var(--face))] sideways:h-full sideways:w-[40vw] ${each === gender.value ? '' : 'invisible'}`}
        >
          <Picture
            name={pictures[each]}
            alt={each}
            class="size-full object-[100%_75%] sideways:object-[right_min(0px,30vw-61dvh)_top_75%]"
          />
        </div>
      ))}
      <div class="absolute inset-x-0 top-0 h-[calc(150px+2*var(--top-inset))] rotate-180 dusk sideways:w-[40vw]" />
      <header class="safe-sides absolute inset-x-0 top-(--top-inset) flex h-56 items-center gap-8 px-4 text-white">
        <BackButton onTap={() => navigation.back()} />
        <h1 class="title-large font-bold">Book Appointment</h1>
      </header>
    </>
  )
}

/** Hides a step instead of removing it, so that its selections are kept. */
const Step = ({ shown, children }: { shown: boolean; children: ComponentChildren }) => (
  <div hidden={!shown}>{children}</div>
)

/** `start` scrolls `area` to its top in half a second, at constant speed. Call `stop` when the user scrolls. */
function useScrollToTop(area: { current: HTMLElement | null }) {
  const animation = useAnimation(500)
  const startOffset = useRef(0)
  useSignalEffect(() => {
    const progress = animation.progress.value
    if (animation.phase.peek() !== 'atStart') area.current?.scrollTo(0, mix(startOffset.current, 0, progress))
  })
  return {
    start() {
      startOffset.current = area.current?.scrollTop ?? 0
      animation.forward(0)
    },
    stop: animation.stop,
  }
}
