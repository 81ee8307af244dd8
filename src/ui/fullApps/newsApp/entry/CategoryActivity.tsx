import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { PressButton } from '@/toolkit/controls/PressButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/baseline-check'
import CircleIcon from '~icons/ic/baseline-circle'
import { MainActivity } from '../home/MainActivity'
import { categorylist, newsList } from '../shared/articles'
import { languagelist } from '../shared/languages'
import { NewsAppBar } from '../shared/NewsAppBar'
import { pictureFiles } from '../shared/pictures'
import { svgFolder } from '../shared/svgFolder'
import { showNewDialog } from './newDialog'

/** The icons of the categories, in the order of `categorylist`. */
const icons = [
  'sports.svg',
  'entertainment.svg',
  'political.svg',
  'technology.svg',
  'education.svg',
  'helath.svg', // sic
  'science.svg',
  'economy.svg',
]

// Preload the icons when the app starts, so that they are shown as soon as this page slides in.
for (const icon of icons) new Image().src = svgFolder + icon

/** The first pictures of the home page, which opens with the first category. */
const homePictures = newsList(1)
  .slice(0, 5)
  .map(({ imgurl }) => imgurl)

/** Asks the user to choose a topic. Every topic opens the same home page. */
export function CategoryActivity() {
  const navigation = useNavigation()
  useLanguageDialog()
  return (
    <Screen appBar={<NewsAppBar title="Choose Topic" leading={null} />}>
      <div class="scroll-y size-full">
        <div
          data-preload={pictureFiles(...homePictures)}
          class="mx-auto grid max-w-600 grid-cols-2 gap-20 px-25 pt-15 pb-[calc(15px+var(--bottom-inset))] sideways:grid-cols-4 sideways:gap-10 sideways:pt-8"
        >
          {categorylist.map(({ id, name }, index) => (
            <PressButton
              key={id}
              class="flex aspect-square flex-col gap-8 text-center"
              onPress={() => navigation.replace(() => <MainActivity />)}
            >
              <span class="flex min-h-0 grow items-center justify-center rounded-8 bg-white p-30 shadow-[0_0_5px_#7d8ceb80]">
                <img
                  src={svgFolder + icons[index]}
                  alt=""
                  class="aspect-square max-h-full w-full object-contain"
                />
              </span>
              <span class="title-medium font-bold text-secondary">{name}</span>
            </PressButton>
          ))}
        </div>
      </div>
    </Screen>
  )
}

/** Opens the language dialog once, together with the page. The selected language has no effect. */
function useLanguageDialog() {
  const navigation = useNavigation()
  const wait = useWait()
  useEffect(() => {
    wait(0).then(() => showNewDialog(navigation, 'Select Language', () => <LanguageChoice />))
  }, [])
}

function LanguageChoice() {
  const navigation = useNavigation()
  const selected = useSignal(2)
  return (
    <div class="px-24 pt-20">
      <h2 class="title-large pb-20 font-bold">Select Language</h2>
      {languagelist.map(({ id, name }) => (
        <button
          key={id}
          type="button"
          class={`dims flex w-full items-center gap-5 pb-20 text-16 ${id === selected.value ? 'font-bold text-primary' : ''}`}
          onClick={() => {
            selected.value = id
            navigation.pop()
          }}
        >
          <CircleIcon class="me-7 text-24 text-black" />
          <span class="grow">{name}</span>
          {id === selected.value && <CheckIcon class="text-24 text-[#00d285]" aria-label="Chosen" />}
        </button>
      ))}
    </div>
  )
}
