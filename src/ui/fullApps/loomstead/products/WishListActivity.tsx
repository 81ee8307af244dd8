import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useEntrance } from '../shared/entrance'
import { PageBar } from '../shared/PageBar'
import { ProductCard } from './ProductCard'
import { wishList } from './products'

/** The user's wish list. A tap on a product's heart empties the heart, but doesn't remove the product from the list. */
export function WishListActivity() {
  const { slide, replay, moving } = useEntrance(wishList.length)
  return (
    <Screen appBar={<PageBar title="Wishlist" />}>
      <div
        data-moving={moving}
        class="scroll-y grid size-full columns-by-width content-start gap-16 px-20 pt-16 pb-(--bar-room)"
      >
        {wishList.map((product, index) => (
          <SlideAnimation key={product.name} {...slide(index, 'fromBottom')}>
            <ProductCard
              product={product}
              action="Move to Cart"
              onHeart={replay}
              class="rounded-10 bg-white p-10 soft-shadow"
            />
          </SlideAnimation>
        ))}
      </div>
    </Screen>
  )
}
