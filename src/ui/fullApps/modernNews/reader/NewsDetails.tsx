import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import type { BreakingNewsModel, News } from '../news/News'
import { NewsSubDetails } from './NewsSubDetails'

/**
 * Articles that the user can swipe through. An article is unmounted when it is out of sight, so it is reset when the
 * user swipes back to it.
 */
export function NewsDetails({ items }: { items: readonly (News | BreakingNewsModel)[] }) {
  useStatusBar('light')
  const pager = usePager(items.length)
  return (
    <Pager pager={pager} offscreenPageLimit={0} class="size-full overflow-hidden border-x-0" label="Articles">
      {(index) => <NewsSubDetails item={items[index] as News | BreakingNewsModel} />}
    </Pager>
  )
}
