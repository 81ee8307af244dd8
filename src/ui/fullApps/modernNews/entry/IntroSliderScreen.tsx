import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { type TextKey, text } from '../language/texts'
import { imagePath } from '../news/News'
import { hasSeenIntro } from '../session'
import { usePageStatusBar } from '../shared/NewsPage'
import { Login } from '../signIn/Login'
import { SwayingCircles } from './SwayingCircles'

interface Slide {
  title: TextKey
  description: TextKey
  picture: string
}

export const slideList: readonly Slide[] = [
  { title: 'wel_title1', description: 'wel_des1', picture: 'uptodate_intro.png' },
  { title: 'wel_title2', description: 'wel_des2', picture: 'bookmark_share.png' },
  { title: 'wel_title3', description: 'wel_des3', picture: 'new_categories.png' },
]

export function IntroSliderScreen() {
  usePageStatusBar()
  const navigation = useNavigation()
  const pager = usePager(slideList.length)
  const leave = () => {
    hasSeenIntro.value = true
    navigation.replace(() => <Login />)
  }
  return (
    <main class="relative size-full overflow-clip border-x-0">
      <SwayingCircles />
      <Pager pager={pager} class="size-full" label="What the app does">
        {(index) => <SlideCard {...(slideList[index] as Slide)} />}
      </Pager>
      <PageIndicator page={pager.page.value} />
      <ForwardButton shown={pager.page.value === slideList.length - 1} onTap={leave} />
    </main>
  )
}

const SlideCard = ({ title, description, picture }: Slide) => (
  <section class="flex size-full flex-col items-center justify-center rounded-20 bg-white/60 px-30 pt-[7dvh] text-center dark:bg-[#5c5c5c]/60">
    <h1 class="text-25/32 font-semibold">{text(title)}</h1>
    <img
      src={`${imagePath}${picture}`}
      alt=""
      class="floats h-[45dvh] max-w-[calc(100%+40px)] object-contain"
    />
    <p class="max-w-340 text-19/27 text-balance">{text(description)}</p>
  </section>
)

/** The page indicator: a faint dot for each slide, and a solid dot that moves onto the current slide's dot. */
const PageIndicator = ({ page }: { page: number }) => (
  <div class="pointer-events-none absolute bottom-0 left-1/2 flex h-[10dvh] w-[min(12.5vw,60px)] -translate-x-1/2 items-center justify-between">
    {slideList.map(({ title }) => (
      <span key={title} class="size-10 rounded-full bg-primary/30" />
    ))}
    <span
      class="absolute size-10 rounded-full bg-primary transition-[left] duration-300 ease-in-out"
      style={{ left: `calc((100% - 10px) * ${page / (slideList.length - 1)})` }}
    />
  </div>
)

const ForwardButton = ({ shown, onTap }: { shown: boolean; onTap: () => void }) => (
  <button
    type="button"
    aria-label="Forward"
    inert={!shown}
    class={`absolute end-[max(16px,var(--end-inset))] bottom-[calc(16px+var(--bottom-inset))] rounded-full transition-transform duration-400 ease-in-out ${shown ? '' : 'scale-0'}`}
    onClick={onTap}
  >
    <span class="ink flex size-56 items-center justify-center rounded-full bg-primary text-24 text-white elevation-6">
      <ForwardIcon class="rtl:-scale-x-100" />
    </span>
  </button>
)
