/** An entry of the app's news lists: an article, or a survey question between articles. */
export interface News {
  id: string
  /** 'survey' for a question, which has no title, picture or text. */
  type: '' | 'survey'
  catId: string
  /** The article is also listed in this sub-category, which may belong to a category other than `catId`. */
  subcatId: string
  title: string
  date: string
  contentType: string
  image: string
  imageData: readonly string[]
  description: string
  totalLikes: string
  /** '1' if the user likes the article. `bookmark` works the same way. */
  like: string
  bookmark: string
  /** Comma-separated ids. `tagNames` contains the names in the same format. */
  tagIds: string
  tagNames: string
  question: string
  options: readonly Option[]
}

interface Option {
  id: string
  optionText: string
}

export interface BreakingNewsModel {
  id: string
  image: string
  title: string
  description: string
}

export const tagsOf = ({ tagNames }: News) => (tagNames ? tagNames.split(',') : [])

export const imagePath = 'assets/images/fullApps/modernNews/'
