import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { MainActivity } from '../home/MainActivity'
import { homeList } from '../session/homeList'
import { type CategoryModel, categoryList, toggleInterest } from '../shared/categoryList'
import { Icon } from '../shared/Icon'
import { MainButton } from '../shared/MainButton'
import { Picture, pictureFiles } from '../shared/pictures'

/** Pictures to preload for the home tab, which at first shows the last three cards of the stack. */
const firstCards = pictureFiles(...homeList.slice(-3))

/** Asks for the user's interests. */
export function CategoryActivity() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  const enter = () => navigation.replace(() => <MainActivity />)
  return (
    <main class="scroll-y flex size-full flex-col pt-[max(calc(100dvh/18.3),var(--top-inset))] pb-(--bottom-inset) text-center text-quiet">
      <h1 class="font-heading text-24/29">How can we help you?</h1>
      <p class="text-16/22">Choose as many as you like</p>
      <div class="mx-column-10 mt-10 grid min-h-[calc(100dvh/1.412)] shrink-0 grid-cols-2 content-start">
        {categoryList.map((category, index) => (
          <CategoryTile key={category.name} category={category} onTap={() => toggleInterest(index)} />
        ))}
      </div>
      <div class="px-column-[calc(100vw/12)]">
        <MainButton preload={firstCards} class="w-full rounded-30" onTap={enter}>
          {'Get Started '}
        </MainButton>
        <button
          type="button"
          data-preload={firstCards}
          class="ink my-5 h-44 rounded-22 px-20 text-center font-heading text-18 uppercase"
          onClick={enter}
        >
          Skip
        </button>
      </div>
    </main>
  )
}

const CategoryTile = ({ category, onTap }: { category: CategoryModel; onTap: () => void }) => (
  <button
    type="button"
    aria-label={category.name}
    aria-pressed={category.selected.value}
    class="ink relative m-5 aspect-[1.3] rounded-18 text-white"
    onClick={onTap}
  >
    <Picture name={category.picture} class="absolute inset-0" />
    <span class="absolute inset-0 bg-black/20" />
    <span class="absolute inset-0 bg-linear-to-b from-transparent from-50% to-black/50" />
    <span class="absolute inset-0 flex items-center justify-center ps-10 pe-20 text-center font-heading text-22/27 font-bold">
      {category.name}
    </span>
    {category.selected.value && <Icon name="seleted.svg" class="absolute end-12 top-12 size-24" />}
  </button>
)
