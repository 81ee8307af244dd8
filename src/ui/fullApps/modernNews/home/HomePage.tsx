import { useSignal, useSignalEffect } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { text } from '../language/texts'
import { recentNewsList, userNewsList } from '../news/articles'
import { breakingNewsList } from '../news/breakingNews'
import { type Category, catList } from '../news/categories'
import { Search } from '../search/Search'
import { Icon } from '../shared/Icon'
import { CategoryTabs } from './CategoryTabs'
import { SubHome } from './SubHome'
import { ArticleTile, BreakingTile, TileRow } from './tiles'
import { WeatherCard } from './WeatherCard'

export function HomePage() {
  const pager = usePager(catList.length)
  /** The selected chip, which filters the articles of a category. Reset when the user switches to another category. */
  const chip = useSignal({ category: 0, index: 0 })
  useSignalEffect(() => {
    if (!pager.moving.value && chip.peek().category !== pager.chosen.value)
      chip.value = { category: pager.chosen.value, index: 0 }
  })
  const chipIndexOf = (category: number) => (chip.value.category === category ? chip.value.index : 0)
  return (
    <div class="size-full pt-(--top-inset)">
      <div class="scroll-y size-full px-15">
        <div class="sideways:grid sideways:grid-cols-2 sideways:gap-15">
          <WeatherCard />
          <LiveAndSearch />
        </div>
        <TileRow title={text('breakingNews_lbl')} empty={text('breaking_not_avail')}>
          {breakingNewsList.map((news) => (
            <BreakingTile key={news.id} news={news} list={breakingNewsList} />
          ))}
        </TileRow>
        <TileRow title={text('recentNews_lbl')} empty={text('recent_no_news')}>
          {recentNewsList.map((news) => (
            <ArticleTile key={news.id} news={news} list={recentNewsList} />
          ))}
        </TileRow>
        <TileRow title={text('forYou_lbl')}>
          {userNewsList.map((news) => (
            <ArticleTile key={news.id} news={news} list={userNewsList} />
          ))}
        </TileRow>
        <h2 class="title-medium my-20 flex items-center gap-10 font-semibold">
          <span class="h-1 grow-2 bg-current opacity-30" />
          {text('category_lbl')}
          <span class="h-1 grow-7 bg-current opacity-30" />
        </h2>
        <CategoryTabs
          pager={pager}
          chosenChip={chipIndexOf(pager.chosen.value)}
          onChip={(index) => {
            chip.value = { category: pager.chosen.value, index }
          }}
        />
        <Pager pager={pager} autoHeight class="-mx-15">
          {(index) => {
            const category = catList[index] as Category
            return (
              <SubHome category={category} subcatId={category.subCatList[chipIndexOf(index)]?.id ?? '0'} />
            )
          }}
        </Pager>
      </div>
    </div>
  )
}

function LiveAndSearch() {
  const navigation = useNavigation()
  return (
    <div class="mt-15 flex h-60 gap-10 sideways:mt-10 sideways:h-auto">
      <button
        type="button"
        class="ink title-medium flex grow-9 basis-0 items-center gap-12 rounded-10 bg-surface px-20 font-semibold lifted"
      >
        <Icon name="live_news.svg" class="size-26 text-primary" />
        {text('liveNews')}
      </button>
      <button
        type="button"
        aria-label="Search"
        class="ink flex grow-3 basis-0 items-center justify-center rounded-10 bg-surface lifted"
        onClick={() => navigation.push(() => <Search />)}
      >
        <Icon name="search_icon.svg" class="size-24 text-primary" />
      </button>
    </div>
  )
}
