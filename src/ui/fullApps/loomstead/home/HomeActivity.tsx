import { useSignal, useSignalEffect } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import NotificationsIcon from '~icons/ic/outline-notifications'
import SearchIcon from '~icons/ic/round-search'
import { DetailActivity } from '../products/DetailActivity'
import { ProductCard } from '../products/ProductCard'
import { bedList, chairList, exploreList, type Product, sofaList, tableList } from '../products/products'
import { type Entrance, useEntrance } from '../shared/entrance'
import { PillTabs } from '../shared/PillTabs'
import { Picture } from '../shared/pictures'
import { NotificationActivity } from './NotificationActivity'
import { SearchActivity } from './SearchActivity'

const categories = [
  { title: 'Table', list: tableList },
  { title: 'Chair', list: chairList },
  { title: 'Sofa', list: sofaList },
  { title: 'Bed', list: bedList },
]

/**
 * The home tab. Calls `update(true)` while its header scrolls out of view, to hide the tab bar, and `update(false)`
 * when the header scrolls back into view.
 */
export function HomeActivity({ update }: { update: (hide: boolean) => void }) {
  useStatusBar('dark')
  const entrance = useEntrance(8)
  const pager = usePager(categories.length)
  const header = useRef<HTMLElement>(null)
  const offset = useSignal(0)
  const visibleHeight = useRef(0)
  useSignalEffect(() => {
    const previous = visibleHeight.current
    // Subtract 1 px: `offsetHeight` is rounded, so it can exceed `offset` even if the header is just out of view.
    visibleHeight.current = Math.max(0, (header.current?.offsetHeight ?? 0) - 1 - offset.value)
    if (visibleHeight.current !== previous) update(visibleHeight.current < previous)
  })
  return (
    <div class="size-full pt-(--top-inset)">
      <ScrollArea offset={offset} class="size-full">
        <header ref={header}>
          <SearchRow />
          <SlideAnimation {...entrance.slide(1, 'fromLeft')}>
            <h2 class="px-20 pt-14 text-20 font-bold text-heading">Explore</h2>
          </SlideAnimation>
          <ExploreStrip entrance={entrance} />
          <SlideAnimation
            {...entrance.slide(2, 'fromLeft')}
            class="flex items-center justify-between px-20 pb-6"
          >
            <h2 class="text-20 font-bold text-heading">Categories</h2>
            <span class="text-14 text-quiet">See All</span>
          </SlideAnimation>
        </header>
        <PillTabs
          tabs={categories.map(({ title }) => title)}
          pager={pager}
          label="Categories"
          class="sticky top-0 z-1 gap-4 bg-background px-20"
          tabClass="px-22 text-16"
        />
        <Pager pager={pager} autoHeight label="Products">
          {(index) => <CategoryPage list={categories[index]?.list ?? []} entrance={entrance} />}
        </Pager>
      </ScrollArea>
    </div>
  )
}

function SearchRow() {
  const navigation = useNavigation()
  return (
    <div class="flex items-center gap-6 ps-20 pe-10 pt-8">
      <button
        type="button"
        aria-label="Search"
        class="ink flex h-46 grow items-center rounded-20 bg-white px-14"
        onClick={() => navigation.push(() => <SearchActivity />)}
      >
        <SearchIcon class="text-24 text-quiet" />
      </button>
      <IconButton
        label="Notifications, 1"
        class="text-28 text-heading"
        onTap={() => navigation.push(() => <NotificationActivity />)}
      >
        <NotificationsIcon />
        <span class="absolute end-6 top-6 rounded-20 bg-accent px-6 text-11/16 font-bold text-white">1</span>
      </IconButton>
    </div>
  )
}

function ExploreStrip({ entrance }: { entrance: Entrance }) {
  const navigation = useNavigation()
  return (
    <div class="scroll-x flex min-h-[calc(100dvh/5)] items-start gap-14 px-20 pt-12 pb-20">
      {exploreList.map((product, index) => (
        <SlideAnimation key={product.name} {...entrance.slide(index, 'fromRight', exploreList.length)}>
          <button
            type="button"
            aria-label={`Explore ${product.name}`}
            class="ink block rounded-10"
            onClick={() => navigation.push(() => <DetailActivity product={product} />)}
          >
            <Picture name={product.picture} class="size-[max(133px,(100vw-82px)/4)] bg-ground" />
          </button>
        </SlideAnimation>
      ))}
    </div>
  )
}

const CategoryPage = ({ list, entrance }: { list: readonly Product[]; entrance: Entrance }) => (
  <div class="grid columns-by-width gap-20 px-20 pt-12 pb-(--bar-room)">
    {list.map((product, index) => (
      <SlideAnimation key={product.name} {...entrance.slide(index, 'fromBottom', list.length)}>
        <ProductCard product={product} action="Add to Cart" showRating priceClass="text-primary" />
      </SlideAnimation>
    ))}
  </div>
)
