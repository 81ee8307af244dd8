import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { closeGap } from '@/toolkit/controls/slidingRow/closeGap'
import AddIcon from '~icons/ic/baseline-add'
import CloseIcon from '~icons/ic/baseline-close'
import RemoveIcon from '~icons/ic/baseline-remove'
import StarIcon from '~icons/ic/baseline-star'
import { useProductPage } from '../products/PlumoraProductDetail'
import type { GalleryProduct } from '../products/products'
import { Picture, pictureFiles } from '../shared/pictures'

interface ProductLineProps {
  product: GalleryProduct
  onRemove: () => void
  class?: string
  /** Shown below the rating. */
  children: ComponentChildren
}

/** A product in the cart or among the favourites. A tap opens its page, the cross removes it from the list. */
export function ProductLine({ product, onRemove, class: className = '', children }: ProductLineProps) {
  const line = useRef<HTMLElement>(null)
  const open = useProductPage(product)
  const remove = () => {
    onRemove()
    if (line.current) closeGap(line.current)
  }
  return (
    <article ref={line} class={`relative m-4 rounded-4 bg-white elevation-[0.1] ${className}`}>
      <button
        type="button"
        aria-label={`Open ${product.name}`}
        class="ink absolute inset-0 rounded-4 [--ink:var(--primary)]"
        data-preload={pictureFiles(...product.imglist)}
        onClick={open}
      />
      {/* Taps pass through this content to the button behind it, except taps on the content's own buttons. */}
      <div class="pointer-events-none relative flex gap-8">
        <Picture name={product.picture} class="size-90 shrink-0 rounded-s-4" />
        <div class="flex min-w-0 grow flex-col justify-center gap-1 py-2 pe-8">
          <div class="flex items-start justify-between">
            <h2 class="line-clamp-2 text-16/20 text-black">{product.name}</h2>
            <button
              type="button"
              aria-label={`Remove ${product.name}`}
              class="ink pointer-events-auto -m-8 rounded-full p-12 text-13"
              onClick={remove}
            >
              <CloseIcon />
            </button>
          </div>
          <p class="flex items-center gap-3 text-11">
            <StarIcon class="text-12 text-amber" />
            {product.rating} ({product.noOfRating})
          </p>
          {children}
        </div>
      </div>
    </article>
  )
}

/** Shows a product's quantity between a minus and a plus button. The buttons do nothing. */
export function Stepper({ name, count }: { name: string; count: number }) {
  return (
    <span class="pointer-events-auto flex items-center gap-8 text-12">
      <StepButton label={`Less ${name}`}>
        <RemoveIcon />
      </StepButton>
      {count}
      <StepButton label={`More ${name}`}>
        <AddIcon />
      </StepButton>
    </span>
  )
}

/** A small button with a larger touch area, so that a tap that just misses it doesn't open the product's page. */
const StepButton = ({ label, children }: { label: string; children: ComponentChildren }) => (
  <button
    type="button"
    aria-label={label}
    class="relative rounded-5 border border-grey p-3 text-12 text-grey hit-slop-10"
  >
    {children}
  </button>
)
