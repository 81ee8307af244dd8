import { questionList, recentNewsList } from '../news/articles'
import type { Category } from '../news/categories'
import type { News } from '../news/News'

/** Returns the articles of a sub-category, or of the whole category if `subcatId` is '0'. */
export const newsOf = (category: Category, subcatId = '0') =>
  recentNewsList.filter((news) =>
    subcatId === '0' ? news.catId === category.id : news.subcatId === subcatId,
  )

/** Inserts a question after every second article, as long as more articles follow and questions are left. */
export const withQuestions = (newsList: readonly News[]) =>
  newsList.flatMap((news, index) => {
    const question = index && index % 2 === 0 && questionList[index / 2 - 1]
    return question ? [question, news] : [news]
  })
