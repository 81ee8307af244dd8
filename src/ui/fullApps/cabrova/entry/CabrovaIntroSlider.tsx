import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ArrowIcon from '~icons/ic/baseline-arrow-forward'
import { Picture } from '../shared/pictures'
import { CabrovaLoginScreen } from './CabrovaLoginScreen'

interface Slide {
  picture: string
  title: string
  description: string
}

const slides: readonly Slide[] = [
  {
    picture: 'intro_location',
    title: 'Select Location',
    description: 'Get easy access  to wide range of location with cabrova', // sic
  },
  {
    picture: 'intro_ride',
    title: 'Choose your Ride',
    description: 'Select your comfortable and customized ride with variety of choices.',
  },
  {
    picture: 'intro_enjoy',
    title: 'Enjoy your ride',
    description: 'Select your comfortable and customized ride with variety of choices.',
  },
]

export function CabrovaIntroSlider() {
  useStatusBar('dark', '--primary')
  const navigation = useNavigation()
  const pager = usePager(slides.length)
  const current = pager.page.value
  const { title, description } = slides[current] as Slide
  const next = () => {
    if (current < slides.length - 1) pager.jump(current + 1)
    else navigation.replace(() => <CabrovaLoginScreen />)
  }
  return (
    <main class="flex size-full flex-col bg-white text-center sideways:flex-row">
      <div class="sideways:w-[calc(0.44*var(--safe-width))]">
        <div class="edge-to-edge h-[17dvh] rounded-es-[60px] bg-primary sideways:me-0" />
        <h1 class="pt-[10dvh] text-20 font-bold text-on-primary">{title}</h1>
        <p class="mx-[5dvh] min-h-[calc(3dvh+42px)] whitespace-pre-wrap pt-[3dvh] text-16/21 text-[#484848]">
          {description}
        </p>
      </div>
      <div class="edge-to-edge relative mt-[8dvh] min-h-0 grow overflow-hidden sideways:ms-0 sideways:mt-0">
        <Pager pager={pager} class="size-full" overscroll={0} label="Introduction">
          {(index) => <SlidePicture slide={slides[index] as Slide} />}
        </Pager>
        <div class="safe-sides pointer-events-none absolute inset-x-0 border-s-0 bottom-[calc(5dvh+var(--bottom-inset))] grid grid-cols-3 items-center justify-items-center">
          <button
            type="button"
            class="ink pointer-events-auto h-48 rounded-8 px-20 text-16 font-medium text-white"
            onClick={next}
          >
            Skip
          </button>
          <Dots current={current} />
          <button
            type="button"
            aria-label="Next"
            class="ink pointer-events-auto flex h-40 w-56 items-center justify-center rounded-5 bg-primary text-25 text-on-primary elevation-2"
            onClick={next}
          >
            <ArrowIcon class="rtl:-scale-x-100" />
          </button>
        </div>
      </div>
    </main>
  )
}

const SlidePicture = ({ slide }: { slide: Slide }) => (
  <div class="corner relative size-full overflow-hidden">
    <Picture name={slide.picture} class="size-full" />
    <div class="absolute inset-x-0 bottom-0 h-1/2 bg-linear-to-b from-transparent to-black/78" />
  </div>
)

const Dots = ({ current }: { current: number }) => (
  <div class="flex gap-5">
    {slides.map((slide, index) => (
      <span
        key={slide.picture}
        class={`size-12 rounded-full transition-colors duration-300 ${index === current ? 'bg-primary' : 'bg-white'}`}
      />
    ))}
  </div>
)
