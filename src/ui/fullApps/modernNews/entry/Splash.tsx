import { type ReadonlySignal, useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useHiddenStatusBar } from '@/toolkit/pages/statusBar'
import { recentNewsList } from '../news/articles'
import { breakingNewsList } from '../news/breakingNews'
import { imagePath } from '../news/News'
import { hasSeenIntro } from '../session'
import { IntroSliderScreen, slideList } from './IntroSliderScreen'
import {
  blurredPictureMoves,
  iconMoves,
  OPENING_MS,
  panelMoves,
  pictureMoves,
  titleMoves,
  typedTagLine,
} from './opening'

/** Returns the first pictures on the next page. They are preloaded during the opening animation. */
const nextPictures = () =>
  hasSeenIntro.value
    ? [...breakingNewsList, ...recentNewsList.slice(0, 4)].map(({ image }) => image)
    : slideList.map(({ picture }) => picture)

export function Splash() {
  useHiddenStatusBar()
  const navigation = useNavigation()
  const opening = useAnimation(OPENING_MS)
  useEffect(() => {
    for (const picture of nextPictures()) new Image().src = `${imagePath}${picture}`
    opening
      .forward()
      .then(() => navigation.replace(hasSeenIntro.value ? '/home' : () => <IntroSliderScreen />))
  }, [])
  const animated = (moves: (progress: number) => string) => useComputed(() => moves(opening.progress.value))
  return (
    <main class="relative size-full overflow-clip border-x-0">
      <Picture file="read.png" class="origin-bottom" style={animated(pictureMoves)} />
      {/* The padding places the text over the newspaper in the blurred picture, where the background is plainest. */}
      <div
        class="absolute inset-x-0 bottom-0 isolate flex h-[calc(100dvh/1.35)] flex-col items-center gap-4 overflow-clip rounded-tr-[280px] pt-[calc(27dvh-55px)]"
        style={animated(panelMoves)}
      >
        {/* A pre-blurred picture is cheap to move, while a blurred backdrop would be rendered again in every frame. */}
        <Picture file="readFrosted.jpg" class="-z-1" style={animated(blurredPictureMoves)} />
        <div class="absolute inset-0 -z-1 bg-white/40" />
        <img src={`${imagePath}splash_Icon.png`} alt="" class="h-60" style={animated(iconMoves)} />
        <img src={`${imagePath}NEWs.png`} alt="NEWs" class="h-45" style={animated(titleMoves)} />
        <p class="headline-small h-32 whitespace-pre text-[#5c5c5c]">{animated(typedTagLine)}</p>
      </div>
    </main>
  )
}

interface PictureProps {
  file: string
  class: string
  style: ReadonlySignal<string>
}

const Picture = ({ file, class: className, style }: PictureProps) => (
  <img
    src={`${imagePath}${file}`}
    alt=""
    class={`absolute inset-x-0 bottom-0 h-dvh w-full object-cover object-[50%_60%] will-change-transform ${className}`}
    style={style}
  />
)
