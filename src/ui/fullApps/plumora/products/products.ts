import { blurHashes } from '../blurHashes'

export interface GalleryImage {
  /** Its file below the address of the remote pictures. */
  img: string
  blurUrl?: string
}

/** Prices are texts without a currency: `descprice` is always the lower one. */
export interface Product extends GalleryImage {
  name: string
  descprice: string
  price: string
  rating: string
  noOfRating: string
}

/** One whose card opens its page. */
export interface GalleryProduct extends Product {
  imglist: readonly GalleryImage[]
}

export const picture = (name: string): GalleryImage => {
  const img = `plumora/${name}.webp`
  return { img, blurUrl: blurHashes[img] }
}

const gallery = (name: string, count: number) =>
  Array.from({ length: count }, (_, place) => picture(`${name}${place + 1}`))

/** The four sets of prices and ratings that recur through the shop. */
const priceSets = {
  A: { descprice: '2500', price: '3500', rating: '4.5', noOfRating: '90' },
  B: { descprice: '1000', price: '1200', rating: '2.5', noOfRating: '50' },
  C: { descprice: '1300', price: '1400', rating: '3.5', noOfRating: '45' },
  D: { descprice: '1700', price: '2000', rating: '4.5', noOfRating: '150' },
}
type PriceSet = keyof typeof priceSets

const product = (name: string, priceSet: PriceSet, pictureName: string): Product => ({
  ...picture(pictureName),
  name,
  ...priceSets[priceSet],
})

/** `pictures` names the gallery and counts it: `man_a5` is man_a1 to man_a5. The first stands for the product. */
export const galleryProduct = (name: string, priceSet: PriceSet, pictures: string): GalleryProduct => {
  const series = pictures.slice(0, -1)
  return { ...product(name, priceSet, `${series}1`), imglist: gallery(series, Number(pictures.at(-1))) }
}

export const mensFashion: readonly GalleryProduct[] = [
  galleryProduct('Printed Men Round Neck Maroon T-Shirt', 'A', 'man_a5'),
  galleryProduct('Printed Men Round Neck Yellow, Black T-Shirt', 'B', 'man_b5'),
  galleryProduct('Solid Men Round Neck Grey T-Shirt', 'C', 'man_c3'),
  galleryProduct('Men Regular Fit Solid Casual Shirt', 'D', 'man_d4'),
  galleryProduct('Printed Men Round Neck Maroon T-Shirt', 'A', 'man_e5'),
]

export const walkInStyle: readonly Product[] = [
  product('Veltra', 'A', 'collections_a'),
  product('Bag', 'B', 'collections_b'),
  product('Kinoa Shoes', 'C', 'collections_c'),
  product('VeltraShoes', 'D', 'collections_d'), // sic
  product('Veltra', 'A', 'collections_e'),
  product('Bag', 'B', 'collections_f'),
  product('Kinoa Shoes', 'C', 'collections_g'),
  product('VeltraShoes', 'D', 'collections_h'),
  product('VeltraShoes', 'D', 'collections_i'),
]

export const womensFashion: readonly GalleryProduct[] = [
  galleryProduct('Casual Roll-up Sleeve Solid Women Top', 'A', 'woman_a4'),
  galleryProduct('Casual Sleeveless Solid Women Top', 'B', 'woman_b5'),
  galleryProduct('Casual 3/4 Sleeve Solid Women Maroon Top', 'C', 'woman_c5'),
  galleryProduct('Casual Petal Sleeve Solid Women Yellow Top', 'D', 'woman_d4'),
]

export interface Brand extends GalleryImage {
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
].map((name, place) => ({ name, ...picture(`brands_${place + 1}`) }))

export const homeSliderList: readonly GalleryImage[] = [...'abcdefg'].map((letter) =>
  picture(`slider_${letter}`),
)

/** A tile of the collection; some are a picture and nothing else. */
export type CollectionTile = GalleryImage & Partial<Product>

export const listUrl: readonly CollectionTile[] = [
  product('Printed Men Round Neck Maroon T-Shirt', 'A', 'man1'),
  picture('man2'),
  product('Solid Men Round Neck Grey T-Shirt', 'C', 'man3'),
  product('Men Regular Fit Solid Casual Shirt', 'D', 'man4'),
  product('Solid Men Round Neck Grey T-Shirt', 'C', 'man5'),
  product('Woman Regular Fit Solid Casual Shirt', 'D', 'man6'),
  picture('woman_f'),
  product('Solid Woman Round Neck Grey T-Shirt', 'C', 'woman_g'),
  product('Woman Regular Fit Solid Casual Shirt', 'D', 'woman_h'),
  product('Solid Woman Round Neck Grey T-Shirt', 'C', 'woman_i'),
  product('Woman Regular Fit Solid Casual Shirt', 'D', 'woman_j'),
  picture('woman_k'),
  product('Solid Woman Round Neck Grey T-Shirt', 'C', 'woman_l'),
]

export interface Category {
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
