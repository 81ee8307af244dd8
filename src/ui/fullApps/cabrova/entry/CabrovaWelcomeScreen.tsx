import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ArrowIcon from '~icons/ic/baseline-arrow-forward'
import { BrandName, Logo } from '../shared/Brand'
import { Picture, pictureFiles } from '../shared/pictures'
import { CabrovaIntroSlider } from './CabrovaIntroSlider'

export function CabrovaWelcomeScreen() {
  useStatusBar('dark')
  const slideIn = useAnimation(2000)
  return (
    <main
      class="flex size-full flex-col bg-white sideways:flex-row"
      data-preload={pictureFiles('intro_location')}
    >
      <div class="relative flex shrink-0 flex-col items-center pt-[16dvh] sideways:w-[calc(0.44*var(--safe-width))] sideways:pt-[32dvh]">
        <div class="edge-to-edge absolute inset-x-0 top-0 h-[25dvh] sideways:me-0 sideways:h-[50dvh]">
          <Picture name="background" class="size-full object-[50%_84%]" />
        </div>
        <Logo />
        <BrandName gap={1} class="text-40/48" />
      </div>
      <div class="h-[5dvh] shrink-0 sideways:hidden" />
      <section class="corner edge-to-edge safe-sides border-s-0 sideways:ms-0 flex min-h-0 grow flex-col items-center bg-primary pt-[4dvh] text-on-primary sideways:pt-[8dvh]">
        <h1 class="text-24 font-medium">
          Welcome to <BrandName gap={1} end="!" class="font-bold" />
        </h1>
        <p class="text-15">Safety and comfort is our concern</p>
        <SlideAnimation
          position={10}
          itemCount={20}
          slideDirection="fromLeft"
          animationController={slideIn}
          class="flex min-h-0 grow items-center py-10"
        >
          <img
            src="assets/images/fullApps/cabrova/welcome.svg"
            alt="A taxi on its way through the town"
            class="h-[20dvh] max-h-full sideways:h-[40dvh]"
          />
        </SlideAnimation>
        <GetStarted />
      </section>
    </main>
  )
}

/** A button with an arrow that slides across it from start to end. */
function GetStarted() {
  const navigation = useNavigation()
  const wait = useWait()
  const arrow = useAnimation(1000)
  const moved = useComputed(
    () => `transform:translateX(calc(var(--forward) * ${260 * arrow.progress.value}px))`,
  )
  useEffect(() => {
    wait(900).then(() => arrow.forward())
  }, [])
  return (
    <button
      type="button"
      class="ink relative mb-[calc(6dvh+var(--bottom-inset))] h-50 w-310 shrink-0 rounded-30 bg-on-primary text-center text-16 font-medium text-white elevation-12"
      onClick={() => navigation.push(() => <CabrovaIntroSlider />)}
    >
      Let's Get Started
      <span
        class="absolute start-5 top-5 flex size-40 items-center justify-center rounded-full bg-white text-24 text-on-primary"
        style={moved}
      >
        <ArrowIcon class="rtl:-scale-x-100" />
      </span>
    </button>
  )
}
