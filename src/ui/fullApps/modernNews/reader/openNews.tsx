import type { Navigation } from '@/toolkit/pages/navigation'
import type { BreakingNewsModel, News } from '../news/News'
import { NewsDetails } from './NewsDetails'

/** Opens an article; the others of its list follow when one swipes on. */
export const openNews = <Item extends News | BreakingNewsModel>(
  navigation: Navigation,
  tapped: Item,
  list: readonly Item[],
) =>
  navigation.push(() => <NewsDetails items={[tapped, ...list.filter((other) => other.id !== tapped.id)]} />)
