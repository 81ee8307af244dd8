import { type Signal, signal } from '@preact/signals'

export interface CategoryModel {
  picture: string
  name: string
  /** Lasts as long as the app runs. */
  selected: Signal<boolean>
}

const category = (name: string, isSelected: boolean, image: string): CategoryModel => ({
  name,
  selected: signal(isSelected),
  picture: image,
})

/** The user's interests. */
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

/** Ticks the interest at this place, or takes its tick away. */
export function flip(place: number) {
  const { selected } = categoryList[place] as CategoryModel
  selected.value = !selected.value
}
