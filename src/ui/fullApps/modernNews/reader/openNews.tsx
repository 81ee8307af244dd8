import type { Navigation } from '@/toolkit/pages/navigation'
import type { BreakingNewsModel, News } from '../news/News'
import { NewsDetails } from './NewsDetails'

/** Opens an article. The user can swipe from there to the other articles of `list`. */
export const openNews = <Item extends News | BreakingNewsModel>(
  navigation: Navigation,
  tapped: Item,
  list: readonly Item[],
) =>
  navigation.push(() => <NewsDetails items={[tapped, ...list.filter((other) => other.id !== tapped.id)]} />)
