import { useRef } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { pictureFiles } from '../shared/pictures'
import { svgFolder } from '../shared/svgFolder'
import { LoginPage } from './LoginPage'
import { showNewDialog } from './newDialog'

const slides = [
  {
    picture: 'intro_a.svg',
    title: 'Real time updates',
    text: "We'll deliver the best stories and ideas on the topics you care about most straight to your homepage,app or inbox...", // sic
  },
  {
    picture: 'intro_b.svg',
    title: 'Breaking News',
    text: 'Update the most accurate news of everythings you are interested in', // sic
  },
  {
    picture: 'intro_c.svg',
    title: 'Watch Anywhere',
    text: 'Keep up with the latest news anytime, anywhere',
  },
] as const

export function IntroSliderActivity() {
  useStatusBar('light', '#5b81e8')
  const navigation = useNavigation()
  const pager = usePager(slides.length)
  const isLast = pager.page.value === slides.length - 1
  const askOnce = useAskOnce()
  return (
    <div class="flex size-full flex-col bg-[#5b81e8] pt-(--top-inset) pb-(--bottom-inset) text-center text-white">
      <Pager
        pager={pager}
        overscroll={0}
        class="min-h-0 grow overflow-hidden"
        onPage={(page) => page === slides.length - 1 && askOnce()}
      >
        {(page) => <Slide {...(slides[page] as (typeof slides)[number])} />}
      </Pager>
      <div class="flex h-12 items-center justify-center">
        {slides.map(({ title }, index) => (
          <span
            key={title}
            class={`mx-5 size-12 rounded-full bg-white transition duration-150 ${index === pager.page.value ? '' : 'scale-[0.83] opacity-50'}`}
          />
        ))}
      </div>
      <button
        type="button"
        data-preload={pictureFiles('login')}
        class={`ink title-medium mx-12 mt-[min(40px,4dvh)] mb-20 rounded-10 bg-secondary py-13 text-center font-bold transition-opacity duration-300 ease-[linear] ${isLast ? '' : 'opacity-0'}`}
        onClick={() => navigation.replace(() => <LoginPage />)}
      >
        Get Started
      </button>
    </div>
  )
}

const Slide = ({ picture, title, text }: (typeof slides)[number]) => (
  <div class="flex size-full flex-col items-center justify-center gap-[min(50px,5dvh)] py-10">
    <h1 class="headline-small font-bold">{title}</h1>
    <img src={svgFolder + picture} alt="" class="max-h-[45dvh] min-h-0 max-w-[90%] min-[700px]:h-[45dvh]" />
    <p class="min-h-63 px-15 text-16/21 tracking-[0.5px] text-balance">{text}</p>
  </div>
)

/** Returns a function that opens the notification dialog only once, even if the user returns to the last slide. */
function useAskOnce() {
  const navigation = useNavigation()
  const asked = useRef(false)
  return () => {
    if (asked.current) return
    asked.current = true
    showNewDialog(navigation, 'Notification', () => <NotificationQuestion />)
  }
}

function NotificationQuestion() {
  const navigation = useNavigation()
  return (
    <div class="p-24 pb-8">
      <h2 class="title-large pb-16 font-bold">Notification</h2>
      <p class="body-large text-on-background">"World News" would like to send you Notification</p>
      <div class="flex justify-end gap-8 pt-20 font-bold text-secondary">
        {['No', 'Yes'].map((answer) => (
          <button
            key={answer}
            type="button"
            class="ink min-w-64 rounded-4 py-10 text-center"
            onClick={() => navigation.pop()}
          >
            {answer}
          </button>
        ))}
      </div>
    </div>
  )
}
