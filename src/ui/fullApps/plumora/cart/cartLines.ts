import { type GalleryProduct, galleryProduct } from '../products/products'

export interface CartLine extends GalleryProduct {
  qty: string
  totle: string // sic
}

/** The four products that wait in every new cart, and among the favourites. */
export const chosenProducts: readonly GalleryProduct[] = [
  galleryProduct('Veltra', 'A', 'woman_a4'),
  galleryProduct('Bag', 'B', 'woman_b5'),
  galleryProduct('Kinoa Shoes', 'C', 'woman_c5'),
  galleryProduct('VeltraShoes', 'D', 'woman_d4'), // sic
]

export const cartLines: readonly CartLine[] = chosenProducts.map((product) => ({
  ...product,
  qty: '1',
  totle: product.descprice,
}))
