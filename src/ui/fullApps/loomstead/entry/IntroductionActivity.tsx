import { Pager, usePager } from '@/toolkit/controls/Pager'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { useEntrance } from '../shared/entrance'
import { Picture, pictureFiles } from '../shared/pictures'
import { LoginActivity } from './LoginActivity'

interface IntroductionModel {
  picture: string
  title: string
  desc: string
}

const introductionList: readonly IntroductionModel[] = [
  {
    picture: 'intro_1',
    title: 'Office\nFurniture',
    desc: 'Chair with minimal style and modern Wooden and plastic material',
  },
  {
    picture: 'intro_2',
    title: 'Relaxing\nFurniture',
    desc: 'Roof light and lamps we have wide range In all colors and lamps also available',
  },
  {
    picture: 'intro_3',
    title: 'Home\nFurniture',
    desc: 'Stylish round shape couch is comfortable Also available in multiple colors',
  },
]

/** The introduction: three pictures to swipe through. With each one, the texts and buttons below it slide in again. */
export function IntroductionActivity() {
  useStatusBar('light')
  const navigation = useNavigation()
  const { slide, replay } = useEntrance(8, 1000)
  const pager = usePager(introductionList.length)
  const currentIndex = pager.page.value
  const { title, desc } = introductionList[currentIndex] as IntroductionModel

  const leave = () => navigation.replace(() => <LoginActivity />)
  const next = () => (currentIndex === introductionList.length - 1 ? leave() : pager.jump(currentIndex + 1))

  return (
    <main class="relative size-full" data-preload={pictureFiles('welcome')}>
      <Pager
        pager={pager}
        class="edge-to-edge h-full overflow-hidden"
        overscroll={0}
        label="Introduction"
        onPage={replay}
      >
        {(index) => (
          <Picture
            name={(introductionList[index] as IntroductionModel).picture}
            class="h-[calc(100dvh/1.5)] w-full landscape:h-dvh landscape:w-1/2"
          />
        )}
      </Pager>
      {/* Touches outside the buttons pass through to the pager, so that the user can swipe over the texts, too. */}
      <section class="pointer-events-none absolute inset-x-0 bottom-0 -me-(--end-inset) flex h-[calc(100dvh/3)] flex-col justify-between bg-background px-column-20 pt-20 pb-[calc(2dvh+var(--bottom-inset))] landscape:start-1/2 landscape:h-full landscape:ps-30 landscape:pe-[calc(30px+var(--end-inset))] landscape:py-[16dvh]">
        <div>
          <SlideAnimation {...slide(currentIndex + 1, 'fromRight')}>
            <h1 class="text-30/36 font-bold whitespace-pre-line text-heading">{title}</h1>
          </SlideAnimation>
          <SlideAnimation {...slide(currentIndex + 2, 'fromRight')} class="pt-10">
            <p class="text-16/22 text-quiet">{desc}</p>
          </SlideAnimation>
        </div>
        <div class="flex items-center justify-between">
          <SlideAnimation {...slide(currentIndex + 3, 'fromRight')}>
            <PageDots currentIndex={currentIndex} />
          </SlideAnimation>
          <SlideAnimation {...slide(currentIndex + 4, 'fromRight')} class="flex items-center gap-10">
            <SlideAnimation {...slide(currentIndex + 4, 'fromRight')}>
              <button
                type="button"
                class="ink pointer-events-auto h-44 rounded-5 px-16 text-16 text-quiet"
                onClick={leave}
              >
                Skip
              </button>
            </SlideAnimation>
            <SlideAnimation {...slide(currentIndex + 5, 'fromRight')}>
              <button
                type="button"
                class="ink pointer-events-auto h-44 rounded-5 bg-primary px-26 text-16 font-medium text-white"
                onClick={next}
              >
                Next
              </button>
            </SlideAnimation>
          </SlideAnimation>
        </div>
      </section>
    </main>
  )
}

const PageDots = ({ currentIndex }: { currentIndex: number }) => (
  <div class="flex h-12 items-center gap-8">
    {introductionList.map(({ title }, index) => (
      <span
        key={title}
        class={`rounded-full ${index === currentIndex ? 'size-12 bg-primary' : 'size-8 bg-secondary'}`}
      />
    ))}
  </div>
)
