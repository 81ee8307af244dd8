import { type Signal, signal } from '@preact/signals'

export interface CategoryModel {
  picture: string
  name: string
  /** Whether the user has selected this interest. Kept until the whole app is closed, not only this demo. */
  selected: Signal<boolean>
}

const category = (name: string, isSelected: boolean, image: string): CategoryModel => ({
  name,
  selected: signal(isSelected),
  picture: image,
})

/** The interests that the user can select. */
export const categoryList: readonly CategoryModel[] = [
  category('Sleep', true, 'sleep'),
  category('Anxiety', false, 'reducing-anxiety'),
  category('Focus', false, 'focus'),
  category('Stress', true, 'stress'),
  category('Self-Care', false, 'self-care'),
  category('Emotions', true, 'emotions'),
  category('Beginners', false, 'beginners'),
  category('Inner Peace', true, 'inner-peace'),
]

/** Selects or deselects the interest with this index. */
export function toggleInterest(index: number) {
  const { selected } = categoryList[index] as CategoryModel
  selected.value = !selected.value
}
