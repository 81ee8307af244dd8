import CloseIcon from '~icons/ic/round-close'
import { ProductRow } from './ProductRow'
import type { ProductLine } from './products'
import { Stepper } from './Stepper'

/** A card with a product and its quantity. The remove button does nothing: the product stays in its list. */
export function AmountCard({ line, onStep }: { line: ProductLine; onStep?: () => void }) {
  return (
    <article class="relative flex items-center gap-14 rounded-10 bg-white px-14 py-10 soft-shadow">
      <ProductRow product={line}>
        <div class="-mb-8">
          <Stepper qty={line.qty} onStep={onStep} />
        </div>
      </ProductRow>
      <button
        type="button"
        aria-label={`Remove ${line.name}`}
        class="absolute -end-4 -top-4 flex size-44 items-center justify-center text-16 text-quiet"
      >
        <span class="ink flex size-24 items-center justify-center rounded-8 bg-background">
          <CloseIcon />
        </span>
      </button>
    </article>
  )
}
