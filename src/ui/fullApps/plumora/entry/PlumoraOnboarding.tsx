import { Pager, usePager } from '@/toolkit/controls/Pager'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { LargePicture } from '../shared/LargePicture'
import { PageDots } from '../shared/PageDots'
import { homePictures } from './formRows'
import { PlumoraLogin } from './PlumoraLogin'

interface IntroPage {
  image: string
  title: string
  description: string
}

const introPages: readonly IntroPage[] = [
  {
    image: 'intro_1',
    title: 'Choose \nYour Products',
    description: 'Discover New Spring Collection \nEveryday with Plumora',
  },
  {
    image: 'intro_2',
    title: 'Easy Payment \nMethod',
    description: "We connect you to your favourite online brands \nso let's browse it with Plumora",
  },
  {
    image: 'intro_3',
    title: 'Get Your Delivery \nat Home',
    description: 'We offers best comfort product \nfor you and your family',
  },
]

export function PlumoraOnboarding() {
  useStatusBar('dark')
  const pager = usePager(introPages.length)
  const currentIndex = pager.page.value
  // Created here, not in `StartNow`, so that the button slides in only the first time that the last page is shown.
  const startController = useAnimation(1000)
  return (
    <main class="relative size-full overflow-hidden border-x-0" data-preload={homePictures}>
      <Pager pager={pager} class="size-full" overscroll={0} label="Introduction">
        {(index) => (
          <LargePicture name={(introPages[index] as IntroPage).image} class="min-[600px]:aspect-412/915" />
        )}
      </Pager>
      <TitlePanel page={introPages[currentIndex] as IntroPage} />
      <div class="pointer-events-none absolute inset-x-[max(12.5vw,50%-180px)] bottom-[calc(15px+var(--bottom-inset))] space-y-15">
        <PageDots count={introPages.length} current={currentIndex} />
        {currentIndex === introPages.length - 1 ? (
          <StartNow startController={startController} />
        ) : (
          <div class="h-50" />
        )}
      </div>
    </main>
  )
}

const TitlePanel = ({ page }: { page: IntroPage }) => (
  <div class="pointer-events-none absolute inset-x-0 top-0 flex h-[calc(100dvh/3.9)] min-h-126 flex-col items-center justify-center gap-10 rounded-b-50 bg-white/50 px-20 landscape:bg-white/80 pt-(--top-inset) text-center whitespace-pre-line">
    <h1 class="ps-8 text-24/29 font-bold text-black">{page.title}</h1>
    <p class="text-14/19 text-[#6f6f6f]">{page.description}</p>
  </div>
)

function StartNow({ startController }: { startController: AnimationControls }) {
  const navigation = useNavigation()
  return (
    <SlideAnimation
      position={1}
      itemCount={8}
      slideDirection="fromBottom"
      animationController={startController}
    >
      <button
        type="button"
        class="ink pointer-events-auto h-50 w-full rounded-30 bg-linear-to-r from-primary-container to-primary text-center text-22 font-bold text-white"
        onClick={() => navigation.replace(() => <PlumoraLogin />)}
      >
        Start Now
      </button>
    </SlideAnimation>
  )
}
