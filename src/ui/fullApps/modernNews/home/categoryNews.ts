import { questionList, recentNewsList } from '../news/articles'
import type { Category } from '../news/categories'
import type { News } from '../news/News'

/** The articles of a category, or of one of its sub-categories; '0' stands for all of them. */
export const newsOf = (category: Category, subcatId = '0') =>
  recentNewsList.filter((news) =>
    subcatId === '0' ? news.catId === category.id : news.subcatId === subcatId,
  )

/** A question after every second article, as long as articles follow and there are questions left. */
export const withQuestions = (newsList: readonly News[]) =>
  newsList.flatMap((news, place) => {
    const question = place && place % 2 === 0 && questionList[place / 2 - 1]
    return question ? [question, news] : [news]
  })
