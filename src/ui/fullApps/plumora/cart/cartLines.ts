import { type GalleryProduct, gallery } from '../products/products'

export interface CartLine extends GalleryProduct {
  qty: string
  totle: string // sic
}

/** The four products that wait in every new cart, and among the favourites. */
export const chosenProducts: readonly GalleryProduct[] = [
  {
    name: 'Veltra',
    price: '3500',
    descprice: '2500',
    rating: '4.5',
    noOfRating: '90',
    ...gallery('hoodie1', 4),
  },
  {
    name: 'Bag',
    price: '1200',
    descprice: '1000',
    rating: '2.5',
    noOfRating: '50',
    ...gallery('bag1', 5),
  },
  {
    name: 'Kinoa Shoes',
    price: '1400',
    descprice: '1300',
    rating: '3.5',
    noOfRating: '45',
    ...gallery('heels1', 5),
  },
  {
    name: 'VeltraShoes',
    price: '2000',
    descprice: '1700',
    rating: '4.5',
    noOfRating: '150',
    ...gallery('sneakers1', 4),
  }, // sic
]

export const cartLines: readonly CartLine[] = chosenProducts.map((product) => ({
  ...product,
  qty: '1',
  totle: product.descprice,
}))
