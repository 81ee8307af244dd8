import { Pager, type PagerModel, usePager } from '@/toolkit/controls/Pager'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { MainButton } from '../shared/MainButton'
import { Picture } from '../shared/pictures'
import { KavriSignIn } from './KavriSignIn'
import { SmoothPageIndicator } from './SmoothPageIndicator'

const pages = [
  { title: 'Find the perfect place', text: 'Find your Ideal Nestora, Apartments for Buy or Rent.' },
  {
    title: 'Buy, Sell & Rent Properties',
    text: 'Nestora is the Best Platform for Buy, Sell and Rent Properties.',
  },
  {
    title: 'Start Finding Your Home',
    text: 'Start Searching and Quickly Find the Your Nestora or Apartment.', // sic
  },
]

export function KavriIntroSlider() {
  useStatusBar('dark', '--secondary')
  const navigation = useNavigation()
  const pager = usePager(pages.length)
  return (
    <main class="scroll-y size-full border-x-0 bg-secondary">
      {/* On a phone in landscape, the pager is shorter, so that both buttons fit below it. */}
      <Pager
        pager={pager}
        class="h-[min(65dvh,86dvh-106px-var(--bottom-inset))] overflow-hidden"
        label="Introduction"
      >
        {(index) => <IntroPage index={index} pager={pager} />}
      </Pager>
      <div class="flex flex-col items-center pt-[4dvh] pb-(--bottom-inset)">
        <SmoothPageIndicator position={pager.position} count={pages.length} />
        <div class="mt-[8dvh] mb-[2dvh]">
          {pager.page.value < pages.length - 1 ? (
            <MainButton class="h-48 w-200 text-16" onTap={() => pager.jump(pager.page.peek() + 1)}>
              Next
            </MainButton>
          ) : (
            <GetStarted />
          )}
        </div>
        <button
          type="button"
          class="dims min-h-44 px-20 text-14 font-medium text-quiet"
          onClick={() => navigation.replace(() => <KavriSignIn />)}
        >
          Skip
        </button>
      </div>
    </main>
  )
}

function IntroPage({ index, pager }: { index: number; pager: PagerModel }) {
  const page = pages[index]
  return (
    <div class="flex size-full flex-col text-center">
      {/* All pages show the same picture, that of the current page. It changes half-way through a swipe. */}
      <Picture name={`intro_${pager.page.value + 1}`} class="wavy-edge h-[53.5dvh] min-h-0 w-full shrink" />
      <h1 class="text-center text-24/32 font-medium">{page?.title}</h1>
      <p class="px-[7vw] pt-10 text-center text-16/22 text-[#484848]">{page?.text}</p>
    </div>
  )
}

function GetStarted() {
  const navigation = useNavigation()
  const wait = useWait()
  const start = async () => {
    await wait(1000)
    navigation.replace(() => <KavriSignIn />)
  }
  return (
    <MainButton class="h-48 w-200 pe-24 text-16" onTap={start}>
      Get Started
      <ForwardIcon class="absolute end-20 top-12 text-24 rtl:-scale-x-100" />
    </MainButton>
  )
}
