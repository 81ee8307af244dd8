import { useRef } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { AppButton } from '../shared/AppButton'
import { imagePath } from '../shared/RoundedImageView'

const slides = [
  { picture: 'hotel_10.jpg', title: 'Travel Safety, Comfortability &  Easily' }, // sic
  { picture: 'hotel_11.jpg', title: 'Find the best hotel for you vacation' }, // sic
  { picture: 'hotel_12.jpg', title: "Let's  discover the word with us" }, // sic
]
const description =
  'Lorem ipsum dolor sit amet, consectetuer adipiscing elit. Aenean commodo ligula eget dolor. Aenean massa. Cum sociis natoque penatibus et magnis dis parturient montes, nascetur ridiculus mus.'

export function IntroSliderScreen() {
  useStatusBar('light')
  const navigation = useNavigation()
  const pager = usePager(slides.length)
  /** Counts the taps on "Next". Swipes don't count, so the first tap leads to the second slide even from the third. */
  const nextCount = useRef(0)
  const next = () => {
    nextCount.current += 1
    if (nextCount.current < 2) pager.go(nextCount.current)
    else navigation.push('/signInScreen')
  }
  return (
    <main class="relative flex size-full flex-col">
      {/* Keeps the status bar readable over the bright pictures. */}
      <div class="pointer-events-none absolute inset-x-0 top-0 z-1 h-[calc(var(--top-inset)*2)] bg-linear-to-b from-black/50" />
      <Pager pager={pager} class="edge-to-edge h-4/5 overflow-hidden" label="What the app does">
        {(index) => <Slide {...(slides[index] as (typeof slides)[number])} />}
      </Pager>
      <div class="flex flex-col gap-20 px-30 short:gap-10 sideways:flex-row-reverse">
        <AppButton text="Next" onTap={next} />
        <AppButton text="Skip" light onTap={() => navigation.push('/signInScreen')} />
      </div>
    </main>
  )
}

const Slide = ({ picture, title }: { picture: string; title: string }) => (
  <div class="flex size-full flex-col sideways:flex-row sideways:items-center">
    <img
      src={`${imagePath}${picture}`}
      alt=""
      class="min-h-0 w-full grow object-cover sideways:h-full sideways:w-1/2"
    />
    <div class="safe-sides space-y-10 border-s-0 p-20">
      <h1 class="text-30/39 font-bold whitespace-pre-wrap">{title}</h1>
      <p>{description}</p>
    </div>
  </div>
)
