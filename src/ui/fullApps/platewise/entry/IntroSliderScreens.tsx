import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Picture, pictureFiles } from '../shared/pictures'
import { LoginHomePage } from './LoginHomePage'

interface Slide {
  title: string
  text: string
  picture: string
  /** Colours of the background's gradient, from top to bottom. */
  background: string
  shadow: string
  /** Colour that tints the white button towards its bottom. */
  tint: string
  textColor: string
}

const slides: readonly Slide[] = [
  {
    title: 'Best Food &\nExtreme Delivery',
    text: 'Drink,Food & Enjoy With Your Family',
    picture: 'intro_1',
    background: '#fedd8c, #f7c361, #f7b53e',
    shadow: '#c8973c',
    tint: '#f7b53e52',
    textColor: '#5f2d00',
  },
  {
    title: 'Best Delivery',
    text: "We can Send Everywhere! Time or Distance can't stop us.",
    picture: 'intro_2',
    background: '#ef89a0, #f892a9, #e27996',
    shadow: '#dc6472',
    tint: '#e2799652',
    textColor: '#5e1428',
  },
  {
    title: 'Arrange Now',
    text: 'You can still collect your parcels today',
    picture: 'intro_3',
    background: '#3dc6b5, #44cfc0, #38a7a6',
    shadow: '#35939fbf',
    tint: '#38a7a652',
    textColor: '#063c3a',
  },
]

/** The introduction: three slides, each with its own colours. */
export function IntroSliderScreens() {
  useStatusBar('light')
  const navigation = useNavigation()
  const pager = usePager(slides.length)
  const currentPage = pager.page.value
  const next = () => {
    if (currentPage === slides.length - 1) navigation.replace(() => <LoginHomePage />)
    else pager.jump(currentPage + 1)
  }
  return (
    <main
      class="relative size-full overflow-hidden border-x-0 font-poppins"
      data-preload={pictureFiles('welcome')}
    >
      {slides.map((slide, index) => (
        <SlideBackground key={index} slide={slide} shown={index === currentPage} />
      ))}
      <Pager pager={pager} class="size-full" label="Introduction">
        {(index) => <SlideTexts slide={slides[index] as Slide} />}
      </Pager>
      <NextButton slide={slides[currentPage] as Slide} onTap={next} />
    </main>
  )
}

/** The background and picture of a slide. Rendered for all slides, but only the current one is shown. */
const SlideBackground = ({
  slide: { background, picture, shadow },
  shown,
}: {
  slide: Slide
  shown: boolean
}) => (
  <div
    class={`absolute inset-0 transition-opacity duration-250 ${shown ? '' : 'opacity-0'}`}
    style={`background:linear-gradient(${background})`}
  >
    <div
      class="h-[calc(100dvh/1.6)] overflow-hidden rounded-b-80 landscape:h-full landscape:w-1/2 landscape:rounded-b-none landscape:rounded-e-80"
      style={`box-shadow:0 10px 24px ${shadow}`}
    >
      <Picture name={picture} class="size-full" />
    </div>
  </div>
)

const SlideTexts = ({ slide: { title, text, textColor } }: { slide: Slide }) => (
  <div
    class="flex size-full flex-col items-center justify-center gap-8 px-30 pt-[calc(100dvh/2.1)] text-center landscape:ps-[calc(50vw+30px)] landscape:pt-0 landscape:pb-[calc(86px+var(--bottom-inset))] text-balance"
    style={`color:${textColor}`}
  >
    <h1 class="text-30/38 whitespace-pre-line">{title}</h1>
    <p class="text-16/23">{text}</p>
  </div>
)

const NextButton = ({ slide: { tint, textColor }, onTap }: { slide: Slide; onTap: () => void }) => (
  <button
    type="button"
    class="ink absolute start-16 end-[max(16px,var(--end-inset))] landscape:start-[calc(50vw+16px)] mx-auto max-w-480 bottom-[calc(16px+var(--bottom-inset))] h-70 rounded-18 bg-white text-center text-20 font-bold elevation-10"
    style={`color:${textColor};background-image:linear-gradient(#fff, ${tint} 200%)`}
    onClick={onTap}
  >
    Next
  </button>
)
