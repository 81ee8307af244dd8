import { useNavigation } from '@/toolkit/pages/navigation'
import { DetailActivity } from './DetailActivity'
import { DisplayRating } from './DisplayRating'
import { HeartButton } from './HeartButton'
import { ProductRow } from './ProductRow'
import type { Product } from './products'

interface ProductCardProps {
  product: Product
  /** Text on a green pill, such as "Add to Cart". The pill isn't a button: tapping it opens the product, too. */
  action: string
  showRating?: boolean
  onHeart?: () => void
  priceClass?: string
  class?: string
}

/** A product's card. A tap anywhere except on the heart opens the product. */
export function ProductCard({
  product,
  action,
  showRating,
  onHeart,
  priceClass,
  ...props
}: ProductCardProps) {
  const navigation = useNavigation()
  const { isFav, name } = product
  return (
    <article class={`relative isolate flex items-center gap-14 ${props.class ?? ''}`}>
      <ProductRow product={product} pictureClass="size-133" priceClass={priceClass}>
        {showRating && (
          <div class="mt-2">
            <DisplayRating rating={product.rating} />
          </div>
        )}
        <div class="-mb-9 flex h-44 items-center justify-between">
          <span class="rounded-20 bg-primary px-14 py-5 text-13/16 font-medium whitespace-nowrap text-white max-[359px]:px-9">
            {action}
          </span>
          <HeartButton
            filled={isFav.value}
            class={`z-1 -me-12 ${onHeart ? 'answers-above' : ''}`}
            onTap={() => {
              isFav.value = !isFav.value
              onHeart?.()
            }}
          />
        </div>
      </ProductRow>
      <button
        type="button"
        aria-label={`Open ${name}`}
        class="ink absolute inset-0 rounded-10"
        onClick={() => navigation.push(() => <DetailActivity product={product} />)}
      />
    </article>
  )
}
