export interface Recipe {
  name: string
  imagePath: string
  views: string
  favorites: string
  description: string
}

const folder = 'assets/images/animatedScreens/recipeAnimation'

const description =
  'Veg Frankie recipe | veg Kathi roll recipe | veg Frankie roll. popular street food in India originated from the streets of Kolkata...'

/** The last recipe is on top of the stack. */
export const recipes: readonly Recipe[] = [
  {
    name: 'Homemade Noodles with beans',
    imagePath: `${folder}/recipe-1.jpg`,
    views: '2000',
    favorites: '2400',
    description,
  },
  {
    name: 'Chocolate brownie with Cream',
    imagePath: `${folder}/recipe-2.jpg`,
    views: '200',
    favorites: '20',
    description,
  },
  {
    name: 'Chicken Biriyani with Jeera Rice', // sic
    imagePath: `${folder}/recipe-3.jpg`,
    views: '2000',
    favorites: '2400',
    description,
  },
  {
    name: 'Orange basil seed drink',
    imagePath: `${folder}/recipe-4.jpg`,
    views: '2000',
    favorites: '2400',
    description,
  },
  { name: 'Mojito', imagePath: `${folder}/recipe-5.jpg`, views: '2000', favorites: '2400', description },
  {
    name: 'Waffels', // sic
    imagePath: `${folder}/recipe-6.jpg`,
    views: '2000',
    favorites: '2400',
    description,
  },
]
