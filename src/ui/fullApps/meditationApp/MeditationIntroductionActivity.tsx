import './meditationApp.css'
import type { ReadonlySignal } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { SplashActivity } from './entry/SplashActivity'
import { MainButton } from './shared/MainButton'
import { Picture, pictureFiles } from './shared/pictures'

interface Slide {
  picture: string
  title: string
  description: string
}

const slides: readonly Slide[] = [
  {
    picture: 'track-your-activity',
    title: 'Track your activity',
    description:
      'Meditation will reveal the most profound and awesome dimensions of the world in which you already live.',
  },
  {
    picture: 'plan-to-meditate',
    title: 'Plan to meditate',
    description:
      'The more regularly and the more deeply you meditate, the sooner you will find yourself acting always from a center of peace.',
  },
  {
    picture: 'daily-insights',
    title: 'Daily insights',
    description:
      'Meditation is one thing that is not dependent on any goals because there is no failure. There is only success.',
  },
]

/** The page that the catalogue opens: an introduction with slides to swipe through. */
export function MeditationIntroductionActivity() {
  useStatusBar('light', '--slate')
  const navigation = useNavigation()
  const pager = usePager(slides.length)
  return (
    <Screen
      bottomBar={
        <div class="h-[10dvh] min-h-64 box-content px-[25vw] pb-(--bottom-inset)">
          <MainButton
            preload={pictureFiles('welcome')}
            class="w-full rounded-30"
            onTap={() => navigation.replace(() => <SplashActivity />)}
          >
            {'Get Started '}
          </MainButton>
        </div>
      }
    >
      <Pager pager={pager} class="edge-to-edge h-full overflow-hidden" overscroll={0} label="Introduction">
        {(index) => <SlidePage picture={(slides[index] as Slide).picture} currentPage={pager.page} />}
      </Pager>
      <PageDots currentPage={pager.page} />
    </Screen>
  )
}

interface SlidePageProps {
  picture: string
  currentPage: ReadonlySignal<number>
}

/** This slide's picture with the current slide's texts. During a swipe, both visible slides show the same texts. */
function SlidePage({ picture, currentPage }: SlidePageProps) {
  const { title, description } = slides[currentPage.value] as Slide
  return (
    <div class="relative size-full text-center">
      {/* The mask fades the picture out behind the texts. The extra pixel of width prevents a gap between slides. */}
      <Picture
        name={picture}
        class="h-[calc(100dvh/1.5)] w-[calc(100%+1px)] mask-[linear-gradient(to_top,#0000_5%,#000_30%)] short:mask-[linear-gradient(#0000_45%,#000_75%,#000_90%,#0000)]"
      />
      <div class="absolute inset-x-0 top-[calc(100dvh/1.7)] px-column-30 pt-45 short:top-[calc(100dvh/9)] short:pt-20">
        <h1 class="font-heading text-22/27 text-black">{title}</h1>
        <p class="pt-20 text-16/22 text-balance text-quiet short:pt-10">{description}</p>
      </div>
    </div>
  )
}

const PageDots = ({ currentPage }: { currentPage: ReadonlySignal<number> }) => (
  <div class="pointer-events-none absolute inset-x-0 top-[calc(100dvh/1.2)] flex justify-center gap-5 short:top-[calc(100dvh/1.3)]">
    {slides.map(({ title }, index) => (
      <span
        key={title}
        class={`size-12 rounded-full transition-colors duration-300 ${index === currentPage.value ? 'bg-black' : 'bg-quiet'}`}
      />
    ))}
  </div>
)
