import { Pager, type PagerModel, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { PageMarks } from '../shared/PageMarks'
import { Picture, pictureFiles } from '../shared/pictures'
import { BaskettaSignupMain } from './BaskettaSignupMain'

interface Slide {
  image: string
  title: string
  description: string
  /** Background colour of the slide and of the bar below it. */
  color: string
}

const slideList: readonly Slide[] = [
  {
    image: 'intro_1',
    title: 'Exiting Offers', // sic
    description: 'Get new offers and great deals everyday every hours',
    color: '#52c462',
  },
  {
    image: 'intro_2',
    title: 'Shop Your Daily Needs',
    description: "You won't find it cheaper anywhere else then Basketta",
    color: '#fb5568',
  },
  {
    image: 'intro_3',
    title: '1000+ Products',
    description: 'Shop and get delivery at your time and convience', // sic
    color: '#fea142',
  },
]
const slideAt = (page: number) => slideList[page] as Slide

export function BaskettaOnboarding() {
  useStatusBar('light')
  const pager = usePager(slideList.length)
  return (
    <Screen bottomBar={<SkipOrNext pager={pager} />}>
      <Pager pager={pager} class="edge-to-edge h-full overflow-hidden" overscroll={0} label="Introduction">
        {(page) => (
          <div class="size-full" style={`background:${slideAt(page).color}`}>
            <Picture
              name={slideAt(page).image}
              class="size-full object-[50%_55%] short:object-[50%_6%] landscape:w-1/2 landscape:object-[50%_30%]"
            />
            <SlideTexts pager={pager} />
          </div>
        )}
      </Pager>
      <PageMarks
        pager={pager}
        class="inset-x-0 top-[calc(100dvh/1.3)] justify-center short:top-[calc(100dvh/1.4)] landscape:start-1/2"
        markClass="bg-on-primary/50 aria-[current=true]:w-25 aria-[current=true]:bg-on-primary"
      />
    </Screen>
  )
}

/** Title and description of the slide nearest to the centre. During a swipe, both visible slides show the same text. */
function SlideTexts({ pager }: { pager: PagerModel }) {
  const { title, description } = slideAt(pager.page.value)
  return (
    <div class="absolute inset-x-30 top-[calc(100dvh/1.8)] pt-45 text-center text-on-primary short:top-[10dvh] short:pt-20 landscape:start-[calc(50%+30px)] landscape:end-[calc(30px+var(--end-inset))] landscape:top-[30dvh] landscape:pt-0">
      <h1 class="headline-small text-center">{title}</h1>
      <p class="title-medium pt-20 text-center text-balance text-on-primary/75 short:pt-10 landscape:text-on-primary">
        {description}
      </p>
    </div>
  )
}

function SkipOrNext({ pager }: { pager: PagerModel }) {
  const navigation = useNavigation()
  const page = pager.page.value
  const leave = () => navigation.replace(() => <BaskettaSignupMain />)
  const isLast = page === slideList.length - 1
  const button = 'ink title-large rounded-4 p-10 text-on-primary'
  return (
    <div
      class="edge-to-edge safe-sides box-content flex h-[calc(100dvh/12)] items-center justify-between pb-(--bottom-inset)"
      style={`background:${slideAt(page).color}`}
      data-preload={pictureFiles('welcome')}
    >
      <button type="button" class={button} onClick={leave}>
        Skip
      </button>
      <button type="button" class={button} onClick={() => (isLast ? leave() : pager.jump(page + 1))}>
        Next
      </button>
    </div>
  )
}
