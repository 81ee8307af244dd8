import { useSignal } from '@preact/signals'
import { ChoiceChip } from '@/toolkit/controls/choices'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import ForwardIcon from '~icons/ic/baseline-keyboard-arrow-right'
import type { Product } from './products'
import { Heading, ProductTitleAndPrice } from './productTexts'

/** The size, and the sheet that changes it. */
export function VariantRow({ product }: { product: Product }) {
  const navigation = useNavigation()
  const size = useSignal('7')
  const choose = async () => {
    size.value = (await chooseVariant(navigation, product, size.value)) ?? size.value
  }
  return (
    <>
      <Heading>Select Varient</Heading> {/* sic */}
      <button
        type="button"
        class="ink flex h-44 w-full items-center justify-between px-20 font-medium"
        onClick={choose}
      >
        Size : {size}
        <ForwardIcon class="text-24 text-black/54 rtl:-scale-x-100" />
      </button>
    </>
  )
}

/** The size that was applied; nothing, if the sheet was left. */
const chooseVariant = (navigation: Navigation, product: Product, size: string) =>
  showSheet<string>(navigation, () => <VariantSheet product={product} size={size} />, {
    tall: true,
    label: 'Select Varient',
    class: 'bg-white rounded-t-10 pb-(--bottom-inset)',
  })

function VariantSheet({ product, size }: { product: Product; size: string }) {
  const navigation = useNavigation()
  const chosen = useSignal(size)
  return (
    <div class="flex flex-col px-column-0">
      <h2 class="title-large p-15">Select Varient</h2>
      <hr class="border-black/12" />
      <ProductTitleAndPrice product={product} titleFirst />
      <p class="px-20 pt-15">Variant</p>
      <div class="flex justify-center gap-10 p-15">
        {['7', '8'].map((choice) => (
          <ChoiceChip
            key={choice}
            chosen={choice === chosen.value}
            onChoose={() => {
              chosen.value = choice
            }}
            class="bg-black/10 aria-pressed:bg-primary aria-pressed:text-white"
          >
            {choice}
          </ChoiceChip>
        ))}
      </div>
      <hr class="border-black/12" />
      <button
        type="button"
        class="ink my-8 me-18 h-36 self-end rounded-4 bg-primary px-16 font-medium text-white elevation-2"
        onClick={() => navigation.pop(chosen.value)}
      >
        Apply
      </button>
    </div>
  )
}
