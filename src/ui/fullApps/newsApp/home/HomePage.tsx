import { type Signal, signal, useComputed } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { ScrollArea } from '@/toolkit/controls/ScrollArea'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import SearchIcon from '~icons/ic/baseline-search'
import NewArticleIcon from '~icons/ic/outline-add-box'
import BellIcon from '~icons/ic/outline-notifications'
import { categorylist, newsList } from '../shared/articles'
import { NewArticle } from '../writing/NewArticle'
import { BottomList, TopList } from './articleLists'
import { NotificationList } from './NotificationList'
import { SearchPage } from './SearchPage'

/** The home page, with a page for each category. A tap on a tab jumps to its page; a swipe slides to the next one. */
export function HomePage() {
  useStatusBar('dark')
  const pager = usePager(categorylist.length, { jumps: true })
  const offsets = useMemo(() => categorylist.map(() => signal(0)), [])
  const isScrolled = useComputed(() => (offsets[pager.page.value]?.value ?? 0) > 0)
  return (
    <Screen
      appBar={
        <header
          class={`edge-to-edge safe-sides bg-white pt-(--top-inset) transition-shadow ${isScrolled.value ? 'elevation-4' : ''}`}
        >
          <TitleRow />
          <TabStrip
            tabs={categorylist.map(({ name }) => name)}
            chosen={pager.chosen}
            position={pager.position}
            label="Categories"
            tabClass="h-46 px-16 text-14 text-on-background aria-selected:text-16 aria-selected:font-bold aria-selected:text-secondary"
            lineClass="h-2 bg-secondary"
          />
        </header>
      }
    >
      <Pager pager={pager} offscreenPageLimit={1} class="size-full overflow-hidden">
        {(index) => <CategoryPage id={index + 1} offset={offsets[index] as Signal<number>} />}
      </Pager>
    </Screen>
  )
}

function TitleRow() {
  const navigation = useNavigation()
  return (
    <div class="flex h-56 items-center px-4 text-primary">
      <IconButton label="Write Article" onTap={() => navigation.push(() => <NewArticle />)}>
        <NewArticleIcon />
      </IconButton>
      <h1 class="grow px-12 text-20/26 font-bold text-black">World News</h1>
      <IconButton label="Search" onTap={() => navigation.push(() => <SearchPage />)}>
        <SearchIcon />
      </IconButton>
      <IconButton label="Notifications" onTap={() => navigation.push(() => <NotificationList />)}>
        <BellIcon />
      </IconButton>
    </div>
  )
}

function CategoryPage({ id, offset }: { id: number; offset: Signal<number> }) {
  // A page more than one category away is unmounted. When mounted again, it is scrolled to the top, so reset `offset`.
  useEffect(() => {
    offset.value = 0
  }, [])
  const articles = useMemo(() => newsList(id), [id])
  return (
    <ScrollArea offset={offset} class="size-full">
      <TopList articles={articles} />
      <BottomList articles={articles} />
    </ScrollArea>
  )
}
