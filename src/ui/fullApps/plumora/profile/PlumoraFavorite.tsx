import { useSignal } from '@preact/signals'
import { ProductLine, Stepper } from '../cart/ProductLine'
import { TabOrPage } from '../home/TabOrPage'
import { chosenProducts } from '../products/products'

/** The favourites: a tab of `PlumoraHome`, or a page with its own app bar if opened from the drawer. */
export function PlumoraFavorite({ withAppBar }: { withAppBar: boolean }) {
  const favList = useSignal(chosenProducts)
  return (
    <TabOrPage
      title="Favrite" // sic
      withAppBar={withAppBar}
    >
      {favList.value.length === 0 && (
        <p class="flex h-full items-center justify-center">No Favorite Found..!!</p>
      )}
      {favList.value.map((product) => (
        <ProductLine
          key={product.picture}
          product={product}
          class="shadow-[0_1px_3px_#ff819c33]"
          onRemove={() => {
            favList.value = favList.value.filter((other) => other !== product)
          }}
        >
          <div class="flex items-center justify-between">
            <Stepper name={product.name} count={1} />
            <span class="title-large flex items-baseline gap-4">
              <s class="text-11 font-normal tracking-[0.7px]">{product.price}</s>
              {product.descprice}
            </span>
          </div>
        </ProductLine>
      ))}
    </TabOrPage>
  )
}
