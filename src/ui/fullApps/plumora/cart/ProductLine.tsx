import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { closeGap } from '@/toolkit/controls/slidingRow/closeGap'
import AddIcon from '~icons/ic/baseline-add'
import CloseIcon from '~icons/ic/baseline-close'
import RemoveIcon from '~icons/ic/baseline-remove'
import StarIcon from '~icons/ic/baseline-star'
import { useProductPage } from '../products/PlumoraProductDetail'
import type { GalleryProduct } from '../products/products'
import { ahead, Picture } from '../shared/pictures'

interface ProductLineProps {
  product: GalleryProduct
  onRemove: () => void
  class?: string
  /** What stands below the rating. */
  children: ComponentChildren
}

/** A chosen product: its cross removes it, its face opens it. */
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
        data-ahead={ahead(...product.imglist)}
        onClick={open}
      />
      {/* The face is one button; only what has a tap of its own lies above it. */}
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

/** A product's count, between a minus and a plus that change nothing. */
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

/** A small box that takes a thumb's tap all the same, so that the product does not open. */
const StepButton = ({ label, children }: { label: string; children: ComponentChildren }) => (
  <button
    type="button"
    aria-label={label}
    class="relative rounded-5 border border-grey p-3 text-12 text-grey reach-10"
  >
    {children}
  </button>
)
