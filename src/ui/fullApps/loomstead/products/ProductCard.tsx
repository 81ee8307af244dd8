import { useNavigation } from '@/toolkit/pages/navigation'
import { DetailActivity } from './DetailActivity'
import { DisplayRating } from './DisplayRating'
import { HeartButton } from './HeartButton'
import { ProductRow } from './ProductRow'
import type { Product } from './products'

interface ProductCardProps {
  product: Product
  /** On the green pill, which opens the product like the rest of the card. */
  action: string
  /** Draws the stars, where the list shows them. */
  rated?: boolean
  onHeart?: () => void
  priceClass?: string
  class?: string
}

/** A product that opens on a tap anywhere but on its heart. */
export function ProductCard({ product, action, rated, onHeart, priceClass, ...props }: ProductCardProps) {
  const navigation = useNavigation()
  const { isFav, name } = product
  return (
    <article class={`relative flex items-center gap-14 ${props.class ?? ''}`}>
      <ProductRow product={product} pictureClass="size-133" priceClass={priceClass}>
        {rated && <DisplayRating rating={product.rating} />}
        <p class="flex h-44 items-center">
          <span class="rounded-20 bg-primary px-14 py-6 text-13/16 font-medium text-white">{action}</span>
        </p>
      </ProductRow>
      <button
        type="button"
        aria-label={`Open ${name}`}
        class="ink absolute inset-0 rounded-10"
        onClick={() => navigation.push(() => <DetailActivity product={product} />)}
      />
      <HeartButton
        filled={isFav.value}
        class="absolute end-4 bottom-4"
        onTap={() => {
          isFav.value = !isFav.value
          onHeart?.()
        }}
      />
    </article>
  )
}
