import { FavoriteMark } from '../products/FavoriteMark'
import { ProductCard } from '../products/ProductCard'
import { products } from '../products/products'

/** The favourites, which are always the same. A heart that the user switches off is on again when the tab reopens. */
export function BaskettaFavorite() {
  return (
    <div class="scroll-y product-columns grid size-full content-start gap-x-10 gap-y-15 p-20">
      {products.map((product) => (
        <ProductCard key={product.name} product={product} class="aspect-4/5 min-w-0">
          <FavoriteMark name={product.name} class="absolute -end-7 -top-7 z-2" />
        </ProductCard>
      ))}
    </div>
  )
}
