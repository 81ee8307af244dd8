import StarIcon from '~icons/ic/baseline-star'
import { Picture, pictureFiles } from '../shared/pictures'
import { useProductPage } from './PlumoraProductDetail'
import type { CollectionTile, GalleryProduct } from './products'

/** A product's card in a grid. A tap opens the product's page. */
export function ItemCard({ product }: { product: GalleryProduct }) {
  const open = useProductPage(product, { reverseDuration: 800 })
  return (
    <button
      type="button"
      class="ink m-4 flex aspect-7/10 flex-col rounded-5 bg-white text-start elevation-[0.2]"
      data-preload={pictureFiles(...product.imglist)}
      onClick={open}
    >
      <PictureWithRating product={product} class="min-h-0 w-full flex-1 rounded-t-5" />
      <span class="h-[calc(100vw/60)]" />
      <NameLine name={product.name} />
      <PriceRow product={product} />
    </button>
  )
}

/** A tile of the `StaggeredGrid`. It shows only the details that `tile` contains, and a tap does nothing. */
export function StaggeredCard({ tile }: { tile: CollectionTile }) {
  return (
    <article class="m-4 overflow-hidden rounded-5 bg-white elevation-1">
      <PictureWithRating product={tile} class="h-[calc(100dvh/3.5)] w-full" />
      {tile.name && <NameLine name={tile.name} />}
      {tile.price && <PriceRow product={tile} />}
    </article>
  )
}

const PictureWithRating = ({ product, class: className }: { product: CollectionTile; class: string }) => (
  <span class={`relative block ${className}`}>
    <Picture name={product.picture} alt={product.name} class="size-full rounded-t-[inherit]" />
    {product.rating && (
      <span class="absolute end-4 top-4 flex items-center rounded-4 bg-white p-1.5 text-11 elevation-1">
        <StarIcon class="text-10 text-amber" />
        {product.rating}
      </span>
    )}
  </span>
)

const NameLine = ({ name }: { name: string }) => (
  <span class="block w-full truncate px-5 pt-4 text-16/22 tracking-[0.5px] text-black">{name}</span>
)

const PriceRow = ({ product }: { product: CollectionTile }) => (
  <span class="flex items-baseline gap-5 ps-5 pb-5">
    <bdi class="whitespace-pre text-primary"> $ {product.descprice}</bdi>
    <s class="text-11 tracking-[1px]">
      <bdi>${product.price}</bdi>
    </s>
  </span>
)
