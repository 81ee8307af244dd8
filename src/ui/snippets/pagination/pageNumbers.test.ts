import { expect, test } from 'vitest'
import { clampPageNumber, typedPageIndex } from './pageNumbers'

test.each([
  ['3', '3', 2],
  ['03', '03', 2],
  [' 4 ', ' 4 ', 3],
  ['0', '0', 0],
  ['7', '5', 4],
  ['-2', '0', 0],
  ['', '', undefined],
  ['2.5', '2.5', undefined],
  ['two', 'two', undefined],
])('"%s" becomes "%s" and leads to the index %s', (text, kept, index) => {
  expect(clampPageNumber(text, 5)).toBe(kept)
  expect(typedPageIndex(text, 5)).toBe(index)
})
