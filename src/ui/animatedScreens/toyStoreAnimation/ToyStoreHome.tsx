import './toyStore.css'
import { type Signal, useComputed, useModel, useSignal, useSignalEffect } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { CartPanel } from './CartPanel'
import { DetailPage } from './DetailPage'
import { Picture } from './pictures'
import { ToyController } from './ToyController'
import { categories, type ToyModel, toylists } from './toys'

/** A shop with toys in five categories. A toy flies into the cart when it is added; dragging the cart up opens it. */
export function ToyStoreHome() {
  useStatusBar('dark')
  const toyController = useModel(ToyController)
  const selectedIndex = useSignal(0)
  return (
    <main class="relative size-full overflow-clip border-x-0">
      <ToyPager toyController={toyController} selectedIndex={selectedIndex} />
      <CategoryStrip selectedIndex={selectedIndex} />
      <CartPanel toyController={toyController} />
    </main>
  )
}

const CategoryStrip = ({ selectedIndex }: { selectedIndex: Signal<number> }) => (
  <header class="safe-sides absolute inset-x-0 top-0 bg-white pt-(--top-inset) elevation-1">
    <TabStrip
      tabs={categories}
      chosen={selectedIndex}
      class="h-[calc(56px+1dvh)] items-center px-4"
      tabClass="h-48 rounded-24 px-12 text-17 font-bold text-[#757575] transition-colors aria-selected:text-black"
      lineClass="hidden"
      label="Categories"
    />
  </header>
)

interface ToyPagerProps {
  toyController: ToyController
  selectedIndex: Signal<number>
}

/** A page of toys for each category. When the cart opens, it pushes the pages up, so that it doesn't cover them. */
function ToyPager({ toyController, selectedIndex }: ToyPagerProps) {
  const pager = usePager(categories.length)
  const shownCategories = useSignal(categories.map((_, page) => page))
  // A tap on a tab doesn't turn the page, but shows that category's toys on the current page. Once the user swipes to
  // another page, the page left behind shows its own toys again.
  useSignalEffect(() => {
    if (pager.moving.value) return
    const current = pager.page.value
    const selected = selectedIndex.value
    shownCategories.value = categories.map((_, page) => (page === current ? selected : page))
  })
  return (
    <Pager
      pager={pager}
      class={`absolute! inset-x-0 top-11 h-[calc(106dvh-136px)] transition-transform duration-500 ease-linear ${
        toyController.homeState.value === 'cart' ? '-translate-y-[calc(91dvh-205px)]' : ''
      }`}
      onPage={(page) => {
        selectedIndex.value = page
      }}
      label="Toys"
    >
      {(page) => <ToyGrid shownCategories={shownCategories} page={page} toyController={toyController} />}
    </Pager>
  )
}

interface ToyGridProps {
  shownCategories: Signal<number[]>
  page: number
  toyController: ToyController
}

function ToyGrid({ shownCategories, page, toyController }: ToyGridProps) {
  // Render only the toys in view at first, and the rest page by page after the screen has slid in.
  const limit = useSignal(page ? 0 : 6)
  const wait = useWait()
  useEffect(() => {
    wait(500 + 250 * page).then(() => {
      limit.value = Number.POSITIVE_INFINITY
    })
  }, [])
  const toys = useComputed(() => toylists[shownCategories.value[page] ?? 0]?.slice(0, limit.value) ?? [])
  return (
    <div class="safe-sides scroll-y grid h-full grid-cols-2 content-start min-[700px]:grid-cols-4 sideways:grid-cols-5 gap-10 px-10 pt-[calc(56px+1dvh+var(--top-inset))] pb-10">
      {toys.value.map((toy) => (
        <ToyCell key={toy.id} toy={toy} onAddToCart={() => toyController.addToyToCart(toy)} />
      ))}
    </div>
  )
}

function ToyCell({ toy, onAddToCart }: { toy: ToyModel; onAddToCart: () => void }) {
  const navigation = useNavigation()
  const open = () =>
    navigation.push(() => <DetailPage toy={toy} onAddToCart={onAddToCart} />, {
      animation: 'fade',
      duration: 500,
    })
  return (
    <button
      type="button"
      class="@container relative flex aspect-3/4 flex-col items-center rounded-20 bg-white text-start"
      onClick={open}
    >
      <span
        class="mt-[16cqw] block size-[max(130px,68cqw)] overflow-hidden sideways:size-[68cqw] rounded-12"
        data-shared={toy.id}
      >
        <Picture name={toy.picture} class="size-full object-fill" />
      </span>
      <span class="absolute inset-x-14 bottom-12">
        <span class="flex items-baseline justify-between">
          <span class="truncate title-medium font-semibold">{toy.title}</span>
          <span class="body-small">{toy.type}</span>
        </span>
        <bdi class="text-14/18">{toy.price}</bdi>
      </span>
    </button>
  )
}
