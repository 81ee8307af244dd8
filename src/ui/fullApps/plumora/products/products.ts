/** Prices are strings without a currency. `price` is the original price, `descprice` the reduced one. */
export interface Product {
  picture: string
  name: string
  descprice: string
  price: string
  rating: string
  noOfRating: string
}

/** A product that has its own page, which shows the pictures of `imglist`. */
export interface GalleryProduct extends Product {
  imglist: readonly string[]
}

/**
 * Returns the names of a product's pictures: for `gallery('bag1', 5)`, these are `bag1` to `bag5`. Lists of products
 * show only the first picture.
 */
function gallery(first: string, count: number) {
  const series = first.slice(0, -1)
  const imglist = Array.from({ length: count }, (_, index) => `${series}${index + 1}`)
  return { picture: first, imglist }
}

// biome-ignore format: one product per line
export const mensFashion: readonly GalleryProduct[] = [
  { name: 'Printed Men Round Neck Maroon T-Shirt', price: '3500', descprice: '2500', rating: '4.5', noOfRating: '90', ...gallery('man_a1', 5) },
  { name: 'Printed Men Round Neck Yellow, Black T-Shirt', price: '1200', descprice: '1000', rating: '2.5', noOfRating: '50', ...gallery('man_b1', 5) },
  { name: 'Solid Men Round Neck Grey T-Shirt', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', ...gallery('man_c1', 3) },
  { name: 'Men Regular Fit Solid Casual Shirt', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', ...gallery('man_d1', 4) },
  { name: 'Printed Men Round Neck Maroon T-Shirt', price: '3500', descprice: '2500', rating: '4.5', noOfRating: '90', ...gallery('man_e1', 5) },
]

// biome-ignore format: one product per line
export const walkInStyle: readonly Product[] = [
  { name: 'Veltra', price: '3500', descprice: '2500', rating: '4.5', noOfRating: '90', picture: 'collections_a' },
  { name: 'Bag', price: '1200', descprice: '1000', rating: '2.5', noOfRating: '50', picture: 'collections_b' },
  { name: 'Kinoa Shoes', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', picture: 'collections_c' },
  { name: 'VeltraShoes', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', picture: 'collections_d' }, // sic
  { name: 'Veltra', price: '3500', descprice: '2500', rating: '4.5', noOfRating: '90', picture: 'collections_e' },
  { name: 'Bag', price: '1200', descprice: '1000', rating: '2.5', noOfRating: '50', picture: 'collections_f' },
  { name: 'Kinoa Shoes', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', picture: 'collections_g' },
  { name: 'VeltraShoes', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', picture: 'collections_h' },
  { name: 'VeltraShoes', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', picture: 'collections_i' },
]

// biome-ignore format: one product per line
export const womensFashion: readonly GalleryProduct[] = [
  { name: 'Casual Roll-up Sleeve Solid Women Top', price: '3500', descprice: '2500', rating: '4.5', noOfRating: '90', ...gallery('woman_a1', 4) },
  { name: 'Casual Sleeveless Solid Women Top', price: '1200', descprice: '1000', rating: '2.5', noOfRating: '50', ...gallery('woman_b1', 5) },
  { name: 'Casual 3/4 Sleeve Solid Women Maroon Top', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', ...gallery('woman_c1', 5) },
  { name: 'Casual Petal Sleeve Solid Women Yellow Top', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', ...gallery('woman_d1', 4) },
]

/** The products that are in the cart and among the favourites each time one of these pages opens. */
// biome-ignore format: one product per line
export const chosenProducts: readonly GalleryProduct[] = [
  { name: 'Veltra', price: '3500', descprice: '2500', rating: '4.5', noOfRating: '90', ...gallery('hoodie1', 4) },
  { name: 'Bag', price: '1200', descprice: '1000', rating: '2.5', noOfRating: '50', ...gallery('bag1', 5) },
  { name: 'Kinoa Shoes', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', ...gallery('heels1', 5) },
  { name: 'VeltraShoes', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', ...gallery('sneakers1', 4) }, // sic
]

interface Brand {
  picture: string
  name: string
}

export const topBrands: readonly Brand[] = [
  'Veltra',
  'Kinoa',
  'Orlanne',
  'Brask',
  'Fjella',
  'Tarnow',
  'Rivo',
  'Sable',
  'Lumière',
  'Okari',
].map((name, index) => ({ name, picture: `brands_${index + 1}` }))

export const homeSliderList: readonly string[] = [...'abcdefg'].map((letter) => `slider_${letter}`)

/** A tile of the `StaggeredGrid`. Some tiles have only a picture. */
export type CollectionTile = Pick<Product, 'picture'> & Partial<Product>

// biome-ignore format: one product per line
export const listUrl: readonly CollectionTile[] = [
  { name: 'Printed Men Round Neck Maroon T-Shirt', price: '3500', descprice: '2500', rating: '4.5', noOfRating: '90', picture: 'man1' },
  { picture: 'man2' },
  { name: 'Solid Men Round Neck Grey T-Shirt', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', picture: 'man3' },
  { name: 'Men Regular Fit Solid Casual Shirt', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', picture: 'man4' },
  { name: 'Solid Men Round Neck Grey T-Shirt', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', picture: 'man5' },
  { name: 'Woman Regular Fit Solid Casual Shirt', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', picture: 'man6' },
  { picture: 'woman_f' },
  { name: 'Solid Woman Round Neck Grey T-Shirt', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', picture: 'woman_g' },
  { name: 'Woman Regular Fit Solid Casual Shirt', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', picture: 'woman_h' },
  { name: 'Solid Woman Round Neck Grey T-Shirt', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', picture: 'woman_i' },
  { name: 'Woman Regular Fit Solid Casual Shirt', price: '2000', descprice: '1700', rating: '4.5', noOfRating: '150', picture: 'woman_j' },
  { picture: 'woman_k' },
  { name: 'Solid Woman Round Neck Grey T-Shirt', price: '1400', descprice: '1300', rating: '3.5', noOfRating: '45', picture: 'woman_l' },
]

interface Category {
  img: string
  title: string
}

const category = (number: number, title: string): Category => ({
  img: `assets/images/fullApps/plumora/cat_${number}.png`,
  title,
})

export const categoryList: readonly Category[] = [
  category(1, "Men's"),
  category(2, "women's"), // sic
  category(3, "Women's Shoes"),
  category(4, "Man's Shoes"),
  category(5, 'Tie'),
  category(6, 'Earring'),
]
