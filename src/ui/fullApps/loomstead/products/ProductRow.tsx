import type { ComponentChildren } from 'preact'
import { Picture } from '../shared/pictures'
import { desc, type Product } from './products'

interface ProductRowProps {
  product: Product
  /** Classes of the picture that set its size. */
  pictureClass?: string
  priceClass?: string
  /** Placed below the price. */
  children: ComponentChildren
}

/** A product in a list: the picture and, beside it, the name, the description and the price. */
export function ProductRow({
  product,
  pictureClass = 'size-105',
  priceClass = 'text-accent',
  children,
}: ProductRowProps) {
  return (
    <>
      <Picture name={product.picture} class={`shrink-0 rounded-10 bg-ground ${pictureClass}`} />
      <div class="min-w-0 grow">
        <h3 class="line-clamp-2 text-16/20 font-medium">{product.name}</h3>
        <p class="mt-3 line-clamp-3 text-12/16 text-quiet">{desc}</p>
        <p class={`mt-5 text-16/20 font-bold ${priceClass}`}>{product.price}</p>
        {children}
      </div>
    </>
  )
}
