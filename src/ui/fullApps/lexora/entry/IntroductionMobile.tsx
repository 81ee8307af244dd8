import { Pager, type PagerModel, usePager } from '@/toolkit/controls/Pager'
import { bounceIn } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { homePictures } from '../courses/courses'
import { Dots } from '../shared/Dots'
import { LoginActivityMobile } from './LoginActivityMobile'

const contents = [
  {
    image: 'assets/images/fullApps/lexora/intro_a.svg',
    title: 'Welcome to Lexora',
    description: 'View the list of subjects and select the one you wish to study.',
  },
  {
    image: 'assets/images/fullApps/lexora/intro_b.svg',
    title: 'Anytime, Anywhere',
    description: 'Select your chapter from the list and get precise notes.',
  },
  {
    image: 'assets/images/fullApps/lexora/intro_c.svg',
    title: 'Ready to find Course?',
    description: 'Appear for a test and get a quick display of your marks.',
  },
] as const

export function IntroductionMobile() {
  useStatusBar('dark', '--background')
  const pager = usePager(contents.length)
  return (
    <Pager pager={pager} class="size-full overflow-hidden" label="Introduction">
      {(page) => <IntroductionPage page={page} pager={pager} />}
    </Pager>
  )
}

function IntroductionPage({ page, pager }: { page: number; pager: PagerModel }) {
  const navigation = useNavigation()
  const { image, title, description } = contents[page] as (typeof contents)[number]
  const isLast = pager.page.value === contents.length - 1
  const showNext = () => {
    if (isLast) navigation.replace(() => <LoginActivityMobile />)
    else pager.next(100, bounceIn)
  }
  return (
    <div
      data-preload={homePictures}
      class="flex size-full flex-col px-column-20 pt-[min(78px,8.5dvh)] sideways:flex-row sideways:items-center sideways:gap-40 sideways:px-60 sideways:pt-0"
    >
      <div class="sideways:w-1/2 sideways:shrink-0">
        <h1 class="text-28/34">{title}</h1>
        <p class="mt-20 text-18/25 text-on-surface">{description}</p>
        <button
          type="button"
          class="ink accent-gradient mt-30 block h-48 w-176 rounded-5 text-center text-18 text-white"
          onClick={showNext}
        >
          {isLast ? 'Get Started' : 'Next'}
        </button>
        <div class="my-30">
          <Dots count={contents.length} current={pager.page.value} />
        </div>
      </div>
      <img
        src={image}
        alt=""
        class="min-h-0 w-full min-w-0 grow object-contain pb-[calc(16px+var(--bottom-inset))] sideways:h-[85dvh] sideways:pb-0"
      />
    </div>
  )
}
