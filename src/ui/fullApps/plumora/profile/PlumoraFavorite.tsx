import { ProductLine } from '../cart/ProductLine'
import { TabOrPage } from '../home/TabOrPage'
import { favorites, toggleFavorite } from '../products/favorites'

/** A tab of the frame, or a page of the drawer with a bar of its own. */
export function PlumoraFavorite({ withAppBar }: { withAppBar: boolean }) {
  return (
    <TabOrPage
      title="Favrite" // sic
      withAppBar={withAppBar}
    >
      {favorites.value.length === 0 && (
        <p class="flex h-full items-center justify-center">No Favorite Found..!!</p>
      )}
      {favorites.value.map((product) => (
        <ProductLine
          key={product.picture}
          product={product}
          class="shadow-[0_1px_3px_#ff819c33]"
          onRemove={() => toggleFavorite(product)}
        >
          <p class="title-large flex items-baseline justify-end gap-4">
            <span class="text-11 font-normal tracking-[0.7px] line-through">{product.price}</span>
            {product.descprice}
          </p>
        </ProductLine>
      ))}
    </TabOrPage>
  )
}
