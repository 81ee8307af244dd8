import { signal } from '@preact/signals'

export interface Category {
  id: string
  categoryName: string
  /** The first sub-category stands for the whole category. */
  subCatList: readonly SubCategory[]
}

interface SubCategory {
  id: string
  subCatName: string
}

export const catList: readonly Category[] = [
  {
    id: '1',
    categoryName: 'Top News',
    subCatList: [
      { id: '0', subCatName: 'All Top 10' },
      { id: '4', subCatName: 'Top 10' },
    ],
  },
  { id: '2', categoryName: 'Travels', subCatList: [] },
  {
    id: '3',
    categoryName: 'Sports',
    subCatList: [
      { id: '0', subCatName: 'All Sports' },
      { id: '5', subCatName: 'BasketBall' },
      { id: '6', subCatName: 'FootBall' },
      { id: '7', subCatName: 'Cricket' },
    ],
  },
  {
    id: '4',
    categoryName: 'Health',
    subCatList: [
      { id: '0', subCatName: 'All Health' },
      { id: '1', subCatName: 'Corona' },
    ],
  },
  {
    id: '5',
    categoryName: 'Entertainment',
    subCatList: [
      { id: '0', subCatName: 'All Entertainment' },
      { id: '2', subCatName: 'Hollywood' },
      { id: '3', subCatName: 'Bollywood' },
    ],
  },
  { id: '6', categoryName: 'World', subCatList: [] },
]

/** The ids of the user's preferred categories. Kept until the app is closed. */
export const selectedCategories = signal<ReadonlySet<string>>(new Set())
