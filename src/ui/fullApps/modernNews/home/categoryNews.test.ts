import { expect, test } from 'vitest'
import { catList } from '../news/categories'
import { newsOf, withQuestions } from './categoryNews'

test.each([
  ['Top News', 'All Top 10', '20 21 ? 22 36'],
  ['Top News', 'Top 10', '20 21 ? 22'],
  ['Travels', undefined, ''],
  ['Sports', 'All Sports', '14 15 ? 19'],
  ['Sports', 'FootBall', '14'],
  ['Sports', 'Cricket', '19 36'], // article 36 is in this sub-category, although its category is Top News
  ['Health', 'Corona', '13 39'],
  ['Entertainment', 'Hollywood', ''],
  ['Entertainment', 'Bollywood', '11 12 ? 30'],
  ['World', undefined, '50 51'],
])('%s, %s: %s', (name, chip, ids) => {
  const category = catList.find(({ categoryName }) => categoryName === name)
  if (!category) throw new Error(`no category ${name}`)
  const subCategory = category.subCatList.find(({ subCatName }) => subCatName === chip)
  const shown = withQuestions(newsOf(category, subCategory?.id))
  expect(shown.map(({ id, type }) => (type ? '?' : id)).join(' ')).toBe(ids)
})
