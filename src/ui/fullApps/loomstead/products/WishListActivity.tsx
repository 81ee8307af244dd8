import { useMemo } from 'preact/hooks'
import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { EmptyNote } from '../shared/EmptyNote'
import { useEntrance } from '../shared/entrance'
import { PageBar } from '../shared/PageBar'
import { favorites } from './favorites'
import { ProductCard } from './ProductCard'

/** A product whose heart is emptied stays in view until the tab is left. */
export function WishListActivity() {
  const wishList = useMemo(() => favorites.peek(), [])
  const { slide } = useEntrance(wishList.length)
  return (
    <Screen appBar={<PageBar title="Wishlist" />}>
      <div class="scroll-y grid size-full columns-by-width content-start gap-16 px-20 pt-16 pb-(--bar-room)">
        {wishList.map((product, index) => (
          <SlideAnimation key={product.name} {...slide(index, 'fromBottom')}>
            <ProductCard
              product={product}
              action="Move to Cart"
              class="rounded-10 bg-white p-10 soft-shadow"
            />
          </SlideAnimation>
        ))}
        {!wishList.length && <EmptyNote>Nothing saved yet</EmptyNote>}
      </div>
    </Screen>
  )
}
