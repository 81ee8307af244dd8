import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import type { BreakingNewsModel, News } from '../news/News'
import { NewsSubDetails } from './NewsSubDetails'

/** Articles side by side. One that is out of sight is forgotten: it starts anew when it is turned to again. */
export function NewsDetails({ items }: { items: readonly (News | BreakingNewsModel)[] }) {
  useStatusBar('light')
  const pager = usePager(items.length)
  return (
    <Pager pager={pager} neighbours={0} class="size-full overflow-hidden border-x-0" label="Articles">
      {(index) => <NewsSubDetails item={items[index] as News | BreakingNewsModel} />}
    </Pager>
  )
}
