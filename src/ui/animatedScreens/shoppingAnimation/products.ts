const folder = 'assets/images/animatedScreens/shoppingAnimation'

export interface Ad {
  image: string
  subtitle: string
  title: string
  /** Positions the picture so that the face stays in view on a tablet in landscape. */
  class: string
}

// biome-ignore format: one ad per line
export const homeAds: readonly Ad[] = [
  { image: `${folder}/women-min.jpg`, subtitle: 'Trending', title: "Women's", class: 'object-[50%_14%]' },
  { image: `${folder}/man-min.jpg`, subtitle: 'Classic', title: "Men's", class: 'object-[50%_23%]' },
  { image: `${folder}/child-min.jpg`, subtitle: 'Awesome', title: "Children's", class: 'object-[50%_44%]' },
]

export interface Product {
  name: string
  price: string
  size: string
  brand: string
  color: string
  /** The picture's URL, which is also the `data-shared` tag for its flight from the tile to the product's page. */
  image: string
}

/** Every category has the same three products; only the pictures differ. */
const products = (picture: string, ending: 'jpg' | 'png'): readonly Product[] =>
  [
    { name: 'Jeans', price: '50', size: 'XL', brand: 'Veltra' },
    { name: 'Rotted Jeans', price: '60', size: 'M', brand: 'Kinoa' }, // sic
    { name: 'Track', price: '50', size: 'L', brand: 'Brask' },
  ].map((product, index) => ({
    ...product,
    color: '#ffeb3b',
    image: `${folder}/${picture}-${index + 1}.${ending}`,
  }))

interface Category {
  title: string
  youMayLike: readonly Product[]
}

/** In the same order as `homeAds`. */
export const categories: readonly Category[] = [
  { title: 'Women', youMayLike: products('woman', 'jpg') },
  { title: 'Men', youMayLike: products('man', 'jpg') },
  { title: 'Kids', youMayLike: products('child', 'png') },
]

export const exploredCategoryImages = [...'abcdef'].map((letter) => `${folder}/cat_${letter}.svg`)

export const categoryBanner = `${folder}/categoryBanner.jpg`
