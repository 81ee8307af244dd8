import { Pager, usePager } from '@/toolkit/controls/Pager'
import { bounceIn, easeIn } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { SlideIn, useEntrance } from '../shared/entrance'
import { getImagePath } from '../shared/getImagePath'
import { Page } from '../shared/Page'
import { PageDots } from '../shared/PageDots'

const slides = [
  {
    picture: 'onboarding_1.jpg',
    gradient: 'from-[#75918a] via-[#7b9890] to-[#92b2a8]',
    text: 'find the right \n workout for what \n you need.',
  },
  {
    picture: 'onboarding_2.jpg',
    gradient: 'from-[#d4a569] via-[#e4b474] to-[#fcca85] to-70%',
    text: 'Make suitable \n workouts and great \n result.',
  },
  {
    picture: 'onboarding_3.jpg',
    gradient: 'from-[#a89eb8] via-[#bbb1cb] to-[#d3c7e2] to-70%',
    text: "let's do  a workout\n and live  healthy \n with us.",
  },
] as const
type Slide = (typeof slides)[number]

/** Pictures slide in from the top, texts and button from the bottom. "Next" skips all remaining slides. */
export function IntroSlider() {
  const navigation = useNavigation()
  const pager = usePager(slides.length)
  const entrance = useEntrance(800)
  return (
    <Page>
      <Pager pager={pager} class="edge-to-edge h-full overflow-hidden" label="What the app does">
        {(page) => (
          <div class="landscape:flex">
            <SlideIn entrance={entrance} y={-2} curve={bounceIn} class="landscape:w-1/2">
              <SlidePicture {...(slides[page] as Slide)} />
            </SlideIn>
            <SlideIn
              entrance={entrance}
              y={2}
              curve={easeIn}
              class="landscape:w-1/2 landscape:pe-(--end-inset)"
            >
              <h1 class="px-15 py-[min(25px,2.5dvh)] text-center text-[min(30px,3.2dvh,7.3vw)]/[1.3] whitespace-pre-wrap landscape:pt-[20dvh] landscape:text-[min(30px,7dvh)]">
                {slides[page]?.text}
              </h1>
            </SlideIn>
          </div>
        )}
      </Pager>
      {/* The dots have white outlines, so that they stay visible while the text slides up behind them. */}
      <PageDots
        pager={pager}
        class="absolute inset-x-0 bottom-[calc(max(12dvh,88px)+var(--bottom-inset))] landscape:start-1/2 landscape:bottom-[calc(25dvh+var(--bottom-inset))]"
        dotClass="bg-grey outline-4 outline-white aria-[current=true]:bg-primary"
      />
      <SlideIn
        entrance={entrance}
        y={2}
        curve={bounceIn}
        class="absolute inset-x-0 bottom-[calc(25px+var(--bottom-inset))] flex justify-center landscape:start-1/2"
      >
        <CustomRoundedButton
          title="Next"
          class="h-[6dvh] w-[85%] max-w-(--form)"
          onTap={() => navigation.push('yourself')}
        />
      </SlideIn>
    </Page>
  )
}

/**
 * A slide's picture. On wide screens, `gradient` extends the picture's background: enlarging the picture
 * itself would crop the person's feet.
 */
const SlidePicture = ({ picture, gradient }: Slide) => (
  <div class={`h-[65dvh] bg-linear-to-b landscape:h-dvh ${gradient}`}>
    <img
      src={getImagePath(picture)}
      alt=""
      class="mx-auto size-full object-cover object-[50%_20%] min-[600px]:w-auto min-[600px]:max-w-full min-[600px]:mask-x-from-90%"
    />
  </div>
)
