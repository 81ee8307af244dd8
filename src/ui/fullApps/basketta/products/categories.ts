export interface Category {
  picture: string
  title: string
}

/** Each has the picture of its name. */
export const catList: readonly Category[] = [
  'Guava',
  'Pear',
  'Coconut',
  'Lemon',
  'Watermelon',
  'Banana',
  'Jambu',
  'Avocado',
  'Grapes',
  'Orange',
  'Apple',
  'Corn',
  'Strawberry',
  'Melon',
].map((title) => ({ title, picture: title.toLowerCase() }))
