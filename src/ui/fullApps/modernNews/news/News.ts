/** What all lists of the app are made of: an article, or a question that stands between articles. */
export interface News {
  id: string
  /** 'survey' marks a question; the fields of an article are empty then. */
  type: '' | 'survey'
  catId: string
  /** May name a sub-category of another category: it is looked for all the same. */
  subcatId: string
  title: string
  date: string
  contentType: string
  image: string
  imageData: readonly string[]
  description: string
  totalLikes: string
  /** '1' for yes, as in `bookmark`. */
  like: string
  bookmark: string
  /** Separated by commas, as in `tagNames`. */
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
