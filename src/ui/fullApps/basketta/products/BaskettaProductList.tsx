import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { BaskettaProductDetail } from './BaskettaProductDetail'
import { FavoriteMark } from './FavoriteMark'
import { ProductCard } from './ProductCard'
import { products } from './products'
import { showFilter } from './showFilter'
import { sortDialog } from './sortDialog'

/** The products of a category or section. The list is the same for all categories and sections. */
export function BaskettaProductList({ title }: { title: string }) {
  const navigation = useNavigation()
  const outlined = 'ink h-40 grow basis-0 rounded-4 border border-line text-center font-medium text-primary'
  return (
    <Screen appBar={<BaskettaAppbar title={title} />}>
      <div class="flex size-full flex-col">
        <div class="flex gap-8 px-10 py-8">
          <button type="button" class={outlined} onClick={() => showFilter(navigation)}>
            Filter
          </button>
          <button type="button" class={outlined} onClick={() => sortDialog(navigation)}>
            Sort
          </button>
        </div>
        <div class="scroll-y product-columns grid min-h-0 grow content-start gap-10 px-10 pb-[calc(10px+var(--bottom-inset))]">
          {products.map((product) => (
            <ProductCard
              key={product.name}
              product={product}
              class="aspect-4/5 min-w-0"
              onTap={() => navigation.push(() => <BaskettaProductDetail product={product} />)}
            >
              <FavoriteMark name={product.name} class="absolute -end-7 -top-7 z-2" />
            </ProductCard>
          ))}
        </div>
      </div>
    </Screen>
  )
}
