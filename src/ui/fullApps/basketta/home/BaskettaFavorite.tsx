import { useMemo } from 'preact/hooks'
import { FavoriteMark } from '../products/FavoriteMark'
import { favorites } from '../products/favorites'
import { ProductCard } from '../products/ProductCard'

/** A product whose heart is switched off stays in view until the tab is left. */
export function BaskettaFavorite() {
  const shown = useMemo(() => favorites.peek(), [])
  if (!shown.length)
    return <p class="flex size-full items-center justify-center text-quiet">No favorites yet</p>
  return (
    <div class="scroll-y product-columns grid size-full content-start gap-x-10 gap-y-15 p-20">
      {shown.map((product) => (
        <ProductCard key={product.name} product={product} class="aspect-4/5 min-w-0">
          <FavoriteMark product={product} class="absolute -end-7 -top-7 z-2" />
        </ProductCard>
      ))}
    </div>
  )
}
