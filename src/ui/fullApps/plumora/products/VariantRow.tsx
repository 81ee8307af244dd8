import { ChoiceChip } from '@/toolkit/controls/choices'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import ForwardIcon from '~icons/ic/baseline-keyboard-arrow-right'
import type { Product } from './products'
import { Heading, ProductTitleAndPrice } from './productTexts'

/** A row with the product's size. A tap opens a sheet with the variants, where the selection can't be changed. */
export function VariantRow({ product }: { product: Product }) {
  const navigation = useNavigation()
  return (
    <>
      <Heading>Select Varient</Heading> {/* sic */}
      <button
        type="button"
        class="ink flex h-44 w-full items-center justify-between px-20 font-medium"
        onClick={() => chooseVariant(navigation, product)}
      >
        Size : 7
        <ForwardIcon class="text-24 text-black/54 rtl:-scale-x-100" />
      </button>
    </>
  )
}

const chooseVariant = (navigation: Navigation, product: Product) =>
  showSheet(navigation, () => <VariantSheet product={product} />, {
    tall: true,
    label: 'Select Varient',
    class: 'bg-white rounded-t-10 pb-(--bottom-inset)',
  })

function VariantSheet({ product }: { product: Product }) {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col px-column-0">
      <h2 class="title-large p-15">Select Varient</h2>
      <hr class="border-black/12" />
      <ProductTitleAndPrice product={product} titleFirst />
      <p class="px-20 pt-15">Variant</p>
      <div class="flex justify-center gap-10 p-15">
        {['1', '2'].map((key) => (
          <ChoiceChip
            key={key}
            chosen={key === '2'}
            class="bg-primary/45 aria-pressed:bg-primary aria-pressed:text-white"
          >
            1
          </ChoiceChip>
        ))}
      </div>
      <hr class="border-black/12" />
      <button
        type="button"
        class="ink my-8 me-18 h-36 self-end rounded-4 bg-primary px-16 font-medium text-white elevation-2"
        onClick={() => navigation.pop()}
      >
        Apply
      </button>
    </div>
  )
}
