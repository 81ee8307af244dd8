import { useComputed } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { DoctorWelcomeScreen } from './DoctorWelcomeScreen'

interface Slide {
  title: string
  description: string
  image: string
}

const slides: readonly Slide[] = [
  {
    title: 'Find your best Doctor',
    description: 'Treatment from the best specialist at your home.',
    image: 'assets/images/fullApps/doctorapp/img_01.png',
  },
  {
    title: 'Create Schedule.',
    description: 'Set your best appointment with your best specialist in just a second.',
    image: 'assets/images/fullApps/doctorapp/img_02.png',
  },
  {
    title: 'Easy Communicate',
    description: 'Treatment from the best specialist in Voice or Video call and Messaging feature.',
    image: 'assets/images/fullApps/doctorapp/img_03.png',
  },
]

export function DoctorIntroSlider() {
  useStatusBar('dark')
  const navigation = useNavigation()
  const pager = usePager(slides.length)
  const index = pager.page.value
  const { title, description } = slides[index] as Slide
  // The text changes half-way between two pictures. It is transparent at that point, so the change is invisible.
  const textStyle = useComputed(() => `opacity:${1 - 2 * Math.abs(pager.position.value - pager.page.value)}`)
  const isLast = index === slides.length - 1
  const leave = () => navigation.replace(() => <DoctorWelcomeScreen />)
  return (
    <main class="scroll-y relative flex size-full flex-col items-center pt-(--top-inset) pb-(--bottom-inset) text-center landscape:ps-[50%]">
      <button
        type="button"
        class="ink me-[5vw] mt-[3dvh] h-40 min-w-80 shrink-0 self-end rounded-30 bg-[#f6f7ff] px-16 text-20 font-semibold text-primary"
        onClick={leave}
      >
        Skip
      </button>
      <Pager
        pager={pager}
        class="h-[50dvh] w-full shrink-0 overflow-hidden landscape:absolute landscape:start-0 landscape:top-0 landscape:h-dvh landscape:w-1/2"
        label="Introduction"
      >
        {(page) => <img src={slides[page]?.image} alt="" class="size-full object-contain" />}
      </Pager>
      <div class="max-w-full shrink-0 landscape:mt-auto" style={textStyle}>
        <h1 class="headline-small truncate px-16 font-bold text-primary">{title}</h1>
        <p class="title-large mx-[10vw] text-balance mt-[2.4dvh] landscape:mx-[3vw] line-clamp-3 h-78 font-normal text-on-background">
          {description}
        </p>
      </div>
      <button
        type="button"
        class="ink mt-[4dvh] h-50 min-w-230 shrink-0 rounded-30 bg-primary px-20 text-20 font-bold text-white"
        onClick={() => (isLast ? leave() : pager.jump(index + 1))}
      >
        {isLast ? 'Get Started' : 'Next'}
      </button>
      <IndicatorLine progress={(index + 1) / slides.length} />
    </main>
  )
}

const IndicatorLine = ({ progress }: { progress: number }) => (
  <div class="mt-[5dvh] mb-20 h-7 w-[15vw] shrink-0 rounded-10 bg-[#cad1ff] landscape:mb-auto">
    <div class="h-full rounded-10 bg-primary transition-[width]" style={`width:${progress * 100}%`} />
  </div>
)
