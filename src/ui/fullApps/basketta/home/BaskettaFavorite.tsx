import { FavoriteMark } from '../products/FavoriteMark'
import { ProductCard } from '../products/ProductCard'
import { products } from '../products/products'

/** A heart that is switched off keeps its product here until the tab is left. */
export const BaskettaFavorite = () => (
  <div class="scroll-y product-columns grid size-full content-start gap-x-10 gap-y-15 p-20">
    {products.map((product) => (
      <ProductCard key={product.name} product={product} class="aspect-4/5 min-w-0">
        <FavoriteMark name={product.name} class="absolute -end-7 -top-7 z-2" />
      </ProductCard>
    ))}
  </div>
)
