import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { OpacityAnimation, ShowUp } from '../shared/entrances'
import { RoundPicture } from '../shared/RoundPicture'
import { LoginContent } from './LoginContent'

interface Welcome {
  title: string
  image: string
  description: string
}

const pages: readonly Welcome[] = [
  {
    title: 'Search your job',
    image: 'onbo_a.jpg',
    description: 'Figure out your top five priorities whether it is company culture ,salary.', // sic
  },
  {
    title: 'Browse jobs list',
    image: 'onbo_b.jpg',
    description: 'Our job list include several industries, so you can find the best job for you.', // sic
  },
  {
    title: 'Apply to best jobs',
    image: 'onbo_c.jpg',
    description: 'You can apply to your desirable jobs very quickly ans easily with ease', // sic
  },
  {
    title: 'Make your career',
    image: 'onbo_d.jpg',
    description: 'We help you find your dream job based on your skillset, location, demand',
  },
]

/**
 * The introduction. Only a swipe leads to the next page: all buttons, even "Next", open the login page. Swiping back to
 * a page replays its entrance animation.
 */
export function WelcomePage() {
  useStatusBar('light', '--background')
  const pager = usePager(pages.length)
  return (
    <Pager pager={pager} offscreenPageLimit={0} class="size-full overflow-hidden" label="What the app does">
      {(index) => <Page {...(pages[index] as Welcome)} index={index} />}
    </Pager>
  )
}

function Page({ title, image, description, index }: Welcome & { index: number }) {
  const navigation = useNavigation()
  const signIn = () => navigation.replace(() => <LoginContent />)
  const isLast = index === pages.length - 1
  return (
    <section class="scroll-y flex size-full flex-col items-center px-column-20 text-center">
      <OpacityAnimation delay={500} class="mt-auto pt-(--top-inset)">
        <RoundPicture name={image} class="size-200 bg-primary sideways:size-110" />
      </OpacityAnimation>
      <ShowUp delay={300} class="mt-50 sideways:mt-12">
        <h1 class="text-26 font-bold">{title}</h1>
        <p class="mt-10 text-18 text-on-secondary sideways:mt-4">{description}</p>
      </ShowUp>
      <PageDots current={index} />
      <div class="mt-auto mb-[calc(30px+var(--bottom-inset))] flex w-full shrink-0 items-center justify-between sideways:mb-16">
        {!isLast && (
          <button
            type="button"
            class="ink -ms-12 rounded-12 p-12 text-18 font-bold text-on-secondary"
            onClick={signIn}
          >
            <ShowUp delay={300}>Skip</ShowUp>
          </button>
        )}
        <button
          type="button"
          class={`ink ms-auto h-60 rounded-20 bg-primary text-center text-18 font-bold ${isLast ? 'me-auto w-320' : 'w-180'}`}
          onClick={signIn}
        >
          <ShowUp delay={300}>{isLast ? 'Explore' : 'Next'}</ShowUp>
        </button>
      </div>
    </section>
  )
}

const PageDots = ({ current }: { current: number }) => (
  <div class="mt-50 flex gap-5 sideways:mt-12" aria-hidden="true">
    {pages.map(({ title }, index) => (
      <span
        key={title}
        class={`h-8 rounded-8 ${index === current ? 'w-25 bg-primary' : 'w-8 bg-secondary/60'}`}
      />
    ))}
  </div>
)
