import type { ComponentChildren } from 'preact'
import AddIcon from '~icons/ic/baseline-add'
import { Picture } from '../shared/pictures'
import type { Product } from './products'

interface ProductCardProps {
  product: Product
  /** Called when the card is tapped. If left out, the card can't be tapped. */
  onTap?: () => void
  /** Classes that set the card's size. The picture fills the height that the text leaves free. */
  class: string
  /** A button over the picture's upper corner. A tap on it doesn't open the product. */
  children?: ComponentChildren
}

export function ProductCard({ product, onTap, class: className, children }: ProductCardProps) {
  return (
    <article class={`relative isolate flex flex-col rounded-10 bg-white ${className}`}>
      {onTap && (
        <button
          type="button"
          aria-label={product.name}
          class="ink absolute inset-0 z-1 rounded-10 [--ink:var(--primary)]"
          onClick={onTap}
        />
      )}
      <Picture name={product.picture} class="mb-5 min-h-0 w-full grow basis-0 rounded-10" />
      <p class="body-small truncate text-offer">{product.qty}</p>
      <h3 class="title-small truncate font-bold text-heading">{product.name}</h3>
      <p class="flex items-center justify-between text-primary">
        <bdi class="truncate">$ {product.descprice}</bdi>
        <span class="flex size-24 shrink-0 items-center justify-center rounded-6 bg-primary/30 text-12">
          <AddIcon />
        </span>
      </p>
      {children}
    </article>
  )
}
