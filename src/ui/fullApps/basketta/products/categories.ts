export interface Category {
  picture: string
  title: string
}

/** The categories. Each picture's name is the category's title in lower case. */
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
